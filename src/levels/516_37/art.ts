/*
 * Draws the people, doors and furnishings of a level set in a hall with ten doors. The pictures
 * are put together from SVG shapes and ready-made icons, where x runs right, y runs down and later
 * shapes cover earlier ones. The persons are shared values that other drawings build on: the
 * butler's body is cut for onOneLeg, and the master's bust hangs in the hall. The rest are
 * functions that build a picture when called.
 */
import { youngWoman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { armchair } from '../../art/things/seats';
import { frame, television } from '../../art/things/wall';
import type { Picture } from '../../engine';
import { leaf } from '../toolkit/families/doors/template';

const BURGUNDY = '#7a2438';
const WOOD = '#6b4030';
const GOLD = '#e8b84f';

/**
 * trousers repeats this suit colour as a literal, so the two have to be changed together.
 */
export const butler = person({
  hair: 'slick',
  hairColour: '#8f8a94',
  beard: 'moustacheTwirl',
  clothes: 'tuxedo',
  colour: '#2b2633',
  second: '#c8a24a',
  extras: ['monocle'],
});
/** His other leg moves by itself. */
export const onOneLeg = (): Picture =>
  layered(`<clipPath id="one-leg"><path d="M0 0H260V306H130V380H0Z"/></clipPath><g clip-path="url(#one-leg)">${inset(butler.body(), 0, 0)}</g>`);
export const master = person({ hair: 'sideCombed', clothes: 'suit', colour: '#34406b', second: GOLD, extras: ['sunglasses'] });
/**
 * The rear hair is cleared along with the change to rollers, so that nothing hangs down behind
 * them.
 */
export const lady = youngWoman.with({ clothes: 'pyjamas', colour: '#ff9fc0', hair: 'rollers', rearHair: null });

// --- ten doors -------------------------------------------------------------------------------------------------------------

const carved = (colour: string) =>
  each([30, 126], (x) => each([34, 186], (y) => box(x, y, 80, 112, 6, shaded(colour, 0.14)) + box(x + 8, y + 8, 64, 96, 4, lighter(colour, 0.1))));
/**
 * The small pale dot sits 3 up and left of the centre as a gleam. The first and the ninth door
 * share this knob.
 */
const knob = dot(208, 176, 11, GOLD) + dot(205, 173, 4, '#fff3c4');

/**
 * A door is known by its place in this list. Carved doors name their colour twice, for the leaf
 * and for the panels, which are shaded and lightened from it. The straw looks random but comes out
 * the same each time: the stalk with i = 4 runs from (56, 326) up to (52, 92), as 4 * 53 % 190 is
 * 22.
 */
export const doors = (): Picture[] => [
  leaf('#8a4a34', carved('#8a4a34') + knob),
  leaf('#b9a48a', line('M14 90H222M14 170H222M14 250H222M90 14V90M160 90V170M70 170V250M150 250V326', '#8f7a60', 6)),
  leaf(
    '#9a9488',
    each([40, 90, 150, 200], (x, i) => oval(x, 70 + i * 60, 54, 30, '#b9b2a4') + oval(x - 20, 180 - i * 20, 40, 24, '#aaa395')) +
      inset(icon('spider-web', 90), 8, 8) +
      inset(icon('spider-web', 80), 148, 240),
  ),
  leaf('#8fae5a', each(9, (i) => box(20 + i * 22, 14, 18, 312, 8, i % 2 ? '#a9c870' : '#9cbc62')) + line('M14 80H222M14 250H222', '#5f7a34', 8)),
  leaf(
    '#6f9ab8',
    inset(icon('ice', 110), 14, 30) + inset(icon('ice', 120), 104, 110) + inset(icon('ice', 110), 20, 200) + inset(icon('cold-face', 60), 88, 26),
  ),
  leaf(
    '#d8b45a',
    each(22, (i) => line(`M${20 + i * 9} 326L${30 + ((i * 53) % 190)} ${20 + (i % 5) * 18}`, i % 2 ? '#c49a3c' : '#e8cb7a', 6)),
  ),
  leaf(
    '#8b99ad',
    line('M118 14V326', '#5f6d82', 5) +
      box(150, 190, 56, 84, 8, '#2f3a4f') +
      box(160, 200, 36, 24, 3, '#7fffa0') +
      box(160, 236, 36, 8, 3, '#0f1622') +
      dot(178, 260, 6, '#ff5a4a'),
  ),
  leaf(
    '#f2a7bd',
    inset(icon('shortcake', 100), 68, 76) +
      dot(118, 226, 46, '#fff3f6') +
      inset(icon('soap', 72), 82, 190) +
      each([30, 70, 110, 150, 190], (x) => dot(x + 8, 28, 20, '#fff3f6')) +
      each([30, 90, 150, 206], (x, i) => dot(x, 296 - (i % 3 ? 0 : 50), 9, ['#ff6f7f', '#ffd23e', '#5fb8f0'][i % 3] as string)),
  ),
  leaf('#a5603f', carved('#a5603f') + inset(icon('footprints', 80), 78, 200) + knob),
  leaf(
    '#5f6b80',
    dot(118, 170, 78, '#7a879e') +
      dot(118, 170, 60, '#97a5bc') +
      line('M118 102V238M50 170H186M70 122L166 218M166 122L70 218', '#5f6b80', 10) +
      dot(118, 170, 20, GOLD) +
      each([26, 210], (x) => each([34, 300], (y) => dot(x, y, 8, '#c6d0de'))),
  ),
];
/**
 * The body starts at 36 and is drawn after the shackle, so it hides the shackle's ends at 40.
 */
export const padlock = (): Picture =>
  drawing(
    70,
    84,
    `<path d="M18 40V26Q18 8 35 8Q52 8 52 26V40" fill="none" stroke="#b9c3d0" stroke-width="10"/>` +
      box(6, 36, 58, 46, 8, GOLD) +
      dot(35, 56, 7, '#5a3a1a') +
      box(32, 56, 6, 16, 2, '#5a3a1a'),
  );
/**
 * One line zigzags from top to bottom, and three side cracks start at its corners.
 */
export const crack = (): Picture =>
  drawing(180, 240, line('M90 6L70 60L112 96L64 150L104 180L80 234M112 96L164 76M64 150L16 138M104 180L150 206', '#3a2a24', 9));

// --- the hall -------------------------------------------------------------------------------------------------------------------

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
/** Where the carpet begins. */
export const FLOOR = -64;

/**
 * Heights are counted from the centre of the place, so FLOOR, which is measured upwards, is
 * subtracted: the floor begins 64 below the centre. Each stair is 70 high but only 62 above the
 * one before, which leaves no gaps, and the floor, drawn later, covers the foot of the lowest.
 * Doorway, room and carpet are all centred 20 left of the middle, so they have to be moved
 * together.
 */
export const hall = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, top - FLOOR, 0, BURGUNDY) +
      each(9, (i) => box(i * 90 - 6, 0, 36, top - FLOOR, 0, '#822a3f')) +
      // A gallery, with the stairs that lead up to it.
      box(0, top - 420, PLACE.width, 26, 0, WOOD) +
      each(15, (i) => box(i * 52 + 4, top - 500, 12, 84, 5, '#8a5640')) +
      box(0, top - 508, PLACE.width, 14, 6, '#8a5640') +
      each(6, (i) => box(middle + 190 + i * 30, top - FLOOR - 60 - i * 62, 200, 70, 0, i % 2 ? '#7f4c38' : '#8a5640')) +
      inset(frame(master.bust('smug', 80), 96, 110, GOLD), middle - 338, top - 376) +
      box(middle + 152, top - 272, 16, 34, 5, GOLD) +
      line(`M${middle + 160} ${top - 250}V${top - 284}`, GOLD, 7) +
      inset(icon('candle', 60), middle + 130, top - 340) +
      box(middle + 138, top - 288, 44, 9, 4, GOLD) +
      // Her room, once all is open.
      box(middle - 148, top - 268, 256, 268 - FLOOR, 8, shaded(WOOD, 0.2)) +
      box(middle - 136, top - 256, 232, 256 - FLOOR, 0, '#ffd9e6') +
      inset(television(true), middle - 132, top - 246, 90) +
      box(0, top - FLOOR, PLACE.width, 1000, 0, '#5a2f2a') +
      box(0, top - FLOOR, PLACE.width, 10, 0, shaded('#5a2f2a', 0.3)) +
      shape(`M${middle - 130} ${top - FLOOR}H${middle + 90}L${middle + 250} 1700H${middle - 290}Z`, '#a8324a') +
      line(`M${middle - 118} ${top - FLOOR}L${middle - 262} 1700M${middle + 78} ${top - FLOOR}L${middle + 222} 1700`, GOLD, 7),
  );
export const seat = (): Picture => armchair('#ff8fb0');
/**
 * The strips are 30 apart but 31 wide, and the overlap keeps seams from showing. The size equals
 * that of the niche, so the drape can cover it exactly.
 */
export const drape = (): Picture =>
  drawing(150, 250, each(5, (i) => box(i * 30, 0, 31, 250, 4, i % 2 ? '#c8a24a' : '#dcb860')) + box(0, 232, 150, 14, 4, BURGUNDY));
/**
 * The two legs run from the table top to the lower edge, 190 + 60 = 250.
 */
export const niche = (): Picture =>
  drawing(
    150,
    250,
    box(0, 0, 150, 250, 10, '#4a1a28') + box(10, 176, 130, 14, 4, WOOD) + box(24, 190, 12, 60, 0, WOOD) + box(114, 190, 12, 60, 0, WOOD),
  );
/**
 * Together with the shoe this makes up for what onOneLeg cuts away: everything below 306 and right
 * of 130.
 */
export const trousers = (): Picture => drawing(22, 56, box(0, 0, 22, 56, 6, '#2b2633'));
/**
 * The toe points right, where the outline slopes down to the sole.
 */
export const shoe = (): Picture => drawing(34, 18, shape('M2 18V8Q4 0 14 2L32 10V18Z', '#17131c'));
