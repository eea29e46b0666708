/*
 * Plays the bank level through to a win and to a loss, one choice for each visitor in turn.
 */
import { type Player, plays } from '../toolkit/play/Player';

/** Finds out what each visitor hides, and decides. */
async function check(player: Player, choices: readonly ('take' | 'release')[]): Promise<void> {
  for (const [i, choice] of choices.entries()) {
    // Visitor 1 is the long-haired one, found out by the scissors instead of a tap.
    if (i === 1) await player.drag('scissors', 'roleLayer/1');
    else await player.tap(`roleLayer/${i}/trigger`);
    await player.tap(`btns/${choice}`);
  }
}

export default plays({
  win: (player) => check(player, ['release', 'take', 'take', 'take']),
  lose: (player) => check(player, ['release', 'release', 'take', 'take']),
});
