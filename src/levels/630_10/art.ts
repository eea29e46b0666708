/*
 * Draws the station, the guard and the news as strings of SVG shapes, which drawing or scenery
 * turns into pictures. Within a string, what comes later covers what comes earlier, so the order
 * of the parts is the depth of the scene. Scene heights such as WALL and CONSOLE count upwards
 * from the middle, while the strings count downwards from the top; adding or subtracting half the
 * page's height leads from one to the other.
 */
import { secretary } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Pose, person } from '../../art/people';
import { PLACE, scenery, stood } from '../../art/places';
import { suitcase } from '../../art/things/boxes';
import { train } from '../../art/things/city';
import { airTank } from '../../art/things/sundries';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
const YELLOW = '#ffcf2e';
const STEEL = '#b9c4d0';
const DARK = '#3a4454';

/** Heights: the floor's far edge, and where everybody stands. */
const WALL = -150;
/**
 * In scene heights, so below the middle is negative; it lies 168 under the wall's foot at -150.
 */
export const FLOOR = -318;
const wall = height / 2 - WALL;

/** Slanting stripes: mind your head. */
const hazard = (x: number, y: number, w: number, h: number): string => {
  // Stripes are 16 wide and 32 apart, which leaves yellow gaps of 16. A strip of 320 by 18 gets
  // floor(302 / 32) + 1 = 10 of them. With w smaller than h the count falls to zero or less, so
  // keep strips at least as long as they are high.
  const stripes = each(Math.floor((w - h) / 32) + 1, (i) => `M${x + i * 32} ${y + h}l${h} ${-h}h16l${-h} ${h}Z`);
  return box(x, y, w, h, 0, YELLOW) + shape(stripes, DARK);
};

/** For luggage, which is more honest than its owners. */
const scanner =
  box(-20, wall - 40, 340, 26, 8, DARK) +
  box(-20, wall - 14, 340, 70, 0, shaded(STEEL, 0.15)) +
  box(0, wall - 196, 204, 160, 16, STEEL) +
  box(0, wall - 196, 204, 34, 14, lighter(STEEL, 0.4)) +
  box(22, wall - 142, 160, 106, 6, '#2b3340') +
  line(
    each([42, 66, 90, 114, 138, 162], (x) => `M${x} ${wall - 140}V${wall - 42}`),
    '#4a5568',
    16,
  ) +
  hazard(0, wall + 40, 320, 18) +
  inset(suitcase(false, '#4fb0a0'), 222, wall - 134, 64);

/**
 * Painted from the back: sky, train, pillars, wall, floor, scanner. The train's height starts from
 * WALL because stood is given a scene height, unlike the boxes, which start from wall. The floor
 * seems to recede because the gaps between its cross lines grow from 60 to 180, and the long lines
 * spread from 56 apart at the wall to 170 at the bottom edge.
 */
export const hall = (): Picture =>
  scenery(
    box(0, 0, width, wall, 0, '#e9eef4') +
      line(
        each(10, (i) => `M${i * 80 - 20} 330l40 -60l40 60`),
        STEEL,
        7,
      ) +
      line(`M0 270H${width}M0 330H${width}`, STEEL, 12) +
      box(0, wall - 420, width, 300, 0, '#a9d8f5') +
      stood(train(YELLOW, 4), 30, 1.05, WALL + 128) +
      box(0, wall - 134, width, 14, 0, STEEL) +
      each([0, 176, 352, 528, 704], (x) => box(x, wall - 430, 16, 316, 0, '#ffffff') + box(x + 11, wall - 430, 5, 316, 0, STEEL)) +
      box(0, wall - 436, width, 18, 0, '#ffffff') +
      box(0, wall - 120, width, 120, 0, '#d5dde6') +
      line(
        each([90, 230, 370, 510, 650], (x) => `M${x} ${wall - 116}V${wall}`),
        '#bfc9d4',
        4,
      ) +
      box(0, wall - 12, width, 12, 0, STEEL) +
      box(0, wall, width, height - wall, 0, '#c6cfd9') +
      line(
        each([40, 100, 190, 310, 460, 640], (down) => `M0 ${wall + down}H${width}`) +
          each([-7, -5, -3, -1, 1, 3, 5, 7], (i) => `M${360 + i * 56} ${wall}L${360 + i * 170} ${height}`),
        '#b3bdc9',
        4,
      ) +
      scanner,
  );

/** Where the player decides. */
export const CONSOLE = -352;
export const panel = (): Picture => {
  // CONSOLE is negative, so this is what remains between it and the bottom edge: a page 1600 high
  // would leave 800 - 352 = 448. The panel fills that space when its top is placed at CONSOLE.
  const down = height / 2 + CONSOLE;
  // The three wells begin at 8, 244 and 480, one for each of the controller's buttons. Buttons
  // have to keep this step of 236 to sit in them.
  return drawing(
    width,
    down,
    box(0, 0, width, down, 0, shaded(STEEL, 0.12)) +
      hazard(0, 0, width, 18) +
      box(0, 18, width, 6, 0, DARK) +
      each(3, (i) => box(8 + i * 236, 34, 232, 118, 56, DARK) + box(12 + i * 236, 40, 224, 108, 52, '#2b3340')) +
      line(
        each(2, (i) => `M250 ${186 + i * 20}H470`),
        shaded(STEEL, 0.35),
        8,
      ) +
      each([30, 690], (x) => dot(x, 190, 9, DARK) + dot(x, 420, 9, DARK)),
  );
};

/** Beeps at everybody's keys. */
export const arch = (): Picture =>
  drawing(
    270,
    590,
    shape('M0 40Q0 0 40 0H230Q270 0 270 40V590H228V70H42V590H0Z', STEEL) +
      box(8, 40, 12, 540, 6, lighter(STEEL, 0.5)) +
      box(236, 40, 12, 540, 6, lighter(STEEL, 0.5)) +
      box(84, 14, 102, 40, 8, '#2b3340') +
      dot(112, 34, 10, '#5fe08a') +
      dot(158, 34, 10, '#5a3040') +
      hazard(0, 556, 42, 34) +
      hazard(228, 556, 42, 34),
  );

/** Its lamps when it has found more than keys. */
export const alarm = (): Picture =>
  drawing(102, 40, box(0, 0, 102, 40, 8, '#4a1420') + each([28, 74], (x) => dot(x, 20, 17, '#ff4a3c', 'opacity=".4"') + dot(x, 20, 11, '#ff7a6a')));

/**
 * The bar at 70 halves the screen, which runs from 30 to 110; the controller's note belongs in the
 * lower half.
 */
export const board = (): Picture =>
  drawing(
    430,
    120,
    line('M70 0V24M360 0V24', DARK, 8) + box(0, 20, 430, 100, 12, DARK) + box(10, 30, 410, 80, 6, '#1d2430') + line('M10 70H420', DARK, 3),
  );

// --- the guard ----------------------------------------------------------------------------------------------------------

const guard = person({
  hair: 'crop',
  clothes: 'tracksuit',
  colour: YELLOW,
  second: DARK,
  hat: 'hood',
  hatColour: YELLOW,
  gloves: ['rubber', DARK],
  shoes: ['wellies', DARK],
});
/**
 * Kept apart from the guard so that it can be laid over his glove, and left out when he is
 * unarmed.
 */
const nozzle = drawing(
  96,
  64,
  shape('M16 34H36L30 64H12Z', '#e8503f') +
    box(2, 18, 62, 22, 8, '#ffffff') +
    box(2, 32, 62, 8, 4, STEEL) +
    shape('M58 14L94 2V56L58 44Z', '#e8503f') +
    shape('M84 5L94 2V56L84 53Z', '#b83a30'),
);

/**
 * Compared by identity below, so an equal pose written out elsewhere would not bring the sprayer.
 * Since it is not exported, other files get an armed guard by leaving the pose out.
 */
const ready: Pose = { left: 'hip', right: 'out' };
/** With the sprayer at the ready, or without. */
export const guardIn = (mood: Mood, pose: Pose = ready): Picture => {
  const armed = pose === ready;
  const tank = inset(airTank(130), 26, 200);
  // Starts at 232, 250, which is inside the nozzle's handle once that is inset at 206, 194; move
  // one and the other must follow.
  const hose = line('M232 250Q226 316 150 290', DARK, 8);
  // Tank and hose go behind him and the nozzle in front. The tank stays on his back in either
  // case.
  return drawing(330, 380, tank + (armed ? hose : '') + inset(guard.whole(mood, pose), 0, 0) + (armed ? inset(nozzle, 206, 194) : ''));
};

export const mist = (): Picture => {
  const chances = scattered(64, 17);
  // The first 32 chances set how far each puff has flown, the other 32 how high it is.
  return drawing(
    250,
    240,
    each(32, (i) => {
      const far = chances[i] as number;
      // Distance widens the cone and swells the puffs. At far 0.5 a puff sits at x 114, strays at
      // most 52.5 from the middle line and has radius 15.5; at far 0 it is at the mouth, x 8, with
      // radius 7. The remainder by 3 makes every third puff white, starting with the first.
      return dot(8 + far * 212, 120 + ((chances[i + 32] as number) - 0.5) * 210 * far, 7 + far * 17, i % 3 ? '#c8f5a0' : '#ffffff', 'opacity=".75"');
    }),
  );
};

/** What is left of a queue. */
export const heap = (): Picture => {
  // Picture, x, y and turn in degrees. The lower row comes first, so that the upper ones lie on
  // top of it; turns near 180 put them on their backs.
  const insects = [
    [icon('mosquito'), 20, 70, 170],
    [icon('fly'), 90, 84, 200],
    [icon('cockroach'), 160, 80, 160],
    [icon('spider'), 230, 82, 190],
    [icon('cricket'), 292, 74, 170],
    [icon('bug'), 56, 30, 150],
    [icon('ant'), 128, 34, 200],
    [icon('snail'), 198, 30, 180],
    [icon('beetle'), 258, 34, 165],
    [icon('lady-beetle'), 160, -6, 185],
  ] as const;
  // Each insect turns about a point close to its own middle, so it tips over on the spot: the
  // first is inset at 20, 76 with size 76 and turns about 56, 112. Turning about the drawing's
  // corner would throw it out of the heap.
  return drawing(
    380,
    170,
    oval(190, 154, 184, 14, '#8f9aa8', 'opacity=".5"') +
      each(insects, ([insect, x, y, turn]) => `<g transform="rotate(${turn} ${x + 36} ${y + 42})">${inset(insect, x, y + 6, 76)}</g>`),
  );
};

// --- the news -----------------------------------------------------------------------------------------------------------

/** Nothing but bones and wheels. */
const eatenTrain =
  line('M60 262H560', DARK, 16) +
  each(8, (i) => dot(90 + i * 62, 286, 22, DARK) + dot(90 + i * 62, 286, 9, STEEL)) +
  line(`${each([90, 150, 210, 270, 330, 390, 450], (x) => `M${x} 258Q${x - 26} 180 ${x + 6} 128`)}M92 128Q300 108 470 132`, '#f4f8fc', 13) +
  shape('M470 120Q560 130 592 232Q592 262 566 266H478Q494 244 478 226Q500 206 480 186Q498 160 470 120Z', '#f7fafd') +
  shape('M490 222Q480 240 486 266H566Q592 262 592 232L590 222Z', YELLOW) +
  shape('M506 146Q548 158 564 206H506Z', DARK);
/**
 * Has its own coordinates, 640 by 380, from its top left corner. The insects come after the train
 * so that they sit on its bones.
 */
const screen =
  box(0, 0, 640, 380, 18, '#7fb0d8') +
  shape('M0 290Q160 250 330 286T640 280V362Q640 380 622 380H18Q0 380 0 362Z', '#8fb86a') +
  eatenTrain +
  inset(icon('cockroach', 100), 70, 150) +
  inset(icon('mosquito', 96), 210, 26) +
  inset(icon('spider', 92), 330, 150) +
  inset(icon('fly', 84), 530, 50) +
  inset(icon('ant', 84), 210, 196) +
  inset(icon('beetle', 76), 428, 60);

/**
 * The nested svg shifts the screen to 40, 430 and cuts off what would stick out, leaving 10 of
 * yellow frame on each side. The newsreader is painted before the desk, which hides her from 1240
 * down.
 */
export const news = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#26324a') +
      line(
        each(6, (i) => `M${i * 160 - 100} 0L${i * 160 + 200} ${height}`),
        '#31405e',
        46,
      ) +
      box(30, 420, 660, 400, 26, YELLOW) +
      `<svg x="40" y="430" width="640" height="380">${screen}</svg>` +
      inset(secretary.whole('scared', 'holding', icon('memo', 70)), 210, 960, 300) +
      shape(`M60 1270H660L700 ${height}H20Z`, STEEL) +
      box(40, 1240, 640, 30, 10, '#ffffff') +
      box(40, 1270, 640, 74, 0, '#e8403c') +
      hazard(40, 1344, 640, 20),
  );
