import { tween } from '../../engine';
import { WhileEnabled } from './loops';

/** Spins while it is enabled. */
export class UIAni_Rotate extends WhileEnabled {
  /** Degrees a second. */
  speed = 120;

  protected override onEnable(): void {
    tween(this.node).by(1, { angle: this.speed }).forever().start();
  }
}
