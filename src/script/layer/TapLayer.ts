/*
 * Draws tap ripples from pooled nodes. A touch ending on the canvas counts only if a handler
 * marked it with showEffect; showTap then schedules the rings, and each goes back to the pool when
 * its tween ends.
 */
import {
  Component,
  component,
  makeTemplate,
  type Node,
  node,
  type Picture,
  type Point,
  Sprite,
  stage,
  TOUCH_END,
  type Touch,
  tween,
} from '../../engine';
import { NodePool } from '../manager/NodePool';

/** A handler marks a touch's end with this to have a ripple there. */
export const showEffect = 'showEffect';

/** Draws two rings where the player has tapped. */
export class TapLayer extends Component {
  static Ins: TapLayer | null = null;

  /** One ring. */
  tapSf!: Picture;
  private tapPool!: NodePool;

  protected override onLoad(): void {
    TapLayer.Ins = this;
    this.tapPool = new NodePool(makeTemplate('tap', node('tap', {}, component(Sprite, { picture: this.tapSf }))));
  }

  protected override start(): void {
    stage.get('Canvas').on(TOUCH_END, this.onCanvasTouch, this);
  }

  protected override onDestroy(): void {
    this.tapPool.clear();
    if (TapLayer.Ins === this) TapLayer.Ins = null;
  }

  showTap(point: Point | null): void {
    if (!point) return;
    // The second ring starts 0.2 s after the first, which lasts 0.3 s, so they overlap for 0.1 s.
    for (const k of [0, 1]) this.scheduleOnce(() => this.ring(point), 0.2 * k);
  }

  private ring(point: Point): void {
    const ring: Node = this.tapPool.take(this.node);
    // A ring from the pool may still be at scale 1.5 and opacity 0 from its last tween, so
    // everything the tween changes is reset.
    Object.assign(ring, { opacity: 255, scale: 0.5, position: this.node.fromStage(point) });
    tween(ring)
      .to(0.3, { scale: 1.5, opacity: 0 }, { easing: 'quadOut' })
      .call(() => this.tapPool.give(ring))
      .start();
  }

  private onCanvasTouch(touch: Touch): void {
    if (touch.marks.has(showEffect)) this.showTap(touch.location);
  }
}
