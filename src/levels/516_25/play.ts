/*
 * Plays the level both ways: seven clues presented one after another win it, with a tap on the
 * front row's shoes for the soles, and handing over the key loses it.
 */
import { plays } from '../toolkit/play/Player';

const [tape, heel, torch, wallet, dumbbell, key] = ['item0', 'item1', 'item2', 'item3', 'item4', 'item5'] as const;

export default plays({
  win: async (player) => {
    await player.drag(tape, 'ActorsRect');
    await player.drag(heel, 'ActorsRect');
    await player.drag(torch, 'ActorsRect');
    await player.drag('earring', 'ActorsRect');
    await player.drag(wallet, 'ActorsRect');
    await player.tap('feet1');
    await player.drag(dumbbell, 'ActorsRect');
  },
  lose: (player) => player.drag(key, 'ActorsRect'),
});
