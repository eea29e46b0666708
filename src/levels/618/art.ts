/*
 * Draws the level's own pictures as SVG text. Helpers such as box, dot and line return strings
 * that are joined with plus, and what is joined later lies on top. Coordinates start at the upper
 * left corner with y pointing down, within the width and height given to drawing. Some things come
 * in parts, such as the banana and its arm or the rug and its front, so that the scene can move
 * them separately or put something between them.
 */
import { box, dot, drawing, each, line, moved, oval, shape } from '../../art/drawing';
import { lighter, palette, shaded } from '../../art/palette';
import type { Picture } from '../../engine';

const { woodDark, woodLight } = palette;
const dark = '#3a1c2a';

/**
 * The outfits without glasses add the eyes themselves; the shades cover that spot. These strings
 * are built as the module loads, so dark must stay above them, while eyes may stand below because
 * function declarations are hoisted.
 */
const worn = {
  shades: box(20, 42, 19, 13, 5, dark) + box(42, 40, 17, 13, 5, dark) + line('M36 46L44 45', dark, 4) + line('M24 46L30 46', '#ffffff', 2.5),
  headband: line('M20 36Q38 28 56 30', '#ff4f8f', 8) + eyes(),
  afro: dot(40, 16, 17, dark) + dot(26, 22, 11, dark) + dot(54, 20, 11, dark) + eyes(),
  bow: shape('M36 72L22 64V80ZM36 72L50 64V80Z', '#ff4f8f') + dot(36, 72, 5, '#ffb3d0') + eyes(),
};

/**
 * Each pupil sits 1 to the right of and 1 below the centre of its white, and at radius 3.6 it
 * stays well inside the 6.5.
 */
function eyes(): string {
  return each([31, 49], (x) => dot(x, 48, 6.5, '#ffffff') + dot(x + 1, 49, 3.6, dark));
}

/**
 * Taken from the keys of worn, so a new entry there is at once a valid outfit.
 */
export type Outfit = keyof typeof worn;

/** A banana on its feet; its arms are apart, so that it can wave them. */
export const banana = (outfit: Outfit): Picture =>
  drawing(
    80,
    120,
    line('M30 96L26 114M46 98L50 114', '#c98a1c', 6) +
      line('M28 115H18M50 115H60', '#ff4f8f', 9) +
      shape('M36 12Q10 40 16 72Q22 100 52 102Q64 100 60 92Q52 78 58 52Q60 26 50 12Z', '#ffd23e') +
      shape('M36 12Q10 40 16 72Q22 100 52 102Q30 88 26 64Q22 36 42 12Z', '#f5b520') +
      box(36, 2, 14, 14, 4, '#8a6a2a') +
      dot(57, 97, 5, '#8a6a2a') +
      line('M33 60Q42 68 50 59', dark, 4) +
      worn[outfit],
  );

/** Its upper end is the shoulder. */
export const arm = (): Picture => drawing(16, 40, line('M8 6V26', '#f5b520', 6) + dot(8, 32, 7, '#ffffff'));

/** Lit from below, down to the end of the longest phone. */
export const danceFloor = (): Picture => {
  // Eight edges bound seven rows, which grow from 58 to 175 in height to suggest depth. The last
  // edge lies below the drawing's 760, so that row runs off the end.
  const edges = [0, 58, 130, 220, 330, 465, 625, 800];
  const x = (i: number, y: number) => 360 + (i - 3) * (104 + y * 0.2);
  return drawing(
    720,
    760,
    each(edges.slice(1), (bottom, row) => {
      // The slice shifts the index by one, so row 0 has its bottom at 58 and its top at edges[0],
      // which is 0.
      const top = edges[row] as number;
      // Every tile is inset by 4, leaving dark joints of 8. Each row starts three colours further
      // on, so tiles that share an edge differ, while the one a row down and a column to the right
      // repeats the colour.
      return each(6, (i) =>
        shape(
          `M${x(i, top) + 4} ${top + 4}H${x(i + 1, top) - 4}L${x(i + 1, bottom) - 4} ${bottom - 4}H${x(i, bottom) + 4}Z`,
          ['#ff6fb0', '#7f6ff0', '#4fc3e8', '#ffb938'][(i + row * 3) % 4] as string,
          'opacity=".42"',
        ),
      );
    }),
  );
};

/** Falls from its upper end and fades on the way. */
export const beam = (colour: string): Picture =>
  drawing(
    260,
    700,
    `<defs><linearGradient id="beam" x2="0" y2="1"><stop stop-color="${colour}" stop-opacity=".5"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient></defs>${shape('M118 0H142L256 700H4Z', 'url(#beam)')}`,
  );

/** Closed, in two colours. */
export const drape = (): Picture =>
  drawing(
    240,
    256,
    each(10, (i) => box(i * 24, 0, 25, 250 + (i % 2) * 6, 5, i % 2 ? '#e0562f' : '#ff7a45')) +
      line('M4 214H236', '#ffd23e', 8, 'stroke-dasharray="2 18"'),
  );

/** A sheet over something as tall as a loudspeaker. */
export const dustSheet = (): Picture =>
  drawing(
    190,
    290,
    shape('M40 20Q95 -6 150 20Q166 120 186 276Q160 290 140 274Q118 290 96 276Q72 290 52 274Q26 290 4 276Q24 120 40 20Z', '#d9dcf5') +
      line('M62 40Q52 160 44 262M98 30V262M132 40Q142 160 150 262', '#b3b8de', 7) +
      line('M48 30Q95 10 142 30', '#ffffff', 8),
  );

/** A rug that nobody has unrolled yet. */
export const rolledRug = (): Picture =>
  drawing(
    110,
    210,
    box(10, 18, 90, 186, 16, '#c8405a') +
      line('M12 60H98M12 160H98', '#ffd23e', 9) +
      line('M55 82L78 110L55 138L32 110Z', '#ffb59a', 8) +
      oval(55, 22, 45, 14, shaded('#c8405a', 0.3)) +
      line('M28 22Q40 12 58 16Q78 18 76 24Q66 30 50 26', '#ff8fa0', 4),
  );
/** Hides what sticks in it. */
export const rolledRugFront = (): Picture =>
  drawing(
    110,
    190,
    box(10, 0, 90, 184, 16, '#c8405a') + line('M12 40H98M12 140H98', '#ffd23e', 9) + line('M55 62L78 90L55 118L32 90Z', '#ffb59a', 8),
  );

/**
 * One slipper drawn twice; the second lies 56 to the right and 20 lower, in front of the first.
 */
export const slippers = (): Picture => {
  const one =
    box(4, 58, 122, 18, 9, '#3f2a80') +
    shape('M44 62Q40 16 84 14Q122 18 124 62Z', '#8e6ff0') +
    oval(84, 22, 30, 11, lighter('#8e6ff0', 0.5)) +
    each([66, 84, 102], (x) => dot(x, 18, 9, '#ffffff'));
  return drawing(190, 100, one + moved(56, 20, one));
};

/**
 * The legs begin at 32 and the top reaches down to 38, so it must be drawn after them to hide
 * their ends.
 */
export const barTable = (): Picture =>
  drawing(
    230,
    130,
    box(24, 32, 14, 92, 6, woodDark) +
      box(192, 32, 14, 92, 6, woodDark) +
      box(2, 14, 226, 24, 12, woodLight) +
      box(14, 18, 202, 6, 3, lighter(woodLight, 0.4)),
  );

/**
 * The record rises above the box's upper edge at 26, as if seen slightly from above. The arm ends
 * at x 92, within the record's rim at 112.
 */
export const recordPlayer = (): Picture =>
  drawing(
    150,
    70,
    box(4, 26, 142, 40, 8, '#ff9f45') +
      oval(62, 28, 50, 13, '#2b2633') +
      oval(62, 28, 16, 5, '#ff4f8f') +
      line('M126 18L104 26L92 28', '#dfe6f0', 5) +
      dot(126, 50, 6, '#fff3b0'),
  );
