/*
 * Draws the places of the night and the things that stand in them: the pool, the sharks' hall and
 * the yacht. Backgrounds go through scenery and fill the whole screen, while single things are
 * drawings with a size of their own. Heights in the backgrounds are given as in the scenes,
 * upwards from the middle, and down turns them into distances from the top. Everything is a string
 * of shapes, so the order in which they are joined decides what covers what. VIEW is shared by the
 * window, the sea, the waves and the curtain, which keeps them fitting together.
 */
import { box, dot, drawing, each, inset, line, moved, oval, rows, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { down, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
const NIGHT = '#16276b';

/**
 * One box and one path for all the joints. The upright lines run from top to bottom and the level
 * ones across the full width, both spaced by size and starting at the left and upper edges of the
 * area.
 */
const tiled = (fill: string, top: number, bottom: number, size: number): string => {
  const lines = each(rows(0, width, size), (x) => `M${x} ${top}V${bottom}`) + each(rows(top, bottom, size), (y) => `M0 ${y}H${width}`);
  return box(0, top, width, bottom - top, 0, fill) + line(lines, darker(fill, 0.2), 4);
};

/**
 * Paints a circle that fades to nothing at its rim.
 */
const glow = (x: number, y: number, radius: number, colour: string, strength = 0.5): string => {
  // The id is made from the rounded centre, so two glows in one picture need different centres;
  // with the same one they would share an id and one of them could take the other's colour.
  const id = `g${Math.round(x)}${Math.round(y)}`;
  return `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>${dot(x, y, radius, `url(#${id})`)}`;
};

/**
 * Each ripple uses two of the chances, one for x and one for y. A ripple is 72 long and starts at
 * most 120 before the right edge, so with chances from 0 to 1 it stays inside the picture.
 */
const ripples = (count: number, top: number, bottom: number, colour: string, seed: number): string => {
  const chances = scattered(count * 2, seed);
  return each(count, (i) => {
    const x = (chances[2 * i] as number) * (width - 120);
    const y = top + (chances[2 * i + 1] as number) * (bottom - top);
    return line(`M${x} ${y}q18 -12 36 0t36 0`, colour, 6);
  });
};

// --- the dolphins' pool ----------------------------------------------------------------------------------------------

/** Of somebody who came out of the water, and wore shoes from there on. */
const footprints = each(6, (i) =>
  moved(640 - i * 58, down(-396) + i * 13 + (i % 2) * 30, shape('M0 20L-20 -14L-8 -6L0 -20L8 -6L20 -14Z', '#5f8fe8', 'opacity=".65"'), 'rotate(-70)'),
);

/**
 * Painted from back to front: wall, glow, far edge, water, near edge, floor, and the footprints
 * last. The water reaches from 128 down to -192, and the ripples are kept between 90 and -160 so
 * that none of them lies on an edge.
 */
export const poolside = (): Picture =>
  scenery(
    tiled(NIGHT, 0, down(140), 60) +
      glow(430, down(150), 420, '#27d3f0', 0.45) +
      box(0, down(156), width, 30, 0, '#dff6ff') +
      box(0, down(128), width, 320, 0, '#1597c9') +
      shape(`M0 ${down(128)}H${width}V${down(50)}Q540 ${down(20)} 360 ${down(46)}T0 ${down(30)}Z`, '#1fb4dd') +
      ripples(16, down(90), down(-160), '#7fe3f7', 7) +
      box(0, down(-186), width, 36, 0, '#dff6ff') +
      line(
        each(12, (i) => `M${i * 64 + 10} ${down(-186)}v36`),
        '#9fd0ea',
        4,
      ) +
      tiled('#24439a', down(-222), height, 90) +
      oval(220, down(-440), 130, 20, '#3f6fd0', 'opacity=".6"') +
      footprints,
  );

/**
 * The frame is the same by day and by night, so swapping one for the other changes only what is
 * behind the glass. The four screws are one dot at the top, turned about the centre by 45, 135,
 * 225 and 315 degrees.
 */
export const porthole = (day: boolean): Picture =>
  drawing(
    160,
    160,
    dot(80, 80, 78, '#c98f45') +
      dot(80, 78, 74, '#e8b45f') +
      dot(80, 80, 58, day ? '#8fdcff' : '#0b1238') +
      (day
        ? inset(icon('sun-with-face'), 40, 40, 80) + shape('M124 54q14 18 0 26q-14 -8 0 -26Z', '#4fb8f0')
        : inset(icon('last-quarter-moon-face'), 44, 38, 74) + each([40, 112, 96], (x, i) => dot(x, [104, 110, 44][i] as number, 3.5, '#fff'))) +
      each([0, 90, 180, 270], (turn) => `<circle cx="80" cy="12" r="5" fill="#8a5a24" transform="rotate(${turn + 45} 80 80)"/>`),
  );

/** The digits are the level's own label. */
export const wallClock = (): Picture =>
  drawing(
    480,
    320,
    shape('M180 40Q190 6 250 0Q232 22 250 40Z', '#4f9dde') +
      box(0, 34, 480, 270, 56, '#2f6fb0') +
      box(0, 30, 480, 262, 56, '#4f9dde') +
      box(36, 66, 408, 186, 26, '#0b1238') +
      box(52, 80, 376, 14, 7, '#ffffff', 'opacity=".12"') +
      dot(120, 300, 16, '#2f6fb0') +
      dot(360, 300, 16, '#2f6fb0'),
  );

/**
 * Only pictures and rules are printed here, no words. The strip between the double line and the
 * photograph, and the column to the right of it, stay empty. The last of the three grey lines
 * stops at 180 instead of 266, like the end of a paragraph.
 */
export const newspaper = (): Picture =>
  drawing(
    560,
    760,
    box(8, 10, 552, 750, 6, '#b9ae95') +
      box(0, 0, 552, 748, 6, '#f4edd8') +
      line('M30 96H522M30 104H522', '#3a3340', 4) +
      box(30, 214, 236, 190, 4, '#cfe3ee') +
      inset(icon('broom'), 108, 236, 90) +
      inset(icon('bucket'), 150, 286, 100) +
      oval(148, 386, 90, 10, '#7fb3cc') +
      line(
        each(3, (i) => `M30 ${426 + i * 18}H${i === 2 ? 180 : 266}`),
        '#c2b79d',
        7,
      ) +
      line('M280 214V470M30 494H522', '#8a8072', 3) +
      inset(icon('shark'), 330, 556, 130) +
      inset(icon('house'), 442, 604, 70),
  );

/**
 * A small stand-alone drawing, not the newspaper made smaller: its lines are thicker in
 * proportion, so that they can still be seen at this size.
 */
export const clipping = (): Picture =>
  drawing(
    110,
    130,
    box(6, 8, 98, 118, 3, '#f4edd8') +
      box(16, 34, 40, 40, 2, '#9fc4d8') +
      line('M16 22H94M64 38H94M64 50H94M64 62H94M16 86H94M16 98H94M16 110H70', '#8a8072', 5) +
      dot(55, 8, 8, '#e8505b'),
  );

/** Warns of a wet floor, among other things. */
export const warningSign = (): Picture =>
  drawing(
    140,
    190,
    shape('M34 186L24 190H8L40 10Q44 0 54 0H86Q96 0 100 10L132 190H116L106 186Z', '#d89a1c') +
      shape('M44 12H96L122 172H18Z', '#ffc83d') +
      inset(icon('warning'), 48, 118, 44),
  );

/**
 * Two fish or two shrimps go in first and the bucket over them, so that they stick out of it. The
 * replace takes one ellipse of that exact colour out of the bucket's picture, which would
 * otherwise cover them. If the bucket is drawn with another colour there, nothing matches and
 * nothing is removed, without any error.
 */
export const food = (bucket: Picture, name: 'blue' | 'pink'): Picture =>
  drawing(
    130,
    160,
    inset(name === 'blue' ? icon('fish') : icon('shrimp'), 12, 0, 66) +
      inset(name === 'blue' ? icon('fish') : icon('shrimp'), 56, 8, 62) +
      inset(bucket, 0, 30).replace(/<ellipse[^>]*fill="#bfe9ff"[^>]*\/>/, ''),
  );

// --- the sharks' hall ------------------------------------------------------------------------------------------------

const rock = (x: number, y: number, size: number) =>
  moved(
    x,
    y,
    shape('M-90 0Q-84 -60 -34 -70Q0 -110 44 -76Q90 -60 94 0Z', '#27498f') +
      shape('M-60 -6Q-50 -50 -20 -56', 'none', 'stroke="#3f6fc0" stroke-width="7"'),
    `scale(${size})`,
  );
/**
 * Two stalks from nearly the same root. The first rises by half of tall twice, the second by a
 * third twice, so a weed of 190 is 190 high with a neighbour of about 127. The t in each path
 * mirrors the bend, which gives the stalk its wave.
 */
const weed = (x: number, y: number, tall: number) =>
  line(`M${x} ${y}q-22 ${-tall / 4} 0 ${-tall / 2}t0 ${-tall / 2}`, '#1f9a8a', 15) +
  line(`M${x + 26} ${y}q18 ${-tall / 5} 0 ${-tall / 3}t0 ${-tall / 3}`, '#27b59a', 12);

/**
 * Everything in the tank comes before its frame and the floor. Rocks and weeds stand at -66, just
 * above the lower edge of the glass at -70, where the thick frame drawn over them hides their
 * feet. The bubbles have radii of 9, 12 and 15, taken in turn.
 */
export const sharkHall = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#0c1745') +
      box(24, down(640), width - 48, down(-70) - down(640), 40, '#0f6fb8') +
      shape(`M24 ${down(300)}Q200 ${down(250)} 360 ${down(300)}T696 ${down(290)}V${down(-70)}H24Z`, '#0c5a9e') +
      each([130, 330, 540], (x) => shape(`M${x} ${down(640)}h70L${x + 170} ${down(-70)}H${x - 60}Z`, '#6fd8ff', 'opacity=".13"')) +
      rock(150, down(-66), 1) +
      rock(600, down(-66), 1.25) +
      weed(250, down(-66), 190) +
      weed(480, down(-66), 130) +
      weed(660, down(-66), 240) +
      each([90, 110, 400, 420, 560], (x, i) =>
        dot(x, down([200, 232, 330, 372, 120][i] as number), 9 + (i % 3) * 3, 'none', 'stroke="#bfefff" stroke-width="4"'),
      ) +
      `<rect x="24" y="${down(640)}" width="${width - 48}" height="${down(-70) - down(640)}" rx="40" fill="none" stroke="#3a55a8" stroke-width="22"/>` +
      tiled('#1b2f7a', down(-104), height, 100) +
      box(0, down(-96), width, 16, 0, '#3a55a8') +
      glow(360, down(-200), 330, '#27b3f0', 0.28),
  );

/** All of them in one corner, and as far from the senior as glass allows. */
export const scaredFish = (): Picture => {
  // The fish is drawn looking left, with its tail on the right. The minus sign in the scale turns
  // it round, so all of them look to the right, and size still makes it larger or smaller.
  const fish = (x: number, y: number, colour: string, size = 1) =>
    moved(
      x,
      y,
      shape('M30 0L58 -20V20Z', shaded(colour, 0.15)) +
        oval(0, 0, 38, 25, colour) +
        dot(-16, -5, 11, '#fff') +
        dot(-12, -5, 4.5, '#1c2b45') +
        oval(-30, 10, 5, 6, '#7a1f2b') +
        shape('M-2 -24Q12 -40 24 -20Z', shaded(colour, 0.15)),
      `scale(${-size} ${size})`,
    );
  return drawing(
    220,
    180,
    fish(60, 40, '#ffb938') +
      fish(140, 34, '#ff7f6b', 0.8) +
      fish(66, 92, '#ff8fc0', 0.9) +
      fish(146, 84, '#ffd84a', 1.05) +
      fish(56, 142, '#9fe07a', 0.85) +
      fish(134, 138, '#ff9f5a') +
      inset(icon('sweat-droplets'), 182, 0, 36),
  );
};

/**
 * The pipe comes first and the slime over it, so that it seems to run out of the opening. The two
 * dots are drops that have come loose below the streams.
 */
export const slime = (): Picture =>
  drawing(
    130,
    250,
    box(52, 0, 78, 62, 10, '#5f7398') +
      box(40, 4, 22, 54, 8, '#8b9fc4') +
      shape(
        'M44 30Q20 34 22 70V150Q22 170 34 170Q46 170 46 150V120Q48 112 56 118V206Q58 226 70 226Q82 226 82 206V96Q84 60 64 54Q60 30 44 30Z',
        '#7be03c',
      ) +
      line('M34 76V144M68 100V196', '#c4f78a', 6) +
      dot(70, 240, 9, '#7be03c') +
      dot(34, 188, 7, '#7be03c'),
  );

/**
 * The red is laid over the metal, following the tips of the prongs. The fork ends at y 112, and
 * prongs shows just the top 130 of this drawing, so anything moved lower would be missing from the
 * picture in the bar.
 */
export const trident = (): Picture =>
  drawing(
    110,
    380,
    line('M55 120V374', '#c98f45', 13) +
      line('M14 24V78Q14 112 55 112Q96 112 96 78V24M55 20V120', '#dbe6f2', 13) +
      shape('M4 34L14 4L24 34ZM45 30L55 0L65 30ZM86 34L96 4L106 34Z', '#dbe6f2') +
      shape('M4 34L14 4L24 34V60Q18 72 14 58Q8 60 8 48ZM45 30L55 0L65 30V74Q60 88 54 72Q48 66 46 50ZM86 34L96 4L106 34V46Q98 62 92 50Z', '#d8252c') +
      shape('M55 104q12 20 0 28q-12 -8 0 -28ZM14 96q10 16 0 24q-10 -8 0 -24Z', '#d8252c'),
  );

/** The end that matters. */
export const prongs = (): Picture => drawing(110, 130, inset(trident(), 0, 0));

/** Something moves in the seat of his overalls. */
export const bulge = (): Picture =>
  drawing(
    110,
    120,
    shape('M108 12Q44 4 22 40Q4 80 40 104Q80 116 108 100Z', '#2f6fb0') + line('M40 44Q28 62 42 82M66 34Q54 44 52 54', shaded('#2f6fb0', 0.3), 5),
  );

// --- the yacht -------------------------------------------------------------------------------------------------------

/** The window, by its middle. */
export const VIEW = { x: 0, y: 208, width: 500, height: 336 } as const;
/**
 * The upper left corner of the window in the background's own coordinates, which start at the
 * upper left of the screen. VIEW gives the middle, so half its size is taken off each way.
 */
const left = width / 2 + VIEW.x - VIEW.width / 2;
const top = down(VIEW.y) - VIEW.height / 2;

/**
 * The crescent is a pale circle with a second one laid over it in the colour of the sky. If the
 * sky changes, the second circle has to change with it, or it shows as a dark disc.
 */
export const sea = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#0b1548') +
      dot(410, 70, 40, '#fff3c4') +
      dot(394, 58, 36, '#0b1548') +
      each([40, 90, 150, 230, 300, 340, 460], (x, i) => dot(x, [40, 120, 60, 30, 90, 24, 130][i] as number, 3, '#fff')) +
      shape('M0 210Q60 190 125 210T250 210T375 210T500 210V350H0Z', '#1668b8') +
      line('M380 236h60M392 254h36M402 272h18', '#fff3c4', 6),
  );

/** In front of who stands in it. */
export const waves = (): Picture =>
  drawing(
    VIEW.width,
    110,
    shape('M0 30Q40 4 84 30T168 30T252 30T336 30T420 30T504 30V110H0Z', '#1fa0d8') +
      line('M20 62q22 -14 44 0t44 0M300 70q22 -14 44 0t44 0', '#8fe3f7', 6),
  );

/**
 * The wall has a real hole in it, through which the nodes behind it can be seen. The clip path
 * holds two rectangles, the screen and the window; with evenodd a point inside both counts as
 * outside, so the window is left out. The golden frame is drawn after the clipped group, since
 * inside it the half that lies over the window would be cut away.
 */
export const saloon = (): Picture => {
  const WOOD = '#8a4f2c';
  return scenery(
    `<clipPath id="wall"><path clip-rule="evenodd" d="M0 0H${width}V${height}H0ZM${left} ${top}V${top + VIEW.height}H${left + VIEW.width}V${top}Z"/></clipPath><g clip-path="url(#wall)">${
      box(0, 0, width, down(-110), 0, '#1d3a94') +
      line(
        each(10, (i) => `M${i * 80 + 2} 0V${down(-110)}`),
        darker('#1d3a94', 0.2),
        5,
      )
    }</g>` +
      box(left - 16, top - 16, VIEW.width + 32, VIEW.height + 32, 20, 'none', 'stroke="#ffc860" stroke-width="18"') +
      box(0, down(-84), width, 26, 0, '#ffc860') +
      box(0, down(-110), width, height, 0, WOOD) +
      line(
        each(12, (i) => `M0 ${down(-110) + 40 + i * 62}H${width}`),
        shaded(WOOD, 0.25),
        5,
      ) +
      oval(330, down(-330), 300, 78, '#c8373f') +
      oval(330, down(-330), 270, 64, '#e8505b') +
      inset(icon('anchor'), 592, down(-368), 70) +
      moved(
        46,
        down(120),
        dot(0, 0, 28, 'none', 'stroke="#fff" stroke-width="15"') +
          dot(0, 0, 28, 'none', 'stroke="#e8505b" stroke-width="15" stroke-dasharray="22 22"'),
      ) +
      inset(icon('compass'), 640, down(290), 66) +
      inset(icon('trophy'), 640, down(150), 66),
  );
};

/**
 * It is 40 wider than the window and 30 higher, so its edges lie outside the frame. The hem starts
 * at 344 and is 22 high, which ends it exactly at the lower edge, 366.
 */
export const curtain = (): Picture => {
  // 540 divided by 50 is 10.8, so there are 11 folds, and the last is cut off by the edge of the
  // picture. Each fold is one wider than its step, so that no thin gap shows between neighbours.
  const fold = 50;
  return drawing(
    VIEW.width + 40,
    VIEW.height + 30,
    each(Math.ceil((VIEW.width + 40) / fold), (i) => box(i * fold, 0, fold + 1, VIEW.height + 30, 0, i % 2 ? '#27c0d8' : lighter('#27c0d8', 0.22))) +
      box(0, VIEW.height + 8, VIEW.width + 40, 22, 0, '#fff3c4'),
  );
};

/**
 * The same bear twice, so that swapping the two pictures changes only the belly. Sewn, it has a
 * seam with four stitches; cut, it has an opening with three white tufts coming out.
 */
export const bear = (cut: boolean): Picture =>
  drawing(
    200,
    200,
    inset(icon('teddy-bear'), 0, 0, 200) +
      (cut
        ? shape('M76 134Q100 118 124 134Q118 164 100 166Q82 164 76 134Z', '#5a2f26') +
          dot(82, 160, 9, '#fff') +
          dot(118, 164, 11, '#fff') +
          dot(100, 172, 8, '#fff')
        : line('M100 120V164', '#5a2f26', 5) + line('M91 126h18M91 138h18M91 150h18M91 162h18', '#5a2f26', 5)),
  );

/** Hung over a bucket, for privacy. */
export const cloth = (): Picture =>
  drawing(
    150,
    74,
    shape('M8 14Q75 -8 142 14L134 60Q112 46 98 68Q76 44 56 66Q36 46 18 58Z', '#ff8fb8') +
      each([34, 70, 108, 52, 92], (x, i) => dot(x, i < 3 ? 22 : 42, 5, '#fff')),
  );
