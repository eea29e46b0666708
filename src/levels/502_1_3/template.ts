/*
 * Builds the attic as node definitions and hands the ones that change to the level controller. One
 * order ties it together: a costume's place in hideouts gives the number of its duck, its entry in
 * isclick and its seat at the table. The attic lies inside a scroll view, while cat, menu, seats
 * and counter stay fixed in front of it. Within the attic the order of the list puts each duck
 * between the back and the front of its hiding place.
 */
import { cat } from '../../art/creatures';
import { icon } from '../../art/icon';
import { sweatMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import type { Mood } from '../../art/people';
import { rug } from '../../art/places/home';
import { finger, foundRing } from '../../art/shapes';
import { crate } from '../../art/things/boxes';
import { bookcase, cabinet, wardrobe as closet } from '../../art/things/cupboards';
import { beating, forever } from '../../art/things/moving';
import { sofa } from '../../art/things/seats';
import { frame, window } from '../../art/things/wall';
import { at, component, Mask, type NodeDef, node, ScrollView } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { clip } from '../../sound/clip';
import { cork, cupboard, curtain as rings } from '../../sound/effects';
import { voice } from '../../sound/effects/parts';
import { garden } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { choice, foundCounter, openMouth } from '../toolkit/scene';
import {
  attic,
  banquet,
  menu as board,
  boot,
  bowl,
  bowlGlass,
  type Costume,
  chandelier,
  cord,
  dish,
  duck,
  newsroom,
  plantBack,
  plantFront,
  portrait,
  potBack,
  potFront,
  lid as potLid,
  rod,
  stove,
  sunCurtain,
} from './art';
import { lines } from './lines';
import { lv502_3_levelCtrl } from './lv502_3_levelCtrl';

/**
 * The view is 720 wide, so the attic can travel 1600 - 720 = 880 sideways.
 */
const WIDTH = 1600;
const HEIGHT = 1700;

/** The ducks by what they wear: what they are called at the table, and where they hide. */
const hideouts: Record<Costume, readonly [name: string, x: number, y: number]> = {
  diver: ['潜水', -128, 92],
  candle: ['发光', -352, 322],
  scholar: ['学霸', 256, 82],
  shy: ['社恐', -290, 84],
  anchor: ['主播', 56, 66],
  flower: ['花痴', 716, -176],
  peg: ['憋气', -562, -176],
  bow: ['害羞', -660, 128],
  bather: ['泡汤', 236, -206],
  cool: ['时髦', 604, -166],
};
/**
 * Keys come out in the order written above, and the controller counts on it: the anchor has to
 * stay at 4, and bow, bather and cool at 7, 8 and 9. Moving an entry changes which duck the
 * curtain, lid or wardrobe sets free.
 */
const costumes = Object.keys(hideouts) as Costume[];
/** From this duck on, something has to be moved before it can be tapped; the last two then come out by themselves. */
const LOCKED = 7;
/**
 * Ducks 0 to 7 start active; 8 and 9 stay off until the controller opens the lid or the wardrobe.
 * Duck 7 is there from the start behind the curtain, but its taps are ignored while isclick holds
 * true for it.
 */
const ducks = Object.fromEntries(
  costumes.map((costume, i) => {
    const [, x, y] = hideouts[costume];
    return [costume, node(`duck${i}`, at(x, y, { width: 88, height: 88, active: i <= LOCKED }), picture('shown', duck(costume), at(0, 6)))];
  }),
) as Record<Costume, NodeDef>;

/**
 * Hangs in front of the bow duck at the same x. The controller slides it by -100, fades it and
 * then switches it off, which leaves the duck free to tap.
 */
const curtain = picture('curtain', sunCurtain(), at(-660, 190), forever(2.6, { angle: [0, 0, 0.9, -0.7, 0] }));
/**
 * The tap area is a child of the lid, reaching from y -324 to -140 in the attic, and so disappears
 * with the lid. If it stayed, it would still lie over the bather, which comes up from -206 to
 * -160.
 */
const lid = picture(
  'lid',
  potLid(),
  at(236, -178),
  forever(1.6, { y: [0, 0, 0, 7, 0], angle: [0, 0, 0, 4, 0] }),
  // All of the pot.
  node('TouchNode', at(0, -54, { width: 190, height: 184 })),
);
/**
 * The closed wardrobe is a picture of its own in the attic; this node lies on it at the same place
 * and shows nothing until it is opened. The controller turns on child 0, so the open picture has
 * to stay first.
 */
const wardrobe = node(
  'wardrobe',
  at(545, 62, { width: 215, height: 350 }),
  picture('open', closet(true, '#8fc7a8'), at(0, 0, { scale: 0.9, active: false })),
);

/**
 * An entry here is both drawn and made to wobble, as the whole record goes into content and into
 * the toys prop. Toys come after the ducks in content, so one set at a duck's place would cover
 * it.
 */
const toys = {
  horse: picture('horse', icon('carousel-horse', 170), at(-722, -196)),
  ball: picture('ball', icon('soccer-ball', 74), at(-420, -300)),
  train: picture('train', icon('locomotive', 96), at(-300, -246)),
  chick: picture('chick', icon('baby-chick', 66), at(-196, -262)),
  lemon: picture('lemon', icon('lemon', 52), at(-76, -190)),
  dinosaur: picture('dinosaur', icon('t-rex', 110), at(90, -196)),
  bear: picture('bear', icon('teddy-bear', 92), at(400, -190)),
  globe: picture('globe', icon('globe-showing-asia-australia', 74), at(330, 262)),
  kite: picture('kite', icon('kite', 120), at(150, 270)),
  drum: picture('drum', icon('drum', 92), at(480, -250)),
};

/** They look as if they opened, or as if a duck might be in them. */
const furniture = {
  portrait: picture('portrait', portrait(), at(-470, 214)),
  cabinet: picture('cabinet', cabinet(false, '#7fc8c0'), at(-128, -36, { scale: 0.8 })),
  postcard: picture('postcard', frame(icon('duck'), 120, 104, '#8fc7e8'), at(-128, 262)),
  crate: picture('crate', crate(), at(78, -72, { scale: 0.8 })),
};

/**
 * Last in the attic, so the rings lie over ducks and furniture. The controller sets each ring to
 * its duck's place on every update.
 */
const markLayer = node('markLayer', {});
/**
 * Starts with its left end at the left edge of the view: the centre is at 800 - 360 = 440, and 440
 * - 800 = -360. A duck moved within this list may end up wholly covered, or in front of what
 * should hide it.
 */
const content = node(
  'content',
  at(WIDTH / 2 - 360, 0, { width: WIDTH, height: HEIGHT }),
  // The outer ones lie beyond the ends, for whoever pulls too far.
  [-1080, -360, 360, 1080].map((x) => picture('attic', attic(x), at(x, 0), component(ShowTapOnRect))),
  picture('rug', rug('#8fd0e8', 460), at(-330, -282)),
  picture('window', window(), at(-660, 190, { scale: 1.06 })),
  ducks.bow,
  curtain,
  picture('rod', rod(), at(-660, 326)),
  furniture.portrait,
  picture('cord', cord(), at(-352, 470)),
  picture('chandelier', chandelier(), at(-352, 322)),
  ducks.candle,
  ducks.shy,
  picture('sofa', sofa('#ff9f8f'), at(-380, -22, { scale: 0.9 })),
  furniture.cabinet,
  picture('water', bowl(), at(-128, 104, { scale: 0.84 })),
  ducks.diver,
  picture('fish', icon('tropical-fish', 34), at(-166, 74), forever(3, { x: [0, 20, 0], scaleX: [1, 1, -1, -1, 1] })),
  picture('glass', bowlGlass(), at(-128, 104, { scale: 0.84 })),
  furniture.postcard,
  furniture.crate,
  picture('television', newsroom(), at(78, 84, { scale: 0.96 })),
  ducks.anchor,
  picture('bookcase', bookcase(), at(320, 62, { scale: 0.96 })),
  ducks.scholar,
  picture('closet', closet(false, '#8fc7a8'), at(545, 62, { scale: 0.9 })),
  wardrobe,
  ducks.cool,
  picture('plant', plantBack(), at(716, -150)),
  ducks.flower,
  picture('pot', plantFront(), at(716, -150)),
  ducks.peg,
  picture('boot', boot(), at(-580, -262, { scale: 0.9 })),
  picture('stove', stove(), at(236, -322)),
  picture('back', potBack(), at(236, -246)),
  ducks.bather,
  lid,
  picture('front', potFront(), at(236, -246)),
  ...Object.values(toys),
  markLayer,
);
const scrollView = component(ScrollView, { content, horizontal: true, vertical: false });

/**
 * Ten seats, 70 apart around the middle: (0 - 4.5) * 70 = -315 for the first and 315 for the last.
 * Names count from 1, but the controller takes seats by index from 0. Only the dish shows at
 * first.
 */
const seats = costumes.map((costume, i) =>
  node(
    `${i + 1}`,
    at((i - 4.5) * 70, -420),
    picture('border', dish(), at(0, -26)),
    picture('sprite', duck(costume, 64), at(0, 0, { active: false })),
    text('title', hideouts[costume][0], 25, at(0, -56, { active: false })),
  ),
);
/**
 * Nothing but seats may go in here: a found duck flies to the child with its own number, and at
 * dinner all children wobble.
 */
const iconsNode = node('iconsNode', {}, ...seats);

const look = cat.with({ hat: 'chef', hatColour: '#ffffff', clothes: 'chef', colour: '#e8505b', second: '#ffffff' });
const mood = (name: string, face: Mood, ...more: NodeDef[]) => picture(name, look.whole(face, 'holding'), {}, ...more);
/**
 * Lies over the host's face, so place and scale have to equal those of the host below.
 */
const mouth = openMouth(look, at(0, -300, { scale: 0.78 }));
/**
 * The order is that of WAITING, PLEASED and CAUGHT in the controller, which picks a mood by
 * number.
 */
const host = choice(
  'host',
  at(0, -300, { scale: 0.78 }),
  0,
  mood('waiting', 'smug'),
  mood('pleased', 'delighted'),
  mood('caught', 'shy', picture('sweat', sweatMark(74), at(104, 130), beating())),
);
const offer = (name: string, words: string) => node(name, {}, text('words', words, 34, at(0, 6, { color: 0xfff6d8 })));
/**
 * Dinner switches from entry 0 to entry 1 once the tenth duck is seated.
 */
const menu = choice('menu', {}, 0, offer('duck', '今晚：烤鸭'), offer('greens', '今晚：吃素'));

/**
 * The 10 has to agree with the number of ducks, because the controller later writes the found
 * count over the length of findPoint.
 */
const { plate, count } = foundCounter(duck('shy'), 10);
/**
 * Shown 3 seconds after the welcome, as long as the invitation lasts. A touch that ends earlier
 * switches it off for good, since the timer only restores its opacity.
 */
const yd = node(
  'yd',
  at(0, -46),
  outlined('words', '左右滑动，看遍整个房间', 36, at(0, 0)),
  picture('finger', finger(84), at(0, -74), forever(1.8, { x: [-90, 90, -90] })),
);

/**
 * Bubble 0 belongs to the cat and bubble 1 to the anchor; the latter keeps its y of 130 while the
 * controller moves its x along with the duck. In isclick true means still locked, here for ducks 7
 * to 9. Clips 1, 2 and 3 go with curtain, lid and wardrobe, and 5 with a found duck.
 */
export default template('lv502_1_3', lv502_3_levelCtrl, {
  bundle: '502_1_3',
  lines,
  bubbles: [at(0, -150, { width: 420 }), at(0, 130, { width: 330 })],
  speakers: ['animal', 'animal'],
  mouths: [mouth],
  music: 'lv502_3_bgm',
  sounds: [
    clip('lv502_3_bgm', garden(104)),
    clip('lv502_3_1', rings()),
    clip('lv502_3_2', cork()),
    clip('lv502_3_3', cupboard()),
    clip('lv502_3_5', {
      length: 0.42,
      layers: [0, 0.2].map((from) => voice('aea', [330, 300, 250], 0.16, { at: from, attack: 0.008, tremolo: [70, 0.6] }, 1.5)),
    }),
  ],
  nodes: [
    node('scrollView', { width: 720, height: HEIGHT }, scrollView, component(Mask), content),
    host,
    mouth,
    picture('banquet', banquet(), at(0, -626)),
    picture('board', board(), at(0, -366), menu),
    iconsNode,
    plate,
    yd,
  ],
  props: {
    findPoint: Object.values(ducks),
    isclick: costumes.map((_, i) => i >= LOCKED),
    interactions: [curtain, lid, wardrobe],
    iconsNode,
    markLayer,
    markSpriteFrame: foundRing(),
    num: labelOf(count),
    yd,
    host,
    menu,
    toys: [...Object.values(toys), ...Object.values(furniture)],
    chick: toys.chick,
    postcard: furniture.postcard,
  },
});

export { help } from './help';
