import {
  contains,
  type Node,
  overlaps,
  Polygon,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, type LevelCtrl } from './LevelCtrl';

export interface DragOptions {
  /** Where the item can be dropped now; hidden ones are passed over. A target's child "rect" stands for it. */
  readonly onto: Node | readonly Node[] | (() => readonly Node[]);
  /** Asked of the first target that is hit, which decides alone; it may say why not. */
  readonly accepts?: (target: Node, held: Node) => boolean;
  readonly take: (target: Node, held: Node) => void;
  /** What counts as a hit: boxes that meet, or the anchor inside the target's box or outline. */
  readonly hit?: 'boxes' | 'anchor';
  /** How much larger it is in the hand. */
  readonly grow?: number;
  /** It keeps its place over the finger, instead of coming under it. */
  readonly asGrabbed?: boolean;
  /** Let go of over its own place, it lies there again. */
  readonly home?: boolean;
  /** What else happens as it is taken up. */
  readonly picked?: (held: Node) => void;
  /** What happens to the hand when nothing takes the item. */
  readonly miss?: (hand: Node) => unknown;
  readonly click?: 'effect' | 'voice' | null;
  readonly takenSound?: string | null;
}

const isFree = (level: LevelCtrl): boolean => level.isCanCtrl && !level.decided && !level.isTouching;

/** What stands for a thing when it is touched, or hit. */
const partOf = (thing: Node, name: 'TouchNode' | 'rect'): Node => thing.getChildByName(name) ?? thing;

export function drag(level: LevelCtrl, item: Node, options: DragOptions): void {
  const { onto, hit = 'boxes', grow = 1.1, click = 'effect', takenSound = 'lv306_16_2' } = options;
  const grip = partOf(item, 'TouchNode');
  const hand = level.Movetarget;
  let finger: number | null = null;

  const open = (): readonly Node[] => (typeof onto === 'function' ? onto() : 'children' in onto ? [onto] : onto);
  const putBack = () => {
    item.opacity = 255;
    hand.active = false;
  };

  const onStart = (touch: Touch) => {
    if (!isFree(level)) return;
    finger = touch.finger;
    level.isTouching = true;
    if (click === 'voice') void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
    else if (click) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const held = item.clone();
    held.getChildByName('TouchNode')?.destroy();
    const size = (item.parent as Node).stageScale().x / (hand.parent as Node).stageScale().x;
    held.scaleX *= size;
    held.scaleY *= size;
    held.opacity = 255;
    hand.destroyChildren();
    hand.addChild(held);
    Object.assign(hand, { active: true, angle: 0, scale: 1, position: (hand.parent as Node).fromStage(touch.location) });
    held.position = options.asGrabbed ? hand.pointOf(item) : { x: 0, y: 0 };
    hand.scale = grow;
    item.opacity = 0;
    options.picked?.(held);
  };

  const onMove = (touch: Touch) => {
    if (finger !== touch.finger) return;
    // A view that the item lies in stands still meanwhile.
    touch.stop();
    hand.position = (hand.parent as Node).fromStage(touch.location);
  };

  const onEnd = async (touch: Touch) => {
    if (finger !== touch.finger) return;
    finger = null;
    level.isTouching = false;
    hand.scale = 1;
    if (level.decided) return putBack();
    const held = hand.child(0);
    const target = open().find((t) => t.activeInTree && meets(held, t, hit));
    if (target && (options.accepts?.(target, held) ?? true)) {
      for (const [type, handler] of handlers) grip.off(type, handler);
      item.active = false;
      hand.active = false;
      options.take(target, held);
      if (takenSound) level.playsound(takenSound, true);
      level.node.emit(CLOSEGUIDE);
      return;
    }
    if (target || !options.home || !meets(held, item, 'boxes')) await (options.miss ?? ((dropped) => errAnim(level, dropped)))(hand);
    putBack();
  };

  const onLost = () => {
    if (finger === null) return;
    finger = null;
    level.isTouching = false;
    putBack();
  };

  const handlers = [
    [TOUCH_START, onStart],
    [TOUCH_MOVE, onMove],
    [TOUCH_END, onEnd],
    [TOUCH_CANCEL, onEnd],
    [TOUCH_LOST, onLost],
  ] as const;
  for (const [type, handler] of handlers) grip.on(type, handler);
}

function meets(held: Node, target: Node, hit: NonNullable<DragOptions['hit']>): boolean {
  const area = partOf(target, 'rect');
  if (hit === 'boxes') return overlaps(partOf(held, 'rect').stageBox(), area.stageBox());
  const outline = area.getComponent(Polygon);
  return outline ? outline.contains(held.toStage()) : contains(area.stageBox(), held.toStage());
}

export interface Wobble {
  readonly turns?: readonly (readonly [seconds: number, angle: number])[];
  readonly sound?: string | null;
  /** The sound cuts off who speaks. */
  readonly cuts?: boolean;
}

/** The wobble of what was dropped where nothing takes it. Nothing else can be begun meanwhile. */
export async function errAnim(
  level: LevelCtrl,
  dropped: Node,
  {
    turns = [
      [0.1, 15],
      [0.2, -15],
      [0.1, 0],
    ],
    sound = 'lv_106_err',
    cuts = false,
  }: Wobble = {},
): Promise<void> {
  level.wobbling = true;
  if (sound) level.playsound(sound, !cuts);
  const swing = tween(dropped);
  for (const [seconds, angle] of turns) swing.to(seconds, { angle });
  await swing.run();
  level.wobbling = false;
}

/** A tap that counts once. One that ends while the level plays by itself, or while something is dragged, may be tried again. */
export function clickdragitemEvent(level: LevelCtrl, thing: Node, callback: () => void): void {
  const node = partOf(thing, 'TouchNode');
  const press = () => {
    if (isFree(level)) void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
  };
  const release = () => {
    if (!isFree(level)) return;
    callback();
    node.off(TOUCH_START, press);
    node.off(TOUCH_END, release);
    node.off(TOUCH_CANCEL, release);
  };
  node.on(TOUCH_START, press);
  node.on(TOUCH_END, release);
  node.on(TOUCH_CANCEL, release);
}
