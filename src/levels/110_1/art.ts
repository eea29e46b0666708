/*
 * Draws the pool at night and the things in it, mostly as functions that build a new picture at
 * each call. Heights that the level shares, such as the edge and the drain, are in its own units,
 * where up is positive; `pool` turns them into drawing units, which grow downwards. Within a
 * picture, later parts cover earlier ones, and many of the shapes rely on that.
 */
import { box, dot, drawing, each, inset, line, moved, oval, rows, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, palette } from '../../art/palette';
import { person } from '../../art/people';
import { down, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

/**
 * The size of the whole backdrop, which `pool` fills from side to side and down to its foot.
 */
const { width, height } = PLACE;

/** In the units of the level: the edge of the pool, the water, and its bottom. */
export const EDGE = 24;
/**
 * The water stands 22 below the edge. `BOTTOM` stays private; what leaves this module is `DRAIN`,
 * at -372 - 74 = -446.
 */
export const SURFACE = 2;
const BOTTOM = -372;

/** Cut open at night: a lime wall above, blue water below. */
export const pool = (): Picture => {
  // After `down` the order is turned round: the edge has the smallest number and the bottom the
  // largest, so `bottom - surface` is a positive height. The cast is needed because `map` forgets
  // that there are exactly three.
  const [edge, surface, bottom] = [EDGE, SURFACE, BOTTOM].map(down) as [number, number, number];
  // The whole grid is a single path. Uprights begin half a step in, so a step of 72 puts the first
  // at x = 36 and leaves half a tile at the side; level lines begin at `top` itself.
  const tiles = (top: number, end: number, step: number, colour: string, weight: number) =>
    line(each(rows(step / 2, width, step), (x) => `M${x} ${top}V${end}`) + each(rows(top, end, step), (y) => `M0 ${y}H${width}`), colour, weight);
  // Painted from back to front: wall, rim, water, lane floats, shafts of light and last the floor.
  // The fill `url(#deep)` finds its gradient by id, so the two names must change together. Floats
  // take their colours in turn by `i % 3`. The floor gets its depth from two things: the gaps
  // between level lines grow from 44 to 130, and the others fan out from 70 apart at the wall to
  // 190 apart at the foot of the picture.
  return scenery(
    box(0, 0, width, edge, 0, '#a9d36a') +
      tiles(edge - 720, edge, 72, '#bfe087', 4) +
      box(0, edge - 60, width, 60, 0, '#7fb04a') +
      box(0, edge - 14, width, 34, 0, '#f4fbff') +
      box(0, edge + 12, width, 8, 0, '#bcd3e0') +
      `<defs><linearGradient id="deep" x2="0" y2="1"><stop stop-color="#7fdcf5"/><stop offset="1" stop-color="#2a8fd0"/></linearGradient></defs>` +
      `<rect y="${surface}" width="${width}" height="${bottom - surface}" fill="url(#deep)"/>` +
      tiles(surface + 30, bottom, 60, '#ffffff22', 4) +
      // Keeps the lanes apart.
      each(rows(0, width, 40), (x, i) => box(x + 2, surface + 34, 36, 16, 8, ['#ff5f5f', '#ffffff', '#ffd23e'][i % 3] as string)) +
      shape(`M150 ${surface}H230L170 ${bottom}H40ZM470 ${surface}H520L600 ${bottom}H500Z`, '#ffffff', 'opacity=".12"') +
      shape(`M0 ${bottom}H${width}V${height}H0Z`, '#3f9fd8') +
      line(
        `${each([0, 44, 104, 184, 290, 420], (y) => `M0 ${bottom + y}H${width}`)}${each(rows(-6, 7, 1), (i) => `M${width / 2 + i * 70} ${bottom}L${width / 2 + i * 190} ${height}`)}`,
        '#6fbfe8',
        4,
      ),
  );
};

/** The drain's height: it lies in the floor, 74 below the foot of the wall. */
export const DRAIN = BOTTOM - 74;
/**
 * The dashes make the slots: 2 long with gaps of 10, they come out as five along a line of 56.
 */
export const drain = (): Picture => drawing(92, 26, oval(46, 13, 46, 13, '#2a7fb8') + line('M18 13H74', '#7fc8ec', 4, 'stroke-dasharray="2 10"'));

/** The water before everything that is in it; it is wider than the pool, so that its waves can wander. */
export const waves = (): Picture =>
  drawing(
    840,
    378,
    shape(`M0 14${'q30 -20 60 0t60 0'.repeat(7)}V378H0Z`, '#2f9fe0', 'opacity=".1"') +
      line(`M0 14${'q30 -20 60 0t60 0'.repeat(7)}`, '#ffffff', 7, 'opacity=".85"'),
  );

/**
 * She and the coach are persons and not pictures yet, unlike the rest here; a mood and a size are
 * chosen where they are used.
 */
export const girl = person({ woman: true, hair: 'bun', clothes: 'swimsuit', colour: '#ff7a4f', second: '#ffe05c', extras: ['redCheeks'] });
/** He sells what he teaches. */
export const coach = person({ hair: 'crop', clothes: 'tracksuit', colour: '#e0452f', second: '#ffffff', hat: 'cap', hatColour: '#e0452f' });

/** As full of air as they go. */
export const cheeks = (): Picture =>
  drawing(130, 46, dot(25, 23, 22, '#f8cfac') + dot(105, 23, 22, '#f8cfac') + oval(23, 26, 13, 9, '#ff9f8f') + oval(107, 26, 13, 9, '#ff9f8f'));

/** From his torch to the water. */
export const beam = (): Picture =>
  drawing(
    340,
    190,
    `<defs><linearGradient id="beam" x1="1" x2="0"><stop stop-color="#fff6b0" stop-opacity=".85"/><stop offset="1" stop-color="#fff6b0" stop-opacity=".12"/></linearGradient></defs><path d="M332 6L338 18L120 186L0 120Z" fill="url(#beam)"/>`,
  );

/**
 * Shared by the door and, made lighter, by the shelves, so that they stay one piece of furniture.
 */
const metal = '#f0803c';
/**
 * Two by two compartments, 97 apart across and 108 down. The shelves, from 104 to 112, cover the
 * lowest strip of the upper two, which end at 112.
 */
export const locker = (): Picture =>
  drawing(
    210,
    232,
    box(0, 0, 210, 232, 12, '#c95f28') +
      each(2, (i) => each(2, (k) => box(10 + i * 97, 10 + k * 108, 93, 102, 6, '#5f3a34'))) +
      box(10, 104, 93, 8, 0, lighter(metal, 0.2)) +
      box(107, 104, 93, 8, 0, lighter(metal, 0.2)),
  );
/**
 * As large as the locker, 210 by 232, and with the same frame, so that it hides the compartments
 * completely until it is faded out.
 */
export const lockerDoor = (): Picture =>
  drawing(
    210,
    232,
    box(0, 0, 210, 232, 12, '#c95f28') +
      box(8, 8, 194, 216, 8, metal) +
      line('M40 40H100M40 54H100M40 68H100', '#c95f28', 7) +
      box(166, 100, 14, 44, 7, '#ffe0b8') +
      box(34, 108, 110, 52, 6, '#fff6e6'),
  );

/**
 * One path for both strokes of the straw; with two copies, the stripes could slip off the white.
 */
const bends = 'M10 96L34 30L70 22';
/**
 * White goes underneath, and the gaps between the pink dashes let it through: 9 of pink, then 17
 * of gap, along the bends as well.
 */
export const straw = (): Picture => drawing(100, 110, line(bends, '#ffffff', 17) + line(bends, '#ff4f8a', 17, 'stroke-dasharray="9 17"'));
/** There are many in the pack. */
export const longStraw = (): Picture => {
  // Striped in the same manner, with a pattern that repeats every 28 instead of 26.
  const way = 'M12 258Q60 262 62 214V150Q62 124 92 124T122 98V30Q122 12 146 12';
  return drawing(160, 270, line(way, '#ffffff', 15) + line(way, '#ff4f8a', 15, 'stroke-dasharray="10 18"'));
};

export const emptyBalloon = (): Picture =>
  drawing(
    110,
    70,
    shape('M6 36Q30 22 52 30Q78 20 100 40Q104 56 84 54Q60 62 44 46Q24 50 6 36Z', '#e0352c') + line('M30 36Q52 44 76 38', '#ff8a7a', 5),
  );
/**
 * The grey oval lies 6 lower than the white one and shows beneath it as the thickness of the flat
 * ball. A seam starts at each of the five corners of the patch.
 */
export const emptyBall = (): Picture =>
  drawing(
    130,
    56,
    oval(65, 32, 62, 20, '#c9d0e0') +
      oval(65, 26, 62, 19, '#ffffff') +
      shape('M46 18L84 18L92 30L65 38L38 30Z', '#4a5adf') +
      line('M46 18L30 10M84 18L100 10M92 30L116 34M38 30L14 34M65 38V44', '#9aa3c0', 4),
  );

/**
 * Drawn in a box of 100 and scaled afterwards, so the numbers inside hold for any `size`. The two
 * pale discs are see-through and add up in the middle; the glint is solid.
 */
export const airBubble = (size = 40): Picture =>
  drawing(100, 100, dot(50, 50, 46, '#ffffff', 'opacity=".35"') + dot(50, 50, 36, '#d5f3ff', 'opacity=".6"') + dot(36, 34, 9, '#ffffff')).sized(size);

/** A glove full of air looks as if somebody waved. */
export const wavingGlove = (): Picture => {
  // Fingers and palm need the very same colour, or the joints between them would show.
  const rubber = '#b45cf0';
  // Drawn upright around its root at 0, 0 and then turned there, to the left when `turn` is
  // negative. It reaches 20 below the root, to be hidden by the palm: a length of 54 gives a box
  // of 74. The shine runs from 12 below the tip to half the length, here from -42 to -27.
  const finger = (x: number, y: number, turn: number, length: number) =>
    moved(
      x,
      y,
      box(-14, -length, 28, length + 20, 14, rubber) + line(`M-5 ${12 - length}V${-length / 2}`, lighter(rubber, 0.5), 5),
      `rotate(${turn})`,
    );
  // The palm comes after the fingers because it covers their roots. All five lie within its radius
  // of 54; the thumb's is the closest to the rim, about 51 from the centre.
  return drawing(
    170,
    190,
    finger(46, 84, -26, 54) +
      finger(72, 70, -8, 60) +
      finger(100, 70, 8, 58) +
      finger(126, 84, 26, 46) +
      finger(36, 120, -64, 34) +
      dot(86, 112, 54, rubber) +
      box(58, 150, 56, 34, 10, '#8f3fd0') +
      dot(70, 104, 6, palette.text) +
      dot(102, 104, 6, palette.text) +
      line('M76 122Q86 132 96 122', palette.text, 5),
  );
};

/**
 * The three white bands are painted onto the finished ring, and the shine runs over the left one.
 */
export const swimRing = (): Picture =>
  drawing(
    190,
    80,
    oval(95, 40, 92, 37, '#ff4f5f') +
      shape('M20 18L52 8L60 34L30 44ZM170 18L138 8L130 34L160 44ZM76 76L78 46H112L114 76Z', '#ffffff') +
      line('M34 26Q60 12 95 12', '#ffb0b8', 6),
  );

/**
 * The discs let a little through, so the cloud is thicker where they overlap. In the wavy lines,
 * `t` mirrors the curve before it, which turns one bend into a row of ups and downs.
 */
export const stench = (): Picture =>
  drawing(
    300,
    220,
    each(
      [
        [80, 120, 62],
        [140, 80, 70],
        [210, 112, 66],
        [150, 150, 62],
      ],
      ([x, y, r]) => dot(x, y, r, '#a9c83c', 'opacity=".82"'),
    ) + line('M90 104q14 -16 28 0t28 0t28 0M110 140q14 -16 28 0t28 0t28 0', '#6f8f1f', 7),
  );

/** The light of a torch, around whoever stands in it. */
export const spotLight = (): Picture => drawing(620, 620, dot(310, 310, 306, '#fff3a0', 'opacity=".35"') + dot(310, 310, 262, '#fff6c4'));

/** A long sleeve, and a hand that holds a membership card. */
export const claw = (): Picture =>
  drawing(
    860,
    230,
    box(420, 44, 460, 128, 30, '#e0452f') +
      box(392, 52, 44, 112, 14, '#fffaf0') +
      dot(352, 108, 62, '#e8b48c') +
      box(16, 20, 336, 204, 22, '#c98a1f') +
      box(16, 10, 336, 204, 22, '#ffc83d') +
      box(16, 152, 336, 32, 0, '#5a3a1f') +
      dot(74, 62, 42, '#fff6d8') +
      inset(icon('flexed-biceps', 62), 44, 30) +
      line('M356 64L304 74M372 98L306 106M366 134L308 138', '#f3c39c', 32),
  );

/**
 * The red panel is set in by 6, which leaves an even white border: 130 - 12 = 118 and 84 - 12 =
 * 72.
 */
export const notice = (): Picture => drawing(130, 84, box(0, 0, 130, 84, 12, '#ffffff') + box(6, 6, 118, 72, 8, '#ff5f5f'));
