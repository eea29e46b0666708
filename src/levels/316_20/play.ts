/*
 * Plays the level once to a win and once to a loss, opening each cover before pasting what is
 * behind it.
 */
import type { Node } from '../../engine';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    const paste = (id: number) => {
      const top = player.find('triggerNode').children.findLast(({ active }) => active) as Node;
      return player.drag(top, `scene/spot_${id}`);
    };
    // Spot 2 must have its character before the tap below: until then the blessed node, and the
    // closed wardrobe in it, is inactive.
    for (const id of [1, 4, 5, 6, 7, 9, 2]) await paste(id);
    await player.tap('scene/spot_2/blessed/closed');
    await paste(3);
    await player.tap('scene/doors');
    await paste(10);
    await player.drag('scene/mirror', 'scene/lightEf');
    // The lamp takes a character only after three steps of 0.5 seconds and the filling of the
    // beam.
    await player.wait(2.6);
    await paste(8);
  },
  lose: async (player) => {
    await player.until(() => player.find('countDown/bang').activeInTree, 'the fuse does not burn down');
    // He is not to be interrupted.
    await player.drag('scene/mirror', 'scene/doors');
    await player.until(() => player.outcome !== null, 'he never has his last word', 20);
  },
});
