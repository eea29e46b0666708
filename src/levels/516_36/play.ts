import { giveAway } from '../toolkit/families/pairs/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    await player.tap('boxrect');
    // The lady has no use for a pay slip.
    await giveAway(player, 'L');
    for (const [i, side] of [...'RRLRRRLLLRLL'].entries()) {
      if (i > 0) await player.tap('boxrect');
      await giveAway(player, side, i);
    }
  },
  lose: async (player) => {
    for (let i = 0; i < 12; i++) await player.tap('boxrect');
    // Once empty, the box gives nothing more.
    const box = player.place('boxrect');
    player.lift(player.down(box), box);
    // The newest lies on top.
    for (let i = 11; i >= 0; i--) await giveAway(player, 'RRLRLRLLLRLR'.charAt(i), i);
  },
});
