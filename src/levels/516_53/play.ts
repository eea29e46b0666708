/*
 * Plays the level to a win and to a loss, after waiting out the opening.
 */
import { FallingItem } from '../toolkit/families/catching/FallingItem';
import { catching } from '../toolkit/families/catching/play';
import { plays } from '../toolkit/play/Player';

const INTRO = 7;

export default plays({
  win: async (player) => {
    await player.wait(INTRO);
    // One letter for each of the four waves' gates.
    await catching(player, 'RRRL', (item) => item.getComponent(FallingItem)?.calc === '-');
  },
  lose: async (player) => {
    await player.wait(INTRO);
    await catching(player, 'LLLR');
  },
});
