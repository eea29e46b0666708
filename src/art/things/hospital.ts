/*
 * Draws hospital equipment as SVG strings with fixed coordinates; the functions take no arguments,
 * so each gives the same picture every time. Things that stand on or hang from something share its
 * coordinates, so moving one part means moving its partners too.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, line, shape } from '../drawing';

/**
 * The darker box is the fluid: it fills the bag from y 62 down to the same lower edge at 96, where
 * the tube starts.
 */
export const drip = (): Picture =>
  drawing(
    110,
    340,
    line('M56 20V316M56 20Q86 8 88 30', '#9aa3b5', 7) +
      line('M56 316L24 328M56 316L90 328M56 316V330', '#7a8296', 8) +
      dot(22, 332, 7, '#3a4050') +
      dot(92, 332, 7, '#3a4050') +
      box(70, 34, 34, 62, 10, '#d5effa') +
      box(70, 62, 34, 34, 10, '#7fcdf0') +
      line('M87 96V130Q87 160 66 200', '#7fcdf0', 4),
  );

/**
 * The upper items end at y 106, the top of the shelf, and the lower ones at 196. The bar at x 100
 * comes after them and splits the front into two doors.
 */
export const medicineCabinet = (): Picture =>
  drawing(
    200,
    220,
    box(4, 4, 192, 212, 14, '#dfe8ef') +
      box(16, 16, 168, 188, 8, '#bfe6fa') +
      box(16, 106, 168, 7, 2, '#8fa8b8') +
      box(30, 60, 24, 46, 6, '#ff9f45') +
      box(34, 50, 16, 12, 3, '#fff') +
      box(64, 70, 40, 36, 4, '#fff') +
      line('M84 78V98M74 88H94', '#2f9a78', 6) +
      box(118, 54, 20, 52, 8, '#5fbf6f') +
      box(146, 66, 26, 40, 6, '#8e6fd8') +
      box(30, 160, 50, 36, 4, '#ffd36e') +
      box(92, 146, 22, 50, 8, '#4f9dde') +
      box(126, 164, 44, 32, 4, '#ff8fb1') +
      line('M100 16V204', '#dfe8ef', 9) +
      box(88, 96, 6, 28, 3, '#8fa8b8') +
      box(106, 96, 6, 28, 3, '#8fa8b8'),
  );

/** Weighs whoever dares to step on it. */
export const scales = (): Picture =>
  drawing(
    180,
    70,
    box(6, 18, 168, 46, 16, '#7fb8d8') +
      box(6, 8, 168, 44, 16, '#dff1fa') +
      shape('M66 30Q90 10 114 30Z', '#ffffff') +
      line('M90 30L98 20', '#e8505b', 4) +
      line('M26 38H60M120 38H154', '#a9cfe3', 6),
  );
