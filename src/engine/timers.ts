import { clock, drainPromises, guarded, inSteps } from './clock';
import type { Component } from './component';
import type { Node } from './node';

/** Whose time a timer goes by: a component's stands while the component is off, a node's runs as long as the node lives. */
type TimerOwner = Component | Node;

class Timer {
  live = true;
  /** Set while the owner's time stands: what was left when it stopped. */
  left: number | null = null;

  constructor(
    readonly owner: TimerOwner,
    readonly callback: () => unknown,
    /** In steps. */
    public interval: number,
    public times: number,
    public due: number,
    readonly order: number,
  ) {}
}

let timers: Timer[] = [];
let order = 0;

// A delay of zero still waits for the next step.
const dueIn = (steps: number) => clock.step + Math.max(1, steps);

export function setTimer(owner: TimerOwner, callback: () => unknown, seconds: number, repeat?: { interval: number; times: number }): void {
  const running = timers.find((t) => t.live && t.owner === owner && t.callback === callback);
  if (running) {
    if (repeat) running.interval = inSteps(repeat.interval);
    return;
  }
  const timer = new Timer(owner, callback, inSteps(repeat?.interval ?? 0), repeat?.times ?? 1, dueIn(inSteps(seconds)), order++);
  if ('running' in owner && !owner.running) timer.left = timer.due - clock.step;
  timers.push(timer);
}

export function cancelTimers(owner: TimerOwner, callback?: () => unknown): void {
  for (const t of timers) if (t.owner === owner && (!callback || t.callback === callback)) t.live = false;
}

/** Stops a component's time. */
export function holdTimers(owner: Component): void {
  for (const t of timers) if (t.owner === owner && t.left === null) t.left = t.due - clock.step;
}

/** Lets it go on. */
export function releaseTimers(owner: Component): void {
  for (const t of timers) {
    if (t.owner !== owner || t.left === null) continue;
    t.due = clock.step + t.left;
    t.left = null;
  }
}

/** The nodes for which something is still to come; what repeats for ever goes by without. */
export const awaited = (): readonly Node[] =>
  timers.filter((t) => t.live && t.left === null && t.times < Number.POSITIVE_INFINITY).map(({ owner }) => ('node' in owner ? owner.node : owner));

export async function runTimers(): Promise<void> {
  for (const t of timers) if (t.left === null && ('node' in t.owner ? t.owner.node : t.owner).timeStands) t.due++;
  const isDue = (t: Timer) => t.live && t.left === null && t.due <= clock.step;
  const due = timers.filter(isDue).sort((a, b) => a.due - b.due || a.order - b.order);
  for (const t of due) {
    if (!isDue(t)) continue;
    if (--t.times > 0) t.due = Math.max(t.due + t.interval, clock.step);
    else t.live = false;
    guarded(() => t.callback.call(t.owner));
    await drainPromises();
  }
  if (due.length > 0 || timers.length > 64) timers = timers.filter((t) => t.live);
}
