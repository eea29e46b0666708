/*
 * Builds container pictures as strings of SVG shapes, joined with + and handed to drawing together
 * with a width and a height. SVG paints in document order, so the order of the joined pieces
 * decides what covers what, and moving a term changes the picture. Nothing is kept between calls:
 * each picture follows from its arguments alone. Where a colour can be passed in, lighter and
 * shaded derive the highlights and shadows from it, so one argument recolours the whole body.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, moved, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/** Of cardboard; what comes out of it is drawn before it. */
export const carton = (open = false, colour = '#d9a468'): Picture =>
  drawing(
    190,
    170,
    (open
      ? shape('M20 64L4 34L64 26L78 56ZM170 64L186 34L126 26L112 56Z', lighter(colour, 0.2)) + shape('M18 62H172V80H18Z', shaded(colour, 0.5))
      : shape('M16 62L36 38H154L174 62Z', lighter(colour, 0.24))) +
      box(16, 62, 158, 102, 6, colour) +
      box(84, open ? 62 : 38, 24, open ? 30 : 56, 2, lighter(colour, 0.5), 'opacity=".8"') +
      line('M34 138V118M34 118L26 126M34 118L42 126M54 138V118M54 118L46 126M54 118L62 126', shaded(colour, 0.3), 4),
  );

/** Of boards, for fruit and secrets. */
export const crate = (colour = '#c98a4f'): Picture =>
  drawing(
    190,
    150,
    box(8, 10, 174, 134, 6, shaded(colour, 0.35)) +
      each([12, 56, 100], (y) => box(4, y, 182, 36, 5, colour) + line(`M24 ${y + 14}H110M70 ${y + 24}H164`, shaded(colour, 0.16), 3)) +
      box(12, 6, 22, 140, 4, lighter(colour, 0.16)) +
      box(156, 6, 22, 140, 4, lighter(colour, 0.16)),
  );

export const giftBox = (colour = '#ff6f7f', ribbon = '#ffd23e'): Picture => {
  // Kept apart so that it can be joined last and lie over the box. It spans y 40 to 72 while the
  // box starts at 70, and those two units of overlap close the seam.
  const lid =
    box(6, 40, 148, 32, 7, lighter(colour, 0.14)) +
    box(68, 40, 24, 32, 0, ribbon) +
    shape('M80 40Q38 44 40 20Q48 2 80 36Q112 2 120 20Q122 44 80 40Z', ribbon) +
    dot(80, 36, 9, shaded(ribbon, 0.2));
  // Moves box and lid down by 30 together, so the bottom edge at 164 lands at 194, just inside the
  // height of 200, and the bow gets room above.
  return drawing(160, 200, moved(0, 30, box(14, 70, 132, 94, 7, colour) + box(68, 70, 24, 94, 0, ribbon) + lid));
};

/** For luggage; open, it shows what one took along. */
export const suitcase = (open = false, colour = '#4f9dde'): Picture =>
  open
    ? drawing(
        230,
        190,
        box(10, 6, 210, 86, 14, colour) +
          box(22, 18, 186, 66, 8, '#fff1dc') +
          box(4, 92, 222, 84, 14, shaded(colour, 0.14)) +
          box(16, 84, 198, 30, 6, shaded('#fff1dc', 0.2)) +
          box(30, 66, 60, 40, 8, '#ff8f9f') +
          box(82, 72, 66, 34, 8, '#ffd36e') +
          box(140, 64, 60, 42, 8, '#8fd08a') +
          box(4, 104, 222, 72, 14, colour) +
          box(92, 128, 46, 14, 7, '#2f4a6b'),
      )
    : drawing(
        170,
        230,
        line('M56 44V12H114V44', '#8b99ad', 9) +
          box(8, 42, 154, 170, 22, colour) +
          line('M44 62V192M85 62V192M126 62V192', lighter(colour, 0.22), 9) +
          box(8, 120, 154, 14, 0, shaded(colour, 0.2)) +
          dot(36, 218, 10, '#2f3440') +
          dot(134, 218, 10, '#2f3440'),
      );

/**
 * The handle comes first because its ends run down to y 66, behind the body that starts at 60. The
 * flap's curve is lowest at y 102 in the middle, so the clasp, from 88 to 110, sits across its
 * edge.
 */
export const handbag = (colour = '#e8505b'): Picture =>
  drawing(
    150,
    150,
    line('M40 66Q40 12 75 12Q110 12 110 66', shaded(colour, 0.25), 10) +
      shape('M18 60H132L144 134Q144 146 132 146H18Q6 146 6 134Z', colour) +
      shape('M18 60H132L136 84Q75 120 14 84Z', lighter(colour, 0.2)) +
      box(64, 88, 22, 22, 6, '#ffd23e'),
  );

/** With a door; whoever lives in it is drawn before it. */
export const birdcage = (): Picture => {
  // The x of each inner bar, 24 apart and mirrored around the centre at 94. Each bar starts at the
  // top of the dome and bends 8 outwards: the one at 34 has its control point at 26, the one at
  // 106 at 114.
  const bars = [34, 58, 82, 106, 130, 154];
  // The base follows the bars because they end at y 216, four units below its upper edge at 212,
  // which hides their ends.
  return drawing(
    190,
    260,
    line('M94 8V26', '#c98a2a', 7) +
      dot(94, 10, 9, '#ffc83d') +
      line(
        `M20 110Q20 28 94 28Q168 28 168 110${each(bars, (x) => `M94 28Q${x < 94 ? x - 8 : x + 8} 50 ${x} 110V216`)}M20 110V216M168 110V216`,
        '#e0a52a',
        5,
      ) +
      line('M20 110H168', '#e0a52a', 7) +
      line('M58 174H130', palette.woodDark, 8) +
      box(10, 212, 168, 30, 10, '#ffc83d') +
      box(10, 232, 168, 16, 8, '#e0a52a'),
  );
};

/** Of wood, with iron hoops. */
export const barrel = (): Picture =>
  drawing(
    150,
    190,
    shape('M24 12H126Q152 95 126 178H24Q-2 95 24 12Z', palette.wood) +
      line('M50 14Q36 95 50 176M75 14V176M100 14Q114 95 100 176', shaded(palette.wood, 0.2), 5) +
      line('M16 46Q75 56 134 46M16 144Q75 154 134 144', '#7a8296', 12) +
      oval(75, 14, 51, 11, palette.woodLight),
  );

/** For water, soup or a shower from above a door. */
export const bucket = (full = true, colour = '#5fa8e0'): Picture =>
  drawing(
    130,
    130,
    line('M12 34Q65 -28 118 34', '#8b99ad', 6) +
      shape('M10 34H120L104 120Q102 127 94 127H36Q28 127 26 120Z', colour) +
      line('M32 54L42 112', lighter(colour, 0.4), 9) +
      oval(65, 34, 55, 13, shaded(colour, 0.25)) +
      (full ? oval(65, 36, 47, 9, '#bfe9ff') : ''),
  );
