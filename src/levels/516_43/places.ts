/*
 * Draws the three rooms of the level as single still pictures: the office where the gifts are
 * given, the meeting room of the opening and the café of the date. Each is a list of colours and
 * of things hung on the wall or stood on the floor, handed to `room`, which puts them together.
 * The smaller drawings are strings of vector shapes joined in painting order, so what is added
 * later covers what came before. The figures in the portraits come from `roles`, which must not
 * import this module in return.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { GROUND, hung, PLACE, room, stood } from '../../art/places';
import { officeChair } from '../../art/things/seats';
import { desk, table } from '../../art/things/tables';
import { clockFace, frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';
import { horse, ox } from './roles';

/**
 * The dividing line in the office is worked out from this: a bar 22 wide that starts 11 left of
 * the middle, with its stripes from 8 left to 8 right. The lamp glows at 160 and 560, the rugs at
 * 162 and 558 and the two cabinets are fixed numbers, even about 360, and would not follow a new
 * width.
 */
const { width } = PLACE;

/** Its light falls to one side. */
const lamp = (side: -1 | 1): Picture =>
  drawing(
    150,
    190,
    moved(
      side < 0 ? 150 : 0,
      0,
      shape('M52 62L2 188H138Z', '#ffe27a', 'opacity=".35"') +
        box(92, 176, 50, 12, 6, '#ffb02c') +
        line('M118 176L132 110L84 50', '#ffb02c', 8) +
        shape('M40 66L66 26L100 48L76 82Z', '#ffc83d') +
        dot(58, 72, 13, '#fffbe0'),
      `scale(${side} 1)`,
    ),
  );
/**
 * The chart is painted last, over the screen, and its points must lie within the screen, 12 to 138
 * across and 12 to 92 down. Since y grows downwards, the two charts used here, from 30 to 82 and
 * from 34 to 84, both show a fall.
 */
const monitor = (chart: string): Picture =>
  drawing(
    150,
    130,
    box(64, 96, 22, 26, 0, '#7a86ad') +
      box(40, 118, 70, 10, 5, '#7a86ad') +
      box(4, 4, 142, 96, 10, '#222a55') +
      box(12, 12, 126, 80, 4, '#8fd8f5') +
      line(chart, '#e8403f', 7),
  );
/**
 * The figure is set in larger than its card: 126 on a card of 100, starting at -13, which leaves
 * 13 over on either side. Both portraits use the current drawings of ox and horse, so a change to
 * those shows on the wall too. Their captions are separate texts in the template, at the same 250
 * to either side.
 */
const portrait = (who: Picture): Picture =>
  frame(drawing(100, 92, box(0, 0, 100, 92, 6, '#ffe9b0') + inset(who, -13, -18, 126)), 146, 134, '#ffc83d');

/** What a lamp on a desk leaves of the night. */
const glow = (x: number, y: number, radius: number): string =>
  `<defs><radialGradient id="glow"><stop stop-color="#ffd98a" stop-opacity=".85"/><stop offset="1" stop-color="#ffd98a" stop-opacity="0"/></radialGradient></defs>${dot(x, y, radius, 'url(#glow)')}`;

/** After nine: two lamps, two desks, and a border that nobody crosses. */
export const office = (): Picture =>
  room({
    wall: '#46529f',
    floor: '#3a4386',
    ground: 'carpet',
    skirting: '#2b3366',
    at: [
      hung(window('night', { frame: '#8a97d8' }), 0, 262, 0.86),
      hung(portrait(ox('happy', 'standing')), -250, 282),
      hung(portrait(horse('happy', 'standing')), 250, 282),
    ],
    near: [
      glow(160, 810, 330),
      glow(560, 810, 330),
      stood(desk('#b9784a'), -214, 0.92),
      stood(desk('#b9784a'), 214, 0.92),
      stood(monitor('M22 30L56 44L84 38L126 82'), -292, 0.9, 44),
      stood(monitor('M22 34L50 30L90 62L126 84'), 292, 0.9, 44),
      stood(lamp(1), -100, 0.72, 46),
      stood(lamp(-1), 100, 0.72, 46),
      oval(162, 1140, 180, 54, '#6f7cc8'),
      oval(558, 1140, 180, 54, '#6f7cc8'),
      box(width / 2 - 11, GROUND + 4, 22, 1300 - GROUND, 0, '#ffc83d'),
      line(
        each(8, (i) => `M${width / 2 - 8} ${GROUND + 44 + i * 44}l16 -16`),
        '#2b2230',
        9,
      ),
      // Each has a cabinet of his own.
      each([30, 398], (x) => box(x, 1206, 292, 104, 16, '#7a87cc') + box(x, 1206, 292, 66, 16, '#b9c4f2') + box(x + 110, 1284, 72, 10, 5, '#4f5aa0')),
    ],
  });

/** Her arrow, his arrow. */
const charts = (): Picture =>
  drawing(
    220,
    190,
    box(0, 0, 220, 190, 12, '#dfe6fa') +
      box(10, 10, 200, 170, 6, '#ffffff') +
      line('M30 150L90 96L120 112L184 40M160 40H184V64', '#e8403f', 9) +
      line('M30 40L84 92L114 80L184 148M184 124V148H160', '#3f6fd8', 9),
  );

/** The eighteenth meeting on one slogan. */
export const meetingRoom = (): Picture =>
  room({
    wall: '#7f92d8',
    floor: '#4a5494',
    ground: 'carpet',
    skirting: '#3d4788',
    at: [hung(charts(), 0, 200), hung(clockFace(9, 0, '#e8505b', 92), 278, 300), hung(window('night', { frame: '#b9c4f0' }), -280, 280, 0.7)],
    furniture: [stood(officeChair('#3d4788'), -250, 0.9), stood(officeChair('#3d4788'), 250, 0.9)],
    near: [stood(table('#c98a54', 300), 0, 1, -420), inset(icon('hot-beverage', 60), 292, 1056), inset(icon('memo', 60), 378, 1058)],
  });

/** Where people meet who have only ever written to each other. */
export const cafe = (): Picture =>
  room({
    wall: '#3f2f6f',
    floor: '#2a2150',
    ground: 'tiles',
    skirting: '#ff5fa8',
    at: [
      hung(window('night', { frame: '#ff8fc4' }), -264, 200, 0.8),
      hung(window('night', { frame: '#ff8fc4' }), 264, 200, 0.8),
      hung(
        drawing(
          300,
          190,
          line('M150 176Q30 104 36 56Q44 14 84 14Q126 14 150 56Q174 14 216 14Q256 14 264 56Q270 104 150 176Z', '#ff5fa8', 12) +
            line('M150 176Q30 104 36 56Q44 14 84 14Q126 14 150 56Q174 14 216 14Q256 14 264 56Q270 104 150 176Z', '#ffd0e6', 4),
        ),
        0,
        352,
      ),
    ],
  });
