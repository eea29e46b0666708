import type { Picture } from '../engine';
import { box, dot, drawing, each, line, oval, shape } from './drawing';
import { darker, lighter, palette } from './palette';

// Panels, title plates, buttons, cards, counters, bars and rays are in panels.ts.

/** How far a bubble's tail hangs below its body. */
export const TAIL = 26;

const tailAt = { left: 0.2, centre: 0.5, right: 0.8 };

/** A speech bubble. Its height includes the tail, which points down; a number puts the tail at that part of the width. */
export function bubble(width: number, height: number, tail: keyof typeof tailAt | number = 'centre', fill = '#ffffff'): Picture {
  const edge = 5;
  const half = edge / 2;
  const bottom = height - TAIL;
  const radius = Math.min(30, bottom / 2 - half);
  const part = typeof tail === 'number' ? tail : tailAt[tail];
  const x = Math.min(width - radius - 20, Math.max(radius + 20, width * part));
  // The tip leans towards the middle, as if the words came from a mouth.
  const tip = x + (0.5 - part) * -14;
  const outline = `M${half + radius} ${half}H${width - half - radius}a${radius} ${radius} 0 0 1 ${radius} ${radius}V${bottom - half - radius}a${radius} ${radius} 0 0 1 ${-radius} ${radius}H${x + 17}L${tip + 3} ${height - 6}q-3 4-6 0L${x - 17} ${bottom - half}H${half + radius}a${radius} ${radius} 0 0 1 ${-radius} ${-radius}V${half + radius}a${radius} ${radius} 0 0 1 ${radius} ${-radius}Z`;
  return drawing(width, height, shape(outline, fill, `stroke="${palette.text}" stroke-width="${edge}" stroke-linejoin="round"`));
}

/** A cloud of thought, with its puffs towards the lower left or right. */
export function thought(width: number, height: number, side: 'left' | 'right' = 'left'): Picture {
  const body = height - 46;
  const puffs = Math.max(3, Math.round(width / 70));
  const step = width / (puffs + 1);
  const cloud = Array.from({ length: puffs }, (_, i) => {
    const x = step * (i + 1);
    const lift = i % 2 ? 6 : 0;
    return { x, top: 34 + lift, bottom: body - 34 - lift };
  });
  const blobs = (grow: number, fill: string) =>
    box(26 - grow, 30 - grow, width - 52 + 2 * grow, body - 60 + 2 * grow, 30 + grow, fill) +
    each(cloud, ({ x, top, bottom }) => oval(x, top, step * 0.62 + grow, 29 + grow, fill) + oval(x, bottom, step * 0.62 + grow, 29 + grow, fill)) +
    oval(32, body / 2, 27 + grow, body * 0.24 + grow, fill) +
    oval(width - 32, body / 2, 27 + grow, body * 0.24 + grow, fill);
  const x = (part: number) => (side === 'left' ? width * part : width * (1 - part));
  const drops = (grow: number, fill: string) =>
    oval(x(0.24), height - 34, 14 + grow, 10 + grow, fill) + oval(x(0.17), height - 12, 8 + grow, 6 + grow, fill);
  return drawing(width, height, blobs(5, palette.text) + drops(4, palette.text) + blobs(0, '#fff') + drops(0, '#fff'));
}

/** What a figure or a thing casts on the ground. */
export const shadow = (width: number, height = width * 0.24): Picture =>
  drawing(width, height, oval(width / 2, height / 2, width / 2, height / 2, palette.shade, 'opacity=".16"'));

/** The tick over what was right: one quick stroke of a thick brush. */
export const tick = (size = 240): Picture =>
  drawing(
    240,
    240,
    shape(
      'M28 134Q40 108 62 118Q84 130 98 160Q134 76 206 32Q224 22 228 38Q230 48 218 62Q152 128 122 206Q112 226 92 216Q74 160 34 152Q22 146 28 134Z',
      '#fff',
      brush(26),
    ) +
      shape(
        'M28 134Q40 108 62 118Q84 130 98 160Q134 76 206 32Q224 22 228 38Q230 48 218 62Q152 128 122 206Q112 226 92 216Q74 160 34 152Q22 146 28 134Z',
        palette.right,
      ) +
      line('M48 130Q74 142 92 176M112 168Q150 92 204 50', lighter(palette.right, 0.45), 7),
  ).sized(size);

/** The cross over what was wrong. */
export const cross = (size = 240): Picture => {
  const strokes =
    'M38 52Q50 30 72 46Q106 74 124 96Q156 56 184 36Q206 26 210 46Q212 58 200 72Q170 98 150 124Q180 158 204 180Q214 200 196 208Q180 212 164 198Q140 176 122 154Q100 186 74 208Q52 220 40 202Q34 188 50 174Q78 152 96 126Q70 96 44 74Q34 64 38 52Z';
  return drawing(
    240,
    240,
    shape(strokes, '#fff', brush(26)) +
      shape(strokes, palette.wrong) +
      line('M56 56Q92 82 118 112M186 54Q160 74 140 100', lighter(palette.wrong, 0.4), 7),
  ).sized(size);
};

const brush = (width: number) => `stroke="#fff" stroke-width="${width}" stroke-linejoin="round"`;

/** A life, or what is left of it. */
export function heart(size = 96, full = true): Picture {
  const fill = full ? palette.heart : '#d9cfc6';
  const outline = 'M48 86Q6 56 8 32Q10 10 30 10Q42 10 48 22Q54 10 66 10Q86 10 88 32Q90 56 48 86Z';
  return drawing(
    96,
    96,
    shape(outline, '#fff', 'stroke="#fff" stroke-width="8" stroke-linejoin="round"') +
      shape(outline, fill) +
      shape('M48 86Q90 56 88 32Q87 19 79 13Q84 46 41 81Z', darker(fill, 0.14)) +
      oval(27, 27, 9, 6, '#fff', 'opacity=".75" transform="rotate(-35 27 27)"'),
  ).sized(size);
}

/** A white glove that shows where to touch: the tip of its finger is at 30, 12 of 160 by 180. */
export const finger = (size = 160): Picture => {
  const glove =
    'M18 26Q16 8 30 8Q42 8 45 22L56 74Q60 62 72 64Q82 66 85 76Q92 68 102 72Q111 76 113 86Q122 80 130 87Q138 95 140 110Q146 140 128 158Q112 174 84 172Q58 170 44 148Q34 132 20 116Q10 102 20 95Q30 90 42 103Z';
  return drawing(
    160,
    180,
    shape(glove, '#fff') +
      shape('M140 110Q146 140 128 158Q112 174 84 172Q66 171 54 160Q100 166 118 142Q128 128 122 84Q138 88 140 110Z', '#ffe3c4') +
      line(glove, palette.text, 7) +
      line('M57 78L60 92M86 80L88 95M113 89L114 101', palette.text, 5),
  ).sized(size);
};

/** A ring drawn by hand around what was found. */
export const foundRing = (size = 160, colour: string = palette.wrong): Picture =>
  drawing(160, 160, line('M112 18Q62 2 30 38Q-2 84 30 124Q70 164 120 138Q164 106 144 56Q126 20 84 14', colour, 10)).sized(size);

/** The ribbon under a figure that carries its name. */
export const nameTag = (width: number, height = 44, fill: string = palette.panel): Picture =>
  drawing(width, height, box(0, 3, width, height - 3, height / 2, darker(fill, 0.25)) + box(0, 0, width, height - 4, height / 2, fill));

/** A bit of confetti; kinds 0 to 3 are a strip, a dot, a curl and a star. */
export function confetti(kind: number, colour: string, size = 36): Picture {
  const bits = [
    box(10, 4, 16, 28, 4, colour, 'transform="rotate(24 18 18)"'),
    dot(18, 18, 11, colour),
    line('M8 28Q4 16 14 16Q24 16 20 8Q26 2 30 10', colour, 7),
    shape('M18 3L22.5 13.2L33.5 14.2L25.2 21.5L27.7 32.4L18 26.6L8.3 32.4L10.8 21.5L2.5 14.2L13.5 13.2Z', colour),
  ];
  return drawing(36, 36, bits[kind % bits.length] as string).sized(size);
}
