import type { Sound } from '../recipe';
import { every, puff, voice } from './parts';

/** Miaow. */
export const cat = (length = 0.8): Sound => ({
  length,
  layers: [
    {
      ...voice('', [480, 720, 690, 420], length, { attack: 0.08, release: length * 0.3, below: 5000 }),
      bands: [
        { pitch: [500, 1000, 1300, 1000, 600], sharp: 3 },
        { pitch: [2300, 2700, 2300, 1900, 1400], sharp: 3, loud: 1.6 },
        { pitch: 3900, sharp: 3, loud: 0.8 },
      ],
    },
  ],
});

/** Woof, woof. */
export const dog = (length = 0.7): Sound => ({
  length,
  layers: every(0.34, length).flatMap((at) => [
    voice('uao', [230, 330, 170], 0.17, { at, attack: 0.008, release: 0.08 }, 1.1),
    puff(900, 0.08, { at, loud: 0.5 }),
  ]),
});

/** Birdsong. */
export const bird = (length = 1.1): Sound => ({
  length,
  volume: 0.6,
  layers: [
    { pitch: [2100, 2700, 2300], length: 0.09, release: 0.04, at: every(0.5, length) },
    { pitch: [2500, 1900], length: 0.1, release: 0.05, at: every(0.5, length, 0.13) },
    { pitch: [2000, 2600, 2100], length: 0.14, release: 0.06, at: every(0.5, length, 0.26), vibrato: [28, 0.8] },
  ],
});

/** A hen and what she says about her egg. */
export const hen = (length = 1.1): Sound => ({
  length,
  layers: every(0.2, length - 0.35)
    .map((at) => voice('oa', [360, 470, 330], 0.09, { at, attack: 0.008 }, 1.4))
    .concat(voice('oea', [400, 760, 520], 0.33, { at: length - 0.35 }, 1.4)),
});

/** Cock-a-doodle-doo. */
export const rooster = (length = 1.6): Sound => ({
  length,
  layers: [
    voice('oa', [430, 560], length * 0.12, {}, 1.4),
    voice('oe', [520, 640], length * 0.14, { at: length * 0.15 }, 1.4),
    voice('ueaao', [560, 830, 860, 800, 480], length * 0.62, { at: length * 0.32, vibrato: [9, 0.5] }, 1.4),
  ],
});

/** A crow. */
export const crow = (length = 1): Sound => ({
  length,
  volume: 0.8,
  layers: every(0.48, length).flatMap((at) => [
    voice('aaa', [330, 390, 300], 0.3, { at, tremolo: [62, 0.8], below: 5000, loud: 0.7 }, 1.7),
    puff(1800, 0.3, { at, attack: 0.03, release: 0.12, tremolo: [62, 0.8], loud: 0.5 }),
  ]),
});

/** A horse at a gallop. */
export const gallop = (length = 1.5): Sound => ({
  length,
  layers: [0, 0.1, 0.22].flatMap((from, i) => [
    { pitch: [330 + i * 60, 210], length: 0.07, at: every(0.5, length, from) },
    puff(900 + i * 150, 0.05, { at: every(0.5, length, from), loud: 1.4 }, 4),
  ]),
});

/** A fly, a bee, a mosquito. */
export const buzz = (length = 1.4): Sound => ({
  length,
  volume: 0.5,
  layers: [
    {
      wave: 'saw',
      pitch: [190, 230, 180, 240, 200],
      length,
      attack: 0.2,
      release: 0.4,
      vibrato: [11, 0.6],
      bands: [{ pitch: 500, sharp: 1 }],
      below: 1700,
    },
  ],
});

/** Wings. */
export const flutter = (length = 0.9): Sound => ({
  length,
  volume: 0.7,
  layers: [puff([600, 1100], 0.07, { at: every(0.09, length), attack: 0.03, release: 0.03 }, 1.5)],
});
