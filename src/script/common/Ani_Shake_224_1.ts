import { type Point, tween } from '../../engine';
import { WhileEnabled } from './loops';

/** Shakes around the place that the node had when it was loaded. */
export class Ani_Shake_224_1 extends WhileEnabled {
  /** The way to one side. */
  value: Point = { x: 0, y: 0 };
  /** Seconds from the middle to a side. */
  speed = 0.1;
  private rest: Point = { x: 0, y: 0 };

  protected override onLoad(): void {
    this.rest = this.node.position;
  }

  protected override onEnable(): void {
    const { node, speed } = this;
    const { x, y } = this.value;
    node.position = this.rest;
    tween(node)
      .by(speed, { x, y })
      .by(2 * speed, { x: -2 * x, y: -2 * y })
      .by(speed, { x, y })
      .forever()
      .start();
  }
}
