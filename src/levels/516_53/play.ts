import { catching } from '../toolkit/families/catching';
import { FallingItem } from '../toolkit/families/FallingItem';
import { plays } from '../toolkit/play/Player';

const INTRO = 7;

export default plays({
  win: async (player) => {
    await player.wait(INTRO);
    await catching(player, 'RRRL', (item) => item.getComponent(FallingItem)?.calc === '-');
  },
  lose: async (player) => {
    await player.wait(INTRO);
    await catching(player, 'LLLR');
  },
});
