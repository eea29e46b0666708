/*
 * Two scripted runs, one that wins by handing over eight things and one that loses; the door is
 * tapped before the three things behind it are dragged.
 */
import { type Player, plays } from '../toolkit/play/Player';

const give = (player: Player, thing: string) => player.drag(thing, 'people/body');

export default plays({
  win: async (player) => {
    await player.drag('item1', { x: 300, y: -560 });
    for (const near of ['item1', 'item2', 'item0', 'item3', 'item4']) await give(player, near);
    await player.tap('click_men');
    for (const inside of ['item5', 'item6', 'item7']) await give(player, inside);
  },
  lose: async (player) => {
    await give(player, 'item3');
    await give(player, 'item8');
  },
});
