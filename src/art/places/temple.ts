/*
 * Paints a temple hall behind a paved yard, always by day. The layers go from sky and hills to
 * wall, pillars, doors, roof, steps and paving, with the lotus last. Pillars, windows, door leaves
 * and roof are written for the left half and passed through both() with the full width. The roof
 * half and the lotus are strings built once, when the module loads.
 */
import type { Picture } from '../../engine';
import { both, box, dot, each, line, shape } from '../drawing';
import { PLACE, scenery } from '../places';
import { skyAt } from './outdoors';

/** Half of a roof whose corner curls up. */
const eaves =
  shape('M360 330H222Q196 452 -30 496Q-44 474 -60 470Q-50 512 -24 522H360Z', '#4f8088') +
  line('M338 336V516M300 336Q300 440 288 516M262 336Q250 440 222 516M226 344Q190 450 150 514M170 440Q130 480 84 514', '#3f6a74', 7) +
  shape('M-60 470Q-50 512 -24 522H360V506H-20Q-44 502 -60 470Z', '#ffc83d') +
  box(212, 314, 150, 22, 8, '#ffc83d');
/**
 * Where the hall ends and the steps begin. Wall, pillars and doors take their height from it: the
 * wall starts at 516 and so is 124 high. Two steps of 22 then lead to the yard at 684. Roof,
 * windows and lotus have fixed numbers and would not follow a change.
 */
const STEPS = 640;

/** A lotus in the paving. */
const lotus = `<g transform="translate(360 910) scale(1 .62)" opacity=".5">${dot(0, 0, 250, '#d2c09e')}${dot(0, 0, 236, '#ead9b8')}${each([0, 45, 90, 135, 180, 225, 270, 315], (turn) => shape('M0 -40Q66 -120 0 -214Q-66 -120 0 -40Z', '#e0b99a', `transform="rotate(${turn})"`))}${dot(0, 0, 46, '#d2c09e')}</g>`;

/** The hall of a temple, and its yard of stone. */
export const templeYard = (): Picture =>
  scenery(
    skyAt('day') +
      shape('M-20 640Q60 400 190 470T420 400T740 500V660H-20Z', '#a5d3a0') +
      box(16, 516, 688, STEPS - 516, 0, '#e9b36c') +
      both(
        PLACE.width,
        each([28, 148, 262], (x) => box(x, 516, 30, STEPS - 516, 0, '#c8503f') + box(x + 5, 516, 6, STEPS - 516, 0, '#e07a64')) +
          box(72, 548, 62, 70, 6, '#a8603c') +
          line('M92 552V614M114 552V614M76 574H130M76 596H130', '#f3d29a', 4),
      ) +
      box(304, 540, 112, STEPS - 540, 0, '#7a2f2c') +
      both(
        PLACE.width,
        box(310, 546, 47, STEPS - 546, 0, '#b8433a') + each([560, 584, 608], (y) => dot(322, y, 4, '#ffc83d') + dot(342, y, 4, '#ffc83d')),
      ) +
      both(PLACE.width, eaves) +
      box(-10, STEPS, 740, 22, 0, '#d9d0c0') +
      box(-10, STEPS + 22, 740, 22, 0, '#bdb3a2') +
      box(0, STEPS + 44, PLACE.width, PLACE.height, 0, '#e2d3b6') +
      line(
        each(8, (i) => `M0 ${STEPS + 130 + i * 120}H720${each(4, (k) => `M${(i % 2) * 90 + k * 180} ${STEPS + 130 + i * 120}v120`)}`),
        '#d2c09e',
        4,
      ) +
      lotus,
  );
