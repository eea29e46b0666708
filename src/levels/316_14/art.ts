/*
 * Draws three scenes, a snowy road, a village at noon and a birthday hall, with the person in
 * each, the things that help them, and the tortoise with its bill. The exports are functions that
 * build pictures when called, except `bonfire`, which is an object of two such functions. Most
 * things are strings of shapes joined in painting order: what comes later covers what comes
 * before, so moving a shape can hide another. People start from a shared look, to which skin, mood
 * and pose are added, so somebody looks the same at home and as a guest.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { type Look, type Mood, type Pose, person } from '../../art/people';
import { GROUND, hung, PLACE, room, scenery, stood } from '../../art/places';
import { snow } from '../../art/places/outdoors';
import { wallShelf } from '../../art/things/cupboards';
import { flames, woodpile } from '../../art/things/fire';
import { hut } from '../../art/things/old';
import { garland } from '../../art/things/party';
import { window } from '../../art/things/wall';
import { hatAlone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * Canvas for things of icon size: coordinates run from 0 to 100, which is why the turned ones
 * rotate about (50, 50).
 */
const small = (shapes: string): Picture => drawing(100, 100, shapes);
const { width, height } = PLACE;

// --- the snowy road ---------------------------------------------------------------------------------------------------

export const road = (): Picture =>
  scenery(
    inset(snow('dusk'), 0, 0) +
      shape(
        `M300 ${GROUND + 40}Q470 ${GROUND + 120} 330 ${GROUND + 230}T420 ${height}H-120Q-160 ${GROUND + 420} 150 ${GROUND + 240}T250 ${GROUND + 40}Z`,
        '#d5e4f0',
      ) +
      each(7, (i) => oval(238 + (i % 2) * 26 - i * 8, GROUND + 90 + i * 36, 8 + i, 4 + i / 2, '#b4c9dc')),
  );

export const flake = (): Picture => drawing(20, 20, dot(10, 10, 9, '#ffffff'));

/**
 * Names no skin, because `nuances` adds one for each state; `guests` draws him from the same look.
 */
const tourist: Look = { hair: 'spiky', clothes: 'blouse', colour: '#ff9f3c', second: '#3f9ab0', extras: ['freckles'] };
const holding = { left: 'front', right: 'front' } as const;
/**
 * Gives one picture for each pair, in the order of the pairs, and that order is a contract: the
 * controller shows look 0 for fewer than two finds, 1 for two to four, 2 for all five and 3 once
 * the bill is there.
 */
const nuances = (look: Look, pose: Pose, looks: readonly (readonly [skin: string, mood: Mood])[]): Picture[] =>
  looks.map(([skin, mood]) => person({ ...look, skin }).whole(mood, pose));

/** Each of them from bad to good, and then with the bill. */
export const traveller = (): Picture[] =>
  nuances(tourist, holding, [
    ['#b3cbe8', 'scared'],
    ['#dccbd0', 'sad'],
    ['#f8cfac', 'delighted'],
    ['#f8cfac', 'shocked'],
  ]);

/**
 * Shared by the scarf as worn and the scarf as a thing to drag, so both change colour together.
 */
const [red, white] = ['#e8403f', '#fff3e8'];
/**
 * Drawn in the coordinates of a whole figure, not of a small icon, because it is laid over the
 * traveller as it is; `guests` does just that.
 */
export const scarfOn = (): Picture =>
  layered(
    shape('M84 198Q130 226 176 198L180 222Q130 248 80 222Z', red) +
      shape('M148 222L180 222L186 300L154 304Z', red) +
      line('M104 212L100 232M130 218V240M156 212L160 232', white, 7) +
      line('M152 250L182 248M154 276L184 274', white, 7) +
      line('M158 304V314M168 303V313M178 302V312', red, 4),
  );
export const scarf = (): Picture =>
  small(
    shape('M10 26Q50 52 90 26L92 46Q50 74 8 46Z', red) +
      shape('M60 44L88 42L92 90L64 94Z', red) +
      line('M28 36L26 56M50 42V62M72 36L74 48M64 66L90 64', white, 6),
  );
/**
 * The oval of soup follows the bowl to cover its straight upper edge at y 52, and the two bits of
 * food follow the soup so that they float on it.
 */
export const soupBowl = (): Picture =>
  drawing(
    110,
    110,
    line('M38 34Q30 22 38 12M55 30Q47 18 55 6M72 34Q64 22 72 12', '#ffffff', 6) +
      shape('M8 52H102Q98 98 70 102H40Q12 98 8 52Z', '#e8703c') +
      oval(55, 52, 47, 13, '#ffdf8a') +
      dot(42, 50, 6, '#7fbf4a') +
      dot(66, 54, 6, '#f2483f') +
      line('M20 72H90', '#ffd8b0', 5),
  );
/**
 * Holds the functions themselves, not their pictures, so wood and flames are drawn apart and each
 * has to be called.
 */
export const bonfire = { wood: woodpile, fire: flames };
export const log = (): Picture => icon('wood', 100);

/** What it says only shows without its snow. */
export const sign = (): Picture =>
  drawing(
    210,
    310,
    box(94, 90, 20, 216, 6, '#8f5a34') + box(8, 12, 194, 106, 10, '#c98a4f') + box(16, 20, 178, 90, 6, '#f0c88f') + line('M24 32H186', '#ffe3b8', 5),
  );
/**
 * As wide as the sign and spread over nearly all of its board, which takes x 8 to 202 and y 12 to
 * 118. With the two aligned at the top left, a smaller outline would let the board show before any
 * wiping.
 */
export const signSnow = (): Picture =>
  drawing(
    210,
    130,
    shape(
      'M2 30Q16 0 50 8Q80 -6 110 6Q150 -6 172 10Q208 8 208 36V112Q190 128 168 116Q150 130 120 118Q90 130 66 118Q40 130 22 116Q0 120 2 100Z',
      '#ffffff',
    ) + line('M30 54Q50 46 70 54M110 84Q134 76 156 84', '#dbe8f4', 6),
  );
export const handkerchief = (): Picture =>
  small(
    shape('M8 16Q50 6 92 18Q84 50 94 86Q50 94 8 84Q16 50 8 16Z', '#ffffff') +
      line('M18 25Q50 16 82 27Q76 50 83 77Q50 84 18 75Q25 50 18 25Z', '#5fb0e8', 5) +
      dot(66, 62, 8, '#ff8fa8'),
  );

// --- the village at noon ----------------------------------------------------------------------------------------------

const brick = '#d98a5c';
/**
 * Draws only the joints, as one path in a darker brick colour; the caller paints the wall beneath.
 * Rows are 30 high and bricks 62 long.
 */
const bricks = (top: number, rows: number, left: number, right: number): string =>
  line(
    each(rows, (i) => {
      const y = top + i * 30;
      // Odd rows shift by 31, half a brick: with left at 0, row 0 has joints at 36, 98, 160 and
      // row 1 at 67, 129, 191. Those at or past the right edge are dropped. Twelve reach 718 in
      // even rows, so a much wider wall needs a higher count.
      const joints = Array.from({ length: 12 }, (_, k) => left + 36 + k * 62 + (i % 2) * 31).filter((x) => x < right);
      return `M${left} ${y}H${right}${each(joints, (x) => `M${x} ${y}v30`)}`;
    }),
    darker(brick, 0.14),
    4,
  );
export const village = (): Picture => {
  // The wall runs from `top` to `foot`, measured downwards. The huts are painted before it with
  // their feet at `top` + 10, so the wall hides their lowest part, and the ground starts 12 above
  // `foot` to leave no gap.
  const top = 690;
  const foot = 960;
  // The twelve rays are one triangle turned by 30 degrees at a time about the sun's centre, (150,
  // 500). The ripples on the ground take their x from a remainder, which scatters them alike on
  // each call: 30, 227, 424, 621, then 198.
  return scenery(
    box(0, 0, width, top + 40, 0, '#ffe79a') +
      dot(150, 500, 150, '#fff3b8') +
      dot(150, 500, 104, '#ffb02e') +
      dot(150, 500, 84, '#ffcf3e') +
      each(12, (i) => `<g transform="rotate(${i * 30} 150 500)">${shape('M138 372L150 336L162 372Z', '#ffb02e')}</g>`) +
      stood(hut(), 60, 0.75, height / 2 - top - 10) +
      stood(hut(), 250, 1, height / 2 - top - 10) +
      box(0, top, width, foot - top, 0, brick) +
      bricks(top + 24, 8, 0, width) +
      box(-10, top - 16, width + 20, 34, 8, '#8f5f4a') +
      shape(`M0 ${foot - 12}H${width}V${height}H0Z`, '#f0c87a') +
      each(8, (i) => line(`M${30 + ((i * 197) % 620)} ${foot + 40 + i * 46}q14 -8 28 0t28 0`, '#dcae5c', 6)) +
      line(`M60 ${foot + 70}l30 26l-14 30l34 22M560 ${foot + 120}l-26 24l18 28l-30 20`, '#c9964a', 5),
  );
};

/**
 * Has no hat, since the straw hat is a separate piece that can be laid over him; `hatted` adds it.
 */
const farmer: Look = {
  hair: 'balding',
  hairColour: '#d5d5dc',
  beard: 'chin',
  clothes: 'vest',
  colour: '#ffffff',
  second: '#5f86a8',
  extras: ['wrinkles'],
};
/**
 * Shared by the old man and by his hat as worn: a hat cut from another pose might not fit his
 * head.
 */
const squatting = { stance: 'sitting', left: 'aside', right: 'aside' } as const;
/**
 * The skin goes from a heated red to a calm tone, and the last picture keeps the calm tone, as
 * only his mood changes then.
 */
export const grandpa = (): Picture[] =>
  nuances(farmer, squatting, [
    ['#f28a6c', 'dizzy'],
    ['#f0a684', 'sad'],
    ['#eebc92', 'happy'],
    ['#eebc92', 'shocked'],
  ]);
/**
 * Built while the module loads, so it has to stay below `farmer`.
 */
const hatted = person({ ...farmer, hat: 'straw', hatColour: '#f0c25a' });
export const strawHat = (): Picture => hatAlone('straw', '#f0c25a');
/**
 * Takes just the hat out of the hatted figure, in the pose of the bareheaded one. The cast relies
 * on `hatted` having a hat.
 */
export const strawHatOn = (): Picture => hatted.piece('hat', squatting) as Picture;

/** On a visit, each with what has helped. */
export const guests = (mood: Mood): Picture[] => [
  layered(person(tourist).whole(mood, 'offering', icon('red-envelope', 76)), scarfOn()),
  hatted.with({ skin: '#eebc92' }).whole(mood, 'waving'),
  person(heiress).whole(mood, 'cheering'),
];

/**
 * The handle comes first, so the leaf covers its upper end; the five ribs all spread from (50,
 * 66).
 */
export const palmFan = (): Picture =>
  small(
    line('M50 56V96', '#b9743f', 8) +
      oval(50, 36, 42, 34, '#e8c86a') +
      line('M50 66V6M50 66L22 14M50 66L78 14M50 66L12 34M50 66L88 34', '#c9a043', 4) +
      line('M12 36Q20 66 50 68Q80 66 88 36', '#e8503f', 5),
  );
export const iceLolly = (): Picture =>
  small(
    box(44, 66, 12, 30, 5, '#e8c08a') +
      box(24, 6, 52, 66, 24, '#5fc8e8') +
      box(34, 16, 9, 40, 4.5, '#c8f0fa') +
      shape('M24 50H76V62Q70 72 64 64Q56 76 50 66Q42 74 36 64Q28 72 24 60Z', '#ff8fb0') +
      dot(30, 84, 5, '#ff8fb0'),
  );
/**
 * The white panels reuse points of the scalloped green edge, such as 58, 104 and 152, so a change
 * to one outline has to be made in the other.
 */
export const parasol = (): Picture =>
  drawing(
    400,
    460,
    box(194, 60, 12, 396, 5, '#b9743f') +
      shape(
        'M10 150Q40 20 200 16Q360 20 390 150Q366 130 342 150Q318 130 296 150Q270 130 248 150Q224 130 200 150Q176 130 152 150Q130 130 104 150Q82 130 58 150Q34 130 10 150Z',
        '#2fb89a',
      ) +
      shape(
        'M58 150Q80 40 200 16Q140 50 104 150Q82 130 58 150ZM152 150Q160 60 200 16Q240 60 248 150Q224 130 200 150Q176 130 152 150ZM296 150Q260 50 200 16Q320 40 342 150Q318 130 296 150Z',
        '#f4fffa',
      ) +
      dot(200, 14, 9, '#ffc83d'),
  );
/**
 * Repeats the colours of the open parasol, as the two stand for one thing.
 */
export const foldedParasol = (): Picture =>
  small(
    `<g transform="rotate(24 50 50)">${line('M50 70V98', '#b9743f', 7) + shape('M50 2L66 72H34Z', '#2fb89a') + shape('M50 2L56 72H44Z', '#f4fffa')}</g>`,
  );

/**
 * The slats of the back end at y 124, where the seat painted after them begins.
 */
export const bambooChair = (): Picture =>
  drawing(
    200,
    230,
    line('M30 226V20M170 226V20', '#b98a3a', 14) +
      line('M30 30Q100 6 170 30', '#d8ab52', 16) +
      each([56, 82, 108, 134], (x) => line(`M${x + 4} 26V124`, '#d8ab52', 9)) +
      line('M16 92H52M148 92H184', '#d8ab52', 13) +
      box(20, 124, 160, 24, 10, '#e8c06a') +
      line('M34 190H166', '#b98a3a', 9),
  );
/** Where the wall was. */
export const hole = (): Picture =>
  drawing(
    250,
    220,
    shape('M26 64L60 20L104 30L146 8L190 32L232 66L224 126L240 170L196 212H44L12 168L30 118Z', lighter(brick, 0.35)) +
      shape('M42 70L68 36L106 46L146 24L180 46L214 74L206 126L220 166L186 212H56L30 164L46 118Z', '#5a3040') +
      each(
        [
          [20, 206],
          [72, 214],
          [196, 212],
          [232, 204],
        ],
        ([x, y]) => box(x - 18, y - 12, 36, 18, 4, brick),
      ),
  );

// --- the birthday -----------------------------------------------------------------------------------------------------

export const hall = (): Picture =>
  room({
    wall: '#bfeedd',
    floor: '#f4d9e4',
    paper: 'stripes',
    ground: 'tiles',
    skirting: '#ffffff',
    at: [
      hung(garland(700), 0, 340),
      hung(window('day', { frame: '#ffffff' }), 0, 170, 1.1),
      hung(wallShelf(190), -246, 178),
      hung(wallShelf(190), 246, 146),
    ],
    near: [oval(360, GROUND + 330, 300, 70, '#ff9fc4', 'opacity=".5"'), oval(360, GROUND + 330, 230, 50, '#ffd0e2', 'opacity=".8"')],
  });

/**
 * `guests`, further up, uses this look too. That works because a function reads the constant only
 * when called; a call before this line has run would throw.
 */
const heiress: Look = {
  woman: true,
  hair: 'parted',
  rearHair: 'longWavy',
  hairColour: '#8f4f2f',
  clothes: 'gown',
  colour: '#a86fe0',
  second: '#ffffff',
  hat: 'tiara',
  hatColour: '#ffd23e',
};
const reaching = { left: 'front', right: 'up' } as const;
export const princess = (): Picture[] =>
  nuances(heiress, reaching, [
    ['#fbdcc2', 'crying'],
    ['#fbdcc2', 'bored'],
    ['#fbdcc2', 'delighted'],
    ['#fbdcc2', 'shocked'],
  ]);

/**
 * The string starts at the lower edge of the balloon, 40 below its centre, and ends at (100, 260)
 * whatever x is, so that all strings meet in one point.
 */
const balloon = (x: number, y: number, colour: string) =>
  line(`M${x} ${y + 40}Q${x} 190 100 260`, '#8f8f9f', 3) +
  oval(x, y, 32, 40, colour) +
  shape(`M${x - 7} ${y + 46}L${x} ${y + 36}L${x + 7} ${y + 46}Z`, colour) +
  oval(x - 11, y - 14, 6, 10, '#ffffff', 'opacity=".7"');
/**
 * The middle balloon is painted last and overlaps each neighbour by 6: it spans x 68 to 132, they
 * end at 74 and begin at 126.
 */
export const balloons = (): Picture => drawing(200, 270, balloon(42, 84, '#ff8f5a') + balloon(158, 84, '#5fb8f0') + balloon(100, 46, '#ff6f9f'));

const gold = '#ffc21f';
export const plant = (): Picture => icon('potted-plant', 120);
/**
 * Only the leaf is turned; the sparkles stay outside the group and upright. `monkeyCard` draws
 * this picture too, so a change here shows on the card.
 */
export const goldLeaf = (): Picture =>
  small(
    `<g transform="rotate(76 50 50)">${shape('M50 4Q92 34 78 70Q66 88 50 88Q34 88 22 70Q8 34 50 4Z', gold) + line('M50 18V98M50 44L66 32M50 44L34 32M50 64L70 52M50 64L30 52', darker(gold, 0.2), 5)}</g>` +
      line('M84 12v14M77 19h14M12 60v10M7 65h10', '#ffffff', 4),
  );

/**
 * Centres listed row by row from the top, so lower berries overlap upper ones.
 */
const berries: readonly (readonly [number, number])[] = [
  [36, 36],
  [54, 34],
  [70, 40],
  [30, 52],
  [47, 50],
  [64, 54],
  [78, 56],
  [38, 68],
  [55, 68],
  [70, 72],
  [48, 84],
  [62, 86],
];
/**
 * Each berry is three dots, moving up and left as they shrink: for (36, 36) a dark one there, gold
 * at (34, 34) and a glint at (32, 31). The dark one is left as a rim, widest at the lower right.
 */
export const goldMulberry = (): Picture =>
  small(
    line('M54 30Q52 14 66 6', '#6f9f3a', 7) +
      shape('M54 24Q30 20 22 8Q46 2 54 24Z', '#7fbf4a') +
      each(berries, ([x, y]) => dot(x, y, 12, darker(gold, 0.12)) + dot(x - 2, y - 2, 9, gold) + dot(x - 4, y - 5, 3, '#fff6c8')),
  );

/** He deals in fruit. */
export const monkeyCard = (): Picture =>
  drawing(
    150,
    180,
    box(0, 6, 150, 174, 16, '#2f9a7f') +
      box(0, 0, 150, 170, 16, '#4fc8a8') +
      box(10, 10, 130, 150, 10, '#fffbe8') +
      inset(icon('monkey-face'), 28, 16, 94) +
      inset(goldLeaf(), 16, 112, 44) +
      line('M66 134H86M80 127L87 134L80 141', '#2f9a7f', 5) +
      inset(goldMulberry(), 92, 112, 44),
  );
export const ribbons = (): Picture => {
  // Three numbers for each of the 30 pieces, so this length has to stay three times the count
  // below.
  const chances = scattered(90, 7);
  return drawing(
    640,
    360,
    each(30, (i) => {
      // Piece 0 reads entries 0, 30 and 60 as x, y and turn; with 0.5 for each it lies at (320,
      // 180), turned by 90 degrees. Every third piece is a curl, the others are flat scraps.
      const [x, y, turn] = [chances[i] ?? 0, chances[i + 30] ?? 0, chances[i + 60] ?? 0];
      const colour = ['#ff6f9f', gold, '#5fb8f0', '#7ed06a', '#ffffff'][i % 5] as string;
      return moved(
        20 + x * 600,
        20 + y * 320,
        `<g transform="rotate(${Math.round(turn * 180)})">${i % 3 ? box(-9, -6, 18, 12, 3, colour) : line('M-14 0q7 -12 14 0t14 0', colour, 6)}</g>`,
      );
    }),
  );
};

// --- whoever grants wishes --------------------------------------------------------------------------------------------

/** Lives in the wishing well, and keeps accounts. */
export const tortoise = (): Picture =>
  drawing(
    260,
    290,
    // Feet, shell and belly.
    oval(92, 272, 30, 15, '#6fae5a') +
      oval(168, 272, 30, 15, '#6fae5a') +
      oval(130, 196, 98, 84, '#8f6a3a') +
      oval(130, 196, 84, 72, '#b98a4a') +
      oval(130, 204, 62, 66, '#f4e2a8') +
      line('M74 190H186M70 214H190M78 238H182M130 140V268', '#dcc684', 5) +
      // Head with its glasses.
      box(106, 96, 48, 62, 20, '#7fc06a') +
      oval(130, 70, 62, 56, '#8fd07a') +
      dot(106, 62, 19, '#ffffff', 'stroke="#3a3340" stroke-width="6"') +
      dot(154, 62, 19, '#ffffff', 'stroke="#3a3340" stroke-width="6"') +
      line('M125 60H135', '#3a3340', 6) +
      dot(108, 66, 7, '#2a1c14') +
      dot(152, 66, 7, '#2a1c14') +
      line('M104 98Q130 116 156 94', '#3f6f3a', 6) +
      line('M90 34Q106 24 120 34M140 34Q154 24 170 34', '#e9eef4', 8) +
      shape('M112 108Q130 150 148 106Q130 116 112 108Z', '#f4f7fb') +
      // Hands, and what they rest on.
      inset(icon('abacus'), 78, 176, 104) +
      dot(74, 228, 17, '#8fd07a') +
      dot(186, 228, 17, '#8fd07a'),
  );
/**
 * The lower edge is torn in zigzag from right to left: 20 points, 30 apart, from x 585 to 15,
 * going between y 146 and 134. Another width needs another number of points.
 */
export const bill = (): Picture =>
  drawing(
    600,
    146,
    shape(`M0 0H600V134${each(20, (i) => `L${585 - i * 30} ${i % 2 ? 134 : 146}`)}L0 134Z`, '#fffef6') +
      box(0, 0, 600, 40, 0, '#2f9a7f') +
      line('M196 65H452M196 105H452', '#c9c4b4', 4, 'stroke-dasharray="2 12"'),
  );
/**
 * The same arrow twice: the white stroke of 12 beneath the green one of 6 leaves an outline 3 wide
 * on either side.
 */
export const further = (): Picture => drawing(40, 60, line('M12 10L30 30L12 50', '#ffffff', 12) + line('M12 10L30 30L12 50', '#2f9a7f', 6));
