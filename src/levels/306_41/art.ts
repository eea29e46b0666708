/*
 * Draws the look of the level as vector pictures: the three tiles of the street, the things to be
 * found, the people, and the frames and effects around them. Small parts such as the shop goods
 * and the ice cart are constants built once at load, while the exports are functions that put a
 * picture together when called. That is why the right tile and the couples may use constants
 * written further down: they run only after the whole module has been evaluated. template.ts lays
 * lit words and moving parts over these pictures at matching coordinates, so a size changed here
 * usually has a number to change there.
 */
import { boss, girl as child, grandfather, grandmother, lady, woman, youngMan } from '../../art/cast';
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { FIGURE, type Mood, type PoseName, person } from '../../art/people';
import { GROUND, PLACE, scenery, stood } from '../../art/places';
import { streetLamp, towerBlock } from '../../art/things/city';
import { flyingMoney } from '../../art/things/treasure';
import type { Picture } from '../../engine';

const { width, height } = PLACE;

const ink = '#2c1c4a';
const pink = '#ff6fb5';
const glow = '#ffd58a';

// --- the street, a tile of one screen's width after the other ---

const sky =
  `<defs><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#4a2f8a"/><stop offset=".45" stop-color="#a04f9a"/><stop offset=".8" stop-color="#ff8a5c"/><stop offset="1" stop-color="#ffc46b"/></linearGradient></defs>` +
  `<rect width="${width}" height="${GROUND}" fill="url(#dusk)"/>`;

/**
 * Depth of the pavement in front of the houses. The slab box below repeats the 262 as a plain
 * number, so the two must change together. The kerb takes the next 16 units and the road begins
 * after it; the road in the right tile is brought down to the same KERB + 16 to join it.
 */
const KERB = GROUND + 262;
/**
 * The pattern has to run on across the seams, as the tiles stand 720 apart. Joints come every 120
 * units from 0 to 600, so the next would be the 0 of the following tile. The last road mark ends
 * at 670 and the next tile's first begins at 720 + 30 = 750, which is the same gap of 80 as from
 * 130 to 210. The road box is a full height tall from where it starts, so it surely reaches the
 * lower edge.
 */
const pavement =
  box(0, GROUND, width, 262, 0, '#a8789c') +
  line(
    each([60, 130, 200], (y) => `M0 ${GROUND + y}H${width}`) + each([0, 120, 240, 360, 480, 600], (x) => `M${x} ${GROUND}V${KERB}`),
    '#966a90',
    4,
  ) +
  box(0, KERB, width, 16, 0, '#d0a3b8') +
  box(0, KERB + 16, width, height, 0, '#4b3868') +
  each([30, 210, 390, 570], (x) => box(x, KERB + 150, 100, 14, 4, '#c9a0c0'));

/**
 * Layers go from back to front: sky, towers, pavement, then whatever is passed as shops. The
 * pavement comes after the towers to cover their feet, which stand at -94, and the shops come last
 * to stand on it at -112. Within the shops the order of the array decides what covers what.
 */
const tile = (skyline: readonly (readonly [x: number, wide: number, high: number])[], shops: readonly string[]): Picture =>
  scenery(sky + each(skyline, ([x, wide, high]) => stood(towerBlock('#6a3f8c', wide, high, true), x, 1, -94)) + pavement + shops.join(''));

/** Lit from within; its name stands in neon at 42 from the top. */
const shop = (wide: number, wall: string, stripe: string, goods = ''): Picture => {
  // The awning must consist of whole stripes, so their number is rounded first and their width
  // follows from it. A shop of 300 gives 6.8, so 7 stripes of about 42.9; one of 330 gives 7.5, so
  // 8 stripes of 41.25.
  const count = Math.round(wide / 44);
  const step = wide / count;
  // Each stripe drops 34 units and closes with an arc back to its left edge. The arc's radius is
  // half a step, so it spans the stripe exactly and hangs 15 lower. Even stripes take the shop's
  // colour, so the first one is always coloured.
  const awning = each(count, (i) => shape(`M${i * step} 92h${step}v34a${step / 2} 15 0 0 1 ${-step} 0Z`, i % 2 ? '#ffe3c9' : stripe));
  // The window runs from 26 to wide - 124 and the door from wide - 106 to wide - 24, so a wider
  // shop gains window and keeps its door. The goods go in after the shelf and before the window
  // frame, which is drawn again without a fill to overlap their edges. The board at the top is 84
  // high and stays blank, with its middle at 42 for the lit name.
  return drawing(
    wide,
    430,
    box(6, 20, wide - 12, 410, 8, wall) +
      box(0, 0, wide, 84, 14, ink) +
      box(8, 8, wide - 16, 68, 10, 'none', `stroke="${stripe}" stroke-width="5"`) +
      box(26, 150, wide - 150, 190, 10, glow) +
      box(26, 310, wide - 150, 30, 0, darker(glow, 0.18)) +
      goods +
      box(26, 150, wide - 150, 190, 10, 'none', `stroke="${darker(wall)}" stroke-width="9"`) +
      box(wide - 106, 150, 82, 280, 8, darker(wall)) +
      box(wide - 96, 162, 62, 170, 6, glow) +
      dot(wide - 90, 354, 6, glow) +
      awning,
  );
};

/**
 * Goods use the shop's own coordinates and are not fitted to it: they have to stay inside the
 * window and end near the shelf at 310. The phones, for example, end at 108 + 26 = 134, and the
 * window of their shop of 280 ends at 156.
 */
const flowers = inset(icon('bouquet', 70), 34, 244) + inset(icon('tulip', 66), 100, 246);
const cups = each(3, (i) => inset(icon('bubble-tea', 62), 34 + i * 50, 250));
const rings = each(3, (i) => box(38 + i * 43, 280, 36, 32, 6, '#c8405a') + inset(icon('ring', 34), 39 + i * 43, 252));
const phones = each(
  ['#5fd0e8', '#ff7f9f', '#7ed06a'],
  (colour, i) => box(40 + i * 34, 256, 26, 52, 6, ink) + box(43 + i * 34, 262, 20, 38, 3, colour),
);

/** Gives money to whoever has some. */
const cashpoint = drawing(
  130,
  300,
  box(0, 0, 130, 300, 14, '#5a4fa0') +
    box(12, 12, 106, 38, 8, '#ffc83d') +
    inset(flyingMoney(46), 42, 12) +
    box(18, 66, 94, 74, 8, ink) +
    box(26, 74, 78, 58, 4, '#7fe0f0') +
    line('M40 92H90M40 110H74', '#3f7f94', 6) +
    box(22, 156, 86, 12, 6, ink) +
    each(3, (row) => each(3, (i) => box(36 + i * 21, 184 + row * 19, 15, 13, 3, '#c9c0ea'))),
);

/**
 * The x of a house counts from the middle of the tile and its y is where its feet stand. The
 * street puts the neon names on from the same numbers: this tile lies at -720, so the florist's
 * name is at -720 - 205 = -925 and the phone shop's at -720 + 232 = -488. Their height is the feet
 * at -112, plus 430 for the shop, less 42, which is 276. Moving a shop means moving its name.
 */
export const left = (): Picture =>
  tile(
    [
      [-280, 150, 620],
      [-110, 130, 560],
      [90, 170, 640],
      [270, 140, 540],
    ],
    [
      stood(shop(300, '#8a4f96', '#ff7f9f', flowers), -205, 1, -112),
      stood(cashpoint, 26, 1, -112),
      stood(shop(280, '#5f4fa6', '#5fd0e8', phones), 232, 1, -112),
    ],
  );

/** A shop's name on the roof, where the lit text has taken its place. */
const onRoof = (wide: number, stripe: string): Picture =>
  drawing(
    wide,
    104,
    line(`M40 70V104M${wide - 40} 70V104`, ink, 10) +
      box(0, 0, wide, 84, 14, ink) +
      box(8, 8, wide - 16, 68, 10, 'none', `stroke="${stripe}" stroke-width="5"`),
  );

/**
 * The two shops' own boards end up behind the sign with the running text, so their names stand on
 * the roof instead. A roof board has its feet at 340 and is 104 high, which puts the middle of its
 * panel at 340 + 104 - 42 = 402, the height of both names in the street. The tall house and its
 * row of windows come first in the list so that the shops stand before it.
 */
export const middle = (): Picture =>
  tile(
    [
      [-260, 170, 600],
      [270, 160, 640],
    ],
    [
      box(88, GROUND - 640, 544, 660, 10, '#5a3580'),
      each(6, (i) => box(112 + i * 84, GROUND - 590, 64, 26, 6, glow, 'opacity=".8"')),
      stood(shop(330, '#a8506e', '#ff9a3c', cups), -182, 1, -112),
      stood(shop(300, '#7a4496', '#ffd23e', rings), 150, 1, -112),
      stood(onRoof(264, '#ff9a3c'), -186, 1, 340),
      stood(onRoof(236, '#ffd23e'), 118, 1, 340),
    ],
  );

/** Between the last houses a road leads straight into the sunset. */
export const right = (): Picture =>
  tile(
    [[-270, 160, 600]],
    [
      dot(560, GROUND - 70, 96, '#fff0b0', 'opacity=".5"'),
      dot(560, GROUND - 70, 74, '#fff3c4'),
      shape(`M420 ${GROUND}Q560 ${GROUND - 34} 700 ${GROUND}Z`, '#7a4f86'),
      shape(`M546 ${GROUND - 16}H574L720 ${GROUND + 190}V${KERB + 16}H370Z`, '#4b3868'),
      shape(`M557 ${GROUND}h6l3 28h-12ZM553 ${GROUND + 50}h14l5 44h-24ZM546 ${GROUND + 124}h28l8 70h-44Z`, '#e8c0d0'),
      stood(streetLamp(true), -320, 1, -112),
      stood(iceCart, -160, 1, -116),
      stood(busStop, 54, 1, -130),
    ],
  );

/**
 * The parasol is six wedges from one tip at 123, each 40 wide with a sagging hem. They span 3 to
 * 243, which keeps the tip in the middle and above the pole. The first wedge is pink and the
 * colours alternate from there.
 */
const iceCart = drawing(
  250,
  330,
  box(118, 60, 10, 140, 4, '#ffe3c9') +
    each(6, (i) => shape(`M123 6L${3 + i * 40} 78a20 14 0 0 0 40 0Z`, i % 2 ? '#fff6ea' : pink)) +
    box(16, 190, 218, 106, 14, '#fff6ea') +
    box(16, 190, 218, 34, 14, '#7fe0d0') +
    inset(icon('soft-ice-cream', 84), 84, 208) +
    dot(60, 300, 26, ink) +
    dot(60, 300, 11, '#c9c0ea') +
    dot(190, 300, 26, ink) +
    dot(190, 300, 11, '#c9c0ea'),
);

const busStop = drawing(
  110,
  300,
  box(50, 60, 10, 236, 4, '#d0c4ea') +
    dot(55, 46, 42, '#4f8fe0') +
    inset(icon('bus', 56), 27, 18) +
    box(22, 110, 66, 74, 6, '#fff6ea') +
    line('M34 130H76M34 146H70M34 162H60', '#a898c4', 5),
);

// --- what breaks his heart ---

/** Among fresh ones that nobody has bought for him either. */
export const rose = (): Picture =>
  drawing(
    150,
    170,
    shape('M44 90H106L98 164Q75 172 52 164Z', '#8fd0f0') +
      shape('M44 90H106L104 108H46Z', '#c4ecfa') +
      line('M76 120Q74 70 88 40Q100 16 122 30', '#7a8a3c', 8) +
      shape('M78 74Q56 62 48 80Q62 92 78 84Z', '#9a8a4a') +
      shape('M112 22Q140 18 142 46Q146 70 126 78Q108 72 108 48Z', '#8f3f4a') +
      shape('M118 36Q134 34 136 52Q132 66 124 70Q116 56 118 36Z', '#6b2c3a') +
      shape('M22 154q14 -12 26 0q-12 12 -26 0ZM110 160q12 -12 24 -2q-10 14 -24 2Z', '#8f3f4a'),
  );

/** Open, with nothing in it but a moth. */
export const wallet = (): Picture =>
  drawing(
    150,
    130,
    shape('M8 52L142 40L148 108Q148 118 138 119L22 126Q10 126 10 116Z', '#8f5429') +
      shape('M16 60L136 49L138 74L18 84Z', '#4a2a1a') +
      shape('M10 84L146 72L148 108Q148 118 138 119L22 126Q10 126 10 116Z', '#b9743f') +
      line('M22 94L134 84', '#e0a468', 4, 'stroke-dasharray="9 7"') +
      dot(122, 98, 8, '#ffd23e') +
      moved(
        64,
        26,
        shape('M0 0Q-34 -30 -40 -6Q-36 14 0 8Q36 14 40 -6Q34 -30 0 0Z', '#e6ddc8') +
          oval(0, 4, 5, 13, '#8a7a68') +
          line('M-2 -6L-10 -20M2 -6L10 -20', '#8a7a68', 3),
      ) +
      line('M40 46q8 -6 4 -14', '#fff6ea', 4, 'stroke-dasharray="2 8"'),
  );

/**
 * The battery shows a single cell 7 wide in a frame of 46, which is what tells the player that the
 * phone is flat; the two grey lines are cracks in the glass.
 */
export const phone = (): Picture =>
  drawing(
    100,
    160,
    box(4, 4, 92, 152, 18, '#3a3550') +
      box(13, 16, 74, 124, 8, '#14101f') +
      box(24, 58, 46, 30, 7, 'none', 'stroke="#ff4f5f" stroke-width="6"') +
      box(72, 66, 7, 14, 3, '#ff4f5f') +
      box(31, 65, 7, 16, 2, '#ff4f5f') +
      line('M26 30L44 40L38 52M86 104L66 112L72 128', '#6f6890', 4),
  );
export const bench = (): Picture =>
  drawing(190, 86, box(0, 0, 190, 20, 8, '#d98a5c') + box(0, 24, 190, 12, 6, '#b9683f') + box(20, 34, 13, 50, 4, ink) + box(157, 34, 13, 50, 4, ink));

/** Its pearls roll off. */
export const milkTea = (): Picture =>
  drawing(
    220,
    120,
    shape('M70 82Q90 60 130 70Q190 62 210 86Q216 110 170 112H84Q46 110 70 82Z', '#d9a878') +
      `<g transform="rotate(-96 60 70)">${inset(icon('bubble-tea', 104), 8, 18)}</g>` +
      each(
        [
          [120, 88],
          [142, 96],
          [160, 84],
          [184, 98],
          [206, 78],
        ],
        ([x, y]) => dot(x, y, 8, '#3a2018') + dot(x - 2, y - 3, 2.5, '#a88a78'),
      ),
  );

/** From behind, as one sees it most. */
export const bus = (): Picture =>
  drawing(
    150,
    170,
    box(22, 146, 24, 22, 6, ink) +
      box(104, 146, 24, 22, 6, ink) +
      box(8, 8, 134, 144, 20, '#ff7a4a') +
      box(8, 96, 134, 56, 12, '#d8543a') +
      box(22, 36, 106, 52, 10, '#3a3560') +
      box(28, 42, 94, 40, 6, '#ffe6a8') +
      each([46, 75, 104], (x) => dot(x, 66, 10, '#5a3550') + box(x - 13, 74, 26, 8, 4, '#5a3550')) +
      box(48, 14, 54, 16, 5, ink) +
      line('M58 22H92', '#ffd23e', 6) +
      dot(26, 116, 9, '#ff3c3c') +
      dot(124, 116, 9, '#ff3c3c') +
      box(50, 112, 50, 20, 4, '#fff6ea'),
  );
export const fumes = (): Picture => drawing(120, 60, dot(26, 36, 20, '#d9c4d8') + dot(58, 26, 25, '#e6d6e4') + dot(92, 36, 20, '#d9c4d8'));

export const brokenHeart = (): Picture => icon('broken-heart', 64);

/** What came back by post: the ring, and the stamp on the box. */
export const returned = (): Picture =>
  drawing(
    170,
    150,
    shape('M20 60L4 34L60 22L84 50ZM150 60L166 34L110 22L86 50Z', '#c98f54') +
      box(20, 56, 130, 90, 6, '#d9a468') +
      shape('M20 56H150L128 72H42Z', '#8a5a30') +
      inset(icon('ring', 84), 43, -6) +
      `<g transform="rotate(-12 86 112)">${box(46, 92, 80, 40, 6, 'none', 'stroke="#e8403f" stroke-width="5"')}${line('M58 112H108M58 112L72 101M58 112L72 123', '#e8403f', 6)}</g>`,
  );

export const umbrella = (): Picture =>
  drawing(
    170,
    190,
    line('M84 60V164Q84 184 102 182Q114 180 112 168', '#8f5429', 9) +
      shape('M84 76L4 20Q20 60 34 66Q44 58 56 78Q64 66 84 76Z', '#57b8f0') +
      shape('M84 76L166 34Q150 66 134 70Q126 60 112 80Q102 68 84 76Z', '#3f8fd0') +
      shape('M84 76L60 6Q88 30 118 2Z', '#8fd4fb') +
      line('M84 76L4 20M84 76L60 6M84 76L118 2M84 76L166 34M34 66L22 84M134 70L150 88', '#4a5468', 4),
  );
export const litterBin = (): Picture =>
  drawing(
    130,
    130,
    shape('M8 14H122L110 126H20Z', '#4f8f7a') + box(0, 4, 130, 20, 9, '#6fb89a') + line('M38 40L44 110M65 40V110M92 40L86 110', '#3a705f', 8),
  );

export const invitation = (): Picture =>
  drawing(
    110,
    130,
    box(8, 6, 94, 118, 8, '#e0303c') +
      shape('M8 14Q8 6 16 6H94Q102 6 102 14L55 56Z', '#c8202c') +
      dot(55, 54, 19, '#ffd23e') +
      inset(icon('red-heart', 22), 44, 44),
  );
export const letterBox = (): Picture =>
  drawing(
    120,
    220,
    box(50, 130, 20, 88, 4, '#2f6b50') +
      shape('M6 46Q6 4 60 4Q114 4 114 46V140H6Z', '#3f9a70') +
      box(20, 46, 80, 14, 7, '#1f4a38') +
      box(0, 134, 120, 14, 6, '#2f6b50') +
      box(34, 84, 52, 34, 5, '#c4ecd4'),
  );

export const iceCream = (): Picture =>
  drawing(
    150,
    130,
    shape('M10 112Q4 92 36 92Q50 76 78 82Q104 74 116 92Q146 92 142 110Q134 126 78 126Q18 126 10 112Z', '#ffd9e6') +
      dot(76, 86, 34, '#ff9fc0') +
      shape('M52 64Q76 50 100 66L92 16Q90 2 82 16Z', '#e8a65a') +
      line('M60 56L92 34M64 66L96 50M88 20L96 62M78 30L84 60', '#c9823c', 4) +
      dot(122, 112, 8, '#e8303c'),
  );

// --- the card of the invitation ---

export const weddingCard = (): Picture =>
  drawing(
    520,
    640,
    box(0, 10, 520, 630, 30, '#a01824') +
      box(0, 0, 520, 628, 30, '#e0303c') +
      box(20, 20, 480, 588, 18, 'none', 'stroke="#ffd23e" stroke-width="6"') +
      box(44, 120, 432, 440, 14, '#fff6ea') +
      inset(icon('dove', 70), 60, 36) +
      mirrored(520, inset(icon('dove', 70), 60, 36)),
  );

// --- the one who cries, and the one who does not ---

const guy = person({
  hair: 'crop',
  clothes: 'tShirt',
  colour: '#2fa59d',
  second: '#3a3f5c',
  skin: '#e2a97c',
  belly: true,
  beard: 'chinMoustache',
  extras: ['scar'],
});

/** The smiling face on his shirt. */
const print =
  dot(130, 258, 25, '#ffd23e') + dot(121, 251, 4, '#4a2b14') + dot(139, 251, 4, '#4a2b14') + line('M116 262Q130 278 144 262', '#4a2b14', 4);

/** A huge body under a head that has not kept up. */
const HUGE = 1.36;
const HEAD = 1.06;
/** Where the neck ends in a body, and the chin in a head. */
const NECK = 196;

/**
 * Puts the figure together from separate layers, because body and head are enlarged by different
 * factors. The canvas follows the body, so it has the same size for any mood, pose or thing, and
 * one picture can replace another without the man moving.
 */
export const bigGuy = (mood: Mood, pose: PoseName, thing?: Picture): Picture => {
  const wide = FIGURE.width * HUGE;
  // Fits a full figure layer to the canvas width; body and arms both go through it, so the arms
  // stay on their shoulders.
  const large = (layer: Picture) => inset(layer, 0, 0, wide);
  // The order matters: the head covers the collar, and the arms come last so that hands can lie
  // over the face. The shirt print is drawn in the figure's plain coordinates and needs its own
  // scaling. The head is centred and pushed down by 196 * (1.36 - 1.06) = 58.8, because the neck
  // of the body lies at 196 * 1.36 = 266.6 and the chin of the head at 196 * 1.06 = 207.8.
  return drawing(
    wide,
    FIGURE.height * HUGE,
    large(guy.body(pose)) +
      `<g transform="scale(${HUGE})">${print}</g>` +
      inset(guy.head(mood, pose), (wide - FIGURE.width * HEAD) / 2, NECK * (HUGE - HEAD), FIGURE.width * HEAD) +
      large(guy.arms(pose, thing)),
  );
};

/**
 * Only the mouth, on a canvas of the same size as the whole man and with the same shift as his
 * head. Laid over him at the same anchor and scale it falls on his face, so a change to the
 * placing of the head must be made in both functions.
 */
export const bigMouth = (): Picture => {
  const wide = FIGURE.width * HUGE;
  return drawing(wide, FIGURE.height * HUGE, inset(guy.mouth(), (wide - FIGURE.width * HEAD) / 2, NECK * (HUGE - HEAD), FIGURE.width * HEAD));
};

/** Everybody else has somebody. */
export const couples = (): readonly Picture[] => [
  pair(youngMan.whole('happy', 'holding', icon('bubble-tea', 50)), woman.whole('kissing')),
  pair(boss.whole('shy', 'offering', icon('ring', 50)), lady.whole('delighted', 'gasping')),
  pair(grandfather.whole('happy', 'holding', icon('soft-ice-cream', 54)), grandmother.whole('happy')),
];
/**
 * The second figure starts 140 to the right of the first and is drawn over it, so where they
 * overlap she stands in front.
 */
const pair = (one: Picture, other: Picture): Picture => drawing(400, FIGURE.height, inset(one, 0, 0) + inset(other, 140, 0));

/**
 * Shared by her pictures and her mouth, so that the mouth belongs to the same face.
 */
const kid = child.with({ clothes: 'dress', colour: '#ffb938', second: '#ff6f91' });
const buoy = icon('ring-buoy', 150);
/** She takes what she needs as the water rises. */
export const girl = (): readonly Picture[] => [
  kid.whole('calm', 'offering', icon('lollipop', 54)),
  kid.whole('suspicious', 'pointingUp', icon('umbrella', 110)),
  kid.whole('shocked', 'holding', buoy),
  kid.whole('delighted', 'offering', icon('bubble-tea', 64)),
];

export const girlsMouth = (): Picture => kid.mouth();

/** One side of his fountain. */
export const fountain = (): Picture => {
  const drops = scattered(10, 3);
  // The drops advance by 6 from x 60 to 114, and the scattered value only decides how far down
  // each one is. Their radius runs through 4, 5 and 6 in turn. The jet starts at the left edge and
  // falls to the right; the other eye gets its side by mirroring.
  return drawing(
    130,
    130,
    line('M6 60Q30 0 76 24Q112 46 122 122', '#8fd8ff', 13) +
      line('M10 66Q36 26 68 44Q92 62 98 118', '#c9efff', 7) +
      each(drops, (way, i) => dot(60 + i * 6, 40 + way * 80, 4 + (i % 3), '#c9efff')),
  );
};
export const puddle = (): Picture =>
  drawing(
    400,
    90,
    shape('M20 46Q10 20 70 20Q130 0 210 10Q310 0 340 24Q400 26 388 52Q380 80 290 78Q200 92 120 80Q30 82 20 46Z', '#7fc8f0') +
      oval(150, 34, 70, 9, '#c9efff') +
      oval(290, 56, 46, 7, '#c9efff'),
  );

/** What sunshine makes of so much water. */
export const rainbow = (): Picture =>
  drawing(
    700,
    350,
    each(['#ff5f6f', '#ff9f45', '#ffe05a', '#6fd88a', '#5fb8ff', '#a98aff'], (colour, i) =>
      line(`M${12 + i * 16} 350A${338 - i * 16} ${338 - i * 16} 0 0 1 ${688 - i * 16} 350`, colour, 17),
    ),
  );

/**
 * The darker box is 10 units higher than the one over it and shows as a rim below. The width
 * leaves room for the bar of ten fields, which spans 696.
 */
export const tray = (): Picture =>
  drawing(
    716,
    96,
    box(0, 0, 716, 96, 26, shaded('#7a4fb0', 0.4)) + box(0, 0, 716, 86, 26, '#7a4fb0') + box(24, 7, 668, 6, 3, lighter('#7a4fb0', 0.5)),
  );

/** What the lit text runs through. */
export const ledFrame = (): Picture => drawing(660, 116, box(0, 0, 660, 116, 18, '#ff6fb5') + box(8, 8, 644, 100, 12, '#1d1234'));
