/*
 * Builds the sounds of water, weather and fire, mostly from a bed of noise with many short events
 * laid over it. Water, rain, wind and fire use stream for the bed, with its long fades for going
 * on without a break, while splash, pour, sizzle and thunder use puff and come to an end. Where
 * events are alike, as in rain, one layer carries all the moments; drops makes a layer for each,
 * since every drop has its own pitch.
 */
import type { Sound } from '../recipe';
import { puff, scattered, several, stream } from './parts';

/**
 * Each drop glides up to 1.9 times its starting pitch: between 350 and 900, a chance of 0.5 gives
 * 625 rising to 1187.5, at loudness 0.45. The moment comes from a draw of its own, seeded with i,
 * so it is not tied to pitch or loudness. `count` must be whole, hence the Math.ceil in callers. A
 * drop can start just before `length` and last 0.07 more, so most callers pass a shortened length.
 */
const drops = (count: number, length: number, low: number, high: number) =>
  several(count, (i, chance) => ({
    pitch: [low + chance * (high - low), (low + chance * (high - low)) * 1.9],
    length: 0.07,
    at: scattered(1, length, i),
    loud: 0.3 + chance * 0.3,
  }));

/** A stream. */
export const water = (length = 2): Sound => ({
  length,
  volume: 0.6,
  layers: [stream([700, 900, 700], length, { loud: 0.7 }, 0.8), ...drops(Math.ceil(length * 9), length, 350, 900)],
});

/** Rain on leaves. */
export const rain = (length = 2.5): Sound => ({
  length,
  volume: 0.5,
  layers: [stream(2300, length, {}, 0.6), puff(1900, 0.015, { at: scattered(length * 45, length), loud: 0.7 }, 3)],
});

/** Wind. */
export const wind = (length = 3): Sound => ({
  length,
  volume: 0.6,
  layers: [stream([420, 700, 480, 640, 420], length, {}, 3), stream([900, 600, 900], length, { loud: 0.4 }, 2)],
});

/** A campfire. */
export const fire = (length = 2.5): Sound => ({
  length,
  volume: 0.7,
  layers: [
    stream([380, 520, 380], length, { loud: 0.7 }, 0.8),
    ...several(5, (i, chance) => puff(900 + chance * 1500, 0.018 + chance * 0.02, { at: scattered(length * 5, length, i), loud: 2 + 3 * chance }, 3)),
  ],
});

/** Something falls into water. */
export const splash = (length = 0.8): Sound => ({
  length,
  layers: [puff([500, 1600, 700], length, { attack: 0.02, loud: 2 }, 0.8), { pitch: [230, 110], length: 0.15 }, ...drops(9, length * 0.7, 500, 1100)],
});

/** Bubbles rise. */
export const bubbles = (length = 1.2): Sound => ({ length, layers: drops(Math.ceil(length * 14), length * 0.9, 260, 800) });

/** Water is poured, and the glass fills. */
export const pour = (length = 1.2): Sound => ({
  length,
  layers: [puff([450, 1200], length, { attack: 0.08, release: 0.1 }, 3), ...drops(Math.ceil(length * 12), length * 0.9, 500, 1100)],
});

/** A hot pan. */
export const sizzle = (length = 1.4): Sound => ({
  length,
  volume: 0.6,
  layers: [puff(2600, length, { attack: 0.05, release: 0.5 }, 0.7), puff(1700, 0.02, { at: scattered(length * 26, length), loud: 0.7 }, 3)],
});

/** Thunder, and how it rolls away. */
export const thunder = (length = 2.2): Sound => ({
  length,
  room: 0.3,
  layers: [
    puff([1500, 500], 0.2, { loud: 1.5 }, 0.8),
    puff([300, 150], length, { loud: [3, 1.6, 2.8, 1.2, 1.4, 0.8] }, 0.8),
    puff([200, 260, 140], length * 0.8, { at: 0.25, attack: 0.2, release: length * 0.6, loud: [0.6, 1.6, 0.7, 1.5, 0.5, 0.9, 0.3] }, 1),
  ],
});
