/*
 * Draws the goods of one level and gathers them into two lists of gifts, each a picture paired
 * with the words that name it. A drawing is a string of shapes laid one over another, so the order
 * in which they are joined decides what covers what. Both lists are built once, when the module
 * loads, whereas the exported functions make a new picture at each call. The two outfits are kept
 * as plain data, so that the same colours can dress a figure or be shown as clothes alone.
 */
import { box, dot, drawing, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import type { Look } from '../../art/people';
import { potion } from '../../art/things/sundries';
import { clothesAlone } from '../../art/worn';
import type { Picture } from '../../engine';
import { type Gift, hairTonic } from '../toolkit/families/rivals/template';

/**
 * The check against Look catches a wrong key here, while the literal types stay narrow for whoever
 * spreads the outfit into a figure.
 */
export const suit = { clothes: 'suit', colour: '#f4e3c4', second: '#e8403f' } as const satisfies Look;
export const gown = { clothes: 'gown', colour: '#ff6f6a', second: '#ffd23e' } as const satisfies Look;

/** Holds in what a year at the desk has added. */
const waistBelt = (): Picture =>
  drawing(
    130,
    104,
    shape('M8 30Q65 -8 122 30L114 60Q65 24 16 60Z', '#c9682a') +
      shape('M6 28Q2 64 10 84Q65 112 120 84Q128 64 124 28Q110 54 65 56Q20 54 6 28Z', '#ff9a3c') +
      line('M14 44Q12 62 17 78M116 44Q118 62 113 78', '#c9682a', 5) +
      line('M26 50Q24 72 28 88M104 50Q106 72 102 88', '#ffc48a', 5) +
      box(42, 52, 46, 44, 8, '#ffd23e') +
      box(52, 62, 26, 24, 4, '#ff9a3c') +
      line('M56 74H74', '#8b93a7', 6),
  ).sized(120);

/** The one whose hood has spectacles on it. */
export const cobra = (size = 124): Picture =>
  drawing(
    120,
    130,
    line('M22 118Q8 96 40 96H82Q112 98 104 114Q96 126 60 120H30', '#4f9a4a', 16) +
      line('M60 98Q66 70 60 44', '#4f9a4a', 22) +
      shape('M60 4Q84 6 92 34Q96 64 66 80H54Q24 64 28 34Q36 6 60 4Z', '#5fb356') +
      shape('M60 4Q74 6 76 22Q74 36 60 38Q46 36 44 22Q46 6 60 4Z', '#7cc96c') +
      dot(52, 18, 5, '#ffffff') +
      dot(68, 18, 5, '#ffffff') +
      dot(52, 19, 2.5, '#2b2230') +
      dot(68, 19, 2.5, '#2b2230') +
      line('M60 36V46M60 46l-5 7M60 46l5 7', '#e8403f', 3) +
      `<g fill="#eaf8ff" stroke="#2b2230" stroke-width="5"><circle cx="45" cy="62" r="10"/><circle cx="75" cy="62" r="10"/></g>` +
      line('M55 62H65', '#2b2230', 5) +
      oval(40, 103, 10, 4, '#7cc96c'),
  ).sized(size);

/**
 * Picture first, then name: a swapped pair would not fit the Gift type.
 */
export const atHand: readonly Gift[] = [
  [icon('magic-wand', 92), '魔法棒'],
  [waistBelt(), '束腰带'],
  [potion('#ff7fd0', 92), '变身药水'],
  [icon('glass-of-milk', 92), '牛奶'],
];
/**
 * The gown gets `woman: true` only in this list; the shared outfit itself says nothing of who
 * wears it.
 */
export const offered: readonly Gift[] = [
  [hairTonic(), '男士发油'],
  [icon('lipstick', 112), '口红'],
  [cobra(), '眼镜蛇'],
  [icon('ginger-root', 116), '生姜发膜'],
  [clothesAlone(suit, 126), '西装'],
  [clothesAlone({ ...gown, woman: true }, 126), '礼服'],
];

/** It prints whatever somebody wishes for, except what was sent to it. */
export const printer = (): Picture =>
  drawing(
    210,
    130,
    box(38, 4, 134, 34, 8, '#c9d3ea') +
      box(50, 0, 110, 26, 3, '#ffffff') +
      box(4, 30, 202, 92, 18, '#eef2fa') +
      box(4, 88, 202, 34, 16, '#c3cde4') +
      box(34, 46, 142, 10, 5, '#5a6490') +
      dot(186, 70, 6, '#3ddc84') +
      dot(186, 52, 6, '#ffb02c') +
      box(24, 116, 30, 12, 4, '#7a86ad') +
      box(156, 116, 30, 12, 4, '#7a86ad'),
  );
