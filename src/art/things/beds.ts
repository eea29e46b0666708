/*
 * Draws beds from the side and from the foot, and a loose pillow and blanket. Shades for folds,
 * highlights and frame parts are worked out from the colours given, so one argument recolours a
 * whole piece. Both beds and the loose pillow share one pillow shape, which comes as a string to
 * be joined with others, not as a finished picture. In both beds the cover is painted after the
 * pillows, and its folds after the cover.
 */
import type { Picture } from '../../engine';
import { box, drawing, each, line, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/** The mattress lies at 130 from the top; the head end is on the left. */
export const bed = (colour = '#7f9fe8', frame: string = palette.wood): Picture =>
  drawing(
    460,
    250,
    box(4, 16, 40, 224, 16, frame) +
      box(412, 96, 40, 144, 16, frame) +
      box(30, 170, 396, 40, 8, shaded(frame, 0.2)) +
      box(38, 128, 382, 56, 16, '#ffffff') +
      box(38, 156, 382, 28, 8, '#e4e9f4') +
      pillowAt(48, 94) +
      shape('M176 122Q300 104 416 122V188Q300 200 176 188Q160 154 176 122Z', colour) +
      shape('M176 122Q190 118 206 116Q196 152 206 192Q190 191 176 188Q160 154 176 122Z', lighter(colour, 0.5)) +
      line('M260 130Q254 156 260 184M336 128Q330 156 336 186', shaded(colour, 0.12), 5) +
      box(10, 26, 28, 10, 5, lighter(frame, 0.3)),
  );

/**
 * The curves pull the outline only halfway to their control points, so the pillow reaches from x +
 * 2 to x + 106 and from y + 1 to y + 46. At 48, 94 in the side view its lower edge is at 140, 12
 * below the mattress top at 128, so it seems to sink in. The crease is shaded from the fill and so
 * suits any colour.
 */
const pillowAt = (x: number, y: number, fill = '#ffffff') =>
  shape(
    `M${x + 10} ${y + 6}Q${x + 54} ${y - 4} ${x + 98} ${y + 6}Q${x + 114} ${y + 24} ${x + 98} ${y + 42}Q${x + 54} ${y + 50} ${x + 10} ${y + 42}Q${x - 6} ${y + 24} ${x + 10} ${y + 6}Z`,
    fill,
  ) + line(`M${x + 14} ${y + 34}Q${x + 54} ${y + 42} ${x + 94} ${y + 34}`, shaded(fill, 0.12), 5);

/**
 * The offset of 6 keeps the shape inside the 120 by 60 picture: it covers 8 to 112 across and 7 to
 * 52 down.
 */
export const pillow = (colour = '#ffffff'): Picture => drawing(120, 60, pillowAt(6, 6, colour));

/** To be laid over somebody in a bed. */
export const blanket = (colour = '#7f9fe8', width = 260, height = 130): Picture =>
  drawing(
    width,
    height,
    shape(
      `M14 20Q${width / 2} 0 ${width - 10} 20Q${width} ${height / 2} ${width - 10} ${height - 10}Q${width / 2} ${height} 14 ${height - 10}Q-6 ${height / 2} 14 20Z`,
      colour,
    ) +
      shape(`M14 20Q30 14 50 12Q36 ${height / 2} 50 ${height - 6}Q30 ${height - 7} 14 ${height - 10}Q-6 ${height / 2} 14 20Z`, lighter(colour, 0.5)) +
      each([0.4, 0.6, 0.8], (part) =>
        line(`M${width * part} 16Q${width * part - 10} ${height / 2} ${width * part} ${height - 12}`, shaded(colour, 0.12), 5),
      ),
  );

/** Seen from the foot: for whoever lies or sits in it with the face to the player. */
export const bedFront = (colour = '#ff9fb2', frame: string = palette.wood): Picture =>
  drawing(
    380,
    330,
    shape('M14 300V70Q14 20 70 20H310Q366 20 366 70V300Z', frame) +
      shape('M36 160V84Q36 44 80 44H300Q344 44 344 84V160Z', lighter(frame, 0.2)) +
      `<g transform="translate(48 92)">${pillowAt(0, 0)}</g><g transform="translate(220 92)">${pillowAt(0, 0)}</g>` +
      shape('M24 166Q190 128 356 166L364 290Q190 316 16 290Z', colour) +
      shape('M24 166Q190 128 356 166L358 196Q190 160 22 196Z', lighter(colour, 0.5)) +
      line('M110 190L98 296M190 182V300M270 190L282 296', shaded(colour, 0.12), 6) +
      box(8, 284, 364, 34, 12, shaded(frame, 0.2)) +
      box(20, 310, 26, 18, 5, shaded(frame, 0.4)) +
      box(334, 310, 26, 18, 5, shaded(frame, 0.4)),
  );
