/*
 * Builds the level's picture tree and hands it to the controller together with sounds, speech and
 * layout. Each room holds loose items, a resident under 'role' and a 'rect' where items are
 * dropped. The controller finds these by name, so a renamed node breaks its lookups and the play
 * script's paths. Finished looks are already in place but inactive, waiting to be faded in.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { STANDS } from '../../art/people';
import { confettiRain, forever, once } from '../../art/things/moving';
import { microphoneStand } from '../../art/things/stage';
import { alone } from '../../art/worn';
import { at, component, type NodeDef, node } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { tense } from '../../sound/music/tunes';
import { doorway, dressed, faces } from '../toolkit/families/rooms/template';
import { template } from '../toolkit/frame';
import * as art from './art';
import { lines } from './lines';
import { lv327_56_LevelCtrl } from './lv327_56_LevelCtrl';

/** Where the residents stand. */
const [X, FEET] = [62, -330];
/**
 * Shared by a resident's alternative looks, so that one replaces another without a jump.
 */
const look = at(0, STANDS);
/**
 * The centre is half the height above the feet: -330 + 160 = -170, so the area runs from -330 up
 * to -10. Each call makes a new definition, because every room needs its own.
 */
const rect = (): NodeDef => node('rect', at(X, FEET + 160, { width: 150, height: 320 }));

/**
 * Later children cover earlier ones, and the puzzle depends on it: the portrait comes after feeler
 * 'cj1', and the cupboard door after the tail 'wb2'. In 'role' the tail lies behind the body,
 * while 'hong' lies over 'plain', which the controller never hides. The worn feelers come last and
 * so stay visible on the boiled body.
 */
const crayfishRoom = node(
  'crayfish',
  {},
  picture('room', art.kitchen()),
  picture('jars', art.jarShelf(), at(262, 190, { scale: 0.76 })),
  picture('hole', art.secretHole(), at(262, 334)),
  picture('cj1', art.feeler(), at(214, 262, { angle: -30, scale: 0.8 })),
  picture('hua', art.portrait(), at(262, 334), picture('tag', art.tag(74), at(0, -70), text('name', '楼长', 22))),
  picture(
    'guizi',
    art.cupboard(),
    at(262, 10),
    picture('wb2', art.tail(), at(0, -32)),
    picture('pan', icon('cooking'), at(-30, 60, { scale: 0.5 })),
    picture('guizimen', art.cupboardDoor(), at(0, 4)),
  ),
  picture('keg', art.keg(), at(-140, -388, { scale: 0.6 }), text('label', '麻辣', 40, at(0, 0, { color: 0xffffff })), component(Alive)),
  picture('umbrella', icon('closed-umbrella', 130), at(-318, -214, { angle: 10 }), component(Alive)),
  picture('cj2', art.feeler(), at(-262, -198, { angle: -12 })),
  picture('stand', art.stand(), at(-290, -292), picture('tag', art.tag(76), at(0, -8), text('name', '触角', 24))),
  picture('stove', art.stove(), at(270, -372)),
  picture(
    'hongtang',
    art.redSoup(),
    at(270, -252),
    text('label', '红汤', 30, at(0, -24, { color: 0xffe27a })),
    picture('steam', art.steam(), at(0, 86), forever(2, { y: [0, 14, 0], opacity: [255, 120, 255] })),
  ),
  node(
    'role',
    at(X, FEET),
    picture('wb', art.tailWorn(), { ...look, active: false }),
    node('plain', look, ...dressed(art.cook)),
    node('hong', { ...look, active: false }, ...dressed(art.boiled)),
    picture('cj1', art.feelerWorn(1), { ...look, active: false }),
    picture('cj2', art.feelerWorn(-1), { ...look, active: false }),
  ),
  rect(),
);

/**
 * The resident is split into three parts, each with a 'plain' and an inactive 'monster' look,
 * because they change at different times: 'zy' changes the head, and 'shuibei' the top and bottom
 * together. Both child names must stay the same in all three parts, since one controller function
 * serves them all.
 */
const octopusRoom = node(
  'octopus',
  {},
  picture('room', art.bathroom()),
  picture('buoy', icon('ring-buoy', 110), at(262, 330), component(Alive)),
  picture('anchor', icon('anchor', 76), at(160, 250, { angle: 12 }), component(Alive)),
  picture('shell', icon('spiral-shell', 56), at(-60, 250, { angle: -20 }), component(Alive)),
  picture('flippers', art.flippers(), at(-300, -376, { angle: -14 }), component(Alive)),
  picture('starfish', icon('coral', 70), at(-300, -130), component(Alive)),
  picture('mask', icon('diving-mask', 84), at(140, -440), component(Alive)),
  picture('stand', art.tankStand(), at(258, -64)),
  picture('tank', art.tank(), at(258, 70)),
  picture('zy', art.octopus(), at(258, 66), forever(3, { y: [0, 8, 0] })),
  picture('parcel', art.parcel(), at(-258, -250), text('words', '章鱼装\n穿好再加水', 25, at(0, -24))),
  picture('duck', icon('duck', 70), at(-200, -430), forever(2.4, { angle: [-6, 6, -6] }), component(Alive)),
  picture('stool', art.bathStool(), at(262, -352)),
  picture('shuibei', art.water(), at(262, -254)),
  node(
    'role',
    at(X, FEET),
    node(
      'bottom',
      look,
      node('plain', {}, picture('body', art.plump.body()), picture('dried', art.driedLegs())),
      picture('monster', art.octopusLegs(), { active: false }),
    ),
    node(
      'top',
      look,
      node('plain', {}, picture('dried', art.driedArms()), picture('arms', art.plump.arms())),
      picture('monster', art.octopusArms(), { active: false }),
    ),
    node(
      'head',
      look,
      node('plain', {}, ...faces(art.plump)),
      node('monster', { active: false }, ...faces(art.soaked), picture('octopus', art.octopusWorn())),
    ),
  ),
  rect(),
);

/**
 * Kept in a constant because the same definition goes into the room and into the props, where the
 * controller gets it as its mouse field.
 */
const mouse = picture('mouse', icon('mouse', 74), at(-196, -352, { scaleX: -1 }));
/**
 * The hole, paper roll, mouse and loose plank are listed from bottom to top, so the plank hides
 * what lies below until it is tapped. The mane belongs to look '1' and leaves with it. The
 * bandages belong to look '2' but have their own inactive flag, so putting on the uniform doesn't
 * show them before the paper is given.
 */
const nurseRoom = node(
  'nurse',
  {},
  picture('room', art.rehearsal()),
  picture('hanger', art.hanger(), at(256, 314)),
  picture('hushifu2', alone('clothes', { clothes: 'nurse', colour: '#ff9fb8', second: '#ffffff', woman: false }, 150), at(256, 236)),
  picture('ball', icon('mirror-ball', 84), at(262, 408), forever(1.4, { opacity: [255, 200, 255] }), component(Alive)),
  picture('guitar', icon('guitar', 170), at(120, -60, { angle: 10 }), component(Alive)),
  picture('microphone', microphoneStand(), at(-96, -262, { scale: 0.9 }), component(Alive)),
  picture('pizza', icon('pizza', 70), at(-60, -446), component(Alive)),
  picture('amplifier', art.amplifier(), at(262, -40), component(Alive)),
  picture('jiandao', icon('scissors', 96), at(262, 88, { angle: -30 })),
  picture('drums', art.drumKit(), at(236, -398, { scale: 0.95 }), component(Alive)),
  picture('floor', art.floorHole(), at(-236, -380)),
  picture('juanzhi', art.paperRoll(), at(-256, -372, { scale: 0.85 })),
  mouse,
  picture('diban', art.loosePlank(), at(-236, -378)),
  node(
    'role',
    at(X, FEET),
    node('1', look, ...dressed(art.rocker, 'handsOnHips'), picture('touf1', art.mane())),
    node('2', { ...look, active: false }, ...dressed(art.nurse), picture('bdmj', art.bandages(), { active: false })),
  ),
  rect(),
);

/**
 * The order crayfish, octopus, nurse is repeated in the controller's plots and wishes and in the
 * door's plates and wishes. Change them together.
 */
const scenes = node('scenes', {}, crayfishRoom, octopusRoom, nurseRoom);

/**
 * Each wish names what its plot asks for. Short hair, a uniform and bandages, for example, stand
 * for 'jiandao', 'hushifu2' and 'juanzhi' in the third room.
 */
const door = doorway({
  visitor: art.inspector,
  outside: art.corridor(),
  jamb: '#6f7f4a',
  doors: art.doors(),
  plates: [
    [art.plate(), '101 麻辣居'],
    [art.plate(), '102 水帘阁'],
    [art.plate(), '103 鬼哭厅'],
  ],
  wishes: [
    { title: '101 住户：小龙虾', shown: icon('lobster', 230), words: '两根触角，一条尾巴\n煮得通红' },
    { title: '102 住户：章鱼人', shown: icon('octopus', 230), words: '头上有章鱼，腿多\n身上要湿' },
    { title: '103 住户：绷带护士', shown: art.portraitOfNurse(), words: '短发，护士服\n脸上缠绷带' },
  ],
});

/**
 * Stays opaque for 0.9 of 4.5 seconds, about 4.05, then fades out in the remaining 0.45. The
 * controller plays this as its opening.
 */
const startScene = node(
  'startScene',
  {},
  once(4.5, { opacity: [255, 255, 0] }, { times: [0, 0.9, 1] }),
  picture('block', art.lodgingHouse()),
  node(
    'inspector',
    at(-150, -410),
    picture('who', art.inspector.whole('angry', 'pointingUp'), at(0, 100, { scale: 1.1 }), forever(0.5, { y: [0, 12, 0] })),
  ),
  picture('banner', art.banner(), at(156, -122), outlined('words', '今晚全楼查房\n抓到人类，洗碗！', 40, at(0, 4))),
);

/**
 * The octopus resident is listed after the other two, so he stands in front of them, with the
 * feast before all three.
 */
const end = node(
  'end',
  { active: false },
  picture('one', art.cook.with({ gloves: null }).whole('happy', 'cheering'), at(-60, -250, { scale: 0.86 })),
  picture('three', art.rocker.whole('happy', 'cheering'), at(190, -250, { scale: 0.86 })),
  picture('two', art.plump.whole('delighted', 'cheering'), at(66, -262, { scale: 0.9 })),
  picture('feast', art.feast(), at(66, -420)),
  node('confetti', {}, ...confettiRain()),
);
/**
 * The tub takes the resident's own spot, x = 62 and y = -330, and covers him because this node
 * comes after the rooms.
 */
const lost = node(
  'lost',
  { active: false },
  picture('washtub', art.washtub(), at(X, -330), text('words', '今晚洗碗', 40, at(0, -24, { color: 0xffffff }))),
);

/**
 * Bubbles are indexed by speaker number: 1 is the inspector, 2 the tenant, and entry 0 only fills
 * the unused place. The guide's hand goes from beside feeler 'cj2' to the first room's drop area,
 * which is a valid first move. Clip names must match the strings the controller passes to
 * playsound. In nodes, the start scene comes after the rooms and endings to cover them, and the
 * message comes last, on top.
 */
export default template('327_lv_56', lv327_56_LevelCtrl, {
  lines,
  music: 'lv516_kb',
  bubbles: [at(0, 0), at(-236, 170), at(X, 40, { width: 256 })],
  speakers: { 2: 'man' },
  guide: { from: { x: -262, y: -190 }, to: { x: X, y: -180 }, hint: '把配件拖给住户', hintAt: { x: -30, y: -474 } },
  sounds: [
    clip('lv516_kb', tense()),
    clip('lv516_opendoor', fx.door()),
    clip('lv327_56_boils', fx.sizzle()),
    clip('lv327_56_swells', fx.bubbles()),
    clip('lv327_56_cuts', fx.scissors()),
  ],
  later: [octopusRoom, nurseRoom, end, lost],
  nodes: [scenes, ...door.nodes, end, lost, startScene, door.showmessage],
  props: { scenes, mouse, startScene, end, lost, ...door.props },
});

export { help } from './help';
