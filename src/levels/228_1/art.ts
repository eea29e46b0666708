/*
 * Draws the figures, the stage and the pictures of the level as SVG. Small helpers return strings
 * of shapes, which are joined from back to front and wrapped by drawing, page or scenery into a
 * Picture of a fixed size, so the order of the strings decides what covers what. Inside a page, y
 * runs down from the top left corner; stands, hangs and opening take level units instead, with x
 * from the middle and y upwards, and convert them with down. Rooms and houses that come in two
 * states are built from the same parts, so that both states match.
 */
import { box, dot, drawing, each, inset, line, moved, oval, rows, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import { type Mood, person } from '../../art/people';
import { scenery } from '../../art/places';
import { rug } from '../../art/places/home';
import { bubble } from '../../art/shapes';
import { bush, streetLamp } from '../../art/things/city';
import { sofa } from '../../art/things/seats';
import { clockFace, frame, window } from '../../art/things/wall';
import { nightly } from '../../art/treatments';
import type { Picture } from '../../engine';

// --- the company ------------------------------------------------------------------------------------------------------

/** The strongest man of the street, at home. */
export const hero = person({
  hair: 'crop',
  beard: 'fullBeard',
  clothes: 'pyjamas',
  colour: '#ff9fc0',
  second: '#ffffff',
  skin: '#e8b083',
  extras: ['scar'],
});
export const kitten = person({ kind: 'cat', skin: '#f6f1ec', age: 'baby', clothes: 'romper', colour: '#ffd36e' });
export const mother = person({
  woman: true,
  hair: 'rollers',
  hairColour: '#8d8790',
  clothes: 'pyjamas',
  colour: '#8fd0b8',
  second: '#ffffff',
  extras: ['wrinkles'],
  belly: true,
});
export const dog = person({
  kind: 'dog',
  skin: '#e8b878',
  clothes: 'worker',
  colour: '#3f8f6b',
  second: '#ffe08a',
  hat: 'straw',
  hatColour: '#f2cf7a',
});
export const bear = person({
  kind: 'bear',
  skin: '#a8683f',
  clothes: 'sailor',
  colour: '#3f6fb0',
  second: '#ff5f6f',
  hat: 'cap',
  hatColour: '#ffffff',
});
export const monkey = person({
  kind: 'monkey',
  skin: '#a05f34',
  clothes: 'tuxedo',
  colour: '#6a3fa0',
  second: '#ffd23e',
  hat: 'topHat',
  hatColour: '#6a3fa0',
});

// --- the theatre --------------------------------------------------------------------------------------------------------

export const PAGE = { width: 720, height: 540, y: 87 } as const;
/** What of a page the window shows. */
export const WINDOW = { width: 656, height: 536 } as const;

/**
 * The base tones of the stage: folds and highlights are derived from velvet and gold with shaded
 * and lighter, so a change here carries through.
 */
const velvet = '#c8324a';
const gold = '#f5c04a';
/**
 * The staves and notes on this wall have fixed colours of their own, a little lighter than this
 * one, and have to be changed along with it.
 */
const hall = '#23707a';

/** The wall behind the stage: paper with staves on it. */
export const backdrop = (): Picture => {
  // Two numbers for each of the 30 notes: the first 30 shift them sideways, the other 30 choose
  // their line.
  const chances = scattered(60, 5);
  return scenery(
    box(0, 0, 720, 1700, 0, hall) +
      each(rows(60, 1700, 170), (y) =>
        line(
          each([0, 16, 32, 48, 64], (d) => `M0 ${y + d}H720`),
          '#2f818a',
          4,
        ),
      ) +
      each(30, (i) => {
        // Three notes to a stave, each within a column 220 wide. Note 4 with a chance of 0.5
        // stands at 40 + 1.5 * 220 = 370.
        const x = 40 + ((i % 3) + (chances[i] ?? 0)) * 220;
        const y = 60 + Math.floor(i / 3) * 170 + Math.round((chances[i + 30] ?? 0) * 4) * 16;
        // The stem starts 10 to the right, still inside the head of radius 13, and the head is
        // tilted about its own middle, so it stays on its line.
        return line(`M${x + 10} ${y}V${y - 52}`, '#3f949a', 5) + oval(x, y, 13, 10, '#3f949a', `transform="rotate(-20 ${x} ${y})"`);
      }),
  );
};

/** All that stands around the window, from the fringe of the curtain down to the board with the words. */
export const proscenium = (): Picture => {
  const top = 100;
  // 100 + 536 = 636. The posts, the curtains and the board are measured from here, so they follow
  // a change of the window's height.
  const bottom = top + WINDOW.height;
  // A post ends at 60 + 596 = 656, behind the board, which starts at 632 and is drawn later. Posts
  // at 0 and 686 reach 2 units over each side of the window, which spans 32 to 688.
  const post = (x: number) =>
    box(x, 60, 34, bottom - 40, 8, gold) +
    box(x + 6, 70, 7, bottom - 62, 3, lighter(gold, 0.5)) +
    box(x + 26, 60, 8, bottom - 40, 4, shaded(gold, 0.2));
  // Only the left curtain is drawn. The argument goes straight into the tag and therefore begins
  // with a space; the right one is mirrored by x to 720 - x, which takes the tie from 32 to 52
  // over to 668 to 688.
  const drape = (turn: string) =>
    `<g${turn}>${shape(`M34 ${top - 40}H104Q96 ${top + 190} 40 ${top + 300}Q66 ${top + 400} 58 ${bottom}H34Z`, velvet)}${line(`M52 ${top}Q56 ${top + 170} 38 ${top + 280}M76 ${top}Q74 ${top + 150} 44 ${top + 270}`, shaded(velvet, 0.3), 6)}${box(32, top + 288, 20, 22, 6, gold)}</g>`;
  // Curtains come first, then the posts over their outer edges, then the fringe and the rod over
  // the tops of both, and the board last.
  return drawing(
    720,
    720,
    drape('') +
      drape(' transform="translate(720 0) scale(-1 1)"') +
      post(0) +
      post(686) +
      // The fringe, in waves.
      each(
        rows(0, 720, 90),
        (x) => shape(`M${x} 40H${x + 90}V96Q${x + 45} 146 ${x} 96Z`, gold) + shape(`M${x} 40H${x + 90}V88Q${x + 45} 136 ${x} 88Z`, velvet),
      ) +
      line(
        each(rows(0, 720, 90), (x) => `M${x + 30} 50Q${x + 32} 80 ${x + 38} 104M${x + 62} 50Q${x + 60} 80 ${x + 54} 104`),
        shaded(velvet, 0.25),
        5,
      ) +
      box(0, 14, 720, 40, 14, gold) +
      box(10, 20, 700, 9, 4, lighter(gold, 0.5)) +
      // The board.
      box(0, bottom - 4, 720, 84, 16, gold) +
      box(10, bottom + 6, 700, 62, 10, '#4a1f38') +
      each(rows(26, 710, 46), (x) => dot(x, bottom + 1, 5, '#fff6cc')),
  );
};

/**
 * The darker box lies 4 lower and ends at 112, so 6 units of it show below the lighter one as its
 * thickness. The hollow runs from 44 to 704, which leaves a wide margin on the left and only 8 on
 * the right.
 */
export const tray = (colour: string): Picture =>
  drawing(712, 112, box(0, 4, 712, 108, 20, shaded(colour, 0.4)) + box(0, 0, 712, 106, 20, colour) + box(44, 8, 660, 90, 14, shaded(colour, 0.28)));

// --- the pictures -------------------------------------------------------------------------------------------------------

const page = (...shapes: readonly string[]): Picture => drawing(PAGE.width, PAGE.height, shapes.join(''));
/** A thing on its feet, by their middle, in the units of the level. */
const stands = (thing: Picture, x: number, y: number, scale = 1): string =>
  inset(thing, PAGE.width / 2 + x - (thing.width * scale) / 2, down(y) - thing.height * scale, thing.width * scale);
/**
 * Places a thing by its middle instead of its feet, by lowering the feet half the scaled height.
 * Something 100 high at a scale of 0.8 and y 226 gets its feet at 186.
 */
const hangs = (thing: Picture, x: number, y: number, scale = 1): string => stands(thing, x, y - (thing.height * scale) / 2, scale);
/**
 * Turns a height in the level into a y on the page. The page's middle lies at 87 in the level, so
 * down(87) is 270, down(0) is 357 and down(226) is 131.
 */
const down = (y: number): number => PAGE.height / 2 + PAGE.y - y;

/**
 * Comes to 387, where the wall meets the floor. It is worked out while the module loads, so down
 * and PAGE have to be defined above it.
 */
const SKIRTING = down(-30);

/**
 * Wall and floor meet at SKIRTING, and the white board, from 18 above to 4 below, covers the
 * joint. The cupboard's middle at 583 on the page is 223 in the level, so it has to move along
 * with whatever is placed on it there.
 */
export const litRoom = (): Picture =>
  page(
    box(0, 0, 720, SKIRTING, 0, '#ffe3ae'),
    each(rows(0, 720, 72), (x) => box(x, 0, 36, SKIRTING, 0, '#ffeac2')),
    shape(`M0 ${SKIRTING}H720V540H0Z`, '#d99a68'),
    line(`M0 ${SKIRTING + 50}H720M0 ${SKIRTING + 106}H720`, '#c98a58', 4),
    box(0, SKIRTING - 18, 720, 22, 0, '#fff6e4'),
    hangs(window('night'), -238, 226, 0.8),
    hangs(frame(hero.bust('smug', 120), 120, 104), -96, 210, 0.84),
    hangs(clockFace(12, 0), 134, 238, 0.7),
    stands(rug('#ff9f8f', 520), -20, -176, 0.9),
    stands(sofa('#4fa8a0'), -130, -92, 0.88),
    // Below the television.
    box(500, down(-20), 166, 66, 8, '#b06f3f'),
    box(512, down(-20) + 14, 66, 40, 5, '#c98a55'),
    box(588, down(-20) + 14, 66, 40, 5, '#c98a55'),
  );
/** Horror films are watched in the dark. */
export const darkRoom = (): Picture => nightly(litRoom());

/** Long sleeve, long nails; its fingers point to the left. */
export const ghostArm = (): Picture =>
  drawing(
    200,
    70,
    shape('M64 18Q130 8 200 4V66Q130 62 64 52Z', '#eef2f8') +
      line('M90 20L200 14', '#c9d3e2', 4) +
      shape('M74 20Q52 12 40 20Q30 34 42 50Q56 58 74 50Z', '#c5d8dc') +
      line('M46 22Q26 12 14 18M42 32Q20 28 6 36M44 44Q26 46 14 56', '#c5d8dc', 10) +
      line('M14 18L4 22M6 36L-2 42M14 56L6 62', '#5a3050', 5),
  );

/**
 * Drawn upright with some room around the case, since the level turns it while it flies.
 */
export const remote = (): Picture =>
  drawing(
    40,
    76,
    box(4, 2, 32, 72, 9, '#2f3444') + dot(20, 14, 5, '#ff5f5f') + each([30, 42, 54], (y) => dot(14, y, 3.5, '#c6d0de') + dot(26, y, 3.5, '#c6d0de')),
  );

/**
 * Each step adds one hump that begins and ends at y and rises to half the height of its control
 * point, about 46 for a step of 240. The step has to divide 720, as 240 and 180 do, for the last
 * hump to end at the right edge.
 */
const hills = (y: number, colour: string, step: number) =>
  shape(`M0 ${y}${each(rows(0, 720, step), () => `q${step / 2} -${step / 2.6} ${step} 0`)}V540H0Z`, colour);
/**
 * The puffs are set around a zero of their own, so k scales the cloud about the point x, y. The
 * rounded bar gives them a common flat underside 32 below it, or 28.8 at a k of 0.9.
 */
const cloud = (x: number, y: number, k: number, fill = '#ffffff') =>
  moved(x, y, dot(-44, 4, 26, fill) + dot(-8, -14, 36, fill) + dot(34, -2, 29, fill) + box(-72, 2, 138, 30, 15, fill), `scale(${k})`);
/**
 * Three stems rise from one foot line, the outer two bending apart. The second line sets thick
 * brown heads on the left and the middle one and leaves the right one as a bare leaf.
 */
const reeds = (x: number, y: number) =>
  line(
    `M${x} ${y}Q${x - 4} ${y - 60} ${x - 12} ${y - 92}M${x + 12} ${y}V${y - 112}M${x + 24} ${y}Q${x + 28} ${y - 50} ${x + 38} ${y - 78}`,
    '#4f9a4a',
    6,
  ) + line(`M${x + 12} ${y - 104}V${y - 134}M${x - 12} ${y - 88}L${x - 17} ${y - 112}`, '#8a5a34', 12);
/**
 * The posts are drawn first and start 8 above the deck's lower edge, so the deck hides their tops.
 * Those of the pond start at 428 + 58 - 8 = 478 and run on past the page's end at 540.
 */
const planks = (x: number, y: number, width: number, depth: number) =>
  each(rows(x + 30, x + width, 120), (post) => box(post, y + depth - 8, 20, 90, 4, '#7f4f2c')) +
  box(x, y, width, depth, 6, '#c98a4f') +
  line(
    each(rows(x + 46, x + width, 46), (seam) => `M${seam} ${y + 6}V${y + depth - 6}`),
    '#a86f3c',
    4,
  ) +
  box(x, y + depth - 10, width, 12, 4, '#9a6234');

/**
 * The far hills come before the near ones, and the water covers the foot of both. The jetty
 * reaches exactly to the right edge, 330 + 390 = 720.
 */
export const pond = (): Picture =>
  page(
    box(0, 0, 720, 540, 0, '#b5e6fb'),
    cloud(160, 100, 0.9),
    cloud(470, 70, 0.7),
    hills(250, '#a6dc8c', 240),
    hills(286, '#7fc96a', 180),
    stands(bush('#5fb24f'), -250, 62, 0.8),
    stands(bush('#6fc05c'), 268, 58, 0.9),
    shape('M0 300Q180 276 360 300T720 296V540H0Z', '#4fb8d8'),
    line('M60 350h70M190 400h90M40 450h60M250 330h50M150 500h80M330 470h50', '#8fdcf0', 6),
    oval(96, 408, 40, 13, '#5fb85a') + dot(112, 398, 9, '#ff9fc0') + dot(120, 402, 8, '#ffc0d8'),
    reeds(46, 330),
    planks(330, 428, 390, 58),
  );

/**
 * The sky's fill finds its gradient by the id eve, so both have to be renamed together. The sky
 * goes down to 300 while the shore begins at 268, which leaves no gap between them; the jetty is
 * drawn before the mooring post that stands on it.
 */
export const river = (): Picture =>
  page(
    `<defs><linearGradient id="eve" x2="0" y2="1"><stop stop-color="#7f6fc8"/><stop offset="1" stop-color="#ffc28f"/></linearGradient></defs><rect width="720" height="300" fill="url(#eve)"/>`,
    dot(470, 236, 74, '#ffe9a0'),
    cloud(180, 110, 0.8, '#ffd5c0'),
    cloud(590, 90, 0.6, '#ffd5c0'),
    shape('M0 264L90 160L180 250L270 130L380 262L480 190L600 264L680 200L720 240V300H0Z', '#8a6fa8'),
    shape('M238 174L270 130L306 174L286 166L270 182L256 166Z', '#f7e6f2'),
    shape('M0 268H720V540H0Z', '#e08f7a'),
    shape('M0 300H720V540H0Z', '#6f7fc8'),
    line('M420 310h100M440 336h60M430 362h84M300 420h90M560 400h90M240 500h110M520 480h120', '#ffd59a', 6, 'opacity=".75"'),
    planks(0, 372, 218, 50),
    // What the boat hangs on.
    box(176, 318, 24, 66, 7, '#6f4326') + oval(188, 318, 12, 6, '#9a6a42'),
    line('M172 342Q188 350 204 342M172 350Q188 358 204 350', '#f2dfb0', 7),
  );

/**
 * The pale band repeats the upper edge of the hull and closes 22 units lower, so a new curve for
 * the rim has to be entered in both shapes.
 */
export const boat = (): Picture =>
  drawing(
    360,
    130,
    shape('M4 26Q180 66 356 26Q340 112 280 122H80Q20 112 4 26Z', '#d8503f') +
      shape('M4 26Q180 66 356 26L350 48Q180 88 10 48Z', '#fff2da') +
      line('M40 92Q180 112 320 92', shaded('#d8503f', 0.25), 5),
  );
/**
 * The shaft runs on to 150 although the blade begins at 134, so no gap shows at the joint.
 */
export const oar = (): Picture => drawing(40, 220, line('M20 8V150', '#9a6a42', 11) + box(4, 134, 32, 82, 14, '#c98a55'));
/** As taut as can be. */
export const rope = (): Picture => drawing(146, 20, line('M6 10H140', '#b98f4f', 10) + line('M6 10H140', '#f2dfb0', 8, 'stroke-dasharray="2 14"'));

/** Who lives there, from the left to the right, upper floor first. */
const neighbours: readonly (readonly [ReturnType<typeof person>, Mood])[] = [
  [person({ woman: true, hair: 'curls', hairColour: '#5c3526', clothes: 'pyjamas', colour: '#ffb3c8' }), 'happy'],
  [person({ hair: 'balding', beard: 'chinMoustache', clothes: 'vest', colour: '#ffffff' }), 'calm'],
  [person({ age: 'child', hair: 'bowl', clothes: 'pyjamas', colour: '#8fc8f0' }), 'delighted'],
  [person({ woman: true, hair: 'bun', hairColour: '#c9c9d2', clothes: 'jumper', colour: '#a86fb8', extras: ['wrinkles'] }), 'happy'],
];
/**
 * Middles of the windows in level units, in the order of neighbours, which listening reads by the
 * same index; a window more needs a neighbour more.
 */
const sills = [-246, -84, 84, 246].map((x) => [x, 252] as const);

/**
 * The openings go over the bricks but under the street and the lamp. Every other row of bricks
 * starts 40 further left, half the distance of 80 between two bricks.
 */
const house = (...openings: readonly string[]): Picture =>
  page(
    box(0, 0, 720, 540, 0, '#8f4f5a'),
    each(rows(0, 330, 44), (y, i) =>
      line(
        each(rows(i % 2 ? 0 : 40, 720, 80), (x) => `M${x} ${y + 22}h34`),
        '#9c5c66',
        6,
      ),
    ),
    ...openings,
    box(0, 322, 720, 20, 0, '#6a3a4a'),
    shape('M0 340H720V540H0Z', '#5a5f80'),
    line('M0 376H720M120 376L60 540M360 376V540M600 376L660 540', '#4c5070', 5),
    stands(streetLamp(true), -296, -40, 0.62),
    oval(360, 470, 280, 52, '#ffe9a0', 'opacity=".22"'),
  );

/**
 * Takes the middle in level units, while inside has to be in page units already. For -246 and 252
 * the frame starts at 54 and 43. The sill comes last, overlapping the frame's lower edge by 6 and
 * standing out 10 on either side.
 */
const opening = (x: number, y: number, inside: string) =>
  box(360 + x - 60, down(y) - 62, 120, 124, 8, '#f4e2c4') + inside + box(360 + x - 70, down(y) + 56, 140, 16, 6, '#e0c9a4');

/** They still like music. */
export const listening = (): Picture =>
  house(
    ...sills.map(([x, y], i) => {
      const [who, mood] = neighbours[i] as (typeof neighbours)[number];
      // The lit pane reaches from 52 above the middle to 56 below it, exactly to where the sill
      // begins.
      return opening(x, y, box(360 + x - 50, down(y) - 52, 100, 108, 4, '#ffd97a') + inset(who.bust(mood, 100), 360 + x - 50, down(y) - 44));
    }),
  );
/**
 * Two leaves 50 wide with a slit of 4 between them, from -52 to -2 and from 2 to 52. Slats of 34
 * leave 8 free on both sides of a leaf.
 */
const shutter = (x: number, y: number) =>
  box(360 + x - 52, down(y) - 54, 50, 110, 3, '#3f8f7a') +
  box(360 + x + 2, down(y) - 54, 50, 110, 3, '#3f8f7a') +
  line(
    each(rows(-40, 50, 16), (d) => `M${360 + x - 44} ${down(y) + d}h34M${360 + x + 10} ${down(y) + d}h34`),
    '#2f7562',
    6,
  );
/**
 * Uses the same house and sills as listening, so one picture can take the place of the other
 * without anything moving but the windows' contents.
 */
export const shutUp = (): Picture => house(...sills.map(([x, y]) => opening(x, y, shutter(x, y))));

/**
 * The white keys are one box with seams every 14 units. A black key 8 wide starts 4 before its
 * seam, 18 for the seam at 22, and leaving out places 2 and 6 of every seven gives the groups of
 * two and three of a real keyboard.
 */
export const piano = (): Picture =>
  drawing(
    210,
    190,
    box(6, 6, 198, 176, 10, '#2f2a3a') +
      box(0, 0, 210, 16, 6, '#46405a') +
      box(18, 28, 174, 48, 6, '#46405a') +
      inset(icon('musical-score', 44), 83, 26) +
      box(0, 92, 210, 34, 6, '#46405a') +
      box(8, 92, 194, 24, 2, '#ffffff') +
      line(
        each(rows(22, 200, 14), (x) => `M${x} 94V116`),
        '#c9c9d2',
        2,
      ) +
      each(
        rows(18, 196, 14).filter((_, i) => i % 7 !== 2 && i % 7 !== 6),
        (x) => box(x, 92, 8, 14, 1, '#2f2a3a'),
      ) +
      box(14, 126, 14, 60, 3, '#46405a') +
      box(182, 126, 14, 60, 3, '#46405a') +
      oval(96, 172, 12, 5, gold) +
      oval(122, 172, 12, 5, gold),
  );

/** Where the rod is held. */
export const BUTT = { anchorX: 0.93, anchorY: 0.28 } as const;
/** From the hands at its right end to the float at its left one. */
export const rod = (): Picture =>
  drawing(
    260,
    250,
    line('M254 190Q150 110 40 12', '#8a5a34', 9) +
      line('M254 190L226 168', '#3a3340', 14) +
      dot(222, 186, 13, '#7a8296') +
      line('M40 12L26 214', '#ffffff', 3) +
      dot(26, 222, 15, '#ffffff') +
      shape('M11 222A15 15 0 0 1 41 222Z', '#f0392f'),
  );

/**
 * The handle is drawn first so that the body hides its ends. Its arc peaks at 3, which with half
 * the stroke of 6 just touches the top of the picture. The dark oval comes last and spans 10 to
 * 120, the full width of the rim.
 */
export const pail = (): Picture =>
  drawing(
    130,
    130,
    line('M12 34Q65 -28 118 34', '#8b99ad', 6) +
      shape('M10 34H120L104 120Q102 127 94 127H36Q28 127 26 120Z', '#ff8a3c') +
      line('M32 54L42 112', lighter('#ff8a3c', 0.45), 9) +
      oval(65, 34, 55, 13, shaded('#ff8a3c', 0.3)),
  );

/** Sour, hot, and with somebody in it. */
export const soup = (): Picture =>
  drawing(
    220,
    230,
    line('M64 40q-14 -18 0 -34M110 34q-14 -18 0 -34M160 40q-14 -18 0 -34', '#ffffff', 8, 'opacity=".8"') +
      shape('M72 120Q66 58 110 52Q154 58 148 120Z', '#6fb8d8') +
      shape('M84 120Q82 88 110 86Q138 88 136 120Z', '#dff3fa') +
      shape('M72 84L44 70L52 102ZM148 84L176 70L168 102Z', '#4f98b8') +
      shape('M92 58Q110 34 128 58Q110 50 92 58Z', '#ffffff') +
      box(86, 48, 48, 13, 5, '#ffffff') +
      dot(94, 78, 8, '#ffffff') +
      dot(126, 78, 8, '#ffffff') +
      line('M88 79Q94 74 100 79M120 79Q126 74 132 79', palette.text, 4) +
      line('M102 94Q110 102 118 94', palette.text, 4) +
      shape('M24 114H196L176 218Q174 226 164 226H56Q46 226 44 218Z', '#ff8a3c') +
      line('M52 142L62 206', lighter('#ff8a3c', 0.45), 12) +
      oval(110, 116, 88, 19, '#f5d23f') +
      each(
        [
          [58, 114],
          [160, 118],
          [92, 124],
        ],
        ([x, y]) => oval(x, y, 14, 5, '#7fae3a', `transform="rotate(${x} ${x} ${y})"`),
      ) +
      line('M68 122l10 4M140 124l12 -5M176 114l7 3', '#e0302c', 7),
  );

/** Words that somebody calls, in their bubble. */
export const call = (words: string, tail: number): Picture => bubble(44 + 34 * words.length, 88, tail);
