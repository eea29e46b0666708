import {
  Component,
  contains,
  Layout,
  type Node,
  ScrollView,
  stopTweens,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../../engine';
import { hop, isTap } from '../../../script/common/signs';
import { AudioManager } from '../../../script/manager/AudioManager';
import { Com_Slot_306 } from './common_com/Com_Slot_306';
import { Icon_306 } from './common_com/Icon_306';

/** Units that a finger has to rise before it pulls an icon out of the bar. */
const PULL = 75;

const spriteOf = (icon: Icon_306): Node => icon.node.get('sprite');

/** An icon that has left its bar, and where it belongs there. */
interface Held {
  readonly icon: Icon_306;
  /** None while it flies home. */
  finger: number | null;
  readonly strip: Node;
  readonly index: number;
}

/**
 * Lets the player pull icons up out of a scrolling bar and drop them on their slots. An icon lies in a strip, the strip in
 * the view that scrolls it, and the view's parent takes what is pulled out. The level hears of it on this node.
 */
export class DragSys_306 extends Component {
  static readonly EventType = {
    /** All of these events carry the icon. */
    DRAG_START: 'DRAG_START',
    DRAG_MOVE: 'DRAG_MOVE',
    /** And the slots that it fills. */
    DRAG_SUCCESS: 'DRAG_SUCCESS',
    /** Nothing is left in the bar. */
    DRAG_ALL_SUCCESS: 'DRAG_ALL_SUCCESS',
    DRAG_FAIL: 'DRAG_FAIL',
    /** What fitted nowhere is back in the bar. */
    DRAG_END: 'DRAG_END',
  } as const;

  isCanDrag = true;
  private _slotComs: readonly Com_Slot_306[] = [];
  private _iconComs: readonly Icon_306[] = [];
  /** From the moment an icon is out until it is used up or back. */
  private _curDrag: Held | null = null;
  private _curDragMoveDis = 0;

  /** An icon that is out of the bar may still find its slot. */
  override get isBusy(): boolean {
    return !!this._curDrag;
  }

  protected override onLoad(): void {
    this._slotComs = this.node.getComponentsInChildren(Com_Slot_306);
    this._iconComs = this.node.getComponentsInChildren(Icon_306);
    for (const { node } of this._slotComs) node.active = false;
    for (const icon of this._iconComs) {
      icon.node.on(TOUCH_START, (touch: Touch) => this.onStart(icon, touch), this);
      icon.node.on(TOUCH_MOVE, (touch: Touch) => this.onMove(icon, touch), this);
      for (const end of [TOUCH_END, TOUCH_CANCEL]) icon.node.on(end, (touch: Touch) => this.onEnd(icon, touch), this);
      // Makes the picture touchable, so that it can be caught in flight.
      spriteOf(icon).on(TOUCH_START, () => {});
      for (const part of [icon.node, spriteOf(icon)]) part.on(TOUCH_LOST, this.onLost, this);
    }
  }

  private onStart(icon: Icon_306, touch: Touch): void {
    this._curDragMoveDis = 0;
    const held = this._curDrag;
    if (held?.icon === icon && held.finger === null) this.catchAgain(held, touch);
  }

  /** On its way home it comes back into the hand. */
  private catchAgain(held: Held, { finger, location }: Touch): void {
    const sprite = spriteOf(held.icon);
    held.finger = finger;
    stopTweens(sprite);
    Object.assign(sprite, { position: held.icon.node.fromStage(location), angle: 0, scale: 1 });
  }

  private onMove(icon: Icon_306, touch: Touch): void {
    const held = this._curDrag;
    if (!held) {
      this._curDragMoveDis += touch.delta.y;
      if (this._curDragMoveDis > PULL && this.isCanDrag) this.pullOut(icon, touch);
    } else if (held.icon === icon && held.finger === touch.finger) {
      spriteOf(icon).position = icon.node.fromStage(touch.location);
      this.node.emit(DragSys_306.EventType.DRAG_MOVE, icon);
    }
  }

  private pullOut(icon: Icon_306, touch: Touch): void {
    const { node } = icon;
    const strip = node.parent as Node;
    const view = strip.parent as Node;
    node.get('title').active = false;
    this.switchBar(strip, false);
    this._curDrag = { icon, finger: touch.finger, strip, index: node.index };
    node.moveTo(view.parent as Node, { keepPlace: true });
    spriteOf(icon).position = node.fromStage(touch.location);
    this.node.emit(DragSys_306.EventType.DRAG_START, icon);
  }

  /** Nobody has let go. */
  private onLost(finger: number): void {
    const held = this._curDrag;
    if (held?.finger === finger) void this.flyBack(held);
  }

  private onEnd(icon: Icon_306, touch: Touch): void {
    const { DRAG_SUCCESS, DRAG_ALL_SUCCESS, DRAG_FAIL } = DragSys_306.EventType;
    const held = this._curDrag;
    if (!held && isTap(touch)) hop(spriteOf(icon));
    if (held?.icon !== icon || held.finger !== touch.finger) return;
    if (isTap(touch)) return void this.flyBack(held);
    const at = spriteOf(icon).toStage();
    const slots = this._slotComs.filter((slot) => !slot.isOccupy && slot.id === icon.id && contains(slot.triggerNode.stageBox(), at));
    if (slots.length === 0) {
      void AudioManager.playEffect('lv_106_err');
      this.node.emit(DRAG_FAIL, icon);
      void this.flyBack(held);
      return;
    }
    for (const slot of slots) {
      slot.isOccupy = true;
      slot.node.active = true;
    }
    this.node.emit(DRAG_SUCCESS, icon, slots);
    icon.node.active = false;
    if (this._iconComs.every(({ node }) => !node.active)) this.node.emit(DRAG_ALL_SUCCESS, icon);
    this.reset(held);
  }

  private async flyBack(held: Held): Promise<void> {
    const { icon, strip, index } = held;
    held.finger = null;
    await tween(spriteOf(icon))
      .parallel(
        (chain) => chain.to(0.5, { x: 0, y: 0, scale: 0.5 }),
        (chain) => chain.repeat(2, (turn) => turn.to(0.25, { angle: 360 }).set({ angle: 0 })),
      )
      .to(0.2, { scale: 1 })
      .run();
    icon.node.get('title').active = true;
    icon.node.moveTo(strip, { keepPlace: true });
    icon.node.index = index;
    this.node.emit(DragSys_306.EventType.DRAG_END, icon);
    this.reset(held);
  }

  /** The bar scrolls again, and closes the gap that a shorter strip would leave at its end. */
  private reset({ icon, strip }: Held): void {
    const sprite = spriteOf(icon);
    stopTweens(sprite);
    Object.assign(sprite, { x: 0, y: 0, angle: 0, scale: 1 });
    this.switchBar(strip, true);
    const { width } = strip.parent as Node;
    strip.x = Math.min(0, Math.max(width - strip.width, strip.x));
    this._curDrag = null;
  }

  private switchBar(strip: Node, on: boolean): void {
    for (const part of [strip.getComponent(Layout), strip.parent?.getComponent(ScrollView)]) if (part) part.enabled = on;
  }
}
