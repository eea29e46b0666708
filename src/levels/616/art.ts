/*
 * Draws the pictures of a level as strings of SVG markup, put together by small helpers and
 * wrapped as pictures. Markup is painted in the order written, so what comes later in a string
 * covers what comes before. Parts that go over one another on the man, such as trunks, lips and
 * slices, share one coordinate system with his middle at x = 130. Bodies come without heads, and
 * heads are drawn bald with the hair apart, so that one part can change while the rest stays. Keys
 * beginning with step_ are names by which the level controller looks up bodies.
 */
import { kappa as creature } from '../../art/creatures';
import { both, box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { type Look, type Person, person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { clothesAlone } from '../../art/worn';
import type { Picture } from '../../engine';

const SKIN = '#f8cfac';
const GREEN = '#3f8f4f';
const RED = '#e0484a';
const BLACK = '#2f3040';
const KHAKI = '#5f7a3c';
const TRUNKS = '#c98a4f';

export const kappa = creature;
/** As he sees himself. */
export const dandy = creature.with({ hat: 'topHat', hatColour: BLACK, beard: 'moustacheTwirl' });
export const wife = person({ woman: true, hair: 'bun', hairColour: '#3a2430', clothes: 'qipao', colour: '#c8476a', second: '#ffd98a' });

// --- the river bank ---------------------------------------------------------------------------------------------------

const { width, height } = PLACE;
/**
 * Height of the far water line, counted from the top as SVG does. The sky and the hills run 10
 * further down, so no gap shows where the water begins.
 */
const WATER = 770;

/**
 * The stems start near 0, 0 and grow upwards into negative y, so x and y name the foot of the
 * clump. The size scales the thickness of the lines too.
 */
const reeds = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  line('M0 0Q-6 -70 -20 -130M8 0Q12 -80 8 -160M18 0Q28 -60 42 -110', '#5f8a3c', 6) +
  line('M-20 -130L-24 -160M8 -160V-194M42 -110L50 -138', '#8a5a3c', 14) +
  '</g>';

/** His kitchen garden. */
const vine = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})">` +
  line('M-70 20Q-30 -20 0 10T70 0', '#4f8a3c', 6) +
  each(
    [
      [-58, -6, 24],
      [-14, -12, 28],
      [36, -10, 25],
      [66, 18, 20],
    ],
    ([dx, dy, r]) =>
      shape(`M${dx - r} ${dy}L${dx - r * 0.4} ${dy - r * 0.8}L${dx + r * 0.5} ${dy - r * 0.8}L${dx + r} ${dy}L${dx} ${dy + r * 0.8}Z`, '#5f9f44'),
  ) +
  dot(12, -28, 9, '#ffd23e') +
  dot(12, -28, 4, '#f09a2c') +
  inset(icon('cucumber'), -46, 4, 56) +
  inset(icon('cucumber'), 14, 10, 48) +
  '</g>';

/**
 * Painted from back to front: sky, sun, hills, water, reeds, meadow, stones, garden. The meadow
 * has to follow the reeds, because it hides their feet. The grass tufts are scattered by a
 * remainder and not by chance, so the picture stays the same: the second tuft (i = 1) sits at
 * WATER + 397, the seventh (i = 6) at WATER + 322, since 582 % 560 is 22.
 */
export const bank = (): Picture =>
  scenery(
    `<defs><linearGradient id="apricot" x2="0" y2="1"><stop stop-color="#ff9a76"/><stop offset="1" stop-color="#ffe6b0"/></linearGradient></defs><rect width="${width}" height="${WATER + 10}" fill="url(#apricot)"/>` +
      dot(170, WATER - 40, 96, '#fff0b8', 'opacity=".5"') +
      dot(170, WATER - 40, 72, '#fff6d0') +
      shape(`M0 ${WATER - 20}Q90 ${WATER - 90} 200 ${WATER - 30}T430 ${WATER - 60}T720 ${WATER - 40}V${WATER + 10}H0Z`, '#d98a72') +
      box(0, WATER, width, 300, 0, '#6fb8ac') +
      each(
        [
          [170, 18, 80],
          [150, 44, 54],
          [190, 74, 66],
          [168, 106, 40],
        ],
        ([x, y, r]) => oval(x, WATER + y, r, 6, '#fff0b8', 'opacity=".8"'),
      ) +
      line(`M20 ${WATER + 60}h60M260 ${WATER + 40}h70M30 ${WATER + 130}h50M270 ${WATER + 120}h44`, '#a8dcd0', 5) +
      reeds(24, WATER + 200, 1.1) +
      reeds(322, WATER + 180, 0.8) +
      shape(`M0 ${WATER + 190}Q150 ${WATER + 150} 300 ${WATER + 176}T720 ${WATER + 130}V${height}H0Z`, '#8fb85a') +
      shape(
        `M0 ${WATER + 190}Q150 ${WATER + 150} 300 ${WATER + 176}T720 ${WATER + 130}V${WATER + 150}Q500 ${WATER + 190} 300 ${WATER + 196}T0 ${WATER + 210}Z`,
        '#e8c88a',
      ) +
      line(
        each([40, 130, 250, 620, 690, 560, 400, 330, 660, 90], (x, i) => `M${x} ${WATER + 300 + ((i * 97) % 560)}l-7 -16m7 16v-20m0 20l8 -15`),
        '#6f9a44',
        5,
      ) +
      // Flat stones lead from the door to the water.
      each(
        [
          [520, 250],
          [430, 320],
          [300, 370],
          [170, 400],
        ],
        ([x, y]) => oval(x, WATER + y + 5, 56, 17, '#6f9444') + oval(x, WATER + y, 56, 16, '#e3d3b4'),
      ) +
      vine(30, 1270, 1) +
      vine(668, 1180, 0.9) +
      vine(120, 1480, 1.2) +
      vine(380, 1540, 1.3) +
      vine(620, 1460, 1.2),
  );

/** Of bamboo and straw, with a hole for the door. */
export const hut = (): Picture =>
  drawing(
    520,
    700,
    box(84, 280, 352, 412, 8, '#f3dca8') +
      line('M112 300V692M140 300V692M168 300V692M400 300V692M424 300V692', '#d9b878', 5) +
      box(76, 280, 22, 412, 8, '#a87a44') +
      box(422, 280, 22, 412, 8, '#a87a44') +
      box(104, 440, 74, 80, 8, '#8a5a34') +
      box(112, 448, 58, 64, 4, '#ffe7a0') +
      inset(icon('cucumber'), 116, 456, 50) +
      shape(
        'M2 322Q70 130 196 44H324Q450 130 518 322Q470 372 430 344Q390 384 344 352Q300 390 260 354Q214 390 174 352Q128 384 90 344Q48 372 2 322Z',
        '#e3b04f',
      ) +
      line('M200 70Q110 170 60 318M228 70Q170 190 146 330M260 70V336M292 70Q350 190 374 330M320 70Q410 170 460 318', '#c08a34', 6) +
      box(178, 26, 164, 40, 20, GREEN) +
      line('M206 28V64M244 28V64M282 28V64M318 28V64', darker(GREEN, 0.2), 5) +
      box(182, 350, 196, 342, 6, '#7a4f30'),
  );
/**
 * What is seen behind the door. It has the size of leaf, 164 by 330, so change both together; the
 * dark doorway in hut is a little larger, 196 by 342.
 */
export const inside = (): Picture =>
  drawing(
    164,
    330,
    box(0, 0, 164, 330, 0, '#ffd98a') + box(0, 270, 164, 60, 0, '#d99a5c') + dot(134, 42, 17, '#ff8a5c') + line('M134 0V25M134 59V74', '#a8443c', 5),
  );
/**
 * The inner outline runs the opposite way round from the outer one, and under SVG's default fill
 * rule that makes it a hole, through which the room shows. The hole is 136 by 190.
 */
export const leaf = (): Picture =>
  drawing(164, 330, shape('M0 0H164V330H0ZM14 14V204H150V14Z', '#4f9a6a') + box(14, 220, 136, 96, 4, '#3f8058') + dot(142, 212, 9, '#ffd23e'));

/**
 * As large as the hole in leaf, so it closes the window completely. The controller hides it while
 * the wife looks out.
 */
export const pane = (): Picture =>
  drawing(136, 190, box(0, 0, 136, 190, 4, '#fff3d6') + line('M45 0V190M91 0V190M0 48H136M0 95H136M0 142H136', '#4f9a6a', 6));

/** Back in the water that he came from. */
export const soaked = (): Picture =>
  drawing(
    300,
    240,
    inset(kappa.head('crying'), 20, 0) +
      shape('M4 196Q40 176 76 194T150 194T224 194T296 196V240H4Z', '#6fb8ac') +
      line('M20 206Q50 192 80 206M220 206Q250 192 280 206M100 222H200', '#d3f3ec', 6) +
      inset(icon('cucumber'), 214, 168, 60),
  );

// --- his bodies -------------------------------------------------------------------------------------------------------

/** Without a head, and as wide as he has become. */
const trunk = (who: Person, wide = 1, more = ''): Picture =>
  layered(`<g transform="translate(${130 - 130 * wide} 0) scale(${wide} 1)">${inset(who.body(), 0, 0)}${inset(who.arms(), 0, 0)}</g>${more}`);

/**
 * The base of his later looks. The boy and the uncle are derived from it, so a new skin or new
 * trunks here reach them too.
 */
export const young = person({ skin: SKIN, hair: 'sideCombed', hairColour: GREEN, clothes: 'trunks', colour: TRUNKS });
export const boy = young.with({ age: 'child', hair: 'bowl' });
export const uncle = young.with({ hair: 'balding', hairColour: '#7f8f80', beard: 'moustacheTwirl' });

/**
 * These three looks dress the bodies below and are also drawn as wares, so what he picks is what
 * he then wears.
 */
const vest: Look = { clothes: 'vest', colour: RED, second: BLACK };
const suit: Look = { clothes: 'suit', colour: BLACK, second: GREEN };
const coat: Look = { clothes: 'coat', colour: KHAKI, second: '#8a5a34' };

/** His belly as a melon. */
const melon =
  oval(130, 268, 54, 46, '#4fa85a') +
  line('M130 224Q122 268 130 312M104 230Q84 268 104 306M156 230Q176 268 156 306', '#2a6a3c', 8) +
  dot(130, 286, 4, '#1f4f2c');
const stout = uncle.with({ belly: true });
/**
 * The suffix _xigua stands for the same clothes over a full belly; the controller appends it to
 * the name of the clothes. In step_xigua the body is widened by 1.15 but the melon is not, because
 * trunk adds it outside the scaled group.
 */
export const uncles = {
  plain: trunk(uncle),
  step_hong: trunk(uncle.with(vest)),
  step_hei: trunk(uncle.with(suit)),
  step_lv: trunk(uncle.with(coat)),
  step_xigua: trunk(stout, 1.15, melon),
  step_hong_xigua: trunk(stout.with(vest), 1.4),
  step_hei_xigua: trunk(stout.with(suit), 1.4),
  step_lv_xigua: trunk(stout.with(coat), 1.4),
};
/**
 * The melon is shrunk to 0.8 and moved so that its middle stays at x = 130 (26 + 0.8 * 130) and
 * sinks from y = 268 to about 296, where a child's belly is. Of the clothes only the coat has a
 * body here; for a name that it can't find, the controller leaves the old body on.
 */
export const boys = {
  plain: trunk(boy),
  step_xigua: trunk(boy, 1, moved(26, 82, melon, 'scale(0.8)')),
  step_lv: trunk(boy.with(coat), 1.3),
};
/**
 * One body drawn at different widths. For 0.42 trunk shifts by 130 - 54.6 = 75.4, which keeps the
 * middle at 130, so the head above still fits.
 */
export const shapeless = {
  bigpangzi: trunk(young.with({ belly: true }), 1.75),
  step_zhugan: trunk(young, 0.42),
  step_lv: trunk(young.with(coat), 1.3),
};

/**
 * Symmetrical about x = 130, reaching from 56 to 204. It is painted after the arms in strong and
 * so covers their upper ends.
 */
const chest = 'M130 204Q78 200 56 228Q66 270 90 300H170Q194 270 204 228Q182 200 130 204Z';
/** The legs are those of his clothes. */
const strong = (legs: Look, skin: string, sleeve: string, more: string): Picture =>
  layered(
    young.with(legs).body(),
    both(260, line('M66 230Q30 262 42 300', shaded(sleeve, 0.1), 34) + dot(43, 314, 15, SKIN)),
    shape(chest, skin),
    more,
  );
/**
 * Three rows of two squares, from 104, 242 to 131, 280, each with a lighter patch inside like a
 * bar of chocolate.
 */
const abs = each(3, (row) =>
  each(2, (i) => box(104 + i * 27, 242 + row * 19, 25, 17, 4, '#7a4628') + box(108 + i * 27, 245 + row * 19, 17, 8, 3, '#9a6038')),
);
/**
 * Only one side of the chest is written out; both adds its mirror image.
 */
const muscles = both(260, line('M76 236Q98 250 126 236', shaded(SKIN, 0.24), 5)) + abs;
/**
 * The last argument of strong is painted over chest, arms and legs. The red vest therefore covers
 * the upper squares of the belly and leaves the lowest row in sight. In step_hei the dot at 43,
 * 314 draws the hand a second time, because the cucumber, painted after the first one, would
 * otherwise lie over the fingers.
 */
export const strongs = {
  qiangzhuang: strong({}, SKIN, SKIN, muscles),
  step_hong: strong(
    {},
    SKIN,
    SKIN,
    muscles +
      shape('M92 204H108Q112 232 130 232Q148 232 152 204H168L178 262Q130 274 82 262Z', RED) +
      line('M84 258Q130 270 176 258', lighter(RED, 0.4), 5),
  ),
  step_hei: strong(
    suit,
    BLACK,
    BLACK,
    shape('M108 204H152L130 282Z', '#ffffff') +
      shape('M124 212H136L139 256L130 268L121 256Z', GREEN) +
      both(260, shape('M108 203L92 228L106 236L102 246L130 284Z', lighter(BLACK, 0.18))) +
      line('M130 284V300', lighter(BLACK, 0.25), 3) +
      shape('M160 240l16 -4l-1 13l-13 3Z', '#8fd06a') +
      // He still carries a cucumber in his hand.
      inset(icon('cucumber'), 22, 222, 116) +
      dot(43, 314, 14, SKIN),
  ),
  step_lv: strong(
    coat,
    KHAKI,
    KHAKI,
    shape('M88 290H172L184 344H76Z', KHAKI) +
      shape('M96 204Q130 244 164 204L152 196H108Z', '#8a5a34') +
      line('M130 230V342', darker(KHAKI, 0.25), 4) +
      each([250, 280, 310], (y) => dot(116, y, 5, '#ffd23e') + dot(144, y, 5, '#ffd23e')),
  ),
};

// --- his head ---------------------------------------------------------------------------------------------------------

export const plainHead = (who: Person): Picture => who.with({ hair: 'bald' }).head();
/**
 * Gives a person and not a picture, unlike greenFace, so the caller can still choose the face to
 * draw.
 */
export const powdered = (who: Person): Person => who.with({ hair: 'bald', skin: '#fff6f0' });
export const greenFace = (who: Person): Picture => who.with({ hair: 'bald', skin: '#5fd03c' }).head();
/**
 * Without a second argument he keeps his own hair and its colour; with one he gets that style in
 * green. The cast promises that there is a hair piece, so pass somebody who has hair.
 */
export const hairOf = (who: Person, hair?: Look['hair']): Picture =>
  who.with(hair ? { hair, hairColour: GREEN } : {}).piece('hair', 'standing') as Picture;

/**
 * Drawn at the place of the mouth in the coordinates of the figure, so the picture can be laid
 * over a head as it is.
 */
export const lips = (): Picture =>
  layered(
    shape('M104 180Q118 164 130 172Q142 164 156 180Q130 210 104 180Z', '#e8243f') +
      line('M108 181Q130 188 152 181', '#a0142c', 4) +
      oval(118, 176, 6, 3, '#ff8fa0'),
  );
/**
 * The five seeds are one ellipse, 8 above the middle of the slice, turned about that middle in
 * steps of 72 degrees.
 */
const slice = (x: number): string =>
  dot(x, 146, 20, '#3f8f3c') +
  dot(x, 146, 16, '#d3f0a0') +
  each([0, 72, 144, 216, 288], (a) => `<ellipse cx="${x}" cy="138" rx="2" ry="4" fill="#8fc05a" transform="rotate(${a} ${x} 146)"/>`);
/**
 * One slice for each eye, 28 to the left and to the right of the middle at 130.
 */
export const slices = (): Picture => layered(slice(102) + slice(158));
/**
 * Has to be a function: SIZE is declared further down, and reading it here while the module loads
 * would throw. The shift brings the slices, enlarged to a radius of 26, to about 46, 34 and 74, 34
 * within the 110 by 110 square.
 */
const twoSlices = (): Picture => drawing(SIZE, SIZE, moved(-74, -156, slice(92) + slice(114), 'scale(1.3)'));
/**
 * The teeth hang down from 0, 0, which is also the point about which the comb is turned and
 * scaled. Both the comb in his hair and the one on offer come from here.
 */
const comb = (x: number, y: number, size: number, angle: number): string =>
  moved(
    x,
    y,
    line(
      each([-36, -24, -12, 0, 12, 24, 36], (at) => `M${at} 0V34`),
      '#ff8a3c',
      6,
    ) + box(-44, -14, 88, 20, 8, '#ff8a3c'),
    `rotate(${angle}) scale(${size})`,
  );
export const stuckComb = (): Picture => layered(comb(160, 66, 0.8, 24));
/**
 * 70 wide from x = 95, so it stands in the middle of his head at 130.
 */
export const seedling = (): Picture => layered(inset(icon('seedling'), 95, 4, 70));
/** Plants in place of his hair. */
export const garden = (): Picture =>
  layered(
    each(
      [
        [74, 92, -50],
        [90, 72, -30],
        [110, 60, -12],
        [130, 56, 0],
        [150, 60, 12],
        [170, 72, 30],
        [186, 92, 50],
      ],
      ([x, y, a]) => moved(x, y, shape('M0 16Q-22 -8 0 -40Q22 -8 0 16Z', '#4fa84a') + line('M0 10V-26', '#8fd06a', 3), `rotate(${a})`),
    ) + inset(icon('sunflower'), 100, 8, 60),
  );

// --- what is on offer -------------------------------------------------------------------------------------------------

const SIZE = 110;
/**
 * The three potions differ in colour and mark alone. The mark is 34 wide from x = 38, which
 * centres it at 55, half of SIZE.
 */
const potion = (colour: string, mark: Picture): Picture =>
  drawing(
    SIZE,
    SIZE,
    shape('M44 22H66V46Q94 58 94 80Q94 104 68 104H42Q16 104 16 80Q16 58 44 46Z', '#e6f4ff') +
      shape('M24 66H86Q90 72 90 80Q90 100 68 100H42Q20 100 20 80Q20 72 24 66Z', colour) +
      box(40, 8, 30, 18, 5, '#a8713f') +
      dot(36, 76, 5, lighter(colour, 0.5)) +
      inset(mark, 38, 64, 34),
  );
const dryer = (): Picture =>
  drawing(
    SIZE,
    SIZE,
    shape('M52 54H80L74 102Q62 108 54 102Z', '#e8603c') +
      shape('M24 22H72Q100 22 100 44T72 66H24Z', '#ff8a5c') +
      box(12, 24, 18, 40, 5, '#4a4f66') +
      dot(74, 44, 12, '#ffd0b8') +
      line('M4 30h-2M4 44h-2M4 58h-2', '#8fd0f5', 5),
  );

/** In the order of the picks. */
export const wares: readonly Picture[] = [
  potion('#b07a4f', icon('man-beard')),
  potion('#5fc86a', icon('man')),
  potion('#ff9fc0', icon('boy')),
  icon('watermelon', SIZE),
  icon('green-salad', SIZE),
  icon('chocolate-bar', SIZE),
  icon('lotion-bottle', SIZE),
  icon('lipstick', SIZE),
  twoSlices(),
  dryer(),
  drawing(SIZE, SIZE, comb(55, 44, 1.1, -14)),
  icon('seedling', SIZE),
  clothesAlone(vest, SIZE),
  clothesAlone(suit, SIZE),
  clothesAlone(coat, SIZE),
];

/**
 * Six overlapping balls make the cloud. The light spot on a ball has half its radius and sits a
 * quarter of it up and to the left, so a radius of 64 gives a spot of 32 shifted by 16.
 */
export const puff = (): Picture =>
  drawing(
    300,
    260,
    each(
      [
        [80, 150, 56],
        [150, 90, 64],
        [220, 150, 58],
        [150, 180, 66],
        [90, 90, 40],
        [214, 88, 42],
      ],
      ([x, y, r]) => dot(x, y, r, '#fff6e6') + dot(x - r * 0.25, y - r * 0.25, r * 0.5, '#ffffff'),
    ),
  );
