/*
 * Draws the hall, its people, the things in it and a set of door panels. The panels share one
 * builder, `layer`, which paints rim and fill, then the motif, then rivets and handle on top, so
 * they are alike in size and differ in colours and motif. The people are variants of shared
 * figures, and both the panels and the portrait take their busts from them. The corridor is 200 by
 * 380, exactly the opening left in `doorFrame`.
 */
import { grandfather as old, youngMan, youngWoman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { heartMark, stinkMark } from '../../art/marks';
import { darker, lighter, shaded } from '../../art/palette';
import { hung, room } from '../../art/places';
import { frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

const SKIN = '#f8cfac';

/** At home, without shoes. */
export const girl = youngWoman.with({ clothes: 'sundress', colour: '#4fa8b8', second: SKIN, socks: ['striped', '#e8505b'] });
/**
 * The same girl with the socks taken off, so any other change to `girl` shows here as well.
 */
export const barefoot = girl.with({ socks: null });
/**
 * His bust is the motif of `devotion`.
 */
export const admirer = youngMan.with({ clothes: 'hoodie', colour: '#ff8fb0' });
/**
 * Used by `guardian` and by `portrait`, so he wears the same vest on the door panel and in the
 * frame.
 */
export const grandfather = old.with({ clothes: 'vest', colour: '#ffffff', second: '#3a4668' });

// --- the hall ---------------------------------------------------------------------------------------------------------

const sunflowers = [
  [-320, 400],
  [-170, 430],
  [60, 420],
  [190, 380],
  [320, 420],
  [80, 290],
  [310, 270],
  [-330, 60],
  [70, 130],
  [320, 110],
  [-200, 560],
  [0, 590],
  [220, 540],
  [-330, 700],
  [100, 720],
  [320, 680],
] as const;

/**
 * The flowers sit in one group, so the opacity fades them as a whole. The pale patch is centred on
 * (74, 700), with the peg just inside its upper edge.
 */
export const hall = (): Picture =>
  room({
    wall: '#ffe7a0',
    floor: '#c3ccd8',
    ground: 'tiles',
    skirting: '#8f9bb0',
    at: [`<g opacity=".6">${each(sunflowers, ([x, y]) => hung(icon('sunflower'), x, y, 0.45))}</g>`],
    near: [
      // Afternoon light, and where the portrait has hung for forty years.
      shape('M430 962L700 962L560 1400L180 1400Z', '#fff3c4', 'opacity=".45"'),
      box(23, 650, 102, 100, 6, '#fff6d8'),
      dot(74, 658, 5, '#8f9bb0'),
    ],
  });

/** What is seen through the door: the farther somebody stands, the higher his feet. */
export const corridor = (): Picture =>
  drawing(
    200,
    380,
    box(0, 0, 200, 380, 0, '#7f8ca6') +
      shape('M0 380L84 118H116L200 380Z', '#5a6580') +
      shape('M0 0L84 78H116L200 0Z', '#9aa6bd') +
      box(84, 78, 32, 40, 0, '#46506a') +
      line('M0 0L84 78V118L0 380M200 0L116 78V118L200 380', '#5a6580', 3) +
      shape('M70 18H130L116 40H84Z', '#fff6c8') +
      shape('M20 100L50 112V214L20 300Z', '#5f4a52') +
      shape('M180 100L150 112V214L180 300Z', '#5f4a52'),
  );

/** Steel, with what the burglar left of the hinges. */
export const doorFrame = (): Picture =>
  drawing(
    244,
    404,
    shape('M0 404V10Q0 0 10 0H234Q244 0 244 10V404H222V24H22V404Z', '#6b778f') +
      shape('M8 404V14Q8 8 14 8H230Q236 8 236 14V404H230V16H14V404Z', '#93a0b8') +
      each([90, 300], (y) => box(14, y, 14, 44, 4, '#49546a') + shape(`M26 ${y + 4}l16 8l-9 8l12 10l-19 8Z`, '#a8643c')),
  );

// --- the layers -------------------------------------------------------------------------------------------------------

const layer = (rim: string, fill: string, inner: string): Picture =>
  drawing(
    200,
    250,
    box(0, 0, 200, 250, 14, darker(rim, 0.35)) +
      box(5, 5, 190, 240, 10, rim) +
      box(18, 18, 164, 214, 6, fill) +
      inner +
      each([12, 188], (x) => each([12, 238], (y) => dot(x, y, 4, lighter(rim, 0.5)))) +
      box(166, 112, 12, 38, 5, '#ffd23e', 'stroke="#8a5a1c" stroke-width="3"'),
  );

/**
 * Motifs are given in the coordinates of the whole 200 by 250 panel, not of the fill, which starts
 * at 18 and is 164 by 214. The four planks are 50 high and 53 apart, which leaves gaps of 3 and
 * ends at 229, just inside the fill. The brace is added last so that it lies across them.
 */
export const boards = (): Picture =>
  layer(
    '#a8703c',
    '#8a5428',
    each(
      [20, 73, 126, 179],
      (y) => box(20, y, 160, 50, 4, '#d9a05c') + line(`M34 ${y + 18}H110M70 ${y + 34}H156`, '#b87f42', 4) + dot(30, y + 10, 4, '#5a4a44'),
    ) + line('M40 40L150 210', '#e8b878', 24),
  );
/**
 * Nothing clips a motif, so the sizes have to keep it inside the fill: the bust reaches from 26 to
 * 170 across and from 64 to 208 down.
 */
export const devotion = (): Picture =>
  layer('#f06f98', '#ffe0ea', inset(admirer.bust('delighted'), 26, 64, 144) + inset(heartMark(), 28, 24, 42) + inset(heartMark(), 128, 30, 34));
/**
 * Each triple is the x, y and radius of a puff; the icons are laid over the puffs.
 */
export const gas = (): Picture =>
  layer(
    '#7a9a3c',
    '#dbe88a',
    each(
      [
        [70, 96, 34],
        [112, 82, 40],
        [138, 124, 30],
        [64, 146, 32],
        [104, 150, 42],
      ],
      ([x, y, r]) => dot(x, y, r, '#a9c44a'),
    ) +
      inset(icon('dashing-away'), 56, 74, 88) +
      inset(stinkMark(), 70, 172, 56),
  );
/**
 * The remainders scatter the specks without chance, so the panel looks the same each time. Speck 3
 * lands at x 32 + 141 % 132 = 41 and y 32 + 213 % 186 = 59, with radius 3. Centres stay within 32
 * to 163 across and 32 to 217 down, inside the fill.
 */
export const concrete = (): Picture =>
  layer(
    '#7f8894',
    '#b4bcc6',
    each(14, (i) => dot(32 + ((i * 47) % 132), 32 + ((i * 71) % 186), 3 + (i % 3), '#949da9')) +
      line('M44 30L60 62L48 84L70 112', '#828b98', 5) +
      // A cat's prints in the concrete.
      each(
        [
          [84, 176],
          [116, 132],
        ],
        ([x, y]) =>
          oval(x, y, 12, 10, '#76808d') + dot(x - 13, y - 13, 5, '#76808d') + dot(x, y - 18, 5, '#76808d') + dot(x + 13, y - 13, 5, '#76808d'),
      ),
  );
/**
 * The right glove is the left one mirrored. The flip makes it grow leftwards from 176, so it
 * covers 110 to 176 and matches the left one at 24 to 90 around the middle of the panel.
 */
export const guardian = (): Picture =>
  layer(
    '#d99a2f',
    '#fff0c8',
    inset(grandfather.bust('furious'), 28, 44, 144) +
      inset(icon('boxing-glove'), 24, 160, 66) +
      moved(176, 160, inset(icon('boxing-glove'), 0, 0, 66), 'scale(-1 1)'),
  );
/**
 * Even rows have two stones of 78, odd rows three of 50, so the upright joints do not line up from
 * row to row. The remainder picks the lighter stones: the left one in rows 0 and 4, where 20 + 0
 * and 20 + 4 divide by 4, the right one in row 2 with 102 + 2, and none in odd rows.
 */
export const masonry = (): Picture =>
  layer(
    '#5f6b80',
    '#46506a',
    each(5, (row) =>
      each(row % 2 ? [20, 74, 128] : [20, 102], (x) => box(x, 21 + row * 42, row % 2 ? 50 : 78, 38, 10, (x + row) % 4 ? '#93a0b8' : '#a9b4c8')),
    ),
  );
/**
 * `pairOfSocks` is declared further down, which works because it is not read until this is called.
 * A call while the module is still loading, above that declaration, would throw.
 */
export const stench = (): Picture =>
  layer(
    '#8a5ab0',
    '#e6d4f5',
    inset(pairOfSocks(), 42, 62, 116) + inset(stinkMark(), 36, 24, 44) + inset(stinkMark(), 112, 26, 44) + inset(icon('skull'), 76, 178, 46),
  );

/**
 * `x` moves the sock and `turn` tilts it in degrees around a point in its leg, so it leans without
 * drifting away. The toe reaches 12 to the left of the origin, so `x` has to leave room for it.
 */
const sock = (x: number, turn: number): string =>
  moved(
    x,
    8,
    shape('M6 4H38V62Q40 72 30 78L10 94Q-8 100 -12 86Q-12 78 0 72L6 64Z', '#e8505b') +
      each([4, 24, 44], (y) => box(6, y, 32, 9, 0, '#ffffff')) +
      shape('M-12 86Q-8 100 10 94L4 80Z', '#ffffff'),
    `rotate(${turn} 20 40)`,
  );
/**
 * The two lean apart by 6 degrees each, the first starting at 20 to keep its toe inside the
 * drawing.
 */
const pairOfSocks = (): Picture => drawing(120, 112, sock(20, -6) + sock(68, 6));

// --- what is in the room ----------------------------------------------------------------------------------------------

export const cement = (): Picture =>
  drawing(
    120,
    120,
    shape('M12 18Q60 6 108 18L114 108Q60 122 6 108Z', '#b9a88c') +
      shape('M12 18Q60 6 108 18L106 32Q60 22 14 32Z', '#8f7f66') +
      box(20, 48, 80, 42, 6, '#fff6e0'),
  );
/**
 * The droplet is 26 wide and starts at 22, which centres it on the label of the 70 wide bottle.
 */
export const water = (): Picture =>
  drawing(
    70,
    130,
    box(24, 0, 22, 16, 4, '#2f8fe0') +
      shape('M26 16H44V28Q62 36 62 52V118Q62 128 52 128H18Q8 128 8 118V52Q8 36 26 28Z', '#a9dcff', 'stroke="#6fb8e8" stroke-width="3"') +
      box(9, 60, 52, 34, 0, '#2f8fe0') +
      inset(icon('droplet'), 22, 64, 26) +
      line('M18 46V56M18 102V116', '#ffffff', 5),
  );
/**
 * Every second bean is raised a little, by 4 in the back row and 5 in the front. The bowl is drawn
 * after the beans, so its rim at 32 hides the lower part of the back row.
 */
export const beans = (): Picture =>
  drawing(
    100,
    80,
    each([14, 28, 42, 56, 70, 84], (x, i) => dot(x, 30 - (i % 2) * 4, 10, '#f0c04a')) +
      each([24, 38, 52, 66, 76], (x, i) => dot(x, 18 - (i % 2) * 5, 10, '#ffd86e')) +
      shape('M2 32H98Q94 78 64 78H36Q6 78 2 32Z', '#4f8fd0') +
      line('M14 48Q50 58 86 48', '#ffffff', 5),
  );
/**
 * One outline in a middle grey, with a lighter top and a darker right side laid over it; the
 * corners are shared, so they have to be moved together.
 */
export const stone = (): Picture =>
  drawing(
    130,
    100,
    shape('M8 92L2 60L26 18L70 4L112 26L128 66L118 94Z', '#8f9bb0') +
      shape('M26 18L70 4L112 26L76 42L40 40Z', '#b9c4d6') +
      shape('M76 42L112 26L128 66L118 94H84Z', '#76829a') +
      line('M52 56L62 70L54 84', shaded('#8f9bb0', 0.35), 4),
  );
/**
 * The mirrored glove grows leftwards from 130 and covers 54 to 130. The other covers 0 to 76, so
 * they overlap by 22.
 */
export const mitts = (): Picture =>
  drawing(
    130,
    90,
    `${inset(icon('boxing-glove'), 0, 6, 76)}<g transform="translate(130 6) scale(-1 1)">${inset(icon('boxing-glove'), 0, 0, 76)}</g>`,
  );

/**
 * Both moods have the same frame size, so they can be exchanged in place.
 */
export const portrait = (fighting = false): Picture => frame(grandfather.bust(fighting ? 'furious' : 'calm'), 136, 130);

/** Grey as dust, for whatever has just been made. */
export const puff = (colour = '#ffffff'): Picture =>
  drawing(
    160,
    130,
    each(
      [
        [44, 78, 36],
        [80, 48, 42],
        [118, 76, 36],
        [82, 88, 38],
      ],
      ([x, y, r]) => dot(x, y, r, darker(colour, 0.12)) + dot(x - 4, y - 5, r - 6, colour),
    ),
  );

/**
 * The white head of the screen is rounded at the top only: the plain box from 60 to 88 squares off
 * the lower corners of the rounded one, which ends at 88 too.
 */
export const phone = (): Picture =>
  drawing(
    360,
    560,
    box(0, 0, 360, 560, 44, '#2b2f3d') +
      box(14, 14, 332, 532, 32, '#eef1f6') +
      box(14, 14, 332, 74, 32, '#ffffff') +
      box(14, 60, 332, 28, 0, '#ffffff'),
  );
/**
 * Just the bubble, without words. The caller picks a width to suit its text; below 36 the two
 * rounded ends would no longer fit side by side.
 */
export const chat = (colour: string, width: number): Picture => drawing(width, 64, box(0, 0, width, 64, 18, colour));

/**
 * The same cross is drawn twice: a wide dark stroke, then a narrower light one broken into dashes
 * of 14 with gaps of 16, which gives the look of links. The lock comes last and hides the
 * crossing.
 */
export const chains = (): Picture =>
  drawing(
    240,
    260,
    line('M14 20L226 240M226 20L14 240', '#49546a', 18) +
      line('M14 20L226 240M226 20L14 240', '#b9c4d6', 10, 'stroke-dasharray="14 16"') +
      inset(icon('locked'), 75, 80, 90),
  );
