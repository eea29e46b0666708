/*
 * Lays out the meeting room as a tree of nodes and hands the parts that change during play to the
 * controller as props. Seats, chairs, name tags and the marks over the heads are all made from the
 * same list of eight places, and a child's name is its index there, so one number finds everything
 * that belongs to a seat. The nodes are listed from back to front.
 */
import { icon } from '../../art/icon';
import { dizzyMark, questionMark, silenceMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { pointer } from '../../art/pointer';
import { nameTag as plate, tick } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { officeChair } from '../../art/things/seats';
import { at, component, node, type Point } from '../../engine';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import * as art from './art';
import { LevelCtrl_327_49 } from './LevelCtrl_327_49';
import { closingLine, maskLine, openingLine, seatedLines } from './lines';

/** The width of somebody with all she carries. */
const SIZE = 176;

/** Down the left side of the table, then down the right one. */
const places: readonly Point[] = [-262, 262].flatMap((x) => [154, -22, -198, -374].map((y) => ({ x, y })));

/**
 * Places are 176 apart, just the height of a seat, so neighbours touch without overlapping, and
 * the guide's sweep covers the same 176. Seats on the right get a scaleX of -1, which turns their
 * sitters towards the table. Tags and marks live outside the seats, where this mirroring does not
 * reach them.
 */
const seat = node(
  'seat',
  {},
  places.map(({ x, y }, i) => node(`${i}`, at(x, y, { width: 172, height: 176, scaleX: -Math.sign(x) }))),
);

/**
 * The tick goes on the side away from the sitter: a tag at x 112 has it at -66, one at -112 has it
 * at 66.
 */
const tag = (name: string, words: string, place: Point, width = 122) =>
  picture(
    name,
    plate(width, 46),
    place,
    text('label', words, 28, at(0, 2), { maxWidth: 104 }),
    picture('completed', tick(46), at(place.x > 0 ? -66 : 66, -4, { active: false })),
  );
/** Beside the faces of those who sit there. */
const nameTag = node(
  'nameTag',
  {},
  tag('boss', '老板', { x: 0, y: 164 }, 88),
  places.map(({ x, y }, i) => tag(`${i}`, '', { x: Math.sign(x) * 112, y: y - 22 })),
);

/**
 * Each figure is 241 high in a row with steps of 176, so 65 of it overlaps the neighbour. The worn
 * mask is sized like the look beneath it to keep the two aligned, and it starts hidden.
 */
const role = node(
  'role',
  { active: false },
  Object.entries(art.employees).map(([key, shown]) =>
    // Their feet are behind the next one's head.
    node(
      key,
      { width: SIZE, height: 241, anchorY: 0.535 },
      picture('look', shown.sized(SIZE)),
      key === 'yinvshi' && picture('mask', art.wornMask().sized(SIZE), { active: false }),
    ),
  ),
);

/**
 * Of the three faces the angry one shows first. The question mark is a child of the happy face, so
 * it can appear only together with that one.
 */
const boss = node(
  'boss',
  at(0, 234),
  picture('angry', art.boss.bust('furious', 180)),
  picture('calm', art.boss.bust('suspicious', 180), { active: false }),
  picture('happy', art.boss.bust('happy', 180), { active: false }, picture('blank', questionMark(54), at(76, 54))),
);

/**
 * The loose mask, to be dragged onto the employee; the one she then wears is a separate picture
 * inside her node.
 */
const mask = picture('mask', art.mask().sized(76), at(0, -100));
/**
 * Each mark is moved 62 towards the table, so the one for seat 0 stands at (-200, 238).
 */
const silence = node(
  'silence',
  { active: false },
  places.map(({ x, y }, i) => picture(`${i}`, silenceMark(54), at(x - Math.sign(x) * 62, y + 84))),
);
/**
 * The swing takes 1.6 at seat 0 and 2.51 at seat 7, so the marks drift apart instead of rocking in
 * step.
 */
const worn = node(
  'worn',
  { active: false },
  places.map(({ x, y }, i) => picture(`${i}`, dizzyMark(110), at(x, y + 106), forever(1.6 + i * 0.13, { angle: [-8, 8, -8] }))),
);
/**
 * Has the same position as the day view and follows it in the list, so switching it on covers the
 * day.
 */
const night = node('night', at(0, 520, { active: false }), picture('view', art.view(true)), outlined('words', '开到天亮！', 40, at(0, -156)));

/** From the one who parties to the seat that sounds like it. */
const guide = pointer('guide', at(-262, 160), 110, forever(2, { y: [0, 0, -176, -176, 0] }, { easing: 'sineInOut' }));

/**
 * Last among the nodes, so that whatever is carried in it passes over everything else.
 */
const dragLayer = node('dragLayer', {});
const bubble = dialogBubble(0, at(0, 0, { width: 300 }));

export default template('327_lv_49', LevelCtrl_327_49, {
  sounds: voicesOf([openingLine, closingLine, maskLine, ...Object.values(seatedLines)], ['man']),
  nodes: [
    component(DragSys, { dragLayer, dropsOnItself: true }),
    component(DialogSys),
    picture('view', art.view(), at(0, 520)),
    night,
    picture('board', art.board(), at(-252, 392), text('tip', '根据名字找到\n员工座位', 26)),
    picture('chart', art.chart(), at(262, 392)),
    picture('floor', art.floor(), at(0, -330)),
    boss,
    picture('table', art.table(), at(0, -148)),
    node(
      'chairs',
      {},
      places.map(({ x, y }, i) => picture(`${i}`, officeChair('#2f6f78'), at(x, y - 8, { scale: 0.9 }))),
    ),
    picture('coffee', icon('hot-beverage', 54), at(-4, 20)),
    picture('laptop', icon('laptop', 76), at(0, -400)),
    nameTag,
    seat,
    role,
    mask,
    silence,
    worn,
    guide,
    node('bubbles', {}, bubble),
    dragLayer,
  ],
  props: { seat, nameTag, role, boss, mask, guide, bubble, silence, night, worn },
});

export { help } from './help';
