/*
 * Builds the level from the drawings: the woman with every garment already on her as its own node,
 * five rounds of two offers, the man whose bags and balance change with each round, and the
 * closing square. Garment names join a slot and a style, such as top_berry; the offers repeat them
 * and the controller reads the style from them, so the three must agree. Child order is paint
 * order, and constants are shared wherever a node must also be reachable through props or from
 * another node.
 */
import { outlined, picture, text } from '../../art/nodes';
import type { Mood } from '../../art/people';
import type { Arm } from '../../art/people/body';
import { shadow } from '../../art/shapes';
import { breathing, confettiRain, forever } from '../../art/things/moving';
import { flyingMoney } from '../../art/things/treasure';
import { alone } from '../../art/worn';
import { at, Clips, component, type NodeDef, node } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { cutOut, facesOf, garment, offers, pieceOn, rearHairOn, sideButtons, slipsOn, victim, voicesIn } from '../toolkit/families/dressUp/template';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { talk } from './lines';
import { lv327_6_LevelCtrl } from './lv327_6_LevelCtrl';

const { she, berry, sea } = art;

// --- she ------------------------------------------------------------------------------------------------------------

const pose = (name: string, left: Arm, right: Arm, active: boolean): NodeDef =>
  picture(
    name,
    she.arms({ left, right }),
    { active },
    garment('berry', she.with(berry.top).arms({ left, right })),
    garment('02', she.with(sea.top).arms({ left, right })),
  );
/**
 * Three drawings of the arms, with just the resting one active at the start. Each brings its own
 * sleeves for both tops, since sleeves have to follow the arms.
 */
const poses = [pose('resting', 'away', 'away', true), pose('toLeft', 'out', 'away', false), pose('toRight', 'away', 'out', false)];
/**
 * Makes a clip that activates the pose at index shown and turns the other two off. Meanwhile the
 * hand node moves towards way twice and comes back to 0. With way 0 the idle clip also holds x at
 * 0.
 */
const shows = (name: string, shown: number, way: number) => ({
  name,
  length: 0.6,
  tracks: [
    ...poses.map((node, i) => ({ node, key: 'active', values: [i === shown ? 1 : 0] }) as const),
    { key: 'x', values: [0, way, 0, way, 0], easing: 'sineInOut' } as const,
  ],
});
/**
 * The clip names left and right are the sides passed in by the controller, and idle is what it
 * plays to take the arm back.
 */
const hand = node('hand', {}, component(Clips, { clips: [shows('idle', 0, 0), shows('left', 1, -6), shows('right', 2, 6)] }), poses);

/**
 * A constant because both wigs refer to it: either one takes her own bun off, which would
 * otherwise show through.
 */
const ownHair = picture('ownHair', pieceOn(she, 'hair'));
/**
 * Belongs to head_02 but has to lie behind the body, so it is the first child of girlFriend.
 * head_02 switches it on through slipsOn; the berry wig leaves it alone.
 */
const rearHair = garment('rearHair', rearHairOn(she, sea.head));
/**
 * Listed from back to front: rear hair, body, socks, plain clothes, tops, skirts, arms, face, hair
 * and finally hats. Moving a garment changes what covers what; a skirt before its top, for
 * example, would end up under the hem.
 */
const girlFriend = node(
  'girlFriend',
  at(0, 10, { scale: 1.15 }),
  rearHair,
  picture('body', she.body()),
  garment('socks_berry', pieceOn(she, 'socks', berry.socks)),
  garment('socks_02', pieceOn(she, 'socks', sea.socks)),
  picture('plain', art.plainClothes()),
  garment('top_berry', art.berryTop.worn),
  garment('top_02', art.seaTop.worn),
  garment('bottom_berry', art.berrySkirt()),
  garment('bottom_02', pieceOn(she, 'bottom', sea.bottom)),
  hand,
  facesOf(she, 'calm', 'happy', 'delighted', 'shocked', 'suspicious', 'sad'),
  openMouth(she),
  ownHair,
  garment('head_berry', art.berryWig(), slipsOn({ off: [ownHair] })),
  garment('head_02', pieceOn(she, 'hair', sea.head), slipsOn({ off: [ownHair], on: [rearHair] })),
  garment('dec_berry', art.berryLeaves()),
  garment('dec_02', art.captainsCap()),
);

// --- what she can choose from ---------------------------------------------------------------------------------------

const itemBox = offers(at(0, 96), 247, {
  item_top: [
    ['top_berry', art.berryTop.alone, '草莓上衣'],
    ['top_02', art.seaTop.alone, '水手上衣'],
  ],
  item_bottom: [
    ['bottom_berry', cutOut(art.berrySkirt(), 'bottom'), '草莓灯笼裙'],
    ['bottom_02', alone('bottom', sea.bottom), '海军百褶裙'],
  ],
  item_socks: [
    ['socks_02', alone('socks', sea.socks), '水手长袜'],
    ['socks_berry', alone('socks', berry.socks), '草莓条纹袜'],
  ],
  item_head: [
    ['head_berry', cutOut(art.berryWig(), 'head'), '草莓爆炸头'],
    ['head_02', alone('hair', sea.head), '海浪短发'],
  ],
  item_dec: [
    ['dec_berry', art.withoutHead(art.berryLeaves(), -3), '草莓叶子帽'],
    ['dec_02', art.withoutHead(art.captainsCap(), 30), '船长帽'],
  ],
});

const btn = sideButtons(at(0, -56), 247);

// --- he, and his account --------------------------------------------------------------------------------------------

const his = at(-205, -322, { scale: 0.84 });
const he = (mood: Mood) => art.he.whole(mood, 'shrugging');
const flying = (x: number, y: number) => picture('money', flyingMoney(92), at(x, y), forever(0.5, { y: [0, 26, 0], angle: [-8, 8, -8] }));
/**
 * The shocked group lies over the calm figure. It uses the same pose at the same place, so it
 * covers the calm drawing and appears as a change of face, with money flying off on both sides.
 */
const player = picture(
  'player',
  he('calm'),
  his,
  node('shocked', { active: false }, picture('he', he('shocked')), flying(-110, 130), flying(112, 150)),
);

/**
 * State after i purchases: i bags on his arms and the remaining balance on the telephone. For 0
 * the condition gives false, so no bags node is made. maxWidth keeps the longer amounts within the
 * white screen, which is 146 wide.
 */
const screen = (i: number, balance: string, colour: number) =>
  node(
    `after${i}`,
    {},
    i > 0 && picture('bags', art.bags(i), his),
    text('balance', balance, 40, at(210, -334, { color: colour }), { maxWidth: 118 }),
  );
/**
 * after0 to after4 cover the start and four purchases. The fifth bag appears in the closing scene,
 * where he is drawn with bags(5).
 */
const meanwhile = choice(
  'meanwhile',
  {},
  0,
  screen(0, '9999元', 0x3a3146),
  screen(1, '5200元', 0x3a3146),
  screen(2, '1314元', 0x3a3146),
  screen(3, '520元', 0xe0603c),
  screen(4, '0.50元', 0xe0203c),
);

// --- the whole street looks -----------------------------------------------------------------------------------------

const onlookers = (name: string, wears: Parameters<typeof art.fans>[0], sign: string, mood: Mood, ...more: NodeDef[]) =>
  node(
    name,
    {},
    art.fans(wears).map((fan, i) => picture(`fan${i}`, fan.sized(126), at(-250 + i * 200, 324), breathing())),
    text('sign', sign, 36, at(-170, 196, { color: 0xc9305f })),
    node('he', at(170, -130, { scale: 1.1 }), picture('body', he(mood), {}, picture('bags', art.bags(5)), breathing())),
    more,
  );
/**
 * The first two are named after the styles, as the praise lines are; lost stands for a mixed
 * outfit and passes null, so the neighbours are appalled and bareheaded. They appear at x -250,
 * -50 and 150, with the same spacing of 200 as the windows of the square.
 */
const others = node(
  'others',
  {},
  onlookers('berry', 'leaves', '草莓帽 已抢光', 'crying', ...confettiRain()),
  onlookers('02', 'cap', '船长帽 已抢光', 'crying', ...confettiRain()),
  onlookers('lost', null, '售出 概不退换', 'dizzy'),
);
/**
 * gf is an empty holder above the shadow, the place for the woman in this scene. The scene has a
 * bubble 0 of its own, because the one in the shop lies underneath it.
 */
const endScene = node(
  'endScene',
  {},
  picture('square', art.square()),
  others,
  picture('shadow', shadow(190), at(-150, -318)),
  node('gf', at(-150, -110)),
  dialogBubble(0, at(150, 70, { width: 330 })),
);

/**
 * Odd indexes look left, so the birds form two pairs, one at each side, whose partners face each
 * other.
 */
const pigeons = [-310, -216, 206, 300].map((x, i) => picture(`pigeon${i}`, art.pigeon(i % 2 > 0), at(x, 317), breathing()));
/**
 * Each pigeon gets a fainted counterpart on the same spot. The place is copied, so the two nodes
 * do not share one object, and the pigeon itself is passed along to tie the pair together.
 */
const victims = node(
  'victims',
  {},
  pigeons.map((pigeon) => victim(art.fainted(), { ...pigeon.place }, pigeon)),
);

/**
 * Painted in list order, with endScene last so that it covers the shop. It is the same object in
 * nodes, later and props.
 */
export default template('327_lv_6', lv327_6_LevelCtrl, {
  sounds: [...voicesIn(talk), clip('clash', fx.thud())],
  nodes: [
    component(DialogSys, { sharedTime: false }),
    picture('boutique', art.boutique()),
    outlined('name', '随便逛逛 精品店', 38, at(0, 400)),
    pigeons,
    victims,
    picture('shadow', shadow(190), at(0, -196)),
    girlFriend,
    itemBox,
    btn,
    picture('telephone', art.telephone(), at(210, -334)),
    text('account', '余额', 30, at(210, -258, { color: 0xffffff })),
    picture('hisShadow', shadow(150), at(-205, -474)),
    player,
    meanwhile,
    dialogBubble(0, at(-215, -176, { width: 300 })),
    dialogBubble(1, at(0, 206, { width: 320 })),
    endScene,
  ],
  later: [endScene],
  props: { itemBox, girlFriend, player, btn, endScene, meanwhile, victims },
});

export { help } from './help';
