/*
 * Builds the level's node tree, sounds, bubbles and guide, and hands the nodes to the controller
 * through props. The controller finds many children by name or index, so names such as face,
 * closed, tap and words, and the order inside a choice, must match what it asks for. The ice, the
 * husband and the night, among others, start inactive until it needs them. Later siblings are
 * drawn in front, which is why the shelf and the table precede what lies on them.
 */
import { icon } from '../../art/icon';
import { musicMark, sleepMark, sparkleMark } from '../../art/marks';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { counterPlate } from '../../art/panels';
import type { Mood, Person, Pose } from '../../art/people';
import { bubble, shadow } from '../../art/shapes';
import { blanket } from '../../art/things/beds';
import { wallShelf, wardrobe } from '../../art/things/cupboards';
import { powderPuff, remoteControl } from '../../art/things/household';
import { confettiRain, forever, once } from '../../art/things/moving';
import { hulaHoop } from '../../art/things/sundries';
import { table } from '../../art/things/tables';
import { airConditioner } from '../../art/things/wall';
import { clothesAlone } from '../../art/worn';
import { at, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { dance, lullaby } from '../../sound/music/tunes';
import { iconBar } from '../toolkit/finding';
import { template } from '../toolkit/frame';
import { choice, figure, openMouth } from '../toolkit/scene';
import { LevelCtrl_306_18 } from './306_18_LevelCtrl';
import * as art from './art';
import { lines } from './lines';

/**
 * The origin is at the feet, so a figure scales upwards from the floor.
 */
const standing = (name: string, shown: Picture, place: Place = {}, ...more: NodeDef[]): NodeDef =>
  picture(name, shown, { anchorY: 0, ...place }, ...more);

// --- the room and its things --------------------------------------------------------------------------------------------

const air = picture(
  'air',
  airConditioner().sized(190),
  at(-232, 352),
  component(Alive),
  picture('open', art.breeze(), at(0, -90, { active: false }), forever(0.6, { y: [-80, -110], opacity: [255, 60] })),
);
/**
 * The faces stand in the order old, mature, young, greying, because lieDown picks one by the same
 * index as in states. The cover comes after them to lie over the bust.
 */
const sleeper = node(
  'sleeper',
  at(0, 44, { active: false }),
  choice('faces', {}, 0, ...[art.old, art.mature, art.young, art.greying].map((who, i) => picture(`face${i}`, who.bust('sleeping', 130)))),
  picture('cover', blanket('#f08a7a', 206, 96), at(0, -74)),
  picture('sleep', sleepMark(60), at(70, 60)),
);
const bad = picture('bad', art.bed().sized(230), at(-232, 30), component(Alive), sleeper, node('rect', { width: 170, height: 110 }));

const clothes = picture('clothes', clothesAlone({ woman: true, clothes: 'robe', colour: '#ff8fa8', second: '#8fd8d0' }, 110), at(0, 10));
/**
 * A tap on closed makes the controller show child 1. The robe belongs to open, so it cannot be
 * reached before that.
 */
const door = choice(
  'door',
  at(258, 76),
  0,
  picture('closed', wardrobe(false, '#a85a48').sized(230)),
  node('open', {}, picture('inside', wardrobe(true, '#a85a48').sized(230)), clothes),
);

const cosmetics = picture('cosmetics', powderPuff(66), at(0, 40));
const drawer = choice(
  'drawer',
  at(66, -26),
  0,
  picture('closed', art.dresser(false).sized(160)),
  node('open', {}, picture('inside', art.dresser(true).sized(160), {}, component(Alive)), cosmetics),
);
const radio = picture(
  'radio',
  icon('radio', 84),
  at(66, 74),
  picture('notes', musicMark(60), at(46, 56, { active: false }), forever(0.8, { y: [46, 90], opacity: [255, 0] })),
);
const photo = picture('photo', art.photo(), at(-104, 222));
const gun = picture('gun', art.massageGun().sized(80), at(44, 222));
const remote = picture('air_ctrl', remoteControl(64), at(118, 224));
const hoop = picture('hoop', hulaHoop(128), at(-172, -184));

const hamburger = picture('humburg', icon('hamburger', 78), at(222, -232));
const beef = picture('beef', icon('cut-of-meat', 84), at(306, -230));
/**
 * Needs the same parent as the urn, since the controller adds the tap's position to the urn's to
 * place the cup: -290 + 0 and -288 - 70 give (-290, -358). It fades while rising by 20, then
 * returns full while sinking by 10, to y -348.
 */
const milkTea = choice('cup', at(-176, -332, { width: 70, height: 100 }), 0, picture('empty', art.cup(false)), picture('full', art.cup(true)));
const milk_tea = picture(
  'milk_tea',
  art.teaUrn().sized(118),
  at(-290, -288),
  component(Alive),
  text('label', '奶茶', 26, at(0, -66, { color: 0xffffff })),
  node('tap', at(0, -70)),
);

const sceneItemNode = node(
  'sceneItemNode',
  { width: 720, height: 1700 },
  component(ShowTapOnRect),
  picture('room', art.bedroom()),
  air,
  bad,
  door,
  drawer,
  radio,
  picture('shelf', wallShelf(190, '#a85a48'), at(80, 176)),
  photo,
  gun,
  remote,
  hoop,
  picture('table', table('#a85a48', 210), at(264, -326)),
  hamburger,
  beef,
  milk_tea,
  milkTea,
);

// --- she herself --------------------------------------------------------------------------------------------------------

const moods = ['delighted', 'angry', 'sleeping', 'shocked', 'crying'] as const satisfies readonly Mood[];

/** Body, face and arms; the first face is the one at rest. */
const layers = (who: Person, rest: Mood, pose: Pose, thing?: Picture): NodeDef[] => [
  picture('body', who.body(pose)),
  choice('face', {}, 0, ...[rest, ...moods].map((mood) => picture(mood, who.head(mood)))),
  openMouth(who),
  picture('arms', who.arms(pose, thing)),
];

/**
 * The index is the look that the controller shows: at 76 child 0, at 62 child 3, at 45 child 1,
 * below 36 child 2. The mood given to layers becomes the first face, to which makeFace returns
 * when she has finished speaking.
 */
const states = choice(
  'states',
  {},
  0,
  figure('old', { y: 175, scale: 0.92 }, layers(art.old, 'sad', { left: 'front', right: 'hip' })),
  figure('mature', { y: 190 }, layers(art.mature, 'smug', { left: 'hip', right: 'hip' })),
  figure('young', { y: 190 }, layers(art.young, 'happy', { right: 'wave' })),
  figure('greying', { y: 184, scale: 0.96 }, layers(art.greying, 'calm', { left: 'hip', right: 'hip' })),
);
/**
 * Not one of the states, because it is worn rather than reached by age, but it has the same face
 * and mouth children, so the controller can treat it like them. It is hidden again once she is 36
 * or older.
 */
const cos = node('cos', { y: 190, active: false }, layers(art.dressed, 'happy', { left: 'hip', right: 'raised' }, art.fan()));
/**
 * Both halves of the hoop share one duration and path, so they swing as a single ring around her.
 * She is the mature one here because the hoop is refused at other ages.
 */
const exercise = node(
  'exercise',
  { active: false },
  picture('back', art.hoop(false), at(0, 128), forever(0.7, { x: [-16, 16, -16] })),
  standing('whole', art.mature.whole('happy', 'cheering')),
  picture('front', art.hoop(true), at(0, 112), forever(0.7, { x: [-16, 16, -16] })),
);
const powder = picture(
  'powder',
  powderPuff(120),
  at(0, 230, { active: false }),
  once(1.5, { x: [-50, 50, -50, 50, 0], angle: [-20, 20, -20, 20, 0] }, { name: 'powder' }),
);
const ice = picture(
  'ice',
  art.iceBlock(),
  at(0, 170, { active: false }),
  once(2, { opacity: [0, 255, 255, 255, 0], x: [0, 4, -4, 4, -4, 4, 0] }, { name: 'ice' }),
);
const sparkles = node(
  'sparkles',
  { active: false },
  [at(-110, 300), at(116, 250), at(-104, 130), at(100, 70), at(20, 390)].map((place, i) =>
    picture(`sparkle${i}`, sparkleMark(i % 2 ? 56 : 76), place, forever(0.5 + i * 0.08, { scale: [0.3, 1.2, 0.3], angle: [0, 90] })),
  ),
);
const playerNode = node(
  'playerNode',
  at(20, -352, { scale: 0.78 }),
  picture('shadow', shadow(170), at(0, 4)),
  states,
  cos,
  exercise,
  powder,
  ice,
  sparkles,
  node('rect', { y: 170, width: 170, height: 330 }),
);

/**
 * handAt is asked for the pose in which he is drawn, so that the gift follows his hand; change
 * both together. His words stay hidden until he has arrived.
 */
const visiting = (name: string, words: string, mood: Mood, gift: Picture): NodeDef => {
  const { x, y } = art.husband.handAt('holding');
  return standing(
    name,
    art.husband.whole(mood, 'holding'),
    { scale: 0.76 },
    picture('gift', gift, at(x, y + 214)),
    picture('words', bubble(236, 96, 0.84), at(-168, 352, { active: false }), text('said', words, 36, at(0, 13, { color: 0x4a2b14 }))),
  );
};
/**
 * Has the y of playerNode, so both stand on one floor line. A visit starts 400 to the left, at x
 * -508, and slides back to the x given here.
 */
const husband = choice(
  'husband',
  at(-108, -352, { active: false }),
  0,
  visiting('roses', '姑娘贵姓？', 'shy', icon('bouquet', 130)),
  visiting('cake', '八十快乐！', 'delighted', icon('birthday-cake', 130)),
);

// --- her age, and what has been used --------------------------------------------------------------------------------------

const num = outlined('num', '80', 58, at(-18, 2));
const float = outlined('float', '', 44, at(78, 0, { active: false }));
/**
 * num has to begin with the controller's starting age, because a change is worked out from the
 * number on show: after the radio, 76 - 80 gives the -4 that float displays.
 */
const ageShowNode = picture('ageShowNode', counterPlate(150, 66), at(40, 392), num, text('years', '岁', 32, at(40, -2, { color: 0xffffff })), float);

/**
 * The order follows the icon numbers in the controller's effects, from radio 0 to beef 7.
 */
const iconsNode = iconBar(
  'iconsNode',
  at(0, -430),
  [
    [icon('radio'), '收音机'],
    [remoteControl(100), '空调'],
    [art.photo(), '照片'],
    [art.massageGun(), '筋膜枪'],
    [powderPuff(100), '化妆品'],
    [clothesAlone({ woman: true, clothes: 'robe', colour: '#ff8fa8', second: '#8fd8d0' }, 100), '汉服'],
    [hulaHoop(100), '呼啦圈'],
    [icon('cut-of-meat'), '牛肉'],
  ],
  70,
);

const black = block('black', 0x1d1420, 720, 1700, { active: false }, outlined('caption', '第二天', 70));
const party = node('party', { active: false }, confettiRain());

/**
 * The keys of items are the controller's names, not those of the nodes: air is the remote, milkTea
 * the cup. The lines must keep their order, since a sentence is found by its position, and the
 * first bubble is the old woman's, the second the younger one's. The guide starts at the photo,
 * which she accepts at any age.
 */
export default template('306_lv_18', LevelCtrl_306_18, {
  music: 'lv306_18_27',
  lines,
  sounds: [
    clip('lv306_18_27', lullaby()),
    clip('lv306_18_24', dance()),
    clip('lv306_18_25', fx.drill(1.5)),
    clip('lv306_18_23', fx.slurp()),
    clip('lv306_8_8', fx.wind(2)),
  ],
  bubbles: [at(20, -66, { width: 340 }), at(20, -50, { width: 340 })],
  guide: { from: { x: -104, y: 200 }, to: { x: 20, y: -200 }, hint: '把东西拖给奶奶', hintAt: { x: 40, y: 316 } },
  later: [party, husband, black],
  nodes: [sceneItemNode, playerNode, husband, ageShowNode, iconsNode, party, black],
  props: {
    items: { radio, air: remote, photo, gun, cosmetics, clothes, hoop, hamburger, beef, milkTea },
    boxes: [drawer, door],
    air,
    milk_tea,
    bad,
    playerNode,
    states,
    cos,
    exercise,
    powder,
    ice,
    sparkles,
    num: labelOf(num),
    float,
    iconsNode,
    black,
    party,
    husband,
  },
});

export { help } from './help';
