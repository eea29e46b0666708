import { giveAway } from '../toolkit/families/pairs/play';
import { type Player, plays } from '../toolkit/play/Player';

const give = (sides: string) => async (player: Player) => {
  // Whoever is not meant to have a thing gives it back.
  await giveAway(player, 'R');
  await giveAway(player, sides);
};

export default plays({ win: give('LRLRLRLRLRLRLR'), lose: give('LRLRLRLRLRRRLL') });
