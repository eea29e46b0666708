/*
 * Draws the people, the things to choose from and the landscapes for a level about a daughter who
 * leaves her village in the hills. Looks and things come in pairs with the right one first, and
 * the baskets are made from those pairs by position. Most clothes on offer are put on the daughter
 * and then drawn alone, so they match what she will wear. Landscapes are built from back to front,
 * since each shape covers the ones before it.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { type Look, type Part, person } from '../../art/people';
import { hung, PLACE, room, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { pine, towerBlock } from '../../art/things/city';
import { comb } from '../../art/things/household';
import { hut } from '../../art/things/old';
import { certificate } from '../../art/things/sundries';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * Her basket is the same, down to the colour, as the wrong bag among the daughter's outfits.
 */
export const mother = person({
  woman: true,
  hair: 'parted',
  hairColour: '#4a3a34',
  clothes: 'blouse',
  colour: '#4f8f8a',
  second: '#5a4a44',
  hat: 'headscarf',
  hatColour: '#e0604a',
  skin: '#eebb90',
  bag: ['backBasket', '#c98a4f'],
});
export const father = person({ hair: 'crop', clothes: 'jacket', colour: '#5f7188', second: '#3a4050', skin: '#eebb90', beard: 'chinMoustache' });

export const daughter = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longWavy',
  hairColour: '#3a2a26',
  clothes: 'rags',
  colour: '#b08a5f',
  second: '#7f8f6a',
  skin: '#f3c59c',
  extras: ['freckles', 'plaster'],
  shoes: ['worn', '#8a6a4a'],
});
/**
 * The empty list takes the place of freckles and plaster. Both heads use it, so they go under the
 * clown's make-up too.
 */
const washed = { extras: [] } as const;
/** What the right thing makes of her, and what the wrong one does. */
export const outfits = {
  clothes: [
    { clothes: 'tracksuit', colour: '#3f7fd0', second: '#ffffff' },
    // Under the sheet.
    { clothes: 'dress', colour: '#f7a8bf' },
  ],
  shoe: [{ shoes: ['sneakers', '#f2483f'] }, { shoes: ['flippers', '#ffb020'] }],
  head: [washed, { makeUp: 'clown', ...washed }],
  hair: [
    { hair: 'fringe', rearHair: 'ponytail' },
    { hair: 'afro', rearHair: null },
  ],
  bag: [{ bag: ['backpack', '#e8505b'] }, { bag: ['backBasket', '#c98a4f'] }],
} satisfies Record<string, readonly [Look, Look]>;
export const inHand = [icon('books', 84), icon('video-game', 90)] as const;

/**
 * Five petals at steps of 72 degrees, each a circle of 0.8 r set r away from the centre. With r =
 * 5 a petal has radius 4 and the flower reaches 9 from its middle.
 */
const flowers = (at: readonly (readonly [x: number, y: number])[], r: number): string =>
  each(
    at,
    ([x, y]) =>
      each([0, 72, 144, 216, 288], (a) => `<circle cx="${x}" cy="${y - r}" r="${r * 0.8}" fill="#e0487a" transform="rotate(${a} ${x} ${y})"/>`) +
      dot(x, y, r * 0.6, '#ffd23e'),
  );
const cotton = '#ffd9e4';
const hem = '#5fae6a';

/** A hole for the head, a knot, and its corners hang wherever they like. */
export const sheetWorn = (): Picture => {
  // The lower edge serves twice, as part of the cloth's outline and alone as the hem. The outline
  // has already come to 198 262, so slice(8) drops the eight characters of the opening move and
  // goes on with the first line. A start point written with more or fewer characters would need
  // another number there.
  const edge = 'M198 262L226 326Q200 334 178 316Q154 352 126 346Q102 350 84 318Q60 336 34 328L62 262';
  return layered(
    shape(`M158 210Q186 226 198 262${edge.slice(8)}Q76 226 102 210Q130 198 158 210Z`, cotton) +
      line(edge, hem, 6) +
      line('M92 246Q84 284 84 308M126 258V334M168 246Q178 284 178 306', '#f2b3c6', 4) +
      flowers(
        [
          [108, 240],
          [70, 284],
          [106, 290],
          [148, 284],
          [190, 284],
          [56, 312],
          [128, 318],
          [204, 314],
        ],
        5,
      ) +
      line('M110 212Q130 224 150 212', hem, 5) +
      shape('M152 216L182 196L180 216L196 226Z', cotton, `stroke="${hem}" stroke-width="4" stroke-linejoin="round"`) +
      dot(156, 217, 7, '#f2b3c6'),
  );
};
/**
 * The layers are drawn from the bottom up. They are 34 high but only 32 apart, so each one covers
 * the top of the layer below. The flowers lie 12 below the top of each layer, at 24, 56 and 88.
 */
const sheetFolded = (): Picture =>
  drawing(
    150,
    116,
    each([76, 44, 12], (y) => box(6, y, 138, 34, 14, '#e79ab2') + box(6, y, 138, 29, 13, cotton) + line(`M20 ${y + 23}H130`, hem, 4)) +
      flowers(
        [
          [34, 24],
          [76, 24],
          [118, 24],
          [54, 56],
          [98, 56],
          [34, 88],
          [76, 88],
          [118, 88],
        ],
        5,
      ),
  );

const BASKET = { width: 190, height: 270 } as const;
/** A thing in a flat basket that hangs from a carrying pole. */
const carried = (thing: Picture): Picture => {
  // The smaller ratio wins, so the thing keeps its proportions and fits into 136 by 116. The
  // folded sheet, 150 by 116, gets 136 / 150 = 0.907 and becomes 136 by about 105.
  const fit = Math.min(136 / thing.width, 116 / thing.height);
  const [width, height] = [thing.width * fit, thing.height * fit];
  // The cords come first so that the basket hides their ends, and the thing comes last, on top of
  // the weave. It is centred on 95, 174, the middle of the basket.
  return drawing(
    BASKET.width,
    BASKET.height,
    line('M95 6L14 160M95 6L176 160M95 6V100', '#a8743f', 5) +
      dot(95, 178, 90, '#9a6430') +
      dot(95, 174, 88, '#dca45c') +
      dot(95, 174, 74, '#fbe8c2') +
      line('M40 130L140 230M62 114L156 206M30 158L112 240M150 130L50 230M128 114L34 206M160 158L78 240', '#efd3a0', 5) +
      inset(thing, 95 - width / 2, 174 - height / 2, width, height),
  );
};
/** Above it a hen sees that all goes well. */
export const pole = (): Picture =>
  drawing(430, 110, line('M14 92Q215 62 416 92', '#8f5a2c', 15) + line('M14 89Q215 59 416 89', '#c98a4f', 6) + inset(icon('chicken'), 176, 0, 78));

/**
 * The map gives an array of unknown length; the cast restores the pair, which holds because two
 * looks go in.
 */
const piece = (part: Part, looks: readonly [Look, Look]) => looks.map((look) => alone(part, daughter.with(look).look, 300)) as [Picture, Picture];
/**
 * Of the clothes only the right picture is used. The wrong choice is the folded sheet, while the
 * dress in that place among the outfits is what she wears beneath it.
 */
const things: readonly (readonly [right: Picture, wrong: Picture])[] = [
  [piece('clothes', outfits.clothes)[0], sheetFolded()],
  piece('shoes', outfits.shoe),
  [icon('soap'), icon('lipstick')],
  inHand,
  [comb(), icon('firecracker')],
  [certificate(), icon('roasted-sweet-potato')],
  piece('bag', outfits.bag),
  [icon('ticket'), icon('broom')],
];
/**
 * Without their baskets, in the same order as the pairs.
 */
export const wrongThings = things.map(([, wrong]) => wrong);
/**
 * Version 0 takes the right things and 1 the wrong ones, so the same index in both lists belongs
 * to one pair.
 */
export const baskets = (version: 0 | 1): Picture[] => things.map((pair) => carried(pair[version]));

/**
 * The size of a whole scene. Inside carried the same two names stand for the fitted thing instead.
 */
const { width, height } = PLACE;
/** Behind the hills. */
export const farAway = (): Picture =>
  scenery(
    skyAt('day') +
      shape('M-40 800L120 470L230 600L350 430L520 640L640 520L780 800Z', '#b5cfdc') +
      shape('M350 430L398 490L362 480L338 506L312 478ZM120 470L158 515L124 508L100 530L92 526Z', '#ffffff'),
  );

/**
 * The same wave twice, the second 10 lower, so that a rim of the edge colour stays visible. T
 * mirrors the first curve's control point, which turns the rise on the left into a dip on the
 * right. Both shapes fill down to the bottom of the scene, so terraces must be drawn from the
 * highest to the lowest, or a far one would cover the nearer.
 */
const terrace = (y: number, colour: string, edge: string) =>
  shape(`M0 ${y - 40}Q150 ${y - 76} 300 ${y}T${width} ${y - 12}V${height}H0Z`, edge) +
  shape(`M0 ${y - 30}Q150 ${y - 66} 300 ${y + 10}T${width} ${y - 2}V${height}H0Z`, colour);
/** Rice terraces, and the only road out. */
export const hills = (): Picture =>
  scenery(
    terrace(690, '#8fcb6a', '#b9e08a') +
      stood(hut(), -318, 0.42, 168) +
      stood(pine(), 320, 0.34, 110) +
      terrace(780, '#7dbd5f', '#a9d880') +
      terrace(860, '#8ac568', '#b9e08a') +
      terrace(950, '#79b85c', '#a5d47c') +
      terrace(1060, '#88c266', '#b4dc88') +
      shape(`M104 672C190 700 300 770 290 850C270 960 60 1180 -90 ${height}H810C660 1200 430 1010 392 880C372 790 250 706 122 668Z`, '#d9b27c') +
      line('M330 1080L318 1130M400 1180L410 1250M240 1300L216 1380M500 1320L526 1400M344 960L340 990', '#c2965f', 9) +
      each(
        [
          [70, 1110],
          [640, 1120],
          [590, 985],
        ],
        ([x, y]) => line(`M${x} ${y}V${y - 34}M${x - 12} ${y}L${x - 22} ${y - 26}M${x + 12} ${y}L${x + 22} ${y - 26}`, '#5f9f48', 7),
      ),
  );

/** It grows as she comes nearer; its feet are at the lower edge. */
export const city = (): Picture => {
  // Subtracting the height puts every tower's foot on the lower edge at 250: one that is 190 high
  // starts at 60, the tallest at 4.
  const tower = (colour: string, wide: number, high: number, x: number) => inset(towerBlock(colour, wide, high), x, 250 - high);
  return drawing(280, 250, tower('#9fb4dc', 80, 190, 0) + tower('#e8a88f', 90, 150, 190) + tower('#7f9fd8', 100, 246, 86));
};

/** Their own noodle shop. The words on its signs are the ending's. */
export const noodleShop = (): Picture =>
  room({
    wall: '#ffe2b0',
    floor: '#c98f66',
    ground: 'tiles',
    paper: 'panels',
    at: [
      hung(drawing(420, 100, box(0, 0, 420, 100, 16, '#8f2f28') + box(8, 8, 404, 84, 10, '#c8402f')), 0, 370),
      hung(
        drawing(
          190,
          150,
          `<g transform="rotate(4 95 75)">${box(8, 8, 174, 134, 4, '#d9c38f')}${box(4, 4, 174, 134, 4, '#fffdf0')}${dot(91, 12, 8, '#e8403f')}</g>`,
        ),
        235,
        190,
      ),
    ],
  });

/**
 * The top board is drawn last and reaches from 24 to 50, so it covers the first 10 units of the
 * body, which starts at 40. The 24 units above it stay empty.
 */
export const noodles = (): Picture =>
  drawing(
    440,
    170,
    oval(220, 160, 220, 10, '#a8704c') +
      box(10, 40, 420, 120, 10, '#b8653a') +
      box(26, 62, 388, 80, 8, '#cf7a48') +
      box(0, 24, 440, 26, 10, '#f2c078'),
  );
