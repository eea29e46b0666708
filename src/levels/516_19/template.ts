/*
 * Builds the node tree of the level and hands its parts to the controller. Nodes that the
 * controller works with are made first as constants, because the same definition goes both into
 * the tree, where order decides what covers what, and into the props, where the controller gets it
 * by name. Much of it starts hidden or beyond the right edge and is brought in by the controller.
 */
import { doll } from '../../art/doll';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { type Mood, STANDS } from '../../art/people';
import { beating, confettiRain } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { button, iconButton } from '../../script/layer/kit';
import { speechBubble } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_19_LevelCtrl } from './lv516_19_LevelCtrl';

const hidden = { active: false } as const;

const styled = doll(art.bare, { q_hairs: ['hair', ...art.looks.q_hairs], bodys: ['head', ...art.looks.bodys] });
/**
 * The cast hides a missing part, so the name must be one that `doll` really makes.
 */
const ofHead = (name: string): NodeDef => styled.find((part) => part.name === name) as NodeDef;
/** What it can wear of a kind, and last nothing. */
const wardrobe = (name: string, pieces: readonly Picture[]): NodeDef =>
  choice(name, {}, pieces.length, ...pieces.map((piece, i) => picture(`${i}`, piece)), node('none', {}));
const [behind, hair, face] = [ofHead('q_hairs_behind'), ofHead('q_hairs'), ofHead('bodys')];
const [clothes, shoes] = [wardrobe('clothes', art.clothes()), wardrobe('shoes', art.shoes())];
/**
 * A second basket, on the robot's arm. It appears once the one from the cabinet has been dropped
 * on the robot.
 */
const worn = picture('worn', art.basket(), at(72, -46, hidden));
/**
 * Painted from back to front: rear hair, body, shoes, clothes, face, front hair, basket. `rect`
 * has a size but no picture.
 */
const role = node(
  'role',
  at(-84, 66),
  behind,
  picture('body', art.metalBody()),
  shoes,
  clothes,
  face,
  hair,
  worn,
  node('rect', { width: 190, height: 340 }),
);

const captions = ['头发', '脸', '衣服', '鞋子'];
/**
 * Kept apart from the selectors because the controller also needs the labels themselves.
 */
const counts = captions.map(() => text('count', '', 34, at(52, 2, { color: 0x1f8fa8 })));
/**
 * Two rows of two: hair and clothes on the left, face and shoes on the right. A tap on the plate
 * counts as "next".
 */
const selectors = captions.map((caption, i) =>
  node(
    `selector${i}`,
    at(i % 2 ? 178 : -178, i < 2 ? -330 : -428),
    picture('plate', card(190, 80, '#ffffff', '#9fdcea')),
    text('caption', caption, 34, at(-18, 2)),
    counts[i],
    iconButton('pre', art.arrow(-1), at(-126, 0, { scale: 0.6 }), 'hint', 120),
    iconButton('next', art.arrow(1), at(126, 0, { scale: 0.6 }), 'hint', 120),
  ),
);
/**
 * Hidden until a face has been chosen.
 */
const resolveBtn = button('resolveBtn', '确认', at(-84, -222, { ...hidden, scale: 0.6 }), { kind: 'time', width: 280 }, beating());

const mouths = art.mouths().map((speaks, i) => picture(`mouth${i}`, speaks, hidden));
/** Customers stand on the floor, behind the notebook. */
const SIZE = 1.1;
/**
 * The mouths have to be the first children and in the customers' order, since the controller takes
 * the child with the customer's number.
 */
const heads = node(
  'heads',
  at(480, art.FLOOR - 8 + STANDS * SIZE, { scale: SIZE }),
  component(Sprite, { picture: art.faces()[0] ?? null }),
  ...mouths,
);
const notes = [0, 1, 2, 3, 4].map((i) => text(`note${i}`, '', 27, at(-98, 52 - i * 38, { anchorX: 0 })));
/**
 * The page is offset by 232 inside the book, so the book's own x is simply 0 when shown and 400
 * when away.
 */
const book = node('book', at(400, 0), node('page', at(232, -94), picture('paper', art.notebook()), notes));

const mood = (name: string, how: Mood, pose: Parameters<typeof art.boss.whole>[1]) =>
  picture(name, art.boss.whole(how, pose), at(0, 200, { scale: 1.1 }), openMouth(art.boss));
/**
 * The order is that of the controller's FURIOUS, DELIGHTED, BUSY and STYLED; he starts as 2, busy.
 */
const boss = choice(
  'boss',
  at(600, -210),
  2,
  mood('furious', 'furious', 'pointingLeft'),
  mood('delighted', 'delighted', 'cheering'),
  mood('busy', 'talking', 'offering'),
  picture('styled', art.styledBoss.whole('delighted', 'cheering'), at(0, 200, { scale: 1.1 })),
);

/**
 * Lies exactly over the three showroom windows. The tag at -59 is the middle of the red strip: 75
 * - 134.
 */
const gallery = node(
  'gallery',
  hidden,
  art
    .sold()
    .map((robot, i) => picture(`sold${i}`, robot, at([-60, 60, 176][i] as number, 349), text('tag', '已售', 25, at(0, -59, { color: 0xffffff })))),
  ...confettiRain(),
);
const next = picture('next', art.vacuum(), at(0, -390, hidden), outlined('caption', '下一位：扫地机', 38, at(0, 104)));
const tooSlow = speechBubble('tooSlow', at(150, 176, { width: 380 }));

const hualan = picture('hualan', art.basket().sized(92), at(-280, 8));
/**
 * The leaf takes the touch, while the controller moves and fades the whole door.
 */
const door = node('door', at(-280, 20), picture('leaf', art.cabinetDoor()));

/**
 * `layers` follows the order hair, face, clothes, shoes used for choices and wishes, not the order
 * of painting. The guide points at the arrow of the face selector (178 + 126 = 304), because
 * choosing a face is what brings up the confirm button. The basket stands between cabinet and
 * door, so the closed door covers it.
 */
export default template('516_lv_19', lv516_19_LevelCtrl, {
  lines,
  bubbles: [at(240, 268, { width: 300 }), at(150, 176, { width: 380 }), at(150, 176, { width: 380 })],
  speakers: ['man', 'man', 'man'],
  guide: { from: { x: 300, y: -330 }, to: { x: 300, y: -350 }, hint: '点箭头换造型', hintAt: { x: -20, y: -262 } },
  nodes: [
    picture('showroom', art.showroom()),
    outlined('name', '机器人定制', 36, at(-262, 388)),
    gallery,
    picture('cabinet', art.cabinet(), at(-280, 20)),
    hualan,
    door,
    picture('stand', art.stand(), at(-84, -124)),
    role,
    heads,
    book,
    selectors,
    resolveBtn,
    next,
    boss,
    tooSlow,
  ],
  props: {
    role,
    layers: [hair, face, clothes, shoes],
    h_hairs: behind,
    selectors,
    counts: counts.map(labelOf),
    resolveBtn,
    faces: art.faces(),
    heads,
    boss,
    book,
    notes: notes.map(labelOf),
    door,
    hualan,
    worn,
    tooSlow,
    gallery,
    next,
  },
});

export { help } from './help';
