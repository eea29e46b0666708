/*
 * Draws the furniture and toys of a child's room as standalone SVG pictures. Each function returns
 * a new picture in its own coordinates, built by joining shapes in painting order, so whatever
 * comes later covers what came before. Things that something can sit inside, such as the chest,
 * are split into a back and a front picture. Rows of stars, leaves and lamps are computed from an
 * index or a short table instead of being written out.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import type { Picture } from '../../engine';

const { wood, woodDark, woodLight, leaf, leafDark } = palette;

/** Both halves of a pair of curtains, drawn, with the moon and the stars on them. */
export const drape = (): Picture => {
  // Two numbers for each of the 14 stars: the first 14 shift them sideways, the other 14
  // downwards.
  const chances = scattered(28, 9);
  return drawing(
    256,
    276,
    each(10, (i) => box(i * 25.6, 0, 26.6, 268 + (i % 2) * 6, 5, i % 2 ? '#e07a8f' : '#f08fa2')) +
      each(14, (i) => {
        // Four stars to a row, 64 apart, with 68 between rows, each then shifted a little so the
        // grid does not show. Star 6 is in column 2 of row 1 and starts from 16 + 128 = 144 and 24
        // + 68 = 92.
        const [x, y] = [16 + (i % 4) * 64 + (chances[i] ?? 0) * 26, 24 + Math.floor(i / 4) * 68 + (chances[i + 14] ?? 0) * 22];
        return shape(
          `M${x} ${y - 10}L${x + 3} ${y - 3}L${x + 10} ${y}L${x + 3} ${y + 3}L${x} ${y + 10}L${x - 3} ${y + 3}L${x - 10} ${y}L${x - 3} ${y - 3}Z`,
          '#ffe39a',
        );
      }),
  );
};

/**
 * The glow comes first, so that it lies behind the lamp, and fades from three quarters opaque in
 * the middle to nothing at its edge.
 */
export const tableLamp = (): Picture =>
  drawing(
    240,
    240,
    `<defs><radialGradient id="lamplight"><stop stop-color="#fff0b0" stop-opacity=".75"/><stop offset="1" stop-color="#fff0b0" stop-opacity="0"/></radialGradient></defs><circle cx="120" cy="110" r="118" fill="url(#lamplight)"/>` +
      box(114, 120, 12, 50, 5, '#c98a2a') +
      oval(120, 176, 32, 9, '#c98a2a') +
      shape('M92 62H148L168 126H72Z', '#ffd25c') +
      shape('M100 68H116L108 120H84Z', '#fff0b0') +
      oval(120, 126, 48, 6, '#fff6d0'),
  );

/** One drawer of the closed chest. */
export const shutDrawer = (): Picture => drawing(200, 60, box(0, 0, 200, 60, 8, lighter('#8fc7e8', 0.24)) + box(76, 24, 48, 11, 5, '#5f7f9a'));
/** Hangs before whoever sits in the open drawer. */
export const drawerFront = (): Picture => drawing(216, 56, box(0, 0, 216, 56, 8, lighter('#8fc7e8', 0.34)) + box(84, 22, 48, 11, 5, '#5f7f9a'));

/** The lid and the inside of a chest; toys stand before it and behind its front. */
export const chestBack = (): Picture =>
  drawing(260, 130, box(6, 4, 248, 76, 18, '#e8505b') + box(18, 14, 224, 56, 12, lighter('#e8505b', 0.25)) + shape('M8 78H252V130H8Z', '#6b2a34'));
/**
 * The white signs are one path laid over the three discs at x 62, 130 and 198; move a disc and its
 * sign has to move too. The feet reach 4 below the body, down to the picture's edge at 120.
 */
export const chestFront = (): Picture =>
  drawing(
    260,
    120,
    box(2, 0, 256, 116, 10, '#ff7a6b') +
      box(2, 0, 256, 16, 6, lighter('#ff7a6b', 0.35)) +
      box(20, 108, 30, 12, 4, woodDark) +
      box(210, 108, 30, 12, 4, woodDark) +
      each([62, 130, 198], (x, i) => dot(x, 64, 24, ['#ffd23e', '#5fc0e8', '#7ed06a'][i] as string)) +
      line('M62 52V76M50 64H74M122 56L138 72M138 56L122 72M188 72L198 54L208 72Z', '#ffffff', 6),
  );

/**
 * Each pair is the turn of a leaf and half its height. The oval's centre lies `length` above 140,
 * so its foot is at 140, the point it turns about, and its tip at 140 - 2 * `length`, which is 12
 * for 64. The rim starts at 126 and hides where the leaves meet.
 */
export const flowerPot = (): Picture =>
  drawing(
    150,
    230,
    each(
      [
        [0, 64],
        [-34, 56],
        [34, 56],
        [-62, 44],
        [62, 44],
      ],
      ([turn, length], i) =>
        `<g transform="rotate(${turn} 75 140)">${oval(75, 140 - length, 17, length, i % 2 ? leafDark : leaf)}${line(`M75 ${140 - length * 1.7}V136`, lighter(leaf, 0.35), 3)}</g>`,
    ) +
      shape('M26 140H124L112 224H38Z', '#e88a5a') +
      box(18, 126, 114, 26, 9, '#f5a070') +
      line('M44 176H106', '#ffe0c4', 7, 'stroke-dasharray="2 14"'),
  );

/** Small lamps on a wire; each other one is lit. */
export const fairyLights = (): Picture =>
  drawing(
    720,
    90,
    line('M0 8Q180 96 360 20Q540 96 720 8', '#5b5f95', 4) +
      each([40, 100, 160, 220, 280, 330, 390, 440, 500, 560, 620, 680], (x, i) => {
        // How far along its half of the wire the lamp hangs, from 0 to 1. The control point of
        // each curve lies midway between its ends in x, so x advances evenly and this share is
        // also the curve's parameter.
        const half = x < 360 ? x / 360 : (x - 360) / 360;
        // Heights of the wire at the two ends of this half; the right half mirrors the left.
        const [from, to] = x < 360 ? [8, 20] : [20, 8];
        // The quadratic Bézier formula with the wire's own control height of 96, so the lamps hang
        // on the line. For x 40 the share is 1/9 and y about 6.3 + 19.0 + 0.2 = 25.5. Anyone who
        // changes the path of the wire must change these numbers with it.
        const y = (1 - half) ** 2 * from + 2 * half * (1 - half) * 96 + half ** 2 * to;
        const fill = ['#ffd23e', '#ff9fb8', '#8fe0ff', '#b5f08a'][i % 4] as string;
        return dot(x, y + 12, 15, fill, 'opacity=".3"') + dot(x, y + 10, 8, fill);
      }),
  );

/**
 * The crescent is the long arc of radius 50, closed by a flatter way back of radius 42 that cuts
 * out the hollow.
 */
export const moonLight = (): Picture =>
  drawing(
    130,
    130,
    dot(65, 65, 62, '#fff0b0', 'opacity=".22"') +
      shape('M78 18A50 50 0 1 0 112 88A42 42 0 0 1 78 18Z', '#ffe08a') +
      line('M46 66Q52 72 58 66M50 86Q60 92 68 84', '#c98a2a', 4) +
      dot(42, 80, 6, '#ffb59a'),
  );

/**
 * One path writes A, B and C across the three blocks, so the letters do not follow if a block is
 * moved.
 */
export const blocks = (): Picture =>
  drawing(
    130,
    110,
    box(4, 58, 50, 50, 7, '#ff8f6b') +
      box(60, 58, 50, 50, 7, '#5fb8f0') +
      box(32, 6, 50, 50, 7, '#ffd23e') +
      line(
        'M20 94L29 72L38 94M24 86H34M76 72H88Q96 72 96 78Q96 83 88 83H76M76 72V96H90Q99 96 99 89Q99 83 88 83M68 22Q50 16 48 31Q50 46 68 40',
        '#ffffff',
        5,
      ),
  );

/**
 * Painted from back to front: poles, cloth, dark opening, flaps, then the dog. The cushion comes
 * after the dog and rises to y 230 in the middle, covering the bottom of a face that reaches down
 * to 246.
 */
export const playTent = (): Picture =>
  drawing(
    290,
    260,
    line('M145 40L128 4M145 40L162 4', woodLight, 8) +
      shape('M145 26L282 250H8Z', '#f7e3c8') +
      shape('M145 26L282 250H214L145 60L76 250H8Z', '#7fb8a8') +
      shape('M145 62L212 250H78Z', shaded('#6b4a6a', 0.1)) +
      shape('M145 60Q140 170 78 250H60Z', lighter('#7fb8a8', 0.35)) +
      shape('M145 60Q150 170 212 250H230Z', lighter('#7fb8a8', 0.35)) +
      line('M104 196L90 190M186 196L200 190', '#ffd23e', 7) +
      inset(icon('dog-face'), 106, 168, 78) +
      shape('M70 246Q145 214 220 246V256H70Z', '#ffb59a') +
      box(0, 246, 290, 10, 5, wood, 'opacity=".25"'),
  );

/** Points to the left, with the outline of the game's white letters. */
export const chevron = (): Picture => drawing(40, 56, line('M28 10L12 28L28 46', palette.text, 17) + line('M28 10L12 28L28 46', '#ffffff', 9));
