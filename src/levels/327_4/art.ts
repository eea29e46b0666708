import { box, dot, drawing, each, line, moved, rows, shape } from '../../art/drawing';
import { darker, lighter, mixed } from '../../art/palette';
import { PLACE } from '../../art/places';
import type { Picture } from '../../engine';

const night = '#0f0a20';

/** Of the lanes, from left to right. */
export const colours = ['#35d8f5', '#a06bff', '#ff5fb0'] as const;
/** Middles of the lanes, and how wide they are. */
export const lanesAt = [-215, 0, 215] as const;
const LANE = 200;

const arrows = ['M18 -34L-24 0L18 34Z', 'M-36 20L0 -24L36 20Z', 'M-18 -34L24 0L-18 34Z'] as const;
const arrow = (lane: number, x: number, y: number, fill: string): string =>
  moved(x, y, shape(arrows[lane] ?? '', fill, `stroke="${fill}" stroke-width="8" stroke-linejoin="round"`));

/** Three lanes that run down to the player, in the colours of their buttons. */
export const floor = (height: number = PLACE.height): Picture => {
  const { width } = PLACE;
  return drawing(
    width,
    height,
    box(0, 0, width, height, 0, night) +
      each(colours, (colour, lane) => {
        const x = width / 2 + lanesAt[lane]! - LANE / 2;
        return (
          box(x, 0, LANE, height, 0, mixed(night, colour, 0.16)) +
          each([7, 3], (wide, i) => line(`M${x} 0V${height}M${x + LANE} 0V${height}`, i ? lighter(colour, 0.6) : colour, wide))
        );
      }),
  );
};

export const note = (lane: number): Picture => {
  const colour = colours[lane] ?? colours[0];
  return drawing(
    120,
    120,
    dot(60, 60, 58, colour, 'opacity=".3"') + dot(60, 60, 48, '#ffffff') + dot(60, 60, 42, colour) + arrow(lane, 60, 60, '#ffffff'),
  );
};

export const laneButton = (lane: number): Picture => {
  const colour = colours[lane] ?? colours[0];
  return drawing(
    204,
    124,
    box(0, 14, 204, 110, 30, darker(colour, 0.45)) +
      box(0, 0, 204, 110, 30, colour) +
      box(10, 10, 184, 90, 22, lighter(colour, 0.18)) +
      arrow(lane, 102, 55, '#ffffff'),
  );
};

/** Yellow, across all lanes, with a ring in each where a note is to be met. */
export const judgeLine = (): Picture =>
  drawing(
    680,
    130,
    line('M14 65H666', '#ffd400', 22, 'opacity=".35"') +
      line('M14 65H666', '#ffe100', 9) +
      each(lanesAt, (x) => dot(340 + x, 65, 54, 'none', 'stroke="#ffe100" stroke-width="6"')),
  );

/** A wall of light with a frame of bulbs. What lies above it belongs to the dark. */
export const lightWall = (): Picture => {
  const [width, height] = [720, 1000];
  const beam = (x: number, to: number, colour: string) => shape(`M${x - 10} 742H${x + 10}L${to + 90} 985H${to - 90}Z`, colour, 'opacity=".25"');
  const bulbs = [...rows(40, 720, 40).map((x) => [x, 728] as const), ...rows(764, 1004, 40).flatMap((y) => [[40, y] as const, [680, y] as const])];
  return drawing(
    width,
    height,
    box(0, 0, width, height, 0, night) +
      `<defs><radialGradient id="glow" cy="0.6"><stop stop-color="#ffe9ff"/><stop offset=".45" stop-color="#d58bff"/><stop offset="1" stop-color="#4a2a9a"/></radialGradient></defs>${box(26, 714, 668, 280, 26, '#2a1a52')}${box(54, 742, 612, 252, 12, 'url(#glow)')}` +
      beam(120, 260, '#35d8f5') +
      beam(600, 460, '#ff5fb0') +
      beam(360, 360, '#ffffff') +
      each(bulbs, ([x, y], i) => dot(x, y, 8, i % 2 ? '#ffe27a' : '#ff9fd0')),
  );
};

/** The edge of the stage, from under which the notes come. */
export const ticker = (): Picture =>
  drawing(720, 62, box(0, 0, 720, 62, 0, '#2a1a52') + line('M0 4H720M0 58H720', '#ff5fb0', 5) + box(20, 11, 680, 40, 12, '#0a0616'));

export const healthTrack = (): Picture => drawing(360, 40, box(0, 0, 360, 40, 20, '#ffffff') + box(5, 5, 350, 30, 15, '#2a1a52'));
export const health = (): Picture => drawing(346, 26, box(0, 0, 346, 26, 13, '#ffffff'));
