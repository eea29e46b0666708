/*
 * Draws the bedroom, the woman at each age, her husband and the things she can be given. People
 * come from person() or from with(), which names just what differs from the person it starts from.
 * The things are shapes joined with +, where a later shape covers an earlier one, so the order
 * inside a drawing matters. The template gives these pictures their place and movement.
 */
import { grandfather, grandmother } from '../../art/cast';
import { box, dot, drawing, each, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { GROUND, hung, PLACE, room } from '../../art/places';
import { bedFront } from '../../art/things/beds';
import { frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Shared by the window frame, skirting, rail, bed and dresser, and the dresser's other browns are
 * derived from it, so one change recolours them together.
 */
const rosewood = '#8a3f34';
const peach = '#f9cdb2';

export const bedroom = (): Picture =>
  room({
    wall: peach,
    floor: '#d2946f',
    paper: 'dots',
    skirting: rosewood,
    at: [box(0, 330, PLACE.width, 24, 0, rosewood), hung(window('day', { frame: rosewood }), -236, 212, 0.6)],
    near: [oval(PLACE.width / 2, GROUND + 250, 300, 96, '#e8a06c'), oval(PLACE.width / 2, GROUND + 250, 270, 80, '#f6c79a')],
  });

// --- one woman, four times ----------------------------------------------------------------------------------------------

export const old = grandmother.with({ clothes: 'padded', colour: '#7a5a8a', second: '#4a4458' });
/** The same woman between old and middle-aged. */
export const greying = old.with({ hairColour: '#94827a', colour: '#a0527e', extras: ['glasses'] });
export const mature = person({
  woman: true,
  hair: 'bun',
  hairColour: '#5c3a2a',
  clothes: 'blouse',
  colour: '#d8607a',
  second: '#3a4668',
  extras: ['earrings'],
});
/**
 * The robe look and the portrait in photo are made from her too, so a new face here shows in all
 * of them. Her hair colour equals that of mature, which keeps the two one woman.
 */
export const young = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#5c3a2a',
  clothes: 'sundress',
  colour: '#ffb938',
  second: '#ffffff',
});
/**
 * The robe's two colours are repeated in the template, for the robe in the wardrobe and for its
 * icon; all three have to change together.
 */
export const dressed = young.with({ hair: 'bun', rearHair: 'veryLong', clothes: 'robe', colour: '#ff8fa8', second: '#8fd8d0', extras: ['earrings'] });
export const fan = (): Picture => icon('folding-hand-fan', 84);

/** In his best jacket. */
export const husband = grandfather.with({ clothes: 'padded', colour: '#5a7a6a', second: '#3a4458', extras: ['wrinkles', 'glasses'] });

/** A hoop around her waist: one half behind her, one before. */
export const hoop = (front: boolean): Picture =>
  drawing(240, 70, line(front ? 'M10 30Q20 62 120 62T230 30' : 'M10 36Q20 8 120 8T230 36', front ? '#ff5fa0' : '#c83f78', 13));

export const iceBlock = (): Picture =>
  drawing(
    190,
    330,
    shape('M24 30L70 8L150 14L178 50L184 280L150 322L40 320L8 286Z', '#8fdcff', 'opacity=".62"') +
      line('M36 60L60 36M34 110L96 44M150 250L118 290M160 200L150 214', '#ffffff', 10, 'opacity=".9"'),
  );

// --- her things ---------------------------------------------------------------------------------------------------------

export const bed = (): Picture => bedFront('#f08a7a', rosewood);
export const photo = (): Picture => frame(young.bust('happy', 84), 96, 84);

export const massageGun = (): Picture =>
  drawing(
    110,
    90,
    box(34, 36, 28, 52, 12, '#3a4050') +
      box(24, 14, 62, 34, 14, '#4a5468') +
      box(4, 24, 24, 12, 5, '#b4bccb') +
      dot(10, 30, 13, '#ff7a5a') +
      box(84, 20, 16, 22, 6, '#ff7a5a') +
      line('M42 56H54', '#7ed06a', 5),
  );

/** Something pink keeps its upper drawer from shutting. */
export const dresser = (open: boolean): Picture => {
  const front = lighter(rosewood, 0.16);
  // Shut, the pink dot spans y 23 to 57 and is drawn before the drawer front that starts at 40, so
  // just its upper part peeks out. Open, that front drops to 64 and widens from 162 to 170 as if
  // nearer, baring the dark inside above it, and the lower front starts at 96 instead of 80.
  return drawing(
    190,
    150,
    box(0, 0, 190, 14, 5, lighter(rosewood, 0.1)) +
      box(8, 12, 174, 128, 6, rosewood) +
      box(14, 138, 18, 12, 3, shaded(rosewood, 0.4)) +
      box(158, 138, 18, 12, 3, shaded(rosewood, 0.4)) +
      box(18, 20, 154, 56, 4, shaded(rosewood, 0.6)) +
      (open ? box(10, 64, 170, 28, 5, front) : dot(58, 40, 17, '#ff9fb8') + box(14, 40, 162, 38, 5, front) + dot(95, 59, 7, '#ffc83d')) +
      box(18, open ? 96 : 80, 154, open ? 38 : 52, 5, front) +
      dot(95, open ? 115 : 106, 7, '#ffc83d'),
  );
};

/** A teapot's big sister: it pours what the young ones drink. */
export const teaUrn = (): Picture =>
  drawing(
    130,
    230,
    shape('M20 34Q65 4 110 34V150H20Z', '#ffffff', 'opacity=".75"') +
      box(20, 56, 90, 94, 0, '#d9a878') +
      each([34, 52, 70, 88, 42, 62, 82, 98], (x, i) => dot(x, 128 + (i % 3) * 7, 6, '#4a2b20')) +
      box(12, 24, 106, 16, 8, '#ff8fa8') +
      box(10, 148, 110, 76, 12, '#ff8fa8') +
      box(54, 156, 22, 22, 4, '#ffffff') +
      box(59, 176, 12, 12, 2, '#d8607a') +
      box(30, 210, 70, 8, 4, '#d8607a'),
  );

/**
 * The straw comes first and the outline last, so the cup covers the one and keeps a clear edge.
 * Three pearls lie at y 86, the other two at 75 in the gaps between them.
 */
export const cup = (full: boolean): Picture =>
  drawing(
    70,
    100,
    line('M40 30L50 2', '#ff5f8f', 7) +
      shape('M8 26H62L54 96H16Z', '#ffffff', 'opacity=".85"') +
      (full ? shape('M11 40H59L54 94H16Z', '#d9a878') + each([24, 36, 46, 30, 42], (x, i) => dot(x, 86 - (i > 2 ? 11 : 0), 5.5, '#4a2b20')) : '') +
      line('M8 26H62L54 96H16Z', '#b98a78', 4),
  );

export const breeze = (): Picture => drawing(130, 120, line('M20 10q16 26 0 50t0 50M64 10q16 26 0 50t0 50M108 10q16 26 0 50t0 50', '#7fd0f8', 9));
