import { type Player, plays } from '../toolkit/play/Player';

/** The find that is seen from nearby. */
const CLOSE_UP = 3;

/** Goes on until the doctor has been answered: the numbers are those of the finds, in their order, and of the buttons. */
async function ride(player: Player, finds: readonly number[], ...answers: readonly number[]): Promise<void> {
  await player.tap('lobby/down');
  for (const [stop, answer] of [null, ...answers].entries()) {
    for (const find of finds) {
      await player.tap(`finds${stop}/${find}`);
      if (find !== CLOSE_UP) continue;
      // What is seen from nearby is there for a second at least, and for as long as it is being read.
      await player.wait(find === finds.at(-1) ? 6 : 1.8);
      if (!player.find(`finds${stop}`).active) throw new Error('the story goes on behind the card');
      await player.tap(`hb${stop}/page`);
    }
    if (answer !== null) await player.tap(`choice${stop}/answer${answer}`);
  }
}

export default plays({
  win: async (player) => {
    await ride(player, [CLOSE_UP, 0, 1, 2, 4], 1, 0);
    await player.tap('btns1/answer0');
  },
  lose: (player) => ride(player, [0, 1, 2, 4, CLOSE_UP], 1, 1),
});
