/*
 * Plays the level through: answers the call, opens the monitor, then taps all twelve finds,
 * visitor by visitor, by the node paths built in the template.
 */
import { knocking } from '../toolkit/families/knocking/play';

export default knocking(
  async (player) => {
    await player.tap('phoneSceneNode/phone');
    await player.tap('phoneSceneNode/handle/monitor');
  },
  [
    { visitor: 'old', taps: ['spot_1', 'spot_2', 'spot_3'] },
    { visitor: 'female', taps: ['spot_4', 'spot_5', 'spot_6', 'spot_7'] },
    { visitor: 'male', taps: ['spot_8', 'spot_9', 'spot_10/raised', 'spot_11', 'crazy/spot_12'], provokedAt: 'crazy/spot_12' },
  ],
  1,
);
