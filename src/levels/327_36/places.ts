/*
 * Paints the backgrounds of the three rooms and the shell frame of the stage. The small helpers
 * return markup, not pictures; the exported functions join it from back to front and hand it to
 * scenery() or drawing(). Heights in a room are written with up as positive, like those of the
 * scene's nodes, and down() turns them into distances from the top, which is what the helpers
 * expect.
 */
import { box, dot, drawing, each, inset, line, moved, oval, rows, scattered, shape } from '../../art/drawing';
import { lighter, shaded } from '../../art/palette';
import { down, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';
import { black, clear, grey, seal, white } from './art';

/**
 * Not all follows from these: lamps, hoop and shells stand at fixed x values, which have to be
 * moved by hand if the width changes.
 */
const { width, height } = PLACE;

const WATER = '#12a5b4';

const tiled = (fill: string, top: number, bottom: number, size: number): string => {
  // All seams go into one path; each starts with its own M, so they do not join up.
  const lines = each(rows(0, width, size), (x) => `M${x} ${top}V${bottom}`) + each(rows(top, bottom, size), (y) => `M0 ${y}H${width}`);
  return box(0, top, width, bottom - top, 0, fill) + line(lines, shaded(fill, 0.1), 4);
};

/** Water from one height down to another, with a wavy edge and some light on it. */
const water = (top: number, bottom: number, seed: number, fill = WATER): string => {
  // Two numbers for each of the 18 ripples, one for x and one for y: raise both counts together.
  const chances = scattered(36, seed);
  // A ripple is 72 long. With chances from 0 to 1 it starts at width - 90 at the latest and so
  // ends 18 before the right edge; its height stays between top + 40 and bottom - 20.
  const ripples = each(
    18,
    (i) => `M${(chances[2 * i] ?? 0) * (width - 90)} ${top + 40 + (chances[2 * i + 1] ?? 0) * (bottom - top - 60)}q18 -12 36 0t36 0`,
  );
  return (
    box(0, top, width, bottom - top, 0, fill) +
    shape(`M0 ${top}H${width}V${top + 64}Q560 ${top + 98} 380 ${top + 66}T0 ${top + 80}Z`, lighter(fill, 0.18)) +
    line(ripples, lighter(fill, 0.5), 6)
  );
};

/**
 * 34 of white and 10 of shadow make 44, which is why the floor begins at -230 below an edge at
 * -186. It is laid after the water to cover the seam.
 */
const edge = (y: number): string =>
  box(0, y, width, 34, 0, '#ffffff') +
  line(
    each(13, (i) => `M${i * 60 + 6} ${y}v34`),
    '#b9e3e8',
    4,
  ) +
  box(0, y + 34, width, 10, 0, '#6fbcc6');

const floor = (y: number): string => tiled('#cdeef1', y, height, 90);

const lamp = (x: number): string =>
  line(`M${x} 0V${down(520)}`, '#8fc9d2', 6) +
  shape(`M${x - 50} ${down(480)}Q${x} ${down(540)} ${x + 50} ${down(480)}Z`, '#ff8a5c') +
  oval(x, down(480), 50, 8, '#fff3b0');

/** White tiles, deep water, and a wet floor. */
export const pool = (): Picture =>
  scenery(
    tiled('#e9f8f9', 0, down(130), 60) +
      lamp(70) +
      lamp(650) +
      box(0, down(190), width, 26, 0, '#4fc3cd') +
      edge(down(140)) +
      water(down(100), down(-186), 5) +
      edge(down(-186)) +
      floor(down(-230)),
  );

/**
 * The way round is 2π · 52, about 327, and a dash of 26 with a gap of 28.4 fits six times: six
 * white stripes. The cord ends at y - 54, within the stroke, which reaches from 44 to 60.
 */
const hoop = (x: number, y: number, colour: string): string =>
  line(`M${x} 0V${y - 54}`, '#e9f8f9', 5) +
  dot(x, y, 52, 'none', `stroke="${colour}" stroke-width="16"`) +
  dot(x, y, 52, 'none', 'stroke="#ffffff" stroke-width="16" stroke-dasharray="26 28.4"');

/** Rows of seats for an audience that has all been turned into something. */
export const ground = (): Picture =>
  scenery(
    box(0, 0, width, down(110), 0, '#0f7f92') +
      each(
        4,
        (i) => box(0, down(330 - i * 62), width, 62, 0, lighter('#0f7f92', 0.08 + i * 0.09)) + box(0, down(330 - i * 62), width, 10, 0, '#e9f8f9'),
      ) +
      each(
        [
          [250, 296, grey],
          [330, 234, black],
          [440, 296, white],
          [520, 234, clear],
          [150, 234, white],
          [640, 296, grey],
        ],
        ([x, y, who]) => inset(seal(who, 'happy', true), x - 36, down(y + 52), 72),
      ) +
      hoop(590, down(394), '#ff6b57') +
      edge(down(130)) +
      water(down(90), down(-186), 9) +
      edge(down(-186)) +
      floor(down(-230)),
  );

/**
 * Drawn around its own zero point, about 120 wide, then scaled: size 3 gives some 360 for the big
 * one on the stage, 0.5 gives 60 for those at the sides. The grooves grow along with it.
 */
const shell = (x: number, y: number, size: number, colour: string): string =>
  moved(
    x,
    y,
    shape('M0 40Q-70 30 -60 -20Q-50 -60 0 -62Q50 -60 60 -20Q70 30 0 40Z', colour) +
      line('M0 34V-56M-8 34L-34 -50M8 34L34 -50M-14 32L-54 -22M14 32L54 -22', shaded(colour, 0.2), 6),
    `scale(${size})`,
  );

/** Under water, where the curator sings for those who cannot leave. */
export const stage = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#0a5566') +
      shape(`M60 ${down(450)}H660V${down(-70)}H60Z`, '#0e7f90') +
      each([200, 360, 520], (x) => shape(`M${x - 24} ${down(460)}h48L${x + 110} ${down(-70)}H${x - 110}Z`, '#8ff0f0', 'opacity=".16"')) +
      each(
        [
          [110, 330],
          [150, 250],
          [590, 300],
          [620, 210],
          [250, 390],
        ],
        ([x, y], i) => dot(x, down(y), 9 + (i % 3) * 4, 'none', 'stroke="#c9f7f7" stroke-width="4"'),
      ) +
      shell(360, down(-20), 3, '#ffb9cf') +
      shape(`M0 ${down(-70)}H${width}V${down(-150)}H0Z`, '#ffe3c4') +
      box(0, down(-150), width, 42, 0, '#ff8a5c') +
      each(9, (i) => dot(40 + i * 80, down(-171), 13, '#fff3b0')) +
      floor(down(-192)),
  );

/** Shells around the stage, in front of the curtain. */
export const proscenium = (): Picture =>
  drawing(
    width,
    700,
    box(0, 40, 62, 600, 0, '#0a4656') +
      box(width - 62, 40, 62, 600, 0, '#0a4656') +
      box(0, 0, width, 74, 0, '#0a4656') +
      each([36, 144, 252, 360, 468, 576, 684], (x, i) => shell(x, 44, 0.78, i % 2 ? '#ffd23e' : '#ff8a5c')) +
      each(
        [150, 270, 390, 510],
        (y, i) => shell(30, y, 0.5, i % 2 ? '#ff8a5c' : '#ffd23e') + shell(width - 30, y, 0.5, i % 2 ? '#ff8a5c' : '#ffd23e'),
      ),
  );
