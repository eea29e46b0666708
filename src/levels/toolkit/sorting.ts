import { Node, type Picture, type Point, Sprite, tween } from '../../engine';
import { drag } from './drag';
import type { LevelCtrl } from './LevelCtrl';
import { LEFT, RIGHT, type Side } from './sides';

// For levels in which two people are offered one thing after another.

/** A thing that either of the two takes. */
export const EITHER = 3;

function show(picture: Picture, place: Node, scale: number): Node {
  // What was offered before stays hidden in the tree: each has a name of its own.
  const item = new Node(`item${place.children.length}`);
  item.addComponent(new Sprite()).picture = picture;
  item.scale = scale;
  place.active = true;
  place.addChild(item);
  return item;
}

export interface Entrance {
  readonly scale?: number;
  readonly seconds?: number;
  /** How far it rises. */
  readonly y?: number;
}

/** A new thing grows; settles with it once it can be taken. */
export async function offerItem(place: Node, picture: Picture, { scale = 1, seconds = 0.5, y = 0 }: Entrance = {}): Promise<Node> {
  const item = show(picture, place, 0);
  await tween(item).to(seconds, { scale, y }).run();
  return item;
}

export interface Offer {
  /** Who takes it. */
  readonly taker?: Side | typeof EITHER;
  readonly take: (side: Side) => unknown;
  /** The other one does not want it, and says so. */
  readonly refused?: (side: Side) => unknown;
}

/**
 * Lets the player give a thing to one of two people. Whoever it meets first decides; what is refused wobbles and stays on
 * offer. It keeps its place over the finger: taken by its edge, it would otherwise leap at somebody.
 */
export function giveToOne(level: LevelCtrl, item: Node, people: readonly [left: Node, right: Node], { taker = EITHER, take, refused }: Offer): void {
  const sideOf = (target: Node): Side => (target === people[LEFT] ? LEFT : RIGHT);
  drag(level, item, {
    onto: people,
    asGrabbed: true,
    accepts: (target) => {
      const side = sideOf(target);
      if (taker === EITHER || taker === side) return true;
      refused?.(side);
      return false;
    },
    take: (target) => void take(sideOf(target)),
  });
}

export interface Throw {
  readonly to?: Point;
  readonly angle?: number;
  /** Its size as it leaves the hand, and as it lands. */
  readonly scale?: number;
  readonly landing?: number;
  readonly seconds?: number;
  /** It pales on its way. */
  readonly fades?: boolean;
}

/** A thing flies off in anger, turning, and is gone. */
export async function throwAway(
  holder: Node,
  picture: Picture,
  { to = { x: -200, y: 100 }, angle = 360, scale = 1, landing = scale, seconds = 0.5, fades = false }: Throw = {},
): Promise<void> {
  const thing = show(picture, holder, scale);
  await tween(thing)
    .to(seconds, { x: to.x, y: to.y, angle, scale: landing, opacity: fades ? 0 : 255 })
    .run();
  thing.destroy();
}
