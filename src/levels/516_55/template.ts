/*
 * Builds the node tree for the level with the wife, her husband's wedding photo, the two options,
 * the opening scene and both endings. The controller reaches into it by names and child positions,
 * so the order inside a choice is part of the contract. Cards are handed over as two lists with
 * one entry for each round, the right ones and the wrong ones.
 */
import { doll } from '../../art/doll';
import { icon } from '../../art/icon';
import { angerMark, questionMark } from '../../art/marks';
import { labelOf, picture, text } from '../../art/nodes';
import { FIGURE } from '../../art/people';
import { livingRoom } from '../../art/places/home';
import { nameTag, shadow } from '../../art/shapes';
import { suitcase } from '../../art/things/boxes';
import { beating, breathing, confettiRain } from '../../art/things/moving';
import { at, node } from '../../engine';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { boudoir, choices, doomedWall, flowerWall, husband, outfits, penitent, registry, rival, weddingPhoto, wife } from './art';
import { gloats, lines } from './lines';
import { lv516_55_LevelCtrl } from './lv516_55_LevelCtrl';

const SIZE = 1.2;
const body = at(0, -97, { scale: SIZE });
/** A mood in each make-up, and without one. */
const faces = (mood: 'happy' | 'sad') => [...outfits.make_up.map((look) => ({ ...look, mood })), { extras: [], mood }] as const;

/**
 * The wall comes first so that it stands behind her, then the shadow, then the doll. The names
 * wall, clothes, shoe, bag, make_up and hair are those that the controller's rounds use as pieces.
 * With -1 no wall is chosen yet.
 */
const role = node(
  'role',
  at(0, -80),
  choice('wall', at(0, -88), -1, picture('flowers', flowerWall()), picture('doomed', doomedWall())),
  picture('shadow', shadow(170), at(0, -318)),
  ...doll(
    wife,
    {
      clothes: ['clothes', ...outfits.clothes],
      shoe: ['shoes', ...outfits.shoe],
      bag: ['bag', ...outfits.bag],
      make_up: ['head', ...outfits.make_up],
      joy: ['head', ...faces('happy')],
      face: ['head', ...faces('sad')],
      hair: ['hair', ...outfits.hair],
    },
    body,
  ),
);

/**
 * Both options start with the same card and an empty name. The controller hands over the names
 * each time it shows the options.
 */
const option = (name: string, x: number) => picture(name, choices[0][0], at(x, 0), text('name', '', 32, at(0, -72), { maxWidth: 160 }));
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: option('item1', -180),
  item2: option('item2', 180),
  instruction: '左右滑动选择合适的穿搭',
});

/**
 * The controller shows the child whose index is the number of right answers so far: after the
 * third it is 3, shy, and after all seven it is 7, hurt. The last child, happy, is for mistakes
 * and for lost time, so a new mood must go in before it.
 */
const portrait = choice(
  'portrait',
  at(0, 0),
  0,
  ...(['smug', 'suspicious', 'shocked', 'shy', 'scared', 'sad', 'crying', 'hurt', 'happy'] as const).map((mood) => picture(mood, weddingPhoto(mood))),
);
/**
 * These words stand there until the controller judges the first round or time runs out.
 */
const thought = text('thought', '百年好合', 30, at(0, 1), { maxWidth: 320 });
/**
 * The controller shakes the portrait's parent, which is this node, so picture and plate swing
 * together.
 */
const photo = node('photo', at(0, 385), portrait, picture('plate', nameTag(350, 46, '#ffe7a8'), at(0, -94), thought));

/**
 * Child 0 of each is shown first, and the controller switches both to child 1 after the husband's
 * line. Only the two who speak here, angry and done, have a mouth to open.
 */
const startScene = node(
  'startScene',
  { active: false },
  picture('room', livingRoom('night')),
  picture('suitcase', suitcase(false, '#8f7fc4'), at(290, -330, { scale: 0.8 })),
  choice(
    'husband',
    at(150, -165, { scale: 1.3 }),
    0,
    picture(
      'angry',
      husband.whole('angry', 'pointingLeft'),
      {},
      breathing(),
      openMouth(husband),
      picture('mark', angerMark(64), at(78, 140), beating()),
    ),
    picture('puzzled', husband.whole('shocked'), {}, breathing(), picture('mark', questionMark(64), at(78, 140), beating())),
  ),
  choice(
    'wife',
    at(-150, -165, { scale: 1.3 }),
    0,
    picture('shocked', wife.whole('shocked', 'holding', icon('steaming-bowl', 80)), {}, breathing()),
    picture('done', wife.whole('smug', 'handsOnHips'), {}, breathing(), openMouth(wife)),
  ),
);

/**
 * Lies on the dark panel that the registry hangs at the same height, 365. The limit of 490 keeps
 * the words inside its 504.
 */
const screen = (words: string) => text('screen', words, 34, at(0, 365, { color: 0xffb03a }), { maxWidth: 490 });

/**
 * The controller picks won as child 0 and lost as child 1. In each, role is an empty node for the
 * wife, and role2 groups everything that comes in from the other side.
 */
const end = node(
  'end',
  { active: false },
  node(
    'won',
    {},
    picture('office', registry()),
    screen('离婚请先取号，前面还有520人'),
    node('role', {}),
    node(
      'role2',
      {},
      picture('shadow', shadow(210), at(170, -384)),
      picture('husband', penitent(), at(170, -390, { scale: 1.2, anchorY: 0 }), breathing(), openMouth(husband, at(0, 352 - FIGURE.height / 2))),
    ),
    ...confettiRain(),
  ),
  node(
    'lost',
    {},
    picture('office', registry()),
    screen('今日特惠：二婚登记，第二对半价'),
    node('role', {}),
    node(
      'role2',
      {},
      picture('husband', husband.whole('dizzy', 'carrying', icon('shopping-bags', 120)), at(255, -130, { scale: 1.05 }), breathing()),
      picture('rival', rival.whole('happy', 'pointingLeft'), at(120, -190, { scale: 1.2 }), breathing(), openMouth(rival)),
    ),
  ),
);

/**
 * Bubbles and speakers follow the numbers in the lines: 0 husband, 1 wife, 2 the husband who is
 * sorry, 3 the rival.
 */
export default template('516_lv_55', lv516_55_LevelCtrl, {
  lines: [...Object.values(lines), ...gloats],
  bubbles: [at(150, 60), at(-150, 60), at(170, -20), at(120, 20)],
  speakers: ['man', 'woman', 'man', 'woman'],
  guide,
  later: [end],
  nodes: [picture('room', boudoir()), photo, role, dropNode, TouchNode, startScene, instruction, end],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    startScene,
    portrait,
    thought: labelOf(thought),
    skin_1: choices.map(([right]) => right),
    skin_2: choices.map(([, wrong]) => wrong),
  },
});

export { help } from './help';
