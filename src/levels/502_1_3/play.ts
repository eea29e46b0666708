import { plays } from '../toolkit/play/Player';

const attic = 'scrollView/content';

export default plays({
  win: async (player) => {
    const tap = async (...things: readonly string[]) => {
      for (const thing of things) await player.tap(`${attic}/${thing}`);
    };
    // The guide waits until the cat has spoken.
    await player.wait(3.2);
    await tap('duck6', 'duck3', 'duck0', 'duck1');
    // Pulled at, it only moves with the attic.
    await player.swipe(`${attic}/curtain`, { x: -60, y: 0 });
    await tap('curtain', 'duck7');
    await player.swipe('scrollView', { x: -280, y: 0 });
    await tap('duck4', 'lid', 'duck8');
    await player.swipe('scrollView', { x: -900, y: 0 });
    await tap('duck2', 'duck5', 'wardrobe', 'duck9');
  },
});
