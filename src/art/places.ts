import type { Picture } from '../engine';
import { box, drawing, each, inset, line, rows, scattered, shape } from './drawing';
import { lighter, shaded } from './palette';

/** Every place has this size and its middle at 0, 0: enough for a phone of 21:9, with nothing that matters beyond the middle 1280. On a longer one its ends go on. */
export const PLACE = { width: 720, height: 1700 } as const;

/** Where wall and floor meet, in the units of a level: feet stand below it. */
export const HORIZON = -90;

const { width, height } = PLACE;

/** A whole place, by its shapes. */
export const scenery = (shapes: string): Picture => drawing(width, height, shapes);

/** A height of a level in the units of the drawing, which counts from the top. */
export const down = (y: number): number => height / 2 - y;

/** Where wall and floor meet there. */
export const GROUND = down(HORIZON);

export interface RoomLook {
  readonly wall: string;
  readonly floor: string;
  readonly paper?: 'plain' | 'stripes' | 'dots' | 'panels' | 'tiles' | 'bricks';
  readonly ground?: 'planks' | 'tiles' | 'carpet' | 'plain';
  readonly skirting?: string;
  /** What hangs on the wall, from `hung`. */
  readonly at?: readonly string[];
  /** What stands before the wall, from `stood`. Some places can leave it out. */
  readonly furniture?: readonly string[];
  /** What lies on the floor or stands nearer. */
  readonly near?: readonly string[];
}

/** A wall, a skirting and a floor, with furniture. It is kept pale, so that people and props read before it. */
export function room({
  wall,
  floor,
  paper = 'plain',
  ground = 'planks',
  skirting = '#ffffff',
  at = [],
  furniture = [],
  near = [],
}: RoomLook): Picture {
  return drawing(
    width,
    height,
    box(0, 0, width, GROUND, 0, wall) +
      papers[paper](wall) +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, floor) +
      grounds[ground](floor) +
      box(0, GROUND - 26, width, 26, 0, skirting) +
      box(0, GROUND - 4, width, 10, 0, shaded(floor, 0.22)) +
      at.join('') +
      furniture.join('') +
      // A breath of the wall's colour over what is there.
      (at.length + furniture.length ? box(0, 0, width, GROUND, 0, wall, 'opacity=".2"') : '') +
      near.join(''),
  );
}

/** Something on the wall, by its middle, in the units of a level. */
export const hung = (thing: Picture, x: number, y: number, scale = 1): string =>
  inset(thing, width / 2 + x - (thing.width * scale) / 2, height / 2 - y - (thing.height * scale) / 2, thing.width * scale);

/** Something on its feet, by the middle of them; they are a little below the wall unless said otherwise. */
export const stood = (thing: Picture, x: number, scale = 1, y = HORIZON - 22): string =>
  inset(thing, width / 2 + x - (thing.width * scale) / 2, height / 2 - y - thing.height * scale, thing.width * scale);

/** Two places side by side, for two people who live differently. */
export function halves(left: Picture, right: Picture, seam = '#ffffff'): Picture {
  const half = (place: Picture, x: number) =>
    `<svg x="${x}" y="0" width="${width / 2}" height="${height}" viewBox="0 0 ${width / 2} ${height}">${inset(place, -width / 4, 0)}</svg>`;
  return drawing(width, height, half(left, 0) + half(right, width / 2) + box(width / 2 - 5, 0, 10, height, 0, seam));
}

const papers: Record<NonNullable<RoomLook['paper']>, (wall: string) => string> = {
  plain: () => '',
  stripes: (wall) => each(rows(0, width, 80), (x) => box(x, 0, 40, GROUND, 0, lighter(wall, 0.2))),
  dots: (wall) =>
    `<path d="${each(rows(30, GROUND - 40, 66), (y, i) => each(rows(i % 2 ? 60 : 20, width, 80), (x) => `M${x} ${y}h.1`))}" stroke="${lighter(wall, 0.35)}" stroke-width="14" stroke-linecap="round"/>`,
  panels: (wall) =>
    box(0, GROUND - 230, width, 230, 0, shaded(wall, 0.07)) +
    box(0, GROUND - 240, width, 16, 0, lighter(wall, 0.45)) +
    each(rows(16, width, 140), (x) => box(x, GROUND - 204, 124, 160, 8, lighter(wall, 0.12))),
  tiles: (wall) =>
    line(`${each(rows(60, width, 60), (x) => `M${x} 0V${GROUND}`)}${each(rows(40, GROUND, 60), (y) => `M0 ${y}H${width}`)}`, lighter(wall, 0.45), 4),
  bricks: (wall) =>
    line(
      each(rows(30, GROUND, 44), (y, i) => `M0 ${y}H${width}${each(rows(i % 2 ? 40 : 90, width, 100), (x) => `M${x} ${y}v44`)}`),
      shaded(wall, 0.09),
      4,
    ),
};

const grounds: Record<NonNullable<RoomLook['ground']>, (floor: string) => string> = {
  plain: () => '',
  planks: (floor) => {
    const chances = scattered(40, 5);
    const boards = [0, 46, 100, 164, 238, 322, 416, 520, 634, 770];
    const ways = each(boards, (top, i) => {
      const next = boards[i + 1] ?? 900;
      return `M0 ${GROUND + top}H${width}${each(2, (k) => `M${Math.round((chances[i * 2 + k] ?? 0.5) * width)} ${GROUND + top}V${GROUND + next}`)}`;
    });
    return line(ways, shaded(floor, 0.1), 4);
  },
  tiles: (floor) => {
    const lines = [50, 110, 184, 274, 384, 520, 690];
    const rays = each(rows(-8, 9, 1), (i) => `M${width / 2 + i * 60} ${GROUND}L${width / 2 + i * 190} ${height}`);
    return line(each(lines, (top) => `M0 ${GROUND + top}H${width}`) + rays, lighter(floor, 0.3), 4);
  },
  carpet: (floor) =>
    `<path d="${each(rows(GROUND + 50, height, 70), (y, i) => each(rows(i % 2 ? 70 : 20, width, 100), (x) => `M${x} ${y}h14`))}" stroke="${lighter(floor, 0.18)}" stroke-width="8" stroke-linecap="round"/>`,
};
