import { Component, Label, type Node, type Point, type Rect, stopTweens, tween } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';
import { CLOSESETTIME } from './LevelBar';

/** Emitted on the level's root when it is lost, by its own doing or by time. */
export const LOST = 'LOST';

/** Where a mark can stand: beside what happens in the middle. */
const corners: readonly Point[] = [260, -260].flatMap((x) => [390, -390].map((y) => ({ x, y })));
/** Its size there. */
const ASIDE = 0.55;
/** Seconds that a last line can hold up what follows. */
const LAST_WORDS = 8;

const shows = ({ activeInTree, opacity }: Node): boolean => activeInTree && opacity > 0;

/** How much of the stage two areas share. */
const shared = (a: Rect, b: Rect): number =>
  Math.max(0, Math.min(a.x + a.width, b.x + b.width) - Math.max(a.x, b.x)) *
  Math.max(0, Math.min(a.y + a.height, b.y + b.height) - Math.max(a.y, b.y));

/** Width and height of a head on the stage. */
const HEAD = 160;
/** Area on the stage up to which nodes count as a group that belongs together; what is larger is a scene. */
const GROUP = 350_000;

/** Where somebody may be who says these words: at the foot of their bubble, or beside it in a group of their own. */
function speakers({ parent: bubble }: Node): Rect[] {
  if (!bubble) return [];
  const { x, y } = bubble.toStage({ x: 0, y: bubble.rect().y - HEAD / 3 });
  const head = { x: x - HEAD / 2, y: y - HEAD / 2, width: HEAD, height: HEAD };
  const group = bubble.parent?.stageBox();
  return group && group.width * group.height < GROUP ? [head, group] : [head];
}

/** Moves a mark down, below a button that would cover it. */
function standClear(mark: Node, button: Node): void {
  const [place, over] = [mark.stageBox(), button.stageBox()];
  if (shared(place, over) > 0) mark.y -= (place.y + place.height - over.y) / (mark.parent as Node).stageScale().y;
}

type Outcome = typeof ListenerType.SUCCESS_LAYER | typeof ListenerType.FAIL_LAYER;

/** Through this a level reports its outcome, once: the mark shows, and the host hears of it. */
export class LevelCtrl_CommonResult extends Component {
  /** The tick and the cross: children of the root's child "ui", active but invisible until they are needed. */
  private dd!: Node;
  private xx!: Node;
  private m_isGameOver = false;
  /** What the host has yet to hear. */
  private untold: { readonly event: Outcome; readonly mark: Node } | null = null;

  /** Whether the outcome has been reported. */
  get decided(): boolean {
    return this.m_isGameOver;
  }

  protected override onLoad(): void {
    this.dd = this.node.get('ui/dd');
    this.xx = this.node.get('ui/xx');
  }

  /** The level is solved; the mark grows after `delay` seconds and stands for `hold`. */
  onGameSucc(delay = 0.2, hold = 0.75): void {
    this.report(this.dd, 'crrect', ListenerType.SUCCESS_LAYER, delay, hold);
  }

  onGameFail(): void {
    if (this.m_isGameOver) return;
    this.report(this.xx, 'wrong', ListenerType.FAIL_LAYER, 0, 0.75);
    this.node.emit(LOST);
  }

  /** Opens the result of a solved level at once, for a player who does not wait for it. Says whether it was still to come. */
  tellSolved(): boolean {
    if (this.untold?.event !== ListenerType.SUCCESS_LAYER) return false;
    this.tell();
    return true;
  }

  private report(mark: Node, sound: string, event: Outcome, delay: number, hold: number): void {
    if (this.m_isGameOver) return;
    this.m_isGameOver = true;
    this.untold = { event, mark };
    // The level's bar stops counting and helping.
    this.node.emit(CLOSESETTIME);
    void AudioManager.playEffect(sound);
    tween(mark)
      .wait(delay)
      .call(() => this.placeAside(mark))
      .to(0.3, { opacity: 255, scale: ASIDE })
      .wait(hold)
      .call(() => this.tellOnceRead(mark))
      .start();
  }

  /** Puts the mark into the corner where it hides least of what is to be read, of who says it, and of the host's hint button. */
  private placeAside(mark: Node): void {
    const words = this.node.getComponentsInChildren(Label).flatMap(({ node }) => (shows(node) ? [node] : []));
    const button = this.node.parent?.parent?.find('top/btn_hint');
    const areas = [...words, ...(button && shows(button) ? [button] : [])].map((node) => node.stageBox()).concat(words.flatMap(speakers));
    mark.scale = ASIDE;
    const hidden = corners.map((corner) => {
      mark.position = corner;
      const place = mark.stageBox();
      return areas.reduce((sum, area) => sum + shared(area, place), 0);
    });
    mark.position = corners[hidden.indexOf(Math.min(...hidden))] as Point;
    if (button && shows(button)) standClear(mark, button);
    mark.scale = ASIDE / 3;
  }

  /** Tells the host of the outcome once what is being said has been read. */
  private tellOnceRead(mark: Node, patience = LAST_WORDS): void {
    const speaks = this.node.components.some((part) => 'speaks' in part && part.speaks);
    if (patience > 0 && speaks) mark.after(0.1, () => this.tellOnceRead(mark, patience - 0.1));
    else this.tell();
  }

  private tell(): void {
    if (!this.untold) return;
    const { event, mark } = this.untold;
    this.untold = null;
    stopTweens(mark);
    mark.scale = 0;
    bus.trigger(event);
  }
}
