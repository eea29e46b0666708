import type { Node } from '../../engine';
import { StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { type Player, plays } from '../toolkit/play/Player';

/** Somebody who is still there. */
const child = (player: Player): Node => player.find('kids').children.find((each) => each.getComponent(StateCom_316)?.state === 0) as Node;

export default plays({
  win: async (player) => {
    const toChild = (item: string) => player.drag(item, child(player));
    for (const item of ['item_2', 'item_6', 'item_9', 'item_3', 'item_5/jar']) await toChild(item);
    await player.tap('fridge/top');
    await toChild('item_7/broccoli');
    // Money drives nobody away.
    await toChild('item_11');
    await player.tap('fridge/bottom');
    await player.drag('item_81/mints', 'item_8');
    await toChild('item_8/after');
    // The rope mends the broom; the broom does nothing for the rope.
    await player.drag('item_4/before', 'item_41');
    await player.drag('item_41', 'item_4');
    await toChild('item_4/after');
    // Pulling at the haws only opens the curtain.
    await player.drag('curtain/close/offered', child(player));
    await player.drag('item_11', 'item_12');
    await player.tap('item_10');
    await player.wait(0.5);
    await player.swipeLeft('calendar');
  },
});
