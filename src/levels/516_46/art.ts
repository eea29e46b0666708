import { aunt, boy, grandmother, king, queen, uncle, youngWoman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { palette, shaded } from '../../art/palette';
import { hung, PLACE } from '../../art/places';
import { bush, flowerBed, tree } from '../../art/things/city';
import type { Picture } from '../../engine';

export const her = youngWoman.with({ clothes: 'hoodie', colour: '#7d6ff0', second: '#f7f4ee' });

const PINK = '#ef5f8f';
const BLUE = '#3f7fd0';
const PLUM = '#8a6fb8';

const skirt = dot(50, 16, 13, '#fff') + shape('M39 34H61L78 76H62V98H38V76H22Z', '#fff');
const trousers = dot(50, 16, 13, '#fff') + shape('M28 34H72V70H64V98H53V74H47V98H36V70H28Z', '#fff');
const letters = (ways: string) => line(ways, '#fff', 10);

/** A toilet that has legs, with its sign low on the door: so it is the first thing that comes out from under the title. */
const cabin = (plate: string, sign: string): Picture =>
  drawing(
    280,
    400,
    box(24, 40, 232, 360, 10, shaded('#fff1d8', 0.25)) +
      box(34, 50, 212, 350, 6, '#fff1d8') +
      box(48, 90, 184, 310, 8, '#c98f5c') +
      box(60, 102, 160, 290, 6, '#dba672') +
      oval(112, 136, 10, 15, palette.text) +
      oval(168, 136, 10, 15, palette.text) +
      dot(115, 130, 4, '#fff') +
      dot(171, 130, 4, '#fff') +
      line('M122 166Q140 184 158 166', palette.text, 6) +
      shape('M0 70L34 6H246L280 70Z', '#3fa7a0') +
      box(46, 198, 188, 184, 30, '#fff') +
      box(56, 208, 168, 164, 24, plate) +
      moved(72, 222, sign, 'scale(1.36)'),
  );
const pictured = (sign: Picture, size = 96): Picture => cabin('#fff3d6', inset(sign, 50 - size / 2, 50 - size / 2, size));

/** For each round the door for women and the one for men, from the plainest to the oddest. */
export const doors = [
  [cabin(PINK, skirt), cabin(BLUE, trousers)],
  [pictured(icon('high-heeled-shoe')), pictured(icon('mans-shoe'))],
  [
    cabin(PLUM, letters('M50 60V98M34 80H66M75 34A25 25 0 1 1 25 34A25 25 0 1 1 75 34')),
    cabin(PLUM, letters('M61 41L90 12M66 10H92V36M69 60A27 27 0 1 1 15 60A27 27 0 1 1 69 60')),
  ],
  [pictured(icon('lipstick')), pictured(icon('razor'))],
  [cabin(BLUE, skirt), cabin(PINK, trousers)],
  [pictured(icon('womans-hat')), pictured(icon('top-hat'))],
  [pictured(icon('dress')), pictured(icon('necktie'))],
  [pictured(icon('one-piece-swimsuit')), pictured(icon('shorts'))],
  [pictured(queen.bust(), 120), pictured(king.bust(), 120)],
  [cabin(PLUM, letters('M8 22L42 80M42 22L8 80M58 22L92 80M92 22L58 80')), cabin(PLUM, letters('M8 22L42 80M42 22L8 80M58 22L75 50L92 22M75 50V80'))],
] as const;

export const leg = (): Picture => drawing(44, 56, line('M18 4V40', '#fff1d8', 14) + shape('M6 54Q4 36 20 36Q42 38 42 54Z', '#2f8f88'));

/** Too late for any door. */
export const puddle = (): Picture =>
  drawing(
    300,
    124,
    oval(150, 62, 148, 56, '#f2cf4a') +
      oval(40, 92, 30, 18, '#f2cf4a') +
      oval(262, 96, 26, 15, '#f2cf4a') +
      oval(150, 58, 126, 44, '#fbe27c') +
      line('M42 52Q54 32 88 24', '#fffbe0', 6),
  );
/** A cloud of what somebody could not hold in. */
export const wind = (): Picture =>
  drawing(
    190,
    150,
    each(
      [
        [52, 86, 44],
        [92, 56, 46],
        [138, 76, 44],
        [98, 102, 42],
      ],
      ([x, y, r]) => dot(x, y, r, '#c3d86a'),
    ) + line('M40 84Q52 62 72 72M118 58Q138 52 148 74', '#94ac3c', 7),
  );

/** How much smaller something is up there than down here. The doors keep to it. */
const far = (y: number): number => 0.4 + (570 - y) / 1320;

/** A running track that comes from far above, with people who have nothing better to do than to look on. */
export const runningTrack = (): Picture => {
  const { width, height } = PLACE;
  const strip = (from: number, to: number, fill: string) => {
    const corner = (y: number, x: number) => `${width / 2 + x * far(y)} ${height / 2 - y}`;
    return shape(`M${corner(850, from)}L${corner(850, to)}L${corner(-850, to)}L${corner(-850, from)}Z`, fill);
  };
  const beside = (thing: Picture, y: number, x: number, size = 1) => hung(thing, x * far(y), y + (thing.height * size * far(y)) / 2, size * far(y));
  return drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#a5dc7a') +
      strip(-372, 372, '#86c562') +
      strip(-360, 360, '#e98a66') +
      strip(-360, 0, '#f09a76') +
      each([-356, 0, 356], (x) => strip(x - 5, x + 5, '#fff')) +
      beside(tree(), 590, -640) +
      beside(tree('#4fae5c'), 570, 640) +
      beside(boy.whole('happy', 'pointingRight'), 215, -450, 0.54) +
      beside(aunt.whole('shocked', 'gasping'), 92, -422, 0.54) +
      beside(uncle.whole('suspicious', 'crossedArms'), 215, 445, 0.54) +
      beside(grandmother.whole('smug', 'pointingLeft'), 92, 424, 0.54) +
      beside(flowerBed(), -10, -500) +
      beside(bush(), -20, 490),
  );
};

/** What happens behind it is nobody's business. */
export const halfDoor = (): Picture =>
  drawing(
    336,
    180,
    box(0, 0, 336, 180, 12, shaded('#7fc8c0', 0.25)) +
      box(8, 8, 320, 160, 8, '#7fc8c0') +
      box(24, 24, 288, 128, 8, '#a3dad3') +
      box(126, 32, 84, 112, 16, PINK) +
      moved(124, 38, skirt, 'scale(.88)') +
      dot(292, 88, 10, '#ffc83d'),
  );
