/*
 * Builds the scene in which she waits on the track while two doors on legs come down towards her.
 * Her figure holds every state she can get into, from hopping to relief, and most of these parts
 * stay hidden until the level class shows them. The class reaches them by name or by their place
 * among the children, so neither can change here alone. The ending is a tree of its own, and the
 * props at the bottom tie nodes and pictures to the fields of the class.
 */
import { icon } from '../../art/icon';
import { angerMark, sweatMark, tearsMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { publicToilet } from '../../art/places/town';
import { shadow } from '../../art/shapes';
import { bucket } from '../../art/things/boxes';
import { cubicle } from '../../art/things/doors';
import { mop } from '../../art/things/household';
import { lives } from '../../art/things/lives';
import { beating, breathing, forever, once } from '../../art/things/moving';
import { progressBar } from '../../art/things/progress';
import { at, Clips, component, type NodeDef, node } from '../../engine';
import { clip } from '../../sound/clip';
import { fart } from '../../sound/effects';
import { speechBubble } from '../toolkit/bubbles';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { doors, halfDoor, her, leg, puddle, runningTrack, wind } from './art';
import { lines } from './lines';
import { lv516_46_LevelCtrl } from './lv516_46_LevelCtrl';

/**
 * Bodies, face and mouth share this scale, so that they keep fitting over each other.
 */
const SIZE = { scale: 1.1 };

const hop = (stance: 'stepLeft' | 'stepRight'): NodeDef => picture(stance, her.whole('scared', { stance, left: 'front', right: 'front' }));
/**
 * The clip below switches exactly these two nodes, so the same ones must hang in the hopping body.
 */
const [left, right] = [hop('stepLeft'), hop('stepRight')];
/** From one foot to the other. */
const hopping = component(Clips, {
  playOnLoad: true,
  clips: [
    {
      name: 'hop',
      length: 0.36,
      loop: true,
      tracks: [
        { key: 'active', values: [1, 0], node: left },
        { key: 'active', values: [0, 1], node: right },
      ],
    },
  ],
});

/**
 * The 27 values alternate between 0 and 5. The last index, 26, is even, so she ends at 0, where
 * she began.
 */
const sobbing = once(2.6, { x: Array.from({ length: 27 }, (_, i) => (i % 2) * 5) });
/**
 * The cloud swells to 1.5 while it fades to 0, so nothing of it is left to see when she sits down.
 */
const blowing = once(1.1, { scale: [0.2, 1.1, 1.3, 1.5], opacity: [255, 255, 220, 0] }, { name: 'blow' });
const sheSpeaks = openMouth(her, SIZE);
/**
 * The outer node moves and carries her bubble; the inner one holds the figure. In the body, child
 * 0 must be the hopping and child 1 the sitting, for roleStep picks them by number, while arrive
 * asks for the relieved one by name. Both the face and the sitting body need a node called marks,
 * because roleMove mirrors the two at each step aside. The marks of the sitting body start at
 * scale 0 and grow only once the puddle is there.
 */
const role = node(
  'role',
  at(0, -175, { scale: 1.15 }),
  node(
    'role',
    {},
    picture('zorbit', shadow(190), at(14, -200)),
    picture('urine', puddle().sized(270), at(0, -170, { active: false })),
    choice(
      'boby',
      SIZE,
      0,
      node('hopping', {}, hopping, left, right),
      picture(
        'sitting',
        her.with({ second: '#d9b03f' }).whole('crying', 'sitting'),
        {},
        sobbing,
        node('marks', {}, picture('sweat', sweatMark(60), at(88, 146, { scale: 0 })), picture('tears', tearsMark(80), at(108, 50, { scale: 0 }))),
      ),
      picture('relieved', her.whole('delighted', 'cheering')),
    ),
    picture('fart', wind(), at(120, -120, { active: false }), blowing, outlined('sound', '噗！', 56)),
    picture(
      'face',
      her.with({ extras: ['redCheeks'] }).head('hurt'),
      { ...SIZE, active: false },
      node('marks', {}, picture('sweat', sweatMark(50), at(72, 142), beating())),
    ),
    sheSpeaks,
  ),
  speechBubble('dialog', { width: 215 }),
);

/**
 * A leg hangs from its upper edge, and the two get opposite steps: where the left one is at 22 the
 * right one is at 0, which makes the door run.
 */
const running = (name: string, x: number, steps: readonly number[]): NodeDef =>
  picture(name, leg(), at(x, -196, { anchorY: 1 }), forever(0.3, { y: steps }));
/**
 * Both options start with the same door; showOptions hands over the pair that belongs to the
 * round.
 */
const option = (name: string, x: number): NodeDef =>
  picture(name, doors[0][0], at(x, 0), running('left', -60, [22, 0, 22]), running('right', 60, [0, 22, 0]));
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: option('item1', -200),
  item2: option('item2', 200),
  instruction: '左右滑动帮她找对厕所',
});

/**
 * The node goes into the scene, the component into the props: the class tweens the progress of the
 * one and hides the other through it.
 */
const { progress, bar } = progressBar(at(256, 400));
/**
 * Hearts go from the back: the first mistake plays child 2 - 1 = 1, the second child 0.
 */
const Hps = lives(at(-310, 400));

const sheComplains = openMouth(her);
/**
 * Hidden until gameEnd. The half door comes after her among the children, so that it covers her.
 */
const end = node(
  'end',
  { active: false },
  picture('toilet', publicToilet(false)),
  ...[-400, 400].map((x) => picture('cubicle', cubicle('woman'), at(x, 110, { scale: 2 }))),
  picture('inside', cubicle(null, true), at(0, 110, { scale: 2 })),
  picture(
    'her',
    her.whole('angry', 'sitting'),
    at(0, 40, { scale: 1.4 }),
    breathing(),
    sheComplains,
    picture('anger', angerMark(64), at(80, 140), beating()),
  ),
  picture('paper', icon('roll-of-paper', 70), at(-120, 30)),
  picture('door', halfDoor(), at(0, -95)),
  picture('bucket', bucket(), at(250, -290)),
  picture('mop', mop(230), at(170, -260)),
);

/**
 * The first number lands at x -270, the second at 270. Squeezed to 0.7 of their height they seem
 * to lie flat on the track.
 */
const lanes = ['1', '2'].map((number, i) =>
  text(`lane${number}`, number, 130, at(i ? 270 : -270, -425, { color: 0xffffff, opacity: 190, scaleY: 0.7 })),
);

/**
 * Bubbles and mouths follow the speaker numbers in the lines. The doors are split into two lists
 * with one entry a round, because the class reads both with the same gamestep; a new pair of doors
 * needs a new side in answerdata too.
 */
export default template('516_lv_46', lv516_46_LevelCtrl, {
  lines,
  // The first would be hers, but she carries her own.
  bubbles: [at(0, 0), at(0, 290)],
  speakers: { 1: 'woman' },
  mouths: [sheSpeaks, sheComplains],
  guide,
  sounds: [clip('lv516_46_fp', fart())],
  nodes: [picture('track', runningTrack()), ...lanes, dropNode, role, TouchNode, Hps, progress, instruction, end],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    Hps,
    ProgressBar: bar,
    womens: doors.map(([womens]) => womens),
    mens: doors.map(([, mens]) => mens),
  },
});

export { help } from './help';
