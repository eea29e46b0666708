/*
 * Draws what is special to this level: the family in its own clothes, the courtyard behind them,
 * the hiding places and the loose props. People are variants of the common cast, made by
 * overriding a few traits, and are posed later by whoever uses them. The rest are functions that
 * return a fresh picture, composed of strings of shapes in which later pieces cover earlier ones.
 * The courtyard is measured from the middle of the stage with y upwards, and small helpers turn
 * that into drawing coordinates, while the props use their own canvas from the top left corner.
 */
import { aunt, baby, boy, clerk, grandfather, grandmother, man, uncle as someUncle, woman, youngWoman } from '../../art/cast';
import { robot as anyRobot } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, scattered, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { darker, lighter, palette } from '../../art/palette';
import { down, PLACE, scenery } from '../../art/places';
import { wardrobe } from '../../art/things/cupboards';
import { lantern } from '../../art/things/party';
import { television } from '../../art/things/wall';
import type { Picture } from '../../engine';

const CLAY = '#c8714f';
const LEAF = '#6fae4f';
const WOOD = '#8a5230';
const DARK = '#3a2430';

// --- the family -------------------------------------------------------------------------------------------------------------

export const mother = woman.with({
  hair: 'shock',
  rearHair: null,
  clothes: 'apron',
  colour: '#5fb07a',
  second: '#ffe9c9',
  extras: ['darkRings'],
});
/**
 * Wears the same green as the mother above, so that she is still recognised when one figure
 * replaces the other.
 */
export const freeMother = woman.with({ colour: '#5fb07a', second: '#ffe27a' });
export const father = man.with({ clothes: 'tShirt', colour: '#3f8fd0', second: '#4a4f66' });
export const grandpa = grandfather.with({ colour: '#5f7f9a' });
export const grandma = grandmother.with({ clothes: 'blouse', colour: '#a85fa8', second: '#5a4a6a' });
export const robot = anyRobot;
export const sister = youngWoman.with({ hair: 'spiky', clothes: 'pyjamas', colour: '#b79ff0', second: '#8f6fd8' });
export const neighbour = aunt.with({ hair: 'rollers', colour: '#ffb03c', second: '#4a4f66' });
/**
 * Built on the clerk. The uncle of the common cast is imported as someUncle because this name is
 * taken, and he becomes the sleeper below.
 */
export const uncle = clerk.with({ clothes: 'jumper', colour: '#3f9a8a', second: '#4a4f66' });
/** Home from the night shift, and on his feet only by habit. */
export const sleeper = someUncle.with({
  clothes: 'pyjamas',
  colour: '#7fa8e0',
  second: '#ffffff',
  hat: 'nightcap',
  hatColour: '#5f7fd0',
  extras: ['darkRings'],
});
/** What hair these two have is at the back. */
export const grandpaAway = (): Picture =>
  layered(grandpa.whole('calm', 'back'), onHead(shape('M188 290Q384 420 580 290Q596 440 528 520Q384 572 240 520Q172 440 188 290Z', '#c9c9d2')));
/**
 * The cropped hair is for this view alone; from the front he keeps the hair he came with.
 */
export const sleeperAway = (): Picture => sleeper.with({ hair: 'crop' }).whole('sleeping', 'back');
/** The champion at hide-and-seek. */
export const hider = boy.with({ clothes: 'hoodie', colour: '#ff8f4a', second: '#4a6fa8' });
const host = youngWoman.with({ clothes: 'costume', colour: '#e8505b' });

export const crying = (size: number): Picture => baby.bust('crying', size);
export const laughing = (size: number): Picture => baby.bust('delighted', size);

// --- the courtyard -----------------------------------------------------------------------------------------------------------

/** Where the house stands on the yard. */
export const STEP = 85;
/**
 * The template hangs the door and places the neighbour by these numbers. The courtyard and the
 * door leaf repeat 124 and 236 as plain figures, so a new size has to be entered there too.
 */
export const DOORWAY = { x: -285, width: 124, height: 236 } as const;

/**
 * Turns an x counted from the middle of the stage into one counted from the left edge of the
 * drawing.
 */
const across = (x: number) => PLACE.width / 2 + x;
/**
 * Here x is the middle of the thing and y its lower edge. The height follows from the width: a
 * picture of 108 by 200 put at width 54 becomes 100 high, so its top lies 100 above y.
 */
const put = (thing: Picture, x: number, y: number, width: number): string =>
  inset(thing, across(x) - width / 2, down(y) - (thing.height * width) / thing.width, width);

export const courtyard = (): Picture => {
  // Ninety numbers are three for each of the thirty leaves of the vine; more leaves need more
  // numbers, or the rest fall back to 0.
  const chances = scattered(90, 8);
  // Distances of the joints below the step. The gaps grow from 40 to 164, which makes the floor
  // seem to come nearer.
  const rows = [0, 40, 92, 156, 232, 322, 428, 552, 696, 860];
  const joints = each(rows, (y) => `M0 ${down(STEP) + y}H720`);
  // Since the first joint is sliced off, rows[row] is the joint above and y the one below. Odd
  // rows move half a brick to the left: the first upright stands at -24 in row 0 and at -72 in row
  // 1, so the uprights never meet across a joint.
  const bricks = each(rows.slice(1), (y, row) =>
    each(9, (i) => `M${(i - (row % 2) / 2) * 96 - 24} ${down(STEP) + (rows[row] as number)}V${down(STEP) + y}`),
  );
  // The pane lies 9 inside the frame on each side, and the bars split it roughly into thirds both
  // ways.
  const window = (x: number) =>
    box(across(x) - 56, down(360), 112, 130, 6, WOOD) +
    box(across(x) - 47, down(351), 94, 112, 3, '#fff0cf') +
    line(
      `M${across(x) - 16} ${down(351)}v112M${across(x) + 16} ${down(351)}v112M${across(x) - 47} ${down(314)}h94M${across(x) - 47} ${down(276)}h94`,
      WOOD,
      5,
    );
  // Of each three numbers the first lowers the leaf, the second enlarges it and the third picks
  // one of two greens. Steps of 25 carry the thirty leaves from 0 to 725, just past the right
  // edge.
  const vine = each(30, (i) => {
    const [a = 0, b = 0, c = 0] = chances.slice(i * 3, i * 3 + 3);
    return dot(i * 25, down(418) + a * 34, 20 + b * 14, c > 0.5 ? LEAF : lighter(LEAF, 0.18));
  });
  // Painted from far to near: the wall covers the lower edge of the roof, and the floor covers the
  // foot of wall and pillars. Lanterns, vine and grapes come last because they hang in front.
  return scenery(
    box(0, 0, 720, 900, 0, '#aee0f5') +
      shape(`M0 ${down(470)}L70 ${down(640)}H650L720 ${down(470)}Z`, darker(CLAY, 0.12)) +
      line(
        each(15, (i) => `M${i * 51} ${down(474)}L${80 + i * 40} ${down(636)}`),
        darker(CLAY, 0.3),
        7,
      ) +
      box(0, down(476), 720, 480, 0, '#f6dcb8') +
      box(0, down(476), 720, 24, 0, WOOD) +
      box(0, down(150), 720, 66, 0, lighter(CLAY, 0.3)) +
      each([-205, -12, 205], (x) => box(across(x) - 12, down(455), 24, 371, 0, '#b8483a')) +
      each([-110, 95, 290], window) +
      box(across(DOORWAY.x) - 74, down(STEP + 250), 148, 250, 6, WOOD) +
      box(across(DOORWAY.x) - 62, down(STEP + 236), 124, 236, 0, '#c9ecfa') +
      shape(
        `M${across(DOORWAY.x) - 62} ${down(STEP)}V${down(STEP + 70)}Q${across(DOORWAY.x)} ${down(STEP + 96)} ${across(DOORWAY.x) + 62} ${down(STEP + 62)}V${down(STEP)}Z`,
        '#a5d47f',
      ) +
      box(0, down(STEP), 720, 940, 0, CLAY) +
      line(joints + bricks, darker(CLAY, 0.13), 5) +
      box(0, down(STEP + 6), 720, 14, 0, '#e6cdb0') +
      put(lantern(), -205, 330, 54) +
      put(lantern(), 205, 330, 54) +
      vine +
      each([60, 250, 470, 640], (x, i) =>
        each(6, (k) => dot(x + ((k % 3) - 1) * 11 + (k > 2 ? 5 : 0), down(390) + (k > 2 ? 13 : 0) + (i % 2) * 8, 8, '#8a5fc0')),
      ),
  );
};

/**
 * The studs mirror each other about the seam at 62, and their rows leave a gap in the middle for
 * the two knobs.
 */
export const doorLeaf = (): Picture =>
  drawing(
    DOORWAY.width,
    DOORWAY.height,
    box(0, 0, 124, 236, 2, '#c8372f') +
      line('M62 0V236', darker('#c8372f', 0.25), 4) +
      each([40, 80, 160, 200], (y) => each([16, 40, 84, 108], (x) => dot(x, y, 5, '#ffc83d'))) +
      dot(50, 122, 9, '#ffc83d') +
      dot(74, 122, 9, '#ffc83d'),
  );

// --- where people hide ------------------------------------------------------------------------------------------------------------

/** A wardrobe without its doors, and the doors when they stand open. */
export const wardrobeInside = (): Picture => drawing(240, 390, inset(wardrobe(true), -50, 0));
/**
 * Each outer edge sits 18 lower than the inner one at the same height of 338, so the doors seem to
 * swing towards the viewer.
 */
export const wardrobeDoors = (): Picture =>
  drawing(
    340,
    390,
    shape('M62 16L8 34V372L62 354ZM278 16L332 34V372L278 354Z', lighter(palette.wood, 0.12)) +
      dot(18, 196, 7, '#ffc83d') +
      dot(322, 196, 7, '#ffc83d'),
  );

/** What shows below a folding screen. */
export const slippers = (): Picture =>
  drawing(
    90,
    30,
    each([22, 66], (x) => oval(x, 16, 20, 12, '#3f6fa8') + oval(x, 12, 14, 7, '#f8cfac')),
  );

/**
 * The dashed line is the lacing along the edge of the canvas.
 */
export const cot = (): Picture =>
  drawing(
    220,
    80,
    line('M22 20V74M198 20V74', WOOD, 12) + box(4, 8, 212, 24, 8, '#d9a860') + line('M20 20H200', '#b5823f', 4, 'stroke-dasharray="12 8"'),
  );

const patches = ['#ff9fb0', '#8fd0a0', '#ffd36e', '#8fc0f0'];
/**
 * Adding the row to the index shifts the colours by one per row. With four columns the first row
 * runs 0, 1, 2, 3 and the second 1, 2, 3, 0, so no patch has its own colour above it. Three
 * columns would line the colours up again.
 */
const patched = (x: number, y: number, columns: number, rows: number) =>
  each(columns * rows, (i) =>
    box(x + (i % columns) * 32, y + Math.floor(i / columns) * 27, 25, 21, 5, patches[(i + Math.floor(i / columns)) % 4] as string),
  );

/** Somebody is under it, as far as the feet. */
export const quiltOn = (): Picture =>
  drawing(
    220,
    100,
    shape('M196 58Q198 34 208 34Q218 36 214 66ZM184 62Q184 40 194 38Q206 40 202 70Z', '#f8cfac') +
      shape('M6 92Q-2 50 30 24Q66 -2 104 20Q146 6 176 36Q198 54 190 92Z', '#7f6fc8') +
      patched(32, 38, 4, 2),
  );
/**
 * Only as wide as the folded heap on the left and a patch on the right, but on the same 220 canvas
 * as the spread quilt, so both can share one centre.
 */
export const quiltOff = (): Picture =>
  drawing(220, 60, shape('M8 54Q4 26 30 22H96Q112 26 108 54Z', '#7f6fc8') + patched(18, 29, 2, 1) + oval(170, 46, 38, 10, '#fff3b0'));

// --- the rest --------------------------------------------------------------------------------------------------------------------------

export const basket = (): Picture =>
  drawing(310, 56, shape('M4 6H306L286 54H24Z', '#d9a050') + line('M12 18H298M18 32H292M24 46H286', '#a8742c', 5) + box(0, 0, 310, 13, 6, '#e8b868'));

export const rockingHorse = (): Picture =>
  drawing(
    170,
    160,
    line('M8 134Q85 172 162 134', '#d8453a', 11) +
      line('M54 96L44 144M116 96L128 144', WOOD, 13) +
      line('M30 66Q8 76 14 104', '#ffd23e', 12) +
      shape('M26 74Q24 58 44 58H100L112 18Q128 2 146 22L162 42Q160 58 144 54L136 50L134 96Q130 110 112 108H46Q28 106 26 74Z', '#e8a860') +
      line('M112 14Q96 30 102 58', '#ffd23e', 13) +
      box(54, 52, 42, 34, 8, '#4fa86a') +
      dot(138, 32, 5, DARK) +
      shape('M120 12L122 -2L132 8Z', '#e8a860'),
  );

/** The news: the lady who reads them is happy at first, and later crying. */
const broadcast = (mood: 'happy' | 'crying'): Picture =>
  drawing(
    280,
    250,
    box(40, 158, 200, 90, 8, WOOD) +
      box(56, 176, 168, 30, 5, '#b5754a') +
      inset(television(), 0, 0) +
      box(16, 16, 248, 134, 6, '#8fd3f0') +
      inset(host.bust(mood, 134), 73, 16),
  );
export const calmTelevision = (): Picture => broadcast('happy');
export const sadTelevision = (): Picture => broadcast('crying');
/**
 * Repeats the stand and the canvas of the broadcast, so the set does not jump when one picture
 * replaces the other.
 */
export const deafTelevision = (): Picture =>
  drawing(280, 250, box(40, 158, 200, 90, 8, WOOD) + box(56, 176, 168, 30, 5, '#b5754a') + inset(television(false), 0, 0));

export const sideTable = (): Picture => drawing(100, 50, box(4, 4, 92, 14, 5, '#b5754a') + line('M20 16V46M80 16V46', WOOD, 9));

/** The cup that he dropped as he fell asleep. */
export const brokenCup = (): Picture =>
  drawing(
    130,
    60,
    oval(72, 42, 54, 14, '#6a3c26') +
      shape('M18 12L44 6L50 20L58 12L62 42Q44 54 26 44Z', '#ffffff') +
      shape('M84 38L90 18L100 26L112 22L108 42Q96 50 84 38Z', '#ffffff') +
      line('M20 20Q4 20 8 32Q12 40 24 36', '#ffffff', 6),
  );

/**
 * The label is painted over the bottle, and the red strokes over the label.
 */
export const soySauce = (): Picture =>
  drawing(
    50,
    100,
    box(18, 2, 14, 12, 3, '#e0402f') +
      shape('M19 14H31V32Q44 40 44 54V92Q44 98 38 98H12Q6 98 6 92V54Q6 40 19 32Z', '#5a2a1c') +
      box(6, 56, 38, 28, 0, '#fff3d6') +
      line('M14 66H36M14 75H30', '#e0402f', 4),
  );

/** Below the babies that lie higher. */
export const pillow = (): Picture =>
  drawing(290, 66, box(2, 2, 286, 62, 26, '#8fc4ea') + box(10, 8, 270, 34, 17, '#b5dcf5') + line('M60 50H230', '#74add6', 4));
