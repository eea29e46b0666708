/*
 * Plays the level to its win: the tools go first because egg, chives and mushroom cannot be taken
 * before that.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    for (const [tool, place] of [
      [7, 'hen'],
      [8, 'pot'],
      [9, 'log'],
    ] as const)
      await player.drag(`item${tool}`, place);
    for (let i = 0; i < 7; i++) await player.drag(`item${i}`, 'bowl/rect');
    for (const won of ['egg', 'chives', 'mushroom']) await player.drag(won, 'bowl/rect');
  },
});
