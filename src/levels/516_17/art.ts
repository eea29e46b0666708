/*
 * Draws what the level shows: the cast in home clothes and again in party clothes, the house cut
 * open with a dance hall beneath it, and smaller things such as the door, the brick wall and the
 * loudspeaker. ROOM is the common measure: the house paints its rooms from it, the door and the
 * wall take their size from it, and the template places people and lights by it. Positions in the
 * house are given from the middle of the stage with y upwards, and are turned into drawing
 * coordinates just before something is painted.
 */
import { aunt, boy, girl, grandfather, grandmother, man, worker, youngMan, youngWoman } from '../../art/cast';
import { cat } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, rows, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { down, PLACE, scenery } from '../../art/places';
import { bed } from '../../art/things/beds';
import { armchair } from '../../art/things/seats';
import { ceilingLamp, clockFace, frame, television, wallMirror } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Serves as the sky, as the ground under the dance floor and as the joints between its tiles, so a
 * change shows in three places.
 */
const NIGHT = '#1b2050';
const SLAB = '#7c6fd0';
const DARK = '#2a2140';

// --- who lives here -------------------------------------------------------------------------------------------------------

export const family = {
  yeye: grandfather.with({ clothes: 'pyjamas', colour: '#8fb0e8', second: '#5f7fc0' }),
  nainai: grandmother,
  meimei: girl.with({ clothes: 'pyjamas', colour: '#ffb3cf', second: '#ff7fa8' }),
  didi: boy.with({ clothes: 'tShirt', colour: '#7ed06a', second: '#3f6fb0' }),
  baba: man.with({ clothes: 'vest', colour: '#ffffff', second: '#5f8fd8', belly: true, beard: 'chin' }),
  jiejie: youngWoman.with({ clothes: 'bathrobe', colour: '#9fe8e0', hat: 'towelWrap', hatColour: '#9fe8e0', skin: '#e4f6f0' }),
  gege: youngMan.with({ hat: 'headphones', hatColour: '#ff5f8a' }),
  zhuchiren: man.with({ hair: 'slick', clothes: 'suit', colour: '#c8373f', second: '#ffd23e', extras: ['glasses'] }),
  gongren: worker,
} as const;

/**
 * Without `as const` the type would widen to string[] and lose the literal name.
 */
const cool = ['sunglasses'] as const;

/** The same people on the dance floor. */
export const stars = {
  yeye: family.yeye.with({ clothes: 'jacket', colour: '#ffc83d', second: '#7a4fb0', extras: ['wrinkles', ...cool] }),
  nainai: family.nainai.with({ clothes: 'sundress', colour: '#ff5fa8', second: '#ffe27a', extras: ['wrinkles', ...cool] }),
  meimei: family.meimei.with({ clothes: 'dress', colour: '#ff8fc0', second: '#ffffff' }),
  didi: family.didi.with({ extras: cool }),
  mao: cat.with({ extras: cool, clothes: 'vest', colour: '#8e5fe0', second: '#ffd23e' }),
  baba: family.baba.with({ hair: 'afro', clothes: 'shirt', colour: '#ff8a3c', second: '#ffffff' }),
  jiejie: youngWoman.with({ clothes: 'cocktail', colour: '#3fd0c8', second: '#ffe27a' }),
  gege: family.gege.with({ clothes: 'tracksuit', colour: '#5fd06a', second: '#2a2140' }),
  zhuchiren: family.zhuchiren,
  gongren: family.gongren,
} as const;

/**
 * Kept out of `family` because she has no room, number or dance; she appears only in the two
 * endings.
 */
export const neighbour = aunt.with({ hair: 'rollers', clothes: 'pyjamas', colour: '#ffd36e', second: '#ff8a5c' });

// --- the house, cut open ----------------------------------------------------------------------------------------------------

/** A room's middle and where its people stand; the first row is the upper floor. */
export const ROOM = { width: 130, height: 206, columns: [-280, -140, 0, 140, 280], floors: [244, 18] } as const;
/** Where the dance floor meets its wall. */
const BALLROOM = { ceiling: 2, horizon: -196 } as const;

/**
 * Stage x counts from the middle, drawing x from the left edge.
 */
const across = (x: number) => PLACE.width / 2 + x;

/**
 * Here x is the middle of the thing and y the line it stands on. The height follows from the
 * width: a thing 50 wide and 100 high, put at width 25, becomes 50 high and starts 50 above y.
 */
const put = (thing: Picture, x: number, y: number, width: number): string =>
  inset(thing, across(x) - width / 2, down(y) - (thing.height * width) / thing.width, width);

/**
 * Upper floor first, five colours to a floor, from left to right.
 */
const dim = ['#5f63ae', '#8a5a9c', '#4b86a6', '#5a6f9f', '#a06a5f', '#9a5f8a', '#4f8f8a', '#7a68b4', '#5f88b4', '#6a5f9a'];

/**
 * The room rises from its floor line y. The darker strip begins 12 above that line and ends 2
 * below it, so feet standing at y overlap it.
 */
const cell = (x: number, y: number, colour: string): string =>
  box(across(x) - ROOM.width / 2, down(y) - ROOM.height, ROOM.width, ROOM.height, 6, colour) +
  box(across(x) - ROOM.width / 2, down(y) - 12, ROOM.width, 14, 3, darker(colour, 0.3));

export const house = (): Picture => {
  // Two numbers for one star, across and down, so the 30 stars below use up the 60. This local
  // name hides the exported `stars` inside the function.
  const stars = scattered(60, 3);
  const [upper, lower] = ROOM.floors;
  // Lower floor, middle column: row 1, i 2, so colour 1 * 5 + 2 = 7. The 5 is the number of
  // columns, so another column needs this factor and `dim` changed as well.
  const cells = each(ROOM.floors, (y, row) => each(ROOM.columns, (x, i) => cell(x, y, dim[row * 5 + i] as string)));
  // Painted from back to front, as later shapes cover earlier ones. The body of the house starts
  // at 464, 2 above the foot of the roof at 462, which closes the seam; it also shows in the gaps
  // of 10 between neighbouring rooms.
  return scenery(
    box(0, 0, PLACE.width, PLACE.height, 0, NIGHT) +
      each(30, (i) => dot((stars[i * 2] ?? 0) * 720, (stars[i * 2 + 1] ?? 0) * 330, 2 + (i % 3), '#fff3b0')) +
      shape(`M0 ${down(462)}L60 ${down(560)}H660L720 ${down(462)}Z`, '#ff5fa8') +
      line(`M20 ${down(480)}H700M40 ${down(510)}H680M56 ${down(540)}H664`, '#d83f8a', 6) +
      box(0, down(464), PLACE.width, 1400, 0, SLAB) +
      cells +
      put(armchair('#c8506b'), -280, upper, 124) +
      put(ceilingLamp(true, '#ffd23e'), -140, upper + 150, 60) +
      put(bed('#ff8fb0'), -280, lower + 4, 126) +
      put(clockFace(11, 30, '#ffd23e', 50), -140, lower + 146, 46) +
      put(wallMirror('#ffe27a'), 30, upper + 84, 58) +
      put(icon('trophy'), 176, upper + 140, 40) +
      put(icon('ladder'), 306, upper, 80) +
      put(icon('bucket'), 246, upper - 2, 40) +
      put(frame(icon('tropical-fish', 96), 120, 104), -22, lower + 122, 70) +
      put(icon('potted-plant'), 44, lower - 2, 44) +
      put(icon('toilet'), 140, lower - 2, 92) +
      put(icon('roll-of-paper'), 180, lower + 118, 34) +
      put(television(false), 280, lower + 34, 126) +
      box(across(222), down(lower + 34), 116, 34, 6, '#c98a4f') +
      ballroom(),
  );
};

function ballroom(): string {
  const top = down(BALLROOM.ceiling);
  // The floor begins here, 198 below the ceiling, and the tile depths are counted downwards from
  // this line.
  const ground = down(BALLROOM.horizon);
  const colours = ['#ff5fa8', '#5f7fff', '#3fd0c8', '#a05fe8', '#ffb03c'];
  // Depths at which the rows of tiles begin and end. The steps grow from 34 to 200, which makes
  // the near rows look larger.
  const edges = [0, 34, 78, 132, 200, 290, 410, 560, 760];
  // Dropping the first edge pairs each bottom with the edge before it: row 0 runs from 0 to 34,
  // row 1 from 34 to 78.
  const tiles = each(edges.slice(1), (bottom, row) =>
    each(rows(-6, 6, 1), (i) => {
      const from = edges[row] as number;
      // Columns spread with depth: one is 62 wide at the wall and 62 + 760 * 0.22, about 229, at
      // the last edge. Six of them reach 372 from the middle at the wall, just past the 360 to the
      // side.
      const at = (column: number, y: number) => `${360 + column * (62 + y * 0.22)} ${ground + y}`;
      // Adding 6 keeps the index from going below zero at column -6, where % would give a negative
      // result and no colour. Column 0 takes colour 6 % 5 = 1 in row 0 and 8 % 5 = 3 in row 1, so
      // the pattern shifts by two from row to row.
      return shape(
        `M${at(i, from)}L${at(i + 1, from)}L${at(i + 1, bottom)}L${at(i, bottom)}Z`,
        darker(colours[(i + 6 + row * 2) % 5] as string, 0.42),
        `stroke="${NIGHT}" stroke-width="4"`,
      );
    }),
  );
  return (
    box(8, top, 704, ground - top, 0, '#2f2a6b') +
    each(8, (i) => box(24 + i * 88, top + 16, 58, ground - top - 32, 10, '#3b3584')) +
    box(0, ground, 720, 900, 0, NIGHT) +
    tiles
  );
}

/**
 * The cord ends at 30 and the ball starts at 24, so they overlap and no gap shows.
 */
export const ball = (): Picture => drawing(110, 130, line('M55 0V30', '#c9c2ff', 5) + inset(icon('mirror-ball', 100), 5, 24));
/**
 * The five beams share their tip at the top middle, so turning the picture about its top edge
 * swings them like light from one lamp.
 */
export const beams = (): Picture =>
  drawing(
    720,
    900,
    each(['#ff5fa8', '#ffe27a', '#5fe0ff', '#9aff8a', '#c58cff'], (colour, i) =>
      shape(`M360 0L${-420 + i * 350} 900H${-190 + i * 350}Z`, colour, 'opacity=".26"'),
    ),
  );

// --- what hides somebody ---------------------------------------------------------------------------------------------------------

const { width: W, height: H } = ROOM;

/**
 * Exactly as large as a room, to cover it whole. The note turns about its own middle, 65 and 49;
 * the template's sign text sits 54 above the door's middle, and 103 - 54 is 49 again. Move both
 * together.
 */
export const roomDoor = (): Picture =>
  drawing(
    W,
    H,
    box(0, 0, W, H, 4, '#8a5230') +
      box(8, 8, W - 16, H - 8, 4, '#c98246') +
      box(22, 96, W - 44, 94, 6, '#b06f38') +
      dot(W - 24, 112, 8, '#ffd23e') +
      box(18, 26, W - 36, 46, 5, '#fff3b8', 'transform="rotate(-4 65 49)"'),
  );

export const brickWall = (): Picture =>
  drawing(
    W,
    H,
    box(0, 0, W, H, 4, '#d8c3b5') +
      each(9, (row) =>
        each(4, (i) => {
          // Odd rows shift by half of the 44 step, so that the upright joints do not line up.
          const x = i * 44 - (row % 2) * 22;
          // Cuts a shifted brick at the wall's left edge: in row 1 the first has x = -22 and would
          // start at -19, but starts at 3 and ends at 20.
          const left = Math.max(3, x + 3);
          return box(left, row * 23 + 2, Math.min(W - 3, x + 42) - left, 19, 3, (row + i) % 3 ? '#c8694a' : '#b55a3f');
        }),
      ) +
      line('M62 60L50 86L70 104L56 134L74 160M50 86L30 92M70 104L96 98M56 134L36 150', DARK, 6) +
      dot(63, 104, 9, DARK),
  );

// --- the rest ------------------------------------------------------------------------------------------------------------------

export const speaker = (): Picture =>
  drawing(
    84,
    100,
    line('M22 16Q22 4 42 4Q62 4 62 16', '#ffd23e', 7) +
      box(2, 14, 80, 84, 14, DARK) +
      box(7, 19, 70, 74, 10, '#4a3a8f') +
      dot(42, 62, 27, '#ff5fa8') +
      dot(42, 62, 21, DARK) +
      dot(42, 62, 14, '#8f86d8') +
      dot(42, 62, 6, '#ffffff') +
      dot(20, 29, 5, '#5fe0ff') +
      dot(64, 29, 5, '#9aff8a'),
  );

/**
 * The red strip comes last, so it covers the foot of the picture, the speaker's chest included.
 */
export const channel = (): Picture =>
  drawing(
    118,
    76,
    box(0, 0, 118, 76, 4, '#6fc8f0') +
      oval(96, 14, 30, 18, '#ffffff', 'opacity=".8"') +
      inset(family.zhuchiren.bust('talking', 78), 20, 0) +
      box(0, 60, 118, 16, 0, lighter('#c8373f', 0.1)),
  );

/**
 * The cord and the prongs come before the body, which hides the ends that reach into it.
 */
export const plug = (): Picture =>
  drawing(
    90,
    120,
    line('M45 66Q45 100 20 116', '#ffffff', 9) +
      line('M32 8V30M58 8V30', '#b9c6d6', 9) +
      box(18, 26, 54, 44, 12, '#ffffff') +
      line('M48 34L38 48H52L42 62', '#ff9a2c', 6),
  );
