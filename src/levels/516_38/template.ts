/*
 * Puts together the scene of a level in which ten banknotes are dragged onto ten numbered things,
 * five on the side of each of two friends. Small makers build the shapes that come back, constants
 * hold the finished nodes, and the export hands these on: nodes lists them from back to front, and
 * props names the ones the controller works with. Pairs go left side first in weather, rain and
 * roles alike, so the same index means the same side.
 */
import { onSoles } from '../../art/figure';
import { heartMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { beating, confettiRain, forever } from '../../art/things/moving';
import { banknote } from '../../art/things/treasure';
import { at, component, type NodeDef, named, node, type Picture, type Place, type Props, Sprite } from '../../engine';
import { rival } from '../toolkit/families/sides/SidesCtrl';
import { template } from '../toolkit/frame';
import { choice, lookOf } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_38_LevelCtrl } from './lv516_38_LevelCtrl';

const jelly = { effectType: 'jellyCurve' } as const;

/** Something that takes two notes: its place, where drops count for it, and what it is without, with one and with both. */
const item = (number: number, place: Place, rect: Place, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(`${number}`, place, named('lv516_38_item', component(TokenItem, how)), ...looks, node('rect', rect));

const size = (width: number, height: number, x = 0, y = 0): Place => at(x, y, { width, height });

// --- the street -------------------------------------------------------------------------------------------------------

const street = (name: string, x: number, dry: Picture): NodeDef => choice(name, at(x, 0), 0, picture('wet', art.wetStreet()), picture('dry', dry));
/**
 * A round slides the picture down by exactly art.SHOWER, from half of it above to half below, then
 * jumps back. The jump stays unseen as long as the drawing repeats at that distance.
 */
const shower = (name: string, x: number): NodeDef => picture(name, art.rain(), at(x, 0), forever(0.7, { y: [art.SHOWER / 2, -art.SHOWER / 2] }));
const weather = [street('left', -180, art.sunnyStreet()), street('right', 180, art.rainbowStreet())] as const;
const rain = [shower('leftRain', -180), shower('rightRain', 180)] as const;

// --- the friends ------------------------------------------------------------------------------------------------------

const SCALE = 0.74;
/**
 * Comes from the same SCALE that rival gets, so the further looks keep the size and the ground
 * line of the first one.
 */
const STANDING = onSoles(SCALE);
/**
 * She stands on the left and points right as a friend, while pearl points left, so they point at
 * each other. Both wear the same two greys in that look; change them together.
 */
const ruby = rival(
  'ruby',
  at(-84, -292),
  art.ruby,
  'handOnHeart',
  SCALE,
  'sad',
  lookOf('friends', art.ruby.with({ colour: '#c3d0dc', second: '#8d9fb0' }), ['happy', 'pointingRight'], STANDING),
  lookOf(
    'spoilt',
    art.ruby.with({ clothes: 'fur', colour: '#ffc83d', hat: 'crown', extras: ['sunglasses', 'earrings'] }),
    ['smug', 'handsOnHips'],
    STANDING,
  ),
  lookOf('despair', art.ruby.with({ makeUp: 'smeared', clothes: 'rags' }), ['crying', 'sitting'], STANDING),
);
const pearl = rival(
  'pearl',
  at(84, -292),
  art.pearl,
  'holding',
  SCALE,
  'sad',
  lookOf('friends', art.pearl.with({ clothes: 'gown', colour: '#c3d0dc', second: '#8d9fb0' }), ['happy', 'pointingLeft'], STANDING),
  lookOf('spoilt', art.pearl.with({ colour: '#ff8fb0', extras: ['sunglasses'], necklace: ['gold', '#ffc83d'] }), ['smug', 'handsOnHips'], STANDING),
  lookOf('despair', art.pearl.with({ makeUp: 'smeared', clothes: 'rags', colour: '#8f9fb8' }), ['crying', 'sitting'], STANDING),
);

const boat = picture('boat', art.boat(), at(4, -322, { scale: 0.74 }), text('name', '友谊号', 29, at(38, 32)));
const heart = picture('heart', heartMark(90), at(0, -190, { active: false }), beating(), node('confetti', {}, confettiRain()));

// --- what they own ----------------------------------------------------------------------------------------------------

const standing = (name: string, shown: Picture, x: number, ...more: NodeDef[]): NodeDef => picture(name, shown, at(x, 0, { anchorY: 0 }), ...more);
/**
 * The looks of a house stand on the item's origin instead of being centred on it, so the drop area
 * is moved up by 130 to lie over them.
 */
const house = size(250, 250, 0, 130);
const [near, far] = [-180, 180].map((x) => at(x, -34)) as [Place, Place];

/**
 * Has a fourth look besides those for no, one and two notes. The two palaces are halves of one
 * building, and their signs read as one: this one is centred at -180 + 112 = -68 and the other at
 * 180 - 112 = 68, so three characters of 44 on either side just meet in the middle.
 */
const home = item(
  1,
  near,
  house,
  jelly,
  standing('shed', art.shed(), -10),
  standing('cottage', art.cottage(), -10),
  standing('villa', art.villa(), -10),
  standing('palace', art.leftPalace(), 0, outlined('name', '不锈钢', 44, at(112, 300))),
);

const otherHome = item(
  9,
  far,
  house,
  jelly,
  standing('box', art.fridgeBox(), 10),
  standing('caravan', art.caravan(), 10),
  standing('castle', art.fairyCastle(), 10),
  standing('palace', art.rightPalace(), 0, outlined('name', '姐妹楼', 44, at(-112, 300))),
);

/**
 * The stray sits at its own place, but the later looks are moved onto pearl's head: 296 - 212 = 84
 * is her x. Moving either the cat or pearl means working out both offsets again. The drop area
 * stays where the stray was.
 */
const cat = item(
  7,
  at(296, -296),
  size(100, 100),
  jelly,
  picture('stray', art.strayCat()),
  picture('hat', art.furHat(), at(-212, 278)),
  picture('king', art.catKing(), at(-212, 294)),
);

/**
 * Numbers 1 to 5 lie left of the middle and 6 to 10 right of it; 1 and 9 are the houses above.
 * Number 5 has just two looks, and its "fill" effect goes with a second look that is a Sprite with
 * a vertical fill.
 */
const things = [
  item(
    2,
    at(-284, -120),
    size(110, 90),
    jelly,
    picture('bun', art.halfBun(), { scale: 1.2 }),
    picture('hotpot', art.hotpot(), { scale: 1.15 }),
    picture('feast', art.feast(), at(0, 14)),
  ),
  item(
    3,
    at(-208, -208),
    size(100, 90),
    jelly,
    picture('trolley', art.trolley()),
    picture('scooter', art.scooter()),
    picture('limousine', art.limousine(), { scale: 0.86 }),
  ),
  item(
    4,
    at(-284, -296),
    size(100, 110),
    jelly,
    picture('sack', art.binBag()),
    picture('bag', art.redBag(), { scale: 0.7 }),
    picture('tower', art.bagTower(), { scale: 0.85 }),
  ),
  item(
    5,
    at(-196, -380),
    size(100, 130),
    { effectType: 'fill' },
    picture('bills', art.bills(), { scale: 0.86 }),
    node('paid', { scale: 0.86 }, component(Sprite, { picture: art.paidBills(), fill: 'vertical' })),
  ),
  item(
    6,
    at(196, -212),
    size(120, 100),
    jelly,
    picture('toyMoney', art.toyMoney(), { scale: 0.82 }),
    picture('money', art.realMoney(), { scale: 0.82 }),
    picture('gold', art.gold(), { scale: 0.82 }),
  ),
  cat,
  item(
    8,
    at(206, -392),
    size(120, 90),
    jelly,
    picture('bucket', art.leak(), { scale: 1.2 }),
    picture('tub', art.tub()),
    picture('pool', art.pool(), { scale: 0.86 }),
  ),
  item(
    10,
    at(298, -130),
    size(110, 120),
    jelly,
    picture('husband', art.exHusband()),
    picture('target', art.dartboard(), { scale: 0.9 }),
    picture('boyfriend', art.boyfriend(), { scale: 0.76 }),
  ),
];

const NOTES = 10;
const note = banknote(104);
const target = node(
  'target',
  at(0, -440),
  Array.from({ length: NOTES }, (_, i) => {
    // Counts from the middle of the fan, -4.5 to 4.5. Note 0 lands at x -67.5, y 10 - 16.2 = -6.2,
    // turned by 22.5; note 9 mirrors it, and the middle ones stand highest.
    const side = i - (NOTES - 1) / 2;
    return picture(`note${i}`, note, at(side * 15, 10 - side * side * 0.8, { angle: -side * 5 }));
  }),
);

/**
 * Lies at the very spot of the notes and comes last in nodes, so it covers them once it is made
 * active.
 */
const pulp = picture('pulp', art.pulp(), at(0, -440, { active: false }));

const narrow = { width: 280 } as const;

export default template('516_lv_38', lv516_38_LevelCtrl, {
  lines,
  bubbles: [at(-84, -10, narrow), at(84, -20, narrow)],
  speakers: { 1: 'woman' },
  guide: { from: { x: 0, y: -430 }, to: { x: -200, y: 60 }, hint: '把钞票分给两边的东西', hintAt: { x: 0, y: 300 } },
  nodes: [...weather, home, otherHome, ...rain, picture('puddle', art.puddle(), at(0, -366)), ruby, pearl, boat, ...things, target, heart, pulp],
  props: {
    target,
    breatheItems: [ruby, pearl],
    roles: [ruby, pearl],
    weather,
    rain,
    boat,
    heart,
    cat,
    pulp,
  },
});

export { help } from './help';
