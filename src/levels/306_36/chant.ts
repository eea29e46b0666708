import { several, struck, voice } from '../../sound/effects/parts';
import type { Sound } from '../../sound/recipe';

/** Sticks on a stone floor, and four men who have said it every morning for years. */
export const chant = (): Sound => ({
  length: 3.2,
  room: 0.4,
  layers: [
    ...struck(150, 0.16, { 2.4: 0.5, 4.1: 0.3 }, { at: Array.from({ length: 10 }, (_, i) => 0.15 + i * 0.3), loud: 1.2 }),
    ...several(4, (i, chance) => [
      voice('uei', [104 + i * 9, 98 + i * 9], 1.3, { at: 0.15 + chance * 0.06, attack: 0.15 }),
      voice('u', [98 + i * 9, 86 + i * 8], 1.4, { at: 1.65 + chance * 0.06, attack: 0.15 }),
    ]),
  ],
});
