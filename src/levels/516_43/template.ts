/*
 * Lays out the level and hands it to the frame together with its controller. The man and his gifts
 * stand in one scene on the left, the woman and hers in one on the right, with the printer and the
 * catcher between them. The effects that the controller plays by name, such as sparks, dust,
 * files, kiss and snake, are placed here, each beside the person it concerns. The same node
 * objects go into the tree and into the controller's properties, so both speak of one thing.
 */
import { drawing, line } from '../../art/drawing';
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { shadow } from '../../art/shapes';
import { at, component, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { type Gift, lying, nameTags, passing, wish } from '../toolkit/families/rivals/template';
import { template } from '../toolkit/frame';
import { end, late } from './ending';
import { lines } from './lines';
import { lv516_43_LevelCtrl } from './lv516_43_LevelCtrl';
import { startScene } from './opening';
import { office } from './places';
import { dispenser, role1Node, role2Node } from './roles';
import { atHand, cobra, offered, printer } from './things';

const FEET = -290;
/**
 * Applied to the node around each role, so a drop area of 132 by 320 covers about 172 by 416 on
 * the screen.
 */
const SIZE = 1.3;
/**
 * The distance of each person from the middle. The guide at the bottom writes the same place as a
 * plain -198, which has to be changed along with this.
 */
const X = 198;

/**
 * The number is both the index into `atHand` and the one used for the controller's reactions. The
 * cast vouches for an entry with that number, so only existing ones may be asked for; here these
 * are 0 to 3.
 */
const gift = (id: number, x: number): NodeDef => lying(id, atHand[id] as Gift, at(x, -392));

/** From the printer to her feet. */
const carpet = (): Picture => {
  const way = 'M24 118Q74 116 100 76T196 40H296';
  // One path is stroked twice. The gold is 48 wide and the red over it 38, which leaves a gold
  // border of 5 on each side.
  return drawing(320, 150, line(way, '#ffc83d', 48) + line(way, '#e0303c', 38));
};

/**
 * The six sparks stand 1.05 radians apart, about a sixth of a turn, on an oval 130 wide and 150
 * high from its centre. The fourth, at 3.15, lands almost exactly opposite the first. Shadow comes
 * before role, so that he stands on it.
 */
const leftScene = node(
  'leftScene',
  {},
  node('figure', at(-X, FEET, { scale: SIZE }), picture('shadow', shadow(170)), role1Node),
  passing(
    'magic',
    at(-X, -60),
    1.4,
    { scale: [0.3, 1.2, 1.5], angle: [0, 90], opacity: [255, 255, 0] },
    ...[0, 1, 2, 3, 4, 5].map((i) => picture(`spark${i}`, sparkleMark(80), at(Math.cos(i * 1.05) * 130, Math.sin(i * 1.05) * 150))),
  ),
  passing('dust', at(-X - 70, -270), 2, { x: [0, -40], opacity: [255, 0] }, picture('puff', icon('dashing-away', 100), { scaleX: -1 })),
  wish(atHand[0] as Gift, -X),
  gift(0, -296),
  gift(1, -172),
  node('item', at(-180, -210, { scaleX: -0.9, scaleY: 0.9, active: false })),
);
/**
 * The carpet comes first and so lies under her feet. The kiss sets out at 158 and travels 330 to
 * the left, to -172, close to where he stands; moving either person means adjusting that distance.
 */
const rightScene = node(
  'rightScene',
  {},
  node('carpet', at(220, -340, { active: false }), component(Sprite, { picture: carpet() })),
  node('figure', at(X, FEET, { scale: SIZE }), picture('shadow', shadow(170)), role2Node),
  passing(
    'files',
    at(X, 110),
    1.4,
    { y: [0, 120, -380], angle: [0, 50], opacity: [255, 255, 0] },
    ...[0, 1, 2, 3].map((i) => picture(`file${i}`, icon('file-folder', 76), at(-90 + i * 60, (i % 2) * 50, { angle: i * 40 }))),
  ),
  passing('kiss', at(X - 40, 20), 0.9, { x: [0, -330], y: [0, 90, 0], scale: [0.6, 1.4] }, picture('mark', icon('kiss-mark', 90))),
  passing('snake', at(X + 84, 10), 1.7, { angle: [0, 20, -10, 20, -10, 20] }, picture('cobra', cobra(150), { scaleX: -1 })),
  wish(atHand[2] as Gift, X),
  gift(2, 172),
  gift(3, 296),
  node('item', at(180, -210, { scale: 0.9, active: false })),
);

const catcher = dispenser('catcher', at(0, -262, { scale: 0.7 }));
/**
 * Empty at the start, and handed to the controller along with the name tags.
 */
const items = node('items', at(0, -318));
const names = nameTags(at(0, -440), offered);

/**
 * Several lists here are read by position. The bubbles follow the numbers at the top of `lines`,
 * and the ten item sounds follow the gifts, from the wand at 0 to the gown at 9. The nodes run
 * from back to front: the opening stands last and covers the office until it is put away, while
 * the two closing scenes before it start inactive.
 */
export default template('516_lv_43', lv516_43_LevelCtrl, {
  lines,
  bubbles: [
    at(-X, 150, { width: 300 }),
    at(X, 150, { width: 300 }),
    at(-X, 150, { width: 300 }),
    at(-180, 160, { width: 330 }),
    at(180, 160, { width: 344 }),
    at(-200, 170, { width: 310 }),
    at(200, 170, { width: 310 }),
  ],
  speakers: ['man', 'woman', 'man'],
  guide: { from: { x: -292, y: -392 }, to: { x: -198, y: -60 }, hint: '先变回人，再去见网友', hintAt: { x: 0, y: -286 } },
  sounds: [
    clip('lv516_43_dj', fx.punch(1.4)),
    clip('lv516_43_throw', fx.whoosh()),
    ...[fx.magic(), fx.slide(), fx.magic(), fx.gulp(), fx.spring(), fx.kiss(), fx.gasp(), fx.squeak(), fx.footsteps(), fx.fanfare()].map((sound, i) =>
      clip(`lv516_43_item${i}`, sound),
    ),
  ],
  later: [end],
  nodes: [
    picture('office', office()),
    outlined('motto', '今日架，今日吵完', 40, at(0, 396)),
    text('left', '本月最佳牛', 22, at(-250, 196, { color: 0xffe9b0 })),
    text('right', '本月最佳马', 22, at(250, 196, { color: 0xffe9b0 })),
    catcher,
    leftScene,
    picture('printer', printer(), at(0, -424), component(Alive), text('label', '许愿打印机', 24, at(0, -12))),
    rightScene,
    names,
    items,
    late,
    end,
    startScene,
  ],
  props: { startScene, leftScene, rightScene, role1Node, role2Node, items, items_sp: offered.map(([shown]) => shown), names, catcher, end, late },
});

export { help } from './help';
