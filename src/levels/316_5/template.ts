/*
 * Declares the node tree of the level and hands it, with the controller class, to template. Nodes
 * and components are built as constants from the inside out, because many are needed twice: once
 * in the tree and once in props, which carries them to the controller's fields. The controller and
 * the scripted player find further nodes by path, such as popup/3/print, so names are as binding
 * as the props.
 */
import { icon } from '../../art/icon';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { counterPlate } from '../../art/panels';
import type { Mood, Person } from '../../art/people';
import { pointer } from '../../art/pointer';
import { shadow } from '../../art/shapes';
import { suitcase as bag } from '../../art/things/boxes';
import { beating, forever } from '../../art/things/moving';
import { at, component, Mask, type NodeDef, node, type Picture, type Place, ScrollView, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { Blocker, shade } from '../../script/layer/kit';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316, bgm_316 } from '../toolkit/316/config/316_AudioConfig';
import { findIcons } from '../toolkit/316/EntityCtrl';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { FloatCount_316 } from '../toolkit/316/sys/316_FloatCount';
import { AniType, Icon2Scale_316 } from '../toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../toolkit/316/sys/316_SpotSys';
import { TimeOut_316 } from '../toolkit/316/sys/316_TimeOut';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { CALL_TIME, LevelCtrl_316_5 } from './316_5_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

const hidden = { active: false } as const;

// --- the room ---------------------------------------------------------------------------------------------------------------

const spot = (id: number, shown: Picture, place: Place): NodeDef => picture(`spot_${id}`, shown, place, component(SpotCom_316));

/**
 * The clue's number stands at the end of the node's name, here as in zhiz_6, mark_4 and banner_7;
 * the component is given none.
 */
const photo = spot(3, art.teamPhoto().sized(104), at(60, -268, { angle: -12 }));
/**
 * Stays inactive until openSuitcase switches it on, so it can't be tapped through the closed lid.
 */
const paper = picture('zhiz_6', art.slip(), at(4, 6, hidden), component(SpotCom_316));
/**
 * The controller opens it by passing index 1 to shownode, so the open picture has to remain the
 * second child.
 */
const suitcase = node(
  'suitcase',
  at(-94, -184, { width: 130, height: 150 }),
  component(Alive),
  picture('closed', bag(false, '#f0a03c').sized(108)),
  picture('open', bag(true, '#f0a03c').sized(170), at(0, -8, hidden)),
  paper,
);
/**
 * Last child of the banner, so it covers the slogan. While it is active a tap only brings a
 * remark; the wipe fades it out and then switches it off.
 */
const stain = picture('stain', art.dirt(), at(0, 2));
/**
 * Has no SpotCom_316 yet: clothWipe adds it once the dirt is gone, just before the clue counts as
 * found.
 */
const banner = picture('banner_7', art.banner(), at(-55, 200), text('words', '今天睡地板 明天当老板', 27, at(0, -2, { color: 0xffe36e })), stain);
const cloth = picture('cloth', art.cloth(), at(163.548, 101.622));
const phone = node(
  'phone',
  at(210, -226, { width: 80, height: 112 }),
  picture('dark', art.mobile(false)),
  picture('screen', art.mobile(true), hidden),
);

/**
 * Waits at x 760, beyond the room's right edge at 540, until maleAppear brings him to x 0.
 */
const male = picture('male', art.manager.whole('smug', 'handsOnHips').sized(250), at(760, -340, { anchorY: 0 }));
/**
 * Points at the roster, clue 2, which hangs at -312, 200.
 */
const guide = pointer('guide', at(-312, 190, hidden), 96, component(Guide_316));

/**
 * Later children lie on top: the chain over the door, the cloth over the banner it wipes, the man
 * over everything else in the room.
 */
const room = node(
  'room',
  { width: art.WIDTH, height: 1700 },
  picture('cellar', art.cellar()),
  picture('window', art.barredWindow(), at(170, 392), component(Alive)),
  ['#7fa8a0', '#a08fb0', '#8fa07f'].map((colour, i) => picture(`mat${i}`, art.mat(colour), at([68, 288, 498][i] as number, -234), component(Alive))),
  picture('door', art.steelDoor().sized(178), at(440, 56), component(Alive)),
  spot(1, art.padlock(), at(440, 50)),
  spot(2, art.roster(), at(-312, 200)),
  spot(5, art.hook(), at(288, 66)),
  spot(8, art.speaker(), at(-450, 300)),
  spot(9, art.results(), at(228, 236)),
  spot(10, art.cutPhone(), at(-330, -176)),
  banner,
  suitcase,
  photo,
  phone,
  cloth,
  guide,
  male,
);
/**
 * The room is 1080 wide in a view of 720, which leaves 360 to pan, sideways only.
 */
const scroll = component(ScrollView, { content: room, horizontal: true, vertical: false, elastic: false });
const contents = node('contents', { width: 720, height: 1700 }, scroll, component(ShowTapOnRect), room);

// --- she, and what she has found --------------------------------------------------------------------------------------------

const moods: readonly Mood[] = ['angry', 'shocked', 'suspicious', 'shocked', 'furious', 'scared', 'bored', 'dizzy', 'suspicious', 'angry'];
/**
 * Kept as a component, not a node, because the controller changes its picture with each find.
 */
const female = component(Sprite, { picture: art.woman.whole('scared', 'holding') });
const she = node(
  'she',
  at(-262, -400, { scale: 0.8 }),
  picture('shadow', shadow(170), at(0, 6)),
  node('female', { anchorY: 0 }, female, forever(2, { scaleY: [1, 1.01, 1] })),
);

/**
 * In the order of the clue numbers, clue 1 first. Clue 4 is the friend's face, which has no
 * picture of its own in the room.
 */
const finds = [
  [icon('locked'), '门锁'],
  [art.roster(), '名单'],
  [art.teamPhoto().sized(100), '合影'],
  [art.face(art.friend, 'delighted', 100), '小美'],
  [icon('identification-card'), '证件'],
  [art.slip(), '纸条'],
  [art.banner(), '横幅'],
  [icon('loudspeaker'), '喇叭'],
  [art.results(), '业绩'],
  [icon('telephone'), '断线'],
] as const;
/**
 * Empty here; the controller's init call supplies the numbers and the wording.
 */
const count = outlined('count', '', 28, at(-86, 0));
const float = outlined('float', '1', 46, { color: 0xffd23e, active: false });
/**
 * Ten icons of 66 at steps of 70, from x -4.5 * 70 = -315 to 315, which fits the tray of 712.
 */
const bar = node(
  'bar',
  {},
  picture('plate', counterPlate(490, 48), at(106, -370), count, float, outlined('then', '打电话求救', 28, at(146, 0, { color: 0xffd23e }))),
  picture('tray', counterPlate(712, 84), at(0, -444)),
  findIcons(
    finds,
    finds.map((_, i) => ({ x: (i - 4.5) * 70, y: -440 })),
    66,
  ),
);

// --- what opens over the room -----------------------------------------------------------------------------------------------

const quan = node('quan', {}, component(Sprite, { picture: art.ring(), fill: 'radial', fillRange: 0 }));
/**
 * Named 3 because showPopup looks panels up by number. The mark is a child of the print and so
 * grows and moves with it. Its ring starts with a fill of 0 and is drawn round when the face is
 * found.
 */
const photoPopup = node(
  '3',
  hidden,
  picture(
    'print',
    art.teamPhoto(),
    at(0, 190),
    text('words', '“我能行”团队 全家福', 24, at(0, -154)),
    node('mark_4', { ...art.FRIEND, width: 110, height: 182 }, component(SpotCom_316), quan),
  ),
);

/**
 * The order counts: the index of the tapped row selects the face on the call, the answer (end_1 to
 * end_3) and the outcome, since only index 2 wins.
 */
const people: readonly (readonly [Person, Mood, string])[] = [
  [art.friend, 'delighted', '闺蜜小美'],
  [art.manager, 'smug', '王经理'],
  [art.officer, 'calm', '李警官'],
];
/**
 * Shows the full time until the countdown, which starts once the phone has opened, reports for the
 * first time.
 */
const num = outlined('num', `${CALL_TIME}`, 46, at(0, 154, { color: 0xff5f5f }));
/**
 * Rows sit at y 76, -22 and -120; with contacts 88 high, steps of 98 leave gaps of 10. After the
 * choice the controller swaps list for talk.
 */
const phonePopup = node(
  '11',
  hidden,
  picture('body', art.phoneBody(), at(10, 212), num),
  node(
    'list',
    at(10, 212),
    people.map(([who, mood, name], i) =>
      picture(
        `${i + 1}`,
        art.contact(),
        at(0, 76 - i * 98),
        component(Blocker),
        picture('face', art.face(who, mood, 68), at(-92, 3)),
        text('name', name, 30, at(-46, 3, { anchorX: 0 })),
      ),
    ),
  ),
  node(
    'talk',
    at(10, 212, hidden),
    choice(
      'who',
      {},
      -1,
      ...people.map(([who, mood, name], i) =>
        node(`${i + 1}`, {}, picture('face', art.face(who, mood, 150), at(0, 34)), text('name', name, 36, at(0, -74))),
      ),
    ),
    picture('receiver', icon('telephone-receiver', 60), at(0, -146), beating()),
  ),
);

/**
 * A mask of width 0, anchored at its left edge. Winning widens it to 420, so the words appear from
 * left to right; they sit at x 210, the middle of the full width.
 */
const word = node(
  'word',
  at(-210, 404, { width: 0, height: 90, anchorX: 0 }),
  component(Mask),
  outlined('words', '重见天日！', 76, at(210, 0, { color: 0xffd23e })),
);
const won = node('12', hidden, picture('card', art.rescued(), at(0, 170)), word);
const card = component(Mask, { shape: 'drawn' });
/**
 * showLoss reads this node's size to move its circle from the upper right corner, 260, 180, to the
 * lower left one, -260, -180.
 */
const lost = node('13', hidden, node('card', at(0, 170, { width: 520, height: 360 }), card, picture('picture', art.drilled())));

const popup = node('popup', {}, photoPopup, phonePopup, won, lost);
const holder = node('holder', hidden, shade(), popup);

const input = component(SpotSys_316);
const dialog = component(DialogSys_316, { overtakenEnd: true });
const timeOut = component(TimeOut_316);
const mask = block('mask', 0x1d1420, 4000, 4000, { active: false, opacity: 130 });
const flights = component(Icon2Scale_316, { scene: contents, aniType: AniType.Mask, mask, moveShowSpeed: 900, moveBackSpeed: 900 });
const clueTitle = component(FloatCount_316, { count: labelOf(count), tmpNode: float, createPos: { x: 0, y: 30 }, stayTime: 0.9, moveSpeed: 90 });
/**
 * A constant of its own because the controller moves it up beside the phone for the call.
 */
const callBubble = dialogBubble(2, at(-226, -88, { width: 420 }));
const tune = bgm_316(2);

/**
 * Nodes are listed from back to front: what opens in holder covers the room, while the woman, the
 * bar and the bubbles stay in front of it. In looks, the ten moods follow the clue numbers, and
 * the hidden face must stay last, as the controller takes it with at(-1). Voices are gathered from
 * lines alone, so a voiced line kept outside that object would not be in sounds.
 */
export default template('316_lv_5', LevelCtrl_316_5, {
  music: tune.name,
  sounds: [...Object.values(AudioConfig_316), tune, ...voicesOf(Object.values(lines))],
  later: [holder],
  nodes: [
    dialog,
    input,
    flights,
    clueTitle,
    timeOut,
    contents,
    mask,
    holder,
    she,
    bar,
    dialogBubble(0, at(-226, -88, { width: 420 })),
    dialogBubble(1, at(60, 28, { width: 420 })),
    callBubble,
  ],
  props: {
    input,
    dialog,
    icon: flights,
    clueTitle,
    scroll,
    guide,
    photo,
    suitcase,
    cloth,
    banner,
    stain,
    phone,
    holder,
    popup,
    num: labelOf(num),
    timeOut,
    callBubble,
    card,
    female,
    looks: [...moods.map((mood) => art.woman.whole(mood, 'pointingRight')), art.woman.whole('crying', 'hidingFace')],
    calling: art.woman.whole('scared', 'phoning'),
    relieved: art.woman.whole('happy', 'cheering'),
    male,
  },
});

export { help } from './help';
