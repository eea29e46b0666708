/*
 * Builds the room and everything in it for the controller. The list of homes feeds both the
 * dancers in map and the rings in quan, so a ring lies where its banana stands. Node names are
 * data: lv618_ItemId reads its number from them, 1 to 12 for bananas and 21 to 24 for covers. What
 * hides a banana is mostly the order of the nodes, as later ones are painted over earlier ones.
 */
import { drawing } from '../../art/drawing';
import { icon } from '../../art/icon';
import { heartMark, musicMark } from '../../art/marks';
import { labelOf, outlined, picture } from '../../art/nodes';
import { person } from '../../art/people';
import { room } from '../../art/places';
import { finger, foundRing } from '../../art/shapes';
import { birdcage } from '../../art/things/boxes';
import { bookcase, cabinet, wallShelf } from '../../art/things/cupboards';
import { beating, forever } from '../../art/things/moving';
import { sofa } from '../../art/things/seats';
import { loudspeaker } from '../../art/things/stage';
import { curtains, frame, window } from '../../art/things/wall';
import { at, Clips, component, type NodeDef, node, type Place, type Point, Skeleton, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip, endless } from '../../sound/clip';
import { bird, cloth, cupboard, curtain, found } from '../../sound/effects';
import { dance } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { choice, foundCounter } from '../toolkit/scene';
import { arm, banana, barTable, beam, danceFloor, drape, dustSheet, type Outfit, recordPlayer, rolledRug, rolledRugFront, slippers } from './art';
import { Decoy } from './Decoy';
import { lv618_ItemId, lv618_LevelCtrl } from './lv618_LevelCtrl';

/**
 * Used for the cabinet and for the tenth home, so that banana's ring appears on the cabinet.
 */
const cabinetAt: Point = { x: -216, y: -356 };

/** Where each banana dances, the first one first. */
const homes: readonly (readonly [x: number, y: number, outfit: Outfit])[] = [
  [186, 330, 'shades'],
  [-110, 62, 'headband'],
  [26, -34, 'afro'],
  [295, 230, 'bow'],
  [196, 52, 'shades'],
  [88, 256, 'bow'],
  [214, -246, 'afro'],
  [300, -226, 'headband'],
  [282, 20, 'shades'],
  [cabinetAt.x, cabinetAt.y, 'bow'],
  [96, -418, 'headband'],
  [-250, 196, 'afro'],
];

/** A banana and its four dances. Only its body moves, so that a finger finds it where it stands. */
function dancer(i: number, more: Place = {}): NodeDef {
  // Figures count from 1 and the list from 0: banana 10 takes homes[9].
  const [x, y, outfit] = homes[i - 1] as (typeof homes)[number];
  // The anchor is the shoulder: 0.85 of the arm's height of 40, counted from below, is 6 from the
  // top, just where its line begins.
  const left = picture('left', arm(), at(-22, 4, { anchorY: 0.85, angle: -50 }));
  const right = picture('right', arm(), at(18, 4, { anchorY: 0.85, angle: 50 }));
  const body = picture('body', banana(outfit), {}, left, right);
  // The controller's file asks for these dances by name, dh1 to dh4. Each ends in the pose it
  // began with, a full turn counting as upright, so one can follow another without a jump. Speeds
  // run from 0.84 for the first banana to 1.28 for the twelfth.
  const dances = component(Skeleton, {
    // Nobody dances quite like the others.
    speed: 0.8 + i * 0.04,
    motions: [
      {
        name: 'dh1',
        length: 0.9,
        tracks: [
          { key: 'angle', values: [0, 12, 0, -12, 0], node: body },
          { key: 'angle', values: [0, -60, 0, 30, 0], node: left },
        ],
      },
      {
        name: 'dh2',
        length: 0.7,
        tracks: [
          { key: 'y', values: [0, 14, 0, 14, 0], node: body },
          { key: 'angle', values: [0, 70, 0, 70, 0], node: right },
        ],
      },
      { name: 'dh3', length: 0.8, tracks: [{ key: 'scaleX', values: [1, 1, -1, -1, 1], times: [0, 0.42, 0.5, 0.92, 1], node: body }] },
      {
        name: 'dh4',
        length: 1.2,
        tracks: [
          { key: 'angle', values: [0, 360], node: body },
          { key: 'scale', values: [1, 1.2, 1], node: body },
        ],
      },
    ],
  });
  // The item looks for the Skeleton on its own node, so both components have to sit here. The
  // extras come last to let banana 10 use 0, 0: it is a child of the cabinet, which is already in
  // place.
  return node(`${i}`, at(x, y, { width: 84, height: 110, scale: 0.8, ...more }), component(lv618_ItemId), dances, body);
}

/**
 * Takes the taps for its area and has no picture of its own. The controller addresses the contents
 * by index, so their order matters: the sheet, the shut cabinet and the drape are child 0, and the
 * open cabinet is child 1.
 */
const cover = (id: number, { x, y }: Point, width: number, height: number, ...contents: NodeDef[]): NodeDef =>
  node(`${id}`, at(x, y, { width, height }), component(lv618_ItemId), ...contents);

/** Has no eyes for fruit tonight. */
const ape = person({ kind: 'monkey', skin: '#b0703c', clothes: 'jacket', colour: '#ff4f8f', second: '#ffd23e', extras: ['sunglasses'] });

/**
 * Stands 11 to the left of banana 4 and hides it. Once the cage has faded, the bird moves another
 * 35 to the left and uncovers it.
 */
const niao = picture('niao', icon('parrot', 84), at(284, 219));
/**
 * Kept apart from cover 23, which has no contents: the cover is tapped, but it is this cage that
 * hops and fades.
 */
const niaolong = picture('niaolong', birdcage().sized(150), at(284, 246));

/**
 * Each banana is listed before the thing that hides it, and a cover after its banana. Moving an
 * entry can therefore bring a banana into full view or bury it. Banana 8 comes between the rug and
 * its front and so seems to stick in the roll.
 */
const map = node(
  'map',
  {},
  picture('window', window('night'), at(-212, 258)),
  dancer(12),
  cover(24, { x: -212, y: 258 }, 240, 256, node('drape', {}, component(Sprite, { picture: drape(), fill: 'horizontal' }))),
  picture('rod', curtains(0, '#ff7a45', 290, 280), at(-212, 260)),
  dancer(6),
  picture('picture', frame(drawing(1, 1, '')), at(4, 290), picture('moon', icon('crescent-moon', 78), at(0, 3), component(Decoy))),
  dancer(1),
  picture('ball', icon('mirror-ball', 120), at(140, 356), forever(1.4, { scaleX: [1, 0.94, 1] })),
  // One banana is in the cage with the bird.
  dancer(4),
  // The cage's base hides all but its brackets. Once it has gone, the inmates stand on it.
  picture('shelf', wallShelf(130), at(284, 162)),
  niao,
  niaolong,
  cover(23, { x: 284, y: 246 }, 150, 200),
  dancer(2),
  picture('sofa', sofa('#ff9f45'), at(-194, -36, { scale: 0.8 })),
  dancer(3),
  picture('plant', icon('potted-plant', 130), at(-4, -60)),
  picture('bookcase', bookcase('#b98ae0'), at(150, 20, { scale: 0.75 })),
  dancer(5),
  picture('speaker', loudspeaker(), at(282, -66, { scale: 0.9 })),
  dancer(9),
  cover(21, { x: 282, y: -40 }, 150, 230, picture('sheet', dustSheet().sized(152))),
  cover(
    22,
    cabinetAt,
    250,
    170,
    picture('shut', cabinet(false, '#5fc0b0'), { scale: 0.9 }),
    node('open', { active: false }, picture('inside', cabinet(true, '#5fc0b0'), { scale: 0.9 }), dancer(10, at(0, 0))),
  ),
  picture('records', recordPlayer(), at(cabinetAt.x, -240), component(Alive)),
  picture('rug', rolledRug(), at(300, -330)),
  dancer(8),
  picture('rugFront', rolledRugFront(), at(300, -340)),
  dancer(7),
  picture('table', barTable(), at(150, -310)),
  picture('drink', icon('tropical-drink', 66), at(86, -226), component(Decoy)),
  picture('pineapple', icon('pineapple', 74), at(146, -222), component(Decoy)),
  dancer(11),
  picture('slippers', slippers(), at(130, -440)),
);

const step1 = picture('step1', ape.whole('happy', 'dancing1').sized(170));
const step2 = picture('step2', ape.whole('happy', 'dancing2').sized(170));
/**
 * The two tracks are opposites, so one pose goes as the other comes. Both pictures have the same
 * size, which keeps the ape from jumping.
 */
const dancing = component(Clips, {
  playOnLoad: true,
  clips: [
    {
      name: 'dance',
      length: 1,
      loop: true,
      tracks: [
        { key: 'active', values: [1, 0, 1], node: step1 },
        { key: 'active', values: [0, 1, 0], node: step2 },
      ],
    },
  ],
});

/**
 * Only x varies between the captions; the height under the ape is fixed.
 */
const said = (words: string, x: number) => outlined('words', words, 34, at(x, -148));
/** Dances until the bananas are found, or until he finds them himself. */
const monkey = choice(
  'monkey',
  {},
  0,
  node('dances', {}, dancing, step1, step2, picture('tune', musicMark(44), at(88, 100), forever(1.6, { y: [0, 40], opacity: [255, 0] }))),
  node(
    'joins',
    {},
    picture('figure', ape.with({ extras: [] }).whole('delighted', 'cheering').sized(170), {}, forever(0.5, { y: [0, 22, 0] })),
    picture('heart', heartMark(60), at(84, 96), beating()),
    said('一起跳！', 34),
  ),
  node('eats', {}, picture('figure', ape.whole('smug', 'offering', icon('banana', 110)).sized(170)), said('我先吃为敬！', 4)),
);

/**
 * The controller takes child id - 1, so the rings must keep the order of homes. A fill of 0 shows
 * nothing, and raising it to 1 draws the ring round the banana.
 */
const quan = node(
  'quan',
  {},
  homes.map(([x, y], i) => node(`${i + 1}`, at(x, y), component(Sprite, { picture: foundRing(104, '#fff23e'), fill: 'radial', fillRange: 0 }))),
);

/**
 * Wrapped in a node of its own below, because the first tap switches off the finger's parent.
 * Placed straight among the level's nodes, it would take its surroundings with it. It starts close
 * to banana 2.
 */
const guide = picture('finger', finger(90), at(-72, 4));
/**
 * The plate goes into the scene, while the label on count receives texts such as 3/12.
 */
const { plate, count } = foundCounter(icon('banana'));

/**
 * The keys of props are the controller's field names, and the clip names are those it plays. Map
 * and quan both sit at the origin, so homes mean the same point in either. The beams hang by their
 * upper ends near the mirror ball, at -34, 0 and 34 degrees, and swing in 5, 6 and 7 seconds so
 * that they drift apart.
 */
export default template('lv_618', lv618_LevelCtrl, {
  sounds: [
    clip('lv618_bgm', endless(dance(116, 16))),
    clip('lv618_right', found()),
    clip('lv618_bu', cloth()),
    clip('lv618_guizi', cupboard()),
    clip('lv618_bird', bird()),
    clip('lv618_cl', curtain(1)),
  ],
  nodes: [
    picture('room', room({ wall: '#6a45a8', floor: '#5a3a78', paper: 'stripes', ground: 'plain', skirting: '#9a78d8' })),
    picture('danceFloor', danceFloor(), at(0, -470)),
    ...['#ff7fd0', '#7fe0ff', '#fff07f'].map((colour, i) =>
      picture(`beam${i}`, beam(colour), at(140, 380, { anchorY: 1, angle: (i - 1) * 34 }), forever(5 + i, { angle: [-16, 16, -16] })),
    ),
    map,
    node('dancer', at(-46, -240, { width: 110, height: 190 }), component(Alive), monkey),
    quan,
    node('guide', {}, guide),
    plate,
  ],
  props: { map, quan, monkey, niaolong, niao, count: labelOf(count), guide },
});

export { help } from './help';
