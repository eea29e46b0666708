import { pulse, WhileEnabled } from './loops';

/** Wobbles like jelly around the size that the node had when it was loaded. */
export class Ani_Scale_Orv extends WhileEnabled {
  scaleX = 0.98;
  scaleY = 1.05;
  /** Seconds for each way. */
  speed = 0.5;
  private rest = { scaleX: 1, scaleY: 1 };

  protected override onLoad(): void {
    const { scaleX, scaleY } = this.node;
    this.rest = { scaleX, scaleY };
  }

  protected override onEnable(): void {
    Object.assign(this.node, this.rest);
    pulse(this.node, this.speed, this.scaleX, this.scaleY);
  }
}
