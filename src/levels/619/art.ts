/*
 * Builds the pictures of the level from SVG fragments: three visitors, the guardhouse with its
 * view, and the guard. A visitor starts from a person(), whose plain form is the photo in the file
 * and whose altered form comes to the window. The altered form is cut into body, two faces, mouth
 * and arms, so that the template can stack, swap and hide them. Figure coordinates are centred on
 * x = 130, while onHead takes a finer grid centred on x = 384. The template's spots and close-ups
 * repeat these positions, so a detail moved here must be moved there too.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, oneArm, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { type Mood, person } from '../../art/people';
import { extraOf } from '../../art/people/wear';
import { PLACE, scenery } from '../../art/places';
import { bush, towerBlock, tree } from '../../art/things/city';
import { greyed } from '../../art/treatments';
import type { Picture } from '../../engine';

// --- the man in a suit -----------------------------------------------------------------------------------------------

const SUIT = '#3a4668';
/**
 * Both the photo and the double come from this person, the double through bald, so a change of
 * suit shows in both.
 */
const manager = person({ hair: 'slick', clothes: 'suit', colour: SUIT, second: '#e8505b' });
/**
 * The handle is painted first and reaches from y -10 to 10; the case, which starts at 0, hides its
 * lower half.
 */
const briefcase = moved(
  56,
  262,
  box(18, -10, 26, 20, 8, 'none', 'stroke="#3a2418" stroke-width="5"') +
    box(0, 0, 62, 44, 7, '#8f5429') +
    box(0, 16, 62, 5, 0, '#5a3320') +
    box(26, 12, 11, 13, 3, palette.gold),
);
const water = moved(
  184,
  244,
  box(7, -8, 12, 12, 3, '#3f9ad8') + box(0, 2, 26, 52, 9, '#dff3ff', 'stroke="#7fbfe6" stroke-width="3"') + box(3, 22, 20, 29, 6, '#9fd8f8'),
);
/**
 * Back to front: the bottle lies over the suit but under the arms, and the briefcase covers
 * everything.
 */
export const realManager = (): Picture => layered(manager.body(), water, manager.head('happy'), manager.arms(), briefcase);

/**
 * Loses only the hair, since the octopus takes its place as a layer of its own.
 */
const bald = manager.with({ hair: 'bald' });
/**
 * Shared by the gap behind the zip, the drink and the alien's skin, which ties the clues together.
 */
const SLIME = '#8fd44a';
/**
 * Even teeth run from x 131 to 136 and odd ones from 125 to 130, so the two rows interlock near
 * the middle. The last, i = 12, sits at y 288, still inside the green that ends at 300.
 */
const zip =
  shape('M122 196H138L134 226L131 300H129L126 226Z', SLIME) +
  line(
    each(13, (i) => `M${i % 2 ? 125 : 131} ${204 + i * 7}h5`),
    '#dfe5f0',
    3.5,
  ) +
  line('M133 230l10 16', '#dfe5f0', 5) +
  dot(144, 249, 5, '#dfe5f0');
/**
 * The second list gives the height of the stud with the same index, so both lists must keep the
 * same length. The heights follow the strap's curve: at x 130 it passes through y 223, the middle
 * entry.
 */
const collar =
  line('M104 206Q130 240 156 206', '#c8402e', 9) +
  each([108, 118, 130, 142, 152], (x, i) => dot(x, [211, 219, 223, 219, 211][i] as number, 3, palette.gold)) +
  moved(
    112,
    232,
    dot(0, 0, 8, palette.gold) +
      dot(0, 10, 8, palette.gold) +
      dot(30, 0, 8, palette.gold) +
      dot(30, 10, 8, palette.gold) +
      box(0, -2, 30, 14, 3, palette.gold),
  );
/** A bag with an appetite. */
const mimic =
  line('M78 212Q66 230 64 246', '#5a3320', 5) +
  moved(
    30,
    232,
    shape('M4 22Q2 2 34 0Q66 2 64 22Z', '#8f5429') +
      shape('M2 30Q34 22 66 30L62 56Q34 64 6 56Z', shaded('#8f5429', 0.2)) +
      shape('M4 20H64V32H4Z', '#5a1f2a') +
      shape('M6 20l6 10l6-10l6 10l6-10l6 10l6-10l6 10l6-10l6 10l4-10Z', '#ffffff') +
      shape('M30 28Q28 56 40 58Q52 56 46 28Z', '#f0566b') +
      dot(22, 10, 7, '#fff3c4') +
      dot(46, 10, 7, '#fff3c4') +
      dot(23, 11, 3.5, '#1c0d0b') +
      dot(45, 11, 3.5, '#1c0d0b'),
  );

/**
 * Suckers and mouth are tints of this and follow it. The animal is drawn in head units to fit the
 * bald head, and stays a separate picture so that the template can let it leap off alone.
 */
const INK = '#6a4fa0';
/** Holds on by itself. */
export const octopus = (): Picture =>
  layered(
    onHead(
      shape(
        'M384 44C560 40 604 190 574 330Q572 400 598 420Q590 452 558 436Q526 412 536 330Q470 250 384 260Q298 250 232 330Q242 412 210 436Q178 452 170 420Q196 400 194 330C164 190 208 40 384 44Z',
        INK,
      ) +
        line('M300 262Q284 320 250 306M350 258Q356 318 330 322M418 258Q412 318 438 322M468 262Q484 320 518 306', INK, 30) +
        each(
          [
            [214, 350],
            [204, 398],
            [554, 350],
            [564, 398],
            [298, 288],
            [350, 296],
            [418, 296],
            [470, 288],
          ],
          ([x, y]) => dot(x, y, 9, lighter(INK, 0.5)),
        ) +
        dot(320, 150, 34, '#fff3c4') +
        dot(448, 150, 34, '#fff3c4') +
        box(304, 136, 32, 20, 8, '#1c0d0b') +
        box(432, 136, 32, 20, 8, '#1c0d0b') +
        line('M350 204Q384 222 418 204', lighter(INK, 0.5), 9),
    ),
  );

export const suitsBody = (): Picture => layered(bald.body(), zip, collar);
/**
 * Calm face first, upset one second, as in the other two pairs; the template takes index 0 for its
 * close-ups.
 */
export const suitsFaces = (): readonly [Picture, Picture] => [layered(bald.head('smug')), layered(bald.head('scared'))];
/**
 * Only the mouth, to lie over whichever face is showing while he talks.
 */
export const suitSpeaks = (): Picture => layered(bald.mouth());
/**
 * The bag's body is 64 wide from x 32, so its middle is at 64, where the template puts spot 5.
 */
export const suitsArms = (): Picture => layered(bald.arms({ right: 'wave' }), mimic);

/**
 * The liquid repeats the lower outline of the glass. Its top edge, 14 to 54 at y 46, is where the
 * slanting walls are at that height, so a new level needs new x values as well.
 */
const beaker =
  shape('M20 4H48V26L62 74Q62 84 50 84H18Q6 84 6 74L20 26Z', '#dff1ff', 'opacity=".9"') +
  shape('M14 46H54L62 74Q62 84 50 84H18Q6 84 6 74Z', SLIME) +
  dot(36, 36, 5, SLIME) +
  dot(30, 16, 4, SLIME) +
  line('M16 4H52', '#ffffff', 6) +
  inset(icon('lemon'), 17, 48, 34);
/**
 * Kept out of suitsArms so that the pour clip can hide it while the tipped beaker is on show.
 */
export const drink = (): Picture => drawing(68, 88, beaker).sized(50);
/** What it does to make-up. */
export const pouring = (): Picture =>
  drawing(
    120,
    150,
    moved(104, 6, beaker, 'rotate(112) scale(.8)') + line('M42 62Q30 66 30 84V140', SLIME, 15) + dot(20, 138, 7, SLIME) + dot(44, 128, 5, SLIME),
  );
/**
 * A separate person in the same suit colour, of whom only the head is used; the suit's body stays
 * as it is beneath.
 */
const reptile = person({ kind: 'alien', skin: SLIME, clothes: 'suit', colour: SUIT });
export const melted = (): Picture =>
  layered(
    reptile.head('furious'),
    onHead(
      shape('M222 380Q230 470 252 468Q262 430 250 380ZM518 400Q520 520 544 516Q560 470 546 390ZM300 560Q304 640 322 636Q338 610 330 560Z', '#f8cfac'),
    ),
  );

// --- the woman from the yoga class -----------------------------------------------------------------------------------

const MINT = '#2fb5a0';
const teacher = person({
  woman: true,
  hair: 'parted',
  rearHair: 'longStraight',
  hairColour: '#2b2028',
  clothes: 'vest',
  colour: MINT,
  second: '#4a3f7a',
});
export const realTeacher = (): Picture => layered(teacher.body(), teacher.head('happy'), teacher.arms());

const SCALES = '#5f9f3f';
/**
 * Hangs from its origin down to the tongue at y 124, so x and y place the root and turn swings the
 * snake round it. The flip is applied before the turn and does not reverse it; a mirrored pair
 * therefore needs both flip -1 and the opposite angle.
 */
const snake = (x: number, y: number, turn: number, flip: 1 | -1) =>
  moved(
    x,
    y,
    line('M0 0Q-26 22 -4 44Q20 64 -2 88', SCALES, 15) +
      line('M0 6Q-22 24 -4 44Q18 62 0 80', lighter(SCALES, 0.35), 4, 'stroke-dasharray="2 9"') +
      oval(-4, 94, 12, 14, SCALES) +
      dot(-9, 92, 3.2, '#ffe05c') +
      dot(2, 92, 3.2, '#ffe05c') +
      line('M-4 107V117M-4 117l-5 7M-4 117l5 7', '#f0405a', 2.8),
    `rotate(${turn}) scale(${flip} 1)`,
  );
/**
 * Two pairs mirrored about x = 130: 72 and 188 add up to 260, as do 64 and 196.
 */
const dreads = snake(72, 100, 18, 1) + snake(64, 146, 8, 1) + snake(188, 100, -18, -1) + snake(196, 146, -8, -1);
/**
 * Arranged at full size and then shrunk. The offset 58 brings the middle back, as 58 + 130 × 0.55
 * is about 130. With turns near 180 the snakes point upwards.
 */
const crest = moved(58, 32, snake(90, 66, 142, 1) + snake(172, 66, -142, -1) + snake(130, 50, 180, 1), 'scale(.55)');

/**
 * A picture of its own because it is needed twice: on the face and again over the talking mouth.
 */
const snout = onHead(
  oval(384, 476, 60, 44, '#ff9fb0', 'stroke="#d86a80" stroke-width="7"') + box(356, 456, 14, 38, 7, '#8a3048') + box(398, 456, 14, 38, 7, '#8a3048'),
);
/**
 * The narrow upright pupil, 10 by 38 in radius, is the clue; the height 410 is fixed, and only the
 * side varies.
 */
const slit = (x: number) =>
  oval(x, 410, 54, 46, '#ffe05c', 'stroke="#5a3a1c" stroke-width="9"') + oval(x, 410, 10, 38, '#1c0d0b') + dot(x - 20, 392, 8, '#fff');
const eyes = onHead(slit(304) + slit(464));
/**
 * Without the rear hair there is room for the snakes; clothes and the remaining features stay
 * those of the teacher.
 */
const monstrous = teacher.with({ rearHair: null, hairColour: '#3f6f2f' });
/**
 * The crest goes behind the head, which hides the roots. Eyes and snout come last and cover the
 * human ones, so the mood shows only in what they leave free.
 */
const yogasFace = (mood: Mood): Picture => layered(crest, monstrous.head(mood), eyes, snout);

/**
 * Also fills the gaps cut into the schoolgirl's fringe. The knotted arm draws one path twice, 20
 * wide in a darker tone and 15 wide in this one, which leaves an outline of 2.5 on either side.
 */
const SKIN = '#f8cfac';
/** Stretched so often that it had to be tied up. */
const knotted = ((way: string) => line(way, shaded(SKIN, 0.3), 20) + line(way, SKIN, 15))(
  'M160 228Q196 262 222 240Q244 214 222 202Q200 196 200 216Q204 238 232 230Q252 214 238 176L232 150',
);
/**
 * The palm is centred on (233, 150) to cover the open end of the arm at (232, 150), so it has to
 * be layered after it.
 */
const hand = line('M232 148L220 132M232 146L230 124M234 146L242 126M236 150L252 136', SKIN, 7) + dot(233, 150, 11, SKIN);

/** With a chip that is still in it. */
const ketchup = moved(
  112,
  262,
  box(-2, -26, 10, 34, 2, '#ffd75a', 'transform="rotate(24)" stroke="#d99a2c" stroke-width="2"') +
    dot(0, 0, 14, '#d8202c') +
    dot(14, 8, 9, '#d8202c') +
    dot(-13, 8, 7, '#d8202c') +
    line('M-4 8V28M6 10V36M14 12V24', '#d8202c', 6) +
    dot(22, -10, 4, '#d8202c') +
    dot(-18, -8, 3, '#d8202c'),
);

/**
 * The snakes hang behind the body, and the stain lies on top of the vest.
 */
export const yogasBody = (): Picture => layered(dreads, monstrous.body(), ketchup);
export const yogasFaces = (): readonly [Picture, Picture] => [yogasFace('calm'), yogasFace('hurt')];
/**
 * The mouth layer lies above the face, so the snout is painted once more to stay in front.
 */
export const yogaSpeaks = (): Picture => layered(monstrous.mouth(), snout);
/**
 * Only the left arm, as the viewer sees it, is the person's own; the knotted one takes the place
 * of the right.
 */
export const yogasArms = (): Picture => layered(oneArm(monstrous.arms({ left: 'hip' }), 'left'), knotted, hand);
/**
 * Cuts the glasses out of the head drawing. The shift moves (69, 129) to the corner of a 122 by 40
 * frame, whose middle is then x 130 in the figure, the x at which the template lays them.
 */
export const sunglasses = (): Picture => drawing(122, 40, moved(-69, -129, onHead(extraOf('sunglasses').over)));

// --- the schoolgirl --------------------------------------------------------------------------------------------------

const pupil = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'pigtails',
  hairColour: '#4a2f28',
  clothes: 'sailor',
  colour: '#3f7fd0',
  second: '#ff5f6f',
  extras: ['freckles', 'mole'],
});
/**
 * The string starts at (150 + 10, 262 - 22) = (160, 240), on the right-hand strap; move the two
 * together.
 */
const duckling = moved(150, 262, line('M10 -22V0', '#8b93a7', 3) + inset(icon('baby-chick'), -8, -2, 36));
const satchel = line('M104 210Q98 240 100 262M156 210Q162 240 160 262', '#ff8a3c', 8);
export const realPupil = (): Picture => layered(pupil.body(), satchel, duckling, pupil.head('happy'), pupil.arms());

/**
 * Drawn around its own middle, so x and y are the centre, pattern uses coordinates around 0, and
 * the turn does not shift it. The stitching lies 3 inside the edge: a size of 34 gives a seam 28
 * wide.
 */
const patch = (x: number, y: number, size: number, turn: number, colour: string, pattern: string): string =>
  moved(
    x,
    y,
    box(-size / 2, -size / 2, size, size, 4, colour) +
      pattern +
      box(-size / 2 + 3, -size / 2 + 3, size - 6, size - 6, 2, 'none', 'stroke="#ffffff" stroke-width="2.5" stroke-dasharray="4 4"'),
    `rotate(${turn})`,
  );
/**
 * Both centres return as the two places of spot 2.
 */
const patches =
  patch(112, 270, 34, -8, '#ff9f3c', dot(0, 0, 7, '#fff3c4') + dot(0, 0, 3.5, '#e8505b')) +
  patch(152, 244, 24, 12, '#5fbf6c', line('M-6 -6L6 6M6 -6L-6 6', '#e8ffd8', 3));
/** Cut in front of the bathroom mirror, with the kitchen scissors. */
const fringe = onHead(
  shape('M240 352L246 290L276 306L290 236L318 290L346 262L362 318L396 214L428 300L450 250L478 318L506 282L530 352Q384 330 240 352Z', SKIN) +
    line('M300 352L304 322M420 350L424 330', '#4a2f28', 12),
);
/**
 * The pad spans 396 to 532 and 358 to 466, so its cross meets at (464, 412), over one eye.
 */
const eyePatch = onHead(
  line('M214 330L556 452', '#ffffff', 12) +
    box(396, 358, 136, 108, 40, '#ffffff', 'stroke="#c9d3e2" stroke-width="7"') +
    line('M464 388V436M440 412H488', '#5fbf9c', 13),
);
/**
 * The holes keep to the ends, at 26 and 34 from the middle, clear of the pad that reaches to 16.
 */
const plaster = (x: number, y: number, turn: number, colour: string): string =>
  moved(
    x,
    y,
    box(-46, -16, 92, 32, 16, colour, 'stroke="#ffffff" stroke-width="5"') +
      box(-16, -16, 32, 32, 4, lighter(colour, 0.5)) +
      each([-34, -26, 26, 34], (at) => dot(at, 0, 3.5, '#ffffff')),
    `rotate(${turn})`,
  );
const plasters = onHead(plaster(272, 460, 34, '#ff8fb0') + plaster(292, 504, -16, '#5fb8f0'));
/**
 * In figure units, unlike the fringe and plasters; its origin is the centre of spot 3.
 */
const peg = moved(74, 88, box(-8, -24, 9, 52, 3, '#e0a458') + box(3, -24, 9, 52, 3, '#c98a3f') + line('M-9 -2H13', '#8b93a7', 5), 'rotate(-28)');
/**
 * Order matters: the fringe repaints the forehead, and the band of the eye patch must run over it.
 */
const pupilsFace = (mood: Mood): Picture => layered(pupil.head(mood), fringe, eyePatch, plasters, peg);

export const pupilsBody = (): Picture => layered(pupil.body(), patches, satchel, duckling);
export const pupilsFaces = (): readonly [Picture, Picture] => [pupilsFace('calm'), pupilsFace('shy')];
/**
 * The plasters are repeated because the mouth is laid over the finished face.
 */
export const pupilSpeaks = (): Picture => layered(pupil.mouth(), plasters);
export const pupilsArms = (): Picture => layered(pupil.arms('waving'));
/**
 * A whole figure, arms included, since the rage clip shows it over the other layers and switches
 * the waving arms off. The straps are missing: the satchel is what hits the glass.
 */
export const pupilAngry = (): Picture => layered(pupil.body(), patches, duckling, pupilsFace('furious'), pupil.arms('handsOnHips'));

// --- the guardhouse --------------------------------------------------------------------------------------------------

const { width, height } = PLACE;
const SKY = '#4fb3f0';
const LEAF = '#5fbf6c';
/** The window in the wall. */
export const VIEW = { x: -110, y: 100, width: 450, height: 580 } as const;
/**
 * VIEW is measured from the middle of the screen with y upwards, SVG from the top left corner with
 * y downwards. So left is width / 2 - 335 and top is height / 2 - 390, with the sill 580 below.
 */
const left = width / 2 + VIEW.x - VIEW.width / 2;
const top = height / 2 - VIEW.y - VIEW.height / 2;
const sill = top + VIEW.height;

/**
 * Exactly as large as the opening. The lawn from y 400 is painted after the towers and hides their
 * feet.
 */
export const estate = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#a9e0ff') +
      dot(60, 70, 34, '#fff0a0') +
      oval(330, 70, 52, 18, '#ffffff') +
      oval(360, 56, 34, 18, '#ffffff') +
      inset(towerBlock('#f4f7fb', 120, 330), 20, 110) +
      inset(towerBlock('#dcecf8', 130, 400), 300, 60) +
      inset(tree(), 130, 190, 130) +
      inset(tree('#7ed06a'), 230, 230, 100) +
      box(0, 400, VIEW.width, 180, 0, '#9fdc86') +
      inset(bush('#4fae5c', 190), -20, 370) +
      inset(bush('#5fbf6c', 190), 290, 376) +
      shape('M150 580L200 400H250L300 580Z', '#f0ead8'),
  );

/**
 * The clip path holds two rectangles under the even-odd rule: a point in the window lies in both
 * and is left out, so wall, stripes and rail get a real hole. The frame is drawn outside the
 * clipped group, or its inner half would be cut away. It has no lower side.
 */
export const booth = (): Picture =>
  scenery(
    `<clipPath id="wall"><path clip-rule="evenodd" d="M0 0H${width}V${height}H0ZM${left} ${top}V${sill}H${left + VIEW.width}V${top}Z"/></clipPath><g clip-path="url(#wall)">${
      box(0, 0, width, height, 0, '#f4f9fd') +
      line(
        each(9, (i) => `M${40 + i * 80} 0V${height}`),
        '#dfeaf3',
        4,
      ) +
      box(0, 380, width, 26, 0, SKY)
    }</g>` +
      line(`M${left} ${sill}V${top}H${left + VIEW.width}V${sill}`, '#c4d4e2', 24) +
      line(`M${left + 4} ${sill}V${top + 4}H${left + VIEW.width - 4}V${sill}`, '#ffffff', 8) +
      // What the cameras see.
      each(2, (i) =>
        moved(
          508,
          470 + i * 98,
          box(0, 0, 180, 90, 10, '#2b3446') +
            box(8, 8, 164, 74, 5, i ? '#bfe8c4' : '#bfe0f4') +
            inset(i ? icon('cat') : icon('automobile'), 60, 18, 58),
        ),
      ),
  );

/**
 * Read in pairs, an even index for x and the next for y, which makes 12 crumbs; the length must
 * stay even.
 */
const crumbs = scattered(24, 3);
/**
 * Two values for each of the 34 plants: the first half sets the height, the second the kind. More
 * plants need twice as many values.
 */
const chances = scattered(68, 8);
const flowerBed =
  each(10, (i) => dot(i * 80, 384, 46 + (i % 3) * 8, LEAF)) +
  box(0, 384, width, 316, 0, LEAF) +
  each(34, (i) => {
    const [x, y] = [14 + i * 21, 372 + (chances[i] as number) * 300];
    // A second value of 0.3 gives a tuft of grass, 0.7 a flower, white for odd i and pink for
    // even.
    return (chances[i + 34] as number) < 0.5
      ? line(`M${x - 12} ${y}q6 -14 12 0q6 -14 12 0`, darker(LEAF, 0.14), 5)
      : dot(x, y, 11, i % 2 ? '#ffffff' : '#ffb3cf') + dot(x, y, 4.5, palette.gold);
  });
export const desk = (): Picture =>
  drawing(
    width,
    700,
    box(0, 0, width, 150, 0, '#ffffff') +
      box(0, 0, width, 8, 0, '#dfeaf3') +
      box(0, 146, width, 20, 0, '#b7cbdc') +
      box(0, 166, width, 534, 0, SKY) +
      each([24, 372], (x) => box(x, 188, 324, 130, 16, lighter(SKY, 0.16), `stroke="${darker(SKY, 0.08)}" stroke-width="5"`)) +
      flowerBed +
      moved(
        210,
        40,
        box(0, 0, 210, 74, 10, '#cfdbe6') +
          line(
            each(3, (i) => `M14 ${18 + i * 19}H196`),
            '#ffffff',
            13,
            'stroke-dasharray="3 17"',
          ),
      ) +
      each(crumbs, (x, i) => (i % 2 ? '' : dot(440 + x * 60, 60 + (crumbs[i + 1] as number) * 60, 3.5, '#e0a458'))),
  );

/**
 * The size of the opening, so that it closes it fully. The middle of the dark plate is at y 260,
 * 30 above the centre at 290, which is why the template puts its texts at y 30.
 */
export const shutter = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 0, '#dbe6ef') +
      line(
        each(14, (i) => `M0 ${30 + i * 41}H${VIEW.width}`),
        '#b7cbdc',
        8,
      ) +
      box(0, VIEW.height - 30, VIEW.width, 30, 0, SKY) +
      box(60, 200, 330, 120, 18, '#2b3446'),
  );

/** Struck by a satchel. */
export const brokenGlass = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    shape('M0 0H450V580H0Z', '#dff1ff', 'opacity=".35"') +
      line('M230 270L40 30M230 270L200 0M230 270L400 60M230 270L450 280M230 270L390 560M230 270L210 580M230 270L30 480M230 270L0 250', '#ffffff', 7) +
      line(
        'M150 168L210 130L300 184L340 276L300 370L220 400L140 350L120 262ZM92 96L206 60L350 122L410 278L346 470L214 500L82 430L50 256Z',
        '#ffffff',
        5,
      ) +
      shape('M230 270L190 218L246 190L290 230L300 290L250 330L196 310Z', '#2b3446', 'opacity=".55"'),
  );

export const guard = person({ hair: 'crop', clothes: 'guard', colour: '#5fa8e0', second: '#ffffff', hat: 'guard', hatColour: '#3f7fc0' });
/**
 * Made from the same person as the living guard, so the two match when one replaces the other.
 */
export const petrified = (): Picture => greyed(guard.whole('shocked', 'gasping'));
