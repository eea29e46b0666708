import { type Player, type Plays, plays } from '../../play/Player';

/** What begins a test, by a tap or on whom it is dropped, and who gives himself away in it. */
export type Question = readonly [item: string, onto: string | null, who: 'left' | 'right'];

/** Wins by naming the right suspect in every test, and loses by one wrong name, the first. `look` comes between a test and its answer. */
export function questioning(tests: readonly Question[], look?: (player: Player) => Promise<void>): Plays {
  const answer = async (player: Player, [item, onto]: Question, who: string) => {
    if (onto) await player.drag(item, onto);
    else await player.tap(item);
    await look?.(player);
    await player.tap(`btns/${who}`);
  };
  const all = (isRight: (i: number) => boolean) => async (player: Player) => {
    for (const [i, test] of tests.entries()) await answer(player, test, isRight(i) ? test[2] : test[2] === 'left' ? 'right' : 'left');
  };
  return plays({ win: all(() => true), lose: all((i) => i > 0) });
}
