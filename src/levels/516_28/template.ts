/*
 * Builds the scene: a room twice as wide as the window, ten hidden sums of money with their tap
 * areas, three relatives in front, and effects that start switched off. The helpers make a money
 * picture and the spot that refers to it; both become children of the room or of a relative, and
 * the spots are handed to Level_516_28 once more as props. Child order settles what covers what,
 * and the node names are the paths that play.ts follows.
 */
import { boy, grandfather, grandmother } from '../../art/cast';
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { sweatMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { counterPlate } from '../../art/panels';
import type { Person, PoseName } from '../../art/people';
import { bubble, shadow } from '../../art/shapes';
import { cabinet, safe, wallShelf, wardrobe } from '../../art/things/cupboards';
import { door } from '../../art/things/doors';
import { beating, forever, once } from '../../art/things/moving';
import { banknotes, goldBars, moneySack } from '../../art/things/treasure';
import { clockFace, crack, floorLamp } from '../../art/things/wall';
import { at, component, type NodeDef, node, Particles, type Picture, type Place, type Props, placeOf, ScrollView, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { template } from '../toolkit/frame';
import { lookOf } from '../toolkit/scene';
import {
  award,
  belly,
  cushion,
  emptyBag,
  emptyBin,
  emptySafe,
  emptyVase,
  fishBowl,
  flyingNote,
  fullBag,
  fullBin,
  fullSafe,
  goldfish,
  hole,
  leftHalf,
  moneyVase,
  newspaper,
  niche,
  patchedSofa,
  portrait,
  rightHalf,
  scroll,
  tracks,
} from './art';
import { Level_516_28 } from './Level_516_28';
import { Level_516_28_Rect } from './Level_516_28_Rect';
import { lines, moods } from './lines';

/** Where a sum of money is tapped, by its middle. Its anchor is its corner, because drops are measured from there. */
const spot = (
  id: number,
  { x = 0, y = 0, width = 0, height = 0 }: Place,
  changenode: NodeDef,
  more: Partial<Props<Level_516_28_Rect>> = {},
): NodeDef =>
  node(
    `${id}`,
    { x: x - width / 2, y: y - height / 2, width, height, anchorX: 0, anchorY: 0 },
    component(Level_516_28_Rect, { type: 2, change_sprite: [], ...more, changenode }),
  );

/** Money that lies behind something. */
function lying(id: number, shown: Picture, place: Place) {
  const money = picture(`money${id}`, shown, place, forever(1, { scale: [1, 1.1, 1] }));
  // The tap area is 120 by 100 whatever the picture's size, because width and height come after
  // the spread. For the place (-240, 248) spot turns the middle into the corner (-300, 198).
  return { money, spot: spot(id, { ...place, width: 120, height: 100 }, money) };
}

/** Money that jumps out when its time has come. */
const jumping = (id: number, place: Place, ...more: NodeDef[]): NodeDef =>
  picture(
    `money${id}`,
    banknotes(100),
    { ...place, active: false },
    once(0.3, { scale: [0.2, 1.3, 1] }, { name: 'jump', playOnLoad: true }),
    ...more,
  );

/** Money that peeps out of a thing. */
function peeping(id: number, full: Picture, empty: Picture, place: Place) {
  // The tap area follows the scaled picture but is at least 80 wide: at scale 0.62 a picture 100
  // wide would give 62, so 80 is used. The height has no such floor.
  const { scale = 1 } = place;
  const thing = picture(`thing${id}`, full, place);
  // The notes share the thing's place, but start hidden, since jumping sets active to false after
  // spreading the place.
  const money = jumping(id, placeOf(thing));
  const size = { width: Math.max(80, full.width * scale), height: full.height * scale };
  // Nothing covers this money, so isclick is true from the start and play.ts takes such a sum with
  // no tap beforehand. Callers spread the result with Object.values, so the order of keys here is
  // the order of drawing: thing, money, spot.
  return { thing, money, spot: spot(id, { ...place, ...size }, money, { type: 0, iconnode: thing, change_sprite: [empty], isclick: true }) };
}

const burglarsShare = jumping(3, at(-612, -50), text('note', '给小偷', 42, at(0, 68, { color: 0xffffff })));
/**
 * Play.ts taps this one spot twice, first to get at the money and then to take it. Its area runs
 * from the corner (-692, -110) and fills most of the door's height.
 */
const doorway = spot(3, at(-612, 60, { width: 160, height: 340 }), burglarsShare);
const behindScroll = lying(2, goldBars(120), at(-240, 248));
const underCushion = lying(5, banknotes(100), at(-330, 24));
const bag = peeping(4, fullBag(), emptyBag(), at(-160, 24, { scale: 0.75 }));
const rubbish = peeping(9, fullBin(), emptyBin(), at(-474, -78, { scale: 0.62 }));
const flowers = peeping(8, moneyVase(), emptyVase(), at(42, 132, { scale: 0.85 }));
/**
 * The hole, this money and the crack share the point (410, 130) and are stacked in that order in
 * the room, with the wardrobe in front. Move one and the others must follow.
 */
const inWall = lying(10, banknotes(76), at(410, 130));

const strongbox = picture('safe', safe(), at(192, -130, { anchorX: 0, anchorY: 0, scale: 0.88 }));
const savings = jumping(1, at(280, -40));
/**
 * Its corner works out at (280 - 85, -45 - 85) = (195, -130), next to the strongbox's own corner
 * at (192, -130). Unlike the sums made by peeping, it does not set isclick: the key, goods1, has
 * to be dragged here first.
 */
const inSafe = spot(1, at(280, -45, { width: 170, height: 170 }), savings, {
  type: 0,
  iconnode: strongbox,
  change_sprite: [emptySafe(), safe(), fullSafe()],
});

/**
 * With its middle at 360 the room spans -360 to 1080, so its left half fills the window at the
 * start. A cover must come after the money it hides: the scroll after sum 2, the cushion after sum
 * 5, the crack after sum 10.
 */
const room = node(
  'di',
  at(360, 0, { width: 1440, height: 1700 }),
  picture('left', leftHalf(), at(-360, 0)),
  picture('right', rightHalf(), at(360, 0)),

  picture('clock', clockFace(3, 40, '#8fb8dc', 96), at(-458, 290), component(Alive)),
  picture('award', award(), at(-440, 156), component(Alive), text('words', '最穷家庭', 27, at(0, 10))),
  picture('door', door(), at(-712, -114, { anchorX: 0, anchorY: 0 })),
  burglarsShare,
  doorway,
  picture('niche', niche(), at(-240, 252)),
  ...Object.values(behindScroll),
  picture('goods2', scroll(), at(-240, 252), text('words', '视钱如土', 50)),
  picture('lamp', floorLamp(), at(-20, -116, { anchorY: 0 }), component(Alive)),
  picture('sofa', patchedSofa(), at(-240, -118, { anchorY: 0 }), component(Alive)),
  ...Object.values(underCushion),
  picture('goods5', cushion(), at(-330, 34, { angle: -6 })),
  ...Object.values(bag),
  ...Object.values(rubbish),

  picture('cabinet', cabinet(), at(90, -118, { anchorY: 0 }), component(Alive)),
  ...Object.values(flowers),
  picture('bowl', fishBowl(), at(136, 122), component(Alive)),
  picture('fish', goldfish(), at(136, 138), forever(4, { x: [-24, 24, -24], scaleX: [1, 1, -1, -1, 1] })),
  picture('goods1', icon('key', 52), at(136, 98, { scale: 1.3, angle: -180 })),
  picture('shelf', wallShelf(112), at(279, 178)),
  picture('goods9', icon('hammer', 90), at(279, 232, { scaleX: -1 })),
  picture('portrait', portrait(), at(632, 285), component(Alive)),
  picture('hole', hole(), at(410, 130)),
  ...Object.values(inWall),
  picture('goods8_rect', crack(), at(410, 130, { scale: 0.78 }), component(Alive)),
  picture('tracks', tracks(), at(590, -136)),
  picture('goods8', wardrobe(), at(452, -120, { anchorY: 0 }), picture('cat', icon('cat', 100), at(-50, 428))),
  picture('plant', icon('potted-plant', 150), at(655, -62), component(Alive)),
  strongbox,
  savings,
  inSafe,
);

/** Somebody of the family, who stands before it all, and what is on them. */
const relative = (name: string, x: number, who: Person, pose: PoseName, ...things: NodeDef[]) => {
  // Kept apart from the figure so that the level can be given the face itself and swap its
  // picture.
  const face = component(Sprite, { picture: who.head() });
  const role = lookOf('role', who, [node('face', {}, face), pose], ON_SOLES);
  // The things come after the body and so lie in front of it, placed from the feet up because
  // anchorY is 0.
  const whole = node(name, at(x, 0, { width: 190, height: 350, anchorY: 0 }), role, ...things);
  return { face, whole };
};

const belt = lying(6, banknotes(90), at(0, 98));
const reading = lying(7, banknotes(90), at(0, 112));
const grandson = relative('xnh', 0, boy, 'offering', picture('glass', icon('magnifying-glass-tilted-right', 80), at(100, 110)));
const newspaperInHand = picture('newspaper', newspaper(), at(0, 104), text('title', '哭穷日报', 34, at(0, 26)));
const grandpa = relative('lyy', -266, grandfather, 'carrying', reading.money, newspaperInHand, reading.spot);
/**
 * The arms are a child of the belly, so they stay on top of it and go wherever it goes.
 */
const hands = picture('hands', grandmother.arms('holding'), at(0, 88));
const grandma = relative('lnn', 266, grandmother, 'holding', belt.money, picture('belly', belly(), at(0, 94), hands), belt.spot);
/**
 * The order is that of the speaker numbers in lines.ts: boy 0, grandfather 1, grandmother 2. The
 * speakers, bubbles, faces and relieved pictures below rely on it too.
 */
const family = [grandson, grandpa, grandma];

const plan = picture(
  'plan',
  counterPlate(480, 62),
  at(0, 414),
  outlined('label', '0/100000000', 34, at(22, 0)),
  picture('icon', moneySack(50), at(-206, 4)),
);

const coins = component(Particles, { pictures: [icon('coin'), flyingNote()], count: 14, playOnLoad: false });
/**
 * At one piece every 0.03 seconds, 90 pieces take 2.7 seconds to leave, and the last is gone 2.4
 * seconds later. Listing the note twice makes notes more frequent than coins.
 */
const rain = component(Particles, {
  pictures: [icon('coin'), flyingNote(), flyingNote()],
  count: 90,
  interval: 0.03,
  lifetime: 2.4,
  speed: 1500,
  spread: 70,
  gravity: -1300,
  size: 64,
});
/** What the old people sigh when nobody has found it all. */
const sigh = (name: string, words: string, x: number, drop: number) =>
  picture(name, bubble(290, 96), at(x, -132), text('words', words, 32, at(0, 12)), picture('sweat', sweatMark(64), at(drop, -76), beating()));
/**
 * The last number shifts the sweat drop sideways from the middle of its bubble: -205 + 48 = -157
 * for him, 205 + 98 = 303 for her.
 */
const relief = node('relief', { active: false }, sigh('grandpa', '呼……保住了！', -205, 48), sigh('grandma', '明天接着哭穷！', 205, 98));

const jackpot = node('jackpot', at(0, -500, { active: false }), rain);

/**
 * Only the room is the scrolled content; the family is its sibling and stays put while the room
 * slides behind. The jackpot lies between them, so money flies before the room but behind the
 * people. All shadows come before all figures, so no shadow falls on a neighbour.
 */
const contents = node(
  'contents',
  { width: 720, height: 1700 },
  component(ScrollView, { content: room, horizontal: true, vertical: false, elastic: false }),
  room,
  jackpot,
  node(
    'family',
    at(0, -482, { scale: 0.88 }),
    ...family.map(({ whole }) => picture('shadow', shadow(170), at(whole.place.x as number, 4))),
    ...family.map(({ whole }) => whole),
  ),
);

/**
 * The rects stand in order of their ids, 1 to 10, and the first ten lines in lines.ts follow the
 * same order, so entry 0 of both is the safe and entry 9 the wall. The moods run parallel to the
 * lines, each speaker's id picking the head that is drawn.
 */
export default template('516_lv_28', Level_516_28, {
  lines,
  bubbles: [at(0, -222, { width: 450 }), at(-232, -180, { width: 450 }), at(232, -176, { width: 450 })],
  speakers: ['child', 'old', 'old'],
  guide: { from: { x: 200, y: 70 }, to: { x: -200, y: 70 }, hint: '左右拖动，看看整个屋子', hintAt: { x: 0, y: -172 } },
  nodes: [contents, plan, node('coins', {}, coins), relief],
  props: {
    door_sprite: door(true),
    plan,
    contents,
    don: inWall.spot,
    lnn: grandma.whole,
    lyy: grandpa.whole,
    xnh: grandson.whole,
    rects: [inSafe, behindScroll.spot, doorway, bag.spot, underCushion.spot, belt.spot, reading.spot, flowers.spot, rubbish.spot, inWall.spot],
    faces: family.map(({ face }) => face),
    moods: lines.map(({ id }, k) => [boy, grandfather, grandmother][id]?.head(moods[k]) as Picture),
    relieved: [boy.head('sad'), grandfather.head('happy'), grandmother.head('delighted')],
    relief,
    coins,
    jackpot,
  },
});

export { help } from './help';
