/*
 * Builds the whole node tree of a level with three pages, an icon bar under them and a closing
 * scene on top. One number ties the parts together: the tens digit of an id is the page and the
 * character it is for, and the same id names the icon in the bar and the thing in the page. Nodes
 * that are needed later are kept in constants, because the same objects are placed in the tree and
 * handed to the controller and the systems. The x of each person is a constant too, so things and
 * speech bubbles move along with them.
 */
import { icon } from '../../art/icon';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { pointer } from '../../art/pointer';
import { nameTag, shadow, tick } from '../../art/shapes';
import { giftBox } from '../../art/things/boxes';
import { tent } from '../../art/things/city';
import { confettiRain, forever, once } from '../../art/things/moving';
import { at, component, Layout, Mask, type NodeDef, node, PageView, type Picture, type Place, ScrollView, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { IconScaleCom_316, StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316, bgm_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { DragBackType, DragIconSys_316 } from '../toolkit/316/sys/316_DragIconSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { Ani_316_14 } from './316_14_Ani';
import { LevelCtrl_316_14 } from './316_14_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

const hidden = { active: false } as const;
/**
 * A function rather than a constant, so that each node gets a component of its own.
 */
const entity = () => component(StateCom_316);

/** How wide people are drawn, and where their feet are. */
const WIDTH = 270;
const FEET = -332;
/**
 * Has the same width and bottom anchor as the looks, so a garment drawn on the figure's canvas
 * falls into place on the body.
 */
const worn = (name: string, shown: Picture): NodeDef => picture(name, shown.sized(WIDTH), { anchorY: 0 }, entity());

/**
 * The origin is at the feet, so the breathing stretches the figure upwards and the soles stay on
 * the ground. Gifts are children that follow the looks: they lie over the body and breathe with
 * it.
 */
const character = (id: number, x: number, looks: readonly Picture[], ...gifts: NodeDef[]): NodeDef =>
  node(
    `character_${id}`,
    at(x, FEET),
    entity(),
    forever(2, { scaleY: [1, 1.01, 1] }),
    picture('shadow', shadow(190), at(0, 8)),
    choice('looks', {}, 0, ...looks.map((shown, i) => picture(`look${i}`, shown.sized(WIDTH), { anchorY: 0 }, component(Alive)))),
    gifts,
  );

/** Something in the page that can be taken: it stirs now and then. */
const loose = (name: string, shown: Picture, caption: string, place: Place): NodeDef =>
  node(
    name,
    { width: shown.width, height: shown.height, ...place },
    picture('thing', shown, {}, forever(2.4, { angle: [0, 0, -9, 9, -6, 0], scale: [1, 1, 1.08, 1.08, 1, 1] })),
    caption !== '' && outlined('caption', caption, 26, at(0, -shown.height / 2 - 10)),
  );

/** An arrow at the edge that turns the page. */
const turn = (name: string, side: -1 | 1): NodeDef =>
  node(name, at(side * 318, -40, { width: 84, height: 130, scaleX: side }), picture('arrow', art.further(), at(16, 0)));

/**
 * The wish and the arrows follow the contents so that nothing in the page covers them. The first
 * page gets no arrow back and the last one none onwards; the condition then yields false in place
 * of a node. The tick starts hidden.
 */
const page = (id: number, place: Picture, wish: string, ...contents: readonly (NodeDef | NodeDef[])[]): NodeDef =>
  node(
    `page_${id}`,
    { width: 720, height: 1700 },
    picture('place', place),
    ...contents,
    picture('wish', nameTag(330, 58), at(0, 408), text('words', wish, 32, at(0, 2))),
    id > 1 && turn('back', -1),
    id < 3 && turn('on', 1),
    picture('dd', tick(56), at(142, 414, hidden)),
  );

// --- the snowy road ---------------------------------------------------------------------------------------------------

const TOURIST = 34;
/**
 * The snow comes after the words and so covers them. Its mask is inverted: snow shows except where
 * something has been drawn into the mask, so each stroke lays a bit of the sign bare.
 */
const roadSign = node(
  'roadSign',
  at(-220, 126, { scale: 1.1 }),
  picture('board', art.sign().sized(200), at(-12, -7), component(Alive)),
  outlined('hotel', '酒 店', 42, at(-12, 94)),
  outlined('way', '前方30米', 27, at(-12, 54)),
  node('xue', {}, component(Mask, { inverted: true, shape: 'drawn' }), picture('snow', art.signSnow().sized(194), at(-12, 79))),
);
const handkerchief = loose('handkerchief', art.handkerchief().sized(84), '手帕', at(268, -262));
/**
 * The x runs from -350 to -350 + 15 × 47 = 355, which spans the screen. The remainders by 5, 3 and
 * 4 keep neighbours from falling alike: flake 7 starts at x -21 and y 700, has scale 0.8 and takes
 * 8 seconds.
 */
const flakes = Array.from({ length: 16 }, (_, i) =>
  picture(
    `flake${i}`,
    art.flake(),
    at(-350 + i * 47, 520 + (i % 5) * 90, { scale: 0.5 + (i % 3) * 0.3 }),
    forever(5 + (i % 4), { y: [0, -1200], x: [0, 40, -20, 30] }),
  ),
);
/**
 * The order is the depth: the tent stands behind the man, the fire before him, and the snow falls
 * in front of them all. The handkerchief comes last, so no flake covers it.
 */
const snowy = page(
  1,
  art.road(),
  '愿望：暖和一点',
  picture('thing_14', tent().sized(310), at(196, -150, { anchorY: 0 }), entity()),
  roadSign,
  character(1, TOURIST, art.traveller(), worn('thing_11', art.scarfOn()), picture('thing_13', art.soupBowl().sized(96), at(0, 116), entity())),
  node(
    'thing_12',
    at(-184, FEET),
    entity(),
    picture('wood', art.bonfire.wood().sized(190), { anchorY: 0 }),
    picture('fire', art.bonfire.fire().sized(118), at(0, 34, { anchorY: 0 }), forever(0.4, { scaleY: [1, 1.12, 1], scaleX: [1, 0.94, 1] })),
  ),
  flakes,
  handkerchief,
);

// --- the village at noon ----------------------------------------------------------------------------------------------

const FARMER = -112;
/**
 * Mirrored for the two hands. The anchor is near the lower end, so a thing that swings, like the
 * fan, turns about its handle and not about its middle.
 */
const hand = (side: -1 | 1): Place => ({ x: side * 100, y: 148, anchorY: 0.1 });
const hammer = loose('hammer', icon('hammer', 96), '锤子', at(262, -284));
const denial = outlined('denial', '此墙没藏椅子', 35, at(224, 122, { angle: -2 }));
/**
 * The chair is a child of the hidden hole, so it cannot be seen or taken before the hole shows.
 */
const wall = picture('wall', art.hole().sized(240), at(206, -14, hidden), loose('zuozi', art.bambooChair().sized(124), '', at(0, -14)));
/**
 * Parasol and chair come before the farmer and so stand behind him. Both take their x from his,
 * which keeps him seated in the middle when he is moved.
 */
const scorching = page(
  2,
  art.village(),
  '愿望：凉快一点',
  picture('thing_24', art.parasol().sized(460), at(FARMER, FEET + 20, { anchorY: 0 }), entity()),
  picture('thing_25', art.bambooChair().sized(216), at(FARMER, FEET - 4, { anchorY: 0 }), entity()),
  denial,
  character(
    2,
    FARMER,
    art.grandpa(),
    worn('thing_23', art.strawHatOn()),
    picture('thing_21', art.palmFan().sized(110), hand(-1), entity(), forever(0.6, { angle: [-14, 22, -14] })),
    picture('thing_22', art.iceLolly().sized(92), hand(1), entity()),
  ),
  wall,
  hammer,
);

// --- the birthday -----------------------------------------------------------------------------------------------------

const PRINCESS = -50;
const goldLeaf = loose('goldLeaf', art.goldLeaf().sized(76), '金叶子', at(-288, 212));
const monkeyCard = picture('monkeyCard', art.monkeyCard().sized(136), at(246, 236), component(Alive));
/**
 * Starts hidden, at the same x as the card and 30 lower.
 */
const goldMulberry = loose('goldMulberry', art.goldMulberry().sized(104), '金桑葚', at(246, 206, hidden));
/**
 * The balloons are anchored at the bottom, so they sway about the end of their strings. The
 * ribbons and the popper lie far apart but share one parent without an offset, so that a single
 * entity stands for both.
 */
const birthday = page(
  3,
  art.hall(),
  '愿望：隆重一点',
  picture('plant', art.plant(), at(-196, 230)),
  picture('thing_32', art.balloons(), at(PRINCESS + 94, FEET + 214, { anchorY: 0 }), entity(), forever(2.2, { angle: [-4, 4, -4] })),
  character(3, PRINCESS, art.princess()),
  node(
    'thing_34',
    {},
    entity(),
    picture('ribbons', art.ribbons(), at(0, 190), forever(1.6, { y: [0, -14, 0] })),
    // In her free hand.
    picture('popper', icon('party-popper', 96), at(PRINCESS - 47, FEET + 139, { scaleX: -1 })),
  ),
  picture('thing_31', icon('birthday-cake', 170), at(-252, FEET, { anchorY: 0 }), entity()),
  picture('thing_33', giftBox().sized(140), at(212, FEET, { anchorY: 0 }), entity()),
  monkeyCard,
  goldLeaf,
  goldMulberry,
);

/**
 * The order of the children is the order of the pages.
 */
const pages = node('pages', {}, snowy, scorching, birthday);
const pageView = component(PageView, { content: pages });

// --- the icons --------------------------------------------------------------------------------------------------------

/** By the ids of what they bring, in the order in which they lie in the bar. */
const props: readonly (readonly [id: number, shown: Picture, caption: string])[] = [
  [22, art.iceLolly(), '冰棒'],
  [11, art.scarf(), '围巾'],
  [33, giftBox(), '礼物'],
  [12, art.log(), '木柴'],
  [24, art.foldedParasol(), '遮阳伞'],
  [13, art.soupBowl(), '热汤'],
  [31, icon('birthday-cake'), '蛋糕'],
  [14, tent(), '帐篷'],
  [21, art.palmFan(), '扇子'],
  [32, icon('balloon'), '气球'],
  [23, art.strawHat(), '草帽'],
  [34, icon('party-popper'), '礼花'],
];
const SIZE = 104;
const SMALL = 0.62;
/**
 * Each picture is fitted to full size first, and the bar then shows it at 0.62 of that: a fitted
 * width of 104 gives a sprite 104 × 0.62 = 64.48 wide. The scaling component gets both the full
 * picture and the ratio, so the two uses of the ratio have to agree.
 */
const icons = props.map(([id, shown, caption]) => {
  const scaleImg = shown.fitted(SIZE);
  const sprite = component(Sprite, { picture: shown.sized(scaleImg.width * SMALL) });
  const title = text('title', caption, 25, at(0, -26), { maxWidth: 100 });
  return picture(
    `icon_${id}`,
    card(116, 128, '#f6fffb', '#6fd0b0'),
    {},
    component(IconScaleCom_316, { icon: sprite, title: labelOf(title), scaleImg, lastSize: SMALL }),
    node('icon', at(0, 22), sprite),
    title,
  );
});
/**
 * Anchored at its left end on the screen's left edge, so it grows to the right. Twelve cards of
 * 116, eleven gaps of 9 and a padding of 10 at both ends make 1511, about twice the screen, hence
 * the scrolling.
 */
const content = node('content', at(-360, 0, { anchorX: 0 }), component(Layout, { gapX: 9, padding: 10 }), icons);
/**
 * Scrolling must not take the touch away from an icon that is being dragged, so inner handlers are
 * not cancelled.
 */
const bottomScrollView = component(ScrollView, { content, horizontal: true, vertical: false, cancelsInner: false });
const bottom = node('bottom', at(0, -424, { width: 720, height: 150 }), bottomScrollView, content);

/**
 * Starts on the second card, whose middle is at -360 + 10 + 116 + 9 + 58 = -167, and ends at the
 * tourist. That card is the scarf, which is meant for him; if the order of the icons changes, this
 * start has to change too.
 */
const guideNode = pointer('guideNode', at(-166, -410), 90, component(Guide_316, { endPos: { x: TOURIST, y: -150 } }));

// --- the end of a page ------------------------------------------------------------------------------------------------

const finNode = picture('finNode', art.tortoise(), { x: 227, anchorY: 0, active: false });
/**
 * Stays fully opaque while it swells and settles, and fades only during the last swell.
 */
const bomb = picture('bomb', icon('collision', 260), hidden, once(0.8, { scale: [0.2, 1.3, 1, 1.4], opacity: [255, 255, 255, 0] }, { name: 'bang' }));
const [glad, dismayed] = [art.guests('delighted'), art.guests('shocked')];
/**
 * Guests are hidden one by one, so they can also appear one by one. Look 0 is glad and look 1
 * shocked; they are paired by index, so both lists need the same people in the same order. Each
 * bounces 0.1 seconds slower than the one before, which keeps them out of step.
 */
const guests = node(
  'guests',
  {},
  glad.map((shown, i) => {
    const looks = [shown, dismayed[i] as Picture].map((look, k) => picture(`look${k}`, look.sized(220), { anchorY: 0 }));
    return node(`guest${i + 1}`, hidden, choice('looks', {}, 0, ...looks), forever(0.7 + i * 0.1, { y: [0, 12, 0] }));
  }),
);
const item = (y: number, what: string, price: string): NodeDef[] => [text('what', what, 31, at(-190, y)), text('price', price, 31, at(216, y))];
/**
 * Anchored at its top edge, so the rows count downwards from 0 in negative y, 40 apart.
 */
const bill = picture(
  'bill',
  art.bill(),
  at(0, -346, { ...hidden, anchorY: 1 }),
  text('title', '许愿池账单', 30, at(0, -19, { color: 0xffffff })),
  item(-64, '愿望三个', '很贵'),
  item(-104, '砸墙一堵', '更贵'),
);
const confetti = node('confetti', hidden, confettiRain());

/**
 * The tortoise waits out of sight: its x of 227 within a parent at 196 puts its middle at 423,
 * beyond the right edge at 360.
 */
const ani = component(Ani_316_14, { bomb, finNode });
const stateSys = component(StateNodeSys_316);
/**
 * The target follows from the id alone: 22 gives 2, the farmer. A new prop therefore needs an id
 * whose tens digit is its page.
 */
const dragSys = component(DragIconSys_316, {
  dragConfig: props.map(([id]) => ({ id, targetId: Math.floor(id / 10), targetState: 0 })),
  dragBackType: DragBackType.Glide,
  dragBackSpeed: 1200,
});
const music = bgm_316(6);

/**
 * The voices stand in the order of the speaker numbers used by the lines, 0 for the tortoise to 3
 * for the princess, and the bubbles carry the same numbers. Whatever is handed over in the props
 * must also be among the nodes or inside one of them, since both places refer to the same object.
 */
export default template('316_lv_14', LevelCtrl_316_14, {
  music: music.name,
  sounds: [music, ...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines), ['old', 'man', 'man', 'woman'])],
  later: [scorching, birthday, finNode, guests, bill, confetti],
  nodes: [
    component(DialogSys_316),
    stateSys,
    dragSys,
    ani,
    node('pageView', { width: 720, height: 1700 }, pageView, pages),
    guests,
    bill,
    confetti,
    bomb,
    node('closing', at(196, FEET - 10), finNode),
    bottom,
    guideNode,
    dialogBubble(0, at(196, FEET + 280, { width: 420 })),
    dialogBubble(1, at(TOURIST, 66, { width: 430 })),
    dialogBubble(2, at(FARMER, 66, { width: 430 })),
    dialogBubble(3, at(PRINCESS, 66, { width: 330 })),
  ],
  props: {
    input: dragSys,
    ani,
    stateSys,
    pageView,
    bottomScrollView,
    guideNode,
    handkerchief,
    roadSign,
    hammer,
    wall,
    goldLeaf,
    monkeyCard,
    goldMulberry,
    denial: labelOf(denial),
    guests,
    bill,
    confetti,
  },
});

export { help } from './help';
