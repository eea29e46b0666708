import { Component, type Point, tween } from '../../engine';

/** Bobs for ever, wherever something else takes the node meanwhile. */
export class UIAni_Float extends Component {
  /** Seconds there and back. */
  durTime = 1.6;
  moveV2: Point = { x: 0, y: 0 };

  protected override start(): void {
    const { x, y } = this.moveV2;
    const half = this.durTime / 2;
    tween(this.node).by(half, { x, y }).by(half, { x: -x, y: -y }).forever().start();
  }
}
