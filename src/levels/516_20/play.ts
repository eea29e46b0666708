/*
 * Plays the level through by dragging and tapping, once with the right offers and once with wrong
 * ones.
 */
import { type Player, plays } from '../toolkit/play/Player';

const goesOut = (picks: readonly number[]) => async (player: Player) => {
  await player.drag('cloud', 'she');
  await player.until(() => player.find('she').child(1).active, 'her to be half a lady');
  await player.wait(1);
  await player.drag('pill', 'she');
  for (const pick of picks) {
    await player.until(() => player.find('items').active, 'the next offers');
    await player.wait(0.6);
    await player.tap(`items/offer${pick}`);
    await player.until(() => !player.find('items').active, 'them to go');
  }
  // The last offer still has to work on her, about 2 seconds, before the controller accepts the
  // gown.
  await player.wait(4);
  await player.drag('maid', 'people/rect');
};

export default plays({ win: goesOut([2, 0, 2, 0, 1]), lose: goesOut([0, 1, 1, 2, 2]) });
