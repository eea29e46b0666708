/*
 * Builds the bowl scene as a tree of nodes and hands it to the template together with the
 * controller class. Each part is a constant that stands once in the list of nodes and, if the
 * controller needs it, again under props, whose keys match the controller's fields. The controller
 * finds dishes, bites, portions and plates by index and faces by name, so order and names here are
 * part of the logic. Whatever has to be won or comes at the end starts hidden, and the controller
 * switches it on.
 */
import { icon } from '../../art/icon';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import type { Mood } from '../../art/people';
import { bubble } from '../../art/shapes';
import { kettle } from '../../art/things/household';
import { eatingArm } from '../../art/things/kitchen';
import { forever } from '../../art/things/moving';
import { at, Clips, component, node, type Picture, type Place, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { template } from '../toolkit/frame';
import { choice, openMouth, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_4_levelCtrl } from './lv516_4_levelCtrl';

const hidden = { active: false } as const;

/**
 * The place in this list is the dish's id. The leg must stay first, as id 0 alarms the hen, and
 * there must be seven entries, so that egg, chives and mushroom get the ids 7, 8 and 9 that the
 * controller uses.
 */
const atHand: readonly (readonly [Picture, string])[] = [
  [icon('poultry-leg'), '鸡腿'],
  [icon('fish'), '咸鱼'],
  [icon('fried-shrimp'), '炸虾'],
  [icon('cut-of-meat'), '牛排'],
  [icon('hot-pepper'), '辣椒'],
  [icon('tomato'), '番茄'],
  [icon('eggplant'), '茄子'],
];
/**
 * The seven dishes come before the three tools, so slice(0, 7) and slice(7) below can part them.
 * The tools keep the order grain, scissors, kettle, which has to match hen, pot, log in places.
 */
const { items, cards } = shelf([...atHand, [icon('sheaf-of-rice'), '稻谷'], [icon('scissors'), '剪刀'], [kettle(100, '#5fb0d8'), '水壶']], -276, {
  size: 80,
  columns: 5,
  gap: 4,
});
/**
 * The controller waits for this clip before it hides the kettle and grows the mushroom, so a
 * longer clip also delays the mushroom.
 */
const pouring = { name: 'lv516_4_kettle', length: 1.2, tracks: [{ key: 'angle' as const, values: [0, 20, 14, 22, 0] }] };

// --- she and her bowl ---------------------------------------------------------------------------------------------------------

const face = (name: string, mood: Mood) => picture(name, art.eater.head(mood));
const people = node(
  'people',
  at(0, -90),
  picture('sleeves', art.sleeves(), at(0, 130)),
  node(
    'she',
    at(0, 236, { scale: 1.1 }),
    picture('body', art.eater.body()),
    choice('face', {}, 0, face('hungry', 'sad'), face('cross', 'angry'), face('eager', 'delighted'), face('full', 'smug'), face('starved', 'dizzy')),
    openMouth(art.eater),
  ),
);
/**
 * Ordered from the top down, because each bite hides the portion at the current step: the one at
 * height 96 goes first and the row at height 8 last. Ten portions match the ten dishes.
 */
const heap = [
  [0, 96],
  [-44, 66],
  [46, 66],
  [-88, 36],
  [0, 40],
  [88, 36],
  [-122, 8],
  [-42, 8],
  [42, 8],
  [122, 8],
] as const;
/**
 * Each portion's z is its negated height, -96 for the top one and -8 for the lowest row. That sets
 * the depth without touching the order of the children, which is the order of eating.
 */
const bowl = node(
  'bowl',
  at(0, -40),
  picture('back', art.bowlBack(), at(0, 2)),
  node(
    'portions',
    {},
    heap
      .map(([x, y], i) => picture(`rice${i}`, art.ricePortion(), at(x, y)))
      .map((def, i) => ({ ...def, place: { ...def.place, z: -(heap[i]?.[1] ?? 0) } })),
  ),
  picture('front', art.bowlFront(), at(0, -72)),
  // Her mouth counts, too.
  node('rect', at(0, 70, { width: 380, height: 420 })),
);
/**
 * Starts without a picture: takeBite puts the dish's entry from rices into this Sprite before it
 * shows the node.
 */
const bite = node('bite', at(-100, -82, hidden), component(Sprite));
/**
 * The bite is a child of the arm, so it swings along to her mouth. The arm's anchor lies near a
 * corner of its picture, where the elbow is, and the whole node turns about that point.
 */
const handleft = node(
  'handleft',
  at(120, 70),
  bite,
  picture('arm', eatingArm(art.SLEEVE), { anchorX: 0.9, anchorY: 0.88 }),
  picture('elbow', art.elbow()),
);
/**
 * The quarter turn sits on the inner picture because handstate sets the outer node's angle back to
 * 0.
 */
const handright = node('handright', at(-164, -44), picture('hand', art.fingers(), at(0, 0, { angle: -90, scale: 0.8 })));

// --- what has to be won ---------------------------------------------------------------------------------------------------------------

const hen = picture('hen', icon('chicken', 150), at(-268, 60), component(Alive), node('rect', at(0, -20, { width: 180, height: 200 })));
const egg = picture('egg', icon('egg', 66), at(-272, -34, hidden));
const { pot: SHELF } = art.SHELVES;
const chives = picture('chives', art.chives(), at(272, SHELF + 99));
const stubble = picture('stubble', art.stubble(), at(272, SHELF + 81, hidden));
const flowerPot = picture('pot', art.flowerPot(), at(272, SHELF + 43), component(Alive), node('rect', at(0, 50, { width: 160, height: 200 })));
const pouringKettle = picture(
  'kettle',
  kettle(110, '#5fb0d8'),
  at(-200, -70, { angle: 45, ...hidden }),
  component(Clips, { clips: [pouring] }),
  picture('drops', icon('sweat-droplets', 60), at(-64, 10, { angle: 120 })),
);
const log = picture('log', art.log(), at(-262, -160), component(Alive), node('rect', { width: 200, height: 110 }));
const mushroom = picture('mushroom', icon('brown-mushroom', 72), at(-262, -104, hidden));
/**
 * Plates pile up in two columns, 11 higher for each pair: plate 5 stands at x 46, y 22. They
 * appear in child order, one per dish eaten.
 */
const pile = node(
  'pile',
  at(256, -160),
  Array.from({ length: 10 }, (_, i) => picture(`plate${i}`, art.emptyPlate(), at(i % 2 ? 46 : -46, Math.floor(i / 2) * 11, hidden))),
);

const eaten = outlined('eaten', '0/10', 32, at(256, -188));

const spoken = (name: string, words: string, width: number, place: Place) =>
  picture(name, bubble(width, 84), place, text('text', words, 32, at(0, 10)));
/**
 * -1 shows neither bubble at first, the same value with which calmHen silences the hen.
 */
const cackle = choice('cackle', at(-262, 178), -1, spoken('gasps', '咯？！', 140, {}), spoken('pleads', '别看我！', 180, {}));
const dessert = spoken('dessert', '甜点有鸡吗？', 260, at(0, 374, hidden));
const vision = node(
  'vision',
  hidden,
  spoken('words', '我看见牛了……', 280, at(0, 374)),
  picture('cow', icon('cow', 124), at(146, 196), forever(2, { y: [0, 16, 0], opacity: [235, 170, 235] })),
);

/**
 * dishes and rices run in parallel: index 8 is the chives in both, so a change in one needs the
 * same change in the other.
 */
export default template('516_lv_4', lv516_4_levelCtrl, {
  lines,
  music: false,
  bubbles: [at(0, 316, { width: 420 })],
  speakers: ['child'],
  guide: { from: { x: -216, y: -258 }, to: { x: 0, y: 20 }, hint: '把菜拖进饭碗', hintAt: { x: 0, y: -104 } },
  nodes: [
    node('scene', { width: 720, height: 1700 }, component(ShowTapOnRect), picture('kitchen', art.kitchen())),
    people,
    picture('table', art.table(), at(0, -178)),
    picture('nest', art.nest(), at(-262, -26)),
    hen,
    egg,
    stubble,
    chives,
    flowerPot,
    log,
    mushroom,
    pile,
    eaten,
    bowl,
    handright,
    handleft,
    pouringKettle,
    cards,
    items,
    cackle,
    dessert,
    vision,
  ],
  props: {
    people,
    bowl,
    handleft,
    handright,
    dishes: [...items.slice(0, 7), egg, chives, mushroom],
    rices: [...atHand.map(([shown]) => shown.sized(54)), icon('egg', 54), art.chives().sized(46), icon('brown-mushroom', 54)],
    tools: items.slice(7),
    kettle: pouringKettle,
    stubble,
    places: [hen, flowerPot, log],
    pile,
    eaten: labelOf(eaten),
    cackle,
    dessert,
    vision,
  },
});

export { help } from './help';
