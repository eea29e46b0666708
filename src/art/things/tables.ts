/*
 * Draws furniture from the front out of shape strings joined with +. Later shapes cover earlier
 * ones, so the order of joining is the order of stacking: legs and bodies come before the top that
 * rests on them. One colour argument runs through shaded for parts set back and lighter for parts
 * that catch the light. Where a width can be given, it stretches the piece sideways only; heights
 * stay fixed.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

const { wood, woodDark, woodLight } = palette;

/**
 * Right-hand parts are measured back from width, so the legs keep 26 from either end: at 300 the
 * right one runs from 254 to 274.
 */
export const table = (colour: string = woodLight, width = 300): Picture =>
  drawing(
    width,
    170,
    box(26, 30, 20, 136, 7, shaded(colour, 0.24)) +
      box(width - 46, 30, 20, 136, 7, shaded(colour, 0.24)) +
      box(18, 30, width - 36, 26, 6, shaded(colour, 0.14)) +
      box(2, 8, width - 4, 28, 12, colour) +
      box(14, 13, width - 28, 7, 3.5, lighter(colour, 0.35)),
  );

/** With a cloth down to the floor, so that somebody can hide beneath. */
export const coveredTable = (colour = '#ff8f8f', width = 320): Picture => {
  // About one fold for every 46 of width; 320 gives 7, each 44 wide. A width under 23 would round
  // to no fold at all.
  const folds = Math.round(width / 46);
  const step = (width - 12) / folds;
  // Runs from right to left, because the outline has just come down the right side. The last curve
  // ends at x 6, from where Z closes the cloth up to its top left corner. Control points alternate
  // between 182 and 172, which makes the hem wavy.
  const hem = each(folds, (i) => `Q${width - 6 - step * (i + 0.5)} ${i % 2 ? 172 : 182} ${width - 6 - step * (i + 1)} 170`);
  return drawing(
    width,
    184,
    shape(`M18 18H${width - 18}L${width - 6} 170${hem}Z`, colour) +
      each(folds - 1, (i) => line(`M${18 + step * (i + 1)} 54L${10 + step * (i + 1)} 164`, shaded(colour, 0.13), 5)) +
      box(8, 4, width - 16, 34, 16, lighter(colour, 0.3)) +
      line(`M22 50H${width - 22}`, '#fff', 5, 'stroke-dasharray="2 14"'),
  );
};

/**
 * Drawers are 38 high and start 46 apart, leaving gaps of 8; the last ends at 176, inside the side
 * cabinet that reaches 184.
 */
export const desk = (colour: string = wood): Picture =>
  drawing(
    330,
    190,
    box(18, 34, 104, 150, 8, shaded(colour, 0.14)) +
      each([46, 92, 138], (y) => box(28, y, 84, 38, 6, lighter(colour, 0.16)) + box(56, y + 15, 28, 8, 4, woodDark)) +
      box(286, 34, 24, 150, 8, shaded(colour, 0.2)) +
      box(110, 34, 190, 22, 4, shaded(colour, 0.26)) +
      box(2, 8, 326, 30, 12, lighter(colour, 0.1)) +
      box(14, 13, 302, 7, 3.5, lighter(colour, 0.4)),
  );

/** For shops, banks and receptions; things stand on it at 30 from the top. */
export const counter = (colour = '#4fb0a0', width = 420): Picture => {
  // At least one panel, since a width under 65 would round to 0 and the next line would divide by
  // it.
  const panels = Math.max(1, Math.round(width / 130));
  // A width of 420 gives 3 panels with a pitch of about 125; drawing each 8 narrower leaves the
  // gaps.
  const panel = (width - 44) / panels;
  return drawing(
    width,
    190,
    box(12, 34, width - 24, 150, 8, colour) +
      each(panels, (i) => box(24 + i * panel, 56, panel - 8, 104, 10, lighter(colour, 0.2))) +
      box(12, 170, width - 24, 14, 4, shaded(colour, 0.3)) +
      box(2, 10, width - 4, 32, 12, woodLight) +
      box(14, 15, width - 28, 7, 3.5, lighter(woodLight, 0.4)),
  );
};

/** With a mirror and bulbs around it. */
export const dressingTable = (colour = '#ffb3c7'): Picture =>
  drawing(
    300,
    340,
    box(60, 6, 180, 190, 34, lighter(colour, 0.35)) +
      box(80, 26, 140, 164, 22, '#bfe6fa') +
      line('M104 150L176 60M132 164L190 92', '#e9f7ff', 13) +
      each([40, 84, 128, 172], (y) => dot(70, y, 8, '#fff2b0') + dot(230, y, 8, '#fff2b0')) +
      each([104, 150, 196], (x) => dot(x, 16, 8, '#fff2b0')) +
      box(24, 226, 18, 108, 7, shaded(colour, 0.22)) +
      box(258, 226, 18, 108, 7, shaded(colour, 0.22)) +
      box(18, 212, 264, 56, 10, shaded(colour, 0.1)) +
      box(30, 224, 112, 34, 8, lighter(colour, 0.3)) +
      box(158, 224, 112, 34, 8, lighter(colour, 0.3)) +
      dot(86, 241, 6, '#ffc83d') +
      dot(214, 241, 6, '#ffc83d') +
      box(4, 190, 292, 28, 12, colour),
  );
