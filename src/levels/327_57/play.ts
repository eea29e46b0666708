import { plays } from '../toolkit/play/Player';

export default plays({
  async win(player) {
    // Nobody eats at the fridge: the lemon comes back.
    await player.drag('lemon', 'fridge');
    await player.tap('fridgeDoor');
    await player.tap('cabinetDoor');
    for (const [i, item] of ['iceCream', 'lemon', 'bitterMelon', 'salt', 'stinkyTofu', 'sugar', 'chili', 'dietPill'].entries())
      await player.drag(item, `table/plate${i}`);
    // Too late: all plates are served.
    await player.drag('shoes', 'fridge');
  },
  async lose(player) {
    await player.drag('lemon', 'table/plate0');
    await player.drag('shoes', 'table/plate1');
  },
});
