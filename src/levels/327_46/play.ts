/*
 * Plays the level to both endings with simulated fingers, dragging props onto zorbit or pulling
 * things upwards. The order matters in win: the belt lies over the throat sweet and has to go
 * first.
 */
import { type Player, plays } from '../toolkit/play/Player';

const give = (player: Player, prop: string) => player.drag(prop, 'zorbit');

/** Pulls slowly. */
async function pull(player: Player, thing: string): Promise<void> {
  const from = player.place(thing);
  const to = { x: from.x, y: from.y - 60 };
  const finger = player.down(from);
  await player.glide(finger, from, to, 20);
  player.lift(finger, to);
}

export default plays({
  async win(player) {
    await give(player, 'oxygen');
    // A trap, and somebody who needs nothing.
    await give(player, 'blade');
    await player.drag('phone', 'quellix');
    for (const prop of ['phone', 'bell', 'pill', 'suona', 'flower', 'arrow']) await give(player, prop);
    await pull(player, 'middle/belt');
    await give(player, 'middle/throat');
  },
  async lose(player) {
    await give(player, 'oxygen');
    // Child 7 is the last of the eight pips; the socket is left alone until it has vanished.
    await player.until(() => player.find('quellix/hp/layout').child(7).opacity === 0, 'the oxygen does not help');
    await player.wait(1);
    await pull(player, 'socket');
  },
});
