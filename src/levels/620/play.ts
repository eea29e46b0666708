/*
 * Plays the level through by dragging coins and tapping, once to each ending.
 */
import { type Player, plays } from '../toolkit/play/Player';

/**
 * The position of a spot is also the number of its coin. The door has to be last, since it lets
 * the inspector in.
 */
const spots = ['tea', 'computer', 'television', 'baiwuchang/head', 'baiwuchang/mouth', 'lamp', 'poster', 'console', 'sofa', 'door'];
const pay = (player: Player, coin: number, spot: string) => player.drag(`moveIcon/coin${coin}`, `map/${spot}/rect`);

export default plays({
  win: async (player: Player) => {
    // Tries the shut cabinet first, which refuses the coin, so coin 0 is still there for the tea.
    await pay(player, 0, 'baoxiangui');
    await player.tap('map/baoxiangui/rect');
    for (const [i, spot] of spots.entries()) await pay(player, i, spot);
  },
  // He is let in while the tea still stands about.
  lose: async (player: Player) => {
    // One thing changed out of nine, so the inspector finds enough to fail the level.
    await pay(player, 0, 'computer');
    await pay(player, 1, 'door');
  },
});
