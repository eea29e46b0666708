/*
 * Draws the pictures for a level with ten doors in a flooded corridor: the place itself, the
 * water, the door leaves, the characters and the things that open doors. Most are functions that
 * compose a fresh drawing from shape strings, in which later parts cover earlier ones. The people
 * are built once, and their poses or busts are taken from them. Sizes and centres are shared
 * between pictures that lie on one another, such as the cracks and the front door, so such numbers
 * should change together.
 */
import { worker } from '../../art/cast';
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { down, PLACE, scenery } from '../../art/places';
import { bush } from '../../art/things/city';
import { silhouette } from '../../art/treatments';
import type { Picture } from '../../engine';
import { DOOR, leaf } from '../toolkit/families/doors/template';

const { width, height } = PLACE;
/**
 * The walls, floor, steps and rivets are lighter or darker shades of this one colour, so changing
 * it recolours the corridor as a whole.
 */
const RUST = '#b5533a';
/**
 * Shared by the near wave and the puddles, so that what is left on the floor matches the water.
 */
const TEAL = '#1fa6a6';

// --- the corridor -----------------------------------------------------------------------------------------------------

const rivets = (x: number): string => each([700, 560, 420, 280, 140, 0], (y) => dot(x, down(y), 6, lighter(RUST, 0.3)));
/**
 * A faint disc of radius 74 makes the glow, and the glass and its two bars go on top. The parts
 * are placed from x, the middle of the lamp, which is why the glass starts 22 to the left and is
 * 44 wide.
 */
const lamp = (x: number): string =>
  dot(x, down(330), 74, '#ffd97a', 'opacity=".22"') +
  box(x - 22, down(356), 44, 58, 16, '#ffe9a8') +
  line(`M${x - 22} ${down(338)}h44M${x - 22} ${down(318)}h44`, '#6b2f2a', 5);

/** Where the doors stand: one step for each, and daylight behind the last. */
const steps = each(10, (i) => {
  // Five narrower for each step back, from 300 at the front to 255 at the tenth, which gives the
  // depth. Each is centred on x 410, the middle of the exit as well.
  const wide = 300 - i * 5;
  // Steps rise by 17.25 but are 18 high, so neighbours overlap by 0.75 and no gap shows between
  // them. Odd ones are lighter, which keeps the edges visible.
  return box(410 - wide / 2, down(-66 + i * 17.25), wide, 18, 0, lighter(RUST, 0.1 + (i % 2) * 0.14));
});
/**
 * Sky first, then sun, sea and sand. The sky reaches from height 404 down to 78; the sand starts
 * at 146 and is 68 high, so it ends on the same line. It also covers the lowest 6 of the sea.
 */
const exit =
  box(294, down(404), 232, 326, 0, '#9fe0ff') +
  dot(470, down(350), 30, '#ffe27a') +
  box(294, down(200), 232, 60, 0, '#3fb5e0') +
  box(294, down(146), 232, 68, 0, '#fbe3a8');

/**
 * The order is what makes the depth work: walls, pipe and lamp first, then the exit, then the
 * floor over the lower wall, and the steps on top of that. The seams come last and so run across
 * everything.
 */
export const corridor = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, RUST) +
      box(150, 0, 420, down(-60), 0, shaded(RUST, 0.22)) +
      line(`M150 0V${down(-60)}M570 0V${down(-60)}`, shaded(RUST, 0.42), 12) +
      line(`M0 ${down(470)}H720`, '#7f8fa0', 26) +
      line(`M0 ${down(476)}H720`, '#a9b8c6', 7) +
      each([90, 400, 640], (x) => box(x, down(490), 18, 40, 4, '#66758a')) +
      rivets(22) +
      rivets(128) +
      rivets(592) +
      rivets(698) +
      lamp(76) +
      exit +
      shape(`M0 ${down(-60)}H720V${height}H0Z`, shaded(RUST, 0.5)) +
      steps +
      line(`M0 ${down(-110)}H720M0 ${down(-180)}H720M250 ${down(-60)}L120 ${down(-280)}M470 ${down(-60)}L600 ${down(-280)}`, shaded(RUST, 0.35), 5),
  );

/** Dry, and full of what somebody has left there. */
export const quay = (): Picture =>
  drawing(
    width,
    640,
    box(0, 0, width, 640, 0, '#e6b795') +
      box(0, 0, width, 24, 0, '#ffc83d') +
      each(13, (i) => shape(`M${i * 60} 24L${i * 60 + 24} 0h26L${i * 60 + 26} 24Z`, '#3a2b33')) +
      line(
        each(7, (i) => `M0 ${110 + i * 90}H720`),
        '#d6a27e',
        5,
      ),
  );

/**
 * Each repeat is 120 wide, one hump up and its mirror image down, so seven reach x 840 and pass
 * the right edge of the 760 wide wave. A curve gets only halfway to its control point: with top 20
 * the line runs between 12 and 28, which leaves room for the stroke.
 */
const crest = (top: number) => `M0 ${top}${'q30 -16 60 0t60 0'.repeat(7)}`;

/** Before the woman, or behind her. */
export const wave = (near: boolean): Picture =>
  drawing(
    760,
    440,
    shape(`${crest(20)}V440H0Z`, near ? TEAL : '#5fd0c8', `opacity="${near ? 0.9 : 0.72}"`) +
      line(crest(20), '#d5fffa', 7) +
      each(scattered(16, near ? 3 : 8), (chance, i) => line(`M${chance * 700} ${60 + i * 22}q16 -9 32 0`, '#a5f2ea', 5, 'opacity=".6"')),
  );

/**
 * All three lie within the 720 by 150 picture; the right one ends at x 710.
 */
export const puddles = (): Picture => drawing(720, 150, oval(120, 40, 90, 12, TEAL) + oval(430, 90, 130, 14, TEAL) + oval(640, 46, 70, 9, TEAL));

/**
 * The tube is drawn empty: its dark recess is 24 wide and runs from y 14 to 146. The marks are 32
 * apart, long and short in turn.
 */
export const gauge = (): Picture =>
  drawing(
    64,
    160,
    box(0, 0, 64, 160, 14, '#e9f5f5') + box(12, 14, 24, 132, 6, '#3a4f5f') + line('M42 24H56M42 56H50M42 88H56M42 120H50', '#3a4f5f', 4),
  );

// --- doors ------------------------------------------------------------------------------------------------------------

const edge = 'stroke="#3a2b33" stroke-width="5" stroke-linejoin="round"';
/**
 * Bricks are 66 wide at a distance of 72, leaving joints of 6, and odd rows are shifted by 36,
 * half that distance. The last brick of a row is cut to end at x 220: the one at 196 is 24 wide,
 * the one at 160 is 60.
 */
const masonry = (colour: string) =>
  each(8, (row) =>
    each(row % 2 ? [-20, 52, 124, 196] : [16, 88, 160], (x) =>
      box(Math.max(14, x), 16 + row * 39, Math.min(66, x < 0 ? 60 : 220 - x), 34, 4, colour),
    ),
  );

/** The front one first. */
export const doors: readonly Picture[] = [
  leaf('#c9603f', box(34, 40, 168, 200, 8, '#bfeaf5', edge) + line('M60 200L120 70M96 214L160 80', '#ffffff', 12, 'opacity=".7"')),
  leaf('#8fa0b0', line('M24 70H212M24 250H212', '#6b7c8f', 26) + each([50, 118, 186], (x) => dot(x, 70, 7, '#d5dfe8') + dot(x, 250, 7, '#d5dfe8'))),
  leaf('#4fb8c8', dot(118, 160, 84, '#2f8fa0') + dot(118, 160, 70, '#bff2f5') + inset(silhouette(icon('spiral-shell'), '#2f8fa0'), 66, 108, 104)),
  leaf('#e0c4a8', masonry('#d8734f')),
  leaf('#7f5fc0', dot(118, 160, 88, 'none', 'stroke="#e6c8ff" stroke-width="7"') + dot(118, 160, 72, 'none', 'stroke="#e6c8ff" stroke-width="4"')),
  leaf('#ff9fa8', dot(70, 70, 26, '#fff', edge) + dot(166, 70, 26, '#fff', edge) + dot(74, 74, 11, '#3a2b33') + dot(162, 74, 11, '#3a2b33')),
  leaf(
    '#8a7f78',
    shape('M20 90L60 30L120 50L190 24L216 110L200 240L214 316H22L36 220Z', '#b5aaa0') + line('M118 50L104 120L130 190L112 316', '#5f564f', 8),
  ),
  leaf('#f0b06b', box(26, 30, 184, 250, 20, '#ffe3b8')),
  leaf('#3f9a5a', box(30, 30, 176, 230, 12, '#ffc83d') + box(44, 44, 148, 202, 6, '#e6f7d5')),
  leaf(
    '#46557a',
    box(22, 30, 192, 190, 14, '#232b40') + each([70, 118, 166], (x, i) => dot(x, 270, 13, ['#ff6f6f', '#ffd23e', '#7ed06a'][i] as string)),
  ),
];

/**
 * As large as a door, so it can be laid over a leaf without an offset. The five cracks spread from
 * (118, 140), the exact middle of the pane in the first door, and their ends stay within that
 * pane, x 34 to 202 and y 40 to 240. Moving the pane means moving them.
 */
export const cracks = (): Picture =>
  drawing(
    DOOR.width,
    DOOR.height,
    line('M118 140L80 90L90 50M118 140L170 96L196 104M118 140L150 200L140 236M118 140L64 176L40 170M118 140L108 60', '#4f8fa8', 5),
  );

/** Lips around the dark, or closed over what is inside. */
export const mouth = (open: boolean): Picture =>
  open
    ? drawing(
        200,
        150,
        oval(100, 75, 98, 73, '#e03f5c') +
          oval(100, 75, 78, 55, '#5a1226') +
          oval(100, 112, 44, 18, '#ff7f8f') +
          shape('M40 44Q100 10 160 44L150 62L134 40L118 58L100 36L82 58L66 40L50 62Z', '#ffffff'),
      )
    : drawing(200, 150, oval(100, 75, 92, 36, '#e03f5c') + line('M16 75Q60 90 100 75T184 75', '#8a1f3a', 8));

/** Sweet potato, on duty. */
export const sweetPotato = (): Picture =>
  drawing(
    150,
    170,
    shape('M75 6Q140 30 138 96Q132 160 75 164Q18 160 12 96Q10 30 75 6Z', '#b04f7f') +
      line('M40 50q16 -6 26 0M90 140q14 6 26 -2M30 110q10 6 20 2', '#8a3560', 5) +
      dot(54, 84, 9, '#2b1a2e') +
      dot(96, 84, 9, '#2b1a2e') +
      dot(57, 81, 3, '#fff') +
      dot(99, 81, 3, '#fff') +
      oval(75, 110, 14, 9, '#5a1226') +
      line('M14 76Q10 20 75 18Q140 20 136 76', '#2f3a4f', 9) +
      box(2, 68, 22, 38, 9, '#2f3a4f') +
      box(126, 68, 22, 38, 9, '#2f3a4f') +
      line('M136 104Q130 124 98 120', '#2f3a4f', 6),
  );

const examiner = person({
  age: 'child',
  woman: true,
  hair: 'fringe',
  rearHair: 'pigtails',
  clothes: 'school',
  colour: '#e8505b',
  extras: ['glasses'],
});
/**
 * Both busts come from the same person at the same width, so one can replace the other in place
 * and only the expression changes.
 */
export const examinerIs = { smug: examiner.bust('smug', 150), laughing: examiner.bust('delighted', 150) };

// --- who is in the water ----------------------------------------------------------------------------------------------

export const woman = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longStraight',
  hairColour: '#5c3526',
  clothes: 'hoodie',
  colour: '#ffd23e',
  second: '#46557a',
  bag: ['backpack', '#ff7f6b'],
});

/** From the shoulder to the wrist. */
export const arm = (): Picture => drawing(100, 20, box(0, 1, 100, 18, 9, '#f8cfac') + box(0, 0, 56, 20, 9, '#ffd23e'));
/**
 * The palm is centred at y 22, half the height, so it lines up with the arm when their middles do.
 * The four fingers point right, the way the arm runs, and the skin colour is the same as the
 * arm's.
 */
export const hand = (): Picture => drawing(44, 44, dot(18, 22, 12, '#f8cfac') + line('M18 14L24 4M22 16L34 8M24 21L40 19M23 27L36 31', '#f8cfac', 7));

// --- what opens the doors ---------------------------------------------------------------------------------------------

export const turnedRound = (picture: Picture): Picture => drawing(picture.width, picture.height, mirrored(picture.width, inset(picture, 0, 0)));

/** Behind his bush, on his break. */
export const crouching = (): Picture => drawing(120, 120, inset(worker.bust('calm', 108), 6, 0) + inset(bush('#6fbf4c', 124), -2, 62));

/** It stamps its feet. */
export const potato = (): Picture =>
  drawing(
    100,
    104,
    line('M36 78V94M64 78V94', '#8a5a2f', 8) +
      oval(32, 97, 13, 7, '#e8505b') +
      oval(68, 97, 13, 7, '#e8505b') +
      shape('M50 4Q88 10 88 48Q88 86 50 86Q12 86 12 48Q12 10 50 4Z', '#d9a860') +
      dot(28, 26, 4, '#b0803c') +
      dot(74, 64, 4, '#b0803c') +
      line('M28 34L42 40M72 34L58 40', '#4a2b14', 6) +
      dot(38, 46, 5.5, '#4a2b14') +
      dot(62, 46, 5.5, '#4a2b14') +
      line('M40 66Q50 58 60 66', '#4a2b14', 5),
  );

/**
 * The post comes first so that the board hides its top: it begins at y 50, while the board reaches
 * down to 64. The grass comes last and hides the foot.
 */
export const signBoard = (): Picture =>
  drawing(
    120,
    120,
    box(54, 50, 13, 68, 4, '#8f5429') +
      box(2, 12, 116, 52, 8, '#9a5f33') +
      line('M14 20H106', '#c98a4f', 4) +
      shape('M30 118Q36 98 44 118ZM76 118Q84 96 90 118Z', '#6fbf4c'),
  );

// --- the end ----------------------------------------------------------------------------------------------------------

export const prince = person({
  hair: 'sideCombed',
  hairColour: '#e0a63f',
  clothes: 'tuxedo',
  colour: '#2fa89a',
  second: '#ffd23e',
  hat: 'crown',
  hatColour: '#ffc83d',
});
/** What he was, and is again. */
export const frog = (): Picture => drawing(200, 210, inset(icon('crown', 84), 58, 0) + inset(icon('frog', 170), 15, 40));
/**
 * Four opaque discs of one colour merge into a single cloud. They stay within the picture, the
 * widest at 16 from the top and the lowest ending at y 230, so no edge is cut off.
 */
export const smoke = (): Picture =>
  drawing(
    260,
    240,
    each(
      [
        [70, 130, 60],
        [130, 90, 74],
        [190, 136, 60],
        [130, 160, 70],
      ],
      ([x, y, r]) => dot(x, y, r, '#f4f9f5'),
    ) + moved(0, 0, inset(icon('sparkles', 90), 150, 20)),
  );
