/*
 * Lays out a room twice as wide as the view, hides twelve bears in it and hands the nodes to the
 * level's controller. One table of places yields both the bears and the rings that mark them, in
 * the same order, so that a bear and its ring share an index. Hiding places that can be opened or
 * moved are built in more than one state, with the later state switched off at first. The order of
 * the children decides what covers what: most bears come just before the thing that hides them.
 * The room scrolls inside a mask, while the counter and the scrolling hint stay outside it and
 * keep still.
 */
import { girl } from '../../art/cast';
import { icon } from '../../art/icon';
import { sleepMark } from '../../art/marks';
import { labelOf, outlined, picture } from '../../art/nodes';
import type { Mood } from '../../art/people';
import { room } from '../../art/places';
import { rug } from '../../art/places/home';
import { finger, foundRing } from '../../art/shapes';
import { bed, blanket, pillow } from '../../art/things/beds';
import { bookcase, wardrobe as closet, drawers, wallShelf } from '../../art/things/cupboards';
import { forever } from '../../art/things/moving';
import { clockFace, curtains, frame, window } from '../../art/things/wall';
import { at, Clips, component, Mask, type NodeDef, node, type Point, ScrollView, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { cloth, found, slide, whoosh } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, foundCounter } from '../toolkit/scene';
import {
  blocks,
  chestBack,
  chestFront,
  chevron,
  drape,
  drawerFront,
  fairyLights,
  flowerPot,
  moonLight,
  playTent,
  shutDrawer,
  tableLamp,
} from './art';
import { lv643_LevelCtrl } from './lv643_LevelCtrl';

/**
 * Two views of 720 side by side. Places in the room are counted from its middle, so they run from
 * -720 to 720 across.
 */
const WIDTH = 1440;
const HEIGHT = 1700;

const wardrobe: Point = { x: 430, y: 60 };

/** Where the bears are, in the room's units. */
const homes = {
  bed: { x: -196, y: -104 },
  bookcase: { x: 76, y: 106 },
  rug: { x: -330, y: -276 },
  lamp: { x: -70, y: 84 },
  clock: { x: 354, y: 330 },
  toys: { x: 190, y: -262 },
  frame: { x: 578, y: 226 },
  drawer: { x: -112, y: -30 },
  wardrobe: { x: 400, y: -44 },
  curtain: { x: -480, y: 190 },
  pillow: { x: -320, y: 6 },
  pot: { x: 640, y: -96 },
} satisfies Record<string, Point>;

/**
 * The names count from dz1 in the order of `homes`, so the bed's bear is dz1 and the pot's is
 * dz12. Moving an entry there renumbers bear and ring together. The cast brings back the keys that
 * Object.fromEntries loses.
 */
const bears = Object.fromEntries(
  Object.entries(homes).map(([home, place], i) => [home, picture(`dz${i + 1}`, icon('teddy-bear', 74), place)]),
) as Record<keyof typeof homes, NodeDef>;

/**
 * One ring for each bear, on the bear's own place and switched off. The 'draw' clip shrinks it
 * from 1.8 times its size to 1 while it fades in. These are the room's units, so this node has to
 * stay at the origin of the content.
 */
const quanNode = node(
  'quanNode',
  {},
  Object.values(homes).map(({ x, y }, i) =>
    picture(
      `redQuan${i + 1}`,
      foundRing(104),
      at(x, y, { active: false }),
      component(Clips, {
        clips: [
          {
            name: 'draw',
            length: 0.3,
            tracks: [
              { key: 'scale', values: [1.8, 1], easing: 'backOut' },
              { key: 'opacity', values: [0, 255] },
            ],
          },
        ],
      }),
    ),
  ),
);

/**
 * The horizontal fill lets the cloth be drawn over part of its width, so it can be drawn aside
 * without being squeezed.
 */
const curtain = node('curtain', at(-440, 262), component(Sprite, { picture: drape(), fill: 'horizontal' }));
const cushion = pillow('#ffd98a').sized(170);
/**
 * Two copies of one cushion, of which only 'here' is active at first. The size is given outright,
 * so it does not depend on which copy is showing.
 */
const pillowNode = node('pillow', at(-316, 4, { width: 170, height: 85 }), picture('here', cushion), picture('right', cushion, { active: false }));
const potting = picture('potting', flowerPot(), at(640, -48));

/** The top and the bottom drawer rattle, but do not open. */
const stuckDrawers = () => [10, -94].map((y) => picture('stuck', shutDrawer(), at(-112, y, { scale: 0.74 }), component(Alive)));
/**
 * Has a size but no picture. It lies over the middle drawer, between the stuck ones at 10 and -94,
 * whose midpoint is -42.
 */
const drawerCover = node('drawerCover', at(-112, -44, { width: 150, height: 54 }));
/**
 * The opened state, drawn over the closed drawers. The front comes after the bear, so the bear
 * seems to sit inside. The stuck drawers are made anew here, because the closed state has its own
 * pair elsewhere in the tree.
 */
const drawerNode = node(
  'drawerNode',
  { active: false },
  picture('open', drawers(1), at(-112, -46, { scale: 0.74 })),
  stuckDrawers(),
  bears.drawer,
  picture('front', drawerFront(), at(-112, -76, { scale: 0.74 })),
);
/**
 * The bear's place is (400, -44) in the room. Inside 'open' the shift of (-430, -60) cancels the
 * wardrobe's own (430, 60), so that place holds unchanged and the ring meets the bear.
 */
const guiziMenNode = node(
  'guiziMenNode',
  { ...wardrobe, width: 250, height: 380 },
  picture('close', closet(false, '#c98fb0')),
  // Moved so that what is inside stands by the room's units, too.
  node('open', at(-wardrobe.x, -wardrobe.y, { active: false }), picture('inside', closet(true, '#c98fb0'), wardrobe), bears.wardrobe),
);

const guide = node('guide', {}, picture('shouzhi', finger(90), at(-288, -340)));

const look = { wall: '#7f86c9', floor: '#b98766', paper: 'dots', skirting: '#aab0e6' } as const;
/** What is no bear, and still likes to be tapped. */
const toys = {
  penguin: picture('penguin', icon('penguin', 74), at(-166, 288), component(Alive)),
  rabbit: picture('rabbit', icon('rabbit-face', 70), at(-88, 286), component(Alive)),
  horse: picture('horse', icon('carousel-horse', 130), at(-120, -300), component(Alive)),
  ball: picture('ball', icon('soccer-ball', 66), at(-640, -290), component(Alive)),
  globe: picture('globe', icon('globe-showing-asia-australia', 70), at(196, 304), component(Alive)),
  monkey: picture('monkey', icon('monkey', 74), at(92, 308), component(Alive)),
  rocket: picture('rocket', icon('rocket', 90), at(88, -260), component(Alive)),
  dinosaur: picture('dinosaur', icon('t-rex', 92), at(250, -256), component(Alive)),
  train: picture('train', icon('locomotive', 84), at(346, -392), component(Alive)),
  tent: picture('tent', playTent(), at(520, -310), component(Alive)),
};

const child = girl.with({ clothes: 'pyjamas', colour: '#ffb3c4' });
const inBed = (name: string, mood: Mood, ...more: NodeDef[]): NodeDef => picture(name, child.whole(mood, 'lying').sized(280), {}, ...more);
/**
 * It starts and ends at opacity 0, so the jump back to the beginning of each round is not seen.
 */
const snore = picture('snore', sleepMark(48), at(-48, 94), forever(2.4, { x: [0, 22], y: [0, 40], opacity: [0, 255, 0] }));
/**
 * Three states of the same child in one spot. The snore is a child of 'asleep' and therefore goes
 * away with it.
 */
const sleeper = choice(
  'sleeper',
  at(-512, -4),
  0,
  inBed('asleep', 'sleeping', snore),
  inBed('found', 'delighted'),
  inBed('alone', 'crying', outlined('words', '我的小熊呢？', 44, at(50, 100))),
);

/**
 * The middle lies at 1440 / 2 - 360 = 360, which puts the left end at -360, the left edge of the
 * view, so the level opens on the bedroom. The rings and the guide come last, to lie above
 * everything in the room, and scroll along with it.
 */
const content = node(
  'content',
  at(WIDTH / 2 - 360, 0, { width: WIDTH, height: HEIGHT }),
  // Half of them lie beyond the ends, for whoever pulls too far.
  ...[-1080, -360, 360, 1080].flatMap((x) => [picture('room', room(look), at(x, 0)), picture('lights', fairyLights(), at(x, 412))]),
  // The bedroom's side.
  picture('window', window('night'), at(-440, 258, { scale: 1.15 })),
  bears.curtain,
  curtain,
  picture('rod', curtains(0, '#f08fa2', 310, 300), at(-440, 262)),
  picture('moon', moonLight(), at(-650, 300), component(Alive)),
  picture('shelf', wallShelf(190), at(-120, 236)),
  toys.penguin,
  toys.rabbit,
  bears.bed,
  picture('bed', bed('#8f9fe8'), at(-440, -50)),
  sleeper,
  picture('blanket', blanket('#8f9fe8', 250, 110), at(-340, -20)),
  bears.pillow,
  pillowNode,
  picture('drawers', drawers(), at(-112, -46, { scale: 0.74 })),
  bears.lamp,
  picture('lamp', tableLamp(), at(-130, 104)),
  stuckDrawers(),
  drawerCover,
  drawerNode,
  bears.rug,
  picture('rug', rug('#f3a8c8', 420), at(-430, -340)),
  toys.horse,
  toys.ball,
  picture('book', icon('open-book', 80), at(-440, -336), component(Alive)),
  // The playroom's side.
  bears.clock,
  picture('clock', clockFace(9, 5, '#ffb938', 104), at(300, 336)),
  picture('bookcase', bookcase(), at(150, 75, { scale: 1.1 })),
  bears.bookcase,
  toys.globe,
  toys.monkey,
  guiziMenNode,
  bears.frame,
  picture('frame', frame(icon('hedgehog')), at(640, 270)),
  bears.pot,
  potting,
  picture('chestBack', chestBack(), at(170, -270)),
  toys.rocket,
  toys.dinosaur,
  bears.toys,
  picture('chestFront', chestFront(), at(170, -350)),
  toys.train,
  toys.tent,
  picture('blocks', blocks(), at(-10, -400), component(Alive)),
  quanNode,
  guide,
);

/**
 * The view is 720 wide and the content 1440, so it can travel 720 sideways.
 */
const scrollView = component(ScrollView, { content, horizontal: true, vertical: false, elastic: false });

const { plate, count } = foundCounter(icon('teddy-bear'));
/**
 * The right arrow is the left one mirrored. Each drifts 14 outwards and back, the way the room can
 * be pulled.
 */
const guideNode = node(
  'guideNode',
  at(0, -456),
  outlined('words', '左右滑动，房间还有一半', 32, at(0, 0)),
  picture('left', chevron(), at(-226, 0), forever(0.9, { x: [0, -14, 0] })),
  picture('right', chevron(), at(226, 0, { scaleX: -1 }), forever(0.9, { x: [0, 14, 0] })),
);

/**
 * The props are the very nodes placed in the tree, not copies, so the controller changes what is
 * on the screen. Three bears are passed by name besides being in `dzNodes`. `bearClip` begins and
 * ends at angle 0, so it joins up if repeated.
 */
export default template('lv_643', lv643_LevelCtrl, {
  music: false,
  sounds: [clip('lv643_right', found()), clip('lv643_guizi', slide()), clip('lv643_2_cl', whoosh()), clip('lv643_3_1', cloth())],
  nodes: [node('scrollView', { width: 720, height: HEIGHT }, scrollView, component(Mask), content), plate, guideNode],
  props: {
    scrollView,
    bearClip: { name: 'bearClip', length: 1.6, tracks: [{ key: 'angle', values: [0, 7, 0, -7, 0] }] },
    quanNode,
    guideNode,
    countLabel: labelOf(count),
    dzNodes: Object.values(bears),
    curtainBear: bears.curtain,
    pillowBear: bears.pillow,
    pottingBear: bears.pot,
    curtain,
    potting,
    drawerCover,
    drawerNode,
    guiziMenNode,
    pillow: pillowNode,
    guide,
    sleeper,
  },
});

export { help } from './help';
