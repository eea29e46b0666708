/*
 * Draws three brides of old times as SVG markup and gathers them in one exported list: for each
 * her room, her figure and three things to put on. Some helpers give back a string, which can be
 * moved, scaled and nested in another drawing; others wrap such strings into a finished `Picture`.
 * One drawing can thus serve twice, small as `shown` and in the figure's own coordinates as
 * `worn`. The list is built while the module loads, so the constants and helpers that it reaches
 * must stand above it. Within a drawing, what comes later covers what came before.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { hatOf } from '../../art/people/wear';
import { GROUND, hung, PLACE, room, scenery, stood } from '../../art/places';
import { sedan } from '../../art/things/old';
import { lantern } from '../../art/things/party';
import { roundFan } from '../../art/things/sundries';
import { doubleHappiness } from '../../art/things/wall';
import type { Picture } from '../../engine';
import { bothSides, crossed, fingers, garment, hangingSleeves, innerRobe, peony, skirt, trunk } from './art';
import type { Bride, Thing } from './brides';

/**
 * Shared by all three eras: a change here recolours robes, tapestries, hair flowers, the crown and
 * the studs of the gate together.
 */
const GOLD = '#f2bf45';
/**
 * The backdrops take their extent from here, but several paths below carry 360 and 720 as plain
 * numbers and would not follow a changed `PLACE`.
 */
const { width, height } = PLACE;

// --- 汉: black and red, a bronze mirror, jade -------------------------------------------------------------------------------

const BLACK = '#3b303c';
/**
 * The first bride's `plate` repeats BLACK and RED as literals, so a new shade has to be entered
 * there too.
 */
const RED = '#c8352c';

/**
 * Painted from the hem upwards and from the cloth to the trimmings, so that the belt covers the
 * crossed collar and the jade hangs over the belt. The cord is broken for the ring: with radius 9
 * and a stroke of 6 the ring covers 296 to 302 and 314 to 320, so the cord stops at 300 and goes
 * on at 316, and the hole stays open.
 */
const hanDress = (): Thing =>
  garment(
    '黑红礼服',
    skirt(BLACK, 150),
    line('M60 360Q130 378 200 360', RED, 13),
    line('M164 268Q158 318 72 338M168 296Q160 340 118 358', RED, 9),
    line('M72 345Q150 326 168 276', GOLD, 2.5),
    hangingSleeves(BLACK, RED, 46),
    trunk(BLACK),
    line('M100 232q7 -8 14 0q-2 7 -8 5M152 236q7 -8 12 0q-2 7 -8 5', GOLD, 3),
    crossed(RED),
    shape('M95 256Q130 265 165 256L164 276Q130 284 96 276Z', RED),
    line('M96 266Q130 274 164 266', GOLD, 3.5),
    line('M130 276V300M130 316V334', '#5fb08a', 3.5),
    `<circle cx="130" cy="308" r="9" fill="none" stroke="#8fd8b4" stroke-width="6"/>`,
  );

/** Long and plain: one does not show off with jade, one has it. */
const pin = `${line('M-78 0H66', '#4f9f80', 17)}${line('M-78 -2H66', '#9fe3c4', 11)}${oval(80, 0, 30, 25, '#6fc0a0')}${oval(80, -3, 25, 19, '#b9f0d8')}${line('M70 -6q10 -10 18 0q2 9 -8 8', '#5fae90', 5)}`;
/**
 * The pin lies around its own origin, so one string serves here and in her hair. It is about 188
 * units long, which at .56 makes 105, too much for a picture of 100; turned by 42 degrees it takes
 * up only about 78 across and 70 down.
 */
const jadePin = (): Picture => drawing(100, 100, moved(46, 54, pin, 'rotate(-42) scale(.56)'));

/**
 * Every measure is a multiple of `r`, so the mirror keeps its proportions at 33 in the picture and
 * at 27 in her hand. The lighter face is smaller and sits .04 r higher, which leaves a dark rim of
 * .04 r above and .12 r below. The eight studs are one circle turned about the centre; at .8 r,
 * with a radius of .07 r, they fit between the glass, which ends at .68 r, and the rim.
 */
const disc = (x: number, y: number, r: number): string =>
  line(`M${x} ${y + r}V${y + r * 1.7}`, '#d8352c', r * 0.16) +
  shape(`M${x - r * 0.2} ${y + r * 1.35}H${x + r * 0.2}L${x + r * 0.3} ${y + r * 2}H${x - r * 0.3}Z`, '#d8352c') +
  dot(x, y, r, '#9a6426') +
  dot(x, y - r * 0.04, r * 0.92, '#d99a45') +
  each(
    [0, 45, 90, 135, 180, 225, 270, 315],
    (a) => `<circle cx="${x}" cy="${y - r * 0.8}" r="${r * 0.07}" fill="#8a571f" transform="rotate(${a} ${x} ${y})"/>`,
  ) +
  dot(x, y, r * 0.68, '#fff0c4') +
  line(
    `M${x - r * 0.36} ${y + r * 0.14}L${x + r * 0.14} ${y - r * 0.38}M${x - r * 0.12} ${y + r * 0.36}L${x + r * 0.36} ${y - r * 0.12}`,
    '#ffffff',
    r * 0.13,
  );
/**
 * The centre lies above the middle to make room for the tassel, which ends two radii below it: 36
 * + 2 × 33 = 102, about the lower edge.
 */
const mirror = (): Picture => drawing(100, 100, disc(50, 36, 33));

/** A tapestry with the sun's bird or the moon's toad. */
const tapestry = (x: number, sun: boolean): string => {
  // Cloth and disc are chosen as a pair, so that the disc stands out: red on black for the sun,
  // cream on dark red for the moon.
  const [cloth, light] = sun ? [BLACK, '#e8503f'] : ['#8f2f2c', '#ffeec2'];
  // The bird has three legs, as the crow in the sun has in Chinese legend. Both animals are placed
  // relative to `x` and must stay within the disc of radius 44 around (x, 624); the tip of the
  // bird's wing, 32 across and 18 up, is about 37 away.
  const inside = sun
    ? oval(x, 622, 20, 13, BLACK) +
      shape(`M${x + 12} 620L${x + 32} 606L${x + 26} 628ZM${x - 18} 616L${x - 34} 634L${x - 10} 630Z`, BLACK) +
      line(`M${x - 6} 634V648M${x + 1} 634V650M${x + 8} 634V648`, BLACK, 4)
    : oval(x, 630, 22, 15, '#7f9a5a') +
      dot(x - 11, 616, 8, '#7f9a5a') +
      dot(x + 11, 616, 8, '#7f9a5a') +
      dot(x - 11, 615, 3, BLACK) +
      dot(x + 11, 615, 3, BLACK);
  // The animal has to follow the disc, which would otherwise hide it. The rod is 152 wide and the
  // cloth 132, so it sticks out by 10 on either side.
  return (
    box(x - 76, 520, 152, 12, 6, '#6b3a26') +
    box(x - 66, 528, 132, 290, 4, cloth) +
    box(x - 54, 540, 108, 266, 2, 'none', `stroke="${GOLD}" stroke-width="4"`) +
    dot(x, 624, 44, light) +
    inside +
    line(
      `M${x - 36} 712q12 -18 24 0q-4 14 -14 8M${x + 2} 712q12 -18 24 0q-4 14 -14 8M${x - 20} 756q12 -18 24 0q-4 14 -14 8M${x + 16} 756q10 -16 20 0`,
      GOLD,
      5,
    )
  );
};

const lampTree = (): Picture => {
  // `x` and `y` mark the flame, and its bowl lies 12 lower. To set a lamp on the end of a branch,
  // take 12 off: the branch that ends at 28, 84 gets `flame(28, 72)`.
  const flame = (x: number, y: number) =>
    oval(x, y + 12, 22, 8, '#a8702c') + shape(`M${x} ${y - 24}Q${x + 14} ${y - 4} ${x} ${y + 8}Q${x - 14} ${y - 4} ${x} ${y - 24}Z`, '#ffb02c');
  // The branches come first, so that the bowls cover their ends and the foot covers the end of the
  // pole.
  return drawing(
    170,
    330,
    line('M85 60V306M85 130Q30 130 28 84M85 130Q140 130 142 84M85 210Q44 210 40 172M85 210Q126 210 130 172', '#8f5a2a', 10) +
      oval(85, 312, 52, 15, '#8f5a2a') +
      flame(85, 44) +
      flame(28, 72) +
      flame(142, 72) +
      flame(40, 160) +
      flame(130, 160),
  );
};

/**
 * The legs begin at 60, behind the top, which reaches down to 66, so no gap shows. The six strips
 * are 11 apart and 9 wide, from 22 to 86, and the cord from 20 to 90 runs across them all. A
 * smaller, darker oval, 3 higher, makes each bowl look hollow.
 */
const lowTable = (): Picture =>
  drawing(
    230,
    120,
    shape('M20 60H36L30 118H14ZM194 60H210L216 118H200Z', '#7a2a26') +
      box(0, 46, 230, 20, 8, BLACK) +
      box(0, 50, 230, 5, 0, RED) +
      each(6, (i) => box(22 + i * 11, 18, 9, 30, 2, i % 2 ? '#d9b878' : '#ecd09a')) +
      line('M20 28H90', '#a8402e', 3) +
      oval(132, 40, 24, 9, RED) +
      oval(132, 37, 17, 5, '#5a2020') +
      oval(186, 40, 24, 9, RED) +
      oval(186, 37, 17, 5, '#5a2020'),
  );

/**
 * The pillars come after the frieze and cover its ends. The mat widens from 580 to 760 units
 * towards the viewer and leaves the picture on both sides, which gives the floor its depth; its
 * cross lines grow longer along the slanting edges and must be moved with them. Lamp and table
 * come last, to stand in front of the mat.
 */
const hanHall = (): Picture =>
  room({
    wall: '#f0d8ac',
    floor: '#c49a68',
    ground: 'plain',
    skirting: '#6b2f2c',
    at: [
      box(0, 330, width, 46, 0, BLACK) + box(0, 372, width, 12, 0, RED) + each(8, (i) => line(`M${18 + i * 92} 360q14 -22 28 0t28 0`, GOLD, 5)),
      box(0, 376, 34, GROUND - 376, 0, '#8f2f2c') + box(width - 34, 376, 34, GROUND - 376, 0, '#8f2f2c'),
      tapestry(130, true),
      tapestry(590, false),
    ],
    near: [
      shape(`M70 ${GROUND + 60}H650L740 ${GROUND + 360}H-20Z`, '#e8cf96') +
        line(`M70 ${GROUND + 60}H650L740 ${GROUND + 360}M70 ${GROUND + 60}L-20 ${GROUND + 360}`, BLACK, 14) +
        line(`M40 ${GROUND + 130}H680M16 ${GROUND + 200}H704M-6 ${GROUND + 275}H726`, '#d4b678', 5),
      stood(lampTree(), -270, 0.95, -150),
      stood(lowTable(), 262, 0.78, -150),
    ],
  });

// --- 唐: a night in the greatest city of the world ---------------------------------------------------------------------------

const GREEN = '#1f9f8f';

/**
 * The only robe here without `skirt` and `trunk`: its skirt is a shape of its own that starts
 * high, at 236. The orange band from about 230 to 246 hides that edge, and the ribbons, which
 * begin at 242, are painted after it so that they seem tied over it.
 */
const tangDress = (): Thing =>
  garment(
    '青绿礼服',
    // The open robe falls behind the skirt.
    shape('M106 208Q86 212 84 244Q78 310 44 362Q66 376 96 370L110 232ZM154 208Q174 212 176 244Q182 310 216 362Q194 376 164 370L150 232Z', GREEN),
    shape('M92 236Q130 226 168 236Q182 300 194 364Q130 382 66 364Q78 300 92 236Z', '#8fdcc4'),
    line('M112 250L96 364M130 250V370M148 250L164 364', '#5fc0a8', 6),
    peony(104, 336, 13, '#f2789a'),
    peony(154, 318, 12, '#f2789a'),
    peony(130, 348, 10, '#ff9fb8'),
    shape('M92 230Q130 220 168 230L169 246Q130 236 91 246Z', '#f08a3c'),
    line('M92 232Q130 222 168 232', GOLD, 3.5),
    line('M126 242Q118 280 122 318M134 242Q144 280 140 322', '#f08a3c', 6),
    hangingSleeves(GREEN, GOLD, 62),
    line('M106 208Q100 222 98 236M154 208Q160 222 162 236', GOLD, 7),
    // A scarf over both elbows, against nothing in particular.
    bothSides(line('M56 262Q72 300 66 362', '#ffd27a', 11) + line('M56 262Q72 300 66 362', '#fff0c4', 3)),
  );

/**
 * The flower's centre is the origin, so `size` and any later turn leave it in place. The pins come
 * first, to vanish under the petals. The three strings of beads hang on the right only, which is
 * why the second flower in her hair is mirrored: both then hang outwards.
 */
const hairFlower = (size: number): string =>
  `<g transform="scale(${size})">${line('M-8 20L-34 92M8 20L-14 98', '#d99a2a', 7)}${peony(0, 0, 36, '#f0415f')}${dot(-36, 22, 9, GOLD)}${dot(38, 18, 9, GOLD)}${line('M34 26V66M20 34V72M46 22V56', GOLD, 3.5)}${dot(34, 70, 6, '#fff3c4')}${dot(20, 76, 6, '#fff3c4')}${dot(46, 60, 6, '#fff3c4')}</g>`;
const flowerPin = (): Picture => drawing(100, 100, moved(48, 36, hairFlower(1), 'scale(.84)'));

/**
 * The picture to choose from and the fan in her hand, set in at 82, both come from here and so
 * look alike.
 */
const fan = (): Picture => roundFan(100, '#fff0dc');

const pagoda = (): Picture =>
  drawing(
    220,
    470,
    each(6, (i) => {
      // Storeys are 68 apart but 56 high, which leaves 12 open; the next roof starts 14 above its
      // own storey and closes the gap with 2 to spare. So they must be drawn from the top down.
      // The last one has `top` 400 and `half` 91: with its eaves it is 222 wide and fills the
      // picture of 220.
      const [top, half] = [60 + i * 68, 36 + i * 11];
      return (
        box(110 - half, top, half * 2, 56, 0, '#c98a5a') +
        shape(
          `M${110 - half - 20} ${top + 6}Q${110 - half} ${top - 4} ${110 - half + 8} ${top - 14}H${110 + half - 8}Q${110 + half} ${top - 4} ${110 + half + 20} ${top + 6}Z`,
          '#5a3f5c',
        ) +
        box(98, top + 18, 24, 36, 12, '#ffd98a')
      );
    }) +
      line('M110 14V48', '#ffd23e', 8) +
      dot(110, 14, 9, '#ffd23e'),
  );

/**
 * Leaves alternate between two heights and two greens, and come first so that the flowers sit on
 * top of them.
 */
const peonies = (): Picture =>
  drawing(
    230,
    130,
    each([18, 62, 110, 158, 204], (x, i) => oval(x, 100 - (i % 2) * 16, 40, 26, i % 2 ? '#3f8f6a' : '#4fa878')) +
      peony(44, 62, 27, '#f2789a') +
      peony(112, 48, 31, '#f0415f') +
      peony(180, 64, 27, '#ff9fb8'),
  );

/**
 * Built from back to front. Each band of the sky starts 20 above the end of the one before, so no
 * seam opens. The wall must follow the pagoda, whose foot it hides. The lines of the paving start
 * 60 apart at the ground line and end 190 apart at the lower edge, which makes it recede. The
 * lanterns' places are given across the whole picture, while `hung` counts from the middle, hence
 * `x - 360`; 20 is taken off their heights to let them overlap the cord.
 */
const changAn = (): Picture =>
  scenery(
    box(0, 0, width, 620, 0, '#4a4a8f') +
      box(0, 600, width, 180, 0, '#6f5fa8') +
      box(0, 760, width, 200, 0, '#a878b4') +
      each(scattered(36, 8), (chance, i) => dot(i * 20 + 8, 120 + chance * 520, 2 + (i % 3), '#fff3c4', 'opacity=".8"')) +
      dot(585, 560, 92, '#fff0b8', 'opacity=".3"') +
      dot(585, 560, 74, '#fff3c4') +
      stood(pagoda(), -232, 0.94, -86) +
      // The city wall.
      box(0, 858, width, 90, 0, '#8a6480') +
      each(13, (i) => box(i * 58, 838, 36, 24, 0, '#8a6480')) +
      line(
        'M0 890H720M40 858V890M160 858V890M280 858V890M400 858V890M520 858V890M640 858V890M100 890V940M220 890V940M340 890V940M460 890V940M580 890V940',
        '#7a5674',
        4,
      ) +
      box(0, GROUND, width, height - GROUND, 0, '#c9a5b0') +
      line(
        each([60, 130, 220, 330, 460, 620], (y) => `M0 ${GROUND + y}H${width}`) +
          each([-5, -3, -1, 1, 3, 5], (i) => `M${360 + i * 60} ${GROUND}L${360 + i * 190} ${height}`),
        '#b890a0',
        5,
      ) +
      line('M-10 400Q180 480 360 410T730 396', '#5a3f5c', 5) +
      each([54, 168, 290, 430, 552, 668], (x, i) =>
        hung(lantern(66, i % 2 ? '#ffab3c' : '#f0503f'), x - 360, ([416, 394, 408, 430, 424, 432][i] as number) - 20),
      ) +
      stood(peonies(), -262, 0.92, -196) +
      stood(peonies(), 276, 0.82, -180),
  );

// --- 明: red, and then more red ----------------------------------------------------------------------------------------------

const CRIMSON = '#dc2a30';

/**
 * Panel and pleats are derived from CRIMSON and follow it if it changes. Bands, pearls and collar
 * must come after `trunk`, which would cover them. The golden tab starts at 328 to hide where the
 * two bands end, at 330. The pearls lie in pairs, 17 to either side of the middle at 130.
 */
const mingDress = (): Thing =>
  garment(
    '大红嫁衣',
    skirt(CRIMSON, 146),
    shape('M116 268H144L156 372H104Z', lighter(CRIMSON, 0.12)),
    line('M92 290L74 360M168 290L186 360M104 288L90 364M156 288L170 364', shaded(CRIMSON, 0.2), 4),
    line('M62 352Q130 372 198 352', GOLD, 12),
    line('M66 340Q130 358 194 340', GOLD, 3.5),
    hangingSleeves(CRIMSON, '#ffffff', 34),
    trunk(CRIMSON, 286),
    // Two embroidered bands meet below the breast.
    shape('M106 207L118 206Q124 260 130 318L142 206L154 207Q160 262 142 330H118Q100 262 106 207Z', '#2f5f9f'),
    line('M106 209Q102 262 119 328M154 209Q158 262 141 328M118 208Q124 260 130 316Q136 260 142 208', GOLD, 3.5),
    each([232, 258, 284], (y) => dot(113, y, 4.5, '#ff9fb8') + dot(147, y, 4.5, '#ff9fb8')),
    shape('M116 328H144L138 350H122Z', GOLD),
    dot(130, 338, 5, CRIMSON),
    line('M112 206Q130 218 148 206', GOLD, 6),
  );

/** Two birds, many pearls, four pounds. */
const crown =
  line('M196 220V430M572 220V430', '#ffe9b0', 7) +
  each([270, 310, 350, 390, 430], (y, i) => dot(196, y, 12, i % 2 ? '#e8403f' : '#fff6dc') + dot(572, y, 12, i % 2 ? '#e8403f' : '#fff6dc')) +
  shape('M200 232Q176 60 384 26Q592 60 568 232Q384 130 200 232Z', '#2f7fb8') +
  shape('M210 236Q384 132 558 236L560 204Q384 104 208 204Z', GOLD) +
  each(
    [236, 296, 384, 472, 532],
    (x, i) =>
      dot(x, [176, 144, 126, 144, 176][i] as number, i === 2 ? 25 : 19, '#e8403f') +
      dot(x - 5, ([176, 144, 126, 144, 176][i] as number) - 6, 6, '#ffd0c8'),
  ) +
  each([-1, 1], (side) =>
    moved(
      384,
      0,
      shape('M30 96Q70 20 140 -8Q132 22 176 14Q158 44 196 50Q164 70 180 96Q110 60 60 118Z', GOLD) +
        line('M60 90Q100 44 150 22', '#c98a1c', 5) +
        dot(34, 70, 20, GOLD) +
        shape('M20 58L-2 76L24 80Z', '#e8403f') +
        dot(32, 66, 5, '#4a2b14'),
      `scale(${side} 1)`,
    ),
  ) +
  dot(384, 32, 22, '#fff6dc') +
  each([250, 318, 450, 518], (x, i) => dot(x, [112, 84, 84, 112][i] as number, 10, '#fff6dc'));
/**
 * The crown is drawn in the coordinates of the head, from 184 to 584 across, and is brought into
 * the picture: 184 × .224 − 36 is about 5, and 584 × .224 − 36 about 95. With its strings of
 * pearls it is taller than wide, so it is pressed a little flatter, .19 against .224.
 */
const phoenixCrown = (): Picture => drawing(100, 100, moved(-36, 18, crown, 'scale(.224 .19)'));

/**
 * Gives markup in the coordinates of the head, for the small picture as well as for wearing. The
 * sign is 150 wide and starts at 309, so its middle falls on 384, the same line on which the crown
 * is centred.
 */
const veil = (): string => hatOf('bridalCloth', '#e8343a').front + inset(doubleHappiness(150, '#ffd23e'), 309, 350);
/**
 * The shift of −4 centres it: 384 × .14 − 4 is about 50.
 */
const redVeil = (): Picture => drawing(100, 100, moved(-4, -8, veil(), 'scale(.14)'));

/**
 * The two door leaves leave a slit of 4 around the middle, 360, and the signs hung at −76 and 76
 * fall on the middle of each leaf. The paper scraps lie 24 apart, and one chance sets both depth
 * and turn: .5 gives 205 below the ground line and 90 degrees. Their `rotate` repeats the scrap's
 * own corner; without it they would swing around the corner of the whole picture.
 */
const mingYard = (): Picture =>
  scenery(
    box(0, 0, width, 620, 0, '#bfe6f2') +
      box(0, 560, width, 400, 0, '#f4efe4') +
      // A roof with turned-up eaves.
      shape('M-20 560Q40 552 90 470H630Q680 552 740 560V590H-20Z', '#6f7f8f') +
      line(
        each(12, (i) => `M${110 + i * 46} 474L${70 + i * 53} 560`),
        '#5c6b7a',
        6,
      ) +
      box(80, 452, 560, 24, 10, '#5c6b7a') +
      box(-20, 584, 760, 14, 0, '#4f8f7a') +
      // The gate.
      box(196, 610, 328, GROUND - 610, 0, '#6b4038') +
      box(212, 626, 146, GROUND - 626, 4, '#3f5f5a') +
      box(362, 626, 146, GROUND - 626, 4, '#3f5f5a') +
      each(4, (i) => each(3, (k) => dot(238 + k * 47, 800 + i * 34, 6, GOLD) + dot(388 + k * 47, 800 + i * 34, 6, GOLD))) +
      hung(doubleHappiness(104), -76, 146) +
      hung(doubleHappiness(104), 76, 146) +
      hung(lantern(92), -236, 190) +
      hung(lantern(92), 236, 190) +
      box(0, GROUND - 14, width, 20, 0, '#a8a29a') +
      box(0, GROUND + 6, width, height, 0, '#d8d0c0') +
      line(
        each([70, 150, 250, 370, 520], (y) => `M0 ${GROUND + y}H${width}`) +
          each([-4, -2, 0, 2, 4], (i) => `M${360 + i * 70} ${GROUND + 6}L${360 + i * 210} ${height}`),
        '#c4baa8',
        5,
      ) +
      each(
        scattered(30, 5),
        (chance, i) =>
          `<rect x="${i * 24}" y="${GROUND + 40 + chance * 330}" width="14" height="7" rx="2" fill="${i % 3 ? '#e0453f' : '#ff8f7a'}" transform="rotate(${chance * 180} ${i * 24} ${GROUND + 40 + chance * 330})"/>`,
      ) +
      stood(sedan(), -272, 0.74, -178),
  );

// ---------------------------------------------------------------------------------------------------------------------------

const woman = person({ woman: true, hairColour: '#2b2026' });

/**
 * Each bride has three things, the number of pieces that `Level_105_1` counts before it moves on.
 * In `worn`, `fingers()` follows the mirror and the fan, so that she seems to hold them. The crown
 * has the place 'hand', which leaves 'top' to the veil. That is worn slightly enlarged and shifted
 * back, 384 × 1.08 − 31 being about 384 again, and its opacity of .9 lets what lies beneath
 * shimmer through.
 */
export const ancientBrides: readonly Bride[] = [
  {
    era: '汉朝新娘',
    name: '窦小满',
    plate: ['#3b303c', '#c8352c'],
    room: hanHall(),
    who: woman.with({ hair: 'bun', rearHair: 'veryLong', eyeColour: '#3a2420' }),
    under: innerRobe('#fffaf0', '#d8c4a0'),
    faces: { calm: 'calm', glad: 'smug', cross: 'angry', last: 'suspicious' },
    things: [
      hanDress(),
      { caption: '玉簪', shown: jadePin(), worn: layered(onHead(moved(384, 76, pin, 'rotate(-8) scale(1.7)'))), on: 'hair' },
      { caption: '铜镜', shown: mirror(), worn: layered(disc(214, 264, 27), fingers()), on: 'hand' },
    ],
  },
  {
    era: '唐朝新娘',
    name: '杨团团',
    plate: ['#1f8f80', '#ffc83d'],
    room: changAn(),
    who: woman.with({ hair: 'parted', extras: ['redCheeks'] }),
    wide: 1.12,
    bun: layered(
      onHead(
        oval(384, 96, 150, 92, '#2b2026'),
        oval(300, 60, 88, 78, '#382a32'),
        oval(468, 60, 88, 78, '#382a32'),
        line('M300 130Q384 96 468 130', '#e0553f', 18),
      ),
    ),
    mark: layered(
      onHead(
        moved(384, 300, shape('M0 -34Q16 -14 0 6Q-16 -14 0 -34ZM-10 4Q-34 -2 -34 -24Q-12 -22 -10 4ZM10 4Q34 -2 34 -24Q12 -22 10 4Z', '#e0302c')),
        dot(300, 520, 8, '#e0302c'),
        dot(468, 520, 8, '#e0302c'),
      ),
    ),
    under: innerRobe('#fff0f0', '#f0b4b8'),
    faces: { calm: 'smug', glad: 'delighted', cross: 'bored', last: 'furious' },
    things: [
      tangDress(),
      {
        caption: '花钗',
        shown: flowerPin(),
        worn: layered(onHead(moved(520, 96, hairFlower(1.9), 'rotate(18)'), moved(248, 96, hairFlower(1.9), 'rotate(-18) scale(-1 1)'))),
        on: 'hair',
      },
      { caption: '团扇', shown: fan(), worn: layered(inset(fan(), 176, 204, 82), fingers()), on: 'hand' },
    ],
  },
  {
    era: '明朝新娘',
    name: '沈阿蛮',
    plate: ['#c8262c', '#ffc83d'],
    room: mingYard(),
    who: woman.with({ hair: 'fringe', rearHair: 'plaits', hairColour: '#3d2a24' }),
    under: innerRobe('#ffffff', '#e8706a'),
    faces: { calm: 'shy', glad: 'happy', cross: 'scared', last: 'crying' },
    things: [
      mingDress(),
      { caption: '凤冠', shown: phoenixCrown(), worn: layered(onHead(crown)), on: 'hand' },
      {
        caption: '红盖头',
        shown: redVeil(),
        worn: layered(onHead(`<g transform="translate(-31 -154) scale(1.08 1.22)" opacity=".9">${veil()}</g>`)),
        on: 'top',
      },
    ],
  },
];
