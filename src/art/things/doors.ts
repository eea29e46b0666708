/*
 * Draws doors and other ways in or out, along with prison bars and stairs, as SVG strings joined
 * from back to front. Most of the work lies in what an opening shows: the inside is painted first
 * and the leaves or wings go over it, narrowed or slanted. The lift is the one with steps in
 * between, since its opening is a fraction and not a yes or no. Bars and stairs compute their
 * parts from a count and an index.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, mirrored, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/** For rooms; open, it shows the dark behind, where somebody can stand at 100 from the left. */
export const door = (open = false, colour: string = palette.wood): Picture => {
  // Frame and filling for both states; the filling is the plain door leaf when shut and the dark
  // room when open.
  const jamb = box(4, 4, 192, 366, 12, lighter(colour, 0.42)) + box(20, 20, 160, 350, 6, open ? '#4a3648' : colour);
  // The open leaf needs 70 more on the right, so the two pictures differ in width. The frame keeps
  // its coordinates, which is why the middle of the opening stays at 100 from the left in both.
  return open
    ? drawing(
        270,
        370,
        jamb +
          shape('M176 20L256 44V370L176 366Z', colour) +
          shape('M190 52L242 66V180L190 176ZM190 200L242 204V336L190 334Z', lighter(colour, 0.16)) +
          dot(240, 196, 8, '#ffc83d'),
      )
    : drawing(
        200,
        370,
        jamb +
          box(38, 44, 124, 124, 8, lighter(colour, 0.16)) +
          box(38, 190, 124, 150, 8, lighter(colour, 0.16)) +
          dot(160, 200, 10, '#ffc83d') +
          dot(157, 197, 4, '#fff3c4'),
      );
};

/** Of a flat: steel, with a peephole and a lock that means it. */
export const frontDoor = (colour = '#9a3f3a'): Picture =>
  drawing(
    220,
    380,
    box(4, 4, 212, 376, 12, '#7a8296') +
      box(18, 18, 184, 362, 6, colour) +
      box(36, 38, 148, 92, 8, lighter(colour, 0.14)) +
      box(36, 230, 148, 126, 8, lighter(colour, 0.14)) +
      line('M56 60V110M92 60V110M128 60V110M164 60V110', lighter(colour, 0.34), 6) +
      dot(110, 156, 12, '#d9dee6') +
      dot(110, 156, 6, '#2f3440') +
      box(160, 172, 22, 62, 8, '#ffc83d') +
      line('M170 190H146', '#ffe08a', 9) +
      dot(171, 218, 5, '#6b4a1c'),
  );

/** `open` is how far they have moved apart, from 0 to 1; the cabin is lit. */
export const liftDoors = (open = 0, colour = '#b9c3d0'): Picture => {
  // How far each wing has drawn back. A wing is 84 wide when shut, so a strip of 2 is still there
  // when fully open.
  const way = 82 * open;
  // The wing keeps its outer side at x and loses width at the inner one: half open, way is 41, and
  // it covers 36 to 79. edge is where the dark strip along that inner side begins, 4 before its
  // end; it is left out from 0.9 on, when little of the wing remains.
  const wing = (x: number, edge: number) =>
    shape(`M${x} 50H${x + 84 - way}V366H${x}Z`, colour) + (open < 0.9 ? box(edge, 50, 4, 316, 0, shaded(colour, 0.25)) : '');
  // The lit cabin is joined before the wings, so they uncover it as they part. The second wing is
  // the first one mirrored in a width of 240, around x 120, which is where the two meet when shut.
  return drawing(
    240,
    370,
    box(4, 4, 232, 366, 12, '#7a8296') +
      box(90, 14, 60, 24, 6, '#2f3440') +
      shape('M112 32L120 20L128 32Z', '#ffb938') +
      box(36, 50, 168, 316, 0, '#fff1cf') +
      box(36, 250, 168, 10, 0, '#d9b98a') +
      shape('M36 366L66 336H174L204 366Z', '#c9a27a') +
      wing(36, 116 - way) +
      mirrored(240, wing(36, 116 - way)) +
      box(212, 190, 16, 44, 6, '#dfe5ec') +
      dot(220, 202, 4, '#ffb938') +
      dot(220, 220, 4, '#8b93a7'),
  );
};

/** Of a public toilet, with a sign for one or the other; `null` has none. */
export const cubicle = (sign: 'man' | 'woman' | null = null, open = false, colour = '#7fc8c0'): Picture => {
  const figure =
    sign === 'man'
      ? dot(100, 92, 11, '#fff') + shape('M86 108H114V140H108V166H92V140H86Z', '#fff')
      : sign === 'woman'
        ? dot(100, 92, 11, '#fff') + shape('M92 108H108L118 144H108V166H92V144H82Z', '#fff')
        : '';
  // Empty without a sign. It is used in the shut branch alone, so an open cubicle shows no sign
  // whatever was passed.
  const plate = sign ? box(70, 70, 60, 106, 12, sign === 'man' ? '#3f7fd0' : '#ef5f8f') + figure : '';
  // Open and shut share one size here, because the open leaf is drawn as a narrow strip inside the
  // frame, from 20 to 44, and not beside it.
  return drawing(
    200,
    330,
    box(2, 4, 196, 322, 8, shaded(colour, 0.2)) +
      (open
        ? box(20, 20, 160, 306, 4, '#eef6f8') +
          line('M20 90H180M20 160H180M73 20V250M127 20V250', '#d3e3e8', 3) +
          box(70, 170, 60, 56, 10, '#ffffff') +
          shape('M62 222H138Q140 262 118 270V300H82V270Q60 262 62 222Z', '#ffffff') +
          box(58, 214, 84, 16, 8, '#d9e6ec') +
          shape('M20 20L44 34V312L20 326Z', colour)
        : box(20, 20, 160, 290, 6, colour) +
          box(32, 32, 136, 266, 6, lighter(colour, 0.12)) +
          plate +
          dot(156, 200, 9, '#f3f6fa') +
          box(148, 216, 16, 8, 3, '#5fbf6f')),
  );
};

/** In front of whoever sits in a cell. */
export const prisonBars = (width = 300, height = 320): Picture => {
  // About one bar for each 44 of width: 300 gives 7. The spacing divides by bars - 1, so there
  // must be at least two, which takes a width of 66 or more.
  const bars = Math.round(width / 44);
  return drawing(
    width,
    height,
    each(bars, (i) => {
      // Spreads the bars evenly from 16 to width - 16; 7 bars on a width of 300 stand about 44.7
      // apart.
      const x = 16 + ((width - 32) / (bars - 1)) * i;
      // A thin light stroke, 3 to the left on the broad one, makes the bar look round. Both end
      // inside the 20 high rails, which are joined afterwards and hide the ends.
      return line(`M${x} 10V${height - 10}`, '#6b7488', 13) + line(`M${x - 3} 16V${height - 16}`, '#99a2b5', 4);
    }) +
      box(0, 0, width, 20, 6, '#565f73') +
      box(0, height - 20, width, 20, 6, '#565f73') +
      box(0, height * 0.5 - 8, width, 16, 4, '#565f73'),
  );
};

/** Stairs that go up to the right. */
export const stairs = (steps = 5, colour = '#d9a978'): Picture =>
  drawing(
    steps * 56,
    steps * 40,
    each(steps, (i) => {
      // Steps climb with the index: of 5, the first has its top at 160 and the last at 0.
      const top = (steps - 1 - i) * 40;
      // Each block is 57 wide on a step of 56, which closes the seam to the next. The tread juts
      // out 5 to the left, except on the first step, where it would leave the picture. Each block
      // is also a little darker than the one before.
      return (
        box(i * 56, top + 10, 57, steps * 40 - top - 10, 0, shaded(colour, 0.08 + i * 0.02)) +
        box(i * 56 - (i ? 5 : 0), top, 61, 14, 4, lighter(colour, 0.2))
      );
    }),
  );
