import { tween } from '../../engine';
import { WhileEnabled } from './loops';

/** Fades in and out while it is enabled, beginning with the opacity that the node has. */
export class Ani_Opacity_224_1 extends WhileEnabled {
  /** Seconds for each way. */
  speed = 0.5;
  maxValue = 255;
  minValue = 0;

  protected override onEnable(): void {
    tween(this.node).to(this.speed, { opacity: this.maxValue }).to(this.speed, { opacity: this.minValue }).forever().start();
  }
}
