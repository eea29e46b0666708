import { contains, type EasingName, hold, input, type Node, overlaps, Polygon, type Rect, stage, type Touch, tween } from '../../engine';
import { hop, isTap, notYet, TAP } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, type LevelCtrl } from './LevelCtrl';
import { swing, type Turns } from './motion';

export interface DragOptions {
  /** Where the item can be dropped. Hidden ones are passed over; a function is asked at the drop, so what is not open is not in it. */
  readonly onto: Node | readonly Node[] | (() => readonly Node[]);
  /** Asked of the first target that is hit, which decides alone; it may say why not. */
  readonly accepts?: (target: Node, held: Node) => boolean;
  /** The target takes the item, which is gone by then. */
  readonly take: (target: Node, held: Node) => void;
  /** What counts as a hit: boxes that meet, or the item's anchor inside the target's box, or inside its `Polygon`. */
  readonly hit?: 'boxes' | 'anchor';
  /** How many times larger the item is in the hand. */
  readonly grow?: number;
  /** It keeps its place over the finger, instead of coming under it. */
  readonly asGrabbed?: boolean;
  /** Let go of over its own place, it lies there again without a sound. */
  readonly home?: boolean;
  /** Whether it lies in a tray that scrolls sideways: then it has to be pulled up out of it. */
  readonly upward?: () => boolean;
  /** What else happens as it is taken up: another picture, another angle, a sound. */
  readonly picked?: (held: Node) => void;
  /** What happens to the hand when nothing takes the item; the item is back in its place afterwards, and can be taken again. */
  readonly miss?: (hand: Node) => unknown;
  /** Nobody hears that it is taken up, nor, without a `takenSound`, that a target takes it. */
  readonly silent?: boolean;
  /** Heard when a target takes the item. */
  readonly takenSound?: string | null;
}

/** What stands for a thing when it is touched ("TouchNode") or hit ("rect"): its child of that name, else the thing itself. */
export const partOf = (thing: Node, name: 'TouchNode' | 'rect'): Node => thing.getChildByName(name) ?? thing;

/** The part of the stage where a drop counts for a thing. */
export const areaOf = (thing: Node): Rect => partOf(thing, 'rect').stageBox();

/**
 * Lets the player drag an item onto its targets. The hand (`Movetarget`) holds a copy of it; what nothing takes wobbles
 * and is back in its place. A mere tap never counts: the item hops, to show that it can be taken.
 */
export function drag(level: LevelCtrl, item: Node, options: DragOptions): void {
  const {
    onto,
    hit = 'boxes',
    grow = 1.1,
    silent = false,
    takenSound = silent ? null : 'lv306_16_2',
    miss = (dropped) => errAnim(level, dropped),
  } = options;
  const hand = level.Movetarget;

  const targets = (): readonly Node[] => (typeof onto === 'function' ? onto() : 'children' in onto ? [onto] : onto);
  const putBack = () => {
    item.opacity = 255;
    hand.active = false;
  };

  const grab = (touch: Touch) => {
    if (!level.isFree || (options.upward?.() && !rises(touch))) return false;
    level.isTouching = true;
    if (!silent) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const held = copyInto(hand, item);
    Object.assign(hand, { active: true, opacity: 255, angle: 0, scale: 1, position: (hand.parent as Node).fromStage(touch.startLocation) });
    if (options.asGrabbed) held.position = hand.pointOf(item);
    hand.scale = grow;
    item.opacity = 0;
    options.picked?.(held);
    return true;
  };

  const move = ({ location }: Touch) => {
    hand.position = (hand.parent as Node).fromStage(location);
  };

  const drop = async (touch: Touch) => {
    level.isTouching = false;
    move(touch);
    hand.scale = 1;
    if (level.isOver) return putBack();
    if (isTap(touch)) {
      putBack();
      return hop(item, silent ? AudioManager.audioName.BUTTON : '');
    }
    const held = hand.child(0);
    const target = targets().find((t) => t.activeInTree && meets(held, t, hit));
    if (target && (options.accepts?.(target, held) ?? true)) {
      stopListening();
      item.active = false;
      putBack();
      options.take(target, held);
      if (takenSound) level.playsound(takenSound, true);
      level.node.emit(CLOSEGUIDE);
      return;
    }
    if (target || !options.home || !meets(held, item, 'boxes')) await alone(level, () => miss(hand));
    putBack();
  };

  const lose = () => {
    level.isTouching = false;
    putBack();
  };

  const early = () => {
    if (level.decided) return;
    if (level.isFree) hop(item, AudioManager.audioName.BUTTON);
    else notYet(item);
  };

  const stopListening = hold(partOf(item, 'TouchNode'), { grab, move, drop, lose, early });
}

/** Whether a finger goes up: a swipe to the side is never quite level. */
const rises = ({ startLocation: from, location: to }: Touch): boolean => to.y - from.y > Math.max(TAP / 2, Math.abs(to.x - from.x) / 5);

/** Puts a copy of the item into the hand, as large as it lies in the scene. */
function copyInto(hand: Node, item: Node): Node {
  const held = item.clone();
  held.getChildByName('TouchNode')?.destroy();
  const size = (item.parent as Node).stageScale().x / (hand.parent as Node).stageScale().x;
  held.scaleX *= size;
  held.scaleY *= size;
  held.opacity = 255;
  held.position = { x: 0, y: 0 };
  hand.destroyChildren();
  hand.addChild(held);
  return held;
}

function meets(held: Node, target: Node, hit: NonNullable<DragOptions['hit']>): boolean {
  if (hit === 'boxes') return overlaps(areaOf(held), areaOf(target));
  const outline = partOf(target, 'rect').getComponent(Polygon);
  return outline ? outline.contains(held.toStage()) : contains(areaOf(target), held.toStage());
}

/** The hand brings what it holds back to the item's place, for a `miss` that shows the way. */
export function goHome(hand: Node, item: Node, seconds = 0.3, easing: EasingName = 'linear'): Promise<void> {
  const space = hand.parent as Node;
  const [home, held] = [space.pointOf(item), space.pointOf(hand.child(0))];
  return tween(hand)
    .by(seconds, { x: home.x - held.x, y: home.y - held.y }, { easing })
    .run();
}

/** For a `miss` after which the item lies where it was let go; where no finger would reach it, it goes home. */
export function lieThere(item: Node, hand: Node): void {
  const home = item.position;
  item.position = (item.parent as Node).pointOf(hand.child(0));
  const { x, y } = item.toStage();
  const inSight = Math.abs(x) < stage.width / 2 && Math.abs(y) < stage.height / 2;
  if (!inSight || input.nodeAt({ x, y }) !== partOf(item, 'TouchNode')) item.position = home;
}

/** Nothing else can be begun until it has settled. */
async function alone(level: LevelCtrl, work: () => unknown): Promise<void> {
  level.wobbling++;
  try {
    await work();
  } finally {
    level.wobbling--;
  }
}

export interface Wobble {
  readonly turns?: Turns;
  readonly sound?: string | null;
  /** The sound cuts off who speaks. */
  readonly cuts?: boolean;
}

/** What was dropped where nothing takes it wobbles. Nothing else can be begun meanwhile. */
export async function errAnim(level: LevelCtrl, dropped: Node, { turns, sound = 'lv_106_err', cuts = false }: Wobble = {}): Promise<void> {
  if (sound) level.playsound(sound, !cuts);
  await alone(level, () => swing(dropped, turns));
}

/** What was dropped where it belongs, but too early, nods there. */
export function nodAnim(hand: Node): Promise<void> {
  notYet(hand);
  return tween(hand).wait(0.3).run();
}

/** For items of scenes that are full of them: they are taken up where they lie, and go home in silence. */
export const moveItem = (level: LevelCtrl) =>
  ({
    hit: 'anchor',
    grow: 1,
    asGrabbed: true,
    home: true,
    silent: true,
    miss: (hand: Node) => errAnim(level, hand, { cuts: true }),
  }) as const satisfies Partial<DragOptions>;
