/*
 * Builds what the level shows and binds it to the controller. Rooms, opening, endings and curse
 * are trees of named nodes; the controller and play.ts find parts by those names, so a rename must
 * be made in all of them. A prop and its worn version are separate nodes, and the controller
 * reveals the worn one. Later siblings are drawn in front, which several hiding places rely on.
 */
import { icon } from '../../art/icon';
import { rageMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { field } from '../../art/panels';
import { STANDS } from '../../art/people';
import { bucket } from '../../art/things/boxes';
import { confettiRain, forever, once } from '../../art/things/moving';
import { balloons } from '../../art/things/party';
import { megaphone } from '../../art/things/sundries';
import { at, Button, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { party } from '../../sound/music/tunes';
import { doorway, dressed, faces } from '../toolkit/families/rooms/template';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_30_LevelCtrl } from './lv516_30_LevelCtrl';

/** Where the actors stand. */
const [X, FEET] = [-62, -330];
/**
 * The role node has its origin at the actor's feet, so the art is shifted by STANDS to stand
 * there. Parts nested in a node with this offset must not add it again.
 */
const look = at(0, STANDS);
const hidden = { ...look, active: false };
/**
 * The drop area over the actor. Its centre is 160 above FEET and its height 320, so it reaches
 * from -330 up to -10. Being a function, it gives each room a node of its own.
 */
const rect = (): NodeDef => node('rect', at(X, FEET + 160, { width: 150, height: 320 }));

/**
 * Under boby the plain and wrapped bodies swap through showOnly, while the head is a sibling and
 * keeps its face. The shoes have their own box for tapping, 14 above FEET; their picture takes the
 * 14 off again, so it still lines up with the feet drawn in role.
 */
const tomb = node(
  'tomb',
  {},
  picture('room', art.tomb()),
  picture('sarcophagus', art.sarcophagus(), at(-270, 34), component(Alive)),
  picture('bust', art.bust(), at(-272, -306)),
  picture('falao', art.headdress(), at(-272, -284)),
  picture('cat', icon('black-cat', 90), at(-190, -400), component(Alive)),
  picture('bucket', bucket(), at(120, -404, { scale: 0.7 }), component(Alive)),
  picture('tuoba', art.mop(), at(122, -290, { angle: 6 })),
  picture('table', art.smallTable('#c98a4f'), at(262, -386)),
  picture('breakfast', icon('steaming-bowl', 66), at(306, -312), component(Alive)),
  picture('wsz', icon('roll-of-paper', 92), at(226, -302)),
  picture('amphora', icon('amphora', 110), at(104, -62), component(Alive)),
  picture('scarab', icon('beetle', 50), at(-320, -450, { angle: 40 }), component(Alive)),
  node(
    'role',
    at(X, FEET),
    node(
      'boby',
      look,
      node('plain', {}, picture('body', art.barefoot.body()), picture('bathrobe', art.bathrobe()), picture('arms', art.bather.arms())),
      node('wrapped', { active: false }, picture('body', art.mummy.body()), picture('arms', art.mummy.arms()), picture('windings', art.windings())),
    ),
    node('head', look, ...faces(art.bather)),
    picture('falao', art.headdressOn(), hidden),
    picture('tuoba', art.staff(), hidden),
  ),
  node('xiezi1', at(X, FEET + 14, { width: 130, height: 70 }), picture('shoes', art.sneakers(), at(0, STANDS - 14))),
  rect(),
);

/**
 * Order matters twice here: the mask lies behind the painting until that is tapped away, and the
 * robe and open coffin lie behind the closed one until the hammer breaks it. Figure 2 has two sets
 * of faces, face and mianju, so the controller must switch one off as it shows the other.
 */
const crypt = node(
  'crypt',
  {},
  picture('room', art.crypt()),
  picture('niche', art.niche(), at(-266, 330)),
  picture('mianju', art.mask(), at(-266, 288), component(Alive)),
  picture('hua', art.landscape(), at(-266, 330)),
  picture('inside', art.openCoffin(), at(-266, 20)),
  picture('guanfu', art.robe(), at(-266, 30, { active: false })),
  picture('gc', art.coffin(), at(-266, 20), component(Alive)),
  picture('eff', art.splinters(), at(-262, -90, { active: false }), once(0.9, { scale: [0.3, 1.2, 1, 1.2, 1], opacity: [255, 255, 255, 0] })),
  picture('chuizi', icon('hammer', 110), at(-270, -300, { angle: -20 })),
  picture('anvil', icon('toolbox', 96), at(-260, -386), component(Alive)),
  picture('speaker', icon('radio', 84), at(-150, -440), component(Alive)),
  picture('offering', art.offering(), at(250, -386)),
  picture('maozi1', art.mandarinHat(), at(216, -306)),
  picture('fulu', art.slipAlone(), at(322, -294, { angle: 6 })),
  picture('incense', icon('candle', 70), at(120, -420), component(Alive)),
  picture('bat', icon('bat', 76), at(88, 300), forever(1.6, { y: [0, 16, 0], scaleX: [1, 0.8, 1, 0.8, 1] }), component(Alive)),
  node(
    'role',
    at(X, FEET),
    node('1', look, ...dressed(art.dancer, 'handsOnHips'), picture('maozi1', art.hatOn(), { active: false })),
    node(
      '2',
      hidden,
      picture('body', art.official.body()),
      node('face', {}, ...faces(art.official)),
      node('mianju', { active: false }, ...faces(art.undead)),
      picture('arms', art.official.arms('shrugging')),
      picture('fulu', art.slipOn(), { active: false }),
    ),
  ),
  rect(),
);

/**
 * Figure 2 replaces figure 1 when the cane is handed over, which is why its cane starts visible
 * while the other given pieces are inactive. Both figures show furious where crying is asked for,
 * so feel('crying') before the curse gives an angry face.
 */
const kitchen = node(
  'kitchen',
  {},
  picture('room', art.kitchen()),
  picture('shelf', field(190, 14, '#8f5429', 5), at(-258, 262)),
  picture('maozi', art.witchHat(), at(-284, 322)),
  picture('hongzuan', art.ruby(), at(-192, 306)),
  picture('rail', field(150, 9, '#e0c4ff', 4), at(-266, 200)),
  picture('baiqunzi1', art.skirtAlone(), at(-262, 146)),
  picture('table', art.smallTable('#8f5fc0'), at(-262, -54)),
  picture('zhuaiz1', art.claws(), at(-262, 24)),
  picture('cauldron', art.cauldron(), at(-246, -394), forever(1.6, { scaleY: [1, 1.03, 1] }), component(Alive)),
  picture('guaizhang1', art.cane(), at(-226, -214, { angle: 10, scale: 0.9 })),
  picture('altar', art.smallTable('#b08fe0'), at(258, -386)),
  picture('lazhu', icon('candle', 104), at(214, -294)),
  picture('shizijia', art.crucifix(), at(310, -288)),
  picture('cat', icon('black-cat', 96), at(96, -428)),
  node(
    'role',
    at(X, FEET),
    node('1', look, ...dressed(art.granny, 'holding', { crying: 'furious' }), picture('wool', icon('yarn', 64), at(0, -84))),
    node(
      '2',
      hidden,
      ...dressed(art.witch, 'standing', { crying: 'furious', glad: 'smug' }),
      picture('st3', art.apron()),
      picture('zhouqun', art.skirtOn(), { active: false }),
      picture('hongzuan', art.rubyOn(), { active: false }),
      picture('cane', art.cane(), at(64, -80)),
      picture('zhuazi2', art.clawsOn(), { active: false }),
      picture('damaozi', art.hatOnWitch(), { active: false }),
    ),
  ),
  rect(),
);

const scenes = node('scenes', {}, tomb, crypt, kitchen);

/**
 * The plates follow the order of the rooms in scenes. The result is several parts, spread into the
 * template call below.
 */
const door = doorway({
  side: 'right',
  visitor: art.boss,
  opinions: [
    ['angry', 'furious'],
    ['scared', 'shocked'],
  ],
  outside: art.lobby(),
  jamb: '#6a4a5a',
  doors: art.doors(),
  plates: [
    [art.plate('#f4dcaa'), '一号 墓室'],
    [art.plate('#c9d4f4'), '二号 义庄'],
    [art.plate('#e0c4ff'), '三号 巫厨'],
  ],
  wishes: art.wishes(),
});

/**
 * Body, arms and handAt must get the same pose, or the megaphone would no longer meet the hand.
 */
const callingOut = { right: 'up' } as const;
const hand = art.manager.handAt(callingOut, 'right');

/**
 * The second page, the finger and the rect start inactive. The rect is a button of 720 by 1700,
 * which play.ts taps to begin.
 */
const startScene = node(
  'startScene',
  {},
  node(
    'page1',
    {},
    picture('village', art.village()),
    picture('sign', art.banner(440, '#a8323a'), at(0, 206), outlined('words', '鬼屋试营业', 60, at(0, 6))),
    node(
      'manager',
      at(0, -320, { scale: 0.86 }),
      forever(1, { scaleY: [1, 1.02, 1] }),
      picture('body', art.manager.body(callingOut)),
      picture('head', art.manager.head('delighted')),
      picture('megaphone', megaphone(118, '#2f9fd0'), at(hand.x + 2, hand.y + 42, { angle: 20 })),
      picture('arms', art.manager.arms(callingOut)),
      openMouth(art.manager),
    ),
  ),
  node(
    'page2',
    { active: false },
    picture('room', art.crypt()),
    picture('sleeper', art.bather.whole('sleeping'), at(-180, 60, { scale: 0.84 })),
    picture('dancer', art.dancer.whole('sleeping', 'dancing1'), at(0, 60, { scale: 0.84 }), forever(2, { x: [-8, 8, -8], angle: [-5, 5, -5] })),
    picture('granny', art.granny.whole('sleeping', 'holding', icon('yarn', 60)), at(180, 60, { scale: 0.84 })),
    picture('boss', art.boss.whole('suspicious', 'crossedArms'), at(258, -320, { scale: 0.86 })),
    picture('manager', art.manager.whole('shocked', 'gasping'), at(0, -320, { scale: 0.86 })),
  ),
  node('rect', { width: 720, height: 1700, active: false }, component(Button)),
  picture('gudiefinger', icon('backhand-index-pointing-up', 120), at(40, -460, { active: false }), forever(0.6, { scale: [1.2, 1, 1.2, 1.2] })),
);

/**
 * The clip swings 8 degrees each way and ends at 0. It leaves the scale alone, which showEnd
 * tweens just before. The node is built active, so the controller's onLoad has to hide it.
 */
const baozou = node(
  'baozou',
  at(X, 70),
  once(1, { angle: [0, 8, -8, 8, -8, 8, -8, 8, 0] }, { name: 'rage' }),
  picture('rage', rageMark(120)),
  outlined('words', '暴走！', 44, at(0, -50)),
);
/**
 * The picture grows to 1.1 by 0.3 seconds, settles at 1 by 0.5 and holds. Frogs stand 220 apart
 * with index 1 in the middle, so index 0 is at -220. Each next frog jumps 0.1 seconds slower,
 * which keeps them out of step.
 */
const curse = node(
  'curse',
  {},
  once(1, { scale: [0, 1.1, 1, 1] }, { times: [0, 0.3, 0.5, 1], name: 'spell' }),
  picture('spell', art.spell()),
  picture('witch', art.witch.with({ hat: 'witch', hatColour: '#3f3060' }).whole('furious', 'cheering'), at(0, 230, { scale: 1.1 })),
  ...art.frogs.map((frog, i) =>
    picture(`frog${i}`, frog.whole('crying'), at((i - 1) * 220, -300, { scale: 0.9 }), forever(0.5 + i * 0.1, { y: [0, 30, 0] })),
  ),
  outlined('words', '全员变青蛙！', 60, at(0, -20)),
);

/**
 * One round takes a guest 620 to the right with three hops of 24, then starts over from the
 * guest's own place.
 */
const running = () => forever(1.8, { x: [0, 620], y: [0, 24, 0, 24, 0, 24, 0] });
/** An actor with all that he was given. */
const dressedUp = (name: string, place: Place, ...worn: readonly (Picture | readonly [Picture, Place])[]): NodeDef =>
  node(
    name,
    place,
    forever(0.6, { y: [0, 14, 0] }),
    worn.map((each, i) => ('svg' in each ? picture(`${i}`, each) : picture(`${i}`, ...each))),
  );
/**
 * The actors appear in what they were given. dressedUp puts a bare picture at the figure's origin,
 * while a pair brings its own place, as the cane does at the same spot as in the kitchen. Pieces
 * are drawn in the order listed, so the hat comes after the head.
 */
const end = node(
  'end',
  {},
  dressedUp(
    'pharaoh',
    // Behind the cauldron.
    at(-236, -134, { scale: 0.84 }),
    art.mummy.body(),
    art.windings(),
    art.bather.head('happy'),
    art.mummy.arms(),
    art.headdressOn(),
    art.staff(),
  ),
  dressedUp('corpse', at(120, -240, { scale: 0.84 }), art.official.body(), art.undead.head('happy'), art.official.arms('shrugging'), art.slipOn()),
  dressedUp(
    'witch',
    at(X, -226, { scale: 0.9 }),
    art.witch.body(),
    art.witch.head('happy'),
    art.witch.arms(),
    art.skirtOn(),
    art.rubyOn(),
    art.clawsOn(),
    art.hatOnWitch(),
    [art.cane(), at(64, -80)],
  ),
  ...art.guests.map((guest, i) =>
    picture(
      `guest${i}`,
      guest.whole('scared', { stance: i % 2 ? 'stepLeft' : 'stepRight', left: 'up', right: 'up' }),
      at(-340 + i * 150, -390, { scale: 0.56 }),
      running(),
    ),
  ),
  picture('dust', art.dust(), at(-280, -450), forever(0.8, { scale: [0.7, 1.2, 0.7] })),
  node('confetti', {}, ...confettiRain()),
);
/**
 * Takes up the boss's line in rejects about a kindergarten. Reading a guest by index may give
 * undefined, so dust stands in and picture still gets something to draw.
 */
const lost = node(
  'lost',
  {},
  picture('banner', art.banner(430, '#5fb8f0'), at(-130, 330), outlined('words', '快乐幼儿园', 56, at(0, 6))),
  picture('balloons', balloons(), at(-300, 130)),
  picture('boy', art.guests[0]?.whole('happy', 'cheering') ?? art.dust(), at(X - 130, -250, { scale: 0.8 })),
  picture('girl', art.guests[1]?.whole('happy', 'cheering') ?? art.dust(), at(X + 130, -250, { scale: 0.8 })),
  picture('bear', icon('teddy-bear', 100), at(X, -380)),
);

/**
 * Names must agree here: music matches the first clip, the controller plays the smash and curse
 * clips by name, and props carries baozou and curse to its fields. The guide ends at the actor's
 * feet, X + 20 and -330, because tapping the shoes opens the first room's gate 1.
 */
export default template('516_lv_30', lv516_30_LevelCtrl, {
  lines,
  music: 'lv516_kb',
  bubbles: [at(0, -176, { width: 340 }), at(236, 170), at(X, 40, { width: 270 })],
  speakers: ['man', 'man', 'man'],
  guide: { from: { x: X + 60, y: -200 }, to: { x: X + 20, y: -330 }, hint: '给演员化妆，先看他的脚', hintAt: { x: -30, y: -468 } },
  sounds: [clip('lv516_kb', party(104)), clip('lv516_opendoor', fx.door()), clip('lv516_30_smash', fx.smash()), clip('lv516_30_curse', fx.magic())],
  later: [crypt, kitchen, curse, end, lost],
  nodes: [scenes, ...door.nodes, end, lost, baozou, curse, startScene, door.showmessage],
  props: { scenes, startScene, end, lost, baozou, curse, ...door.props },
});

export { help } from './help';
