/*
 * Draws the attic, its furniture and the costumed ducks as vector pictures. Each picture joins
 * fragments with `+`, and that order is the order of painting: what comes later covers what came
 * before. Bowl, pot and plant come as a back and a front on canvases of equal size, so that
 * something can be placed between the two. Changing the size or outline of one half means changing
 * the other as well.
 */
import { cat } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, rows, shape } from '../../art/drawing';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { GROUND, PLACE, scenery } from '../../art/places';
import { frame, oldTelevision } from '../../art/things/wall';
import type { Picture } from '../../engine';

const { wood, woodDark, woodLight } = palette;
const yellow = '#ffd23e';
const sky = '#9fd8f5';

/** What each of them wears, on a canvas of 100 by 96 whose duck looks to the left. */
const worn = {
  diver:
    line('M60 34Q74 30 74 6', '#e8505b', 6) +
    box(22, 20, 42, 20, 9, '#3f7fd0') +
    box(27, 24, 32, 12, 6, '#c9efff') +
    shape('M70 2H80V10H70Z', '#ff9f45'),
  candle:
    box(38, -2, 12, 16, 3, '#fff6e0') + shape('M44 -16Q54 -6 44 0Q34 -6 44 -16Z', '#ff8a2c') + shape('M44 -10Q49 -5 44 -1Q39 -5 44 -10Z', '#ffe27a'),
  scholar:
    `<circle cx="34" cy="30" r="9" fill="#fff" fill-opacity=".5" stroke="#4a2b14" stroke-width="4"/><circle cx="54" cy="30" r="9" fill="#fff" fill-opacity=".5" stroke="#4a2b14" stroke-width="4"/>` +
    shape('M20 12L44 2L68 12L44 22Z', '#3a4668') +
    line('M66 12V24', '#ffc83d', 4),
  shy: oval(30, 42, 7, 4, '#ff8f7a') + oval(56, 42, 7, 4, '#ff8f7a'),
  anchor: shape('M36 54L46 60L56 54V68L46 62L36 68Z', '#e8352f') + shape('M26 18Q30 0 50 4Q66 8 64 22Q50 10 26 18Z', '#5c3526'),
  flower: each([0, 72, 144, 216, 288], (turn) => oval(46, 0, 7, 9, '#ff8fb8', `transform="rotate(${turn} 46 10)"`)) + dot(46, 10, 6, '#fff3b0'),
  peg: box(10, 32, 12, 20, 3, woodLight, 'transform="rotate(14 16 42)"') + line('M8 42H24', woodDark, 3),
  bow: shape('M44 10L28 0V22ZM44 10L60 0V22Z', '#8e6fd8') + dot(44, 11, 5, '#c9b2f0'),
  bather: shape('M20 20Q24 -4 46 -2Q68 0 68 22Q44 14 20 20Z', '#ff8fa8') + dot(34, 8, 4, '#fff') + dot(50, 4, 4, '#fff') + dot(60, 13, 3, '#fff'),
  cool: shape('M20 24H68V30Q66 42 56 40Q48 40 46 30H42Q38 42 30 40Q22 38 20 24Z', '#2b2633') + line('M27 29L32 34M52 29L57 34', '#7f86a8', 3),
} as const;

/**
 * Taken from the keys of `worn`, so a new entry there is a new costume, and a misspelt one fails
 * the type check.
 */
export type Costume = keyof typeof worn;

/**
 * Everything is moved down by 20, because some costumes reach above the canvas: the candle's flame
 * starts at -16 and lands at 4. The body ends at 95, thus at 115 of 118. The costume is painted
 * last, over face and body.
 */
export const duck = (costume: Costume, size = 66): Picture =>
  drawing(
    100,
    118,
    moved(
      0,
      20,
      shape('M14 66Q8 92 40 95H66Q96 92 95 54Q94 48 88 52Q78 62 66 56Q30 48 14 66Z', yellow) +
        shape('M20 82Q30 95 44 95H66Q92 92 95 60Q84 84 58 84Q34 86 20 82Z', '#f2b02c') +
        dot(44, 34, 26, yellow) +
        shape('M46 66Q66 58 80 66Q74 82 56 80Q46 76 46 66Z', '#ffe27a') +
        shape('M20 34Q2 34 4 42Q8 52 24 46Z', '#ff8a2c') +
        line('M8 42Q16 44 22 40', darker('#ff8a2c', 0.2), 3) +
        dot(36, 30, 5, '#3a2418') +
        dot(34.5, 28, 1.8, '#ffffff') +
        worn[costume],
    ),
  ).sized(size);

/** How wide the attic is, with what shows when somebody pulls too far. */
const SPAN = 2880;

/** A part of the attic as wide as the screen, by where its middle is. */
export function attic(x: number): Picture {
  // The height of the roof's edge at a place in the attic, counted downwards: 330 at the peak in
  // the middle, 646.8 at either end.
  const ridge = (from: number) => 330 + Math.abs(from - SPAN / 2) * 0.22;
  // Four lines parallel to the roof in one path. The highest passes the peak at 330 - 270 = 60,
  // still inside the picture.
  const boards = each([60, 130, 200, 270], (up) => `M0 ${ridge(0) - up}L${SPAN / 2} ${ridge(SPAN / 2) - up}L${SPAN} ${ridge(SPAN) - up}`);
  // Just the tail of a path: it needs `M0 0H` and the span before it, and then closes the ceiling
  // along the roof's edge.
  const slope = `L${SPAN} ${ridge(SPAN)}L${SPAN / 2} ${ridge(SPAN / 2)}L0 ${ridge(0)}Z`;
  // 36 stripes, one every 80, fill the span of 2880 exactly, so the count has to change with
  // `SPAN`.
  const stripes = each(36, (i) => box(i * 80, 0, 40, GROUND, 0, '#fff0b8'));
  // The whole attic is drawn for each part and only shifted: the point at `SPAN / 2 + x` lands in
  // the middle of the picture, so neighbouring parts fit together. The ceiling is painted over the
  // stripes, and the beams over its edge. The short floor joints start at 0, 46, 104 or 172 and
  // are 46, 58, 68 or 78 long, so each ends on the next long line; change both lists together with
  // those lines. The skirting comes last and hides where wall and floor meet.
  return scenery(
    moved(
      PLACE.width / 2 - SPAN / 2 - x,
      0,
      box(0, 0, SPAN, GROUND, 0, '#ffe699') +
        stripes +
        shape(`M0 0H${SPAN}${slope}`, '#b5e0f5') +
        line(boards, '#9ccfe8', 4) +
        each(rows(90, SPAN, 170), (at) => line(`M${at} ${ridge(at)}V0`, '#fff8e8', 22)) +
        line(`M0 ${ridge(0)}L${SPAN / 2} ${ridge(SPAN / 2)}L${SPAN} ${ridge(SPAN)}`, '#fff8e8', 26) +
        line(`M0 ${ridge(0) + 15}L${SPAN / 2} ${ridge(SPAN / 2) + 15}L${SPAN} ${ridge(SPAN) + 15}`, '#e8cf94', 5) +
        box(0, GROUND, SPAN, PLACE.height, 0, '#e0ad74') +
        line(
          each([46, 104, 172, 250, 340], (down) => `M0 ${GROUND + down}H${SPAN}`),
          '#cf9a60',
          4,
        ) +
        line(
          each(34, (i) => `M${i * 86 + (i % 5) * 17} ${GROUND + ([0, 46, 104, 172][i % 4] as number)}v${[46, 58, 68, 78][i % 4]}`),
          '#cf9a60',
          4,
        ) +
        box(0, GROUND - 24, SPAN, 24, 0, '#ffffff') +
        box(0, GROUND - 3, SPAN, 8, 0, '#c08c55'),
    ),
  );
}

/** Hangs from its rod before the whole window. */
export const sunCurtain = (): Picture =>
  drawing(
    250,
    270,
    each(10, (i) => box(i * 25, 0, 26, 258 + (i % 2) * 8, 5, i % 2 ? '#6fb8e8' : '#86c8f2')) +
      each(
        [
          [44, 56],
          [150, 40],
          [204, 120],
          [92, 130],
          [40, 200],
          [160, 210],
        ],
        ([x, y]) => oval(x, y, 24, 10, '#ffffff') + oval(x + 6, y - 8, 13, 10, '#ffffff'),
      ),
  );

/**
 * The knobs are painted after the bar and cover its ends; with radius 11 they just fit the canvas.
 */
export const rod = (): Picture => drawing(290, 24, box(8, 6, 274, 12, 6, woodDark) + dot(12, 12, 11, wood) + dot(278, 12, 11, wood));

/**
 * `i % 3` is 0 for the first and the last candle, which makes the outer two stand 8 higher, as the
 * outer arms end at 104 and the inner at 112. Each flame is 22 high and ends on top of its candle,
 * at 76 or 84.
 */
export const chandelier = (): Picture =>
  drawing(
    250,
    190,
    line('M125 0V96', '#c98a2a', 7) +
      line('M125 150Q30 160 28 104M125 150Q220 160 222 104M125 150Q78 150 78 112M125 150Q172 150 172 112', '#e0a52a', 8) +
      each(
        [28, 78, 172, 222],
        (x, i) =>
          box(x - 7, i % 3 ? 84 : 76, 14, 30, 3, '#fff6e0') +
          shape(`M${x} ${i % 3 ? 62 : 54}q12 14 0 22q-12 -8 0 -22Z`, '#ffb02c') +
          oval(x, i % 3 ? 114 : 106, 16, 5, '#ffc83d'),
      ) +
      dot(125, 152, 15, '#ffc83d') +
      shape('M118 164H132L125 184Z', '#9fe0ff'),
  );

/**
 * Has the colour and width of the chandelier's own stem, so the two can pass for one.
 */
export const cord = (): Picture => drawing(16, 120, line('M8 6V120', '#c98a2a', 7) + oval(8, 8, 8, 6, '#c98a2a'));

/** The sofa's owner. */
export const portrait = (): Picture => frame(cat.with({ hat: 'crown', hatColour: '#ffc83d' }).bust('smug'), 130, 130, '#e8505b');

/**
 * The solid half. Its water has the same outline as in `bowlGlass`.
 */
export const bowl = (): Picture =>
  drawing(190, 160, oval(95, 86, 90, 70, '#d5f1ff', 'opacity=".8"') + shape('M9 68Q95 84 181 68Q186 140 130 154H60Q4 140 9 68Z', '#6fc6f0'));
/**
 * The same water at opacity .35, which tints whatever is placed behind it, so that it seems to be
 * under water.
 */
export const bowlGlass = (): Picture =>
  drawing(
    190,
    160,
    shape('M9 68Q95 84 181 68Q186 140 130 154H60Q4 140 9 68Z', '#6fc6f0', 'opacity=".35"') +
      line('M48 150L54 112M58 150L68 120M134 150L128 116', '#3f9a6b', 6) +
      oval(95, 20, 56, 9, 'none', 'stroke="#ffffff" stroke-width="6"') +
      line('M28 76Q30 48 50 36', '#ffffff', 8),
  );

/** Tonight's news is read by a specialist. */
export const newsroom = (): Picture =>
  drawing(
    220,
    230,
    inset(oldTelevision(), 0, 0) +
      box(28, 70, 116, 114, 22, '#3f6fc0') +
      dot(56, 100, 18, '#6fa0e8') +
      line('M40 100H72M56 84V116', '#3f6fc0', 3) +
      shape('M28 158H144V164Q144 184 122 184H50Q28 184 28 164Z', '#e8505b'),
  );

/**
 * The flames begin at 26, the lower edge of the plate, and the small ones lie inside the large.
 */
export const stove = (): Picture =>
  drawing(
    170,
    60,
    line('M30 24L14 54M140 24L156 54', '#6b7488', 9) +
      each([58, 85, 112], (x) => shape(`M${x} 26q14 18 0 30q-14 -12 0 -30Z`, '#ff8a2c') + shape(`M${x} 38q7 9 0 16q-7 -7 0 -16Z`, '#ffe27a')) +
      box(14, 14, 142, 12, 6, '#8b93a7'),
  );

/**
 * Pot and lid derive their shades from this one colour, so a change here recolours all three
 * pictures.
 */
const pan = '#e8505b';
/**
 * The water is smaller than the opening and 3 lower, which leaves a dark rim around it.
 */
export const potBack = (): Picture => drawing(190, 130, oval(95, 30, 74, 15, shaded(pan, 0.5)) + oval(95, 33, 66, 11, '#bfe9fb'));
/**
 * The front edge runs from 21 to 169 and dips to 45, just like the lower half of the oval in
 * `potBack`, so the halves meet without a gap. The handles come first, so that the pot covers
 * their ends.
 */
export const potFront = (): Picture =>
  drawing(
    190,
    130,
    line('M24 56Q0 54 4 74Q8 88 26 84M166 56Q190 54 186 74Q182 88 164 84', shaded(pan, 0.25), 10) +
      shape('M21 30Q95 60 169 30V104Q168 126 142 126H48Q22 126 21 104Z', pan) +
      line('M40 60V100', lighter(pan, 0.45), 9) +
      line('M21 30Q95 60 169 30', lighter(pan, 0.35), 6),
  );
/**
 * At 176 it is wider than the opening of 148, with 14 to spare on either side. The dome is painted
 * over the foot of the knob.
 */
export const lid = (): Picture =>
  drawing(
    176,
    70,
    dot(88, 12, 11, '#3a2a30') +
      shape('M6 54Q12 22 88 20Q164 22 170 54Z', lighter(pan, 0.16)) +
      box(0, 50, 176, 14, 7, shaded(pan, 0.12)) +
      line('M34 42Q52 32 78 30', '#ffc0b8', 6),
  );

/**
 * The shadow is painted first and reaches 190, the bottom of the canvas. The sole then covers the
 * lower end of the leg.
 */
export const boot = (): Picture =>
  drawing(
    170,
    190,
    oval(84, 184, 80, 6, palette.shade, 'opacity=".16"') +
      shape('M66 8Q104 20 144 8L140 104Q142 132 146 178H24Q2 176 4 150Q8 126 44 120Q68 112 70 88Z', '#3f9ad8') +
      shape('M4 164H147L148 182H16Q4 180 4 164Z', '#2a5f90') +
      box(60, 22, 88, 16, 8, '#ffd23e') +
      line('M28 142Q44 132 60 132', '#9fd8f5', 8) +
      dot(116, 76, 12, '#ffffff') +
      dot(92, 104, 8, '#ffffff') +
      dot(124, 126, 9, '#ffffff'),
  );

/** The plant's leaves, behind the duck in the pot or in front of it. */
const leaves = (turns: readonly number[], length: number, fill: string) =>
  each(
    turns,
    (turn) =>
      `<g transform="rotate(${turn} 90 170)">${oval(90, 170 - length, 19, length, fill)}${line(`M90 ${170 - length * 1.7}V166`, lighter(fill, 0.3), 4)}</g>`,
  );
/**
 * The leaves turn about the point 90, 170, and `length` is half a leaf's height: with 72 an
 * upright one would reach up to 26.
 */
export const plantBack = (): Picture => drawing(180, 280, leaves([-58, 58, -20, 20], 72, palette.leafDark));
/**
 * Uses the same turning point as `plantBack`. The rim of the pot spans 156 to 186 and is painted
 * after the leaves, so it hides where they start.
 */
export const plantFront = (): Picture =>
  drawing(
    180,
    280,
    leaves([-74, 74, -42, 42], 46, palette.leaf) +
      shape('M34 170H146L132 272H48Z', '#5f9fe0') +
      box(24, 156, 132, 30, 10, '#86bdf2') +
      line('M52 222H128', '#ffffff', 8, 'stroke-dasharray="2 16"'),
  );

/** Set for ten, down to the lower edge of any phone. */
export const banquet = (): Picture =>
  drawing(
    720,
    480,
    box(0, 6, 720, 474, 0, '#fffaf0') +
      box(0, 0, 720, 12, 0, '#e8dcc0') +
      each(19, (i) => box(i * 40 - 10, 116, 20, 364, 0, sky)) +
      each(9, (i) => shape(`M${i * 80} 114h80q0 34 -40 34t-40 -34Z`, i % 2 ? '#ffd86b' : '#ffffff')),
  );

/**
 * The grey oval 2 below the white one gives the plate its thickness.
 */
export const dish = (): Picture =>
  drawing(68, 26, oval(34, 14, 33, 11, '#cfd9e6') + oval(34, 12, 33, 11, '#ffffff') + oval(34, 12, 22, 6, '#e3ecf5'));

/**
 * The dark board reaches 6 below the light one and looks like its edge. The green field is left
 * empty.
 */
export const menu = (): Picture =>
  drawing(190, 92, box(0, 4, 190, 88, 12, woodDark) + box(0, 0, 190, 86, 12, wood) + box(10, 10, 170, 66, 6, '#2f5f4f'));
