import type { Node } from '../../engine';
import { type Player, plays } from '../toolkit/play/Player';

const girl = 'stageNode/playerNode';

/** By then she is back in the middle, too. */
const comingNear = (player: Player, part: Node): Promise<void> =>
  player.until(() => part.opacity === 255 && part.child(0).scale > 0.7, `the cards of ${part.name} do not come near`);

/** Holds her under one of the cards until these are gone, and a moment longer. */
async function take(player: Player, stage: number, card: string): Promise<void> {
  const part = player.find(`stageNode/part${stage}`);
  await comingNear(player, part);
  const from = player.place(girl);
  const isLeft = part.child(0).child(0).name === card;
  const under = { x: from.x + (isLeft ? -250 : 250), y: from.y };
  const finger = player.down(from);
  await player.glide(finger, from, under, 10);
  await player.until(() => part.opacity === 0, `the cards of ${part.name} stay`);
  await player.wait(0.1);
  player.lift(finger, under);
}

async function growUp(player: Player, ...cards: readonly string[]): Promise<void> {
  for (const [i, card] of cards.entries()) await take(player, i + 1, card);
}

const youth = ['ys', 'jacket', 'mantou', 'study', 'study', 'cbd', 'money'];

export default plays({
  async win(player) {
    await growUp(player, ...youth);
    // Before the question is out.
    await player.wait(1.5);
    await player.swipe(girl, { x: 0, y: 160 });
  },
  lose: (player) => growUp(player, ...youth, 'dazhuang'),
});
