/*
 * Builds the node tree of the dressing level and hands it to its controller. The pictures come
 * from the art module, and the nodes in `props` are the ones the controller works with as its
 * fields. It finds many others by name or by child index, so names and the order of children are
 * part of the contract. The opening scene, the smoke, the card for lost time and the ending start
 * inactive and are switched on by the controller.
 */
import { doll } from '../../art/doll';
import { onSoles } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, heartMark, sweatMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { STANDS } from '../../art/people';
import { bathroom } from '../../art/places/home';
import { shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, once } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { moodsIn } from '../toolkit/families/swiping/DressCtrl';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { girl, hidingPlaces, mother, optionsOf, outfits, puff, salon, son, twin } from './art';
import { lines } from './lines';
import { AWAY, lv630_18_LevelCtrl } from './lv630_18_LevelCtrl';

const SIZE = 1.2;
/** The floor on which they stand: figures grow from their soles. */
const FLOOR = -408;

/**
 * Stays hidden until `dress` plays it over each change; it grows while fading to nothing, which
 * covers the swap of clothes.
 */
const smoke = picture(
  'smoke',
  puff(),
  at(0, 200, { active: false }),
  once(0.6, { scale: [0.5, 1.1, 1.3], opacity: [255, 220, 0] }, { name: 'puff' }),
);
/**
 * The keys become the names by which the controller reaches the parts. `mouths` holds one mouth
 * for each make-up in the order light, clown, bare, because `mouthOf` uses the index of the active
 * child of `makeup` to pick one.
 */
const role = node(
  'role',
  {},
  picture('shadow', shadow(180)),
  ...doll(
    girl,
    {
      clothes: ['clothes', ...outfits.clothes],
      shoes: ['shoes', ...outfits.shoes],
      necklace: ['necklace', ...outfits.necklace],
      hair: ['hair', ...outfits.hair],
      makeup: ['head', ...outfits.makeup],
      ...moodsIn(outfits.makeup),
      hat: ['hat', ...outfits.hat],
      gloves: ['gloves', ...outfits.gloves],
    },
    onSoles(SIZE),
  ),
  node(
    'mouths',
    onSoles(SIZE),
    [...outfits.makeup, {}].map((look, i) => picture(`${i}`, girl.with(look).mouth(), { active: false })),
  ),
  smoke,
);

/**
 * Right pictures and wrong pictures, both in the order of the rounds.
 */
const [skin_1, skin_2] = [optionsOf(0), optionsOf(1)];
/**
 * The cast only tells the compiler that a first element exists; it does, as `optionsOf` returns
 * one picture for each entry of `parts`.
 */
const [first] = skin_1 as [Picture];
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: picture('item1', first, at(-180, 150)),
  item2: picture('item2', first, at(180, 150)),
  instruction: '左右滑动，帮她换装',
});

/**
 * Child `i` belongs to round `i`: the controller picks the place by `gamestep`, so there must be
 * as many places as rounds.
 */
const spies = node(
  'spies',
  {},
  hidingPlaces.map(([empty, spied, x, y, scale], i) => {
    // Drawn ahead because its width also sets where the marks go. The clock is 130 wide at x 296,
    // so its mark sits at -(65 + 6) = -71; the curtain is 170 wide at x -180 and gets 91.
    const spying = spied('suspicious');
    /** Towards the middle, where there is room. */
    const beside = (spying.width / 2 + 6) * (x > 0 ? -1 : 1);
    // The order has to match AWAY, SPYING, TAKEN and APPALLED. The curtain has no empty picture,
    // as the salon already shows one, but still needs a bare node to keep index 0 filled.
    return choice(
      `place${i}`,
      at(x, y, { scale }),
      AWAY,
      empty ? picture('away', empty) : node('away', {}),
      picture('spying', spying),
      picture('taken', spied('delighted'), {}, picture('photo', icon('camera-with-flash', 84), at(beside, 20), beating())),
      picture('appalled', spied('sick'), {}, picture('sweat', sweatMark(60), at(beside, 50), beating())),
    );
  }),
);

/**
 * In `her`, child 0 is shown first and the controller switches to child 1 for her answer.
 * `mouthOf` looks for the mouths under `son` and `her/shocked`.
 */
const startScene = node(
  'startScene',
  { active: false },
  picture('bathroom', bathroom()),
  picture('son', son.whole('happy', 'holding', icon('mobile-phone', 60)), at(150, -190, { scale: 1.25 }), breathing(), openMouth(son)),
  choice(
    'her',
    at(-140, -190, { scale: 1.25 }),
    0,
    picture('brushing', girl.whole('calm', 'thinking', icon('toothbrush', 70)), {}, breathing()),
    picture('shocked', girl.whole('shocked', 'cheering'), {}, breathing(), openMouth(girl)),
  ),
);

/**
 * `main` is left empty because `gameEnd` puts a copy of the dressed girl there, and it moves
 * `main` and `villain` in from the two sides. The hiding places appear in their empty form; the
 * curtain, having none, is skipped.
 */
const scene = (name: string, he: NodeDef, she: NodeDef, ...more: NodeDef[]): NodeDef =>
  node(
    name,
    {},
    picture('salon', salon()),
    ...hidingPlaces.flatMap(([empty, , x, y, scale], i) => (empty ? [picture(`place${i}`, empty, at(x, y, { scale }))] : [])),
    he,
    node('floor', at(0, FLOOR - 70), node('main', {})),
    node('ground', at(0, FLOOR), node('villain', {}, picture('shadow', shadow(200), at(180, 0)), she)),
    ...more,
  );
/**
 * Used for the mother in both endings. The height is multiplied by the same 1.3 as her scale, so
 * change the two together.
 */
const beside = at(180, STANDS * 1.3, { scale: 1.3 });
/**
 * The controller chooses by index, 0 for lost and 1 for won, so this order must stay.
 */
const end = node(
  'end',
  { active: false },
  scene(
    'lost',
    picture('son', son.whole('crying', 'hidingFace'), at(20, 10, { scale: 0.9 }), breathing()),
    picture('mother', mother.whole('furious', 'pointingRight'), beside, openMouth(mother), picture('mark', angerMark(64), at(-92, 60), beating())),
  ),
  scene(
    'won',
    picture('son', son.whole('delighted', 'cheering'), at(20, 10, { scale: 0.9 }), breathing()),
    picture(
      'mother',
      twin.whole('delighted', 'holding', icon('mobile-phone-with-arrow', 80)),
      beside,
      openMouth(twin),
      picture('mark', heartMark(64), at(98, 70), beating()),
    ),
    ...confettiRain(),
  ),
);

/**
 * Faded in by `onLost` when time runs out, unless the ending is already showing.
 */
const late = node(
  'late',
  at(0, 310, { active: false }),
  picture('card', field(560, 220, '#fffaf0', 30)),
  picture('mother', mother.bust('sleeping', 170), at(-176, 4), breathing()),
  text('words', '等你挑完衣服，\n阿姨都睡着了', 40, at(76, 0), { lineHeight: 1.4 }),
);

/**
 * Bubbles and speakers are matched by index to the speakers in the lines: 0 the son, 1 her answer
 * to him, 2 her thoughts while dressing, 3 the mother.
 */
export default template('630_lv_18', lv630_18_LevelCtrl, {
  lines,
  pace: 0.25,
  bubbles: [at(150, 40), at(-140, 40), at(0, 20, { width: 220 }), at(180, 80)],
  speakers: ['man', 'woman', 'woman', 'woman'],
  guide,
  later: [end],
  nodes: [picture('salon', salon()), spies, node('floor', at(0, FLOOR), role), dropNode, TouchNode, startScene, late, instruction, end],
  props: { role, TouchNode, dropNode, end, startScene, smoke, spies, late, skin_1, skin_2 },
});

export { help } from './help';
