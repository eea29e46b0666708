import { giveAway } from '../toolkit/families/pairs/play';
import { type Player, plays } from '../toolkit/play/Player';

const people = { L: 'leftScene/figure/role1Node/rect', R: 'rightScene/figure/role2Node/rect' } as const;

/** What lies there already, and then what the printer makes: a letter for each. */
async function give(player: Player, sides: string): Promise<void> {
  await player.drag('rightScene/2', people.R);
  await player.drag('leftScene/0', people.L);
  await player.drag('rightScene/3', people.R);
  await player.drag('leftScene/1', people.L);
  await giveAway(player, sides);
}

export default plays({
  win: async (player) => {
    // Milk helps no one who cannot lift her head, and magic is not for her.
    await player.drag('rightScene/3', people.R);
    await player.drag('leftScene/0', people.R);
    await give(player, 'LRLRLR');
  },
  lose: (player) => give(player, 'RLRLRL'),
});
