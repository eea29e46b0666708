import { plays } from '../toolkit/play/Player';

const homes = ['1', '2', '6', '7', '3', '4', '5', '8', '9', '10'];

export default plays({
  win: async (player) => {
    await player.tap('door');
    await player.drag('control', '9/rect');
    await player.drag('hammer', 'wall');
    for (const [i, home] of homes.entries()) {
      await player.drag(`target/speaker${9 - i}`, `${home}/rect`);
      await player.wait(1.5);
    }
  },
  // The wall and the dark television take no loudspeaker. The others are too slow.
  lose: async (player) => {
    await player.drag('target/speaker9', 'wall');
    await player.drag('target/speaker9', '9/rect');
    await player.drag('target/speaker9', '1/rect');
    await player.drag('target/speaker8', '5/rect');
  },
});
