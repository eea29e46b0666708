import { Component, stopTweens, tween } from '../../engine';

/** Spins while it is enabled. */
export class UIAni_Rotate extends Component {
  /** Degrees a second. */
  speed = 120;

  protected override onEnable(): void {
    tween(this.node).by(1, { angle: this.speed }).forever().start();
  }

  protected override onDisable(): void {
    stopTweens(this.node);
  }
}
