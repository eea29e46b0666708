import { type Player, plays } from '../toolkit/play/Player';

const people = { L: 'leftScene/figure/role/rect', R: 'rightScene/figure/role/rect' } as const;

const give = (player: Player, item: number, side: string | undefined): Promise<void> =>
  player.drag(`items/item${item}`, people[side as keyof typeof people]);

export default plays({
  win: async (player) => {
    await player.tap('boxrect');
    // The lady has no use for a pay slip.
    await give(player, 0, 'L');
    for (const [i, side] of [...'RRLRRRLLLRLL'].entries()) {
      if (i > 0) await player.tap('boxrect');
      await give(player, i, side);
    }
  },
  lose: async (player) => {
    for (let i = 0; i < 12; i++) await player.tap('boxrect');
    // Once empty, the box gives nothing more.
    const box = player.place('boxrect');
    player.lift(player.down(box), box);
    // The newest lies on top.
    for (let i = 11; i >= 0; i--) await give(player, i, 'RRLRLRLLLRLR'[i]);
  },
});
