import { plays } from '../toolkit/play/Player';

/** In any order; here those that take the teacher's mind off come first. */
const order = [7, 9, 0, 1, 2, 3, 4, 5, 6, 8];

export default plays({
  win: async (player) => {
    for (const [i, id] of order.entries()) await player.drag(`things/item${id}`, `players/${i}/rect`);
  },
});
