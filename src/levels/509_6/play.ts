import { plays } from '../toolkit/play/Player';

const playground = '1';
const window = '9';
const things = [window, playground, '2', '3', '4', '5', '6', '7', '8', '10'];

export default plays({
  win: async (player) => {
    // The snail takes no hourglass, and the try costs nothing.
    await player.drag('target/time9', 'room/bell');
    await player.wait(0.5);
    for (const [i, thing] of things.entries()) {
      await player.drag(`target/time${9 - i}`, `room/${thing}/rect`);
      await player.wait(1.5);
    }
  },
});
