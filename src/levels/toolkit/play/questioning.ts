import { type Player, type Plays, plays } from './Player';

/** What begins a test, by a tap or on whom it is dropped, and who gives himself away in it. */
export type Question = readonly [item: string, onto: string | null, who: 'left' | 'right'];

/** Wins by naming the right suspect in every test, and loses by one wrong name. `look` comes between a test and its answer. */
export function questioning(tests: readonly Question[], look?: (player: Player) => Promise<void>): Plays {
  const answer = async (player: Player, [item, onto]: Question, who: string) => {
    if (onto) await player.drag(item, onto);
    else await player.tap(item);
    await look?.(player);
    await player.tap(`btns/${who}`);
  };
  return plays({
    win: async (player) => {
      for (const test of tests) await answer(player, test, test[2]);
    },
    lose: async (player) => {
      const [first, second] = tests as readonly [Question, Question];
      await answer(player, first, first[2]);
      await answer(player, second, second[2] === 'left' ? 'right' : 'left');
    },
  });
}
