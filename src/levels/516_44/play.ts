import { type Player, plays } from '../toolkit/play/Player';

const halves = { L: 'leftScene/rect', R: 'rightScene/rect' } as const;

/** What lies in the scene, in an order that the two can do something with, and then what is offered: a letter for each. */
async function give(player: Player, sides: string): Promise<void> {
  await player.drag('leftScene/0', halves.L);
  await player.drag('rightScene/2', halves.R);
  await player.drag('rightScene/3', halves.R);
  await player.drag('leftScene/1', halves.L);
  for (const [i, side] of [...sides].entries()) await player.drag(`items/item${i}`, halves[side as keyof typeof halves]);
}

export default plays({
  win: async (player) => {
    // Both come back: he has to wash before he is powdered, and the flower wants no soap.
    await player.drag('leftScene/1', halves.L);
    await player.drag('leftScene/0', halves.R);
    await give(player, 'RLRLLR');
  },
  lose: (player) => give(player, 'LRLRRL'),
});
