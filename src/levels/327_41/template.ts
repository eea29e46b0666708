/*
 * Builds the scene of the level and hands it to its controller. Each dieter is a node with a fat
 * picture, a hidden thin one and a hidden label for the lost weight. They stand in `content`,
 * which is wider than the screen and scrolls sideways, while guide, photo and takeaway lie outside
 * it and stay put. The order of `figures`, the ids of the bubbles and the ids in `slimLines` have
 * to agree, since they tie a figure to its words.
 */
import { courier } from '../../art/cast';
import { icon } from '../../art/icon';
import { stinkMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { pointer } from '../../art/pointer';
import { shadow } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { dumbbell as dumbbellOf } from '../../art/things/sundries';
import { at, component, type NodeDef, node, type Place, ScrollView } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import type { BubblePlace } from '../toolkit/bubbles';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragCom } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import * as art from './art';
import * as people from './figures';
import { LevelCtrl_327_41 } from './LevelCtrl_327_41';
import { slimLines } from './lines';

/** Somebody fat and thin, with the weight that is lost. `more` goes with the fat one: panting, or an excuse for hiding. */
const dieter = (name: string, weight: string, { fat, thin }: people.Figure, place: Place, ...more: Parameters<typeof picture>[3][]): NodeDef =>
  node(
    name,
    place,
    picture('fat', fat, {}, component(Alive), ...more),
    picture('thin', thin, { active: false }, component(Alive)),
    node(
      'loss',
      at(0, -30, { active: false }),
      outlined('weight', `-${weight}`, 48, { color: 0xffe27a }),
      picture('sweat', icon('sweat-droplets', 84), at(80, 110)),
    ),
  );

/**
 * Makes a new component on each call, one for each figure. It widens the whole picture by 3%,
 * which is why those in a frame, on the screen or on the poster go without: their surroundings
 * would swell too.
 */
const panting = () => forever(1.5, { scaleX: [1, 1.03, 1] }, { easing: 'sineInOut' });
/**
 * Handed to `dieter` as part of `more`, so it hangs on the fat picture and goes when that is
 * hidden.
 */
const excuse = (words: string, y: number): NodeDef => outlined('excuse', words, 46, at(0, y));

const female = dieter('female', '60斤', people.mother, at(-225, -76, { scale: 0.92 }), panting());
const male = dieter('male', '80斤', people.father, at(225, -76, { scale: 0.92 }), panting());
const dog = dieter('dog', '30斤', people.dog, at(410, -330, { scale: 1.1 }), panting());
const oldwoman = dieter('oldwoman', '50斤', people.oldwoman, at(-330, 262));
const emcee = dieter('emcee', '55斤', people.emcee, at(0, 9));
const god = dieter('god', '100斤', people.god, at(330, 250));
const mouse = dieter('mouse', '2两', people.mouse, at(-382, -42, { scale: 0.82 }));
const oldman = dieter('oldman', '70斤', people.oldman, at(0, -42, { scale: 0.7 }), panting(), excuse('蹲麻了……', 190));
const beggar = dieter('beggar', '65斤', people.beggar, at(0, -28, { scale: 0.76 }), panting(), excuse('借住几天', 190));
/**
 * Hidden at first; the winning play taps the tile `plat` and then waits for this node to become
 * active.
 */
const neighbor = dieter('neighbor', '90斤', people.neighbor, at(-400, -352, { active: false, scale: 0.8 }), panting(), excuse('地道修窄了！', 142));

/** Trembles now and then: somebody is in there. */
const restless = () => forever(3, { angle: [0, 0, -1.2, 1.2, -1.2, 0, 0] }, { times: [0, 2, 2.1, 2.2, 2.3, 2.4, 3] });

/**
 * The emcee is a child of the set, so his place counts from its middle and his path is `tv/emcee`.
 */
const tv = picture('tv', art.televisionSet(), at(0, 112), emcee);
/**
 * The order matters: the open room lies behind the man, and the closed door, last, covers him
 * until it is taken away. The sign and the smell belong to the door and go with it.
 */
const toilet = node(
  'toilet',
  at(-540, 72, { width: 210, height: 350 }),
  picture('open', art.smallestRoom(), { active: false }),
  oldman,
  picture(
    'close',
    art.closedDoor(),
    {},
    text('sign', '有人', 30, at(0, 80, { color: 0xffffff })),
    picture('smell', stinkMark(60), at(60, 150), forever(2, { y: [0, 40], opacity: [0, 255, 0] })),
  ),
);
/**
 * Layered like the toilet: inside, beggar, closed door. Only the door trembles.
 */
const icoBox = node(
  'icoBox',
  at(530, 92, { width: 220, height: 390 }),
  picture('open', art.openFridge(), { active: false }),
  beggar,
  picture('close', art.closedFridge(), {}, restless()),
);
const plat = picture('plat', art.looseTile(), at(-400, -416), restless(), picture('fingers', art.fingers(), at(0, -36)));

/**
 * A little larger than the one on the floor, 165 against 150. It waits in the inactive `models`
 * node and is what `DragCom` gets as its `dragNode`.
 */
const inHand = picture('inHand', dumbbellOf(165));
const dumbbell = picture('dumbbell', dumbbellOf(150), at(0, -400), component(DragCom, { dragNode: inHand }), outlined('lbl', 'x10', 40, at(0, -58)));

/** Over a figure. */
const speechOver = (id: number, x: number, y: number, own: BubblePlace = {}): NodeDef => node(`layer${id}`, at(x, y), dialogBubble(id, own));
/**
 * Each place is in the coordinates of `content`, even for figures inside the set, toilet or
 * fridge. The number is the id of the line as well as the name of the layer.
 */
const bubbles = node(
  'bubbles',
  {},
  speechOver(0, -225, 80),
  speechOver(1, 225, 80),
  speechOver(2, 410, -236),
  speechOver(3, -330, 336),
  speechOver(4, 0, 200),
  // In one line: there is no room for two below the title.
  speechOver(5, 330, 336, { width: 350 }),
  // Between the faces beside the mouse, and above them.
  speechOver(6, -382, 48, { width: 256, left: -40 }),
  speechOver(7, -540, 140),
  speechOver(8, 530, 170),
  speechOver(9, -400, -240),
);

/** In the order of their lines. */
const figures = [female, male, dog, oldwoman, emcee, god, mouse, oldman, beggar, neighbor];

/**
 * Listed from back to front: shadows before those who cast them, the hole before its tile, the
 * tile before the neighbour, and the bubbles over everything. It is 1280 wide in a room of 720,
 * which leaves 280 hidden on either side.
 */
const content = node(
  'content',
  { width: 1280, height: 1700 },
  picture('left', art.leftHalf(), at(-360, 0)),
  picture('right', art.rightHalf(), at(360, 0)),
  picture('lamp', art.chandelier(), at(0, 400)),
  oldwoman,
  god,
  picture('bench', art.mediaBench(), at(0, -52)),
  tv,
  mouse,
  toilet,
  icoBox,
  ...[-225, 225].map((x) => picture('shadow', shadow(210), at(x, -244))),
  female,
  male,
  picture('shadow', shadow(200), at(410, -416)),
  dog,
  picture('hole', art.hole(), at(-400, -420)),
  plat,
  neighbor,
  dumbbell,
  bubbles,
);
const scrollView = component(ScrollView, { content, horizontal: true, vertical: false, elastic: false });

/**
 * The hand goes from the dumbbell at (10, -410) by (-230, 270) to about (-220, -140), which is on
 * `female`. Move either of them and this path has to follow.
 */
const guide = node(
  'guide',
  {},
  outlined('hint', '哑铃拖给谁，谁就瘦\n左右滑动，还有别人', 32, at(0, -296)),
  pointer('hand', at(10, -410), 100, forever(2.4, { x: [0, 0, -230, -230, 0], y: [0, 0, 270, 270, 0] }, { easing: 'sineInOut' })),
);

/**
 * The title is the sum of the weights given above: 60 + 80 + 30 + 50 + 55 + 100 + 70 + 65 + 90 =
 * 600斤, and the 2两 of the mouse. Change one of them and this text has to change too.
 */
const photo = picture('photo', people.familyPhoto(), at(0, 110, { active: false }), text('title', '全家轻了六百斤零二两', 42, at(0, -196)));

/**
 * Four columns of three boxes, with the middle left free for the courier.
 */
const takeaway = node(
  'takeaway',
  { active: false },
  outlined('words', '您点的一百份外卖到了！', 46, at(0, 330)),
  picture('courier', courier.whole('happy', 'carrying', icon('takeout-box', 90)), at(0, -290, { scale: 1.1 })),
  ...[-250, -150, 150, 250].flatMap((x) => [0, 1, 2].map((i) => picture('box', icon('takeout-box', 100), at(x, -440 + i * 76)))),
);

const dragLayer = node('dragLayer', {});

/**
 * Later nodes lie on top, so what is dragged passes over room and guide. `later` finds the thin
 * pictures by the name `dieter` gives them; under another name they would silently drop out of the
 * list.
 */
export default template('327_lv_41', LevelCtrl_327_41, {
  sounds: [
    ...voicesOf(slimLines, { 3: 'old', 4: 'man', 6: 'animal', 7: 'old', 8: 'man', 9: 'woman' }),
    clip('300_ef_release', fx.click()),
    clip('300_ef_findS_2', fx.found()),
    clip('300_ef_open_cabinet', fx.cupboard()),
    clip('300_ef_door_open_lock', fx.door()),
    clip('327_41_photo', fx.camera()),
  ],
  nodes: [
    component(DialogSys),
    component(DragSys, { dragLayer }),
    node('room', { width: 720, height: 1700 }, scrollView, content),
    guide,
    dragLayer,
    node('models', { active: false }, inHand),
    photo,
    takeaway,
  ],
  later: [...figures.flatMap(({ children }) => children.filter(({ name }) => name === 'thin')), photo, takeaway],
  props: {
    scrollView,
    guide,
    dumbbell,
    figures,
    bubbles,
    icoBox,
    toilet,
    plat,
    photo,
    takeaway,
  },
});

export { help } from './help';
