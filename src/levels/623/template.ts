/*
 * Builds the scene of the level as a tree of node definitions and hands it to template together
 * with the controller, sounds and bubbles. Whatever takes a note is made by item, which names it
 * by its id plus one and gives it a TokenItem, its looks and a rect for drops. The controller
 * reaches nodes through props, by path and by child index, so names and the order of children have
 * to agree with its constants.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { block, picture, text } from '../../art/nodes';
import type { Person } from '../../art/people';
import { HORIZON } from '../../art/places';
import { bubble } from '../../art/shapes';
import { bed } from '../../art/things/beds';
import { cookingPot } from '../../art/things/kitchen';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { sofa } from '../../art/things/seats';
import { banknote } from '../../art/things/treasure';
import { oldTelevision, television } from '../../art/things/wall';
import { at, component, Mask, type NodeDef, named, node, type Place, type Props } from '../../engine';
import { clip, endless } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv623_LevelCtrl } from './lv623_LevelCtrl';

const unseen = { active: false } as const;
/**
 * Puts a picture's y at its lower edge, so that a poor look and a taller rich one stand on the
 * same ground after the exchange.
 */
const FEET = { anchorY: 0 } as const;
/**
 * Goes to the TokenItem of the door, the boards and the five comforts. The floor asks for fill
 * instead, while edges, crack and girl name no effect because the controller animates them itself.
 */
const jelly = { effectType: 'jellyCurve' } as const;
/** Until a tool or a tap has been at it. */
const locked = { interactable: false } as const;

/** Something that takes a note: its id, its place, and where drops count. */
const item = (id: number, place: Place, rect: Place, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(`${id + 1}`, place, named('lv623_ItemId', component(TokenItem, how)), ...looks, node('rect', rect));

const spoken = (words: string, place: Place, width = 270): NodeDef => picture('words', bubble(width, 100), place, text('text', words, 30, at(0, 12)));

// --- the window ------------------------------------------------------------------------------------------------------------

const WINDOW = at(-205, 285);
const datou = choice('datou', at(0, -40), 0, picture('waiting', art.floating('bored')), picture('laughing', art.floating('delighted')));
/**
 * The drifting is on the inner node, so it does not fight the controller, which scales enemy
 * itself to 1.25. The keys end where they began, and the loop has no jump.
 */
const enemy = node(
  'enemy',
  WINDOW,
  node('qiqiu', {}, forever(4, { y: [-8, 8, -8], angle: [-3, 3, -3] }), picture('balloons', art.balloons(), at(0, 46)), datou),
);
const window = node('window', WINDOW, picture('frame', art.windowFrame()), picture('pane', art.pane()), picture('broken', art.brokenPane(), unseen));
const intruding = node(
  'intruding',
  { ...at(-190, 210), ...unseen },
  picture('balloons', art.balloons(), at(0, 88, { scale: 1.6 })),
  picture('zombie', art.floating('delighted'), at(0, -46, { scale: 1.7 })),
  spoken('没钉木板？我飘进来啦！', at(16, 200), 350),
);
const boarded = item(11, WINDOW, { width: 250, height: 200 }, jelly, node('bare', {}), picture('boards', art.boards(), unseen));

// --- the wall -----------------------------------------------------------------------------------------------------------------

const WALL = at(48, 285);
/**
 * The children stand in the order of BREACH, PATCH, HOLE, EDGED and EDGED_HOLE, 0 to 4. Breach and
 * patch come first but belong in front of the hole, hence their z of 1. The zombie's middle waits
 * at x 100, outside the ellipse that reaches 69 to either side, until breakWall moves it by -100.
 */
const qiang = node(
  'qiang',
  WALL,
  node(
    'breach',
    { z: 1, ...unseen },
    // No farther than the hole reaches.
    node('gap', at(-2, 0, { width: 138, height: 120 }), component(Mask, { shape: 'ellipse' }), picture('zombie', art.fromWall(), at(100, -10))),
    spoken('墙没补？那我不客气了！', at(0, 130), 350),
  ),
  picture('patch', art.patch(), { z: 1, ...unseen }),
  picture('hole', art.hole(), unseen),
  picture('edges', art.edges(), unseen),
  picture('edgedHole', art.edgedHole(), unseen),
);
/**
 * Shares its place with the crack, but its drop area spans y 73 to 103 and the crack's -60 to 40,
 * so the two stay apart.
 */
const edges = item(1, WALL, { y: 88, width: 190, height: 30 }, {}, picture('rusty', art.rustyEdge(), at(0, 88)));
const crack = item(2, WALL, { y: -10, width: 110, height: 100 }, locked, picture('crack', art.crack(), at(0, -14)));

// --- the door -----------------------------------------------------------------------------------------------------------------

const DOOR = at(254, HORIZON - 4);
/**
 * breakDoor removes the leaf, shows the other two and then scales breach/zombie from 0.8 to 1.2,
 * so it depends on these names.
 */
const men = node(
  'men',
  DOOR,
  node('breach', unseen, picture('zombie', art.fromDoor(), { ...FEET, scale: 0.8 }), spoken('木门？一推就倒！', at(-30, 350))),
  picture('leaf', art.oldDoor(), FEET),
  picture('broken', art.brokenDoor(), at(-10, -14, unseen)),
);
const ironDoor = item(3, DOOR, { y: 160, width: 150, height: 300 }, jelly, node('bare', {}), picture('iron', art.ironDoor(), { ...FEET, ...unseen }));

// --- water and floor ----------------------------------------------------------------------------------------------------------

const guizimen = picture('guizimen', art.cupboardDoor(), FEET);
/**
 * The cupboard door comes after the leak and covers it until a tap fades it out; openCupboard then
 * unlocks the item. It is a constant of its own because props needs the same definition.
 */
const pipe = item(
  4,
  at(-276, HORIZON - 20),
  { y: 88, width: 130, height: 150 },
  locked,
  picture('leak', art.leakyPipe(), FEET),
  picture('tank', art.waterTank(), { ...FEET, ...unseen }),
  guizimen,
);

const HATCH = at(222, -360);
const floor = item(
  0,
  HATCH,
  { width: 170, height: 80 },
  { effectType: 'fill' },
  picture('loose', art.looseFloor()),
  picture('steel', art.steelFloor(), unseen),
);
const floor_anim = node(
  'floor_anim',
  { ...HATCH, ...unseen },
  once(0.6, { scale: [0, 1.1, 1] }),
  picture('pit', art.pit()),
  picture('zombie', art.fromFloor(), at(0, 84)),
  spoken('地板真薄，打扰了！', at(-20, 226), 300),
);

// --- comforts --------------------------------------------------------------------------------------------------------------------

const comfort = (id: number, place: Place, rect: Place, poor: NodeDef, rich: NodeDef): NodeDef => item(id, place, rect, jelly, poor, rich);
const sleep = comfort(
  5,
  at(-240, -262),
  { y: 40, width: 190, height: 80 },
  picture('cardboard', art.cardboard(), FEET),
  picture('bed', bed('#4fb0a0').sized(230), { ...FEET, ...unseen }),
);
const screen = comfort(
  6,
  at(-112, -28),
  { y: 54, width: 110, height: 90 },
  picture('old', oldTelevision().sized(124), FEET),
  picture('new', television().sized(176), { ...FEET, ...unseen }),
);
const supper = comfort(
  7,
  at(-98, -372),
  { y: 40, width: 90, height: 80 },
  picture('can', icon('canned-food', 70), FEET),
  picture('hotpot', cookingPot().sized(120), { ...FEET, ...unseen }),
);
/**
 * Its drop area ends at y -283 and that of the hatch below starts at -320, so the two do not meet.
 */
const seat = comfort(
  8,
  at(246, -284),
  { y: 46, width: 150, height: 90 },
  picture('tyres', art.tyres(), FEET),
  picture('sofa', sofa('#e8505b').sized(210), { ...FEET, ...unseen }),
);
const plant = comfort(
  9,
  at(124, HORIZON - 36),
  { y: 50, width: 70, height: 100 },
  picture('twig', art.twig(), FEET),
  picture('cactus', art.bloomingCactus(), { ...FEET, ...unseen }),
);

/**
 * The mouth has to be that of the person in the picture, because mouthOf looks for it in meizi
 * when she speaks.
 */
const look = (name: string, shown: ReturnType<typeof art.girl>, who: Person): NodeDef => picture(name, shown, {}, openMouth(who));
/**
 * Every mood is a pair, plain and then dressed: showGirl adds 1 to the mood once the outfit is
 * bought, so THIRSTY, 2, becomes 3, richAndThirsty.
 */
const meizi = choice(
  'meizi',
  {},
  0,
  look('poor', art.girl('calm'), art.survivor),
  look('rich', art.beauty('happy'), art.dressed),
  look('thirsty', art.girl('sick'), art.survivor),
  look('richAndThirsty', art.beauty('sick'), art.dressed),
  look('scared', art.girl('shocked'), art.survivor),
  look('richAndScared', art.beauty('shocked'), art.dressed),
);
const girl = item(10, at(22, -196, { scale: 0.78 }), { width: 100, height: 300 }, {}, meizi);

// --- money and tools --------------------------------------------------------------------------------------------------------------

const note = banknote(112);
const qian = node(
  'qian',
  at(-222, -424),
  Array.from({ length: 8 }, (_, i) => {
    const side = i - 3.5;
    // The notes fan out round the middle: note0 has side -3.5 and gets x -70, y -4.7 and angle
    // 17.5, and note7 is its mirror image. note3, with side -0.5, lies almost flat at x -10, y
    // 9.7.
    return picture(`note${i}`, note, at(side * 20, 10 - side * side * 1.2, { angle: -side * 5 }), node('rect', { width: 30, height: 30 }));
  }),
);
const chuizi = picture('chuizi', icon('hammer', 96), at(60, -436));

// --- how it ends ------------------------------------------------------------------------------------------------------------------

const smoke = picture('smoke', art.cloud(), unseen, once(0.6, { scale: [0.4, 1.1, 1.3], opacity: [255, 255, 0] }));
/**
 * showOnly picks a guest by its key in art.guests. Nobody is picked after the window breaks, so
 * the first entry is the one shown then and has to stay first.
 */
const guest = choice('guest', at(0, -180, { scale: 2.4 }), 0, ...Object.entries(art.guests).map(([way, who]) => picture(way, who)));
/**
 * The first four of seven opacity keys are 0, so the break-in stays in view for a while before the
 * night covers the hut.
 */
const scare = node(
  'scare',
  unseen,
  once(2.8, { opacity: [0, 0, 0, 0, 255, 255, 255], scale: [0.3, 0.3, 0.3, 0.3, 1.1, 1, 1] }),
  block('night', 0x2a1c24, 2400, 3600),
  guest,
  picture('luggage', art.suitcase(), at(-222, -440)),
  spoken('装修不错，我住下了！', at(0, 330), 340),
);
const home = node(
  'home',
  unseen,
  picture('garland', art.garland(), at(0, 428)),
  picture('sparkle0', sparkleMark(70), at(-70, -80), beating()),
  picture('sparkle1', sparkleMark(56), at(100, -230), beating()),
  picture('tenant', art.tenant(), at(254, 165)),
  spoken('请问，还招租吗？', at(225, 264), 250),
  ...confettiRain(),
);

/**
 * The two bubbles follow the speakers' numbers, 0 for the girl and 1 for the news. The enemy comes
 * before the window in nodes and so floats behind the pane. The guide ends at 222, -350, inside
 * the floor's drop area. Names in sounds have to match what the controller plays.
 */
export default template('lv_623', lv623_LevelCtrl, {
  lines,
  linger: -0.2,
  voiceFrom: 0,
  music: 'kongbu_bgm',
  sounds: [
    clip('kongbu_bgm', endless(spooky())),
    clip('right', fx.right()),
    clip('err', fx.wrong()),
    clip('openBox', fx.cupboard()),
    clip('hammer_hit', fx.hammer()),
    clip('break', fx.smash()),
    clip('glassBreak', fx.glass()),
    clip('sound_jiao', fx.scream()),
  ],
  bubbles: [at(22, -36, { width: 310 }), at(-112, 84, { width: 470 })],
  guide: { from: { x: -160, y: -410 }, to: { x: 222, y: -350 }, hint: '哪里破，钞票就花哪里', hintAt: { x: 120, y: -486 } },
  nodes: [
    picture('hut', art.hut()),
    picture('storm', art.storm(250, 200), WINDOW),
    enemy,
    window,
    boarded,
    edges,
    qiang,
    crack,
    picture('sign', art.sign(), at(254, 352), text('words', '拎包入住', 34)),
    picture('doorway', art.doorway(), { ...DOOR, ...FEET }),
    men,
    ironDoor,
    pipe,
    picture('crate', art.crate(), at(-112, -70)),
    screen,
    plant,
    sleep,
    seat,
    supper,
    girl,
    floor,
    qian,
    chuizi,
    floor_anim,
    intruding,
    smoke,
    home,
    scare,
  ],
  props: { qian, chuizi, guizimen, qiang, meizi, men, floor_anim, enemy, datou, intruding, window, smoke, scare, guest, home },
});

export { help } from './help';
