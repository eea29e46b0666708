/*
 * Draws the people and objects of a sick man's ward, many of them in a poor and a rich form, along
 * with Death, his piano and the lift. Most are functions that join SVG fragments into one string
 * and wrap it in a picture of fixed size. Fragments paint in the order they are joined, so later
 * ones cover earlier ones, and many shapes rely on that for rims and overlaps. Walls and floors
 * are cut out of a full room drawing at the height GROUND.
 */
import { boy, girl, grandfather, grandmother } from '../../art/cast';
import { reaper } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, rows, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { GROUND, hung, PLACE, type RoomLook, room } from '../../art/places';
import { beach } from '../../art/places/outdoors';
import { coveredTable } from '../../art/things/tables';
import { crack, stain, television } from '../../art/things/wall';
import type { Picture } from '../../engine';

const GOLD = '#ffc83d';
const MINT = '#7fc8a0';
/**
 * Shared by Death's cloak and hat, the lower band of the piano and the rim of the plates, so a
 * change here recolours them all together.
 */
const CLOAK = '#6f4fb0';
const DARK = '#2a2140';

// --- who is here --------------------------------------------------------------------------------------------------------

export const grandpa = grandfather.with({ clothes: 'patient', colour: '#8fb8e0' });
/** He has a temperature, and has not slept. */
export const ill = grandpa.with({ extras: ['wrinkles', 'darkRings', 'redNose'] });
/**
 * The red line lies exactly on the axis of the white one, which falls 1 for every 2 across: at x
 * 16 that gives 32 - 4 = 28. With widths of 13 and 6, a white rim of 3.5 remains on either side.
 */
export const thermometer = (): Picture => drawing(66, 40, line('M8 32L56 8', '#ffffff', 13) + line('M16 28L44 14', '#ee3a36', 6));
export const dancer = grandpa.with({ clothes: 'shirt', colour: '#ff8a5c', second: '#34406b', extras: ['wrinkles', 'sunglasses'] });
export const granddaughter = girl.with({ clothes: 'tShirt', colour: '#c9b28f', second: '#8f7f6b', rearHair: 'ponytail' });
/**
 * Derived from the granddaughter, so hair and colours carry over and she can be recognised in her
 * new clothes.
 */
export const medic = granddaughter.with({ clothes: 'doctor', extras: ['glasses'] });
export const death = reaper.with({ colour: CLOAK, second: GOLD, hatColour: CLOAK });
export const dancers = [
  grandmother.with({ clothes: 'tracksuit', colour: '#ff5f8a', second: '#3a3340', extras: ['wrinkles', 'sunglasses'] }),
  grandmother.with({ hair: 'bun', clothes: 'tracksuit', colour: '#3fb58a', second: '#3a3340', extras: ['wrinkles'] }),
] as const;

// --- walls and floor: the upper and the lower part of the ward -------------------------------------------------------------

const wall = (look: Omit<RoomLook, 'floor'>): Picture => drawing(PLACE.width, GROUND, inset(room({ ...look, floor: '#ffffff' }), 0, 0));
/**
 * Shifts the full room up by GROUND, so that the top edge of the picture is where the floor
 * begins. Things passed in `near` therefore still use room coordinates: a y of GROUND + 46 ends up
 * 46 below the top edge. The wall colour is filled in only because `room` takes one; that part
 * falls outside the picture.
 */
const floor = (look: Omit<RoomLook, 'wall'>): Picture =>
  drawing(PLACE.width, PLACE.height - GROUND, inset(room({ ...look, wall: '#ffffff' }), 0, -GROUND));

export const poorWall = (): Picture =>
  wall({
    wall: '#c3d6bf',
    skirting: '#9fb89f',
    at: [
      hung(stain('#a3b597', 240, 5), 120, 350),
      hung(stain('#a3b597', 200, 8), -120, 60),
      hung(crack(), 150, 330, 0.7),
      hung(stain('#a3b597', 170, 3), -330, 330),
    ],
  });
export const richWall = (): Picture => wall({ wall: '#d9f5e2', paper: 'stripes', skirting: '#ffffff' });
export const pennant = (): Picture =>
  drawing(
    96,
    140,
    line('M4 8H92', GOLD, 9) +
      shape('M10 10H86V112L48 132L10 112Z', '#d8353a') +
      line('M10 112L48 132L86 112', GOLD, 6) +
      line('M24 122v12M48 132v8M72 122v12', GOLD, 4),
  );

/**
 * One outline for both layers of the hole, so that the rim follows its jagged edge.
 */
const hole = 'M6 36L30 14L62 22L88 4L118 18L132 40L104 56L66 50L36 62Z';
export const poorFloor = (): Picture => {
  // The darker copy is shrunk to 0.86 and then moved by 9 and 6, which puts it back inside the
  // paler one. From left to right the outer shape covers 6 to 132 and the inner about 14 to 122,
  // leaving a rim of some 8 to 10.
  const broken = shape(hole, '#8fa58d') + moved(9, 6, shape(hole, '#6f8570', 'transform="scale(.86)"'));
  return floor({ floor: '#a9bda6', ground: 'tiles', near: [moved(40, GROUND + 46, broken), moved(560, GROUND + 40, broken)] });
};
/** To dance on. */
export const richFloor = (): Picture => {
  // Distances of the row borders from the top of the floor. The rows grow from 50 to 170 deep,
  // which makes the near tiles look larger. Nine borders give eight rows.
  const lines = [0, 50, 110, 184, 274, 384, 520, 690, 860];
  const colours = ['#ffb3c7', '#ffe08a', '#a9e4ff', '#c9f0a8', '#d9c2ff'];
  // The x of tile border i at a given depth. Borders are 60 apart at depth 0 and 125 apart at 380,
  // spreading from the middle. As this is linear in depth, the slanted sides of one row continue
  // straight into the next.
  const edge = (i: number, top: number) => PLACE.width / 2 + i * (60 + (130 * top) / 760);
  return floor({
    floor: '#fff3dc',
    near: lines.slice(1).map((bottom, row) => {
      // `slice(1)` has shifted the list by one, so the same index in the full list gives the upper
      // border: for row 1 the bottom is 110 and the top is 50.
      const top = lines[row] ?? 0;
      // Adding 8 keeps the colour index from going negative, since i starts at -8 and a negative
      // remainder would find no colour. Each row moves on by two colours: tile 0 has colour 3 in
      // row 0, and 10 % 5 = 0 in row 1.
      return each(rows(-8, 8, 1), (i) =>
        shape(
          `M${edge(i, top)} ${GROUND + top + 6}H${edge(i + 1, top)}L${edge(i + 1, bottom)} ${GROUND + bottom + 6}H${edge(i, bottom)}Z`,
          colours[(i + 8 + row * 2) % 5] as string,
          'stroke="#ffffff" stroke-width="5"',
        ),
      );
    }),
  });
};

// --- where he knocks ----------------------------------------------------------------------------------------------------------

export const doorway = (): Picture =>
  drawing(
    210,
    352,
    box(4, 4, 202, 352, 10, '#f4f8f2') +
      box(18, 18, 174, 340, 4, '#3a2f5c') +
      oval(105, 190, 76, 150, '#5a4690') +
      oval(105, 200, 52, 116, '#7a60b8') +
      shape('M18 330H192V352H18Z', '#2a2140'),
  );
export const scythe = (): Picture =>
  drawing(
    150,
    330,
    line('M104 40L70 322', '#8f5a34', 11) + shape('M112 40Q60 -6 4 62Q60 34 104 62Z', '#d5dce6') + line('M10 58Q60 30 104 58', '#ffffff', 4),
  );

/** What the noodles and the chicken make. */
export const piano = (): Picture =>
  drawing(
    190,
    150,
    shape('M14 20Q60 0 110 18Q150 30 178 24V84H14Z', DARK) +
      shape('M28 28Q64 14 106 28Q146 42 166 38V56H28Z', '#5a4690') +
      box(6, 80, 178, 22, 5, '#fffdf4') +
      each([24, 40, 66, 82, 98, 124, 140, 162], (x) => box(x, 80, 9, 13, 0, DARK)) +
      box(6, 100, 178, 12, 4, darker(CLOAK, 0.2)) +
      line('M28 112V142M162 112V142', DARK, 11) +
      dot(28, 144, 6, GOLD) +
      dot(162, 144, 6, GOLD),
  );
/**
 * The beam of light is painted first and stays behind the player. Both insets are centred: 30 +
 * 130 + 30 and 35 + 120 + 35 each make 190. At that width the piano is about 95 high, so its feet
 * run past the lower edge.
 */
export const concert = (): Picture =>
  drawing(
    190,
    190,
    box(0, 0, 190, 190, 0, '#3a2f5c') +
      shape('M95 0L20 190H170Z', '#fff3b0', 'opacity=".35"') +
      inset(death.bust('happy', 130), 30, 22) +
      inset(piano(), 35, 108, 120),
  );

/** It screams when it is pressed, and so keeps the tune. */
export const chicken = (): Picture =>
  drawing(
    110,
    170,
    line('M40 128L32 158M66 128L76 158', '#ff9a3c', 9) +
      line('M32 158l-12 4M32 158l8 8M76 158l-10 8M76 158l14 2', '#ff9a3c', 6) +
      shape('M36 22Q54 4 72 22Q80 50 78 70Q96 100 76 126Q54 142 32 126Q12 100 30 70Q28 50 36 22Z', '#ffd84a') +
      shape('M22 86Q4 100 14 120Q28 116 32 100ZM86 86Q104 100 94 120Q80 116 76 100Z', '#f0b52c') +
      shape('M36 22Q34 4 44 10Q50 -4 56 8Q68 -2 68 12Q76 14 70 26Z', '#e8403f') +
      dot(44, 36, 8, '#fff') +
      dot(64, 36, 8, '#fff') +
      dot(45, 37, 4, DARK) +
      dot(63, 37, 4, DARK) +
      oval(54, 58, 13, 12, '#ff8a2c') +
      oval(54, 59, 8, 8, '#7a1f2b') +
      shape('M48 70Q44 86 54 88Q64 86 60 70Z', '#e8403f'),
  );
/**
 * Puffs alternate between lilac and white by index. The last one is white and lies over the
 * middle, where it covers the joins of the others.
 */
export const smoke = (): Picture =>
  drawing(
    260,
    220,
    each(
      [
        [70, 130, 56],
        [130, 90, 70],
        [190, 130, 56],
        [100, 170, 44],
        [165, 172, 44],
        [130, 140, 60],
      ],
      ([x, y, r], i) => dot(x, y, r, i % 2 ? '#ffffff' : '#e4dcf5'),
    ),
  );

// --- the lift -----------------------------------------------------------------------------------------------------------------------

export const liftFrame = (): Picture =>
  drawing(
    244,
    352,
    `<path fill-rule="evenodd" d="M10 0H234Q244 0 244 10V352H0V10Q0 0 10 0ZM26 62V352H218V62Z" fill="#8fa39a"/>${box(52, 10, 140, 42, 8, DARK)}`,
  );
/**
 * Six wider than the 192 opening of the lift frame on either side, so no gap shows at the edges;
 * the height of 290 matches the opening.
 */
export const cabin = (): Picture =>
  drawing(204, 290, box(0, 0, 204, 290, 0, '#fff1cf') + box(0, 170, 204, 10, 0, '#d9b98a') + shape('M0 290L30 252H174L204 290Z', '#c9a27a'));
/**
 * Two leaves make 196 and cover the opening of 192. The controller closes the doors to x 150 and
 * 55, which is 95 apart, so at full size the leaves overlap by 3, just the width of the dark strip
 * on each edge.
 */
export const leaf = (): Picture =>
  drawing(
    98,
    290,
    box(0, 0, 98, 290, 0, '#b5c8be') + box(8, 12, 82, 266, 4, '#d9e4de') + box(0, 0, 3, 290, 0, '#8fa39a') + box(95, 0, 3, 290, 0, '#8fa39a'),
  );

// --- what is renewed -----------------------------------------------------------------------------------------------------------------

export const poorBed = (): Picture =>
  drawing(
    300,
    270,
    line('M30 262V40Q30 14 56 14H244Q270 14 270 40V262', '#8f9f96', 13) +
      line('M84 16V160M132 16V160M180 16V160M222 16V160', '#8f9f96', 8) +
      shape('M84 70Q150 48 216 70Q226 104 214 124Q150 136 86 124Q74 104 84 70Z', '#e4e0d0') +
      box(18, 160, 264, 54, 12, '#d5cdb5') +
      box(18, 206, 264, 14, 4, '#8f9f96') +
      box(20, 240, 44, 24, 3, '#b5664a') +
      line('M60 214q8 10 0 18M240 214q-8 12 2 22', '#6f7f76', 5),
  );
/**
 * The pink headboard is drawn 14 inside the gold one, and what is left over forms the golden rim.
 * The feet begin at 270, four above the lower edge of the blanket, so they join it without a gap.
 */
export const richBed = (): Picture =>
  drawing(
    340,
    300,
    shape('M20 290V70Q24 20 90 34Q120 0 170 0Q220 0 250 34Q316 20 320 70V290Z', GOLD) +
      shape('M34 280V76Q40 38 96 48Q124 16 170 16Q216 16 244 48Q300 38 306 76V280Z', '#e8607f') +
      each(
        [
          [90, 90],
          [170, 60],
          [250, 90],
          [60, 140],
          [280, 140],
        ],
        ([x, y]) => dot(x, y, 7, GOLD),
      ) +
      shape('M96 100Q170 70 244 100Q258 138 242 162Q170 176 98 162Q82 138 96 100Z', '#ffffff') +
      box(16, 190, 308, 84, 24, '#fff6e6') +
      box(16, 230, 308, 44, 18, '#ffd9e0') +
      box(28, 270, 34, 26, 6, GOLD) +
      box(278, 270, 34, 26, 6, GOLD),
  );
const patches = ['#9fd0b0', '#e8dcae', '#a9c9e0', '#e0b5a8'];
/**
 * Ten patches in five columns and two rows. The lower row is two colours further on, so a patch
 * differs from the one above it: column 0 has colour 0 above and 2 below. The white hem comes last
 * and covers the upper edge of the cloth.
 */
export const quilt = (): Picture =>
  drawing(
    270,
    140,
    shape('M24 18Q135 -6 246 18L264 124Q135 144 6 124Z', MINT) +
      each(5, (i) => each(2, (k) => box(30 + i * 43, 26 + k * 46, 38, 40, 5, patches[(i + k * 2) % 4] as string, 'opacity=".9"'))) +
      shape('M24 18Q135 -6 246 18L248 30Q135 8 22 30Z', '#ffffff'),
  );

const legs = line('M24 44V116M146 44V116', '#8f6a48', 11);
/**
 * Moving the table down by 34 brings the legs to 150, the lower edge of the picture, and makes
 * room above for the pill and the cup. These end at 72 and 78, a little below the top of the board
 * at 68, so they seem to stand on it.
 */
export const poorTable = (): Picture =>
  drawing(
    170,
    150,
    moved(0, 34, legs + box(2, 34, 166, 16, 5, '#b58a5f')) + inset(icon('pill', 46), 96, 26) + inset(icon('teacup-without-handle', 66), 26, 12),
  );
/**
 * The table is painted after the dishes and starts at 74, so it hides the bottoms of the dishes,
 * which reach down to between 94 and 100.
 */
export const richTable = (): Picture =>
  drawing(
    230,
    210,
    inset(icon('pot-of-food', 100), 64, 0) +
      inset(icon('poultry-leg', 66), 4, 32) +
      inset(icon('oden', 64), 160, 30) +
      inset(coveredTable('#ff8f6b', 230), 0, 74, 230),
  );

/**
 * The pink box replaces the picture on the screen. The two busts overlap between 134 and 140, and
 * the heart, painted last, covers part of that seam.
 */
export const richTelevision = (): Picture =>
  drawing(
    280,
    168,
    inset(television(), 0, 0) +
      box(16, 16, 248, 134, 6, '#ffc4d4') +
      inset(boy.with({ age: 'adult', clothes: 'suit', colour: '#34406b' }).bust('kissing', 120), 20, 32) +
      inset(girl.with({ age: 'adult', clothes: 'gown', colour: '#e8405f' }).bust('shy', 120), 134, 32) +
      inset(icon('red-heart', 40), 118, 22),
  );

/**
 * The stroke is centred on its outline, so a frame of 16 reaches from 2 to 18. Panes that start at
 * 14 are therefore tucked 4 under it. There is no fill, which keeps the view behind visible.
 */
const sash = (colour: string) => box(10, 10, 180, 180, 8, 'none', `stroke="${colour}" stroke-width="16"`) + box(0, 190, 200, 16, 5, colour);
/**
 * The board is painted after the sash so that it crosses the frame, and it turns about its own
 * centre, 100 by 131.
 */
export const poorWindow = (): Picture =>
  drawing(
    200,
    210,
    box(14, 14, 172, 172, 0, '#8fa3b0') +
      line('M40 30L32 60M84 24L76 54M130 34L122 64M168 26L160 56M52 100L44 130M104 92L96 122M150 104L142 134', '#d5e3ec', 5) +
      line('M100 14V186M14 100H186', '#8f9f8f', 9) +
      line('M120 30L146 62L132 78L164 92', '#eef6fb', 4) +
      sash('#8f9f8f') +
      box(4, 120, 192, 22, 4, '#b58a5f', 'transform="rotate(-7 100 131)"'),
  );
/**
 * The window is 200 wide and moved by 25 to sit in the middle of 250, with the curtains
 * overlapping its sides. It uses `drawingPart`, a constant defined further down, so it may be
 * called only once the whole module has loaded.
 */
export const richWindow = (): Picture =>
  drawing(
    250,
    220,
    moved(25, 4, drawingPart(inset(beach(), -190, -700) + inset(icon('palm-tree', 120), 70, 60), 14, 14, 172, 172) + sash('#ffffff')) +
      shape('M8 8H62Q58 110 26 196H8ZM242 8H188Q192 110 224 196H242Z', '#ffd36e') +
      box(0, 0, 250, 14, 7, GOLD),
  );
/**
 * A nested svg clips what goes beyond its own box, which is how a small piece is cut from the
 * large beach. The viewBox has the same size as the box, so nothing is scaled, and the shapes
 * count from its upper left corner.
 */
const drawingPart = (shapes: string, x: number, y: number, width: number, height: number) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`;

export const bulb = (): Picture =>
  drawing(
    80,
    520,
    line('M40 0V420', '#6f7f76', 5) +
      box(28, 416, 24, 24, 4, '#5a6a62') +
      dot(40, 462, 27, '#e9dca0') +
      line('M30 464l7 -13l7 13l7 -13', '#a8742c', 4),
  );
/**
 * The same height of 520 as the bulb, so both hang from the top edge. The cord ends at 400, inside
 * the ball that begins at 372.
 */
export const mirrorBall = (): Picture => drawing(150, 520, line('M75 0V400', '#c9a04a', 6) + inset(icon('mirror-ball', 140), 5, 372));
/**
 * All four beams start at the one point 350, 0 and are 110 wide at the bottom, with gaps of 70
 * between them. The low opacity lets the room show through.
 */
export const beams = (): Picture =>
  drawing(
    700,
    560,
    each(['#ff8fb0', '#ffe27a', '#8fe0ff', '#b8f08a'], (colour, i) => shape(`M350 0L${20 + i * 180} 560H${130 + i * 180}Z`, colour, 'opacity=".22"')),
  );
export const monitor = (): Picture =>
  drawing(150, 130, box(66, 104, 18, 20, 3, '#8b99ad') + box(0, 0, 150, 108, 14, '#eef4f0') + box(10, 10, 130, 88, 8, '#23403a'));
/**
 * The rim is always 5 wide, so width and height must both be more than 10, or the inner box would
 * have no size left.
 */
export const plate = (width: number, height: number): Picture =>
  drawing(width, height, box(0, 0, width, height, 8, lighter(CLOAK, 0.2)) + box(5, 5, width - 10, height - 10, 5, '#ffffff'));
