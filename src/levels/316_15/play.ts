import { plays } from '../toolkit/play/Player';

const forGuard = [5, 8, 10];

export default plays({
  win: async (player) => {
    await player.until(() => player.find('gudie').active, 'he never ends his speech');
    // He has no use for a guest's card.
    await player.drag('item_1', 'securityNode');
    // Nor she for his luck.
    await player.drag('item_5', { x: 120, y: 0 });
    const queue = player.find('queueNode');
    for (const id of [1, 2, 5, 3, 4, 8, 6, 7, 9, 10]) {
      const { length } = queue.children;
      await player.drag(`item_${id}`, forGuard.includes(id) ? 'securityNode' : { x: 120, y: 0 });
      await player.until(() => queue.children.length < length, 'nobody goes in');
    }
  },
});
