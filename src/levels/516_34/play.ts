import { type Player, plays } from '../toolkit/play/Player';

const people = { L: 'leftScene/figure/role1Node/rect', R: 'rightScene/figure/role2Node/rect' } as const;

/** Gives the things away in their order: one letter for each, L or R. */
async function give(player: Player, sides: string): Promise<void> {
  for (const [i, side] of [...sides].entries()) await player.drag(`parcel/items/item${i}`, people[side as keyof typeof people]);
}

export default plays({
  win: async (player) => {
    // Neither wants what is the other's; both say so.
    await player.drag('parcel/items/item0', people.R);
    await give(player, 'L');
    await player.drag('parcel/items/item1', people.L);
    for (const [i, side] of [...'RRLRRLRLRLL'].entries()) await player.drag(`parcel/items/item${i + 1}`, people[side as keyof typeof people]);
  },
  lose: (player) => give(player, 'LRRLRRLRLRLR'),
});
