import { Changed } from './changes';
import { guarded } from './clock';
import type { Owner } from './events';
import type { Node } from './node';
import { cancelTimers, holdTimers, setTimer } from './timers';

/** The hooks, as the engine calls them. */
type Hooks = { [K in 'onPreload' | 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onPreDestroy' | 'onDestroy']?: () => unknown } & {
  [K in 'update' | 'lateUpdate']?: (dt: number) => void;
};

/** Takes a component from one hook to the next. Activity is checked again before each, since any hook may change it. */
class Life {
  enabled = true;
  private preloaded = false;
  private loaded = false;
  private started = false;

  constructor(private readonly component: Component) {}

  private get hooks(): Hooks {
    return this.component as unknown as Hooks;
  }

  private call(hook: Exclude<keyof Hooks, 'update' | 'lateUpdate'>): void {
    if (this.hooks[hook]) guarded(() => this.hooks[hook]?.());
  }

  private get present(): boolean {
    return !this.component.destroyed && this.component.node.activeInTree;
  }

  preload(): void {
    if (this.preloaded || !this.present) return;
    this.preloaded = true;
    this.call('onPreload');
  }

  load(): void {
    if (this.loaded || !this.present) return;
    this.preload();
    this.loaded = true;
    this.call('onLoad');
  }

  turnOn(): void {
    const { component, hooks } = this;
    if (component.running || !this.enabled || !this.loaded || !this.present) return;
    component.running = true;
    holdTimers(component, false);
    if (!this.started && hooks.start) toStart.push(component);
    if (hooks.update || hooks.lateUpdate) updating.push(component);
    this.call('onEnable');
  }

  turnOff(): void {
    const { component, hooks } = this;
    if (!component.running) return;
    component.running = false;
    holdTimers(component, true);
    if (hooks.update || hooks.lateUpdate) updating.splice(updating.indexOf(component), 1, null);
    this.call('onDisable');
  }

  /** Whether there was anything to call. */
  start(): boolean {
    if (this.started || !this.component.running) return false;
    this.started = true;
    this.call('start');
    return true;
  }

  tick(phase: 'update' | 'lateUpdate', dt: number): boolean {
    const { component, hooks } = this;
    if (!hooks[phase] || !component.running || (hooks.start && !this.started) || component.node.timeStands) return false;
    guarded(() => hooks[phase]?.(dt));
    return true;
  }

  end(): void {
    if (this.component.destroyed) return;
    if (this.loaded) {
      this.call('onPreDestroy');
      this.call('onDestroy');
    }
    cancelTimers(this.component);
    this.component.destroyed = true;
  }
}

/** What a node can carry. Hooks are called by the engine and may be asynchronous; nobody waits for them. */
export abstract class Component implements Owner {
  /** The node that carries it. */
  readonly node!: Node;
  /** A name under which `getComponent` finds this one, beside those of its classes. */
  alias = '';
  destroyed = false;
  /** Enabled, loaded and on an active node: from just before `onEnable` until `onDisable`. */
  running = false;

  /** How far the engine has taken it. */
  readonly life = new Life(this);

  /** Before any `onLoad` of the tree that is being added. */
  protected onPreload?(): void;
  protected onLoad?(): void | Promise<void>;
  protected onEnable?(): void;
  /** Once, before the first `update`. */
  protected start?(): void | Promise<void>;
  protected update?(dt: number): void;
  protected lateUpdate?(dt: number): void;
  protected onDisable?(): void;
  protected onPreDestroy?(): void;
  protected onDestroy?(): void;

  /** Whether it is at something that has an end, beside its timers and tweens. */
  get isBusy(): boolean {
    return false;
  }

  get enabled(): boolean {
    return this.life.enabled;
  }

  set enabled(on: boolean) {
    if (on === this.life.enabled || this.destroyed) return;
    this.life.enabled = on;
    this.node?.mark(Changed.content);
    if (on) this.life.turnOn();
    else this.life.turnOff();
  }

  /** Calls back after `delay` seconds, in the next step at the earliest. Setting the same callback again keeps the timer that runs. */
  scheduleOnce(callback: () => unknown, delay = 0): void {
    if (!this.destroyed) setTimer(this, callback, delay);
  }

  /** Calls back after `delay` seconds, counted anew with each call. */
  rearm(callback: () => unknown, delay = 0): void {
    this.unschedule(callback);
    this.scheduleOnce(callback, delay);
  }

  /** Calls back at an interval in seconds, first after `delay`. A short interval fires once a step and never catches up. */
  schedule(callback: () => unknown, interval = 0, { times = Number.POSITIVE_INFINITY, delay = interval } = {}): void {
    if (!this.destroyed) setTimer(this, callback, delay, { interval, times });
  }

  unschedule(callback: () => unknown): void {
    cancelTimers(this, callback);
  }

  unscheduleAll(): void {
    cancelTimers(this);
  }

  /** Settles after that many seconds of this component's time, and never once the component is gone. */
  wait(seconds: number): Promise<void> {
    return new Promise((resolve) => this.scheduleOnce(resolve, seconds));
  }

  /** Takes this component off its node. */
  destroy(): void {
    if (this.destroyed) return;
    this.life.turnOff();
    this.node.drop(this);
    this.life.end();
  }
}

/** Components whose `start` is due. */
export const toStart: Component[] = [];
/** Components that hear every step, in the order in which they were enabled; a gap where one has left. */
export const updating: (Component | null)[] = [];

export function closeGaps(): void {
  if (!updating.includes(null)) return;
  const left = updating.filter((c) => c !== null);
  updating.splice(0, updating.length, ...left);
}
