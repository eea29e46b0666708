/*
 * Plays the level both ways: seven correct swipes, a last one and mother dragged onto the daughter
 * win; eight correct swipes alone lose.
 */
import { swipes } from '../toolkit/families/swiping/play';
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    await swipes('RLLRLLR').win(player);
    const options = player.find('dropNode');
    await player.until(() => options.opacity === 255, 'no ticket');
    await player.swipeLeft('TouchNode');
    await player.drag('momNode', 'stand/role');
  },
  // Everything is right, but mother stays behind.
  lose: swipes('RLLRLLRL').win,
});
