import { Component } from '../../engine';
import { pulse } from './loops';

/** Pulses for ever around the scale that the node has at the start. */
export class UIAni_Breathe extends Component {
  /** Seconds for a whole breath. */
  durTime = 1.6;
  scaleX = 1.05;
  scaleY = 1.05;

  protected override start(): void {
    pulse(this.node, this.durTime / 2, this.scaleX, this.scaleY);
  }
}
