/*
 * Draws the seven plants, each as a monstrous look followed by the pieces of its disguise. All
 * coordinates are on one sheet of 240 by 340 with the middle at x 120, so a shape can move between
 * the monster and a piece without being recalculated. The pieces are listed from back to front.
 * Their names are the handles by which the table of requests takes things off, so a name has to
 * change in both places. The telltale part is drawn in a piece that stays behind, such as the body
 * or the faces, and comes into view when the piece before it goes.
 */
import { box, dot, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { text } from '../../art/nodes';
import { shaded } from '../../art/palette';
import { forever } from '../../art/things/moving';
import { at } from '../../engine';
import { bodyOf, branch, drip, evilEye, faceIn, faces, hinged, maw, piece, plant, shades, slitEye, worn } from '../toolkit/families/plants/art';
import { hidden } from '../toolkit/scene';

// --- the pepper, who has two faces ------------------------------------------------------------------------------------

const PEPPER = '#e8402f';
/**
 * A face in one fragment, with eyes 31 to either side of x and the mouth 30 below them. The pepper
 * uses it twice, at y 140 for the monster and at y 146 on the back of its disguise.
 */
const snarl = (x: number, y: number): string => evilEye(x - 31, y, 20, -1) + evilEye(x + 31, y, 20, 1) + maw(x, y + 30, 92, 46);
const horns = (colour: string): string => shape('M70 84Q36 60 44 18Q62 52 96 62ZM170 84Q204 60 196 18Q178 52 144 62Z', colour);

/**
 * The second face is part of the hidden back piece, so turning round is what gives the pepper
 * away, while the sunglasses and the hat only uncover the ordinary face and head. The tail is
 * listed before the body and hangs behind it. Its swing starts and ends at -5 degrees, so the loop
 * closes without a jump.
 */
const pepper = plant(
  'pepper',
  horns('#3a2048') +
    bodyOf('pepper', { colour: '#a02848', wild: true, limbs: '#5a1f3a', left: 'up', right: 'up' }) +
    snarl(120, 140) +
    drip(86, 206, 22) +
    inset(icon('fire', 54), 92, -6),
  piece(
    'tail',
    [156, 218, 84, 84],
    line('M160 276Q200 300 206 258Q208 240 218 236', '#8f1f30', 9) + shape('M206 244L224 222L236 246Q222 238 206 244Z', '#8f1f30'),
    forever(1.1, { angle: [-5, 7, -5] }),
  ),
  piece('body', [0, 0, 240, 340], bodyOf('pepper', { colour: PEPPER, shoes: '#ffffff', left: 'hip' })),
  faces([60, 118, 120, 106], (mood) => faceIn(mood, 'pepper')),
  piece('sunglasses', [44, 118, 152, 64], shades(120, 152, 62)),
  piece('hat', [36, 0, 168, 92], worn('cap', '#3f7fd0', 120, 72, 0.34)),
  hidden(piece('back', [0, 0, 240, 340], bodyOf('pepper', { colour: shaded(PEPPER, 0.12), shoes: '#ffffff' }) + snarl(120, 146))),
);

// --- the garlic, who has an eye for everything ------------------------------------------------------------------------

const GARLIC = '#fbf6f0';
/**
 * The stem leaves the crown at (120, 70) and bends through a point halfway to the eye and 30 below
 * it. For stalk(40, 60, 18) the bend is steered by (80, 90) and the stem ends at (40, 60). The eye
 * is painted last and hides that end.
 */
const stalk = (x: number, y: number, size: number): string =>
  line(`M120 70Q${(x + 120) / 2} ${y + 30} ${x} ${y}`, '#b8d88a', 9) + slitEye(x, y, size, '#b8f05a');
/**
 * These three belong to the disguised body and lie behind the wig, so they come to light once the
 * hair piece is gone. The monster has four other stalks, spread wider.
 */
const stalks = stalk(76, 34, 15) + stalk(166, 38, 16) + stalk(120, 20, 17);

/**
 * The stalks are painted before the body and rise from behind it; the middle one is painted once
 * more afterwards, in front. The wig carries a slit eye of its own at (166, 40), almost on top of
 * the stalk's eye at (166, 38), so an eye seems to look through the hair while the wig is still
 * on. The back holds just a note stuck on with tape, which is why turning round proves nothing
 * against the garlic.
 */
const garlic = plant(
  'garlic',
  stalk(40, 60, 18) +
    stalk(200, 60, 18) +
    stalk(80, 24, 20) +
    stalk(160, 24, 20) +
    bodyOf('garlic', { colour: '#c9b0d8', wild: true, limbs: '#7a5a9a', left: 'up', right: 'up' }) +
    evilEye(120, 174, 26, 0, '#ff9f7a') +
    maw(120, 212, 124, 58) +
    drip(80, 240, 30),
  piece('body', [0, 0, 240, 340], stalks + bodyOf('garlic', { colour: GARLIC, shoes: '#7a5a9a', left: 'hip', right: 'hip' }) + stalk(120, 20, 17)),
  faces([60, 156, 120, 108], (mood) => faceIn(mood, 'garlic')),
  piece(
    'falseTeeth',
    [80, 218, 80, 44],
    shape('M86 226Q120 216 154 226Q162 256 120 258Q78 256 86 226Z', '#ff8f9f') +
      shape('M92 230Q120 222 148 230Q152 250 120 251Q88 250 92 230Z', '#ffffff') +
      line('M91 240H149M106 229V250M120 227V251M134 229V250', '#d8c9c0', 3),
  ),
  piece(
    'hair',
    [34, 0, 176, 152],
    shape('M48 148Q30 70 78 34Q110 -2 164 14Q214 34 196 148Q186 128 182 104Q150 122 120 96Q92 118 62 106Q54 126 48 148Z', '#5c3526') +
      line('M72 92Q66 58 98 36M104 82Q102 48 132 26M150 92Q170 66 160 36', '#8a5a3c', 6) +
      slitEye(166, 40, 13, '#b8f05a'),
  ),
  hidden(
    piece(
      'back',
      [0, 0, 240, 340],
      `${bodyOf('garlic', { colour: shaded(GARLIC, 0.06), shoes: '#7a5a9a' })}<g transform="rotate(6 120 200)">${box(74, 164, 92, 70, 4, '#ffe56b')}${box(100, 156, 40, 16, 2, '#d8ecf5', 'opacity=".9"')}</g>`,
      text('note', '踢我', 36, at(0, -29, { angle: -6 })),
    ),
  ),
);

// --- the sunflower, who always smiles ---------------------------------------------------------------------------------

const pit = dot(120, 112, 66, '#2b1020') + dot(120, 112, 46, '#8a1f3a') + dot(120, 112, 24, '#2b1020');
/**
 * A closed ring of teeth around (120, 112), with bases on radius `from` and tips on radius `to`.
 * Neighbours share a base corner, so there are no gaps, and a `to` smaller than `from` makes the
 * teeth point inwards. With ring(18, 66, 46) a tooth takes up 20 degrees.
 */
const ring = (count: number, from: number, to: number): string =>
  shape(
    each(count, (i) => {
      // Turns an angle in radians and a radius into an "x y" pair for the path. Since y grows
      // downwards in SVG, larger angles go clockwise.
      const point = (turn: number, r: number) => `${120 + r * Math.cos(turn)} ${112 + r * Math.sin(turn)}`;
      const turn = (i / count) * 2 * Math.PI;
      // The tip sits half a step further than the first corner. For the first of 18 teeth the base
      // runs from (186, 112) to about (182, 134.6), and the tip is at about (165.3, 120).
      return `M${point(turn, from)}L${point(turn + (2 * Math.PI) / count, from)}L${point(turn + Math.PI / count, to)}Z`;
    }),
    '#fff8e4',
  );
/**
 * The radii fit the discs of the pit: the outer teeth reach from its rim at 66 to the red disc at
 * 46, the inner ones from 45 to 25, just short of the dark centre at 24.
 */
const gullet = pit + ring(18, 66, 46) + ring(11, 45, 25);

/**
 * The faces ignore the mood and show the same gullet, because the smile is a mask, the separate
 * face piece. The mask has radius 60 around y 114 and the pit radius 66 around y 112, so a narrow
 * rim of the pit shows round it as a hint. The drool repeats its first keyframe, which lets the
 * drop hang for a moment before it slides down 16 and fades from 255 to 0.
 */
const sunflower = plant(
  'sunflower',
  bodyOf('sunflower', { colour: '#6f4fb8', wild: true, limbs: '#4a6f3a' }) +
    gullet +
    slitEye(44, 44, 14) +
    slitEye(196, 44, 14) +
    slitEye(24, 112, 12) +
    slitEye(216, 112, 12) +
    drip(104, 172, 34) +
    drip(138, 168, 50),
  piece(
    'cape',
    [20, 176, 200, 156],
    shape('M84 186H156L212 326Q120 344 28 326Z', '#c8303c') + line('M70 236L52 320M120 232V332M170 236L188 320', '#9a2030', 6),
  ),
  piece(
    'body',
    [0, 0, 240, 340],
    bodyOf('sunflower', { colour: '#ffc832', shoes: '#c8303c' }) +
      shape('M82 188Q120 208 158 188L150 204Q120 218 90 204Z', '#e8404a') +
      dot(120, 206, 8, '#ffd23e'),
  ),
  faces([50, 42, 140, 140], () => gullet),
  piece(
    'face',
    [40, 48, 160, 130],
    line('M62 96L42 84M178 96L198 84', '#ffffff', 4) +
      dot(120, 114, 60, '#ffd9a0') +
      dot(120, 114, 60, 'none', 'stroke="#e0a860" stroke-width="5"') +
      line('M84 106q12 -18 24 0M132 106q12 -18 24 0', '#3a1c18', 7) +
      shape('M88 124Q120 136 152 124Q148 160 120 160Q92 160 88 124Z', '#8a1f2b') +
      shape('M92 127Q120 138 148 127L146 136Q120 146 94 136Z', '#ffffff') +
      dot(78, 126, 9, '#ff8f9f') +
      dot(162, 126, 9, '#ff8f9f'),
  ),
  piece('drool', [96, 158, 30, 60], drip(110, 164, 20), forever(1.3, { y: [0, 0, -16], opacity: [255, 255, 0] })),
  piece('crown', [66, 0, 108, 62], worn('crown', '#ffc83d', 120, 62, 0.32)),
);

// --- the mushroom, who is an angel ------------------------------------------------------------------------------------

const devil = shape('M58 66Q20 44 34 -2Q50 34 92 40ZM182 66Q220 44 206 -2Q190 34 148 40Z', '#e8303c');
/**
 * The path counts x from the middle line, which the shift puts at 120, so a side of -1 mirrors it
 * there. A point at 118 lands on 238 for the right wing and on 2 for the left one.
 */
const feather = (side: -1 | 1): string =>
  moved(
    120,
    0,
    shape('M50 238Q60 176 118 158Q122 184 108 194Q120 204 104 216Q112 228 92 234Q94 250 50 254Z', '#ffffff') +
      line('M66 232Q78 204 100 190M70 242Q84 226 98 218', '#c9dbe8', 4),
    `scale(${side} 1)`,
  );
/**
 * Mirrored about the middle line in the same way as the feathers. The monster paints both wings
 * before its body, so they spread out behind it.
 */
const bat = (side: -1 | 1): string =>
  moved(120, 0, shape('M44 244Q58 168 118 150L114 190L100 182L98 216L82 206L76 244Z', '#3a1f48'), `scale(${side} 1)`);

/**
 * The red horns are part of the body as well as of the monster, so they remain when the halo is
 * lifted off, and that is the telling request. Until then the cloud puffs cover their roots, while
 * the tips stick out above. The puffs take their heights from a second list by index, so the list
 * of x values and the list of heights must stay equally long, eight entries at present.
 */
const mushroom = plant(
  'mushroom',
  bat(-1) +
    bat(1) +
    bodyOf('mushroom', { colour: '#3a1f48', wild: true, limbs: '#8f1f30' }) +
    devil +
    dot(70, 108, 14, '#e8303c') +
    dot(124, 78, 18, '#e8303c') +
    dot(178, 112, 13, '#e8303c') +
    evilEye(98, 214, 17, -1) +
    evilEye(142, 214, 17, 1) +
    maw(120, 242, 76, 42) +
    inset(icon('trident-emblem', 64), 176, 226),
  piece('wing', [0, 150, 240, 112], feather(-1) + feather(1)),
  piece(
    'body',
    [0, 0, 240, 340],
    bodyOf('mushroom', { colour: '#8fc8f0', shoes: '#ffd97a' }) +
      each(
        [
          [64, 100, 15],
          [180, 96, 14],
          [124, 118, 17],
          [30, 134, 9],
          [208, 136, 9],
        ],
        ([x, y, r]) => dot(x, y, r, '#ffffff'),
      ) +
      devil,
  ),
  faces([66, 176, 108, 100], (mood) => faceIn(mood, 'mushroom')),
  piece(
    'halo',
    [14, 0, 212, 82],
    `<ellipse cx="120" cy="14" rx="52" ry="10" fill="none" stroke="#ffd23e" stroke-width="8"/>${line('M120 24V46', '#c9b8a0', 4)}${each([34, 58, 84, 112, 140, 166, 190, 208], (x, i) => dot(x, [60, 46, 40, 38, 38, 42, 48, 62][i] as number, 17, '#ffffff'))}${dot(66, 62, 15, '#ffffff')}${dot(176, 62, 15, '#ffffff')}`,
  ),
  piece('weapon', [0, 226, 84, 84], inset(icon('bow-and-arrow', 74), 0, 230)),
);

// --- the pea, who keeps his mouth shut --------------------------------------------------------------------------------

const PEA = '#8fd44f';

/**
 * A green oval and a toothed maw are added after the ordinary face, so in any mood they cover its
 * mouth. The mouth piece is a white card with a painted smile, taped on from x 64 to 176, and it
 * hides the maw, which is 96 wide. Switching that piece off is enough to expose the pea, since the
 * maw is there all the time.
 */
const pea = plant(
  'pea',
  bodyOf('pea', { colour: '#4f9a9a', wild: true, limbs: '#2f5f6a', left: 'up', right: 'up' }) +
    evilEye(88, 108, 21, -1) +
    evilEye(152, 108, 21, 1) +
    maw(120, 134, 118, 58) +
    slitEye(120, 212, 11) +
    maw(120, 226, 56, 26, false) +
    maw(120, 268, 38, 20, false) +
    drip(72, 164, 36),
  piece('body', [0, 0, 240, 340], bodyOf('pea', { colour: PEA, shoes: '#3a4668' })),
  faces([50, 94, 140, 116], (mood) => faceIn(mood, 'pea') + oval(120, 176, 34, 20, '#9ad962') + maw(120, 160, 96, 46)),
  piece(
    'mouth',
    [58, 150, 124, 62],
    `<g transform="rotate(-3 120 180)">${box(64, 156, 112, 50, 8, '#ffffff')}${line('M88 174Q120 204 152 174', '#e8485e', 9)}${box(54, 150, 30, 13, 2, '#ffe56b', 'transform="rotate(-32 69 156)"')}${box(156, 150, 30, 13, 2, '#ffe56b', 'transform="rotate(32 171 156)"')}</g>`,
  ),
  piece(
    'hair',
    [62, 0, 116, 76],
    shape('M68 74Q66 42 84 46Q80 10 102 28Q112 -6 128 22Q150 2 150 34Q176 30 172 74Q120 48 68 74Z', '#ff5f91') +
      line('M92 62Q90 46 98 40M118 56Q116 38 124 30M146 62Q148 48 144 42', '#ffb0cc', 5),
  ),
  piece(
    'wheel',
    [70, 304, 104, 36],
    each(
      [103, 141],
      (x) =>
        box(x - 21, 312, 44, 12, 5, '#ffd23e') + each([x - 13, x + 1, x + 15], (cx) => dot(cx, 329, 7, '#e8404a') + dot(cx, 329, 2.5, '#ffffff')),
    ),
  ),
);

// --- the cactus, who does not stand on two legs -----------------------------------------------------------------------

const CACTUS = '#6fbf6a';
/** Six legs, which fold up to fit into a pot. */
const spider = (spread: number): string =>
  line(
    each([-1, 1], (side) =>
      each([48, 76, 106], (out, i) => `M120 ${270 + i * 4}L${120 + side * out * spread} ${262 + i * 6}L${120 + side * (out + 6) * spread} 332`),
    ),
    '#2b2030',
    9,
  );

/**
 * Both looks pass an empty list of legs to the body and get the spider's legs instead. At full
 * spread the outer feet stand at 120 ± 112, that is 8 and 232; at 0.5 they stand at 64 and 176,
 * exactly the width of the pot's base. The two bent feet over the rim are part of the pot piece
 * and leave with it. The right arm is a piece of its own inside the hinge `rightHand` at (186,
 * 214), so it can be raised by that name while the left arm stays painted on the body.
 */
const cactus = plant(
  'cactus',
  spider(1) +
    branch(-1, '#5a4f7a') +
    branch(1, '#5a4f7a') +
    bodyOf('cactus', { colour: '#5a4f7a', legs: [] }) +
    evilEye(94, 150, 18, -1, '#ff5f5a') +
    evilEye(146, 150, 18, 1, '#ff5f5a') +
    each(
      [
        [76, 116, 9],
        [104, 106, 8],
        [136, 106, 8],
        [164, 116, 9],
      ],
      ([x, y, r]) => slitEye(x, y, r, '#ff5f5a'),
    ) +
    maw(120, 184, 74, 38) +
    drip(98, 206, 28),
  piece('body', [0, 0, 240, 340], branch(-1, CACTUS) + spider(0.5) + bodyOf('cactus', { colour: CACTUS, legs: [] })),
  hinged('rightHand', 186, 214, piece('arm', [180, 126, 60, 110], branch(1, CACTUS))),
  faces([60, 126, 120, 106], (mood) => faceIn(mood, 'cactus')),
  piece(
    'hair',
    [34, 18, 172, 100],
    shape('M46 100Q36 24 120 24Q204 24 194 100Q120 78 46 100Z', '#ff9fc0') +
      each(
        [
          [76, 66],
          [108, 48],
          [146, 52],
          [172, 78],
          [124, 76],
        ],
        ([x, y]) => dot(x, y, 7, '#ffffff'),
      ) +
      line('M44 102q9 -12 18 -4q8 -12 18 -5q9 -10 18 -4q9 -9 18 -2q10 -8 19 1q10 -7 18 3q10 -5 18 4q10 -2 17 8', '#ff7fa8', 10),
  ),
  piece(
    'pot',
    [26, 232, 188, 108],
    shape('M46 262H194L176 336H64Z', '#c9703f') +
      shape('M194 262L176 336H150L164 262Z', shaded('#c9703f', 0.16)) +
      box(34, 238, 172, 30, 8, '#dd8450') +
      line('M186 244l16 -10l8 14M52 246l-14 -10l-8 16', '#2b2030', 7),
  ),
);

// --- the pumpkin, who is not alone under his cloak --------------------------------------------------------------------

const PUMPKIN = '#ff9a3c';
/**
 * Drawn around its own origin and then shifted, so x and y are the middle of the little pumpkin,
 * which reaches about 34 to either side. The darker lobes come first and the bright one overlaps
 * them.
 */
const little = (x: number, y: number, colour: string): string =>
  moved(
    x,
    y,
    oval(-16, 0, 18, 27, shaded(colour, 0.14)) +
      oval(16, 0, 18, 27, shaded(colour, 0.14)) +
      oval(0, 0, 19, 30, colour) +
      line('M0 -28q0 -8 7 -12', '#5a8a3a', 6) +
      evilEye(-11, -6, 9, -1) +
      evilEye(11, -6, 9, 1) +
      maw(0, 7, 36, 17, false),
  );

/**
 * In disguise the three little ones sit at (42, 236), (198, 236) and (120, 276), where the cloak
 * hangs over them; the monster carries them on its shoulders and head instead. They belong to the
 * body, so taking the cloak away reveals them. The slit eye at (194, 272) is painted on the cloak
 * itself, like something peeping through a hole, and goes when the cloak goes. The face is moved
 * up by 14, which keeps it higher above the cloak's collar.
 */
const squash = plant(
  'squash',
  bodyOf('squash', { colour: '#6a7f3a', wild: true, limbs: '#4a5f2a', left: 'up', right: 'up' }) +
    line('M120 116Q120 92 138 82', '#4a5f2a', 15) +
    evilEye(88, 184, 22, -1) +
    evilEye(152, 184, 22, 1) +
    maw(120, 214, 120, 52) +
    little(42, 92, '#8a4f9a') +
    little(198, 92, '#8a4f9a') +
    little(120, 62, '#8a4f9a'),
  piece(
    'body',
    [0, 0, 240, 340],
    bodyOf('squash', { colour: PUMPKIN, shoes: '#7a4fb0' }) +
      line('M120 110Q118 92 134 84', '#5a8a3a', 14) +
      little(42, 236, '#8a4f9a') +
      little(198, 236, '#8a4f9a') +
      little(120, 276, '#8a4f9a'),
  ),
  faces([62, 150, 116, 106], (mood) => moved(0, -14, faceIn(mood, 'squash'))),
  piece(
    'cloak',
    [2, 150, 236, 182],
    shape('M34 152Q2 240 8 318Q120 344 232 318Q238 240 206 152Q204 226 162 240Q120 254 78 240Q36 226 34 152Z', '#5f3f8f') +
      line('M46 246Q32 284 34 320M84 258Q78 290 80 328M156 258Q162 290 160 328M194 246Q208 284 206 320', '#4a2f72', 6) +
      dot(120, 250, 11, '#ffd23e') +
      dot(194, 272, 15, '#2b1020') +
      slitEye(194, 272, 11),
  ),
  piece(
    'headscarf',
    [34, 92, 172, 62],
    shape('M42 148Q44 96 120 94Q196 96 198 148Q120 116 42 148Z', '#3fa89a') +
      each(
        [
          [74, 124],
          [104, 110],
          [138, 110],
          [168, 124],
        ],
        ([x, y]) => dot(x, y, 6, '#ffffff'),
      ),
  ),
  piece('crown', [62, 34, 116, 76], worn('crown', '#ffc83d', 120, 112, 0.34)),
);

/** In the order in which they queue. */
export const cast = [pepper, garlic, sunflower, mushroom, pea, cactus, squash];
