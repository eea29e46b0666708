/*
 * Paints outdoor places as strings of SVG shapes, where later parts cover earlier ones. Every
 * scene starts with the sky of its hour. Park, yard, garden and mountains then share one function
 * that adds hills, meadow and a veil of darkness, while street, beach and snow stack their own
 * layers and hand them to scenery() directly. The hour also passes through dimmed(), which darkens
 * single colours.
 */
import type { Picture } from '../../engine';
import { box, dot, each, line, oval, scattered, shape } from '../drawing';
import { mixed, shaded } from '../palette';
import { GROUND, HORIZON, PLACE, scenery, stood } from '../places';
import { bush, fence, flowerBed, house, pine, shopFront, streetLamp, towerBlock, tree } from '../things/city';
import { clothesLine } from '../things/old';
import { parkBench } from '../things/seats';

const { width, height } = PLACE;

/**
 * Red is a second kind of night: the street treats both alike, and the meadow scenes lay the same
 * veil over both.
 */
export type Hour = 'day' | 'dusk' | 'night' | 'red';

/**
 * The Record type makes a new hour fail to compile until it has a sky here. The bottom colour is
 * also mixed into the far hills, so a change shows there too.
 */
const skies: Record<Hour, readonly [top: string, bottom: string]> = {
  day: ['#8fd4fb', '#e6f7ff'],
  dusk: ['#8f7fc8', '#ffc79a'],
  night: ['#1f2a5c', '#4a5a9a'],
  red: ['#3a1024', '#b8434a'],
};

/**
 * A circle as path text, so that several fit into one path: two half arcs from the leftmost point
 * and back. Both turn clockwise, as does the cloud's flat base; a part turning the other way would
 * cut holes where they overlap.
 */
const puff = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 0 1 ${2 * radius} 0a${radius} ${radius} 0 0 1 ${-2 * radius} 0Z`;
/** In one piece: where transparent parts lay over each other, one would see it. */
const CLOUD = `${puff(-44, 4, 26)}${puff(-8, -14, 36)}${puff(34, -2, 29)}M-57 2H51a15 15 0 0 1 0 30H-57a15 15 0 0 1 0 -30Z`;
/**
 * Translate stands before scale, so x and y stay in picture units. At size 0.8 the puff of radius
 * 36 shrinks to 28.8, yet the cloud's origin still lands exactly on x, y.
 */
const cloud = (x: number, y: number, size: number, fill = '#ffffff') =>
  shape(CLOUD, fill, `transform="translate(${x} ${y}) scale(${size})" opacity=".9"`);

/** Sky with what belongs in it at that hour. */
export function skyAt(hour: Hour): string {
  const [top, bottom] = skies[hour];
  // The id carries the hour because ids count for a whole page: with one shared id, a dusk sky
  // beside a day sky could take the wrong gradient. The rectangle goes 60 below GROUND, so ground
  // with a curved edge leaves no gap.
  const sky = `<defs><linearGradient id="sky-${hour}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${width}" height="${GROUND + 60}" fill="url(#sky-${hour})"/>`;
  if (hour === 'day')
    return sky + dot(590, 400, 58, '#ffe27a') + dot(590, 400, 44, '#ffd23e') + cloud(150, 430, 1.1) + cloud(430, 560, 0.8) + cloud(640, 640, 0.7);
  if (hour === 'dusk') return sky + dot(540, 690, 70, '#fff0b8') + cloud(170, 470, 1, '#ffd9c0') + cloud(520, 560, 0.8, '#ffd9c0');
  // Day and dusk have returned by now. The first 30 numbers place the stars across, the other 30
  // place them down, so the count must stay twice the number of stars.
  const chances = scattered(60, 11);
  const stars = each(30, (i) => dot((chances[i] ?? 0) * width, 200 + (chances[i + 30] ?? 0) * 520, 2 + (i % 3), '#ffffff', 'opacity=".8"'));
  // The moon is one path: a wide arc of radius 52 out and an arc of radius 46 back, which leaves a
  // crescent. The red one is a faint glow, a disc over it and three spots on top, in that order.
  return hour === 'night'
    ? sky + stars + shape('M596 372A52 52 0 1 0 622 450A46 46 0 0 1 596 372Z', '#fff3c4')
    : sky +
        dot(500, 430, 86, '#ff5a4a', 'opacity=".3"') +
        dot(500, 430, 66, '#ff4a3c') +
        dot(480, 410, 12, '#d8352c') +
        dot(522, 452, 9, '#d8352c') +
        dot(516, 404, 6, '#d8352c');
}

/**
 * Day returns the colour untouched. Dusk mixes in a violet at 0.28, the two dark hours a deep blue
 * at 0.52 for night and 0.6 for red.
 */
const dimmed = (hour: Hour, colour: string) =>
  hour === 'day' ? colour : hour === 'dusk' ? mixed(colour, '#8a5a7a', 0.28) : mixed(colour, '#1f2450', hour === 'night' ? 0.52 : 0.6);

const tufts = (colour: string, seed: number) => {
  const chances = scattered(48, seed);
  // Each tuft is three blades from one root: after each of the first two strokes, a move (m7 15,
  // then m0 18) leads back to the root. All 24 go into a single path.
  return line(
    each(24, (i) => `M${Math.round((chances[i] ?? 0) * width)} ${Math.round(GROUND + 60 + (chances[i + 24] ?? 0) * 640)}l-7 -15m7 15v-18m0 18l8 -14`),
    colour,
    4,
  );
};

/** Hills behind a meadow, with whatever stands on it. */
const outdoors = (hour: Hour, grass: string, far: readonly string[], near: readonly string[] = []): Picture => {
  const ground = dimmed(hour, grass);
  // Things such as trees get no hour, so this veil darkens them. It must be painted last: anything
  // after it would keep its daylight colours.
  const night =
    hour === 'day'
      ? ''
      : `<rect width="${width}" height="${height}" fill="${hour === 'dusk' ? '#8a5a7a' : '#1f2450'}" opacity="${hour === 'dusk' ? 0.16 : 0.38}"/>`;
  // Far things come before the meadow, whose edge then hides their feet. That edge lies at GROUND
  // on both sides and bulges to 13 above it in the middle, half of the 26 given to the control
  // point.
  return scenery(
    skyAt(hour) +
      shape(
        `M0 ${GROUND - 70}Q130 ${GROUND - 190} 290 ${GROUND - 90}T560 ${GROUND - 120}T${width} ${GROUND - 80}V${GROUND + 60}H0Z`,
        mixed(ground, skies[hour][1], 0.4),
      ) +
      far.join('') +
      shape(`M0 ${GROUND}Q360 ${GROUND - 26} ${width} ${GROUND}V${height}H0Z`, ground) +
      tufts(shaded(ground, 0.12), 4) +
      near.join('') +
      night,
  );
};

/**
 * The path is the last near item, so it lies over the tufts, which show faintly through its
 * opacity of .8.
 */
export const park = (hour: Hour = 'day'): Picture =>
  outdoors(
    hour,
    '#9bd86e',
    [],
    [
      stood(tree(), -270, 1.15, HORIZON - 20),
      stood(tree('#7fcf5a'), 290, 1, HORIZON - 10),
      stood(bush(), 130, 0.9, HORIZON - 12),
      stood(parkBench(), 10, 0.8, HORIZON - 34),
      shape(
        `M250 ${GROUND + 210}Q460 ${GROUND + 260} 620 ${GROUND + 420}T560 ${height}H90Q60 ${GROUND + 560} 260 ${GROUND + 420}T40 ${GROUND + 210}Z`,
        '#f2dfa8',
        'opacity=".8"',
      ),
    ],
  );

/**
 * The house goes in the far list, so the meadow covers its lower edge; the clothes line and
 * flowers stand on the grass.
 */
export const yard = (hour: Hour = 'day'): Picture =>
  outdoors(
    hour,
    '#c9d88a',
    [stood(house('#f2dcb8', '#8a9aa8'), 0, 1.35, HORIZON - 6)],
    [stood(clothesLine(), 190, 0.8, HORIZON + 60), stood(flowerBed(), -230, 0.9, HORIZON - 40)],
  );

export const garden = (hour: Hour = 'day'): Picture =>
  outdoors(
    hour,
    '#93d46b',
    [stood(fence(720), 0, 1, HORIZON - 6)],
    [stood(flowerBed(300), -190, 1, HORIZON - 30), stood(flowerBed(300), 190, 1, HORIZON - 30), stood(tree('#8fd65f'), -280, 0.9, HORIZON - 10)],
  );

export const street = (hour: Hour = 'day'): Picture => {
  // Dusk gives false here, although its colours are already dimmed.
  const night = hour === 'night' || hour === 'red';
  // No veil is laid here, so colours have to pass through dimmed() one by one. Pavement, kerb and
  // road overlap by 4 and 2 so that no seam shows: the pavement ends at GROUND + 330, the kerb
  // runs from 326 to 348, the road starts at 346.
  return scenery(
    skyAt(hour) +
      stood(towerBlock(dimmed(hour, '#b8cbe8'), 150, 480, night), -250, 1, HORIZON - 4) +
      stood(towerBlock(dimmed(hour, '#d8c5e8'), 180, 390, night), -70, 1, HORIZON - 4) +
      stood(towerBlock(dimmed(hour, '#b8dccf'), 150, 520, night), 110, 1, HORIZON - 4) +
      stood(shopFront(dimmed(hour, '#ffb08f')), 230, 0.74, HORIZON - 4) +
      stood(streetLamp(night), -310, 1, HORIZON - 30) +
      shape(`M0 ${GROUND}H${width}V${GROUND + 330}H0Z`, dimmed(hour, '#d9d3cc')) +
      line(
        `M0 ${GROUND + 110}H${width}M0 ${GROUND + 220}H${width}M120 ${GROUND}L60 ${GROUND + 330}M300 ${GROUND}L270 ${GROUND + 330}M480 ${GROUND}L500 ${GROUND + 330}M640 ${GROUND}L710 ${GROUND + 330}`,
        dimmed(hour, '#c6beb5'),
        4,
      ) +
      box(0, GROUND + 326, width, 22, 0, dimmed(hour, '#b3aba2')) +
      box(0, GROUND + 346, width, height, 0, dimmed(hour, '#7d8594')) +
      each([20, 210, 400, 590], (x) => box(x, GROUND + 500, 110, 18, 5, dimmed(hour, '#f3f3ee'))),
  );
};

/**
 * The sand repeats the foam's curve 24 lower, which leaves an even strip of foam; change both
 * together. Each pebble lies 44 below the one before, and the scattered number sets only its x.
 */
export const beach = (hour: Hour = 'day'): Picture =>
  scenery(
    skyAt(hour) +
      box(0, GROUND - 150, width, 260, 0, dimmed(hour, '#4fbbe0')) +
      line(
        `M40 ${GROUND - 100}q20 -12 40 0t40 0M300 ${GROUND - 70}q20 -12 40 0t40 0M560 ${GROUND - 110}q20 -12 40 0t40 0M150 ${GROUND - 30}q20 -12 40 0t40 0M480 ${GROUND - 20}q20 -12 40 0t40 0`,
        '#d9f4ff',
        6,
      ) +
      shape(`M0 ${GROUND + 20}Q180 ${GROUND - 20} 360 ${GROUND + 20}T${width} ${GROUND + 10}V${height}H0Z`, '#eaf8fc') +
      shape(`M0 ${GROUND + 44}Q180 ${GROUND + 4} 360 ${GROUND + 44}T${width} ${GROUND + 34}V${height}H0Z`, dimmed(hour, '#f7dfa4')) +
      each(scattered(16, 6), (way, i) => oval(30 + way * 660, GROUND + 110 + i * 44, 9, 4, dimmed(hour, '#e6c682'))),
  );

/**
 * The snow caps repeat the peaks at 170 and 500, so a moved peak needs its cap moved too.
 */
export const mountains = (hour: Hour = 'day'): Picture =>
  outdoors(hour, '#a3cf7a', [
    shape(`M-60 ${GROUND}L170 ${GROUND - 420}L340 ${GROUND - 150}L500 ${GROUND - 360}L800 ${GROUND}Z`, dimmed(hour, '#9db4c9')),
    shape(
      `M170 ${GROUND - 420}L236 ${GROUND - 315}L196 ${GROUND - 330}L168 ${GROUND - 296}L136 ${GROUND - 328}L108 ${GROUND - 306}ZM500 ${GROUND - 360}L566 ${GROUND - 280}L520 ${GROUND - 296}L490 ${GROUND - 262}L440 ${GROUND - 282}Z`,
      '#ffffff',
    ),
    stood(pine(), -290, 0.9),
    stood(pine('#55a878'), -210, 0.65),
    stood(pine(), 290, 0.8),
  ]);

export const snow = (hour: Hour = 'day'): Picture => {
  const chances = scattered(80, 21);
  // The first drift comes after the pines and covers their feet, the nearer drift covers the
  // first, and the flakes fall in front of everything.
  return scenery(
    skyAt(hour) +
      stood(pine('#7fb8a8'), -270, 1) +
      stood(pine('#8fc6b4'), -140, 0.7) +
      stood(pine('#7fb8a8'), 260, 0.9) +
      shape(`M0 ${GROUND - 30}Q180 ${GROUND - 70} 380 ${GROUND - 20}T${width} ${GROUND - 40}V${height}H0Z`, dimmed(hour, '#eef7fd')) +
      shape(`M0 ${GROUND + 160}Q260 ${GROUND + 90} ${width} ${GROUND + 190}V${height}H0Z`, dimmed(hour, '#ffffff')) +
      each(40, (i) => dot((chances[i] ?? 0) * width, 210 + (chances[i + 40] ?? 0) * 760, 3 + (i % 4), '#ffffff')),
  );
};
