import { plays } from '../toolkit/play/Player';

const husband = 'nan';
const mother = '3';
const things = ['1', '2', mother, '4', '5', '6', '7', '8', '9', '10'];

export default plays({
  win: async (player) => {
    await player.drag(husband, 'role');
    for (const [i, thing] of things.entries()) {
      await player.drag(`target/note${9 - i}`, `${thing}/rect`);
      await player.wait(1.5);
    }
  },
  // She takes nothing while he lies there, and he goes nowhere but through the window. Then time is over.
  lose: async (player) => {
    await player.drag('target/note9', `${mother}/rect`);
    await player.drag(husband, 'target');
  },
});
