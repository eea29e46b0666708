import { boy, grandfather, grandmother } from '../../art/cast';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { counterPlate } from '../../art/panels';
import type { Person, PoseName } from '../../art/people';
import { shadow } from '../../art/shapes';
import { cabinet, safe, wallShelf, wardrobe } from '../../art/things/cupboards';
import { door } from '../../art/things/doors';
import { forever } from '../../art/things/moving';
import { sofa } from '../../art/things/seats';
import { banknotes, goldBars } from '../../art/things/treasure';
import { crack } from '../../art/things/wall';
import { at, Clips, component, type NodeDef, node, Particles, type Picture, type Place, type Props, placeOf, ScrollView, Sprite } from '../../engine';
import { template } from '../toolkit/frame';
import { group } from '../toolkit/scene';
import {
  belly,
  cushion,
  emptyBag,
  emptyBin,
  emptySafe,
  emptyVase,
  fishBowl,
  fullBag,
  fullBin,
  fullSafe,
  hole,
  leftHalf,
  moneyVase,
  newspaper,
  niche,
  rightHalf,
  scroll,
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
  return { money, spot: spot(id, { ...place, width: 120, height: 100 }, money) };
}

/** Money that jumps out when its time has come. */
const jumping = (id: number, place: Place, ...more: NodeDef[]): NodeDef =>
  picture(
    `money${id}`,
    banknotes(100),
    { ...place, active: false },
    component(Clips, { playOnLoad: true, clips: [{ name: 'jump', length: 0.3, tracks: [{ key: 'scale', values: [0.2, 1.3, 1] }] }] }),
    ...more,
  );

/** Money that peeps out of a thing. */
function peeping(id: number, full: Picture, empty: Picture, place: Place) {
  const { scale = 1 } = place;
  const thing = picture(`thing${id}`, full, place);
  const money = jumping(id, placeOf(thing));
  const size = { width: Math.max(80, full.width * scale), height: full.height * scale };
  return { thing, money, spot: spot(id, { ...place, ...size }, money, { type: 0, iconnode: thing, change_sprite: [empty], isclick: true }) };
}

const burglarsShare = jumping(3, at(-614, -50), text('note', '给小偷', 26, at(0, 56, { color: 0xffffff })));
const doorway = spot(3, at(-614, 46, { width: 150, height: 310 }), burglarsShare);
const behindScroll = lying(2, goldBars(110), at(-255, 222));
const underCushion = lying(5, banknotes(90), at(-335, 10));
const bag = peeping(4, fullBag(), emptyBag(), at(-170, 12, { scale: 0.7 }));
const rubbish = peeping(9, fullBin(), emptyBin(), at(-478, -76, { scale: 0.6 }));
const flowers = peeping(8, moneyVase(), emptyVase(), at(36, 118, { scale: 0.8 }));
const inWall = lying(10, banknotes(70), at(402, 120));

const strongbox = picture('safe', safe(), at(190, -126, { anchorX: 0, anchorY: 0, scale: 0.85 }));
const savings = jumping(1, at(275, -40));
const inSafe = spot(1, at(275, -45, { width: 160, height: 160 }), savings, {
  type: 0,
  iconnode: strongbox,
  change_sprite: [emptySafe(), safe(), fullSafe()],
});

const room = group(
  'di',
  at(360, 0, { width: 1440, height: 1700 }),
  picture('left', leftHalf(), at(-360, 0)),
  picture('right', rightHalf(), at(360, 0)),

  picture('door', door(), at(-700, -114, { anchorX: 0, anchorY: 0, scale: 0.86 })),
  burglarsShare,
  doorway,
  picture('niche', niche(), at(-255, 226)),
  ...Object.values(behindScroll),
  picture('goods2', scroll(), at(-255, 226), text('words', '视钱如土', 48)),
  picture('sofa', sofa('#8fb8dc'), at(-255, -118, { anchorY: 0, scale: 0.9 })),
  ...Object.values(underCushion),
  picture('goods5', cushion(), at(-335, 20, { angle: -6 })),
  ...Object.values(bag),
  ...Object.values(rubbish),

  picture('cabinet', cabinet(), at(80, -118, { anchorY: 0, scale: 0.9 })),
  ...Object.values(flowers),
  picture('goods1', icon('key', 52), at(128, 88, { scale: 1.3, angle: -180 })),
  picture('fish', icon('tropical-fish', 34), at(128, 110), forever(4, { x: [-22, 22, -22], scaleX: [1, 1, -1, -1, 1] })),
  picture('bowl', fishBowl(), at(128, 108)),
  picture('shelf', wallShelf(150), at(265, 168)),
  picture('goods9', icon('hammer', 84), at(265, 214)),
  picture('hole', hole(), at(402, 120)),
  ...Object.values(inWall),
  picture('goods8_rect', crack(), at(402, 120, { scale: 0.76 })),
  picture('goods8', wardrobe(), at(448, -120, { anchorY: 0, scale: 0.95 })),
  strongbox,
  savings,
  inSafe,
);

/** Somebody who stands before it all: the figure, then what is on it. */
const figure = (name: string, x: number, who: Person, pose: PoseName, ...things: NodeDef[]) => {
  const face = component(Sprite, { picture: who.head() });
  const role = group('role', at(0, 182), picture('body', who.body(pose)), node('face', {}, face), picture('arms', who.arms(pose)));
  const whole = node(name, at(x, 0, { width: 190, height: 350, anchorY: 0 }), role, ...things);
  return { face, whole };
};

const belt = lying(6, banknotes(90), at(0, 104));
const reading = lying(7, banknotes(90), at(0, 116));
const grandson = figure('xnh', 0, boy, 'handsOnHips');
const grandpa = figure(
  'lyy',
  -280,
  grandfather,
  'carrying',
  reading.money,
  picture('newspaper', newspaper(), at(0, 112), text('title', '哭穷日报', 30, at(0, 34))),
  reading.spot,
);
const grandma = figure('lnn', 280, grandmother, 'standing', belt.money, picture('belly', belly(), at(0, 104)), belt.spot);
const family = [grandson, grandpa, grandma];

const contents = node(
  'contents',
  { width: 720, height: 1700 },
  component(ScrollView, { content: room, horizontal: true, vertical: false }),
  room,
  group(
    'family',
    at(0, -482, { scale: 0.8 }),
    ...family.map(({ whole }) => picture('shadow', shadow(170), at(whole.place.x as number, 4))),
    ...family.map(({ whole }) => whole),
  ),
);

const plan = picture(
  'plan',
  counterPlate(420, 62),
  at(0, 420),
  outlined('label', '0/100000000', 36, at(20, 0)),
  picture('icon', icon('money-bag', 56), at(-178, 4)),
);

const coins = component(Particles, { pictures: [icon('coin'), icon('money-with-wings')], count: 14, playOnLoad: false });
const rain = component(Particles, {
  pictures: [icon('money-with-wings'), icon('coin'), icon('dollar-banknote')],
  count: 90,
  interval: 0.03,
  lifetime: 2.4,
  speed: 1500,
  spread: 70,
  gravity: -1300,
  size: 64,
});
const jackpot = group('jackpot', at(0, -500, { active: false }), rain);

export default template('516_lv_28', Level_516_28, {
  lines,
  bubbles: [at(0, -206, { width: 450 }), at(-224, -168, { width: 450 }), at(224, -168, { width: 450 })],
  guide: { from: { x: 200, y: -60 }, to: { x: -200, y: -60 }, hint: '左右拖动，看看整个屋子', hintAt: { x: 0, y: -150 } },
  nodes: [contents, plan, node('coins', {}, coins), jackpot],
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
    coins,
    jackpot,
  },
});
