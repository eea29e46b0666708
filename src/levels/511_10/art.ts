/*
 * Draws the ten doors, the stairwell around them, the two people and the things shown in the
 * endings. Helpers such as `box` and `line` give pieces of SVG, which are joined with + and made
 * into a picture by `leaf`, `drawing` or `scenery`. Later pieces are painted over earlier ones, so
 * the order of the terms is the order of the layers. Inside a drawing y grows downwards, while
 * FLOOR counts upwards from the middle of the place, hence the many `top - FLOOR`.
 */
import { aunt, boy } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { PLACE, scenery } from '../../art/places';
import { fortune } from '../../art/things/wall';
import type { Picture } from '../../engine';
import { leaf } from '../toolkit/families/doors/template';

const GREEN = '#a9cfb4';
const CONCRETE = '#c9c8bf';

/**
 * One figure for the climb and for both endings, so his clothes stay the same throughout.
 */
export const pupil = boy.with({ clothes: 'tracksuit', colour: '#3f7fd0', second: '#ffffff' });
export const mother = aunt.with({ clothes: 'apron', colour: '#f0a04f', second: '#fff6e0' });

// --- ten doors, as they have come together in thirty years -------------------------------------------------------------------

const bars = (colour: string) => each([40, 76, 112, 148, 184], (x) => box(x, 24, 10, 290, 5, colour)) + box(20, 150, 196, 12, 4, colour);
/**
 * A piece of SVG, not a picture: it is placed in the leaf's own coordinates and must be joined on
 * last to lie on top.
 */
const knob = dot(206, 178, 11, '#d9dde6');

/**
 * A door's place in the array, from 0, is its number, and the template's signs hang on it: 1
 * bricks, 5 parcels, 6 card reader, 8 footprints. Move a door and its sign no longer fits. In the
 * bricks, odd rows shift their joints by 34: row 0 has them at 50, 120 and 190, row 1 at 84, 154
 * and 224.
 */
export const doors = (): Picture[] => [
  leaf('#4f7a5c', bars('#7fb08c') + knob),
  leaf(
    '#b5705a',
    line(
      each(8, (i) => `M12 ${50 + i * 38}H224${each(3, (k) => `M${50 + k * 70 + (i % 2) * 34} ${50 + i * 38}v38`)}`),
      '#8f5140',
      5,
    ),
  ),
  leaf(
    '#a8a498',
    each(scattered(26, 5), (chance, i) => oval(26 + ((i * 47) % 184), 30 + chance * 270, 26, 13, i % 2 ? '#bab6a8' : '#96927f')) +
      inset(icon('socks', 60), 150, 240),
  ),
  leaf(
    '#e8d9b0',
    each(14, (i) => line(`M${24 + i * 14.5} 14V322`, i % 2 ? '#c9a25a' : '#d8b46a', 7)) +
      each([60, 130, 200, 270], (y) => line(`M18 ${y}H218`, '#a5803c', 4)),
  ),
  leaf(
    '#dfe8ee',
    box(24, 24, 188, 120, 8, '#f4f8fb') +
      box(24, 156, 188, 160, 8, '#f4f8fb') +
      box(196, 60, 9, 50, 4, '#9fb0c0') +
      box(196, 176, 9, 70, 4, '#9fb0c0') +
      inset(icon('snowflake', 54), 40, 40) +
      inset(icon('watermelon', 70), 60, 220),
  ),
  leaf(
    '#c9a06a',
    box(22, 22, 192, 140, 2, '#d8b484') +
      box(22, 170, 192, 148, 2, '#d8b484') +
      line('M118 14V322', '#b98a4f', 14) +
      inset(icon('package', 70), 82, 200),
  ),
  leaf(
    '#5f6f88',
    box(34, 30, 168, 250, 4, '#6f819c') + box(150, 150, 48, 74, 8, '#1f2738') + dot(174, 172, 9, '#5fe08f') + box(160, 192, 28, 8, 3, '#8b99ad'),
  ),
  leaf(
    '#f0d8e4',
    each(9, (i) => line(`M${20 + i * 25} 14Q${32 + i * 25} 160 ${20 + i * 25} 322`, i % 2 ? '#e0a8c4' : '#ffffff', 10)) +
      inset(icon('mosquito', 50), 90, 90),
  ),
  leaf(
    '#9a7a5a',
    box(30, 26, 80, 130, 4, shaded('#9a7a5a', 0.14)) +
      box(126, 26, 80, 130, 4, shaded('#9a7a5a', 0.14)) +
      inset(icon('footprints', 84), 76, 206) +
      knob,
  ),
  leaf(
    '#c8353a',
    box(26, 24, 184, 290, 6, lighter('#c8353a', 0.12)) +
      inset(fortune(120), 58, 178) +
      each([44, 192], (x) => each([44, 110, 176, 290], (y) => dot(x, y, 8, '#ffc83d'))) +
      dot(206, 170, 12, '#ffc83d'),
  ),
];
/**
 * The shackle ends at 40 and the body starts at 36, so the overlap hides the open ends.
 */
export const padlock = (): Picture =>
  drawing(
    70,
    84,
    `<path d="M18 40V26Q18 8 35 8Q52 8 52 26V40" fill="none" stroke="#8b99ad" stroke-width="10"/>${box(6, 36, 58, 46, 8, '#4f9dde')}${dot(35, 58, 8, '#ffffff')}`,
  );
/**
 * One long zigzag and three side cracks. Each side crack starts on a corner of the zigzag, (112,
 * 96), (64, 150) or (104, 180); move a corner and its branch comes loose.
 */
export const crack = (): Picture =>
  drawing(180, 240, line('M90 6L70 60L112 96L64 150L104 180L80 234M112 96L164 76M64 150L16 138M104 180L150 206', '#3a2a24', 9));

// --- the stairwell --------------------------------------------------------------------------------------------------------------

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
/**
 * Height of the landing in scene coordinates. In the drawing it becomes `top - FLOOR`, which is 64
 * below the middle.
 */
export const FLOOR = -64;

/**
 * Painted from back to front: wall, pipes and notes, kitchen, then floor and steps. Wall, green
 * band and kitchen all reach down to exactly `top - FLOOR`, where the concrete begins. The kitchen
 * runs from -136 to 96 about the middle, so its centre is -20, the x at which the template puts
 * the mother and the supper. Notes are drawn around their own origin, so each tilts about its
 * centre.
 */
export const stairwell = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, top - FLOOR, 0, '#eef0e6') +
      box(0, top - 110, PLACE.width, 110 - FLOOR, 0, GREEN) +
      box(0, top - 120, PLACE.width, 10, 0, shaded(GREEN, 0.2)) +
      // Pipes, meters, and what people stick on walls.
      line(`M${middle + 290} 0V${top - FLOOR}M${middle + 318} 0V${top - FLOOR}`, '#a5b0ae', 14) +
      box(middle + 148, top - 330, 100, 120, 6, '#8b99a5') +
      each(2, (i) => dot(middle + 174 + i * 48, top - 292, 17, '#f4f8fb') + line(`M${middle + 174 + i * 48} ${top - 292}l8 -9`, '#e0402c', 4)) +
      box(middle + 162, top - 262, 72, 8, 3, '#6f7f8c') +
      box(middle + 162, top - 244, 72, 8, 3, '#6f7f8c') +
      each(
        [
          [-300, 320, '#fff3b0', -6],
          [-240, 352, '#ffd0d8', 5],
          [176, 60, '#cfe8ff', -4],
          [238, 90, '#fff3b0', 7],
        ],
        ([x, y, colour, turn]) =>
          moved(middle + x, top - y, box(-28, -20, 56, 40, 2, colour) + line('M-18 -8H18M-18 4H8', '#7a7a70', 5), `rotate(${turn})`),
      ) +
      // The kitchen, once all is open.
      box(middle - 148, top - 268, 256, 268 - FLOOR, 8, '#8f9a90') +
      box(middle - 136, top - 256, 232, 256 - FLOOR, 0, '#ffe7b8') +
      box(0, top - FLOOR, PLACE.width, 1000, 0, CONCRETE) +
      // The last steps up to the landing.
      each(
        5,
        (i) =>
          box(0, top - FLOOR + 100 + i * 92, PLACE.width, 12, 0, shaded(CONCRETE, 0.16)) +
          box(0, top - FLOOR + 112 + i * 92, PLACE.width, 30, 0, shaded(CONCRETE, 0.07)),
      ) +
      inset(icon('bicycle', 130), middle + 214, top - FLOOR - 96) +
      shape(`M${middle - 118} ${top - FLOOR + 12}H${middle + 78}L${middle + 92} ${top - FLOOR + 60}H${middle - 132}Z`, '#b5563a') +
      line(`M${middle - 90} ${top - FLOOR + 36}H${middle + 50}`, '#ffd9a0', 6),
  );
/**
 * The food comes after the table and reaches a little below the top edge at 40, so it stands on
 * the board and does not float.
 */
export const supper = (): Picture =>
  drawing(
    230,
    120,
    box(10, 40, 210, 16, 6, '#a5703c') +
      box(24, 54, 12, 66, 3, '#8a5a30') +
      box(194, 54, 12, 66, 3, '#8a5a30') +
      inset(icon('steaming-bowl', 62), 22, -6) +
      inset(icon('cooked-rice', 46), 92, 2) +
      inset(icon('poultry-leg', 50), 148, 0),
  );
/**
 * Strips are 31 wide but 30 apart; the overlap of 1 keeps hairlines from showing between them.
 */
export const drape = (): Picture =>
  drawing(
    150,
    250,
    each(5, (i) => box(i * 30, 0, 31, 250, 4, i % 2 ? '#7fb8d8' : '#95c8e2')) +
      each([20, 80, 130, 40, 110], (x, i) => dot(x, 30 + i * 46, 9, '#ffffff')),
  );
/**
 * Same 150 by 250 as the drape that is paired with it.
 */
export const cupboard = (): Picture =>
  drawing(150, 250, box(0, 0, 150, 250, 6, '#7f8f86') + box(10, 10, 130, 230, 4, '#5f6f66') + box(10, 176, 130, 12, 0, '#9aaaa0'));

// --- how it ends ----------------------------------------------------------------------------------------------------------------

const plates = (x: number, foot: number, count: number): string =>
  each(count, (i) => {
    // The remainder makes an untidy but fixed pile: offsets 0, 6, 12, 3, 9, then again from 0.
    // Plates rise by 15, so sixteen from a foot of 262 end at 37, still inside the drawing of 290.
    const [lean, y] = [x + ((i * 7) % 5) * 3, foot - i * 15];
    return oval(lean, y + 4, 50, 10, '#9fb4c4') + oval(lean, y, 50, 10, '#ffffff') + oval(lean, y - 1, 32, 5, i % 3 ? '#dfeaf2' : '#f0a04f');
  });

/** All that ten neighbours have eaten from. */
export const washing = (): Picture =>
  drawing(
    420,
    290,
    plates(352, 262, 16) +
      shape('M20 150H280L252 280H48Z', '#e8564a') +
      box(10, 138, 280, 24, 12, '#ff8577') +
      each([30, 70, 108, 150, 190, 232, 268], (x, i) => dot(x, 134 - (i % 3) * 8, 24 - (i % 2) * 6, i % 2 ? '#d6f1ff' : '#ffffff')),
  );
/** A dog has eaten the dinner by the time the door opens. */
export const guest = (): Picture =>
  drawing(
    300,
    230,
    inset(icon('dog', 210), 0, 6) +
      inset(icon('poultry-leg', 90), 196, 84) +
      oval(236, 196, 60, 14, '#c22f3c') +
      shape('M176 190H296L282 226H190Z', '#e8564a'),
  );

/**
 * Trouser leg and shoe are separate pictures because `longLeg` takes them as two parts.
 */
export const trousers = (): Picture => drawing(22, 48, box(0, 0, 22, 48, 6, '#3467ab'));
export const shoe = (): Picture => drawing(34, 18, shape('M2 18V8Q4 0 14 2L32 10V18Z', '#f4f4f7'));
