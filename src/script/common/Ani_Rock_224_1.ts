import { tween } from '../../engine';
import { WhileEnabled } from './loops';

/** Rocks around the angle that the node had when it was loaded. */
export class Ani_Rock_224_1 extends WhileEnabled {
  /** Degrees to each side. */
  value = 1;
  /** Seconds from the middle to a side. */
  speed = 0.075;
  private rest = 0;

  protected override onLoad(): void {
    this.rest = this.node.angle;
  }

  protected override onEnable(): void {
    const { node, value, speed } = this;
    node.angle = this.rest;
    tween(node)
      .by(speed, { angle: value })
      .by(2 * speed, { angle: -2 * value })
      .by(speed, { angle: value })
      .forever()
      .start();
  }
}
