import { CLIP_FINISHED, Clips, type EasingName, type Node, type Point, Sprite, stopTweens, tween } from '../../engine';
import type { LevelCtrl } from './LevelCtrl';

const origin: Point = { x: 0, y: 0 };

/** Shows one child of a group and hides the others; −1 hides all. */
export function showChild(group: Node, index: number): Node | undefined {
  group.children.forEach((child, i) => {
    child.active = i === index;
  });
  return group.children[index];
}

/** The same by its name; none of them if nothing is called so. */
export function showOnly(choice: Node, name?: string | null): void {
  for (const child of choice.children) child.active = child.name === name;
}

export interface Fade extends Partial<Point> {
  /** It begins where it stands; otherwise it ends there. */
  readonly keepPos?: boolean;
  readonly seconds?: number;
}

/** Fades a node in or out while it slides by `x` and `y`. */
export function Nodefadeanim(node: Node, fadeIn = true, { x = 0, y = 0, keepPos = false, seconds = 0.5 }: Fade = {}): Promise<void> {
  node.active = true;
  node.opacity = fadeIn ? 0 : 255;
  if (!keepPos) node.position = { x: node.x - x, y: node.y - y };
  return tween(node)
    .by(seconds, { opacity: fadeIn ? 255 : -255, x, y })
    .run();
}

export function NodeMoveanim(node: Node, to: Point = origin, seconds = 0.5, easing: EasingName = 'linear'): Promise<void> {
  node.active = true;
  return tween(node).to(seconds, { x: to.x, y: to.y }, { easing }).run();
}

/** Three squashes of falling strength that end where they began. */
export const _jellyCurve = (t: number): number => Math.abs(Math.sin(1.2 * Math.PI * t) * Math.sin(2 * Math.PI * t));

/** The size at rest of what wobbles now, and how many wobbles it is in. */
const wobbling = new WeakMap<Node, { readonly scaleX: number; readonly scaleY: number; times: number }>();

/** Squashes a node. One that wobbles already begins anew from its size at rest, and whoever waits for the first wobble goes on too. */
export async function jellyCurveanim(node: Node, seconds = 0.5): Promise<void> {
  node.active = true;
  const rest = wobbling.get(node) ?? { scaleX: node.scaleX, scaleY: node.scaleY, times: 0 };
  rest.times++;
  wobbling.set(node, rest);
  node.scaleX = rest.scaleX;
  node.scaleY = rest.scaleY;
  await tween(node)
    .to(seconds, { scaleX: rest.scaleX * 1.2, scaleY: rest.scaleY / 1.2 }, { easing: _jellyCurve })
    .run();
  if (--rest.times === 0) wobbling.delete(node);
}

/** Breathes for ever: so many seconds in, and as many out. `rest` is the vertical scale at which somebody stands in the scene. */
export function breaction(node: Node, k = 1.02, { rest = 1, seconds = 0.5 } = {}): void {
  tween(node)
    .to(seconds, { scaleY: k * rest })
    .to(seconds, { scaleY: rest })
    .forever()
    .start();
}

/** The mouth of whichever look shows. */
export const mouthIn = (looks: Node | null | undefined): Node | null => looks?.children.find(({ active }) => active)?.getChildByName('mouth') ?? null;

/** Opens and closes a mouth for as long as somebody speaks. */
export function talk(mouth: Node, speaking: boolean): void {
  stopTweens(mouth);
  mouth.active = speaking;
  if (speaking) tween(mouth).set({ opacity: 255 }).wait(0.2).set({ opacity: 0 }).wait(0.2).forever().start();
}

/** Reveals a node's picture along its own direction of filling. */
export async function Nodefillanim(node: Node, { seconds = 0.5, easing = 'linear' }: { seconds?: number; easing?: EasingName } = {}): Promise<void> {
  node.active = true;
  const sprite = node.getComponent(Sprite);
  if (!sprite) return;
  if (sprite.fill === 'whole') sprite.fill = 'horizontal';
  sprite.fillRange = 0;
  await tween(sprite).to(seconds, { fillRange: 1 }, { easing }).run();
}

export interface Splash {
  /** Another cover than the level's own black. */
  readonly black?: Node;
  /** Seconds of getting dark, and of clearing again. */
  readonly fade?: number;
  /** Seconds of darkness before the scene changes. */
  readonly hold?: number;
}

/** Darkens the scene; settles when all is black and has been so for a while. Then it clears again. */
export function showSplash(level: LevelCtrl, { black = level.black1, fade = 0.5, hold = 0.5 }: Splash = {}): Promise<void> {
  black.active = true;
  stopTweens(black);
  black.opacity = 0;
  return new Promise((resolve) => {
    tween(black)
      .to(fade, { opacity: 255 })
      .wait(hold)
      .call(resolve)
      .to(fade, { opacity: 0 })
      .call(() => {
        black.active = false;
      })
      .start();
  });
}

/** Angles, and the seconds to each of them. */
export type Turns = readonly (readonly [seconds: number, angle: number])[];

const headShake: Turns = [
  [0.1, 15],
  [0.2, -15],
  [0.1, 0],
];

/** Shakes a thing, as one shakes one's head. */
export function swing(node: Node, turns = headShake): Promise<void> {
  const shake = tween(node);
  for (const [seconds, angle] of turns) shake.to(seconds, { angle });
  return shake.run();
}

/** Somebody leaves in a hurry, to the nearer side of the scene, and fades on the last steps. */
export function runOff(actor: Node, way = 350): Promise<void> {
  const x = actor.x > 0 ? way : -way;
  return tween(actor)
    .by(0.5, { x })
    .by(0.5, { x: x / 7, opacity: -255 })
    .run();
}

const between = (a: Point, b: Point, part: number): Point => ({ x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part });

/** Flies in a curve to the last point; those before it bend the way towards themselves. */
export function flyAlong(node: Node, points: readonly Point[], seconds: number, easing: EasingName = 'linear'): Promise<void> {
  const way = [node.position, ...points];
  const onStep = (part: number) => {
    let rest = way;
    while (rest.length > 1) rest = rest.slice(1).map((point, i) => between(rest[i] as Point, point, part));
    node.position = rest[0] as Point;
  };
  return tween(node).to(seconds, {}, { easing, onStep }).run();
}

/** Plays a clip of the node, its default one if none is named; settles when the clip is over. */
export function playanim(node: Node, clip = ''): Promise<void> {
  node.active = true;
  const clips = node.getComponent(Clips);
  if (!clips) {
    console.warn(`"${node.name}" plays no clips`);
    return Promise.resolve();
  }
  return new Promise((resolve) => {
    node.once(CLIP_FINISHED, () => resolve());
    if (clip) clips.play(clip);
    else clips.play();
  });
}
