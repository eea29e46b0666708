/*
 * Builds a bathroom twice as wide as the window it is seen through, with ten sums of money hidden
 * in it, and in front of it the wife, the counter and the tray, which do not scroll. Small helpers
 * make a spot, its money and the things that open. Many results are constants because they are
 * needed twice: in the node tree, and in the props handed to the controller. Later nodes cover
 * earlier ones, and that is what hides much of the money.
 */
import { icon } from '../../art/icon';
import { labelOf, outlined, picture } from '../../art/nodes';
import { counterPlate, rays } from '../../art/panels';
import { shadow } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { banknote, banknotes, moneySack } from '../../art/things/treasure';
import { at, component, type NodeDef, node, type Picture, type Place, ScrollView, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { findIcons } from '../toolkit/316/EntityCtrl';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { FloatCount_316 } from '../toolkit/316/sys/316_FloatCount';
import { AniType, Icon2Scale_316 } from '../toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../toolkit/316/sys/316_SpotSys';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { LevelCtrl_316_2, spotNums } from './316_2_LevelCtrl';
import * as art from './art';
import { lines, moods, sweating } from './lines';

/** Money, and what it peeps out of; the whole thing can be tapped. */
const spot = (id: number, { width = 110, height = 100, ...place }: Place, money: NodeDef, ...thing: NodeDef[]): NodeDef =>
  node(`spot_${id}`, { ...place, width, height }, component(SpotCom_316), money, ...thing);

const money = (place: Place, shown: Picture = banknote(84)): NodeDef => picture('money', shown, place);
const coins = (...places: readonly Place[]): NodeDef =>
  node(
    'money',
    {},
    places.map((place, i) => picture(`coin${i}`, icon('coin', 34), place)),
  );

/** Something that shows what is in it when it is opened. */
const opening = (name: string, closed: Picture, place: Place, ...inside: NodeDef[]): NodeDef =>
  picture(
    name,
    closed,
    place,
    inside.map((child) => ({ ...child, place: { ...child.place, active: false } })),
  );

const curtain = picture('curtain', art.curtain(), at(-520, 134));
const washstand = picture('washstand', art.washstand(), at(0, -22));
/**
 * Two sprites with the same first mood, one in the glass and one behind it. Both are handed over
 * together as male, so his face can be changed in both places.
 */
const reflection = component(Sprite, { picture: art.husband.bust(sweating[0], 150) });
const himself = component(Sprite, { picture: art.husband.bust(sweating[0], 150) });
/**
 * The reflection sits at 205 - 24 = 181, which is the height of himself in the room, so the two
 * faces coincide. Move one and the other must follow.
 */
const mirror = picture('mirror', art.glass(), at(0, 205), node('reflection', at(0, -24), reflection), picture('glare', art.glare(), at(0, 4)));

/**
 * The helper switches off whatever is inside, so the open picture and spot_3 exist from the start
 * but are inactive. Places inside count from the cabinet: spot_3 lies at 232 + 30 = 262 and 220 -
 * 36 = 184 in the room.
 */
const cabinet = opening(
  'cabinet',
  art.firstAid(),
  at(232, 220),
  picture('open', art.firstAidOpen(), {}),
  spot(3, at(30, -36), money({}, banknotes(74))),
);
const cover = opening('cover', art.toiletShut(), at(430, 12), picture('open', art.toiletOpen(), {}), spot(7, at(0, 46), money({}, banknotes(84))));
/**
 * Six places make six coins, the same six yuan she mocks in item_6.
 */
const toiletPaper = opening(
  'toiletPaper',
  art.paperShut(),
  at(566, 60),
  picture('open', art.paperOpen(), at(15, -60)),
  spot(6, at(8, -152), coins(at(-30, 0), at(0, 12), at(30, 0), at(-16, -18), at(14, -18), at(42, -22))),
);
/**
 * Not made with opening: spot_10 is active from the start and merely lies behind the laundry,
 * which is drawn after it. Its height of 60 replaces the usual 100.
 */
const basket = picture(
  'basket',
  art.basketEmpty(),
  at(-96, -262),
  spot(10, at(0, 40, { height: 60 }), money(at(0, 10), banknotes(90))),
  picture('full', art.laundry(), at(0, 62)),
);
const crack = picture('crack', art.crackInTiles(), at(620, 240));
/**
 * Has the same place as the crack, so it can take over without a shift. While it is inactive,
 * spot_9 inside it cannot be seen either.
 */
const brokenWall = picture('brokenWall', art.hole(), at(620, 240, { active: false }), spot(9, {}, money({}, banknotes(84))));
const hammer = picture('hammer', icon('hammer', 96), at(664, -134, { angle: -48 }));

/**
 * The order does the hiding: spot 8 comes before the curtain, himself and spot 1 before the
 * mirror. Placed after them, they would be in plain sight. The hammer comes before the bucket so
 * that it seems to stick in it.
 */
const room = node(
  'room',
  { width: 1440, height: 1700 },
  picture('left', art.leftHalf(), at(-360, 0)),
  picture('right', art.rightHalf(), at(360, 0)),

  picture('bath', art.bath(), at(-520, 90)),
  spot(8, at(-540, 40), money(at(-4, -20), banknotes(100)), picture('duck', art.guardDuck(), at(0, 26))),
  picture('rail', art.rail(), at(-520, 344)),
  curtain,

  spot(4, at(-270, 222, { width: 140, height: 150 }), money(at(30, 40, { angle: 64 }), banknote(70)), picture('pot', icon('potted-plant', 110))),
  washstand,
  picture('peephole', art.peephole(), at(0, 205)),
  node('himself', at(0, 181), himself),
  spot(1, at(0, 236), money({}, banknote(70))),
  mirror,

  cabinet,
  spot(2, at(196, -250, { width: 190, height: 140 }), money(at(-16, 34, { angle: 24 }), banknote(74)), picture('slippers', art.slippers())),
  cover,
  toiletPaper,
  spot(5, at(430, 260, { width: 220, height: 180 }), money(at(66, -56, { angle: -30 }), banknote(80)), picture('photo', art.weddingPhoto())),
  crack,
  brokenWall,
  hammer,
  picture('bucket', art.bucket(), at(660, -186), component(Alive)),
  basket,
);
/**
 * The window is 720 wide and the room 1440, so the room can move (1440 - 720) / 2 = 360 to either
 * side.
 */
const scrollView = component(ScrollView, { content: room, horizontal: true, vertical: false, elastic: false });
const contents = node('contents', { width: 720, height: 1700 }, scrollView, component(ShowTapOnRect), room);

const clothesline = picture('clothesline', art.washingLine(), at(0, 845, { active: false }));

const female = component(Sprite, { picture: art.wife.whole('suspicious', 'handsOnHips') });
/**
 * With anchorY at 0 she is held by her feet: the breathing, 1 to 1.01 in height, lifts her head
 * and leaves her standing on the shadow.
 */
const wife = node(
  'wife',
  at(-252, -400, { scale: 0.84 }),
  picture('shadow', shadow(170), at(0, 6)),
  node('female', at(0, 0, { anchorY: 0 }), female, forever(2, { scaleY: [1, 1.01, 1] })),
);

/**
 * In the order of the spot numbers: entry i belongs to spot i + 1 and is shown with spotNums[i].
 * Swapping two would give an icon the wrong amount.
 */
const finds = [
  icon('mirror'),
  art.slippers(),
  icon('adhesive-bandage'),
  icon('potted-plant'),
  icon('framed-picture'),
  icon('roll-of-paper'),
  icon('toilet'),
  art.guardDuck(),
  icon('brick'),
  icon('t-shirt'),
];
/**
 * The total is fixed text, not worked out from spotNums, so a change to the amounts does not reach
 * it.
 */
const counter = outlined('count', '(0/1288)', 32, at(24, 0));
const float = outlined('float', '+0', 46, { color: 0xffd23e, active: false });
/**
 * The ten icons are 70 apart and centred by 4.5: the first is at (0 - 4.5) * 70 = -315, the last
 * at 315. Another number of finds needs another middle.
 */
const bottomUI = node(
  'bottomUI',
  {},
  picture('plate', counterPlate(250, 50), at(216, -372), picture('purse', moneySack(42), at(-98, 3)), counter, float),
  picture('tray', art.tray(), at(0, -446)),
  findIcons(
    finds.map((place, i) => [art.loot(place), `${spotNums[i]}元`]),
    finds.map((_, i) => ({ x: (i - 4.5) * 70, y: -440 })),
    66,
  ),
);

const input = component(SpotSys_316);
/** Where each find is held up: beside what she says about it. */
const showcase = node('showcase', at(130, 20));
const icon2Scale = component(Icon2Scale_316, {
  scene: showcase,
  aniType: AniType.Light,
  lightImg: rays(330),
  moveShowSpeed: 900,
  moveBackSpeed: 900,
});
const floatCount = component(FloatCount_316, { count: labelOf(counter), tmpNode: float, createPos: { x: 24, y: 30 }, stayTime: 0.9, moveSpeed: 90 });

/**
 * The looks are her ten moods and then the cheering figure at index 10; the husband's moods are
 * eleven, with index 0 the one he starts with. Bubble 0 is above the wife and bubble 1 above the
 * husband's face, matching the speaker numbers in the lines.
 */
export default template('316_lv_2', LevelCtrl_316_2, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf(Object.values(lines))],
  guide: { from: { x: 200, y: 40 }, to: { x: -200, y: 40 }, hint: '左右拖动，看看整个浴室', hintAt: { x: 80, y: -130 } },
  nodes: [
    component(DialogSys_316),
    input,
    icon2Scale,
    floatCount,
    contents,
    showcase,
    clothesline,
    wife,
    bottomUI,
    dialogBubble(0, at(-216, -74, { width: 330 })),
    dialogBubble(1, at(0, 296, { width: 330 })),
  ],
  props: {
    input,
    icon2Scale,
    floatCount,
    scrollView,
    bottomUI,
    curtain,
    washstand,
    mirror,
    cabinet,
    cover,
    toiletPaper,
    basket,
    hammer,
    crack,
    brokenWall,
    female,
    looks: [...moods.map((mood) => art.wife.whole(mood, 'pointingRight')), art.wife.whole('happy', 'cheering')],
    male: [reflection, himself],
    moods: sweating.map((mood) => art.husband.bust(mood, 150)),
    clothesline,
  },
});

export { help } from './help';
