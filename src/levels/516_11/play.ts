import { type Player, plays } from '../toolkit/play/Player';

const eat = (picks: readonly number[]) => async (player: Player) => {
  for (const pick of picks) await player.tap(`items/offer${pick}`);
};

export default plays({
  win: eat([1, 0, 0, 1, 1, 2, 0]),
  // The last answer, milk, is right, but one wrong answer before it is enough.
  lose: eat([0, 2, 1, 2, 2, 1, 0]),
});
