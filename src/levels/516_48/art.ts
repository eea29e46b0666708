/*
 * Draws the pictures for a level in which one of two look-alike men is an alien in disguise.
 * Shapes are SVG strings joined with +, and what comes later in a sum lies on top. Pictures made
 * with layered share the coordinates of the standing figure, so a feature drawn here falls on the
 * right spot when the template lays it over a body. Pictures made with drawing have a frame of
 * their own, given by their first two numbers. Both men come from one base figure, which keeps
 * them alike until a test shows a difference.
 */
import { policeman, youngMan } from '../../art/cast';
import { alien } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { sleepMark } from '../../art/marks';
import { palette, shaded } from '../../art/palette';
import { FIGURE, type Mood } from '../../art/people';
import { legsOf } from '../../art/people/body';
import { GROUND, PLACE, room } from '../../art/places';
import type { Picture } from '../../engine';

export const chief = policeman.with({ belly: true, beard: 'moustacheTwirl', hairColour: '#6b5a52' });

/** Either of the two, and what is under the disguise of one. */
export const suspect = youngMan;
export const unmasked = alien.with({ hair: 'undercut' });
const SKIN = '#f8cfac';
const GREEN = '#a9e07a';
const HOODIE = '#ffb938';

/** What a drawing of a figure shows in one part of it. */
const within = (x: number, y: number, width: number, height: number, shapes: string): string =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${shapes}</svg>`;

/**
 * The height, counted downwards, at which the figure is cut in two: trousers above, bare legs
 * below.
 */
const KNEES = 308;
/**
 * Two windows meet at KNEES: the upper one shows the usual figure, the lower one bare legs in
 * SKIN. The windows keep the coordinates of the figure and cut off what lies outside, so nothing
 * has to be moved. The two boxes are the rolled hems; they run from 300 to 313 and hide the seam
 * at 308, hence they come last.
 */
export const rolledTrousers = (): Picture =>
  layered(
    within(0, 0, FIGURE.width, KNEES, inset(suspect.whole('shy'), 0, 0)) +
      within(0, KNEES, FIGURE.width, FIGURE.height - KNEES, legsOf('standing', SKIN, { length: 0, colour: '', shoes: '#f4f4f7' })) +
      box(96, KNEES - 8, 32, 13, 6, '#6b7a9f') +
      box(132, KNEES - 8, 32, 13, 6, '#6b7a9f'),
  );
/**
 * Six columns of three hairs. The column index modulo 3 shifts and slants them so that they look
 * uneven: x 105 starts at 322 and leans left by 2, x 112 starts at 325 and falls straight, x 119
 * starts at 328 and leans right by 2. The first hair begins below the hems, which end at 313.
 */
export const legHair = (): Picture =>
  layered(
    line(
      each([105, 112, 119, 141, 148, 155], (x, i) => each([322, 332, 342], (y) => `M${x} ${y + (i % 3) * 3}l${(i % 3) * 2 - 2} 5`)),
      '#35231d',
      2.4,
    ),
  );

/**
 * The darker outline is the hair, the paler shape the inside as seen from below. wigOff passes it
 * along with the raised right arm.
 */
const wig = (): Picture =>
  drawing(
    100,
    76,
    shape('M8 64Q-2 22 26 16L24 4L42 12L50 0L60 11L76 3L76 17Q102 24 92 64Q86 72 80 60Q76 46 50 46Q24 46 20 60Q14 72 8 64Z', '#35231d') +
      shape('M20 60Q24 46 50 46Q76 46 80 60Q50 50 20 60Z', '#a88468') +
      line('M22 32Q34 22 50 24', '#5f4538', 5),
  ).sized(76);

/** He lifts his wig, and is bald below it. */
export const wigOff = (): Picture => suspect.with({ hair: 'bald' }).whole('shy', { right: 'up' }, wig());

/**
 * The same man in short sleeves. Just his arms are used, laid over the body in its usual clothes.
 */
const bareArms = suspect.with({ clothes: 'tShirt' });
/**
 * Body and head go in at 0, 0, so arms taken from any variant of the same figure fit on without
 * being moved.
 */
const armless = (mood: Mood): string => inset(suspect.body(), 0, 0) + inset(suspect.head(mood), 0, 0);
export const strongArm = (): Picture =>
  layered(armless('happy'), bareArms.arms({ left: 'up', right: 'hip' }), dot(49, 199, 5, shaded(SKIN, 0.3)), dot(49, 199, 2, SKIN));
/**
 * The window stops at x 130, the middle of the figure, so one bare arm remains and the other side
 * is free for the tentacle. Its three strokes taper from 24 to 19 to 13, and each starts where the
 * one before ends, at 218 200 and 206 150. The pale spots follow. The sleeve comes last and is 26
 * wide, a little more than the tentacle, so that it covers the root.
 */
export const tentacle = (): Picture =>
  layered(
    armless('happy') +
      within(0, 0, 130, FIGURE.height, inset(bareArms.arms({ left: 'hip' }), 0, 0)) +
      line('M172 230Q212 236 218 200', GREEN, 24) +
      line('M218 200Q222 168 206 150', GREEN, 19) +
      line('M206 150Q192 136 182 148Q178 158 188 162', GREEN, 13) +
      line('M194 236h.1M211 226h.1M221 206h.1M220 185h.1M212 165h.1', '#e3f7c8', 8) +
      line('M168 228Q184 230 194 228', shaded(HOODIE, 0.12), 26),
  );

/**
 * The mask is drawn around the point x, y, with the left half mirrored in the right one, and two
 * white arcs for closed eyes 25 to either side. At 55, 32 its corners lie at x 7 and 103, which
 * fits the frame of eyeMask, 110 wide.
 */
const maskOn = (x: number, y: number): string =>
  shape(
    `M${x - 48} ${y - 12}Q${x} ${y - 24} ${x + 48} ${y - 12}Q${x + 50} ${y + 20} ${x + 24} ${y + 20}Q${x + 6} ${y + 20} ${x} ${y + 8}Q${x - 6} ${y + 20} ${x - 24} ${y + 20}Q${x - 50} ${y + 20} ${x - 48} ${y - 12}Z`,
    '#7b6bd6',
  ) + line(`M${x - 34} ${y}Q${x - 25} ${y + 9} ${x - 16} ${y}M${x + 34} ${y}Q${x + 25} ${y + 9} ${x + 16} ${y}`, '#fff', 4);
/**
 * The mask by itself, as it lies on the shelf. The strap is drawn first so that the mask covers
 * its ends.
 */
export const eyeMask = (): Picture => drawing(110, 60, line('M8 22Q0 6 20 4H90Q110 6 102 22', '#5a4fb0', 5) + maskOn(55, 32));
/**
 * The mask sits at 130, 146 here as in peeking, so the two men wear it alike and differ only in
 * what is above it.
 */
export const asleep = (): Picture => layered(maskOn(130, 146) + inset(sleepMark(64), 186, 30));
/** The mask is on, and yet somebody looks. */
export const peeking = (): Picture =>
  layered(
    each(
      [104, 156],
      (x) =>
        line(`M${x} 74Q${x - 6} 50 ${x} 34`, GREEN, 9) +
        dot(x, 26, 17, GREEN) +
        dot(x, 26, 13, '#fff') +
        dot(x + 3, 28, 7, '#2b2433') +
        dot(x + 5, 25, 2.4, '#fff'),
    ) + maskOn(130, 146),
  );
/**
 * The index tells the sides apart: 0 bends the left one outwards from 104 to 92, 1 bends the right
 * one from 156 to 168. The knobs sit one unit further out.
 */
export const antennae = (): Picture =>
  layered(each([104, 156], (x, i) => line(`M${x} 76Q${x} 50 ${x + (i ? 12 : -12)} 34`, GREEN, 9) + dot(x + (i ? 13 : -13), 28, 12, '#e3f7c8')));

/** Paper on a board with a clip, as one hands it to somebody to sign. */
const clipboard = (on: string): Picture =>
  drawing(
    92,
    108,
    box(0, 8, 92, 100, 9, palette.woodDark) +
      box(4, 10, 84, 94, 7, palette.wood) +
      box(10, 20, 72, 80, 3, '#fffdf6') +
      on +
      box(26, 4, 40, 18, 6, '#8b9db3') +
      box(37, 0, 18, 9, 4, '#8b9db3') +
      box(31, 8, 30, 4, 2, '#d3dfe9'),
  );
/** Signed and sealed. */
export const contract = (): Picture =>
  clipboard(
    box(24, 29, 44, 7, 3, palette.text) +
      line('M18 46H74M18 56H74M18 66H52', '#b9ad98', 3.5) +
      line('M18 88Q24 76 28 86T38 84T50 86', '#3f5fb0', 3) +
      box(56, 70, 22, 22, 3, '#e8453c') +
      line('M62 76H72M67 76V87M61 82H73', '#fff', 2.5),
  );
/**
 * The lines are handed to clipboard, which puts them above the paper and below the clip.
 */
export const blankSheet = (): Picture => clipboard(line('M18 40H74M18 56H74M18 72H74M18 88H74', '#c9bfae', 3));
/**
 * The darker box lies 3 lower and shows as the bottom edge of the paper; hence a height of 96 for
 * a sheet of 93.
 */
export const note = (): Picture =>
  drawing(80, 96, box(0, 3, 80, 93, 8, shaded('#ffe98a', 0.2)) + box(0, 0, 80, 93, 8, '#ffe98a') + line('M14 26H66M14 42H66M14 58H46', '#b98f2c', 5));

/** Covers the poster behind it. */
export const bigNote = (): Picture =>
  drawing(
    190,
    176,
    box(0, 10, 190, 166, 10, '#d9b84a') + box(0, 6, 190, 164, 10, '#ffe98a') + dot(95, 12, 9, '#e8453c') + dot(92, 9, 3, '#fff', 'opacity=".7"'),
  );

/** Rice with the chopsticks upright in it, as one offers it to the dead. */
export const offering = (): Picture =>
  drawing(
    150,
    150,
    line('M46 4L66 62M104 4L86 62', '#3a2320', 8) +
      line('M46 4L50 16M104 4L100 16', '#ffd23e', 8) +
      shape('M40 66Q44 44 76 44Q108 44 112 66Z', '#fff') +
      line('M56 58h6M74 52h6M92 58h6', '#dfe3ea', 4) +
      shape('M36 64H116Q112 98 88 100H64Q40 98 36 64Z', '#5c9fe0') +
      line('M42 74H110', '#fff', 4) +
      box(8, 100, 134, 14, 7, palette.woodLight) +
      line('M26 114L20 146M124 114L130 146', palette.wood, 9),
  );

/**
 * The pipe comes first, so the bowl hides its foot. The spout opens at x 100, which is 30 right of
 * the middle; the template places the stream by that number, so the two have to change together.
 */
export const basin = (): Picture =>
  drawing(
    140,
    150,
    line('M70 62V30Q70 14 86 14Q100 14 100 32V38', '#8b9db3', 13) +
      box(52, 42, 36, 10, 5, '#8b9db3') +
      dot(70, 47, 9, '#e8564a') +
      shape('M6 70H134Q134 116 96 120H44Q6 116 6 70Z', '#fff') +
      shape('M6 70H134Q134 84 130 92Q70 100 10 92Q6 84 6 70Z', '#e3edf5') +
      oval(70, 72, 64, 11, '#c5d7e5') +
      box(56, 118, 28, 32, 6, '#d3dfe9'),
  );
/**
 * The splash at the bottom ends at 46, exactly the height of the frame.
 */
export const stream = (): Picture =>
  drawing(36, 46, box(11, 0, 14, 40, 7, '#5cbcff') + box(15, 4, 4, 28, 2, '#d3eeff') + oval(18, 40, 17, 6, '#8fd3ff'));

/**
 * The cloud behind which a caught suspect changes his head, so it has to stay dense in the middle.
 */
export const puff = (): Picture => {
  // Centre x, centre y and radius of each ball. With the rim of 5 they stay inside the frame of
  // 260: the lowest ends at 210 + 38 + 5 = 253.
  const balls = [
    [130, 130, 74],
    [64, 120, 46],
    [196, 122, 46],
    [96, 70, 48],
    [166, 68, 48],
    [88, 184, 46],
    [172, 186, 46],
    [130, 210, 38],
  ] as const;
  // All the rims go down before the first pale ball. Drawn ball by ball, the rims would show as
  // rings inside the cloud.
  return drawing(
    260,
    260,
    each(balls, ([x, y, r]) => dot(x, y, r + 5, '#b9a8dc')) +
      each(balls, ([x, y, r]) => dot(x, y, r, '#efe7fb')) +
      line('M84 92Q104 64 128 84M150 150Q178 132 190 158M82 168Q96 148 116 164', '#cbbbe8', 8),
  );
};

/** A face as large as a small frame allows. */
export const mugshot = (mood: Mood): Picture => drawing(152, 152, inset(alien.head(mood), -54, -34));

/**
 * The window has the same measures as the blue box under it, so the face is cut off at the edge of
 * the photograph.
 */
export const poster = (): Picture =>
  drawing(
    130,
    160,
    box(0, 0, 130, 160, 6, '#e9d5a4') +
      box(10, 38, 110, 84, 4, '#c9e2f5') +
      within(10, 38, 110, 84, inset(mugshot('smug'), 23, 40, 84)) +
      line('M22 136H108M38 148H92', '#a98f5c', 5) +
      dot(65, 4, 6, '#e8453c'),
  );

/** Heights of the lines by which suspects are measured. */
export const rungs = [-40, 40, 120, 200, 280] as const;

/** The wall with these lines, and the rings in which the two have to stand. */
export const station = (): Picture =>
  room({
    wall: '#dbe6f0',
    floor: '#a9b6c9',
    ground: 'tiles',
    at: [
      each(rungs, (y, i) => box(0, PLACE.height / 2 - y, PLACE.width, i % 2 ? 5 : 9, 0, '#9fb4cb')),
      box(0, GROUND - 40, PLACE.width, 40, 0, '#b3c5d8'),
    ],
    near: [-180, 180].map((x) => {
      // The offsets count from the middle of the room, while the drawing counts from its corner.
      // The offset of 180 is also where the template puts the two men.
      const [cx, cy] = [PLACE.width / 2 + x, PLACE.height / 2 + 172];
      // A ring is a yellow oval with a smaller one in the colour of the floor on top; change the
      // floor and this colour has to follow. The third oval is the shadow under the feet.
      return oval(cx, cy, 108, 24, '#ffd97a') + oval(cx, cy, 92, 18, '#a9b6c9') + oval(cx, cy, 80, 14, '#8b99ae', 'opacity=".5"');
    }),
  });

/** The near edge of the table at which the player sits. */
export const desk = (): Picture =>
  drawing(720, 560, box(0, 0, 720, 560, 0, '#c98f5c') + box(0, 0, 720, 14, 0, '#e3b07c') + line('M0 150H720M0 330H720', '#b97f4d', 4));
