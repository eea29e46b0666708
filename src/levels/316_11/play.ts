/*
 * Plays the level to its win by dragging notes from the pile to numbered places, swiping sideways
 * between groups.
 */
import type { Node } from '../../engine';
import { plays } from '../toolkit/play/Player';

const scene = 'contents/scene';

export default plays({
  win: async (player) => {
    const spend = async (...items: number[]) => {
      for (const item of items) {
        // Searched anew for each item, to get the last note still active.
        const top = player.find(`${scene}/moneyPile`).children.findLast(({ active }) => active) as Node;
        await player.drag(top, `${scene}/${item}/rect`);
        await player.wait(1);
      }
    };
    await spend(9);
    // She has had her note, so the next one falls to the floor.
    await spend(9);
    await player.swipe('contents', { x: 900, y: 0 });
    await spend(8, 3);
    await player.swipe('contents', { x: -900, y: 0 });
    await player.swipe('contents', { x: -900, y: 0 });
    // These six bring the drags to ten, one for each note.
    await spend(2, 4, 5, 6, 1, 10);
  },
});
