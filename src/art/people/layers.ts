/*
 * Draws what is worn over other clothes, as strings of SVG on the figure's grid with its middle at
 * x 130: skirts and trousers from the waist down, and open coats above. Each table maps a name to
 * a function of the colour, built from a few shared cuts to which a style adds its trimmings.
 * Bottoms come back as one string, while a coat comes back as its front and, where it has them, a
 * description of its sleeves.
 */
import { box, dot, each, line, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';
import { type Legs, type Sleeves, type Stance, trousersOf } from './body';

export type Bottom = keyof typeof bottoms;
export type Coat = keyof typeof coats;

/**
 * The waist is fixed from 96 to 164, so any width above 68 flares. A hem at 320 with a width of
 * 100 runs from 80 to 180, and its middle sags 7 lower, to 327.
 */
const waist = (colour: string, hem: number, width: number) => {
  const [left, right] = [130 - width / 2, 130 + width / 2];
  return shape(
    `M96 268Q130 276 164 268Q${right - 6} ${(270 + hem) / 2} ${right} ${hem}Q130 ${hem + 14} ${left} ${hem}Q${left + 6} ${(270 + hem) / 2} 96 268Z`,
    colour,
  );
};
/**
 * Covers the upper edge of the garment, so it has to come after the cloth. The flat ends stop at
 * 97 and 163; round ones would stick out by half the thickness, 4 on each side.
 */
const band = (colour: string) => line('M97 270Q130 278 163 270', colour, 8, 'style="stroke-linecap:butt"');
/**
 * Starts and ends 2 inside the given width, so that the stroke does not stand out beyond the
 * skirt.
 */
const hem = (colour: string, y: number, width: number, thick = 5) =>
  line(`M${132 - width / 2} ${y - 3}Q130 ${y + 10} ${128 + width / 2} ${y - 3}`, colour, thick);
/**
 * The trousers follow the stance, while the piece around the hips is fixed. It is painted over
 * them to join both legs to the waist, with a notch at 308 between them.
 */
const legs = (stance: Stance, colour: string) => {
  const worn: Legs = { length: 1, colour, shoes: null };
  return trousersOf(stance, worn) + shape('M95 268Q130 276 165 268L170 300L162 332H134L130 308L126 332H98L90 300Z', colour);
};

/** Skirts and trousers over whatever is worn above, with the waist in sight. */
const bottoms = {
  pleated: (c: string) =>
    waist(c, 320, 100) +
    line('M104 276L92 318M117 278L111 323M130 279V325M143 278L149 323M156 276L168 318', shaded(c, 0.2), 3) +
    hem(lighter(c, 0.6), 314, 98, 3) +
    band(shaded(c, 0.16)),
  // Each further row sits 13 higher, is lighter by 0.2 and covers part of the one before. Dots
  // rise towards the sides, by 7.2 at x 70, so the rows are bowed. The bodice of the skirt goes on
  // last, over their upper edges.
  tutu: (c: string) =>
    each(3, (i) =>
      each([70, 88, 106, 124, 142, 160, 178, 190], (x) => dot(x, 314 - i * 13 - Math.abs(x - 130) * 0.12, 12, lighter(c, 0.2 + i * 0.2))),
    ) +
    waist(lighter(c, 0.35), 288, 84) +
    band(c),
  /** Tight, for offices. */
  pencil: (c: string) =>
    shape('M96 268Q130 276 164 268Q176 294 168 324Q130 334 92 324Q84 294 96 268Z', c) +
    line('M130 304V329', shaded(c, 0.25), 3) +
    band(shaded(c, 0.2)),
  /** Every step glitters. */
  sequins: (c: string) =>
    waist(c, 322, 84) +
    each([284, 295, 306, 317], (y, row) =>
      each([-32, -16, 0, 16, 32], (x, i) => dot(130 + x + (row % 2) * 7 - 3, y + 2, 3.6, (i + row) % 3 ? lighter(c, 0.45) : '#fff6c8')),
    ) +
    band(lighter(c, 0.3)),
  /** Of leather, with a chain. */
  leather: (c: string) =>
    waist(c, 312, 84) +
    line('M150 280V312', '#b4bccb', 2.5) +
    band(darker(c, 0.3)) +
    box(124, 268, 12, 10, 2.5, '#d6dbe6') +
    line('M104 276Q114 296 126 279', '#d6dbe6', 2.6, 'stroke-dasharray="3 4"'),
  // The only bottom that uses the stance, as its legs have to match those of the figure; the
  // others have one shape for all.
  jeans: (c: string, stance: Stance) =>
    legs(stance, c) +
    line('M130 282V304', shaded(c, 0.25), 3) +
    line('M100 282Q106 294 116 282M144 282Q154 294 160 282', lighter(c, 0.4), 2.4) +
    band(shaded(c, 0.2)) +
    dot(130, 275, 3, '#ffd23e'),
  /** For the beach, with flowers. */
  beach: (c: string) =>
    shape('M95 268Q130 276 165 268L174 322H135L130 304L125 322H86Z', c) +
    each(
      [
        [104, 286],
        [124, 296],
        [146, 284],
        [160, 300],
        [100, 308],
        [150, 312],
      ],
      ([x, y]) => dot(x, y, 5, '#fff3c4') + dot(x, y, 2, '#ff7f5f'),
    ) +
    band('#ffffff'),
} satisfies Record<string, (colour: string, stance: Stance) => string>;

export const bottomOf = (name: Bottom, colour: string, stance: Stance): string => bottoms[name](colour, stance);

interface Over {
  readonly front: string;
  /**
   * Left out by the stole, which only lies on the shoulders, so a reader has to expect none.
   */
  readonly sleeves?: Sleeves;
}
/** Two open halves, from the shoulders to a hem. */
const openFronts = (c: string, to: number) =>
  shape(
    `M108 207Q87 212 84 238L88 ${to}Q102 ${to + 5} 113 ${to + 4}Q119 250 113 205ZM152 207Q173 212 176 238L172 ${to}Q158 ${to + 5} 147 ${to + 4}Q141 250 147 205Z`,
    c,
  );
/**
 * A little off the coat's own colour, so that an arm stands out against the front. Without a cuff
 * the spread adds nothing, and the key is absent rather than undefined.
 */
const sleeves = (c: string, cuff?: string): Sleeves => ({ length: 1, colour: shaded(c, 0.12), ...(cuff && { cuff }) });

/** Open, so that what lies below still counts. */
const coats = {
  /** Of a school uniform, with a crest. */
  blazer: (c: string): Over => ({
    front:
      openFronts(c, 300) +
      line('M112 206L118 262M148 206L142 262', lighter(c, 0.25), 6) +
      shape('M152 240h13v9q0 7 -6.5 10q-6.5 -3 -6.5 -10Z', '#ffd23e') +
      line('M94 278h14M152 278h14', shaded(c, 0.3), 3.5),
    sleeves: sleeves(c, lighter(c, 0.25)),
  }),
  // The light trim retraces the inner edges of the two halves, so a change to their curve has to
  // be repeated here.
  cardigan: (c: string): Over => ({
    front:
      openFronts(c, 306) +
      line('M113 206Q119 250 113 308M147 206Q141 250 147 308', lighter(c, 0.45), 5) +
      each([236, 260, 284], (y) => dot(150, y, 3, '#ffffff')),
    sleeves: sleeves(c, lighter(c, 0.45)),
  }),
  /** For those who came on a motorbike. */
  biker: (c: string): Over => ({
    front:
      openFronts(c, 292) +
      shape('M109 205L96 226L117 240ZM151 205L164 226L143 240Z', lighter(c, 0.18)) +
      line('M115 246L112 292M145 246L148 292', '#d6dbe6', 2.6, 'stroke-dasharray="4 3"') +
      line('M92 272h16M152 272h16', '#d6dbe6', 2.6),
    sleeves: sleeves(c, '#8b93a7'),
  }),
  /** Fur around the shoulders. */
  stole: (c: string): Over => ({
    front:
      each([-1, 1], (side) =>
        each(
          [
            [12, 206],
            [22, 209],
            [33, 214],
            [41, 224],
            [44, 237],
            [40, 250],
            [32, 260],
            [23, 268],
            [14, 275],
          ],
          ([x, y]) => dot(130 + side * x, y, 13, c),
        ),
      ) +
      each(
        [
          [25, 211],
          [39, 222],
          [42, 239],
          [35, 256],
          [22, 268],
        ],
        ([x, y]) => dot(130 - x, y, 7.5, lighter(c, 0.28)) + dot(130 + x, y, 7.5, lighter(c, 0.28)),
      ) +
      dot(130, 277, 6, '#ffd23e'),
  }),
} satisfies Record<string, (colour: string) => Over>;

export const coatOf = (name: Coat, colour: string): Over => coats[name](colour);

/**
 * In the order of the table. The cast is needed because Object.keys gives plain strings.
 */
export const bottomNames = Object.keys(bottoms) as Bottom[];
export const coatNames = Object.keys(coats) as Coat[];
