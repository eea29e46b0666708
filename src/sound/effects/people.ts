/*
 * Builds the sounds people make with mouth, hands and feet. Breath and voice both get their bands
 * from mouth, one filtering noise and the other a saw wave, so the same vowels shape a sigh's air
 * and its tone. Repeated sounds take their moments from every and turn each into a small group: in
 * laugh and giggle the breath leads and the voice follows, in cry the sob comes first and the
 * breath after it. Offsets within a group are fixed, so a longer sound has more repeats, not
 * slower ones.
 */
import type { Layer, Sound } from '../recipe';
import { every, mouth, puff, scattered, several, voice } from './parts';

/**
 * The unvoiced partner of voice. `spoken` gives one point per letter in each of three bands: "ua"
 * moves them from 330 to 800, 700 to 1250 and 2500 to 2700, and a letter missing from the vowel
 * table counts as 500. Fades take 0.4 and 0.5 of the length, so they fit even the 0.04 breaths of
 * giggle. `more` comes last and replaces these values, so it needs finished times, not shares. A
 * caller who lengthens one fade should shorten the other too, as gasp does with 0.7 and 0.15 of
 * the length.
 */
const breath = (spoken: string, length: number, more: Partial<Layer> = {}): Layer => ({
  wave: 'noise',
  length,
  attack: length * 0.4,
  release: length * 0.5,
  bands: mouth(spoken),
  ...more,
});

/** Many hands. */
export const applause = (length = 2.5): Sound => ({
  length,
  room: 0.3,
  volume: 0.8,
  layers: several(8, (i, chance) => puff(900 + chance * 900, 0.045, { at: scattered(length * 11, length, i), loud: 0.6 + chance * 0.4 }, 2)),
});

/** A small crowd is happy. */
export const cheer = (length = 1.6): Sound => ({
  length,
  room: 0.3,
  volume: 0.8,
  layers: [
    ...several(9, (i, chance) =>
      voice(
        i % 2 ? 'eaa' : 'aea',
        [220 + i * 34, 380 + i * 45 + chance * 60, 330 + i * 34],
        length * 0.85,
        { at: chance * 0.12, attack: 0.1, vibrato: [4 + chance * 2, 0.5] },
        1.1 + chance * 0.3,
      ),
    ),
    breath('ea', length, { loud: 2.5 }),
    // Two whistle, and some clap.
    { pitch: [1500, 2700, 2300, 1600], length: length * 0.4, at: [length * 0.1, length * 0.55], attack: 0.03, release: 0.1, loud: 0.9 },
    puff(2200, 0.05, { at: scattered(length * 9, length * 0.8), loud: 8 }, 0.8),
  ],
});

/** Ha ha ha. */
export const laugh = (length = 1.2, pitch = 280): Sound => ({
  length,
  layers: every(0.17, length).flatMap((at, i, all) => {
    // Lets the laugh sink from 1.15 times the pitch towards 0.85, by the share of syllables
    // already past, so that short and long laughs fall over the same range. At the defaults there
    // are seven: the first has 322, the last 250. The lower end is never quite reached, as i stays
    // below all.length, and that is at least 1, so the division holds for very short lengths.
    const tone = pitch * (1.15 - (0.3 * i) / all.length);
    // One "ha": 0.06 of breath, with the voice starting 0.04 in so that the two overlap and are
    // heard as one syllable. The voice ends 0.16 after the start, just before the next syllable at
    // 0.17; a longer voice or a smaller gap would run them together. Within the syllable the tone
    // drops too, from about 354 to 274 in the first one. Loudness sinks from 1 to about 0.66 in
    // the last of seven.
    return [
      breath('a', 0.06, { at, loud: 0.8 }),
      voice('aa', [tone * 1.1, tone * 0.85], 0.12, { at: at + 0.04, loud: 1 - (0.4 * i) / all.length }, 1.1),
    ];
  }),
});

/** Hi hi. */
export const giggle = (length = 0.8): Sound => ({
  length,
  volume: 0.8,
  layers: every(0.12, length).flatMap((at, i) => [
    breath('i', 0.04, { at, loud: 0.5 }),
    voice('ea', [520 - i * 14, 450 - i * 14], 0.08, { at: at + 0.03 }, 1.3),
  ]),
});

/** Breath drawn in with surprise. */
export const gasp = (length = 0.5): Sound => ({
  length,
  volume: 0.8,
  layers: [
    breath('ua', length, { attack: length * 0.7, release: length * 0.15 }),
    voice('ua', [260, 420], length, { attack: length * 0.6, loud: 0.2 }),
  ],
});

/** Relief, or boredom. */
export const sigh = (length = 1): Sound => ({
  length,
  volume: 0.7,
  layers: [breath('ao', length, { attack: 0.15, release: length * 0.7 }), voice('ao', [240, 150], length, { loud: 0.3, release: length * 0.7 })],
});

/** Breath that comes and goes. */
export const breathing = (length = 2.4): Sound => ({
  length,
  volume: 0.6,
  layers: [breath('ue', length * 0.4, { loud: 0.7 }), breath('ao', length * 0.5, { at: length * 0.46 })],
});

/** Sobbing. */
export const cry = (length = 1.6): Sound => ({
  length,
  volume: 0.8,
  layers: every(0.53, length).flatMap((at, i) => [
    voice('uaau', [340, 440 - i * 20, 300 - i * 14], 0.42, { at, vibrato: [8, 0.9], release: 0.2 }, 1.15),
    breath('u', 0.1, { at: at + 0.42, loud: 0.6 }),
  ]),
});

/** Aah! A fright, not a horror. */
export const scream = (length = 0.9): Sound => ({
  length,
  room: 0.2,
  volume: 0.8,
  layers: [voice('eaa', [420, 760, 690], length, { attack: 0.04, vibrato: [9, 0.5], release: length * 0.3 }, 1.15)],
});

/** Somebody grumbles. */
export const grumble = (length = 0.8): Sound => ({ length, layers: [voice('moum', [130, 150, 95], length, { tremolo: [17, 0.4] })] });

/** Somebody walks. */
export const footsteps = (length = 1.6): Sound => ({
  length,
  volume: 0.8,
  layers: [0, 0.4].flatMap((from, i) => [
    puff(700 + i * 100, 0.08, { at: every(0.8, length, from), loud: 3 }, 1),
    { pitch: [150 + i * 15, 90], length: 0.07, at: every(0.8, length, from), loud: 0.4 },
    puff(2400, 0.03, { at: every(0.8, length, from + 0.05), loud: 0.7 }),
  ]),
});

/** Somebody or something huge walks. */
export const stomping = (length = 1.8): Sound => ({
  length,
  room: 0.2,
  layers: [{ pitch: [120, 55], length: 0.35, at: every(0.9, length), loud: 0.8 }, puff(600, 0.3, { at: every(0.9, length), loud: 5 }, 1)],
});

/** Mwah. */
export const kiss = (length = 0.35): Sound => ({
  length,
  layers: [
    puff([1300, 3600], 0.13, { attack: 0.12, release: 0.01 }, 5),
    puff(4200, 0.03, { at: 0.13, loud: 4 }, 0.8),
    { pitch: [900, 2400], length: 0.035, at: 0.13, loud: 0.4 },
    puff(2400, 0.09, { at: 0.15, loud: 0.5 }),
  ],
});

/** A swallow. */
export const gulp = (length = 0.45): Sound => ({
  length,
  layers: [
    { pitch: [660, 300], length: 0.12, release: 0.04 },
    { pitch: [320, 840], length: 0.12, at: 0.16 },
  ],
});

/** Crunching and munching. */
export const chew = (length = 1.2): Sound => ({
  length,
  layers: every(0.3, length).flatMap((at, i) => [
    puff([1500, 700], 0.1, { at, tremolo: [55, 0.9], loud: i % 2 ? 0.8 : 1.2 }, 1.5),
    puff(420, 0.06, { at: at + 0.12, loud: 0.6 }, 3),
  ]),
});

/** Slurp. */
export const slurp = (length = 0.7): Sound => ({
  length,
  layers: [puff([500, 1500], length, { attack: 0.1, release: 0.04, tremolo: [28, 0.8] }, 5)],
});

/** It wasn't me. */
export const fart = (length = 0.6): Sound => ({
  length,
  layers: [
    {
      wave: 'saw',
      pitch: [90, 130, 75],
      length,
      attack: 0.01,
      release: 0.1,
      vibrato: [19, 2],
      bands: [
        { pitch: 420, sharp: 2 },
        { pitch: 900, sharp: 2, loud: 0.4 },
      ],
    },
  ],
});
