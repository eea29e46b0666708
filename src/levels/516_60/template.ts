/*
 * Lays out the stage as trees of nodes and hands them to the controller through `props`. Names,
 * child order and starting states are a contract: the controller finds parts by path, such as
 * `role/mouth0`, and picks looks by child index. The yard is the backdrop of the rounds, the
 * opening scene and the losing end, while the winning end plays at sea. Which look is shown, and
 * when, is decided in the controller alone.
 */
import { angerMark, musicMark } from '../../art/marks';
import { labelOf, picture, text } from '../../art/nodes';
import { nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever, once } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, hidden } from '../toolkit/scene';
import {
  dressed,
  dried,
  fever,
  fur,
  goods,
  grandfatherAt,
  ground,
  heels,
  heirs,
  humbled,
  mouths,
  oldClothes,
  oldFace,
  rejoicing,
  sea,
  sky,
  steelLeg,
  tag,
  tired,
  tub,
  WALL,
  wall,
  warmCoat,
  waves,
  yacht,
  youngFace,
  youngMan,
  youth,
} from './art';
import { lines } from './lines';
import { lv516_60_LevelCtrl } from './lv516_60_LevelCtrl';

/** She stamps her foot at what she is offered. */
const stamping = () => once(0.6, { x: [0, -12, 12, -12, 12, 0] }, { name: 'stamp' });

/**
 * The controller looks everything up under the inner `role`. `skin` must stay old, warm, young, as
 * it is set to 0, 1 or 2. `face` starts at -1, with none chosen, and needs glad before cross and
 * the old pair before the young: young and cross is 2 + 1 = 3.
 */
const role = node(
  'role',
  at(0, -80),
  picture('shadow', shadow(180), at(0, -322)),
  node(
    'role',
    at(0, -110, { scale: 1.15 }),
    picture('beau', youngMan.whole('winking', 'offering'), { active: false }),
    choice('skin', {}, 0, picture('old', oldClothes(), {}, stamping()), picture('warm', warmCoat()), picture('young', youth())),
    picture('leg', steelLeg(), at(23, -153, { active: false, scale: 0.68 })),
    picture('fur', fur(), { active: false }),
    picture('shoe', heels(), { active: false }),
    choice(
      'face',
      {},
      -1,
      picture('glad', oldFace('delighted')),
      picture('cross', oldFace('furious'), {}, picture('mark', angerMark(56), at(76, 130), beating())),
      picture('youngGlad', youngFace('delighted')),
      picture('youngCross', youngFace('furious'), {}, picture('mark', angerMark(56), at(76, 130), beating())),
    ),
    mouths().map((mouth, i) => hidden(picture(`mouth${i}`, mouth))),
    picture('illness', fever(), at(0, 82)),
    node('item', {}),
  ),
);

/**
 * The first round's right thing is only a first filling: `showOptions` passes on the goods of each
 * round, fitted to the same 112, with their names and prices.
 */
const offered = (name: string, x: number): NodeDef =>
  picture(
    name,
    (goods[0] as (typeof goods)[number])[0].fitted(112),
    at(x, 22),
    text('name', '', 27, at(0, -70), { maxWidth: 165 }),
    text('price', '', 28, at(0, -101, { color: 0xc8207a }), { maxWidth: 150 }),
  );
const { TouchNode, guide, instruction } = swipeScene({
  item1: node('item1', {}),
  item2: node('item2', {}),
  instruction: '帮奶奶选择对应的道具',
  hint: '左右滑动，别替奶奶省钱',
});
/**
 * The tags come before the goods so that they lie behind them, at the same x. At zero opacity
 * nothing of the board shows yet.
 */
const dropNode = node(
  'dropNode',
  { opacity: 0 },
  ...[-180, 180].map((x, i) => picture(`tag${i}`, tag(), at(x, 0))),
  offered('item1', -180),
  offered('item2', 180),
);

/**
 * `watch` uses the number of things bought as the index, so three purchases ask for `look3` and a
 * flawless game goes up to 8. The last look is the one for saved money, so new looks belong before
 * it.
 */
const lookOn = heirs.map((looks, i) =>
  choice(`heir${i}`, at(i ? 92 : -92, WALL + 62), 0, ...looks.map((shown, k) => picture(`look${k}`, shown.sized(170)))),
);
/**
 * Must agree with `SAVINGS` and the wording in `pay`, which replaces the whole text. The prices in
 * `rounds` add up to 88888, so buying all eight right things leaves 0.
 */
const savings = text('savings', '存折余额：88888元', 30, at(0, 1), { maxWidth: 360 });
/**
 * `meet` narrows this to nothing, switches from child 0 to child 1 and widens it again, so the
 * rear has to come second.
 */
const portrait = choice('portrait', at(0, 130), 0, picture('front', grandfatherAt('calm')), picture('rear', grandfatherAt(null)));

/**
 * A function, because each setting needs nodes of its own. The rounds leave out its sky and place
 * their own before the heirs, so that the wall covers the heirs from below.
 */
const yard = (): NodeDef[] => [
  picture('sky', sky()),
  picture('wall', wall(), at(0, WALL, { anchorY: 1 })),
  picture('ground', ground(), at(0, -150, { anchorY: 1 })),
];

/**
 * `opening` switches this on and off again. While it is active, `mouthOf` looks for
 * `grandmother/mouth` here for the bubbles that are not `herBubble`.
 */
const startScene = node(
  'startScene',
  { active: false },
  ...yard(),
  picture('turnips', dried().sized(300), at(-150, 90)),
  picture('portrait', grandfatherAt('calm'), at(170, 100)),
  picture('shadow', shadow(200), at(0, -412)),
  picture('grandmother', tired(), at(0, -170, { scale: 1.35 }), breathing(), hidden(picture('mouth', mouths()[0] as Picture))),
);
/**
 * Child 0 is old and child 1 young, and each look carries its own mouth, since `mouthOf` takes the
 * child by age and then its `mouth`.
 */
const inTheEnd = (place: Place, looks: readonly Picture[]): NodeDef =>
  choice(
    'grandmother',
    place,
    0,
    ...looks.map((shown, i) => picture(`look${i}`, shown, {}, breathing(), hidden(picture('mouth', mouths()[i] as Picture)))),
  );
/**
 * Winning first, losing second, as `mouthOf` indexes them by `isfail`. The same two nodes stand in
 * `end` below and go into `props`.
 */
const selves = [inTheEnd(at(-40, 130, { scale: 1.2 }), dressed()), inTheEnd(at(0, -262, { scale: 1.05 }), humbled())] as const;
const [rejoicingSon, rejoicingWife] = rejoicing() as [Picture, Picture];
/**
 * `gameEnd` shows child 0 for a win and child 1 for a loss. Aboard, the hull comes after the
 * people so that it hides them from below.
 */
const end = choice(
  'end',
  { active: false },
  -1,
  node(
    'sea',
    {},
    picture('sea', sea()),
    node(
      'yacht',
      at(0, -60),
      forever(3, { y: [0, 14, 0], angle: [-1, 1, -1] }),
      picture('captain', youngMan.with({ hat: 'cap', hatColour: '#e0258a' }).whole('happy', 'saluting'), at(190, 110), breathing()),
      picture('portrait', grandfatherAt(null), at(-235, 60)),
      selves[0],
      picture('yacht', yacht(), at(0, -120)),
      text('name', '享福号', 50, at(30, -130, { color: 0xffffff })),
    ),
    picture('waves', waves(), at(0, -230, { anchorY: 1, scaleX: 1.08 }), forever(3, { x: [-20, 20, -20] })),
    picture('tub', tub(), at(160, -340, { scale: 1.2 }), forever(2, { angle: [-4, 4, -4], x: [-16, 16, -16] })),
    picture('music', musicMark(80, '#ffd23e'), at(95, 230), beating()),
    ...confettiRain(),
  ),
  node(
    'home',
    {},
    ...yard(),
    picture('son', rejoicingSon, at(-240, -40), forever(0.8, { y: [0, 26, 0] })),
    picture('wife', rejoicingWife, at(240, -40), forever(0.8, { y: [26, 0, 26] })),
    picture('plate', nameTag(430, 54, '#fff3c4'), at(0, 290), text('savings', '存折归我们啦！', 32, at(0, 1))),
    picture('shadow', shadow(170), at(0, -454)),
    selves[1],
  ),
);

/**
 * `bubbles` and `speakers` share the indices of `home`, `sea` and `her` in `lines`. The keys of
 * `props` are the controller's field names, and `skin_1` and `skin_2` are read by round, so
 * `goods` has to keep the order of `rounds`.
 */
export default template('516_lv_60', lv516_60_LevelCtrl, {
  lines,
  bubbles: [at(0, 60), at(-40, 296), at(0, -10)],
  speakers: ['old', 'woman', 'woman'],
  guide,
  later: [end],
  nodes: [
    picture('sky', sky()),
    ...lookOn,
    ...yard().slice(1),
    picture('passbook', nameTag(390, 54, '#fff3c4'), at(0, 420), savings),
    picture('turnips', dried(), at(-250, 150)),
    portrait,
    dropNode,
    role,
    TouchNode,
    startScene,
    instruction,
    end,
  ],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    startScene,
    selves,
    heirs: lookOn,
    savings: labelOf(savings),
    portrait,
    skin_1: goods.map(([right]) => right.fitted(112)),
    skin_2: goods.map(([, wrong]) => wrong.fitted(112)),
  },
});

export { help } from './help';
