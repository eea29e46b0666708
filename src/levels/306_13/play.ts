/*
 * Plays the level by script, once to a win and once to a loss. Both runs share the way to the
 * first question, ten clues long, and part at the answer given there.
 */
import { type Player, plays } from '../toolkit/play/Player';

const scene = 'view/scroll/scene';

/** Pans until a clue lies well in the view. */
async function bring(player: Player, clue: string): Promise<void> {
  for (;;) {
    const { x, y } = player.place(clue);
    if (Math.abs(x) < 380 && Math.abs(y - 100) < 330) return;
    // One drag covers at most 400 each way and is centred on 0, 100. A clue at x 900 makes the
    // finger go from 200 to -200, and the loop measures again.
    const way = { x: Math.max(-400, Math.min(400, -x)), y: Math.max(-400, Math.min(400, 100 - y)) };
    const [from, to] = [
      { x: -way.x / 2, y: 100 - way.y / 2 },
      { x: way.x / 2, y: 100 + way.y / 2 },
    ] as const;
    const finger = player.down(from);
    await player.glide(finger, from, to, 20);
    await player.wait(0.2);
    player.lift(finger, to);
    await player.wait(0.2);
  }
}

async function search(player: Player, place: string, first: number): Promise<void> {
  await player.tap('anywhere');
  await player.wait(1.2);
  for (let i = first; i < first + 5; i++) {
    const clue = `${scene}/${place}/${i}`;
    await bring(player, clue);
    await player.tap(clue);
  }
}

async function upToFirstQuestion(player: Player): Promise<void> {
  await player.tap(`${scene}/inside/door`);
  await search(player, 'crime_scene', 1);
  await player.tap(`${scene}/inside/door`);
  await search(player, 'inside/first', 6);
}

export default plays({
  win: async (player) => {
    await upToFirstQuestion(player);
    // Denying having been at home leads on to the second visitor; admitting it is the losing run.
    await player.tap('answers0/answer1');
    await player.tap(`${scene}/inside/door`);
    await search(player, 'inside/second', 11);
    await player.tap('answers1/answer0');
    await player.tap('alarmBtn');
  },
  lose: async (player) => {
    await upToFirstQuestion(player);
    await player.tap('answers0/answer0');
  },
});
