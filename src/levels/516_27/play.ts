import { type Player, plays } from '../toolkit/play/Player';

const girls = { L: 'leftScene/role1Node/rect', R: 'rightScene/role2Node/rect' } as const;
const give = (sides: string) => async (player: Player) => {
  // Whoever is not meant to have a thing gives it back.
  await player.drag('items/item0', girls.R);
  for (const [i, side] of [...sides].entries()) await player.drag(`items/item${i}`, girls[side as keyof typeof girls]);
};

export default plays({ win: give('LRLRLRLRLRLRLR'), lose: give('LRLRLRLRLRRRLL') });
