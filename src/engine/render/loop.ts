import { audio } from '../audio';
import { clock, STEP } from '../clock';
import { runStep } from '../loop';
import { Pacer } from './pacer';

/** Steps that `run` plays before it lets the browser do its own work: loads go on meanwhile. */
const AT_A_TIME = 12;

/** Runs the game in step with the display. While the page is hidden, the clock stands and all is silent. */
export class Loop {
  private readonly pacer = new Pacer();
  /** Set while steps run: two at once would mix up their callbacks. */
  private busy = false;
  /** Time that `run` has jumped over, in ms, which the wall clock follows. */
  private ahead = 0;

  constructor(private readonly draw: () => void) {
    clock.wall = () => Date.now() + this.ahead;
    document.addEventListener('visibilitychange', () => (document.hidden ? audio.pauseAll() : audio.resumeAll()));
  }

  get speed(): number {
    return this.pacer.speed;
  }
  set speed(speed: number) {
    this.pacer.speed = speed;
  }

  /** A frame of the display, that many seconds after the last. Steps wait for nothing but microtasks, so all of it ends within the frame. */
  async frame(seconds: number): Promise<void> {
    if (this.busy || document.hidden) return;
    const steps = this.pacer.take(seconds);
    if (steps > 0) await this.play(() => this.steps(steps));
  }

  /** Plays that many seconds as fast as the device can. */
  async run(seconds: number): Promise<void> {
    await this.play(async () => {
      for (let left = Math.round(seconds / STEP); left > 0; left -= AT_A_TIME) {
        const steps = Math.min(left, AT_A_TIME);
        await this.steps(steps);
        this.ahead += steps * STEP * 1000;
        await new Promise((resolve) => setTimeout(resolve));
      }
    });
  }

  private async play(steps: () => Promise<void>): Promise<void> {
    this.busy = true;
    try {
      await steps();
    } finally {
      this.busy = false;
    }
    this.draw();
  }

  private async steps(count: number): Promise<void> {
    for (let i = 0; i < count; i++) await runStep();
  }
}
