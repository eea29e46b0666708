import { type Player, plays } from '../toolkit/play/Player';

const give = (player: Player, item: number) => player.drag(`tray/strip/item${item}/sprite`, 'rect');

/** Tries what does not go yet, or never, and then dresses all three. */
const dressAll = plays({
  win: async (player) => {
    await give(player, 1);
    await give(player, 3);
    await player.drag('tray/strip/item1/sprite', 'tray/di');
    for (let item = 0; item < 9; item++) await give(player, item);
  },
});

export default [dressAll, dressAll];
