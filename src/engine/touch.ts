import { clock, drainPromises, guarded } from './clock';
import { distance, type Point } from './geometry';
import type { Node } from './node';

export const TOUCH_START = 'touch-start';
export const TOUCH_MOVE = 'touch-move';
/** Lifted inside the node where the touch began. */
export const TOUCH_END = 'touch-end';
/** Lifted elsewhere, or taken away. */
export const TOUCH_CANCEL = 'touch-cancel';
/**
 * Nobody has let go. Heard by a node that leaves the scene with a finger on it, in place of the end; and before the cancel,
 * where a view or the system takes the finger away.
 */
export const TOUCH_LOST = 'touch-lost';
export type TouchType = typeof TOUCH_START | typeof TOUCH_MOVE | typeof TOUCH_END | typeof TOUCH_CANCEL;

const touchTypes: readonly TouchType[] = [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL];

/** What a finger did: one object for all handlers of the event, which may mark and keep it. All in stage units. */
export class Touch {
  currentTarget: Node;
  stopped = false;
  /** Notes that one handler leaves for the next. */
  readonly marks = new Set<string>();

  constructor(
    readonly type: TouchType,
    readonly finger: number,
    /** The node where the touch began. */
    readonly target: Node,
    /** Where the finger is. */
    readonly location: Point,
    /** Movement since the last event of this touch. */
    readonly delta: Point,
    /** Where the touch began. */
    readonly startLocation: Point,
  ) {
    this.currentTarget = target;
  }

  /** Keeps the event from the ancestors of the node that is hearing it. */
  stop(): void {
    this.stopped = true;
  }
}

/** A component that cuts off its node's children at some points. */
export interface Cutter {
  cuts(point: Point): boolean;
}

interface Finger {
  readonly id: number;
  readonly start: Point;
  last: Point;
  target: Node | null;
}

export interface RawTouch {
  readonly finger: number;
  readonly type: TouchType;
  readonly location: Point;
}

class Input {
  /** The step in which a finger last came down. */
  touched = 0;
  /** Off: a second finger is not heard while one is down. */
  multiTouch = true;
  root: Node | null = null;

  private queue: RawTouch[] = [];
  private fingers = new Map<number, Finger>();

  /** Takes what the device reports; it is heard in the next step, at most one move per finger. */
  push(touch: RawTouch): void {
    const before = this.queue.findLastIndex((t) => t.finger === touch.finger);
    if (touch.type === TOUCH_MOVE && this.queue[before]?.type === TOUCH_MOVE) this.queue[before] = touch;
    else this.queue.push(touch);
  }

  /** The frontmost node under a point that listens to touches. */
  nodeAt(point: Point): Node | null {
    return this.root ? frontmost(this.root, point) : null;
  }

  async run(): Promise<void> {
    const { queue } = this;
    if (queue.length === 0) return;
    this.queue = [];
    for (const touch of queue) {
      this.handle(touch);
      await drainPromises();
    }
  }

  /** Ends a touch where it is: its node hears a cancel, and `heir`, if any, the rest. */
  takeOver(finger: number, heir: Node | null): void {
    const f = this.fingers.get(finger);
    if (!f || f.target === heir) return;
    const { target } = f;
    f.target = heir;
    if (!target) return;
    this.lose(f, target);
    this.send(TOUCH_CANCEL, f, target, f.last);
  }

  /** Whether a finger is down and some node hears it. */
  isHeard(finger: number): boolean {
    return !!this.fingers.get(finger)?.target;
  }

  /** Whether some node hears a finger that is so far from where it came down. */
  isAway(way: number): boolean {
    return [...this.fingers.values()].some(({ target, start, last }) => target && distance(start, last) >= way);
  }

  /** A node that has left the scene hears no more of a touch. */
  forgetInactive(): void {
    for (const f of this.fingers.values()) {
      const { target } = f;
      if (!target || target.activeInTree) continue;
      f.target = null;
      this.lose(f, target);
    }
  }

  private lose({ id }: Finger, target: Node): void {
    guarded(() => target.emit(TOUCH_LOST, id));
  }

  reset(): void {
    this.queue = [];
    this.fingers.clear();
    this.touched = 0;
    this.multiTouch = true;
  }

  private handle({ finger, type, location }: RawTouch): void {
    if (type === TOUCH_START) {
      this.touched = clock.step;
      if (!this.multiTouch && this.fingers.size > 0) return;
      const f: Finger = { id: finger, start: location, last: location, target: this.nodeAt(location) };
      this.fingers.set(finger, f);
      if (f.target) this.send(type, f, f.target, location);
      return;
    }
    const f = this.fingers.get(finger);
    if (!f) return;
    if (type !== TOUCH_MOVE) this.fingers.delete(finger);
    if (!f.target) return;
    if (type === TOUCH_CANCEL) this.lose(f, f.target);
    const ending = type === TOUCH_END && !f.target.holds(location) ? TOUCH_CANCEL : type;
    this.send(ending, f, f.target, location);
  }

  private send(type: TouchType, f: Finger, target: Node, location: Point): void {
    const delta = { x: location.x - f.last.x, y: location.y - f.last.y };
    f.last = location;
    const touch = new Touch(type, f.id, target, location, delta, f.start);
    const path: Node[] = [];
    for (let node: Node | null = target; node; node = node.parent) path.push(node);
    for (const node of path) {
      touch.currentTarget = node;
      guarded(() => node.emit(type, touch));
      if (touch.stopped) return;
    }
  }
}

export const input = new Input();

const listensToTouches = (node: Node): boolean => node.events.has(...touchTypes);

function frontmost(node: Node, point: Point): Node | null {
  if (!node.activeInTree) return null;
  const cutOff = node.components.some((c) => c.running && isCutter(c) && c.cuts(point));
  if (!cutOff) {
    const { drawn } = node;
    for (let i = drawn.length - 1; i >= 0; i--) {
      const found = frontmost(drawn[i] as Node, point);
      if (found) return found;
    }
  }
  return listensToTouches(node) && node.holds(point) ? node : null;
}

const isCutter = (component: object): component is Cutter => 'cuts' in component;
