import type { Sound } from '../recipe';
import { puff, struck } from './parts';

// What the game itself says. All of it is in C major, like its music.

/** A finger on a button. */
export const tap = (length = 0.12): Sound => ({
  length,
  volume: 0.55,
  layers: [
    { pitch: [620, 880], length: length * 0.9 },
    { pitch: 1760, length: length / 3, loud: 0.2 },
  ],
});

/** One small bell. */
export const ding = (length = 0.9, pitch = 1047): Sound => ({
  length,
  room: 0.2,
  layers: struck(pitch, length, { 2.76: 0.25, 5.4: 0.06 }),
});

const chime = (length: number, pitches: readonly number[], gap: number) =>
  pitches.flatMap((pitch, i) => struck(pitch, length - i * gap, { 2: 0.3, 4: 0.1 }, { at: i * gap }));

/** Right: an item is taken, an answer holds. */
export const right = (length = 0.6): Sound => ({ length, room: 0.15, layers: chime(length, [659, 988], 0.09) });

/** Wrong, without scolding: two soft notes that sink. */
export const wrong = (length = 0.45): Sound => ({
  length,
  layers: [
    { pitch: [520, 494], length: 0.16, release: 0.08, metal: [1, 0.8] },
    { pitch: [415, 370], at: 0.17, length: length - 0.17, release: 0.15, metal: [1, 0.8] },
  ],
});

/** Not yet: one soft note that asks for patience. */
export const soon = (length = 0.25): Sound => ({
  length,
  volume: 0.5,
  layers: [{ pitch: [622, 698], length, release: 0.12, metal: [1, 0.5] }],
});

/** Something that was looked for turns up. */
export const found = (length = 0.7): Sound => ({ length, room: 0.2, layers: chime(length, [784, 1047, 1319], 0.07) });

/** The tick over a solved level. */
export const solved = (length = 1.2): Sound => ({ length, room: 0.25, layers: chime(length, [523, 659, 784, 1047], 0.1) });

/** The cross over a failed one. */
export const failed = (length = 1.1): Sound => ({
  length,
  room: 0.15,
  layers: [784, 740, 698].map((pitch, i) => ({
    wave: 'triangle',
    pitch: i < 2 ? pitch : [pitch, pitch * 0.9],
    at: i * 0.22,
    length: i < 2 ? 0.2 : length - 0.44,
    release: i < 2 ? 0.1 : 0.5,
    vibrato: [6, i < 2 ? 0 : 0.5],
    below: 1600,
  })),
});

/** Something pops up. */
export const pop = (length = 0.14): Sound => ({ length, layers: [{ pitch: [450, 1400], length }, puff(1500, 0.02, { loud: 0.8 })] });

/** Stars and fairy dust. */
export const magic = (length = 1.4): Sound => ({
  length,
  room: 0.4,
  layers: [1047, 1175, 1319, 1568, 1760, 2093, 2349, 2637].flatMap((pitch, i) =>
    struck(pitch, length * 0.5, { 2: 0.2 }, { at: (i * length) / 16, loud: 1 - i * 0.07 }),
  ),
});
