/*
 * Wins by tapping the marks in order, one after another.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    for (const mark of player.find('marks').children) await player.tap(mark);
  },
});
