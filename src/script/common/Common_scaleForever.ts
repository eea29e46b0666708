import { FromStart, pulse } from './loops';

/** Pulses for ever between the node's scale and a multiple of it. */
export class Common_scaleForever extends FromStart {
  /** Seconds for each way. */
  time = 0.5;
  scaleBig = 1.1;

  MoveBeign(): void {
    pulse(this.node, this.time, this.scaleBig);
  }
}
