import { randomFrom } from '../chance';
import type { Band, Curve, Layer } from '../recipe';

/** Moments at a steady pace, the last with time enough to be heard. */
export const every = (gap: number, until: number, from = 0): number[] =>
  Array.from({ length: Math.max(1, Math.floor((until - from) / gap + 0.5)) }, (_, i) => from + i * gap);

/** Moments by chance. */
export function scattered(count: number, until: number, seed = 0): number[] {
  const random = randomFrom(seed);
  return Array.from({ length: Math.max(1, Math.round(count)) }, () => random() * until);
}

/** The same thing a few times, each a little different, as nothing real repeats exactly. */
export const several = (count: number, make: (i: number, chance: number) => Layer | readonly Layer[]): Layer[] => {
  const random = randomFrom(count);
  return Array.from({ length: count }, (_, i) => make(i, random())).flat();
};

/** A layer whose loudness stays, and can so be given in parts. */
type Simple = Partial<Omit<Layer, 'loud'>> & { readonly loud?: number };

/** What rings when something is struck: its own tone and further ones, each at so many times its pitch and so loud. */
export const struck = (
  pitch: number,
  length: number,
  overtones: Readonly<Record<number, number>>,
  { loud: all = 1, ...more }: Simple = {},
): Layer[] =>
  Object.entries({ 1: 1, ...overtones }).map(([times, loud]) => ({
    ...more,
    pitch: pitch * Number(times),
    length: length / Math.sqrt(Number(times)),
    loud: loud * all,
  }));

/** A short burst of noise of one colour: a click, a rustle, a puff. */
export const puff = (pitch: Curve, length: number, more: Partial<Layer> = {}, sharp = 1.5): Layer => ({
  wave: 'noise',
  length,
  bands: [{ pitch, sharp }],
  ...more,
});

/** Where a mouth resonates for each vowel. */
const vowels: Record<string, readonly [number, number, number]> = {
  a: [800, 1250, 2700],
  e: [480, 1800, 2600],
  i: [320, 2100, 2900],
  o: [480, 850, 2600],
  u: [330, 700, 2500],
  m: [240, 900, 2200],
};

/** A mouth that goes through vowels: "miau" is a cat. A small head has a `size` above 1. */
export const mouth = (spoken: string, size = 1): Band[] =>
  [1, 1, 0.5].map((loud, i) => ({ loud, sharp: 3, pitch: [...spoken].map((vowel) => (vowels[vowel]?.[i] ?? 500) * size) }));

/** Somebody's voice, for as long as one breath. */
export const voice = (spoken: string, pitch: Curve, length: number, more: Partial<Layer> = {}, size = 1): Layer => ({
  wave: 'saw',
  pitch,
  length,
  attack: 0.03,
  release: length * 0.4,
  bands: mouth(spoken, size),
  below: 3200,
  ...more,
});

/** Time in which the end of an endless sound gives way to its beginning. */
const SEAM = 0.4;

/** A noise that goes on, and can go on for ever. */
export const stream = (pitch: Curve, length: number, more: Partial<Layer> = {}, sharp = 1): Layer =>
  puff(pitch, length + SEAM, { attack: SEAM, release: SEAM, ...more }, sharp);

/** A tone that goes on, and can go on for ever: a quarter of a wave between end and beginning keeps their sum as loud as each. */
export const hum = (pitch: number, length: number, more: Partial<Layer> = {}): Layer => ({
  pitch: (Math.round(pitch * length) + 0.25) / length,
  length: length + SEAM,
  attack: SEAM,
  release: SEAM,
  ...more,
});
