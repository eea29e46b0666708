import { box, dot, drawing, each, line, moved, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { lighter, shaded } from '../../art/palette';
import { FIGURE } from '../../art/people';
import { type Sleeves, sleeveOf } from '../../art/people/body';
import { Picture } from '../../engine';
import type { Thing } from './brides';

// What all six brides have in common: how something is drawn onto them, and how it looks on the tray.

const SKIN = '#f8cfac';

/** A part of a picture as a thing of its own; `size` is its longer side. */
export function cutOut({ svg }: Picture, [x, y, width, height]: readonly [x: number, y: number, width: number, height: number], size = 100): Picture {
  const scale = size / Math.max(width, height);
  const inner = svg.replace('<svg', `<svg x="0" y="0" width="${FIGURE.width}" height="${FIGURE.height}"`);
  return Picture.of(
    Math.round(width * scale),
    Math.round(height * scale),
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${width} ${height}">${inner}</svg>`,
  );
}

/** The trunk of a woman from her shoulders to a hem. */
export const trunk = (fill: string, hem = 272): string =>
  shape(
    `M110 209Q130 214 150 209Q167 213 168 236Q160 258 164 272Q168 286 170 ${hem}Q130 ${hem + 8} 90 ${hem}Q92 286 96 272Q100 258 92 236Q93 213 110 209Z`,
    fill,
  );

/** From the waist down; wider at the hem. */
export const skirt = (fill: string, width: number, hem = 364, waist = 258): string =>
  shape(
    `M97 ${waist}Q130 ${waist + 8} 163 ${waist}Q${120 + width / 2} ${(waist + hem) / 2} ${130 + width / 2} ${hem}Q130 ${hem + 14} ${130 - width / 2} ${hem}Q${140 - width / 2} ${(waist + hem) / 2} 97 ${waist}Z`,
    fill,
  );

/** Both sides of something, drawn for the right with the figure's middle at 0. */
export const bothSides = (shapes: string): string => each([-1, 1], (side) => moved(130, 0, shapes, `scale(${side} 1)`));

/** The hand on the right, again: before what it holds. */
export const fingers = (): string => dot(208, 288, 11, SKIN) + line('M201 283L211 281M201 289L212 288M203 295L211 294', shaded(SKIN, 0.2), 2.5);

/** Sleeves that hang down from the wrists, as far as a family can afford. */
export const hangingSleeves = (colour: string, edge: string, drop: number): string =>
  bothSides(
    shape(`M22 209Q64 206 90 266L82 ${282 + drop}Q58 ${296 + drop} 46 ${270 + drop * 0.45}L34 246Z`, shaded(colour, 0.14)) +
      line(`M89 268L81 ${280 + drop}`, edge, 9) +
      line(`M46 ${240 + drop * 0.2}Q58 ${262 + drop * 0.4} 62 ${280 + drop * 0.7}`, shaded(colour, 0.3), 3),
  );
export const hands = (): string => bothSides(dot(80, 289, 11, SKIN));

export const sleeves = (look: Sleeves): string => sleeveOf('away', -1, look, true) + sleeveOf('away', 1, look, true);

/** One side of the collar over the other. */
export const crossed = (edge: string, inner = '#fff6ea'): string =>
  shape('M113 207L130 240L147 207L144 199H116Z', inner) +
  shape('M121 203L130 216L139 203Z', shaded(SKIN, 0.1)) +
  line('M113 208L135 238', edge, 9) +
  line('M147 207L112 254', edge, 9);

/** A garment with how it lies on the tray. */
export const garment = (caption: string, ...shapes: readonly string[]): Thing => ({
  caption,
  shown: cutOut(layered(...shapes), [34, 194, 192, 184]),
  worn: layered(...shapes, hands()),
  on: 'body',
});

/** What is worn beneath everything, and gets cold in the course of a long morning. */
export const innerRobe = (colour: string, edge: string): Picture =>
  layered(
    skirt(colour, 96, 352),
    line('M118 280L112 348M142 280L148 348', shaded(colour, 0.1), 4),
    sleeves({ length: 1, colour: shaded(colour, 0.06), cuff: edge }),
    trunk(colour),
    crossed(edge),
    line('M96 262Q130 270 164 262', edge, 8),
  );

/** A five-leaved blossom. */
export const blossom = (x: number, y: number, r: number, fill: string, heart = '#ffd23e'): string =>
  each([0, 72, 144, 216, 288], (a) => `<circle cx="${x}" cy="${y - r * 0.62}" r="${r * 0.52}" fill="${fill}" transform="rotate(${a} ${x} ${y})"/>`) +
  dot(x, y, r * 0.34, heart);

/** A peony: leaf upon leaf, paler to the middle. */
export const peony = (x: number, y: number, r: number, fill: string): string =>
  each(
    [0, 60, 120, 180, 240, 300],
    (a) => `<circle cx="${x}" cy="${y - r * 0.55}" r="${r * 0.5}" fill="${fill}" transform="rotate(${a} ${x} ${y})"/>`,
  ) +
  each(
    [30, 102, 174, 246, 318],
    (a) => `<circle cx="${x}" cy="${y - r * 0.3}" r="${r * 0.34}" fill="${lighter(fill, 0.3)}" transform="rotate(${a} ${x} ${y})"/>`,
  ) +
  dot(x, y, r * 0.2, '#ffe08a');

/** Says whose turn it is. */
export const titleBoard = (): Picture =>
  drawing(290, 66, box(0, 5, 290, 61, 18, '#b8863c') + box(0, 0, 290, 58, 18, '#ffd98a') + box(7, 7, 276, 44, 12, '#fff8e8'));

/** Hangs from a cord; her name runs down it. */
export const namePlate = (fill: string, edge: string): Picture =>
  drawing(
    76,
    190,
    line('M14 26L38 4L62 26', edge, 5) +
      dot(38, 6, 6, edge) +
      box(0, 26, 76, 164, 12, shaded(edge, 0.25)) +
      box(0, 22, 76, 162, 12, edge) +
      box(7, 29, 62, 148, 8, fill),
  );

/** Shows where things go, without lying over her face. */
export const spotlight = (width: number, height: number): Picture =>
  drawing(
    width,
    height,
    box(5, 5, width - 10, height - 10, 24, 'none', 'stroke="#ff8a1f" stroke-width="9" stroke-dasharray="22 17" stroke-linecap="round"'),
  );

/** What a thing on the tray lies on. */
export const slip = (width: number, height: number, paper: string, edge: string): Picture =>
  drawing(width, height, box(0, 0, width, height, 14, edge) + box(3, 3, width - 6, height - 10, 11, paper));
