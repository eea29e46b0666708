import { tween } from '../../engine';
import { FromStart } from './loops';

/** Fades from one opacity to another and back, once or for ever. */
export class Common_OpacityForever extends FromStart {
  /** Seconds for each way. */
  time = 0.5;
  opacitymin = 1.2;
  opacitymax = 1.2;
  isForever = false;

  MoveBeign(): void {
    const [low, high] = [{ opacity: this.opacitymin }, { opacity: this.opacitymax }];
    const fade = tween(this.node).set(low).to(this.time, high).to(this.time, low);
    if (this.isForever) fade.forever();
    fade.start();
  }
}
