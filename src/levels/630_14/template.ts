/*
 * Builds the whole scene as a tree of nodes and hands it, with sounds and named references, to the
 * level's controller. Guests and items wait in hidden stores, while spawn and the three slots are
 * the places where they are used. Endings are prepared in advance and kept out of sight. Clips
 * move nodes by offsets from their resting place, and later nodes are painted over earlier ones,
 * so the order of the list at the end matters as much as the coordinates.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { cross } from '../../art/shapes';
import { confettiRain, forever, once } from '../../art/things/moving';
import { weddingCake } from '../../art/things/party';
import { spotlight } from '../../art/things/stage';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { Blocker } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { LevelCtrl_630_14 } from './630_14_LevelCtrl';
import * as art from './art';
import { guest, mutant, portrait } from './cast';
import { cakeLine, type GuestKey, guestOrder, guestTable, introLines, revealLine, rushedLine } from './lines';

/**
 * A property set for the nodes declared here, unlike the function of the same name that cast.ts
 * imports to wrap a finished node.
 */
const hidden = { active: false } as const;

// --- at the gate --------------------------------------------------------------------------------------------------------

const SIZE = 1.15;
/**
 * Shared by spawn and smoke, so that the puff appears exactly where the guest stands.
 */
const FLOOR = { x: 0, y: 92 };

/**
 * map also passes an index and the array, which is harmless only while guest takes a single
 * parameter.
 */
const entities = node('entities', hidden, guestOrder.map(guest));
/**
 * Starts empty. It is also the target onto which presents are dragged.
 */
const spawn = node('spawn', { ...FLOOR, scale: SIZE });

/**
 * Invisible at rest, and its clip ends at opacity 0 again, so nothing has to hide it afterwards
 * and it can be played once more.
 */
const smoke = picture(
  'smoke',
  art.puff(),
  at(FLOOR.x, FLOOR.y, { opacity: 0 }),
  component(Clips, {
    clips: [
      {
        name: '630_14_smoke',
        length: 0.7,
        tracks: [
          { key: 'scale', values: [1, 1.2, 1.6], easing: 'sineOut' },
          { key: 'opacity', values: [255, 255, 0] },
        ],
      },
    ],
  }),
);

/**
 * The swings grow until the last angle, 14, while x returns to 0: the mirror stays in place but
 * hangs crooked. The crack is a child and tilts along.
 */
const mirror = picture(
  'mirror',
  art.mirror(),
  at(262, art.COUNTER + 120),
  once(1, { x: [0, 12, -12, 12, -12, 12, -12, 12, 0], angle: [0, 5, -5, 7, -7, 9, -9, 12, 14] }, { name: '630_14_mirror' }),
  picture('cracked', art.cracked(), at(0, 17, hidden)),
);

/**
 * Declared by itself because the controller gets its own reference to it, besides the one to the
 * cabinet around it.
 */
const holyWater = picture('holyWater', art.holyWater(), at(0, 30), text('label', '圣水', 17, at(0, -23)));
/**
 * The bottle comes before the lid and is therefore covered by it; the lid has to go before the
 * bottle can be taken. The two sparks pulse in 0.9 and 1.1 seconds, so they do not twinkle in
 * step.
 */
const cover = picture(
  'cover',
  art.cabinet(),
  at(-262, art.COUNTER + 118),
  holyWater,
  picture('mugaizi', art.lid(), at(0, 39)),
  node(
    'gleam',
    hidden,
    [-52, 56].map((x, i) => picture(`spark${i}`, icon('sparkles', 52), at(x, 96 - i * 100), forever(0.9 + i * 0.2, { scale: [0.5, 1.1, 0.5] }))),
  ),
);

// --- on the counter -----------------------------------------------------------------------------------------------------

/** What the host has written down about his guests, himself included. */
const notes: Readonly<Record<GuestKey, readonly [who: string, weakness: string]>> = {
  gorvane: ['嘉宾', '哭不得，\n一流泪就现形'],
  chili: ['保安', '脾气爆，\n一点就着'],
  lissep: ['女主人', '脸是贴的，\n一扑粉就掉'],
  dunmiro: ['表哥', '壳太脆，\n一滑倒就裂'],
  morvask: ['庄园主', '只怕圣水，\n藏在柜子里'],
};

/**
 * Five portraits, 58 apart and centred: the first at (0 - 2) * 58 = -116, the last at 116. Each is
 * named by its guest's key and carries a hidden cross to strike it out.
 */
const list = node(
  'list',
  at(-4, -18, { angle: 2 }),
  guestOrder.map((key, i) => picture(key, portrait(key).sized(54), at((i - 2) * 58, 0), picture('gone', cross(62), hidden))),
);
/**
 * Title and list are both turned by 2 degrees to follow the sheet. The pamphlet opens over nearly
 * the same spot.
 */
const paper = picture('paper', art.guestList(), at(-182, -190), text('title', '今晚的客人', 26, at(-4, 64, { angle: 2 })), list);

/**
 * Makes one node per guest, named by the page number from lines.ts. It is called for the open and
 * the closed booklet, so a number such as 3 finds its counterpart in both. The type borrows what
 * node accepts as a child.
 */
const pages = (contents: (key: GuestKey) => Parameters<typeof node>[2][]): NodeDef[] =>
  guestOrder.map((key) => node(guestTable[key].pamphlet, {}, ...contents(key)));
/**
 * Laid out at half size and doubled: 170 by 118 becomes 340 by 236, and the heading's 13 appears
 * as 26. Sizes and places inside are in the small units.
 */
const on = node(
  'on',
  { width: 170, height: 118, scale: 2 },
  pages((key) => {
    const [who, weakness] = notes[key];
    return [
      picture('page', art.page()),
      text('heading', '找出变异植物的弱点', 13, at(0, 47)),
      picture('portrait', portrait(key).sized(50), at(-52, 2)),
      text('who', who, 14, at(-52, -41)),
      text('weakness', weakness, 16, at(31, -8, { color: 0xc8205a }), { lineHeight: 1.4 }),
    ];
  }),
);
/**
 * All five covers look alike; they exist separately so that the same page number works here as in
 * the open booklet.
 */
const closed = node(
  'closed',
  { width: 120, height: 150 },
  pages(() => [picture('booklet', art.booklet()), text('title', '宾客\n手册', 26, at(6, 0, { color: 0xffe9b0 }))]),
);
/**
 * Hidden as a whole at first. Neither the open nor the closed half is hidden by itself, nor are
 * the single pages, so a choice must be made among them before it is shown.
 */
const pamphlet = node('pamphlet', at(-178, -180, hidden), on, closed);

/**
 * Names must equal the item strings in lines.ts, three for each of five guests, fifteen in all.
 * The holy water is missing here because it lies in the cabinet.
 */
const things: readonly (readonly [name: string, shown: Picture, caption: string])[] = [
  ['meat', icon('cut-of-meat'), '肉排'],
  ['onion', icon('onion'), '洋葱'],
  ['hair', art.wig(), '假发'],
  ['water', art.waterBottle(), '水'],
  ['bubbletea', icon('bubble-tea'), '奶茶'],
  ['lighter', art.cigaretteLighter(), '打火机'],
  ['cucumber', icon('cucumber'), '黄瓜'],
  ['makeup', art.compact(), '化妆品'],
  ['sunscreen', icon('lotion-bottle'), '防晒霜'],
  ['banana', icon('banana'), '香蕉'],
  ['pudding', icon('custard'), '布丁'],
  ['icecream', icon('soft-ice-cream'), '冰淇淋'],
  ['taco', icon('taco'), '塔可'],
  ['chips', art.crisps(), '薯片'],
  ['laptop', icon('laptop'), '电脑'],
];
/**
 * The touch area measures 186 by 134 like a card, so an item placed in a slot can be seized
 * anywhere on it, not just on its picture.
 */
const items = node(
  'items',
  hidden,
  things.map(([name, shown, caption]) =>
    node(
      name,
      {},
      picture('thing', shown.fitted(70), at(0, 18)),
      text('caption', caption, 25, at(0, -32)),
      node('TouchNode', { width: 186, height: 134 }),
    ),
  ),
);
/**
 * The index in the name is the index of the option. The outer slots are 432 apart, a distance that
 * the guide's clip repeats.
 */
const selections = node(
  'selections',
  {},
  [-216, 0, 216].map((x, i) => picture(`slot${i}`, card(186, 134), at(x, -408))),
);

/**
 * The squeeze acts on the inner picture alone, so the outer node keeps its size of 150 and the
 * glow behind keeps its own pulse. Both buttons use the same child names and can be handled by the
 * same code.
 */
const button = (name: string, x: number, colour: string, caption: string): NodeDef =>
  node(
    name,
    at(x, -198, { width: 150, height: 150 }),
    picture('effect', art.glow(colour), at(0, 10, hidden), forever(0.8, { scale: [0.85, 1.15, 0.85] })),
    picture(
      'button',
      art.knob(colour),
      {},
      once(0.3, { scaleY: [1, 0.8, 1] }, { name: '630_14_buttonpress' }),
      outlined('caption', caption, 32, at(0, 12)),
    ),
  );
const greenButton = button('greenButton', 96, '#4fc86a', '放行');
const redButton = button('redButton', 262, '#f0403c', '消灭');
/**
 * The two captions share one spot above the buttons, so only one of them may be visible at a time.
 */
const buttons = node(
  'buttons',
  {},
  greenButton,
  redButton,
  outlined('text', '是否让它通行', 32, at(180, -120, hidden)),
  outlined('unproven', '没现形，赶不走！', 32, at(180, -120, hidden)),
);

/**
 * Times are fractions of the 4 seconds. The hand appears from 1 to 1.2 seconds, taps twice at the
 * left card, crosses between 2.4 and 2.72 from -216 to -216 + 432 = 216, and taps twice there. It
 * has faded out by the end, so the jump back to the start of the loop is not seen.
 */
const guide = picture(
  'guide',
  icon('backhand-index-pointing-down', 90),
  at(-216, -310),
  component(Clips, {
    playOnLoad: true,
    clips: [
      {
        name: '630_14_guide',
        length: 4,
        loop: true,
        tracks: [
          // The cards need a second to come up.
          { key: 'opacity', values: [0, 0, 255, 255, 0], times: [0, 0.25, 0.3, 0.95, 1] },
          // The rule in the middle stays readable.
          { key: 'x', values: [0, 0, 432, 432], times: [0, 0.6, 0.68, 1], easing: 'sineInOut' },
          { key: 'y', values: [0, 0, 14, 0, 14, 0, 0, 14, 0, 14, 0], times: [0, 0.3, 0.37, 0.44, 0.51, 0.58, 0.68, 0.75, 0.82, 0.89, 0.96] },
        ],
      },
    ],
  }),
);

// --- how it ends --------------------------------------------------------------------------------------------------------

const mist = picture('mist', art.mist(), at(56, 76, { anchorX: 0, opacity: 0 }));
/**
 * Painted before the counter, so that sign and spray can rise from behind it and sink back. The
 * sign overshoots by 20, rests until 0.77 seconds and drops. The can is up after 0.2 seconds, and
 * its mist, driven by the same clip, is at full strength from 0.3 to 1.7. The group is visible
 * from the start; its two parts are hidden one by one.
 */
const success = node(
  'success',
  {},
  picture(
    'mupaizi',
    art.sign(),
    at(232, art.COUNTER + 70, hidden),
    once(1.1, { y: [-330, 20, 0, 0, -330] }, { name: '630_14_sign', times: [0, 0.3, 0.4, 0.7, 1], easing: 'sineInOut' }),
    text('words', '变异植物\n谢绝入场', 34, at(0, 76)),
  ),
  picture(
    'spray',
    art.weedkiller(),
    at(-236, art.COUNTER - 160, hidden),
    component(Clips, {
      clips: [
        {
          name: '630_14_spray',
          length: 2,
          tracks: [
            { key: 'y', values: [0, 210, 210, 0], times: [0, 0.1, 0.9, 1], easing: 'sineOut' },
            { key: 'x', values: [0, 0, 5, -5, 5, -5, 5, -5, 5, 0], times: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9] },
            { node: mist, key: 'opacity', values: [0, 0, 255, 255, 0], times: [0, 0.1, 0.15, 0.85, 1] },
            { node: mist, key: 'scale', values: [0.3, 0.3, 1, 1.1, 1, 1.1, 1], times: [0, 0.1, 0.25, 0.4, 0.55, 0.7, 0.85] },
          ],
        },
      ],
    }),
    text('label', '除草剂', 20, at(-3, -28)),
    mist,
  ),
);

/**
 * Key, x, y and scale, from the back row to the front: lower on the screen means nearer, larger
 * and painted later. This is why the order differs from guestOrder.
 */
const crowd = [
  ['gorvane', -226, 60, 1.1],
  ['lissep', 224, 70, 1.15],
  ['chili', -120, -120, 1.3],
  ['dunmiro', 150, -130, 1.3],
  ['morvask', 0, -290, 1.5],
] as const;
/**
 * The parent brings the whole crowd up from 700 below in 0.36 seconds, waits, and grows to 1.5
 * times; morvask ends at 1.5 * 1.5 = 2.25. Each mutant sways by itself with a period from 0.5 to
 * 0.78 seconds, so they do not move as one.
 */
const failure1 = node(
  'failure1',
  hidden,
  picture('inside', art.inside()),
  node(
    'zombies',
    {},
    component(Clips, {
      playOnLoad: true,
      clips: [
        {
          name: '630_14_failureAll',
          length: 1.2,
          tracks: [
            { key: 'y', values: [-700, 0, 0, 0], times: [0, 0.3, 0.4, 1], easing: 'sineOut' },
            { key: 'scale', values: [1, 1, 1.5], times: [0, 0.4, 1], easing: 'sineOut' },
          ],
        },
      ],
    }),
    crowd.map(([key, x, y, scale], i) =>
      picture(key, mutant(key), at(x, y, { scale }), forever(0.5 + i * 0.07, { angle: [-5, 5, -5], y: [0, 12, 0] })),
    ),
  ),
);
/**
 * The empty holder has the same scale as spawn, so whatever is hung in it is drawn as large as at
 * the gate.
 */
const failure2 = node('failure2', hidden, picture('broken', art.broken()), node('near', { scale: SIZE }));

/**
 * The crow flies from x = 300 to 300 - 760 = -460 every 3 seconds. The bird is mirrored in a child
 * of its own, which leaves the dots beside it unmirrored. The banner takes the height of the
 * cards, and these are painted later, so it can be read only while they are away.
 */
const finale = node(
  'finale',
  hidden,
  picture('light', spotlight('#fff0b0', 420, 560), at(0, 190)),
  picture('cake', weddingCake(), at(0, art.COUNTER + 96)),
  picture('banner', card(440, 120, '#fff6e0', '#ffcf5a'), at(0, -408), text('words', '今晚到场：0 人', 44, at(0, 6))),
  node(
    'crow',
    at(300, 330),
    forever(3, { x: [0, -760], y: [0, 16, 0, 16, 0, 16, 0] }),
    picture('bird', icon('blackbird', 86), at(0, 0, { scaleX: -1 })),
    outlined('silence', '……', 50, at(88, 4)),
  ),
  confettiRain(),
);

/**
 * Active from the start and last in the list of nodes, so it lies above everything else in the
 * scene.
 */
const InputBlocker = node('InputBlocker', { width: 6000, height: 6000 }, component(Blocker));

/**
 * Every line that needs a voice has to be in here: 5 general ones and 7 for each of five guests
 * make 40, as many as there are voice numbers in lines.ts.
 */
const lines = [
  ...introLines,
  revealLine,
  rushedLine,
  cakeLine,
  ...Object.values(guestTable).flatMap(({ start, options, endings }) => [
    start,
    ...options.map(({ reaction }) => reaction),
    ...Object.values(endings),
  ]),
];

/**
 * Guests stand behind the counter because they precede it; the bubbles follow both failures so
 * that the last words stay readable there. The slice takes the three middle guests and leaves out
 * the first and the last. Everything in props is the same object as in the tree, so a node
 * replaced in one place must be replaced in the other.
 */
export default template('630_lv_14', LevelCtrl_630_14, {
  sounds: [
    ...voicesOf(lines, ['man', 'man', 'man']),
    clip('630_14_success', fx.right()),
    clip('630_14_error', fx.wrong()),
    clip('630_14_death', fx.ghost(1.4)),
    clip('630_14_pamphlet', fx.paper()),
    clip('630_14_button', fx.click()),
    clip('630_14_spray', fx.spray(1.8)),
    clip('630_14_hit', fx.glass(0.5)),
    clip('630_14_openCabinet', fx.cupboard()),
    clip('630_14_locked', fx.lock()),
  ],
  nodes: [
    component(DialogSys),
    picture('gate', art.gate()),
    mirror,
    cover,
    entities,
    spawn,
    smoke,
    success,
    picture('counter', art.counter(), at(0, art.COUNTER, { anchorY: 1 })),
    text('rule', '每位客人只能递一样', 25, at(0, -328, { color: 0xffe9b0 })),
    paper,
    buttons,
    finale,
    pamphlet,
    items,
    selections,
    picture('front', art.counterFront(), at(0, art.TRAY, { anchorY: 1 })),
    picture('hedge', art.hedge(), at(0, -716, { anchorY: 1 })),
    guide,
    failure1,
    failure2,
    dialogBubble(0, at(0, 304, { width: 380 })),
    dialogBubble(1, at(0, 304, { width: 380 })),
    dialogBubble(2, at(0, 300, { width: 380 })),
    InputBlocker,
  ],
  later: [...entities.children.slice(1, -1), failure1, failure2, finale],
  props: {
    entities,
    items,
    spawn,
    selections,
    pamphlet,
    redButton,
    greenButton,
    smoke,
    mirror,
    list,
    success,
    failure1,
    failure2,
    cover,
    holyWater,
    guide,
    InputBlocker,
    finale,
  },
});

export { help } from './help';
