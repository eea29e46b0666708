/*
 * Builds the scene tree of one room and hands it, with its lines and speakers, to the level
 * controller. Ten numbered items carry several pictures of one thing, a shabby look beside a
 * costly one, and a row of magnifying glasses is there to be dropped on them. The same node
 * objects go into the tree and into the props, so what the controller switches is what stands on
 * the stage. Order in the node list matters: later nodes lie over earlier ones, which is how the
 * door hides the son.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { Person, PoseName } from '../../art/people';
import { HORIZON } from '../../art/places';
import { bubble } from '../../art/shapes';
import { bucket } from '../../art/things/boxes';
import { safe } from '../../art/things/cupboards';
import { frontDoor } from '../../art/things/doors';
import { beating, confettiRain, forever } from '../../art/things/moving';
import { crock } from '../../art/things/sundries';
import { goldBars, moneySack } from '../../art/things/treasure';
import { calendar, crack, oldTelevision } from '../../art/things/wall';
import { at, component, type NodeDef, named, node, type Place, type Props } from '../../engine';
import { Alive } from '../../script/common/signs';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_51_LevelCtrl } from './lv516_51_LevelCtrl';

/**
 * A place with an extent. The item helper needs both numbers again for the rect that it adds as
 * the last child.
 */
type Box = Place & { readonly width: number; readonly height: number };

/** Something that is not what it seems: its place, and where drops count for it. */
const item = (number: number, place: Box, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(`${number}`, place, named('lv516_51_item', component(TokenItem, how)), ...looks, node('rect', { width: place.width, height: place.height }));

const jelly = { effectType: 'jellyCurve' } as const;
/**
 * For the bike, the mailbox and Daddlegs, which cannot be used at first. These three are also the
 * items without a glint, and the controller gets them by name.
 */
const closed = { interactable: false } as const;

/**
 * Merges a position with an extent, so that an item's own box and its rect cannot disagree.
 */
const size = (x: number, y: number, width: number, height: number): Box => ({ ...at(x, y), width, height });
/** It glints now and then: what looks poor here is worth a fortune. */
const glint = (x: number, y: number, length: number): NodeDef =>
  picture('glint', sparkleMark(34), at(x, y), forever(length, { opacity: [0, 0, 0, 255, 0], scale: [0.4, 0.4, 0.4, 1, 0.4] }));

// --- on the wall --------------------------------------------------------------------------------------------------------

const bike = item(6, size(-220, 290, 170, 130), { ...jelly, ...closed }, picture('poor', art.bicycle()), picture('rich', icon('racing-car', 168)));
/**
 * Larger than the bike and listed after it at nearly the same spot, so the closed window covers
 * the bike.
 */
const window = choice('window', size(-220, 300, 250, 216), 0, picture('closed', art.closedWindow()), picture('open', art.openWindow()));

/**
 * The glint is a child of the poor picture and vanishes with it. Its period differs from those of
 * the other six glints, so they do not flash in step.
 */
const days = item(
  5,
  size(-30, 325, 120, 140),
  jelly,
  picture('poor', calendar(), {}, glint(50, 50, 3.1)),
  picture('rich', art.deeds(), { scale: 0.85 }, text('title', '房产证', 24, at(0, 8, { color: 0xffe27a }))),
);
const coat = item(
  8,
  size(280, 310, 130, 170),
  jelly,
  picture('poor', art.oldCoat(), { scale: 0.95 }, glint(30, -20, 3.7)),
  picture('rich', art.mink()),
);
/**
 * The gold is a child of the safe and shrinks with it: its offset of -30, -14 becomes -18, -8.4 at
 * scale 0.6.
 */
const television = item(
  4,
  size(276, 72, 130, 130),
  jelly,
  picture('poor', oldTelevision(), { scale: 0.6 }, glint(-40, 0, 2.9)),
  picture('rich', safe(true), { scale: 0.6 }, picture('gold', goldBars(84), at(-30, -14))),
);
/**
 * Only the shut picture is active at first. The open one waits inactive, and the item itself is
 * not interactable yet.
 */
const mailbox = item(
  10,
  size(-58, 150, 120, 110),
  closed,
  picture('shut', art.mailbox(), {}, text('label', '信箱', 30, at(0, -26, { color: 0xffffff }))),
  picture('open', art.openMailbox(), { active: false }),
);
const sofa = item(
  7,
  size(-220, -30, 230, 120),
  jelly,
  picture('poor', art.oldSofa(), { scale: 0.6 }, glint(120, 20, 3.3)),
  picture('rich', art.moneySofa(), at(0, 12, { scale: 0.6 })),
);

// --- the door and the son ---------------------------------------------------------------------------------------------------

const DOOR = 95;
/**
 * Made once and used twice, as a child of face2 and as the fourth entry of mouths. It has to come
 * from the same person as that face, or it would not fit.
 */
const sonSpeaks = openMouth(art.navvy);
/**
 * Two walking poses take turns within half a second. Their opacities add up to 255 at each key, so
 * one is there whenever the other is gone.
 */
const walking = choice(
  'walking',
  { active: false },
  1,
  picture('stands', art.son.whole('calm')),
  node(
    'steps',
    {},
    picture('left', art.son.whole('calm', 'walking1'), {}, forever(0.5, { opacity: [255, 255, 0, 0, 255] })),
    picture('right', art.son.whole('calm', 'walking2'), {}, forever(0.5, { opacity: [0, 0, 255, 255, 0] })),
  ),
);
/**
 * Of his four looks only the first is active. Scale 0.78 and the lift of 142 are those of his
 * parents' bodies, which keeps the family in proportion.
 */
const child = node(
  'child',
  at(DOOR, HORIZON + 142, { scale: 0.78 }),
  picture('waits', art.son.whole('calm')),
  walking,
  picture('face1', art.son.head('shocked'), { active: false }),
  picture('face2', art.navvy.head('crying'), { active: false }, sonSpeaks),
);
/**
 * With anchorY 0 it stands on the horizon by its lower edge, as the doorway behind it does, so the
 * two stay aligned whatever their heights.
 */
const door = picture('door', frontDoor('#6f93a8'), at(DOOR, HORIZON, { anchorY: 0, scale: 0.82 }));
const opendoorBtn = picture('opendoorBtn', art.button(), at(DOOR, 30), beating(), text('label', '开门', 34, at(0, 4, { color: 0xffffff })));

// --- on the floor -------------------------------------------------------------------------------------------------------------

const basket = item(
  1,
  size(-70, -318, 120, 100),
  jelly,
  picture('poor', art.greens(), { scale: 0.8 }, glint(50, 30, 2.7)),
  picture('rich', art.seafood(), { scale: 0.9 }),
);
const jar = item(
  2,
  size(40, -318, 90, 100),
  jelly,
  picture('poor', crock(100), {}, text('label', '咸菜', 26, at(0, -8, { color: 0xffffff })), glint(30, 40, 3.5)),
  picture('rich', art.goldenCrock(), at(0, 22)),
);
/**
 * The droplet falls in the bucket's own scale: 1100 times 0.7 is 770 above the pail, near the
 * crack in the wall, and 50 becomes 35. It stays opaque for the first half and fades out as it
 * lands.
 */
const pail = item(
  3,
  size(145, -318, 90, 100),
  jelly,
  picture(
    'poor',
    bucket(),
    { scale: 0.7 },
    glint(40, 30, 3.9),
    picture('drop', icon('droplet', 34), {}, forever(1.6, { y: [1100, 50], opacity: [255, 255, 0] })),
  ),
  picture('rich', art.champagne(), at(0, 24, { scale: 0.85 })),
);

/** They stand on their own 0, 0, so that breathing does not lift them. */
function parent(name: string, who: Person, pose: PoseName, place: Place) {
  // The order is the index by which a mood is chosen: 0 pitiful, 1 scared, 2 smug.
  const mood = choice('mood', {}, 0, picture('pitiful', who.head('sad')), picture('scared', who.head('shocked')), picture('smug', who.head('smug')));
  const mouth = openMouth(who);
  // The arms come last, so that a hand on the heart lies over the body and is not hidden by the
  // head.
  const body = picture('body', who.body(pose), at(0, 142, { scale: 0.78 }), mood, mouth, picture('arms', who.arms(pose)));
  return { figure: node(name, place, body), mood, mouth };
}
const father = parent('father', art.father, 'handOnHeart', at(-250, -425));
/**
 * She stands 60 higher than he does and is listed before him, so she is the one further back.
 */
const mother = parent('mother', art.mother, 'handOnHeart', at(268, -365));

/**
 * Listed after the father at the same x, so it covers his lower part.
 */
const table = picture('table', art.supper(), at(-250, -408, { scale: 0.82 }));
/**
 * Three looks here instead of two, and just the first is active.
 */
const Daddlegs = item(
  9,
  size(-80, -432, 150, 76),
  closed,
  picture('down', art.trousersDown(), { scale: 0.8 }),
  picture('up', art.sock(), { scale: 0.8, active: false }),
  picture('rich', art.watches(), { scale: 0.8, active: false }),
);

/**
 * One glass for each of the items numbered 1 to 10; a new item needs this raised too.
 */
const GLASSES = 10;
const glass = icon('magnifying-glass-tilted-left', 60);
/**
 * Two rows of five around the middle of the tray. Glass 7 has column 2, so x is 0, and y is -28.
 * Glass 9 ends up at 296, -458, which is where the guide starts, so moving the tray means moving
 * the guide.
 */
const target = node(
  'target',
  at(180, -430),
  Array.from({ length: GLASSES }, (_, i) => picture(`glass${i}`, glass, at(((i % 5) - 2) * 58, i < 5 ? 28 : -28))),
);

// --- what comes of it -----------------------------------------------------------------------------------------------------------

const paper = picture(
  'paper',
  art.newspaper(),
  at(0, -75, { active: false }),
  picture('close', icon('cross-mark', 44), at(180, 212)),
  text('name', '城市早报', 38, at(0, 212, { color: 0x3a3340 })),
  text('headline', '本市首富又捐楼！', 46, at(0, 130, { color: 0xc8352f })),
  text('story', '夫妻二人生活低调\n独生子至今蒙在鼓里', 32, at(0, -194, { color: 0x3a3340 })),
);
const tally = picture(
  'tally',
  art.board(280, 120),
  at(-70, 110, { active: false }),
  text('parents', '爸妈：99亿', 38, at(0, 24, { color: 0xc8352f })),
  text('son', '我：5块', 38, at(0, -24, { color: 0x3a3340 })),
  node('confetti', {}, confettiRain()),
);
/**
 * The group has no place of its own, so its children use the coordinates of the room. They appear
 * together when it is made active.
 */
const relapse = node(
  'relapse',
  { active: false },
  picture('sack', moneySack(84), at(-320, -332)),
  picture('sack2', moneySack(130), at(160, -420)),
  picture('words', bubble(230, 130), at(-232, -70), text('text', '装穷成功！\n今晚吃龙虾！', 34, at(0, 12))),
);

/**
 * Bubbles, speakers and mouths are matched by position. The son has two entries, because his mouth
 * moves only on the crying face; the third entry therefore has null.
 */
export default template('516_lv_51', lv516_51_LevelCtrl, {
  lines,
  bubbles: [at(-240, -130, { width: 240 }), { x: 200, y: -200, width: 230, right: 212 }, at(DOOR, 190), at(-70, 0)],
  speakers: ['man', 'woman', 'child', 'child'],
  mouths: [father.mouth, mother.mouth, null, sonSpeaks],
  guide: { from: { x: 296, y: -458 }, to: { x: 50, y: -310 }, hint: '用放大镜查查家底', hintAt: { x: 20, y: -215 } },
  nodes: [
    picture('room', art.hovel()),
    picture('hole', crack(), at(175, 405, { scale: 0.6 }), component(Alive)),
    picture('outside', art.outdoors(230, 190), at(-220, 304)),
    bike,
    window,
    days,
    coat,
    picture('shelf', art.board(150, 14), at(276, -4)),
    television,
    sofa,
    mailbox,
    picture('doorway', art.outdoors(164, 306), at(DOOR, HORIZON, { anchorY: 0 })),
    child,
    door,
    picture('sign', art.sign(), at(DOOR + 20, 268, { scale: 0.8 }), outlined('words', '家徒四壁', 40)),
    opendoorBtn,
    basket,
    jar,
    pail,
    mother.figure,
    father.figure,
    Daddlegs,
    table,
    target,
    tally,
    relapse,
    paper,
  ],
  props: {
    target,
    breatheItems: [father.figure, mother.figure],
    window,
    bike,
    mailbox,
    Daddlegs,
    paper,
    door,
    opendoorBtn,
    child,
    moods: [father.mood, mother.mood],
    tally,
    relapse,
  },
});

export { help } from './help';
