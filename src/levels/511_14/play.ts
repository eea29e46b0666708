/*
 * Plays the level through to a win: four finds by day, a pause before the fifth, then the
 * newspaper and the switch, the rag and the strips by night, and four finds and a last one again.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    const find = async (scene: string, ...things: readonly number[]) => {
      for (const n of things) await player.tap(`${scene}/findItems/${n}/spot`);
    };
    await player.tap('day/box');
    await find('day', 1, 2, 3, 4);
    await player.wait(1.5);
    await find('day', 5);
    await player.tap('day/findpage');
    await player.tap('day/kaiguan');
    await player.drag('night/rag', 'night/painting');
    for (let i = 0; i < 2; i++) await player.tap('night/ft');
    // The last strip is torn off.
    await player.drag('night/ft', 'night/doll');
    await find('night', 1, 2, 3, 4);
    await player.wait(2);
    await find('night', 5);
  },
});
