/*
 * Builds the scene of the level and hands its nodes to the controller by name. The controller
 * reaches most parts by position or by path, so the order of children and names such as 'mouth' or
 * 'role1' belong to the contract between the two. Parts that depend on the score sit in choices
 * whose index is the level worked out in updataKg. The doorstep scene is built once and serves
 * both the opening and the loss.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, dizzyMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { confetti, nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { schoolbag } from '../../art/things/school';
import { at, Clips, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_57_LevelCtrl } from './lv516_57_LevelCtrl';

/**
 * Hidden at first and named 'mouth' wherever it hangs, because mouthOf looks it up under that name
 * for the girl, the mother at the door and the mother at the table.
 */
const mouth = (speaks: Picture, place: Place = {}) => picture('mouth', speaks, { ...place, active: false });

/**
 * Poses and hats share one index, the score level: 250 points give 0, and 270 already give 1. A
 * level without a hat still gets an empty node, otherwise the later hats would slip to the wrong
 * level. In 'face', 0 is shown after a gain and 1 after a loss of points, while -1 shows neither.
 */
const role = node(
  'role',
  at(0, -462, { width: 230, height: 370, anchorY: 0 }),
  picture('shadow', shadow(130)),
  choice('role', ON_SOLES, 0, ...art.poses.map((pose, i) => picture(`pose${i}`, pose))),
  choice(
    'face',
    ON_SOLES,
    -1,
    picture('learned', art.learned),
    picture('hypnotised', art.hypnotised, {}, picture('dizzy', dizzyMark(150), at(0, 96), forever(0.5, { angle: [-8, 8, -8] }))),
  ),
  mouth(art.pupilSpeaks, ON_SOLES),
  choice('hat', ON_SOLES, 0, ...art.hats.map((hat, i) => (hat ? picture(`hat${i}`, hat) : node(`hat${i}`, {})))),
  // Narrower than the way from lane to lane: she never stands under two.
  node('rect', { width: 150, height: 350, anchorY: 0 }),
);

/**
 * The looks follow the same level as the girl's poses. The anger mark lies outside the choice, so
 * react can switch it without touching the look.
 */
const mother = node(
  'mother',
  at(258, -176, { scale: 0.86 }),
  choice('looks', ON_SOLES, 0, ...art.mothers.map((look, i) => picture(`look${i}`, look, {}, breathing()))),
  picture('anger', angerMark(96), at(-78, 320, { active: false }), beating()),
);

/**
 * His faces run opposite to hers: when she gains, react shows her face 0 and his face 1.
 */
const rival = node(
  'rival',
  at(-268, 182, { scale: 0.62 }),
  picture('body', art.rival),
  choice('face', {}, -1, ...art.rivalFaces.map((face, i) => picture(`face${i}`, face))),
);

const shop = (sign: NodeDef, words: string): NodeDef => node('shop', {}, sign, outlined('words', words, 40, at(0, -58)));
/**
 * The signs stand in the order of the controller's shops, since showGate picks one by the index of
 * the operation: '÷2' is entry 3 and gets the video game. The label starts empty; the automatic
 * player reads its text to compare the two gates.
 */
const gate = (name: string, x: number, colour: string): NodeDef =>
  picture(
    name,
    art.shopDoor(colour),
    at(x, 85),
    outlined('lbl', '', 58, at(0, 149)),
    choice(
      'shop',
      at(0, 8),
      0,
      shop(picture('sign', icon('books', 92)), '图书馆'),
      shop(picture('sign', icon('nerd-face', 92)), '学霸同桌'),
      shop(picture('sign', icon('sleeping-face', 92)), '打瞌睡'),
      shop(picture('sign', icon('video-game', 92)), '打游戏'),
      shop(picture('sign', icon('television', 92)), '追剧'),
    ),
  );
const plate = node('plate', { active: false }, gate('item1', -170, '#3fa88a'), gate('item2', 170, '#e8708f'));

/**
 * The count has to stay the first child, because updataKg writes the score into child 0. Its
 * starting text agrees with START and GOAL.
 */
const weightcountui = picture(
  'weightcountui',
  art.scoreSheet(),
  at(0, 398),
  text('count', '250/750分', 42, at(0, 2, { color: 0xe8352c }), { maxWidth: 214 }),
  text('goal', '少于250分就输', 23, at(0, -35)),
);

/**
 * The names are the prename values of the two kinds of item. The printed +20 and -20 are fixed
 * text, so a change of num in the controller needs a change here too.
 */
const temp = node(
  'temp',
  { active: false },
  node('shu', {}, picture('book', art.book(), {}, forever(1.4, { angle: [-12, 12, -12] })), outlined('worth', '+20', 30, at(0, -52))),
  node('shouji', {}, picture('phone', art.phone(), {}, forever(0.5, { angle: [-8, 8, -8] })), outlined('worth', '-20', 30, at(0, -64))),
);

/**
 * Nine petals start 82 apart, from -330 to 326, and petal i begins its fall i * 90 lower, so petal
 * 4 starts 360 below the first. Periods of 6, 7.3, 8.6 and 9.9 keep them from falling in step.
 */
const petals = Array.from({ length: 9 }, (_, i) =>
  picture(
    `petal${i}`,
    confetti(1, ['#ffb0ca', '#ffd9e6', '#ff9fbe'][i % 3] as string, 17),
    at(-330 + i * 82, 420),
    forever(6 + (i % 4) * 1.3, { y: [-i * 90, -1000], x: [0, 36, -20, 30, 0], angle: [0, 360] }),
  ),
);

const mum = picture('role1', art.motherAtDoor, at(108, -98, { scale: 1.06 }), mouth(art.mumSpeaks));
const culprit = picture('culprit', art.culprit, at(-128, -196));
const bag = picture('bag', schoolbag().sized(110), at(-4, -60, { opacity: 0 }));
const bang = outlined('bang', '接好！', 84, at(-128, 30, { active: false }));
/**
 * Positions in the tracks are offsets from each node's own place. The bag goes from -4 by -124 to
 * -128, where the culprit stands, and rests there until 0.5. Both then move 560 to the left and
 * end at -688, so she seems to carry it.
 */
const thrown = component(Clips, {
  clips: [
    {
      name: 'thrown',
      length: 1.3,
      tracks: [
        // She catches it, and off she goes with it.
        { node: bag, key: 'opacity', values: [255, 255] },
        { node: bag, key: 'x', values: [0, -124, -124, -684], times: [0, 0.25, 0.5, 1] },
        { node: bag, key: 'y', values: [0, 90, -246, -246], times: [0, 0.12, 0.25, 1] },
        { node: bag, key: 'angle', values: [0, 360], times: [0, 0.25] },
        { node: bang, key: 'active', values: [1, 1, 0], times: [0, 0.6, 0.6] },
        { node: bang, key: 'scale', values: [0.5, 1.25, 1, 1], times: [0, 0.12, 0.2, 1] },
        { node: culprit, key: 'x', values: [0, 0, -560], times: [0, 0.5, 1] },
        { node: culprit, key: 'y', values: [0, 0, 24, 0, 24, 0], times: [0, 0.5, 0.6, 0.7, 0.8, 0.9] },
      ],
    },
  ],
});

/**
 * The controller counts on this order: child 0 is the doorstep, cloned for the opening and played
 * again on a loss, and child 1 is the dinner after a win. Both start hidden, so switching on 'end'
 * alone shows neither.
 */
const end = node(
  'end',
  { active: false },
  node('home', { active: false }, thrown, picture('doorstep', art.doorstep()), mum, culprit, bag, bang),
  node(
    'won',
    { active: false },
    picture('dinner', art.dinner()),
    picture('mum', art.motherAtTable, at(150, -112), breathing(), mouth(art.mumSpeaks)),
    picture('winner', art.winner, at(-130, -110), forever(0.8, { y: [0, 18, 0] })),
    picture('feast', art.feast(), at(0, -290)),
    ...confettiRain(),
  ),
);

/**
 * Empty until startAnim adds its clone of the doorstep, which is then child 0, where mouthOf looks
 * for the speaker during the opening.
 */
const startScene = node('startScene', { active: false });
const dropNode = node('dropNode', at(0, 450));

export default template('516_lv_57', lv516_57_LevelCtrl, {
  lines,
  bubbles: [at(96, 112, { width: 390 }), at(0, -172, { width: 330 }), at(140, 92, { width: 320 })],
  speakers: { 1: 'child' },
  guide: { from: { x: 0, y: -300 }, to: { x: 165, y: -300 }, hint: '按住她左右拖，接书躲手机', hintAt: { x: 0, y: 245 } },
  sounds: [clip('lv516_57_pa', fx.thud())],
  nodes: [
    picture('lane', art.lane()),
    ...petals,
    mother,
    picture('trunk', art.trunk(), at(336, 120)),
    picture('trunk2', art.trunk(), at(-352, 120)),
    picture('branch', art.branch(), at(-250, 96)),
    rival,
    picture('tag', nameTag(188, 40, '#ffffff'), at(-262, 44), text('name', '别人家的孩子', 25, at(0, 1))),
    node('gates', at(0, 300), plate),
    role,
    dropNode,
    picture('crown', art.crown(), at(0, 530)),
    weightcountui,
    temp,
    startScene,
    end,
  ],
  props: { role, dropNode, mother, rival, plate, temp, startScene, end, weightcountui },
});

export { help } from './help';
