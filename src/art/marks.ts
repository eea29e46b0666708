/*
 * Draws the signs that show a mood, each as a fresh picture in fixed units that is scaled to
 * `size` at the end. Most go through `sign`, for a filled outline, or `strokes`, for lines; both
 * paint a wider white shape first and the colour over it, so that the white is left as a rim.
 * Details passed as `on` come last and get no rim. Signs that need several colours or another
 * canvas call `drawing` themselves and keep the same order.
 */
import type { Picture } from '../engine';
import { dot, drawing, each, line, moved, oval, shape } from './drawing';
import { darker, palette } from './palette';

// Signs above a head: large, with a white rim, so that a mood reads from afar. Each is 100 by 100 unless another size is asked for.

const rim = 'stroke="#fff" stroke-width="12" stroke-linejoin="round" stroke-linecap="round"';

/** One outline, rimmed and filled, and what lies on it. */
const sign = (size: number, outline: string, fill: string, on = ''): Picture =>
  drawing(100, 100, shape(outline, fill, rim) + shape(outline, fill) + on).sized(size);

/** Strokes, rimmed. */
const strokes = (size: number, d: string, colour: string, width: number, on = ''): Picture =>
  drawing(100, 100, line(d, '#fff', width + 11) + line(d, colour, width) + on).sized(size);

/**
 * The highlight turns around 42, 66, its own middle, so it tilts without leaving its place.
 * Whoever moves the oval has to move the centre of the rotation too.
 */
export const sweatMark = (size = 100): Picture =>
  sign(
    size,
    'M54 12Q84 52 78 70Q70 92 48 88Q24 82 26 60Q28 42 54 12Z',
    '#5cbcff',
    oval(42, 66, 7, 12, '#fff', 'opacity=".8" transform="rotate(12 42 66)"'),
  );

/** The veins of somebody angry. */
export const angerMark = (size = 100): Picture =>
  strokes(size, 'M38 16Q40 38 16 40M62 16Q60 38 84 40M38 84Q40 62 16 60M62 84Q60 62 84 60', '#f0392f', 11);

export const heartMark = (size = 100): Picture =>
  sign(
    size,
    'M50 86Q10 56 12 34Q14 14 32 14Q44 14 50 26Q56 14 68 14Q86 14 88 34Q90 56 50 86Z',
    palette.heart,
    oval(30, 31, 9, 6, '#fff', 'opacity=".75" transform="rotate(-35 30 31)"'),
  );

/**
 * The outline is the same text as in `heartMark`, so a new heart shape has to be put into both.
 * The crack is a white line laid over the fill.
 */
export const brokenHeartMark = (size = 100): Picture =>
  sign(
    size,
    'M50 86Q10 56 12 34Q14 14 32 14Q44 14 50 26Q56 14 68 14Q86 14 88 34Q90 56 50 86Z',
    '#8a7bd0',
    line('M52 22L42 42L58 54L46 84', '#fff', 7),
  );

/** Stars around a head that was hit; to be turned or rocked. */
export const dizzyMark = (size = 140): Picture => {
  // Ten corners around the middle, all in parts of `r`. `paint-order="stroke"` puts the white
  // stroke beneath the fill, so one path does what `sign` needs two for.
  const star = (x: number, y: number, r: number, fill: string) =>
    shape(
      `M${x} ${y - r}L${x + r * 0.3} ${y - r * 0.35}L${x + r} ${y - r * 0.3}L${x + r * 0.45} ${y + r * 0.2}L${x + r * 0.6} ${y + r * 0.9}L${x} ${y + r * 0.5}L${x - r * 0.6} ${y + r * 0.9}L${x - r * 0.45} ${y + r * 0.2}L${x - r} ${y - r * 0.3}L${x - r * 0.3} ${y - r * 0.35}Z`,
      fill,
      'stroke="#fff" stroke-width="4" stroke-linejoin="round" paint-order="stroke"',
    );
  // The canvas is 140 by 60, and the stars just fit: the one at 74, 42 with a radius of 17 reaches
  // down to 57.3, and its rim to about 59.3. The ring is painted first, so the stars cover it.
  return drawing(
    140,
    60,
    `<ellipse cx="70" cy="32" rx="54" ry="15" fill="none" stroke="#fff" stroke-width="8"/><ellipse cx="70" cy="32" rx="54" ry="15" fill="none" stroke="#ffc83d" stroke-width="4"/>${star(22, 24, 17, '#ffc83d')}${star(74, 42, 17, '#ffe05c')}${star(118, 24, 17, '#ffc83d')}`,
  ).sized(size);
};

/** A light that goes on. */
export const ideaMark = (size = 100): Picture =>
  drawing(
    100,
    100,
    line('M50 4V10M12 20L18 26M88 20L82 26M4 52H11M96 52H89', '#fff', 13) +
      shape('M50 18Q76 20 76 46Q76 58 64 68V82Q64 92 50 92Q36 92 36 82V68Q24 58 24 46Q24 20 50 18Z', '#ffd23e', rim) +
      line('M50 4V10M12 20L18 26M88 20L82 26M4 52H11M96 52H89', '#ffb020', 6) +
      shape('M50 18Q76 20 76 46Q76 58 64 68H36Q24 58 24 46Q24 20 50 18Z', '#ffd23e') +
      shape('M36 68H64V82Q64 92 50 92Q36 92 36 82Z', '#8b93a7') +
      line('M38 76H62', '#b9c0cf', 5) +
      line('M42 66L40 46L50 54L60 46L58 66', '#f08a1c', 4.5) +
      oval(38, 36, 5, 8, '#fff', 'opacity=".8" transform="rotate(30 38 36)"'),
  ).sized(size);

/**
 * The last piece, from 86 to 86.1, is a line of almost no length: the round ends that `line` gives
 * it turn it into a dot as wide as the stroke. `exclamationMark` and `silenceMark` make their dots
 * in the same way.
 */
export const questionMark = (size = 100): Picture =>
  strokes(size, 'M30 32Q32 14 52 14Q74 16 72 36Q70 48 56 54Q50 58 50 66M50 86V86.1', '#3f8ef0', 15);

/**
 * The white reaches (17 + 11) / 2 = 14 beyond the path, so the rims of bar and dot meet: 60 + 14
 * is more than 86 - 14. The red reaches 8.5, which leaves a white gap from 68.5 to 77.5.
 */
export const exclamationMark = (size = 100): Picture => strokes(size, 'M52 14L50 60M49 86V86.1', '#f0392f', 17);

/**
 * Three letters that shrink as they rise, 24, 20 and 16 wide. They share one path, so all the
 * white lies beneath all the blue.
 */
export const sleepMark = (size = 100): Picture => strokes(size, 'M14 62H38L14 90H38M46 34H66L46 58H66M72 12H88L72 30H88', '#5b7bd6', 8);

export const tearsMark = (size = 100): Picture =>
  drawing(
    100,
    100,
    each(
      [
        [24, 40, -30],
        [50, 26, 0],
        [76, 40, 30],
      ],
      ([x, y, turn]) => {
        // Drawn around 0, 0, so that each drop turns about its own middle before it is moved to
        // its place.
        const drop = 'M0 -22Q20 4 14 16Q8 26 -4 24Q-18 20 -14 6Q-12 -4 0 -22Z';
        // The last argument of `moved` goes into the `transform` itself, after the translation, so
        // it takes a transform such as `rotate(-30)` and not an attribute. The outer drops lean
        // outwards, the middle one stands upright.
        return moved(x, y, shape(drop, '#5cbcff', rim) + shape(drop, '#5cbcff') + oval(-5, 9, 3, 6, '#fff', 'opacity=".8"'), `rotate(${turn})`);
      },
    ),
  ).sized(size);

/** Somebody sings or hums. */
export const musicMark = (size = 100, colour = '#8e5fe0'): Picture =>
  strokes(
    size,
    'M34 76V24L78 14V64',
    colour,
    9,
    oval(25, 77, 14, 11, colour, 'transform="rotate(-18 25 77)"') +
      oval(69, 66, 14, 11, colour, 'transform="rotate(-18 69 66)"') +
      line('M34 36L78 26', colour, 9),
  );

export const sparkleMark = (size = 100): Picture => {
  // A star with four points. The control points lie close to the middle, at 0.14 of `r`, which
  // pulls the sides inwards; a larger factor makes it plumper.
  const spark = (x: number, y: number, r: number) =>
    `M${x} ${y - r}Q${x + r * 0.14} ${y - r * 0.14} ${x + r} ${y}Q${x + r * 0.14} ${y + r * 0.14} ${x} ${y + r}Q${x - r * 0.14} ${y + r * 0.14} ${x - r} ${y}Q${x - r * 0.14} ${y - r * 0.14} ${x} ${y - r}Z`;
  // Each spark is a closed path, so two can be joined into the one outline that `sign` takes, with
  // both rims beneath both fills.
  return sign(size, spark(42, 56, 36) + spark(80, 22, 18), '#ffd23e');
};

/** A cloud over somebody who has given up. */
export const gloomMark = (size = 120): Picture =>
  drawing(
    120,
    90,
    each([14, 8], (grow, i) => {
      // The first pass, `i` 0, paints the cloud in white and larger, the second in grey over it.
      // For the circle at 38, 38 the radii are 30 and 24, which leaves a rim of 6. The larger
      // number has to come first, or the white would cover the grey.
      const fill = i ? '#5a5f86' : '#fff';
      return (
        dot(38, 38, 16 + grow, fill) +
        dot(64, 30, 20 + grow, fill) +
        dot(88, 40, 14 + grow, fill) +
        `<rect x="${24 - grow / 2}" y="${34}" width="${76 + grow}" height="${14 + grow}" rx="${11}" fill="${fill}"/>`
      );
    }) + line('M36 68L32 82M60 68L56 82M84 68L80 82', '#5cbcff', 6),
  ).sized(size);

/**
 * The yellow inner flame is passed as `on`, so it lies on the red without a white rim of its own.
 */
export const rageMark = (size = 100): Picture =>
  sign(
    size,
    'M50 8Q56 28 70 32Q72 22 70 16Q92 40 86 64Q78 92 50 92Q20 92 14 64Q10 44 28 26Q28 38 36 42Q38 22 50 8Z',
    '#ff5a2c',
    shape('M50 44Q54 56 64 60Q72 90 50 90Q28 90 34 64Q40 66 42 60Q42 50 50 44Z', '#ffd23e'),
  );

/** Nothing to say. */
export const silenceMark = (size = 100): Picture => strokes(size, 'M20 54V54.1M50 54V54.1M80 54V54.1', darker('#6b7390', 0.1), 17);

/** Smell or heat that rises. */
export const stinkMark = (size = 100, colour = '#8fae3c'): Picture =>
  strokes(size, 'M24 86Q12 70 24 54T24 20M50 86Q38 70 50 54T50 20M76 86Q64 70 76 54T76 20', colour, 9);

/** Lines of joy or fright around something. */
export const burstMark = (size = 100, colour = '#ffb020'): Picture => strokes(size, 'M50 30V10M28 38L14 22M72 38L86 22M18 60H4M82 60H96', colour, 8);
