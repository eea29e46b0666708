/*
 * Builds the scene of a level in which eight pills are shared out among the things of two
 * apprentices. One table describes the things, and both their clouds and their items are made from
 * it. The apprentices, the ends and the answers are kept elder first, because the controller pairs
 * them by index. It also switches looks by name, such as "flies" or "asks", so those strings and
 * its calls must change together.
 */
import { onSoles } from '../../art/figure';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { bubble } from '../../art/shapes';
import { confettiRain, forever } from '../../art/things/moving';
import { at, component, type NodeDef, named, node, type Picture, type Props } from '../../engine';
import { rival } from '../toolkit/families/sides/SidesCtrl';
import { template } from '../toolkit/frame';
import { answers, choice, lookOf } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_39_LevelCtrl } from './lv516_39_LevelCtrl';

// --- what they own ------------------------------------------------------------------------------------------------------

const jelly = { effectType: 'jellyCurve' } as const;
const fade = { effectType: 'fade' } as const;

/**
 * The name serves twice, as the name of the node and as the label under the picture.
 */
type Stage = readonly [shown: Picture, name: string];
type Thing = readonly [x: number, y: number, how: Props<TokenItem>, plain: Stage, divine: Stage, tooMuch: Stage];

/**
 * The order is a contract. The first four are the elder's and lie left of the middle, matching the
 * controller's count of four per side; its list of thanks follows the same order; and the place in
 * the table plus one becomes the node's name.
 */
const things: readonly Thing[] = [
  [-292, 226, jelly, [art.hen(), '公鸡'], [art.phoenix(), '凤凰'], [art.roast(), '烤鸡']],
  [-160, 262, jelly, [art.sword(), '木剑'], [art.flyingSword(), '飞剑'], [art.rocket(), '火箭']],
  [-292, 56, fade, [art.carp(), '小鱼'], [art.dragon(), '神龙'], [art.dinosaur(), '恐龙']],
  [-160, 92, jelly, [art.stone(), '石头'], [art.stoneMonkey(), '石猴'], [art.gorilla(), '猩猩']],
  [160, 262, jelly, [art.grass(), '小草'], [art.lingzhi(), '灵芝'], [art.toadstool(), '毒蘑菇']],
  [292, 226, jelly, [art.broom(), '扫帚'], [art.flyingBroom(), '飞帚'], [art.helicopter(), '飞机']],
  [160, 92, fade, [art.candle(), '蜡烛'], [art.star(), '星星'], [art.sun(), '太阳']],
  [292, 56, jelly, [art.oldPillow(), '枕头'], [art.luckyCloud(), '祥云'], [art.storm(), '雷云']],
];

/** Each is in the colour of the apprentice whose thing it carries. */
const pedestals = things.map(([x, y]) => picture('pedestal', art.cloud(130, x < 0 ? '#79cba9' : '#ffc45e'), at(x, y - 46)));
/**
 * The label hangs under the picture of its stage, so it changes along with it. Columns are 132
 * apart and the drop areas 116 wide, rows 170 apart and the areas 136 high, so neighbours never
 * overlap.
 */
const items = things.map(([x, y, how, ...stages], i) =>
  node(
    `${i + 1}`,
    at(x, y),
    named('lv516_39_item', component(TokenItem, how)),
    stages.map(([shown, name]) => picture(name, shown, {}, outlined('name', name, 30, at(0, -62)))),
    node('rect', at(0, -6, { width: 116, height: 136 })),
  ),
);

// --- the apprentices ----------------------------------------------------------------------------------------------------

const SCALE = 0.74;
const STANDING = onSoles(SCALE);
/**
 * Shared by the apprentices and the ends, so that the beam, anchored at its lower edge, starts at
 * their soles.
 */
const FEET = -452;
/** How far a fair share lifts them. */
const RISE = 50;
/**
 * Makes a copy, because STANDING is handed to several looks and changing it in place would lift
 * them too. The look must already have a y; without one the sum would be NaN.
 */
const risen = (look: NodeDef): NodeDef => ({ ...look, place: { ...look.place, y: (look.place.y as number) + RISE } });
/** As wide as high, after too many pills. */
const round = (look: NodeDef): NodeDef => ({ ...look, place: { ...look.place, scale: 1, scaleX: 1.2, scaleY: 0.86 } });
const elder = rival(
  'elder',
  at(-216, FEET),
  art.elder,
  'holding',
  SCALE,
  'calm',
  risen(lookOf('flies', art.elder.with({ hat: 'halo', hatColour: '#ffc83d' }), ['delighted', 'cheering'], STANDING)),
  round(lookOf('spoilt', art.elder.with({ belly: true }), ['dizzy', 'holding'], STANDING)),
);
const younger = rival(
  'younger',
  at(216, FEET),
  art.younger,
  'holding',
  SCALE,
  'calm',
  risen(lookOf('flies', art.younger.with({ hat: 'halo', hatColour: '#ffc83d' }), ['delighted', 'cheering'], STANDING)),
  round(lookOf('spoilt', art.younger.with({ belly: true }), ['dizzy', 'holding'], STANDING)),
);

/** The way up, then a cloud to stand on, and birds. */
const end = (name: string, x: number): NodeDef =>
  node(
    name,
    at(x, FEET, { active: false }),
    picture('beam', art.beam(), { anchorY: 0 }),
    picture('cloud', art.cloud(210), at(0, RISE - 10, { active: false })),
    node(
      'birds',
      { active: false },
      picture('dove', icon('dove', 70), at(-100, 300)),
      picture('dove', icon('dove', 70), at(100, 250, { scaleX: -1 })),
    ),
  );
/**
 * The controller compares an end with the first of these to find whose it is. It also fades in
 * children 1 and 2, the cloud and the birds, so the beam has to stay child 0. The cloud lies at 50
 * - 10 = 40, just under the lifted soles.
 */
const ends = [end('leftEnd', -216), end('rightEnd', 216)] as const;

// --- their master -------------------------------------------------------------------------------------------------------

const says = (words: string): NodeDef => picture('words', bubble(50 + words.length * 45, 110), at(0, 236), text('text', words, 44, at(0, 12)));
/**
 * A bubble grows with its words: five characters make 50 + 5 * 45 = 275, before the scale of 0.7.
 * The confetti hangs in "forgotten", which is shown when one end is already active, so it falls
 * with the second flight and not the first.
 */
const master = choice(
  'master',
  at(0, 226, { scale: 0.7 }),
  0,
  picture('calm', art.sage.whole('calm', 'handOnHeart')),
  picture('scolds', art.sage.whole('angry', 'pointingUp'), {}, says('先喂没吃过的东西！')),
  picture('asks', art.sage.whole('happy', 'pointingUp'), {}, says('两个都得问！')),
  picture('waves', art.sage.whole('happy', 'waving'), {}, says('等等为师！')),
  picture('forgotten', art.sage.whole('shocked', 'holding', art.gourd()), {}, says('我的丹呢？'), node('confetti', {}, confettiRain())),
  picture('cries', art.sage.whole('crying', 'holding', art.gourd())),
);
/**
 * Inactive until the controller's tooLate turns it on; it lies over the tray, at the same place.
 */
const bang = picture('bang', art.soot(), at(0, -262, { active: false }), outlined('word', '炸炉了！', 46, at(0, -74)));

const pill = art.pill();
/**
 * Two rows of four: i % 4 gives x -81, -27, 27 and 81, and pills 0 to 3 form the upper row. With
 * its radius a row reaches about 109 to either side, just within the tray's inner oval of 112.
 */
const target = node(
  'target',
  at(0, -236),
  Array.from({ length: 8 }, (_, i) => picture(`pill${i}`, pill, at(((i % 4) - 1.5) * 54, i < 4 ? 28 : -28))),
);
/**
 * The first answer stands for the elder and the second for the younger, in the order of roles and
 * ends.
 */
const Btns = node('Btns', { active: false }, answers(['大徒弟带我飞', '小徒弟带我飞'], -436));

const narrow = { width: 280 } as const;
/** One line: higher ones would hide what they own. */
const wide = { width: 380 } as const;

/**
 * Bubbles and speakers go by the numbers in the lines: 0 and 1 on the ground, 2 and 3 for the same
 * two in the air, hence the higher, wider pair. The list is flattened because ends, pedestals and
 * items are arrays among single nodes. The guide leads from the tray to the fourth thing, at -160,
 * 92.
 */
export default template('516_lv_39', lv516_39_LevelCtrl, {
  lines,
  bubbles: [at(-216, -166, narrow), at(216, -166, narrow), at(-216, -132, wide), at(216, -132, wide)],
  speakers: ['man', 'woman', 'man', 'woman'],
  guide: { from: { x: 0, y: -240 }, to: { x: -160, y: 92 }, hint: '一样东西喂一颗', hintAt: { x: 0, y: -330 } },
  nodes: [
    picture('peak', art.peak()),
    ends,
    pedestals,
    master,
    picture('smoke', art.cloud(110), at(0, 44), forever(2.4, { y: [0, 70], opacity: [0, 200, 0], scale: [0.4, 1] })),
    picture('furnace', art.furnace(), at(0, -54)),
    picture('tray', art.tray(), at(0, -262)),
    target,
    elder,
    younger,
    items,
    bang,
    Btns,
  ].flat(),
  props: { target, breatheItems: [elder, younger], roles: [elder, younger], ends, Btns, master, bang },
});

export { help } from './help';
