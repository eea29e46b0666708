/*
 * Sets up the flat and what stays in front of it, and gives Level_77_60 the nodes it works on. A
 * wide background moves inside a window, while the couple, one cup, the rail and the counter stand
 * still outside it. Cups in hiding are children of inactive nodes, which the level turns on when
 * the thing before them gives way. The number of a cup ties everything together: it picks picture,
 * price, remark and icon, so the lists have to keep the same order.
 */
import { icon } from '../../art/icon';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { counterPlate } from '../../art/panels';
import type { Mood, Person, PoseName } from '../../art/people';
import { rug } from '../../art/places/home';
import { shadow } from '../../art/shapes';
import { bookcase, cabinet, wallShelf } from '../../art/things/cupboards';
import { fridge } from '../../art/things/kitchen';
import { sofa, stool } from '../../art/things/seats';
import { table } from '../../art/things/tables';
import { frame, television, window } from '../../art/things/wall';
import { at, component, type NodeDef, node, Particles, type Picture, type Place, ScrollView, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { foundWord } from '../../sound/shared';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import * as art from './art';
import { Level_77_60 } from './Level_77_60';
import { lines } from './lines';

/**
 * The window shows 720 of it, so the background can move (1800 - 720) / 2 = 540 to either side of
 * the middle.
 */
const WIDTH = 1800;
/**
 * Drawn once and shared by the cups, their icons on the rail, the cheers and the ending.
 */
const shapes = art.cups();

/**
 * The number gives both the name, by which the play-through taps the cup, and the picture. The
 * level goes by the place in the list of cups instead, so that list in the props has to run from 0
 * to 9, too.
 */
const cup = (id: number, place: Place): NodeDef => picture(`cup${id}`, shapes[id] as Picture, place);
const paper = cup(0, at(-236, 88, { scale: 0.8 }));
const lovers = cup(1, at(-290, 196));
const cactus = cup(2, at(30, 232, { scale: 0.85 }));
const goblet = cup(3, at(176, 244, { scale: 0.9 }));
const iced = cup(4, at(792, 98, { scale: 0.8 }));
/**
 * This one is placed in the room and not in the background, so it stays where it is while the flat
 * moves.
 */
const antique = cup(5, at(-112, -350, { scale: 0.85 }));
const bookish = cup(6, at(-476, 96, { scale: 0.72 }));
const cat = cup(7, at(150, 18, { scale: 0.85, angle: -10 }));
const drama = cup(8, at(520, 116, { scale: 0.9 }));
const thermos = cup(9, at(-800, 56, { scale: 0.9 }));

/**
 * It reaches from 124 to 384 in height and from -425 to -175 across, which covers the whole of
 * cup1 behind it.
 */
const blind = picture('blind', art.blind(), at(-300, 254));
const sill = node('sill', { active: false }, lovers);
/**
 * The sign is measured from the foot of the door, where the anchor is. The plate has its middle
 * 113 below the top of a door 370 high, which is 257 above the foot.
 */
const door = picture('door', art.herDoor(), at(-790, -112, { anchorY: 0 }), text('sign', '闺房', 30, at(0, 256, { color: 0x8f6fd0 })));
const doorway = node(
  'doorway',
  { active: false },
  picture('open', art.herDoor(true), at(-755, -112, { anchorY: 0 })),
  picture('stool', stool('#ffc23e'), at(-800, -110, { anchorY: 0 })),
  thermos,
);
/**
 * The magnets are its children, so they vanish along with the closed door.
 */
const closedFridge = picture(
  'fridge',
  fridge(false, '#a9e3d3'),
  at(790, -112, { anchorY: 0 }),
  picture('magnet1', icon('strawberry', 40), at(-20, 168)),
  picture('magnet2', icon('cat-face', 46), at(34, 138)),
);
/**
 * Only the picture is mirrored. The cup is its neighbour and not its child, or it would be turned
 * around as well.
 */
const inFridge = node('inFridge', { active: false }, picture('open', fridge(true, '#a9e3d3'), at(720, -112, { anchorY: 0, scaleX: -1 })), iced);
const wall = picture('wall', art.plaster(), at(176, 250), text('denial', '此墙无杯', 30, at(0, 2, { angle: -4 })));
/**
 * The bricks are at the very place of the plaster, and the goblet comes after them so as to stand
 * in front.
 */
const hole = node('hole', { active: false }, picture('bricks', art.hole(), at(176, 250)), goblet);
const hammer = picture('hammer', icon('hammer', 96), at(568, 250, { angle: -20 }));

/** No cup, and none in it, but it likes to be tapped. */
const alive = (name: string, shown: Picture, place: Place): NodeDef => picture(name, shown, place, component(Alive));

/** What else she has bought, and no longer looks at. */
const toys = [
  alive('octopus', icon('octopus', 110), at(-640, -186)),
  alive('book', icon('open-book', 90), at(-410, -216)),
  alive('panda', icon('panda', 120), at(-150, -182)),
  alive('game', icon('video-game', 90), at(120, -200)),
  alive('shoes', icon('ballet-shoes', 80), at(330, -206)),
  alive('whale', icon('whale', 120), at(560, -190)),
  alive('bear', icon('teddy-bear', 100), at(-70, 30)),
  alive('bags', icon('shopping-bags', 120), at(616, -66)),
];

/**
 * What comes later is drawn in front: the blind after the sill, and the cushion after the cat, of
 * which it hides a part. Two of the things are called 'bags', so that name alone does not tell
 * them apart.
 */
const bg = node(
  'bg',
  { width: WIDTH, height: 1700 },
  [-540, 180, 900].map((x, i) => picture(`flat${i}`, art.flat(), at(x, 0))),

  door,
  doorway,
  alive('bookcase', bookcase('#f7ecfb'), at(-540, -112, { anchorY: 0 })),
  bookish,
  alive('unicorn', icon('unicorn', 84), at(-590, 288)),
  alive('crystal', icon('crystal-ball', 70), at(-490, 280)),

  picture('window', window('night'), at(-300, 258, { scale: 1.1 })),
  sill,
  blind,
  picture('table', table('#8fd8c4', 260), at(-296, -112, { anchorY: 0 })),
  alive('parcel', icon('package', 110), at(-346, -64)),
  alive('bags', icon('shopping-bags', 100), at(-246, -64)),
  alive('cake', icon('shortcake', 78), at(-326, 84)),
  alive('lotion', icon('lotion-bottle', 66), at(-390, 82)),
  paper,

  picture('shelf', wallShelf(230), at(-30, 186)),
  alive('doll', icon('nesting-dolls', 72), at(-112, 230)),
  alive('plant', icon('potted-plant', 76), at(-42, 232)),
  cactus,
  picture('sofa', sofa('#ff9fc0'), at(30, -112, { anchorY: 0 })),
  cat,
  picture('cushion', art.cushion('#ffe08a'), at(108, -4, { angle: 8 })),
  wall,
  hole,

  alive('neon', art.neon(), at(404, 292)),
  alive('cabinet', cabinet(false, '#c9b2f0'), at(410, -112, { anchorY: 0 })),
  drama,
  alive('television', television(), at(386, 84, { anchorY: 0, scale: 0.8 })),
  hammer,
  closedFridge,
  inFridge,
  alive('photo', frame(art.boyfriend.bust('sleeping', 120), 120, 110, '#ff9fc0'), at(790, 316)),
  toys,
);
/**
 * Kept by itself because the level needs it, too: it stops the panning while a cup comes forward.
 * Its content has to be the same node that hangs in the window.
 */
const scrollView = component(ScrollView, { content: bg, horizontal: true, vertical: false });

/**
 * The face is a sprite of its own, so that a mood can change the head and leave the body alone.
 * The mouth lies over the face and the arms over both. Both face and figure are returned, because
 * the level changes the one and the scene holds the other.
 */
const partner = (name: string, x: number, who: Person, pose: PoseName) => {
  const face = component(Sprite, { picture: who.head() });
  const whole = node(
    name,
    at(x, -394, { scale: 0.82 }),
    picture('shadow', shadow(170), at(0, 4)),
    picture('body', who.body(pose), { anchorY: 0 }),
    node('face', { anchorY: 0 }, face),
    openMouth(who, { anchorY: 0 }),
    picture('arms', who.arms(pose), { anchorY: 0 }),
  );
  return { face, whole };
};
const him = partner('him', -250, art.boyfriend, 'shrugging');
const her = partner('her', 250, art.girlfriend, 'crossedArms');
/**
 * He has to come first: the level finds the mouth for bubble 0 in child 0, and the lines count him
 * as 0 and her as 1.
 */
const couple = node('couple', {}, him.whole, her.whole);

/** A head for each mood in which something is said. */
const faces = (who: Person, moodIn: (line: (typeof lines)[number]) => Mood) =>
  Object.fromEntries(lines.map((line) => [moodIn(line), who.head(moodIn(line))]));

const cheers = [icon('red-heart'), icon('sparkling-heart'), ...shapes];
/**
 * It takes over when the couple are switched off, so both stand at the same height and scale as
 * before.
 */
const ending = node(
  'ending',
  { active: false },
  node(
    'cheers',
    at(0, -500),
    component(Particles, { pictures: cheers, count: 90, interval: 0.02, lifetime: 2.4, speed: 1700, spread: 60, gravity: -1500, size: 80 }),
  ),
  picture('he', art.boyfriend.whole('crying', { right: 'raised' }, shapes[1]), at(-180, -394, { anchorY: 0, scale: 0.82 })),
  picture('she', art.girlfriend.whole('kissing', { left: 'raised' }, shapes[5]), at(190, -394, { anchorY: 0, scale: 0.82 })),
  picture('banner', art.banner(), at(0, 306), outlined('words', '一杯子，一辈子', 50, at(0, 8))),
);

/**
 * Ten slots, 70 apart around the middle, run from -315 to 315. They are filled in the order of
 * finding, not by number, and the level takes them as children 0 to 9, so nothing may be put
 * before them. It also looks up 'icon' and 'num' by name.
 */
const content = picture(
  'content',
  art.rail(),
  at(0, -446),
  shapes.map((_, i) =>
    node(
      `slot${i}`,
      at((i - 4.5) * 70, 6),
      node('icon', { scale: 0.56 }, component(Sprite, { picture: art.outline() })),
      outlined('num', '', 20, at(0, -34), { maxWidth: 68 }),
    ),
  ),
);
/**
 * Shown as it stands until the first price is added, because the level writes the text only when
 * the sum changes. So 5420 has to be the sum of all the prices.
 */
const count = outlined('lable', '0/5420', 36, at(28, 0));
const planNode = picture('planNode', counterPlate(320, 62), at(0, 414), picture('card', icon('credit-card', 56), at(-120, 2)), count);
/**
 * The level sets it to 290 for each find and lets it rise by 100. Inside its parent at -56, that
 * is from 234 to 334.
 */
const price = outlined('num', '', 64, { color: 0xffd23e, active: false });

/**
 * The effects use the numbers 11 to 15 of the prefix that the voice has, too. The lines without a
 * clip name of their own are 0 to 10, so a further one would run into the curtain.
 */
export default template('77_lv_60', Level_77_60, {
  lines,
  voice: '77_60_1_',
  voiceFrom: 0,
  music: false,
  sounds: [
    foundWord,
    clip('77_60_1_11', fx.curtain()),
    clip('77_60_1_12', fx.door()),
    clip('77_60_1_13', fx.cupboard()),
    clip('77_60_1_14', fx.hammer(0.8)),
    clip('77_60_1_15', fx.smash()),
  ],
  bubbles: [at(-236, -92, { width: 290 }), at(236, -92, { width: 290 })],
  speakers: ['man', 'woman'],
  guide: { from: { x: -180, y: -130 }, to: { x: 180, y: -130 }, hint: '左右拖动，看看她的家', hintAt: { x: 0, y: -284 } },
  nodes: [
    node('window', { width: 720, height: 1700 }, scrollView, component(ShowTapOnRect), bg),
    picture('rug', rug('#b9e8dc', 620), at(0, -390)),
    antique,
    couple,
    ending,
    content,
    planNode,
    node('title', at(0, -56), price),
  ],
  props: {
    scrollView,
    cups: [paper, lovers, cactus, goblet, iced, antique, bookish, cat, drama, thermos],
    icon_sprite: shapes,
    content,
    count: labelOf(count),
    title: labelOf(price),
    blind,
    sill,
    door,
    doorway,
    fridge: closedFridge,
    inFridge,
    wall,
    hole,
    hammer,
    couple,
    him: him.face,
    her: her.face,
    his: faces(art.boyfriend, ({ his }) => his),
    hers: faces(art.girlfriend, ({ hers }) => hers),
    ending,
  },
});

export { help } from './help';
