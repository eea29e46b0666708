/*
 * Builds the level's two backdrops, one with the wall and its gate, the other with the garden.
 * Both join strings of SVG shapes, in which y grows downwards and later shapes cover earlier ones,
 * so the order of the terms is the order of depth. The heights of the wall, the pillars and the
 * bunting are measured from two shared levels, top and foot.
 */
import { box, dot, each, inset, line, shape } from '../../art/drawing';
import { lighter, shaded } from '../../art/palette';
import { GROUND, PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { bush, flowerBed, house, tree } from '../../art/things/city';
import type { Picture } from '../../engine';
import { WALL } from '../toolkit/families/plants/template';

const { width, height } = PLACE;
const CREAM = '#fff3dc';
const LAWN = '#8fd068';
const PATH = '#f6e3b4';
/** Upper and lower edge of the wall. */
const top = height / 2 - WALL;
const foot = GROUND + 90;

const rose = (x: number, y: number, size: number): string => dot(x, y, size, '#ff7f9f') + dot(x, y, size * 0.5, '#ffc0d0');

/**
 * Starts 116 above the wall and ends at foot + 10, because top - 116 plus a height of foot - top +
 * 126 gives just that. The lowest 10 lie on the path, so pillars must follow the lawn in the
 * string.
 */
const pillar = (x: number): string =>
  box(x, top - 116, 50, foot - top + 126, 6, '#ffffff') +
  box(x + 36, top - 116, 14, foot - top + 126, 0, shaded(CREAM, 0.12)) +
  box(x - 8, top - 132, 66, 24, 6, CREAM) +
  dot(x + 25, top - 146, 18, '#ffd23e');

/** The lawn below the queue, behind the buttons. */
const lawn =
  shape(`M0 ${foot}H${width}V${height}H0Z`, LAWN) +
  shape(`M40 ${foot}H262L720 ${foot + 40}V${foot + 190}Q360 ${foot + 240} 0 ${foot + 170}V${foot + 20}Z`, PATH) +
  line(
    each(
      [
        [90, 70],
        [250, 120],
        [420, 90],
        [560, 150],
        [330, 182],
        [630, 80],
      ],
      ([x, y]) => `M${x} ${foot + y}h44`,
    ),
    shaded(PATH, 0.12),
    7,
  );

/**
 * Remainders spread the marks on the wall, so they fall alike on each call: for i = 3, 411 % 390
 * is 21 and 213 % 300 is 213, hence x 331 and top + 253. The roses repeat the curve of the arch:
 * at t = 0.5 the term 256 * 0.25 lifts one by 64, to top - 186.
 */
export const gate = (): Picture =>
  scenery(
    skyAt('day') +
      stood(house('#fff0d0', '#e88a6a'), 190, 1.5, 60) +
      stood(tree('#8fd65f'), 20, 1, 130) +
      stood(tree('#9fdc70'), 340, 1, 120) +
      stood(tree('#7fcf5a'), -300, 0.8, 40) +
      stood(house('#ffe7c0', '#d8705a'), -196, 0.86, 0) +
      shape(`M0 ${GROUND - 100}Q150 ${GROUND - 140} 320 ${GROUND - 90}V${foot}H0Z`, lighter(LAWN, 0.3)) +
      shape(`M140 ${GROUND - 110}H176L262 ${foot}H40Z`, PATH) +
      box(276, top, width - 276, foot - top, 0, CREAM) +
      line(
        each(16, (i) => `M${310 + ((i * 137) % 390)} ${top + 40 + ((i * 71) % 300)}h34`),
        shaded(CREAM, 0.08),
        6,
      ) +
      box(266, top - 14, width - 250, 26, 8, '#ffffff') +
      box(266, top + 8, width - 250, 7, 0, shaded(CREAM, 0.14)) +
      lawn +
      pillar(4) +
      pillar(250) +
      line(`M28 ${top - 122}Q152 ${top - 250} 274 ${top - 122}`, '#ffffff', 18) +
      each([0.1, 0.3, 0.5, 0.7, 0.9], (t) => rose(28 + 246 * t, top - 122 - 256 * t * (1 - t), 12)) +
      inset(bush('#6fbf55', 210), 560, foot - 96) +
      inset(flowerBed(200), 310, foot - 84),
  );

export const garden = (): Picture =>
  scenery(
    skyAt('day') +
      stood(house('#fff0d0', '#e88a6a'), 0, 1.7, -130) +
      stood(tree('#8fd65f'), -290, 1.2, -130) +
      stood(tree('#9fdc70'), 300, 1.2, -130) +
      shape(`M0 ${GROUND + 30}Q360 ${GROUND} ${width} ${GROUND + 30}V${height}H0Z`, LAWN) +
      line(`M0 ${top - 150}Q180 ${top - 60} 360 ${top - 140}T${width} ${top - 150}`, '#ffffff', 5) +
      each([-22, 0, 8, -4, -24, -46, -54, -46, -32], (higher, i) => {
        // The offsets follow the string's curve by hand, so a new curve needs new numbers. Flag 0
        // hangs at x 20 with its upper edge at top - 142, where the string runs at about top -
        // 140.
        const [x, y] = [20 + i * 80, top - 112 + higher];
        return shape(`M${x - 20} ${y - 8}h40l-20 36Z`, ['#ff7f9f', '#ffd23e', '#7fc8f5'][i % 3] as string);
      }) +
      stood(flowerBed(300), -190, 1, -480) +
      stood(flowerBed(300), 190, 1, -480),
  );
