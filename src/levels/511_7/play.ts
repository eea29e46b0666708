import { plays } from '../toolkit/play/Player';

/** In any order; here those that take the teacher's mind off come first. */
const order = [7, 9, 0, 1, 2, 3, 4, 5, 6, 8];

export default plays({
  win: async (player) => {
    // Also while the next one is only on the way there.
    const front = player.place('players/0/rect');
    for (const id of order) await player.drag(`things/item${id}`, front);
  },
});
