/*
 * Draws the things of the farmhouse level as strings of shapes, in which whatever is added later
 * lies on top. A drawing counts downwards from its top left corner, whereas the scene counts
 * upwards from its middle; for the house, down converts between the two. BEAM and MIDDLE are
 * exported because the template places the house, the lanterns and the darkness by them. The doors
 * and the mirror take a flag for their second state.
 */
import { grandfather } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import { fortune } from '../../art/things/wall';
import type { Picture } from '../../engine';

const { wood, woodDark, woodLight } = palette;

/** The house reaches higher than the others: its roof comes down into the picture. */
const WIDTH = 720;
const HEIGHT = 2000;
export const MIDDLE = 150;
/**
 * Turns a height in the scene into one in the drawing, 1150 - y: BEAM at 408 becomes 742 and FLOOR
 * at -92 becomes 1242. This holds only while the template puts the house at MIDDLE.
 */
const down = (y: number): number => HEIGHT / 2 + MIDDLE - y;

/** Where the wall ends and the roof begins, and where the floor does. */
export const BEAM = 408;
const FLOOR = -92;

const string = (x: number, y: number, things: string): string => line(`M${x} ${y}V${y + 120}`, '#c9a25a', 5) + things;
/**
 * Cobs 50 wide begin at x - 34 or x - 16 in turn, so their middles lie 9 to the left or right of
 * the string. Each hangs 26 lower than the last.
 */
const cobs = (x: number, y: number): string =>
  string(
    x,
    y,
    each(4, (i) => inset(icon('ear-of-corn'), x - 34 + (i % 2) * 18, y + 14 + i * 26, 50)),
  );
const chillies = (x: number, y: number): string =>
  string(
    x,
    y,
    each(6, (i) => inset(icon('hot-pepper'), x - 30 + (i % 2) * 18, y + 8 + i * 18, 42)),
  );

export const farmhouse = (): Picture => {
  const [beam, floor] = [down(BEAM), down(FLOOR)];
  const chances = scattered(80, 6);
  // Eighty numbers serve forty straws: the first forty give x, the rest y. The factor of 480 keeps
  // them within the wall, which is 1242 - 742 = 500 high.
  const straws = each(
    40,
    (i) => `M${Math.round((chances[i] ?? 0) * WIDTH)} ${Math.round(beam + (chances[i + 40] ?? 0) * 480)}l${i % 2 ? 20 : 14} ${i % 3 ? 7 : -7}`,
  );
  // Painted from back to front. The beam comes last because it reaches from 14 above the seam of
  // roof and wall to 20 below, and so also covers the tops of the strings, which start 16 below.
  // The rafters lean inwards: the one at 90 ends at 360 + (90 - 360) * 0.5 = 225. The heights of
  // the tile rows are the gaps between their y values, such as 112 - 50 = 62, so the two lists
  // must be changed together or the joints miss the next line.
  return drawing(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, beam, 0, '#8a5f3c') +
      line(
        each(12, (i) => `M0 ${beam - 40 - i * 64}H${WIDTH}`),
        '#a87a4c',
        14,
      ) +
      line(
        each([-60, 90, 240, 480, 630, 780], (x) => `M${x} ${beam}L${360 + (x - 360) * 0.5} 0`),
        woodDark,
        26,
      ) +
      box(0, beam, WIDTH, floor - beam, 0, '#f6d98c') +
      line(straws, '#e3bc62', 5) +
      box(0, floor - 70, WIDTH, 70, 0, '#e6b45e') +
      box(0, floor, WIDTH, HEIGHT - floor, 0, '#c9705a') +
      line(
        each(
          [0, 50, 112, 190, 286, 400, 530, 680],
          (y, i) => `M0 ${floor + y}H${WIDTH}${each(5, (k) => `M${k * 180 + (i % 2) * 90} ${floor + y}v${[50, 62, 78, 96, 114, 130, 150, 170][i]}`)}`,
        ),
        '#b45d49',
        5,
      ) +
      cobs(596, beam + 16) +
      chillies(690, beam + 16) +
      box(0, beam - 14, WIDTH, 34, 0, wood) +
      box(0, beam - 14, WIDTH, 9, 0, woodLight),
  );
};

export const elder = grandfather.with({ clothes: 'padded', colour: '#3f6f9f', second: '#4a4458', beard: 'longBeard' });
/** The character for luck sticks on his own brow. */
export const blessed = (): Picture => layered(elder.head('delighted'), inset(fortune(62), 99, 48));

/** Two leaves, or what is behind them. */
export const doors = (open = false): Picture => {
  // The frame is 180 wide in a drawing of 220. The 20 on either side are for the leaves when they
  // stand open, and both states keep the same size, so nothing jumps when one replaces the other.
  const frame = box(20, 0, 180, 300, 10, woodDark);
  if (!open)
    return drawing(
      220,
      300,
      frame +
        each([30, 112], (x) => box(x, 10, 78, 290, 4, '#b8402f') + box(x + 10, 26, 58, 112, 4, '#cf5a44') + box(x + 10, 156, 58, 120, 4, '#cf5a44')) +
        dot(100, 152, 9, '#ffc83d') +
        dot(120, 152, 9, '#ffc83d'),
    );
  // The space above the shelf stays empty for the rice jar, which is a spot of its own in the
  // template.
  return drawing(
    220,
    300,
    frame +
      box(30, 10, 160, 290, 4, '#5a3a2c') +
      box(30, 206, 160, 14, 0, wood) +
      inset(icon('garlic'), 40, 226, 60) +
      inset(icon('onion'), 106, 228, 60) +
      shape('M30 10L0 26V300H30ZM190 10L220 26V300H190Z', '#cf5a44'),
  );
};

/** Of the kind that holds a winter's rice. */
export const jar = (): Picture =>
  drawing(
    120,
    130,
    oval(60, 22, 40, 16, '#fffaf0') +
      dot(44, 14, 8, '#fffaf0') +
      dot(66, 8, 9, '#fffaf0') +
      shape('M20 24Q60 44 100 24Q126 70 96 124Q60 134 24 124Q-6 70 20 24Z', '#8f5a3c') +
      line('M20 25Q60 44 100 25', '#b97a52', 9) +
      line('M22 60Q18 84 28 104', '#b97a52', 7),
  );

export const hangingLamp = (): Picture =>
  drawing(
    170,
    200,
    line('M85 0V70', '#3a2a24', 6) +
      shape('M14 132Q24 70 85 68Q146 70 156 132Z', '#3f9a78') +
      line('M40 118Q46 90 68 84', '#7fd0b0', 8) +
      box(10, 126, 150, 13, 6, '#2f7a5c') +
      dot(85, 152, 24, '#fff0a8'),
  );

/** The face of a thing that has woken up. */
export const awake = (size: number): Picture =>
  drawing(
    100,
    60,
    dot(28, 24, 17, '#ffffff') +
      dot(72, 24, 17, '#ffffff') +
      dot(31, 26, 9, palette.text) +
      dot(69, 26, 9, palette.text) +
      dot(34, 22, 3, '#ffffff') +
      dot(72, 22, 3, '#ffffff') +
      shape('M38 44H62Q60 58 50 58Q40 58 38 44Z', '#b8302c'),
  ).sized(size);

/**
 * The glow is drawn first, so only a rim of it shows: its radius is 64 against the frame's 54.
 * Around a middle at 65 it just fits into the width of 130.
 */
export const mirror = (lit = false): Picture =>
  drawing(
    130,
    160,
    (lit ? dot(65, 64, 64, '#fff6b0', 'opacity=".8"') : '') +
      line('M40 112L26 154M90 112L104 154', woodDark, 9) +
      dot(65, 64, 54, '#d8353a') +
      dot(65, 64, 43, lit ? '#fffce6' : '#bfe6fa') +
      (lit ? '' : line('M44 78L70 40M60 88L84 54', '#eaf8ff', 8)),
  );

/** Comes in at the window and lies on the floor. */
export const sunlight = (): Picture => drawing(300, 470, shape('M10 10H150L290 440Q200 480 110 440Z', '#fff3a0', 'opacity=".3"'));
export const patch = (): Picture => drawing(170, 64, oval(85, 32, 82, 30, '#fff6b8', 'opacity=".9"'));
/**
 * Narrow at the bottom, where the mirror stands, and wide at the roof: 50 against 320. It also
 * grows fainter on the way up, from .95 to .35.
 */
export const beam = (): Picture =>
  drawing(
    320,
    760,
    `<defs><linearGradient id="up" x2="0" y2="1"><stop stop-color="#fff6b0" stop-opacity=".35"/><stop offset="1" stop-color="#fff6b0" stop-opacity=".95"/></linearGradient></defs>` +
      shape('M0 0H320L190 760H140Z', 'url(#up)'),
  );

/** A fuse, and the cracker that it leads to. */
export const fuse = (): Picture => drawing(350, 16, line('M6 8H344', '#e8d0a0', 12) + line('M6 8H344', '#b98a4f', 12, 'stroke-dasharray="2 18"'));
export const cracker = (): Picture =>
  drawing(
    70,
    90,
    box(8, 8, 54, 78, 10, '#d8302c') +
      box(8, 18, 54, 10, 0, '#ffc83d') +
      box(8, 66, 54, 10, 0, '#ffc83d') +
      line('M18 34V60', lighter('#d8302c', 0.4), 7),
  );

export const tray = (): Picture =>
  drawing(
    190,
    84,
    oval(95, 46, 92, 36, shaded(woodLight, 0.2)) +
      oval(95, 38, 92, 34, '#e8c07a') +
      oval(95, 38, 76, 25, '#d9a75c') +
      line('M30 32Q95 12 160 32M30 46Q95 66 160 46', '#c48f45', 4),
  );

export const pasteBucket = (): Picture =>
  drawing(
    100,
    110,
    line('M12 34Q50 -14 88 34', '#8b93a7', 6) +
      shape('M8 32H92L82 104H18Z', '#5fa8d0') +
      oval(50, 32, 42, 13, '#fffaf0') +
      line('M24 38V60M38 42V74', '#fffaf0', 11) +
      line('M60 30L84 -4', woodLight, 9),
  );

/** Of the padded jacket: it does not quite fit into the wardrobe. */
export const sleeve = (): Picture =>
  drawing(
    60,
    70,
    shape('M12 4L44 0Q56 34 46 58L14 60Q4 30 12 4Z', '#e8505b') +
      line('M10 22Q30 28 50 20M9 40Q30 46 50 40', '#c43d48', 4) +
      box(12, 54, 36, 13, 6, '#3f9a6b'),
  );
