import { clock, guarded, inSteps, runDue, Timer } from './clock';
import type { Component } from './component';
import type { Node } from './node';

/** Whose time a timer goes by: a component's stands while the component is off, a node's runs as long as the node lives. */
type TimerOwner = Component | Node;

class OwnTimer extends Timer {
  constructor(
    readonly owner: TimerOwner,
    callback: () => unknown,
    seconds: number,
    /** In steps. */
    public interval: number,
    public times: number,
  ) {
    super(seconds, callback);
  }

  override ring(): void {
    if (--this.times > 0) this.due = Math.max(this.due + this.interval, clock.step);
    else this.live = false;
    guarded(() => this.callback.call(this.owner));
  }
}

let timers: OwnTimer[] = [];

export function setTimer(owner: TimerOwner, callback: () => unknown, seconds: number, repeat?: { interval: number; times: number }): void {
  const running = timers.find((t) => t.live && t.owner === owner && t.callback === callback);
  if (running) {
    if (repeat) running.interval = inSteps(repeat.interval);
    return;
  }
  const timer = new OwnTimer(owner, callback, seconds, inSteps(repeat?.interval ?? 0), repeat?.times ?? 1);
  if ('running' in owner) timer.hold(!owner.running);
  timers.push(timer);
}

export function cancelTimers(owner: TimerOwner, callback?: () => unknown): void {
  for (const t of timers) if (t.owner === owner && (!callback || t.callback === callback)) t.cancel();
}

/** Stops a component's time, or lets it go on. */
export function holdTimers(owner: Component, on: boolean): void {
  for (const t of timers) if (t.owner === owner) t.hold(on);
}

/** The nodes that still have a timer running, other than those that repeat for ever. */
export const awaited = (): readonly Node[] =>
  timers.filter((t) => t.live && t.left === null && t.times < Number.POSITIVE_INFINITY).map(({ owner }) => ('node' in owner ? owner.node : owner));

export async function runTimers(): Promise<void> {
  for (const t of timers) if (t.left === null && ('node' in t.owner ? t.owner.node : t.owner).timeStands) t.due++;
  await runDue(timers);
  timers = timers.filter((t) => t.live);
}
