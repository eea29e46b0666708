/*
 * Stages the first chapter, from the bed and the phone to the curtained window, the view through
 * the gap and the callers at the door. The scenes are built in advance as siblings under one
 * parent, and the endings sit apart in a choice of their own. The phone's pages are placed inside
 * the handset and also given to the reader component, which therefore works on the very nodes on
 * display. The controller receives the scene parent, the endings, the rules and that component as
 * props.
 */
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import type { Person } from '../../art/people';
import { forever } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { iconButton, shade } from '../../script/layer/kit';
import { template } from '../toolkit/frame';
import { ruleBook } from '../toolkit/RuleBook';
import { answers, choice } from '../toolkit/scene';
import {
  asFather,
  asMother,
  closedCurtains,
  crowdedWindow,
  curtainGap,
  fatherOff,
  handset,
  heroine,
  homeScreen,
  lockedScreen,
  motherOff,
  motherWig,
  moustache,
  openDoor,
  redStreet,
  script,
  windowWall,
} from './art';
import { lines } from './lines';
import { lv511_5_1_levelCtrl } from './lv511_5_1_levelCtrl';
import { lv511_5_phone } from './lv511_5_phone';
import { atTheDoor, bed, bubbles, mouth, pages, sounds, standing } from './scenes';

/** Who writes, how the message looks in the list, and the whole of it. */
const messages: readonly (readonly [sender: string, face: Picture, preview: string, whole: string])[] = [
  ['妈妈', icon('woman', 60), '我和你爸在外婆家…', '我和你爸在外婆家，今晚不回来。\n谁来敲门都别开！谁都别开！'],
  ['红月窗帘店', icon('shopping-bags', 60), '今晚全场八折…', '红月特惠！遮光窗帘今晚八折，买一送一声尖叫。退订请回复：啊。'],
  ['小满', icon('girl', 60), '千万别拉开窗帘！', '千万别拉开窗帘！从缝里瞄一眼就行。等着，我马上跑过来！'],
  ['物业', icon('office-building', 60), '《红月守则》请查收', '各位业主：红月已升起。《红月守则》已发到左上角，请随时查看，平安最好。'],
];

/**
 * Rows stand 132 apart at 190, 58, -74 and -206, and cards 122 high leave a gap of 10. A fifth
 * message would fall to -338, close to the bottom edge of the screen.
 */
const main = node(
  'main',
  {},
  messages.map(([sender, face, preview], k) =>
    picture(
      `entry${k}`,
      card(344, 122),
      at(0, 190 - k * 132),
      picture('unread', field(24, 24, '#f0302c', 12), at(146, 34)),
      picture('face', face, at(-126, 4)),
      text('sender', sender, 30, at(-84, 22, { anchorX: 0 })),
      text('preview', preview, 24, at(-84, -16, { anchorX: 0, color: 0x8a7a72 })),
    ),
  ),
);
/**
 * Built from the same table as the list, so entry k and message k belong together. The text wraps
 * at 312 inside a bubble 350 wide, which leaves 19 on each side.
 */
const line = node(
  'line',
  {},
  messages.map(([sender, face, , whole], k) =>
    node(
      `message${k}`,
      {},
      picture('face', face, at(0, 246, { scale: 1.4 })),
      text('sender', sender, 36, at(0, 176)),
      picture('bubble', field(350, 330, '#a8e88f', 26), at(0, -28)),
      text('whole', whole, 33, at(0, -28), { wrapWidth: 312, align: 'left', lineHeight: 1.4 }),
    ),
  ),
);
/**
 * The count of unread messages is written out here and again on the home badge, so both need
 * changing when a message is added or removed.
 */
const locked = picture(
  'locked',
  lockedScreen(),
  {},
  outlined('time', '00:13', 84, at(0, 220)),
  picture('note', field(320, 96, '#ffffff', 24), at(0, 70, { opacity: 235 }), text('words', '4条未读短信', 36)),
  outlined('hint', '点一下解锁', 32, at(0, -270), {}),
);
/**
 * The badge is placed on the upper right corner of the message icon that homeScreen draws.
 */
const home = picture(
  'home',
  homeScreen(),
  {},
  picture('badge', field(48, 48, '#f0302c', 24), at(62, -54), text('number', '4', 32, { color: 0xffffff })),
  text('caption', '短信', 30, at(0, -200)),
);
/**
 * Stands beside the pages and not inside one, so hiding a page does not take it away.
 */
const back = iconButton('back', icon('left-arrow', 52), at(0, -284), 'white', 96);
/**
 * Kept in a constant because it is needed twice: attached to the phone node, and passed to the
 * controller as the phone prop.
 */
const reader = component(lv511_5_phone, { locked, home, main, line, back });
/**
 * Starts hidden. The shade comes before the reader and the handset, so it dims the bedroom but not
 * them, and the pages follow the body so that they lie on its screen.
 */
const phone = node(
  'phone',
  { active: false },
  reader,
  shade(150),
  picture('reader', heroine.bust('suspicious', 210), at(-236, -300)),
  node('handset', at(132, 40), picture('body', handset()), locked, home, main, line, back),
);

/**
 * The name hides the browser's global window throughout this module. The two replies start out
 * inactive.
 */
const window = node(
  'window',
  {},
  picture('bedroom', windowWall()),
  picture('curtains', closedCurtains(), at(90, 130), forever(3, { scaleX: [1, 1.015, 1] })),
  standing('girl', heroine.whole('scared', 'thinking'), -196, { y: -364, scale: 0.73 }, mouth(heroine)),
  // The right answer is not always on the right.
  node('btns', { active: false }, ...answers(['从窗帘缝偷看', '拉开窗帘看'], -430).toReversed()),
);

/**
 * The sheet is a child of the actor, so it shrinks by the same 0.56 and stays in the hands.
 */
const actor = (who: Person, part: string, x: number, y: number): NodeDef =>
  picture(
    part,
    who.whole('talking', 'holding'),
    at(x, y, { scale: 0.56 }),
    picture('script', script(), at(0, -74), text('part', part, 50, at(0, 4))),
  );
/**
 * The order makes the depth: the street, the rear pair of actors, the two parents lower down in
 * front, then the curtains over them all and the girl with her back to us.
 */
const view = node(
  'view',
  {},
  picture('street', redStreet()),
  node(
    'jd',
    {},
    actor(fatherOff.with({ skin: '#b07fc0' }), '邻居', 196, 40),
    actor(motherOff.with({ skin: '#c99a4f' }), '快递', 40, 46),
    actor(asFather, '爸爸', 150, -170),
    actor(asMother, '妈妈', -20, -190),
  ),
  picture('gap', curtainGap()),
  standing('girl', heroine.whole('calm', 'back'), -196),
);

/** An actor who has not learnt the part, with the text in hand. */
const visitor = (who: Person, part: string): NodeDef =>
  picture(
    'visitor',
    who.whole('happy', 'holding'),
    at(0, -8),
    mouth(who, {}),
    picture('script', script(), at(0, -84, { width: 216, height: 104 }), text('part', part, 32, at(0, 4), { lineHeight: 1.2 })),
  );

/**
 * The disguise hangs from the actor, so it grows with the scale of 1.4 and keeps its place beside
 * the head.
 */
const unmasked = (name: string, who: Person, disguise: Picture): NodeDef =>
  node(
    name,
    {},
    picture('doorway', openDoor()),
    node(
      'monster',
      at(0, -70),
      picture('actor', who.whole('delighted', 'cheering'), { scale: 1.4 }, picture('disguise', disguise, at(96, 118, { angle: -16 }))),
    ),
  );
/**
 * Children count from 0, so -1 picks none and no ending shows at the start. The order is curtain,
 * mother, father.
 */
const ENDs = choice(
  'ENDs',
  {},
  -1,
  node(
    'curtain',
    {},
    picture('bedroom', windowWall()),
    picture('crowd', crowdedWindow(), at(74, 130)),
    standing('girl', heroine.whole('shocked', 'gasping'), -196),
  ),
  unmasked('mother', motherOff, motherWig()),
  unmasked('father', fatherOff, moustache()),
);

/**
 * The last door gets null for a visitor, so nobody stands there. It is wrapped in a node of its
 * own to carry the closing caption along with it.
 */
const mapscenes_parent = node(
  'scenes',
  {},
  bed('bedroom', 'moon', phone),
  window,
  view,
  atTheDoor('first', visitor(asMother, '我是\n你妈妈'), 'suspicious'),
  atTheDoor('second', visitor(asFather, '（慈祥地笑）'), 'scared'),
  node(
    'last',
    {},
    atTheDoor('third', null, 'shocked'),
    outlined('toBeContinued', '假爸妈都赶走了！\n这回是谁？下一关见！', 42, at(126, -330), { lineHeight: 1.4 }),
  ),
);

const { book, rules } = ruleBook(pages(), at(-296, 392), { keepsButton: false });

/**
 * The book comes last and the endings just before it, so an ending covers the scenes while the
 * rules stay on top of both.
 */
export const chapter1 = template('511_lv_5_1', lv511_5_1_levelCtrl, {
  bundle: '511_5',
  lines,
  bubbles,
  speakers: { 1: 'woman', 5: 'woman', 6: 'man' },
  guide: { from: { x: 40, y: -330 }, to: { x: 222, y: -130 }, hint: '看看手机', hintAt: { x: 214, y: 30 } },
  music: 'lv511_bgm',
  sounds,
  nodes: [node('taps', { width: 2000, height: 3000 }, component(ShowTapOnRect)), block('night', 0x1a0a14, 720, 1700), mapscenes_parent, ENDs, book],
  props: { mapscenes_parent, ENDs, rule: rules, phone: reader },
});
