import { Component, tween } from '../../engine';

/** Pulses for ever around the scale that the node has at the start. */
export class UIAni_Breathe extends Component {
  durTime = 1.6;
  scaleX = 1.05;
  scaleY = 1.05;

  protected override start(): void {
    const { scaleX, scaleY } = this.node;
    tween(this.node)
      .to(this.durTime / 2, { scaleX: scaleX * this.scaleX, scaleY: scaleY * this.scaleY })
      .to(this.durTime / 2, { scaleX, scaleY })
      .forever()
      .start();
  }
}
