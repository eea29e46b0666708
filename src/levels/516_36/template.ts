/*
 * Puts the level together: it builds the two sides of the hall, the box, the storm and the happy
 * end, and passes them to the controller as props. The nodes list sets what covers what, with the
 * opening scene on top of everything. Pictures, names and sounds of the gifts are matched by
 * position, and that position is the id by which the controller also finds its reactions. Props
 * that a gift brings in start inactive and are found by name under the side of whoever takes it.
 */
import { icon } from '../../art/icon';
import { silenceMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { carton } from '../../art/things/boxes';
import { forever, once } from '../../art/things/moving';
import { armchair } from '../../art/things/seats';
import { at, component, type NodeDef, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import {
  beloved,
  boltInside,
  butler,
  departure,
  emergency,
  flowersFetched,
  gentleman,
  gentlemanSpeaks,
  gifts,
  hall,
  onCard,
  paySlip,
  powderCloud,
  rain,
  sharePrices,
  shopping,
  visitor,
} from './art';
import { lines } from './lines';
import { lv516_36_LevelCtrl } from './lv516_36_LevelCtrl';
import { startScene } from './opening';
import { exquisite, homely, lady, nanny, role, SIZE } from './roles';

const FEET = -300;
const unseenAt = (x: number, y: number) => at(x, y, { active: false });

/** Who it is inside, whatever she looks like. */
const soul = (words: string, bust: NodeDef, x: number): NodeDef =>
  node('soul', at(x, 398), picture('plate', field(236, 76, '#3f2750', 38)), bust, text('words', words, 27, at(34, 0, { color: 0xfff3d6 })));

/**
 * Body and soul are crossed here: the nanny's body is on the left, with the lady inside.
 */
const role1Node = role('nanny');
const role2Node = role('lady');

/**
 * Starts by itself, as the controller fades in 'jp' but plays no clip on the plane.
 */
const takeOff = once(5, { x: [0, 900], y: [0, 110] }, { playOnLoad: true });
/**
 * Things listed before the figure stand behind her, those after it in front. The name 'figure'
 * matters as well: despair darkens every child of the scene except the one called that.
 */
const leftScene = node(
  'leftScene',
  {},
  picture('man', beloved.whole('shocked', 'offering', icon('ring', 64)), at(-58, 24, { active: false, scale: 0.8 })),
  picture('bg', sharePrices(), unseenAt(-290, -74)),
  node('figure', at(-195, FEET, { scale: SIZE }), role1Node),
  picture('jp', departure(), unseenAt(-226, -408), picture('plane', icon('airplane', 84), at(-180, 590), takeOff)),
  picture('saoba', emergency(), unseenAt(-146, -416)),
);
/**
 * A prop belongs on the side that takes its gift, because react searches the scene of that side.
 * 'guifu' is the exception in handling: kickOut brings her in and throws her out again.
 */
const rightScene = node(
  'rightScene',
  {},
  picture('hua', flowersFetched(), at(44, 24, { active: false, scale: 0.8 }), forever(0.5, { angle: [-4, 4, -4] })),
  picture('gzt', paySlip(), unseenAt(310, 10)),
  picture('guifu', visitor.whole('smug', 'handsOnHips'), at(16, -110, { active: false })),
  node('figure', at(195, FEET, { scale: SIZE }), role2Node),
  picture('gwd', shopping(), unseenAt(274, -412)),
  picture('hzp', powderCloud(), unseenAt(156, -420)),
);

/**
 * Stays hidden until start has hooked up the taps. additem plays the clip by its name at each tap.
 */
const boxrect = picture(
  'boxrect',
  carton(true).sized(170),
  at(0, -424, { active: false }),
  once(0.3, { scaleY: [1, 0.8, 1.15, 1] }, { name: 'lv516_36_box' }),
);
/**
 * Empty until additem puts things in. Whatever is still here when the level is lost gets darkened
 * too.
 */
const items = node('items', at(0, -392, { scale: 0.7 }));
/**
 * With -1 none of the labels is shown. They serve as patterns: additem clones one, turns the clone
 * on and hangs it below the thing.
 */
const names = choice('names', {}, -1, ...gifts.map(([, name]) => text(name, name, 58, at(0, -120))));
/**
 * Comes up after the first speech, unless the player has already tapped the box, and goes away
 * with a tap.
 */
const gudieclick = node(
  'gudieclick',
  { active: false },
  outlined('gudiehint', '点箱子拿东西', 36, at(0, -290)),
  picture('gudiefinger', icon('backhand-index-pointing-up', 110), at(30, -470), forever(0.6, { scale: [1.2, 1, 1.2, 1.2] })),
);

/**
 * Lies below both scenes and the box in the nodes list, so its dark layer dims the hall but not
 * them. That is why despair colours the things one by one.
 */
const storm = node(
  'storm',
  { active: false },
  block('dark', 0x1c1238, 720, 1700, { opacity: 150 }),
  picture('bolt', boltInside(), at(48, -34), forever(1.4, { opacity: [0, 255, 60, 255, 0, 0, 0, 0] })),
  picture('rain', rain(), {}, forever(0.5, { y: [60, -60] })),
);

/** The happy end: all have settled in but the butler, who is a dog. */
const end = node(
  'end',
  { active: false },
  picture('hall', hall('day')),
  node(
    'people',
    {},
    node('role1', at(-210, -260), picture('figure', exquisite.whole('smug', 'carrying', icon('bubble-tea', 76)), { y: 237, scale: 1.3 })),
    node('role2', at(210, -260), picture('figure', homely.whole('happy', 'holding', icon('broom', 130)), at(0, 237, { scaleX: 1.44, scaleY: 1.3 }))),
    node(
      'role3',
      at(100, -470),
      picture('chair', armchair('#8f5fc0'), at(0, 90)),
      picture('dog', gentleman(170), at(0, 130), picture('mouth', gentlemanSpeaks(170), { active: false })),
    ),
  ),
  picture('butler', butler.whole('winking', 'sitting', icon('bone', 90)), at(-100, -330), forever(0.4, { angle: [-3, 3, -3] })),
);

/**
 * The order of the sounds follows the gift ids and not the order in which the box gives things
 * out. The third tap, for instance, gives id 4, the plane ticket, and taking it plays
 * lv516_36_item4, the whoosh. A gift added in the middle shifts names, pictures, sounds and
 * reactions alike, and itemlist needs its id.
 */
export default template('516_lv_36', lv516_36_LevelCtrl, {
  lines,
  bubbles: [
    at(-195, 172, { width: 310 }),
    at(195, 172, { width: 310 }),
    at(60, 130, { width: 280 }),
    at(230, 110, { width: 240 }),
    at(100, -250, { width: 252 }),
  ],
  speakers: { 1: 'woman', 4: 'animal' },
  guide: { from: { x: 60, y: -130 }, to: { x: 190, y: -90 }, hint: '想想身体里是谁，再送给她', hintAt: { x: 0, y: -320 } },
  sounds: [
    clip('300_ef_lightning', fx.thunder()),
    clip('lv516_36_kick', fx.kick()),
    ...[
      fx.paper(),
      fx.coinShower(),
      fx.doorbell(),
      fx.spray(),
      fx.whoosh(),
      fx.chew(),
      fx.sweep(),
      fx.gasp(),
      fx.fall(),
      fx.gulp(),
      fx.dog(),
      fx.magic(),
    ].map((sound, i) => clip(`lv516_36_item${i}`, sound)),
  ],
  nodes: [
    picture('hall', hall('night')),
    picture(
      'gentleman',
      gentleman(92),
      at(-306, -404),
      component(Alive),
      picture('mark', silenceMark(44), at(30, 66), forever(3, { opacity: [0, 255, 255, 0, 0] })),
    ),
    soul('里面是大小姐', picture('bust', lady.bust('calm', 70), at(-82, 2)), -195),
    soul('里面是阿香', picture('bust', nanny.bust('calm', 70), at(-82, 2)), 195),
    storm,
    leftScene,
    rightScene,
    boxrect,
    items,
    names,
    gudieclick,
    end,
    startScene,
  ],
  props: {
    startScene,
    leftScene,
    rightScene,
    role1Node,
    role2Node,
    boxrect,
    gudieclick,
    items,
    items_sp: gifts.map(([shown]) => onCard(shown)),
    gifts: gifts.map(([shown]) => shown),
    names,
    storm,
    end,
  },
});

export { help } from './help';
