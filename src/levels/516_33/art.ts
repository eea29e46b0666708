/*
 * Builds the pictures of this level from the shared cast, drawing helpers and palette. Figures for
 * the yard go through `small`, which stacks layers on one figure-sized canvas and shrinks the
 * whole, so a body and a face made by separate calls fit when both are put at the same spot. Arms
 * and shoes are drawings of their own, because the controller swaps the hands and takes the shoes
 * off. The palm, its print, the victim and the gamer are drawn larger, for the losing scene.
 * Coordinates inside a drawing run downwards, while nodes count upwards.
 */
import { monk, youngMan } from '../../art/cast';
import { both, box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { stinkMark } from '../../art/marks';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { FIGURE, type Mood, type PoseName } from '../../art/people';
import type { Picture } from '../../engine';

/**
 * `SOLES` and the width of `feet` are worked out from this, so small bodies, faces and bare feet
 * change size together. Shoes and arms are drawn at their final size and do not follow it.
 */
const SCALE = 0.59;
/** How far the soles of a small figure are from its middle. */
export const SOLES = SCALE * (FIGURE.height / 2 - 372);

/**
 * Layers are given from back to front in the coordinates of a full-size figure. Shrinking comes
 * last, so nobody who adds a layer has to scale it.
 */
const small = (...layers: readonly (Picture | string)[]): Picture => layered(...layers).sized(FIGURE.width * SCALE);

/** All eighteen, the abbot too. */
const brother = monk.with({ age: 'baby' });
/**
 * The same person small in the yard and full size in the punishment; a new colour here shows in
 * both.
 */
const seeker = youngMan.with({ age: 'baby', colour: '#4f9dde', second: '#3a4668' });
const SKIN = '#f8cfac';
const SLEEVE = '#e6b04e';
const CLOTH = '#3f4a63';

const shade = oval(130, 368, 78, 11, palette.shade, 'opacity=".16"');

/**
 * `foot` is drawn around x 0 and copied to 28 and 62, 17 to either side of the middle at 45. Bare
 * feet and shoes both use this spacing, which is why a shoe covers the foot beneath it.
 */
const pair = (foot: string): Picture =>
  drawing(
    90,
    50,
    each([28, 62], (x) => moved(x, 0, foot)),
  );
/**
 * The pair is widened to 90 / 0.59, about 152.5, because `small` shrinks it again: on screen it is
 * 90 wide, just like the shoes, which never pass through `small`.
 */
const feet = inset(pair(oval(0, 34, 14, 10, SKIN) + line('M-6 38v4M0 39v4M6 38v4', shaded(SKIN, 0.25), 2.5)), 55, 300, 90 / SCALE);

/**
 * Has no hands, since those are a node of their own. The plain head is what shows while no face is
 * chosen. The feet come after the body so that the robe does not hide them.
 */
export const barefoot = (): Picture => small(shade, brother.body(), feet, brother.head());
/**
 * A whole head rather than features alone, so it covers the plain one of `barefoot` completely.
 */
export const face = (mood: Mood): Picture => small(brother.head(mood));
export const shoes = (): Picture =>
  pair(
    shape('M-15 42Q-17 20 0 20Q17 20 15 42Z', CLOTH) +
      oval(0, 23, 10, 6, '#ffffff') +
      line('M-8 29Q0 35 8 29', lighter(CLOTH, 0.35), 3) +
      line('M-14 43H14', '#ffffff', 5),
  );

/**
 * Sets skin-coloured hands off from whatever lies behind them.
 */
const EDGE = shaded(SKIN, 0.35);
/** Both arms by the left one, which lies in a half of 70 by 84. */
const arms = (left: string): Picture => drawing(140, 84, both(140, left));
/**
 * The hand ends at x 70, the inner edge of the half, so the mirrored one touches it there and the
 * palms meet. It is drawn after the sleeve to cover the end of it.
 */
export const praying = (): Picture =>
  arms(line('M48 36Q40 58 58 56', SLEEVE, 18) + shape('M70 26Q60 34 60 50Q61 60 70 60Z', SKIN, `stroke="${EDGE}" stroke-width="2.5"`));
/** One palm is held out against what is offered. */
export const refusing = (): Picture => {
  // `more` fattens the same hand into its own outline. With 2 the dot grows from 11 to 13 and the
  // fingers from 6 to 10 wide, which is 2 on each side in both cases.
  const palm = (colour: string, more: number) =>
    dot(29, 30, 11 + more, colour) + line('M21 25L16 16M26 21L24 9M32 21L34 9M38 27L45 22', colour, 6 + 2 * more);
  // The fat dark palm has to come first; the other way round it would hide the skin.
  return arms(line('M50 40Q32 62 29 46', SLEEVE, 18) + palm(EDGE, 2) + palm(SKIN, 0));
};

export const player = (mood: Mood, pose: PoseName): Picture => small(seeker.whole(mood, pose));

/** The mouth of somebody who talks. */
export const talking = (): Picture => drawing(26, 20, box(0, 0, 26, 20, 10, SKIN) + oval(13, 10, 9, 7, '#7d2432') + oval(13, 14, 5, 3, '#ff8f8f'));

/** From feet that have walked far. */
export const smell = (): Picture => drawing(108, 50, inset(stinkMark(36), 0, 8) + inset(stinkMark(36), 72, 8));

/**
 * The pale cut end is painted after the trunk and its grain, over the rounded right end.
 */
export const log = (): Picture =>
  drawing(
    96,
    36,
    box(4, 3, 84, 30, 12, palette.wood) +
      line('M22 12H60M30 24H74', palette.woodDark, 3.5) +
      oval(82, 18, 11, 15, '#e8bf86') +
      oval(82, 18, 5, 7, palette.wood),
  );

/** What the abbot looks like, as if that helped. */
export const scroll = (): Picture =>
  drawing(
    130,
    176,
    box(12, 10, 106, 156, 4, '#c9574a') +
      box(22, 18, 86, 140, 2, '#fff3d6') +
      box(2, 4, 126, 13, 6, palette.woodDark) +
      box(2, 160, 126, 13, 6, palette.woodDark),
  );

/** Of a fire that only waits for something to burn. */
export const smoke = (): Picture =>
  drawing(60, 110, line('M30 104Q10 84 30 64T30 24', '#8b8a90', 11, 'opacity=".45"') + line('M40 70Q56 50 42 32', '#8b8a90', 7, 'opacity=".35"'));
/**
 * Even places get a large orange dot and odd ones a small yellow one. The glowing is added in
 * template.ts by changing the opacity.
 */
export const embers = (): Picture =>
  drawing(
    80,
    20,
    each([14, 34, 54, 68], (x, i) => dot(x, 10, i % 2 ? 4 : 6, i % 2 ? '#ffd23e' : '#ff6a2c')),
  );

/** Two loose planks over a hole. */
export const boards = (): Picture =>
  drawing(
    150,
    92,
    each(3, (i) => {
      // Planks start at 4, 33 and 62 and are 26 high, which leaves gaps of 3 and ends at 88 of 92.
      // The middle one has another tone, and the nails sit at half height, 13 below each top.
      const fill = i % 2 ? palette.woodLight : lighter(palette.wood, 0.12);
      return box(3, 4 + i * 29, 144, 26, 5, fill) + dot(12, 17 + i * 29, 3, darker(fill, 0.4)) + dot(138, 17 + i * 29, 3, darker(fill, 0.4));
    }) + line('M60 4L70 22L58 34L72 50L64 62L76 88', '#5a3320', 4),
  );
/**
 * As large as `boards` and put at the same place. The planks reach 2 or 3 further on every side,
 * so no rim shows until they are gone.
 */
export const hole = (): Picture => drawing(150, 92, box(6, 6, 138, 80, 12, '#6b5138') + box(12, 14, 126, 72, 10, '#4a3626'));

export const tug = (): Picture =>
  drawing(
    64,
    150,
    line('M32 0V108', '#c99a5a', 9) +
      line('M28 8l8 8M28 24l8 8M28 40l8 8M28 56l8 8M28 72l8 8M28 88l8 8', '#8f6534', 3) +
      dot(32, 110, 10, '#d8453f') +
      shape('M23 114H41L46 148H18Z', '#e8604f') +
      line('M26 122L24 146M32 122V146M38 122L40 146', '#b8332c', 3),
  );

/**
 * The post begins at 50, behind the board that ends at 60, so no gap shows. The face is left empty
 * for the words, which are a text node.
 */
export const sign = (): Picture =>
  drawing(128, 104, box(57, 50, 14, 52, 3, palette.woodDark) + box(4, 6, 120, 54, 8, palette.woodDark) + box(9, 11, 110, 44, 5, '#f3d29a'));

export const album = (): Picture =>
  drawing(
    84,
    96,
    box(8, 4, 74, 90, 8, darker('#3f9d8f', 0.25)) +
      box(2, 2, 74, 90, 8, '#3f9d8f') +
      each(['dizzy', 'kissing', 'crying', 'sick'] as const, (mood, i) => {
        // Two columns and two rows: 0 to 3 land on 8,10, then 40,10, then 8,48 and 40,48.
        const [x, y] = [8 + (i % 2) * 32, 10 + Math.floor(i / 2) * 38];
        // A portrait of 27 leaves 1 free on either side of a card of 29.
        return box(x, y, 29, 35, 3, '#fff6ec') + inset(brother.bust(mood), x + 1, y + 3, 27);
      }),
  );

/** Of red brocade in golden squares, as only an abbot wears it. */
export const robe = (): Picture =>
  drawing(
    96,
    96,
    shape('M22 8Q48 26 74 8L93 82Q48 98 3 82Z', '#d8342c', 'stroke="#ffc83d" stroke-width="5" stroke-linejoin="round"') +
      line('M37 18L29 90M59 18L67 90M48 20V92M17 35Q48 48 79 35M10 58Q48 72 86 58', '#ffc83d', 3) +
      dot(48, 20, 8, '#3fa87a') +
      dot(48, 20, 3.5, '#d8342c'),
  );

/** Where the monks meditate. */
export const ring = (): Picture =>
  drawing(520, 330, oval(260, 165, 258, 162, '#d98f6c') + oval(260, 165, 240, 148, '#f0dcb4') + oval(260, 165, 226, 138, '#e8cf9f'));

/** Where the secret arts are written down. */
export const book = (): Picture =>
  drawing(
    140,
    190,
    box(12, 10, 124, 176, 6, '#1f3f78') +
      box(6, 6, 124, 176, 4, '#fff8e0') +
      box(2, 2, 124, 176, 6, '#3463b0') +
      line('M112 6V174M112 30H124M112 64H124M112 116H124M112 150H124', '#ffe27a', 4) +
      box(28, 14, 52, 150, 4, '#fff8e0'),
  );

/**
 * Turned around the middle of the drawing. The body starts at x -4, and the turn is what brings
 * its round corner back inside the left edge. The blade is drawn first, so the body covers where
 * it begins.
 */
export const carKey = (): Picture =>
  drawing(
    96,
    96,
    `<g transform="rotate(-38 48 48)">${line('M62 48H96', '#b9c2d0', 12)}${line('M76 55v5M86 55v5', '#b9c2d0', 6)}${box(-4, 24, 70, 48, 20, '#2f3446')}${dot(14, 48, 7, '#ffffff')}${dot(34, 38, 6, '#6fd08a')}${dot(34, 58, 6, '#ff6b57')}${dot(51, 48, 5, '#8ac6ff')}</g>`,
  );

/**
 * The palm is painted twice, first in a darker shade with wider strokes. Fingers of 96 under
 * fingers of 76 leave a rim of 10 on both sides.
 */
const GOLD = '#ffc83d';
/** The abbot's palm as it comes down, seen from below. */
export const palm = (): Picture =>
  drawing(
    560,
    640,
    line('M150 300L120 130M226 270L214 70M306 270L316 78M382 300L404 140', darker(GOLD, 0.25), 96) +
      line('M420 470L486 350', darker(GOLD, 0.25), 92) +
      box(96, 262, 344, 340, 110, darker(GOLD, 0.25)) +
      line('M150 300L120 130M226 270L214 70M306 270L316 78M382 300L404 140', GOLD, 76) +
      line('M410 470L480 352', GOLD, 72) +
      box(106, 270, 324, 322, 100, GOLD) +
      line('M140 380Q230 330 400 372M136 446Q250 390 330 470M180 560Q190 420 260 400', darker(GOLD, 0.2), 12) +
      line('M112 120L116 146M208 62L211 92M320 70L317 98M408 132L402 156', '#fff3b8', 20),
  );
/** What it leaves in the ground. */
export const palmPrint = (): Picture =>
  drawing(
    560,
    640,
    line('M150 300L120 130M226 270L214 70M306 270L316 78M382 300L404 140', '#7d6a50', 82) +
      line('M410 470L480 352', '#7d6a50', 78) +
      box(100, 264, 336, 334, 104, '#7d6a50') +
      line('M150 300L120 140M226 270L214 84M306 270L316 92M382 300L404 150', '#665540', 60) +
      line('M410 476L476 362', '#665540', 56) +
      box(114, 284, 308, 306, 92, '#665540'),
  );

/** Full size, for the punishment. */
export const victim = (): Picture => seeker.whole('scared', 'gasping');
/**
 * Only the mood and the pose; the squashing is done by the scale of its node in punishment.ts.
 */
export const flattened = (): Picture => seeker.whole('dizzy', 'cheering');
/**
 * The second `sized` replaces the small width, so he ends up as large as the victim he takes the
 * place of.
 */
export const gamer = (): Picture => small(brother.whole('happy', 'holding', icon('video-game', 84))).sized(FIGURE.width);
