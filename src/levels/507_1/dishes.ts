/*
 * Draws dishes, drinks and things to hold, and builds the menu on which two dishes are compared. A
 * menu takes finished pictures with their captions, makes a labelled plate for either side, and
 * lays the food over the plates as separate nodes. That separation lets the level controller move
 * and fade the food while the plates stay. Variants of a food are numbered alike on the plate and
 * in the food, so both can be switched by one index. The smaller drawings share helpers for glass,
 * heap, saucer and bottle.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { outlined, picture, text } from '../../art/nodes';
import { darker, lighter, shaded } from '../../art/palette';
import { nameTag } from '../../art/shapes';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { choice } from '../toolkit/scene';

/** The menu that lies on the table. It leaves room for something beside it. */
export const menuCard = (colour: string, border: string): Picture =>
  drawing(
    470,
    176,
    box(0, 8, 470, 168, 22, darker(border, 0.25)) +
      box(0, 0, 470, 166, 22, border) +
      box(8, 8, 454, 150, 16, colour) +
      line('M235 22V144', border, 4, 'stroke-dasharray="2 12"'),
  );

const plate = (): Picture => drawing(150, 44, oval(75, 25, 73, 18, '#cfd6de') + oval(75, 20, 73, 18, '#ffffff') + oval(75, 20, 52, 11, '#eaf0f5'));

/**
 * The keys double as the names of the nodes in a menu, and the words are what the player reads on
 * the ribbon.
 */
const ribbons = { civilian: ['平民', '#3f8fd0'], undercover: ['卧底', '#e0452f'] } as const;

/** For whom a dish is, and what it is called. */
function dish(name: string, role: keyof typeof ribbons, caption: string): NodeDef {
  const [words, colour] = ribbons[role];
  const ribbon = picture('ribbon', nameTag(92, 36, colour), at(0, 76), outlined('words', words, 25, at(0, 3)));
  // Node positions grow upwards, unlike those inside a drawing: the ribbon stands above at 76, the
  // plate at -14 and the caption below at -52. The food is left out here, because menu adds it on
  // its own.
  return node(name, {}, picture('plate', plate(), at(0, -14)), text('caption', caption, 26, at(0, -52)), ribbon);
}

/**
 * Wide food gets a width of 78. Tall food is narrowed until it is 85.8 high: a bottle of 70 by 130
 * gives 78 * 77 / 130, which is about 46.2.
 */
const onPlate = (food: Picture): Picture => food.sized(78 * Math.min(1, (1.1 * food.width) / food.height));

/** Food with its name, and, for what can be chopped, the same once it is. */
export type Food = readonly [shown: Picture, caption: string];

/** Two dishes, and then the food on them. */
export function menu(name: string, card: Picture, place: Place, civilian: readonly Food[], undercover: readonly Food[]): NodeDef {
  const sides = [
    { role: 'civilian', x: -114, food: civilian },
    { role: 'undercover', x: 114, food: undercover },
  ] as const;
  const dishes = sides.map(({ role, x, food }) => choice(role, at(x, 0), 0, ...food.map(([, caption], i) => dish(`state${i}`, role, caption))));
  // Entry i has the same number here as its caption has among the dishes. The controller switches
  // all children of a menu to one index, so the two lists must stay in step.
  const food = sides.map(({ role, x, food }) =>
    choice(`${role}Food`, at(x, 18), 0, ...food.map(([shown], i) => picture(`state${i}`, onPlate(shown)))),
  );
  // The order matters twice: food is painted over the plates, and lv507_System skips the first two
  // children as dishes when it lets the food vanish.
  return picture(name, card, place, ...dishes, ...food);
}

/**
 * What floats in the water is given in the coordinates of the glass, whose water starts at 40. It
 * lies over the water but under the streak of light.
 */
const glass = (water: string, on: string): Picture =>
  drawing(
    100,
    110,
    shape('M20 18H80L73 102Q72 106 68 106H32Q28 106 27 102Z', '#dff3fb') +
      shape('M23 40H77L72 99Q71 102 67 102H33Q29 102 28 99Z', water) +
      on +
      line('M30 30L36 92', '#ffffff', 5),
  );

/**
 * The uppermost cube starts at 34, so it sticks out of the water. Each is turned about a point
 * close to its own middle and therefore stays in place.
 */
export const icedWater = (): Picture =>
  glass(
    '#8fd6f5',
    box(36, 34, 22, 20, 5, '#f2fcff', 'transform="rotate(-12 46 44)"') +
      box(52, 50, 20, 18, 5, '#e3f7ff', 'transform="rotate(14 62 58)"') +
      box(36, 60, 19, 17, 5, '#f2fcff', 'transform="rotate(8 44 68)"'),
  );

/**
 * Bubbles climb by 13 from 92 to 53 and stay below the surface at 40, while the steam rises above
 * the rim at 18.
 */
export const hotWater = (): Picture =>
  glass(
    '#bfe6f2',
    each([40, 56, 48, 62], (x, i) => dot(x, 92 - i * 13, 4, '#ffffff')) +
      line('M34 16q-7 -6 0 -13M50 16q-7 -6 0 -13M66 16q-7 -6 0 -13', '#ff8f6b', 5),
  );

/**
 * Dashes of 1 with wide gaps break the lines into specks, which make the skin look warty.
 */
export const bitterGourd = (): Picture =>
  drawing(
    120,
    100,
    line('M96 22Q104 12 114 14', '#6b8f3a', 7) +
      shape('M8 82Q20 40 62 22Q92 12 102 24Q108 40 84 62Q48 96 14 92Q6 90 8 82Z', '#7fc04a') +
      line('M18 84Q50 74 92 30M30 64Q50 50 78 28M34 88Q66 74 98 40', '#5a9a34', 5, 'stroke-dasharray="1 11"') +
      line('M24 74Q46 56 70 36', '#b5e07f', 6, 'stroke-dasharray="1 12"'),
  );

/** Marked for the knife. */
export const toBeCut = (food: Picture): Picture =>
  drawing(128, 128, inset(food, 0, 0, 128) + line('M64 2V126', '#ffffff', 12) + line('M64 2V126', '#e0452f', 6, 'stroke-dasharray="10 13"'));

const heap = (colours: readonly string[], bit: (x: number, y: number, colour: string, turn: number) => string): Picture => {
  // Two numbers for each of the 44 bits: entry i shifts it sideways, entry i + 44 sets its height
  // and turn. The two counts must change together.
  const chances = scattered(88, 5);
  return drawing(
    120,
    90,
    each(44, (i) => {
      const row = Math.floor(i / 11);
      // Four rows of eleven, narrowing from 98 to 26, make the pile pointed. Bit 25 is in row 2,
      // which is 50 wide, so a chance of 0.9 puts it at 60 + 0.4 * 50 = 80.
      const x = 60 + ((chances[i] as number) - 0.5) * (98 - row * 24);
      return bit(
        x,
        76 - row * 15 - (chances[i + 44] as number) * 10,
        colours[i % colours.length] as string,
        Math.round((chances[i + 44] as number) * 180),
      );
    }),
  );
};
export const choppedGarlic = (): Picture =>
  heap(['#fff8e3', '#f3e3b8', '#ffffff'], (x, y, colour, turn) =>
    box(x - 9, y - 7, 18, 14, 3, colour, `stroke="#dcc78f" stroke-width="2" transform="rotate(${turn} ${x} ${y})"`),
  );
/**
 * Taking 90 off turns a range of 0 to 180 into -90 to 90, so an arc may lie on its side but does
 * not hang upside down.
 */
export const choppedOnion = (): Picture =>
  heap(['#f6d9f0', '#c06fb0', '#ffffff'], (x, y, colour, turn) =>
    line(`M${x - 13} ${y + 5}Q${x} ${y - 14} ${x + 13} ${y + 5}`, colour, 8, `transform="rotate(${turn - 90} ${x} ${y})"`),
  );

const saucer = (sauce: string, on = ''): Picture =>
  drawing(120, 80, shape('M6 34H114Q108 74 78 76H42Q12 74 6 34Z', '#3f7f94') + oval(60, 34, 54, 17, '#f2fbfc') + oval(60, 35, 43, 12, sauce) + on);
export const soySauce = (): Picture => saucer('#4a2416', line('M36 33Q50 27 66 29', '#a8684a', 4));
export const mustard = (): Picture =>
  saucer(
    '#8fbf3a',
    shape('M26 38Q30 22 44 20Q46 4 62 6Q70 -2 74 12Q92 16 94 38Q60 50 26 38Z', '#a9d44a') +
      line('M44 22Q56 28 70 20M38 34Q56 40 78 32', '#7fae2f', 4),
  );

/**
 * The mark is painted onto the label, so it has to fit between 66 and 102. The streak of light
 * breaks off there, too.
 */
const bottle = (body: string, cap: string, label: string, mark: string): Picture =>
  drawing(
    70,
    130,
    box(24, 2, 22, 18, 5, cap) +
      shape('M26 20H44V36Q60 44 60 62V116Q60 126 50 126H20Q10 126 10 116V62Q10 44 26 36Z', body) +
      box(10, 66, 50, 36, 0, label) +
      mark +
      line('M20 56V60M20 108V116', lighter(body, 0.6), 5),
  );
export const mineralWater = (): Picture => bottle('#a9e2f5', '#3f8fd0', '#3f8fd0', line('M16 90L28 76L36 86L44 74L54 90', '#ffffff', 5));
export const soda = (): Picture =>
  bottle(
    '#ffc27a',
    '#e8662c',
    '#e8662c',
    dot(27, 90, 8, '#ffffff') + dot(42, 84, 6, '#ffffff') + dot(36, 74, 4, '#ffffff') + dot(38, 54, 4, '#ffffff'),
  );

/** What is in a hand: the picture's grip lies at its middle, at 62 hundredths of its height. */
export const mug = (colour = '#f4f7fb'): Picture =>
  drawing(
    100,
    70,
    line('M56 24Q76 24 74 38Q72 50 56 48', shaded(colour), 7) +
      shape('M10 12H58V48Q58 62 46 62H22Q10 62 10 48Z', colour) +
      line('M12 16H56', '#3f7fd0', 6) +
      dot(34, 38, 8, '#e0452f'),
  );
export const chopsticks = (): Picture =>
  drawing(110, 110, line('M86 104L36 34M96 98L42 30', '#8f3a2a', 5) + dot(36, 32, 10, '#b9743f') + dot(32, 28, 4, '#e0a56b'));
/**
 * The pieces are turned by 36 degrees because the stick leans that much: 64 across on 88 down. The
 * last one is centred near 62, just above the grip at 68.2.
 */
export const skewer = (): Picture =>
  drawing(
    110,
    110,
    line('M88 108L24 20', '#e3c08a', 5) +
      each(3, (i) =>
        box(24 + i * 13 - 4, 22 + i * 18 - 4, 22, 17, 6, i % 2 ? '#e08a3c' : '#a8522c', `transform="rotate(-36 ${31 + i * 13} ${26 + i * 18})"`),
      ),
  );
