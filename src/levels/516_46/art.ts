import { aunt, grandmother, uncle, youngWoman } from '../../art/cast';
import { box, dot, drawing, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { hung, PLACE } from '../../art/places';
import { bush, flowerBed, tree } from '../../art/things/city';
import type { Picture } from '../../engine';

export const her = youngWoman.with({ clothes: 'hoodie', colour: '#7d6ff0', second: '#f7f4ee' });
/** The new trousers, after all. */
export const soaked = her.with({ second: '#e3c95f' });

const PINK = '#ef5f8f';
const BLUE = '#3f7fd0';
const PLUM = '#8a6fb8';

const skirt = dot(50, 16, 13, '#fff') + shape('M39 34H61L78 76H62V98H38V76H22Z', '#fff');
const trousers = dot(50, 16, 13, '#fff') + shape('M28 34H72V70H64V98H53V74H47V98H36V70H28Z', '#fff');
const letters = (ways: string) => line(ways, '#fff', 10);

/** A toilet that has legs, behind its sign. */
const cabin = (plate: string, sign: string): Picture =>
  drawing(
    280,
    400,
    box(24, 150, 232, 250, 10, shaded('#fff1d8', 0.25)) +
      box(34, 160, 212, 240, 6, '#fff1d8') +
      box(56, 200, 168, 200, 8, '#c98f5c') +
      box(70, 214, 140, 172, 6, '#dba672') +
      dot(200, 306, 9, '#ffc83d') +
      shape('M10 156L36 128H244L270 156Z', '#3fa7a0') +
      box(46, 4, 188, 176, 30, '#fff') +
      box(56, 14, 168, 156, 24, plate) +
      `<g transform="translate(72 24) scale(1.36)">${sign}</g>`,
  );
const pictured = (sign: Picture): Picture => cabin('#fff3d6', inset(sign, 2, 2, 96));

/** Each door for women with the one for men beside it, from the plainest to the oddest. */
export const doors = {
  skirt: cabin(PINK, skirt),
  trousers: cabin(BLUE, trousers),
  heels: pictured(icon('high-heeled-shoe')),
  laces: pictured(icon('mans-shoe')),
  venus: cabin(PLUM, letters('M50 60V98M34 80H66M75 34A25 25 0 1 1 25 34A25 25 0 1 1 75 34')),
  mars: cabin(PLUM, letters('M61 41L90 12M66 10H92V36M69 60A27 27 0 1 1 15 60A27 27 0 1 1 69 60')),
  lipstick: pictured(icon('lipstick')),
  razor: pictured(icon('razor')),
  blueSkirt: cabin(BLUE, skirt),
  pinkTrousers: cabin(PINK, trousers),
  sunHat: pictured(icon('womans-hat')),
  topHat: pictured(icon('top-hat')),
  dress: pictured(icon('dress')),
  tie: pictured(icon('necktie')),
  hen: pictured(icon('chicken')),
  cock: pictured(icon('rooster')),
  princess: pictured(icon('princess')),
  prince: pictured(icon('prince')),
  xx: cabin(PLUM, letters('M8 22L42 80M42 22L8 80M58 22L92 80M92 22L58 80')),
  xy: cabin(PLUM, letters('M8 22L42 80M42 22L8 80M58 22L75 50L92 22M75 50V80')),
};

export const leg = (): Picture => drawing(44, 56, line('M18 4V40', '#8f5429', 13) + shape('M6 54Q4 36 20 36Q42 38 42 54Z', '#e8604a'));

export const cloud = (): Picture =>
  drawing(
    220,
    150,
    [
      [60, 84, 44],
      [112, 62, 54],
      [164, 88, 42],
      [110, 102, 44],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, '#b6cf5c'))
      .join('') + line('M52 84Q66 66 82 84M104 60Q122 40 140 62M136 100Q150 86 166 100', '#8fae3c', 8),
  );

export const puddle = (): Picture =>
  drawing(
    300,
    90,
    shape('M30 54Q2 34 40 26Q60 4 120 12Q180 -4 224 16Q296 18 288 46Q296 74 224 74Q180 92 120 80Q50 88 30 54Z', '#ffe06a') +
      oval(96, 32, 34, 8, '#fff7c9') +
      oval(206, 56, 22, 6, '#fff7c9'),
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
      [-356, 0, 356].map((x) => strip(x - 5, x + 5, '#fff')).join('') +
      beside(tree(), 590, -620) +
      beside(tree('#4fae5c'), 600, 600) +
      beside(tree(), 420, 660) +
      beside(bush(), 300, -620) +
      beside(uncle.whole('suspicious', 'crossedArms'), 250, 470, 0.9) +
      beside(aunt.whole('shocked', 'gasping'), 200, -470, 0.9) +
      beside(grandmother.whole('smug', 'pointingLeft'), 90, 470, 0.9) +
      beside(flowerBed(), 50, -560) +
      beside(bush(), -70, 540),
  );
};

/** The lower half of a cabin's door: what happens behind it is nobody's business. */
export const halfDoor = (): Picture =>
  drawing(
    330,
    250,
    box(0, 0, 330, 250, 12, shaded('#7fc8c0', 0.2)) +
      box(10, 10, 310, 230, 8, '#7fc8c0') +
      box(28, 28, 274, 194, 8, '#a3dad3') +
      box(120, 60, 90, 130, 16, PINK) +
      `<g transform="translate(124 72) scale(.84)">${skirt}</g>` +
      dot(292, 126, 10, '#ffc83d'),
  );
