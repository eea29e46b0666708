/*
 * Scripts one winning and one losing run through the level, tapping the answer buttons in the
 * order of the questions.
 */
import { type Player, plays } from '../toolkit/play/Player';

const answer = async (player: Player, ...sides: readonly ('left' | 'right')[]) => {
  for (const side of sides) await player.tap(`btn/${side}`);
};

export default plays({
  win: async (player) => {
    // Whoever would like to peek is told off.
    await player.tap('hand');
    // The second left repeats the side of the dress, so the coat matches; then she is told not to
    // change, and to go to the gym.
    await answer(player, 'left', 'right', 'left', 'right', 'left');
    await player.swipe('role', { x: 240, y: 40 });
  },
  // A left dress with a right coat fails at the third question.
  lose: (player) => answer(player, 'left', 'left', 'right'),
});
