import { plays } from '../toolkit/play/Player';

const things = ['door', 'jar', 'screen', 'quilt'];
const helpers = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

export default plays({
  win: async (player) => {
    for (const thing of things) await player.tap(thing);
    // Where a baby has already been taken, the next one comes into the hand.
    const gap = player.place('target/baby9');
    for (const helper of helpers) {
      await player.drag(gap, `${helper}/rect`);
      await player.wait(1.5);
    }
  },
  // Alarm clock, sleeper, dog and television answer a tap. The shut wardrobe takes no baby; whoever hides in it runs off
  // with one.
  lose: async (player) => {
    for (const thing of ['alarm', '11/looks', '4/looks', '7/looks']) await player.tap(thing);
    await player.drag('target/baby9', '12/rect');
    await player.tap('wardrobe');
    await player.drag('target/baby9', '12/rect');
  },
});
