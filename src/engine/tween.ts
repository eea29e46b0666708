import { clock, drainPromises, guarded, inSteps, reportError } from './clock';
import { Component } from './component';
import { type Easing, type EasingFunction, easingOf } from './easing';
import { Node } from './node';

/** The numbers of a node, a component or a plain object; colours, 0xRRGGBB, are mixed by channel. */
type Numbers<T> = { readonly [K in keyof T as T[K] extends number ? K : never]?: number };

export interface TweenOptions {
  readonly easing?: Easing;
  /** Called at each step with the elapsed fraction, before easing. */
  readonly onStep?: (fraction: number) => void;
}

/** A tween, whatever it changes. */
type Running = Tween<object>;

/** One stretch of a tween. It is given time in steps, and gives back what it did not need, or −1 while it goes on. */
interface Part {
  begin(tween: Running): void;
  advance(time: number): number;
  holds(key: string): boolean;
}

const RUNS_ON = -1;

/** Set when a part has called somebody: the tween pauses within its step so that promises can settle first. */
let called = false;
const callOut = (callback: () => unknown) => {
  called = true;
  guarded(callback);
};

type Values = Record<string, number>;

// Nodes are what nearly all tweens move, and browsers reach a member by its own name many times faster than by a name that
// is only known at run time.
function read(target: object, key: string): number {
  if (target instanceof Node) {
    if (key === 'x') return target.x;
    if (key === 'y') return target.y;
    if (key === 'angle') return target.angle;
    if (key === 'scaleX') return target.scaleX;
    if (key === 'scaleY') return target.scaleY;
    if (key === 'opacity') return target.opacity;
  }
  return (target as Values)[key] as number;
}

function write(target: object, key: string, value: number): void {
  if (!(target instanceof Node)) (target as Values)[key] = value;
  else if (key === 'x') target.x = value;
  else if (key === 'y') target.y = value;
  else if (key === 'angle') target.angle = value;
  else if (key === 'scaleX') target.scaleX = value;
  else if (key === 'scaleY') target.scaleY = value;
  else if (key === 'opacity') target.opacity = value;
  else (target as unknown as Values)[key] = value;
}

class Change implements Part {
  private readonly steps: number;
  private readonly ease: EasingFunction;
  private readonly keys: string[];
  private tween!: Running;
  private target!: object;
  /** For each key: how far it goes, and where it began. */
  private readonly values: readonly number[];
  private readonly from: number[] = [];
  private elapsed = 0;
  private eased = 0;
  private running = false;
  private written = false;

  constructor(
    seconds: number,
    values: Values,
    private readonly adds: boolean,
    private readonly options: TweenOptions,
  ) {
    this.steps = inSteps(seconds);
    this.ease = easingOf(options.easing);
    this.keys = Object.keys(values).filter((key) => !adds || values[key] !== 0);
    this.values = this.keys.map((key) => values[key] as number);
  }

  begin(tween: Running): void {
    this.tween = tween;
    this.target = tween.target;
    this.elapsed = 0;
    this.eased = 0;
    this.running = true;
    this.written = false;
    if (!this.adds) for (const [i, key] of this.keys.entries()) this.from[i] = read(this.target, key);
  }

  holds(key: string): boolean {
    return this.running && this.keys.includes(key);
  }

  advance(time: number): number {
    // It is called again within the step when its own `onStep` has been called.
    if (this.written && time === 0) return RUNS_ON;
    this.written = true;
    this.elapsed += time;
    const over = this.elapsed >= this.steps - 1e-6;
    const fraction = over ? 1 : this.elapsed / this.steps;
    this.write(this.ease(fraction));
    if (this.options.onStep) {
      const { onStep } = this.options;
      callOut(() => onStep(fraction));
    }
    if (!over) return RUNS_ON;
    this.running = false;
    return Math.max(0, this.elapsed - this.steps);
  }

  private write(eased: number): void {
    const { target, keys, values, from } = this;
    for (let i = 0; i < keys.length; i++) {
      const key = keys[i] as string;
      const value = values[i] as number;
      if (this.adds) write(target, key, read(target, key) + value * (eased - this.eased));
      else if (!this.tween.yields(key)) {
        const start = from[i] as number;
        if (key === 'color' || key === 'outlineColor') write(target, key, mix(start, value, eased));
        // Written exactly at the end; a wobble whose easing ends at 0 comes back to where it began.
        else write(target, key, eased === 1 ? value : start + (value - start) * eased);
      }
    }
    this.eased = eased;
  }
}

function mix(from: number, to: number, t: number): number {
  let colour = 0;
  for (const shift of [16, 8, 0]) {
    const a = (from >> shift) & 255;
    const b = (to >> shift) & 255;
    colour |= Math.min(255, Math.max(0, Math.round(a + (b - a) * t))) << shift;
  }
  return colour;
}

class Wait implements Part {
  private readonly steps: number;
  private elapsed = 0;

  constructor(seconds: number) {
    this.steps = inSteps(seconds);
  }

  begin(): void {
    this.elapsed = 0;
  }

  holds(): boolean {
    return false;
  }

  advance(time: number): number {
    this.elapsed += time;
    return this.elapsed >= this.steps - 1e-6 ? Math.max(0, this.elapsed - this.steps) : RUNS_ON;
  }
}

class Call implements Part {
  private tween!: Running;

  constructor(private readonly callback: () => unknown) {}

  begin(tween: Running): void {
    this.tween = tween;
  }

  holds(): boolean {
    return false;
  }

  advance(time: number): number {
    if (!this.tween.silent) callOut(this.callback);
    return time;
  }
}

/** Parts one after another, a number of times. */
class Sequence implements Part {
  readonly parts: Part[] = [];
  private tween!: Running;
  private at = 0;
  private round = 0;
  private begun = false;
  private unused = 0;

  constructor(public times = 1) {}

  begin(tween: Running): void {
    this.tween = tween;
    this.at = 0;
    this.round = 0;
    this.unused = 0;
    this.parts[0]?.begin(tween);
    this.begun = this.parts.length > 0;
  }

  holds(key: string): boolean {
    return this.begun && (this.parts[this.at]?.holds(key) ?? false);
  }

  advance(time: number): number {
    this.unused += time;
    let atRoundStart = this.unused;
    while (this.round < this.times) {
      const part = this.parts[this.at];
      if (!part) {
        this.at = 0;
        this.round++;
        // An endless loop without any length takes one round a step.
        if (this.times === Number.POSITIVE_INFINITY && this.unused === atRoundStart) return RUNS_ON;
        atRoundStart = this.unused;
        continue;
      }
      if (!this.begun) {
        part.begin(this.tween);
        this.begun = true;
      }
      const given = this.unused;
      this.unused = 0;
      const rest = part.advance(given);
      if (rest === RUNS_ON) return RUNS_ON;
      this.unused = rest;
      this.begun = false;
      this.at++;
      if (called || this.tween.stopped) return RUNS_ON;
    }
    return this.unused;
  }
}

/** Chains side by side; it lasts as long as the longest. */
class Parallel implements Part {
  private left: Sequence[] = [];
  /** Those that have had their time of this step; the others still have to get it after an interruption. */
  private readonly served = new Set<Sequence>();
  private time = 0;
  private rest = 0;

  constructor(private readonly chains: readonly Sequence[]) {}

  begin(tween: Running): void {
    this.left = [...this.chains];
    this.served.clear();
    for (const chain of this.left) chain.begin(tween);
  }

  holds(key: string): boolean {
    return this.left.some((chain) => chain.holds(key));
  }

  advance(time: number): number {
    if (this.served.size === 0) {
      this.time = time;
      this.rest = time;
    }
    for (const chain of [...this.left]) {
      const rest = chain.advance(this.served.has(chain) ? 0 : this.time);
      this.served.add(chain);
      if (rest !== RUNS_ON) {
        this.left.splice(this.left.indexOf(chain), 1);
        this.rest = Math.min(this.rest, rest);
      }
      if (called) return RUNS_ON;
    }
    this.served.clear();
    return this.left.length > 0 ? RUNS_ON : this.rest;
  }
}

/** Running tweens by target, the newest last. */
const byTarget = new WeakMap<object, Running[]>();
let running: Running[] = [];

/** A change over time, put together part by part and then started. */
export class Tween<T extends object> {
  tag = '';
  stopped = false;
  /** It goes on to its end, but calls nobody. */
  silent = false;
  private readonly parts = new Sequence();
  private endless = false;
  private siblings: Running[] = [];
  private askedAt = 0;

  constructor(readonly target: T) {}

  /** Changes numbers to the given values. */
  to(seconds: number, values: Numbers<T>, options: TweenOptions = {}): this {
    return this.add(new Change(seconds, expand(values), false, options));
  }

  /** Adds to numbers; two such changes of one number add up. */
  by(seconds: number, values: Numbers<T>, options: TweenOptions = {}): this {
    return this.add(new Change(seconds, expand(values), true, options));
  }

  set(values: Numbers<T>): this {
    return this.to(0, values);
  }

  wait(seconds: number): this {
    return this.add(new Wait(seconds));
  }

  call(callback: () => unknown): this {
    return this.add(new Call(callback));
  }

  /** Each argument describes a chain; what comes next follows the longest. */
  parallel(...chains: readonly ((chain: Tween<T>) => unknown)[]): this {
    return this.add(new Parallel(chains.map((describe) => this.chain(describe))));
  }

  repeat(times: number, describe: (chain: Tween<T>) => unknown): this {
    const chain = this.chain(describe);
    chain.times = times;
    if (times === Number.POSITIVE_INFINITY) this.endless = true;
    return this.add(chain);
  }

  /** Repeats all that has been described so far, without end. */
  forever(): this {
    this.parts.times = Number.POSITIVE_INFINITY;
    this.endless = true;
    return this;
  }

  /** A name by which `stopTweens` can pick this tween. */
  tagged(tag: string): this {
    this.tag = tag;
    return this;
  }

  start(): this {
    if (isGone(this.target)) return this;
    this.askedAt = clock.step;
    this.parts.begin(this);
    const siblings = byTarget.get(this.target) ?? [];
    byTarget.set(this.target, siblings);
    siblings.push(this);
    this.siblings = siblings;
    running.push(this);
    return this;
  }

  /** Starts it; the promise settles at the end, and never if the tween is stopped. */
  run(): Promise<void> {
    return new Promise((resolve) => {
      this.call(resolve).start();
    });
  }

  /** A stopped tween calls nothing any more. */
  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    const at = this.siblings.indexOf(this);
    if (at >= 0) this.siblings.splice(at, 1);
  }

  /** Whether it sets or adds to that member right now. */
  holds(key: string): boolean {
    return this.parts.holds(key);
  }

  /** Whether a newer tween holds the member, so that this one must not set it. */
  yields(key: string): boolean {
    const { siblings } = this;
    if (siblings.length < 2) return false;
    for (let i = siblings.indexOf(this) + 1; i < siblings.length; i++) if (siblings[i]?.holds(key)) return true;
    return false;
  }

  /** The steps since it was last asked; nothing while it stands. */
  takeTime(): number | null {
    const time = clock.step - this.askedAt;
    this.askedAt = clock.step;
    return this.stands() ? null : time;
  }

  /** Gives it its time; true if it called somebody and has to be asked again within this step. */
  advance(time: number): boolean {
    called = false;
    try {
      if (this.parts.advance(time) !== RUNS_ON) this.stop();
    } catch (error) {
      // An easing or a setter that fails would do so in every step.
      this.stop();
      reportError(error);
    }
    return called;
  }

  /** A tween that has an end runs on under a hidden node, so that whoever waits for it goes on. */
  private stands(): boolean {
    const node = nodeOf(this.target);
    return node !== null && (node.timeStands || (this.endless && !node.activeInTree));
  }

  /** The node that it moves, unless it does so for ever. */
  get mover(): Node | null {
    return this.stopped || this.endless ? null : nodeOf(this.target);
  }

  /** Endless ones lead nowhere: they go on as they are. */
  hush(): void {
    if (!this.endless) this.silent = true;
  }

  private add(part: Part): this {
    this.parts.parts.push(part);
    return this;
  }

  private chain(describe: (chain: Tween<T>) => unknown): Sequence {
    const chain = new Tween(this.target);
    describe(chain);
    if (chain.endless) this.endless = true;
    return chain.parts;
  }
}

const nodeOf = (target: object): Node | null => (target instanceof Node ? target : target instanceof Component ? target.node : null);

/** `scale` stands for both scales, so that tweens on one of them meet it. */
function expand(values: object): Values {
  const { scale, ...others } = values as Values;
  return scale === undefined ? others : { ...others, scaleX: scale, scaleY: scale };
}

/** A component is destroyed some time after its node, but must not be changed any more. */
const isGone = (target: object): boolean =>
  (target as { destroyed?: boolean }).destroyed === true || (target instanceof Component && target.node?.destroyed);

export const tween = <T extends object>(target: T): Tween<T> => new Tween(target);

/** Stops every tween on a target, whoever began it, or only those with a tag. */
export function stopTweens(target: object, tag?: string): void {
  for (const t of [...(byTarget.get(target) ?? [])]) if (tag === undefined || t.tag === tag) t.stop();
}

/** What moves in a node goes on to its end, but nothing follows it. Parts that run on while the node is paused are left alone. */
export function hushTweens(root: Node): void {
  for (const t of running) if (sharesTime(nodeOf(t.target), root)) t.hush();
}

/** The nodes that a tween is moving, other than for ever. */
export const moved = (): readonly Node[] => running.flatMap((t) => t.mover ?? []);

/** Whether a node lies in another, and not in a part that runs on while that one is paused. */
export function sharesTime(node: Node | null, root: Node): boolean {
  let up = node;
  while (up && up !== root && up.paused !== false) up = up.parent;
  return up === root;
}

/** @internal */
export async function runTweens(): Promise<void> {
  // By index: a tween that is started meanwhile begins within this step, with no time yet.
  for (let i = 0; i < running.length; i++) {
    const t = running[i] as Running;
    if (!t.stopped && isGone(t.target)) t.stop();
    if (t.stopped) continue;
    let time = t.takeTime();
    while (time !== null && !t.stopped && t.advance(time)) {
      time = 0;
      await drainPromises();
    }
  }
  if (running.some((t) => t.stopped)) running = running.filter((t) => !t.stopped);
}
