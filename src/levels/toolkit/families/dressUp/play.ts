import { type Player, plays } from '../../play/Player';

/** Dresses her twice, with a letter for each choice, L or R: once in one style, once not. */
export const picking = ({ win, lose }: { readonly win: string; readonly lose: string }) => {
  const pick = (sides: string) => async (player: Player) => {
    for (const side of sides) await player.tap(side === 'L' ? 'btn/left' : 'btn/right');
  };
  return plays({ win: pick(win), lose: pick(lose) });
};
