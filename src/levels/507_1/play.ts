/*
 * Scripted runs for two levels, each with one way to win and one to lose. In every round `eat`
 * comes before `vote`. The numbers voted for lie one above `undercover` in steps.ts: 1, 3, 4 for
 * 0, 2, 3, and 2, 4, 1 for 1, 3, 0.
 */
import { type Player, plays } from '../toolkit/play/Player';

/** Eats, looks for a while, and votes for somebody. */
async function vote(player: Player, who: number): Promise<void> {
  await player.tap(`peoples/${who}`);
  await player.wait(1.5);
  await player.tap('select');
}

async function eat(player: Player): Promise<void> {
  await player.tap('eatbtn');
  await player.wait(3);
}

const hotpot = plays({
  win: async (player) => {
    for (const who of [1, 3]) {
      await eat(player);
      await vote(player, who);
    }
    await eat(player);
    await player.drag('kitchen', 'rect');
    await eat(player);
    await vote(player, 4);
  },
  // Votes for 2, index 1, while the first step's undercover is 0.
  lose: async (player) => {
    await eat(player);
    await vote(player, 2);
  },
});

const barbecue = plays({
  win: async (player) => {
    for (const who of [2, 4]) {
      await eat(player);
      await vote(player, who);
    }
    await eat(player);
    for (const fan of [3, 1]) await player.tap(`rect/${fan}`);
    await vote(player, 1);
  },
  lose: async (player) => {
    await eat(player);
    await vote(player, 3);
  },
});

export default [hotpot, barbecue];
