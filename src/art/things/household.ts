/*
 * Draws small household items as SVG strings. Most go through small, which wraps shapes laid out
 * on a square of 100 and passes the wanted size to sized, so their coordinates never depend on
 * size. The fan, the vase and the robot vacuum are not square, so they call drawing with their own
 * measures and then sized. Items held at an angle are laid out straight and turned as a whole
 * afterwards.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, moved, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

// Small things that the icons lack, each at home in a square of 100.

const small = (shapes: string, size: number): Picture => drawing(100, 100, shapes).sized(size);

/**
 * Laid out upright, with the buttons in four rows of two, and then turned by 24 degrees around the
 * middle of the square. New buttons therefore go by the upright coordinates, inside the group.
 */
export const remoteControl = (size = 100): Picture =>
  small(
    `<g transform="rotate(24 50 50)">${box(32, 4, 36, 92, 13, '#3a4050')}${dot(50, 20, 7, '#ff5f5f')}${each([38, 51, 64, 77], (y) => dot(42, y, 4.5, '#b9c6d6') + dot(58, y, 4.5, '#b9c6d6'))}</g>`,
    size,
  );

/**
 * Handle and spout come before the body, which covers the ends where they join it. The dark foot
 * comes last and straightens the curved bottom edge.
 */
export const kettle = (size = 100, colour = '#5fb0d8'): Picture =>
  small(
    line('M30 30Q50 -4 72 30', '#3a4050', 8) +
      shape('M70 50L90 30L98 38L82 74Z', shaded(colour, 0.15)) +
      shape('M18 86Q14 34 50 32Q86 34 82 86Q50 94 18 86Z', colour) +
      line('M30 74Q28 50 40 44', lighter(colour, 0.45), 7) +
      dot(50, 30, 6, '#3a4050') +
      box(16, 82, 68, 9, 4, shaded(colour, 0.3)),
    size,
  );

/**
 * The grip starts at y 54 and the barrel, joined after it, reaches down to 62, so the joint is
 * hidden. The dark nozzle in turn overlaps the barrel's left end by 4.
 */
export const hairDryer = (size = 100, colour = '#ff7fa8'): Picture =>
  small(
    shape('M44 54H64L58 94Q50 98 42 94Z', shaded(colour, 0.18)) +
      shape('M30 16H66Q94 18 94 39Q94 60 66 62H30Z', colour) +
      box(8, 22, 26, 34, 5, '#3a4050') +
      dot(70, 39, 12, lighter(colour, 0.4)) +
      line('M38 26H58', lighter(colour, 0.5), 6),
    size,
  );

/**
 * The strands fan out from the middle one, because i - 2 runs from -2 to 2: the first goes from x
 * 34 to 22, the third straight down at 50, the last from 66 to 78. The tilt is applied to the
 * whole mop.
 */
export const mop = (size = 100): Picture =>
  small(
    moved(
      4,
      2,
      box(46, 0, 8, 66, 4, palette.woodLight) +
        box(34, 58, 32, 11, 5, '#4f9dde') +
        each([34, 42, 50, 58, 66], (x, i) => line(`M${x} 68Q${x + (i - 2) * 3} 82 ${x + (i - 2) * 6} 94`, i % 2 ? '#dfe8ef' : '#f7fafc', 10)),
      'rotate(16 50 50) scale(.92)',
    ),
    size,
  );

/** Stands on a table or the floor. */
export const electricFan = (size = 130, colour = '#5fc0b0'): Picture =>
  drawing(
    130,
    190,
    box(58, 110, 14, 62, 5, shaded(colour, 0.2)) +
      oval(65, 176, 40, 11, colour) +
      dot(65, 62, 58, shaded(colour, 0.15)) +
      dot(65, 62, 50, '#f2faf8') +
      each([0, 120, 240], (turn) => `<path d="M65 62Q44 34 62 16Q92 24 65 62Z" fill="${colour}" transform="rotate(${turn} 65 62)"/>`) +
      dot(65, 62, 11, shaded(colour, 0.3)) +
      line('M65 12V112M15 62H115', '#ffffff', 2, 'opacity=".7"'),
  ).sized(size);

/**
 * Flowers come first so that their stems, which end at y 84, vanish behind the vase and its rim.
 * Without flowers the picture keeps its 100 by 160, and the vase stays in the same place in it.
 */
export const vase = (size = 100, colour = '#4f8fd0', flowers = true): Picture =>
  drawing(
    100,
    160,
    (flowers
      ? line('M50 84L34 40M50 84V26M50 84L68 42', palette.leafDark, 4) +
        dot(32, 34, 13, '#ff7f9f') +
        dot(32, 34, 5, '#ffd23e') +
        dot(50, 20, 14, '#ffffff') +
        dot(50, 20, 5, '#ffd23e') +
        dot(70, 36, 13, '#c58cf0') +
        dot(70, 36, 5, '#ffd23e')
      : '') +
      shape('M36 74H64L62 86Q88 100 78 134Q74 154 62 156H38Q26 154 22 134Q12 100 38 86Z', colour) +
      line('M30 112Q50 122 70 112M34 128Q50 136 66 128', '#ffffff', 4) +
      box(32, 70, 36, 9, 4, lighter(colour, 0.3)),
  ).sized(size);

/**
 * Seven teeth, 7 wide and 11 apart, leave gaps of 4. They start at y 46, inside the back that ends
 * at 50, and share its colour, so no joint shows.
 */
export const comb = (size = 100, colour = '#e0883c'): Picture =>
  small(
    `<g transform="rotate(-24 50 50)">${shape('M8 34Q50 14 92 34V50H8Z', colour)}${each([12, 23, 34, 45, 56, 67, 78], (x) => box(x, 46, 7, 34, 3, colour))}${line('M18 36Q50 24 82 36', lighter(colour, 0.4), 4)}</g>`,
    size,
  );

/**
 * Two equal ovals, the lighter one 6 higher, give the box its thickness; the puff and its bow are
 * laid over them.
 */
export const powderPuff = (size = 100): Picture =>
  small(
    oval(50, 74, 42, 17, '#e86f94') +
      oval(50, 68, 42, 17, '#ff9fb8') +
      oval(50, 66, 32, 11, '#ffe9d6') +
      dot(50, 42, 25, '#fff1f4') +
      dot(41, 34, 9, '#ffffff') +
      shape('M50 20Q34 4 30 16Q32 28 50 20Q68 28 70 16Q66 4 50 20Z', '#ff6f94'),
    size,
  );

/**
 * The lighter strip on the left reads as a fold, and the white stripes begin at x 42 to stay clear
 * of it.
 */
export const towel = (size = 100, colour = '#8fd0e8'): Picture =>
  small(
    shape('M14 24Q50 14 86 24V84Q50 92 14 84Z', colour) +
      shape('M14 24Q26 20 38 18V88Q24 87 14 84Z', lighter(colour, 0.3)) +
      line('M42 36H82M42 72H82', '#ffffff', 6),
    size,
  );

/**
 * The creases are a shade of the cloth's own colour, so they suit whichever one is passed.
 */
export const rag = (size = 100, colour = '#ffd36e'): Picture =>
  small(
    shape('M10 40Q30 20 48 32Q66 12 90 30Q98 52 84 72Q60 92 40 78Q16 84 10 66Z', colour) +
      line('M28 42Q40 54 34 68M52 36Q58 54 52 70M72 36Q76 50 70 64', shaded(colour, 0.16), 5),
    size,
  );

/** Cleans by itself, and finds what was hidden. */
export const robotVacuum = (size = 110): Picture =>
  drawing(
    110,
    60,
    oval(55, 38, 52, 19, '#3a4050') +
      oval(55, 28, 52, 20, '#f4f8fc') +
      oval(55, 25, 24, 8, '#dfe8ef') +
      dot(55, 24, 5, '#5fd08a') +
      line('M12 36Q55 58 98 36', '#8b99ad', 4),
  ).sized(size);

/**
 * Four rings are stacked from the bottom up, their centres at y 66, 54, 42 and 30, so each lies
 * over the one below. Two browns alternate to keep them apart, and the loose end takes the colour
 * of the lowest ring.
 */
export const rope = (size = 100): Picture =>
  small(
    each(4, (i) => `<ellipse cx="50" cy="${66 - i * 12}" rx="38" ry="15" fill="none" stroke="${i % 2 ? '#d9a860' : '#c08f48'}" stroke-width="11"/>`) +
      line('M86 54Q98 72 88 90', '#c08f48', 10),
    size,
  );

/**
 * The beam is joined first, and the head covers its narrow end, which begins 2 units inside it.
 * Laid out pointing right, the whole is turned by -30 degrees and so points upwards.
 */
export const flashlight = (size = 100): Picture =>
  small(
    `<g transform="rotate(-30 50 50)">${shape('M66 26L98 8V92L66 74Z', '#fff3b0', 'opacity=".7"')}${box(2, 38, 46, 24, 7, '#e8505b')}${shape('M46 36L68 26V74L46 64Z', '#3a4050')}${box(20, 34, 14, 7, 3, '#fff')}</g>`,
    size,
  );
