/*
 * Plays the level both ways: a win with four pills for each side, and a loss with seven against
 * one, the answers being tapped last.
 */
import { type Player, plays } from '../toolkit/play/Player';

const share = async (player: Player, things: readonly number[]) => {
  for (const [i, thing] of things.entries()) {
    await player.drag(`target/pill${i}`, `${thing}/rect`);
    await player.wait(0.7);
  }
  await player.tap('Btns/answer0');
  await player.wait(1);
  await player.tap('Btns/answer1');
};

export default plays({
  win: (player) => share(player, [1, 5, 2, 6, 3, 7, 4, 8]),
  // A second pill comes back until everything on that side has had its first.
  lose: async (player) => {
    await player.drag('target/pill0', '1/rect');
    await player.drag('target/pill1', '1/rect');
    await player.drag('target/pill1', '2/rect');
    // Things 3 and 4 end the first round on the left, so 1, 2 and 3 then take second pills.
    for (const [i, thing] of [3, 4, 1, 2, 3, 5].entries()) {
      await player.drag(`target/pill${i + 2}`, `${thing}/rect`);
      await player.wait(0.7);
    }
    await player.tap('Btns/answer0');
    await player.tap('Btns/answer1');
  },
});
