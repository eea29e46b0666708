import { tween } from '../../engine';
import { WhileEnabled } from './loops';

/** Turns to and fro between two angles while it is enabled, beginning where the node stands. */
export class Common_angleForever extends WhileEnabled {
  /** Seconds for each way. */
  time = 0.5;
  startangle = 0;
  endangle = 30;

  protected override onEnable(): void {
    this.MoveBeign();
  }

  MoveBeign(): void {
    tween(this.node).to(this.time, { angle: this.endangle }).to(this.time, { angle: this.startangle }).forever().start();
  }
}
