import type { Picture } from '../../engine';
import { box, dot, drawing, line, oval, shape } from '../drawing';
import { lighter, shaded } from '../palette';

const gold = '#ffc83d';

const ingotAt = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})">${shape('M4 22Q50 44 96 22Q92 66 72 70H28Q8 66 4 22Z', '#f0a92a')}${oval(50, 26, 44, 13, '#ffd95c')}${oval(50, 18, 24, 16, gold)}${oval(43, 12, 8, 4, '#fff3c4')}</g>`;

/** A boat of gold, as money was in old stories. */
export const ingot = (size = 100): Picture => drawing(100, 76, ingotAt(0, 2)).sized(size);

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

const noteAt = (x: number, y: number, colour: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn} 60 30)">${box(0, 0, 120, 60, 6, shaded(colour, 0.12))}${box(4, 4, 112, 52, 4, lighter(colour, 0.16))}${dot(60, 30, 17, lighter(colour, 0.45))}${line('M54 20L60 28L66 20M60 28V41M53 31H67M53 36H67', shaded(colour, 0.25), 3)}${dot(18, 30, 6, lighter(colour, 0.45))}${dot(102, 30, 6, lighter(colour, 0.45))}</g>`;

export const banknote = (size = 120, colour = '#ef7f88'): Picture => drawing(120, 60, noteAt(0, 0, colour)).sized(size);

export const banknotes = (size = 150, colour = '#ef7f88'): Picture =>
  drawing(
    150,
    120,
    noteAt(10, 50, shaded(colour, 0.1), 7) +
      noteAt(18, 38, colour, -6) +
      noteAt(12, 22, colour, 3) +
      box(60, 22, 22, 62, 2, '#fff6e6', 'transform="rotate(3 72 52)" '),
  ).sized(size);

export const goldBars = (size = 140): Picture => {
  const bar = (x: number, y: number) =>
    shape(`M${x + 10} ${y}H${x + 54}L${x + 64} ${y + 34}H${x}Z`, '#f0a92a') +
    shape(`M${x + 10} ${y}H${x + 54}L${x + 50} ${y + 12}H${x + 14}Z`, '#ffe08a');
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
      dot(65, 98, 25, gold) +
      line('M56 86L65 97L74 86M65 97V114M55 100H75M55 107H75', '#a8703c', 5),
  ).sized(size);
