/*
 * Wins the level by swiping its twelve answers, and waits after each until the progress bar shows
 * that it was judged.
 */
import { ProgressBar } from '../../engine';
import { plays } from '../toolkit/Player';

/**
 * Must match the answers in leveldata, round by round.
 */
const answers = 'RLLRLRRLRLRR';

export default plays({
  win: async (player) => {
    await player.until(() => player.find('gudie').active, 'the finger does not show how');
    for (const [round, side] of [...answers].entries()) {
      await (side === 'L' ? player.swipeLeft('TouchNode') : player.swipeRight('TouchNode'));
      // The bar glides, so half a step is enough: the first answer sends it to 1/12, and it counts
      // as judged past 0.5/12.
      const judged = () => (player.find('progress').getComponent(ProgressBar)?.progress ?? 0) > (round + 0.5) / answers.length;
      await player.until(judged, `round ${round} is not judged`);
    }
  },
});
