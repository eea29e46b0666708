import { giveAway } from '../toolkit/families/pairs/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    // Neither wants what is the other's; both say so.
    await giveAway(player, 'R');
    await giveAway(player, 'L');
    await giveAway(player, 'L', 1);
    await giveAway(player, 'RRLRRLRLRLL', 1);
  },
  lose: (player) => giveAway(player, 'LRRLRRLRLRLR'),
});
