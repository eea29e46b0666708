/*
 * Draws each of the ten dieters of the level twice, fat and thin, and a group picture of all of
 * them slim. People go through `stout` or `slim`, which pull the body, head and arms of one person
 * wide or narrow; the dog and the mouse are put together from ovals and lines. Whoever appears in
 * a frame, on a screen or on a poster is first drawn whole and then cut to a window by `through`.
 * Parts are SVG strings joined with `+`, so what comes later lies on top. The cast's beggar and
 * dog get other names here because this file exports figures called that.
 */
import { aunt, grandfather, grandmother, beggar as tramp } from '../../art/cast';
import { dog as anyDog } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { ingot } from '../../art/things/treasure';
import type { Picture } from '../../engine';

/** Somebody before and after. */
export interface Figure {
  /**
   * Has the same size as `thin` in every figure, so that one can take the place of the other
   * without anything shifting.
   */
  readonly fat: Picture;
  /**
   * The family photo reuses this for mother, father and dog. Those cut to a frame, screen or
   * poster are drawn anew there, since their picture includes its surroundings.
   */
  readonly thin: Picture;
}

const WIDTH = 240;
const HEIGHT = 380;

/**
 * Scales sideways only, so heights stay and body, head and arms still meet. Whatever the factor, x
 * = 130 of the part lands on the middle, 120: with 1.75 the shift is 120 - 227.5 = -107.5, and 130
 * * 1.75 - 107.5 = 120.
 */
const stretched = (part: Picture, by: number): string => moved(WIDTH / 2 - 130 * by, 0, inset(part, 0, 0), `scale(${by} 1)`);

/** Round as a dumpling, with a second chin. */
function stout(who: Person, mood: Mood, pose: PoseName, thing?: Picture): Picture {
  const round = who.with({ belly: true });
  // One shade darker than the face, so that the chin shows between body and head. The fallback is
  // for a person whose look names no skin.
  const chin = shaded(who.look.skin ?? '#f8cfac', 0.08);
  return drawing(
    WIDTH,
    HEIGHT,
    stretched(round.body(pose), 1.75) +
      oval(120, 192, 68, 23, chin) +
      stretched(round.head(mood, pose), 1.28) +
      stretched(round.arms(pose, thing), 1.75),
  );
}

/**
 * Takes no thing to hold, so whoever had food or a microphone in hand loses it with the weight.
 * The head shrinks less than the body, 0.92 against 0.82.
 */
function slim(who: Person, mood: Mood, pose: PoseName): Picture {
  const narrow = who.with({ belly: false });
  return drawing(WIDTH, HEIGHT, stretched(narrow.body(pose), 0.82) + stretched(narrow.head(mood, pose), 0.92) + stretched(narrow.arms(pose), 0.82));
}

/** What a window of that size shows of a picture, from a corner on. */
const through = (seen: Picture, x: number, y: number, width: number, height: number, from: readonly [number, number], zoom: number): string =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${from[0]} ${from[1]} ${width / zoom} ${height / zoom}">${inset(seen, 0, 0)}</svg>`;

// --- in plain view ------------------------------------------------------------------------------------------------------

const lady = person({
  woman: true,
  hair: 'bun',
  hairColour: '#5c3526',
  clothes: 'qipao',
  colour: '#e8606a',
  second: '#ffd97a',
  necklace: ['pearls', '#ffffff'],
});
export const mother: Figure = { fat: stout(lady, 'sad', 'standing'), thin: slim(lady, 'delighted', 'cheering') };

const master = person({ hair: 'slick', clothes: 'shirt', colour: '#4fa596', second: '#46557a', beard: 'moustacheTwirl' });
export const father: Figure = { fat: stout(master, 'bored', 'holding', icon('poultry-leg', 56)), thin: slim(master, 'delighted', 'handsOnHips') };

const FUR = '#eab676';
const muzzled = anyDog.with({ skin: FUR });
/**
 * Puts the point (130, 134) of the head on (x, y) at any size, so x and y say where the head sits
 * on the body. This one scales both ways, unlike `stretched`.
 */
const headOfDog = (mood: Mood, x: number, y: number, by: number) =>
  moved(x - 130 * by, y - 134 * by, inset(muzzled.head(mood), 0, 0), `scale(${by})`);
/**
 * `half` is half the width of the neck: 34 for the fat dog, 17 for the thin one. The curve sags by
 * 7 in the middle, half of its control point's 14, and the tag hangs just below.
 */
const collar = (x: number, y: number, half: number) =>
  line(`M${x - half} ${y}Q${x} ${y + 14} ${x + half} ${y}`, '#e8505b', 9) + dot(x, y + 13, 8, '#ffd23e');
/**
 * Tail and legs come first so that the body covers where they join it, and the collar comes last,
 * over the head.
 */
export const dog: Figure = {
  fat: drawing(
    200,
    170,
    line('M180 96Q200 80 190 62', FUR, 14) +
      each([44, 78, 128, 160], (x) => box(x - 13, 138, 26, 30, 11, shaded(FUR, 0.14))) +
      oval(108, 108, 88, 50, FUR) +
      oval(112, 130, 62, 25, lighter(FUR, 0.5)) +
      headOfDog('bored', 66, 68, 0.82) +
      collar(66, 124, 34),
  ),
  thin: drawing(
    200,
    170,
    line('M160 96Q190 70 174 40', FUR, 10) +
      line('M66 110L50 160M76 112L82 162M140 110L132 162M148 106L166 158', shaded(FUR, 0.14), 13) +
      oval(106, 102, 54, 19, FUR) +
      headOfDog('delighted', 60, 62, 0.66) +
      collar(62, 107, 17),
  ),
};

const GOLD = '#dfa53c';
/**
 * The window is 144 by 174, so zoom 0.75 shows 192 by 232 of the person. From x = 24 that is 24 to
 * 216, with the middle at 120, where `stout` and `slim` put it. The outline is drawn again at the
 * end because the person covers the edge of the pane.
 */
const portrait = (who: Picture, from: readonly [number, number], zoom: number): Picture =>
  drawing(
    180,
    214,
    box(0, 0, 180, 214, 14, shaded(GOLD, 0.2)) +
      box(5, 5, 170, 200, 11, GOLD) +
      box(18, 18, 144, 174, 5, '#cfe8dc') +
      through(who, 18, 18, 144, 174, from, zoom) +
      box(18, 18, 144, 174, 5, 'none', `stroke="${lighter(GOLD, 0.5)}" stroke-width="4"`),
  );
const granny = grandmother.with({ clothes: 'padded', colour: '#a8446b', second: '#4a3a5c' });
export const oldwoman: Figure = {
  fat: portrait(stout(granny, 'sad', 'standing'), [24, 52], 0.75),
  thin: portrait(slim(granny, 'winking', 'waving'), [24, 52], 0.75),
};

const host = person({ hair: 'swept', clothes: 'tuxedo', colour: '#5b4fc0', second: '#ff6f91', extras: ['redCheeks'] });
/**
 * 276 / 0.69 = 400 units are visible, more than the 240 a person has. Starting at -80 they reach
 * to 320 and keep 120 in the middle. The rays meet at y = 190, below the picture, and the red band
 * hides where the body is cut off.
 */
const studio = (who: Picture): Picture =>
  drawing(
    276,
    168,
    box(0, 0, 276, 168, 8, '#ffd36e') +
      each(5, (i) => shape(`M138 190L${i * 62 - 20} 0H${i * 62 + 10}Z`, '#ffe49a')) +
      through(who, 0, 0, 276, 168, [-80, 38], 0.69) +
      box(0, 146, 276, 22, 0, '#e8505b'),
  );
export const emcee: Figure = {
  fat: studio(stout(host, 'talking', 'handOnHeart', icon('microphone', 40))),
  thin: studio(slim(host, 'delighted', 'cheering')),
};

const wealth = person({
  clothes: 'royal',
  colour: '#d8353a',
  second: '#ffd23e',
  hat: 'mandarin',
  hatColour: '#b02830',
  beard: 'longBeard',
  hairColour: '#3a2a2a',
  extras: ['redCheeks'],
});
/**
 * Zoom 0.67 makes the window about 242 wide, so the whole width of the person fits. The two rods
 * come last and lie over the ends of the paper.
 */
const newYearPicture = (who: Picture): Picture =>
  drawing(
    190,
    250,
    box(4, 12, 182, 226, 4, '#c8303c') +
      box(14, 22, 162, 206, 3, '#ffe7a3') +
      through(who, 14, 22, 162, 206, [0, 42], 0.67) +
      box(0, 0, 190, 16, 8, shaded(GOLD, 0.2)) +
      box(0, 234, 190, 16, 8, shaded(GOLD, 0.2)),
  );
export const god: Figure = {
  fat: newYearPicture(stout(wealth, 'happy', 'holding', ingot(70))),
  thin: newYearPicture(slim(wealth, 'shocked', 'shrugging')),
};

const GREY = '#9aa2b8';
const ears = (x: number, y: number, r: number, apart: number) =>
  each([-1, 1], (side) => dot(x + side * apart, y, r, GREY) + dot(x + side * apart, y, r * 0.6, '#ffb3c0'));
/**
 * The glints sit up and to the right in both eyes, not mirrored, as light from one side would make
 * them.
 */
const snout = (x: number, y: number) =>
  each([-1, 1], (side) => dot(x + side * 13, y, 5, '#2b2430') + dot(x + side * 13 + 1.5, y - 1.5, 1.8, '#ffffff')) +
  dot(x, y + 11, 5, '#ff7f94') +
  line(`M${x - 8} ${y + 14}l-24 -4M${x - 8} ${y + 17}l-22 5M${x + 8} ${y + 14}l24 -4M${x + 8} ${y + 17}l22 5`, '#5c6278', 2);
/** On its feet, around that line. */
const thinMouse = (x: number): string =>
  line(`M${x + 14} 112q32 8 38 -20`, '#ffb3c0', 5) +
  ears(x, 42, 14, 19) +
  oval(x, 92, 17, 32, GREY) +
  oval(x, 62, 23, 21, GREY) +
  snout(x, 58) +
  line(`M${x - 8} 75q8 8 16 0`, '#5c3a48', 3.5) +
  line(`M${x - 12} 88l-22 -22M${x + 12} 88l22 -22`, GREY, 7) +
  each([-10, 10], (way) => oval(x + way, 125, 9, 5, '#ffb3c0'));
/**
 * Spans x from 24 to 116. The fat body, 60 to either side of 70, sticks out over both edges, while
 * the thin one, 17 to either side, stands well inside.
 */
const mouseHole = shape('M24 130V66Q24 18 70 18Q116 18 116 66V130Z', '#4a3230');
export const mouse: Figure = {
  // So fat that it is stuck in its hole.
  fat: drawing(
    140,
    130,
    mouseHole +
      ears(70, 34, 17, 26) +
      oval(70, 88, 60, 41, GREY) +
      oval(70, 102, 42, 25, lighter(GREY, 0.5)) +
      snout(70, 66) +
      line('M62 87Q70 81 78 87', '#5c3a48', 3.5) +
      each([40, 100], (x) => oval(x, 126, 15, 6, '#ffb3c0')) +
      line('M24 96L14 100M116 96L126 100', '#5c6278', 3),
  ),
  thin: drawing(140, 130, mouseHole + thinMouse(70)),
};

// --- behind doors -------------------------------------------------------------------------------------------------------

const grandpa = grandfather.with({ clothes: 'vest', colour: '#ffffff', second: '#5f8fd0', beard: 'chinMoustache' });
export const oldman: Figure = {
  fat: stout(grandpa, 'hurt', 'sitting', icon('roll-of-paper', 62)),
  thin: slim(grandpa, 'delighted', 'cheering'),
};

export const beggar: Figure = {
  fat: stout(tramp, 'happy', 'holding', icon('poultry-leg', 60)),
  thin: slim(tramp, 'shy', 'waving'),
};

/**
 * Drawn whole like the others; `fromBelow` then keeps 292 of the 380 units of height, so the legs
 * stay under the floor.
 */
const digger = aunt.with({ hat: 'helmet', hatColour: '#ffc83d', clothes: 'worker', colour: '#5f7fc0', second: '#ffb3a0' });
/** Down to where the floor begins. */
const fromBelow = (who: Picture): Picture => drawing(WIDTH, 292, inset(who, 0, 0));
export const neighbor: Figure = {
  fat: fromBelow(stout(digger, 'shy', 'holding', icon('rice-ball', 60))),
  thin: fromBelow(slim(digger, 'delighted', 'cheering')),
};

// --- all together -------------------------------------------------------------------------------------------------------

const inRow = (who: readonly Picture[], y: number, gap: number, scale: number): string =>
  each(who, (each, i) => inset(each, 310 + (i - (who.length - 1) / 2) * gap - (WIDTH * scale) / 2, y, WIDTH * scale));

/** Even those who came down from the wall for it. */
export const familyPhoto = (): Picture =>
  drawing(
    620,
    480,
    box(0, 0, 620, 480, 12, '#e3d6c2') +
      box(3, 2, 614, 472, 10, '#ffffff') +
      `<svg x="24" y="24" width="572" height="366" viewBox="24 24 572 366">${box(24, 24, 572, 366, 0, '#ffe0c8')}${box(24, 300, 572, 90, 0, '#a9dcc6')}${inRow(
        [
          slim(host, 'winking', 'waving'),
          slim(wealth, 'happy', 'handsOnHips'),
          slim(granny, 'delighted', 'waving'),
          slim(digger, 'happy', 'saluting'),
        ],
        46,
        136,
        0.62,
      )}${inRow([slim(tramp, 'delighted', 'cheering'), mother.thin, slim(grandpa, 'happy', 'handsOnHips'), father.thin], 130, 126, 0.68)}${inset(dog.thin, 36, 292, 116)}${inset(drawing(70, 110, thinMouse(35)), 538, 300, 60)}</svg>`,
  );
