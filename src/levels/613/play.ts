/*
 * Plays the level through to its win: two early drops, then the newspaper moved, the bed sheet
 * tapped and the pile handed out.
 */
import { plays } from '../toolkit/play/Player';

const [bed, father, repairman, grandfather, schoolbag, bin, fish, fan, mother, dog] = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

export default plays({
  win: async (player) => {
    // The boy wants none, and nobody takes one behind a newspaper.
    await player.drag('target/sheet9', 'boy/rect');
    await player.drag('target/sheet9', `${father}/rect`);
    await player.drag('newspaper', 'target');
    await player.tap('bedSheet');
    await player.wait(0.6);
    const takers = [mother, grandfather, repairman, dog, schoolbag, bin, fish, fan, father, bed];
    for (const [i, taker] of takers.entries()) {
      // Sheets go from the top down: i = 0 gives sheet9 to the mother.
      await player.drag(`target/sheet${9 - i}`, `${taker}/rect`);
      await player.wait(1.2);
    }
  },
});
