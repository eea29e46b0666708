/*
 * Draws the scenery for the level in which witnesses have portraits made: the room with its desk,
 * the easel, a banner, the notebook for clues, the empty frames, and the alien who is arrested by
 * mistake. Each function builds its picture from shapes laid over one another, the later ones on
 * top. Shadows and highlights are mostly derived from a few base colours, so that changing one of
 * these carries its shades along.
 */
import { box, dot, drawing, each, inset, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { GROUND, hung, PLACE, room } from '../../art/places';
import { handcuffs } from '../../art/things/sundries';
import type { Picture } from '../../engine';

const { width } = PLACE;
/**
 * Colours the wall, and in a darker shade the edge of the portrait frames.
 */
const CORK = '#dcae74';
/**
 * Colours the desk, its grain and edges, and the shadow under the notebook.
 */
const OCHRE = '#c98f3c';

/**
 * Turns card, picture and pin together around (50, 60), the middle of the card. At the 5 or 6
 * degrees used here the corners stay inside the 100 by 120 drawing; a much larger turn would push
 * them over its edge.
 */
const pinned = (shown: Picture, turn: number): Picture =>
  drawing(
    100,
    120,
    `<g transform="rotate(${turn} 50 60)">${box(12, 14, 76, 92, 4, '#fff8e8')}${box(20, 22, 60, 56, 2, '#cfe0e8')}${inset(shown, 27, 26, 46)}${dot(50, 14, 7, '#e8505b')}</g>`,
  );

/** Old cases on cork, with red thread between them, and a desk in front. */
export const studio = (): Picture =>
  room({
    wall: CORK,
    floor: '#a86f42',
    skirting: '#8f5429',
    paper: 'dots',
    near: [
      line('M210 602L60 640L52 850', '#d8303a', 4),
      hung(pinned(icon('detective'), -5), -300, 214),
      hung(pinned(icon('paw-prints'), 5), -150, 244),
      hung(pinned(icon('doughnut'), 6), -308, -4),
      box(0, GROUND + 140, width, 900, 0, OCHRE),
      box(0, GROUND + 134, width, 18, 0, lighter(OCHRE, 0.4)),
      box(0, GROUND + 152, width, 8, 0, shaded(OCHRE, 0.25)),
      line('M0 1130H210M300 1160H720M0 1240H120M180 1276H560M420 1350H720M0 1390H330', shaded(OCHRE, 0.12), 5),
      hung(icon('artist-palette'), 150, -452, 0.62),
      hung(icon('hot-beverage'), 316, -446, 0.56),
    ],
  });

/** White, with a sheet on it. */
export const easel = (): Picture =>
  drawing(
    300,
    560,
    line('M86 20L26 548M214 20L274 548', '#e3e0da', 18) +
      line('M150 0V60', '#ffffff', 20) +
      box(2, 34, 296, 424, 10, '#cfc8bc') +
      box(2, 28, 296, 422, 10, '#ffffff') +
      box(13, 40, 274, 398, 4, '#ffe9bf') +
      box(0, 446, 300, 24, 8, '#ffffff') +
      box(0, 466, 300, 8, 4, '#cfc8bc') +
      inset(icon('pencil'), 236, 418, 40) +
      inset(icon('paintbrush'), 24, 416, 40),
  );

/** Carried by people who want something. */
export const banner = (): Picture =>
  drawing(
    440,
    300,
    line('M30 20V290M410 20V290', '#8f5429', 13) +
      shape('M18 28Q220 8 422 28V132Q220 112 18 132Z', shaded('#ffffff', 0.14)) +
      shape('M18 20Q220 0 422 20V124Q220 104 18 124Z', '#ffffff'),
  );

/**
 * The sheet is 394 by 216 in a drawing of 400 by 226, which leaves room for the shadow at the
 * right and below. The lines lie at 48, 96, 144 and 192 and start at x = 44, clear of the rings,
 * which reach to 38.
 */
export const notebook = (): Picture =>
  drawing(
    400,
    226,
    box(6, 8, 394, 218, 14, shaded(OCHRE, 0.4)) +
      box(0, 0, 394, 216, 14, '#fffdf2') +
      line(
        each([1, 2, 3, 4], (i) => `M44 ${i * 48}H376`),
        '#cfe0ee',
        3,
      ) +
      box(0, 0, 30, 216, 12, '#e8505b') +
      each([28, 68, 108, 148, 188], (y) => dot(30, y, 8, '#fffdf2') + line(`M14 ${y}H34`, '#8b99ad', 6)),
  );

/** Waits for a portrait. */
export const frame = (): Picture =>
  drawing(
    104,
    134,
    box(2, 6, 100, 128, 6, shaded(CORK, 0.35)) +
      box(0, 0, 100, 128, 6, '#ffffff') +
      box(8, 8, 84, 112, 2, '#ffe9bf') +
      shape('M50 40Q66 40 66 56Q66 72 50 72Q34 72 34 56Q34 40 50 40ZM22 112Q24 80 50 80Q76 80 78 112Z', '#f0cf94'),
  );

/** Arrested because the portrait was wrong. */
export const alien = (): Picture =>
  person({ kind: 'alien', skin: '#a9e07a', clothes: 'prisoner', colour: '#ff9a3c', second: '#ffffff' }).whole('crying', 'holding', handcuffs(80));
