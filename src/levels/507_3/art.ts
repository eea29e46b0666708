/*
 * Draws a masked ball as vector pictures: the room, its windows and curtains, the lights, the
 * masks and the smaller props. Each function joins fragments of markup into one string, and what
 * comes later in it covers what came before, so the order of the terms matters. The day windows
 * are painted into the ballroom, while the night ones are pictures of their own with the same size
 * and outline, which template.ts lays over them.
 */
import { box, dot, drawing, each, line, oval, shape } from '../../art/drawing';
import { darker, lighter, shaded } from '../../art/palette';
import { GROUND, hung, PLACE } from '../../art/places';
import type { Picture } from '../../engine';

const violet = '#6f4a9e';
const gold = '#f2c14e';

/** Leaves the eyes free, which are in its middle. */
export const mask = (colour: string, feather: string): Picture => {
  // The oval's centre is half its length above 112, 64, so its lower end is the very point it
  // turns about. With a length of 52 it reaches from y 12 to y 64, and the feathers fan out from
  // one root.
  const plume = (angle: number, length: number) =>
    oval(112, 64 - length / 2, 9, length / 2, feather, `transform="rotate(${angle} 112 64)" stroke="${shaded(feather, 0.25)}" stroke-width="2"`);
  // The feathers come first so that the mask hides their roots, and the white stone comes last,
  // over the point where they meet. The two inner outlines are holes because of the even-odd rule.
  // Their centres are 53, 80 and 107, 80; dancing.ts centres the mask on 130, 146, which puts the
  // holes at 103, 146 and 157, 146 of the figure.
  return drawing(
    160,
    160,
    plume(-22, 52) +
      plume(36, 50) +
      plume(8, 62) +
      shape(
        'M80 56Q52 38 16 42Q12 78 26 96Q46 112 66 100Q74 94 80 88Q86 94 94 100Q114 112 134 96Q148 78 144 42Q108 38 80 56ZM53 68A15 12 0 1 0 53 92A15 12 0 1 0 53 68ZM107 68A15 12 0 1 0 107 92A15 12 0 1 0 107 68Z',
        colour,
        `fill-rule="evenodd" stroke="${darker(colour, 0.3)}" stroke-width="3" stroke-linejoin="round"`,
      ) +
      line('M24 50Q54 46 80 64Q106 46 136 50', lighter(colour, 0.6), 4, 'stroke-dasharray="1 9"') +
      shape('M112 52L120 64L112 76L104 64Z', '#ffffff'),
  );
};

const arch = 'M10 300V100Q10 10 80 10Q150 10 150 100V300Z';
/**
 * Goes on after the view. The arch is drawn here without a fill, or it would hide the panes.
 */
const bars = (colour: string) => line('M80 14V298M14 110H146M14 204H146', colour, 7) + shape(arch, 'none', `stroke="${colour}" stroke-width="12"`);

const dayWindow = (): Picture =>
  drawing(
    160,
    306,
    shape(arch, '#bfe9fb') +
      oval(56, 150, 34, 13, '#ffffff') +
      oval(104, 80, 28, 11, '#ffffff') +
      shape('M10 262Q60 226 150 256V300H10Z', '#8fcf7a') +
      bars(gold),
  );
/**
 * Keeps the day window's size, arch and hill, so that it covers that window exactly. The stars
 * alternate between radius 3 and 4.
 */
export const nightWindow = (moon: boolean): Picture =>
  drawing(
    160,
    306,
    shape(arch, '#232a63') +
      (moon ? shape('M104 62A34 34 0 1 0 122 116A30 30 0 0 1 104 62Z', '#fff0b0') : '') +
      each(
        [
          [40, 140],
          [60, 60],
          [120, 180],
          [36, 220],
          [118, 246],
        ],
        ([x, y], i) => dot(x, y, 3 + (i % 2), '#ffffff'),
      ) +
      shape('M10 262Q60 226 150 256V300H10Z', '#2c3f5c') +
      bars(shaded(gold, 0.35)),
  );

/**
 * The flip sends each x to 110 - x, so the straight edge, at 0 for the left curtain, lies at 110
 * for the right one.
 */
const velvet = (flip: boolean): Picture =>
  drawing(
    110,
    560,
    `<g${flip ? ' transform="translate(110 0) scale(-1 1)"' : ''}>${shape('M0 0H104Q100 190 44 300Q34 420 50 560H0Z', '#8e3f9a')}${line('M26 0Q30 200 14 320M56 0Q58 180 28 300M84 0Q82 170 36 296M16 330Q10 440 18 556M32 330Q24 440 34 556', shaded('#8e3f9a', 0.25), 6)}${line('M2 306Q28 318 48 300', gold, 12)}</g>`,
  );

export const ballroom = (): Picture => {
  const { width, height } = PLACE;
  const panel = (x: number) => box(x, GROUND - 130, 150, 96, 6, 'none', `stroke="${gold}" stroke-width="5" opacity=".7"`);
  const tiles = each(9, (row) =>
    each(8, (i) => {
      // Rows grow deeper towards the viewer: the first spans 0 to 35 below the wall, the second 35
      // to 88, the third 88 to 159. A row's bottom is the next one's top, so no gaps open.
      const [top, bottom] = [row * row * 9 + row * 26, (row + 1) * (row + 1) * 9 + (row + 1) * 26];
      const at = (k: number, y: number) => 360 + (k - 4) * (110 + y * 0.24);
      return (i + row) % 2
        ? ''
        : shape(
            `M${at(i, top)} ${GROUND + top}H${at(i + 1, top)}L${at(i + 1, bottom)} ${GROUND + bottom}H${at(i, bottom)}Z`,
            '#c99ad0',
            'opacity=".55"',
          );
    }),
  );
  return drawing(
    width,
    height,
    box(0, 0, width, GROUND, 0, violet) +
      each(12, (i) => box(i * 60, 0, 30, GROUND, 0, lighter(violet, 0.07))) +
      box(0, GROUND - 160, width, 8, 0, gold) +
      each([18, 198, 372, 552], panel) +
      box(0, GROUND - 16, width, 16, 0, gold) +
      box(0, GROUND, width, height - GROUND, 0, '#e9d2e8') +
      tiles +
      hung(dayWindow(), -180, 210) +
      hung(dayWindow(), 180, 210) +
      hung(velvet(false), -305, 200) +
      hung(velvet(true), 305, 200),
  );
};

export const chandelier = (): Picture => {
  // Here x is the middle of the candle and y its foot; the flame reaches up to y - 50.
  const candle = (x: number, y: number) =>
    box(x - 5, y - 26, 10, 26, 3, '#fff6e4') +
    dot(x, y - 36, 17, '#ffe48a', 'opacity=".4"') +
    shape(`M${x} ${y - 50}Q${x + 9} ${y - 34} ${x} ${y - 27}Q${x - 9} ${y - 34} ${x} ${y - 50}Z`, '#ffb52e');
  // Neighbouring drops hang 10 apart in height. The added 5 centres the row on 140, the middle of
  // the picture.
  const drops = each(
    [20, 66, 112, 158, 204, 250],
    (x, i) => line(`M${x + 5} 84V${100 + (i % 2) * 10}`, '#dff2ff', 3) + dot(x + 5, 108 + (i % 2) * 10, 7, '#dff2ff'),
  );
  return drawing(
    280,
    150,
    line('M140 0V70', gold, 8) +
      line('M20 78Q30 110 140 104Q250 110 260 78M80 74Q90 98 140 100Q190 98 200 74', gold, 9) +
      drops +
      each([20, 80, 140, 200, 260], (x) => candle(x, 76)) +
      dot(140, 112, 14, gold),
  );
};

/** Two music players in one desk. */
export const musicDesk = (): Picture =>
  drawing(
    470,
    214,
    box(0, 10, 470, 204, 26, darker('#4a2f78', 0.3)) +
      box(0, 0, 470, 202, 26, gold) +
      box(7, 7, 456, 188, 20, '#4a2f78') +
      line('M30 101H440', '#6a4c9c', 4),
  );

export const tray = (): Picture =>
  drawing(150, 56, oval(75, 32, 73, 22, shaded('#cfd6e2', 0.3)) + oval(75, 26, 73, 22, '#e6ebf3') + oval(75, 25, 56, 15, '#cfd6e2'));
