import { courier } from '../../art/cast';
import { icon } from '../../art/icon';
import { stinkMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { shadow } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { dumbbell as dumbbellOf } from '../../art/things/sundries';
import { at, Clips, component, type NodeDef, node, type Place, ScrollView } from '../../engine';
import { DialogSys } from '../../script/gameLogic/dialogue/DialogSys';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DragCom } from '../toolkit/dialogue/DragCom';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { group } from '../toolkit/scene';
import * as art from './art';
import * as people from './figures';
import { LevelCtrl_327_41 } from './LevelCtrl_327_41';
import { slimLines } from './lines';

const figure = (name: string, { fat, thin }: people.Figure, place: Place): NodeDef =>
  node(name, place, picture('fat', fat), picture('thin', thin, { active: false }));

const FEET = 190 * 0.8;
const female = figure('female', people.mother, at(-232, -244 + FEET, { scale: 0.8 }));
const male = figure('male', people.father, at(232, -244 + FEET, { scale: 0.8 }));
const dog = figure('dog', people.dog, at(440, -320));
const oldwoman = figure('oldwoman', people.oldwoman, at(-384, 262));
const emcee = figure('emcee', people.emcee, at(0, 9));
const god = figure('god', people.god, at(384, 250));
const mouse = figure('mouse', people.mouse, at(-430, -40, { scale: 0.8 }));
const oldman = figure('oldman', people.oldman, at(0, -42, { scale: 0.7 }));
const beggar = figure('beggar', people.beggar, at(0, -28, { scale: 0.76 }));
const neighbor = figure('neighbor', people.neighbor, at(-420, -322, { active: false, scale: 0.72 }));

/** Trembles now and then: somebody is in there. */
const restless = () => forever(3, { angle: [0, 0, -1.2, 1.2, -1.2, 0, 0] }, { times: [0, 2, 2.1, 2.2, 2.3, 2.4, 3] });

const tv = picture('tv', art.televisionSet(), at(0, 112), emcee);
const toilet = node(
  'toilet',
  at(-590, 72, { width: 210, height: 350 }),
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
const icoBox = node(
  'icoBox',
  at(590, 92, { width: 220, height: 390 }),
  picture('open', art.openFridge(), { active: false }),
  beggar,
  picture('close', art.closedFridge(), {}, restless()),
);
const plat = picture('plat', art.looseTile(), at(-420, -416), restless());

const inHand = picture('inHand', dumbbellOf(165));
const dumbbell = picture('dumbbell', dumbbellOf(150), at(0, -400), component(DragCom, { dragNode: inHand }), outlined('lbl', 'x10', 40, at(0, -58)));

/** Over a figure. The body leans towards the middle of the room, which the player sees too. */
const bubble = (id: number, x: number, y: number): NodeDef => {
  const aside = Math.sign(x) * 310;
  return group(`over${id}`, at(x - aside, y), dialogBubble(id, at(aside, 0, { width: 280 })));
};

const content = group(
  'content',
  { width: 1400, height: 1700 },
  picture('left', art.leftHalf(), at(-360, 0)),
  picture('right', art.rightHalf(), at(360, 0)),
  picture('lamp', art.lamp(), at(0, 400)),
  oldwoman,
  god,
  picture('bench', art.mediaBench(), at(0, -52)),
  tv,
  mouse,
  toilet,
  icoBox,
  ...[-232, 232].map((x) => picture('shadow', shadow(190), at(x, -240))),
  female,
  male,
  picture('shadow', shadow(180), at(440, -398)),
  dog,
  picture('hole', art.hole(), at(-420, -420)),
  plat,
  neighbor,
  dumbbell,
  group(
    'bubbles',
    {},
    bubble(0, -232, 46),
    bubble(1, 232, 46),
    bubble(2, 440, -236),
    bubble(3, -384, 330),
    bubble(4, 0, 200),
    bubble(5, 384, 330),
    bubble(6, -430, 14),
    bubble(7, -590, 150),
    bubble(8, 590, 170),
    bubble(9, -420, -200),
  ),
);
const scrollView = component(ScrollView, { content, horizontal: true, vertical: false, elastic: false });

const guide = group(
  'guide',
  {},
  outlined('hint', '哑铃拖给谁，谁就瘦\n左右滑动，还有别人', 32, at(0, -296)),
  picture(
    'hand',
    icon('backhand-index-pointing-up', 100),
    at(10, -410, { anchorX: 0.35, anchorY: 0.95 }),
    component(Clips, {
      playOnLoad: true,
      clips: [
        {
          name: 'shows',
          length: 2.4,
          loop: true,
          tracks: [
            { key: 'x', values: [0, 0, -230, -230, 0], easing: 'sineInOut' },
            { key: 'y', values: [0, 0, 270, 270, 0], easing: 'sineInOut' },
          ],
        },
      ],
    }),
  ),
);

const photo = picture('photo', people.familyPhoto(), at(0, 60, { active: false }), text('title', '全家轻了一吨', 44, at(0, -190)));

const takeaway = group(
  'takeaway',
  at(0, -330, { active: false }),
  picture('courier', courier.whole('happy', 'carrying', icon('takeout-box', 90)), at(0, 60, { scale: 1.1 })),
  outlined('words', '您点的一百份炸鸡！', 40, at(0, 290)),
);

const dragLayer = group('dragLayer', {});

export default template('327_lv_41', LevelCtrl_327_41, {
  sounds: [
    ...voicesOf(slimLines),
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
    group('models', { active: false }, inHand),
    photo,
    takeaway,
  ],
  later: [photo, takeaway],
  props: {
    scrollView,
    guide,
    dumbbell,
    figures: [female, male, dog, oldwoman, emcee, god, mouse, oldman, beggar, neighbor],
    icoBox,
    toilet,
    plat,
    photo,
    takeaway,
  },
});
