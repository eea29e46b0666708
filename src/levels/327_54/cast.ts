/*
 * Draws the seven plants of the queue, each as a stack of named pieces on a sheet of 240 by 340
 * units. plant takes a name, then the drawing of the plant gone wild, then the pieces of its
 * disguised self. What gives a plant away is either drawn from the start and covered by another
 * piece, or kept in a hidden piece until it is asked for. The level's requests look pieces up by
 * name, so a name changed here must change there too. Shapes keep the coordinates of the whole
 * sheet, and the four numbers of a piece mark its part of that sheet.
 */
import { box, dot, each, inset, line, mirrored, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { text } from '../../art/nodes';
import { lighter, shaded } from '../../art/palette';
import { forever } from '../../art/things/moving';
import { at } from '../../engine';
import { bodyOf, branch, drip, evilEye, faceIn, faces, hinged, maw, piece, plant, shades, slitEye, worn } from '../toolkit/families/plants/art';
import { hidden } from '../toolkit/scene';

// --- the nut, who has seen things -------------------------------------------------------------------------------------

const NUT = '#c98a4f';
/**
 * The starting points of the veins grow with size, but their length of 9 does not. At size 36 a
 * vein starts 30.6 from the middle and stops at the edge of the iris, whose radius is 21.6. At
 * size 27 it would run on to about 14, inside the iris of 16.2, so the iris has to be painted
 * after the veins.
 */
const eyeball = (x: number, y: number, size: number): string =>
  dot(x, y, size, '#fff6dc') +
  line(
    `M${x - size * 0.85} ${y - size * 0.3}l9 5M${x - size * 0.8} ${y + size * 0.45}l9 -5M${x + size * 0.85} ${y - size * 0.3}l-9 5M${x + size * 0.8} ${y + size * 0.45}l-9 -5`,
    '#e8503f',
    2.5,
  ) +
  dot(x, y, size * 0.6, '#f0302c') +
  dot(x, y, size * 0.3, '#2b1020') +
  dot(x - size * 0.25, y - size * 0.25, size * 0.15, '#ffffff');
/**
 * Goes on the disguised body alone; the wild nut is drawn without it.
 */
const tattoo = inset(icon('heart-with-arrow', 36), 102, 256);

/**
 * In every mood an oval in the colour of the shell is laid over the shared face before the single
 * eyeball goes on top, so the eye looks the same whatever the mood. The oval must keep the colour
 * NUT that the body uses, or it shows as a patch. The sunglasses sit at almost the same height,
 * 204 against 206, and so cover the eye until they are taken off.
 */
const nut = plant(
  'nut',
  bodyOf('nut', { colour: '#8a5a9a', wild: true, limbs: '#5a3f6f', left: 'up', right: 'up' }) +
    line('M62 170l14 20l-10 18M178 166l-16 22l12 16', '#b8f05a', 6) +
    eyeball(120, 196, 36) +
    line('M78 166L120 178L162 166', '#2b1020', 13) +
    maw(120, 236, 104, 44) +
    drip(84, 262, 18),
  piece(
    'body',
    [0, 0, 240, 340],
    bodyOf('nut', { colour: NUT, shoes: '#2b2633', left: 'hip', right: 'hip' }) + tattoo + inset(icon('kiss-mark', 36), 152, 84),
  ),
  faces([50, 160, 140, 104], (mood) => faceIn(mood, 'nut') + oval(120, 207, 60, 27, NUT) + eyeball(120, 206, 27)),
  piece('sunglasses', [44, 170, 152, 64], shades(120, 204, 58)),
  piece(
    'scarf',
    [36, 252, 168, 80],
    shape('M150 272l30 8l-4 46l-14 -6l-12 8Z', '#c8303c') +
      shape('M46 256Q120 286 194 256Q196 272 186 282Q120 308 54 282Q44 272 46 256Z', '#e8404a') +
      line('M76 272l-4 14M104 279l-2 15M136 279l2 15M164 272l5 13', '#ffd23e', 6),
  ),
  piece(
    'plaster',
    [138, 78, 64, 48],
    `<g transform="rotate(-24 170 102)">${box(142, 92, 56, 20, 10, '#f0b27a')}${box(160, 92, 20, 20, 3, '#fff1dc')}</g>`,
  ),
);

// --- the sunflower, who is so pretty ----------------------------------------------------------------------------------

const EYES = [93, 147] as const;
/**
 * Mirrored about x = 120, the middle of the sheet. It is joined to the face after the mouth and
 * the eyes, so it lies over them in each mood and needs no piece of its own.
 */
const moustache = shape(
  'M120 132Q104 122 90 134Q78 142 70 132Q74 152 94 150Q112 148 120 138Q128 148 146 150Q166 152 170 132Q162 142 150 134Q136 122 120 132Z',
  '#3a2418',
);
/**
 * Draws a whole false eye, with white, iris, pupil, two glints and a lash line, because it has to
 * cover the slit eye beneath it. The lash line spans exactly the width of the lens, 21 to either
 * side of x.
 */
const lens = (x: number, y: number): string =>
  dot(x, y, 21, '#ffffff') +
  dot(x, y + 1, 17, '#4fb3ff') +
  dot(x, y + 3, 9, '#1c3a7a') +
  dot(x - 6, y - 6, 6, '#ffffff') +
  dot(x + 6, y + 8, 3.5, '#ffffff') +
  line(`M${x - 21} ${y - 8}Q${x} ${y - 32} ${x + 21} ${y - 8}`, '#3a1c18', 5);

/**
 * The slit eyes belong to the face in every mood, so switching off the piece 'makeup' is enough to
 * show them. One lens sits straight over its eye at x 93. The other is drawn at 167, 96 and turned
 * by 14 degrees about 147, 102, which brings its middle to about 168, 101. That is some 21 units
 * from the eye at 147, 104, as far as the lens is wide from middle to rim, so half of that eye
 * peeps out from the start. The back begins hidden and has the price as a text node of its own,
 * tilted along with its card.
 */
const sunflower = plant(
  'sunflower',
  bodyOf('sunflower', { colour: '#b03fa8', wild: true, limbs: '#4a6f3a' }) +
    dot(120, 112, 68, '#4a2450') +
    evilEye(92, 94, 18, -1) +
    evilEye(148, 94, 18, 1) +
    maw(120, 122, 92, 48) +
    drip(88, 150, 34),
  piece('body', [0, 0, 240, 340], bodyOf('sunflower', { colour: '#ffc832', shoes: '#ff6f91' })),
  faces([52, 48, 136, 128], (mood) => faceIn(mood, 'sunflower', { lips: '#d9455f' }) + each(EYES, (x) => slitEye(x, 104, 18)) + moustache),
  piece('makeup', [60, 66, 134, 70], `${lens(EYES[0], 102)}<g transform="rotate(14 147 102)">${lens(EYES[1] + 20, 96)}</g>`),
  piece(
    'mask',
    [48, 116, 144, 68],
    line('M58 122L48 108M182 122L192 108', '#ffffff', 5) +
      shape('M64 124Q120 112 176 124Q184 162 152 174Q120 184 88 174Q56 162 64 124Z', '#dff2fb') +
      line('M72 140Q120 130 168 140M76 156Q120 148 164 156', '#a9d0e4', 4),
  ),
  hidden(
    piece(
      'back',
      [0, 0, 240, 340],
      bodyOf('sunflower', { colour: '#ffc832', shoes: '#ff6f91' }) +
        dot(120, 112, 70, '#6fae4a') +
        line('M120 50V174M66 80L174 144M66 144L174 80', '#5a9440', 7) +
        `<g transform="rotate(-7 120 116)">${box(74, 80, 92, 70, 8, '#ffffff')}${box(74, 80, 92, 70, 8, 'none', 'stroke="#e8404a" stroke-width="5"')}</g>`,
      text('price', '处理价\n九块九', 25, at(0, 56, { angle: 7, color: 0xd8303a })),
    ),
  ),
);

// --- the pumpkin, who is driven ---------------------------------------------------------------------------------------

const PUMPKIN = '#ff9a3c';
/**
 * Its lower corners at x 44 and 196 meet those of the bowl and the rim, so the head looks whole
 * while it is shut. The stem is part of the lid and swings away with it.
 */
const lid = (colour: string): string =>
  line('M120 66Q116 46 136 36', '#5a8a3a', 15) +
  shape('M44 134Q50 66 120 60Q190 66 196 134Q120 160 44 134Z', shaded(colour, 0.1)) +
  oval(120, 102, 38, 44, colour) +
  line('M86 74Q70 100 76 140M154 74Q170 100 164 140', shaded(colour, 0.22), 5);
/** He has a seat in there, and a wheel. */
const pilot = (shout = false): string =>
  line('M108 76Q96 60 84 58M132 76Q144 60 156 58', '#7ad84a', 5) +
  dot(83, 58, 6, '#ff5f91') +
  dot(157, 58, 6, '#ff5f91') +
  shape('M92 134Q88 74 120 72Q152 74 148 134Z', '#8fe85a') +
  dot(110, 94, 10, '#ffffff') +
  dot(130, 94, 10, '#ffffff') +
  dot(112, 96, 5, '#2b1020') +
  dot(128, 96, 5, '#2b1020') +
  (shout
    ? oval(120, 114, 9, 8, '#5a1024') + line('M94 118Q76 112 72 94M146 118Q164 112 168 94', '#8fe85a', 9)
    : `${line('M112 113h16', '#2b1020', 4)}<circle cx="120" cy="132" r="17" fill="none" stroke="#4a4658" stroke-width="6"/>`);
/**
 * The dark inside of the head. It has to be drawn before the pilot, who would otherwise vanish
 * behind it.
 */
const bowl = (colour: string): string => oval(120, 136, 76, 18, shaded(colour, 0.5));
/**
 * The near edge of the opening, drawn after the pilot so that he sits in the head and not in front
 * of it. It starts at the same corners as the bowl: 120 - 76 is 44 and 120 + 76 is 196.
 */
const rim = (colour: string): string => shape('M44 136Q120 172 196 136Q196 168 120 172Q44 168 44 136Z', shaded(colour, 0.05));

/**
 * Bowl, pilot and rim are joined in that order in both bodies, the wild one with the pilot
 * shouting. The lid and the hat hang together under 'skull', which turns about 194, 136, the
 * right-hand corner of the opening. That is why the hat is found as 'skull/hat', and why it would
 * swing along with the lid if it were still on. The headscarf runs across the seam between lid and
 * rim, and so has to come off before the head opens.
 */
const squash = plant(
  'squash',
  bodyOf('squash', { colour: '#7a9a3f', wild: true, limbs: '#4a5f2a', left: 'up', right: 'up' }) +
    bowl('#7a9a3f') +
    pilot(true) +
    rim('#7a9a3f') +
    shape('M66 196L104 208L100 224L70 218ZM174 196L136 208L140 224L170 218Z', '#ffe23e') +
    shape('M58 240L78 250L92 240L106 252L120 242L134 252L148 240L162 250L182 240Q164 288 120 286Q76 288 58 240Z', '#ffe23e'),
  piece('body', [0, 0, 240, 340], bodyOf('squash', { colour: PUMPKIN, shoes: '#3f7fd0' }) + bowl(PUMPKIN) + pilot() + rim(PUMPKIN)),
  faces([62, 160, 116, 106], (mood) => faceIn(mood, 'squash', { lashes: true })),
  hinged('skull', 194, 136, piece('lid', [30, 20, 180, 140], lid(PUMPKIN)), piece('hat', [36, 0, 168, 90], worn('fedora', '#5a4a8a', 120, 72, 0.29))),
  piece(
    'headscarf',
    [24, 112, 206, 70],
    shape('M196 140l32 -16l-6 26l8 24l-34 -20Z', '#d8303a') +
      shape('M34 120Q120 156 206 120L208 146Q120 186 32 146Z', '#e8404a') +
      each([52, 84, 120, 156, 188], (x, i) => dot(x, [141, 153, 157, 153, 141][i] as number, 6, '#ffffff')),
  ),
  piece('sunglasses', [44, 168, 152, 64], shades(120, 202, 62)),
  // A feeler that sticks out from under the disguise.
  piece('feeler', [6, 84, 48, 52], line('M50 128Q28 126 20 102', '#7ad84a', 6) + dot(19, 98, 8, '#ff5f91'), forever(0.9, { angle: [-8, 8, -8] })),
);

// --- the mushroom, who drips ------------------------------------------------------------------------------------------

const skullMark = (x: number, y: number, size: number): string =>
  moved(
    x,
    y,
    `<g transform="scale(${size})">${dot(0, -3, 15, '#f4f0e4')}${box(-8, 6, 16, 12, 3, '#f4f0e4')}${dot(-6, -2, 4.5, '#3a2048')}${dot(6, -2, 4.5, '#3a2048')}${line('M-3 12v5M3 12v5', '#3a2048', 2)}</g>`,
  );
/**
 * Both bodies of the mushroom use this one string, so the marks stay where they are when it turns
 * wild. The mark at 124, 64 is drawn a second time in the slime, slightly smaller; move one and
 * the other has to follow.
 */
const skulls =
  skullMark(70, 92, 1.1) +
  skullMark(124, 64, 1.2) +
  skullMark(180, 98, 1.1) +
  skullMark(126, 126, 0.9) +
  skullMark(32, 126, 0.7) +
  skullMark(208, 132, 0.7);

/**
 * The disguised body already has the purple and the skulls of the wild one, and the slime merely
 * lies on top. Its worn spot is no hole: an oval in the cap's purple and another skull are painted
 * over the slime at the place of the real mark. A new purple therefore has to be set in the wild
 * body, the plain body and that oval alike. The slime reaches down to y 222, over part of the
 * face's area, which begins at 176.
 */
const mushroom = plant(
  'mushroom',
  bodyOf('mushroom', { colour: '#6f3f9a', wild: true, limbs: '#4a2f6a', left: 'up', right: 'up' }) +
    skulls +
    evilEye(98, 214, 17, -1) +
    evilEye(142, 214, 17, 1) +
    maw(120, 242, 76, 42) +
    drip(94, 266, 22),
  piece('body', [0, 0, 240, 340], bodyOf('mushroom', { colour: '#6f3f9a', shoes: '#5a8f4a' }) + skulls),
  faces([66, 176, 108, 100], (mood) => faceIn(mood, 'mushroom')),
  piece(
    'mucus',
    [0, 14, 240, 224],
    `<g opacity=".95">${shape('M120 18C212 18 244 104 238 156Q232 164 226 158L224 192Q217 206 210 192L208 164Q198 172 188 166L186 178Q180 188 174 178L172 168Q120 178 66 168L64 208Q57 222 50 208L48 164Q38 168 30 162L28 178Q21 188 15 178L12 158Q4 160 2 152C-4 104 28 18 120 18Z', '#ff5f5a')}</g>` +
      each(
        [
          [66, 84, 17],
          [176, 74, 13],
          [120, 134, 15],
          [206, 126, 11],
          [34, 132, 11],
        ],
        ([x, y, r]) => dot(x, y, r, '#fff3ec'),
      ) +
      // A worn spot, through which the purple and a skull show.
      oval(124, 66, 23, 24, '#6f3f9a') +
      skullMark(124, 64, 1.1) +
      line('M46 66Q64 38 94 32', '#ffffff', 9, 'opacity=".75"') +
      dot(196, 58, 7, '#ffffff', 'opacity=".7"'),
  ),
  piece('sunglasses', [54, 182, 132, 62], shades(120, 212, 50)),
  piece('weapon', [0, 226, 92, 80], inset(icon('water-pistol', 76), 2, 228)),
);

// --- the cactus, who has a flower in his hair -------------------------------------------------------------------------

const CACTUS = '#6fbf6a';
/** At the top of the head, where nobody expects one. */
const topMouth = (open: boolean): string =>
  open
    ? shape('M50 92Q40 16 74 22Q120 44 166 22Q200 16 190 92Q120 116 50 92Z', '#5a1024') +
      shape('M58 40l10 26l11 -20l12 24l12 -20l12 22l12 -22l12 20l12 -24l11 20l10 -26Q120 52 58 40Z', '#fff8e4') +
      shape('M56 90l10 -22l12 24l14 -24l14 28l14 -26l14 26l14 -28l14 24l12 -24l10 22Q120 112 56 90Z', '#fff8e4') +
      shape('M100 70Q120 58 140 70Q160 20 186 14Q200 14 196 26Q170 48 150 96Q120 106 100 70Z', '#ff5f7a')
    : oval(120, 66, 60, 21, '#5a1024') + line('M68 64l8 12l8 -12l8 15l8 -13l8 15l8 -13l8 15l8 -13l8 15l8 -15l8 12l8 -12', '#fff8e4', 6);
/**
 * The points are the middles of the hearts: an icon of 20 is set 10 to the left and 10 above. They
 * lie between y 252 and 288, inside the white pants and under the trousers.
 */
const hearts = each(
  [
    [66, 262],
    [100, 276],
    [140, 264],
    [174, 278],
  ],
  ([x, y]) => inset(icon('red-heart', 20), x - 10, y - 10),
);

/**
 * Three things lie under three pieces. The shut mouth on top of the head is under the flower, the
 * pale stripe under the headband, and the hearts under the trousers, so nothing needs redrawing
 * when a piece goes. The petals reach 44 from their middle at x 120, that is from 76 to 164, while
 * the mouth runs from 60 to 180, so its corners stick out as a hint. With seven petals in two
 * alternating colours, the first and the last are neighbours of the same colour. The drop of spit
 * falls by 14 and fades over and over.
 */
const cactus = plant(
  'cactus',
  branch(-1, '#4f7f8a') +
    branch(1, '#4f7f8a') +
    bodyOf('cactus', { colour: '#4f7f8a', wild: true, limbs: '#2f4f5a' }) +
    topMouth(true) +
    evilEye(90, 144, 20, -1) +
    evilEye(150, 144, 20, 1) +
    line('M96 190Q120 176 144 190', '#2b1020', 7) +
    drip(62, 100, 30) +
    drip(184, 96, 44),
  piece(
    'body',
    [0, 0, 240, 340],
    branch(-1, CACTUS) +
      branch(1, CACTUS) +
      bodyOf('cactus', { colour: CACTUS, shoes: '#8f4a3a' }) +
      shape('M46 104Q120 118 194 104V126Q120 140 46 126Z', lighter(CACTUS, 0.4)) +
      topMouth(false) +
      shape('M44 246Q120 258 196 246Q194 302 120 302Q46 302 44 246Z', '#ffffff') +
      hearts,
  ),
  faces([60, 126, 120, 106], (mood) => faceIn(mood, 'cactus')),
  piece(
    'trousers',
    [40, 236, 160, 88],
    shape('M44 240Q120 254 196 240Q198 286 178 296V320H132V300H108V320H62V296Q42 286 44 240Z', '#4f7fc4') +
      shape('M43 238Q120 252 197 238L196 254Q120 268 44 254Z', '#6b3f28') +
      box(106, 244, 28, 20, 4, '#ffd23e') +
      box(113, 250, 14, 8, 2, '#6b3f28'),
  ),
  piece(
    'headband',
    [40, 96, 160, 44],
    shape('M44 100Q120 116 196 100V124Q120 140 44 124Z', '#ffffff') + line('M46 113Q120 128 194 113', '#e8404a', 6),
  ),
  piece('spit', [156, 60, 30, 60], drip(170, 66, 18, '#a9e4ff'), forever(1.4, { y: [0, 0, -14], opacity: [255, 255, 0] })),
  piece(
    'headFlower',
    [66, 4, 108, 84],
    each(
      7,
      (i) => `<ellipse cx="120" cy="24" rx="17" ry="22" fill="${i % 2 ? '#ff8fb8' : '#ff6fa3'}" transform="rotate(${(i * 360) / 7} 120 46)"/>`,
    ) +
      dot(120, 46, 17, '#ffd23e') +
      line('M113 44q3 -5 6 0M122 44q3 -5 6 0M116 52q5 5 9 0', '#8f5429', 3),
  ),
);

// --- the pea, who thinks too much -------------------------------------------------------------------------------------

const PEA = '#8fd44f';
/**
 * Shifting by -120, -84 before the scaling, and back after it, keeps the point 120, 84 in place,
 * so a larger brain swells from there and stays on the head. At 1.45 the upper end of the middle
 * furrow, 60 above that point, moves from y 24 to 84 - 87 = -3.
 */
const brain = (size: number): string =>
  moved(
    120,
    84,
    dot(82, 72, 27, '#ff9fb8') +
      dot(158, 72, 27, '#ff9fb8') +
      dot(106, 50, 29, '#ffaec4') +
      dot(136, 50, 29, '#ffaec4') +
      oval(120, 80, 56, 26, '#ffaec4') +
      line('M120 24V96M92 38Q84 58 98 68Q88 82 70 74M148 38Q156 58 142 68Q152 82 170 74M106 84q6 -10 0 -20M134 84q-6 -10 0 -20', '#e0708f', 5),
    `scale(${size}) translate(-120 -84)`,
  );

/**
 * The brain is a piece of its own, not a part of the body, so that it can throb: its width goes to
 * 1.06 and back for as long as it exists. At rest it spans x 55 to 185 and begins at y 21, which
 * the helmet covers from 14 down and from about 44 to 192. The wild pea has the brain inside its
 * one drawing, at 1.45, where it does not throb. The helmet is what hides the brain; the goggles
 * just lie over the eyes.
 */
const pea = plant(
  'pea',
  bodyOf('pea', { colour: '#5f9a8a', wild: true, limbs: '#3a5f5a', left: 'up', right: 'up' }) +
    brain(1.45) +
    inset(icon('high-voltage', 40), 18, 12) +
    inset(icon('high-voltage', 40), 184, 24) +
    evilEye(90, 138, 20, -1) +
    evilEye(150, 138, 20, 1) +
    maw(120, 166, 80, 36) +
    maw(120, 214, 44, 24, false),
  piece('body', [0, 0, 240, 340], bodyOf('pea', { colour: PEA, shoes: '#5a6a3a' })),
  piece('brain', [40, 10, 160, 100], brain(1), forever(0.8, { scaleX: [1, 1.06, 1] })),
  faces([62, 96, 116, 102], (mood) => faceIn(mood, 'pea')),
  piece(
    'goggles',
    [44, 104, 152, 50],
    line('M46 128H194', '#6b3f28', 12) +
      each([88, 152], (x) => dot(x, 128, 25, '#8b93a7') + dot(x, 128, 19, '#ffb84a') + line(`M${x - 9} ${122}l8 -7`, '#ffffff', 5)),
  ),
  piece(
    'helmet',
    [34, 10, 172, 98],
    shape('M48 90Q44 18 120 14Q196 18 192 90Q120 72 48 90Z', '#6f8a4a') +
      shape('M38 94Q120 64 202 94Q206 104 196 106Q120 80 44 106Q34 104 38 94Z', '#566f38') +
      dot(84, 50, 12, '#566f38') +
      oval(146, 36, 18, 9, '#566f38') +
      oval(158, 66, 13, 8, '#87a35c') +
      shape('M120 32l5 11 12 1-9 8 3 12-11-6-11 6 3-12-9-8 12-1Z', '#e8404a'),
  ),
  piece('weapon', [0, 232, 88, 88], inset(icon('plunger', 80), 0, 234)),
);

// --- the flytrap, who has dressed up ----------------------------------------------------------------------------------

const curls = (x: number, y: number, size: number): string =>
  dot(x, y, size, '#ffd968') +
  line(`M${x - size * 0.5} ${y}q${size * 0.5} ${-size * 0.7} ${size} 0q${-size * 0.3} ${size * 0.6} ${-size * 0.6} ${size * 0.1}`, '#e0a83c', 4);
/**
 * Ends in a curl at the lower right of the sheet, in the place of the right leg. The left one is
 * made by mirroring it over the width of 240, which takes x 160 to 80.
 */
const tentacle = (shapes = ''): string =>
  line('M134 284Q160 300 146 316Q134 330 160 331Q182 330 178 316', '#a05fc8', 15) +
  each(
    [
      [150, 304],
      [143, 324],
      [164, 328],
    ],
    ([x, y]) => dot(x, y, 3.5, '#f0c8ff'),
  ) +
  shapes;

/**
 * The disguised body is given one leg, -1, and the place of the other is filled by 'fakeLeg' or by
 * 'realLeg', which starts hidden. The two occupy the same spot, so one must go when the other
 * comes. The hidden tentacle is the same drawing that the wild plant uses twice. The face is drawn
 * by the shared routine and moved down by 12 in every mood. The fly on the head has its middle at
 * about 121, 33, behind the wig's curl at 120, 26, and comes to light when the wig goes.
 */
const venus = plant(
  'venus',
  tentacle() +
    mirrored(240, tentacle()) +
    line('M120 160Q112 240 120 290', '#7a3f9a', 20) +
    shape('M8 110Q0 4 120 4Q240 4 232 110Q120 60 8 110Z', '#9a4fb8') +
    shape('M10 150Q120 210 230 150Q224 236 120 236Q16 236 10 150Z', '#7a3f9a') +
    shape('M12 108Q120 60 228 108L226 154Q120 210 14 154Z', '#c8304c') +
    shape('M16 106l12 30l14 -40l14 34l16 -44l14 36l17 -40l17 40l17 -40l14 44l16 -36l14 40l14 -34l13 10Q120 52 16 106Z', '#fff8e4') +
    shape('M22 158l10 -24l14 34l14 -28l16 36l14 -26l15 28l15 -28l16 26l14 -36l16 28l14 -34l10 24Q120 212 22 158Z', '#fff8e4') +
    evilEye(84, 42, 20, -1) +
    evilEye(156, 42, 20, 1) +
    drip(48, 170, 60),
  piece('body', [0, 0, 240, 340], bodyOf('venus', { colour: '#6fc05a', shoes: '#e8404a', legs: [-1] }) + inset(icon('fly', 34), 104, 16)),
  hidden(piece('realLeg', [100, 276, 100, 64], tentacle())),
  // Of plastic, and with something that curls at the knee.
  piece(
    'fakeLeg',
    [104, 268, 90, 72],
    line('M124 282L138 292V316', '#f8d0b0', 15) +
      dot(138, 300, 9, '#c9a3a0') +
      line('M133 300h10', '#8b6f6a', 3) +
      shape('M126 334V316H148L170 330V334H156L144 328V334Z', '#e8404a') +
      line('M146 300Q162 304 164 294Q164 286 157 288', '#a05fc8', 7),
  ),
  faces([50, 38, 140, 70], (mood) => moved(0, 12, faceIn(mood, 'venus', { lashes: true }))),
  piece(
    'wig',
    [4, 0, 232, 170],
    each(
      [
        [120, 26, 26],
        [84, 30, 25],
        [156, 30, 25],
        [52, 48, 25],
        [188, 48, 25],
        [30, 80, 24],
        [210, 80, 24],
        [24, 116, 22],
        [216, 116, 22],
        [28, 146, 18],
        [212, 146, 18],
      ],
      ([x, y, r]) => curls(x, y, r),
    ) + inset(icon('ribbon', 44), 158, 0),
  ),
);

/** In the order in which they queue. */
export const cast = [nut, sunflower, squash, mushroom, cactus, pea, venus];
