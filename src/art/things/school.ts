/*
 * Draws the furniture and belongings of a school as SVG pictures, painted from back to front. The
 * two boards take a width and a height and measure from their edges, so a larger board gets more
 * writing space while its frame stays as thick. On the blackboard the chalks sit at fractions of
 * the width, and below about 343 the yellow one begins to cover the white; on the whiteboard the
 * pens are counted from the middle and keep their distance. The other things are drawn at one
 * size, and only the homework is scaled afterwards, through `sized`.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, line, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/**
 * These colour the frames and stands, and two of them are also defaults: `woodLight` for the
 * pupil's desk and `wood` for the lectern. Those parameters are declared as `string`, so a caller
 * may pass some other colour, however narrow the type of the palette's own entry is.
 */
const { wood, woodDark, woodLight } = palette;

/** Green and empty; what is written on it is the level's own label. */
export const blackboard = (width = 460, height = 220): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height - 10, 12, wood) +
      box(12, 12, width - 24, height - 34, 4, '#2f7a5f') +
      line(`M30 ${height - 46}Q${width * 0.4} ${height - 60} ${width * 0.6} ${height - 44}`, '#3f8c70', 12) +
      box(10, height - 20, width - 20, 16, 6, woodLight) +
      box(width * 0.3, height - 26, 24, 9, 3, '#fff') +
      box(width * 0.37, height - 26, 20, 9, 3, '#ffd36e') +
      box(width * 0.7, height - 32, 50, 15, 4, '#5f8fd0'),
  );

/** The modern kind. */
export const whiteboard = (width = 420, height = 210): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height - 8, 12, '#aab6c6') +
      box(10, 10, width - 20, height - 30, 5, '#ffffff') +
      line(`M30 40L70 20M30 70L110 28`, '#eef4fa', 10) +
      box(width / 2 - 70, height - 18, 140, 14, 5, '#8b99ad') +
      box(width / 2 - 50, height - 25, 34, 8, 4, '#e8505b') +
      box(width / 2 - 8, height - 25, 34, 8, 4, '#3f7fd0'),
  );

/** A pupil's desk from the front; who sits behind it is drawn before it. */
export const schoolDesk = (colour: string = woodLight): Picture =>
  drawing(
    190,
    140,
    line('M26 46V132M164 46V132M26 104H164', '#6f8fb0', 11) +
      box(16, 28, 158, 44, 6, shaded(colour, 0.16)) +
      box(4, 8, 182, 26, 10, colour) +
      box(14, 13, 162, 6, 3, lighter(colour, 0.4)),
  );

/** Where the teacher stands. */
export const lectern = (colour: string = wood): Picture =>
  drawing(
    220,
    230,
    shape('M26 50H194L182 226H38Z', colour) +
      shape('M50 76H170L164 200H56Z', lighter(colour, 0.16)) +
      shape('M110 108L118 126L138 128L123 141L128 160L110 150L92 160L97 141L82 128L102 126Z', '#ffd23e') +
      shape('M8 30L30 12H190L212 30V54H8Z', lighter(colour, 0.26)) +
      box(8, 40, 204, 16, 5, woodDark),
  );

/**
 * Foot, stem and golden arc come before the ball, which has radius 48 around (58, 68) and so
 * reaches from y 20 to 116. The arc starts at 8 and ends at 128, 12 clear of the ball at both
 * ends, and its lower end is where the stem begins. Land and highlight are plain paths that
 * nothing clips to the ball, so they must stay inside its circle and move along with it.
 */
export const globe = (): Picture =>
  drawing(
    120,
    160,
    box(26, 144, 68, 12, 6, woodDark) +
      line('M60 128V146', woodDark, 9) +
      line('M60 8Q118 14 112 72Q104 124 60 128', '#e0a84f', 8) +
      dot(58, 68, 48, '#5fb8f0') +
      shape('M30 44Q48 24 66 34Q72 48 56 56Q58 72 44 76Q24 66 30 44ZM70 70Q92 62 98 82Q90 106 74 108Q64 92 70 70Z', palette.leaf) +
      line('M28 52Q34 36 46 32', '#cdeaff', 6),
  );

/** Where the flag goes up. */
export const flagPole = (colour = '#f2a63b'): Picture =>
  drawing(
    200,
    420,
    box(30, 396, 80, 20, 6, '#c9c3b8') +
      box(66, 12, 9, 388, 4, '#b4bccb') +
      dot(70, 10, 10, '#ffc83d') +
      shape('M76 26Q112 14 140 30T194 28V104Q168 118 140 106T76 104Z', colour) +
      line('M90 44Q116 36 138 48', lighter(colour, 0.3), 6),
  );

/** An exercise sheet with marks; tired pupils have many. */
export const homework = (size = 90): Picture =>
  drawing(
    100,
    120,
    box(8, 6, 86, 110, 8, '#d8cbb6') +
      box(4, 4, 86, 108, 8, '#ffffff') +
      line('M18 26H58M18 42H76M18 56H76M18 70H66M18 84H74', '#9fc0e0', 5) +
      line('M62 18L70 28L84 10', palette.wrong, 6) +
      line('M22 98H50', '#f0a0a0', 5),
  ).sized(size);

/** For the youngest pupils. */
export const schoolbag = (colour = '#ff7a6b'): Picture =>
  drawing(
    140,
    160,
    line('M46 26Q46 4 70 4Q94 4 94 26', shaded(colour, 0.3), 9) +
      box(4, 70, 28, 70, 12, shaded(colour, 0.2)) +
      box(108, 70, 28, 70, 12, shaded(colour, 0.2)) +
      box(14, 18, 112, 136, 30, colour) +
      shape('M14 50Q14 18 46 18H94Q126 18 126 50V76Q70 96 14 76Z', lighter(colour, 0.2)) +
      box(32, 98, 76, 44, 10, shaded(colour, 0.12)) +
      box(62, 74, 16, 24, 5, '#ffd36e'),
  );
