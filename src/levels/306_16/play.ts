/*
 * Tells `knocking` how to tap the door, and which spots to tap on which visitor, in order.
 */
import { knocking } from '../toolkit/families/knocking/play';

export default knocking(
  (player) => player.tap('doorNode/door'),
  [
    { visitor: 'female', taps: ['spot_1', 'spot_2', 'spot_3', 'spot_4', 'spot_5'] },
    { visitor: 'male', taps: ['spot_7', 'spot_6', 'spot_8', 'spot_9'] },
    { visitor: 'old', taps: ['spot_11', 'spot_10', 'spot_12', 'spot_13'] },
  ],
  0,
);
