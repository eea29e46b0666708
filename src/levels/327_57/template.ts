/*
 * Builds the node tree of the level and hands it to its controller. Nodes that the controller
 * needs are constants, because the same object has to appear both in the tree and in the props.
 * Much is found by name: items, captions, dishes and tasting faces all carry the item id, so one
 * id leads from a dragged thing to its caption, dish and face. Whatever appears later in the game
 * is already here, either inactive or transparent, and the controller only switches it on.
 */
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { fridge } from '../../art/things/kitchen';
import { forever, once } from '../../art/things/moving';
import { at, Clips, component, node, type Point } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import * as art from './art';
import { LevelCtrl_327_57 } from './LevelCtrl_327_57';
import { closingLines, type ItemId, itemLines, notMeLine, openingLine, shoesLine } from './lines';

/**
 * Starts a node switched off, either given alone as the place or spread into one.
 */
const hidden = { active: false } as const;

/**
 * The id becomes the node's name, which the controller reads back when the thing is dropped to
 * find its caption, dish and line.
 */
const item = (id: ItemId, place: Point, size = 70) => picture(id, art.items[id].sized(size), place);
/**
 * The spread is followed by a new place, because item() takes a bare point and cannot switch the
 * node off. The second pair of coordinates is the one that counts. Opening the fridge activates it
 * and makes it draggable.
 */
const iceCream = { ...item('iceCream', { x: -296, y: -326 }, 62), place: { x: -296, y: -326, ...hidden } };
const lemon = item('lemon', { x: -76, y: -304 });
const bitterMelon = item('bitterMelon', { x: 18, y: -304 });
const salt = item('salt', { x: 120, y: -304 }, 64);
const stinkyTofu = item('stinkyTofu', { x: -76, y: -416 });
const chili = item('chili', { x: 18, y: -416 });
const dietPill = item('dietPill', { x: 120, y: -412 }, 54);
/**
 * Active from the start, but covered by the cabinet door at the same spot, and not draggable until
 * that door has been tapped.
 */
const sugar = item('sugar', { x: 270, y: -322 }, 64);
const shoes = item('shoes', { x: 270, y: -430 }, 76);
const caption = (id: ItemId, words: string, x: number, y: number) => text(id, words, 24, at(x, y));
/** They go with the things. */
const captions = node(
  'captions',
  {},
  caption('lemon', '柠檬', -76, -352),
  caption('bitterMelon', '苦瓜', 18, -352),
  caption('salt', '盐', 120, -352),
  caption('stinkyTofu', '臭豆腐', -76, -464),
  caption('chili', '辣椒', 18, -464),
  caption('dietPill', '芥末酱', 120, -464),
  caption('shoes', '少爷的鞋', 270, -480),
  outlined('iceCream', '冰淇淋', 21, at(-295, -374, hidden)),
  outlined('sugar', '白糖', 22, at(270, -374)),
);

/**
 * Heads and whole figures share one size so that a head laid over a body fits its neck.
 */
const SIZE = 290;
/**
 * The sly head uses the stance of the body beneath, so only her face changes. The tears hang below
 * the laugh and therefore show and vanish with it.
 */
const wangMa = picture(
  'wangMa',
  art.wangMa.whole('suspicious', 'handsOnHips').sized(SIZE),
  at(-244, 120),
  picture('sly', art.wangMa.head('smug', 'handsOnHips').sized(SIZE), hidden),
  picture('cry', art.wangMa.whole('crying', 'handsOnHips').sized(SIZE), hidden),
  picture(
    'laugh',
    art.wangMa.whole('happy', 'cheering').sized(SIZE),
    hidden,
    picture('tears', art.tearsOfLaughter().sized(SIZE), {}, forever(0.5, { y: [0, -6, 0] })),
  ),
);
/**
 * Each taste is a head over the bored, sitting body, and the controller shows one at a time by
 * item id. The angry picture comes after them and lies on top.
 */
const nana = picture(
  'nana',
  art.nana.whole('bored', 'sitting').sized(SIZE),
  at(6, 104),
  node(
    'tastes',
    {},
    Object.entries(art.tastes).map(([id, mood]) => picture(id, art.nana.head(mood, 'sitting').sized(SIZE), hidden)),
  ),
  picture('angry', art.nana.whole('furious', 'sitting').sized(SIZE), hidden),
  node('rect', at(0, 66, { width: 130, height: 120 })),
);

const sitting = picture('sitting', art.luShao.whole('smug', 'sitting').sized(SIZE), at(0, -28));
const standing = picture('standing', art.luShao.whole('furious', 'pointingLeft').sized(SIZE), hidden);
const kicking = picture(
  'kicking',
  art.luShao.whole('furious', { stance: 'stepLeft', left: 'up', right: 'up' }).sized(SIZE),
  at(0, 0, { angle: -14, ...hidden }),
);
/**
 * An active track with two equal values switches at the start of the clip. The stand clip begins
 * at the -28 where the sitting picture lies, so he rises from his seat. The kick clip hides only
 * the standing picture and relies on stand having hidden the sitting one before.
 */
const luShao = node(
  'luShao',
  at(238, 124),
  component(Clips, {
    clips: [
      {
        name: 'stand',
        length: 0.5,
        tracks: [
          { node: sitting, key: 'active', values: [0, 0] },
          { node: standing, key: 'active', values: [1, 1] },
          { key: 'y', values: [-28, 18, 0] },
        ],
      },
      {
        name: 'kick',
        length: 0.4,
        tracks: [
          { node: standing, key: 'active', values: [0, 0] },
          { node: kicking, key: 'active', values: [1, 1] },
          { key: 'x', values: [0, -24, 0] },
        ],
      },
    ],
  }),
  sitting,
  standing,
  kicking,
);

/**
 * Only plates may be children here, since the dinner is complete when as many are served as the
 * table has children. The back row gets plate0 to plate3 at x -225, -75, 75 and 225; the front row
 * gets plate4 to plate7, spaced 160 instead of 150 because it is nearer.
 */
const table = picture(
  'table',
  art.table(),
  at(0, -96),
  [73, -6].flatMap((y, i) =>
    [-1.5, -0.5, 0.5, 1.5].map((k, j) =>
      picture(
        `plate${i * 4 + j}`,
        art.plate(),
        at(k * (i ? 160 : 150), y),
        picture('leaf', icon('leafy-green', 46), at(0, 12)),
        node('rect', { width: 138, height: 20 }),
      ),
    ),
  ),
);
/**
 * A store that is never shown itself: a dish becomes visible when the controller moves it onto a
 * plate.
 */
const foods = node(
  'foods',
  hidden,
  Object.entries(art.dishes).map(([id, dish]) => picture(id, dish)),
);

/** Where the dishes land when the table has been kicked away. */
const landings = [
  ['bitterMelon', 2, 250],
  ['iceCream', 262, 272],
  ['stinkyTofu', -10, -176],
  ['chili', 124, -152],
  ['lemon', -250, -174],
] as const;
/**
 * Separate copies, because the served dishes are children of the plates and fly off with the
 * table. Each falls 0.1 seconds longer than the one before, from 0.6 for the first to 1.0 for the
 * fifth.
 */
const mess = node(
  'mess',
  hidden,
  landings.map(([id, x, y], i) =>
    picture(id, art.dishes[id], at(x, y), once(0.6 + i * 0.1, { y: [700, 0] }, { easing: 'bounceOut', playOnLoad: true })),
  ),
);

const scale = 0.76;
/**
 * Transparent rather than inactive, as it has to receive the tap that opens it. The shift of 70 is
 * in units of the drawing and must be scaled too: 70 * 0.76 puts it 53.2 to the right of the
 * closed fridge.
 */
const fridgeDoor = picture('fridgeDoor', fridge(true), at(-280 + 70 * scale, -366, { scale, opacity: 0 }));
const cabinetDoor = picture('cabinetDoor', art.cabinetDoor(), at(270, -322));

/**
 * Listed after the things and before the bubbles, so it lies over the former and under the latter.
 */
const dragLayer = node('dragLayer', {});

/**
 * The order of the nodes is the order of painting: the seated couple comes before the table, and
 * the sugar between the cabinet and its door. Bubble numbers are the ids in the lines; 1 and 3
 * belong to the same man, the second 34 higher for when he stands. A new single line must be added
 * to the sounds by hand, while those in the two records are picked up by themselves.
 */
export default template('327_lv_57', LevelCtrl_327_57, {
  sounds: [
    ...voicesOf([openingLine, shoesLine, notMeLine, ...Object.values(itemLines), ...Object.values(closingLines)]),
    clip('300_ef_release', fx.click()),
    clip('300_ef_open_cabinet', fx.cupboard()),
    clip('300_ef_findS_2', fx.dishes()),
    clip('300_ef_error', fx.wrong()),
  ],
  nodes: [
    component(DragSys, { dragLayer }),
    component(DialogSys, { overtakenEnd: true }),
    picture('kitchen', art.kitchen()),
    picture('chair0', art.chair(), at(6, 0)),
    picture('chair1', art.chair(), at(238, 0)),
    nana,
    luShao,
    wangMa,
    picture('cat', icon('cat', 92), at(-112, -140), component(Alive)),
    table,
    mess,
    picture('worktop', art.worktop(), at(0, -552)),
    outlined('tip', '把食材拖进盘子，一盘一样', 26, at(20, -244)),
    picture('fridge', fridge(), at(-280, -366, { scale })),
    fridgeDoor,
    picture('cabinet', art.cabinetInside(), at(270, -322)),
    captions,
    iceCream,
    sugar,
    cabinetDoor,
    lemon,
    bitterMelon,
    salt,
    stinkyTofu,
    chili,
    dietPill,
    shoes,
    foods,
    dragLayer,
    node(
      'bubbles',
      {},
      dialogBubble(0, at(-240, 292, { width: 252 })),
      dialogBubble(1, at(238, 258, { width: 230 })),
      dialogBubble(2, at(11, 266, { width: 222 })),
      dialogBubble(3, at(238, 292, { width: 230 })),
    ),
  ],
  props: {
    iceCream,
    lemon,
    bitterMelon,
    salt,
    stinkyTofu,
    sugar,
    chili,
    dietPill,
    shoes,
    fridgeDoor,
    cabinetDoor,
    captions,
    table,
    foods,
    mess,
    nana,
    wangMa,
    luShao,
  },
});

export { help } from './help';
