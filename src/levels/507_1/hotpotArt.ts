/*
 * Draws the restaurant and all that stands on the table, apart from the food being judged. The
 * bigger pictures are joined from strings of shapes in order of depth, and the room is composed of
 * smaller pictures hung at given places. The plates on the table come from two helpers that return
 * fragments in the table's own coordinates, not pictures. Wording is left to the level, which lays
 * its title over the empty banner.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { hung, room } from '../../art/places';
import { lantern } from '../../art/things/party';
import type { Picture } from '../../engine';

const red = '#c8443c';
/**
 * Ties the room together: the skirting, the frame of the banner and the line along the table's
 * edge all take it.
 */
const gold = '#ffc83d';

/**
 * The bars mirror each other about the middle, 75 across and 150 down: 54 and 96, 60 and 240, 108
 * and 192. The small pane is painted last and hides the upright bars that pass behind it.
 */
const lattice = (): Picture =>
  drawing(
    150,
    300,
    box(0, 0, 150, 300, 8, '#8f2a26') +
      box(12, 12, 126, 276, 4, '#ffdf9a') +
      line('M54 12V288M96 12V288M12 60H138M12 108H138M12 192H138M12 240H138M12 12L54 60M138 12L96 60M12 288L54 240M138 288L96 240', '#8f2a26', 7) +
      box(50, 112, 50, 76, 4, '#ffeec2', 'stroke="#8f2a26" stroke-width="7"'),
  );

/**
 * At their drawn width of 150, windows placed 176 apart leave 26 of wall between them.
 */
export const hotpotRoom = (): Picture =>
  room({
    wall: red,
    floor: '#7a3026',
    paper: 'panels',
    skirting: gold,
    at: [hung(lattice(), -176, 210), hung(lattice(), 0, 210), hung(lattice(), 176, 210)],
    near: [hung(lantern(70), -300, 350), hung(lantern(70), 300, 290)],
  });

/**
 * The ends are notched 16 deep at half height, and the brighter panel covers the rest from 26 to
 * 404.
 */
export const banner = (): Picture =>
  drawing(
    430,
    74,
    shape('M0 6H430L414 37L430 68H0L16 37Z', '#a82a2a') +
      box(26, 4, 378, 66, 6, '#d8352c') +
      box(32, 10, 366, 54, 4, 'none', `stroke="${gold}" stroke-width="4"`),
  );

/**
 * The grey oval 5 lower gives the plate its thickness. The food is not shifted to x and y, so the
 * caller must already have placed it: the rolls for the plate at 196 are drawn at 166, 196 and
 * 226.
 */
const slices = (x: number, y: number, draw: string): string => oval(x, y + 5, 62, 22, '#b9c4cf') + oval(x, y, 62, 22, '#ffffff') + draw;
/**
 * With a radius of 15, rolls set 30 apart just touch. The table paints two more afterwards and 12
 * higher, so these seem to lie on top.
 */
const roll = (x: number, y: number) => oval(x, y, 15, 10, '#e8706a') + oval(x, y, 9, 6, '#ffe3dc') + oval(x, y, 4, 3, '#e8706a');

/** Round, and so large that its near edge lies behind the player. */
export const hotpotTable = (): Picture =>
  drawing(
    760,
    900,
    shape('M-40 130Q120 0 380 0T800 130V900H-40Z', shaded('#d88a3c', 0.25)) +
      shape('M-40 146Q120 14 380 14T800 146V900H-40Z', '#f0b45c') +
      line(
        each([250, 340, 440, 550, 670, 800], (y) => `M-40 ${y + 60}Q120 ${y} 380 ${y}T800 ${y + 60}`),
        '#e3a44c',
        6,
      ) +
      line('M-40 186Q120 48 380 48T800 186', gold, 7) +
      oval(380, 122, 262, 74, '#c9883a', 'opacity=".5"') +
      oval(380, 114, 262, 74, '#dff1f5') +
      oval(380, 112, 240, 64, '#eefafc') +
      slices(196, 108, each([-30, 0, 30], (x) => roll(196 + x, 100)) + each([-16, 16], (x) => roll(196 + x, 88))) +
      slices(
        564,
        108,
        each(
          [-28, 0, 28],
          (x) =>
            dot(564 + x, 98, 15, '#fff6dd') +
            each([0, 72, 144, 216, 288], (turn) => dot(564 + x, 91, 2.6, '#c9a56b', `transform="rotate(${turn} ${564 + x} 98)"`)),
        ),
      ) +
      inset(icon('leafy-green'), 84, 128, 70) +
      inset(icon('shrimp'), 612, 130, 62),
  );

/** One half hot, one half mild, as friends of different taste need it. */
export const soup = (): Picture =>
  drawing(
    230,
    120,
    line('M4 50Q-6 34 18 34M226 50Q236 34 212 34', darker('#8b93a7'), 9) +
      shape('M14 40H216Q212 112 160 116H70Q18 112 14 40Z', '#8b93a7') +
      shape('M14 40H60Q64 96 84 116H70Q18 112 14 40Z', lighter('#8b93a7', 0.35)) +
      oval(115, 40, 101, 32, '#b9c2d2') +
      oval(115, 41, 92, 27, '#e03c24') +
      shape('M115 14Q60 14 30 30Q16 42 30 53Q60 68 115 68Q76 56 115 41Q152 28 115 14Z', '#fff1cf') +
      line('M115 14Q152 28 115 41Q76 56 115 68', '#b9c2d2', 6) +
      each(
        [
          [150, 32],
          [176, 44],
          [150, 54],
        ],
        ([x, y]) => line(`M${x - 8} ${y}q8 -7 16 0`, '#8f1414', 5) + dot(x + 14, y + 6, 3.5, '#ffb08a'),
      ) +
      each([50, 66, 84], (x, i) => dot(x, 36 + i * 8, 6, i % 2 ? '#7fc04a' : '#e0b45a')),
  );

/** With a place for the knife. */
export const board = (): Picture =>
  drawing(
    110,
    160,
    box(0, 8, 110, 152, 18, '#9a5c2c') + box(0, 0, 110, 150, 18, '#d99a5f') + line('M18 30V124M92 26V120', '#c4854b', 4) + dot(55, 16, 6, '#9a5c2c'),
  );

/** The player's own. */
export const setting = (): Picture =>
  drawing(
    110,
    170,
    oval(50, 92, 48, 46, '#c9883a', 'opacity=".5"') +
      dot(50, 84, 46, '#ffffff') +
      dot(50, 84, 32, '#eaf0f5') +
      dot(50, 84, 24, '#d8453f') +
      dot(50, 84, 15, '#fff6e4') +
      line('M98 18L94 152M106 20L104 152', '#8f3a2a', 5),
  );
