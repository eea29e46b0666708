/*
 * Draws a snow park and all who come to its gate: ten children in a queue, the guard, and the
 * things and figures used to get past him. People are made from the shared cast by changing
 * clothes and colours; the rest is SVG pieces joined in painting order. The children come from one
 * table, so a child has the same index in the queue and among the heads. SNOW counts upwards from
 * the middle of the place, and `ground` is the same line in the drawing's downward y.
 */
import { boy, girl, guard as watchman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { type Look, type Mood, type Person, type PoseName, person } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { pine } from '../../art/things/city';
import type { Picture } from '../../engine';

const ICE = '#bfe6f7';
const RED = '#e8364a';
const WHITE = '#ffffff';

// --- the children ------------------------------------------------------------------------------------------------------------

const looks: readonly (readonly [Person, Look, Mood, PoseName])[] = [
  [boy, { colour: '#ffb02e', hat: 'beanie', hatColour: RED }, 'happy', 'waving'],
  [girl, { colour: '#ff7fa8', hat: 'rabbitEars', hatColour: WHITE, rearHair: 'plaits' }, 'shy', 'holding'],
  [boy, { colour: '#4f9fe0', hat: 'hood', hatColour: '#4f9fe0', extras: ['redCheeks'] }, 'calm', 'standing'],
  [girl, { colour: '#8f6fd8', hat: 'beanie', hatColour: '#ffd23e', rearHair: 'longWavy' }, 'delighted', 'cheering'],
  [boy, { colour: '#5fb86a', hat: 'santa', hatColour: RED, belly: true }, 'smug', 'handsOnHips'],
  [girl, { colour: '#f0703c', hat: 'beret', hatColour: '#4a5f9a', extras: ['glasses'] }, 'suspicious', 'thinking'],
  [boy, { colour: '#2fb5ad', hat: 'headphones', hatColour: WHITE }, 'winking', 'pointingLeft'],
  [girl, { colour: '#ffd23e', hat: 'catEars', hatColour: '#7a5a44' }, 'crying', 'standing'],
  [boy, { colour: RED, hat: 'beanie', hatColour: '#3a4668', extras: ['redNose'] }, 'sick', 'holding'],
  [girl, { colour: '#c8e04f', hat: 'hood', hatColour: '#c8e04f' }, 'happy', 'waving'],
];
/**
 * The look is spread last, so an entry in the table may override the padded clothes or the second
 * colour; none does so far. Built once and used for both queue and heads, so the two match.
 */
const children = looks.map(([who, look]) => who.with({ clothes: 'padded', second: '#4a5f7a', ...look }));
/**
 * The cast holds because `children` is mapped from `looks` and has an entry for each i.
 */
export const queued = (): Picture[] => looks.map(([, , mood, pose], i) => (children[i] as Person).whole(mood, pose));
export const speaks = (): Picture => boy.mouth();
/**
 * Same children in the same order, but all delighted, whatever their mood in the queue.
 */
export const heads = (): Picture[] => children.map((child) => child.bust('delighted', 84));

/**
 * The cast's guard is imported as `watchman` to leave the name `guard` free for this export.
 */
export const guard = watchman.with({ beard: 'moustacheTwirl', clothes: 'padded', colour: '#34508a', second: '#24304f', extras: ['redCheeks'] });

// --- what they turn into, and what helps them -----------------------------------------------------------------------------------

export const strongman = person({
  clothes: 'vest',
  colour: RED,
  second: '#ffd23e',
  skin: '#eeb58c',
  hat: 'beanie',
  hatColour: RED,
  beard: 'fullBeard',
});

/**
 * Kept as a string so that two pictures can share it. The legs come first and vanish under the
 * body, the neck comes after and lies over it.
 */
const bird =
  line('M104 300V356M150 300V356M104 356h24M150 356h24', '#f0a878', 9) +
  oval(126, 262, 82, 54, '#3a3340') +
  dot(46, 240, 30, WHITE) +
  dot(60, 268, 24, WHITE) +
  line('M190 244Q226 200 212 120', '#f5c0a8', 20) +
  dot(212, 106, 22, '#f5c0a8') +
  dot(218, 100, 6, '#2a2430') +
  shape('M230 98L258 110L230 118Z', '#f0a030');
export const ostrich = (): Picture => layered(moved(0, 0, bird));
/**
 * Shifted by (-10, -78) to fit the tight frame: the top of the head goes from 84 to 6 and the tip
 * of the beak from 258 to 248, just inside 250 by 290. A larger bird needs a new shift or frame.
 */
export const smallOstrich = (): Picture => drawing(250, 290, moved(-10, -78, bird));

/**
 * The aerial starts at 44, below the body's top at 38, and is painted first, so the body hides its
 * foot.
 */
export const walkieTalkie = (): Picture =>
  drawing(
    70,
    120,
    line('M18 44V6', '#2a2f3f', 8) + box(6, 38, 58, 80, 10, '#3a4156') + box(15, 48, 40, 22, 4, '#9fe0b0') + line('M18 84H52M18 96H52', '#8b93a7', 5),
  );
export const wing = (): Picture =>
  drawing(
    150,
    120,
    shape('M140 112Q40 118 8 16Q60 30 84 24Q92 40 112 40Q118 60 134 62Z', '#8fd0f5') + line('M36 40Q62 84 120 98M72 44Q92 74 126 84', WHITE, 6),
  );
/**
 * The second wing is the first one mirrored. Flipping x and moving by 170 sends 0 to 84 onto 170
 * to 86, so the pair fills the width with a gap of 2 in the middle.
 */
export const wings = (): Picture =>
  drawing(170, 90, `${inset(wing(), 0, 16, 84)}<g transform="translate(170 16) scale(-1 1)">${inset(wing(), 0, 0, 84)}</g>`);
/** From the circus: it works with a spring, and waits for a signal. */
export const cannon = (): Picture =>
  drawing(
    240,
    170,
    line('M206 116L226 64', '#8b93a7', 6) +
      dot(227, 60, 9, '#5fd06a') +
      `<g transform="rotate(24 120 90)">${box(14, 50, 190, 74, 26, RED)}${each([60, 112, 164], (x) => box(x, 50, 24, 74, 0, WHITE))}${box(2, 42, 32, 90, 12, '#ffd23e')}${box(10, 42, 8, 90, 4, '#fff0a8')}</g>` +
      dot(158, 122, 44, '#3f7fd0') +
      dot(158, 122, 32, WHITE) +
      shape('M158 94L166 113L187 115L171 128L176 149L158 138L140 149L145 128L129 115L150 113Z', '#ffd23e'),
  );
/** Over snow: the icon's water stays behind. */
export const canoe = (size = 128): Picture => drawing(32, 32, inset(icon('canoe', 32), 0, 0).replace(/<path fill="#00a6ed"[^>]*>/, '')).sized(size);
/** For whoever travels by it. */
export const helmet = (): Picture => boy.with({ hat: 'helmet', hatColour: '#ffd23e' }).piece('hat', 'standing') as Picture;
/**
 * White on white snow would be lost, so each ball has an icy outline. The balls overlap, and a
 * later one covers part of the outline before it.
 */
export const snowPuff = (): Picture =>
  drawing(
    150,
    130,
    each(
      [
        [44, 80, 34],
        [84, 52, 40],
        [114, 88, 30],
        [76, 96, 30],
      ],
      ([x, y, r]) => dot(x, y, r, WHITE, `stroke="${ICE}" stroke-width="4"`),
    ) +
      inset(icon('snowflake', 34), 4, 10) +
      inset(icon('snowflake', 28), 118, 20),
  );

/**
 * Drops get narrower to the right, with half-widths 14, 12, 10 and 8.
 */
export const spray = (): Picture =>
  drawing(
    120,
    50,
    each([16, 46, 78, 104], (x, i) => oval(x, 25, 14 - i * 2, 9, '#6fc8f5')),
  );

// --- the park -----------------------------------------------------------------------------------------------------------------------

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
/** Where the snow begins. */
export const SNOW = -160;
const ground = top - SNOW;

/**
 * x is the left wall. The roof is as high as the tower is wide and juts out 12 on each side: 76
 * wide and 300 high at x 60 gives eaves from 48 to 148 and a tip 376 above the ground.
 */
const tower = (x: number, width: number, height: number, roof: string) =>
  box(x, ground - height, width, height, 4, ICE) +
  box(x + 8, ground - height, 12, height, 0, WHITE, 'opacity=".6"') +
  shape(`M${x - 12} ${ground - height}L${x + width / 2} ${ground - height - width}L${x + width + 12} ${ground - height}Z`, roof) +
  box(x + width / 2 - 10, ground - height + 40, 20, 34, 10, '#6fb0d8');

/**
 * Painted from back to front: sky, hills, towers, rides, gate, then snow and a pine. The gate
 * hangs on `middle`, but hills, towers and the edge of the snow use fixed numbers up to 720, so a
 * new PLACE.width would move the gate alone. Six stripes at 52 apart reach from 316 to 8 above the
 * ground and so stay on posts 330 high. Snow goes on 1000 down, to fill the foreground.
 */
export const park = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, ground, 0, '#d9f2fc') +
      shape(`M0 ${ground - 150}L150 ${ground - 330}L300 ${ground - 160}L470 ${ground - 360}L720 ${ground - 140}V${ground}H0Z`, '#c2e2f2') +
      shape(`M110 ${ground - 282}L150 ${ground - 330}L190 ${ground - 284}L166 ${ground - 296}L146 ${ground - 276}Z`, WHITE) +
      shape(`M424 ${ground - 306}L470 ${ground - 360}L530 ${ground - 312}L498 ${ground - 318}L468 ${ground - 294}Z`, WHITE) +
      tower(60, 76, 300, RED) +
      tower(584, 76, 330, RED) +
      tower(170, 60, 220, '#6fb0d8') +
      tower(492, 60, 240, '#6fb0d8') +
      inset(icon('ferris-wheel', 250), -24, ground - 610) +
      inset(icon('roller-coaster', 190), 410, ground - 570) +
      // The gate, which stands open.
      box(middle - 104, ground - 330, 38, 330, 8, RED) +
      box(middle + 66, ground - 330, 38, 330, 8, RED) +
      each(6, (i) => each([middle - 104, middle + 66], (x) => shape(`M${x} ${ground - 290 + i * 52}l38 -26v22l-38 26Z`, WHITE))) +
      box(middle - 66, ground - 250, 132, 250, 0, '#eaf8ff') +
      shape(`M${middle - 66} ${ground}L${middle - 30} ${ground - 80}H${middle + 30}L${middle + 66} ${ground}Z`, WHITE) +
      inset(icon('snowman', 84), middle - 42, ground - 156) +
      box(middle - 150, ground - 400, 300, 84, 20, RED) +
      box(middle - 138, ground - 388, 276, 60, 12, WHITE) +
      // Snow, down to the player.
      box(0, ground, PLACE.width, 1000, 0, '#f4fbff') +
      shape(`M0 ${ground}Q180 ${ground + 34} 360 ${ground + 6}T720 ${ground}V${ground + 60}H0Z`, '#e2f2fa') +
      each(scattered(26, 4), (chance, i) => oval((i * 149) % 720, ground + 90 + chance * 700, 26, 6, '#dcedf6')) +
      inset(pine('#4f9a8a'), -30, ground - 150, 130),
  );
/**
 * Seven pickets 26 wide, 35 apart, end at 240 of 246. Even ones are red, so both ends are red, and
 * the rail is painted last to cross in front.
 */
export const fence = (): Picture =>
  drawing(246, 96, each(7, (i) => shape(`M${4 + i * 35} 96V22l13 -18l13 18V96Z`, i % 2 ? WHITE : RED)) + box(0, 40, 246, 12, 4, '#9fd0e8'));
