import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    for (const thing of ['door', 'quilt', 'screen']) await player.tap(thing);
    await player.wait(1.2);
    for (let i = 0; i < 10; i++) {
      await player.drag(`target/baby${9 - i}`, `${i + 1}/rect`);
      await player.wait(1.5);
    }
  },
  lose: async (player) => {
    await player.tap('wardrobe');
    await player.drag('target/baby9', '12/rect');
  },
});
