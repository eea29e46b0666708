/*
 * Draws the people, the pieces of rope and the front of the house as pictures made of SVG text.
 * What is to be tied has one drawing for the hand and one for the rope, kept under the same number
 * in inHand and inRope. Positions on the house count upwards from the middle of the scene, and
 * down turns them into the drawing's own. Both lists and the neighbours are drawn on load, so the
 * helpers they call must stand above them.
 */
import { aunt, boss, grandmother, uncle, worker, youngMan } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, sleepMark } from '../../art/marks';
import { darker, lighter, shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { down, hung, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

const WALL = '#f58f78';
const STONE = '#ffe3d0';

// --- the people -------------------------------------------------------------------------------------------------------

const SUIT = '#3f8fd8';
/** She falls for others, and is paid for it. */
export const woman = person({
  woman: true,
  hair: 'parted',
  rearHair: 'neckHigh',
  hairColour: '#7a3f2c',
  clothes: 'tracksuit',
  colour: SUIT,
  second: '#ffffff',
  hat: 'helmet',
  hatColour: '#e8403f',
});
/** After a shock. */
export const burnt = woman.with({ hair: 'shock', rearHair: null, hat: null });
const soot = (places: readonly (readonly [x: number, y: number, size: number])[]): string =>
  each(places, ([x, y, size]) => oval(x, y, size * 1.4, size, '#4a4550', 'opacity=".55"'));
export const burntHead = (): Picture =>
  layered(
    burnt.head('dizzy'),
    soot([
      [86, 164, 9],
      [174, 158, 10],
      [132, 106, 8],
      [156, 186, 6],
    ]),
    line('M96 44q-12 -14 0 -26M164 44q12 -14 0 -26', '#8a8694', 7),
  );

/** Where she holds the rope, in the drawing of a figure. */
export const GRIP = 16;
/** Hanging by both hands. */
export const hanging = (who: Person, sleeve: string, skin: string): Picture =>
  layered(
    line(`M98 226Q30 150 58 84`, sleeve, 24),
    line(`M162 226Q230 150 202 84`, sleeve, 24),
    line(`M60 80Q76 40 122 ${GRIP + 6}`, sleeve, 21),
    line(`M200 80Q184 40 138 ${GRIP + 6}`, sleeve, 21),
    who.body({ left: 'down', right: 'down', stance: 'stepLeft' }),
    dot(122, GRIP + 8, 13, skin),
    dot(138, GRIP, 13, skin),
    line(`M114 ${GRIP + 4}h16M130 ${GRIP - 4}h16`, shaded(skin), 3),
  );
/**
 * hanging draws the arms and hands itself, apart from the body, so it needs skin and sleeve as
 * colours beside the person.
 */
export const SKIN = '#f8cfac';
export const SLEEVE = SUIT;

export const electrician = worker.with({ woman: true, hair: 'curls', hairColour: '#c9c9d2', extras: ['wrinkles', 'glasses'] });

/** Somebody at a window, seen down to the waist. */
const atWindow = (who: Person, mood: Mood, pose: PoseName, more = ''): Picture =>
  drawing(142, 106, `<svg width="142" height="106" viewBox="-31 48 322 240">${inset(who.whole(mood, pose), 0, 0)}${more}</svg>`);
/**
 * Circles on top of the head, each with a glint 0.3 of its size: radius 20 gets one of 6. atWindow
 * adds them after the figure, in the figure's own coordinates.
 */
const foam = each(
  [
    [84, 76, 20],
    [110, 62, 24],
    [142, 60, 25],
    [170, 76, 20],
  ],
  ([x, y, r]) => dot(x, y, r, '#ffffff') + dot(x - 5, y - 5, r * 0.3, '#cfeeff'),
);

/**
 * Placed in atWindow's view box, which runs from -31 to 291 across: 64 wide from x 196, the mark
 * ends at 260, beside the head and still in the window.
 */
const anger = inset(angerMark(64), 196, 60);
const dreams = inset(sleepMark(70), 196, 56);

/** Each misses one thing, in the order of their numbers. */
export const neighbours: Readonly<Record<string, Picture>> = {
  trousers: atWindow(youngMan, 'shocked', 'gasping'),
  curtain: atWindow(uncle.with({ clothes: 'tShirt', colour: '#5fb8a0' }), 'shy', 'crossedArms', foam),
  sheet: atWindow(youngMan.with({ hair: 'spiky', clothes: 'pyjamas', colour: '#b8a0e8', second: '#ffffff' }), 'sleeping', 'standing', dreams),
  scarf: atWindow(grandmother, 'sad', 'crossedArms'),
  tie: atWindow(boss, 'furious', 'handsOnHips', anger),
  skirt: atWindow(aunt, 'angry', 'handsOnHips', anger),
};

// --- what ropes are made of -------------------------------------------------------------------------------------------

/** Of every piece in the rope. */
const LENGTH = 97;
/**
 * Reaches 11 up and down. At y 11 and at LENGTH - 11, which is 86, it just touches the edge of the
 * picture, so the knots of pieces set end to end meet there.
 */
const knot = (x: number, y: number, colour: string): string =>
  oval(x, y, 15, 11, darker(colour, 0.16)) + line(`M${x - 9} ${y + 3}Q${x} ${y - 8} ${x + 9} ${y + 3}`, lighter(colour, 0.25), 3);

/** A piece of cloth, drawn together at both ends. */
const tied = (width: number, colour: string, pattern: string): Picture => {
  const middle = width / 2;
  // The left side leaves the neck at middle - 8, swings out and returns, and the right one runs
  // back up as its counterpart. For a width of 70 they pass x 27, 6, 27 and 43, 64, 43. T mirrors
  // the control point before it, which gives each side its S. The points at -4 and width + 4 only
  // pull the curve, which stays inside the picture.
  const edge = `M${middle - 8} 8Q-4 30 6 50T${middle - 8} 90H${middle + 8}Q${width + 4} 68 ${width - 6} 50T${middle + 8} 8Z`;
  return drawing(width, LENGTH, shape(edge, colour) + pattern + knot(middle, 11, colour) + knot(middle, LENGTH - 11, colour));
};
/**
 * Three lines that start 4 apart, spread towards the middle and close again. They run from y 18 to
 * 80, so both ends lie under the knots, which cover 0 to 22 and 75 to 97.
 */
const folds = (width: number, colour: string, stroke = 4): string =>
  line(
    each([-0.5, 0, 0.5], (side) => `M${width / 2 + side * 8} 18Q${width / 2 + side * (width - 16)} 48 ${width / 2 + side * 8} 80`),
    colour,
    stroke,
  );

const [DENIM, DRAPE, LINEN, WOOL, SILK, PLEATS, HEMP] = ['#4a6fb5', '#9a6fd8', '#ffffff', '#ffc23e', '#d8324a', '#3fae8a', '#c99a5c'];

/**
 * One leg runs from knot to knot and the other sticks out to the right. The knots are therefore at
 * x 14 of 96, not in the middle as in the other tied pieces, which matters when pieces are lined
 * up.
 */
const denimInRope = (): Picture =>
  drawing(
    96,
    LENGTH,
    line('M12 16V82', DENIM, 22) +
      line('M14 28Q50 34 80 62', DENIM, 22) +
      line('M72 55L84 66', lighter(DENIM, 0.5), 22) +
      line('M16 34V72M30 36Q52 42 68 54', lighter(DENIM, 0.3), 3) +
      knot(14, 11, DENIM) +
      knot(14, LENGTH - 11, DENIM),
  );
const tieInRope = (): Picture =>
  drawing(
    40,
    LENGTH,
    shape('M14 8H26L34 74L20 92L6 74Z', SILK) +
      line('M14 34L26 26M12 50L29 40M10 66L31 54', '#ffd9a0', 5) +
      knot(20, 11, SILK) +
      knot(20, LENGTH - 11, SILK),
  );
const hempInRope = (): Picture =>
  drawing(
    34,
    LENGTH,
    line('M17 8V90', HEMP, 15) +
      line(
        each([20, 32, 44, 56, 68, 80], (y) => `M11 ${y}L23 ${y - 8}`),
        darker(HEMP, 0.3),
        4,
      ) +
      knot(17, 11, HEMP) +
      knot(17, LENGTH - 11, HEMP),
  );

/**
 * Each ring is two half arcs, because an SVG arc that ends where it starts is not drawn. bare adds
 * short strands at the loose end, which tell the cable from the hemp.
 */
export const coil = (colour: string, bare = false): Picture =>
  drawing(
    96,
    88,
    line('M24 44a24 24 0 1 1 48 0a24 24 0 1 1 -48 0M14 46a34 32 0 1 1 68 0a34 32 0 1 1 -68 0', colour, 10) +
      line('M24 34Q48 8 72 34M18 58Q48 88 78 58', lighter(colour, 0.35), 3) +
      line('M78 58Q92 70 84 82', colour, 10) +
      (bare ? line('M84 80l-8 6M84 80l2 7M84 80l8 4', '#ffae3c', 4) : ''),
  );

const jeans = (): Picture =>
  drawing(
    84,
    84,
    shape('M16 4H68L76 80H50L42 34L34 80H8Z', DENIM) +
      box(15, 2, 54, 11, 3, darker(DENIM, 0.2)) +
      line('M42 14V32M20 22Q30 24 30 14M64 22Q54 24 54 14', lighter(DENIM, 0.4), 3) +
      box(7, 72, 28, 10, 3, lighter(DENIM, 0.5)) +
      box(49, 72, 28, 10, 3, lighter(DENIM, 0.5)),
  );
const sheet = (): Picture =>
  drawing(
    110,
    84,
    shape('M4 4H106V76Q94 84 80 76T54 76T28 76T4 76Z', LINEN) +
      each([22, 55, 88], (x) => dot(x, 24, 7, '#8fc4f5') + dot(x - 16, 48, 7, '#ffb0c4') + dot(x + 2, 66, 5, '#8fc4f5')) +
      line('M38 12V70M74 12V70', '#dfe8f3', 3),
  );
/**
 * The fringes start where each end of the scarf stops, at 2 + 72 = 74 and 2 + 54 = 56, so a change
 * of length has to move them too.
 */
const scarf = (): Picture =>
  drawing(
    70,
    84,
    box(12, 2, 24, 72, 4, WOOL) +
      box(36, 2, 24, 54, 4, darker(WOOL, 0.12)) +
      line('M14 20H34M14 38H34M14 56H34M38 18H58M38 34H58', '#e8503c', 7) +
      line('M16 74v8M24 74v8M32 74v8M40 56v8M48 56v8M56 56v8', WOOL, 4),
  );
const necktie = (): Picture =>
  drawing(
    60,
    84,
    line('M14 6Q30 22 46 6', SILK, 7) +
      shape('M22 12H38L35 26L46 66L30 82L14 66L25 26Z', SILK) +
      line('M23 40L37 32M20 54L41 42M18 68L44 54', '#ffd9a0', 5),
  );
const skirt = (): Picture =>
  drawing(
    96,
    84,
    shape('M28 6H68L92 74Q48 88 4 74Z', PLEATS) +
      line('M38 18L26 76M48 18V80M58 18L70 76', darker(PLEATS, 0.2), 4) +
      box(26, 2, 44, 13, 4, '#ffd23e'),
  );
/** Closed before its window. */
export const drawn = (): Picture =>
  drawing(
    142,
    108,
    shape('M0 0H142V100Q130 108 118 100T95 100T71 100T47 100T24 100T0 100Z', DRAPE) +
      line('M18 10V96M42 10V96M71 10V96M100 10V96M124 10V96', lighter(DRAPE, 0.25), 6) +
      box(0, 0, 142, 10, 3, darker(DRAPE, 0.2)),
  );
/**
 * In the hand the curtain is 24 across at y 50, where the yellow band goes. drawn, gathered and
 * the tied piece all take DRAPE, so it stays recognisable from window to rope.
 */
const gathered = (): Picture =>
  drawing(
    80,
    92,
    shape('M14 4H66Q58 40 52 50Q66 72 70 88H10Q14 72 28 50Q22 40 14 4Z', DRAPE) +
      line('M28 12L36 44M40 10V44M52 12L44 44M34 58L24 84M40 58V84M46 58L56 84', lighter(DRAPE, 0.25), 4) +
      line('M28 50H52', '#ffd23e', 7),
  );
/**
 * First in both lists below, so that number n stands at index n - 1 in either: the jeans are 2 and
 * found at 1.
 */
const CABLE = '#ff9a2e';

/** In the hand, by their numbers from 1. */
export const inHand: readonly Picture[] = [coil(CABLE, true), jeans(), gathered(), sheet(), scarf(), necktie(), skirt(), coil(HEMP)];
/** The same in the rope, though the first, the live cable, never gets there. */
export const inRope: readonly Picture[] = [
  coil(CABLE, true),
  denimInRope(),
  tied(70, DRAPE, folds(70, lighter(DRAPE, 0.3))),
  tied(84, LINEN, each([30, 54], (x, i) => dot(x, 40 + i * 16, 7, i ? '#ffb0c4' : '#8fc4f5')) + folds(84, '#d3deec', 3)),
  tied(46, WOOL, line('M12 36H34M10 50H36M12 64H34', '#e8503c', 7)),
  tieInRope(),
  tied(66, PLEATS, folds(66, darker(PLEATS, 0.2))),
  hempInRope(),
];

// --- the house --------------------------------------------------------------------------------------------------------

/** Windows, by their middles. */
export const ROWS = [330, 120, -90] as const;
export const COLUMN = 235;
/**
 * Counted from the middle of the scene, upwards positive. The entrance, 176 high and centred 86
 * above this line, reaches 2 below it, and the pavement painted afterwards covers that.
 */
export const PAVEMENT = -330;

/**
 * Width and height are those of the glass; frame and sill add 24 and 26, so 142 by 106 makes 166
 * by 132. atWindow draws at 142 by 106 too, so a neighbour fills the panes.
 */
const windowOf = (width: number, height: number): Picture =>
  drawing(
    width + 24,
    height + 26,
    box(0, 0, width + 24, height + 20, 8, STONE) +
      box(12, 12, width, height, 4, '#5d7fa8') +
      shape(`M12 ${height * 0.7}L${width * 0.6} 12H${width * 0.85}L12 ${height}Z`, '#7f9fc4') +
      box(0, height + 10, width + 24, 16, 5, '#ffffff'),
  );
const rail = drawing(170, 12, box(0, 2, 170, 7, 3, '#6b7a94') + dot(5, 6, 6, '#4f5d78') + dot(165, 6, 6, '#4f5d78'));
/** Strong enough for the first knot. */
const bar = drawing(164, 12, box(0, 1, 164, 9, 4, '#6b7a94'));
const entrance = drawing(
  190,
  176,
  box(18, 20, 154, 156, 6, STONE) +
    box(32, 34, 126, 142, 4, '#4f7f9a') +
    line('M95 34V176', STONE, 7) +
    line('M82 98V128M108 98V128', '#ffd23e', 6) +
    shape('M0 26L18 2H172L190 26Z', '#2f9aa0') +
    box(0, 24, 190, 9, 4, '#227a80'),
);

/**
 * Of the whole scene. In tied, folds and windowOf the same names are parameters and mean something
 * else.
 */
const { width, height } = PLACE;
/**
 * Painted from back to front. Several boxes are given the full height and run on downwards until
 * later ones cover them: the pavement from -330, the kerb from -500 and the road from -520. The
 * order in this sum therefore matters.
 */
export const front = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#7fdcd8') +
      dot(590, down(462), 84, '#c8efd2') +
      dot(590, down(462), 62, '#ffe27a') +
      box(24, down(452), width - 48, height, 0, WALL) +
      box(width - 60, down(452), 36, height, 0, shaded(WALL, 0.12)) +
      box(262, down(452), 196, height, 0, lighter(WALL, 0.14)) +
      box(8, down(470), width - 16, 24, 5, STONE) +
      each(ROWS, (y) => box(24, down(y - 154), 238, 6, 0, shaded(WALL, 0.1)) + box(458, down(y - 154), 238, 6, 0, shaded(WALL, 0.1))) +
      // Hers reaches to the floor.
      hung(windowOf(140, 224), 0, 232) +
      hung(bar, 0, 340) +
      each(ROWS, (y) => each([-COLUMN, COLUMN], (x) => hung(windowOf(142, 106), x, y) + hung(rail, x, y - 70))) +
      hung(entrance, 0, PAVEMENT + 86) +
      box(0, down(PAVEMENT), width, height, 0, '#e9dccb') +
      box(0, down(PAVEMENT), width, 10, 0, '#cdbba6') +
      line(
        `M0 ${down(-410)}H${width}M150 ${down(PAVEMENT)}L90 ${down(-500)}M360 ${down(PAVEMENT)}V${down(-500)}M570 ${down(PAVEMENT)}L630 ${down(-500)}`,
        '#d6c6b2',
        4,
      ) +
      box(0, down(-500), width, 20, 0, '#b3a595') +
      box(0, down(-520), width, height, 0, '#7d8594'),
  );

/**
 * The plate at y 84 comes last and hides the point where the three legs meet under the camera.
 */
export const camera = (): Picture =>
  drawing(
    120,
    170,
    line('M60 84L22 164M60 84L98 164M60 84V160', '#4a5568', 8) + inset(icon('movie-camera'), 6, 0, 108) + box(40, 84, 40, 12, 4, '#2b3350'),
  );

/** Full of air, for whoever jumps. */
export const cushion = (): Picture =>
  drawing(
    230,
    84,
    oval(115, 76, 112, 8, '#b3a595') +
      box(6, 34, 218, 42, 16, '#e8a51f') +
      box(2, 6, 226, 42, 20, '#ffc83d') +
      line('M60 14V70M115 14V70M170 14V70', '#e8a51f', 5) +
      line('M100 18L130 36M130 18L100 36', '#e8403f', 8),
  );

/** An end of the rope, over the rim of the bin. */
export const ropesEnd = (): Picture =>
  drawing(30, 66, line('M24 6Q4 4 8 30Q12 48 6 58', HEMP, 9) + line('M6 56l-4 8M6 56l3 9', darker(HEMP, 0.2), 3));

/** Its door stands open, or there would be no cable. */
export const fuseBox = (): Picture =>
  drawing(
    110,
    170,
    box(4, 0, 102, 158, 8, '#9aa7b8') +
      box(12, 8, 86, 142, 5, '#4a5568') +
      shape('M55 12L80 54H30Z', '#ffd23e') +
      shape('M57 22L46 40H54L51 50L63 35H55Z', '#2b2633') +
      box(14, 156, 18, 14, 2, '#6b7a94') +
      box(78, 156, 18, 14, 2, '#6b7a94'),
  );
