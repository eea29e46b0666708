/*
 * Plays the level to a win: one refusal by the grandfather, then whatever opens the four closed
 * takers, then ten books.
 */
import { plays } from '../toolkit/play/Player';

const [mother, father, boy, grandmother, printer, cat, pot, tile, thief, courier] = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10'];

export default plays({
  win: async (player) => {
    await player.drag('target/book9', 'grandfather/rect');
    await player.swipe(`${pot}/pot/TouchNode`, { x: 0, y: 120 });
    // With a mere tap it stays where it is.
    await player.tap(`${tile}/lid`);
    await player.swipe(`${tile}/lid`, { x: 120, y: 0 });
    await player.swipe('curtain', { x: 120, y: 0 });
    await player.tap('phone');
    // Ordering takes about 2 s before the courier is open, so he comes last, after nine waits of
    // 1.2 s.
    const takers = [mother, father, boy, grandmother, printer, cat, thief, pot, tile, courier];
    for (const [i, taker] of takers.entries()) {
      await player.drag(`target/book${9 - i}`, `${taker}/rect`);
      await player.wait(1.2);
    }
  },
});
