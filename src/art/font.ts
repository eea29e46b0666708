import type { FontMetrics } from '../engine';

/** ZCOOL KuaiLe, the letters of the whole game. */
export const font: FontMetrics = {
  family: 'Kuaile',
  // biome-ignore format: in the order of the letters, sixteen a line
  ascii: [
    25, 23, 23, 63, 56, 63, 68, 12, 35, 35, 41, 62, 23, 65, 22, 32,
    67, 36, 63, 66, 72, 69, 69, 51, 71, 58, 22, 23, 46, 63, 47, 46,
    75, 79, 73, 77, 77, 71, 66, 77, 76, 24, 48, 63, 60, 85, 77, 72,
    76, 76, 76, 75, 64, 72, 64, 77, 74, 60, 75, 26, 32, 26, 46, 49,
    22, 68, 54, 52, 61, 57, 48, 54, 57, 24, 25, 56, 25, 71, 56, 58,
    56, 56, 41, 53, 60, 59, 55, 73, 63, 50, 55, 33, 24, 25, 67,
  ],
  wide: 92,
  exceptions: { '…': 85, '—': 72, '×': 54 },
};
