/*
 * Draws the people, the room and the hiding places for sheets of homework, as SVG strings joined
 * into pictures. Within a drawing y grows downwards, and what is added later covers what came
 * before, so the order of the terms decides whether a sheet lies behind a thing or on it. Hiding
 * places come as pairs, before and after they take a sheet, and the sheets in them are one shared
 * drawing placed by paper. Most pictures are functions and drawn on demand, but a few shared
 * pieces are made while the module loads and need their helpers defined above them.
 */
import { grandfather as oldMan, boy as schoolboy, teacher, uncle, worker } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { bin } from '../../art/things/city';
import { schoolbag } from '../../art/things/school';
import { armchair } from '../../art/things/seats';
import type { Picture } from '../../engine';

// --- who is at home on a Sunday ---------------------------------------------------------------------------------------

export const boy = schoolboy.with({ clothes: 'tShirt', colour: '#ff8a2c', second: '#3f7fd0' });
/**
 * Put together from scratch, while the others at home are members of the cast, changed or as they
 * are.
 */
export const mother = person({
  woman: true,
  hair: 'parted',
  rearHair: 'shoulderHigh',
  hairColour: '#5c3526',
  clothes: 'apron',
  colour: '#ff8a2c',
  second: '#ffffff',
});
/**
 * The null takes away the beard that uncle would otherwise bring along.
 */
export const father = uncle.with({ beard: null, clothes: 'patient', colour: '#5fa8e0', extras: ['glasses'] });
export const grandfather = oldMan.with({ clothes: 'jumper', colour: '#3f8a78', second: '#5a6072' });
export const repairman = worker;
export { teacher };

/** Questions, and not one answer. */
export const homework = (size: number): Picture =>
  drawing(
    100,
    120,
    box(8, 6, 86, 110, 8, '#d8cbb6') +
      box(4, 4, 86, 108, 8, '#ffffff') +
      box(16, 14, 62, 13, 5, '#4f9dde') +
      each([44, 64, 84, 102], (y) => dot(19, y - 4, 5, '#ff8a3c') + line(`M32 ${y}H78`, '#a9bccc', 4)),
  ).sized(size);

/**
 * Made once at load, so homework must stay above it. Its width of 100 is no limit, as paper scales
 * it anew each time.
 */
const sheet = homework(100);
/**
 * Here x and y are the middle of the sheet, not its corner. A sheet is 100 by 120, so half its
 * height is 0.6 of its width: size 80 starts at -40, -48. Being centred on the origin first, it
 * turns about its own middle.
 */
const paper = (x: number, y: number, size: number, angle = 0): string => moved(x, y, inset(sheet, -size / 2, -size * 0.6, size), `rotate(${angle})`);

// --- the room ---------------------------------------------------------------------------------------------------------

/** Where the wall ends: much floor for much family. */
const FLOOR = 128;
const { width, height } = PLACE;
/**
 * FLOOR counts upwards from the middle of the place, a picture counts downwards from its top,
 * hence the subtraction.
 */
const ground = height / 2 - FLOOR;

const cloud = (x: number, y: number): string => oval(x, y, 34, 12, '#c5eafb') + oval(x + 6, y - 9, 18, 12, '#c5eafb');
/**
 * The clouds stand four to a row, with odd rows shifted by 90: number 5 is in row 1 at x 310, y
 * 144. Those that fall below the ground line are painted over by the floor, which therefore has to
 * come after them. The floorboards spread from x 360: the board at 360 runs straight down, while
 * the one at 0 ends at -504.
 */
export const crowdedRoom = (): Picture =>
  scenery(
    box(0, 0, width, ground, 0, '#a5dcf6') +
      each(40, (i) => cloud(((i * 180) % 720) + (Math.floor(i / 4) % 2 ? 130 : 40), 60 + Math.floor(i / 4) * 84)) +
      box(0, ground, width, height, 0, '#ffc48a') +
      line(
        each([60, 150, 260, 390, 550, 740], (y) => `M0 ${ground + y}H${width}`) +
          each([-2, -1, 0, 1, 2, 3, 4, 5, 6], (i) => `M${i * 120} ${ground}L${360 + (i * 120 - 360) * 2.4} ${height}`),
        '#f5ad6a',
        5,
      ) +
      box(0, ground - 18, width, 22, 0, '#ffffff') +
      box(0, ground + 4, width, 8, 0, '#e89a55') +
      oval(350, 1220, 300, 96, '#fff0d8') +
      oval(350, 1220, 268, 82, '#8f7fd8') +
      oval(350, 1220, 236, 68, '#b3a5ec'),
  );

/** It drips, which is why he has come. */
export const pipe = (): Picture =>
  drawing(
    70,
    420,
    line('M28 0V190Q28 220 28 250V420', '#9fb2c4', 22) +
      line('M22 0V420', '#c9d8e4', 5) +
      box(10, 96, 36, 20, 6, '#7a8fa5') +
      box(10, 236, 36, 28, 6, '#7a8fa5') +
      line('M40 250H60', '#e8503f', 9) +
      dot(60, 250, 9, '#e8503f'),
  );
export const perch = (): Picture =>
  drawing(110, 640, line('M55 0V540M55 540L12 626M55 540L98 626', '#a0602f', 5) + box(0, 622, 110, 12, 6, '#c98a4f'));
export const drop = (): Picture => drawing(20, 28, shape('M10 0Q22 16 17 23Q10 31 3 23Q-2 16 10 0Z', '#3f9ae8'));

// --- places for homework ----------------------------------------------------------------------------------------------

export const bed = (): Picture =>
  drawing(
    310,
    210,
    box(0, 6, 26, 200, 10, '#b9743f') +
      box(284, 50, 26, 156, 10, '#b9743f') +
      box(16, 126, 278, 22, 4, '#a0602f') +
      box(18, 78, 274, 56, 18, '#ffffff') +
      box(28, 54, 92, 40, 18, '#fff3d8') +
      shape('M112 84Q150 58 200 68T290 78V132H112Z', '#4fa8e0') +
      shape('M112 84Q130 74 150 72V132H112Z', '#bfe4fa'),
  );
/**
 * Gives both states under the bed the same size and backdrop, so one can replace the other without
 * a shift.
 */
const gap = (things: string): Picture => drawing(250, 62, box(0, 0, 250, 62, 6, '#5a3a34') + things);
export const underBed = (): Picture => gap(oval(190, 50, 22, 9, '#8a6a60') + oval(60, 52, 16, 7, '#8a6a60') + inset(icon('socks', 40), 98, 20));
/**
 * The sheets are turned almost onto their sides, and the socks move left to make room for them.
 */
export const underBedFull = (): Picture => gap(inset(icon('socks', 34), 12, 24) + paper(130, 40, 56, -80) + paper(190, 46, 46, 74));
/**
 * At 274 wide it overlaps the 250 of the gap by 12 on either side when centred over it. The spots
 * alternate between y 54 and 30.
 */
export const bedSheet = (): Picture =>
  drawing(
    274,
    96,
    shape(
      'M4 0H270V82Q253 100 236 84Q219 100 202 84Q185 100 168 84Q151 100 134 84Q117 100 100 84Q83 100 66 84Q49 100 32 84Q15 100 4 82Z',
      '#ffd95a',
    ) +
      line('M44 6V80M90 6V82M136 6V82M182 6V82M228 6V80', '#f2bd35', 5) +
      each([24, 67, 112, 158, 205, 250], (x, i) => dot(x, i % 2 ? 30 : 54, 8, '#ffffff')),
  );

/**
 * The chair goes first, the sitter over it, and more over both. The fixed 230 by 350 lets two
 * states of one person trade places without a jump.
 */
const seated = (who: Picture, seat: string, more = ''): Picture => drawing(230, 350, inset(armchair(seat), 0, 118) + inset(who, 0, 0, 230) + more);
export const fatherSeated = (): Picture => seated(father.whole('shy', 'sitting', icon('video-game', 84)), '#4f8fd0');
/**
 * Shifts only in x; the height of 92 is fixed to suit the newspaper.
 */
const hand = (x: number): string => dot(x, 92, 13, '#f8cfac') + line(`M${x - 7} 86h12M${x - 7} 93h12`, '#e0a884', 3);
/**
 * The hands are part of the paper and painted last, so they grip its edges and leave with it when
 * it is pulled away.
 */
export const newspaper = (): Picture =>
  drawing(
    210,
    204,
    shape('M6 10L105 2L204 10V198L105 190L6 198Z', '#f4efe0') +
      shape('M105 2L204 10V198L105 190Z', '#e4dcc8') +
      line('M22 30L92 25M118 25L188 30', '#4a4550', 11) +
      box(24, 48, 64, 50, 3, '#a9b8c4') +
      shape('M28 94L48 66L62 82L72 72L84 94Z', '#7a8fa0') +
      line(
        'M24 112L90 109M24 126L90 123M24 140L90 137M24 154L90 151M24 168L90 165M120 48L186 52M120 62L186 66M120 76L186 80M120 90L170 93M120 108L186 112M120 122L186 126M120 136L186 140M120 150L186 154M120 164L170 167',
        '#aaa294',
        4,
      ) +
      hand(10) +
      hand(200),
  );

/**
 * A string rather than a picture, so that both of grandfather's states can hand it to seated as
 * more.
 */
const rockers = line('M10 330Q115 368 220 330', '#a0602f', 12);
export const grandfatherDozing = (): Picture => seated(grandfather.whole('sleeping', 'sitting'), '#e8804a', rockers);
/**
 * The seat and rockers are those of the dozing picture; only the man's face and the hat differ.
 * The hat comes after the man to sit on his head, and its lines repeat the blue and grey of the
 * homework it was folded from.
 */
export const grandfatherHatted = (): Picture =>
  seated(
    grandfather.whole('delighted', 'sitting'),
    '#e8804a',
    `${rockers}${shape('M50 66L115 -2L180 66Q115 84 50 66Z', '#ffffff')}${shape('M42 62Q115 84 188 62L182 82Q115 102 48 82Z', '#e9f1fa')}${line('M92 36H138', '#4f9dde', 9)}${line('M82 50H148M72 62H158', '#a9bccc', 4)}`,
  );

export const bagEmpty = (): Picture => schoolbag('#3f8fe0');
/**
 * The sheets come before the bag and are covered by it from about y 40 down, so only their upper
 * parts stick out.
 */
export const bagFull = (): Picture => drawing(150, 200, paper(48, 46, 62, -16) + paper(98, 44, 62, 14) + inset(schoolbag('#3f8fe0'), 5, 40));

export const binEmpty = (): Picture => bin(false, '#5fb88a');
/**
 * The sheet lies behind the bin. The badge's lower stroke is only 0.1 long, so that little but its
 * thick end shows, as the point of an exclamation mark.
 */
export const binFull = (): Picture =>
  drawing(
    150,
    230,
    paper(66, 78, 70, -12) + inset(bin(true, '#5fb88a'), 0, 0) + dot(66, 150, 25, '#ffe14a') + line('M66 137V152M66 162V162.1', '#3a3340', 7),
  );

/**
 * Has no fish in it: the controller scales the fish as a node of its own, which a fish drawn here
 * could not follow.
 */
export const bowl = (): Picture =>
  drawing(
    150,
    190,
    line('M36 126L24 186M114 126L126 186', '#a0602f', 12) +
      box(10, 120, 130, 16, 7, '#c98a4f') +
      shape('M44 14Q4 34 10 80Q16 118 48 120H102Q134 118 140 80Q146 34 106 14Z', '#dff4ff') +
      shape('M12 50Q42 58 75 50T138 50Q146 112 102 117H48Q4 112 12 50Z', '#7cc8f2') +
      line('M46 14H104', '#ffffff', 9) +
      oval(75, 112, 42, 7, '#f2d08a') +
      line('M112 110Q102 92 112 76T110 58', '#4fae5a', 6) +
      line('M26 66Q22 84 32 98', '#ffffff', 6),
  );

/**
 * Each row is x, y and turn in degrees.
 */
const scraps = [
  [10, 60, 20],
  [46, 14, -30],
  [26, 116, 50],
  [96, 38, 12],
  [78, 92, -16],
  [120, 100, 40],
] as const;
/**
 * Every scrap is drawn around the origin, turned there and only then moved, so its angle does not
 * affect where it lands.
 */
export const snow = (): Picture =>
  drawing(
    140,
    140,
    each(scraps, ([x, y, turn]) =>
      moved(x, y, `<g transform="rotate(${turn})">${box(-12, -11, 26, 23, 2, '#ffffff')}${line('M-7 -4H9M-7 4H5', '#7fa8d8', 4)}</g>`),
    ),
  );

export const dogWaiting = (): Picture => drawing(150, 150, inset(icon('dog', 146), 2, 2));
/**
 * The drawing is 80 wider to hold the sheet, and the dog moves 40 to the right with it. He is thus
 * in the middle in both pictures, at 75 of 150 and at 115 of 230, and does not jump when they are
 * swapped about their centres.
 */
export const dogChewing = (): Picture => drawing(230, 150, inset(icon('dog', 146), 42, 2) + paper(38, 78, 58, -18));

// --- what comes of it -------------------------------------------------------------------------------------------------

const button = (x: number, colour: string, turn: number): string =>
  dot(x, 690, 48, colour) + moved(x, 690, line('M-20 8Q0 -14 20 8', '#ffffff', 11) + line('M-21 9V11M21 9V11', '#ffffff', 17), `rotate(${turn})`);
/**
 * The bust is 204 wide from x 118, exactly the span of the clipping circle, 220 plus and minus
 * 102. The disc behind has radius 106 and leaves a rim of 4. The clip is found by its id, so no
 * other drawing in the same SVG document may use that id.
 */
export const phone = (): Picture =>
  drawing(
    440,
    800,
    box(0, 0, 440, 800, 54, '#2b2633') +
      box(18, 22, 404, 756, 38, '#3f6f9a') +
      dot(220, 228, 106, '#cfe8f5') +
      `<defs><clipPath id="caller"><circle cx="220" cy="228" r="102"/></clipPath></defs><g clip-path="url(#caller)">${inset(teacher.bust('furious'), 118, 132, 204)}</g>` +
      each([170, 220, 270], (x) => dot(x, 374, 13, '#8fb8d8')) +
      button(120, '#e8403f', 0) +
      button(320, '#4fbf5a', -125),
  );

/**
 * The moon is a yellow disc partly covered by one in the colour of the pane, which leaves a
 * crescent. A book that starts 9 or 18 lower is shorter by as much, so all of them end at y 560,
 * on the shelf.
 */
export const night = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#2f3f6e') +
      box(0, 1010, width, height, 0, '#6a4a5a') +
      box(70, 490, 190, 220, 10, '#e8e0d0') +
      box(84, 504, 162, 192, 4, '#18224a') +
      dot(190, 560, 30, '#ffe9a0') +
      dot(178, 552, 26, '#18224a') +
      box(420, 560, 230, 16, 6, '#b9743f') +
      each([430, 456, 484, 540, 566, 600], (x, i) =>
        box(x, 490 + (i % 3) * 9, 22, 70 - (i % 3) * 9, 3, ['#e8803f', '#5fa8e0', '#ffd95a'][i % 3] as string),
      ),
  );
/**
 * Ten sheets, as many as the level has. Each lies 8 above the last, and the remainder by 9 shifts
 * them sideways by 0, 5, 1, 6 and so on, so that the stack looks untidy but is the same each time.
 */
export const deskTop = (): Picture =>
  drawing(
    620,
    240,
    box(0, 70, 620, 34, 12, '#d99a5f') +
      box(24, 100, 572, 140, 8, '#b9743f') +
      paper(176, 66, 80, 82) +
      each(10, (i) => box(262 + ((i * 5) % 9), 60 - i * 8, 110, 9, 2, i % 2 ? '#ffffff' : '#d5e2ee')),
  );
