/*
 * Scripts two runs through the level by tapping answer buttons by index, one to win and one to
 * lose.
 */
import { type Player, plays } from '../toolkit/play/Player';

const reply =
  (...buttons: readonly number[]) =>
  async (player: Player): Promise<void> => {
    // Awaiting each tap keeps the replies in order.
    for (const button of buttons) await player.tap(`answernode/answer${button}`);
  };

/** Two wrong replies are forgiven. */
export default plays({ win: reply(0, 1, 0, 2, 1, 0, 1), lose: reply(0, 0, 0, 0) });
