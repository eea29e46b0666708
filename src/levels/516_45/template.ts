/*
 * Assembles the nodes of the dressing level from its art and passes them to the controller. The
 * doll carries every piece in both versions, the cards show the same pairs, and the passers stand
 * between the garden and the room. The opening and the ending are full scenes of their own that
 * start inactive and are switched on by the controller, which finds their parts by child index and
 * by name. Renaming or reordering children therefore has to be matched there.
 */
import { doll } from '../../art/doll';
import { onSoles } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, heartMark, rageMark, sweatMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { STANDS } from '../../art/people';
import { kitchen } from '../../art/places/home';
import { shadow } from '../../art/shapes';
import { suitcase } from '../../art/things/boxes';
import { mop } from '../../art/things/household';
import { beating, breathing, confettiRain } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { moodsIn } from '../toolkit/families/swiping/DressCtrl';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { dressingRoom, drive, househusband, husband, optionsOf, outfits, outside, passers, SILL, sportsCar, wife } from './art';
import { lines, mocks } from './lines';
import { lv516_45_LevelCtrl, PASSING } from './lv516_45_LevelCtrl';

/**
 * Each entry names a body part followed by its right and wrong look, the same order as the cards.
 * `mouths` has one more than there are make-ups: the empty look at the end is her bare face. The
 * scale of 1.1 is given to doll and mouths alike, or the lips would slip off the face.
 */
const role = node(
  'role',
  at(0, -363),
  picture('shadow', shadow(170)),
  ...doll(
    wife,
    {
      clothes: ['clothes', ...outfits.clothes],
      socks: ['socks', ...outfits.socks],
      shoe: ['shoes', ...outfits.shoe],
      bag: ['bag', ...outfits.bag],
      make_up: ['head', ...outfits.make_up],
      ...moodsIn(outfits.make_up),
      hair: ['hair', ...outfits.hair],
    },
    onSoles(1.1),
  ),
  node('mouths', {}, ...[...outfits.make_up, {}].map((look) => openMouth(wife.with(look), onSoles(1.1)))),
);

/**
 * `skin_1` holds the seven right cards and `skin_2` the seven wrong ones; both go to the
 * controller, which needs them to be of equal length.
 */
const [skin_1, skin_2] = [optionsOf(0), optionsOf(1)];
const [first] = skin_1 as [Picture];
/**
 * Both cards begin with the right picture of the first round, one 272 to each side of her.
 */
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: picture('item1', first, at(-272, 135)),
  item2: picture('item2', first, at(272, 135)),
  instruction: '滑动人物选择装扮',
});

/**
 * Shared by the window and the happy ending, so a passer looks the same in both. Odd numbers are
 * `delighted`, even ones `happy`. In `fans` below, odd numbers also stand 72 higher and one step
 * back in `z`, forming a second row; from x -135 to 135 all seven fit between the cards.
 */
const smitten = (i: number): Picture => {
  const { who, gift } = passers[i] as (typeof passers)[number];
  return who.whole(i % 2 ? 'delighted' : 'happy', 'holding', gift);
};
/** Between the options, so that these hide nobody's face. */
const fans = node(
  'fans',
  {},
  passers.map(({ who, busy }, i) =>
    choice(
      `fan${i}`,
      at(-135 + i * 45, SILL + 88 + (i % 2) * 72, { active: false, scale: 0.64, z: -(i % 2) }),
      PASSING,
      picture('passing', who.whole('calm', 'holding', busy)),
      picture('smitten', smitten(i), {}, picture('heart', heartMark(64), at(-80, 130), beating())),
      picture('appalled', who.whole('sick', 'gasping'), {}, picture('sweat', sweatMark(60), at(80, 130), beating())),
    ),
  ),
);

/**
 * The controller shows the children by index, 0 for the kitchen and 1 for the dressing room, yet
 * finds the mouths by path, as in `1/husband/mouth`. In the second scene she starts at x -560,
 * outside the picture, and walks in from there.
 */
const startScene = node(
  'startScene',
  { active: false },
  node(
    '1',
    {},
    picture('kitchen', kitchen()),
    picture('suitcase', suitcase(false, '#6f8fa8'), at(300, -330, { scale: 0.8 })),
    picture(
      'husband',
      husband.whole('angry', 'pointingLeft'),
      at(160, -180, { scale: 1.25 }),
      breathing(),
      openMouth(husband),
      picture('mark', angerMark(64), at(80, 140), beating()),
    ),
    picture('wife', wife.whole('shocked', 'holding', icon('cooking', 90)), at(-150, -180, { scale: 1.25 }), breathing()),
    picture('mop', mop(230), at(-290, -270)),
  ),
  node(
    '2',
    {},
    picture('outside', outside()),
    picture('room', dressingRoom()),
    node(
      'role',
      at(-560, 0),
      picture(
        'wife',
        wife.whole('furious', { left: 'hip', right: 'raised' }),
        at(0, -150, { scale: 1.4 }),
        breathing(),
        openMouth(wife),
        picture('fire', rageMark(74), at(-84, 136), beating()),
      ),
    ),
  ),
);

/**
 * The frame shared by both endings. `role` is left empty because the controller puts the dressed
 * doll into it. `ride` starts at -1, showing nothing, and its order of car, then tractor is what
 * the recorded index refers to.
 */
const scene = (name: string, between: NodeDef[], other: NodeDef[], ...more: NodeDef[]): NodeDef =>
  node(
    name,
    {},
    picture('drive', drive()),
    ...between,
    // She and her husband stand in front: the car shows its wheels above their heads.
    choice('ride', at(10, -10), -1, picture('car', sportsCar(), at(0, 108, { scale: 1.15 })), picture('tractor', icon('tractor', 260))),
    node('role', {}),
    node('role2', {}, picture('shadow', shadow(190), at(185, -382)), ...other),
    ...more,
  );
/**
 * The lift by `STANDS` is multiplied by the same 1.15 as the figure, so that his soles come down
 * at -379, the height to which she walks.
 */
const beside = at(185, -379 + STANDS * 1.15, { scale: 1.15 });
/**
 * The controller takes child 0 for a win and child 1 for a loss. When she wins, the passers line
 * up from x -276 to 276 with their gifts; when she loses, they are small and turn their backs. The
 * mouth made for `husband` also fits him in the apron, as only his clothes differ.
 */
const end = node(
  'end',
  { active: false },
  scene(
    'won',
    [...passers.map((_, i) => picture(`fan${i}`, smitten(i), at(-276 + i * 92, 200 + (i % 2) * 26, { scale: 0.74 }), breathing()))],
    [picture('husband', househusband.whole('crying', 'holding', mop(170)), beside, breathing(), openMouth(husband))],
    ...confettiRain(),
  ),
  scene(
    'lost',
    passers.map(({ who }, i) => picture(`fan${i}`, who.whole('calm', 'back'), at(-270 + i * 90, 70 + (i % 3) * 16, { scale: 0.45 }), breathing())),
    [
      picture(
        'husband',
        husband.whole('furious', 'holding', icon('memo', 100)),
        beside,
        breathing(),
        openMouth(husband),
        picture('mark', angerMark(64), at(86, 140), beating()),
      ),
    ],
  ),
);

/**
 * `fans` comes after the garden and before the room, so the passers are seen through the hole in
 * the wall and cut off by the sill. The five bubbles are addressed by position from the lines.
 */
export default template('516_lv_45', lv516_45_LevelCtrl, {
  lines: [...Object.values(lines), ...mocks],
  bubbles: [at(185, 36, { width: 350 }), at(-183, 36, { width: 340 }), at(185, 36, { width: 340 }), at(160, 40, { width: 340 }), at(0, 120)],
  speakers: ['man', 'woman', 'man'],
  guide,
  later: [end],
  nodes: [picture('outside', outside()), fans, picture('room', dressingRoom()), role, dropNode, TouchNode, startScene, instruction, end],
  props: { role, TouchNode, dropNode, end, startScene, fans, skin_1, skin_2 },
});

export { help } from './help';
