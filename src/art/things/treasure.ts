/*
 * Draws money and precious metal as layered shape strings, wrapped into a Picture and brought to
 * the wanted size at the end. Helpers that return plain strings, such as ingotAt, noteAt and
 * moneyFace, can be placed several times in one drawing, which a finished Picture is not used for
 * here. Coordinates belong to each drawing's own canvas, so size never enters them.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, line, mirrored, moved, oval, shape } from '../drawing';
import { lighter, shaded } from '../palette';

const gold = '#ffc83d';

/**
 * x and y are the corner of a piece about 100 wide and 70 high, not its middle.
 */
const ingotAt = (x: number, y: number) =>
  moved(
    x,
    y,
    shape('M4 22Q50 44 96 22Q92 66 72 70H28Q8 66 4 22Z', '#f0a92a') +
      oval(50, 26, 44, 13, '#ffd95c') +
      oval(50, 18, 24, 16, gold) +
      oval(43, 12, 8, 4, '#fff3c4'),
  );

/** A boat of gold, as money was in old stories. */
export const ingot = (size = 100): Picture => drawing(100, 76, ingotAt(0, 2)).sized(size);

/**
 * Bottom row first, then the two above, then the top one, because the rows overlap and the upper
 * ingots must cover the lower.
 */
export const ingots = (size = 220): Picture =>
  drawing(220, 160, ingotAt(6, 84) + ingotAt(62, 88) + ingotAt(116, 84) + ingotAt(34, 46) + ingotAt(88, 46) + ingotAt(60, 6)).sized(size);

/** With the square hole. */
export const copperCoin = (size = 90): Picture =>
  drawing(
    90,
    90,
    dot(45, 47, 42, '#a86f2c') +
      dot(45, 44, 42, '#d99a4a') +
      dot(45, 44, 33, '#c58436') +
      box(33, 32, 24, 24, 3, '#6b4420') +
      line('M45 16V24M45 64V72M17 44H25M65 44H73', '#f0c07a', 6),
  ).sized(size);

/** The sign of the game's own money: a gold face that is glad to be spent. */
const moneyFace = (x: number, y: number, scale: number) =>
  moved(
    x,
    y,
    dot(0, 0, 20, '#e39a1c') + dot(0, 0, 17, gold) + line('M-6 -10V-2M6 -10V-2', '#7a4a14', 4.6) + line('M-10 4Q0 15 10 4', '#7a4a14', 4.2),
    `scale(${scale})`,
  );

const violet = '#8e6be0';
/**
 * The turn is about 60 30, the middle of the 120 by 60 note, so tilting does not shift it away
 * from where x and y put it.
 */
const noteAt = (x: number, y: number, turn = 0, colour = violet) =>
  moved(
    x,
    y,
    box(0, 0, 120, 60, 6, shaded(colour, 0.16)) +
      box(4, 4, 112, 52, 4, lighter(colour, 0.1)) +
      box(10, 10, 100, 40, 3, lighter(colour, 0.72)) +
      box(16, 25, 18, 10, 5, colour) +
      box(86, 25, 18, 10, 5, colour) +
      moneyFace(60, 30, 1.12),
    `rotate(${turn} 60 30)`,
  );

/** Play money, as no country prints it. */
export const banknote = (size = 120): Picture => drawing(120, 60, noteAt(0, 0)).sized(size);

/**
 * Built once as the module loads, so gold, moneyFace, violet and noteAt must stand above it. The
 * paper band turns by 3 about 72 52, the middle of the top note (12 + 60, 22 + 30), and so lies
 * square across that note. Change the place or tilt of one and the other must follow.
 */
const bundle =
  noteAt(10, 50, 7, shaded(violet, 0.12)) + noteAt(18, 38, -6) + noteAt(12, 22, 3) + box(34, 22, 13, 60, 0, '#fff6e6', 'transform="rotate(3 72 52)"');
export const banknotes = (size = 150): Picture => drawing(150, 120, bundle).sized(size);

/** Easily spent. */
export const flyingMoney = (size = 150): Picture => {
  const wing =
    shape(
      'M36 66Q-6 62 2 20Q14 34 24 30Q18 16 26 6Q34 26 46 30Q62 40 58 64Z',
      '#ffffff',
      'stroke="#cfd4e2" stroke-width="4" stroke-linejoin="round"',
    ) + line('M24 32Q28 44 38 50M12 38Q18 52 32 58', '#cfd4e2', 4);
  // The bundle comes last and hides the roots of both wings.
  return drawing(
    180,
    150,
    `${mirrored(175, wing)}<g transform="translate(5 0)">${wing}</g><g transform="translate(20 36) rotate(-12 70 60) scale(.94)">${bundle}</g>`,
  ).sized(size);
};

export const goldBars = (size = 140): Picture => {
  // A bar fills 64 by 34 from x and y; the lighter strip is its upper 12.
  const bar = (x: number, y: number) =>
    shape(`M${x + 10} ${y}H${x + 54}L${x + 64} ${y + 34}H${x}Z`, '#f0a92a') +
    shape(`M${x + 10} ${y}H${x + 54}L${x + 50} ${y + 12}H${x + 14}Z`, '#ffe08a');
  // The lower bars span 4 to 68 and 72 to 136, so the upper one at 38 has its middle at 70, right
  // over the gap, and its foot at 40, just above their tops at 42.
  return drawing(140, 80, bar(4, 42) + bar(72, 42) + bar(38, 6)).sized(size);
};

/** Full to the brim. */
export const moneySack = (size = 130): Picture =>
  drawing(
    130,
    150,
    shape('M48 44H82Q128 92 118 128Q112 146 65 146Q18 146 12 128Q2 92 48 44Z', '#d9a860') +
      shape('M38 16Q50 28 65 18Q80 28 92 16L82 44H48Z', '#e8bf80') +
      line('M46 44H84', '#a8703c', 10) +
      moneyFace(65, 98, 1.3),
  ).sized(size);
