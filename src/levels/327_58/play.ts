import { giveAway } from '../toolkit/families/pairs/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    // She will not have the scissors, and says so once, however often she is asked.
    await giveAway(player, 'L');
    await giveAway(player, 'L');
    await giveAway(player, 'RRLRLRR');
  },
  lose: (player) => giveAway(player, 'RRRRRLR'),
});
