/*
 * Draws things to sit on, as SVG pictures seen from the front. Pieces are painted roughly from the
 * back forwards, so cushions, front edges and armrests hide the ends of what they rest on. One
 * base colour usually serves the whole seat: `lighter` for surfaces that catch the light, `shaded`
 * or `darker` for fronts and undersides. Only the bench has a width to choose; its right leg is
 * placed from that edge, at `width - 44`, to mirror the left one.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, oval, shape } from '../drawing';
import { darker, lighter, palette, shaded } from '../palette';

const { wood, woodDark, woodLight } = palette;
/**
 * A foot that tapers from 16 wide at its top, `y`, to 10 at the bottom, centred on `x`. Sofa and
 * armchair paint theirs first and let the seat front cover the upper 8: the sofa's start at 190,
 * and its front ends at 198.
 */
const leg = (x: number, y: number, height: number, colour: string = woodDark) =>
  shape(`M${x - 8} ${y}H${x + 8}L${x + 5} ${y + height}H${x - 5}Z`, colour);

/** For three. */
export const sofa = (colour = '#4f8fe0'): Picture =>
  drawing(
    400,
    220,
    leg(50, 190, 28) +
      leg(350, 190, 28) +
      box(34, 10, 332, 150, 36, colour) +
      line('M200 26V130', shaded(colour, 0.16), 5) +
      box(40, 112, 164, 60, 20, lighter(colour, 0.22)) +
      box(196, 112, 164, 60, 20, lighter(colour, 0.22)) +
      box(30, 150, 340, 48, 16, shaded(colour, 0.14)) +
      box(4, 74, 60, 126, 28, shaded(colour, 0.06)) +
      box(336, 74, 60, 126, 28, shaded(colour, 0.06)) +
      line('M22 92Q34 82 46 92M354 92Q366 82 378 92', lighter(colour, 0.3), 6),
  );

/**
 * Everything mirrors around x 115, half the width, so a change on one side needs its twin on the
 * other: the arms at 6 and 172, both 52 wide, leave 6 free at either edge. The seat front starts
 * at 162 and covers the lower 14 of the cushion, which makes the cushion look sunk in.
 */
export const armchair = (colour = '#ff9f5a'): Picture =>
  drawing(
    230,
    230,
    leg(50, 200, 28) +
      leg(180, 200, 28) +
      box(36, 8, 158, 170, 52, colour) +
      dot(86, 62, 5, shaded(colour, 0.22)) +
      dot(144, 62, 5, shaded(colour, 0.22)) +
      dot(115, 92, 5, shaded(colour, 0.22)) +
      box(44, 122, 142, 54, 22, lighter(colour, 0.24)) +
      box(30, 162, 170, 46, 18, shaded(colour, 0.14)) +
      box(6, 92, 52, 116, 26, shaded(colour, 0.06)) +
      box(172, 92, 52, 116, 26, shaded(colour, 0.06)),
  );

/**
 * The two long posts are backrest and hind legs in one, painted first and darkest. They end at 218
 * while the front legs reach 226, which sets them further back. The seat widens towards the viewer
 * for the same reason, from 98 to 118.
 */
export const chair = (colour: string = woodLight): Picture =>
  drawing(
    130,
    230,
    box(18, 6, 14, 212, 6, shaded(colour, 0.22)) +
      box(98, 6, 14, 212, 6, shaded(colour, 0.22)) +
      box(14, 10, 102, 30, 12, colour) +
      box(14, 58, 102, 22, 10, colour) +
      shape('M16 118H114L124 142H6Z', lighter(colour, 0.14)) +
      box(4, 138, 122, 18, 8, colour) +
      box(10, 150, 15, 76, 6, shaded(colour, 0.12)) +
      box(105, 150, 15, 76, 6, shaded(colour, 0.12)),
  );

/**
 * The colour goes to the back, its padding and the seat; metal and wheels keep their own. The
 * column is painted first, and the seat, ending at 180, hides its top at 176.
 */
export const officeChair = (colour = '#4a5468'): Picture =>
  drawing(
    170,
    250,
    line('M85 176V212M85 212L34 232M85 212L136 232M85 212V236', '#7a8296', 11) +
      dot(32, 238, 9, '#2f3440') +
      dot(138, 238, 9, '#2f3440') +
      dot(85, 240, 9, '#2f3440') +
      box(32, 6, 106, 122, 34, colour) +
      box(46, 22, 78, 88, 24, lighter(colour, 0.14)) +
      box(20, 142, 130, 38, 18, shaded(colour, 0.16)) +
      line('M16 112V148M154 112V148', '#7a8296', 9) +
      box(4, 100, 26, 14, 7, '#2f3440') +
      box(140, 100, 26, 14, 7, '#2f3440'),
  );

/**
 * The thickness of the seat is only the same oval twice, the darker one 9 lower. It also covers
 * the tops of the legs, which start at 40.
 */
export const stool = (colour = '#ff6f6f'): Picture =>
  drawing(
    120,
    130,
    line('M30 40L18 120M90 40L102 120M26 84H94', woodDark, 11) +
      oval(60, 34, 54, 17, darker(colour, 0.25)) +
      oval(60, 25, 54, 17, colour) +
      oval(48, 21, 24, 6, lighter(colour, 0.4)),
  );

/** For two or three, without a back. */
export const bench = (colour: string = wood, width = 300): Picture =>
  drawing(
    width,
    110,
    box(24, 30, 20, 76, 6, shaded(colour, 0.24)) +
      box(width - 44, 30, 20, 76, 6, shaded(colour, 0.24)) +
      box(30, 62, width - 60, 12, 5, shaded(colour, 0.24)) +
      box(2, 22, width - 4, 20, 8, shaded(colour, 0.1)) +
      box(2, 10, width - 4, 22, 9, lighter(colour, 0.14)),
  );

/** Stands in parks. */
export const parkBench = (colour = '#c98a4f'): Picture =>
  drawing(
    330,
    190,
    line('M40 20V178M290 20V178', '#5a6072', 14) +
      each([10, 44, 78], (y) => box(10, y, 310, 24, 9, y === 44 ? lighter(colour, 0.08) : colour)) +
      box(2, 112, 326, 18, 8, lighter(colour, 0.2)) +
      box(2, 126, 326, 14, 6, shaded(colour, 0.16)) +
      line('M22 178H58M272 178H308', '#5a6072', 12),
  );

/** For kings and winners. */
export const throne = (colour = '#d8353a'): Picture =>
  drawing(
    240,
    340,
    shape('M30 330V60L60 30L90 44L120 6L150 44L180 30L210 60V330Z', '#ffc83d') +
      shape('M54 300V84Q120 36 186 84V300Z', colour) +
      each(
        [
          [90, 100],
          [150, 100],
          [120, 130],
          [90, 160],
          [150, 160],
        ],
        ([x, y]) => dot(x, y, 6, '#ffe08a'),
      ) +
      dot(120, 36, 12, '#4fc3f7') +
      box(40, 212, 160, 42, 18, lighter(colour, 0.16)) +
      box(34, 244, 172, 40, 8, '#e0a52a') +
      box(8, 176, 44, 24, 12, '#ffd96b') +
      box(188, 176, 44, 24, 12, '#ffd96b') +
      box(18, 192, 24, 140, 8, '#e0a52a') +
      box(198, 192, 24, 140, 8, '#e0a52a'),
  );
