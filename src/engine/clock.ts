/** Logic runs in steps of 1/60 s, whatever the display does. */
export const STEPS_PER_SECOND = 60;
export const STEP = 1 / STEPS_PER_SECOND;

/** A length in steps, without rounding errors: 0.7 s are 42 steps, not 41.999…. */
export const inSteps = (seconds: number): number => {
  const steps = Math.max(0, seconds) * STEPS_PER_SECOND;
  const whole = Math.round(steps);
  return Math.abs(steps - whole) < 1e-6 ? whole : steps;
};

/** Turns of the microtask queue that one drain gives: more than the deepest chain of awaits in the game needs. */
const DRAIN_TURNS = 32;

/**
 * Lets everything that waits on a settled promise go on before the next callback runs. Staying within microtasks keeps
 * a whole step inside the frame that the browser is about to draw.
 */
export async function drainPromises(): Promise<void> {
  for (let turn = 0; turn < DRAIN_TURNS; turn++) await null;
}

/** The one source of time and chance. Tests set and step it; in the browser it follows the display. */
class Clock {
  /** The number of the step that is running, or that ran last. */
  step = 0;
  /** Wall-clock time in ms since 1970. The default goes by the steps; the browser puts the real one here. */
  wall: () => number = () => this.epoch + (this.step * 1000) / STEPS_PER_SECOND;
  /** From 0 to 1, 1 excluded. */
  random: () => number = Math.random;

  private epoch = Date.UTC(2026, 0, 1);
  private timers: Timer[] = [];

  /** Seconds of game time since the engine began. */
  get time(): number {
    return this.step / STEPS_PER_SECOND;
  }

  now(): number {
    return Math.floor(this.wall());
  }

  /** The local date. */
  date(): Date {
    return new Date(this.now());
  }

  /** Sets the wall clock of a stepped run. */
  setWall(ms: number): void {
    this.epoch = ms - (this.step * 1000) / STEPS_PER_SECOND;
  }

  /** A whole number from `from` to `to`, both included. */
  randomInt(from: number, to: number): number {
    return from + Math.floor(this.random() * (to - from + 1));
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)] as T;
  }

  /**
   * A timer that belongs to nobody and outlives whoever set it. A delay of zero means the next turn: before the
   * callbacks of the next step.
   */
  after(seconds: number, callback: () => void): Timer {
    const timer = new Timer(seconds, callback);
    this.timers.push(timer);
    return timer;
  }

  async runDueTimers(): Promise<void> {
    await runDue(this.timers);
    this.timers = this.timers.filter((t) => t.live);
  }

  reset(): void {
    this.timers = [];
    this.step = 0;
    this.epoch = Date.UTC(2026, 0, 1);
    this.random = Math.random;
  }
}

export const clock = new Clock();

let timers = 0;

/** Calls back in the next step at the earliest. */
export class Timer {
  live = true;
  due: number;
  readonly order = timers++;
  /** Steps that are left while it is held; null while it runs. */
  left: number | null = null;

  constructor(
    seconds: number,
    readonly callback: () => unknown,
  ) {
    this.due = clock.step + Math.max(1, inSteps(seconds));
  }

  get isDue(): boolean {
    return this.live && this.left === null && this.due <= clock.step;
  }

  cancel(): void {
    this.live = false;
  }

  /** Stops its time, or lets it go on. */
  hold(on: boolean): void {
    if (on === (this.left !== null)) return;
    if (this.left !== null) this.due = clock.step + this.left;
    this.left = on ? this.due - clock.step : null;
  }

  ring(): void {
    this.live = false;
    guarded(this.callback);
  }
}

/** Calls back whoever is due, one after the other. */
export async function runDue(timers: readonly Timer[]): Promise<void> {
  const due = timers.filter((t) => t.isDue).sort((a, b) => a.due - b.due || a.order - b.order);
  for (const timer of due) {
    // An earlier one may have stopped it.
    if (!timer.isDue) continue;
    timer.ring();
    await drainPromises();
  }
}

/** One level's mistake must not stop the game: a callback that throws is reported, and the step goes on. */
export function guarded(callback: () => unknown): void {
  try {
    callback();
  } catch (error) {
    reportError(error);
  }
}

/** What happens to an error in a callback. Tests make it fail the run. */
export let reportError = (error: unknown): void => console.error(error);
export const onError = (handler: (error: unknown) => void): void => {
  reportError = handler;
};
