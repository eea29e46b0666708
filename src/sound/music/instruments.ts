/*
 * Turns one note into the layers that sound it. The tune calls an instrument once for equal notes
 * of a part, then sets the start times on every layer itself, so an `at` given here would be lost.
 * A layer without a release dies away over its whole length, so there a longer length also means a
 * slower fade. Many lengths have a floor or an addition, which lets short notes ring into the
 * next.
 */
import { puff, struck, voice } from '../effects/parts';
import type { Layer } from '../recipe';

/** Plays one note: its pitch in Hz, its length in seconds, and how loud. Drums care only for the last. */
export type Instrument = (pitch: number, length: number, loud: number) => readonly Layer[];

export const marimba: Instrument = (pitch, length, loud) => struck(pitch, Math.max(0.7, length), { 3.9: 0.18, 9.2: 0.03 }, { loud, attack: 0.004 });

export const musicBox: Instrument = (pitch, length, loud) => struck(pitch, Math.max(0.9, length), { 2: 0.3, 5.4: 0.08 }, { loud: loud * 0.7 });

export const ukulele: Instrument = (pitch, length, loud) => [
  { wave: 'saw', pitch, length: Math.max(0.5, length), loud: loud * 0.45, attack: 0.005, below: [Math.min(3200, pitch * 7), pitch * 1.6] },
];

/**
 * The lid closes while the string fades: at 262 Hz it sinks from 2096 to 393 Hz. From 325 Hz up it
 * starts at 2600.
 */
export const guitar: Instrument = (pitch, length, loud) => [
  { wave: 'saw', pitch, length: Math.max(0.8, length * 1.4), loud: loud * 0.5, attack: 0.005, below: [Math.min(2600, pitch * 8), pitch * 1.5] },
];

/**
 * The second tone lies a hair above the octave, so it beats slowly against the first one's
 * overtone: at 440 Hz about 0.44 times a second.
 */
export const piano: Instrument = (pitch, length, loud) => [
  { pitch, length: Math.max(0.9, length * 1.5), loud: loud * 0.7, metal: [1, 1.1] },
  { pitch: pitch * 2.001, length: Math.max(0.5, length), loud: loud * 0.15 },
];

export const bass: Instrument = (pitch, length, loud) => [
  { wave: 'triangle', pitch, length: Math.max(0.35, length * 1.2), loud, attack: 0.006, below: [900, 300] },
  { pitch: pitch * 2, length: 0.2, loud: loud * 0.4 },
];

/**
 * Having a release, it doesn't fade, so the metal stays equally bright throughout.
 */
export const flute: Instrument = (pitch, length, loud) => [
  { pitch, length: length + 0.08, attack: 0.05, release: 0.1, vibrato: [5, 0.15], loud: loud * 0.6, metal: [1, 0.25] },
  puff(pitch, length, { attack: 0.04, release: 0.08, loud: loud * 0.2 }, 8),
];

/**
 * Two saws 0.4 percent apart beat against each other, at 440 Hz about 1.8 times a second. The
 * attack takes at most half the note, so short ones still reach full loudness.
 */
export const strings: Instrument = (pitch, length, loud) => [
  {
    wave: 'saw',
    pitch,
    length: length + 0.25,
    attack: Math.min(0.25, length / 2),
    release: 0.3,
    vibrato: [5.2, 0.12],
    loud: loud * 0.35,
    below: 1400,
  },
  { wave: 'saw', pitch: pitch * 1.004, length: length + 0.25, attack: Math.min(0.25, length / 2), release: 0.3, loud: loud * 0.25, below: 1100 },
];

export const organ: Instrument = (pitch, length, loud) =>
  [1, 2, 3].map((ratio) => ({ pitch: pitch * ratio, length, attack: 0.02, release: 0.05, loud: (loud * 0.5) / ratio }));

/** Somebody sings "la". */
export const singer: Instrument = (pitch, length, loud) => [
  voice('aa', [pitch * 0.97, pitch, pitch, pitch], length, { attack: 0.04, release: 0.08, vibrato: [5.5, 0.3], loud: loud * 1.2 }, 1.1),
];

/**
 * The lid opens to 2000 Hz by the middle of the note, however long it is.
 */
export const trumpet: Instrument = (pitch, length, loud) => [
  { wave: 'saw', pitch, length, attack: 0.03, release: 0.06, vibrato: [5, 0.15], loud: loud * 0.4, below: [700, 2000, 1600] },
];

/**
 * The tune hands a drum's `x` over as pitch 0, so drums bring their own.
 */
export const kick: Instrument = (_pitch, _length, loud) => [{ pitch: [130, 62], length: 0.22, loud: loud * 1.4 }];
export const snare: Instrument = (_pitch, _length, loud) => [
  puff(1500, 0.12, { loud: loud * 0.9 }, 0.8),
  { pitch: [230, 170], length: 0.08, loud: loud * 0.4 },
];
export const woodblock: Instrument = (_pitch, _length, loud) => struck(820, 0.07, { 1.6: 0.4 }, { loud: loud * 0.5 });
export const shaker: Instrument = (_pitch, _length, loud) => [puff(4200, 0.07, { loud: loud * 0.5, attack: 0.02 }, 1)];
export const clap: Instrument = (_pitch, _length, loud) => [puff(1200, 0.1, { loud: loud * 0.9 }, 1.5)];
