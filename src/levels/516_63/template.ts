/*
 * Lays out a funeral level as a tree of nodes: a bedroom that first covers the hall, figures with
 * several looks, things to drag, and a closing scene. The parts are built as constants and meet in
 * one template call. That call gets them in nodes, where a later node is painted over an earlier
 * one, and by name in props, for lv516_63_LevelCtrl. A part named in props must also hang under
 * nodes, directly or inside another such as things.
 */
import { icon } from '../../art/icon';
import { angerMark, exclamationMark, stinkMark, sweatMark, tearsMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { bedroom } from '../../art/places/home';
import { shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever, once } from '../../art/things/moving';
import { progressBar } from '../../art/things/progress';
import { banknote } from '../../art/things/treasure';
import { clothesAlone } from '../../art/worn';
import { at, Button, component, type NodeDef, node, type Picture } from '../../engine';
import { Alive } from '../../script/common/signs';
import { Blocker } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, figure, openMouth, shelf } from '../toolkit/scene';
import {
  aunt,
  bagBack,
  bagFront,
  balm,
  bolt,
  closedBag,
  eyeDrops,
  festive,
  hall,
  heiress,
  inPyjamas,
  jokeBook,
  largePhone,
  lid as lidOfBin,
  lilies,
  lostBoy,
  notary,
  novel,
  openBin,
  outside,
  pedestal,
  portrait,
  recorder,
  reel,
  sea,
  sisters,
  wreath,
} from './art';
import { lines } from './lines';
import { lv516_63_LevelCtrl } from './lv516_63_LevelCtrl';

/** Whoever touches a backdrop while somebody speaks goes on sooner. */
const backdrop = (name: string, shown: Picture): NodeDef => picture(name, shown, {}, component(Blocker));

/**
 * Spread into a place or passed as one, this makes a node start inactive, so it stays unseen until
 * something activates it.
 */
const waiting = { active: false } as const;

const spray = [-1, 1].map((side) =>
  picture(`tears${side}`, tearsMark(70), at(side * 92, 78, { angle: side * -40 }), forever(0.5, { scale: [0.7, 1.15, 0.7] })),
);
/**
 * The looks are numbered by position, with pyjamas at 0, so a new one inserted between them shifts
 * the numbers after it. The hand is a sibling of the looks and keeps the place of the holding pose
 * whichever look is shown.
 */
const role = figure(
  'role',
  {},
  component(Alive),
  choice(
    'looks',
    {},
    0,
    picture('pyjamas', inPyjamas.whole('bored', 'thinking'), {}, breathing(), openMouth(inPyjamas)),
    picture('solemn', heiress.whole('bored'), {}, breathing(), openMouth(heiress)),
    picture('festive', festive.whole('happy', 'handsOnHips'), {}, breathing()),
    picture('greedy', heiress.whole('delighted', 'cheering'), {}, breathing()),
    picture('weeping', heiress.whole('crying', 'holding'), {}, forever(0.25, { x: [-3, 3, -3] }), ...spray),
    picture('laughing', heiress.whole('happy', 'holding'), {}, forever(0.3, { y: [0, 14, 0] })),
    picture('mourning', heiress.whole('sad', 'holding'), {}, breathing(), openMouth(heiress)),
    picture('gloating', heiress.whole('smug', 'handsOnHips'), {}, breathing(), openMouth(heiress)),
  ),
  node('hand', { ...heiress.handAt('holding') }),
);
/**
 * The shadow is a sibling of role, and props hands out role alone, so moving role leaves the
 * shadow on the floor.
 */
const heir = node('heiress', at(0, -40, { scale: 1.1 }), picture('shadow', shadow(180), at(0, -184)), role);

/**
 * Index i picks the person and, for the crying look, the pose: 0 gasps, 1 has a hand on her heart.
 * Both sisters start inactive.
 */
const sister = (name: string, i: 0 | 1, x: number): NodeDef =>
  choice(
    name,
    at(x, 18, { ...waiting, scale: 0.8 }),
    0,
    picture('listening', sisters[i].whole('smug', 'crossedArms'), {}, breathing(), component(Alive)),
    picture('crying', sisters[i].whole('crying', i ? 'handOnHeart' : 'gasping'), {}, forever(0.6, { angle: [-3, 3, -3] }), component(Alive)),
    picture(
      'beaten',
      sisters[i].whole('shocked', 'shrugging'),
      {},
      breathing(),
      component(Alive),
      picture('sweat', sweatMark(54), at(62, 120), beating()),
    ),
  );
const role2 = sister('role2', 0, -286);
const role3 = sister('role3', 1, -172);
const boby = choice(
  'boby',
  at(215, 10, { scale: 0.84 }),
  0,
  picture('calm', aunt.whole('suspicious', 'crossedArms'), {}, breathing(), component(Alive)),
  picture(
    'furious',
    aunt.whole('furious', 'pointingLeft'),
    {},
    breathing(),
    openMouth(aunt),
    picture('anger', angerMark(70), at(84, 150), beating()),
  ),
);

const outfit = (name: string, shown: Picture, x: number): NodeDef =>
  picture(name, card(200, 300), at(x, -10), picture('hanger', icon('hook', 54), at(0, 108)), picture('clothes', shown, at(0, -16)));
const startScene = node(
  'startScene',
  {},
  backdrop('bedroom', bedroom()),
  node(
    'BtnNode',
    waiting,
    outlined('gudiehint1', '点击合适的衣服参加葬礼', 38, at(0, -300)),
    node('outfits', {}, outfit('solemn', clothesAlone(heiress.look, 180), -238), outfit('festive', clothesAlone(festive.look, 200), 238)),
  ),
);

/**
 * Four keys over 0.4: a bolt keeps scaleY -1 until 0.19, is at 1 by 0.2 and stays there. The gap
 * of 0.01 makes it snap over instead of turning slowly.
 */
const flicker = { times: [0, 0.19, 0.2, 0.4] } as const;
const lightning = node(
  'lightning',
  waiting,
  picture('bolt0', bolt(), at(-120, 250), forever(0.4, { scaleY: [-1, -1, 1, 1] }, flicker)),
  picture('bolt1', bolt(), at(120, 250), forever(0.4, { scaleY: [-1, -1, 1, 1], angle: [15, 15, 0, 0] }, flicker)),
);

/**
 * Active from the start but parked at x 800, far to the right of the other parts, so it has to be
 * moved in. The reels turn by a full -360, which lets the loop restart without a jump.
 */
const recordNode = node(
  'recordNode',
  at(800, -300),
  picture('notary', notary.whole('calm', 'pointingLeft'), at(240, 40, { scale: 0.95 })),
  picture('table', pedestal(300), at(0, -126, { scale: 0.8 })),
  picture(
    'recorder',
    recorder(),
    at(0, 12, { scale: 0.85 }),
    component(Alive),
    ...[-64, 64].map((x) => picture(`reel${x}`, reel(), at(x, 28), forever(1.6, { angle: [0, -360] }))),
  ),
);

const { items, cards } = shelf(
  [
    [novel(), '悲剧小说'],
    [jokeBook(), '笑话书'],
    [icon('hot-pepper'), '辣椒'],
    [balm(), '风油精'],
    [icon('onion'), '洋葱'],
    [portrait('smug', 100), '爸爸的照片'],
  ],
  -404,
);
/**
 * The names follow the order of the rows above. The cast claims six items without a check, so a
 * changed row list needs a change here too.
 */
const [tragedy, jokes, pepper, ointment, onion, photo] = items as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];

const lid = picture('lid', lidOfBin(), at(292, -162), node('TouchNode', { y: -50, width: 130, height: 150 }));
/**
 * The keys are offsets from its place: the smell drifts from 292, -100 to 60, 80 while it grows,
 * and fades only on the way to the last key.
 */
const badsmell = node(
  'badsmell',
  at(292, -100, waiting),
  once(1.2, { x: [0, -110, -232], y: [0, 130, 180], scale: [0.6, 1.3, 1.6], opacity: [255, 255, 0] }),
  picture('stink', stinkMark(130)),
);
const boy = picture(
  'boy',
  lostBoy.whole('crying', 'holding'),
  at(-160, -222, { scale: 0.6 }),
  node('TouchNode', { y: -50, width: 150, height: 270 }),
);
/**
 * Painted after the open bag and the drops inside it, so it hides them until it is taken away.
 */
const bag = picture('bag', closedBag(), at(-290, -250, { scale: 0.8 }));
const drops = picture('drops', eyeDrops(), at(-290, -222, { ...waiting, scale: 0.7 }), node('TouchNode', { width: 110, height: 140 }));
const ringing = picture(
  'ringing',
  icon('mobile-phone', 84),
  at(168, -186),
  forever(0.8, { angle: [0, 14, -14, 14, -14, 0, 0, 0] }),
  picture('mark', exclamationMark(44), at(36, 40)),
);
const phone = picture(
  'phone',
  largePhone(),
  at(0, -75, waiting),
  component(Button),
  text('bill', '本月账单', 38, at(0, 148, { color: 0xffffff })),
  text('sum', '88888元', 52, at(0, -36, { color: 0xe8404a })),
  text('late', '爸爸的副卡已停用', 26, at(0, -88)),
  text('open', '我知道了', 30, at(0, -151, { color: 0xffffff })),
);

/**
 * Anchored at its top edge, so y is the water level: it starts at -900, and raising y floods the
 * scene.
 */
const flood = picture('flood', sea(), at(0, -900, { anchorY: 1 }));
const { progress, bar } = progressBar(at(-190, 400), { width: 150, of: 8 });
/**
 * Order is depth: the drops stand between the back and front of the bag, the flood covers bin, boy
 * and bag but not the shelf, and the phone lies over the rest.
 */
const things = node(
  'things',
  waiting,
  picture('bin', openBin(), at(292, -226)),
  badsmell,
  lid,
  picture('pedestal', pedestal(150), at(168, -270, { scale: 0.7 })),
  ringing,
  boy,
  picture('bagBack', bagBack(), at(-290, -250, { scale: 0.8 })),
  drops,
  picture('bagFront', bagFront(), at(-290, -280, { scale: 0.8 })),
  bag,
  flood,
  progress,
  cards,
  items,
  phone,
);

const couplet = (name: string, words: string, x: number): NodeDef =>
  picture(name, field(50, 236, '#fffdf6', 4), at(x, 300), text('words', [...words].join('\n'), 27, at(0, 0, { color: 0x2b2633 })));

/**
 * As 5 and 9 share no factor, i * 5 % 9 gives each value from 0 to 8 once, so the nine notes start
 * at nine heights: 560, 860, 620 and so on, at most 1040. The buoys take x from the sisters and
 * the aunt and follow if those are placed elsewhere.
 */
const triumph = node(
  'triumph',
  waiting,
  picture('winking', portrait('winking'), at(0, 384)),
  ...Array.from({ length: 9 }, (_, i) =>
    picture(
      `note${i}`,
      banknote(90),
      at(-320 + i * 80, 560 + ((i * 5) % 9) * 60),
      forever(2 + (i % 4) * 0.4, { y: [0, -1700], angle: [0, i % 2 ? 200 : -200] }),
    ),
  ),
  ...[role2, role3, boby].map(({ place }, i) =>
    picture(`buoy${i}`, icon('ring-buoy', 124), at(place.x ?? 0, -36, { scaleY: 0.5 }), forever(1.6, { angle: [-6, 6, -6] })),
  ),
  picture('duck', icon('duck', 90), at(122, -8), forever(1.8, { y: [0, 12, 0] })),
  ...confettiRain(),
);

const end = node(
  'end',
  waiting,
  picture('outside', outside()),
  choice(
    'outcast',
    at(0, -190, { scale: 1.15 }),
    0,
    ...[heiress, festive].map((she, i) => picture(`${i}`, she.whole('crying', 'sitting'), {}, forever(0.25, { x: [-3, 3, -3] }))),
  ),
  outlined('late', '这会儿倒哭出来了……', 44, at(0, 418)),
);

/**
 * The itemlist has an order of its own, not that of the shelf, and mixes in things from the room
 * such as lid, boy and bag. Whoever reads it by index depends on that order.
 */
export default template('516_lv_63', lv516_63_LevelCtrl, {
  lines,
  bubbles: [at(0, 150, { width: 420 }), at(-40, -208, { width: 400 }), at(210, 160, { width: 380 }), at(-160, -130, { width: 300 })],
  speakers: { 3: 'child' },
  guide: { from: tragedy.place as { x: number; y: number }, to: { x: 0, y: -40 }, hint: '拖动道具帮助女孩哭出来', hintAt: { x: 0, y: 220 } },
  sounds: [clip('lv516_63_thunder', fx.thunder()), clip('lv516_63_cry', fx.cry()), clip('lv516_63_rain', fx.rain(3))],
  later: [triumph],
  nodes: [
    backdrop('hall', hall()),
    picture('portrait', portrait(), at(0, 384)),
    picture('lilies', lilies(), at(0, 306)),
    couplet('left', '生前爱看大戏', -326),
    couplet('right', '身后全凭眼泪', 326),
    ...[-226, 226].map((x) => picture(`wreath${x}`, wreath(), at(x, 66, { scale: 0.9 }))),
    lightning,
    role2,
    role3,
    boby,
    startScene,
    heir,
    recordNode,
    things,
    triumph,
    end,
  ],
  props: {
    role,
    role2,
    role3,
    boby,
    startScene,
    lightning,
    recordNode,
    things,
    itemlist: [tragedy, lid, pepper, ointment, boy, onion, drops, ringing, jokes, bag, photo],
    badsmell,
    phone,
    ProgressBar: bar,
    flood,
    triumph,
    end,
  },
});

export { help } from './help';
