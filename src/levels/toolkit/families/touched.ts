import { type Node, TOUCH_CANCEL, TOUCH_END } from '../../../engine';

const ends = [TOUCH_END, TOUCH_CANCEL];

/** Settles with the first touch on a thing, also one that pulls at it. */
export const touched = (thing: Node): Promise<void> =>
  new Promise((resolve) => {
    const answer = () => {
      for (const type of ends) thing.off(type, answer);
      resolve();
    };
    for (const type of ends) thing.on(type, answer);
  });
