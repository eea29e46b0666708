/*
 * Lays out the clearing with ten things to improve, two animals, eight coins and the woodcutter,
 * and passes the nodes the controller works with through props. Each thing holds a poor and a rich
 * picture on one spot, and a rect on which a coin can be dropped. Wherever props or the controller
 * keep a pair, the fox comes first and the rabbit second; that order ties animals, gifts, lines
 * and buttons together. Gifts, buttons and paw prints start hidden until the round is decided.
 */
import { onSoles } from '../../art/figure';
import { icon } from '../../art/icon';
import { brokenHeartMark, heartMark, questionMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { beating, confettiRain, forever } from '../../art/things/moving';
import { at, component, type NodeDef, named, node, type Picture, type Props } from '../../engine';
import { rival } from '../toolkit/families/sides/SidesCtrl';
import { template } from '../toolkit/frame';
import { answers, choice, lookOf } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_41_LevelCtrl } from './lv516_41_LevelCtrl';

const jelly = { effectType: 'jellyCurve' } as const;
/**
 * Used for the mirror alone, whose two pictures differ only inside the frame.
 */
const fade = { effectType: 'fade' } as const;

/** Something that a coin makes better. Its pictures stand on its own 0, 0. */
const item = (number: number, x: number, y: number, how: Props<TokenItem>, poor: Picture, rich: Picture): NodeDef =>
  node(
    `${number}`,
    at(x, y),
    named('lv516_41_item', component(TokenItem, how)),
    picture('poor', poor, { anchorY: 0 }),
    picture('rich', rich, { anchorY: 0, active: false }),
    node('rect', at(0, 50, { width: 116, height: 116 })),
  );

// --- the animals --------------------------------------------------------------------------------------------------------

const SCALE = 0.7;
/**
 * Worked out for the same scale as the animals get, so SCALE has to stay the one source for both.
 */
const STANDING = onSoles(SCALE);
/** As wide as high, after too many coins. */
const round = (look: NodeDef): NodeDef => ({ ...look, place: { ...look.place, scale: 1, scaleX: 1.12, scaleY: SCALE } });
/**
 * The last argument is the look after too many coins. Its width is scaled by 1.12 and its height
 * by 0.7, so it is 1.6 times as broad as the ordinary figure but no taller.
 */
const fox = rival(
  'fox',
  at(-226, 46),
  art.vixen,
  'handsOnHips',
  SCALE,
  'calm',
  round(lookOf('spoilt', art.vixen.with({ clothes: 'pyjamas', belly: true }), ['dizzy', 'holding'], STANDING)),
);
const rabbit = rival(
  'rabbit',
  at(226, 46),
  art.bunny,
  'holding',
  SCALE,
  'calm',
  round(lookOf('spoilt', art.bunny.with({ clothes: 'pyjamas', belly: true }), ['dizzy', 'holding'], STANDING)),
);

/**
 * Hidden at first. The controller has the woodcutter cook only when both gifts are active, so
 * neither may start visible.
 */
const gift = (name: string, shown: Picture, x: number): NodeDef =>
  picture(name, shown, at(x, 120, { active: false }), picture('heart', heartMark(54), at(0, 104), beating()));
const chicken = gift('chicken', art.chicken(), -96);
const cart = gift('cart', art.cart(), 92);

// --- the woodcutter -----------------------------------------------------------------------------------------------------

const who = art.lumberjack;
/**
 * Starts with the first look, the dream. The controller chooses the others by name, so these names
 * must match its calls to showOnly.
 */
const woodcutter = choice(
  'woodcutter',
  at(0, -178, { scale: 0.66 }),
  0,
  picture(
    'dreams',
    who.whole('shy', 'holding', icon('axe', 150)),
    {},
    picture('dream', art.dream(), at(66, 250), forever(2.4, { scale: [1, 1.06, 1] })),
  ),
  picture('wonders', who.whole('shocked', 'shrugging'), {}, picture('mark', brokenHeartMark(84), at(0, 214), beating())),
  picture(
    'cooks',
    who.whole('delighted', 'carrying'),
    // The tick will cover the middle: what he cooks stands below it, and its name above.
    at(0, -120),
    picture('stew', icon('pot-of-food', 150), at(0, -62)),
    outlined('name', '萝卜炖鸡！', 72, at(0, 826), {}),
    node('confetti', {}, confettiRain()),
  ),
  picture('cries', who.whole('crying', 'holding'), {}, picture('mark', questionMark(74), at(96, 150), beating())),
);

// --- the coins, and the question after them --------------------------------------------------------------------------------

const coin = icon('coin', 62);
/**
 * Two rows of four, 50 apart and centred: the columns lie at x -75, -25, 25 and 75. Coin 5 is the
 * second of the lower row, at x -25, y 4. At a size of 62 the coins overlap their neighbours by
 * 12.
 */
const target = node(
  'target',
  at(0, -414),
  Array.from({ length: 8 }, (_, i) => picture(`coin${i}`, coin, at(((i % 4) - 1.5) * 50, i < 4 ? 44 : 4))),
);
/** One below the other they hide nothing but the empty bowl. */
const Btns = node(
  'Btns',
  { active: false },
  answers(['狐狸，报恩！', '兔子，报恩！'], 0).map((button, i) => ({ ...button, place: { ...button.place, x: 0, y: -364 - i * 84 } })),
);

/**
 * Takes the animals' places when tooLate hides them. The left picture is mirrored, so both trails
 * lead outwards, away from the middle.
 */
const tracks = node(
  'tracks',
  { active: false },
  picture('left', art.pawPrints(), at(-226, 130, { scaleX: -1 })),
  picture('right', art.pawPrints(), at(226, 130)),
  outlined('words', '饿跑了……', 46, at(0, 250)),
);

/**
 * At 280 wide, the fox's bubble ends at x -86 and the rabbit's begins at 86, so they cannot cover
 * each other.
 */
const narrow = { width: 280 } as const;

/**
 * The four bubbles follow the indices in the lines: 0 and 2 both stand above the fox, 1 and 3
 * above the rabbit. Things 1 to 5 are on the fox's side and 6 to 10 on the rabbit's, which agrees
 * with leftItems being 5 in the controller.
 */
export default template('516_lv_41', lv516_41_LevelCtrl, {
  lines,
  bubbles: [at(-226, 300, narrow), at(226, 310, narrow), at(-226, 300, narrow), at(226, 310, narrow)],
  speakers: ['animal', 'animal', 'animal', 'animal'],
  guide: { from: { x: 0, y: -410 }, to: { x: -290, y: -60 }, hint: '用金币养好它们', hintAt: { x: 0, y: 340 } },
  nodes: [
    picture('clearing', art.clearing()),
    item(4, -276, -102, jelly, art.den(), art.palace()),
    item(1, -160, -112, jelly, art.sourGrapes(), art.wine()),
    item(3, -284, -248, jelly, art.crow(), art.waiter()),
    item(2, -160, -262, jelly, art.paperTiger(), art.bodyguard()),
    item(5, -262, -420, fade, art.oldMirror(), art.magicMirror()),
    item(9, 278, -102, jelly, art.burrow(), art.flats()),
    item(6, 160, -112, jelly, art.treeStump(), art.safeStump()),
    item(7, 282, -248, jelly, art.tortoise(), art.fastShoes()),
    item(8, 160, -262, jelly, art.mortar(), art.mixer()),
    item(10, 262, -400, jelly, art.seedling(), art.carrots()),
    fox,
    rabbit,
    woodcutter,
    picture('bowl', art.bowl(), at(0, -430)),
    target,
    chicken,
    cart,
    tracks,
    Btns,
  ],
  props: { target, breatheItems: [fox, rabbit], roles: [fox, rabbit], ends: [chicken, cart], Btns, woodcutter, tracks },
});

export { help } from './help';
