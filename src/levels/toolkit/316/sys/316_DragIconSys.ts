import {
  CLIP_FINISHED,
  Clips,
  contains,
  distance,
  type Node,
  type Point,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../../../engine';
import { hop, isTap, notYet } from '../../../../script/common/signs';
import { IconScaleCom_316, StateCom_316 } from '../com/316_SpotCom';
import { AudioConfig_316, playCommonEffect_316 } from '../config/316_AudioConfig';
import { type Attrs, EcsMag_316 } from '../utils/316_EcsMag';
import { BaseSys_316 } from './316_BaseSys';

/** What an icon is for: entities of the target's id take it while they are in that state. */
export interface DragIconSys_316_DragConfig {
  readonly id: number;
  readonly targetId: number;
  readonly targetState: number;
}

/** Which way a drag begins. */
export enum DragWay {
  Along,
  /** Along the direction or against it. */
  BothWays,
  Any,
}

/** How an icon comes back that nobody has taken. */
export enum DragBackType {
  Instant,
  Glide,
  Spin,
  Fade,
}

/** A sound is known by its place among the common effects, beginning with 1; 0 is silence. */
const sounds = Object.keys(AudioConfig_316) as (keyof typeof AudioConfig_316)[];
const indexOf = (name: keyof typeof AudioConfig_316): number => sounds.indexOf(name) + 1;
function play(index: number): void {
  const name = sounds[index - 1];
  if (name) void playCommonEffect_316(AudioConfig_316[name]);
}

interface Dragged {
  readonly com: IconScaleCom_316;
  readonly image: Node;
  /** The latest touch of the finger that has it. */
  touch: Touch;
  /** Where the icon's place in the bar was last, on the stage. */
  place: Point;
}

/** Lets the player pull icons out of their bar and drop them on entities. The level decides what a drop means. */
export class DragIconSys_316 extends BaseSys_316 {
  static readonly EventType = {
    /** The touch. It comes whether or not input counts. */
    TOUCH_START: 'COM_TOUCH_START',
    /** The icon's id; while it moves and when it is let go, the touch too. */
    DRAG_START: 'COM_DRAG_START',
    DRAG_MOVE: 'COM_DRAG_MOVE',
    DRAG_END: 'COM_DRAG_END',
    /** The icon's id, and the id of each entity that it was dropped on. */
    DRAG_SUCCESS: 'COM_DRAG_SUCCESS',
    /** Dropped where nothing takes it: far from its place or, for `DRAG_RESET`, so near that it was hardly a try. */
    DRAG_FAIL: 'COM_DRAG_FAIL',
    DRAG_RESET: 'COM_DRAG_RESET',
    /** The motion after a drop is over. It carries the same as `DRAG_SUCCESS`, without entities if nothing took the icon. */
    DRAG_ANIM_END: 'COM_DRAG_ANIM_END',
  } as const;

  /** The way that starts a drag, and how much of it. */
  dragDirection: Point = { x: 0, y: 1 };
  dragWay = DragWay.Along;
  dragDistance = 20;
  /** So far from its place a drop counts as a failure. */
  dragFailDistance = 100;
  /** A node with a clip that plays where an icon was taken; without it the icon shrinks away. */
  dragSuccessClip: Node | null = null;
  dragBackType = DragBackType.Instant;
  /** Units a second. */
  dragBackSpeed = 500;
  successAudioIdx = indexOf('successS');
  failAudioIdx = indexOf('wrongS');

  private _dragConfig: readonly DragIconSys_316_DragConfig[] = [];
  private readonly configs = new Map<number, DragIconSys_316_DragConfig>();
  /** By icon id: how far the finger has moved while the icon is still in its place. */
  private readonly ways = new Map<number, Point>();
  private readonly handled = new WeakSet<Node>();
  /** One finger at a time has an icon. */
  private dragged: Dragged | null = null;

  private readonly handlers = [
    [TOUCH_START, this.onTouchStart],
    [TOUCH_MOVE, this.onTouchMove],
    [TOUCH_END, this.onTouchEnd],
    [TOUCH_CANCEL, this.onTouchEnd],
    [TOUCH_LOST, this.onTouchLost],
  ] as const;

  /** What has left its bar may still decide the level. */
  override get isBusy(): boolean {
    return !!this.dragged;
  }

  get dragConfig(): readonly Partial<DragIconSys_316_DragConfig>[] {
    return this._dragConfig;
  }
  /** A record without an id gets its number in the list, from 1 on. Without a `targetId`, that is the same as the id. */
  set dragConfig(records: readonly Partial<DragIconSys_316_DragConfig>[]) {
    this._dragConfig = records.map(({ id, targetId, targetState = 0 }, i) => {
      const own = id || i + 1;
      return { id: own, targetId: targetId || own, targetState };
    });
  }

  private get dragCom(): IconScaleCom_316[] {
    return EcsMag_316.getComs(IconScaleCom_316);
  }

  getAttrById(id: number): IconScaleCom_316[] {
    return EcsMag_316.getAttrById(id, IconScaleCom_316);
  }

  setAttrById(id: number, attrs: Attrs<IconScaleCom_316>): boolean {
    return EcsMag_316.setAttrById(id, IconScaleCom_316, attrs);
  }

  protected override onLoad(): void {
    for (const config of this._dragConfig) this.configs.set(config.id, config);
  }

  protected override update(): void {
    for (const { id, node } of this.dragCom) if (this.configs.has(id) && !this.handled.has(node)) this.onDragEvent(node);
    if (this.dragged) this.hold(this.dragged);
  }

  /** Keeps the image where it is when its icon moves below it, as when the bar closes a gap. */
  private hold(dragged: Dragged): void {
    const { com, image } = dragged;
    const { x, y } = com.node.fromStage(dragged.place);
    image.position = { x: image.x + x, y: image.y + y };
    dragged.place = com.node.toStage();
  }

  /** Makes the icons on a node and below it draggable. */
  onDragEvent(node: Node): void {
    for (const com of node.getComponentsInChildren(IconScaleCom_316)) {
      if (!this.configs.has(com.id)) continue;
      this.deafen(com.node);
      for (const [type, handler] of this.handlers) com.node.on(type, handler, this);
      this.handled.add(com.node);
    }
  }

  offDragEvent(id: number): void {
    for (const com of this.dragCom) if (com.id === id) this.deafen(com.node);
  }

  private deafen(node: Node): void {
    for (const [type, handler] of this.handlers) node.off(type, handler, this);
  }

  /** Whether an icon's image lies on something. */
  trigger = (image: Node, target: Node): boolean => contains(target.stageBox(), image.toStage());

  successAnim = async ({ node }: IconScaleCom_316): Promise<void> => {
    await tween(node).to(0.5, { scale: 0 }, { easing: 'backIn' }).run();
    node.active = false;
  };

  failAnim = async ({ scaleTarget }: IconScaleCom_316): Promise<void> => {
    if (scaleTarget) await tween(scaleTarget).to(0.1, { angle: 30 }).to(0.2, { angle: -30 }).to(0.1, { angle: 0 }).run();
  };

  backAnim = async (com: IconScaleCom_316, type: DragBackType): Promise<void> => {
    const { icon, scaleTarget: image, lastSize } = com;
    if (!image) return;
    if (type === DragBackType.Fade) {
      await tween(image).by(0.2, { y: -100, opacity: -255 }, { easing: 'smoother' }).run();
      Object.assign(icon.node, { opacity: 0, active: true });
      Object.assign(image, { opacity: 255, active: false });
      await tween(icon.node).to(0.2, { opacity: 255 }, { easing: 'smoother' }).run();
      return;
    }
    if (type !== DragBackType.Instant) {
      const seconds = distance(image, { x: 0, y: 0 }) / this.dragBackSpeed;
      if (type === DragBackType.Spin) tween(image).to(seconds, { angle: 720 }).set({ angle: 0 }).start();
      await tween(image).to(seconds, { x: 0, y: 0, scale: lastSize }).run();
      await tween(image)
        .to(0.1, { scale: ((icon.node.width * icon.node.scale) / image.width) * image.scale })
        .run();
    }
    this.putBack(com, image);
  };

  private putBack({ icon }: IconScaleCom_316, image: Node): void {
    icon.node.active = true;
    image.active = false;
  }

  private onTouchStart(touch: Touch): void {
    this.ways.delete(touch.currentTarget.getComponent(IconScaleCom_316)?.id ?? 0);
    this.emit(DragIconSys_316.EventType.TOUCH_START, touch);
  }

  private onTouchMove(touch: Touch): void {
    const { currentTarget, delta } = touch;
    const com = currentTarget.getComponent(IconScaleCom_316);
    if (!this.interactable || !this.running || !com?.flyer()) return;
    const { dragged } = this;
    if (!dragged) this.pull(com, touch);
    else if (dragged.touch.finger === touch.finger && dragged.com === com) {
      const { image } = dragged;
      dragged.touch = touch;
      image.position = { x: image.x + (delta.x * 2) / 3, y: image.y + (delta.y * 2) / 3 };
      this.emit(DragIconSys_316.EventType.DRAG_MOVE, com.id, touch);
    }
  }

  private pull(com: IconScaleCom_316, touch: Touch): void {
    const { id } = com;
    const { delta } = touch;
    const before = this.ways.get(id) ?? { x: 0, y: 0 };
    const way = { x: before.x + delta.x, y: before.y + delta.y };
    this.ways.set(id, way);
    if (!this.pullsOut(way)) return;
    this.ways.delete(id);
    this.onDragStart(com, touch);
  }

  /** Whether a finger has gone far enough in the right direction. */
  private pullsOut({ x, y }: Point): boolean {
    const { dragDirection, dragWay } = this;
    const along = x * dragDirection.x + y * dragDirection.y;
    const far = { [DragWay.Along]: along, [DragWay.BothWays]: Math.abs(along), [DragWay.Any]: Math.hypot(x, y) }[dragWay];
    return far >= this.dragDistance;
  }

  private onDragStart(com: IconScaleCom_316, touch: Touch): void {
    const image = com.flyer();
    if (!image) return;
    this.dragged = { com, image, touch, place: com.node.toStage() };
    this.emit(DragIconSys_316.EventType.DRAG_START, com.id);
    com.icon.node.active = false;
    com.node.addChild(image);
    Object.assign(image, { active: true, scale: com.lastSize, x: 0, y: 0 });
    tween(image).to(0.1, { scale: com.scaleSize }).start();
  }

  private async onTouchEnd(touch: Touch): Promise<void> {
    const { dragged } = this;
    if (!dragged) return this.answer(touch);
    if (dragged.touch.finger !== touch.finger) return;
    const { DRAG_SUCCESS, DRAG_FAIL, DRAG_ANIM_END } = DragIconSys_316.EventType;
    const { com, image } = dragged;
    const { id } = com;
    this.endDrag(dragged, touch);
    const targets = this.targetsOf(id, image);
    if (targets.length > 0) {
      play(this.successAudioIdx);
      this.emit(DRAG_SUCCESS, id, targets);
      image.active = false;
      await this.leave(com, image);
      this.emit(DRAG_ANIM_END, id, targets);
      return;
    }
    if (distance(image, { x: 0, y: 0 }) < this.dragFailDistance) return this.reset(com);
    play(this.failAudioIdx);
    this.emit(DRAG_FAIL, id);
    await this.failAnim(com);
    await this.goBack(com);
  }

  private endDrag({ com: { id } }: Dragged, touch: Touch): void {
    this.dragged = null;
    this.offDragEvent(id);
    this.emit(DragIconSys_316.EventType.DRAG_END, id, touch);
  }

  private async reset(com: IconScaleCom_316): Promise<void> {
    this.emit(DragIconSys_316.EventType.DRAG_RESET, com.id);
    await this.goBack(com);
  }

  private async goBack(com: IconScaleCom_316): Promise<void> {
    await this.backAnim(com, this.dragBackType);
    this.onDragEvent(com.node);
    this.emit(DragIconSys_316.EventType.DRAG_ANIM_END, com.id, []);
  }

  /** After a touch that has dragged nothing, the icon shows whether it can be taken. */
  private answer(touch: Touch): void {
    const { currentTarget: icon, startLocation, location } = touch;
    if (this.interactable) {
      if (isTap(touch)) hop(icon);
    } else if (isTap(touch) || this.pullsOut({ x: location.x - startLocation.x, y: location.y - startLocation.y })) notYet(icon);
  }

  private targetsOf(id: number, image: Node): number[] {
    const config = this.configs.get(id);
    if (!config) return [];
    return EcsMag_316.getAttrById(config.targetId, StateCom_316)
      .filter(({ state, node }) => state === config.targetState && this.trigger(image, node))
      .map((target) => target.id);
  }

  private async leave(com: IconScaleCom_316, image: Node): Promise<void> {
    const { node } = com;
    const anim = this.dragSuccessClip?.clone();
    if (!anim) return this.successAnim(com);
    anim.name = 'anim';
    node.addChild(anim);
    Object.assign(anim, { position: image.position, active: true });
    anim.getComponent(Clips)?.play();
    await new Promise((resolve) => anim.once(CLIP_FINISHED, resolve));
    anim.destroy();
    node.active = false;
  }

  /** The finger was taken away, which is no failure: the icon goes back. The level hears of it unless the icon itself has gone. */
  private onTouchLost(finger: number): void {
    const { dragged } = this;
    if (dragged?.touch.finger !== finger) return;
    if (dragged.com.node.activeInTree) {
      this.endDrag(dragged, dragged.touch);
      void this.reset(dragged.com);
    } else this.letGo();
  }

  protected override onDisable(): void {
    this.letGo();
  }

  private letGo(): void {
    if (this.dragged) this.putBack(this.dragged.com, this.dragged.image);
    this.dragged = null;
  }
}
