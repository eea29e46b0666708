/*
 * Draws shoes and socks for both legs of a stance as SVG text. What covers the foot is drawn
 * around the ankle and set in place by `atFoot`; what covers the leg is a stroke along that leg's
 * own path, mostly cut to a stretch of it by dashes. The exported lookups go through the legs and
 * join these pieces, leg before foot. Later pieces hide earlier ones, so the order matters.
 */
import { box, dot, each, line, moved, oval, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';
import { atFoot, type Leg, legsIn, type Stance } from './body';

export type Shoes = keyof typeof shoes;
export type Socks = keyof typeof socks;

/** A part of the leg, from 0 at the hip to 100 at the ankle. */
const around = ({ way }: Leg, colour: string, width: number, from: number, to = 100): string =>
  line(way, colour, width, `pathLength="100" stroke-dasharray="0 ${from} ${to - from} 300" style="stroke-linecap:butt"`);

interface Shoe {
  /** Around the ankle: see `atFoot`. */
  readonly foot: string;
  /** Around the leg, below the foot's part. */
  readonly shaft?: (leg: Leg) => string;
}

/**
 * Also the base of `crystal` and `longBoots`, so a change of its outline shows in all three.
 */
const pump = (c: string) =>
  shape('M-13 -9Q-16 0 -12 8L-10 17H-6L-4 10Q4 8 10 15H25Q29 9 20 3Q10 -2 6 -9Q-2 2 -13 -9Z', c) +
  shape('M10 15H25Q27 12 25 9Q16 9 8 11Z', shaded(c, 0.3)) +
  line('M13 3Q17 5 20 7', lighter(c, 0.5), 2.5);

/**
 * Foot parts are drawn around 0, 0, with the toe towards positive x and the lowest point between y
 * 13 and 17. A new shoe has to keep to that.
 */
const shoes = {
  /** With the highest heels. */
  pumps: (c: string): Shoe => ({ foot: pump(c) }),
  /** The same with a buckle full of stones. */
  crystal: (c: string): Shoe => ({
    foot: pump(c) + each([-5, 1, 7], (x, i) => dot(x + 4, -1 + i * 3, 2.8, '#ffffff')) + dot(17, 7, 2.4, '#ffffff'),
  }),
  /** Up to the knee. */
  longBoots: (c: string): Shoe => ({
    foot: pump(c) + shape('M-13 -10H13L14 2Q4 4 -13 2Z', c),
    // From 44 to 100 the dashes read `0 44 56 300`: no dash, a gap of 44, 56 painted, then a gap
    // longer than the leg. The cuff comes second and is 2 wider, so it stands out by 1 on either
    // side.
    shaft: (leg) => around(leg, c, 27, 44) + around(leg, lighter(c, 0.28), 29, 44, 50),
  }),
  // `worn` repeats this outline in its own text, so a change here does not reach it.
  sneakers: (c: string): Shoe => ({
    foot:
      shape('M-15 8Q-17 -10 -2 -10Q6 -10 10 -3Q24 0 23 8Z', c) +
      box(-17, 6, 42, 8, 4, '#ffffff') +
      line('M-2 -4L6 -7M2 1L10 -3', '#ffffff', 2.8) +
      line('M-11 2Q-4 4 2 2', lighter(c, 0.6), 3),
  }),
  /** Flat, with a strap, for school and for good girls. */
  strapped: (c: string): Shoe => ({
    foot:
      shape('M-16 13Q-18 -1 -13 -3Q0 6 10 -3Q22 0 22 13Z', c) +
      line('M-14 -4Q0 -8 13 -4', c, 4) +
      dot(12, -3, 2.6, '#ffd23e') +
      oval(12, 5, 5, 2.2, '#ffffff', 'opacity=".6"'),
  }),
  /** Of red silk, with a flower. */
  embroidered: (c: string): Shoe => ({
    foot:
      shape('M-16 10Q-18 -2 -12 -4Q0 6 10 -4Q22 -2 27 -6Q28 8 20 10Z', c) +
      box(-16, 8, 38, 5, 2.5, '#fff3d6') +
      each([0, 72, 144, 216, 288], (a) => `<circle cx="11" cy="-.5" r="2.6" fill="#ffd23e" transform="rotate(${a} 11 3)"/>`) +
      dot(11, 3, 2, '#ffffff'),
  }),
  /** Of plastic, for the bathroom. */
  slippers: (c: string): Shoe => ({
    foot: box(-17, 6, 41, 8, 4, darker(c, 0.2)) + shape('M-8 8Q-9 -9 5 -9Q19 -8 21 8Z', c) + line('M-2 -3L12 3M6 -7L17 -1', lighter(c, 0.55), 3),
  }),
  /** Of plush, with ears. */
  bunnies: (c: string): Shoe => ({
    foot:
      oval(-2, -16, 5, 11, c, 'transform="rotate(-12 -2 -8)"') +
      oval(11, -16, 5, 11, c, 'transform="rotate(12 11 -8)"') +
      oval(-2, -15, 2.2, 7, '#ff9fb8', 'transform="rotate(-12 -2 -8)"') +
      oval(11, -15, 2.2, 7, '#ff9fb8', 'transform="rotate(12 11 -8)"') +
      shape('M-18 14Q-20 -10 3 -10Q26 -10 25 14Z', c) +
      dot(-3, 1, 2.4, '#3a2430') +
      dot(12, 1, 2.4, '#3a2430') +
      oval(4.5, 6, 3.4, 2.6, '#ff7f9c'),
  }),
  flipFlops: (c: string): Shoe => ({
    foot: box(-17, 7, 40, 7, 3.5, c) + line('M-12 6Q-2 -6 8 6Q12 -4 15 -4', darker(c, 0.12), 4.5) + dot(9, 5, 2.6, '#ffffff'),
  }),
  /** For the rain. */
  wellies: (c: string): Shoe => ({
    foot:
      shape('M-17 13Q-17 -10 -10 -10H11Q12 -4 21 0Q27 4 26 13Z', c) +
      box(-18, 9, 45, 6, 3, darker(c, 0.28)) +
      line('M15 2Q20 4 21 7', '#ffffff', 3, 'opacity=".7"'),
    shaft: (leg) => around(leg, c, 31, 58) + around(leg, darker(c, 0.2), 33, 58, 65),
  }),
  /** For divers. */
  flippers: (c: string): Shoe => ({
    foot:
      shape('M-14 8Q-14 -10 0 -10Q10 -10 14 -3L52 2Q48 8 54 16H-8Q-14 14 -14 8Z', c) +
      line('M18 2L49 6M17 8L50 12', lighter(c, 0.5), 3) +
      oval(-1, -3, 7, 4, shaded(c, 0.35)),
  }),
  /** A toe looks out. */
  worn: (c: string): Shoe => ({
    foot:
      shape('M-15 8Q-17 -10 -2 -10Q6 -10 10 -3Q24 0 23 8Z', c) +
      box(-17, 7, 41, 6, 2, '#cfc4b0') +
      oval(17, 5, 6.5, 5, '#3a2c2c') +
      oval(18, 5, 4.6, 4, '#f8cfac') +
      `<g transform="rotate(-14 -4 0)">${box(-11, -5, 12, 8, 1.5, lighter(c, 0.45))}</g>` +
      line('M0 -6l5 -2M-9 -5l3 3', '#ffffff', 1.8),
  }),
} satisfies Record<string, (colour: string) => Shoe>;

export const shoesOf = (name: Shoes, colour: string, stance: Stance): string => {
  const { foot, shaft } = shoes[name](colour) as Shoe;
  // A shoe without a shaft gives an empty text here; otherwise the word "undefined" would land in
  // the SVG. The foot follows, so that it lies over the shaft's lower end.
  return each(legsIn(stance), (leg) => (shaft?.(leg) ?? '') + atFoot(leg, foot));
};

/** A foot in a sock. */
const socked = (colour: string): string => shape('M-10.5 -18V-13Q-15 -5 -14 10H17Q17 -4 10.5 -13V-18Z', colour);

/** Over the skin of leg and foot. */
const bands = (leg: Leg, from: number, colours: readonly string[], step = 7): string =>
  each(Math.ceil((100 - from) / step), (i) =>
    around(leg, colours[i % colours.length] as string, 21, from + i * step, Math.min(100, from + (i + 1) * step)),
  );

/**
 * The strokes are at most 22.5 wide and the boot shafts at least 27, so a boot painted over a sock
 * hides it on the leg.
 */
const socks = {
  /** Thin, and up to the hip. */
  stockings: (leg: Leg, c: string) => around(leg, c, 21, 0) + atFoot(leg, socked(c)),
  // Three thin lines run down the leg, and a wide dashed stroke lays bars of 2.4 across it, one
  // every 10.4 of its 100.
  fishnets: (leg: Leg, c: string) =>
    each([-7, 0, 7], (x) => moved(x, 0, line(leg.way, c, 1.6))) +
    line(leg.way, c, 21, 'pathLength="100" stroke-dasharray="2.4 8" style="stroke-linecap:butt"') +
    atFoot(leg, socked(c)),
  /** Up to the knee, with two rings. */
  kneeHigh: (leg: Leg, c: string) =>
    around(leg, c, 22, 56) + around(leg, darker(c, 0.25), 22.5, 60, 64) + around(leg, darker(c, 0.25), 22.5, 68, 72) + atFoot(leg, socked(c)),
  // Eight bands of 7 fill 44 to 100, from the colour at the top to white at 93.
  striped: (leg: Leg, c: string) => bands(leg, 44, [c, '#ffffff']) + atFoot(leg, socked(c)),
  // The colour asked for is ignored. Bands of 8 make seven for six colours, so the last, 92 to
  // 100, takes `6 % 6` and is red again above the violet foot.
  rainbow: (leg: Leg, _: string) =>
    bands(leg, 44, ['#f2483f', '#ff9c3c', '#ffd23e', '#4fc46a', '#3f9df0', '#9a5fe0'], 8) + atFoot(leg, socked('#9a5fe0')),
} satisfies Record<string, (leg: Leg, colour: string) => string>;

/**
 * Unlike a shoe, which is built once for both legs, a sock is built for each leg, as its strokes
 * need that leg's path.
 */
export const socksOf = (name: Socks, colour: string, stance: Stance): string => each(legsIn(stance), (leg) => socks[name](leg, colour));

export const shoeNames = Object.keys(shoes) as Shoes[];
export const sockNames = Object.keys(socks) as Socks[];
