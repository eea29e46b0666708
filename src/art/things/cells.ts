import type { Picture } from '../../engine';
import { box, drawing, each, inset } from '../drawing';

/** Somebody behind bars, or nobody yet. */
export const cell = (face?: Picture): Picture =>
  drawing(
    60,
    64,
    box(0, 0, 60, 64, 12, '#5a6478') +
      box(4, 4, 52, 56, 9, face ? '#c3d3e6' : '#8794aa') +
      (face ? inset(face, 3, 6, 54, 54) : '') +
      each([12, 24, 36, 48], (x) => box(x - 2, 2, 4, 60, 2, '#5a6478')),
  );
