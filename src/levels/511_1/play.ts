/*
 * Plays the level through to its win: the drags run one after another, each awaited before the
 * next begins.
 */
import { plays } from '../toolkit/play/Player';

const [chilli, garlic, tea, herbs, durian, cola, bottle] = ['item0', 'item1', 'item2', 'item3', 'item4', 'item5', 'item6'] as const;

export default plays({
  win: async (player) => {
    // Not what rice lacks.
    await player.drag(garlic, 'table');
    // She does not take it by itself.
    await player.drag(chilli, 'mn');
    // Same order as the toppings of the first five dishes in template.ts.
    for (const thing of [chilli, garlic, tea, herbs, durian]) await player.drag(thing, 'table');
    await player.drag('peoplesevent', 'wc');
    await player.drag(cola, 'table');
    await player.drag(bottle, 'bucket/rect');
    await player.drag('bucket/cold', 'table');
  },
});
