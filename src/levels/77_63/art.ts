/*
 * Draws what the level shows: the students and their keeper as persons, the dormitory at night,
 * and the things with the pieces their scenes need. Each function joins strings of shapes and
 * hands them to drawing, so what is joined later lies over what came before. Lists that go by
 * number, such as students, PANES, looksOf and things, must keep their order, because the template
 * and the level pair them by index. Some measures also have to agree with places in the template,
 * among them the gate, the panes and the cells of the locker.
 */
import { box, dot, drawing, each, inset, line, oval, rows, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { down } from '../../art/places';
import { balloons } from '../../art/things/party';
import { loudspeaker } from '../../art/things/stage';
import type { Picture } from '../../engine';

// --- who is late, and who is awake --------------------------------------------------------------------------------------

/** From the front of the queue to its end. */
export const students: readonly Person[] = [
  person({ hair: 'spiky', clothes: 'hoodie', colour: '#ffb938', second: '#46557a', hat: 'headphones', hatColour: '#e8505b' }),
  person({ woman: true, hair: 'fringe', rearHair: 'pigtails', clothes: 'jumper', colour: '#ff8fb0', second: '#5a6fb0' }),
  person({ hair: 'crop', clothes: 'tracksuit', colour: '#3fa8a0', second: '#ffffff', skin: '#d99a6c' }),
  person({ hair: 'bowl', clothes: 'shirt', colour: '#e8f0ff', second: '#4a5a80', extras: ['glasses'] }),
  person({ woman: true, hair: 'parted', rearHair: 'longWavy', hairColour: '#8a4a2c', clothes: 'gown', colour: '#b06fe0', second: '#ffffff' }),
  person({ hair: 'afro', clothes: 'tShirt', colour: '#f0603f', second: '#3a4050', skin: '#b9794f' }),
  person({ woman: true, hair: 'bun', clothes: 'tracksuit', colour: '#5f8fe0', second: '#ffffff' }),
  person({ hair: 'undercut', clothes: 'jacket', colour: '#4f9a5f', second: '#3a4050', hat: 'cap', hatColour: '#ffd23e' }),
  person({
    woman: true,
    hair: 'swept',
    rearHair: 'shoulderHigh',
    clothes: 'sailor',
    colour: '#3f5fb0',
    second: '#ff5f6f',
    hat: 'beret',
    hatColour: '#d8453a',
  }),
  // Comes from work.
  person({ kind: 'panda', skin: '#ffffff', clothes: 'vest', colour: '#ff9f45', second: '#3a4050' }),
];

/**
 * Shared by figures and mouths, so that a mouth laid on a figure at the same place fits its face.
 */
const WIDTH = 134;
/**
 * A whole figure in one mood and pose, with a thing in hand if one is given. All figures get the
 * same width, so one can take the place of another without a jump in size.
 */
export const small = (who: Person, mood: Mood, pose: PoseName = 'standing', thing?: Picture): Picture => who.whole(mood, pose, thing).sized(WIDTH);

/**
 * Only the mouth, to be laid over a picture made by small. It must be sized like that picture, or
 * it would miss the face.
 */
export const speaking = (who: Person): Picture => who.mouth().sized(WIDTH);

/** In the scenes of all tricks, by their numbers. */
export const looksOf = (who: Person): readonly Picture[] => {
  // Serves the balloons, the springs and the tunnel, at 0, 3 and 8. The tunnel scene has no figure
  // to put it on, but the entry keeps the dance at index 9.
  const flying = small(who, 'delighted', 'cheering');
  return [
    flying,
    small(
      who.with({ hat: 'helmet', hatColour: '#ffc83d', clothes: 'worker', colour: '#4f7fc4', second: '#ffd36e' }),
      'smug',
      'holding',
      icon('toolbox', 90),
    ),
    small(who, 'shy', 'offering', icon('rose', 96)),
    flying,
    small(who.with({ hat: 'hood', hatColour: '#7a6fd0', clothes: 'robe', colour: '#7a6fd0', second: '#c9c0ff' }), 'kissing', 'holding'),
    small(who, 'winking', 'waving'),
    small(who, 'scared', 'cheering'),
    small(who, 'happy', 'holding', icon('teapot', 80)),
    flying,
    small(who, 'delighted', 'dancing1'),
  ];
};

/**
 * One description for all her pictures, so that she looks the same at the gate, over the basin and
 * locked out.
 */
export const keeper = person({
  woman: true,
  hair: 'rollers',
  hairColour: '#6b3f3a',
  clothes: 'padded',
  colour: '#d8453a',
  second: '#3f9a6b',
  extras: ['glasses', 'redCheeks'],
  belly: true,
});

// --- the dormitory at eleven ------------------------------------------------------------------------------------------------

const height = 1700;
/**
 * From a level x, counted from the middle, to a drawing x, counted from the left edge: -210
 * becomes 150.
 */
const right = (x: number): number => 360 + x;
/** Where the wall meets the ground. */
const FOOT = 62;

/** One for each student, in the order in which they fill. */
export const PANES = [
  [-60, 314],
  [60, 314],
  [180, 314],
  [300, 314],
  [-304, 412],
  [-202, 412],
  [-100, 412],
  [2, 412],
  [104, 412],
  [206, 412],
] as const;

/**
 * x and y are the middle of the glass, which is 72 by 68. atWindow has just that size and the
 * template puts it at the same PANES entry, so a lit window covers the glass and leaves the frame.
 * The sill juts out 6 on either side of the frame.
 */
const pane = (x: number, y: number, glass: string): string =>
  box(x - 44, y - 42, 88, 84, 6, '#f4e2c8') + box(x - 36, y - 34, 72, 68, 3, glass) + box(x - 50, y + 38, 100, 10, 4, '#e0c9a8');

/**
 * The whole backdrop in one picture, from the sky down to the lawn. Everything that changes later,
 * such as lit windows or the shut gate, is laid over it by the template and has to match its
 * measures.
 */
export const dormitory = (): Picture => {
  // Used as fractions of a width or a height. Stars and tufts both read entries i and i + 26 for
  // 26 values of i, so the list needs at least 52, and tuft i stands straight below star i.
  const chances = scattered(80, 7);
  // The radius runs through 2, 3 and 4 by turns.
  const stars = each(26, (i) => dot((chances[i] ?? 0) * 720, 40 + (chances[i + 26] ?? 0) * 300, 2 + (i % 3), '#ffffff', 'opacity=".8"'));
  // Each tuft is three blades from one root: after the left and the middle blade the path moves
  // back down before it draws the next.
  const grass = line(
    each(
      26,
      (i) => `M${Math.round((chances[i] ?? 0) * 720)} ${Math.round(down(FOOT) + 60 + (chances[i + 26] ?? 0) * 700)}l-6 -13m6 13v-16m0 16l7 -12`,
    ),
    '#5fae78',
    4,
  );
  // The opening is 160 wide and 250 - 62 = 188 high, which is the size of shutGate. Its middle is
  // at height 156, where the template places that picture. Move one and the other must follow.
  const [gateX, top, foot] = [right(-210), down(250), down(FOOT)];
  // Sky, stars and moon come first, then the wall over them, then windows, gate and ground. The
  // rows of bricks start at 10 and 56 by turns, half of their step of 92 apart, so that the joints
  // are staggered.
  return drawing(
    720,
    height,
    box(0, 0, 720, down(FOOT), 0, '#2b3670') +
      stars +
      shape('M590 214A48 48 0 1 0 616 288A42 42 0 0 1 590 214Z', '#fff3c4') +
      box(0, down(484), 720, 484 - FOOT, 0, '#c98a78') +
      each(rows(down(470), down(FOOT), 36), (y, i) =>
        line(
          each(rows(i % 2 ? 10 : 56, 720, 92), (x) => `M${x} ${y}h36`),
          '#d69a88',
          6,
        ),
      ) +
      box(0, down(498), 720, 22, 0, '#8f5a5a') +
      each(PANES, ([x, y]) => pane(right(x), down(y), '#46508a')) +
      // The gate, with its light on.
      box(gateX - 92, top - 10, 184, foot - top + 10, 6, '#7a4a50') +
      box(gateX - 80, top, 160, foot - top, 6, '#ffe3a0') +
      box(gateX - 80, foot - 50, 160, 50, 0, '#f2c98a') +
      shape(`M${gateX - 80} ${top}L${gateX - 50} ${top + 16}V${foot - 14}L${gateX - 80} ${foot}Z`, '#5fa8a0') +
      shape(`M${gateX + 80} ${top}L${gateX + 50} ${top + 16}V${foot - 14}L${gateX + 80} ${foot}Z`, '#5fa8a0') +
      box(gateX - 100, top - 44, 200, 38, 8, '#5a3a48') +
      // The lawn and the way.
      shape(`M0 ${foot}H720V${height}H0Z`, '#4f9a6c') +
      grass +
      shape(`M${gateX - 86} ${foot}H${gateX + 110}L720 ${down(-290)}V${down(-520)}L430 ${down(-300)}Z`, '#e3d3b4') +
      line(
        `M${gateX + 30} ${foot + 40}l40 30M${right(-70)} ${down(-40)}l44 34M${right(40)} ${down(-160)}l50 36M${right(190)} ${down(-260)}l50 36`,
        '#cdbb98',
        6,
      ) +
      box(gateX - 92, foot - 4, 200, 16, 6, '#b9a58a') +
      // Bicycles are allowed out all night.
      inset(icon('bicycle', 92), right(176), down(-392)) +
      inset(icon('bicycle', 92), right(238), down(-404)) +
      inset(icon('bicycle', 92), right(116), down(-404)) +
      // A lamp, and the light it gives.
      oval(right(84), down(FOOT) + 20, 150, 34, '#fff3b0', 'opacity=".22"') +
      box(right(80), down(236), 10, 236 - FOOT + 12, 4, '#3f4660') +
      dot(right(85), down(240), 20, '#fff3b0') +
      shape(`M${right(62)} ${down(246)}Q${right(85)} ${down(276)} ${right(108)} ${down(246)}Z`, '#3f4660'),
  );
};

/**
 * Two wings of 74 with a gap of 4 between them. The middle of the notice is at x 109, which is 29
 * right of the picture's middle at 80; the template sets its text at that 29.
 */
export const shutGate = (): Picture =>
  drawing(
    160,
    188,
    box(0, 0, 160, 188, 4, '#3f7f7a') +
      each([4, 82], (x) => box(x, 4, 74, 184, 4, '#5fa8a0') + box(x + 12, 18, 50, 62, 4, '#4b9189') + box(x + 12, 96, 50, 76, 4, '#4b9189')) +
      box(68, 92, 7, 30, 3, '#f2d27a') +
      box(85, 92, 7, 30, 3, '#f2d27a') +
      // Her own notice.
      box(62, 20, 94, 60, 3, '#fff6e4') +
      dot(109, 26, 4, '#e8505b'),
  );

/** On which the things lie for sale. */
export const blanket = (): Picture =>
  drawing(
    410,
    276,
    box(4, 10, 402, 262, 12, '#6f3f80') +
      box(4, 4, 402, 260, 12, '#f6e3c4') +
      each(rows(24, 400, 50), (x) => box(x, 4, 18, 260, 0, '#f0b9a0', 'opacity=".55"')) +
      line(
        each(rows(14, 400, 16), (x) => `M${x} 264V274`),
        '#f6e3c4',
        6,
      ),
  );

/**
 * The posts come first, so the board hides their tops. The board fills only the upper 60 of 84, so
 * its middle is 12 above the picture's middle, where the template puts the words.
 */
export const signBoard = (): Picture =>
  drawing(
    190,
    84,
    box(28, 50, 10, 34, 3, '#7a4f30') + box(150, 50, 10, 34, 3, '#7a4f30') + box(0, 0, 190, 60, 10, '#e8505b') + box(6, 6, 178, 48, 7, '#ff6f6f'),
  );

/** In front of the tunnel. */
export const grass = (): Picture =>
  drawing(
    190,
    44,
    each(rows(6, 184, 15), (x, i) =>
      shape(`M${x - 12} 44Q${x - 6} ${14 - (i % 3) * 5} ${x} 2Q${x + 6} ${18 - (i % 2) * 6} ${x + 13} 44Z`, i % 2 ? '#5fb87c' : '#3f8a5c'),
    ),
  );

/**
 * Upper left corners, three to a row. Cell 4 is at x 8 + 1 * 62 = 70 and y 34 + 1 * 66 = 100, the
 * middle one below, which locker draws in another way.
 */
const cells = rows(0, 6, 1).map((i) => [8 + (i % 3) * 62, 34 + Math.floor(i / 3) * 66] as const);
/** Parcels wait here; in the middle below is the keeper's. */
export const locker = (open = false): Picture =>
  drawing(
    200,
    176,
    box(0, 0, 200, 176, 10, '#3f5f9a') +
      box(6, 6, 188, 22, 6, '#ffc83d') +
      each(cells, ([x, y], i) =>
        i === 4
          ? open
            ? box(x, y, 58, 62, 4, '#26345f') + shape(`M${x} ${y}L${x - 26} ${y + 8}V${y + 70}L${x} ${y + 62}Z`, '#a9c6f0')
            : box(x, y, 58, 62, 4, '#ffe9a8') + dot(x + 50, y + 32, 4, '#c98a2a')
          : box(x, y, 58, 62, 4, '#8fb4e8') + dot(x + 50, y + 32, 4, '#3f5f9a'),
      ),
  );

// --- what helps --------------------------------------------------------------------------------------------------------------

const coil = (x: number, y: number) => line(`M${x - 12} ${y}h24l-24 10h24l-24 10h24l-24 10h24`, '#8fa0b8', 6);
/**
 * The coils without the shoes, for the scene in which the student already stands on them.
 */
export const springs = (): Picture => drawing(110, 44, coil(34, 6) + coil(76, 6));
/**
 * The coils start at 60, just below the soles, which end at 59.
 */
const springShoes = (): Picture =>
  drawing(
    100,
    100,
    coil(28, 60) +
      coil(74, 60) +
      shape('M6 54V30Q10 22 20 28L34 42Q48 44 48 56H8Q6 56 6 54Z', '#ff5f6f') +
      shape('M52 54V30Q56 22 66 28L80 42Q94 44 94 56H54Q52 56 52 54Z', '#ff5f6f') +
      box(6, 52, 42, 7, 3, '#ffffff') +
      box(52, 52, 42, 7, 3, '#ffffff'),
  );
/**
 * Drawn on a square of 100 like the shoes and the shovel, so that sized(76) in things brings all
 * three to one width.
 */
const cloak = (): Picture =>
  drawing(
    100,
    100,
    shape('M50 4Q74 6 74 34Q94 60 90 96Q50 86 10 96Q6 60 26 34Q26 6 50 4Z', '#7a6fd0') +
      shape('M50 14Q64 16 64 34Q50 48 36 34Q36 16 50 14Z', '#2f2a5a') +
      line('M50 46V88M30 50Q24 70 24 86M70 50Q76 70 76 86', '#a89ff0', 4) +
      each(
        [
          [36, 66],
          [64, 74],
          [48, 60],
        ],
        ([x, y]) => dot(x, y, 3.5, '#fff3a8'),
      ),
  );
/**
 * Used twice: among the things, and smaller beside the mound, where it digs.
 */
export const shovel = (): Picture =>
  drawing(
    100,
    100,
    line('M78 16L42 54', '#c98a4f', 9) +
      line('M68 8L88 26', '#8a5a34', 9) +
      shape('M30 44L54 68Q44 92 12 90Q8 58 30 44Z', '#9aa8bc') +
      line('M24 62Q18 72 20 82', '#dfe6f0', 5),
  );
/**
 * The size in which it lies about; the scene enlarges it to 130.
 */
export const bunch = (): Picture => balloons().sized(78);
/**
 * The scene takes this one at 50, a little larger than it lies about.
 */
export const boombox = (): Picture => loudspeaker('#4a3a6b').sized(46);

/** By their numbers. */
export const things = (): readonly Picture[] => [
  bunch(),
  icon('rescue-workers-helmet', 76),
  icon('rose', 76),
  springShoes().sized(76),
  cloak().sized(76),
  icon('fish', 76),
  icon('skateboard', 78),
  icon('package', 52),
  shovel().sized(76),
  boombox(),
];

/**
 * The dark rim is drawn over the body and the water over the rim, which leaves a dark edge around
 * the water.
 */
export const basin = (): Picture =>
  drawing(
    110,
    90,
    line('M36 26q-10 -12 0 -24M58 24q-10 -12 0 -24M80 26q-10 -12 0 -24', '#ffffff', 5, 'opacity=".85"') +
      shape('M6 40H104L92 82Q90 88 82 88H28Q20 88 18 82Z', '#f08f5a') +
      oval(55, 40, 49, 11, shaded('#f08f5a', 0.25)) +
      oval(55, 42, 42, 8, '#bfeaff') +
      line('M22 56L28 76', lighter('#f08f5a', 0.5), 6),
  );

/** Somebody is below it. */
export const mound = (): Picture =>
  drawing(
    130,
    70,
    shape('M4 66Q20 44 34 40Q48 8 72 18Q92 22 98 42Q116 46 126 66Z', '#8a5a3a') +
      dot(44, 44, 7, '#a8754f') +
      dot(76, 34, 6, '#a8754f') +
      dot(92, 54, 7, '#6f4428') +
      dot(30, 56, 5, '#6f4428'),
  );

/** A student who has got in. */
export const atWindow = (who: Person): Picture => drawing(72, 68, box(0, 0, 72, 68, 3, '#ffe08a') + inset(who.bust('delighted', 66), 3, 2));
