import { plays } from '../toolkit/play/Player';

const bike = '6';
const trousers = '9';
const mailbox = '10';

export default plays({
  win: async (player) => {
    for (const closed of [mailbox, 'window', trousers]) await player.tap(closed);
    for (const [i, thing] of [mailbox, bike, trousers, '1', '2', '3', '4', '5', '7', '8'].entries()) {
      await player.drag(`target/glass${9 - i}`, `${thing}/rect`);
      await player.wait(1.5);
      if (thing === mailbox) await player.tap('paper');
    }
    await player.tap('opendoorBtn');
  },
  // The trouser leg is still down, so the glass comes back. One find is not enough for the son.
  lose: async (player) => {
    await player.drag('target/glass9', `${trousers}/rect`);
    await player.drag('target/glass9', '1/rect');
    await player.wait(1.5);
    await player.tap('opendoorBtn');
  },
});
