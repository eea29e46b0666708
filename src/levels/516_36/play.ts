import { type Player, plays } from '../toolkit/play/Player';

const people = { L: 'leftScene/figure/role/rect', R: 'rightScene/figure/role/rect' } as const;

/** Takes out one thing after another and gives each away at once: one letter for each, L or R. */
async function give(player: Player, sides: string): Promise<void> {
  for (const [i, side] of [...sides].entries()) {
    await player.tap('boxrect');
    await player.drag(`items/item${i}`, people[side as keyof typeof people]);
  }
}

export default plays({
  win: async (player) => {
    await player.tap('boxrect');
    await player.drag('items/item0', people.L);
    await player.drag('items/item0', people.R);
    // Two at once: the newest lies on top.
    await player.tap('boxrect');
    await player.tap('boxrect');
    await player.drag('items/item2', people.L);
    await player.drag('items/item1', people.R);
    for (const [i, side] of [...'RRRLLLRLL'].entries()) {
      await player.tap('boxrect');
      await player.drag(`items/item${i + 3}`, people[side as keyof typeof people]);
    }
  },
  lose: (player) => give(player, 'RRLRLRLLLRLR'),
});
