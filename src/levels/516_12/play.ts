/*
 * Plays the level to its win by setting off all ten traits once, in an order of its own.
 */
import { plays } from '../toolkit/play/Player';

const [photo, console, card, brush, garlic, clock, broom, bill] = ['item0', 'item1', 'item2', 'item3', 'item4', 'item5', 'item6', 'item7'] as const;
const up = { x: 0, y: 90 };

export default plays({
  win: async (player) => {
    for (const thing of [photo, console, card, brush]) await player.drag(thing, 'xn/rect');
    await player.swipe('xn/trouserLeg', up);
    for (const thing of [garlic, clock]) await player.drag(thing, 'xn/rect');
    // Broom and bill count on the brides; on the groom they are refused.
    await player.drag(broom, 'bridesRect');
    await player.swipe('xn/hair', up);
    await player.drag(bill, 'bridesRect');
  },
});
