/*
 * Renders the game's sounds to samples and measures them, and checks how tunes and babble are laid
 * out before rendering. The first test goes through the effects and tunes by their exports, so a
 * new one is covered as soon as it is exported. The others look at the layers of a recipe, at
 * their pitches and starting times, which needs no samples.
 */
import { expect, test } from 'vitest';
import { type Speaker, speech } from '../src/sound/babble';
import { endless } from '../src/sound/clip';
import * as effects from '../src/sound/effects';
import type { Instrument } from '../src/sound/music/instruments';
import { tune } from '../src/sound/music/tune';
import * as tunes from '../src/sound/music/tunes';
import type { Sound } from '../src/sound/recipe';
import { Filter } from '../src/sound/space';
import { render } from '../src/sound/synth';

const RATE = 24_000;
const top = (samples: Float32Array) => samples.reduce((most, x) => Math.max(most, Math.abs(x)), 0);
/** What is left behind a phone's small loudspeaker, which gives back little of the low tones. */
const onPhone = (samples: Float32Array) => {
  // Two filters in a row cut the low tones more steeply than one. Each call makes new ones, so no
  // sound starts with what the last one left in them.
  const [first, second] = [new Filter(RATE, 450), new Filter(RATE, 450)];
  return samples.map((x) => second.high(first.high(x)));
};
/** The largest step between two samples: a click is larger than the sound around it. */
const step = (samples: Float32Array) => samples.reduce((most, x, i) => (i ? Math.max(most, Math.abs(x - (samples[i - 1] as number))) : 0), 0);

test('every sound, short or endless, is heard, jumps at nobody and ends without a click', { timeout: 90_000 }, () => {
  const sounds: [string, Sound][] = [
    ...Object.entries(effects).flatMap(([name, make]): [string, Sound][] => [
      [`short ${name}`, make(0.3)],
      [`endless ${name}`, endless(make())],
    ]),
    ...Object.entries(tunes).map(([name, make]): [string, Sound] => [name, make()]),
  ];
  for (const [name, sound] of sounds) {
    const samples = render(sound, RATE);
    expect(samples.length, name).toBe(Math.round(sound.length * RATE));
    expect(top(onPhone(samples)), name).toBeGreaterThan(0.04);
    expect(top(samples), name).toBeLessThanOrEqual(0.601);
    // The seam is where a sound ends: a loop goes on with its first sample, any other with
    // silence. That step may be no larger than the largest inside the sound, or 0.001 for very
    // smooth ones.
    const seam = [samples.at(-1) as number, sound.loop ? (samples[0] as number) : 0];
    expect(step(Float32Array.from(seam)), name).toBeLessThanOrEqual(Math.max(0.001, step(samples)));
  }
});

test('a tune is read from its text: notes and tones of the chord, held, together, repeated', () => {
  const heard: string[] = [];
  const play: Instrument = (pitch, length) => {
    heard.push(`${Math.round(pitch)} ${length}`);
    return [{ pitch, length }];
  };
  const written = (notes: string) => tune({ tempo: 120, chords: 'C Am', parts: [{ play, notes }] });
  // At tempo 120 a beat takes 0.5 s and each of the eight signs 0.25 s, so the text fills 2 s, one
  // chord. It is played again for the second chord, which makes 4 s. `A4 - -` is held for 0.75 s,
  // and `x` has pitch 0.
  const { length, layers } = written('A4 - - . 1+3 . x .');
  expect(length).toBe(4);
  // Equal notes are made once: the third of A minor is the C from before.
  expect(heard).toEqual(['440 0.75', '523 0.25', '659 0.25', '0 0.25', '440 0.25']);
  // A4 does not depend on the chord, so its one layer is used at 0 s and again at 2 s.
  expect(layers[0]?.at).toEqual([0, 2]);
  expect(() => written('H4 . . .')).toThrow('H4');
  expect(() => written('1 . .')).toThrow('fit');
});

test('a babble has a syllable for each letter, keeps silent at commas, and asks', () => {
  const { layers } = speech(1.2, 1, '好，你呢好？');
  // Six signs share 1.2 s, so each takes 0.2 s. The comma uses up the second place in silence, and
  // the next syllable starts at 0.4 s.
  expect(layers.map(({ at }) => Math.round((at as number) * 10))).toEqual([0, 4, 6, 8]);
  // Both are the same letter, so the falling and the rising pitch come from the place in the
  // sentence.
  const [first, last] = [layers[0]?.pitch, layers.at(-1)?.pitch].map((pitch) => pitch as number[]);
  expect(first?.[2]).toBeLessThan(first?.[0] as number);
  expect(last?.[2]).toBeGreaterThan(last?.[0] as number);
});

test('whoever speaks has a voice of his own kind: no man is higher than a child, and two men are told apart', () => {
  // Takes the highest pitch of one syllable. A layer without a pitch counts as 0, since
  // `undefined` would turn the maximum into NaN.
  const pitch = (number: number, speaker: Speaker) => Math.max(...speech(1, number, '啊', speaker).layers.flatMap(({ pitch = 0 }) => pitch));
  const numbers = [0, 1, 2, 3, 4, 5, 6, 7];
  // The highest man is compared with the lowest child, so the ranges may not even touch.
  expect(Math.max(...numbers.map((i) => pitch(i, 'man')))).toBeLessThan(Math.min(...numbers.map((i) => pitch(i, 'child'))));
  expect(new Set(numbers.map((i) => pitch(i, 'man'))).size).toBe(numbers.length);
});
