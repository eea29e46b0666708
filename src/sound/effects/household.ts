/*
 * Builds household sounds as plain data: a Sound holds a length, sometimes a room or volume, and a
 * flat list of layers, and nothing is played here. The helpers wood, creaking and coin give layers
 * that the exported functions spread together, so one object can reuse another's material at a
 * different pitch, moment or loudness. Some times scale with length while others are fixed: the
 * second hit in doorShut comes at 0.07 however long the sound is, whereas the last one in cupboard
 * comes at three quarters of the length. Check which kind a number is before changing a default
 * length.
 */
import type { Layer, Sound } from '../recipe';
import { every, puff, scattered, several, struck } from './parts';

/**
 * One moment or a list of them, in the form a layer's `at` takes, so a list repeats the same layer
 * instead of needing a copy per hit. It is readonly because wood and coin hand one array to
 * several layers. The lists from every and scattered hold at least one moment, even when the
 * length is very short.
 */
type Moments = number | readonly number[];

/**
 * Gives five layers however many moments there are: three ringing tones from struck and two bursts
 * of noise, all sharing `at` so that they fall together as one knock. The first burst follows the
 * pitch (420 gives 798), while the one at 2200 stays put. `loud` scales all five alike; with 0.8
 * the main tone gets 0.32 and the bursts 1.6 and 2. In rattle it fades from 1 but stays above 0.4,
 * because i never reaches length * 18.
 */
const wood = (pitch: number, at: Moments = 0, loud = 1): Layer[] => [
  ...struck(pitch, 0.08, { 2.4: 0.6, 4.3: 0.4 }, { at, loud: loud * 0.4 }),
  puff(pitch * 1.9, 0.1, { at, loud: loud * 2 }),
  puff(2200, 0.05, { at, loud: loud * 2.5 }, 0.7),
];

/**
 * Attack and release are shares of the length, leaving half of it between them at any size. For a
 * door of 0.9 the creak lasts 0.72, rises for 0.144, fades for 0.216 and ends at 0.8. Since door
 * starts it at 0.08 and gives it 0.8 of the length, it ends within the sound only from a length of
 * 0.4 upwards. The curves need not have equally many points: pitch has four, loud five and the
 * bands three.
 */
const creaking = (length: number, at = 0): Layer => ({
  at,
  wave: 'saw',
  pitch: [95, 130, 118, 150],
  length,
  attack: length * 0.2,
  release: length * 0.3,
  tremolo: [14, 0.9],
  loud: [2, 1, 2.5, 0.8, 2],
  bands: [{ pitch: [900, 1300, 1000] }, { pitch: [2000, 2700, 2100], loud: 0.7 }],
});

/** Knuckles on a door: three, and more if there is time. */
export const knock = (length = 0.8): Sound => ({ length, room: 0.1, layers: wood(420, every(0.25, length)) });

/** A door opens. */
export const door = (length = 0.9): Sound => ({ length, room: 0.1, layers: [...wood(420, [0, 0.07], 0.8), creaking(length * 0.8, 0.08)] });

/** A door falls shut. */
export const doorShut = (length = 0.5): Sound => ({
  length,
  room: 0.2,
  layers: [...wood(300), ...wood(520, 0.07, 0.5), { pitch: [110, 70], length: 0.3, loud: 0.5 }],
});

/** An iron door or a shutter. */
export const ironDoor = (length = 1.2): Sound => ({
  length,
  room: 0.3,
  layers: [
    puff(480, length * 0.8, { attack: 0.1, release: 0.1, tremolo: [14, 0.8] }, 4),
    ...struck(140, 0.5, { 2.8: 0.6, 5.3: 0.3 }, { at: length * 0.75, metal: [1.41, 2] }),
  ],
});

/** A key turns in a lock. */
export const lock = (length = 0.5): Sound => ({
  length,
  layers: [
    puff(4800, 0.015, { at: [0, 0.04, 0.07, 0.11], loud: 2 }, 1),
    puff(1300, 0.07, { at: [0.18, 0.3], loud: 3 }, 1),
    puff(4000, 0.03, { at: [0.18, 0.3], loud: 2.5 }, 1),
    ...struck(3100, 0.16, { 1.6: 0.5 }, { at: 0.3, loud: 0.2 }),
  ],
});

/** A cupboard, a drawer, a lid opens. */
export const cupboard = (length = 0.5): Sound => ({
  length,
  layers: [...wood(310), puff([400, 700], length * 0.7, { at: 0.06, attack: 0.08, release: 0.12, loud: 0.9 }, 3), ...wood(230, length * 0.75, 0.6)],
});

/** A switch. */
export const click = (length = 0.12): Sound => ({
  length,
  volume: 0.8,
  layers: [...struck(900, 0.04, { 2.2: 0.5 }, { at: [0, 0.05] }), puff(1900, 0.015, { at: [0, 0.05] })],
});

/** Cloth is pulled, thrown, put on. */
export const cloth = (length = 0.5): Sound => ({
  length,
  volume: 0.7,
  layers: several(4, (i, chance) =>
    puff([700, 1300 + chance * 700, 800], length * 0.4, { at: i * length * 0.18, attack: length * 0.15, release: length * 0.2 }, 1),
  ),
});

/** A curtain on its rings. */
export const curtain = (length = 0.8): Sound => ({
  length,
  volume: 0.8,
  layers: [
    puff([800, 1500], length, { attack: 0.1, release: length * 0.4 }, 1),
    ...several(7, (i, chance) => ({ pitch: 1300 + chance * 700, length: 0.06, at: (i / 7) * length * 0.8, loud: 0.25 })),
  ],
});

/** Paper or cloth tears. */
export const rip = (length = 0.6): Sound => ({
  length,
  volume: 0.8,
  layers: [puff([1100, 2600], length, { attack: 0.02, release: 0.06, tremolo: [48, 0.9] }, 1.2)],
});

/** A sheet is taken or turned. */
export const paper = (length = 0.4): Sound => ({
  length,
  volume: 0.7,
  layers: [
    puff([1700, 2600, 1500], length, { attack: length * 0.3, release: length * 0.5, tremolo: [21, 0.6] }, 1),
    puff(2400, 0.03, { at: scattered(5, length * 0.8) }, 2),
  ],
});

/** Scissors. */
export const scissors = (length = 0.7): Sound => ({
  length,
  volume: 0.5,
  layers: [
    puff([1800, 3000], 0.11, { at: every(0.28, length), attack: 0.06, release: 0.03 }, 2),
    ...struck(2300, 0.06, { 1.6: 0.4 }, { at: every(0.28, length, 0.11), loud: 0.5 }),
  ],
});

/** A broom, a brush, a cloth over a pane: to and fro. */
export const sweep = (length = 1.2): Sound => ({
  length,
  volume: 0.7,
  layers: [
    puff([900, 1700], 0.24, { at: every(0.6, length), attack: 0.12, release: 0.1 }, 1),
    puff([1500, 800], 0.24, { at: every(0.6, length, 0.3), attack: 0.12, release: 0.1 }, 1),
  ],
});

/** A wet finger on a pane. */
export const squeak = (length = 0.5): Sound => ({
  length,
  volume: 0.6,
  layers: [
    { wave: 'triangle', pitch: [900, 1250, 1100], length: length * 0.45, at: [0, length * 0.5], attack: 0.04, release: 0.06, vibrato: [30, 0.5] },
  ],
});

/** Plates, cups, cutlery. */
export const dishes = (length = 0.6): Sound => ({
  length,
  volume: 0.8,
  layers: several(4, (i, chance) => struck(1100 + chance * 900, 0.25, { 2.7: 0.35 }, { at: (i / 4) ** 1.3 * length * 0.7 })),
});

/**
 * The uneven ratios 1.43 and 2.1 keep the ring from sounding like a plain musical note: 3100
 * brings 4433 and 6510 with it, quieter and shorter. The burst at 5500 does not follow the pitch.
 * All four layers must get the same `at`, or the click parts from its ring; coinShower therefore
 * draws its moments once per pitch and passes the finished list in. It also seeds each draw with
 * the index, so the five pitches do not share one seed.
 */
const coin = (at: Moments, pitch: number): Layer[] => [
  ...struck(pitch, 0.16, { 1.43: 0.8, 2.1: 0.5 }, { at, loud: 0.5 }),
  puff(5500, 0.02, { at, loud: 2 }, 1),
];

/** Some coins. */
export const coins = (length = 0.5): Sound => ({
  length,
  volume: 0.6,
  layers: [...coin([0, 0.19], 3100), ...coin([0.07, 0.24], 3700), ...coin(0.12, 4300)],
});

/** A rain of coins. */
export const coinShower = (length = 1.2): Sound => ({
  length,
  volume: 0.6,
  layers: [2800, 3100, 3500, 3900, 4300].flatMap((pitch, i) => coin(scattered(length * 5, length * 0.8, i), pitch)),
});

/** A cork. */
export const cork = (length = 0.3): Sound => ({ length, layers: [puff([500, 1300], 0.05, { loud: 2 }, 3), { pitch: [420, 1000], length: 0.09 }] });

/** Wooden pieces, beads or tiles fall about. */
export const rattle = (length = 0.9): Sound => ({
  length,
  layers: several(Math.ceil(length * 18), (i, chance) =>
    wood(600 + chance * 900, (i / (length * 18)) ** 1.2 * length * 0.85, 1 - (0.6 * i) / (length * 18)),
  ),
});
