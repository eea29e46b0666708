/*
 * Plays the level to a win: eight props along the queue, then horse before wings and cannon before
 * remote, as their targets require.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    for (const [i, thing] of [2, 0, 5, 4, 7, 1, 3, 6].entries()) await player.drag(`things/item${thing}`, `players/${i}/rect`);
    await player.drag('things/item8', 'players/8/rect');
    await player.drag('things/item10', 'rider/rect');
    await player.drag('things/item9', 'players/9/rect');
    await player.drag('things/item11', 'gunner/rect');
  },
});
