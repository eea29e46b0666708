/*
 * Taps out two full dates: one pleases her in each round, the other fails on its second SO_SO
 * card.
 */
import { type Player, plays } from '../toolkit/play/Player';

const dates = (answer: number, cards: readonly number[]) => async (player: Player) => {
  await player.tap(`btns/answer${answer}`);
  for (const card of cards) {
    await player.tap(`cards/card${card}`);
    await player.tap('selectbtn');
  }
};

export default plays({ win: dates(1, [1, 0, 2, 0]), lose: dates(0, [1, 0, 0, 1]) });
