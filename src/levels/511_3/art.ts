/*
 * Draws the couple, their flat and the props of a quarrel. The two people are built once as
 * constants, while pictures are functions that join SVG pieces into a new drawing, later pieces
 * covering earlier ones. The kneeling man is his standing figure inside an inner svg 304 high,
 * which cuts off what lies below; the washboard and a pair of bent knees are drawn before it and
 * show beneath the cut.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { FIGURE, person } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { sofa } from '../../art/things/seats';
import { frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

export const girlfriend = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'ponytail',
  hairColour: '#4a2a22',
  clothes: 'jumper',
  colour: '#f0553c',
  second: '#4a4550',
});
/**
 * The kneeling picture is drawn from him too, so new clothes or hair show there as well; only the
 * colours of its knees are set by hand.
 */
export const boyfriend = person({ hair: 'spiky', clothes: 'hoodie', colour: '#5f7f9a', second: '#3f4456' });

export const flat = (): Picture =>
  room({
    wall: '#d9d0c8',
    floor: '#b3988a',
    paper: 'panels',
    at: [hung(window('rain'), 0, 170, 0.7), hung(frame(), -250, 190, 0.8), hung(frame(undefined, 110, 130, '#f0a08c'), 255, 190, 0.9)],
    furniture: [stood(sofa('#e0705a'), 0, 1.35)],
    near: [stood(rug('#f0b09a', 640), 0, 1, -320)],
  });

/**
 * The legs start at y 26 and the top reaches from 8 to 32, so drawing the top second hides where
 * they begin.
 */
export const coffeeTable = (): Picture =>
  drawing(150, 92, line('M30 26L22 86M120 26L128 86', '#7a4f38', 11) + box(0, 8, 150, 24, 12, '#a8704f') + box(10, 11, 130, 6, 3, '#c98f6a'));
/**
 * The handle comes first: its ends, at x 52 and 50, disappear under the body, which reaches to 58.
 */
export const mug = (): Picture =>
  drawing(
    80,
    70,
    `<path d="M52 20Q78 18 74 38Q70 54 50 50" fill="none" stroke="#3f7fd0" stroke-width="9"/>` +
      shape('M6 10H58V56Q58 68 46 68H18Q6 68 6 56Z', '#4f9dde') +
      oval(32, 11, 26, 7, '#7a4a2b') +
      box(14, 32, 36, 8, 4, '#ffffff'),
  );

/** What she throws at him. */
export const water = (): Picture =>
  drawing(
    170,
    100,
    shape('M6 60Q40 6 96 24Q150 10 164 50Q168 84 124 78Q88 98 60 78Q20 88 6 60Z', '#7fc8f0') +
      shape('M40 54Q70 26 112 40Q80 42 60 60Z', '#d6f1ff') +
      each([12, 60, 118, 156], (x, i) => dot(x, i % 2 ? 10 : 90, 7, '#7fc8f0')),
  );

/** His bed for tonight. */
export const doormat = (): Picture =>
  drawing(
    150,
    84,
    box(0, 0, 150, 84, 10, '#8a5a3c') +
      box(9, 9, 132, 66, 6, '#c98a4f') +
      each([50, 98], (x) => oval(x, 36, 13, 18, '#8a5a3c') + oval(x, 63, 9, 7, '#8a5a3c')),
  );

/** On his knees, on a washboard. */
export const kneeling = (): Picture =>
  drawing(
    FIGURE.width,
    352,
    box(56, 318, 148, 30, 7, '#a8704f') +
      box(56, 314, 148, 26, 7, '#c98a4f') +
      line(
        each([76, 94, 112, 130, 148, 166, 184], (x) => `M${x} 320V334`),
        '#e8b578',
        6,
      ) +
      each([108, 152], (x) => box(x - 20, 294, 40, 34, 17, '#333747') + oval(x, 308, 11, 7, '#4f5570')) +
      `<svg width="${FIGURE.width}" height="304">${inset(boyfriend.whole('shy', 'holding', icon('bouquet', 96)), 0, 0)}</svg>`,
  );
