/*
 * Draws a farm kitchen and the parts of someone eating in it, each as a vector picture joined from
 * pieces of markup, later ones on top. The bowl comes in a front and a back, and the arms in
 * sleeves, elbow and fingers, so that a scene can put other things between them or move them
 * apart. What belongs together shares colours and measures across the functions, so a change to
 * one often needs the same in its partner.
 */
import { girl } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { hung, PLACE, scenery } from '../../art/places';
import { wallShelf } from '../../art/things/cupboards';
import { hearth } from '../../art/things/kitchen';
import { crock } from '../../art/things/sundries';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';

const RED = '#e2523a';
const STRAW = '#ecd08a';
const WOOD = '#a8713f';

/**
 * Shared by her clothes and the separate pieces of her arms, which would otherwise show as
 * patches.
 */
export const SLEEVE = '#d8402c';
export const eater = girl.with({
  clothes: 'apron',
  colour: SLEEVE,
  second: '#fff3d0',
  rearHair: 'plaits',
  hair: 'fringe',
  hat: 'headscarf',
  hatColour: RED,
  extras: ['redCheeks'],
});

export const ricePortion = (): Picture =>
  drawing(
    96,
    64,
    oval(48, 36, 46, 28, '#e9e4d6') + oval(48, 30, 44, 25, '#fffdf6') + line('M28 26l6 3M46 18l6 2M62 30l6 -2M40 38l6 1', '#e0d9c6', 4),
  );
export const bowlFront = (): Picture =>
  drawing(
    360,
    150,
    shape('M4 6H356Q346 146 236 148H124Q14 146 4 6Z', '#f7f4ea') +
      line('M8 22H352', '#3f6fb8', 10) +
      line('M26 60Q180 96 334 60', '#3f6fb8', 6) +
      each([90, 180, 270], (x) => dot(x, 108, 12, '#3f6fb8')),
  );
/** From her shoulders: one to the bowl's rim, one to the elbow of the arm that eats. */
export const sleeves = (): Picture => drawing(360, 140, line('M148 60L44 56L16 116M212 60L300 40', SLEEVE, 34));
/**
 * Its diameter of 36 is a little more than the 34 of the sleeve's stroke, so it covers the blunt
 * end of the arm and rounds off the bend.
 */
export const elbow = (): Picture => drawing(36, 36, dot(18, 18, 18, SLEEVE));
/** Of the hand that holds the bowl. */
export const fingers = (): Picture => drawing(64, 80, each([8, 26, 44, 62], (y) => box(6, y, 46, 17, 8, '#f6c9a0')) + box(0, 6, 18, 70, 8, SLEEVE));
/**
 * Reaches from 4 to 356, exactly like the upper edge of bowlFront, so the two meet when they are
 * placed at the same x.
 */
export const bowlBack = (): Picture => drawing(360, 50, oval(180, 26, 176, 22, '#dcd6c4'));
/**
 * Tips are 10, 22 and 34 from the top in turn, so the bunch looks uneven yet is the same every
 * time. The roots, from 22 to 92 and 4 above the lower edge, nearly match those of the stubble,
 * from 20 to 90, so one can take the place of the other.
 */
export const chives = (): Picture =>
  drawing(
    110,
    130,
    each([14, 28, 42, 56, 70, 84], (x, i) =>
      line(`M${x + 8} 126Q${x - 4 + i * 3} 60 ${x + i * 2} ${10 + (i % 3) * 12}`, i % 2 ? '#4f9a4a' : '#6fb85a', 11),
    ),
  );
/** What is left of the chives once they are cut. */
export const stubble = (): Picture =>
  drawing(
    110,
    50,
    each([20, 34, 48, 62, 76, 90], (x, i) => line(`M${x} 46V${14 + (i % 3) * 5}`, i % 2 ? '#4f9a4a' : '#6fb85a', 11)),
  );
export const flowerPot = (): Picture => drawing(140, 90, box(6, 4, 128, 24, 6, '#c8603f') + shape('M16 28H124L112 88H28Z', '#b5522f'));
/**
 * In the path, t carries on with the last curve mirrored, which gives the waves of straw.
 */
export const nest = (): Picture =>
  drawing(170, 60, oval(85, 30, 84, 28, '#c99a4f') + line('M10 26q20 14 40 0t40 0t40 0t30 0M20 42q20 10 40 0t40 0t40 0', '#a87a34', 6));
export const log = (): Picture =>
  drawing(
    180,
    80,
    box(14, 14, 150, 60, 26, '#7f5f44') +
      oval(158, 44, 18, 30, '#c9a47a') +
      oval(158, 44, 10, 18, '#a5805a') +
      line('M30 30H110M26 52H96', '#66492f', 6),
  );
export const table = (): Picture =>
  drawing(720, 120, box(0, 0, 720, 26, 0, '#c98f55') + box(0, 26, 720, 94, 0, WOOD) + line('M0 26H720', shaded(WOOD, 0.3), 6));
export const emptyPlate = (): Picture => drawing(96, 22, oval(48, 11, 47, 10, '#ffffff') + oval(48, 9, 34, 6, '#cfe0ee'));

/** How high things stand at the wall. */
export const SHELVES = { nest: -54, pot: 120 } as const;

/**
 * Despite its name, top is half the height. The pair turns places counted from the middle, with y
 * going up, into places in the drawing: middle + x and top - y.
 */
const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
/**
 * The shelves hang 20 below the heights in SHELVES, at -74 and 100, so they follow when those
 * change. The floor starts at a fixed 1000 and is painted after the hearth, so it hides whatever
 * reaches below that.
 */
export const kitchen = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, 1000, 0, '#f5dfb0') +
      each(9, (i) => box(i * 84, 0, 40, 1000, 0, '#f7e6bf')) +
      // Beams with what hangs from them to dry.
      box(0, top - 468, PLACE.width, 30, 0, WOOD) +
      each([-300, -250, 250, 300], (x, i) => inset(i % 2 ? icon('hot-pepper', 54) : icon('garlic', 54), middle + x - 27, top - 446)) +
      each([-200, 196], (x) => inset(icon('ear-of-corn', 60), middle + x - 30, top - 444)) +
      inset(window('day', { frame: WOOD }), middle - 330, top - 350, 170) +
      // On the sill.
      inset(crock(64), middle - 324, top - 248) +
      // For the nest, and for the flower pot.
      hung(wallShelf(190, WOOD), -262, SHELVES.nest - 20) +
      hung(wallShelf(170, WOOD), 272, SHELVES.pot - 20) +
      // It stands behind the table.
      inset(hearth(), middle + 170, top - 16, 190) +
      box(0, 1000, PLACE.width, 700, 0, STRAW) +
      line(
        each(7, (i) => `M0 ${1050 + i * 90}H720`),
        shaded(STRAW, 0.12),
        5,
      ),
  );
