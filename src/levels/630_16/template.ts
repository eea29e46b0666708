/*
 * Builds the level's node tree from the drawings and hands it to `template` together with the
 * sounds, the guide and the nodes that the controller receives as its fields. The controller finds
 * many children by name and switches the states of a `choice` by index, so names and the order of
 * children are as binding as code. Things that open or appear during play are already in the tree,
 * only inactive. In `nodes` the order decides what covers what.
 */
import { icon } from '../../art/icon';
import { exclamationMark, questionMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { safe } from '../../art/things/cupboards';
import { flames } from '../../art/things/fire';
import { forever } from '../../art/things/moving';
import { ruleNote, talisman } from '../../art/things/sundries';
import { at, Clips, component, Mask, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { button as anyButton, Blocker, shade } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { type DialogLine, voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { rulePage } from '../toolkit/RuleBook';
import { choice } from '../toolkit/scene';
import { LevelCtrl_630_16 } from './630_16_LevelCtrl';
import * as art from './art';
import { caughtLine, closedLine, escapeLine, type Item, itemTable, tangledLine } from './lines';

/**
 * Shared by the view and the opening with its pane, which have to stay on top of each other.
 */
const WINDOW = at(-10, 232);
/**
 * Shared by the witch who is seen and the invisible area that takes the charm.
 */
const WITCH = at(262, 40);
const NOTE = { x: 176, y: -404 };
/**
 * The chilli and its nail both hang from this point, so they move together.
 */
const CHILLI = { x: 116, y: -8 };

/**
 * `hungry` shows from the start, while `caw` waits until the chains are touched too early.
 */
const crow = (x: number, i: number) =>
  picture(
    `crow${i}`,
    icon('blackbird', 76),
    at(x, 412),
    component(Alive),
    outlined('hungry', '饿', 26, at(34, 14)),
    outlined('caw', '嘎！', 40, at(0, 0, { active: false, color: 0xffe05c })),
  );
/**
 * The controller takes every child of this node for a hungry crow and for a place to drop food, so
 * nothing else may be put in here.
 */
const birds = node('birds', {}, [-112, -10, 92].map(crow));

/**
 * Index 0 is open and 1 closed, the reverse of the fridge; it starts at 1. The open picture is 188
 * wide instead of 130, and the shift of (188 - 130) / 2 = 29 keeps the left edge in place while
 * the door swings out to the right.
 */
const safedoor = choice(
  'safedoor',
  at(-268, 214, { width: 130, height: 130 }),
  1,
  picture('open', safe(true).sized(188), at(29, 0)),
  picture('closed', safe().sized(130)),
);

/**
 * Has to be the first child of `chains`, because the controller fetches it with `child(0)`.
 */
const pliersAtWork = picture('pliers', icon('wrench', 100), at(0, 16, { active: false }));
/**
 * The clip's length of 1 goes with the `wait(1)` after which the controller stops it and fades the
 * chains; change both together.
 */
const chains = node(
  'chains',
  at(-10, 128),
  component(Clips, {
    clips: [{ name: '630_16_pilers', length: 1, tracks: [{ node: pliersAtWork, key: 'angle', values: [0, 24, -10, 24, -10, 24, 0] }] }],
  }),
  pliersAtWork,
  picture('bear', art.chained()),
);

/**
 * The face has no offset, so it covers the scarecrow's own. Its mouth is at y 66 of 180, which is
 * 24 above the middle, and the flames at 26 leave sideways at that height.
 */
const fire = node(
  'fire',
  { active: false },
  picture('face', art.hotFace()),
  picture('flames', flames().sized(64), at(46, 26, { angle: -74 }), forever(0.4, { scaleY: [1, 1.15, 1] })),
);
/**
 * The track holds `active` at 1 throughout: playing the clip is what switches the fire on. The
 * rescuer is a child as well, so she appears behind the window pane along with the scarecrow.
 */
const scarecrow = picture(
  'scarecrow',
  art.scarecrow(),
  at(20, 206),
  component(Clips, { clips: [{ name: '630_16_fire', length: 1, tracks: [{ node: fire, key: 'active', values: [1, 1] }] }] }),
  fire,
  node(
    'rescuer',
    at(-84, -26, { active: false }),
    picture('witch', art.rescuer, at(0, 0, { scale: 0.34 }), forever(0.4, { y: [0, 9, 0], angle: [-6, 6, -6] })),
  ),
);

/**
 * `relieved` lies over the captive and brings the cat and the loose ball with it, so one switch
 * changes the whole group.
 */
const main = picture(
  'main',
  art.captive,
  at(-40, -276),
  picture(
    'relieved',
    art.relieved,
    { active: false },
    picture('cat', icon('black-cat', 96), at(-130, -130), forever(0.5, { angle: [-5, 5, -5] })),
    picture('ball', art.ball(60), at(-196, -150)),
  ),
);
const tape = picture('tape', art.wool(), at(-40, -420));

/**
 * In `head`, 0 and 1 must agree with `LOOKS_AWAY` and `WATCHES`. The question mark and the
 * exclamation mark share the place (-58, 178), so one seems to turn into the other as she looks
 * round. The mask comes last, to lie over the face.
 */
const villian = node(
  'villian',
  WITCH,
  picture('body', art.fromBehind),
  choice('head', {}, 0, picture('away', art.awayHead), picture('watching', art.watchingHead, {}, picture('mark', exclamationMark(70), at(-58, 178)))),
  picture('doubt', questionMark(64), at(-58, 178, { active: false })),
  picture('mask', art.mask, { active: false }),
);

/**
 * Has no picture, only a size, and serves as the drop area for the charm. It is switched off when
 * she runs out, which a charm dropped later then no longer hits.
 */
const villain = node('villain', { ...WITCH, width: 130, height: 320 });

/**
 * Names are the keys of `itemTable`. The inactive ones wait where they will be found: the seeds at
 * the safe, the meat in the fridge. The chilli is visible at once, but only rattles until the
 * chains are gone.
 */
const items = node(
  'items',
  {},
  picture('niaoshi', art.seeds(62), at(-268, 204, { active: false })),
  picture('huotuirou', icon('meat-on-bone', 84), at(-268, -40, { active: false })),
  picture('meigongdao', icon('black-cat', 96), at(236, -270, { active: false })),
  picture('dangao', icon('shortcake', 84), at(232, -262)),
  picture('pilers', icon('wrench', 84), at(-300, -236)),
  picture('yaoshi', icon('old-key', 76), at(-286, -396)),
  picture('lighter', icon('hot-pepper', 72), at(CHILLI.x, CHILLI.y)),
  picture('fuzhou', talisman(74), at(-200, 326, { angle: 6 })),
);

/**
 * Index 0 is closed, 1 open. The shift is again half the difference in width, (242 - 136) / 2 =
 * 53.
 */
const fridge = choice(
  'fridge',
  at(-272, 22, { width: 136, height: 256 }),
  0,
  picture('closed', art.fridge(false).sized(136)),
  picture('open', art.fridge(true).sized(242), at(53, 0)),
);

/**
 * Kept apart from its parent because the controller moves the pane alone, while the mask around it
 * stays put.
 */
const pane = picture('window', art.pane());
/** Pushed up, the pane goes into the wall. */
const opening = node('opening', { ...WINDOW, width: art.VIEW.width, height: art.VIEW.height }, component(Mask), pane);

/**
 * Index 0 is the open note, which the controller also scales through `child(0)`; 1 is the folded
 * one, shown first.
 */
const pamphlet = choice(
  'pamphlet',
  {},
  1,
  node(
    'open',
    at(0, 0, { width: 560, height: 660 }),
    shade(110),
    rulePage('木头人守则', [
      '女巫一回头，你就是木头人。东西别拿，门窗别碰。',
      '乌鸦饿着肚子，最爱告状。喂饱三只，再动扳手。',
      '铁链松了，窗户往上推。',
      '稻草人是女巫的心肝，沾不得辣。它一上火，她跑得最快。',
      '别给女巫符咒。她当面膜，越敷越精神。',
    ]),
    outlined('close', '点一下合上', 30, at(0, -292)),
  ),
  picture('folded', ruleNote(84), { ...NOTE, angle: -8 }),
);

const button = anyButton('button', '快逃！', at(222, -10, { active: false, scale: 0.8 }), { width: 300 });

/**
 * The crows bob with periods of 0.8, 0.9 and 1, so they drift out of step, and the bear is down
 * whenever the girl is up.
 */
const success = node(
  'success',
  { active: false },
  picture('dawn', art.dawn()),
  picture('witch', art.caring, at(170, -20, { scale: 0.8 }), forever(0.5, { y: [0, 12, 0] })),
  picture('girl', art.runner, at(-110, -250), forever(0.5, { y: [0, 20, 0], angle: [-3, 3, -3] })),
  picture('bear', icon('teddy-bear', 130), at(-262, -350), forever(0.5, { y: [20, 0, 20], angle: [6, -6, 6] })),
  [-290, -190, -60].map((x, i) => picture(`crow${i}`, icon('blackbird', 70), at(x, 60 + (i % 2) * 60), forever(0.8 + i * 0.1, { y: [0, 18, 0] }))),
);

/**
 * The mask repeats the position and scale of the witch, and is switched on only when she was given
 * the charm.
 */
const failure = node(
  'failure',
  { active: false },
  picture('room', art.nursery(false)),
  picture('witch', art.strict, at(150, -70, { scale: 1.15 }), forever(1.2, { scaleY: [1, 1.02, 1] })),
  picture('mask', art.mask, at(150, -70, { active: false, scale: 1.15 })),
  picture('girl', art.scrubbing, at(-70, -270), forever(0.3, { x: [0, 2, 0] })),
);

const tip = outlined('tip', '在场景内找到规则纸条', 28, at(0, -476));

/**
 * Far larger than the scene and last in `nodes`, so that it covers everything while the note is
 * turning or the game is ending.
 */
const InputBlocker = node('InputBlocker', { width: 6000, height: 6000, active: false }, component(Blocker));

/**
 * The key has no line, and the default `[]` makes `flatMap` skip it: seven lines from the table
 * and four others. A new line outside the table has to be added here by hand.
 */
const spoken: readonly DialogLine[] = [
  ...Object.values<Item>(itemTable).flatMap(({ dialog = [] }) => dialog),
  closedLine,
  escapeLine,
  caughtLine,
  tangledLine,
];

/**
 * The six nodes in `props.props` are looked up by name, so their order is free, unlike that of
 * `nodes`.
 */
export default template('630_lv_16', LevelCtrl_630_16, {
  guide: { from: NOTE, to: NOTE, hint: '她回头时，千万别动手', hintAt: { x: 0, y: -120 } },
  sounds: [
    ...voicesOf(spoken, ['child']),
    clip('lv630_16_wy', fx.suspense()),
    clip('630_16_success', fx.found()),
    clip('630_16_error', fx.wrong()),
    clip('630_16_creak', fx.door(0.8)),
    clip('630_16_crow', fx.crow()),
    clip('630_16_fire', fx.fire()),
    clip('630_16_chain', fx.rattle(0.4)),
    clip('630_16_pamphlet', fx.paper()),
  ],
  nodes: [
    component(DialogSys),
    picture('nursery', art.nursery()),
    picture('view', art.view(), WINDOW),
    scarecrow,
    opening,
    picture('perch', art.perch(), at(-10, 372)),
    // By its stalk.
    picture('nail', art.nail(), at(CHILLI.x + 9, CHILLI.y + 48)),
    picture('table', art.table(), at(232, -350)),
    villian,
    main,
    fridge,
    safedoor,
    birds,
    chains,
    tape,
    villain,
    items,
    tip,
    button,
    pamphlet,
    success,
    failure,
    node('bubbles', {}, dialogBubble(0, at(-40, -158, { width: 300 })), dialogBubble(2, at(150, 130, { width: 270 }))),
    InputBlocker,
  ],
  later: [success, failure],
  props: {
    items,
    props: [safedoor, birds, chains, scarecrow, tape, villain],
    villian,
    main,
    fridge,
    window: pane,
    pamphlet,
    tip,
    button,
    success,
    failure,
    InputBlocker,
  },
});

export { help } from './help';
