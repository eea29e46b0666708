import type { Sound } from '../recipe';
import { every, puff, several, struck } from './parts';

/** Something passes quickly. */
export const whoosh = (length = 0.5): Sound => ({
  length,
  volume: 0.7,
  layers: [puff([300, 1400, 500], length, { attack: length * 0.5, release: length * 0.5 }, 1.2)],
});

/** Down from high up, without the landing. */
export const fall = (length = 1.2): Sound => ({
  length,
  volume: 0.8,
  layers: [{ pitch: [1150, 220], length, attack: 0.05, release: 0.2, vibrato: [7, 0.3] }],
});

/** A ball that comes to rest. */
export const bounce = (length = 1.3): Sound => ({
  length,
  layers: [0, 0.38, 0.63, 0.79, 0.89, 0.95].flatMap((at, i) => [
    { at: at * length, length: 0.16, pitch: [380 + i * 28, 760 + i * 40], loud: 0.8 ** i },
    puff(1300, 0.03, { at: at * length, loud: 0.8 ** i }),
  ]),
});

/** Boing. */
export const spring = (length = 0.9): Sound => ({
  length,
  layers: [{ pitch: [380, 520, 480], length, vibrato: [13, 2.5], metal: [1, 1.2], below: 2600 }],
});

/** Something heavy is pushed over the floor. */
export const slide = (length = 0.8): Sound => ({
  length,
  volume: 0.8,
  layers: [
    puff([260, 340, 300], length, { attack: 0.08, release: 0.15, tremolo: [17, 0.5] }, 2.5),
    puff(1100, length, { attack: 0.1, release: 0.2, loud: 0.25 }),
  ],
});

/** A small thing lands. */
export const drop = (length = 0.25): Sound => ({
  length,
  layers: [...struck(420, 0.12, { 2.3: 0.4 }, { loud: 0.6 }), puff(1400, 0.04, { loud: 2 })],
});

/** A heavy thing lands. */
export const thud = (length = 0.5): Sound => ({
  length,
  layers: [{ pitch: [300, 120], length: length * 0.5, loud: 0.8 }, puff(500, length * 0.5, { loud: 3 }), puff(1500, 0.05, { loud: 1.5 })],
});

/** A comic blow. */
export const punch = (length = 0.3): Sound => ({
  length,
  layers: [{ pitch: [300, 120], length: 0.12, loud: 0.6 }, puff([2400, 900], 0.14, { loud: 3 }, 0.8), puff(800, 0.08, { loud: 1.5 })],
});

/** A flat hand. */
export const slap = (length = 0.2): Sound => ({ length, layers: [puff(1300, 0.09, { loud: 1.5 }, 1), puff(2300, 0.04, { loud: 0.7 })] });

/** A kick with the swing before it. */
export const kick = (length = 0.6): Sound => ({
  length,
  layers: [
    puff([400, 1300], 0.2, { attack: 0.18, release: 0.02, loud: 0.5 }),
    { at: 0.2, pitch: [190, 75], length: 0.3 },
    puff(600, 0.12, { at: 0.2, loud: 1.6 }),
  ],
});

/** A hammer on wood, blow after blow. */
export const hammer = (length = 1.2): Sound => ({
  length,
  layers: struck(620, 0.1, { 2.6: 0.6, 5.1: 0.4 }, { at: every(0.4, length), metal: [1.4, 1.5], loud: 0.6 }).concat(
    puff(2600, 0.06, { at: every(0.4, length), loud: 2.5 }, 0.7),
  ),
});

/** A wall, a vase, a stone breaks. */
export const smash = (length = 0.9): Sound => ({
  length,
  layers: [
    puff([900, 300], 0.3, { loud: 2 }),
    ...several(9, (i, chance) => puff(300 + chance * 900, 0.08, { at: 0.05 + (i / 9) * length * 0.7, loud: 1.5 - i * 0.13 }, 5)),
  ],
});

/** A pane or a glass breaks. */
export const glass = (length = 0.9): Sound => ({
  length,
  volume: 0.8,
  layers: [
    puff(3500, 0.06, { at: [0, 0.03, 0.05, 0.1], loud: 2.5 }, 0.5),
    ...several(26, (i, chance) => {
      const at = ((i + chance * 3) / 29) ** 2 * length * 0.8;
      return [{ pitch: 7500 - chance * 4500, length: 0.03 + chance * 0.06, at, loud: 0.3 }, puff(6000, 0.015, { at, loud: 2 }, 1)];
    }),
  ],
});

/** A comic explosion. */
export const explosion = (length = 1.3): Sound => ({
  length,
  room: 0.2,
  layers: [{ pitch: [130, 45], length: length * 0.6, loud: 1.2 }, puff([1100, 160], length, { loud: 3 }, 0.8), puff(2000, 0.06, { loud: 0.6 })],
});
