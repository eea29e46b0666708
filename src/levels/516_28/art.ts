import { box, dot, drawing, inset, line, oval, shape } from '../../art/drawing';
import { hung, room, stood } from '../../art/places';
import { handbag } from '../../art/things/boxes';
import { bin } from '../../art/things/city';
import { safe } from '../../art/things/cupboards';
import { vase } from '../../art/things/household';
import { banknote, banknotes, goldBars } from '../../art/things/treasure';
import { calendar, clockFace, curtains, floorLamp, frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

const walls = { wall: '#fbe3c4', floor: '#d9a873', paper: 'stripes' } as const;
export const leftHalf = (): Picture =>
  room({
    ...walls,
    at: [hung(clockFace(3, 40, '#8fb8dc', 90), -108, 270), hung(calendar(), -108, 130, 0.7)],
    furniture: [stood(floorLamp(), 316, 0.95)],
  });
export const rightHalf = (): Picture =>
  room({ ...walls, at: [hung(window(), -265, 235, 0.85), hung(curtains(0, '#f3a08c', 290, 290), -265, 240, 0.85), hung(frame(), 285, 250)] });

/** What hides behind the scroll, and behind the plaster. */
export const niche = (): Picture => drawing(150, 110, box(0, 0, 150, 110, 10, '#c9a27a') + box(8, 8, 134, 102, 6, '#5a3b30'));
export const hole = (): Picture =>
  drawing(
    130,
    112,
    shape('M10 50L26 16L60 22L84 4L112 26L126 62L104 82L92 108L56 98L28 106L4 78Z', '#b5664a') +
      shape('M22 52L36 28L62 34L84 18L104 34L114 62L94 76L84 96L56 86L34 92L18 74Z', '#4a2f28'),
  );

export const scroll = (): Picture =>
  drawing(
    250,
    120,
    box(0, 4, 250, 112, 8, '#8f5429') + box(12, 14, 226, 92, 4, '#fffaf0') + box(20, 22, 210, 76, 3, 'none', 'stroke="#e8c793" stroke-width="3"'),
  );

export const cushion = (): Picture =>
  drawing(
    120,
    104,
    shape('M8 10Q60 24 112 8Q100 52 114 96Q60 84 6 98Q20 52 8 10Z', '#ffb938') +
      shape('M60 78Q34 60 36 44Q40 32 52 36Q58 38 60 46Q62 38 68 36Q80 32 84 44Q86 60 60 78Z', '#fff3c4'),
  );

/** In each of these, money can be seen by whoever looks closely. */
export const fullBag = (): Picture =>
  drawing(150, 150, `${inset(banknote(76), 20, 40)}<g transform="rotate(-24 90 50)">${inset(banknote(76), 54, 28)}</g>${inset(handbag(), 0, 0)}`);
export const emptyBag = handbag;

/** Its flowers are folded of banknotes. */
export const moneyVase = (): Picture => {
  const bloom = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${[0, 90, 180, 270].map((petal) => `<g transform="rotate(${petal})">${inset(banknote(26), -13, -22)}</g>`).join('')}${dot(0, 0, 5, '#ffd23e')}</g>`;
  return drawing(
    100,
    160,
    line('M50 84L30 40M50 84V26M50 84L70 42', '#3f9a3a', 4) + inset(emptyVase(), 0, 0) + bloom(28, 38, 20) + bloom(72, 38, 60) + bloom(50, 22, 0),
  );
};
export const emptyVase = (): Picture => vase(100, '#4f8fd0', false);

export const fullBin = (): Picture => drawing(150, 230, inset(banknotes(84), 22, 46) + inset(bin(true), 0, 0));
export const emptyBin = (): Picture => bin(true);

export const emptySafe = (): Picture => safe(true);
export const fullSafe = (): Picture =>
  drawing(290, 200, inset(safe(true), 0, 0) + inset(banknotes(70), 28, 42) + inset(banknotes(70), 100, 42) + inset(goldBars(120), 40, 98));

export const fishBowl = (): Picture =>
  drawing(
    120,
    110,
    oval(60, 60, 56, 48, '#a9dcff', 'opacity=".55"') +
      shape('M6 50Q60 62 114 50Q120 100 76 107H44Q0 100 6 50Z', '#6fc6f0', 'opacity=".5"') +
      oval(60, 14, 36, 7, '#e6f6ff') +
      line('M18 52Q20 36 32 28', '#ffffff', 6),
  );

/** He reads it from morning to night. */
export const newspaper = (): Picture =>
  drawing(
    170,
    124,
    shape('M4 10L85 18L166 10V116L85 124L4 116Z', '#fffdf6', 'stroke="#c9bda8" stroke-width="4" stroke-linejoin="round"') +
      line('M85 20V122', '#d9cfbd', 4) +
      line('M18 62L72 66M18 76L72 80M18 90L50 93M98 66L152 62M98 80L152 76M98 94L134 91', '#a89c88', 5),
  );

/** What she calls a few pounds too many. */
export const belly = (): Picture =>
  drawing(
    130,
    104,
    shape('M16 8Q65 -4 114 8Q136 60 108 92Q65 110 22 92Q-6 60 16 8Z', '#a86fb8') +
      line('M10 40Q65 58 120 40M9 58Q65 76 121 58', '#c59ad0', 7) +
      line('M40 16Q30 22 28 30', '#d9bde0', 6),
  );
