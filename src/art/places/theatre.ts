/*
 * Paints a stage from back to front: wall, beams of light, boards, the edge with its lamps, then
 * the side curtains and the swags across the top. Every piece of cloth takes its shades from the
 * one colour given.
 */
import type { Picture } from '../../engine';
import { box, each, line, oval, shape } from '../drawing';
import { lighter, shaded } from '../palette';
import { GROUND, PLACE, scenery } from '../places';

const { width, height } = PLACE;

/** A theatre's, with curtains to both sides and lights at the edge. */
export const stageHall = (colour = '#c8405a'): Picture => {
  // Folds are 39 wide but 38 apart, so no gap shows, and each hangs 12 shorter than the last. The
  // flip text needs its leading space, as it directly follows the tag name.
  const cloth = (x: number, flip: string) =>
    `<g${flip}>${each(4, (i) => shape(`M${x + i * 38} 0h39v${GROUND + 30 - i * 12}q-20 16 -39 0Z`, i % 2 ? shaded(colour, 0.12) : colour))}</g>`;
  // The right curtain is the left one mirrored: x 0 lands on width, x 153 on width - 153.
  return scenery(
    box(0, 0, width, height, 0, '#5a3152') +
      shape(`M200 0H320L440 ${GROUND + 90}H60ZM400 0H520L660 ${GROUND + 90}H280Z`, '#fff3b0', 'opacity=".13"') +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#c9906a') +
      line(
        each([50, 116, 200, 300], (y) => `M0 ${GROUND + y}H${width}`),
        '#b87f5c',
        5,
      ) +
      box(0, GROUND + 400, width, 30, 0, '#8f5f48') +
      shape(`M0 ${GROUND + 430}H${width}V${height}H0Z`, '#4a2a44') +
      each([40, 168, 296, 424, 552, 680], (x) => oval(x, GROUND + 404, 34, 24, '#ffd87a')) +
      cloth(0, '') +
      cloth(0, ` transform="translate(${width} 0) scale(-1 1)"`) +
      each(
        5,
        (i) =>
          shape(`M${i * 144} 0h145v230q-72 70 -145 0Z`, i % 2 ? shaded(colour, 0.08) : lighter(colour, 0.08)) +
          line(`M${i * 144 + 4} 226q68 66 137 0`, '#ffd36e', 9),
      ),
  );
};
