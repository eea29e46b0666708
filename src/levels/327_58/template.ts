/*
 * Assembles the level: two half-width scenes side by side, the souls and their wishes above, the
 * carton with the gifts below, the ending and the opening. Nodes that the controller has to reach
 * are kept as constants, because the same objects go both into the tree and into props. Gifts,
 * their names and their sounds are matched purely by position in their lists. The opening comes
 * last among the nodes and so lies over everything else.
 */
import { icon } from '../../art/icon';
import { angerMark, sweatMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { STANDS } from '../../art/people';
import { carton } from '../../art/things/boxes';
import { bin } from '../../art/things/city';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { banknotes, flyingMoney, moneySack } from '../../art/things/treasure';
import { at, component, type NodeDef, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, lookOf } from '../toolkit/scene';
import { lines, thoughts } from './lines';
import { lv327_58_LevelCtrl } from './lv327_58_LevelCtrl';
import { FEET, startScene } from './opening';
import { boss, housekeeper, porridge, role, SIZE, soul } from './people';
import { kitchen, office, payDesk } from './rooms';

/** Whoever is inside floats above, with a name. */
const ghost = (who: typeof boss, name: string, x: number): NodeDef =>
  node(
    'ghost',
    at(x, 404),
    node('soul', at(-66, 0), forever(2.4, { y: [0, 8, 0] }), picture('glow', field(108, 108, '#e6f6ff', 54)), picture('bust', soul(who).sized(104))),
    outlined('name', name, 32, at(50, -6)),
    picture('anger', angerMark(58), at(-24, 40, { active: false }), beating()),
  );

/**
 * The souls are crossed with the bodies: hers floats over the left half, where the boss's body is,
 * and his over the right half with hers.
 */
const ghosts = [ghost(housekeeper, '王阿姨', -180), ghost(boss, '刘老板', 180)];
/** It rises from the soul, not from the body. */
const thought = (words: string, x: number): NodeDef =>
  picture('thought', field(312, 56, '#ffffff', 28), at(x, 310), picture('puff', field(18, 18, '#ffffff', 9), at(-66, 34)), text('words', words, 29));
/**
 * One child per pair of thoughts, numbered from wishes0. The x values are those of the ghosts, so
 * each bubble belongs to the soul below it.
 */
const wishes = choice('wishes', {}, -1, ...thoughts.map(([hers, his], i) => node(`wishes${i}`, {}, thought(hers, -180), thought(his, 180))));
const role1Node = role('left');
const role2Node = role('right');
/**
 * way is -1 for the left half and 1 for the right. It mirrors the layout: the bin goes to x -118
 * or 118, at the outer edge, and the figure moves 8 outwards. The item node is an empty holder.
 */
const half = (name: string, x: number, room: NodeDef, way: number, figure: NodeDef): NodeDef =>
  node(
    name,
    at(x, 0),
    room,
    picture('dump', bin(true).sized(96), at(way * 118, -412, { active: false })),
    node('figure', at(way * 8, FEET, { scale: SIZE }), figure),
    node('item', {}),
  );
const leftScene = half('leftScene', -180, picture('bg', office()), -1, role1Node);
const rightScene = half('rightScene', 180, picture('bg', kitchen()), 1, role2Node);

/**
 * The order is a contract: items_sp, the children of names and the sounds lv327_58_item0 to item6
 * all follow it. Moving the lobster from index 2, for instance, means moving the chewing sound
 * too.
 */
const gifts = [
  [icon('scissors'), '剪刀'],
  [icon('lotion-bottle'), '护肤品'],
  [icon('lobster'), '龙虾'],
  [porridge(), '白粥'],
  [icon('hot-beverage'), '浓咖啡'],
  [icon('broom'), '扫把'],
  [icon('clipboard'), '企划书'],
] as const;
const items = node('items', at(0, -392, { scale: 0.7 }));
/**
 * The plate grows with the word: two characters give 96, three give 126.
 */
const names = choice(
  'names',
  at(0, -272),
  -1,
  ...gifts.map(([, name]) => picture(name, field(name.length * 30 + 36, 44, '#fff3d6', 22), {}, text('words', name, 29))),
);
/**
 * Hidden at first. Its one-shot motion squashes the carton to 0.8, stretches it to 1.15 and ends
 * at 1, so it can be played again without leaving the box distorted.
 */
const boxrect = picture(
  'boxrect',
  carton(true, '#e89a5a').sized(164),
  at(0, -424, { active: false }),
  component(Alive),
  once(0.3, { scaleY: [1, 0.8, 1.15, 1] }, { name: 'lv516_36_box' }),
);

/**
 * These looks do not hang under ON_SOLES as the ones in role() do, so the lift onto the soles is
 * added by hand. It is multiplied by SIZE because the distance from origin to soles grows with the
 * figure. The callers add just x.
 */
const large = { y: FEET + STANDS * SIZE, scale: SIZE };
const sign = (words: string, colour: string): NodeDef =>
  picture('sign', field(300, 74, colour, 16), at(0, 316), text('words', words, 42, { color: 0xffffff }));
/**
 * Both outcomes share the pay desk. raise shows the two in their own clothes again, with the money
 * passing from him to her; dispute has nothing but its sign.
 */
const end = node(
  'end',
  { active: false },
  picture('payDesk', payDesk()),
  choice(
    'outcome',
    {},
    -1,
    node(
      'raise',
      {},
      sign('今日涨工资', '#d8302c'),
      lookOf('role_1', housekeeper, ['delighted', 'holding', moneySack(88)], { ...large, x: -186 }),
      lookOf('role_2', boss, ['hurt', 'offering', flyingMoney(94)], { ...large, x: 186 }, picture('sweat', sweatMark(54), at(78, 120))),
      picture('notes', banknotes(190), at(0, -390)),
      ...confettiRain(),
    ),
    node('dispute', {}, sign('查无此人，停发', '#4a5468')),
  ),
);

/**
 * Bubbles alternate right and left, in two pairs of slightly different width. end stands in nodes
 * as well as in later, and it must remain the same object in both and in props.
 */
export default template('327_lv_58', lv327_58_LevelCtrl, {
  lines,
  voice: 'lv516_36_',
  pace: 0.25,
  bubbles: [at(186, 140, { width: 290 }), at(-186, 140, { width: 290 }), at(188, 140, { width: 310 }), at(-188, 140, { width: 310 })],
  speakers: ['man', 'woman'],
  guide: { from: { x: 0, y: -190 }, to: { x: 188, y: -110 }, hint: '谁乐意要，就给谁', hintAt: { x: 0, y: -322 } },
  sounds: [
    clip('lv327_58_soul', fx.ghost()),
    clip('lv327_58_dump', fx.smash()),
    ...[fx.scissors(), fx.spray(), fx.chew(), fx.slurp(), fx.gulp(), fx.sweep(), fx.paper()].map((sound, i) => clip(`lv327_58_item${i}`, sound)),
  ],
  later: [end],
  nodes: [leftScene, rightScene, block('seam', 0xffffff, 8, 1700), ghosts, wishes, boxrect, items, names, end, startScene],
  props: {
    startScene,
    leftScene,
    rightScene,
    role1Node,
    role2Node,
    boxrect,
    items,
    items_sp: gifts.map(([shown]) => shown.sized(270)),
    names,
    wishes,
    ghosts,
    end,
  },
});

export { help } from './help';
