import { type Player, plays } from '../toolkit/play/Player';

const feed = async (player: Player, things: readonly number[]) => {
  for (const [i, thing] of things.entries()) await player.drag(`target/coin${i}`, `${thing}/rect`);
  await player.tap('Btns/answer0');
  await player.wait(1);
  await player.tap('Btns/answer1');
};

export default plays({
  win: (player) => feed(player, [1, 6, 2, 7, 3, 8, 4, 9]),
  // The fox has taken all that she can: a second coin for the same thing comes back.
  lose: async (player) => {
    await player.drag('target/coin7', '10/rect');
    await player.drag('target/coin0', '10/rect');
    await feed(player, [1, 2, 3, 4, 5, 6, 7]);
  },
});
