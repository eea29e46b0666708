import { icon } from '../../art/icon';
import { sweatMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import type { Person } from '../../art/people';
import { pointer, tapping } from '../../art/pointer';
import { carton } from '../../art/things/boxes';
import { bin } from '../../art/things/city';
import { hairDryer } from '../../art/things/household';
import { beating, forever, once } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { figure } from '../toolkit/scene';
import * as art from './art';
import { bathed, hers, his, husband, LEFT, RIGHT, rollingEyes, souls, standing, wife } from './couple';
import { ending } from './endings';
import { LevelCtrl_327_40 } from './LevelCtrl_327_40';
import { errandWords, lines } from './lines';

const hidden: Place = { active: false };

// --- the quarrel --------------------------------------------------------------------------------------------------------

const lightning = (): NodeDef =>
  node(
    'lightning',
    hidden,
    block('flash', 0xfff6c8, 720, 1700, {}, forever(0.3, { opacity: [200, 40, 230, 0] })),
    ...[LEFT, RIGHT].map((x) => picture('bolt', art.bolt(), at(x + 20, 420), forever(0.2, { opacity: [255, 120, 255] }))),
  );
const opening = node(
  'opening',
  {},
  picture('lounge', art.lounge('rain')),
  picture('husband', bathed(husband, 'scared', 'pointingUp'), standing(LEFT)),
  picture('wife', bathed(wife, 'furious', { left: 'aside', right: 'hip' }, icon('mobile-phone', 52)), standing(RIGHT)),
  picture('table', art.teaTable(), at(0, -400)),
  lightning(),
);

// --- fourteen things ----------------------------------------------------------------------------------------------------

/** What falls off, dries or flies away when its clip plays. */
const leaving = (name: string, shown: Picture, y: number): NodeDef =>
  picture(name, shown, {}, once(1, { y: [0, y], opacity: [255, 255, 0] }, { name: `327_40_${name}` }));
const looks = (who: Person): NodeDef[] => [
  picture('rollEye', rollingEyes(who), hidden),
  picture('ill', who.head('sick'), hidden, picture('sweat', sweatMark(44), at(70, 110), beating())),
];

const male = figure(
  'male',
  standing(LEFT),
  picture('body', his.body),
  leaving('nanren-tuimao', his.legHair, -30),
  picture('nanren-yujin', his.vest),
  picture('arms', his.arms),
  picture('dj-juanzhi', art.paperRoll(), { ...his.hand, active: false }),
  picture('nanren-duanxiu', his.shirt, hidden),
  picture('nanren-tuoxie', his.slippers, hidden),
  picture('head', husband.head('shy')),
  ...looks(husband),
);
const female = figure(
  'female',
  standing(RIGHT),
  picture('body', hers.body),
  leaving('nvren-tuimao', hers.legHair, -30),
  picture('towel', hers.slip),
  picture('nvren-fuzhuang', hers.dress, hidden),
  picture('nvren-gaogengxie', hers.heels, hidden),
  picture('nvren-shouq-1', hers.arms),
  picture('nvren-shouq-2', hers.waving, hidden),
  picture('nvren-weishengjin', art.wrappedPad(46), { ...hers.hand, active: false }),
  picture('dj-weishengjin', art.pad(72), { ...hers.raisedHand, active: false }),
  picture('head', wife.head('suspicious')),
  ...looks(wife),
  picture('nvren-doudou1', hers.pimples[0], hidden),
  picture('nvren-doudou2', hers.pimples[1], hidden),
  leaving('nvren-toufashuiji', hers.wetHair, 60),
);

const things: readonly (readonly [number: number, shown: Picture, caption: string])[] = [
  [1, icon('t-shirt'), '短袖'],
  [2, icon('dress'), '裙子'],
  [5, icon('roll-of-paper'), '卷纸'],
  [4, icon('high-heeled-shoe'), '高跟鞋'],
  [3, icon('thong-sandal'), '拖鞋'],
  [8, icon('lotion-bottle'), '护肤品'],
  [7, icon('soap'), '肥皂'],
  [12, art.plushCat(), '猫咪玩偶'],
  [9, icon('razor'), '剃须刀'],
  [6, art.pad(), '卫生巾'],
  [11, icon('video-game'), '游戏机'],
  [10, art.hairCream(), '脱毛膏'],
  [13, art.oldTowel(), '旧毛巾'],
  [14, hairDryer(), '吹风机'],
];
const items = node(
  'items',
  {},
  things.map(([number, shown, caption]) =>
    picture(
      `${number}`,
      card(134, 158),
      {},
      picture('thing', shown.sized(84), at(0, 24)),
      text('caption', caption, 30, at(0, -42), { maxWidth: 122 }),
    ),
  ),
);
const curtain = block('curtain', 0x2d2348, 720, 1700);
const m_temp = node('m_temp', hidden, items, curtain);

const doorway = (x: number): NodeDef => picture('doorway', art.smallestRoom(), at(x, 50));
/** From the middle to the sign of a door, between the two bubbles. */
const SIGN = 54;
const sign = (whose: string, x: number, colour: string): NodeDef =>
  picture('sign', field(56, 44, colour, 10), at(x, 222), text('whose', whose, 30, at(0, 1, { color: 0xffffff })));
const guide = node(
  'guide',
  hidden,
  outlined('hint', '点箱子拿东西\n按身体分，各有各的去处', 32, at(0, -262)),
  pointer('hand', at(16, -420), 100, tapping()),
);

/** Shows when time has run out: the lightning that could have helped has moved on. */
const missed = node(
  'missed',
  hidden,
  picture('cloud', icon('cloud-with-lightning', 130), at(0, -360), forever(3, { x: [0, 60, 0] })),
  outlined('words', '雷都打完了，换不回来了！', 38, at(0, -262)),
);
const errand = outlined('errand', errandWords, 32, at(0, -262, hidden));

const play = node(
  'play',
  hidden,
  picture('flat', art.flat()),
  ...souls(),
  doorway(-78),
  doorway(78),
  picture('door_L', art.toiletDoor('man'), at(-78, 50), component(Alive)),
  picture('door_R', art.toiletDoor('woman'), at(78, 50), component(Alive)),
  // They are there also while the doors stand open.
  sign('男', -SIGN, '#4f7fc4'),
  sign('女', SIGN, '#d9608f'),
  male,
  female,
  picture('hisTable', art.lowTable(210, '#6f9fe0'), at(-236, -456)),
  picture('dj-feizao', art.soapDish(), at(-290, -396, hidden)),
  picture('dj-youxiji2', icon('video-game', 84), at(-188, -394, hidden)),
  picture('herTable', art.lowTable(190, '#f28bb0'), at(172, -456)),
  picture('dj-hufupin', art.skinCare().sized(110), at(132, -390, hidden)),
  picture('dj-maomiwanou', art.plushCat(84), at(226, -384, hidden)),
  picture('dustBox', bin(true).sized(90), at(312, -430)),
  picture('dj-maojing2', art.towelInBin().sized(90), at(312, -430, hidden)),
  picture('box', carton(true).sized(150), at(0, -410)),
  guide,
  errand,
  node('item_layer', {}),
  missed,
  lightning(),
);

const m_scene = node('m_scene', {}, opening, play, ending);
const dragLayer = node('dragLayer', {});

export default template('327_lv_40', LevelCtrl_327_40, {
  sounds: [
    ...voicesOf(lines),
    clip('300_ef_lightning', fx.thunder()),
    clip('300_ef_release', fx.click()),
    clip('300_ef_findS_2', fx.found()),
    clip('300_ef_error', fx.wrong()),
    clip('300_ef_door_open_lock', fx.door()),
    clip('300_ef_door_close_lock', fx.doorShut()),
  ],
  nodes: [
    component(DialogSys),
    component(DragSys, { dragLayer }),
    m_scene,
    m_temp,
    dialogBubble(0, at(RIGHT, 106, { width: 264 })),
    dialogBubble(1, at(LEFT, 106, { width: 264 })),
    dragLayer,
  ],
  later: [play, m_temp, ending],
  props: { m_scene, m_temp },
});

export { help } from './help';
