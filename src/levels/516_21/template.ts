/*
 * Sets up the scene of the level as a tree of nodes and hands it to the controller. A thing that
 * can be renewed carries its poor and its rich picture together with the area where a note counts.
 * Nodes that are also needed elsewhere, such as mouths, faces and reactions, are held in
 * constants, so the same node can sit deep in the tree and be named in the settings at the end.
 */
import { icon } from '../../art/icon';
import { angerMark, sleepMark, stinkMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { HORIZON } from '../../art/places';
import { bubble } from '../../art/shapes';
import { carton } from '../../art/things/boxes';
import { beating, confettiRain, forever } from '../../art/things/moving';
import { crock } from '../../art/things/sundries';
import { banknote } from '../../art/things/treasure';
import { oldTelevision } from '../../art/things/wall';
import { at, component, type NodeDef, named, node, type Place, type Props } from '../../engine';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import {
  begging,
  bin,
  breeze,
  bulb,
  chandelier,
  cinema,
  coolAir,
  coolMosquito,
  drama,
  drudge,
  football,
  grudge,
  heir,
  hoping,
  husband,
  loot,
  newSofa,
  newTable,
  newWindow,
  oldFan,
  oldSofa,
  oldTable,
  oldWindow,
  poorFloor,
  poorWall,
  richFloor,
  richWall,
  sackBoy,
  sockBox,
  sorry,
  star,
  street,
  thrownOut,
  washtub,
} from './art';
import { lines } from './lines';
import { lv516_21_LevelCtrl } from './lv516_21_LevelCtrl';

/** Something to spend a note on: where drops count for it, how it is, and how it will be. */
const item = (number: number, place: Place, rect: Place, how: Props<TokenItem>, poor: NodeDef, rich: NodeDef): NodeDef =>
  node(`${number}`, place, named('lv516_21_item', component(TokenItem, how)), poor, rich, node('rect', rect));

const jelly = { effectType: 'jellyCurve' } as const;
/**
 * For wall, floor and window, the things that belong to the room itself; their rich picture is
 * also set inactive by hand. The other seven items use jelly, two of them by way of locked.
 */
const fill = { effectType: 'fill' } as const;
/** As long as the husband is in the way. */
const locked = { ...jelly, interactable: false } as const;

/**
 * A place with a size. In an item x and y count from the item's own origin: the table stands on
 * its 0, so its area of 170 is raised by 85 to cover it from foot to top.
 */
const size = (width: number, height: number, x = 0, y = 0): Place => at(x, y, { width, height });

// People stand on their own 0, 0, so that breathing does not lift them.
const STANDING = at(0, 164, { scale: 0.9 });

// --- the room ---------------------------------------------------------------------------------------------------------

const wall = item(
  10,
  at(0, HORIZON),
  size(440, 202, 130, 286),
  fill,
  picture('poor', poorWall(), { anchorY: 0 }, text('news', '专家：没钱就少花', 21, at(34, 352)), text('more', '房价又涨啦', 26, at(236, 338))),
  picture('rich', richWall(), { anchorY: 0, active: false }),
);
/**
 * Comes back to x = 0 and angle 0, so the loop closes without a jump. scaleX changes sign on the
 * way, which turns the rat round for the run back.
 */
const skating = picture('mouse', icon('rat', 64), at(-40, -310), forever(5, { x: [0, 330, 0], scaleX: [-1, -1, 1, 1], angle: [0, 8, -8, 8, -8, 0] }));
/**
 * Floor and wall are both placed at HORIZON. The wall is anchored at its bottom and the floor at
 * its top, so they meet there without a gap.
 */
const floor = item(
  9,
  at(0, HORIZON),
  size(440, 180, 132, -305),
  fill,
  picture('poor', poorFloor(), { anchorY: 1 }, picture('mouse', icon('mouse-face', 52), at(170, -316), forever(3, { y: [0, 0, 16, 16, 0] }))),
  picture('rich', richFloor(), { anchorY: 1, active: false }, skating),
);

const begs = picture('mouth', begging(), { active: false });
/**
 * One of three reactions that the controller switches on together. Each is a child of the state it
 * belongs to, so only the fitting ones are seen: laughing and wish while he lies on the sofa, this
 * one once he is in the street.
 */
const hopes = picture('hope', hoping(), { active: false });
/**
 * The order is fixed by the controller, where OUT is 1 and SORRY is 2; 0 is the empty street at
 * the start.
 */
const role = choice('role', at(-225, 222), 0, node('nobody', {}), picture('out', thrownOut(), {}, hopes), picture('sorry', sorry(), {}, begs));
/**
 * Must cover the lower end of the man behind it. With both pictures centred, his ends at 222 - 100
 * = 122 and the bin at 158 - 36 = 122.
 */
const rubbish = picture('rubbish', bin(), at(-225, 158), text('label', '大件垃圾', 28, at(0, -10, { color: 0xffffff })));
/**
 * Besides taking a note, this is where the husband has to be dropped. It shares its place with
 * street and role, which are seen through its frame.
 */
const window = item(4, at(-225, 222), size(230, 220), fill, picture('poor', oldWindow()), picture('rich', newWindow(), { active: false }));

const lamp = item(
  8,
  at(10, 470),
  size(130, 120, 0, -110),
  jelly,
  picture('poor', bulb(), { anchorY: 1 }, forever(2.4, { opacity: [255, 255, 150, 255, 170, 255] })),
  picture(
    'rich',
    chandelier(),
    { anchorY: 1 },
    picture('mosquito', coolMosquito(), at(-84, -158, { scale: 0.8 }), forever(2, { x: [0, 12, 0, -12, 0], y: [0, 10, 0] })),
  ),
);
const fan = item(
  6,
  at(245, 372),
  size(150, 130),
  jelly,
  picture('poor', oldFan(), {}, forever(0.3, { angle: [-2, 2, -2] })),
  picture('rich', coolAir(), at(-10, -8), picture('breeze', breeze(), at(0, -116), forever(1, { y: [8, -8], opacity: [255, 60] }))),
);

/**
 * Starts with his football; the controller changes to 0 when he is thrown out. As a part of the
 * old set it disappears with it.
 */
const pd = choice(
  'pd',
  at(-24, -12),
  1,
  picture('hers', drama()),
  picture('his', football(), {}, text('score', '0:7', 36, at(0, 26, { color: 0xffffff }))),
);
const television = item(
  5,
  at(245, -20),
  size(190, 140, 0, 35),
  locked,
  node('poor', {}, picture('crate', carton(), at(0, -80, { scale: 0.8 })), picture('set', oldTelevision(), at(0, 48, { scale: 0.72 }), pd)),
  picture('rich', cinema(), at(-16, 102, { scale: 0.9 }), outlined('title', '霸总爱上洗衣妹', 28, at(0, -50))),
);

const sofa = item(
  7,
  at(-190, -40),
  size(320, 110, 0, -10),
  jelly,
  picture('poor', oldSofa(), { scale: 0.82 }),
  picture('rich', newSofa(), at(0, 28, { scale: 0.82 })),
);
const lying = { left: 'hip', right: 'front', lying: true } as const;
/**
 * Has the same lying pose as the sleeper and is his child, so it covers him exactly and takes over
 * his scale of 0.74.
 */
const laughing = picture('laughing', husband.whole('happy', lying), { active: false });
/**
 * The order of the first two pictures counts: the controller shows number 1, the frightened one,
 * as soon as he is picked up.
 */
const nan = node(
  'nan',
  at(-192, -28, { width: 280, height: 110 }),
  picture(
    'lazy',
    husband.whole('sleeping', lying),
    { scale: 0.74 },
    laughing,
    picture('sleep', sleepMark(56), at(-120, 96), forever(2, { y: [0, 16], opacity: [255, 0] })),
  ),
  picture('scared', husband.whole('scared', { ...lying, left: 'up', right: 'up' }), { scale: 0.74, active: false }),
  node('rect', size(120, 80)),
);

const table = item(
  2,
  at(-236, -300),
  size(220, 170, 0, 85),
  jelly,
  picture(
    'poor',
    oldTable(),
    { anchorY: 0, scale: 0.8 },
    picture('pickles', crock(84), at(-40, 170), text('label', '咸菜', 24, at(0, -8, { color: 0xffffff }))),
  ),
  picture('rich', newTable(), { anchorY: 0, scale: 0.76 }),
);

// --- the family -------------------------------------------------------------------------------------------------------

const wish = picture('wish', grudge(), at(110, 190, { active: false }));
/**
 * The wish and the anger mark hang on the tired face, so both go when the controller changes to
 * the relieved one.
 */
const mood = choice(
  'mood',
  {},
  0,
  picture('tired', drudge.head('sad'), {}, picture('anger', angerMark(54), at(84, 120), beating()), wish),
  picture('relieved', drudge.head('happy')),
);
/**
 * She needs two mouths, since the old one vanishes with the poor picture. The controller speaks as
 * 0 before her change and as 1 after it, which is their order in mouths.
 */
const drudgeSpeaks = openMouth(drudge);
const starSpeaks = openMouth(star);
/**
 * The tub follows the arms so that her hands are in the water, and the arms follow the head and
 * mouth. Her number 3 is fixed in the controller, which unlocks her once the husband is out.
 */
const mother = item(
  3,
  at(48, -290),
  size(170, 330, 0, 135),
  locked,
  picture(
    'poor',
    drudge.body('sitting'),
    at(0, 130, { scale: 0.9 }),
    mood,
    drudgeSpeaks,
    picture('arms', drudge.arms('sitting')),
    picture('tub', washtub(), at(0, -130)),
  ),
  picture('rich', star.body('handsOnHips'), STANDING, picture('head', star.head('delighted')), starSpeaks, picture('arms', star.arms('handsOnHips'))),
);
const son = item(
  1,
  at(270, -300),
  size(130, 250, 0, 125),
  jelly,
  picture('poor', sackBoy(), STANDING, text('label', '尿素', 30, at(0, -104, { color: 0x2f7a3c }))),
  picture('rich', heir.whole('smug', 'phoning', icon('mobile-phone', 50)), STANDING),
);

// --- the money ----------------------------------------------------------------------------------------------------------

const NOTES = 10;
/**
 * Drawn once and shared by the ten nodes below.
 */
const note = banknote(112);
const target = node(
  'target',
  at(-215, -408),
  Array.from({ length: NOTES }, (_, i) => {
    // Counts from the middle of the fan, from -4.5 to 4.5. Note 0 lies at x = -85.5, y = 20 -
    // 20.25 = -0.25, turned by 22.5; note 4 lies at x = -9.5, y = 19.75, turned by 2.5. The square
    // makes the outer notes sink into an arc.
    const side = i - (NOTES - 1) / 2;
    // Wherever one reaches into the box, the foremost note comes out.
    const touch = node('TouchNode', { x: -side * 19, y: -30, width: 280, height: 150 });
    // play.ts finds the notes by these names and takes them from note9 down, the foremost first.
    return picture(`note${i}`, note, at(side * 19, 20 - side * side, { angle: -side * 5 }), touch);
  }),
);
/**
 * Stands after the notes in the list of nodes and so hides their lower ends. A note let go over it
 * does not count as a wrong try.
 */
const box = picture('box', sockBox(), at(-215, -452), text('label', '臭袜子 勿动', 28, at(0, 8)));

const scent = picture('scent', stinkMark(70, '#f7a84a'), at(-226, -84), forever(2, { y: [0, 50], opacity: [255, 255, 0] }));
const feast = node('feast', { active: false }, scent, confettiRain());

// The cross over a lost level is in the middle.
const relapse = node(
  'relapse',
  { active: false },
  picture('loot', loot(), at(-150, -420)),
  picture('thief', husband.whole('smug', 'holding'), at(-235, -310, { scale: 0.9 })),
  picture('words', bubble(200, 126), at(-248, -102), text('text', '这钱我先\n帮你存着！', 34, at(0, 12))),
);

/**
 * The order of nodes is the order from back to front: street, husband, bin and window have to
 * follow one another, and the box comes after the notes. The guide leads to the table, which can
 * take a note from the beginning, while mother and television are still locked.
 */
export default template('516_lv_21', lv516_21_LevelCtrl, {
  lines,
  bubbles: [at(48, 20, { width: 330 }), at(48, 60, { width: 330 }), at(-200, 290)],
  speakers: { 2: 'man' },
  mouths: [drudgeSpeaks, starSpeaks, begs],
  guide: { from: { x: -150, y: -390 }, to: { x: -236, y: -210 }, hint: '把钱花在家里每样东西上', hintAt: { x: 125, y: -440 } },
  later: [feast],
  nodes: [
    wall,
    floor,
    picture('street', street(), at(-225, 222)),
    role,
    rubbish,
    window,
    lamp,
    fan,
    television,
    sofa,
    nan,
    table,
    mother,
    son,
    target,
    box,
    feast,
    relapse,
  ],
  props: {
    target,
    box,
    breatheItems: [mother, son, nan],
    nan,
    window,
    role,
    pd,
    mood,
    reactions: [laughing, wish, hopes],
    feast,
    relapse,
  },
});

export { help } from './help';
