/*
 * Wins the level: it first makes all seven layers, then drags them onto the door. Any order would
 * do there, as layers fill the next free place.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    await player.tap('shouji');
    await player.drag('dragtarget/huangdou', 'meinv/rect');
    await player.drag('dragtarget/kqs', 'dragtarget/shuini');
    await player.drag('dragtarget/quantao', 'photo/rect');
    await player.drag('dragtarget/cuizi', 'Nomalnode/crate');
    await player.drag('dragtarget/cuizi', 'Nomalnode/stone');
    await player.tap('meinv/wazi/TouchNode');
    for (const layer of [2, 3, 4, 5, 6, 7, 8]) await player.drag(`wall/${layer}`, 'men/rect');
  },
});
