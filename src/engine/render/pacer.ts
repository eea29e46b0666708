import { STEPS_PER_SECOND } from '../clock';

/** A slow device catches up by that many steps a frame; beyond them the game slows down. */
const MOST = 4;

/** Turns the display's time into steps of the game. */
export class Pacer {
  /** How much faster than time the game runs. */
  speed = 1;
  private owed = 0;

  /** The steps that are due after that many seconds more. */
  take(seconds: number): number {
    this.owed += seconds * STEPS_PER_SECOND * this.speed;
    const steps = this.due();
    if (steps <= MOST * this.speed) {
      this.owed -= steps;
      return steps;
    }
    this.owed = 0;
    return MOST * this.speed;
  }

  /**
   * A display of about 60 Hz gets one step a frame, although its frames come a little early or late: a step may run up to
   * one early, and half a one late. Rounding alone would turn the jitter around a limit into frames with none and with two.
   */
  private due(): number {
    if (this.owed <= 0) return 0;
    return this.owed < 1.5 ? 1 : Math.round(this.owed);
  }
}
