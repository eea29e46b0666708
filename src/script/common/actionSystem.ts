import { type Node, tween } from '../../engine';

/** Starts a loop on any node, for ever. Times are in seconds. */
export const actionSystem = {
  /** Shakes to the right and to the left, each way in `step`, and rests for `pause`. */
  shakeRepeat(node: Node, step: number, angle: number, pause: number): void {
    tween(node)
      .by(step, { angle: -angle })
      .by(2 * step, { angle: 2 * angle })
      .by(step, { angle: -angle })
      .wait(pause)
      .forever()
      .start();
  },

  /** Turns clockwise, once round in `time`. */
  rotateRepeat(node: Node, time: number): void {
    tween(node).by(time, { angle: -360 }).forever().start();
  },

  /** Pulses three times, each way in `step`, and rests for `pause`. */
  scaleRepeat(node: Node, step: number, amount: number, pause: number): void {
    tween(node)
      .repeat(3, (t) => t.to(step, { scale: 1 + amount }).to(step, { scale: 1 }))
      .wait(pause)
      .forever()
      .start();
  },
};
