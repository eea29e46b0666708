import { type Player, plays } from '../toolkit/play/Player';

const people = { L: 'leftScene/figure/role/rect', R: 'rightScene/figure/role/rect' } as const;

/** Gives the things away in their order: one letter for each, L or R. */
async function give(player: Player, sides: string): Promise<void> {
  for (const [i, side] of [...sides].entries()) await player.drag(`items/item${i}`, people[side as keyof typeof people]);
}

export default plays({
  win: async (player) => {
    // She will not have the scissors, and says so once, however often she is asked.
    await player.drag('items/item0', people.L);
    await player.drag('items/item0', people.L);
    await give(player, 'RRLRLRR');
  },
  lose: (player) => give(player, 'RRRRRLR'),
});
