/*
 * Builds the closing scenes: the meeting in the teahouse with its two outcomes, and the message
 * for somebody who came too late. Both are whole trees made when the module loads, and both start
 * inactive. In the teahouse the wedding photograph and the fight are alternatives under one
 * choice, while the couple's places are left empty for figures that are put in later. The
 * photograph draws its own bride and groom from the people of the roles, so it does not depend on
 * those figures.
 */
import { dot, drawing, each, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { person } from '../../art/people';
import { GROUND, hung, room } from '../../art/places';
import { confettiRain, forever } from '../../art/things/moving';
import { lantern } from '../../art/things/party';
import { coveredTable } from '../../art/things/tables';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { choice } from '../toolkit/scene';
import { emptyPot, grand, maw, suited } from './roles';

const teahouse = (): Picture =>
  room({
    wall: '#d9656a',
    floor: '#8f4a44',
    paper: 'panels',
    skirting: '#ffc83d',
    at: [hung(lantern(), -280, 300), hung(lantern(), 280, 300), hung(lantern(90), -130, 350), hung(lantern(90), 130, 350)],
    near: [line(`M0 ${GROUND + 420}H720`, '#7a3c38', 6)],
  });

// --- what comes of it -------------------------------------------------------------------------------------------------

const bridegroom = suited.with({ clothes: 'shirt', colour: '#ffffff', second: '#33478f' });
/**
 * Starts from the gowned figure and overrides what differs, so whatever is not named here, such as
 * her eye colour, follows `grand`. She needs hair of her own because `grand` is bald and wears a
 * separate wig in the level.
 */
const bride = grand.with({
  clothes: 'shirt',
  colour: '#ffffff',
  second: '#7d5fe8',
  hair: 'parted',
  rearHair: 'longStraight',
  hairColour: '#c92f74',
  hat: 'flower',
  hatColour: '#ff5f9e',
});
/** Has the teeth of its mother. */
const seedling = person({ kind: 'flower', skin: '#ffb02c', age: 'baby', clothes: 'romper', colour: '#8fd06a' });

/** As it is glued into the marriage book. */
const photograph = (): NodeDef =>
  node(
    'photograph',
    {},
    picture('paper', field(640, 700, '#fff8ea', 18), at(0, -10)),
    picture('red', field(590, 560, '#d8302c', 10), at(0, 36)),
    picture('groom', bridegroom.whole('happy', 'standing'), at(-96, 70, { scale: 1.3 })),
    picture('bride', bride.whole('happy', 'standing'), at(142, 70, { scale: 1.3 })),
    picture(
      'child',
      seedling.whole('happy', 'cheering'),
      at(-212, -84, { scale: 0.86 }),
      forever(0.9, { angle: [-5, 5, -5] }),
      picture('mouth', maw(), at(0, -67)),
    ),
    picture('pot', emptyPot(), at(-212, -190, { scale: 1.2 })),
    text('words', '结婚一周年', 54, at(0, -300, { color: 0xd8302c })),
  );

/**
 * Seven overlapping discs make one outline; the curls and the yellow star come after them, or the
 * discs would hide them.
 */
const cloud = (): Picture =>
  drawing(
    460,
    360,
    each(
      [
        [90, 200, 84],
        [170, 110, 92],
        [290, 100, 96],
        [376, 190, 84],
        [310, 270, 86],
        [180, 276, 88],
        [230, 190, 110],
      ],
      ([x, y, r]) => dot(x, y, r, '#e9dfd2'),
    ) +
      line('M120 170q40 -50 84 -14M250 120q50 -20 70 26M150 270q40 34 90 8M300 240q44 -10 50 -50', '#c9b8a6', 9) +
      shape('M210 150l16 26 30 -10 -12 28 26 18 -32 4 -4 32 -20 -24 -28 14 8 -30 -26 -16 32 -6Z', '#ffc83d'),
  );

/**
 * Six pieces, because `fight` sets them 60 degrees apart: another number of them would leave a gap
 * in the ring or make pieces share a place.
 */
const bits = [
  icon('left-facing-fist', 84),
  icon('right-facing-fist', 84),
  icon('leaf-fluttering-in-wind', 70),
  icon('running-shoe', 66),
  icon('hibiscus', 66),
  icon('collision', 110),
];
function fight(): NodeDef {
  // Kept in a constant because the clip's tracks must point at the very node that hangs in the
  // tree below.
  const dust = picture('cloud', cloud(), at(0, -20));
  const thrown = bits.map((bit, i) => {
    // Degrees to radians: piece 0 gets 0, piece 1 gets 60 degrees, about 1.05.
    const turn = (i * 60 * Math.PI) / 180;
    // The ring is an ellipse around the cloud's own centre at y -20. Piece 1 lands at x 105, y
    // about 127, and piece 3 opposite piece 0 at x -210, y -20.
    return picture(`bit${i}`, bit, at(Math.cos(turn) * 210, -20 + Math.sin(turn) * 170));
  });
  // One looping clip moves the cloud and all the pieces, which keeps them in step. The pieces turn
  // by two whole rounds, so the loop closes without a jump in angle. Odd and even ones spin in
  // opposite directions and swell in turn: while one half is at 1.3, the other is near 0.7. The
  // cloud's scale has a time for each of its eight values, so a value added there needs a time as
  // well.
  return node(
    'fight',
    {},
    component(Clips, {
      clips: [
        {
          name: 'fight',
          length: 3,
          loop: true,
          tracks: [
            { node: dust, key: 'angle', values: [0, 14, -12, 10, -14, 12, -8, 0] },
            { node: dust, key: 'scale', values: [0.6, 1.3, 1.1, 1.35, 1.15, 1.3, 1.1, 1.25], times: [0, 0.1, 0.2, 0.35, 0.5, 0.65, 0.8, 1] },
            ...thrown.map((bit, i) => ({ node: bit, key: 'angle' as const, values: [0, i % 2 ? 720 : -720] })),
            ...thrown.map((bit, i) => ({ node: bit, key: 'scale' as const, values: i % 2 ? [0.6, 1.3, 0.7, 1.3, 0.7] : [1.3, 0.7, 1.3, 0.7, 1.3] })),
          ],
        },
      ],
    }),
    dust,
    thrown,
    node('guest', at(-246, -440, { scale: 1.5 })),
    picture('popcorn', icon('popcorn', 96), at(-160, -390), forever(0.6, { angle: [-6, 6, -6] })),
  );
}

/**
 * The table shares the couple's height and comes after them, so it stands in front of their
 * figures. `role1` and `role2` hold nothing yet; the controller looks for the speakers' mouths in
 * the first child of each, which must therefore be the figure. In `cg` the wedding has index 0 and
 * the fight index 1, and -1 is the index of neither.
 */
export const end = node(
  'end',
  { active: false },
  picture('teahouse', teahouse()),
  picture('banner', field(330, 66, '#ffc83d', 12), at(0, 410), text('words', '第一次见面，请多关照', 28)),
  node('couple', at(0, -330, { scale: 1.45 }), node('role1', at(-124, 0)), node('role2', at(124, 0))),
  node(
    'tea',
    at(0, -330),
    picture('table', coveredTable('#ffe0a8', 300)),
    picture('pot', icon('teapot', 84), at(0, 104)),
    picture('left', icon('teacup-without-handle', 54), at(-86, 88)),
    picture('right', icon('teacup-without-handle', 54), at(86, 88)),
  ),
  choice('cg', {}, -1, node('wedding', {}, photograph(), ...confettiRain()), fight()),
);

/** Shows when time is over. */
export const late = node(
  'late',
  at(0, 66, { active: false }),
  picture('phone', field(560, 250, '#fffaf0', 30), at(0, 250)),
  picture('heart', icon('broken-heart', 84), at(-210, 268), forever(0.8, { scale: [1, 1.2, 1] })),
  text('who', '相亲对象', 30, at(44, 320, { color: 0x9a7a5a })),
  text('words', '等你三小时，我回家了', 38, at(44, 262)),
  text('more', '对方已把你删除', 28, at(44, 196, { color: 0xd8302c })),
);
