/*
 * Draws small objects as SVG pictures. Each is laid out in its own fixed units and then passed
 * through `sized`, so coordinates and line widths never depend on the size a caller asks for. Some
 * tall, narrow ones, the talisman, the air tank and the fire extinguisher, pass on only a part of
 * it, 0.6 or 0.7, which keeps them in proportion to the others: an air tank of 110 asks for 66.
 * Rings and turned groups are written as raw markup among the helper calls.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, line, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/**
 * A square frame of 100 for the potion and the fan; their shapes must be laid out for that square.
 */
const small = (shapes: string, size: number): Picture => drawing(100, 100, shapes).sized(size);

/**
 * The bar runs from 30 to 90 and goes 4 under each inner weight, so no gap shows. The weights
 * mirror around x 60, but the two highlights do not: both sit 6 from the left edge of their
 * weight, as from one light.
 */
export const dumbbell = (size = 110, colour = '#4a5468'): Picture =>
  drawing(
    120,
    70,
    box(30, 29, 60, 12, 4, '#b4bccb') +
      box(16, 6, 18, 58, 7, colour) +
      box(86, 6, 18, 58, 7, colour) +
      box(2, 16, 14, 38, 6, lighter(colour, 0.2)) +
      box(104, 16, 14, 38, 6, lighter(colour, 0.2)) +
      line('M22 16V32M92 16V32', lighter(colour, 0.4), 5),
  ).sized(size);

/**
 * The white circle lies exactly on the coloured one and is dashed to make stripes. Its length is
 * 2π × 56, about 351.9, and a dash with its gap is 58.6, so six of them fit almost exactly and no
 * odd stripe shows where the circle closes. Another radius needs other dashes.
 */
export const hulaHoop = (size = 130, colour = '#ff7fa8'): Picture =>
  drawing(
    130,
    130,
    `<circle cx="65" cy="65" r="56" fill="none" stroke="${colour}" stroke-width="13"/><circle cx="65" cy="65" r="56" fill="none" stroke="#ffffff" stroke-width="13" stroke-dasharray="22 36.6"/>`,
  ).sized(size);

/** Magic, medicine or poison: only its colour tells. */
export const potion = (colour = '#c58cf0', size = 100): Picture =>
  small(
    shape('M38 24H62V42Q88 54 84 78Q80 94 50 94Q20 94 16 78Q12 54 38 42Z', '#e3f1f8') +
      shape('M18 64Q50 54 82 64Q92 92 50 90Q8 92 18 64Z', colour) +
      dot(38, 76, 5, lighter(colour, 0.5)) +
      dot(58, 70, 4, lighter(colour, 0.5)) +
      dot(64, 80, 3, lighter(colour, 0.5)) +
      box(36, 8, 28, 18, 5, palette.wood) +
      line('M26 62Q26 54 34 50', '#ffffff', 6),
    size,
  );

/** Yellow paper with red strokes, against ghosts. */
export const talisman = (size = 100): Picture =>
  drawing(60, 110, box(4, 4, 52, 102, 3, '#ffd84a') + line('M30 12V98M18 26H42M20 44Q30 36 40 44T20 62M18 76H42', '#d8352c', 5)).sized(size * 0.6);

/** Of peach wood, for the same purpose. */
export const woodenSword = (size = 110): Picture =>
  drawing(
    110,
    110,
    `<g transform="rotate(45 55 55)">${shape('M47 78V12L55 -6L63 12V78Z', '#d99a5f')}${line('M55 8V74', '#b9743f', 4)}${box(34, 76, 42, 10, 5, '#8f5429')}${box(49, 84, 12, 26, 5, '#b9743f')}${line('M55 110Q48 118 54 126', '#e8403f', 5)}</g>`,
  ).sized(size);

/**
 * The disc reaches down to 73 and hides the top of the handle, which begins at 62. The wooden rim
 * is what the smaller circle leaves free, 35 - 30 = 5.
 */
export const roundFan = (size = 100, colour = '#ffd9e0'): Picture =>
  small(
    box(46, 62, 8, 36, 4, palette.woodDark) +
      dot(50, 38, 35, palette.wood) +
      dot(50, 38, 30, colour) +
      line('M34 54Q44 36 60 26', '#7a5a44', 4) +
      dot(62, 24, 7, '#f0708c') +
      dot(46, 36, 6, '#f0708c') +
      dot(54, 46, 5, '#f0708c'),
    size,
  );

/**
 * The white band has the tank's own x and width and no rounding, so it ends flush with the sides.
 * That works only on the straight part, from 46 to 96, because the tank's corners have a radius of
 * 20.
 */
export const airTank = (size = 110): Picture =>
  drawing(
    70,
    120,
    box(12, 26, 46, 90, 20, '#3fa8d8') +
      box(12, 62, 46, 13, 0, '#ffffff') +
      line('M24 40V56', '#bfe6fa', 6) +
      box(28, 10, 14, 18, 4, '#8b99ad') +
      box(18, 4, 34, 10, 5, '#e8505b'),
  ).sized(size * 0.6);

/** A slip with rules; the words are the level's own label. */
export const ruleNote = (size = 110, colour = '#fff3b8'): Picture =>
  drawing(
    110,
    130,
    shape('M6 8H104V102L80 124H6Z', colour) +
      shape('M104 102H80V124Z', shaded(colour, 0.18)) +
      line('M22 34H88M22 52H88M22 70H76M22 88H62', shaded(colour, 0.3), 5) +
      dot(55, 10, 9, '#e8505b') +
      dot(52, 7, 3, '#ffffff'),
  ).sized(size);

/** With a seal. */
export const certificate = (size = 130, colour = '#d8353a'): Picture =>
  drawing(
    140,
    100,
    box(2, 2, 136, 96, 8, colour) +
      box(10, 10, 120, 80, 4, '#fff8e8') +
      line('M36 28H104M26 44H114M26 58H82', '#d9c3a0', 5) +
      dot(104, 70, 14, colour) +
      shape('M104 60L107 67L114 68L109 73L110 80L104 76L98 80L99 73L94 68L101 67Z', '#ffd23e'),
  ).sized(size);

/**
 * The rice is painted before the bowl, whose front hides its lowest edge. Empty, the last oval
 * shows the inside of the bowl; full, its height is 0, and SVG does not draw an ellipse without
 * height, so nothing covers the rice.
 */
export const riceBowl = (size = 110, full = true): Picture =>
  drawing(
    110,
    90,
    (full ? shape('M12 40Q20 6 55 6Q90 6 98 40Z', '#ffffff') + line('M34 26L40 22M54 18L60 20M72 28L78 26M46 32L52 30', '#dfe5ea', 4) : '') +
      shape('M4 38H106Q104 78 72 84H38Q6 78 4 38Z', '#4f8fd0') +
      line('M12 50Q55 60 98 50', '#ffffff', 5) +
      box(36, 80, 38, 8, 4, '#3a6fa8') +
      oval(55, 38, 51, full ? 0 : 9, '#dfeaf5'),
  ).sized(size);

/**
 * The handle begins at 112, inside the pan, which is painted over it. The rim's oval spans 64 ±
 * 58, the same 6 to 122 as the pan's upper edge, so the two have to change together.
 */
export const wok = (size = 140): Picture =>
  drawing(
    160,
    70,
    line('M112 26H154', palette.woodDark, 12) +
      shape('M6 22H122Q116 62 64 64Q12 62 6 22Z', '#3a4050') +
      oval(64, 22, 58, 12, '#5a6276') +
      line('M22 38Q30 52 46 56', '#6b7488', 5),
  ).sized(size);

/** For pickles and secrets, with a cloth over its mouth. */
export const crock = (size = 110, colour = '#a8603c'): Picture =>
  drawing(
    110,
    120,
    shape('M24 36H86Q112 72 92 112Q55 122 18 112Q-2 72 24 36Z', colour) +
      line('M18 66Q16 84 24 100', lighter(colour, 0.35), 7) +
      shape('M22 38Q20 8 55 8Q90 8 88 38Q55 48 22 38Z', '#d8453f') +
      line('M22 36Q55 46 88 36', '#ffd36e', 6),
  ).sized(size);

/**
 * The label is flush with the body in the same way as the tank's band, on the straight part
 * between 46 and 100. The hose ends at y 60, and the nozzle, from 58, is painted over its end.
 */
export const fireExtinguisher = (size = 100): Picture =>
  drawing(
    80,
    120,
    box(16, 30, 44, 86, 16, '#e8403f') +
      line('M26 46V80', '#ff9a8f', 6) +
      box(16, 66, 44, 20, 0, '#ffffff') +
      line('M38 30V16M28 14H58', '#3a4050', 9) +
      line('M52 22Q76 26 70 60', '#3a4050', 7) +
      shape('M62 58H78L76 76H66Z', '#3a4050'),
  ).sized(size * 0.7);

/** To talk through a wall of noise. */
export const megaphone = (size = 110, colour = '#ff7a4a'): Picture =>
  drawing(
    120,
    100,
    shape('M30 36L100 6V88L30 62Z', colour) +
      oval(100, 47, 11, 41, lighter(colour, 0.35)) +
      box(8, 34, 26, 30, 8, '#f4f4f7') +
      shape('M34 62H52L58 92H42Z', '#3a4050') +
      line('M44 40L78 26', lighter(colour, 0.4), 6),
  ).sized(size);

/**
 * The rings are unfilled circles, so the background shows through them. The chain is one dashed
 * line from 56 to 74: with 4 drawn and 9 left out, dashes start at 56 and 69 and make two links.
 * The locks are centred over their rings, at 34 and 96.
 */
export const handcuffs = (size = 110): Picture =>
  drawing(
    130,
    70,
    `<circle cx="34" cy="38" r="25" fill="none" stroke="#9aa3b5" stroke-width="11"/><circle cx="96" cy="38" r="25" fill="none" stroke="#9aa3b5" stroke-width="11"/>` +
      line('M56 28L74 28', '#5a6276', 7, 'stroke-dasharray="4 9"') +
      box(24, 4, 20, 14, 4, '#7a8296') +
      box(86, 4, 20, 14, 4, '#7a8296'),
  ).sized(size);
