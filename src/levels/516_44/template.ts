/*
 * Lays out the stage of a two-person level and hands it to the controller through `template`. Two
 * scenes mirror each other around the middle: each holds a figure, its short effects, a wish, two
 * gifts lying at its feet and a drop zone. The starting gifts come from `atHand`, while the later
 * ones reach the controller as name tags and as `items_sp`, both taken from `offered`. Nodes named
 * in `props` are the same objects that stand in `nodes`, so a change to one of them here is what
 * the controller works on.
 */
import { grandmother } from '../../art/cast';
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { dizzyMark, questionMark, sparkleMark, stinkMark, tearsMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field, rays } from '../../art/panels';
import { shadow } from '../../art/shapes';
import { suitcase } from '../../art/things/boxes';
import { beating, forever } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { type Gift, lying, nameTags, passing, wish } from '../toolkit/families/rivals/template';
import { template } from '../toolkit/frame';
import { end, late } from './ending';
import { lines } from './lines';
import { lv516_44_LevelCtrl } from './lv516_44_LevelCtrl';
import { startScene } from './opening';
import { homes, wall } from './places';
import { emptyPot, frogOnWall, petal, role1Node, role2Node } from './roles';
import { atHand, firstAid, offered } from './things';

/**
 * Both figures stand at this height, so they share one floor line.
 */
const FEET = -290;
const SIZE = 1.3;
/**
 * Distance of each figure from the middle. The left scene uses `-X`, and effects, wishes and zones
 * are placed from it too, so they follow a figure that is moved by changing this value.
 */
const X = 194;

/**
 * Copies one picture to several places and numbers the names by position: the third bubble, `[10,
 * -60]`, becomes `bubble2`. Places are offsets within the group that holds the copies, so the
 * whole cluster moves as one.
 */
const strewn = (name: string, shown: Picture, places: readonly (readonly [number, number])[]) =>
  places.map(([x, y], i) => picture(`${name}${i}`, shown, at(x, y)));

/**
 * `id` is both the number of the lying thing and its index in `atHand`. The cast silences the
 * check for a missing entry, so an id beyond the end of that list would pass the compiler without
 * a picture.
 */
const gift = (id: number, x: number): NodeDef => lying(id, atHand[id] as Gift, at(x, -392));
/**
 * The guide ends at x -194, y -60, on the same x as the left zone and 20 above its position, so
 * moving the zones means checking the guide as well.
 */
const zone = (x: number): NodeDef => node('rect', at(x, -80, { width: 170, height: 470 }));

/**
 * The three flies start at x -90, -10 and 70, the middle one 50 lower, and loop in 1.3, 1.6 and
 * 1.9 seconds, which keeps them out of step. Looping tracks begin and end on the same value so
 * that they repeat without a jump. Foam, dust and flash instead end on zero opacity or scale, and
 * so vanish by themselves. The `mother` slides in from 160 to the left, is held by six zeros, and
 * slides back out.
 */
const leftScene = node(
  'leftScene',
  {},
  node('figure', at(-X, FEET, { scale: SIZE }), picture('shadow', shadow(170)), role1Node),
  node(
    'flies',
    at(-X, 40),
    ...[0, 1, 2].map((i) =>
      picture(
        `fly${i}`,
        icon('fly', 44),
        at(-90 + i * 80, 60 - (i % 2) * 50),
        forever(1.3 + i * 0.3, { x: [0, 30, 0, -30, 0], y: [0, 22, 0, -16, 0] }),
      ),
    ),
    picture('stink', stinkMark(80), at(96, 30), forever(1.2, { y: [0, 20, 0] })),
  ),
  passing(
    'foam',
    at(-X, -120),
    1.6,
    { y: [0, 160], opacity: [255, 255, 0] },
    ...strewn('bubble', icon('bubbles', 120), [
      [-80, 40],
      [60, 100],
      [10, -60],
      [90, -40],
      [-60, 150],
    ]),
  ),
  passing(
    'dust',
    at(-X, 20),
    1.3,
    { scale: [0.4, 1.3, 1.5], opacity: [255, 230, 0] },
    ...strewn('puff', icon('dashing-away', 110), [
      [-60, 0],
      [50, 40],
      [0, -80],
    ]),
  ),
  passing(
    'flash',
    at(-X, -42),
    1.6,
    { scale: [0, 1.5, 0.8, 1.7, 0], angle: [0, 60] },
    picture('rays', rays(620, '#ffffff')),
    picture('star', sparkleMark(110)),
  ),
  passing('stars', at(-X, 92), 1.4, { angle: [-10, 10, -10, 10] }, picture('mark', dizzyMark(150))),
  passing(
    'mother',
    at(-266, -456),
    3.4,
    { x: [-160, 0, 0, 0, 0, 0, 0, -160] },
    picture('figure', grandmother.with({ age: 'child' }).whole('shocked', 'thinking'), ON_SOLES),
    picture('mark', questionMark(64), at(56, 318), beating()),
  ),
  wish(atHand[0] as Gift, -X),
  gift(0, -292),
  gift(1, -164),
  node('item', at(-180, -20, { scaleX: -0.9, scaleY: 0.9, active: false })),
  zone(-X),
);
/**
 * Gifts lie at 164 and 292, the mirror image of the left side. The `caterpillar` has seven keys
 * for `x` and seven for `scaleX`: each step forward comes with a squeeze to 0.8 or a stretch back
 * to 1, which makes it crawl. The pot and the item start inactive.
 */
const rightScene = node(
  'rightScene',
  {},
  node('figure', at(X, FEET, { scale: SIZE }), picture('shadow', shadow(170)), role2Node),
  picture('pot', emptyPot(), at(318, -262, { active: false, scale: 0.9 })),
  passing(
    'petals',
    at(X, 60),
    1.8,
    { y: [0, -330], opacity: [255, 255, 0], angle: [-6, 8, -6] },
    ...strewn('petal', petal(), [
      [-90, 20],
      [-40, 80],
      [20, 40],
      [70, 90],
      [96, 0],
    ]),
  ),
  // It moves out of the flower.
  passing(
    'caterpillar',
    at(X - 40, -282),
    3.6,
    { x: [0, 40, 70, 110, 140, 180, 220], scaleX: [1, 0.8, 1, 0.8, 1, 0.8, 1] },
    picture('bug', icon('bug', 84)),
    picture('luggage', suitcase().sized(48), at(-56, -8)),
    picture('tears', tearsMark(46), at(28, 44)),
  ),
  wish(atHand[2] as Gift, X),
  gift(2, 164),
  gift(3, 292),
  node('item', at(180, -20, { scale: 0.9, active: false })),
  zone(X),
);

const catcher = frogOnWall('catcher', at(0, -12, { scale: 0.66 }));
const items = node('items', at(0, -318));
/**
 * Tags are built from the same list as `items_sp` below, so a tag and its picture keep the same
 * index.
 */
const names = nameTags(at(0, -452), offered);

/**
 * The guide starts at -292, -392, which is exactly where gift 0 lies; move one and the other must
 * follow. Item sounds get their clip names from their position, `lv516_44_item0` to
 * `lv516_44_item9`: ten sounds, as many as `atHand` and `offered` hold together, so inserting one
 * renames all that come after it.
 */
export default template('516_lv_44', lv516_44_LevelCtrl, {
  lines,
  bubbles: [
    at(X, 150, { width: 300 }),
    at(-X, 150, { width: 300 }),
    at(-X, 150, { width: 300 }),
    at(-180, 160, { width: 344 }),
    at(180, 160, { width: 344 }),
    at(186, 180, { width: 300 }),
    at(-186, 180, { width: 330 }),
  ],
  speakers: { 2: 'man', 5: 'woman', 6: 'man' },
  guide: { from: { x: -292, y: -392 }, to: { x: -194, y: -60 }, hint: '先洗干净，再去相亲', hintAt: { x: 0, y: 410 } },
  sounds: [
    clip('lv516_43_dj', fx.smash(2)),
    clip('lv516_44_throw', fx.whoosh()),
    clip('lv516_44_bump', fx.thud()),
    ...[fx.bubbles(), fx.spray(), fx.magic(), fx.squeak(), fx.spring(), fx.ding(), fx.kiss(), fx.suspense(), fx.cloth(), fx.magic()].map((sound, i) =>
      clip(`lv516_44_item${i}`, sound),
    ),
  ],
  later: [end],
  nodes: [
    picture('homes', homes()),
    picture('sign', field(186, 66, '#2f7566', 12), at(128, 330, { angle: -3 }), text('words', '内有恶花', 38, { color: 0xfff3d6 })),
    picture(
      'butterfly',
      icon('butterfly', 50),
      at(250, 210),
      forever(6, { x: [0, -90, 20, 60, 0], y: [0, 50, 90, 20, 0], angle: [0, -14, 10, -8, 0] }),
    ),
    picture('wall', wall(), at(0, -150)),
    catcher,
    leftScene,
    rightScene,
    picture('kit', firstAid(), at(0, -424), component(Alive), text('label', '相亲急救箱', 24, at(0, -28))),
    names,
    items,
    late,
    end,
    startScene,
  ],
  props: { startScene, leftScene, rightScene, role1Node, role2Node, items, items_sp: offered.map(([shown]) => shown), names, catcher, end, late },
});

export { help } from './help';
