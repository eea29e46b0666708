/*
 * Plays the level to its win, with one drop beside everything on the way.
 */
import type { Node } from '../../engine';
import { plays } from '../toolkit/play/Player';

const scene = 'contents/scene';

export default plays({
  win: async (player) => {
    const give = async (...items: number[]) => {
      for (const item of items) {
        // Spent ingots are inactive, so the last active child is the one on top.
        const top = player.find(`${scene}/ingotsNode`).children.findLast(({ active }) => active) as Node;
        await player.drag(top, `${scene}/${item}/rect`);
        await player.wait(1);
      }
    };
    // Beside everything: it lies on the pile again.
    await player.drag(`${scene}/ingotsNode/ingot9`, { x: 0, y: 600 });
    await player.swipe('contents', { x: 700, y: 0 });
    // All five stand left of the middle, which the swipe has brought into view.
    await give(9, 1, 3, 6, 8);
    await player.swipe('contents', { x: -900, y: 0 });
    await player.swipe('contents', { x: -900, y: 0 });
    await give(2, 4, 5, 7, 10);
  },
});
