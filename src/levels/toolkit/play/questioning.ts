import { type Player, type Plays, plays } from './Player';

/** What begins a test, by a tap or on whom it is dropped, and who gives himself away in it. */
export type Question = readonly [item: string, onto: string | null, who: 'left' | 'right'];

/** Wins by naming the right suspect in every test, and loses by one wrong name. `look` comes between a test and its answer. */
export function questioning(tests: readonly Question[], look?: (player: Player) => Promise<void>): Plays {
  const answer = async (player: Player, mistakes: number) => {
    for (const [i, [item, onto, who]] of tests.entries()) {
      if (onto) await player.drag(item, onto);
      else await player.tap(item);
      await look?.(player);
      await player.tap(`btns/${i < mistakes ? (who === 'left' ? 'right' : 'left') : who}`);
    }
  };
  return plays({ win: (player) => answer(player, 0), lose: (player) => answer(player, 1) });
}
