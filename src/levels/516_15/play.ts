/*
 * Taps through the bath level twice: ten right replies, then a slip in the second round.
 */
import { plays } from '../toolkit/play/Player';

/**
 * Repeats each round's "answer" from lines.ts and must change with it.
 */
const answer = [0, 1, 0, 1, 0, 2, 2, 0, 1, 2];

export default plays({
  win: async (player) => {
    for (const slot of answer) await player.tap(`answernode/answer${slot}`);
  },
  lose: async (player) => {
    await player.tap('answernode/answer0');
    await player.tap('answernode/answer0');
  },
});
