import { Button, clock, distance, input, type Node, type Point, runSteps, stage, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../../engine';
import { VideoManager } from '../../../script/manager/VideoManager';
import { DragCom } from '../dialogue/DragCom';
import { DragSys } from '../dialogue/DragSys';
import { LevelCtrl } from '../LevelCtrl';

/** A node of the level by its path from the root, the node itself, or a point of the stage. */
export type Spot = string | Node | Point;

export type Outcome = 'won' | 'lost';

/** Game seconds that the player waits for something before giving up. */
const PATIENCE = 90;

/** Plays a level with real touches, as fast as the clock can be stepped. */
export class Player {
  outcome: Outcome | null = null;
  private finger = 0;

  constructor(
    /** Where paths begin. */
    readonly root: Node,
    /** Lets game time pass; shots use one that draws. */
    private readonly run: (steps: number) => Promise<void> = runSteps,
  ) {}

  /** While the game waits for a video that never comes, a touch makes it go on: one at the upper edge, where nothing is. */
  private pass(steps: number): Promise<void> {
    const edge = { x: 0, y: stage.height / 2 };
    if (VideoManager.isAwaited) this.lift(this.down(edge), edge);
    return this.run(steps);
  }

  async wait(seconds: number): Promise<void> {
    await this.pass(Math.max(1, Math.round(seconds * 60)));
  }

  find(spot: string): Node {
    const node = this.root.find(spot);
    if (!node) throw new Error(`there is no "${spot}" in "${this.root.name}"`);
    return node;
  }

  /** Waits for something to come true, and says what it waited for when it does not. */
  async until(condition: () => boolean, what: string | (() => string), patience = PATIENCE): Promise<void> {
    const end = clock.time + patience;
    while (!condition()) {
      if (clock.time > end) throw new Error(`after ${patience} s: ${typeof what === 'string' ? what : what()}`);
      await this.pass(1);
    }
  }

  /** Touches as soon as the touch would be heard. */
  async tap(spot: Spot): Promise<void> {
    await this.ready(spot);
    const at = this.place(spot);
    const finger = this.down(at);
    await this.pass(3);
    this.lift(finger, at);
    await this.pass(2);
  }

  /** Takes one thing to another, as soon as it can be taken. */
  async drag(from: Spot, to: Spot): Promise<void> {
    await this.ready(from);
    if (!onStage(this.place(to)))
      throw new Error(`"${typeof to === 'string' ? to : isNode(to) ? to.name : 'a point'}" is off the stage: no finger gets there`);
    const start = this.place(from);
    const finger = this.down(start);
    await this.pass(2);
    const end = this.place(to);
    await this.glide(finger, start, end, 12);
    this.lift(finger, end);
    await this.pass(2);
  }

  /** A quick stroke over a node, of the given way in stage units. */
  async swipe(over: Spot, way: Point): Promise<void> {
    await this.ready(over);
    const start = this.place(over);
    const end = { x: start.x + way.x, y: start.y + way.y };
    const finger = this.down(start);
    await this.glide(finger, start, end, 6);
    this.lift(finger, end);
    await this.pass(2);
  }

  swipeLeft(over: Spot): Promise<void> {
    return this.swipe(over, { x: -240, y: 0 });
  }

  swipeRight(over: Spot): Promise<void> {
    return this.swipe(over, { x: 240, y: 0 });
  }

  /** Waits for the level's outcome. */
  async end(patience = 700): Promise<Outcome> {
    const timeOver = () => stage.find('Canvas/game/timeoverLayer') !== null;
    await this.until(() => this.outcome !== null || timeOver(), 'the level has no outcome', patience);
    return this.outcome ?? 'lost';
  }

  // --- single finger movements, for levels that need more than the above -------------------------------------------

  down(at: Point): number {
    const finger = ++this.finger;
    input.push({ finger, type: TOUCH_START, location: at });
    return finger;
  }

  async glide(finger: number, from: Point, to: Point, steps: number): Promise<void> {
    for (let i = 1; i <= steps; i++) {
      input.push({ finger, type: TOUCH_MOVE, location: { x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps } });
      await this.pass(1);
    }
  }

  lift(finger: number, at: Point): void {
    input.push({ finger, type: TOUCH_END, location: at });
  }

  /** The middle of a node's rectangle on the stage. */
  place(spot: Spot): Point {
    if (typeof spot === 'string') return this.place(this.find(spot));
    if (!isNode(spot)) return spot;
    const { x, y, width, height } = spot.rect();
    return spot.toStage({ x: x + width / 2, y: y + height / 2 });
  }

  private async ready(spot: Spot): Promise<void> {
    if (typeof spot !== 'string' && !isNode(spot)) return;
    const name = typeof spot === 'string' ? spot : spot.name;
    // A popup that swings into place stands still for a moment at its turning point.
    let last: Point | null = null;
    let still = 0;
    await this.until(
      () => {
        const node = typeof spot === 'string' ? this.root.find(spot) : spot;
        if (!node || this.trouble(node)) return false;
        const here = this.place(node);
        still = last && distance(here, last) < 4 ? still + 1 : 0;
        last = here;
        return still >= 3;
      },
      () => {
        const node = typeof spot === 'string' ? this.root.find(spot) : spot;
        return `"${name}" cannot be touched: ${node ? (this.trouble(node) ?? 'it moves') : 'it is not there'}`;
      },
    );
  }

  /** Why a touch on a node would not be heard. */
  private trouble(node: Node): string | null {
    if (!node.activeInTree) return 'it is hidden';
    const at = this.place(node);
    if (!onStage(at)) return 'it is off the stage';
    const level = this.root.getComponentInChildren(LevelCtrl);
    const hit = input.nodeAt(at);
    // The level itself hears every touch: that is no answer to this one.
    if (!hit || (level && hit !== node && inside(level.node, hit))) return 'nothing there listens to touches';
    if (!related(hit, node)) return `covered by "${pathOf(hit)}"`;
    if (hit.width === 0 || hit.height === 0) return `"${pathOf(hit)}" has no size: no finger ever meets it`;
    // A button is heard whenever it shows; everything else goes by the level's lock.
    const button = node.getComponent(Button);
    if (button) return button.interactable ? null : 'it is switched off';
    if (!level || !inside(node, level.node)) return null;
    if (node.getComponent(DragCom) && level.node.getComponentInChildren(DragSys)?.active === false) return 'nothing can be dragged for now';
    return level.isCanCtrl ? null : 'the level does not listen for now';
  }
}

const onStage = ({ x, y }: Point): boolean => Math.abs(x) <= stage.width / 2 && Math.abs(y) <= stage.height / 2;

const isNode = (spot: Node | Point): spot is Node => 'children' in spot;

/** The finger may meet a part of the node, or the thing that the node is a part of. */
const related = (hit: Node, node: Node): boolean => inside(hit, node) || inside(node, hit);

function inside(node: Node, other: Node): boolean {
  for (let up: Node | null = node; up; up = up.parent) if (up === other) return true;
  return false;
}

function pathOf(node: Node): string {
  const names: string[] = [];
  for (let up: Node | null = node; up?.parent; up = up.parent) names.unshift(up.name);
  return names.join('/');
}

/** How a level is won and lost. Where nothing else loses it, running out of time does. */
export interface Plays {
  readonly win: (player: Player) => Promise<unknown>;
  readonly lose: (player: Player) => Promise<unknown>;
}

export const plays = ({ win, lose = () => Promise.resolve() }: Pick<Plays, 'win'> & Partial<Plays>): Plays => ({ win, lose });
