/*
 * Builds the paint of a made-up face as SVG text, one look per entry of a table. Small helpers
 * mirror ovals and strokes around the middle line at x 384. The table joins their text once, when
 * the module loads, so the helpers have to stand above it. Callers look up a finished look by
 * name; nothing is drawn anew for them.
 */
import { dot, line, oval, shape } from '../drawing';

export type MakeUp = keyof typeof styles;

/** On the skin, on the lips, and over everything. */
interface Painted {
  readonly under: string;
  readonly lips: string;
  /**
   * Undefined in `light` and `smeared`, so check it before joining it to other text.
   */
  readonly over?: string;
}

/**
 * The eyes lie 80 to either side of x 384, and `side` points outwards: `x + side * 5` gives 299
 * and 469, so one formula serves both.
 */
const eyes = (draw: (x: number, side: -1 | 1) => string) => draw(304, -1) + draw(464, 1);
const eyeShadow = (colour: string, opacity = 0.7) => eyes((x, side) => oval(x + side * 5, 390, 55, 42, colour, `opacity="${opacity}"`));
const wings = (width = 11) => eyes((x, side) => line(`M${x + side * 36} 398L${x + side * 66} 372`, '#2a1416', width));
const cheeks = (colour: string, opacity: number, rx = 38, ry = 24) =>
  oval(256, 478, rx, ry, colour, `opacity="${opacity}"`) + oval(512, 478, rx, ry, colour, `opacity="${opacity}"`);

/**
 * Later text is painted over earlier text: in `clown` the blue marks must follow the white ovals.
 * `satisfies` checks the entries yet keeps their exact names, which `MakeUp` is made of.
 */
const styles = {
  /** Hardly there, and takes an hour. */
  light: {
    under:
      cheeks('#ff8f9f', 0.6) +
      eyeShadow('#ffab9c', 0.45) +
      oval(246, 462, 9, 5, '#fff', 'opacity=".8"') +
      oval(522, 462, 9, 5, '#fff', 'opacity=".8"'),
    lips: '#ff7488',
  },
  /** Red lips and golden lids, to be looked after in the street. */
  evening: {
    under: cheeks('#e8505f', 0.45) + eyeShadow('#c9922e', 0.7),
    lips: '#d3122f',
    over: wings() + dot(450, 552, 6.5, '#3a1418'),
  },
  /** A bride's from old times, with a flower on her forehead. */
  bridal: {
    under: eyes((x, side) => oval(x + side * 26, 402, 62, 46, '#f04a50', 'opacity=".42"')) + cheeks('#f2555c', 0.4),
    lips: '#d3122f',
    over:
      wings(9) +
      shape(
        'M384 262Q398 286 384 304Q370 286 384 262ZM376 304Q352 304 346 284Q366 282 376 304ZM392 304Q416 304 422 284Q402 282 392 304Z',
        '#d8202f',
      ) +
      dot(384, 314, 6, '#ffc83d'),
  },
  /** Two apples and a cherry, as the village likes it. */
  village: {
    under: dot(256, 474, 46, '#f0303c', 'opacity=".85"') + dot(512, 474, 46, '#f0303c', 'opacity=".85"') + eyeShadow('#4fb04a', 0.75),
    lips: '#e0121f',
    over: line('M246 340Q300 304 366 340M402 340Q468 304 522 340', '#1d1418', 24) + dot(384, 258, 13, '#e0121f'),
  },
  clown: {
    under:
      oval(304, 392, 70, 84, '#ffffff') +
      oval(464, 392, 70, 84, '#ffffff') +
      oval(384, 520, 106, 50, '#ffffff') +
      eyes((x) => shape(`M${x - 20} 372L${x} 304L${x + 20} 372ZM${x - 15} 450L${x} 502L${x + 15} 450Z`, '#3f7df0')),
    lips: '#e8202f',
    over: dot(384, 466, 35, '#f2382f') + oval(372, 453, 10, 7, '#fff', 'opacity=".75"'),
  },
  /** After a night of tears. */
  smeared: {
    under:
      eyeShadow('#3b2f52', 0.7) +
      line('M286 446Q280 486 288 522M318 448Q322 474 316 500M452 448Q446 478 452 506M484 446Q492 490 482 528', '#2c2438', 9, 'opacity=".75"') +
      shape('M410 500Q470 476 524 452Q512 500 432 534Z', '#e0304a', 'opacity=".7"'),
    lips: '#e0304a',
  },
} satisfies Record<string, Painted>;

export const makeUpOf = (name: MakeUp): Painted => styles[name];

export const makeUpNames = Object.keys(styles) as MakeUp[];
