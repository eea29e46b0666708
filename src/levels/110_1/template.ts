/*
 * Builds the scene of a girl under water who needs air, as a tree of nodes handed to the template
 * together with the level's controller. Many of the constants are used twice: placed in nodes,
 * where the order decides what covers what, and passed in props, so that the controller works on
 * the very nodes that are on the stage. The things to drag and their pictures in use sit in two
 * arrays whose index agrees with the number in the name, so neither can be reordered alone.
 */
import { icon } from '../../art/icon';
import { dizzyMark, exclamationMark, stinkMark, sweatMark } from '../../art/marks';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { shadow, thought } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { window } from '../../art/things/wall';
import { at, component, node, Particles, Polygon, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { template } from '../toolkit/frame';
import { foundCounter } from '../toolkit/scene';
import * as art from './art';
import { his, lines } from './lines';
import { lv110_1_LevelCtrl } from './lv110_1_LevelCtrl';

const { girl, coach } = art;

/** Swims, floats or hangs about, until it is needed. */
const bobbing = (seconds: number, way: number) => forever(seconds, { y: [0, way, 0] });

const LOCKER = { x: -240, y: art.EDGE + 124, scale: 1.1 };
/**
 * Place of a locker compartment, column 0 on the left and row 0 on top. Column 1, row 1 gives x =
 * -240 + 53.5 = -186.5 and y = LOCKER.y + 59 - 119, which is 60 below LOCKER.y.
 */
const compartment = (column: 0 | 1, row: 0 | 1) => at(LOCKER.x + (column - 0.5) * 107, LOCKER.y + 59 - row * 119);

/**
 * The index must equal the number in the name, because the export picks things by position:
 * slice(5, 8) and items[9] go behind the locker door, slice(1, 5) in front of the man. The fish
 * faces one way for 0.48 of its 5 seconds and has turned by 0.52, so it turns between 2.4 and 2.6
 * seconds.
 */
const items = [
  picture('item0', icon('balloon', 110), at(-74, 126)),
  picture(
    'item1',
    icon('blowfish', 104),
    at(254, -180),
    forever(5, { x: [0, -46, 0], scaleX: [1, 1, -1, -1, 1] }, { times: [0, 0.48, 0.52, 0.98, 1] }),
    // So large that a finger still meets it after it has swum on.
    node('TouchNode', { width: 210, height: 120 }),
  ),
  picture('item2', icon('soccer-ball', 96), at(-286, -6), bobbing(2, 8)),
  picture('item3', art.straw(), at(-80, -432, { angle: -50 })),
  picture('item4', icon('trumpet', 124), at(-258, -424)),
  picture('item5', icon('diving-mask', 92), compartment(0, 0)),
  picture('item6', icon('baby-bottle', 86), compartment(1, 0)),
  picture('item7', icon('gloves', 88), compartment(0, 1)),
  picture('item8', icon('ring-buoy', 120), at(82, 196)),
  picture('item9', icon('socks', 84), compartment(1, 1), picture('smell', stinkMark(46), at(0, 46), forever(1.2, { y: [0, 12], opacity: [255, 0] }))),
];

/** Has no air to spare. */
const duck = picture('duck', icon('duck', 84), at(184, 2), bobbing(1.6, 6));

/** Thin, but a finger finds it. */
const drain = node('drain', at(0, art.DRAIN, { width: 130, height: 76 }), component(Alive), picture('holes', art.drain()));

const click_men = picture('click_men', art.lockerDoor(), LOCKER, text('owner', '失物招领', 25, at(-16, -18)));

const face = component(Sprite, { picture: girl.head() });
/**
 * Stands a picture on its lower edge. Body, face and arms share it, so they fit over each other
 * from one origin at the feet.
 */
const still = { anchorY: 0 } as const;
/**
 * Holds the only arms active at the start. shou, quan and medal bring arms of their own, so two of
 * these groups shown together would give her four.
 */
const wu = node(
  'wu',
  {},
  picture('cheeks', art.cheeks(), at(0, 212), forever(0.8, { scale: [1, 1.08, 1] })),
  picture('hands', girl.arms('gasping'), still),
);
/**
 * An easing that stays at 0 skips the widths between 1 and -1: the arms flip from side to side and
 * are not squeezed flat on the way.
 */
const shou = node(
  'shou',
  { active: false },
  picture('hands', girl.arms({ left: 'up', right: 'aside' }), still),
  forever(0.8, { scaleX: [1, -1, 1] }, { easing: () => 0 }),
);
const quan = node('quan', { active: false }, picture('ring', art.swimRing(), at(0, 90)), picture('arms', girl.arms('shrugging'), still));
const fright = node(
  'fright',
  { active: false },
  picture('dou', sweatMark(70), at(-104, 290), forever(0.3, { x: [0, 5, 0] })),
  picture('xia', exclamationMark(80), at(104, 300), forever(0.3, { scale: [1, 1.15, 1] })),
);
const yun = picture('yun', dizzyMark(150), at(0, 352, { active: false }), forever(0.6, { angle: [-6, 6, -6] }));
const medal = node(
  'medal',
  { active: false },
  picture('cheer', girl.arms('cheering'), still),
  picture('prize', icon('sports-medal', 74), at(0, 108)),
  picture('thought', thought(190, 176), at(142, 380), picture('supper', icon('steaming-bowl', 78), at(0, 24))),
  outlined('words', '憋气冠军，憋饿了', 50, at(0, -120)),
);
/**
 * Corners of her silhouette in the space of people, from the feet at y 0 to the crown at 374. In
 * the scene the top lies at -352 + 374 = 22.
 */
const outline = [
  { x: -70, y: 0 },
  { x: -100, y: 90 },
  { x: -110, y: 300 },
  { x: -50, y: 374 },
  { x: 50, y: 374 },
  { x: 110, y: 300 },
  { x: 100, y: 90 },
  { x: 70, y: 0 },
];
const people = node(
  'people',
  at(0, -352),
  picture('body', girl.body(), still),
  node('face', still, face),
  wu,
  shou,
  quan,
  yun,
  fright,
  medal,
  node('rect', {}, component(Polygon, { points: outline })),
);

/**
 * Her mouth in scene units. It repeats the height of the cheeks, -352 + 212 = -140, so moving
 * people means moving this too.
 */
const mouth = { x: 0, y: -140 };
const near = (x: number, y: number, more = {}) => at(mouth.x + x, mouth.y + y, more);
const hidden = { active: false } as const;
/**
 * Entry n shows item n in use, as one picture or as a full and an empty one. The flattened fish
 * carries its dizzy mark as a child, so the mark is stretched by 2.9 to undo that: 0.34 × 2.9 is
 * about 0.99. Its offset shrinks as well, from 130 to about 44.
 */
const overnode = [
  node('over0', hidden, picture('full', icon('balloon', 190), near(74, 44)), picture('empty', art.emptyBalloon(), near(56, -14))),
  node(
    'over1',
    hidden,
    picture('full', icon('blowfish', 140), near(76, 0)),
    picture('empty', icon('blowfish', 140), near(60, 0, { scaleY: 0.34 }), picture('dizzy', dizzyMark(90), at(0, 130, { scaleY: 2.9 }))),
  ),
  node('over2', hidden, picture('full', icon('soccer-ball', 120), near(70, -6)), picture('empty', art.emptyBall(), near(76, -6))),
  picture('over3', art.longStraw(), near(76, 116, hidden)),
  picture('over4', icon('trumpet', 250), near(54, 92, { active: false, angle: 34 }), forever(0.4, { angle: [-2, 2, -2] })),
  picture('over5', icon('diving-mask', 186), near(26, 46, hidden)),
  node(
    'over6',
    hidden,
    picture('full', icon('baby-bottle', 110), near(46, -28)),
    picture('empty', art.airBubble(110), near(60, 20), text('burp', '嗝～', 40, { color: 0x2a6f9a })),
  ),
  picture('over7', art.wavingGlove(), at(108, 62, hidden), forever(0.5, { angle: [-12, 12, -12] })),
];

const qipao_ani = node(
  'qipao_ani',
  { x: -46, y: -96, active: false },
  component(Particles, { pictures: [art.airBubble()], count: 40, interval: 0.12, lifetime: 0.9, speed: 170, spread: 40, gravity: 0, size: 30 }),
);

const fail_1 = node('fail_1', { active: false }, picture('sock', icon('socks', 120), near(86, -40)), picture('qi', art.stench(), near(40, 10)));
const failnode = node(
  'failnode',
  { active: false },
  node(
    'di',
    {},
    block('night', 0x14222e, 1200, 2000),
    picture('light', art.spotLight(), at(0, 100)),
    picture('victim', girl.bust('shocked', 460), at(0, 122)),
  ),
  picture('zhuazi', art.claw(), at(420, -100, { anchorX: 0.1 }), outlined('card', '终身健身卡', 42, at(92, 0))),
  outlined('terms', '概不退款，也不许换气', 46, at(0, -330)),
);

/**
 * Eight is the number of overnode entries; item8 and item9 have none.
 */
const { plate, count } = foundCounter(icon('bubbles'), 8);

const his_face = component(Sprite, { picture: coach.head('suspicious') });
/**
 * Torch and beam are placed from this hand, so its pose must stay the one that the arms in
 * bed_people are drawn in.
 */
const hand = coach.handAt('pointingLeft', 'left');
const bed_people = node(
  'bed_people',
  at(244, art.EDGE - 4, { scale: 0.86 }),
  picture('shadow', shadow(170), at(0, 4)),
  picture('body', coach.body(), still),
  node('face', still, his_face),
  picture('light', art.beam(), at(hand.x - 20, hand.y + 190, { anchorX: 0.98, anchorY: 0.95, scale: 1.3 }), forever(3, { angle: [-5, 9, -5] })),
  picture('torch', icon('flashlight', 84), at(hand.x - 6, hand.y + 186, { angle: 55 })),
  picture('arms', coach.arms('pointingLeft'), still),
);

/**
 * Later nodes cover earlier ones. The door follows items 5, 6, 7 and 9 and hides them, the
 * pictures in use follow people so that they lie over her, and failnode comes last so that its
 * night covers even the counter. The guide starts beside item1, at x 250 against 254.
 */
export default template('lv110_1', lv110_1_LevelCtrl, {
  lines,
  voiceFrom: 0,
  music: false,
  bubbles: [at(-70, -176, { width: 290, scaleY: -1 }), at(226, 344, { width: 420 })],
  guide: { from: { x: 250, y: -180 }, to: { x: 20, y: -180 }, hint: '快给她找口气！', hintAt: { x: 150, y: -432 } },
  nodes: [
    picture('pool', art.pool(), {}, component(ShowTapOnRect)),
    picture('window', window('night'), at(-36, 336, { scale: 0.8 }), component(Alive)),
    drain,
    text('depth', '深水区', 46, at(-246, -270, { color: 0x9fdcf7 })),
    picture('notice', art.notice(), at(122, 336), text('words', '禁止\n憋气', 28, at(0, 0, { color: 0xffffff }))),
    picture('locker', art.locker(), LOCKER),
    items.slice(5, 8),
    items[9],
    click_men,
    items[0],
    items[8],
    bed_people,
    items.slice(1, 5),
    duck,
    people,
    overnode,
    qipao_ani,
    fail_1,
    picture('waves', art.waves(), at(0, art.SURFACE + 8, { anchorY: 1 }), forever(4, { x: [-60, 60, -60] })),
    plate,
    failnode,
  ],
  props: {
    items,
    duck,
    drain,
    overnode,
    click_men,
    people,
    face,
    wu,
    shou,
    qipao_ani,
    quan,
    fright,
    yun,
    fail_1,
    failnode,
    bed_people,
    his: his_face,
    moods: his.map((mood) => coach.head(mood)),
    gotcha: coach.head('delighted'),
    beaten: coach.head('crying'),
    holding: girl.head('scared'),
    sucking: girl.head('kissing'),
    found: girl.head('shocked'),
    dizzy: girl.head('dizzy'),
    saved: girl.head('delighted'),
    medal,
    count: labelOf(count),
  },
});

export { help } from './help';
