import { type Player, type Plays, plays } from '../../play/Player';

/** What is tapped on a visitor, in this order, and whether the visitor is let in. */
export interface Check {
  readonly visitor: string;
  readonly taps: readonly string[];
  readonly lets: boolean;
  /** A tap that opens a card, which has to be closed again. */
  readonly card?: string;
}

/** Wins by checking every visitor, and loses by one wrong choice, at the visitor of that number. */
export function guarding(checks: readonly Check[], mistakeAt = 0): Plays {
  const close = async (player: Player, popup: string) => {
    await player.until(() => player.find(`${popup}/tip`).activeInTree, `"${popup}" does not open`);
    await player.tap(`${popup}/block`);
    await player.until(() => !player.find(popup).active, `"${popup}" stays`);
  };
  const check = async (player: Player, { visitor, taps, lets, card }: Check, isRight: boolean) => {
    for (const tap of taps) {
      await player.tap(`aisle/${visitor}/${tap}`);
      if (tap === card) await close(player, 'cardPopup');
    }
    await player.tap(`btns/${lets === isRight ? 'pass' : 'expel'}`);
  };
  const guard = async (player: Player, mistake: number) => {
    const files = player.find('file').children;
    await player.tap(files.at(-1) ?? 'file');
    await close(player, 'filePopup');
    for (const [i, each] of checks.slice(0, mistake + 1).entries()) await check(player, each, i !== mistake);
  };
  return plays({ win: (player) => guard(player, checks.length), lose: (player) => guard(player, mistakeAt) });
}
