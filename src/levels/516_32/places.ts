/*
 * Draws the places behind the action and the tear between two of them. lane() and street() are
 * half a picture wide and stand side by side with rift() over their seam, while workshop() and
 * jungle() fill the whole picture through room() and scenery(). Shapes are painted from back to
 * front and hide what was listed before them, so the order of the parts matters as much as their
 * coordinates.
 */
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { GROUND, hung, PLACE, room, scenery, stood } from '../../art/places';
import { towerBlock } from '../../art/things/city';
import { bookcase } from '../../art/things/cupboards';
import { clothesLine } from '../../art/things/old';
import { clockFace, window } from '../../art/things/wall';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
/**
 * template.ts centres the halves at -180 and 180, which makes them meet at 0 when a half is 360
 * wide; another width needs new positions there.
 */
const HALF = width / 2;

/**
 * x2 and y2 turn the gradient, which would otherwise run sideways, from top to bottom. Give each
 * call an id of its own, since url(#...) finds the gradient by that name.
 */
const fading = (id: string, top: string, bottom: string, to: number): string =>
  `<defs><linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${HALF}" height="${to}" fill="url(#${id})"/>`;

const SEPIA = '#b98a52';

/** Grey tiles over a wall of bricks, as in an old photograph. */
export const lane = (): Picture => {
  // The ridge is 24 shorter than `wide` at each end and the eaves 24 longer. Furrows come every 22
  // units: a roof 240 wide gets floor(10.9) = 10 of them, from x + 14 to x + 212.
  const roof = (x: number, y: number, wide: number) =>
    shape(`M${x - 24} ${y + 46}Q${x} ${y + 40} ${x + 24} ${y}H${x + wide - 24}Q${x + wide} ${y + 40} ${x + wide + 24} ${y + 46}Z`, '#9a8468') +
    line(
      each(Math.floor(wide / 22), (i) => `M${x + 14 + i * 22} ${y + 8}v34`),
      '#84704f',
      5,
    ) +
    box(x - 28, y + 44, wide + 56, 9, 4, '#7a6547');
  // Upright joints for ten rows, each 30 high, from y 640 to 940. Even rows start at 34 and odd
  // ones at 0, half of the 68 between joints, which staggers the bricks. The level joints are
  // added where this is drawn.
  const bricks = each(10, (row) => each(6, (i) => `M${(row % 2 ? 0 : 34) + i * 68} ${640 + row * 30}v30`));
  // The road has to come after the telegraph pole, whose foot reaches GROUND + 10, to hide it from
  // GROUND - 8 on. Its box is a full `height` tall so that it surely reaches the lower edge.
  return drawing(
    HALF,
    height,
    fading('sepia', '#f0d5a0', '#fbeecb', GROUND) +
      dot(84, 330, 46, '#fff6d8') +
      roof(150, 470, 240) +
      box(160, 520, 220, 130, 0, '#e0c796') +
      roof(-60, 560, 230) +
      box(0, 612, HALF, GROUND - 612, 0, '#d3b27c') +
      line(`${bricks}${each(10, (row) => `M0 ${640 + row * 30}H${HALF}`)}`, '#c39f68', 3) +
      box(0, 604, HALF, 16, 0, '#8f7a58') +
      // A telegraph pole with its wires.
      line(`M306 ${GROUND + 10}V300`, '#8a6a45', 15) +
      line('M268 340H344M276 366H336', '#8a6a45', 9) +
      line('M0 300Q150 380 272 338M0 330Q150 410 280 364M340 338L360 330M332 364L360 358', '#8a6a45', 3) +
      inset(tinted(icon('loudspeaker', 84), SEPIA, 0.35), 214, 384) +
      inset(tinted(clothesLine(230), SEPIA, 0.4), -20, 640, 230) +
      box(0, GROUND - 8, HALF, height, 0, '#e3c792') +
      box(0, GROUND - 8, HALF, 12, 0, '#b3915c') +
      line(
        `M20 ${GROUND + 60}h70M180 ${GROUND + 44}h46M250 ${GROUND + 120}h90M40 ${GROUND + 170}h50M200 ${GROUND + 250}h70M30 ${GROUND + 330}h90M190 ${GROUND + 400}h60M60 ${GROUND + 520}h80`,
        '#cfae76',
        8,
      ) +
      inset(tinted(icon('rooster', 92), SEPIA, 0.22), 20, GROUND + 246),
  );
};

/** Neon over wet asphalt, and parcels in the air. */
export const street = (): Picture => {
  const glow = (x: number, y: number, wide: number, colour: string) =>
    oval(x, y, wide, 9, colour, 'opacity=".5"') + oval(x + 14, y + 26, wide * 0.6, 6, colour, 'opacity=".3"');
  // Two numbers for each of the 18 stars: the first 18 are multiplied by HALF for x, the other 18
  // by 420 for y. More stars need twice as many numbers.
  const stars = scattered(36, 3);
  return drawing(
    HALF,
    height,
    fading('neon', '#1c1648', '#7a2f8f', GROUND) +
      each(18, (i) => dot((stars[i] ?? 0) * HALF, 120 + (stars[i + 18] ?? 0) * 420, 1.5 + (i % 3), '#ffffff', 'opacity=".7"')) +
      stood(towerBlock('#4a3f8f', 120, 560, true), -300, 1, -90) +
      stood(towerBlock('#3a3478', 110, 420, true), -190, 1, -90) +
      stood(towerBlock('#54409a', 130, 500, true), -70, 1, -90) +
      line(`M8 300V${GROUND - 20}`, '#2ff0e8', 5, 'opacity=".8"') +
      line(`M352 360V${GROUND - 20}`, '#ff5fc0', 5, 'opacity=".8"') +
      box(0, GROUND - 190, HALF, 190, 0, '#2d2660') +
      box(0, GROUND - 196, HALF, 10, 0, '#ff5fc0') +
      box(26, GROUND - 140, 130, 140, 8, '#ffd98a') +
      box(34, GROUND - 132, 55, 132, 4, '#fff1c9') +
      box(93, GROUND - 132, 55, 132, 4, '#fff1c9') +
      box(190, GROUND - 140, 150, 100, 8, '#8fe8f5') +
      inset(icon('bubble-tea', 60), 200, GROUND - 118) +
      inset(icon('shortcake', 60), 268, GROUND - 112) +
      box(0, GROUND - 6, HALF, height, 0, '#38306b') +
      box(0, GROUND - 6, HALF, 10, 0, '#5a4fa0') +
      line(`M0 ${GROUND + 84}H${HALF}M0 ${GROUND + 210}H${HALF}M0 ${GROUND + 370}H${HALF}`, '#443b7d', 5) +
      glow(90, GROUND + 30, 60, '#ffd98a') +
      glow(265, GROUND + 34, 66, '#2ff0e8') +
      glow(70, GROUND + 290, 70, '#ff5fc0') +
      glow(280, GROUND + 420, 80, '#2ff0e8') +
      inset(icon('package', 78), 266, GROUND + 262) +
      inset(icon('package', 60), 232, GROUND + 284),
  );
};

/** Brings parcels. */
export const drone = (): Picture =>
  drawing(
    120,
    96,
    line('M20 22H100', '#c9d3ea', 7) +
      line('M6 14H36M84 14H114', '#2ff0e8', 5) +
      box(42, 14, 36, 20, 9, '#f4f7fb') +
      dot(60, 25, 5, '#ff4f6d') +
      line('M50 34L46 50M70 34L74 50', '#c9d3ea', 4) +
      inset(icon('package', 52), 34, 42),
  );

/** Where one time tears into the other, as far down as the longest phone reaches. */
export const rift = (): Picture => {
  // A zigzag of 22 points, 100 apart: 16 0, 44 100, 16 200 and so on down to 2100. replace() with
  // a string changes the first L only, which gives the path the M it must start with.
  const edge = each(22, (i) => `L${i % 2 ? 44 : 16} ${i * 100}`).replace('L', 'M');
  return drawing(60, height + 400, line(edge, '#8f7bea', 26, 'opacity=".55"') + line(edge, '#5fe6f0', 14) + line(edge, '#ffffff', 6));
};

/** Father's corner of the flat. */
export const workshop = (): Picture =>
  room({
    wall: '#f2e3cf',
    floor: '#c9a27a',
    paper: 'dots',
    at: [
      hung(window('day'), -40, 260),
      hung(clockFace(7, 55, '#4f8a9a', 96), 205, 372),
      box(440, 560, 250, 116, 10, '#a8794f'),
      inset(icon('wrench', 66), 456, 585),
      inset(icon('hammer', 66), 532, 585),
      inset(icon('screwdriver', 66), 608, 585),
    ],
    furniture: [stood(bookcase('#c98f5f'), -262, 1)],
    near: [
      oval(HALF, height / 2 + 296, 250, 44, darker('#c9a27a', 0.12)),
      inset(icon('gear', 60), 70, height / 2 + 350),
      inset(icon('nut-and-bolt', 50), 600, height / 2 + 380),
      inset(icon('banana', 54), 510, height / 2 + 410),
    ],
  });

/** Where the machine goes if nobody stops it: much too far back in time. */
export const jungle = (): Picture => {
  // T mirrors the control point before it, so the rise on the left is followed by a dip: hill(940)
  // starts at 940, passes 920 at x 380 and ends at 880 on the right edge.
  const hill = (y: number, colour: string) => shape(`M0 ${y}Q180 ${y - 120} 380 ${y - 20}T${width} ${y - 60}V${height}H0Z`, colour);
  return scenery(
    box(0, 0, width, height, 0, '#ffb36b') +
      dot(600, 470, 120, '#ffc98a') +
      dot(600, 470, 80, '#fff0b8') +
      inset(icon('volcano', 300), -20, 560) +
      inset(icon('sauropod', 190), 500, 720) +
      hill(940, '#8fbf5a') +
      inset(icon('palm-tree', 300), -90, 660) +
      inset(icon('palm-tree', 240), 560, 760) +
      hill(1130, '#6fa846') +
      line(
        each(scattered(20, 9), (x, i) => `M${Math.round(x * width)} ${1140 + i * 26}l-8 -20m8 20v-26m0 26l9 -20`),
        lighter('#6fa846', 0.25),
        6,
      ),
  );
};
