/*
 * Draws the pictures for the bottle level: the boy and his tubs, his parents poor and rich, the
 * places, the rival, the chute and the gates. Small drawings are reused in larger ones: the bottle
 * looks out of the tubs, builds the palace wall and fills the rival's basket, and the alley
 * returns darkened for the loss. Inside a drawing, later shapes cover earlier ones, so the order
 * of the joined strings matters. The lists are ordered by the family's level, which the controller
 * uses as their index.
 */
import { boy, grandmother, man, woman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { GROUND, HORIZON, PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { carton, crate } from '../../art/things/boxes';
import { bin, house } from '../../art/things/city';
import { clothesLine } from '../../art/things/old';
import { banknotes } from '../../art/things/treasure';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const { width, height } = PLACE;

/**
 * The darker outline comes first and the slightly smaller body over it, which leaves a rim of
 * about four units. Only the glass follows the given colour; the cap and the label stay the same.
 */
export const bottle = (colour = '#4fc08a'): Picture =>
  drawing(
    50,
    112,
    box(16, 0, 18, 15, 4, '#f2603f') +
      shape('M17 14H33V28Q47 36 47 50V100Q47 111 37 111H13Q3 111 3 100V50Q3 36 17 28Z', shaded(colour, 0.35)) +
      shape('M20 16H30V31Q43 38 43 51V99Q43 107 36 107H14Q7 107 7 99V51Q7 38 20 31Z', colour) +
      box(7, 58, 36, 26, 0, '#fff6dc') +
      dot(25, 71, 8, '#ffb03a') +
      line('M15 44V53M15 90V98', lighter(colour, 0.7), 5),
  );

/** The boy, from rags to riches. All wear the same hair, so that one worried face fits all. */
const son = boy.with({ hair: 'spiky' });
/**
 * The index is the level: rags below 40 bottles, then one look each from 40, 120 and 360. All of
 * them raise their arms in the same pose, so the template can keep the tub at one height.
 */
const looks = [
  son.with({ clothes: 'rags', colour: '#b3936a', second: '#6f8f7a' }).whole('calm', 'cheering'),
  son.with({ clothes: 'tShirt', colour: '#4f9dde', shoes: ['flipFlops', '#ff7a4a'] }).whole('talking', 'cheering'),
  son.with({ clothes: 'tracksuit', colour: '#ff6f5a', second: '#ffffff', shoes: ['sneakers', '#ffffff'] }).whole('happy', 'cheering'),
  son.with({ clothes: 'tuxedo', colour: '#ffffff', second: '#e8505b', extras: ['sunglasses'] }).whole('delighted', 'cheering'),
];
export const poses: readonly Picture[] = looks;
export const worried = son.head('shocked');
export const crying = son.head('crying');
export const sonSpeaks = son.mouth();

/** What he holds over his head: open above, with a few bottles looking out. */
const tub = (colour: string, pattern: string): Picture =>
  drawing(
    170,
    92,
    each([32, 66, 100], (x, i) => inset(bottle(['#4fc08a', '#6fc0ea', '#b7d65a'][i]), x, 2 + (i % 2) * 6, 36)) +
      shape('M4 30H166L150 84Q148 91 140 91H30Q22 91 20 84Z', shaded(colour, 0.3)) +
      shape('M10 34H160L145 82Q143 86 138 86H32Q27 86 25 82Z', colour) +
      pattern +
      box(0, 24, 170, 14, 7, lighter(colour, 0.35)),
  );
/**
 * In the same order as the looks, because the controller switches both with one level. The body
 * hides the lower part of the bottles, and the rim comes last: it covers 24 to 38 and so hides the
 * ends of stripes that begin at 34.
 */
export const tubs: readonly Picture[] = [
  tub('#f4f1ea', line('M34 38L44 86M86 38V86M136 38L126 86', '#e8505b', 9) + line('M58 38L64 86M112 38L106 86', '#3f7fd0', 9)),
  tub('#d9a35a', line('M16 50H154M20 64H150M25 78H145M40 38L46 86M64 38L67 86M86 38V86M108 38L105 86M132 38L126 86', '#a8703a', 4)),
  tub('#3fa878', inset(icon('recycling-symbol'), 63, 40, 44)),
  tub('#ffc83d', inset(icon('gem-stone'), 65, 42, 40) + dot(42, 60, 7, '#e8505b') + dot(128, 60, 7, '#4f9dde')),
];

/**
 * The whole figure, the two hopeful heads and the position of the bowl all come from this one
 * definition, so a change to him reaches all of them together.
 */
const poorMan = man.with({ hair: 'spiky', beard: 'chin', clothes: 'rags', colour: '#8f8a7a', second: '#c98a5a' });
const poorWoman = woman.with({
  rearHair: 'neckHigh',
  clothes: 'rags',
  colour: '#b98a7f',
  second: '#7f9fb8',
  hat: 'headscarf',
  hatColour: '#a8707f',
});
/**
 * Drawn without food, because the meals are separate pictures that the template lays over it once
 * the family is better off.
 */
const emptyBowl = (): Picture =>
  drawing(80, 46, shape('M2 8H78Q74 44 50 44H30Q6 44 2 8Z', '#7fa8c8') + oval(40, 9, 38, 8, '#e8f1f7') + line('M58 14l-5 12 8 8', '#46657f', 3));
/**
 * The father's speaking mouth is taken from this figure, but the template hangs it on the poor
 * picture as well, so a change to the face has to suit both.
 */
const richMan = man.with({
  clothes: 'tuxedo',
  colour: '#5a3f8f',
  second: '#ffd23e',
  hat: 'topHat',
  hatColour: '#5a3f8f',
  extras: ['monocle'],
  belly: true,
});
const richWoman = woman.with({
  clothes: 'fur',
  colour: '#f7e3ef',
  second: '#d8438a',
  hat: 'tiara',
  hatColour: '#ffd23e',
  extras: ['sunglasses'],
  necklace: ['pearls', '#ffffff'],
});

/** How the two look while they are poor, how their faces brighten, and how they look once they are rich. */
export const parents = {
  bb: {
    poor: poorMan.whole('sad', 'holding', emptyBowl()),
    hopes: [poorMan.head('calm'), poorMan.head('happy')],
    rich: richMan.whole('delighted', 'holding', banknotes(110)),
    speaks: richMan.mouth(),
  },
  mm: {
    poor: poorWoman.whole('sad', 'handOnHeart'),
    hopes: [poorWoman.head('calm'), poorWoman.head('happy')],
    rich: richWoman.whole('delighted', { left: 'hip', right: 'up' }, icon('bubble-tea', 70)),
    speaks: richWoman.mouth(),
  },
} as const;
/** What is in the father's bowl by then. */
export const meals = [icon('egg', 34), icon('cut-of-meat', 60)] as const;
/**
 * Taken from the same pose in which he holds the bowl, so that the meals follow his hand if the
 * figure changes.
 */
export const bowlAt = poorMan.handAt('holding');

const bricks = (x: number, y: number, wide: number, high: number, colour: string): string => {
  // Rows are 34 high, and odd ones shift by 33, half the distance between joints. The remainder
  // keeps each joint within the wall: at a width of 190 the fourth joint of the first row would
  // fall on 212 and lands on 22. Rounding the number of rows down keeps the last joints above the
  // lower edge.
  const joints = each(
    Math.floor(high / 34),
    (i) => `M${x} ${y + i * 34}h${wide}${each(4, (k) => `M${x + ((k * 66 + (i % 2) * 33 + 14) % wide)} ${y + i * 34}v34`)}`,
  );
  return box(x, y, wide, high, 0, colour) + line(joints, shaded(colour, 0.12), 3);
};

const hole = (x: number, y: number): string =>
  box(x, y, 96, 108, 5, '#8a5f48') + box(x + 8, y + 8, 80, 92, 2, '#6b5a5f') + line(`M${x + 48} ${y + 8}v92M${x + 8} ${y + 52}h80`, '#b98a68', 6);

/** Where poor people live, and have been told to leave: the sign for that is on the wall. */
export const alley = (): Picture => {
  const chances = scattered(40, 7);
  // The first twenty numbers place the stones across the picture and the next twenty place the
  // same stones down the ground, hence the request for forty.
  const stones = each(20, (i) =>
    oval((chances[i] ?? 0) * width, GROUND + 50 + (chances[i + 20] ?? 0) * 560, 24 + (i % 3) * 9, 7 + (i % 3) * 2, '#c9a873'),
  );
  // The ground is painted after the houses, walls and washing line, so it covers whatever reaches
  // below GROUND. Stones, puddles and crates follow, or the ground would hide them.
  return scenery(
    box(0, 0, width, GROUND + 10, 0, '#f3dfb6') +
      dot(390, 470, 56, '#fff1cc') +
      stood(house('#d8b48c', '#b5715a'), -70, 0.8, HORIZON - 4) +
      stood(house('#cfa583', '#9a6f63'), 90, 0.95, HORIZON - 4) +
      bricks(0, 330, 190, GROUND - 330, '#cf9a7c') +
      bricks(530, 400, 190, GROUND - 400, '#c48f78') +
      shape('M-10 336L204 336L190 300H-10Z', '#8f6a5f') +
      shape('M730 406L516 406L530 370H730Z', '#8f6a5f') +
      hole(28, 500) +
      hole(592, 540) +
      stood(clothesLine(340), 0, 0.9, HORIZON - 10) +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#dcbf8c') +
      stones +
      oval(170, GROUND + 310, 88, 17, '#a9b8b4') +
      oval(160, GROUND + 306, 50, 7, '#cfdcd8') +
      stood(crate('#b98a58'), 305, 0.62, HORIZON - 130) +
      stood(carton(true), -300, 0.62, HORIZON - 140) +
      stood(bin(true, '#8a9a7a'), 300, 0.66, HORIZON - 260),
  );
};

/**
 * The palace and the rival's heap both pick with % 4, so a fifth colour would stay unused until
 * both are changed.
 */
const glass = ['#4fc08a', '#6fc0ea', '#b7d65a', '#ffb86b'] as const;

/** What fifty bottles and a little arithmetic can buy: a palace of more bottles. */
export const palace = (): Picture => {
  // Four rows of nine. The added row number makes each column one colour: bottle 1 gives 3, and
  // bottle 10 right below it gives 31 % 4, also 3. The last row starts at 362 and is 84 high,
  // which ends at 446, the lower edge of the wall.
  const wall = each(36, (i) => inset(bottle(glass[(i * 3 + Math.floor(i / 9)) % 4]), 30 + (i % 9) * 49, 128 + Math.floor(i / 9) * 78, 46, 84));
  // Roof and door come after the bottles and cover those behind them, so the wall needs no gap for
  // the door.
  const home = drawing(
    500,
    450,
    box(26, 120, 448, 326, 8, '#dff6ee') +
      wall +
      shape('M250 2L496 128H4Z', '#f2603f') +
      line('M46 116L250 14L454 116', '#ff9a7a', 9) +
      inset(icon('recycling-symbol'), 214, 44, 72) +
      shape('M190 446V320Q190 262 250 262Q310 262 310 320V446Z', '#ffc83d') +
      shape('M202 446V322Q202 274 250 274Q298 274 298 322V446Z', '#fff3c4') +
      line('M250 274V446', '#ffc83d', 8),
  );
  return scenery(
    skyAt('day') +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#93d46b') +
      stood(home, 0, 1, HORIZON - 8) +
      shape(`M290 ${GROUND + 6}H430L560 ${height}H160Z`, '#ffe9b8'),
  );
};

/**
 * Built from the daylight alley, so the place of the loss keeps matching it when that changes.
 */
export const darkAlley = (): Picture => tinted(alley(), '#27306b', 0.62);

/** The neighbour was quicker: she sits on all that he missed, in her largest basket. */
export const rival = (): Picture => {
  const chances = scattered(60, 5);
  // Rows of 5, 6, 7 and 8 bottles, the last of them at 318, level with the upper edge of the
  // basket that hides their lower halves.
  const heap = each([5, 6, 7, 8], (count, row) =>
    each(count, (i) => {
      // Centres each row on 170, the middle of the drawing: five bottles run from 102 to 238,
      // eight from 51 to 289.
      const x = 170 + (i - (count - 1) / 2) * 34;
      // Eight numbers are set aside for each row, as many as the widest one needs, so no two
      // bottles share one. A chance of 0.5 leaves a bottle upright, and the ends give 55 degrees
      // either way.
      const turn = Math.round((chances[row * 8 + i] ?? 0) * 110 - 55);
      // A bottle 38 wide is about 85 high, so the offsets of -19 and -42 put its middle on the
      // origin and it turns about that point.
      return moved(x, 234 + row * 28, inset(bottle(glass[(row + i) % 4]), -19, -42, 38), `rotate(${turn})`);
    }),
  );
  return drawing(
    340,
    440,
    inset(grandmother.whole('smug', 'handsOnHips'), 70, 0, 200) +
      heap +
      shape('M12 318H328L300 436H40Z', '#b9783f') +
      line('M24 346H316M31 376H309M38 406H302', '#d9a062', 15, 'stroke-dasharray="26 22"') +
      line('M46 361H296M52 391H290M58 421H284', '#d9a062', 15, 'stroke-dasharray="26 22"') +
      box(2, 306, 336, 24, 12, '#8f5a2c') +
      line('M16 314H324', '#c98a4f', 6),
  );
};

/** Bottles come out of it, and it counts them. It reaches up to where they come from. */
export const chute = (): Picture =>
  drawing(
    500,
    140,
    each([90, 250, 410], (x) => shape(`M${x - 44} 94H${x + 44}L${x + 36} 139H${x - 36}Z`, '#5a6a6f') + box(x - 30, 125, 60, 14, 4, '#353f45')) +
      box(0, 0, 500, 116, 20, '#2f7f62') +
      box(6, 5, 488, 102, 16, '#46ad86') +
      box(116, 42, 268, 60, 14, '#fff9e6'),
  );

/** High enough for a boy with a tub on his head. Two of them leave just his own place between them. */
export const gate = (colour: string): Picture =>
  drawing(
    250,
    386,
    box(20, 60, 210, 322, 0, lighter(colour, 0.4), 'opacity=".45"') +
      each([4, 224], (x) => box(x, 40, 22, 344, 8, shaded(colour, 0.25)) + box(x + 4, 44, 8, 336, 4, lighter(colour, 0.3))) +
      box(0, 0, 250, 86, 18, shaded(colour, 0.25)) +
      box(5, 4, 240, 74, 15, colour),
  );
