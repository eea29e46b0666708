import {
  contains,
  input,
  type Node,
  overlaps,
  type Picture,
  Sprite,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, type LevelCtrl } from './LevelCtrl';

export interface DragOptions {
  /** Where the item can be dropped; the first that is hit and accepts takes it. */
  readonly onto: Node | readonly Node[];
  /** What the finger carries: the level's shared picture (`Movetarget`), or a copy of the item of its own (in `draglayer`). */
  readonly ghost?: 'shared' | 'copy';
  /** It stays under the finger, or follows two thirds of the finger's way. */
  readonly follow?: 'finger' | 'two-thirds';
  /** Its size in the hand and at the drop: by the item's own scale, or 1.1 and 1. */
  readonly size?: 'item' | 'fixed' | 'item-then-fixed';
  /** What counts as a hit: boxes that meet, or the ghost's anchor inside the target's box. */
  readonly hit?: 'boxes' | 'anchor';
  /** Another picture in the hand than the item's own. */
  readonly picture?: Picture;
  /** The tap that begins a drag takes the place of the voice as what the next line cuts off. */
  readonly tapAsVoice?: boolean;
  /** Heard when a target takes the item. */
  readonly takenSound?: string | null;
  /** Asked of each target that is hit; it may say why not. */
  readonly accepts?: (target: Node) => boolean;
  /** What happens when a target takes the item. */
  readonly take: (target: Node) => void;
}

/** The finger that holds what a level's drags share. */
const hands = new WeakMap<LevelCtrl, number>();

/** Whether the player may begin something. What is in a hand comes first, or two drops would be judged at once. */
const isFree = (level: LevelCtrl): boolean => level.isCanCtrl && !level.decided && !hands.has(level);

/** Lets the player drag an item onto its targets. A drop that nothing takes wobbles, and the item is back in its place. */
export function drag(level: LevelCtrl, item: Node, options: DragOptions): void {
  const { ghost: kind = 'shared', follow = 'finger', size = 'item', hit = 'boxes', takenSound = 'lv306_16_2' } = options;
  const targets = 'children' in options.onto ? [options.onto] : options.onto;
  let ghost: Node | null = null;

  const sizeAt = (moment: 'start' | 'end'): number => {
    const own = size === 'item' || (size === 'item-then-fixed' && moment === 'start') ? item.scale : 1;
    return moment === 'start' ? 1.1 * own : own;
  };

  const onStart = (touch: Touch) => {
    if (!isFree(level)) return;
    hands.set(level, touch.finger);
    if (options.tapAsVoice) void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
    else void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    ghost = kind === 'copy' ? copyOf(item, level.draglayer) : level.Movetarget;
    const picture = options.picture ?? item.getComponent(Sprite)?.picture ?? null;
    const sprite = ghost.getComponent(Sprite);
    if (sprite && (kind === 'shared' || options.picture)) sprite.picture = picture;
    ghost.active = true;
    ghost.opacity = 255;
    ghost.scale = sizeAt('start');
    ghost.position = (ghost.parent as Node).fromStage(touch.location);
    item.opacity = 0;
    level.scheduleOnce(watch);
  };

  /** An item that the level hides hears no end of its touch. */
  const watch = () => {
    if (!ghost) return;
    if (input.isHeard(hands.get(level) as number)) {
      level.scheduleOnce(watch);
      return;
    }
    hands.delete(level);
    putBack(ghost, item, kind);
    ghost = null;
  };

  const onMove = (touch: Touch) => {
    if (!ghost || hands.get(level) !== touch.finger) return;
    if (follow === 'finger') ghost.position = (ghost.parent as Node).fromStage(touch.location);
    else ghost.position = { x: ghost.x + (touch.delta.x * 2) / 3, y: ghost.y + (touch.delta.y * 2) / 3 };
  };

  const onEnd = (touch: Touch) => {
    const held = ghost;
    if (!held || hands.get(level) !== touch.finger) return;
    hands.delete(level);
    ghost = null;
    held.scale = sizeAt('end');
    if (level.decided) {
      putBack(held, item, kind);
      return;
    }
    const target = targets.find((t) => t.activeInTree && meets(held, t, hit) && (options.accepts?.(t) ?? true));
    if (!target) {
      void errAnim(level, held).then(() => putBack(held, item, kind));
      return;
    }
    for (const [type, handler] of handlers) item.off(type, handler);
    if (kind === 'shared') {
      item.active = false;
      held.active = false;
    } else held.destroy();
    options.take(target);
    if (takenSound) level.playsound(takenSound, true);
    level.node.emit(CLOSEGUIDE);
  };

  const handlers = [
    [TOUCH_START, onStart],
    [TOUCH_MOVE, onMove],
    [TOUCH_END, onEnd],
    [TOUCH_CANCEL, onEnd],
  ] as const;
  for (const [type, handler] of handlers) item.on(type, handler);
}

/** Whether the ghost is over a target. Its first child, if it has one, is what it hits with. */
function meets(ghost: Node, target: Node, hit: NonNullable<DragOptions['hit']>): boolean {
  if (hit === 'anchor') return contains(target.stageBox(), ghost.toStage());
  return overlaps((ghost.children[0] ?? ghost).stageBox(), target.stageBox());
}

function copyOf(item: Node, layer: Node): Node {
  const copy = item.clone();
  layer.addChild(copy);
  return copy;
}

function putBack(ghost: Node, item: Node, kind: 'shared' | 'copy'): void {
  item.opacity = 255;
  if (kind === 'copy') ghost.destroy();
  else ghost.active = false;
}

/** The wobble of what was dropped where nothing takes it. */
export async function errAnim(level: LevelCtrl, dropped: Node): Promise<void> {
  level.isCanCtrl = false;
  level.playsound('lv_106_err', true);
  await tween(dropped).to(0.1, { angle: 15 }).to(0.2, { angle: -15 }).to(0.1, { angle: 0 }).run();
  level.isCanCtrl = true;
}

/** A tap that counts once. One that ends while the level plays by itself, or while something is dragged, may be tried again. */
export function clickdragitemEvent(level: LevelCtrl, node: Node, callback: () => void): void {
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
