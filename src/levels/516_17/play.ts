import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    await player.tap('door');
    await player.drag('control', '9/rect');
    await player.drag('hammer', 'wall');
    for (const [i, dancer] of ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'].entries()) {
      await player.drag(`target/speaker${9 - i}`, `${dancer}/rect`);
      await player.wait(1.6);
    }
  },
});
