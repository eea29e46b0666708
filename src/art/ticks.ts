/*
 * Draws the marks for right and wrong, each a single path painted three times in shrinking widths.
 */
import type { Picture } from '../engine';
import { drawing } from './panels';

const stroke = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * Widest first, or the narrower strokes would be hidden. Widths of 62, 50 and 36 leave 6 of dark
 * edge and 7 of white on either side of the colour.
 */
const brushed = (path: string, colour: string, dark: string, size: number): Picture =>
  drawing(240, 240, stroke(path, dark, 62) + stroke(path, '#fff', 50) + stroke(path, colour, 36)).sized(size);

/** Right. */
export const tick = (size = 240): Picture => brushed('M46 128Q78 150 98 186Q128 100 198 52', '#35c24a', '#1d7a2c', size);

/** Wrong. */
export const cross = (size = 240): Picture => brushed('M58 54Q120 108 184 188M182 52Q118 112 56 186', '#ff5245', '#a3221a', size);
