/*
 * Assembles the singing contest: the node tree, the sounds and the references that
 * LevelCtrl_327_46 receives. Nodes are built as constants first, because the same object has to
 * appear both in the tree and among the props of the controller. The order in the tree is also the
 * order of painting, from the theatre at the back to the bubbles in front. Here y grows upwards
 * from the middle of the stage, unlike in the drawings.
 */
import { icon } from '../../art/icon';
import { sleepMark, sparkleMark } from '../../art/marks';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { pointer } from '../../art/pointer';
import { bubble } from '../../art/shapes';
import { confettiRain, forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { DialogCom } from '../toolkit/dialogue/DialogCom';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import * as art from './art';
import { LevelCtrl_327_46 } from './LevelCtrl_327_46';
import { bubbles, duelLines } from './lines';
import * as singers from './singers';
import { songClips } from './songs';

const OURS = -196;
const RIVALS = 196;
/** Middles of those who stand on the two stands, and of whoever comes between them. */
const HIGH = 44;
const FRONT = 4;

// --- the case ---------------------------------------------------------------------------------------------------------------

const CASE = { y: -350, columns: 4, rows: 2 } as const;
/**
 * The order fills the case row by row and is also what the destructuring of props below relies on,
 * so a new or moved entry must be changed there too. Four columns and two rows hold exactly these
 * eight.
 */
const things: readonly (readonly [name: string, caption: string, shown: Picture, ...more: NodeDef[]])[] = [
  ['oxygen', '氧气瓶', art.oxygen().sized(64)],
  ['phone', '手机', icon('mobile-phone', 76)],
  ['suona', '唢呐', art.suonaHorn().sized(104)],
  ['blade', '辣椒', icon('hot-pepper', 76)],
  ['pill', '返老还童糖', icon('candy', 78)],
  ['bell', '铃铛', icon('bell', 78), ringing()],
  ['flower', '鲜花', icon('bouquet', 80)],
  ['arrow', '穿云箭', art.signalArrow().sized(90)],
];
/**
 * The slots of propCase seen from the middle of the stage: 332 is half of 664, and i = 5 gives x =
 * -332 + 166 * 1.5 = -83 and y = -350 + 56 - 112 = -406.
 */
const placeIn = (i: number): Place => at(-332 + 166 * ((i % CASE.columns) + 0.5), CASE.y + 56 - 112 * Math.floor(i / CASE.columns));
const props = things.map(([name, , shown, ...more], i) => {
  // Both are optional in a Place, hence the defaults.
  const { x = 0, y = 0 } = placeIn(i);
  return node(name, at(x, y, { width: 120, height: 84 }), more, picture('shown', shown));
});
/**
 * Names are given by position alone, and the cast hides a mismatch: swapping two entries of things
 * would silently swap two props.
 */
const [oxygen, phone, suona, blade, pill, bell, flower, arrow] = props as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];
/**
 * Separate from the props, so a caption stays in the case when its prop is dragged away. 49 below
 * the prop is the middle of the gold label strip.
 */
const captions = things.map(([, caption], i) => {
  const { x = 0, y = 0 } = placeIn(i);
  return text('caption', caption, 27, at(x, y - 49), { maxWidth: 138 });
});

/**
 * Has to stay a function declaration: things calls it further up, which works only because
 * declarations are hoisted. The clip blinks twice and ends at opacity 0, as it began; it isn't set
 * to play on load.
 */
function ringing(): NodeDef {
  const waves = node(
    'waves',
    { opacity: 0 },
    outlined('left', '叮', 34, at(-66, 30, { angle: 14 })),
    outlined('right', '铃', 34, at(66, 30, { angle: -14 })),
  );
  const clips = [{ name: 'rings', length: 0.5, tracks: [{ key: 'opacity' as const, values: [255, 0, 255, 0] }] }];
  return { ...waves, components: [component(Clips, { clips })] };
}

// --- the stage ----------------------------------------------------------------------------------------------------------------

const pips = Array.from({ length: 8 }, (_, i) => picture(`${i}`, art.pip(), at((i - 3.5) * 29, 0)));
/**
 * The eight pips are spread evenly about the middle, from -101.5 to 101.5. play.ts finds them by
 * the path hp/layout, so these names matter.
 */
const quellix = singers.quellixIn(at(RIVALS, HIGH, { scale: 0.9 }), node('hp', at(0, 196), node('layout', {}, pips)));
const zorbit = singers.zorbitIn(at(OURS, HIGH, { scale: 0.9 }));
/**
 * 3 above the middle is the centre of the board's dark window, whose lower rim is thicker.
 */
const onBoard = (words: string): NodeDef => text('words', words, 34, at(0, 3, { color: 0xffe27a }));
const title = onBoard('斗歌擂台');
/**
 * Hidden until it is needed. It brings a board of its own at the height of the usual one, so it
 * covers the title; the extra nodes lie behind it.
 */
const award = (name: string, words: string, x: number, y: number, ...more: NodeDef[]): NodeDef =>
  node(
    name,
    { active: false },
    more,
    picture('board', art.board(), at(0, 398), onBoard(words)),
    picture('trophy', icon('trophy', 110), at(x, y), forever(0.8, { y: [0, 12, 0] })),
  );
const cup = award('cup', '新歌王诞生！', OURS, 258, ...confettiRain());
const rivalsCup = award('rivalsCup', '歌王还是她', RIVALS, 284);

const waiting = singers.waiting(
  at(0, 86, { scale: 0.74 }),
  picture('sleep', sleepMark(52), at(62, 136), forever(2, { y: [0, 30], opacity: [255, 0] })),
  picture('bubble', bubble(210, 92), at(0, 212), text('words', '到我了吗？', 36, at(0, 12))),
);

const wimbly = singers.wimblyIn(at(0, FRONT, { scale: 0.9 }));
const ostrel = singers.ostrelIn(
  at(0, FRONT, { scale: 0.9 }),
  picture('glitter', sparkleMark(90), at(70, 110), forever(0.8, { scale: [0.6, 1.2, 0.6] })),
);
const fandro = singers.fandroIn(
  at(0, FRONT, { scale: 0.9 }),
  picture('banner', art.fanBanner(), at(0, 130), text('words', '唱得真响', 32, at(0, 9, { color: 0xe0457f }))),
);

const belt = node(
  'belt',
  at(0, 24, { width: 140, height: 90 }),
  picture('shown', art.belt().sized(150), {}, text('slow', '慢', 32, at(0, -1))),
  picture('glint', sparkleMark(44), at(34, 18), forever(2.4, { scale: [0, 1, 0, 0] })),
);
const throat = node(
  'throat',
  at(0, 26, { width: 90, height: 90 }),
  picture('shown', art.lozenge().sized(58), {}, text('words', '润喉', 20, at(0, 1, { color: 0xffffff }))),
);
/**
 * The belt is last and lies over the throat sweet at almost the same spot, so the sweet can be
 * reached only once the belt is out of the way.
 */
const middle = node('middle', {}, waiting, throat, belt);
const socket = node(
  'socket',
  at(0, -168, { width: 150, height: 70 }),
  component(Alive),
  picture('open', art.socketOpen()),
  picture('close', art.socketClose(), { active: false }),
);

/** It comes down on a singer, and the whole hall is white for a moment. */
function flash(name: string, x: number): NodeDef {
  const bolt = picture('bolt', art.lightning(), at(x, 300));
  const light = block('light', 0xffffff, 2000, 2000);
  // Five keys over 0.6 seconds. The light flares twice, at 160 and at 120, while the bolt drops
  // the last 120 units to its place; y counts from where the node stands. Both end at opacity 0.
  const tracks = [
    { node: light, key: 'opacity' as const, values: [160, 0, 120, 0, 0] },
    { node: bolt, key: 'opacity' as const, values: [255, 120, 255, 255, 0] },
    { node: bolt, key: 'y' as const, values: [120, 0, 0, 0, 0] },
  ];
  // The light comes before the bolt, which therefore stands out against the white.
  return node(name, { active: false }, component(Clips, { clips: [{ name: 'strikes', length: 0.6, tracks }] }), light, bolt);
}
const flashLeft = flash('flashLeft', OURS);
const flashRight = flash('flashRight', RIVALS);
/**
 * At 205 of 255 the stage still shows faintly. In the tree it follows the singers and the case,
 * which it dims, and precedes the cups, flashes and bubbles, which stay bright.
 */
const black = block('black', 0x0a0510, 4000, 4000, { active: false, opacity: 205 });

/**
 * The hand starts at the oxygen in the first slot and moves by (50, 290) to (-190, -30), onto our
 * singer, pausing at both ends. Reordering things would make it point at another prop.
 */
const guide = node(
  'guide',
  {},
  pointer('hand', at(-240, CASE.y + 30), 100, forever(2.2, { x: [0, 0, 50, 50, 0], y: [0, 0, 290, 290, 0] }, { easing: 'sineInOut' })),
);

const words = text('words', '', 29, at(0, 3, { color: 0xffe27a }), { maxWidth: 510 });
/**
 * Transparent at first, at the same place as the title's board. DialogCom writes into the label of
 * words, so that very node must also be the child here.
 */
const caption = picture(
  'caption',
  art.board(),
  at(0, 398, { opacity: 0 }),
  component(DialogCom, { id: bubbles.caption, text: labelOf(words) }),
  words,
);

/**
 * Listed after the stage, the props and the singers, so that whatever is put in it appears above
 * them.
 */
const dragLayer = node('dragLayer', {});
const dragSys = component(DragSys, { dragLayer });
const sign = (name: string, words: string, colour: string, x: number): NodeDef =>
  picture(name, art.stand(colour), at(x, -146), text('words', words, 28, at(0, -24, { color: 0xffffff })));

/**
 * Whatever is listed under props also stands somewhere in nodes, directly or inside middle, board
 * or bubbles. The numbers given to voicesOf are the ids in bubbles: 1 is quellix and 2 is wimbly.
 */
export default template('327_lv_46', LevelCtrl_327_46, {
  sounds: [
    ...voicesOf(Object.values(duelLines), { 1: 'woman', 2: 'man' }),
    ...songClips,
    clip('327_46_thunder', fx.thunder(1.4)),
    clip('327_46_bell', fx.ding()),
    clip('327_46_suona', fx.suona()),
    clip('327_46_flower', fx.magic()),
    clip('327_46_arrow', fx.rocket(1.4)),
    clip('327_46_socket', fx.click()),
    clip('327_46_belt', fx.slide()),
    clip('327_46_applause', fx.applause()),
  ],
  nodes: [
    component(DialogSys, { overtakenEnd: true }),
    dragSys,
    picture('theatre', art.theatre()),
    picture('board', art.board(), at(0, 398), title),
    middle,
    sign('ours', '我方', '#1f9a94', OURS),
    sign('rivals', '对手', '#6a3fb0', RIVALS),
    socket,
    zorbit,
    picture(
      'case',
      art.propCase(CASE.columns, CASE.rows),
      at(0, CASE.y),
      text('tip', '把道具拖给我方歌手，小心伤嗓子！', 25, at(0, 117, { color: 0xffe27a })),
    ),
    captions,
    props,
    wimbly,
    ostrel,
    fandro,
    quellix,
    black,
    cup,
    rivalsCup,
    flashLeft,
    flashRight,
    dragLayer,
    guide,
    node(
      'bubbles',
      {},
      caption,
      dialogBubble(bubbles.waiting, at(0, 218, { width: 240 })),
      dialogBubble(bubbles.zorbit, at(OURS, 214)),
      dialogBubble(bubbles.quellix, at(RIVALS, 246)),
      dialogBubble(bubbles.wimbly, at(0, 176)),
      dialogBubble(bubbles.fandro, at(0, 196)),
    ),
  ],
  later: [wimbly, ostrel, fandro, cup, rivalsCup],
  props: {
    dragSys,
    dragLayer,
    guide,
    oxygen,
    blade,
    socket,
    phone,
    bell,
    belt,
    throat,
    pill,
    suona,
    flower,
    arrow,
    black,
    flashLeft,
    flashRight,
    zorbit,
    quellix,
    wimbly,
    ostrel,
    fandro,
    waiting,
    middle,
    title,
    caption,
    cup,
    rivalsCup,
  },
});

export { help } from './help';
