import { plays } from '../toolkit/play/Player';

const lift = '8';

export default plays({
  win: async (player) => {
    await player.drag('noodles', 'ji');
    for (const [i, thing] of ['1', '2', '3', '4', '5', '6', '7', '9', lift].entries()) {
      await player.drag(`target/note${8 - i}`, `${thing}/rect`);
      await player.wait(1.5);
    }
  },
  // Death takes no money, and those in the lift are friends of his.
  lose: async (player) => {
    await player.drag('noodles', '3/rect');
    await player.tap('ji');
    await player.drag('target/note8', 'deathNode/rect');
    await player.drag('target/note8', '1/rect');
    await player.drag('target/note7', `${lift}/rect`);
  },
});
