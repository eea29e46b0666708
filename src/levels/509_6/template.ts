/*
 * Lays out the classroom as a tree of nodes and hands those that change to the level controller
 * through `props`. Whatever an hourglass can renew is made by `item`, which puts the old look, the
 * modern look and a drop rectangle under one number. The controller picks looks by child position
 * and remarks by id, so child order and numbering must agree with it and with `comments`.
 * Playground and window share one place, and the window has to be renewed first.
 */
import { icon } from '../../art/icon';
import { questionMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { bubble, shadow } from '../../art/shapes';
import { confettiRain, forever } from '../../art/things/moving';
import { at, component, type NodeDef, named, node, type Place, type Point, type Props } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import {
  BOARD,
  glass,
  hourglass,
  pupils as looks,
  modernRoom,
  mudField,
  newDesk,
  newFrame,
  newLectern,
  oldDesk,
  oldLectern,
  oldRoom,
  oldWindow,
  shelfBoard,
  stadium,
  teacher,
  tray,
} from './art';
import { lines } from './lines';
import { lv509_6_LevelCtrl } from './lv509_6_LevelCtrl';

/** Something that time can renew: where drops count for it, how it was, and how it will be. */
const item = (number: number, place: Place, rect: Place, how: Props<TokenItem>, old: NodeDef, modern: NodeDef): NodeDef =>
  node(`${number}`, place, named('lv509_6_item', component(TokenItem, how)), old, modern, node('rect', rect));

/**
 * For the window and the pupils, which the controller's `renew` animates itself; the `fill` items
 * go through `become` instead.
 */
const jelly = { effectType: 'jellyCurve' } as const;
const fill = { effectType: 'fill' } as const;

const size = (width: number, height: number, x = 0, y = 0): Place => at(x, y, { width, height });

// --- the room ---------------------------------------------------------------------------------------------------------

const motto = text('motto', '好好学习\n天天想睡', 44, at(BOARD.x, BOARD.y + 8, { color: 0xf4f4e4 }));
/**
 * It has no place of its own, so the drop rectangle is set in room coordinates. The motto hangs on
 * the old picture and goes with it.
 */
const classroom = item(10, {}, size(400, 270, 145, 315), fill, picture('old', oldRoom(), {}, motto), picture('modern', modernRoom()));

const WINDOW = at(-215, 290);
/**
 * Its drop rectangle coincides with the window's, so it starts out closed to hourglasses; `glaze`
 * opens it once the new glass is down.
 */
const playground = item(1, WINDOW, size(230, 210), { ...fill, interactable: false }, picture('old', mudField()), picture('modern', stadium()));
/**
 * The glass must stay the first child of `modern`: `glaze` shows the frame at once and fills in
 * child 0.
 */
const window = item(
  9,
  WINDOW,
  size(230, 210),
  jelly,
  picture('old', oldWindow()),
  node('modern', {}, picture('glass', glass(), at(0, 5)), picture('frame', newFrame())),
);

const bell = node(
  'bell',
  at(-200, 118),
  picture('shelf', shelfBoard(), at(0, -18)),
  picture('bell', icon('bell', 54), at(-118, 14), component(Alive)),
  picture('snail', icon('snail', 50), at(90, 12), component(Alive), forever(90, { x: [0, -50] })),
  picture('sign', card(92, 38), at(-42, 10), text('label', '下课铃', 24)),
);

// --- the teacher --------------------------------------------------------------------------------------------------------

const mood = choice(
  'mood',
  {},
  0,
  picture('bored', teacher.head('bored')),
  picture('startled', teacher.head('shocked')),
  picture('moved', teacher.head('delighted')),
);
/**
 * Kept in a constant because the same node hangs on the teacher and is listed in `mouths`.
 */
const mouth = openMouth(teacher);
/**
 * Not an `item`: an hourglass dropped on him is refused with `isOldEnough`. The heads in `mood`
 * are chosen by position, 1 for startled and 2 for moved, as the controller's constants have it.
 */
const master = picture(
  'teacher',
  teacher.body('pointingUp'),
  at(235, 30, { scale: 0.78 }),
  mood,
  mouth,
  picture('arms', teacher.arms('pointingUp')),
  node('rect', size(150, 200, 0, 90)),
);
const lectern = item(
  8,
  at(232, -170),
  size(170, 130, 0, 70),
  fill,
  picture('old', oldLectern(), { anchorY: 0 }),
  picture('modern', newLectern(), { anchorY: 0 }),
);

// --- the class -----------------------------------------------------------------------------------------------------------

const SEATS: readonly Point[] = [
  { x: -285, y: -178 },
  { x: -140, y: -178 },
  { x: 5, y: -178 },
  { x: -215, y: -388 },
  { x: -62, y: -388 },
];

/**
 * Five looks take numbers 2 to 6 and the five seats in order. A sixth would find no seat and would
 * claim 7, the desk's number.
 */
const pupils = looks.map(([old, modern], i) => {
  // Both looks share this footing, so a pupil stays put when the figure changes.
  const standing = at(0, 0, { anchorY: 0.02, scale: 0.78 });
  return item(
    i + 2,
    SEATS[i] as Point,
    size(120, 200, 0, 104),
    jelly,
    node('old', {}, picture('shadow', shadow(100)), picture('figure', old, standing)),
    node('modern', {}, picture('shadow', shadow(100)), picture('figure', modern, standing)),
  );
});
const desk = item(
  7,
  at(160, -376),
  size(220, 140, 0, 70),
  fill,
  picture('old', oldDesk(), { anchorY: 0 }),
  picture('modern', newDesk(), { anchorY: 0 }),
);

/**
 * One mark over each seat: the first seat, at (-285, -178), gets its mark at (-241, 48). Periods
 * run from 1.2 to 1.6, so the marks don't swing in step.
 */
const puzzled = node(
  'puzzled',
  { active: false },
  SEATS.map(({ x, y }, i) => picture(`question${i}`, questionMark(54), at(x + 44, y + 226), forever(1.2 + i / 10, { angle: [-10, 10, -10] }))),
);
const feast = node(
  'feast',
  { active: false },
  picture('words', bubble(130, 84), at(-110, 200), text('text', '别催！', 34, at(0, 10))),
  confettiRain(),
);

// --- the time ------------------------------------------------------------------------------------------------------------

const target = node(
  'target',
  at(0, -446),
  Array.from({ length: 10 }, (_, i) => picture(`time${i}`, hourglass(), at((i - 4.5) * 66, 0))),
);

/**
 * The guide starts on `time7`, since (7 - 4.5) * 66 = 165, and ends near the middle of the last
 * pupil's drop rectangle, at about (-62, -284). Moving the stack or the seats means moving these
 * points too.
 */
export default template('509_lv_6', lv509_6_LevelCtrl, {
  lines,
  bubbles: [at(225, 160, { width: 300 })],
  speakers: ['old'],
  mouths: [mouth],
  guide: { from: { x: 165, y: -446 }, to: { x: -75, y: -280 }, hint: '给他们一点时间', hintAt: { x: 150, y: 208 } },
  later: [feast],
  nodes: [
    node('room', size(720, 1700), component(ShowTapOnRect), classroom, playground, window, bell, master, lectern, ...pupils, desk),
    picture('tray', tray(), at(0, -470)),
    target,
    puzzled,
    feast,
  ],
  props: { target, pupils, teacher: master, mood, puzzled, feast },
});

export { help } from './help';
