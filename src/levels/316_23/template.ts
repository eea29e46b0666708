/*
 * Lays out the scene of the level as node definitions and hands it to the shared template together
 * with the level's controller. Pictures from the art module become named nodes, and the number in
 * a name such as item_4 also picks the spoken lines that belong to it. Whatever takes part in the
 * play carries a state component. Some nodes are kept in constants because animation tracks or the
 * controller's props refer to the very object that stands in the tree. The order of the node list
 * matters too, since later nodes lie over earlier ones.
 */
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { remoteControl, rope } from '../../art/things/household';
import { forever } from '../../art/things/moving';
import { homework, schoolbag } from '../../art/things/school';
import { curtains, calendar as yearSheet } from '../../art/things/wall';
import { at, Clips, component, type NodeDef, node, type Picture, type Point, Skeleton } from '../../engine';
import { Alive } from '../../script/common/signs';
import { StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { DragItemSys_316 } from '../toolkit/316/sys/316_DragItemSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { LevelCtrl_316_23 } from './316_23_LevelCtrl';
import * as art from './art';
import { KID, lines } from './lines';

const hidden = { active: false } as const;
/**
 * Makes a new component for each call, so that no two nodes share a state. The sample solution
 * takes a child as still there while this state is 0.
 */
const entity = () => component(StateCom_316);

/** How wide a child's picture is. */
const CHILD = 150;

/**
 * The first four stand further back on both sides of the sofa, the other six in front on the rug.
 * The back row comes first so that the front row covers it. There must be a spot for each child:
 * spreading a missing one adds no x or y and raises no error.
 */
const spots: readonly Point[] = [
  { x: -304, y: -52 },
  { x: -212, y: -92 },
  { x: 126, y: -88 },
  { x: 218, y: -60 },
  { x: -290, y: -206 },
  { x: -168, y: -226 },
  { x: -46, y: -200 },
  { x: 72, y: -228 },
  { x: 190, y: -204 },
  { x: 300, y: -226 },
];

/** Everybody fools about in one of these ways. */
const antics = [
  { key: 'y', values: [0, 16, 0] },
  { key: 'angle', values: [-6, 6, -6] },
  { key: 'scaleY', values: [1, 0.94, 1] },
] as const;

const kids = art.children.map(({ who, mood, pose, thing }, i) => {
  const still = picture('still', who.whole(mood, pose, thing).sized(CHILD));
  const steps = (['walking1', 'walking2'] as const).map((step) => picture(step, who.whole('shocked', step).sized(CHILD), hidden)) as [
    NodeDef,
    NodeDef,
  ];
  // An easing that stays at 0 holds each value until the next one is due, because being active has
  // no steps in between.
  const instant = { key: 'active', easing: () => 0 } as const;
  // The length repeats after four children and the antic after three, so a pair of the two comes
  // back only after twelve. Child 0 bobs in 0.7 s, child 4 rocks in 0.7 s, child 3 bobs in 1.15 s.
  const motions = [
    { name: 'idle', length: 0.7 + (i % 4) * 0.15, tracks: [antics[i % 3] as (typeof antics)[number]] },
    {
      name: 'paobu',
      length: 0.3,
      tracks: [
        { ...instant, node: still, values: [0] },
        { ...instant, node: steps[0], values: [1, 0, 1] },
        { ...instant, node: steps[1], values: [0, 1, 0] },
      ],
    },
  ];
  // The antics move this inner node, not the child itself. Their y values of 0 to 16 therefore add
  // to the child's spot instead of replacing it.
  const figure = node('figure', {}, component(Skeleton, { motions, defaultMotion: 'idle' }), still, ...steps);
  // The children all have the same name and are told apart by state and place. Those with an even
  // index are mirrored. The box is narrower than the picture: the closest neighbours in a row are
  // 92 apart, so boxes of 80 do not overlap.
  return node('child_666', { ...spots[i], width: 80, height: 170, scaleX: i % 2 ? 1 : -1 }, entity(), component(Alive), figure);
});

/**
 * The number after the place picks the look shown at the start, counted from 0, so he begins
 * tired.
 */
const male = choice(
  'male',
  at(-36, 62),
  1,
  picture(
    'relaxed',
    art.owner.with({ extras: [] }).whole('sleeping', 'sitting').sized(190),
    {},
    picture('zzz', icon('zzz', 54), at(66, 92), forever(2, { y: [0, 16, 0] })),
  ),
  picture('tired', art.owner.whole('dizzy', { stance: 'sitting', left: 'face', right: 'front' }).sized(190), {}, component(Alive)),
);

/**
 * Has no picture, as the visible rug is part of the room. It only gives the controller a place and
 * a size.
 */
const rug = node('rug', at(0, -208, { width: 610, height: 185 }));

/**
 * Must match the place where the room hangs its window, since curtain, peddler and customers are
 * all set from it.
 */
const WINDOW = { x: -236, y: 236 };
/** Somebody behind the curtain has something to sell. */
const offered = picture('offered', art.haws().sized(40), at(106, 50, { angle: -64 }), forever(1.6, { x: [0, 12, 0] }));
/**
 * The offered haws belong to the closed look, so they vanish with it once the curtain opens.
 */
const curtain = choice(
  'curtain',
  { ...WINDOW, width: 290, height: 230 },
  0,
  picture('close', curtains(1, '#5fc8c8', 250, 256), {}, offered),
  picture('open', curtains(0, '#5fc8c8', 290, 256)),
);
const peddler = picture(
  'item_12',
  art.peddler.bust('talking', 136),
  at(WINDOW.x, WINDOW.y - 22),
  entity(),
  picture('haws', art.haws().sized(34), at(56, 16, { angle: -10 })),
);
/** Not gone far: in the end, there is a queue for candied haws. */
const customers = node(
  'customers',
  hidden,
  [1, 3].map((i, k) =>
    picture(
      `customer${k}`,
      (art.children[i] as (typeof art.children)[number]).who.bust('happy', 88),
      at(WINDOW.x + (k ? 56 : -58), WINDOW.y - 44),
      forever(0.5 + k * 0.1, { y: [0, 7, 0] }),
      picture('haws', art.haws().sized(24), at(k ? 34 : -34, -6, { angle: k ? -16 : 16 })),
    ),
  ),
);
const bought = picture('item_1', art.haws().sized(44), at(WINDOW.x + 74, WINDOW.y - 78, { angle: 20 }), entity());

/** For what could be taken for mere furniture. */
const label = (words: string, x: number, y: number): NodeDef => outlined('caption', words, 28, at(x, y));

const FRIDGE = 286;
/**
 * Both looks get the same height, so the open compartment fills exactly the place of its door.
 */
const door = (name: string, y: number, height: number): NodeDef =>
  choice(name, at(FRIDGE, y, { width: 128, height }), 0, picture('close', art.fridgeDoor(height)), picture('open', art.fridgeInside(height)));
/**
 * Measured from the middles, the top door spans 138 to 246 and the bottom one -41 to 129, which
 * leaves a gap of 9 between them.
 */
const fridge = node('fridge', {}, picture('body', art.fridgeBody(), at(FRIDGE, 96)), door('top', 192, 108), door('bottom', 44, 170));
/**
 * The holder keeps the state while the picture inside is what gets dragged. It is no child of the
 * door, and comes after the fridge so that it lies in front of the compartment.
 */
const broccoli = node('item_7', at(FRIDGE, 190), entity(), picture('broccoli', icon('broccoli', 76)));
const mints = node('item_81', at(FRIDGE, 76), entity(), picture('mints', art.mints().sized(108), {}, label('薄荷糖', 0, -62)));

const clock = picture(
  'item_3',
  icon('alarm-clock', 72),
  at(70, 348),
  entity(),
  picture('ringing', art.ringing().sized(104), at(0, 12), forever(0.3, { scale: [1, 1.1, 1] })),
  label('闹钟', 0, -74),
);
/**
 * Gets its state component only where it is put into the node list.
 */
const spider = choice(
  'item_5',
  at(158, 350),
  0,
  picture('jar', art.spiderJar().sized(74), {}, label('蜘蛛', 0, -76)),
  picture('empty', art.emptyJar().sized(74)),
);
const button = picture('item_10', yearSheet().sized(88), at(-44, 340), entity(), label('日历', 0, -64));

/**
 * One item with two looks, starting with the first. The state sits on the outer node, so it
 * survives the change from broken to mended or from closed to spouting.
 */
const pair = (name: string, before: Picture, after: Picture, place: Point): NodeDef => {
  const both = choice(name, { ...place }, 0, picture('before', before), picture('after', after));
  return { ...both, components: [entity()] };
};

/** What lies ready below, from the left, each on its card. */
const row = (
  [
    [2, '作业本'],
    [6, '书包'],
    [9, '遥控器'],
    [11, '零钱'],
    [41, '绳子'],
    [4, '断扫帚'],
    [8, '可乐'],
  ] as const
).map(([id, caption], i) => ({ id, caption, x: (i - 3) * 101, y: -414 }));
/**
 * The fourth of the seven cards is at x 0 and the outer ones at -303 and 303. Cards are nodes of
 * their own, so card and caption stay behind when the item is dragged off.
 */
const cards = row.map(({ id, caption, ...place }) =>
  picture(`card_${id}`, card(94, 130, '#ffffff', '#7fd4d0'), place, text('caption', caption, 23, at(0, -30), { maxWidth: 82 })),
);
/**
 * Items sit 20 above the middle of their card to leave room for the caption. The cast fixes the
 * count at seven, so a longer or shorter row needs a change here as well.
 */
const [first, second, third, fourth, fifth, sixth, seventh] = row.map(({ x, y }) => ({ x, y: y + 20 })) as [
  Point,
  Point,
  Point,
  Point,
  Point,
  Point,
  Point,
];
const items = [
  picture('item_2', homework(62), { ...first }, entity()),
  picture('item_6', schoolbag().sized(64), { ...second }, entity(), picture('hook', art.hook(), at(0, 38))),
  picture('item_9', remoteControl(76), { ...third }, entity()),
  picture('item_11', icon('coin', 68), { ...fourth }, entity()),
  picture('item_41', rope(72), { ...fifth }, entity()),
  pair('item_4', art.brokenBroom().sized(80), art.mendedBroom().sized(80), sixth),
  pair('item_8', art.cola().sized(70), art.fountain().sized(70), seventh),
];

/**
 * Hangs from its top edge, which is why the texts have negative offsets and why a shrinking scaleY
 * rolls the sheet upwards.
 */
const page = (name: string, colour: string, month: string, day: string, note: string): NodeDef =>
  picture(
    name,
    art.sheet(colour),
    at(0, 220, { anchorY: 1 }),
    outlined('month', month, 54, at(0, -52)),
    text('day', day, 170, at(0, -220)),
    text('note', note, 44, at(0, -366)),
  );
const august = page('august', '#3fb8b8', '八月', '31', '左右滑动翻页');
/**
 * August comes second and covers September until it is turned.
 */
const pages = node('pages', {}, page('september', '#e8505b', '九月', '1', '今天开学！'), august);
const calendar = node(
  'calendar',
  { width: 720, height: 1700, ...hidden },
  component(Clips, {
    clips: [
      { name: 'open', length: 0.3, tracks: [{ key: 'scale', node: pages, values: [0, 1], easing: 'backOut' }] },
      { name: 'turn', length: 0.6, tracks: [{ key: 'scaleY', node: august, values: [1, 0], easing: 'quadIn' }] },
    ],
  }),
  block('dim', 0x10282c, 720, 1700, { opacity: 150 }),
  pages,
);

/**
 * Has no place of its own, unlike the other bubbles, because the speaker may be any child. The
 * controller receives it through the props.
 */
const kidBubble = dialogBubble(KID, { width: 330 });
const stateSys = component(StateNodeSys_316);
/**
 * Comes after the children, cards and items in the node list, so that whatever is held here lies
 * over them, but under the bubbles and the calendar.
 */
const dragItemLayer = node('dragItemLayer', {});
const dragSys = component(DragItemSys_316, { dragItemLayer });

export default template('316_lv_23', LevelCtrl_316_23, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), { 0: 'child', [KID]: 'child' })],
  guide: { from: { x: -303, y: -400 }, to: { x: -132, y: -220 }, hint: '把东西拖给孩子试试', hintAt: { x: 50, y: -326 } },
  later: [calendar, customers],
  nodes: [
    component(DialogSys_316),
    stateSys,
    dragSys,
    picture('room', art.livingRoom()),
    rug,
    art.toys.map(([toy, x, y], i) => picture(`toy${i}`, toy, at(x, y), component(Alive))),
    peddler,
    customers,
    curtain,
    bought,
    button,
    clock,
    { ...spider, components: [entity()] },
    picture('sofa', art.couch().sized(330), at(-36, 4)),
    male,
    fridge,
    broccoli,
    mints,
    node('kids', {}, kids),
    cards,
    items,
    dragItemLayer,
    dialogBubble(0, at(316, -72, { width: 330 })),
    dialogBubble(1, at(-36, 156, { width: 500 })),
    dialogBubble(3, at(-226, 296, { width: 262 })),
    kidBubble,
    calendar,
  ],
  props: { input: null, stateSys, dragSys, male, rug, fridge, curtain, calendar, customers, kidBubble },
});

export { help } from './help';
