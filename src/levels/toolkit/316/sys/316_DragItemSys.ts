import {
  Component,
  input,
  type Node,
  type Point,
  stopTweens,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../../../engine';
import { hop, isTap, TAP } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';

/** What a level may have done in its own way with the copy that is dragged in place of a thing. */
export interface DragEvents {
  /** Prepares the copy, before it shows. */
  readonly initDragNode?: (clone: Node) => void;
  /** `stop` ends the dragging of this thing for good. */
  readonly onStart?: (touch: Touch, clone: Node, stop: () => void) => void;
  readonly onMove?: (touch: Touch, clone: Node, stop: () => void) => void;
  /** Calls `accept` before it returns, or the drop is refused. */
  readonly onEnd?: (touch: Touch, clone: Node, accept: () => void) => void;
  /** Where on the thing the copy's anchor lies at first. */
  readonly offset?: Point;
}

export type DragAnim = (clone: Node, tag: string) => Promise<unknown>;
export interface DragAnims {
  readonly startAnim?: DragAnim;
  /** After a drop that was accepted, and after one that was not. */
  readonly endAnim?: DragAnim;
  readonly failAnim?: DragAnim;
}

interface Dragged {
  clone: Node;
  finger: number | null;
}

/** Lets things be dragged by a copy: the thing itself stays where it is, unseen, until the copy has been let go. */
export class DragItemSys_316 extends Component {
  /** Holds the copies; the system's own node unless another is named. */
  dragItemLayer: Node | null = null;

  private readonly dragAnimTag = 'dragItem';
  private readonly dragged = new Map<Node, Dragged>();
  private readonly events = new Map<Node, DragEvents>();
  private readonly anims = new Map<Node, DragAnims>();

  /** What has left its place may still decide the level. */
  override get isBusy(): boolean {
    return input.isAway(TAP) && [...this.dragged.values()].some(({ finger }) => finger !== null);
  }

  /** Makes a thing draggable. What is not given stays as it was. */
  regDragEvent(node: Node, events: DragEvents = {}): void {
    this.setDragEvent(node, events);
    const clone = this.dragged.get(node)?.clone ?? node.clone();
    clone.active = false;
    this.layer.addChild(clone);
    this.dragged.set(node, { clone, finger: null });
    node.on(TOUCH_START, this.onTouchStart, this);
    node.on(TOUCH_MOVE, this.onTouchMove, this);
    node.on(TOUCH_END, this.onTouchEnd, this);
    node.on(TOUCH_CANCEL, this.onTouchEnd, this);
    node.on(TOUCH_LOST, this.onTouchLost, this);
  }

  setDragEvent(node: Node, events: DragEvents): void {
    this.events.set(node, { ...this.events.get(node), ...events });
  }

  setDragAnim(node: Node, anims: DragAnims): void {
    this.anims.set(node, { ...this.anims.get(node), ...anims });
  }

  /** Brings the usual motions back. */
  delDragAnim(node: Node, ...which: readonly (keyof DragAnims)[]): void {
    this.setDragAnim(node, Object.fromEntries(which.map((name) => [name, undefined])));
  }

  unRegDragEvent(node: Node): void {
    this.forget(node);
    this.events.delete(node);
    this.anims.delete(node);
  }

  /** Hides the thing and puts the copy in its place. */
  defaultDragStart({ currentTarget: node }: Touch, clone: Node): void {
    node.opacity = 0;
    clone.position = this.layer.pointOf(node, this.events.get(node)?.offset);
  }

  /** The copy keeps under the finger. */
  defaultDragMove({ delta }: Touch, clone: Node): void {
    const { x, y } = this.layer.stageScale();
    clone.position = { x: clone.x + delta.x / x, y: clone.y + delta.y / y };
  }

  defaultDragStartAnim(clone: Node, tag: string): Promise<void> {
    stopTweens(clone, tag);
    return tween(clone).to(0.1, { scale: 1.2 }).tagged(tag).run();
  }

  defaultDragEndAnim(clone: Node, tag: string): Promise<void> {
    stopTweens(clone, tag);
    return tween(clone).to(0.2, { scale: 1.3, opacity: 0 }).tagged(tag).run();
  }

  defaultDragFailAnim(clone: Node, tag: string): Promise<void> {
    stopTweens(clone, tag);
    return tween(clone).by(0.1, { angle: 5 }).by(0.2, { angle: -10 }).by(0.1, { angle: 5 }).to(0.1, { scale: 1 }).tagged(tag).run();
  }

  private get layer(): Node {
    return this.dragItemLayer ?? this.node;
  }

  private deafen(node: Node): void {
    node.off(TOUCH_START, this.onTouchStart, this);
    node.off(TOUCH_MOVE, this.onTouchMove, this);
    node.off(TOUCH_END, this.onTouchEnd, this);
    node.off(TOUCH_CANCEL, this.onTouchEnd, this);
    node.off(TOUCH_LOST, this.onTouchLost, this);
  }

  private forget(node: Node): void {
    this.deafen(node);
    this.dragged.get(node)?.clone.destroy();
    this.dragged.delete(node);
  }

  private stop(node: Node): void {
    this.forget(node);
    stopTweens(node, this.dragAnimTag);
    node.opacity = 255;
  }

  private onTouchStart(touch: Touch): void {
    const { currentTarget: node, finger } = touch;
    const dragged = this.dragged.get(node);
    if (!this.enabled || !dragged || dragged.finger !== null) return;
    dragged.finger = finger;
    const { clone } = dragged;
    const { initDragNode, onStart } = this.events.get(node) ?? {};
    initDragNode?.(clone);
    Object.assign(clone, { scaleX: node.scaleX, scaleY: node.scaleY, angle: node.angle, opacity: 255, active: true });
    if (onStart) onStart(touch, clone, () => this.stop(node));
    else this.defaultDragStart(touch, clone);
    const startAnim = this.anims.get(node)?.startAnim ?? this.defaultDragStartAnim;
    void startAnim(clone, this.dragAnimTag);
  }

  private onTouchMove(touch: Touch): void {
    const { currentTarget: node, finger } = touch;
    const dragged = this.dragged.get(node);
    if (!this.enabled || dragged?.finger !== finger) return;
    const { onMove } = this.events.get(node) ?? {};
    if (onMove) onMove(touch, dragged.clone, () => this.stop(node));
    else this.defaultDragMove(touch, dragged.clone);
  }

  private async onTouchEnd(touch: Touch): Promise<void> {
    const { currentTarget: node, finger } = touch;
    const dragged = this.dragged.get(node);
    if (!this.enabled || dragged?.finger !== finger) return;
    const { clone } = dragged;
    let accepted = false;
    this.events.get(node)?.onEnd?.(touch, clone, () => {
      accepted = true;
    });
    if (!accepted && isTap(touch)) {
      this.putBack(node, dragged);
      return hop(node);
    }
    this.deafen(node);
    if (accepted) node.active = false;
    else void AudioManager.playEffect('lv_106_err');
    const { endAnim = this.defaultDragEndAnim, failAnim = this.defaultDragFailAnim } = this.anims.get(node) ?? {};
    await (accepted ? endAnim : failAnim)(clone, this.dragAnimTag);
    if (this.dragged.get(node) !== dragged) return;
    this.regDragEvent(node);
    node.opacity = 255;
  }

  /** The thing has gone from under the finger. */
  private onTouchLost(finger: number): void {
    for (const [node, dragged] of this.dragged) if (dragged.finger === finger) this.putBack(node, dragged);
  }

  protected override onDisable(): void {
    for (const [node, dragged] of this.dragged) if (dragged.finger !== null) this.putBack(node, dragged);
  }

  private putBack(node: Node, dragged: Dragged): void {
    dragged.finger = null;
    dragged.clone.active = false;
    node.opacity = 255;
  }
}
