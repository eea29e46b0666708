/*
 * Draws the live stream's studio, table, arms and props as SVG, built up from strings of shapes.
 * Within a picture y grows downwards and later shapes cover earlier ones, so the order of the
 * terms decides what is hidden. Parts drawn separately but seen together repeat each other's
 * colours and sizes, and have to be changed together.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { bookcase } from '../../art/things/cupboards';
import type { Picture } from '../../engine';

const PINK = '#ff3f9a';
const BLACK = '#1d1624';
/**
 * Shared by the hoodie and the separately drawn arms, so that they look like one garment.
 */
export const SLEEVE = '#3a2f4a';

export const streamer = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'pigtails',
  hairColour: '#d860a8',
  clothes: 'hoodie',
  colour: SLEEVE,
  second: '#2b2633',
  hat: 'catEars',
  hatColour: '#ff9fd0',
});

// --- the studio -------------------------------------------------------------------------------------------------------------

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
export const TABLE = -30;

/**
 * Here `top` is half the height, so the light and the shelves are placed from the picture's
 * centre. Wallpaper diamonds are 96 wide and 84 high, with odd rows shifted by half a width:
 * column 0 of row 1 starts at x = 48 - 40 = 8, y = 330 + 84 = 414. The glow comes before the ring,
 * and the narrow pink stroke lies along the middle of the wide white one.
 */
export const studio = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, PLACE.height, 0, '#3a2348') +
      each(8, (i) => each(7, (k) => shape(`M${i * 96 + (k % 2) * 48 - 40} ${330 + k * 84}l48 -42l48 42l-48 42Z`, k % 2 ? '#432952' : '#40274f'))) +
      inset(bookcase('#6a3f7a'), middle + 178, top - 252, 172) +
      // The ring light, and its glow.
      dot(middle, top - 150, 214, '#ff9fd0', 'opacity=".16"') +
      `<circle cx="${middle}" cy="${top - 150}" r="182" fill="none" stroke="#fff6fb" stroke-width="22"/>` +
      `<circle cx="${middle}" cy="${top - 150}" r="182" fill="none" stroke="#ffd3ea" stroke-width="8"/>` +
      box(0, top + 200, PLACE.width, 800, 0, '#2b1a36'),
  );
/**
 * The pink top and the black front fill the height exactly: 34 + 176 = 210.
 */
export const desk = (): Picture =>
  drawing(
    720,
    210,
    shape('M0 0H720V34H0Z', PINK) +
      box(0, 0, 720, 10, 0, '#ff8fc8') +
      box(0, 34, 720, 176, 0, BLACK) +
      line('M0 60H720', '#5fe0ff', 6) +
      line('M0 196H720', PINK, 6),
  );
/**
 * Repeats the light strip along the top of `desk`, with the same size and colour; change both or
 * neither.
 */
export const frontOfTable = (): Picture => drawing(720, 10, box(0, 0, 720, 10, 0, '#ff8fc8'));

// --- her arms ---------------------------------------------------------------------------------------------------------------

const SKIN = '#f6c9a0';
/** From her shoulder to the elbow of the arm that eats. */
export const upperArm = (): Picture => drawing(80, 70, line('M18 20L52 44', SLEEVE, 32));
/**
 * A radius of 20 against the sleeve's half width of 16 lets it cover the joint, and being round it
 * looks the same however far the arm turns.
 */
export const elbow = (): Picture => drawing(40, 40, dot(20, 20, 20, SLEEVE));
/** Her other arm holds the plate. */
export const resting = (): Picture =>
  drawing(170, 140, line('M104 60L52 108', SKIN, 24) + dot(46, 113, 16, SKIN) + line('M146 22L104 60L78 84', SLEEVE, 32));
/** Or a cold drink. */
export const toasting = (): Picture =>
  drawing(
    170,
    140,
    inset(icon('cup-with-straw'), 28, 0, 82) + line('M118 92L76 58', SKIN, 24) + dot(72, 54, 16, SKIN) + line('M146 22L122 94L96 74', SLEEVE, 32),
  );

// --- on the table ---------------------------------------------------------------------------------------------------------------

export const dish = (colour: string): Picture =>
  drawing(
    330,
    96,
    oval(165, 50, 160, 42, '#ffffff') + oval(165, 46, 140, 32, colour) + shape('M10 56Q165 128 320 56Q300 96 165 96Q30 96 10 56Z', '#dfe6f2'),
  );
/**
 * Fourteen wedges, about 25.7 degrees apart, have their points at the centre (55, 60) and their
 * broad ends 52 away from it. The body, of radius 40, hides all but the outer 12.
 */
export const durian = (): Picture =>
  drawing(
    110,
    110,
    each(14, (i) => `<path d="M55 60L44 8H66Z" fill="#8aa83f" transform="rotate(${(i * 360) / 14} 55 60)"/>`) +
      dot(55, 60, 40, '#a5c04f') +
      each(
        [
          [40, 46],
          [62, 40],
          [76, 58],
          [52, 66],
          [34, 68],
          [66, 80],
          [46, 86],
        ],
        ([x, y]) => shape(`M${x} ${y}l7 -13l7 13Z`, '#7f9a38'),
      ) +
      line('M55 14V2', '#7a5a34', 8),
  );
/**
 * The straw is drawn first so that the can covers its lower end. The herb, 44 wide at (28, 66), is
 * centred on the white disc at (50, 88).
 */
export const herbalTea = (): Picture =>
  drawing(
    100,
    140,
    line('M62 34L70 6H88', '#ffffff', 9) +
      box(8, 28, 84, 108, 8, '#4f9a5a') +
      box(8, 28, 84, 22, 8, '#3a7a46') +
      dot(50, 88, 32, '#ffffff') +
      inset(icon('herb', 44), 28, 66),
  );
export const chilli = (): Picture =>
  drawing(
    70,
    130,
    box(22, 2, 26, 26, 5, '#3a7a46') +
      shape('M24 26H46L60 50V118Q60 128 50 128H20Q10 128 10 118V50Z', '#d8301f') +
      box(14, 62, 42, 44, 4, '#ffe27a') +
      inset(icon('hot-pepper', 34), 18, 66),
  );
/**
 * Same outline and cap shape as `icedTea`, so the two drinks differ just in colours and label. A
 * new bottle shape has to go into both.
 */
export const colaBottle = (): Picture =>
  drawing(
    70,
    130,
    box(24, 2, 22, 16, 4, '#b07cff') +
      shape('M24 18H46L58 42V118Q58 128 48 128H22Q12 128 12 118V42Z', '#4a2418') +
      box(12, 56, 46, 44, 0, '#b07cff') +
      dot(28, 86, 6, '#ffffff') +
      dot(42, 74, 8, '#ffffff'),
  );
/**
 * The ice is centred on the label: 19 + 16 = 35 across, 62 + 16 = 78 down.
 */
export const icedTea = (): Picture =>
  drawing(
    70,
    130,
    box(24, 2, 22, 16, 4, '#ffd23e') +
      shape('M24 18H46L58 42V118Q58 128 48 128H22Q12 128 12 118V42Z', '#b5602a') +
      box(12, 56, 46, 44, 0, '#ffd23e') +
      inset(icon('ice', 32), 19, 62),
  );

/**
 * The ice comes first and the bucket over it. Cubes 40 high start at 14 or 4, so they reach 14 or
 * 4 below the rim at 40 and seem to stick out of it.
 */
export const bucket = (): Picture =>
  drawing(
    150,
    130,
    each([18, 48, 80, 104], (x, i) => inset(icon('ice', 40), x - 8, i % 2 ? 4 : 14)) +
      shape('M6 40H144L128 124Q126 130 118 130H32Q24 130 22 124Z', '#a9c4dc') +
      line('M10 56H140', '#dfeefa', 8),
  );
/**
 * The inner panel runs down to the bottom edge, 10 + 240 = 250, so the frame shows on three sides
 * only.
 */
export const toiletDoor = (): Picture =>
  drawing(
    150,
    250,
    box(0, 0, 150, 250, 8, '#ffd3ea') +
      box(10, 10, 130, 240, 6, '#ff7fb8') +
      box(24, 120, 102, 110, 5, '#ff95c6') +
      box(36, 36, 78, 60, 8, '#ffffff') +
      inset(icon('toilet', 48), 51, 42) +
      dot(124, 132, 7, '#ffd23e'),
  );

/**
 * Symmetrical about x = 130, with a cheek 34 to either side of the mouth; shift all three
 * together.
 */
export const cheekful = (): Picture =>
  layered(moved(0, 0, dot(96, 168, 17, '#ff9f8f') + dot(164, 168, 17, '#ff9f8f') + oval(130, 172, 13, 9, '#8a1f2b')));
