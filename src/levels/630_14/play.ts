/*
 * Plays the level by node path, once to victory and once to a defeat at the third guest. Both runs
 * hand over a present before pressing the red button.
 */
import { type Player, plays } from '../toolkit/play/Player';
import { guestOrder, guestTable } from './lines';

async function give(player: Player, guest: number, item: string): Promise<void> {
  const { options } = guestTable[guestOrder[guest] as (typeof guestOrder)[number]];
  // The lighter is option 2 of guest 1, so the path dragged is selections/slot2/lighter. An
  // unknown item would give slot-1.
  const slot = `selections/slot${options.findIndex((option) => option.item === item)}`;
  // Either way will do.
  if (guest % 2) await player.drag(`${slot}/${item}`, 'spawn');
  else await player.tap(slot);
}

export default plays({
  win: async (player) => {
    for (const [i, item] of ['onion', 'lighter', 'makeup', 'banana', 'chips'].entries()) {
      await give(player, i, item);
      // The host likes crisps, but not what is behind the lid.
      if (i === 4) {
        await player.tap('cover/mugaizi');
        await player.drag('cover/holyWater', 'spawn');
      }
      await player.tap('buttons/redButton');
    }
  },
  // Cucumber is not what exposes the third guest, so the last press threatens her without proof.
  lose: async (player) => {
    await give(player, 0, 'onion');
    await player.tap('buttons/redButton');
    await give(player, 1, 'lighter');
    await player.tap('buttons/redButton');
    await give(player, 2, 'cucumber');
    await player.tap('buttons/redButton');
  },
});
