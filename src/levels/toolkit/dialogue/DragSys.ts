import { Component, contains, type Node, TOUCH_CANCEL, TOUCH_END, TOUCH_LOST, TOUCH_MOVE, TOUCH_START, type Touch } from '../../../engine';
import { LevelCtrl_CommonResult } from '../../../script/common/LevelCtrl_CommonResult';
import { hop, isTap, notYet } from '../../../script/common/signs';
import { DragCom, DragState } from './DragCom';

/** When a touch becomes a drag. */
export enum DragType {
  /** At once. */
  Click,
  /** When the finger has pulled the image up and out of the item. */
  SlideUP,
  /** After `pressTime`. */
  LongPress,
}

/** An item, its image, and the latest touch of the finger that holds them. Other fingers are not heard meanwhile. */
interface Held {
  readonly com: DragCom;
  readonly image: Node;
  touch: Touch;
}

/**
 * Lets the player drag images of the registered items. The level hears of each drag on this node and on the item, and
 * decides what a drop means. Then the image is put away, and the item shows again where the level has left it.
 */
export class DragSys extends Component {
  static readonly EventType = {
    /** The item. */
    CLICK_NODE: 'click_node',
    // These come with the item, its image and the touch.
    DRAG_NODE_START: 'drag_node_start',
    /** Only where a drag begins by sliding. */
    DRAG_NODE_MOVE: 'drag_node_move',
    /** Dropped: the image still lies there, and the item is invisible. */
    DRAG_NODE_END: 'drag_node_end',
    /** Let go of over the item itself, or the finger was taken away: the image is put away, and the item shows. */
    DRAG_NODE_CANCEL: 'drag_node_cancel',
    /** The item and its image. */
    SHOW_DRAG_NODE: 'show_drag_node',
    /** The item's `DragCom`. */
    HIDE_DRAG_NODE: 'hide_drag_node',
    /** Sent to this node, it sets `active`. */
    SWITCH_ENABLE: 'SwitchEnable',
  } as const;

  /** Holds the images; this node itself if none is named. */
  dragLayer: Node | null = null;
  dragType = DragType.Click;
  /** Seconds of a long press. */
  pressTime = 1;
  /** Let go of over itself, an item is dropped too: no drag is cancelled. */
  dropsOnItself = false;

  private readonly _dragComNodeMap = new Map<DragCom, Held>();
  /** Images that wait for the next drag of their item, and go with it. */
  private readonly _dragComsNodePool = new WeakMap<DragCom, Node>();
  /** The latest touch that came too early. Its item is taken once the finger moves and touches are heard. */
  private early: Touch | null = null;
  private _active = true;

  private readonly handlers = [
    [TOUCH_START, this._onTouchStart],
    [TOUCH_MOVE, this._onTouchMove],
    [TOUCH_END, this._onTouchEnd],
    [TOUCH_CANCEL, this._onTouchCancel],
    [TOUCH_LOST, this._onTouchLost],
  ] as const;

  /** Whether touches are heard. Switching off takes everything out of the player's hands. */
  get active(): boolean {
    return this._active;
  }
  set active(on: boolean) {
    this._active = on;
    if (!on) for (const com of this._dragComNodeMap.keys()) this._dragCancel(com);
  }

  /** What has left its place may still decide the level. */
  override get isBusy(): boolean {
    return [...this._dragComNodeMap.values()].some(({ com, touch }) => com.state === DragState.Drag && !isTap(touch));
  }

  protected override onLoad(): void {
    this.node.on(DragCom.EventType.REGISTER_DRAG_NODE, this.onRegisterDragCom, this);
    this.node.on(DragCom.EventType.UNREGISTER_DRAG_NODE, this.onUnregisterDragNode, this);
    const switchOn = (on: boolean) => {
      this.active = on;
    };
    this.node.on(DragSys.EventType.SWITCH_ENABLE, switchOn, this);
  }

  /** Makes a node draggable, or begins anew with one that is; `onEnd` is called at each drop. */
  registerDragNode(node: Node, onEnd?: (image: Node, touch: Touch) => void): void {
    const com = node.getComponent(DragCom) ?? node.addComponent(new DragCom());
    this.onUnregisterDragNode(com);
    this.onRegisterDragCom(com);
    if (onEnd) node.on(DragSys.EventType.DRAG_NODE_END, (_item: Node, image: Node, touch: Touch) => onEnd(image, touch));
  }

  unregisterDragNode(node: Node): void {
    const com = node.getComponent(DragCom);
    if (com) this.onUnregisterDragNode(com);
  }

  /** Takes an item out of the player's hand, without `DRAG_NODE_CANCEL`. */
  cancelDragNode(node: Node): void {
    const com = node.getComponent(DragCom);
    if (com) this._dragCancel(com);
  }

  /**
   * Leaves a copy of the image where it was let go, and takes the item out of the scene. The level judges and moves the copy;
   * to refuse it, it destroys the copy and switches the item on again.
   */
  dropped(item: Node, image: Node, layer = this.layer): Node {
    const copy = image.clone();
    layer.addChild(copy);
    copy.position = layer.pointOf(this.layer, image.position);
    item.active = false;
    return copy;
  }

  private get layer(): Node {
    return this.dragLayer ?? this.node;
  }

  private onRegisterDragCom({ node }: DragCom): void {
    for (const [type, handler] of this.handlers) node.on(type, handler, this);
  }

  private onUnregisterDragNode(com: DragCom): void {
    this._dragCancel(com);
    this._dragComsNodePool.get(com)?.destroy();
    this._dragComsNodePool.delete(com);
    for (const [type, handler] of this.handlers) com.node.off(type, handler, this);
  }

  private _onTouchStart(touch: Touch): void {
    const item = touch.currentTarget;
    const com = item.getComponent(DragCom);
    this.early = this._active ? null : touch;
    if (!this._active || this.decided || !com?.dragNode || this._dragComNodeMap.has(com)) return;
    const image = this._dragComsNodePool.get(com) ?? com.dragNode.clone();
    this.layer.addChild(image);
    this.node.emit(DragSys.EventType.SHOW_DRAG_NODE, item, image);
    const held = { com, image, touch };
    this._dragComNodeMap.set(com, held);
    image.position = this.layer.pointOf(item);
    image.opacity = 0;
    if (this.dragType === DragType.Click) this._onDragStart(held, touch);
    else if (this.dragType === DragType.LongPress) this.scheduleOnce(() => this._onDragStart(held, touch), this.pressTime);
    this.node.emit(DragSys.EventType.CLICK_NODE, item);
  }

  private _onDragStart(held: Held, touch: Touch): void {
    const { com, image } = held;
    // A long press may have ended before its second was over.
    if (this._dragComNodeMap.get(com) !== held) return;
    com.state = DragState.Drag;
    com.node.opacity = 0;
    this.tell(DragSys.EventType.DRAG_NODE_START, held, touch);
    image.opacity = 255;
  }

  /** The image follows two thirds of the finger's way. */
  private _onTouchMove(touch: Touch): void {
    const { currentTarget, location, startLocation } = touch;
    const late = this._active && this.early?.finger === touch.finger;
    if (late) this._onTouchStart(Object.assign(this.early as Touch, { currentTarget }));
    const held = this.heldBy(touch);
    if (!held) return;
    held.touch = touch;
    const { com, image } = held;
    const way = late ? { x: location.x - startLocation.x, y: location.y - startLocation.y } : touch.delta;
    image.position = { x: image.x + (way.x * 2) / 3, y: image.y + (way.y * 2) / 3 };
    const slides = this.dragType === DragType.SlideUP;
    if (slides && com.state !== DragState.Drag && pulledOut(image, com.node)) this._onDragStart(held, touch);
    else if (slides && com.state === DragState.Drag) this.tell(DragSys.EventType.DRAG_NODE_MOVE, held, touch);
    // Once the thing is out, the view that it lies in stands still.
    if (com.state === DragState.Drag) touch.stop();
  }

  private _onTouchEnd(touch: Touch): void {
    const held = this.heldBy(touch);
    if (!held || (this.dropsOnItself && !isTap(touch))) this._onTouchCancel(touch);
    else {
      this._dragCancel(held.com);
      hop(held.com.node);
      if (!this.decided) this.tell(DragSys.EventType.DRAG_NODE_CANCEL, held, touch);
    }
  }

  private _onTouchCancel(touch: Touch): void {
    const held = this.heldBy(touch);
    if (!held && this.early?.finger === touch.finger && !this.decided) notYet(touch.currentTarget);
    this.early = null;
    if (!held) return;
    if (held.com.state === DragState.Drag && !this.decided) {
      held.com.state = DragState.End;
      this.tell(DragSys.EventType.DRAG_NODE_END, held, touch);
    }
    this._dragCancel(held.com);
  }

  /** Nobody has let go. The level hears of it unless the item itself has gone. */
  private _onTouchLost(finger: number): void {
    if (this.early?.finger === finger) this.early = null;
    for (const held of this._dragComNodeMap.values()) {
      if (held.touch.finger !== finger) continue;
      const isMissed = held.com.state === DragState.Drag && held.com.node.activeInTree;
      this._dragCancel(held.com);
      if (isMissed && !this.decided) this.tell(DragSys.EventType.DRAG_NODE_CANCEL, held, held.touch);
    }
  }

  private heldBy(touch: Touch): Held | undefined {
    return [...this._dragComNodeMap.values()].find((held) => held.com.node === touch.currentTarget && held.touch.finger === touch.finger);
  }

  private tell(event: string, { com, image }: Held, touch: Touch): void {
    for (const node of [this.node, com.node]) node.emit(event, com.node, image, touch);
  }

  private _dragCancel(com: DragCom): void {
    com.state = DragState.None;
    com.node.opacity = 255;
    const image = this._dragComNodeMap.get(com)?.image;
    if (!image) return;
    this._dragComNodeMap.delete(com);
    this._dragComsNodePool.set(com, image);
    image.remove();
    this.node.emit(DragSys.EventType.HIDE_DRAG_NODE, com);
  }

  /** Once the level's outcome stands, what is still in a hand only goes back. */
  private get decided(): boolean {
    return this.node.getComponent(LevelCtrl_CommonResult)?.decided ?? false;
  }
}

/** Whether an image has risen out of the box of its item; sideways does not count. */
function pulledOut(image: Node, item: Node): boolean {
  const { x, y } = item.toStage();
  const risen = { x, y: image.toStage().y };
  return risen.y > y && !contains(item.stageBox(), risen);
}
