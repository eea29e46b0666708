/*
 * Turns shapes and paths into the pictures of one level: him in four seasons, her in two outfits,
 * the tools, the props and the valley. People start from a shared `person` and are varied with
 * `with`, then taken apart into body, head, mouth and arms, so that the scene can exchange one
 * part and leave the rest. Tools and props mostly have a small canvas of their own. Within a
 * picture, strings are joined in painting order, so what comes later covers what came before. Most
 * pictures sit behind functions and are drawn when called; only people, colours and sizes are
 * shared constants.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Person, person } from '../../art/people';
import { armOf } from '../../art/people/body';
import { GROUND, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

/**
 * Only the width of the sky and water boxes and the lower edge of the meadow follow these. The
 * curves of the valley have their x values written out, so another place size means redrawing
 * them.
 */
const { width, height } = PLACE;
/**
 * The body and the loose arms must share this tone, or the arms would stand out where they join
 * him.
 */
const SKIN = '#f0bf96';
/**
 * Used for all three of his arms; what he wears on one comes as a picture of its own,
 * `oversleeve`.
 */
const bare = { length: 0, colour: '' };

// --- him, as the years go by -------------------------------------------------------------------------------------------------

const fresh = person({ hair: 'sideCombed', skin: SKIN, belly: true, clothes: 'vest', colour: '#ffffff', second: '#4f8fb8' });
/**
 * Spring is still drawn from `fresh` after this has been derived, so `with` has to leave the
 * person it is called on unchanged. The two colours repeat those of `fresh`; clothes, belly, beard
 * and hair are what differs.
 */
const trained = fresh.with({ belly: false, clothes: 'rags', colour: '#ffffff', second: '#4f8fb8', beard: 'fullBeard', hair: 'spiky' });

/**
 * One stage of him. It has both `rest` and `work`, so it also fits where the level wants a `Look`.
 */
interface Year {
  /**
   * The position in `years` counts, not this text: `falling` and `treeColours` go by the same
   * order, with spring at 0. The level moves on after every third tool, so with four seasons the
   * ninth reaches index 3, and the cap keeps the tenth there.
   */
  readonly season: string;
  readonly body: Picture;
  readonly rest: Picture;
  readonly work: Picture;
  readonly mouth: Picture;
}

/**
 * The head is drawn once for each mood, while body and mouth serve both. That way a change of pace
 * needs no more than another face.
 */
const year = (season: string, who: Person, rest: Mood, work: Mood): Year => ({
  season,
  body: who.body(),
  rest: who.head(rest),
  work: who.head(work),
  mouth: who.mouth(),
});

/** He begins with a belly, loses it, and in the end has a beard and rags. */
export const years = (): readonly Year[] => [
  year('春', fresh, 'calm', 'hurt'),
  year('夏', fresh.with({ belly: false, beard: 'chin', extras: ['redCheeks'] }), 'sad', 'angry'),
  year('秋', trained, 'smug', 'furious'),
  year('冬', trained.with({ beard: 'longBeard', hair: 'shock', hairColour: '#b9bcc8', extras: ['darkRings', 'wrinkles'] }), 'dizzy', 'hurt'),
];

/**
 * Same side, -1, as `liftedArm`: these are two poses of one arm, so only one of them should show
 * at a time.
 */
export const rightArm = (): Picture => layered(armOf('down', -1, SKIN, bare, false));
/**
 * Kept apart from the body because the level swings this arm on its own, in time with the rod.
 */
export const leftArm = (): Picture => layered(armOf('front', 1, SKIN, bare, false));
export const liftedArm = (): Picture => layered(armOf('wave', -1, SKIN, bare, false));
export const shoulder = (): Picture => layered(dot(94, 230, 12, SKIN));

/** The cover of an accountant's sleeve, over no sleeve. */
export const oversleeve = (): Picture => {
  // Paints just a stretch of the arm's curve. `pathLength` makes the dash numbers hundredths of
  // the path: nothing, a gap of `from`, a dash of `length`, then a gap of 200, too long for a
  // second dash. So 14 and 74 colour the part from 14 to 88. Butt caps keep the ends straight and
  // the empty first dash invisible.
  const part = (colour: string, strokeWidth: number, from: number, length: number) =>
    line('M168 228Q196 284 147 272', colour, strokeWidth, `pathLength="100" stroke-dasharray="0 ${from} ${length} 200" style="stroke-linecap:butt"`);
  // The yellow bands follow the blue and are 2 wider, so they stand out by 1 on either side. The
  // lower one runs from 82 to 89 and thus covers the blue end at 88.
  return layered(
    part('#3f6fb8', 32, 14, 74) +
      part('#f5c84a', 34, 14, 7) +
      part('#f5c84a', 34, 82, 7) +
      each(
        [
          [170, 246],
          [182, 254],
          [172, 262],
          [182, 272],
          [168, 276],
          [166, 266],
        ],
        ([x, y]) => dot(x, y, 2.8, '#ffffff'),
      ),
  );
};

// --- her -------------------------------------------------------------------------------------------------------------------

const her = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'ponytail',
  hairColour: '#5a3424',
  clothes: 'worker',
  colour: '#4f7f8f',
  second: '#ffd98a',
});
const dressy = her.with({ clothes: 'sundress', colour: '#f0415f', second: '#ffe08a' });
/**
 * Only `arms` is called on her in this outfit, so one set of arms goes with both the plain and the
 * dressed body.
 */
const armsOnly = her.with({ clothes: 'swimsuit' });

/**
 * Heads and mouth come from `her` for both outfits, so putting on the dress changes the body alone
 * and any face still fits.
 */
export const girl = {
  plain: () => her.body(),
  dressed: () => dressy.body(),
  calm: () => her.head('bored'),
  shy: () => her.head('shy'),
  happy: () => her.head('happy'),
  mouth: () => her.mouth(),
  folded: () => armsOnly.arms('crossedArms'),
  waving: () => armsOnly.arms({ left: 'wave', right: 'hip' }),
};

/** Much too full for a walk to the stream. */
export const bag = (): Picture =>
  layered(
    line('M156 212Q120 250 100 286', '#8a4f2c', 5) +
      shape('M74 290Q72 274 84 272H116Q128 274 126 290L128 316Q126 326 116 326H84Q74 326 72 316Z', '#c9783c') +
      shape('M74 288Q72 272 84 270H116Q128 272 126 288Q112 306 100 306Q88 306 74 288Z', '#e0944f') +
      dot(100, 303, 5, '#ffd23e'),
  );

// --- tools -----------------------------------------------------------------------------------------------------------------

/** The iron as it is, half of it, and what was promised. */
export const rods = (): readonly Picture[] => {
  // The iron is centred on y 50, so a thinner one stays on the same axis. With `thick` 74 it
  // reaches from 13 to 87; the lit face covers the upper 72 percent, about 53, and leaves the
  // darker shade as a lower edge. `more` is painted on top.
  const bar = (thick: number, colour: string, more = '') =>
    drawing(
      460,
      100,
      box(66, 50 - thick / 2, 390, thick, thick / 3, shaded(colour, 0.35)) +
        box(66, 50 - thick / 2, 390, thick * 0.72, thick / 3, colour) +
        box(84, 50 - thick * 0.36, 354, thick * 0.14, thick * 0.07, lighter(colour, 0.4)) +
        more,
    );
  // The level picks by what is left: 0 above 1000, 1 down to just above nothing, 2 at the end. It
  // also scales the height, and the thicknesses are matched to that: shortly before the change 74
  // is scaled by about 0.5 to 37, and at 1000 left 34 is scaled by 1.1 to 37.4, so there is no
  // visible jump. All three share one canvas size, so exchanging them doesn't shift the rod.
  return [
    bar(
      74,
      '#5f6678',
      each([70, 424], (x) => box(x, 8, 28, 84, 8, '#3f4454') + box(x + 5, 12, 6, 70, 3, '#7d8498')) +
        line('M124 66l14 8M170 40l10 12M330 62l16 -6M300 34l8 10', '#4a5060', 6) +
        dot(236, 52, 5, '#a8683c') +
        dot(380, 66, 7, '#a8683c') +
        dot(146, 70, 6, '#a8683c'),
    ),
    bar(34, '#8b93a7', line('M110 58l10 5M210 44l10 8M330 56l14 -4', '#6b7390', 4)),
    drawing(
      460,
      100,
      line('M112 50L170 50H392', '#5f6678', 15) +
        shape('M96 50L176 44.500H392Q400 50 392 55.500H176Z', '#eef4ff') +
        oval(380, 50, 12, 2.6, '#5f6678') +
        shape('M92 22L99 43L120 50L99 57L92 78L85 57L64 50L85 43Z', '#ffd23e') +
        shape('M92 32L96.500 45.500L110 50L96.500 54.500L92 68L87.500 54.500L74 50L87.500 45.500Z', '#fffbe0'),
    ),
  ];
};

/**
 * The first shape is the whole block; the second lays the lighter top over it, and what stays
 * uncovered is the front.
 */
export const whetstone = (): Picture =>
  drawing(
    250,
    110,
    shape('M10 50L40 16H214L242 48L236 100H16Z', '#8f9a9a') +
      shape('M10 50L40 16H214L242 48Z', '#b9c4c2') +
      line('M60 34H180M90 44H210', '#d8e2e0', 5) +
      line('M40 70l30 12M150 66l34 10M200 84l20 -6', '#7a8686', 5) +
      oval(96, 34, 52, 9, '#cfeaf0') +
      line('M28 58Q30 80 26 92M44 56V74', '#cfeaf0', 6),
  );

/**
 * The blue pennant with its stripe comes first, because the red one hangs down to 54 and overlaps
 * it from 48 on.
 */
export const cheerFlag = (): Picture =>
  drawing(
    100,
    100,
    line('M20 94L26 8', '#a5703c', 7) +
      shape('M23 48L74 62L21 78Z', '#3f9fe0') +
      line('M30 57L50 62L28 69', '#ffffff', 4) +
      shape('M26 10L98 32L23 54Z', '#f0483f') +
      line('M34 21L74 32L32 44', '#ffe05c', 6) +
      dot(26, 8, 6, '#ffd23e'),
  );

/** Hollow, gathered at both ends, and with dots like the one that he wears. */
export const sleeveCovers = (): Picture => {
  // Drawn around its own origin, so that it turns and shrinks about its middle when placed. The
  // dark oval inside the yellow one makes the opening and has to come last. Blue and yellow are
  // those of `oversleeve`; change them in both.
  const cover =
    shape('M-17 -34Q-27 0 -13 34H13Q27 0 17 -34Z', '#3f6fb8') +
    line('M-9 -24Q-13 -12 -12 0M8 26Q13 16 14 6', '#2f568f', 3) +
    each(
      [
        [-4, -16],
        [9, -8],
        [-8, 6],
        [5, 12],
        [-3, 24],
      ],
      ([x, y]) => dot(x, y, 3.4, '#ffffff'),
    ) +
    box(-15, 29, 30, 11, 5, '#f5c84a') +
    line('M-8 31V38M0 31V38M8 31V38', '#c99a2a', 2.5) +
    oval(0, -36, 21, 9, '#f5c84a') +
    oval(0, -37, 14, 5, '#24406e');
  const lying = (x: number, y: number) => moved(x, y, cover, 'rotate(38) scale(.92)');
  return drawing(100, 100, lying(36, 40) + lying(68, 62));
};

/**
 * Red and yellow repeat the colours of `dressy`, so that the tool looks like what she then wears.
 * The straps start below the neckline and are painted first, which hides their ends.
 */
export const dress = (): Picture =>
  drawing(
    100,
    100,
    line('M38 26L36 6M62 26L64 6', '#f0415f', 6) +
      shape('M30 24Q40 14 50 24Q60 14 70 24L68 48Q86 70 92 92Q50 106 8 92Q14 70 32 48Z', '#f0415f') +
      line('M32 48Q50 54 68 48', '#ffe08a', 6) +
      each(
        [
          [34, 70],
          [52, 66],
          [68, 74],
          [24, 88],
          [46, 86],
          [76, 88],
        ],
        ([x, y]) => dot(x, y, 4.5, '#ffe08a'),
      ),
  );

/** Chicken soup, three days in its pot. */
export const medicine = (): Picture =>
  drawing(
    100,
    110,
    shape('M28 30H72Q94 46 92 74Q90 106 64 106H36Q10 106 8 74Q6 46 28 30Z', '#7a4426') +
      line('M20 62Q22 46 34 38', '#b87a4c', 6) +
      shape('M24 6Q50 -4 76 6L80 30Q50 40 20 30Z', '#e0302c') +
      line('M24 28Q50 38 76 28', '#ffd23e', 5) +
      `<g transform="rotate(45 50 72)">${box(31, 53, 38, 38, 4, '#ffe9b0')}</g>` +
      inset(icon('flexed-biceps', 34), 33, 54),
  );

// --- the valley, as if with a wet brush ---------------------------------------------------------------------------------------

const mist = (x: number, y: number, rx: number): string =>
  oval(x, y, rx, 20, '#fbf7ea', 'opacity=".75"') + oval(x + rx * 0.5, y + 14, rx * 0.7, 15, '#fbf7ea', 'opacity=".75"');

/**
 * Painted from far to near: sky, sun, two rows of hills, waterfall, mist, bank, water, meadow,
 * grass, bamboo. The mist must follow the hills to veil them, and the meadow must follow the water
 * to cover its lower edge. The darker rim of the meadow repeats the meadow's upper curve, so the
 * two have to be changed together.
 */
export const valley = (): Picture =>
  scenery(
    box(0, 0, width, GROUND + 20, 0, '#f4ecd4') +
      dot(214, 590, 50, '#ee8468') +
      shape(
        `M-20 ${GROUND}L-20 760Q60 700 110 640Q150 590 186 648Q240 700 300 720Q360 560 424 500Q452 476 480 520Q530 640 620 680Q680 640 740 700V${GROUND}Z`,
        '#c3d8d2',
      ) +
      shape(
        `M-20 ${GROUND}V830Q80 760 170 800Q260 830 320 740Q360 690 392 730V${GROUND}ZM470 ${GROUND}V700Q520 640 566 700Q640 790 740 770V${GROUND}Z`,
        '#8fb9b0',
      ) +
      line('M150 806Q170 830 160 870M330 750Q340 800 320 850M560 716Q580 770 560 830M640 790Q660 820 650 870', '#7aa79e', 7) +
      // A waterfall that has time.
      shape('M390 700Q430 684 472 700L486 950H376Z', '#e8f6f6') +
      line('M404 712L396 940M430 704V940M456 712L466 940', '#bfe0e6', 6) +
      mist(90, 800, 120) +
      mist(590, 846, 130) +
      mist(300, 890, 100) +
      shape(`M0 ${GROUND - 30}Q160 ${GROUND - 56} 370 ${GROUND - 16}H492Q620 ${GROUND - 50} 720 ${GROUND - 24}V${GROUND + 40}H0Z`, '#6f9f86') +
      box(0, GROUND - 4, width, 100, 0, '#9fd0d8') +
      line(
        `M20 ${GROUND + 20}h90M170 ${GROUND + 44}h70M300 ${GROUND + 14}h50M520 ${GROUND + 30}h100M640 ${GROUND + 56}h60M410 ${GROUND + 56}h70`,
        '#dff2f4',
        6,
      ) +
      oval(432, GROUND + 6, 84, 14, '#f2fbfb') +
      shape(`M0 ${GROUND + 78}Q120 ${GROUND + 50} 260 ${GROUND + 72}T560 ${GROUND + 70}T720 ${GROUND + 62}V${height}H0Z`, '#b7cf98') +
      shape(
        `M0 ${GROUND + 78}Q120 ${GROUND + 50} 260 ${GROUND + 72}T560 ${GROUND + 70}T720 ${GROUND + 62}V${GROUND + 78}Q640 ${GROUND + 84} 560 ${GROUND + 86}T260 ${GROUND + 90}T0 ${GROUND + 96}Z`,
        '#94b27a',
      ) +
      each(scattered(32, 9), (chance, i) => line(`M${i * 23} ${GROUND + 130 + chance * 460}l-6 -13m6 13v-17m0 17l7 -12`, '#94b27a', 4)) +
      // Bamboo, in one stroke for each joint.
      each([16, 58, 92], (x, i) => {
        // The three stalks begin at 480, 554 and 628. Joints are 84 apart but 79 long, and the 5
        // between them mark the knots. Each stalk is 2 narrower than the one before, yet stays
        // centred on `x`, as its left edge moves in by 1. Joints that would begin at `GROUND + 60`
        // or lower are left out.
        const top = 480 + i * 74;
        return (
          each(7, (k) => (top + k * 84 < GROUND + 60 ? box(x - 8 + i, top + k * 84, 16 - i * 2, 79, 6, i % 2 ? '#5f9a6a' : '#4f8a5f') : '')) +
          each(3, (k) =>
            shape(
              `M${x} ${top + k * 84}Q${x + 46} ${top - 6 + k * 84} ${x + 70} ${top + 34 + k * 84}Q${x + 34} ${top + 26 + k * 84} ${x} ${top + k * 84}ZM${x} ${top + 6 + k * 84}Q${x + 20} ${top + 34 + k * 84} ${x + 20} ${top + 66 + k * 84}Q${x - 2} ${top + 44 + k * 84} ${x} ${top + 6 + k * 84}Z`,
              '#6fae78',
            ),
          )
        );
      }),
  );

/** A red seal, in which the seasons change. */
export const seal = (): Picture =>
  drawing(70, 70, box(0, 0, 70, 70, 10, '#d0402f') + box(6, 6, 58, 58, 6, 'none', 'stroke="#fbe9d4" stroke-width="3.5"'));

/** What falls from the tree. */
export const falling = (season: number): Picture =>
  drawing(
    24,
    24,
    [
      shape('M12 2Q22 10 12 22Q2 10 12 2Z', '#ff9fc0'),
      shape('M2 12Q12 2 22 12Q12 20 2 12Z', '#6fae4c'),
      shape('M12 1L15 8L23 7L17 13L20 22L12 17L4 22L7 13L1 7L9 8Z', '#f08a2c'),
      dot(12, 12, 8, '#ffffff'),
    ][season] as string,
  );

/**
 * By season, in the order of `years`; `falling` likewise has pictures for 0 to 3 only.
 */
export const treeColours = ['#f9b4cb', '#7fbf5f', '#f0963c', '#eef6fb'] as const;

/** A shirt that lacks the one thing that it is here for. */
export const shirt = (): Picture =>
  drawing(
    110,
    100,
    shape('M34 8L10 22L2 54L22 58L24 40V96H86V40L88 58L108 54L100 22L76 8Q55 22 34 8Z', '#ff9f5a') +
      line('M55 20V94', '#d87a3a', 3) +
      dot(55, 36, 5, '#ffffff') +
      dot(55, 80, 5, '#ffffff') +
      `<circle cx="55" cy="58" r="9" fill="none" stroke="#e0403a" stroke-width="4" stroke-dasharray="5 4"/>`,
  );
