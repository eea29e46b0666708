/*
 * Builds the sounds of motors, signals and devices in two ways. Lasting ones such as engine and
 * lift rest on stream and hum, which add 0.4 to the length they are given for the fades at both
 * ends, so pass the plain length. Ringing ones nest every: phone at 1.8 starts bursts at 0 and 0.9
 * with four strokes each, and its filter deals even strokes to 784 and odd ones to 988. Reusing a
 * sound's `layers`, as liftDoors does with liftDing, leaves its room behind. Where a fixed time is
 * subtracted, the length must be greater: above 0.4 for liftDoors, above 0.14 for camera.
 */
import type { Sound } from '../recipe';
import { every, hum, puff, scattered, several, stream, struck } from './parts';

/** A motor. */
export const engine = (length = 2): Sound => ({
  length,
  volume: 0.7,
  layers: [
    hum(74, length, { wave: 'saw', tremolo: [18.5, 0.4], below: 1800, loud: 0.6 }),
    stream(900, length, { loud: 2, tremolo: [18.5, 0.8] }, 0.8),
  ],
});

/** A propeller, a fan, a vacuum cleaner. */
export const propeller = (length = 1.6): Sound => ({
  length,
  volume: 0.6,
  layers: [stream(700, length, { tremolo: [20, 0.8] }), hum(160, length, { wave: 'triangle', loud: 0.4, tremolo: [20, 0.5] })],
});

/** A car drives past or away. */
export const drivesOff = (length = 1.5): Sound => ({
  length,
  volume: 0.8,
  layers: [
    { wave: 'saw', pitch: [70, 130, 100, 160], length, attack: 0.05, release: length * 0.6, below: [500, 1100, 600] },
    puff([300, 600], length, { attack: 0.1, release: length * 0.6, loud: 0.6 }),
  ],
});

/** A rocket takes off. */
export const rocket = (length = 1.8): Sound => ({
  length,
  layers: [
    puff([250, 900, 1800], length, { attack: 0.1, release: length * 0.4 }, 0.8),
    { wave: 'saw', pitch: [60, 190], length, attack: 0.1, release: length * 0.4, loud: 0.4, below: 900 },
  ],
});

/** Beep beep. */
export const horn = (length = 0.7): Sound => ({
  length,
  layers: [392, 494].map((pitch) => ({
    wave: 'square',
    pitch,
    length: length * 0.4,
    at: [0, length * 0.5],
    attack: 0.01,
    release: 0.05,
    below: 1500,
  })),
});

/** A siren, far enough away. */
export const siren = (length = 2.4): Sound => ({
  length,
  volume: 0.6,
  layers: [
    {
      wave: 'triangle',
      pitch: every(0.6, Math.max(1.2, length)).flatMap((_, i) => (i % 2 ? [880, 880, 880] : [660, 660, 660])),
      length,
      attack: 0.05,
      release: 0.2,
      below: 2200,
    },
  ],
});

/** A telephone rings. */
export const phone = (length = 1.8): Sound => ({
  length,
  volume: 0.7,
  layers: [784, 988].flatMap((pitch) =>
    struck(
      pitch,
      0.25,
      { 2: 0.2 },
      {
        at: every(0.9, length)
          .flatMap((at) => every(0.13, at + 0.5, at))
          .filter((_, i) => i % 2 === (pitch > 900 ? 1 : 0)),
      },
    ),
  ),
});

/** A message comes in. */
export const message = (length = 0.5): Sound => ({
  length,
  layers: [...struck(1047, 0.25, { 2: 0.2 }), ...struck(1397, 0.4, { 2: 0.2 }, { at: 0.1 })],
});

/** An alarm clock. */
export const alarm = (length = 1.6): Sound => ({
  length,
  volume: 0.6,
  layers: struck(1480, 0.07, { 1.5: 0.4 }, { at: every(0.8, length).flatMap((at) => every(0.055, at + 0.5, at)) }),
});

/** Ding-dong at the door. */
export const doorbell = (length = 1.2): Sound => ({
  length,
  room: 0.2,
  layers: [...struck(659, length * 0.7, { 2: 0.25, 3: 0.08 }), ...struck(523, length * 0.6, { 2: 0.25, 3: 0.08 }, { at: length * 0.38 })],
});

/** The lift is there. */
export const liftDing = (length = 1): Sound => ({
  length,
  room: 0.25,
  layers: struck(880, length, { 2: 0.3, 3.01: 0.12 }),
});

/** The doors of a lift. */
export const liftDoors = (length = 1.6): Sound => ({
  length,
  volume: 0.8,
  layers: [
    ...liftDing(0.8).layers,
    puff([350, 500, 400], length - 0.4, { at: 0.3, attack: 0.15, release: 0.2, loud: 1 }, 2),
    { pitch: [130, 80], length: 0.14, at: length - 0.18 },
  ],
});

/** A lift on its way. */
export const lift = (length = 3): Sound => ({
  length,
  volume: 0.6,
  layers: [
    hum(110, length, { wave: 'saw', tremolo: [3, 0.2], below: 1500, loud: 0.4 }),
    stream(700, length, { loud: 0.7 }, 2),
    puff(1300, 0.05, { at: every(0.75, length), loud: 1.5 }, 3),
  ],
});

/** Fingers on a keyboard. */
export const typing = (length = 1.2): Sound => ({
  length,
  volume: 0.7,
  layers: several(Math.ceil(length * 8), (i, chance) => {
    // Divides time into slots of an eighth and puts one key in each, moved later by at most 0.7 of
    // a slot when chance lies between 0 and 1. Keys so stay in order, with at least 0.0375 between
    // neighbours, and yet never tick evenly. With i = 3 and a chance of 0.5 the key falls at 3.35
    // / 8, about 0.419. A length of 1.2 gives ten keys, because 9.6 is rounded up; several needs a
    // whole number. The 8 here must match the 8 in that count, or the keys no longer spread over
    // the length.
    const at = (i + chance * 0.7) / 8;
    // Two clicks make one key: a lower, louder one, then a higher, shorter and quieter one 0.06
    // later. The same chance sets both delay and pitch, so a key that comes late in its slot is
    // also brighter; 0.5 gives 2950. As neighbours can be closer than 0.06, the second click of
    // one key may sound after the first click of the next, and the layers are not strictly in
    // order of time. The pair can be returned as an array because several flattens what it gets.
    return [puff(2500 + chance * 900, 0.025, { at, loud: 2 }), puff(3800, 0.012, { at: at + 0.06, loud: 1.2 })];
  }),
});

/** A photograph is taken. */
export const camera = (length = 0.35): Sound => ({
  length,
  layers: [
    puff(5500, 0.02, { at: [0, 0.05, 0.1], loud: 2.4 }, 0.6),
    puff(1500, 0.04, { at: [0.05, 0.1], loud: 1.5 }, 1),
    puff([4000, 5500], length - 0.14, { at: 0.13, attack: 0.02, release: 0.04, loud: 0.5, tremolo: [45, 0.7] }, 1),
    { pitch: 3200, at: 0.13, length: length - 0.14, attack: 0.02, release: 0.04, loud: 0.05 },
  ],
});

/** Spray from a can or a hose. */
export const spray = (length = 0.8): Sound => ({ length, volume: 0.6, layers: [puff([2100, 2600], length, { attack: 0.03, release: 0.12 }, 0.8)] });

/** A saw. */
export const saw = (length = 1.4): Sound => ({
  length,
  volume: 0.7,
  layers: [0, 0.35].map((from, i) =>
    puff(i ? [900, 1300] : [1400, 1000], 0.3, { at: every(0.7, length, from), attack: 0.05, release: 0.08, tremolo: [38, 0.8] }, 2),
  ),
});

/** A drill, a shaver, a mixer. */
export const drill = (length = 1.2): Sound => ({
  length,
  volume: 0.6,
  layers: [
    { wave: 'saw', pitch: [110, 210, 205, 215, 120], length, attack: 0.06, release: 0.15, below: 1500 },
    puff(1100, length, { attack: 0.1, release: 0.15, loud: 0.4, tremolo: [52, 0.6] }),
  ],
});

/** Sparks from a socket. */
export const sparks = (length = 0.8): Sound => ({
  length,
  volume: 0.8,
  layers: [
    ...several(Math.ceil(length * 7), (i, chance) => ({
      wave: 'square',
      pitch: 100,
      at: (i + chance * 0.6) / 7,
      length: 0.03 + chance * 0.08,
      release: 0.01,
      bands: [{ pitch: 3000 + chance * 1500, sharp: 1 }],
    })),
    puff(5500, 0.012, { at: scattered(length * 45, length * 0.9), loud: 3 }, 1),
  ],
});

/** A robot or a computer thinks. */
export const beeps = (length = 0.9): Sound => ({
  length,
  volume: 0.6,
  layers: several(Math.ceil(length / 0.11), (i, chance) => ({
    wave: 'triangle',
    pitch: 440 * 2 ** (Math.round(chance * 12) / 12),
    length: 0.08,
    release: 0.03,
    at: i * 0.11,
  })),
});
