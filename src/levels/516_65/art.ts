/*
 * Draws the pictures of a swimming pool level by joining SVG fragments into strings and wrapping
 * them in drawings of a given size. Within a drawing y grows downwards from the top left, and
 * later fragments paint over earlier ones, so the order of joining is the order of depth. Makers
 * such as koi, bottle and hammer serve both a thing on offer and the same thing in use. The tables
 * things and taken list the nine rounds in one order, so a row moved in one must be moved in the
 * other.
 */
import { box, centred, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { type Mood, type PoseName, person } from '../../art/people';
import type { Pose } from '../../art/people/body';
import { PLACE, scenery } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { airTank } from '../../art/things/sundries';
import type { Picture } from '../../engine';

/**
 * Her yellow #ffc83d is repeated by hand in belly, so that the swollen belly passes for her
 * hoodie; change the two together. struck derives its singed figure from her with other hair, skin
 * and colours.
 */
export const girl = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longWavy',
  hairColour: '#3a2430',
  clothes: 'hoodie',
  colour: '#ffc83d',
  second: '#3f5f9a',
});
/**
 * The skin #e2a97c is repeated in landingNet for the fist on the handle, so a new skin here needs
 * the same change there.
 */
export const boss = person({
  hair: 'slick',
  hairColour: '#2b2226',
  belly: true,
  clothes: 'vest',
  colour: '#b8323f',
  second: '#2f2a3a',
  skin: '#e2a97c',
  necklace: ['gold', '#ffd23e'],
  extras: ['sunglasses', 'scar'],
});
export const helper = person({
  hair: 'crop',
  clothes: 'jumper',
  colour: '#4a6f5a',
  second: '#2f3a44',
  hat: 'beanie',
  hatColour: '#c8703a',
  skin: '#f0c49a',
});

/** Where the water begins, in the units of the level. */
export const SURFACE = 120;
/**
 * Turns the surface, counted upwards from the middle of the place, into a y counted downwards from
 * its top. A place 1600 high, for example, would give 800 - 120 = 680.
 */
const top = PLACE.height / 2 - SURFACE;
/**
 * The scenes follow these only in part. The wave in pool is eight pieces of 90 and so spans 720,
 * and the perspective lines meet around a fixed x of 360; another width would need those redrawn.
 */
const { width, height } = PLACE;

/**
 * Nineteen floats are centred on multiples of 40. The first runs from -12 to 12 and the last from
 * 708 to 732, so at a width of 720 the row is cut by both edges instead of stopping short.
 */
const buoys = (y: number): string =>
  line(`M0 ${y}H${width}`, '#e8f6fb', 3) + each(19, (i) => box(i * 40 - 12, y - 7, 24, 14, 7, i % 2 ? '#ffffff' : '#ee5a4c'));
/** Behind the pool: a hedge, and a parasol that nobody needs at night. */
const garden = (y: number): string =>
  each(11, (i) => dot(i * 72, y - 66 - (i % 3) * 12, 58, i % 2 ? '#2a5f58' : '#2f6a5f')) + box(0, y - 70, width, 80, 0, '#2a5f58');

/** The pool in section: its edge, where crooks sit, and below it tiles. */
export const pool = (): Picture =>
  scenery(
    skyAt('night') +
      garden(top - 50) +
      box(0, top - 62, width, 90, 0, '#b9c6d2') +
      line(`M0 ${top - 36}H${width}${each([60, 180, 300, 420, 540, 660], (x) => `M${x} ${top - 62}V${top}`)}`, '#98a8b8', 4) +
      box(354, top - 96, 12, 84, 3, '#8b99ad') +
      box(0, top - 16, width, 40, 0, '#eef4f8') +
      `<defs><linearGradient id="deep" x2="0" y2="1"><stop stop-color="#3fb0dc"/><stop offset=".4" stop-color="#2479b4"/><stop offset="1" stop-color="#174a86"/></linearGradient></defs>` +
      `<path d="M0 ${top}q45 -14 90 0t90 0t90 0t90 0t90 0t90 0t90 0t90 0V${height}H0Z" fill="url(#deep)"/>` +
      line(
        each([1, 2, 3, 4, 5, 6], (i) => `M0 ${top + i * 86}H${width}`) + each(8, (i) => `M${45 + i * 90} ${top + 20}V1262`),
        '#ffffff',
        3,
        'opacity=".13"',
      ) +
      line(`M0 ${top}q45 -14 90 0t90 0t90 0t90 0t90 0t90 0t90 0t90 0`, '#c9f0fb', 6) +
      buoys(top + 26) +
      shape(`M150 ${top + 40}H240L180 1262H20ZM470 ${top + 40}H520L640 1262H520Z`, '#ffffff', 'opacity=".07"') +
      box(0, 1256, width, height, 0, '#2f78b0') +
      box(0, 1250, width, 14, 0, '#7fbfe0') +
      line(
        `${each([-4, -3, -2, 2, 3, 4], (i) => `M${360 + i * 92} 1264L${360 + i * 190} ${height}`)}M0 1330H${width}M0 1430H${width}`,
        '#5a9ccb',
        4,
      ) +
      shape(`M316 1264H404L452 ${height}H268Z`, '#174a86') +
      `<g opacity=".85">${inset(icon('goggles'), 40, 1208, 84)}${inset(icon('thong-sandal'), 606, 1214, 62)}</g>` +
      each(scattered(12, 5), (chance, i) => dot(24 + chance * 670, top + 60 + i * 44, 4 + (i % 4) * 2, '#ffffff', 'opacity=".22"')),
  );

/** The same pool, once one stands at its edge. */
export const poolside = (): Picture =>
  scenery(
    skyAt('night') +
      garden(800) +
      box(0, 780, width, 30, 0, '#eef4f8') +
      box(0, 806, width, 200, 0, '#2f93c8') +
      line('M60 836h70M280 866h90M540 842h80M150 926h60M430 950h110', '#a9e0f5', 6) +
      buoys(890) +
      box(0, 976, width, 34, 0, '#eef4f8') +
      box(0, 1006, width, 8, 0, '#98a8b8') +
      box(0, 1014, width, height, 0, '#b9c6d2') +
      line(
        `${each([90, 200, 330, 480], (y) => `M0 ${1014 + y}H${width}`)}${each([-4, -3, -2, -1, 0, 1, 2, 3, 4], (i) => `M${360 + i * 90} 1014L${360 + i * 190} ${height}`)}`,
        '#9fb0c0',
        4,
      ),
  );

/** A rod in a fist, its line, and what girls are said to bite on. */
export const rod = (bait: Picture): Picture =>
  drawing(
    170,
    380,
    line('M160 130Q110 20 30 14', '#c98a4f', 7) +
      line('M30 14V280', '#e8f6f4', 2.5) +
      dot(30, 196, 10, '#ffffff') +
      shape('M20 196a10 10 0 0 1 20 0Z', '#ee4a3c') +
      inset(bait, -4, 276, 72),
  );

/**
 * Lays two round cheeks over a finished picture, 44 to either side of x 130. The shine moves 5
 * outwards on each, to 81 and 179, so they bulge away from each other.
 */
const puffed = (picture: Picture): Picture =>
  layered(
    picture,
    each([86, 174], (x) => dot(x, 168, 23, '#f3a99a') + dot(x + (x < 130 ? -5 : 5), 162, 8, '#ffffff', 'opacity=".5"')),
  );

/**
 * An arm that is not given is left out of the pose instead of being set to undefined, since
 * spreading undefined adds no key.
 */
const swimming = (left: Pose['left'], right: Pose['right']): Pose => ({ stance: 'stepLeft', ...(left && { left }), ...(right && { right }) });
/**
 * Takes a named pose or one built by swimming. The controller picks the pictures made with it by
 * position, from holding her breath at 0 to at ease at 5, so their order must stay.
 */
const look = (mood: Mood, pose: PoseName | Pose) => girl.whole(mood, pose);

/** Holding her breath, taking some, scared, sick, on the phone, at ease. */
export const looks = (): Picture[] => [
  puffed(look('suspicious', swimming('away', 'away'))),
  look('kissing', swimming('away', 'up')),
  look('scared', 'cheering'),
  look('sick', swimming('heart', 'away')),
  look('talking', swimming('away', 'ear')),
  look('happy', swimming('hip', 'up')),
];

export const belly = (): Picture =>
  drawing(
    150,
    130,
    oval(75, 66, 72, 62, '#e0a51f') + oval(75, 62, 70, 58, '#ffc83d') + oval(52, 40, 18, 11, '#fff', 'opacity=".5"') + dot(75, 92, 5, '#c98a1f'),
  );

/**
 * Fainting changes nothing but the eye, a cross in place of the dot. Body and size stay equal, so
 * the fish does not jump when one picture replaces the other.
 */
const koi = (fainted: boolean): Picture =>
  drawing(
    150,
    100,
    shape('M104 50Q138 14 148 18Q136 44 138 52Q146 84 146 88Q124 82 104 54Z', '#ff8a4a') +
      shape('M60 24Q78 2 98 16L90 32Z', '#ff8a4a') +
      oval(66, 52, 52, 31, '#ffffff') +
      shape('M52 22Q76 16 92 28Q86 48 66 46Q50 40 52 22ZM84 66Q104 58 112 56Q102 74 88 78Z', '#f2572c') +
      dot(14, 48, 8, '#ff7f9a') +
      dot(14, 60, 8, '#ff7f9a') +
      (fainted ? line('M32 34L44 46M44 34L32 46', '#3a2430', 5) : dot(38, 40, 8, '#3a2430') + dot(36, 38, 3, '#ffffff')) +
      oval(46, 58, 8, 5, '#ff9fb0'),
  );

/**
 * With null for the liquid the bottle is empty and has no bubbles. The label is painted after the
 * liquid and covers y 76 to 104, so of the bubbles at 74, 85, 96, 107 and 118 the second and third
 * are hidden.
 */
const bottle = (liquid: string | null, label: string): Picture =>
  drawing(
    70,
    140,
    shape('M24 14H46V34Q62 46 62 64V122Q62 136 48 136H22Q8 136 8 122V64Q8 46 24 34Z', '#dff6f8', 'stroke="#8fc4cf" stroke-width="4" opacity=".92"') +
      (liquid
        ? shape('M12 62H58V122Q58 132 48 132H22Q12 132 12 122Z', liquid) + each([24, 40, 32, 46, 20], (x, i) => dot(x, 74 + i * 11, 3, '#ffe9d0'))
        : '') +
      box(8, 76, 54, 28, 0, label) +
      box(22, 4, 26, 14, 4, label) +
      line('M20 54V66', '#ffffff', 5),
  );
/**
 * Keeps the frame, the cap and the foot at y 136 of the empty bottle, so it can take its place.
 * The cap sits at 34 instead of 4, which makes it 30 shorter.
 */
const crushed = (): Picture =>
  drawing(
    70,
    140,
    shape('M24 44H46L42 62L60 74L48 92L62 108L54 136H16L22 110L6 96L20 76L8 66L26 58Z', '#dff6f8', 'stroke="#8fc4cf" stroke-width="4"') +
      box(22, 34, 26, 14, 4, '#4f9dde'),
  );

/** One that squeaks: a head with a bellows at each end, as fat as there is air in it. */
const squeaker = (fat: number): string => {
  const barrel = (x: number, wide: number, high: number, colour: string) => box(x - wide / 2, 37 - high / 2, wide, high, 6, colour);
  // One bellows is built on either side of x 70 by multiplying with -1 and 1. The rings, 12 wide
  // and 10 apart, overlap by 2, and the end plates reach 62 from the middle, to 8 and 132 in a
  // drawing 140 wide.
  const ends = each(
    [-1, 1],
    (side) =>
      each([24, 34, 44], (x) => barrel(70 + side * x, 12, fat - 8, x === 34 ? '#ff8a94' : '#d93a4a')) +
      barrel(70 + side * 55, 14, fat + 4, '#ffd23e'),
  );
  return ends + barrel(70, 48, fat, '#ee4a5c');
};
/**
 * The head is painted over the top end of the handle. With a fatness of 58 its rings are 50 high
 * and its end plates 62; limp passes 32 and gets 24 and 36.
 */
const hammer = (): Picture =>
  drawing(
    140,
    140,
    `<g transform="rotate(20 70 70)">${box(61, 58, 18, 80, 8, '#3f6fd8')}${squeaker(58)}${box(54, 16, 32, 8, 4, '#ffffff', 'opacity=".6"')}</g>`,
  );
/** The same without its air. */
const limp = (): Picture =>
  drawing(
    140,
    140,
    `<g transform="rotate(20 70 70)">${line('M70 40Q62 96 84 130', '#3f6fd8', 16)}${squeaker(32)}${line('M58 26l8 20M80 26l-6 22', '#b8323f', 4)}</g>`,
  );

/**
 * The hose comes first because it starts at 78, 118, inside the cylinder: painted later, the
 * cylinder hides that end and the hose seems to come out of its side.
 */
const pump = (): Picture =>
  drawing(
    130,
    140,
    line('M78 118Q124 122 112 74Q106 50 124 36', '#3a3f52', 8) +
      box(34, 4, 64, 14, 7, '#3a3f52') +
      box(61, 14, 10, 44, 0, '#c3cad6') +
      box(48, 50, 36, 76, 8, '#3f7fd0') +
      box(54, 58, 7, 54, 3, '#bfe0ff') +
      box(30, 122, 72, 14, 7, '#3a3f52'),
  );

/** Long enough to reach the air: a pipe with a bend at its end. */
const pipe = (colour: string, shine: string, long: number): string =>
  line(`M14 ${long}H34V22H62`, colour, 20) +
  line(`M30 ${long - 10}V24`, shine, 4) +
  box(52, 8, 14, 28, 4, colour) +
  box(20, long / 2, 28, 12, 3, shine);
/**
 * The frame is 14 higher than the pipe is long because the foot is a stroke 20 wide centred on y =
 * long, so half of it, 10, hangs below.
 */
const ironPipe = (long: number): Picture => drawing(74, long + 14, pipe('#7f8ea3', '#d3dde8', long));
/** The same pipe in use: from her mouth up to the air. */
const snorkel = (): Picture =>
  drawing(
    120,
    420,
    line('M106 402H28V22H58', '#7f8ea3', 20) +
      line('M24 392V26', '#d3dde8', 4) +
      box(48, 8, 14, 28, 4, '#7f8ea3') +
      box(14, 200, 28, 12, 3, '#d3dde8'),
  );
/**
 * Uses the same pipe at the same length of 120 as the iron one on the other card, so that colour,
 * slime and flies tell them apart.
 */
const sewer = (): Picture =>
  drawing(
    110,
    140,
    moved(18, 0, pipe('#8a5f3c', '#b98a54', 120)) +
      shape('M70 34Q102 32 102 66Q102 82 94 78Q94 108 84 104Q76 104 78 84Q68 84 68 62Z', '#7a8f2f') +
      shape('M60 136Q64 112 86 116Q110 114 108 136Z', '#7a8f2f') +
      dot(84, 60, 6, '#a9bf4a') +
      inset(icon('fly'), 0, 6, 34) +
      inset(icon('fly'), 40, 62, 30) +
      line('M18 60q-8 -10 0 -20', '#8fae3c', 5),
  );

/** In the dark water light glass shows, on a card only a dark one. */
const dome = (size: number, glass = '#e9fbff', inside = '#dff8ff'): Picture =>
  drawing(
    200,
    200,
    shape('M16 176V104Q16 14 100 14T184 104V176Z', inside, 'opacity=".34"') +
      line('M16 176V104Q16 14 100 14T184 104V176', glass, 9) +
      line('M40 100Q42 56 74 42', '#ffffff', 10) +
      dot(100, 10, 10, glass) +
      box(6, 170, 188, 18, 9, '#c98a4f'),
  ).sized(size);

/**
 * Nothing in the picture tells what fills it: the controller writes 氢 on this card in the round at
 * index 4, the balloon's row in things.
 */
const balloon = (): Picture =>
  drawing(
    130,
    150,
    line('M65 120Q56 134 66 148', '#e8f6f4', 4) +
      oval(65, 62, 60, 60, '#e8505b') +
      shape('M57 128H73L65 118Z', '#b8323f') +
      oval(28, 30, 8, 13, '#ffffff', 'opacity=".55" transform="rotate(28 28 30)"'),
  );

/** O₂, as large as it will go. */
const oxygen = (): Picture =>
  drawing(
    110,
    150,
    box(42, 12, 26, 24, 5, '#8b99ad') +
      box(28, 4, 54, 14, 7, '#e8505b') +
      box(10, 30, 90, 116, 32, '#3fa8d8') +
      line('M26 56V66', '#bfe6fa', 8) +
      box(10, 72, 90, 50, 0, '#ffffff') +
      `<ellipse cx="42" cy="97" rx="15" ry="17" fill="none" stroke="#1f5f8f" stroke-width="9"/>` +
      line('M70 98Q76 88 83 94Q88 101 70 115H88', '#1f5f8f', 7),
  );

/**
 * The tank is set in last and covers the lower end of the hose, which stops at 122, 116, so the
 * two look joined.
 */
const mask = (): Picture =>
  drawing(
    150,
    190,
    line('M100 56Q148 70 122 116', '#3a3f52', 9) +
      oval(75, 48, 34, 24, '#3f6f8f') +
      oval(75, 44, 28, 17, '#bfe6fa') +
      inset(airTank(150), 78, 84, 64),
  );

/**
 * Three stalks wave up from y 146. The last stretch is 50 for the outer ones and 72 for the middle
 * one, which puts their tips at 38 and 16.
 */
const weed = (): Picture =>
  drawing(
    110,
    150,
    each([28, 54, 82], (x, i) => line(`M${x} 146q-20 -30 0 -58t0 -${50 + (i % 2) * 22}`, ['#3fa86a', '#6fd07a', '#4fbf74'][i] as string, 16)) +
      each(
        [
          [18, 40, 8],
          [96, 26, 10],
          [64, 10, 6],
          [100, 70, 6],
        ],
        ([x, y, r]) => dot(x, y, r, '#e4fbff') + dot(x - 2, y - 2, r * 0.3, '#ffffff'),
      ),
  );

const plank = (): Picture =>
  drawing(
    170,
    70,
    box(4, 14, 162, 44, 8, '#a8703f') +
      box(4, 10, 162, 40, 8, '#d9a066') +
      line('M20 24H88M70 36H150M110 22H140', '#b8804a', 4) +
      dot(18, 40, 4, '#6f4a2c') +
      dot(152, 22, 4, '#6f4a2c'),
  );

/**
 * Each row is x, y and radius. The shine is worked out from the radius: for 18 it lies 6 up and
 * left and has a radius of 4.5. cloud repeats this yellow, so a new colour belongs in both.
 */
const ownGas = (): Picture =>
  drawing(
    140,
    140,
    dot(62, 82, 50, '#e9f59a', 'opacity=".75"') +
      inset(icon('peach'), 28, 46, 70) +
      each(
        [
          [112, 44, 18],
          [92, 16, 11],
          [126, 14, 7],
        ],
        ([x, y, r]) => dot(x, y, r, '#e9f59a') + dot(x - r / 3, y - r / 3, r / 4, '#ffffff'),
      ),
  );
/** A bubble of it, large enough for a head. */
const cloud = (): Picture =>
  drawing(
    200,
    330,
    dot(100, 96, 92, '#e9f59a', 'opacity=".42"') +
      line('M36 74Q46 34 84 24', '#ffffff', 8) +
      each(
        [
          [40, 214, 14],
          [28, 250, 10],
          [44, 280, 7],
        ],
        ([x, y, r]) => dot(x, y, r, '#e9f59a', 'opacity=".85"'),
      ),
  );

const herring = (): Picture =>
  drawing(
    150,
    130,
    line('M40 44Q28 28 40 14M76 38Q64 22 76 6M110 44Q98 28 110 14', '#9fbf3c', 8) +
      shape('M16 62V104Q16 124 75 124T134 104V62Z', '#d8a93a') +
      oval(75, 62, 59, 18, '#f3d98a') +
      inset(icon('fish'), 44, 34, 58) +
      box(40, 86, 70, 24, 5, '#e8505b'),
  );

/**
 * Both cards of the round show the same phone at the same spot; the cable and the two sparks are
 * what mark the wrong one.
 */
const phone = (leaks: boolean): Picture =>
  drawing(
    130,
    130,
    inset(icon('mobile-phone'), 14, 14, 100) +
      (leaks
        ? line('M64 112Q58 126 78 126H100L108 120', '#3a3f52', 7) + inset(icon('high-voltage'), 84, 72, 46) + inset(icon('high-voltage'), 0, 4, 40)
        : ''),
  );

/** The things of each round: with air, and with a catch. */
export const things: readonly (readonly [right: Picture, wrong: Picture])[] = [
  [koi(false), icon('cut-of-meat')],
  [bottle(null, '#4f9dde'), bottle('#6a3226', '#e8403f')],
  [hammer(), pump()],
  [ironPipe(120), sewer()],
  [dome(130, '#2f7fa8', '#4fa8d0'), balloon()],
  [oxygen(), icon('ring-buoy')],
  [weed(), plank()],
  [ownGas(), herring()],
  [phone(false), phone(true)],
];

/** What she takes, each with its place and, where the air goes out of it, how it looks then. */
export const taken: readonly { readonly at: readonly [x: number, y: number]; readonly shown: readonly Picture[] }[] = [
  { at: [74, 14], shown: [koi(false).sized(120), koi(true).sized(120)] },
  { at: [72, 36], shown: [bottle(null, '#4f9dde'), crushed()] },
  { at: [84, 46], shown: [hammer(), limp()] },
  { at: [-50, 210], shown: [snorkel()] },
  { at: [0, 66], shown: [dome(230)] },
  { at: [0, -36], shown: [mask()] },
  { at: [88, 42], shown: [weed()] },
  { at: [0, -12], shown: [cloud()] },
  { at: [66, 30], shown: [phone(false).sized(80)] },
];

/** A bubble of air with a thing in it. */
export const inBubble = (thing: Picture): Picture => {
  // The dark disc lies 4 lower and is 2 larger in radius than the pale one, so 6 of it show at the
  // bottom as a shadow. The thing is fitted into 120, within an inner disc 152 across.
  return drawing(
    190,
    176,
    dot(95, 88, 86, '#0f4a58', 'opacity=".35"') +
      dot(95, 84, 84, '#f3fdff') +
      dot(95, 84, 76, '#d3f1f3') +
      line('M34 70Q40 38 68 24', '#ffffff', 9) +
      centred(thing, 95, 84, 120),
  );
};

/** An old acquaintance of all who take meat into the water. */
export const shark = (): Picture =>
  drawing(
    330,
    190,
    shape('M130 46Q150 0 178 4Q172 30 196 52Z', '#5f7f96') +
      shape('M286 90Q318 40 328 46Q316 84 318 96Q326 138 326 146Q300 138 284 104Z', '#5f7f96') +
      shape('M10 104Q40 38 150 40Q240 42 300 96Q240 150 150 156Q60 158 10 104Z', '#7f9fb5') +
      shape('M30 120Q80 168 170 154Q240 146 286 106Q200 126 120 116Z', '#eef6fa') +
      shape('M22 108Q60 106 116 118Q90 150 56 142Q34 132 22 108Z', '#8f2f3f') +
      shape('M28 108L38 122L48 108L58 124L70 110L80 126L92 112L104 120L110 116L60 104Z', '#ffffff') +
      dot(84, 78, 11, '#ffffff') +
      dot(80, 80, 6, '#2b2430') +
      line('M66 62L98 68', '#3f5f74', 7) +
      line('M180 84v34M196 86v30M212 88v26', '#5f7f96', 5) +
      shape('M150 146Q170 184 206 186Q196 160 200 144Z', '#5f7f96'),
  );

/** What is left to be seen of somebody who holds a live wire. */
export const struck = (): Picture =>
  drawing(
    300,
    400,
    shape(
      'M150 6L176 60L232 30L222 92L288 98L244 146L296 190L236 206L268 268L206 262L204 330L152 292L102 336L92 268L30 270L62 210L4 192L56 148L12 100L78 92L66 32L124 60Z',
      '#ffe25a',
    ) +
      inset(
        girl
          .with({ hair: 'shock', rearHair: null, hairColour: '#2b2226', skin: '#cdb3a6', colour: '#8a7a5a', second: '#5a5566' })
          .whole('dizzy', 'cheering'),
        20,
        10,
      ) +
      inset(icon('high-voltage'), 6, 120, 70) +
      inset(icon('high-voltage'), 226, 200, 70),
  );

export const splash = (): Picture =>
  drawing(
    260,
    130,
    each(
      [
        [30, 60, 12],
        [62, 26, 15],
        [130, 12, 12],
        [198, 26, 15],
        [232, 62, 12],
        [96, 44, 10],
        [166, 46, 10],
      ],
      ([x, y, r]) => dot(x, y, r, '#d9f8f6'),
    ) + shape('M20 124Q40 70 70 100Q84 50 112 96Q130 40 150 96Q176 50 190 100Q222 70 240 124Z', '#aee9e6'),
  );

/**
 * The outer ring with half its stroke reaches 142 + 3.5 sideways and 22 + 3.5 up and down from the
 * centre, which just fits the frame of 300 by 60.
 */
export const ripple = (): Picture =>
  drawing(
    300,
    60,
    `<ellipse cx="150" cy="30" rx="142" ry="22" fill="none" stroke="#d9f8f6" stroke-width="7"/><ellipse cx="150" cy="30" rx="92" ry="13" fill="none" stroke="#d9f8f6" stroke-width="5"/>`,
  );

/** The water before the chest of whoever looks out of it. */
export const waterline = (): Picture =>
  drawing(
    290,
    270,
    '<defs><radialGradient id="near" cy=".3"><stop offset=".6" stop-color="#2f86bf" stop-opacity=".72"/><stop offset="1" stop-color="#2f86bf" stop-opacity="0"/></radialGradient></defs>' +
      shape('M0 24q36 -16 72 0t73 0t73 0t72 0V270H0Z', 'url(#near)') +
      line('M4 24q36 -16 71 0t70 0t70 0t71 0', '#d9f8f6', 6),
  );

const rising = (x: number, y: number, r: number) => dot(x, y, r, '#e4fbff', 'opacity=".85"') + dot(x - r / 3, y - r / 3, r / 4, '#ffffff');
/**
 * Five bubbles zigzag upwards from y 130 to 10. The lowest ends at 141 and the topmost begins at
 * 3, so the frame of 150 cuts neither.
 */
export const air = (): Picture =>
  drawing(90, 150, rising(40, 130, 11) + rising(62, 96, 15) + rising(30, 66, 9) + rising(54, 36, 12) + rising(38, 10, 7));

/** For the catch of the night: over somebody's head, its handle in a fist at the right end. */
export const landingNet = (): Picture =>
  drawing(
    380,
    310,
    shape('M10 262Q6 40 112 14Q218 40 214 262Z', '#ffffff', 'opacity=".16"') +
      line(
        'M112 14Q60 90 52 276M112 14Q96 120 92 284M112 14Q128 120 132 284M112 14Q164 90 172 276M48 70Q112 100 176 70M22 130Q112 168 202 130M12 196Q112 236 212 196',
        '#f3efe0',
        5,
      ) +
      `<ellipse cx="112" cy="262" rx="102" ry="24" fill="none" stroke="#c98a4f" stroke-width="13"/>` +
      line('M214 262H366', '#c98a4f', 14) +
      dot(340, 262, 17, '#e2a97c') +
      line('M334 250v24M343 250v24', '#c48a5e', 3),
  );

/** For the koi that helped her: a bowl of its own, and a medal on it. */
export const hero = (): Picture =>
  drawing(
    200,
    200,
    oval(100, 190, 70, 9, '#7f90a2') +
      shape('M42 26Q-6 70 14 128Q30 184 62 188H138Q170 184 186 128Q206 70 158 26Z', '#e6f8ff', 'stroke="#ffffff" stroke-width="6"') +
      shape('M14 76H186Q194 106 186 128Q170 180 138 184H62Q30 180 14 128Q6 106 14 76Z', '#7fd0f0') +
      inset(koi(false), 36, 80, 126) +
      dot(40, 106, 5, '#ffffff') +
      dot(32, 90, 3.5, '#ffffff') +
      `<ellipse cx="100" cy="26" rx="58" ry="10" fill="#d3f1fb" stroke="#ffffff" stroke-width="6"/>` +
      inset(icon('1st-place-medal'), 136, 122, 62),
  );
