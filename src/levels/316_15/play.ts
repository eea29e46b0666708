import { plays } from '../toolkit/play/Player';

const forGuard = [5, 8, 10];

export default plays({
  win: async (player) => {
    // He has no use for a guest's card.
    await player.drag('item_1', 'securityNode');
    for (const id of [1, 2, 5, 3, 4, 8, 6, 7, 9, 10]) {
      await player.drag(`item_${id}`, forGuard.includes(id) ? 'securityNode' : { x: 120, y: 0 });
    }
  },
});
