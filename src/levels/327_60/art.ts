/*
 * Builds the night greenhouse as strings of SVG, seen from the doorway and from within, along with
 * the beam of light for the keeper's lamp. Small helpers return fragments for pots, seedlings,
 * blooms and lanterns, which are joined in painting order, so a later fragment covers an earlier
 * one. The glass and the shelves are put together once, while the module loads, so the constants
 * and helpers they use have to be declared above them. Both views share the same glass, and each
 * lays its own floor over the lower ends of the ribs.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, mixed, shaded } from '../../art/palette';
import { GROUND, PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { bush, tree } from '../../art/things/city';
import { nightly } from '../../art/treatments';
import type { Picture } from '../../engine';
import { WALL } from '../toolkit/families/plants/template';

const { width, height } = PLACE;
const MOSS = '#4a6a48';
const VIOLET = '#6a4f98';
const TILES = '#59508a';
const IRON = '#8a7ab8';
/** Upper and lower edge of the planting shelves. */
const top = height / 2 - WALL;
/**
 * The ribs of the glass end at this height, and in the outer view the floor starts here, so the
 * two meet without a gap.
 */
const foot = GROUND + 90;

/** Light that widens to the right. */
export const beam = (): Picture =>
  drawing(
    360,
    330,
    `<defs><linearGradient id="beam"><stop stop-color="#fff6b8" stop-opacity=".75"/><stop offset="1" stop-color="#fff6b8" stop-opacity="0"/></linearGradient></defs>${shape('M0 186L330 0Q380 160 330 330L0 210Z', 'url(#beam)')}`,
  );

/** Panes between the ribs of a glass roof, through which the night looks in. */
const glass =
  skyAt('night') +
  stood(nightly(tree()), -60, 1.3, -130) +
  stood(nightly(tree('#4f8f5a')), 290, 1.2, -130) +
  box(0, 0, width, GROUND, 0, '#a9e0d0', 'opacity=".12"') +
  line(
    each([-3, -2, -1, 0, 1, 2, 3], (i) => `M${360 + i * 40} 0Q${360 + i * 130} 330 ${360 + i * 150} ${foot}`),
    IRON,
    9,
  ) +
  line(`M0 ${top - 250}Q360 ${top - 330} ${width} ${top - 250}M0 ${top - 90}Q360 ${top - 150} ${width} ${top - 90}`, IRON, 9);

/**
 * The gaps between the cross lines grow downwards (70, 100, 140, 170), and the seams fan out from
 * 62 apart at the top to 190 apart at the bottom, which makes the floor seem to come nearer.
 */
const floorFrom = (y: number): string =>
  shape(`M0 ${y}H${width}V${height}H0Z`, TILES) +
  line(
    each([40, 110, 210, 350, 520], (down) => `M0 ${y + down}H${width}`) +
      each([-6, -4, -2, 0, 2, 4, 6], (i) => `M${360 + i * 62} ${y}L${360 + i * 190} ${height}`),
    shaded(TILES, 0.2),
    5,
  );

/**
 * Here y is the underside of the pot. The plant goes first, so that the rim, from y - 42 to y -
 * 29, covers the lower end of a stem that starts at y - 38.
 */
const pot = (x: number, y: number, colour: string, plant: string): string =>
  plant + shape(`M${x - 24} ${y - 34}H${x + 24}L${x + 17} ${y}H${x - 17}Z`, colour) + box(x - 28, y - 42, 56, 13, 4, lighter(colour, 0.2));
const seedling = (x: number, y: number): string =>
  line(`M${x} ${y - 38}V${y - 66}`, '#6fbf6a', 6) +
  oval(x - 12, y - 68, 13, 7, '#7fd07a', `transform="rotate(24 ${x - 12} ${y - 68})"`) +
  oval(x + 12, y - 68, 13, 7, '#7fd07a', `transform="rotate(-24 ${x + 12} ${y - 68})"`);
/**
 * Five petals are one circle turned in steps of 72 degrees about (x, y - 72), and the yellow heart
 * is painted last, over their inner edges.
 */
const bloom = (x: number, y: number): string =>
  line(`M${x} ${y - 38}V${y - 62}`, '#6fbf6a', 6) +
  each([0, 72, 144, 216, 288], (turn) => `<circle cx="${x}" cy="${y - 82}" r="9" fill="#c58cf0" transform="rotate(${turn} ${x} ${y - 72})"/>`) +
  dot(x, y - 72, 7, '#ffd23e');

/** Shelves full of pots. */
const shelves =
  box(276, top, width - 276, foot - top, 0, mixed(MOSS, '#1f2450', 0.35)) +
  each(
    [top + 128, top + 256],
    (y, row) =>
      box(276, y, width - 276, 16, 0, VIOLET) +
      each([316, 392, 468, 544, 620, 696], (x, i) =>
        pot(x, y, ['#b8664a', '#8f6fc0', '#5f8f9a'][(i + row) % 3] as string, (i + row) % 2 ? seedling(x, y) : bloom(x, y)),
      ),
  ) +
  box(266, top - 14, width - 250, 28, 8, lighter(VIOLET, 0.25)) +
  box(266, top + 10, width - 250, 7, 0, shaded(VIOLET, 0.3)) +
  floorFrom(foot);

/**
 * The two faint discs come before the lamp body, so the glow lies behind it.
 */
const lantern = (x: number, y: number): string =>
  line(`M${x} 0V${y}`, '#3a3050', 5) +
  dot(x, y + 34, 78, '#ffd97a', 'opacity=".16"') +
  dot(x, y + 34, 46, '#ffd97a', 'opacity=".25"') +
  box(x - 18, y, 36, 10, 4, '#3a3050') +
  box(x - 15, y + 10, 30, 44, 8, '#ffe9a0') +
  box(x - 18, y + 52, 36, 8, 4, '#3a3050');

/**
 * The doorway takes up x 14 to 264, just left of the shelves, which start at 266. Its frame
 * follows the bush and so overlaps the leaves.
 */
export const greenhouse = (): Picture =>
  scenery(
    glass +
      shelves +
      // The way in.
      box(14, top - 60, 250, foot - top + 60, 0, '#1f2450', 'opacity=".55"') +
      inset(nightly(bush('#6fbf55', 230)), 24, foot - 120) +
      line(`M14 ${foot}V${top - 60}Q139 ${top - 160} 264 ${top - 60}V${foot}`, lighter(IRON, 0.35), 18) +
      lantern(350, top - 250) +
      lantern(500, top - 290) +
      inset(icon('bat', 56), 80, top - 190),
  );

/**
 * The shelf runs from GROUND + 22 to GROUND + 40, exactly where this floor begins.
 */
export const inside = (): Picture =>
  scenery(
    glass +
      floorFrom(GROUND + 40) +
      box(0, GROUND + 22, width, 18, 0, VIOLET) +
      each([60, 170, 280, 440, 560, 670], (x, i) =>
        pot(x, GROUND + 24, ['#b8664a', '#8f6fc0', '#5f8f9a'][i % 3] as string, i % 2 ? seedling(x, GROUND + 24) : bloom(x, GROUND + 24)),
      ) +
      lantern(230, top - 190) +
      lantern(470, top - 230),
  );
