import { type Player, plays } from '../toolkit/play/Player';

/** Goes on until the doctor has been answered: the numbers are those of the buttons. */
async function ride(player: Player, ...answers: readonly number[]): Promise<void> {
  await player.tap('lobby/down');
  for (const [stop, answer] of [null, ...answers].entries()) {
    for (const find of [3, 0, 1, 2, 4]) {
      await player.tap(`finds${stop}/${find}`);
      if (find !== 3) continue;
      // What is seen from nearby is there for a second at least.
      await player.wait(1.8);
      await player.tap(`hb${stop}/page`);
    }
    if (answer !== null) await player.tap(`choice${stop}/answer${answer}`);
  }
}

export default plays({
  win: async (player) => {
    await ride(player, 1, 0);
    await player.tap('btns1/answer0');
  },
  lose: (player) => ride(player, 1, 1),
});
