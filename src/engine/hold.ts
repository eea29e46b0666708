import type { Node } from './node';
import { TOUCH_CANCEL, TOUCH_END, TOUCH_LOST, TOUCH_MOVE, TOUCH_START, type Touch } from './touch';

/** What becomes of a thing that fingers take hold of. */
export interface Hold {
  /** A finger comes down: whether it gets the thing. If not, it asks again while it moves. */
  readonly grab: (touch: Touch) => boolean;
  readonly move: (touch: Touch) => void;
  /** It lets go, over the thing or elsewhere. */
  readonly drop: (touch: Touch) => void;
  /** Nobody has let go: the thing has left the scene, or the finger was taken away. */
  readonly lose: () => void;
  /** The finger has lifted without ever getting the thing. */
  readonly early?: () => void;
}

/** Lets one finger at a time hold a thing; a view that it lies in stands still meanwhile. Gives back what ends it. */
export function hold(thing: Node, { grab, move, drop, lose, early }: Hold): () => void {
  let holder: number | null = null;
  /** The latest finger that came too early. */
  let waiting: number | null = null;
  const onStart = (touch: Touch) => {
    if (holder !== null) return;
    const hasIt = grab(touch);
    holder = hasIt ? touch.finger : null;
    waiting = hasIt ? null : touch.finger;
  };
  const onMove = (touch: Touch) => {
    if (touch.finger === waiting) onStart(touch);
    if (touch.finger !== holder) return;
    touch.stop();
    move(touch);
  };
  const onEnd = (touch: Touch) => {
    if (touch.finger === waiting) {
      waiting = null;
      early?.();
    }
    if (touch.finger !== holder) return;
    holder = null;
    drop(touch);
  };
  const onLost = (finger: number) => {
    if (finger === waiting) waiting = null;
    if (finger !== holder) return;
    holder = null;
    lose();
  };
  const handlers = [
    [TOUCH_START, onStart],
    [TOUCH_MOVE, onMove],
    [TOUCH_END, onEnd],
    [TOUCH_CANCEL, onEnd],
    [TOUCH_LOST, onLost],
  ] as const;
  for (const [type, handler] of handlers) thing.on(type, handler);
  return () => {
    for (const [type, handler] of handlers) thing.off(type, handler);
  };
}
