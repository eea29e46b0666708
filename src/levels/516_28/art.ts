/*
 * Draws the pictures for the room with the hidden money. Most functions join pieces of SVG markup
 * into one string and give it to drawing() with a width and a height. Later pieces are painted
 * over earlier ones, so the order of the terms decides what is hidden and what shows. Things that
 * hold money come in a full and an empty version built from the same base, so that only the money
 * differs between them.
 */
import { grandfather } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { handbag } from '../../art/things/boxes';
import { bin } from '../../art/things/city';
import { safe } from '../../art/things/cupboards';
import { vase } from '../../art/things/household';
import { sofa } from '../../art/things/seats';
import { banknote, banknotes, goldBars } from '../../art/things/treasure';
import { curtains, frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Both halves share wall, floor, paper and rug, so they look like one room side by side; only what
 * hangs on the wall is passed in.
 */
const half = (...at: string[]): Picture =>
  room({ wall: '#fbe3c4', floor: '#d9a873', paper: 'stripes', at, near: [stood(rug('#f0b8a0', 560), 0, 1, -480)] });
export const leftHalf = (): Picture => half();
export const rightHalf = (): Picture => half(hung(window(), -265, 235, 0.85), hung(curtains(0, '#f3a08c', 290, 290), -265, 240, 0.85));

/** How they look when nobody asks them for money. */
export const portrait = (): Picture => frame(grandfather.with({ hat: 'crown', hatColour: '#ffc83d', extras: ['sunglasses'] }).bust('smug'), 150, 150);

export const award = (): Picture =>
  drawing(
    140,
    100,
    box(0, 0, 140, 100, 8, '#d8353a') +
      box(8, 8, 124, 84, 4, '#fff8e8') +
      shape('M70 58L74 67L84 68L77 75L79 85L70 80L61 85L63 75L56 68L66 67Z', '#ffb938'),
  );

/**
 * Drawn around 0,0 because the rotation turns about that point: each patch spins on its own middle
 * and x, y says where that middle lies. The stitching runs 5 units inside the edge on all sides,
 * (42 - 32) / 2 and (38 - 28) / 2.
 */
const patch = (x: number, y: number, turn: number, colour: string) =>
  moved(
    x,
    y,
    box(-21, -19, 42, 38, 4, colour) + box(-16, -14, 32, 28, 2, 'none', 'stroke="#fff6e6" stroke-width="3" stroke-dasharray="6 5"'),
    `rotate(${turn})`,
  );
export const patchedSofa = (): Picture =>
  drawing(400, 220, inset(sofa('#8fb8dc'), 0, 0) + patch(262, 176, 8, '#e8a05a') + patch(36, 136, -10, '#8fc08a') + patch(192, 64, -8, '#c9a0d8'));

/** What hides behind the scroll, and behind the plaster. */
export const niche = (): Picture => drawing(150, 110, box(0, 0, 150, 110, 10, '#c9a27a') + box(8, 8, 134, 102, 6, '#5a3b30'));
/**
 * Two ragged outlines, the dark one smaller and painted second, so that a rim of the brick colour
 * remains around the opening.
 */
export const hole = (): Picture =>
  drawing(
    130,
    112,
    shape('M10 50L26 16L60 22L84 4L112 26L126 62L104 82L92 108L56 98L28 106L4 78Z', '#b5664a') +
      shape('M22 52L36 28L62 34L84 18L104 34L114 62L94 76L84 96L56 86L34 92L18 74Z', '#4a2f28'),
  );

/** Scratches on the floor: they show that the wardrobe can be moved. */
export const tracks = (): Picture => drawing(270, 30, line('M6 6Q130 12 264 6M16 22Q140 28 254 21M150 14H230', '#b07f4f', 4));

/**
 * Three nested boxes: the paper leaves 12 units of backing at the sides and 10 above and below,
 * and the thin frame lies 8 units inside the paper.
 */
export const scroll = (): Picture =>
  drawing(
    250,
    120,
    box(0, 4, 250, 112, 8, '#8f5429') + box(12, 14, 226, 92, 4, '#fffaf0') + box(20, 22, 210, 76, 3, 'none', 'stroke="#e8c793" stroke-width="3"'),
  );

/**
 * The heart is symmetrical about x 60, the middle of the drawing, as are the upper corners of the
 * cushion.
 */
export const cushion = (): Picture =>
  drawing(
    120,
    104,
    shape('M8 10Q60 24 112 8Q100 52 114 96Q60 84 6 98Q20 52 8 10Z', '#ffb938') +
      shape('M60 78Q34 60 36 44Q40 32 52 36Q58 38 60 46Q62 38 68 36Q80 32 84 44Q86 60 60 78Z', '#fff3c4'),
  );

/** In each of these, money can be seen by whoever looks closely. */
export const fullBag = (): Picture =>
  drawing(150, 150, `${inset(banknote(76), 20, 40)}<g transform="rotate(-24 90 50)">${inset(banknote(76), 54, 28)}</g>${inset(handbag(), 0, 0)}`);
/**
 * The same function that fullBag() paints over its notes, so a change to the handbag shows in both
 * pictures.
 */
export const emptyBag = handbag;

/** Its flowers are folded of banknotes. */
export const moneyVase = (): Picture => {
  // One note is repeated at four right angles around 0,0; the offset of -13 centres its width of
  // 26 there. The dot comes last, to cover the middle. As the flower repeats every 90 degrees,
  // only turns below that make a difference, hence 20, 60 and 0.
  const bloom = (x: number, y: number, turn: number) =>
    moved(
      x,
      y,
      each([0, 90, 180, 270], (petal) => `<g transform="rotate(${petal})">${inset(banknote(26), -13, -22)}</g>`) + dot(0, 0, 5, '#ffd23e'),
      `rotate(${turn})`,
    );
  // Stems first, then the vase over their lower ends, then the flowers over their tips. Each
  // flower sits within a few units of a tip, such as 28,38 on the stem that ends at 30,40, so a
  // flower and its stem must be moved together.
  return drawing(
    100,
    160,
    line('M50 84L30 40M50 84V26M50 84L70 42', '#3f9a3a', 4) + inset(emptyVase(), 0, 0) + bloom(28, 38, 20) + bloom(72, 38, 60) + bloom(50, 22, 0),
  );
};
/**
 * Declared after moneyVase(), which works because that function reads it only when called. Calling
 * moneyVase() above this line while the module loads would throw.
 */
export const emptyVase = (): Picture => vase(100, '#4f8fd0', false);

/**
 * The notes are painted before the bin, so its front covers their lower part and only the top
 * sticks out.
 */
export const fullBin = (): Picture => drawing(150, 230, inset(banknotes(96), 14, 26) + inset(bin(true), 0, 0));
export const emptyBin = (): Picture => bin(true);

export const emptySafe = (): Picture => safe(true);
/**
 * The other way round from the bin: the contents come after the safe, since they would vanish
 * behind its back wall. The two bundles of size 70 stand 72 units apart, with the gold below them.
 */
export const fullSafe = (): Picture =>
  drawing(290, 200, inset(safe(true), 0, 0) + inset(banknotes(70), 28, 42) + inset(banknotes(70), 100, 42) + inset(goldBars(120), 40, 98));

/**
 * The tail is painted first, so that the body, which reaches to x 39, hides the joint at x 30. The
 * eye at x 9 makes the fish look to the left.
 */
export const goldfish = (): Picture =>
  drawing(
    48,
    28,
    shape('M30 14Q44 0 48 4Q44 14 48 24Q44 28 30 14Z', '#ffb04a') +
      oval(20, 14, 19, 11, '#ff7a2f') +
      oval(18, 18, 12, 5, '#ffc07a') +
      dot(9, 11, 3, '#4a2b14'),
  );

/**
 * Holds no fish, as that is a picture of its own. Glass and water are translucent, so whatever
 * lies behind the bowl shows through.
 */
export const fishBowl = (): Picture =>
  drawing(
    120,
    110,
    oval(60, 60, 56, 48, '#a9dcff', 'opacity=".55"') +
      shape('M6 50Q60 62 114 50Q120 100 76 107H44Q0 100 6 50Z', '#6fc6f0', 'opacity=".5"') +
      oval(60, 14, 36, 7, '#e6f6ff') +
      line('M18 52Q20 36 32 28', '#ffffff', 6),
  );

/** He reads it from morning to night, and his fingers show at its edges. */
export const newspaper = (): Picture =>
  drawing(
    180,
    124,
    shape('M9 10L90 18L171 10V116L90 124L9 116Z', '#fffdf6', 'stroke="#c9bda8" stroke-width="4" stroke-linejoin="round"') +
      line('M90 54V122', '#d9cfbd', 4) +
      line('M24 68L76 72M24 82L76 86M24 96L56 99M104 72L156 68M104 86L156 82M104 100L138 97', '#a89c88', 5) +
      each([10, 170], (x) => each([66, 78, 90], (y) => dot(x, y, 7, '#f8cfac'))),
  );

/** The grandmother's belly, which is what she hides money under. */
export const belly = (): Picture =>
  drawing(
    164,
    120,
    shape('M30 6Q82 -6 134 6Q172 52 150 92Q122 120 82 120Q42 120 14 92Q-8 52 30 6Z', '#a86fb8') +
      line('M8 50Q82 76 156 50M12 74Q82 100 152 74', '#c59ad0', 8) +
      line('M44 18Q30 26 28 38', '#d9bde0', 7),
  );

/** On a square, because particles are shown as squares. */
export const flyingNote = (): Picture => drawing(100, 100, inset(banknote(100), 0, 25));
