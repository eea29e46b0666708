import { type Component, clock, type Node, TOUCH_END, type Touch } from '../../engine';

/** Seconds within which a second tap, or a second finger, means the same. */
export const DOUBLE_TAP = 0.4;

/** Binds a button where a tap too many would cost something: a double one counts once. */
export function onTap(button: Node, owner: Component, answer: (touch: Touch) => void): void {
  let last = Number.NEGATIVE_INFINITY;
  const hear = (touch: Touch) => {
    if (clock.time - last < DOUBLE_TAP) return;
    last = clock.time;
    answer.call(owner, touch);
  };
  button.on(TOUCH_END, hear, owner);
}
