/*
 * Plays the level to its win, alternating bursts of taps on one button with changes of skin and
 * tool.
 */
import { plays } from '../toolkit/play/Player';

export default plays({
  win: async (player) => {
    const button = player.find('punish_btn');
    await player.tap(button);
    const tickle = async (times: number) => {
      const at = player.place(button);
      // Looks for the ending before each stroke, so the last round's 200 is a ceiling and not a
      // count.
      for (let i = 0; i < times && !player.find('end').active; i++) {
        player.lift(player.down(at), at);
        await player.wait(0.15);
      }
    };
    await tickle(20);
    await player.tap('rolesbar/skins/jk');
    await player.tap('items/item1');
    await tickle(40);
    await player.tap('rolesbar/skins/bailing');
    await player.tap('items/item2');
    await tickle(200);
    // The panel listens once it has come to rest.
    await player.wait(1);
    await player.tap('end/continue');
  },
});
