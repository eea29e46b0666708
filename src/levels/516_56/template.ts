/*
 * Builds the scenes of the level as a tree of nodes and hands it to the template together with the
 * lines, the bubbles and the controller. The controller finds parts by child name and picks
 * variants by child index, so the names and the order inside each choice are a contract with it.
 * Figures that speak carry an open mouth made from the same person. The props at the end tie the
 * nodes to the controller's fields.
 */
import { doll } from '../../art/doll';
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { questionMark, sweatMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { STANDS } from '../../art/people';
import { PLACE } from '../../art/places';
import { street, yard } from '../../art/places/outdoors';
import { nameTag, shadow, thought } from '../../art/shapes';
import { suitcase } from '../../art/things/boxes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { moneySack } from '../../art/things/treasure';
import { fortune } from '../../art/things/wall';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { speechBubble } from '../toolkit/bubbles';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, figure, openMouth } from '../toolkit/scene';
import { baskets, city, daughter, farAway, father, hills, inHand, mother, noodleShop, noodles, outfits, pole, sheetWorn, wrongThings } from './art';
import { lines } from './lines';
import { lv516_56_LevelCtrl } from './lv516_56_LevelCtrl';

/**
 * One face for each look of the head, then a plain one at the end. The controller shows child 2
 * before the soap and child 0 or 1 after it, so the plain face is found there as long as
 * outfits.head holds two looks.
 */
const faces = (mood: 'happy' | 'sad') => [...outfits.head.map((look) => ({ ...look, mood })), { mood }] as const;
/**
 * The prop is placed at this hand, with STANDS added to its y because the origin of role lies at
 * her soles.
 */
const hand = daughter.handAt('modelling', 'right');

/** A sheet is none of the clothes that people can wear, so it is drawn for this level. */
const inSheet = (part: NodeDef): NodeDef =>
  part.name === 'clothes'
    ? { ...part, children: part.children.map((worn, i) => (i === 1 ? picture('1', sheetWorn(), { ...part.children[1]?.place }) : worn)) }
    : part;

/**
 * A round names its piece, and the controller shows child 0 of it for a right choice and child 1
 * for a wrong one. The mouths follow the order of head, with the plain look last, because mouthOf
 * takes the mouth at the index of the active head. Mother stays hidden here until takeMother shows
 * her. The prop starts at -1, with neither books nor game in her hand.
 */
const role = node(
  'role',
  {},
  // Who takes mother along need not hit her exactly.
  node('rect', { y: 180, width: 320, height: 460 }),
  picture('shadow', shadow(170), at(0, 4)),
  picture('mom', mother.whole('happy', 'handOnHeart'), at(132, STANDS, { active: false }), breathing()),
  ...doll(
    daughter,
    {
      clothes: ['clothes', ...outfits.clothes],
      shoe: ['shoes', ...outfits.shoe],
      head: ['head', ...outfits.head],
      joy: ['head', ...faces('happy')],
      face: ['head', ...faces('sad')],
      hair: ['hair', ...outfits.hair],
      bag: ['bag', ...outfits.bag],
    },
    ON_SOLES,
  ).map(inSheet),
  node(
    'mouths',
    ON_SOLES,
    [...outfits.head, {}].map((look) => openMouth(daughter.with(look))),
  ),
  choice('prop', at(hand.x, STANDS + hand.y), -1, picture('books', inHand[0]), picture('game', inHand[1])),
);

/**
 * The looks stand in the order of CALLING, PROUD, CROSS and REACHING in the controller. Each needs
 * a mouth, since calmDown stills the mouth of every look. Place and scale equal those that travel
 * sets for the first round.
 */
const momNode = figure(
  'momNode',
  at(-262, 246, { scale: 0.62 }),
  choice(
    'looks',
    {},
    0,
    picture('calling', mother.whole('talking', 'waving'), {}, breathing(), openMouth(mother)),
    picture('proud', mother.whole('happy', 'cheering'), {}, breathing(), openMouth(mother)),
    picture('cross', mother.whole('angry', 'handsOnHips'), {}, breathing(), openMouth(mother)),
    picture(
      'reaching',
      mother.whole('crying', { left: 'out', right: 'out' }),
      {},
      forever(0.7, { y: [0, 26, 0, 0], scaleY: [1, 1.03, 0.96, 1] }),
      openMouth(mother),
    ),
  ),
);
/**
 * Hidden by calmDown during the opening; callOut fills in the words and shows it until calmDown
 * runs again.
 */
const call = speechBubble('call', at(-240, 346, { width: 400 }));
/**
 * Anchored at its lower edge, so it grows upwards from a fixed line while travel scales it from
 * 0.35 in the first round to 1 in the last.
 */
const town = picture('city', city(), at(225, 104, { anchorY: 0 }));

/**
 * Listed after the hills but before the stand, so nightfall darkens the landscape and leaves the
 * daughter, her mother and the bubble bright.
 */
const dusk = picture('dusk', field(PLACE.width, PLACE.height, '#1f2a5c', 0), { active: false, opacity: 150 });

/**
 * The names speak of sides, but the first list goes with the right thing of each round and the
 * second with the wrong one. The answer of the round tells on which side the right one is.
 */
const [skin_spleft, skin_spright] = [baskets(0), baskets(1)];
/**
 * Both baskets start with the same picture; showOptions hands over the two pictures and names of
 * the current round.
 */
const basket = (name: string, x: number): NodeDef => picture(name, skin_spleft[0] as Picture, at(x, 0), outlined('name', '', 36, at(0, -112)));
/**
 * dropNode is taken out as things, which leaves its name free for the copy below, where the pole
 * comes first and so hangs behind the baskets.
 */
const {
  TouchNode,
  dropNode: things,
  guide,
  instruction,
} = swipeScene({
  item1: basket('item1', -180),
  item2: basket('item2', 180),
  instruction: '滑动人物选择正确道具',
});
/** Both hang from one pole. */
const dropNode = { ...things, children: [picture('pole', pole(), at(0, 140)), ...things.children] };

/**
 * The same person as a child. Figure and open mouth both come from this version, so that they fit
 * each other.
 */
const little = daughter.with({ age: 'child', rearHair: 'pigtails' });
const startScene = node(
  'startScene',
  { active: false },
  picture('yard', yard()),
  picture('mother', mother.whole('sad', 'handOnHeart'), at(-250, -130, { scale: 1.1 }), breathing()),
  picture('father', father.whole('sad', 'waving'), at(170, -190, { scale: 1.3 }), breathing(), openMouth(father)),
  picture('suitcase', suitcase(false, '#8a6a4a'), at(290, -360, { scale: 0.8 })),
  picture('child', little.whole('crying', 'carrying'), at(-60, -230, { scale: 1.2 }), breathing(), openMouth(little)),
);

const grown = daughter.with({ clothes: 'apron', colour: '#f2b34a', second: '#3f6f9a', rearHair: 'ponytail', extras: [] });
/** Why it is no happy end. */
const regret = picture(
  'regret',
  thought(430, 200),
  at(-130, 202, { active: false }),
  choice(
    'reason',
    at(-116, 26),
    0,
    picture('mother', mother.bust('crying', 110)),
    picture('nothing', questionMark(90)),
    ...wrongThings.map((thing, i) => picture(`thing${i}`, thing.fitted(100))),
  ),
  text('words', '', 34, at(48, 24), { lineHeight: 1.3 }),
);
/**
 * The controller shows child 0, the shop, after a win and child 1, the street, after a loss. The
 * empty role in the street receives a copy of the daughter with all that she chose on the way. The
 * pictures under reason must keep the order of regrets: mother, nothing, then the wrong things by
 * round. A slip in round 2, counted from 0, gives reason 4, which is thing2 here and the lipstick
 * in regrets.
 */
const end = node(
  'end',
  { active: false },
  node(
    'shop',
    {},
    picture('room', noodleShop()),
    outlined('name', '母女面馆', 62, at(0, 370)),
    picture('luck', fortune(130, true), at(30, 235)),
    text('wanted', '招洗碗工\n爸爸优先', 34, at(232, 188)),
    picture('mother', mother.with({ bag: null }).whole('happy', 'handsOnHips'), at(-262, -10, { scale: 1.15 }), breathing()),
    picture('daughter', grown.whole('delighted', 'cheering'), at(-100, -10, { scale: 1.15 }), breathing(), openMouth(grown)),
    picture('counter', noodles(), at(-140, -190)),
    ...[-270, -150, -30].map((x) => picture('noodles', icon('steaming-bowl', 84), at(x, -92))),
    picture(
      'father',
      father.whole('shy', 'thinking'),
      at(220, -190, { scale: 1.25 }),
      breathing(),
      picture('sweat', sweatMark(54), at(76, 130), beating()),
    ),
    ...confettiRain(),
  ),
  node(
    'street',
    {},
    picture('street', street()),
    text('name', '老王大酒楼', 40, at(231, 163, { color: 0xc8342c })),
    picture('banner', nameTag(210, 48, '#d8353a'), at(231, 217), outlined('news', '今日开张！', 32, at(0, 1))),
    node('role', at(-160, -400, { scale: 1.15 })),
    picture(
      'father',
      father.with({ clothes: 'fur', colour: '#c9a05a', hat: 'bandage', hatColour: '#ffffff' }).whole('suspicious', 'shrugging'),
      at(165, -190, { scale: 1.15 }),
      breathing(),
      openMouth(father),
    ),
    picture('money', moneySack(150), at(290, -360)),
    regret,
  ),
);

/**
 * The bubbles follow the speaker numbers in the lines, 0 to 4. The last one sits at height 60 and
 * is raised by 110 to 170 for the shop ending. Later nodes lie over earlier ones, so end comes
 * last to cover the road.
 */
export default template('516_lv_56', lv516_56_LevelCtrl, {
  lines,
  bubbles: [at(-60, -100), at(170, 30), at(0, -80), at(165, 10, { width: 400 }), at(-110, 60)],
  speakers: ['child'],
  guide,
  later: [end],
  nodes: [
    picture('sky', farAway()),
    town,
    picture('hills', hills()),
    dusk,
    node('stand', at(0, -410), role),
    dropNode,
    TouchNode,
    momNode,
    call,
    startScene,
    instruction,
    end,
  ],
  props: { role, TouchNode, dropNode, end, startScene, momNode, call, city: town, dusk, skin_spleft, skin_spright },
});

export { help } from './help';
