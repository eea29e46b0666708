/*
 * Furnishes a living room with twelve things that cannot be, and lays an invisible mark over each
 * for the controller to listen to. One table pairs every such thing with the size of its mark, and
 * both lists for the controller come from it, so their indices agree. Things made of several
 * layers are nodes of their own, so that they move as one. The sleeper's faces and the flood are
 * in the tree from the start and are merely switched on when needed.
 */
import { grandfather } from '../../art/cast';
import { icon } from '../../art/icon';
import { exclamationMark, silenceMark, sleepMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import type { Mood } from '../../art/people';
import { room } from '../../art/places';
import { finger, foundRing } from '../../art/shapes';
import { birdcage } from '../../art/things/boxes';
import { flames } from '../../art/things/fire';
import { vase } from '../../art/things/household';
import { beating, breathing, forever } from '../../art/things/moving';
import { sofa } from '../../art/things/seats';
import { curtains } from '../../art/things/wall';
import { at, Clips, component, type NodeDef, node, type Picture, placeOf } from '../../engine';
import { clip } from '../../sound/clip';
import { pop } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { foundCounter } from '../toolkit/scene';
import {
  bananaPhone,
  bowl,
  bowlGlass,
  burgerPlant,
  chargingCat,
  coffeeTable,
  dayAndNight,
  fireplace,
  impossibleDay,
  leakingSea,
  pond,
  ripples,
  slippers,
  sneaker,
  flood as water,
  yarnBasket,
} from './art';
import { lv650_LevelCtrl } from './lv650_LevelCtrl';

const skies = picture('skies', dayAndNight(), at(-205, 262, { scale: 1.15 }));
const sea = picture('sea', leakingSea(), at(30, 226));
/**
 * The number is a child of the sheet and shakes along with it when it is found.
 */
const date = picture('date', impossibleDay(), at(178, 318), text('day', '32', 50, at(0, -20)));
/**
 * The bars come after the fish, so it swims behind them.
 */
const cage = node(
  'cage',
  at(288, 262),
  picture('fish', icon('tropical-fish', 62), at(0, -8), forever(2.4, { x: [-10, 12, -10], y: [0, 6, 0, -6, 0] })),
  picture('bars', birdcage().sized(122)),
);
/**
 * The chick bobs between the water and the glass, whose pictures share one canvas and so fit each
 * other without any offset.
 */
const diver = node(
  'diver',
  at(148, 146),
  picture('water', bowl()),
  picture('chick', icon('baby-chick', 54), at(-4, -12), forever(2, { y: [0, 5, 0] })),
  picture('glass', bowlGlass()),
);
const snowman = picture('snowman', icon('snowman-without-snow', 138), at(212, -66), forever(1.6, { angle: [0, 3, 0, -3, 0] }));
const plant = picture('plant', burgerPlant().sized(108), at(300, -60));
const shoe = picture('shoe', sneaker().sized(62), at(-66, -120));
/**
 * Only the duck moves. The ripples lie still over its lower part, so it seems to dip into the
 * water.
 */
const swimmer = node(
  'swimmer',
  at(-150, -244),
  picture('duck', icon('duck', 92), at(0, 8), forever(1.8, { y: [0, -5, 0] })),
  picture('water', ripples(), at(0, -34)),
);
const table = picture('table', coffeeTable(), at(190, -296));
const phone = picture('phone', bananaPhone().sized(84), at(130, -216));
const cat = picture('cat', chargingCat().sized(240), at(30, -420));

/** What cannot be, with the size of its mark, and how far the mark's middle is from that of the picture. */
const oddities: readonly (readonly [thing: NodeDef, width: number, height: number, dx?: number, dy?: number])[] = [
  [skies, 180, 180],
  [sea, 150, 200, 0, -10],
  [date, 100, 110],
  [cage, 124, 150],
  [diver, 100, 100],
  [snowman, 120, 140],
  [plant, 96, 150, 4, 20],
  [shoe, 90, 90],
  [swimmer, 130, 120],
  [table, 96, 90, 78, -4],
  [phone, 100, 90],
  [cat, 150, 130, -50],
];
/**
 * Marks start at opacity 0 but stay active, as they have to take touches before they are seen. The
 * offsets default to 0; the table's mark lies at 190 + 78 = 268 and -296 - 4 = -300, over the
 * turtle alone. The controller finds a thing by its mark's index and counts to a fixed 12, so a
 * thirteenth row would need a change there.
 */
const itemList = oddities.map(([thing, width, height, dx = 0, dy = 0]) => {
  const { x, y } = placeOf(thing);
  return picture(`${thing.name}Mark`, foundRing(), at(x + dx, y + dy, { width, height, opacity: 0 }));
});

/**
 * A head alone, as wide a picture as the sleeper's whole figure, laid over his sleeping face when
 * it is switched on.
 */
const sleepy = (name: string, mood: Mood, mark: Picture): NodeDef =>
  picture(name, grandfather.head(mood, 'sitting').sized(176), { active: false }, picture('mark', mark, at(72, 100), beating()));
const snore = picture('snore', sleepMark(44), at(66, 96), forever(2.4, { x: [0, 22], y: [0, 40], opacity: [0, 255, 0] }));
const annoyed = sleepy('annoyed', 'suspicious', silenceMark(56));
const awake = sleepy('awake', 'shocked', exclamationMark(64));
/**
 * 'peek' ends as it began, with the snore on and the annoyed face off, so it can be played again.
 * 'wake' switches both off itself, because the last touch may come while a 'peek' is still
 * running.
 */
const dreaming = component(Clips, {
  clips: [
    {
      name: 'peek',
      length: 1.3,
      tracks: [
        { key: 'active', values: [1, 1, 1, 0], node: annoyed },
        { key: 'active', values: [0, 0, 0, 1], node: snore },
      ],
    },
    {
      name: 'wake',
      length: 0.4,
      tracks: [
        { key: 'active', values: [0], node: annoyed },
        { key: 'active', values: [0], node: snore },
        { key: 'active', values: [1], node: awake },
        { key: 'y', values: [0, 46, 0], easing: 'sineOut' },
      ],
    },
  ],
});
/**
 * The outer node stands at the origin, so the jump from 0 to 46 and back fits it. The real place
 * is set on the inner picture, which also breathes.
 */
const sleeper = node(
  'dreamer',
  {},
  dreaming,
  picture('sleeper', grandfather.whole('sleeping', 'sitting').sized(176), at(-206, 40), breathing(), snore, annoyed, awake),
);

const couch = picture('sofa', sofa('#5fb3a0'), at(-194, -40, { scale: 0.8 }));
/**
 * It is 860 high, so its upper edge waits at -1230 + 430 = -800. The controller raises it by 760,
 * which brings the edge to -40, the height of the sofa's middle.
 */
const flood = picture(
  'flood',
  water(),
  at(0, -1230, { active: false }),
  text('words', '海水都上沙发了，快起床！', 44, at(0, 290, { color: 0xffffff })),
);

const { plate, count } = foundCounter(icon('magnifying-glass-tilted-left'));
const guide = node('guide', {}, outlined('words', '哪里不对劲？点它！', 40, at(-60, -172)), picture('finger', finger(96), at(244, -130), beating()));

/**
 * The marks lie above all the things but under the flood, the counter and the guide. `sleeper` is
 * the set of clips, while `floating` holds the node itself, because one is played and the other is
 * moved.
 */
export default template('lv650', lv650_LevelCtrl, {
  music: false,
  sounds: [clip('lv650_click', pop())],
  nodes: [
    picture('room', room({ wall: '#ffe6b8', floor: '#dfa76c', paper: 'stripes' })),
    skies,
    picture('curtains', curtains(0, '#ff9a7a', 300, 300), at(-205, 262)),
    date,
    couch,
    sleeper,
    shoe,
    picture('fireplace', fireplace(), at(72, -8)),
    picture('fire', flames().sized(78), at(72, -54), forever(0.5, { scaleY: [1, 1.1, 0.96, 1], scaleX: [1, 0.95, 1.04, 1] })),
    sea,
    picture('drop', icon('droplet', 22), at(-6, 176), forever(1.1, { y: [0, -66], opacity: [255, 255, 0] })),
    picture('vase', vase(46), at(-14, 122)),
    diver,
    cage,
    plant,
    snowman,
    picture('pond', pond(), at(-138, -276)),
    swimmer,
    table,
    phone,
    picture('teapot', icon('teapot', 70), at(236, -214)),
    picture('yarn', yarnBasket(), at(-270, -414)),
    cat,
    picture('slippers', slippers(), at(274, -432)),
    node('marks', {}, ...itemList),
    flood,
    plate,
    guide,
  ],
  props: {
    itemList,
    oddities: oddities.map(([thing]) => thing),
    guide,
    showResult: labelOf(count),
    sleeper: dreaming,
    flood,
    floating: [couch, sleeper, swimmer],
  },
});
