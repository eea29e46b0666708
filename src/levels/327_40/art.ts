/*
 * Draws the pictures of the level: the rooms, the two doors with what is behind them, the small
 * things and the furniture. Shapes are joined as text in the order of painting, so a later one
 * covers an earlier one, and `drawing` turns the whole into a picture with coordinates of its own.
 * The exported functions build a new picture on each call, while the colours and the couple in the
 * photo are shared constants.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { ceilingLamp, curtains, type Sky, window } from '../../art/things/wall';
import type { Picture } from '../../engine';
import { husband, wife } from './couple';

/**
 * The colour of the walls, and of the oval in `oldTowel`, which looks like a hole only in front of
 * such a wall.
 */
const LILAC = '#d9cdf2';
/**
 * The floor of both rooms; `paperRoll` has a blue edge to stand out from it.
 */
const GREY = '#dcdfe6';
const VIOLET = '#8e7cc0';

/**
 * Everything is drawn on a field of 100 by 100 and scaled afterwards, so coordinates stay the same
 * whatever `size` is asked for.
 */
const small = (shapes: string, size = 100): Picture => drawing(100, 100, shapes).sized(size);

/**
 * At a width of 120 he reaches from 4 to 124 and she from 76 to 196. They overlap, with her in
 * front as she is painted last.
 */
const inLove = drawing(
  200,
  140,
  inset(husband.with({ clothes: 'tuxedo', colour: '#3a3f5c', second: '#e8505b' }).bust('happy', 120), 4, 24) +
    inset(wife.with({ clothes: 'wedding', colour: '#ffffff' }).bust('happy', 120), 76, 24),
);
/**
 * The frame is 10 wide on every side, which leaves 170 by 110. The inner `svg` cuts off what does
 * not fit; its `viewBox` has the same size, so the couple is not scaled, only shifted to show x
 * from 16 to 186 and y from 28 to 138.
 */
const weddingPhoto = (): Picture =>
  drawing(
    190,
    130,
    box(0, 0, 190, 130, 10, VIOLET) +
      box(10, 10, 170, 110, 4, '#ffe3ec') +
      `<svg x="10" y="10" width="170" height="110" viewBox="16 28 170 110">${inset(inLove, 0, 0)}</svg>`,
  );

/** The flat, with or without what belongs to the evening of the quarrel. */
export const flat = (): Picture =>
  room({
    wall: LILAC,
    floor: GREY,
    paper: 'stripes',
    skirting: '#ffffff',
    at: [hung(weddingPhoto(), 0, 316)],
    near: [stood(rug('#b7a6e0', 640), 0, 1, -400)],
  });
/**
 * Only `day` gets the paler wall; any other sky keeps the lilac one. The curtains come after the
 * window so that they hang in front of it.
 */
export const lounge = (outside: Sky, drapes = '#a892dc'): Picture =>
  room({
    wall: outside === 'day' ? '#efe8fb' : LILAC,
    floor: GREY,
    paper: 'stripes',
    skirting: '#ffffff',
    at: [hung(window(outside), 0, 190, 1.35), hung(curtains(0, drapes, 400, 400), 0, 190), hung(ceilingLamp(true, VIOLET), 0, 470, 0.8)],
    near: [stood(rug('#b7a6e0', 640), 0, 1, -400)],
  });

// --- his door and her door ----------------------------------------------------------------------------------------------

const DOOR = { width: 148, height: 300 } as const;

/**
 * Has the size of `toiletDoor`, and its tiles fill the same area as the coloured part of the door,
 * so the two fit exactly when the door is taken away.
 */
export const smallestRoom = (): Picture =>
  drawing(
    DOOR.width,
    DOOR.height,
    box(0, 0, DOOR.width, DOOR.height, 8, '#ffffff') +
      box(9, 9, 130, 291, 3, '#cfe6ee') +
      line('M9 70H139M9 130H139M9 190H139M52 9V300M96 9V300', '#b3d3de', 3) +
      box(44, 138, 60, 62, 9, '#ffffff') +
      shape('M34 214H114Q116 252 94 260V288H54V260Q32 252 34 214Z', '#ffffff') +
      oval(74, 214, 43, 9, '#dfe8ee') +
      inset(icon('roll-of-paper', 30), 106, 150),
  );
/**
 * Only colour and sign depend on `whose`. Both signs are centred on x 74, half of the door's width
 * of 148, and so is the plate behind them, from 42 to 106.
 */
export const toiletDoor = (whose: 'man' | 'woman'): Picture => {
  const colour = whose === 'man' ? '#6f9fe0' : '#f28bb0';
  const sign =
    whose === 'man'
      ? dot(74, 72, 11, '#fff') + shape('M60 87H88V121H82V148H66V121H60Z', '#fff')
      : dot(74, 72, 11, '#fff') + shape('M66 87H82L94 125H84V148H64V125H54Z', '#fff');
  return drawing(
    DOOR.width,
    DOOR.height,
    box(0, 0, DOOR.width, DOOR.height, 8, '#ffffff') +
      box(9, 9, 130, 291, 3, colour) +
      box(22, 24, 104, 258, 6, lighter(colour, 0.16)) +
      box(42, 50, 64, 110, 12, shaded(colour, 0.3)) +
      sign +
      dot(122, 190, 8, '#ffd97a') +
      box(8, 296, 132, 4, 0, shaded(colour, 0.3)),
  );
};

// --- what the box gives out ---------------------------------------------------------------------------------------------

export const pad = (size = 100): Picture =>
  small(
    `<g transform="rotate(-18 50 50)">${shape('M28 36Q14 38 14 50Q14 62 28 64H72Q86 62 86 50Q86 38 72 36Z', '#ff9fc0')}${box(32, 4, 36, 92, 18, '#ffffff', 'stroke="#ff9fc0" stroke-width="4"')}${line('M42 22V78M50 18V82M58 22V78', '#ffd3e0', 3)}</g>`,
    size,
  );
export const wrappedPad = (size = 60): Picture =>
  small(
    box(14, 20, 72, 60, 10, '#ff9fc0') +
      box(14, 44, 72, 9, 0, '#ffd3e0') +
      shape('M50 74Q34 62 38 55Q44 50 50 58Q56 50 62 55Q66 62 50 74Z', '#ffffff'),
    size,
  );
/** In the hand, where the floor is as grey as the paper of the icon. */
export const paperRoll = (size = 60): Picture => {
  const edge = 'stroke="#6f9fe0" stroke-width="5"';
  return small(
    shape('M18 24V78Q18 92 50 92Q82 92 82 78V24Z', '#ffffff', edge) + oval(50, 24, 32, 13, '#ffffff', edge) + oval(50, 24, 11, 5, '#b98a5c'),
    size,
  );
};
/**
 * Drawn upright and then turned by 14 degrees around the middle of the field, so edit the shapes
 * as if the tube stood straight.
 */
export const hairCream = (size = 100): Picture =>
  small(
    `<g transform="rotate(14 50 50)">${shape('M26 6H74L66 76H34Z', '#7ed0b8')}${box(24, 2, 52, 9, 3, '#4fa58c')}${box(36, 76, 28, 20, 5, '#ffffff', 'stroke="#b9c6d0" stroke-width="2"')}${shape('M44 20Q52 36 46 52Q44 62 62 62', 'none', 'stroke="#ffffff" stroke-width="9" stroke-linecap="round"')}</g>`,
    size,
  );
/**
 * The head is 68 wide and starts at 16, which centres it on x 50 above the body. It ends at y 64,
 * where the bow is painted over the seam.
 */
export const plushCat = (size = 100): Picture =>
  small(
    oval(50, 76, 30, 22, '#ffb86b') +
      oval(50, 80, 18, 14, '#ffe3c0') +
      each([26, 74], (x) => oval(x, 92, 12, 7, '#ffb86b')) +
      inset(icon('cat-face', 68), 16, -4) +
      shape('M50 64L34 57V72ZM50 64L66 57V72Z', '#e8505b') +
      dot(50, 64, 4, '#ff9fa5'),
    size,
  );
/**
 * Each entry is x, y and radius.
 */
const stain = [
  [36, 40, 7],
  [62, 60, 9],
  [46, 72, 5],
] as const;
/**
 * The lilac oval comes last, or the stripe and the stains could cover it.
 */
export const oldTowel = (size = 100): Picture =>
  small(
    shape('M16 20Q50 10 84 20V78L76 84L70 78L62 88L54 80L44 90L36 80L26 86L16 78Z', '#c9bfa0') +
      line('M20 32H80', '#a89a74', 6) +
      each(stain, ([x, y, r]) => dot(x, y, r, '#9a8a5c', 'opacity=".7"')) +
      oval(64, 40, 6, 5, LILAC),
    size,
  );

// --- where it all goes --------------------------------------------------------------------------------------------------

/** A low table along the lower edge of the scene. */
export const lowTable = (width: number, colour: string): Picture =>
  drawing(
    width,
    70,
    box(14, 14, 12, 54, 4, shaded(colour, 0.3)) +
      box(width - 26, 14, 12, 54, 4, shaded(colour, 0.3)) +
      box(0, 0, width, 20, 9, colour) +
      box(8, 4, width - 16, 5, 2.5, lighter(colour, 0.4)),
  );
/** With a cup for each of them. */
export const teaTable = (): Picture =>
  drawing(300, 120, inset(lowTable(300, '#a892dc'), 0, 50) + inset(icon('hot-beverage', 66), 58, -6) + inset(icon('hot-beverage', 66), 176, -6));
/**
 * The dish is painted after the soap and hides its lower part: the soap reaches down to y 54, the
 * dish begins at 40.
 */
export const soapDish = (): Picture => drawing(90, 56, inset(icon('soap', 62), 14, -8) + shape('M4 40H86Q80 56 66 56H24Q10 56 4 40Z', '#ffffff'));
/**
 * Stands on y 90 and grows upwards, so bottles of different heights share one base line. With a
 * height of 56 the body starts at y 34, the cap at 24 and the label at 56.4. The cap adds 10 on
 * top, so more than 80 would stick out of the 90 that `skinCare` has.
 */
const bottle = (x: number, width: number, height: number, colour: string) =>
  box(x + width * 0.25, 90 - height - 10, width * 0.5, 14, 3, '#ffffff') +
  box(x, 90 - height, width, height, 6, colour) +
  box(x + 4, 90 - height * 0.6, width - 8, height * 0.3, 2, '#ffffff');
/** Seven steps, every evening. */
export const skinCare = (): Picture =>
  drawing(
    150,
    90,
    bottle(0, 20, 56, '#ff9fc0') +
      bottle(24, 16, 40, '#c9a0f0') +
      bottle(44, 22, 70, '#8fd0c0') +
      bottle(70, 18, 48, '#ffd97a') +
      bottle(92, 16, 62, '#f28bb0') +
      bottle(112, 16, 34, '#8fb4e8') +
      bottle(132, 18, 50, '#ffb38a'),
  );
/** Lies over the rim of the open bin, as large as that. */
export const towelInBin = (): Picture =>
  drawing(
    150,
    230,
    shape(
      'M14 94Q14 66 38 64Q62 62 84 88L86 104Q90 130 80 148L70 140L60 152L50 142L38 150L30 140L22 144Z',
      '#c9bfa0',
      'stroke="#a89a74" stroke-width="3"',
    ) +
      line('M24 128Q52 136 84 126', '#a89a74', 7) +
      dot(44, 92, 8, '#9a8a5c', 'opacity=".7"') +
      dot(66, 110, 6, '#9a8a5c', 'opacity=".7"'),
  );

/** From the clouds to somebody's head. */
export const bolt = (): Picture =>
  drawing(
    160,
    620,
    shape('M96 0L20 300H74L34 616L146 240H88L136 0Z', '#ffe36e', 'stroke="#ffffff" stroke-width="10" stroke-linejoin="round"') +
      shape('M104 30L48 276H94L66 470L122 262H72L118 30Z', '#fff6c8'),
  );
