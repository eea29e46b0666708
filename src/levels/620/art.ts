/*
 * Draws what the level shows: two robed figures, overlays for the head of one of them, the office,
 * and the things in it before and after their change. Apart from the two figures and the doorway,
 * the exports are functions that the template calls. Hats are taken from variants of `white` and
 * face overlays are drawn in head coordinates, so they fit when laid over the figure at the same
 * place. `DOORWAY` is shared with the template, which sets door and visitor by it, so the painted
 * opening and the nodes stay together.
 */
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import { PLACE, room, scenery } from '../../art/places';
import { frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Shared by the window pane of `leaf` and by `glow`, at low opacity in both.
 */
const FIRE = '#5fe0d0';
const { width, height } = PLACE;

/**
 * The base of `workHat` and `headphones`, so changes made here carry over into both.
 */
export const white = person({ hair: 'parted', hairColour: '#3a3348', clothes: 'robe', colour: '#f7f7fa', second: '#b4bccb', skin: '#f1ecf4' });
export const black = person({
  hair: 'slick',
  clothes: 'robe',
  colour: '#3a3448',
  second: '#d8352c',
  skin: '#b9b4c9',
  hat: 'tall',
  hatColour: '#2b2633',
  extras: ['longTongue'],
});
/**
 * Takes just the hat out of a variant of `white` that wears it, so that it can be shown and hidden
 * apart from the figure. The cast silences the compiler, so the piece and pose named here must
 * exist.
 */
export const workHat = (): Picture => white.with({ hat: 'tall', hatColour: '#ffffff' }).piece('hat', 'standing') as Picture;
export const headphones = (): Picture => white.with({ hat: 'headphones', hatColour: '#ff6fa8' }).piece('hat', 'standing') as Picture;

/**
 * Gives shapes drawn in head coordinates a picture of their own, to be laid over a whole figure.
 */
const onFace = (shapes: string): Picture => layered(onHead(shapes));
/**
 * `to` is the height of the tip, counted downwards from the root at 530. The sides end 40 above it
 * and the groove 50 above it: for 610 the sides run to 570 and the groove from 540 to 560. Values
 * below 590 would turn the groove upwards.
 */
const tongue = (to: number): string =>
  shape(`M346 530H422V${to - 40}Q422 ${to} 384 ${to}Q346 ${to} 346 ${to - 40}Z`, '#e8404a') + line(`M384 540V${to - 50}`, '#b82a38', 8);
export const shortTongue = (): Picture => onFace(tongue(610));
export const longTongue = (): Picture => onFace(tongue(900));
export const pallor = (): Picture => onFace(oval(304, 446, 52, 28, '#5b4f7a', 'opacity=".4"') + oval(464, 446, 52, 28, '#5b4f7a', 'opacity=".4"'));
export const darkLips = (): Picture => onFace(oval(384, 528, 62, 26, '#5a2f4a'));
export const lollipop = (): Picture =>
  onFace(line('M400 540L530 610', '#ffffff', 16) + dot(384, 530, 44, '#ff6fa8') + line('M362 530Q384 500 406 530Q390 556 376 536', '#ffd0e4', 9));

// --- the office -------------------------------------------------------------------------------------------------------

/** The doorway, by its middle at the foot. */
export const DOORWAY = { x: -245, y: -100 } as const;

/**
 * `DOORWAY` counts from the middle with y upwards, the drawing from the top left with y downwards,
 * hence `width / 2 + x` and `height / 2 - y`. The dark opening is 164 by 350, the size of `leaf`;
 * the frame around it is 8 wider at the left, right and top.
 */
export const office = (): Picture =>
  room({
    wall: '#5b4a82',
    floor: '#3d3560',
    paper: 'panels',
    ground: 'tiles',
    skirting: '#2f2748',
    near: [
      box(width / 2 + DOORWAY.x - 90, height / 2 - DOORWAY.y - 358, 180, 358, 6, '#2f2748') +
        box(width / 2 + DOORWAY.x - 82, height / 2 - DOORWAY.y - 350, 164, 350, 0, '#1d1530'),
    ],
  });

/** With a window for whoever waits outside. */
export const leaf = (): Picture =>
  drawing(
    164,
    350,
    `<path fill-rule="evenodd" d="M0 0H164V350H0ZM26 24V226H138V24Z" fill="#8a3f4a"/>` +
      box(26, 24, 112, 202, 0, FIRE, 'opacity=".14"') +
      box(26, 250, 112, 76, 8, '#a8525c') +
      dot(148, 240, 8, '#ffd23e'),
  );

// --- what is in it ----------------------------------------------------------------------------------------------------

export const discoBall = (): Picture =>
  drawing(
    120,
    140,
    line('M60 0V30', '#d9d3ea', 5) +
      dot(60, 82, 50, '#e07ad8') +
      line('M12 70H108M12 96H108M60 32V132M34 40Q16 82 34 124M86 40Q104 82 86 124', '#ffd9f8', 5) +
      dot(42, 62, 9, '#ffffff'),
  );
export const whiteLantern = (): Picture =>
  drawing(
    120,
    140,
    line('M60 0V24M60 118V138', '#d9d3ea', 5) +
      oval(60, 72, 48, 44, '#f7f7fa') +
      line('M36 36Q20 72 36 108M84 36Q100 72 84 108', '#cfd3e0', 4) +
      box(38, 24, 44, 10, 4, '#2b2633') +
      box(38, 110, 44, 10, 4, '#2b2633'),
  );

/**
 * Framed at the same 130 by 150 as `king`, so one can replace the other on the wall without a
 * jump.
 */
export const idol = (): Picture =>
  frame(person({ hair: 'swept', hairColour: '#ff8fc0', clothes: 'jacket', colour: '#5fb8f0' }).bust('winking', 116), 130, 150, '#ff8fc0');
export const king = (): Picture =>
  frame(
    person({ beard: 'fullBeard', hat: 'mandarin', hatColour: '#2b2633', clothes: 'royal', colour: '#a8323c', skin: '#d98a6a' }).bust('angry', 116),
    130,
    150,
    '#8a5a3c',
  );

export const sinMirror = (): Picture =>
  drawing(
    170,
    130,
    oval(85, 62, 82, 60, '#c9953c') + oval(85, 62, 68, 47, '#3a2f66') + inset(icon('ghost'), 56, 32, 58) + box(50, 118, 70, 12, 5, '#8a5a3c'),
  );

export const desk = (): Picture =>
  drawing(
    240,
    110,
    box(0, 0, 240, 18, 6, '#a8643c') + box(14, 18, 20, 92, 3, '#7a4630') + box(206, 18, 20, 92, 3, '#7a4630') + box(34, 18, 172, 26, 0, '#8a5238'),
  );
export const ledger = (): Picture =>
  drawing(130, 110, box(6, 14, 118, 92, 6, '#2f3f6e') + box(14, 10, 106, 88, 4, '#fff6e0') + line('M34 12V96', '#c9a884', 4));

export const soup = (): Picture =>
  drawing(
    90,
    90,
    line('M32 30Q24 20 32 8M56 30Q48 20 56 8', '#d8f5ef', 5) + shape('M4 40H86Q82 86 45 86T4 40Z', '#3f7a8a') + oval(45, 40, 41, 10, '#8fd06a'),
  );

/** Low, with an open front; the doors come on top of what stands in it. */
export const cupboard = (): Picture => drawing(170, 160, box(0, 0, 170, 160, 10, '#a8643c') + box(12, 14, 146, 128, 5, '#4a2c3a'));
/**
 * Drawn on the same 170 by 160 as `cupboard`, so both fit when placed at one point.
 */
export const shut = (): Picture =>
  drawing(170, 160, box(10, 12, 73, 132, 5, '#d98f52') + box(87, 12, 73, 132, 5, '#d98f52') + dot(72, 80, 6, '#ffe08a') + dot(98, 80, 6, '#ffe08a'));
/**
 * This drawing is 40 wider than the cupboard. Centred on it, the hinges at 30 and 180 fall on 10
 * and 160 of the cupboard, the outer edges of the shut doors.
 */
export const open = (): Picture => drawing(210, 160, shape('M30 12L2 24V156L30 144ZM180 12L208 24V156L180 144Z', '#d98f52'));

export const cloud = (): Picture =>
  drawing(200, 140, dot(60, 84, 46, '#e8e4f4') + dot(110, 60, 52, '#ffffff') + dot(148, 90, 42, '#e8e4f4') + dot(100, 98, 38, '#ffffff'));

/**
 * The discs share a centre and their opacities add up: .16 at the rim, about .29 in the middle
 * ring and about .41 in the centre.
 */
export const glow = (): Picture =>
  drawing(
    720,
    720,
    each([350, 270, 190], (r) => dot(360, 360, r, FIRE, 'opacity=".16"')),
  );

/** All of the office on a day without work. */
export const party = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#ffd98a') +
      each(12, (i) => shape('M360 760L270 -400H450Z', '#ffe7b0', `transform="rotate(${i * 30} 360 760)"`)) +
      box(0, 1080, width, height, 0, '#f0b45e') +
      box(0, 1080, width, 10, 0, '#d99a45'),
  );

/** For the wall behind his desk. */
export const certificate = (): Picture =>
  drawing(
    190,
    240,
    box(0, 0, 190, 240, 10, '#d8352c') +
      box(10, 10, 170, 220, 6, '#fff6e0') +
      box(18, 18, 154, 204, 4, 'none', 'stroke="#e8b84a" stroke-width="4"') +
      dot(138, 196, 19, '#e8404a') +
      shape('M138 184L141.500 192.500L150.500 193L143.500 199L146 208L138 203L130 208L132.500 199L125.500 193L134.500 192.500Z', '#ffd23e'),
  );
