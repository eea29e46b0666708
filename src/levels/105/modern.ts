/*
 * Draws the rooms, underclothes, garments and accessories of three brides and gathers them in
 * `modernBrides`, the list the rest of the game reads. Small builders return either shape strings
 * or finished pictures; shape strings such as `lace`, `tiara` and `bigFlower` are reused, once
 * shrunk for the tray and once laid on the figure. Figure art keeps its middle at x 130, head art
 * at x 384, and `onHead` takes the latter onto the figure. The list calls the builders while the
 * module loads, so the constants they use must be declared above it. `smeared` stands apart and is
 * drawn only when called.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { shaded } from '../../art/palette';
import { person } from '../../art/people';
import { trousersOf } from '../../art/people/body';
import { GROUND, hung, PLACE, room, scenery, stood } from '../../art/places';
import { forever } from '../../art/things/moving';
import { loudspeaker } from '../../art/things/stage';
import { doubleHappiness } from '../../art/things/wall';
import { at, type Picture } from '../../engine';
import { blossom, bothSides, fingers, garment, peony, skirt, sleeves, trunk } from './art';
import type { Bride, Thing } from './brides';

/**
 * Shared by the studio's curtain ties, camera and lamp and by the suit buttons and bicycle trim,
 * so a change here shows in two brides' scenes. The first bride's name plate writes the same
 * colour out by hand and does not follow.
 */
const GOLD = '#f2bf45';
const { width, height } = PLACE;

// --- 民国: a photographer's studio ------------------------------------------------------------------------------------------

const ROSE = '#ee8fa6';
/**
 * Trims the dress and fills the hearts of its blossoms; her embroidered shoes take it too, which
 * keeps them matching.
 */
const WINE = '#a8324f';

/**
 * Her underdress, not the `slip` of ./art, which is a tray backing and is not imported here. The
 * hem ends at 330 against 356 for the dress, so the dress reaches lower where both are drawn.
 */
const slip = (): Picture =>
  layered(
    skirt('#fffaf4', 84, 330),
    shape('M92 240Q110 226 130 240Q150 226 168 240L164 272H96Z', '#fffaf4'),
    line('M108 236L110 210M152 236L150 210', '#fffaf4', 5),
    line('M92 334Q130 346 168 334', '#f0d8cc', 6),
  );

/**
 * Order matters: the skin-coloured slit goes on the skirt, then the wine trim follows its edge,
 * and the trunk, with its hem at 272, hides the skirt's top at 260. The stem comes before the
 * blossoms so that they sit on it. The slit repeats the value of `SKIN` in ./art, which is not
 * exported, so the two must be changed together.
 */
const qipao = (): Thing =>
  garment(
    '旗袍',
    shape('M96 260Q130 268 164 260Q178 292 168 356Q130 366 92 356Q82 292 96 260Z', ROSE),
    shape('M158 306L170 356Q164 360 156 360Z', '#f8cfac'),
    line('M158 304L155 360M92 356Q124 364 154 361', WINE, 4),
    sleeves({ length: 0.3, colour: shaded(ROSE, 0.12) }),
    trunk(ROSE),
    box(114, 197, 32, 17, 7, ROSE),
    line('M115 213Q130 217 145 213M130 214Q142 236 168 240', WINE, 4),
    dot(140, 226, 4, WINE),
    dot(156, 235, 4, WINE),
    line('M104 350Q96 316 112 296T108 252', '#8a4a5a', 3.5),
    blossom(110, 254, 9, '#fff2f4', WINE),
    blossom(104, 292, 10, '#fff2f4', WINE),
    blossom(116, 324, 9, '#fff2f4', WINE),
    blossom(100, 340, 7, '#fff2f4', WINE),
  );

/** Lace that falls to both sides of a face. */
const lace =
  each([-1, 1], (side) =>
    moved(
      384,
      0,
      shape('M0 92Q210 100 224 300Q238 520 300 820Q250 852 206 826Q176 560 178 400Q170 220 0 190Z', '#ffffff', 'opacity=".88"') +
        line('M206 330Q212 560 250 826', '#dccfe6', 8) +
        each([420, 500, 580, 660, 740], (y, i) => dot(204 + i * 11, y, 10, '#e6daf0')),
      `scale(${side} 1)`,
    ),
  ) +
  line('M206 290Q226 112 384 96Q542 112 562 290', '#ffffff', 46) +
  line('M206 290Q226 112 384 96Q542 112 562 290', '#e6daf0', 7, 'stroke-dasharray="1 24"') +
  each([-1, 1], (side) => blossom(384 + side * 172, 236, 38, '#ffd6e0'));
/**
 * The lace is wider and longer than the tray picture, so each axis has its own scale. Across, the
 * middle lands at 384 × .13 ≈ 50. Down, the lowest point lands at 852 × .115 + 2 ≈ 100; with .13
 * it would reach about 113 and be cut off.
 */
const veil = (): Picture => drawing(100, 100, moved(0, 2, lace, 'scale(.13 .115)'));

/**
 * Used for the tray and again in her hand, where `fingers()` is laid after it so that the hand
 * seems to close round the stems.
 */
const bouquet = (): Picture => icon('bouquet', 100);

/**
 * Paints from back to front: backdrop, then curtains over its side edges, then their ties. The
 * balusters step by 47 from 166, so the ninth bulges out to 194 + 8 × 47 = 570, exactly the
 * backdrop's right edge; a tenth would stand outside the painting.
 */
const studio = (): Picture =>
  room({
    wall: '#a8917f',
    floor: '#8f6448',
    skirting: '#6b4636',
    at: [
      // A painted park, with a lake that nobody has ever seen.
      box(150, 400, 420, GROUND - 396, 0, '#cfe0d4') +
        dot(450, 520, 44, '#fff6dc') +
        shape(`M150 760Q250 660 350 740T570 700V${GROUND}H150Z`, '#8fb8a4') +
        shape(`M150 800Q360 770 570 800V${GROUND}H150Z`, '#a9d0d8') +
        line('M200 822H280M330 838H430M460 818H530', '#e6f4f4', 6) +
        box(150, 846, 420, 16, 0, '#f4ecdc') +
        each(9, (i) =>
          shape(
            `M${166 + i * 47} 862Q${158 + i * 47} 896 ${168 + i * 47} ${GROUND}H${184 + i * 47}Q${194 + i * 47} 896 ${186 + i * 47} 862Z`,
            '#f4ecdc',
          ),
        ) +
        box(186, 470, 44, 380, 0, '#f4ecdc') +
        box(174, 456, 68, 22, 6, '#e4d8c2') +
        line('M198 486V840M212 486V840', '#dccfb8', 5),
      shape(`M0 380H170Q176 640 96 730Q150 800 120 ${GROUND}H0ZM720 380H550Q544 640 624 730Q570 800 600 ${GROUND}H720Z`, '#8f2f44'),
      line(`M40 390V${GROUND}M92 390Q96 640 60 730M680 390V${GROUND}M628 390Q624 640 660 730`, '#742238', 8),
      line('M44 728H112M608 728H676', GOLD, 10),
    ],
    near: [stood(oldCamera(), -262, 0.98, -206), stood(studioLamp(), 276, 1, -150)],
  });

/**
 * The tripod is drawn first and the base plate last, so the plate covers the joint where the legs
 * meet at y 150. The lens looks to the right, while the lamp's lit pane is on its left; `studio`
 * places the two with offsets of opposite sign.
 */
function oldCamera(): Picture {
  // The four bellows folds shrink towards the lens but stay centred on y 90: the first runs from
  // 44 to 136, the last from 59 to 121. The lens sits at y 90 as well, so moving one means moving
  // the other.
  return drawing(
    190,
    330,
    line('M96 150L30 318M96 150L160 318M96 150V322', '#7a4a2a', 11) +
      shape('M20 52Q10 40 44 34H112V142H30Q14 150 8 190Q-2 120 20 52Z', '#2f2833') +
      box(60, 36, 44, 108, 6, '#9a5f34') +
      each([104, 116, 128, 140], (x, i) => box(x, 44 + i * 5, 12, 92 - i * 10, 2, i % 2 ? '#4a3a44' : '#6b5462')) +
      box(150, 52, 14, 76, 4, '#9a5f34') +
      box(162, 72, 20, 36, 5, GOLD) +
      dot(180, 90, 12, '#3a3340') +
      dot(182, 87, 5, '#bfe3ff') +
      box(54, 142, 116, 12, 5, '#7a4a2a'),
  );
}

/**
 * The pale pane shares the corners 24 22 and 12 86 with the dark hood, so no gap opens between
 * them.
 */
function studioLamp(): Picture {
  // The feet end at y 344 and half their stroke adds 4, which just stays inside the height of 350.
  return drawing(
    120,
    350,
    line('M60 96V326M60 326L26 344M60 326L94 344', '#3a3340', 8) +
      shape('M24 22L92 40L78 108L12 86Z', '#3a3340') +
      shape('M24 22L12 86L0 92L10 12Z', '#fff0b8') +
      dot(56, 66, 9, GOLD),
  );
}

// --- 八十年代: bricks, a slogan, a bicycle ------------------------------------------------------------------------------------

const SCARLET = '#dc3030';

/**
 * The blouse ends at 296 and the suit jacket at 298, so the jacket covers it. The trousers are
 * given no shoes, since hers are set in `who`.
 */
const workClothes = (): Picture =>
  layered(
    trousersOf('standing', { length: 1, colour: '#4f6f9f', shoes: null }),
    sleeves({ length: 1, colour: '#e4edf2' }),
    trunk('#f6fbff', 296),
    shape('M113 204L130 222L147 204L154 214L139 232L130 222L121 232L106 214Z', '#dfe9f0'),
    line('M130 232V296', '#d0dce6', 3),
    line('M98 250H116V264H98Z', '#d0dce6', 3),
  );

/** Shoulders like a wardrobe. */
const suit = (): Thing =>
  garment(
    '红西装',
    skirt(shaded(SCARLET, 0.22), 84, 326, 274),
    sleeves({ length: 1, colour: shaded(SCARLET, 0.14), cuff: '#ffffff' }),
    trunk(SCARLET, 298),
    bothSides(shape('M18 206Q54 200 58 226Q48 238 30 234Z', SCARLET)),
    shape('M112 205Q130 212 148 205L130 262Z', '#ffffff'),
    shape('M122 206L130 224L138 206Z', '#f8cfac'),
    shape('M110 205L102 222L115 228L110 236L130 266L119 220ZM150 205L158 222L145 228L150 236L130 266L141 220Z', shaded(SCARLET, 0.28)),
    dot(130, 276, 5, GOLD),
    dot(130, 290, 5, GOLD),
    line('M98 280H114M146 280H162', shaded(SCARLET, 0.28), 4),
  );

/**
 * Everything is measured in `r`: petals reach 1.08 r from the middle and the ribbons hang 2.05 r
 * below it. Ribbons come first so the petals hide their tops. `a % 90` is zero for every second
 * outer petal, which makes those darker and keeps neighbours apart.
 */
const bigFlower = (x: number, y: number, r: number): string =>
  shape(
    `M${x - r * 0.3} ${y + r * 0.5}L${x - r * 0.7} ${y + r * 2}L${x - r * 0.36} ${y + r * 1.8}L${x - r * 0.1} ${y + r * 2.05}L${x + r * 0.1} ${y + r * 0.5}Z`,
    '#c41f26',
  ) +
  shape(
    `M${x + r * 0.3} ${y + r * 0.5}L${x + r * 0.7} ${y + r * 2}L${x + r * 0.36} ${y + r * 1.8}L${x + r * 0.1} ${y + r * 2.05}L${x - r * 0.1} ${y + r * 0.5}Z`,
    '#d8262c',
  ) +
  each(
    [0, 45, 90, 135, 180, 225, 270, 315],
    (a) => `<circle cx="${x}" cy="${y - r * 0.66}" r="${r * 0.42}" fill="${a % 90 ? '#f0343a' : '#d8262c'}" transform="rotate(${a} ${x} ${y})"/>`,
  ) +
  each([20, 92, 164, 236, 308], (a) => `<circle cx="${x}" cy="${y - r * 0.36}" r="${r * 0.34}" fill="#ff5a58" transform="rotate(${a} ${x} ${y})"/>`) +
  dot(x, y, r * 0.22, '#ffd23e');
/**
 * Set above the middle to leave room for the ribbons: with r 31 the petals start at 35 − 33.5 =
 * 1.5 and the ribbons end at 35 + 63.6 = 98.6, inside 100.
 */
const chestFlower = (): Picture => drawing(100, 100, bigFlower(50, 35, 31));

/**
 * Each spoke path is a whole diameter, so six angles up to 150 give twelve spokes; 180 would draw
 * the first again. At angle 0 the path runs from x − 32 to x + 32. The tyre's inner edge, 38 −
 * 3.5, meets the rim's outer edge, 33 + 1.5, at 34.5.
 */
const wheel = (x: number): string =>
  `<circle cx="${x}" cy="94" r="38" fill="none" stroke="#2b2833" stroke-width="7"/><circle cx="${x}" cy="94" r="33" fill="none" stroke="#c6cedb" stroke-width="3"/>` +
  line(
    each(
      [0, 30, 60, 90, 120, 150],
      (a) =>
        `M${x - 32 * Math.cos((a * Math.PI) / 180)} ${94 - 32 * Math.sin((a * Math.PI) / 180)}L${x + 32 * Math.cos((a * Math.PI) / 180)} ${94 + 32 * Math.sin((a * Math.PI) / 180)}`,
    ),
    '#b4bccb',
    1.8,
  ) +
  dot(x, 94, 6, '#8b93a7');
/** With a crossbar to sit on, and a rack for the rest of the dowry. */
const bicycle = (): Picture =>
  drawing(
    230,
    140,
    wheel(46) +
      wheel(184) +
      line('M94 46L46 94L104 98L90 28M94 44L162 40M104 98L167 56M160 26L184 94', '#2b2833', 8) +
      line('M98 42L158 38', GOLD, 3) +
      line('M22 48H92M32 48L46 92', '#8b93a7', 5) +
      line('M8 76Q20 44 52 46M150 70Q166 44 192 48Q214 56 222 78', '#2b2833', 5) +
      shape('M68 20Q92 12 112 22Q108 32 88 30Q72 34 68 20Z', '#8a5a34') +
      line('M160 28L156 12L132 10', '#b4bccb', 6) +
      line('M142 10H126', '#2b2833', 9) +
      dot(172, 30, 9, '#c6cedb') +
      dot(175, 30, 5, '#fff6c4') +
      dot(104, 98, 11, '#b4bccb') +
      line('M104 98L116 116M110 118H124', '#4a4658', 5),
  );

/**
 * Flask and bowl both end at y 108, the top of the bench, so they rest on it.
 */
const thermos = (): Picture =>
  drawing(
    150,
    170,
    box(10, 108, 130, 14, 6, '#c98a4f') +
      line('M28 122L20 166M122 122L130 166', '#a86f38', 9) +
      box(24, 26, 44, 82, 12, '#e0453f') +
      box(32, 4, 28, 26, 8, '#b4bccb') +
      line('M68 40Q84 60 68 84', '#b4bccb', 6) +
      peony(46, 66, 14, '#ffb8c4') +
      shape('M82 76H136L130 108H88Z', '#fffdf4') +
      line('M81 76H137', '#2f5fb0', 5) +
      inset(doubleHappiness(24), 97, 80),
  );

/**
 * The slogans are not painted here; they are text nodes in this bride's `scenery`.
 */
const brickYard = (): Picture => {
  // `x` is the left edge of the frame. Two panes of 62 with borders of 10 and a bar of 6 make up
  // the 150. The calls with 44 and 526 leave 44 free on either side of a place 720 wide.
  const pane = (x: number) =>
    box(x, 560, 150, 170, 4, '#3f8f6f') +
    box(x + 10, 570, 62, 150, 2, '#bfe6f0') +
    box(x + 78, 570, 62, 150, 2, '#bfe6f0') +
    box(x - 10, 728, 170, 14, 3, '#d8cfc0') +
    inset(doubleHappiness(54), x + 48, 612);
  // Later shapes cover earlier ones: the fifteen brick rows run down to 940 or so, and the kerb
  // and pavement then hide whatever lies below the ground line. Odd rows start their upright
  // joints at 20 and even ones at 60, so the joints do not line up from row to row.
  return scenery(
    box(0, 0, width, 480, 0, '#bfe3f0') +
      oval(140, 330, 90, 24, '#ffffff') +
      oval(200, 312, 70, 26, '#ffffff') +
      box(0, 430, width, GROUND - 430, 0, '#d08a6c') +
      line(
        each(15, (i) => `M0 ${464 + i * 34}H${width}${each(9, (k) => `M${(i % 2 ? 20 : 60) + k * 84} ${464 + i * 34}v34`)}`),
        '#bd7658',
        3,
      ) +
      box(-10, 418, 740, 22, 4, '#8a8f98') +
      pane(44) +
      pane(526) +
      box(0, 770, width, 70, 0, '#e8dcc4', 'opacity=".95"') +
      box(0, GROUND - 12, width, 20, 0, '#9a958c') +
      box(0, GROUND + 8, width, height, 0, '#cfc9bc') +
      line('M0 1010H720M0 1100H720M0 1220H720M180 948L120 1340M540 948L600 1340', '#bdb6a8', 5) +
      each(scattered(18, 3), (chance, i) => line(`M${i * 42} ${980 + chance * 260}h14`, '#aea798', 4)) +
      line(`M696 ${GROUND + 10}V470`, '#7a6a5a', 12) +
      hung(loudspeaker('#8fa0a8'), 328, 392, 0.4) +
      stood(thermos(), -268, 1, -176),
  );
};

// --- 现代: everybody is watching ----------------------------------------------------------------------------------------------

const pyjamas = (): Picture =>
  layered(
    trousersOf('standing', { length: 1, colour: '#8fc0e8', shoes: null }),
    line('M108 304V344M118 304V344M142 304V344M152 304V344', '#b8dcf4', 4),
    sleeves({ length: 0.5, colour: '#f0c84a' }),
    trunk('#ffdc6a', 300),
    shape('M112 206Q130 226 148 206L144 199H116Z', '#f0bf96'),
    inset(icon('panda', 44), 108, 238),
  );

/**
 * Marks the folds and edges that white on white would lose.
 */
const LACE = '#e4dcf2';
/**
 * The hem dots take their height from a second list by index, so both lists need nine entries; the
 * cast would hide a missing one, and `undefined` would end up in the drawing. Their x values
 * mirror round 130, as 84 and 176 do. The lowest dots end at 368 + 8 = 376, just above 378, where
 * `garment` cuts the tray picture.
 */
const gown = (): Thing =>
  garment(
    '白婚纱',
    // Short in front, or nobody would see what the shoes have cost.
    shape(
      'M97 256Q130 264 163 256Q196 306 224 360Q206 378 184 370Q178 332 152 316Q130 308 108 316Q82 332 76 370Q54 378 36 360Q64 306 97 256Z',
      '#ffffff',
    ),
    line('M92 290Q66 330 56 364M168 290Q194 330 204 364M104 284Q88 304 76 330M156 284Q172 304 184 330', LACE, 4),
    each([40, 54, 68], (x, i) => dot(x, 366 + i, 8, LACE) + dot(260 - x, 366 + i, 8, LACE)),
    each([84, 92, 104, 118, 130, 142, 156, 168, 176], (x, i) => dot(x, [342, 328, 319, 314, 312, 314, 319, 328, 342][i] as number, 7, LACE)),
    shape('M90 242Q108 222 130 238Q152 222 170 242Q160 258 165 270Q130 278 95 270Q100 258 90 242Z', '#ffffff'),
    line('M94 242Q110 228 130 242Q150 228 166 242', LACE, 4),
    bothSides(oval(43, 236, 17, 12, '#ffffff', 'transform="rotate(28 43 236)"') + oval(44, 237, 10, 5, LACE, 'transform="rotate(28 44 237)"')),
    line('M95 266Q130 274 165 266', '#ffb3d0', 8),
    shape('M130 270L110 258V282ZM130 270L150 258V282Z', '#ff9fc4'),
    dot(130, 270, 5, '#ff7fb0'),
  );

/**
 * The pale facet lies over the darker stone and stops at 0.3 r right of the middle, leaving a dark
 * side out to 0.8 r. With r 38 at x 384, pale ends near 395 and dark near 414.
 */
const diamond = (x: number, y: number, r: number): string =>
  shape(`M${x} ${y - r}L${x + r * 0.8} ${y}L${x} ${y + r}L${x - r * 0.8} ${y}Z`, '#7fd0ff') +
  shape(`M${x} ${y - r}L${x + r * 0.3} ${y}L${x} ${y + r}L${x - r * 0.8} ${y}Z`, '#d4f1ff');
/**
 * Uses the same head space as `lace`, with its middle at 384; stones come in pairs at equal
 * distances, such as 320 and 448. The middle spike rises above y 0, so any use outside `onHead`
 * has to shift it down.
 */
const tiara =
  shape('M214 200L196 66L286 118L318 8L362 84L384 -46L406 84L450 8L482 118L572 66L554 200Q384 112 214 200Z', '#c8d2e4') +
  shape('M226 186L214 96L292 140L322 44L364 116L384 0L404 116L446 44L476 140L554 96L542 186Q384 104 226 186Z', '#eef4ff') +
  line('M214 202Q384 112 554 202', '#9fb0cc', 16) +
  diamond(384, 70, 38) +
  diamond(320, 108, 25) +
  diamond(448, 108, 25) +
  diamond(250, 146, 20) +
  diamond(518, 146, 20) +
  dot(384, -44, 15, '#7fd0ff') +
  dot(318, 8, 12, '#7fd0ff') +
  dot(450, 8, 12, '#7fd0ff');
/**
 * The shift centres it and brings the spikes into view: 384 × .24 − 42 ≈ 50 across, and the top
 * stone's upper edge at −59 × .24 + 26 ≈ 12.
 */
const diamondCrown = (): Picture => drawing(100, 100, moved(-42, 26, tiara, 'scale(.24)'));

/**
 * Colours the worn pair and the tray pair alike.
 */
const HEEL = '#f0306a';
/**
 * The toe points to the right, and a `side` of −1 mirrors it, so the calls at 109 and 151, each 21
 * from the figure's middle, turn the toes outwards.
 */
const heel = (x: number, side: -1 | 1): string =>
  moved(
    x,
    360,
    shape('M-15 -12Q-18 0 -13 6L-12 18H-7L-5 8Q4 6 11 16H27Q31 9 21 2Q10 -4 6 -11Q-3 -2 -15 -12Z', HEEL) + line('M12 3Q18 5 22 9', '#ffc2d8', 3),
    `scale(${side} 1)`,
  );
/**
 * The first shoe is the darker one and lies behind; the second is shifted by 20 and 22 and covers
 * part of it.
 */
const heels = (): Picture =>
  drawing(
    100,
    100,
    each(2, (i) =>
      moved(
        i * 20 - 8,
        i * 22 - 8,
        shape(
          'M18 26Q24 20 32 28Q46 52 66 56Q90 60 90 74Q90 80 82 80H62Q48 78 38 62Q30 56 28 60L26 82H20L17 50Q12 34 18 26Z',
          i ? HEEL : shaded(HEEL, 0.25),
        ) + line('M62 62Q74 64 80 72', '#ffc2d8', 5),
      ),
    ),
  );

/**
 * The phone fits within the light: its corners lie about 43 from the ring's middle, and the bright
 * band begins at 52 − 8.5 = 43.5. A larger phone would overlap the band.
 */
const ringLight = (): Picture =>
  drawing(
    130,
    350,
    line('M65 120V326M65 326L30 344M65 326L100 344', '#4a4668', 8) +
      `<circle cx="65" cy="66" r="52" fill="none" stroke="#fff6e0" stroke-width="17"/><circle cx="65" cy="66" r="62" fill="none" stroke="#4a4668" stroke-width="4"/>` +
      box(44, 30, 42, 74, 8, '#2b2840') +
      box(49, 37, 32, 58, 3, '#ffb3d0') +
      inset(icon('red-heart', 22), 54, 54),
  );

/**
 * `i` picks the colour in a cycle of four and must be a whole number from 0 up; a negative one
 * would find no colour, which the cast would hide.
 */
const flowers = (x: number, y: number, r: number, i: number): string => peony(x, y, r, ['#ff8fb8', '#ffffff', '#c8a0f4', '#ffd0e0'][i % 4] as string);
/**
 * The lamp cords get uneven lengths from `(i * 53) % 90`, which gives 0, 53, 16, 69 and so on:
 * scattered to the eye, yet the same on every drawing.
 */
const ballroom = (): Picture =>
  scenery(
    box(0, 0, width, GROUND, 0, '#7f6fd0') +
      each(9, (i) => box(i * 80 + 4, 0, 36, GROUND, 0, '#8c7cdc')) +
      each(9, (i) => line(`M${40 + i * 80} 380V${470 + ((i * 53) % 90)}`, '#c9bcf8', 3) + dot(40 + i * 80, 476 + ((i * 53) % 90), 9, '#fff3c4')) +
      box(0, GROUND - 20, width, 24, 0, '#b8a8f4') +
      box(0, GROUND + 4, width, height, 0, '#d4b8ec') +
      shape(`M200 ${GROUND + 4}H520L640 1400H80Z`, '#f6dcf0') +
      line(`M200 ${GROUND + 4}L80 1400M520 ${GROUND + 4}L640 1400`, '#ffffff', 8) +
      // An arch of flowers, real ones on the camera's side.
      each(17, (i) => {
        // Runs over half a circle from left to right: step 0 lies at 124, 740, step 8 at the top
        // at 360, 504, and step 16 at 596, 740. The columns of flowers below use the same x
        // values, so a new radius means moving them too.
        const a = Math.PI * (i / 16);
        return flowers(360 - Math.cos(a) * 236, 740 - Math.sin(a) * 236, 34 + (i % 3) * 6, i);
      }) +
      each(4, (i) => flowers(124, 790 + i * 46, 34, i + 1) + flowers(596, 790 + i * 46, 34, i)) +
      stood(ringLight(), 286, 1, -200),
  );

// ---------------------------------------------------------------------------------------------------------------------------

const woman = person({ woman: true });

/**
 * Keeps the same order as `modernWords` in ./lines, where the first bride has remarks about the
 * two after her and the last has none; reorder both together. For the red flower, a yellow disc of
 * 30 lies under petals that reach 27, which leaves a thin rim showing.
 */
export const modernBrides: readonly Bride[] = [
  {
    era: '民国新娘',
    name: '苏曼丽',
    plate: ['#8f2f44', '#f2bf45'],
    room: studio(),
    who: woman.with({ hair: 'swept', rearHair: 'neckHigh', hairColour: '#2b2026', extras: ['earrings', 'mole'], shoes: ['embroidered', WINE] }),
    under: slip(),
    faces: { calm: 'smug', glad: 'kissing', cross: 'suspicious', last: 'crying' },
    things: [
      qipao(),
      { caption: '头纱', shown: veil(), worn: layered(onHead(lace)), on: 'hair' },
      { caption: '捧花', shown: bouquet(), worn: layered(inset(bouquet(), 172, 228, 76), fingers()), on: 'hand' },
    ],
  },
  {
    era: '八十年代新娘',
    name: '王秀芬',
    plate: ['#3f8f6f', '#ffffff'],
    room: brickYard(),
    scenery: ['婚事新办', '喜事简办'].map((words, i) => text(`slogan${i}`, words, 44, at(i ? 228 : -228, 45, { color: 0xd8302c }))),
    who: woman.with({ hair: 'curls', rearHair: 'shoulderHigh', hairColour: '#2f2320', extras: ['freckles'], shoes: ['strapped', '#3a3340'] }),
    under: workClothes(),
    faces: { calm: 'calm', glad: 'happy', cross: 'shocked', last: 'crying' },
    things: [
      suit(),
      { caption: '大红花', shown: chestFlower(), worn: layered(dot(130, 240, 30, '#ffd84a') + bigFlower(130, 240, 25)), on: 'body' },
      { caption: '自行车', shown: bicycle().sized(100), worn: layered(inset(bicycle(), 14, 238)), on: 'hand' },
    ],
  },
  {
    era: '现代新娘',
    name: '李子萱',
    plate: ['#ff7fb0', '#ffffff'],
    room: ballroom(),
    scenery: [0, 1, 2].map((i) =>
      picture(
        `like${i}`,
        icon('red-heart', 34),
        at(286 - i * 16, 96),
        forever(1.6 + i * 0.5, { y: [0, 150], x: [0, -14, 10, -6], opacity: [255, 255, 0] }),
      ),
    ),
    who: woman.with({ hair: 'parted', rearHair: 'longWavy', hairColour: '#a8653f', eyeColour: '#3f7fb0' }),
    under: pyjamas(),
    faces: { calm: 'bored', glad: 'winking', cross: 'furious', last: 'crying' },
    things: [
      gown(),
      { caption: '钻石皇冠', shown: diamondCrown(), worn: layered(onHead(tiara)), on: 'hair' },
      { caption: '高跟鞋', shown: heels(), worn: layered(heel(109, -1), heel(151, 1)), on: 'body' },
    ],
  },
];

/** What is left of two hours before the mirror. */
export const smeared = (): Picture =>
  layered(
    onHead(
      line('M284 440Q276 500 290 566M318 446Q322 510 308 590M450 446Q446 510 460 590M484 440Q494 500 480 566', '#3a3044', 13, 'opacity=".75"'),
      line('M420 524Q470 540 486 566', '#d9405f', 13, 'opacity=".7"'),
    ),
  );
