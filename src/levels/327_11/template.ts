/*
 * Builds the scene for a level in which dirty garments are dragged onto whoever or whatever can
 * wash them, and passes it to the controller with its sounds, guide and props. One builder gives
 * each washer three looks and the same wash and idle clips, so the controller can drive a kettle
 * and a person alike. Openers wrap the washers that start hidden; their clip only moves the cover,
 * while the controller switches their children on. Names and child order matter: the controller
 * finds parts by name and pairs dirty with clean garments by index.
 */
import { icon } from '../../art/icon';
import { block, picture } from '../../art/nodes';
import { thought } from '../../art/shapes';
import { breathing, confettiRain, forever } from '../../art/things/moving';
import { at, type ClipMotion, Clips, component, type DefOf, type NodeDef, node, type Place, type Rect, type Track } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import type { Washer } from './lines';
import { lv327_11_LevelCtrl } from './lv327_11_LevelCtrl';

const shows = (node: NodeDef, value: 0 | 1): DefOf<Track> => ({ node, key: 'active', values: [value] });
/**
 * Visible for 99% of the clip and gone at its end: in the 1.6 second wash that means until about
 * 1.58 seconds.
 */
const untilDone = (node: NodeDef): readonly DefOf<Track>[] => [{ node, key: 'active', values: [1, 1, 0], times: [0, 0.99, 1] }];
/**
 * The drag system and the node list below must share this one definition. It is listed after the
 * garments, the hammer and the cat, so that what is being dragged is drawn over them.
 */
const dragLayer = node('dragLayer', {});

/** What is special about one who washes. */
interface Own {
  readonly active?: boolean;
  /** Behind them. */
  readonly nodes?: readonly NodeDef[];
  /** What else moves while they wash. */
  readonly washing?: readonly DefOf<Track>[];
  /** What happens before they can wash. */
  readonly clips?: (laundry: NodeDef) => readonly DefOf<ClipMotion>[];
}

/** Somebody who can be given a garment, how high they wash it, and how large it is there. */
function washer(
  name: Washer,
  { x, y, width, height }: Rect,
  tub: number,
  size = 70,
  { active = true, nodes = [], washing = [], clips = () => [] }: Own = {},
): NodeDef {
  // The order of the looks is fixed: waiting, washing, done. Only the first is visible at the
  // start, and only it breathes. The cast restores the length that map() loses, so each washer
  // needs exactly three pictures.
  const [before, busy, after] = art.looks[name].map((look, i) => picture(`look${i}`, look, { active: i === 0 }, i ? [] : breathing())) as [
    NodeDef,
    NodeDef,
    NodeDef,
  ];
  // Garment 0 is only a starting picture. The controller finds this node by its name and gives its
  // sprite the picture of the dropped garment before a clip shows it.
  const laundry = picture('laundry', art.garments[0]!, at(0, tub, { width: size, height: size, active: false }));
  // Half as large again as the garment and a third of its size lower: with size 60 and tub -44 the
  // suds measure 90 and sit at -64.
  const suds = picture('suds', art.suds().sized(size * 1.5), at(0, tub - size / 3, { active: false }));
  // Ends with the busy look and the suds still on, so that they stay while the washer speaks. The
  // controller plays idle after the speech to clear them.
  const wash: DefOf<ClipMotion> = {
    name: 'wash',
    length: 1.6,
    tracks: [
      shows(before, 0),
      shows(busy, 1),
      shows(suds, 1),
      ...untilDone(laundry),
      { node: laundry, key: 'angle', values: [0, 24, -24, 24, -24, 24, -24, 0] },
      { node: laundry, key: 'y', values: [0, 10, 0, 10, 0, 10, 0, 10, 0] },
      { node: suds, key: 'scale', values: [0.6, 1.1, 0.9, 1.15, 0.95, 1.1, 1] },
      ...washing,
    ],
  };
  const idle: DefOf<ClipMotion> = {
    name: 'idle',
    length: 0.5,
    tracks: [shows(busy, 0), shows(suds, 0), shows(after, 1), { node: after, key: 'scaleY', values: [0.9, 1.06, 1] }],
  };
  // The name must be the washer's key in the lines, because the controller looks up both its
  // property and its remark by it. Later children cover earlier ones: extra nodes lie behind the
  // looks, laundry and suds in front.
  return node(
    name,
    at(x, y, { width, height, active }),
    component(Clips, { clips: [wash, idle, ...clips(laundry)] }),
    component(Alive),
    ...nodes,
    before,
    busy,
    after,
    laundry,
    suds,
  );
}

/** Somebody is behind it: they show with the clip. */
const opener = (name: string, place: Place, tracks: readonly DefOf<Track>[], ...contents: readonly NodeDef[]): NodeDef =>
  node(name, place, component(Clips, { clips: [{ name: 'open', length: 0.5, tracks }] }), ...contents);
/**
 * Shrinks the leaf towards its anchor, so the anchor has to lie on the hinge side. What remains at
 * the end is a narrow strip there, 12% of the width unless told otherwise.
 */
const swings = (leaf: NodeDef, to = 0.12): DefOf<Track> => ({ node: leaf, key: 'scaleX', values: [1, to], easing: 'quadOut' });
/**
 * An inactive washer cannot be given anything, since the controller tests activeInTree. Opening
 * activates the direct children only, so a hidden washer must sit directly inside its opener.
 */
const hidden: Own = { active: false };

const outside = washer('outside', { x: 0, y: 0, width: 160, height: 170 }, -44, 60, hidden);
const shutters = [picture('left', art.shutter(), at(-81, 0, { anchorX: 0 })), picture('right', art.shutter(), at(81, 0, { anchorX: 1 }))];
const windowNode = opener(
  'windowNode',
  at(-250, 300, { width: 172, height: 182 }),
  shutters.map((leaf) => swings(leaf)),
  picture('sky', art.rainySky()),
  outside,
  ...shutters,
);

const deliveryMan = washer('deliveryMan', { x: 4, y: -8, width: 110, height: 200 }, -22, 54, hidden);
const leaf = picture('leaf', art.frontDoor(), at(-60, -2, { anchorX: 0 }));
const door = opener('door', at(-62, 92, { width: 136, height: 216 }), [swings(leaf)], picture('outdoors', art.outdoors()), deliveryMan, leaf);

const manInShower = washer('manInShower', { x: -48, y: -12, width: 96, height: 190 }, -22, 52, hidden);
const toilet = washer('toilet', { x: 52, y: -28, width: 96, height: 156 }, 12, 52, hidden);
const glass = picture('glass', art.slidingDoor(), at(-99, -2, { anchorX: 0 }));
const bathroomDoor = opener(
  'bathroomDoor',
  at(-248, 92, { width: 214, height: 218 }),
  [swings(glass, 0.06)],
  picture('bathroom', art.bathroom()),
  manInShower,
  toilet,
  glass,
);

const manInWall = washer('manInWall', { x: 0, y: -4, width: 150, height: 150 }, -50, 56, hidden);
const bricks = picture('bricks', art.bricks());
/**
 * The bricks hop up by 12 before they drop, and stay opaque during the hop. The hole starts
 * inactive and appears together with the man, because opening switches on all the children.
 */
const wall = opener(
  'wall',
  at(196, 282, { width: 190, height: 170 }),
  [
    { node: bricks, key: 'y', values: [0, 12, -130], easing: 'quadIn' },
    { node: bricks, key: 'angle', values: [0, -4, 20] },
    { node: bricks, key: 'opacity', values: [255, 255, 0] },
  ],
  picture('hole', art.hole(), { active: false }),
  manInWall,
  bricks,
);

const wish = picture('wish', thought(190, 172), at(10, 140, { active: false }), picture('mop', art.wish(), at(0, 22)));
/**
 * Stands in for the real cat, which the controller keeps hidden during the wash and brings back
 * wet once the clip has ended.
 */
const mopping = picture('mopping', art.cat(true), at(0, 74, { active: false }));
const mopBucket = washer('mopBucket', { x: 118, y: -200, width: 130, height: 130 }, 34, 66, {
  nodes: [mopping, wish],
  washing: [shows(wish, 0), ...untilDone(mopping), { node: mopping, key: 'angle', values: [0, 18, -18, 18, -18, 18, -18, 0] }],
  // Elsewhere the wash clip shows the laundry, but the bucket waits for the cat. This clip puts
  // the garment in and shows the wish in the meantime; wash later removes the wish.
  clips: (laundry) => [
    { name: 'putClothes', length: 0.4, tracks: [shows(laundry, 1), shows(wish, 1), { node: wish, key: 'scale', values: [0.4, 1.1, 1] }] },
  ],
});

const airConditioner = washer('airConditioner', { x: -28, y: 330, width: 214, height: 90 }, -56, 66);
const fishTank = washer('fishTank', { x: 92, y: 84, width: 150, height: 200 }, 40, 52);
/**
 * The guide's hand ends at (262, 60), just below this position, so the two have to move together.
 */
const washingMachine = washer('washingMachine', { x: 262, y: 70, width: 150, height: 174 }, -16, 62);
const female = washer('female', { x: -296, y: -158, width: 92, height: 200 }, -42, 58);
const child = washer('child', { x: -196, y: -158, width: 84, height: 200 }, -60, 50);
const male = washer('male', { x: -94, y: -158, width: 92, height: 200 }, -42, 58);
const kettle = washer('kettle', { x: 14, y: -206, width: 100, height: 112 }, 50, 56);

const hammer = picture('hammer', icon('hammer', 84), at(314, -214));
/**
 * The controller picks the look by number, 1 after mopping, so dry must stay first and wet second.
 */
const cat = node(
  'cat',
  at(226, -172, { width: 100, height: 180 }),
  choice('looks', {}, 0, picture('dry', art.cat(false)), picture('wet', art.cat(true))),
);

// --- the clothes lines ------------------------------------------------------------------------------------------------

const rows = [
  { y: -330, pegs: [-3, -2, -1, 0, 1, 2, 3].map((i) => i * 98) },
  { y: -430, pegs: [-3, -2, -1, 0, 1, 2].map((i) => i * 98) },
];
/**
 * Seven pegs and then six: index 0 hangs at (-294, -330), index 7 below it at (-294, -430) and
 * index 12 at (196, -430).
 */
const pegs = rows.flatMap(({ y, pegs }) => pegs.map((x) => ({ x, y })));
const dirtyClothes = node('dirtyClothes', {}, ...pegs.map((peg, i) => picture(`garment${i}`, art.dirty(art.garments[i]!, i).sized(86), peg)));
/**
 * Uses the same pegs in the same order, so a garment returns to the place it was taken from. The
 * number of children is also what the controller counts up to for the win, so there must be as
 * many washers.
 */
const cleanClothes = node(
  'cleanClothes',
  {},
  ...pegs.map(({ x, y }, i) =>
    picture(`garment${i}`, art.garments[i]!.sized(86), at(x, y, { active: false }), picture('sparkles', icon('sparkles', 36), at(30, 26))),
  ),
);

/**
 * Takes the free place at the right end of the lower line. The anchor at the top makes it swing
 * from where it hangs.
 */
const hungCat = picture('hungCat', art.hungCat(), at(300, -374, { anchorY: 1 }), forever(2, { angle: [-7, 7, -7] }, { easing: 'sineInOut' }));
const party = node('party', { active: false }, hungCat, ...confettiRain());
const bubble = dialogBubble(0, at(0, 0, { width: 250 }));

export default template('327_lv_11', lv327_11_LevelCtrl, {
  sounds: [
    clip('lv316_successS', fx.right()),
    clip('327_11_wash', fx.bubbles(1.6)),
    clip('327_11_open', fx.door()),
    clip('327_11_smash', fx.smash()),
    clip('327_11_cat', fx.cat()),
  ],
  guide: { from: { x: -98, y: -350 }, to: { x: 262, y: 60 }, hint: '脏衣服，拖给谁都行', hintAt: { x: 0, y: 424 } },
  nodes: [
    component(DragSys, { dropsOnItself: true, dragLayer }),
    component(DialogSys, { overtakenEnd: true }),
    // Long phones show more floor than the yard has.
    block('floor', art.FLOOR, 720, 700, at(0, -700)),
    picture('yard', art.yard(), at(0, art.RAISED)),
    windowNode,
    airConditioner,
    wall,
    bathroomDoor,
    door,
    fishTank,
    washingMachine,
    female,
    child,
    male,
    kettle,
    mopBucket,
    ...rows.map(({ y, pegs }, i) => picture(`line${i}`, art.clothesLine(pegs), at(0, y + 42))),
    cleanClothes,
    dirtyClothes,
    hammer,
    cat,
    dragLayer,
    node('bubbles', {}, bubble),
    party,
  ],
  props: {
    dirtyClothes,
    door,
    windowNode,
    bathroomDoor,
    hammer,
    cat,
    wall,
    manInWall,
    deliveryMan,
    outside,
    toilet,
    manInShower,
    airConditioner,
    fishTank,
    washingMachine,
    child,
    female,
    male,
    kettle,
    mopBucket,
    cleanClothes,
    bubble,
    party,
    hungCat,
  },
});

export { help } from './help';
