/*
 * Builds stage sounds, from fanfares to ghosts, mostly by mapping a list of pitches to layers
 * whose index sets the start. Presets are changed by spreading them first and naming the new
 * values after: sadTrombone so replaces the vibrato of brass, and ghost the saw wave of voice; the
 * other way round, the preset would win. In dream the gap and the end both scale with length, so
 * it has 13 notes at any length: five, the same five an octave higher, then three low again. The
 * closing chord of fanfare starts at 0.45 and lasts length - 0.5, so the length must be above 0.5.
 */
import type { Curve, Layer, Sound } from '../recipe';
import { every, puff, scattered, struck, voice } from './parts';

/**
 * One note of a brass instrument, with `below` opening from 700 to 2200 and settling at 1800 for
 * the swell of the tone. The fades are fixed and together take 0.11, which is exactly the length
 * of the short notes in fanfare: these rise and fall with nothing held between. Keep notes at
 * least that long. `pitch` may be a curve, which sadTrombone uses to let each note sag, the last
 * by a tenth, from 277 to about 249. There is no parameter for further settings, so callers change
 * the returned layer by spreading it.
 */
const brass = (pitch: Curve, at: number, length: number): Layer => ({
  wave: 'saw',
  pitch,
  at,
  length,
  attack: 0.03,
  release: 0.08,
  vibrato: [5, 0.15],
  below: [700, 2200, 1800],
});

/** Ta-daa! */
export const fanfare = (length = 1.6): Sound => ({
  length,
  room: 0.3,
  layers: [
    ...[0, 0.14, 0.28].flatMap((at) => [brass(523, at, 0.11), brass(392, at, 0.11)]),
    ...[523, 659, 784, 1047].map((pitch) => brass(pitch, 0.45, length - 0.5)),
  ],
});

/** Wah, wah, waaah. */
export const sadTrombone = (length = 1.8): Sound => ({
  length,
  room: 0.15,
  layers: [311, 294, 277].map((pitch, i) => ({
    ...brass(i < 2 ? [pitch, pitch * 0.97] : [pitch, pitch * 0.9], i * length * 0.22, i < 2 ? length * 0.2 : length * 0.54),
    vibrato: [6, i < 2 ? 0.1 : 0.6] as const,
    below: [500, 1500, 800],
  })),
});

/** A trumpet calls. */
export const trumpet = (length = 1): Sound => ({ length, room: 0.2, layers: [brass(523, 0, length * 0.2), brass(784, length * 0.24, length * 0.7)] });

/** The suona of weddings and funerals. */
export const suona = (length = 1.8): Sound => ({
  length,
  room: 0.2,
  volume: 0.8,
  layers: [587, 659, 784, 880, 784].map((pitch, i) => ({
    wave: 'saw',
    pitch: [pitch * 0.94, pitch, pitch, pitch],
    at: (i * length) / 5.5,
    length: length / (i < 4 ? 5.2 : 3.5),
    attack: 0.02,
    release: 0.06,
    vibrato: [7, 0.5],
    bands: [
      { pitch: 1100, sharp: 2 },
      { pitch: 2100, sharp: 3, loud: 0.5 },
    ],
    below: 2800,
  })),
});

/** One beat on a drum. */
export const drum = (length = 0.4): Sound => ({
  length,
  layers: [
    { pitch: [190, 95], length: length * 0.9, loud: 0.7 },
    { pitch: [420, 300], length: length / 2, loud: 0.5 },
    puff(1200, 0.1, { loud: 2.5 }, 0.7),
  ],
});

/** A ghost, more funny than dreadful. */
export const ghost = (length = 1.8): Sound => ({
  length,
  room: 0.5,
  volume: 0.8,
  layers: [
    { ...voice('uou', [260, 430, 340, 230], length, { attack: 0.3, release: 0.6, vibrato: [5, 0.6] }), wave: 'triangle' },
    puff([500, 900, 500], length, { attack: 0.4, release: 0.6, loud: 0.3 }, 4),
  ],
});

/** Boo! A start that does nobody any harm. */
export const scare = (length = 1.2): Sound => ({
  length,
  room: 0.35,
  layers: [233, 277, 330, 392]
    .map(
      (pitch): Layer => ({
        wave: 'saw',
        pitch: [pitch * 0.94, pitch],
        length,
        attack: 0.015,
        release: length * 0.8,
        vibrato: [8, 0.3],
        below: [2400, 900],
      }),
    )
    .concat({ pitch: [120, 60], length: 0.5, loud: 1.2 }, puff(900, 0.1)),
});

/** Something is wrong here: two low notes that wait. */
export const suspense = (length = 2): Sound => ({
  length,
  room: 0.4,
  layers: [220, 233].map((pitch, i) => ({
    wave: 'saw',
    pitch,
    at: i * length * 0.4,
    length: length * 0.58,
    attack: 0.08,
    release: length * 0.4,
    tremolo: [9, 0.5],
    below: 1600,
  })),
});

/** A glimpse of the past, a change of place. */
export const dream = (length = 1.5): Sound => ({
  length,
  room: 0.5,
  volume: 0.8,
  layers: every(length / 16, length * 0.8).flatMap((at, i) =>
    struck([523, 587, 659, 784, 880][i % 5]! * (i % 10 < 5 ? 1 : 2), 0.5, { 2: 0.2 }, { at }),
  ),
});

/** Confetti and poppers. */
export const party = (length = 1.2): Sound => ({
  length,
  room: 0.2,
  layers: [
    puff([1500, 400], 0.12, { at: [0, 0.13], loud: 2 }),
    { pitch: [330, 800], length: 0.08, at: [0, 0.13] },
    puff(2400, 0.03, { at: scattered(length * 16, length * 0.9), loud: 0.5 }, 2),
    { wave: 'saw', pitch: [500, 760, 740], length: length * 0.5, at: 0.3, attack: 0.03, release: 0.1, tremolo: [32, 0.5], below: 1800, loud: 0.5 },
  ],
});
