/*
 * Wins by tapping every banana, with each cover tapped before the banana beneath.
 */
import { plays } from '../toolkit/play/Player';

const finds = ['1', '2', '3', '5', '6', '7', '8', '11', '21', '9', '22', '22/open/10', '23', '4', '24', '12'];

export default plays({
  win: async (player) => {
    for (const find of finds) await player.tap(`map/${find}`);
  },
});
