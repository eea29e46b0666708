/*
 * Builds the scene's nodes and hands them to the shared template together with the controller. The
 * movable ones are constants because they are needed twice, once in the tree and once in the props
 * through which the controller switches them. Parts with several looks keep these as children,
 * with look 0 visible at the start, and the controller selects a child by number, so the order of
 * children is part of the contract.
 */
import { icon } from '../../art/icon';
import { angerMark, heartMark } from '../../art/marks';
import { labelOf, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { bubble, nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever, once } from '../../art/things/moving';
import { wallMirror } from '../../art/things/wall';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import {
  boyfriend,
  cherryMouth,
  cracks,
  diningRoom,
  eyes as eyesOf,
  faces,
  figures,
  foods,
  garlicNose,
  glassDoor,
  hairs,
  landing,
  legs as legsOf,
  limbs,
  mother,
  plainMouth,
  puff,
  sausageLips,
  skins,
  speakingMouth,
  tableTop,
  waists,
} from './art';
import { lines, WAITS } from './lines';
import { lv516_11_LevelCtrl } from './lv516_11_LevelCtrl';

/**
 * Child 0 is the look before the step, and child n belongs to offer n - 1.
 */
const looks = (name: string, pictures: readonly Picture[]): NodeDef => choice(name, {}, 0, ...pictures.map((shown, i) => picture(`${i}`, shown)));
/** A part in all her skins. */
const skinned = (name: string, draw: (skin: (typeof skins)[number]) => Picture, active = true): NodeDef =>
  node(name, { active }, ...skins.map((skin, i) => picture(`${i}`, draw(skin), { active: i === 0 })));

const neckAndArms = skinned('limbs', limbs);
/**
 * Two choices are nested here: the first step picks the face, the last one the skin inside it. The
 * last step recolours all four faces, hidden ones included, so it need not know which was eaten.
 */
const allFaces = faces.map((face, i) => skinned(`face${i}`, face, i === 0));
const face = node('face', {}, ...allFaces);
const nose = skinned('garlic', garlicNose, false);
/**
 * Plain first, then the order of the menu: offer 0 shows child 1, the cherry mouth.
 */
const features = node(
  'features',
  {},
  picture('plain', plainMouth()),
  picture('cherry', cherryMouth(), { active: false }),
  nose,
  picture('sausage', sausageLips(), { active: false }),
);
const figure = looks('figure', figures());
const waist = looks('waist', waists());
const legs = looks('legs', legsOf());
const hair = looks('hair', hairs());
const eyes = looks('eyes', eyesOf());

const mouth = picture('mouth', speakingMouth(), { active: false });
/**
 * The parts go from back to front: the figure hides the end of the neck, the waist covers the seam
 * of the figure, and the hair lies over the face.
 */
const people = node(
  'people',
  at(-80, -262),
  breathing(),
  picture('shadow', shadow(230), at(0, 4)),
  node('parts', at(0, 292), legs, neckAndArms, figure, waist, face, eyes, features, mouth, hair),
);

/**
 * He speaks only when pleased and his mother only when displeased, so each open mouth hangs in
 * that one look.
 */
const boyfriendSpeaks = openMouth(boyfriend);
const man = choice(
  'man',
  at(156, -58),
  0,
  picture('waiting', boyfriend.whole('calm', 'holding', icon('bouquet', 90)), {}, forever(1.6, { angle: [-2, 2, -2] })),
  picture('displeased', boyfriend.whole('scared', 'holding', icon('wilted-flower', 90)), {}, forever(0.2, { x: [-2, 2, -2] })),
  picture(
    'pleased',
    boyfriend.whole('delighted', 'holding', icon('ring', 84)),
    {},
    breathing(),
    boyfriendSpeaks,
    picture('heart', heartMark(60), at(-64, 150), beating()),
  ),
);
const motherSpeaks = openMouth(mother);
/**
 * Must list its moods in the same order as the boyfriend, since the controller passes one number
 * to both.
 */
const nn = choice(
  'nn',
  at(258, -58),
  0,
  picture('waiting', mother.whole('suspicious', 'crossedArms'), {}, breathing()),
  picture(
    'displeased',
    mother.whole('furious', 'holding', icon('chopsticks', 90)),
    {},
    breathing(),
    motherSpeaks,
    picture('anger', angerMark(50), at(50, 100), beating()),
  ),
  picture('pleased', mother.whole('happy', 'holding', icon('red-envelope', 90)), {}, breathing()),
);
const door = picture('door', glassDoor(), at(215, 6));

/**
 * The controller bounces this node's parent, so that glass, crack and plate move along with the
 * face.
 */
const mirror = choice(
  'faces',
  {},
  0,
  picture('waiting', icon('neutral-face', 84)),
  picture('horrified', icon('face-screaming-in-fear', 84)),
  picture('enchanted', icon('smiling-face-with-heart-eyes', 84)),
);
const crack = picture('crack', cracks(), { active: false });
const verdict = text('verdict', '魔镜', 27, at(0, 1), { maxWidth: 180 });

/**
 * The controller places and scales this outer node for each step, which leaves the puff's own
 * animation of scale undisturbed.
 */
const smog = node(
  'smog',
  at(-80, 200),
  picture('puff', puff().sized(240), { active: false }, once(0.6, { scale: [0.3, 1.1, 1.25], angle: [-20, 20] }, { name: 'puff' })),
);

const scolding = picture('scolding', bubble(316, 88, 'right'), at(194, 214, { active: false }), text('text', WAITS, 31, at(0, 12)));

const foodsp = foods();
/**
 * Its children are the choices themselves, and their position is the pick, so nothing else may be
 * added here.
 */
const items = node(
  'items',
  { active: false },
  ...[0, 1, 2].map((i) =>
    picture(
      `offer${i}`,
      card(190, 164),
      at((i - 1) * 214, -404),
      picture('food', icon('egg', 100), at(0, 22)),
      text('name', '', 29, at(0, -48), { maxWidth: 170 }),
    ),
  ),
);

const triumph = node('triumph', { active: false }, ...confettiRain());

/**
 * Bubbles and mouths are listed by speaker number: girl, boyfriend, mother. In the nodes, the door
 * follows the visitors so that its glass lies in front of them.
 */
export default template('516_lv_11', lv516_11_LevelCtrl, {
  lines,
  bubbles: [at(-100, 318, { width: 476 }), at(148, 112, { width: 330 }), at(262, 112, { width: 330 })],
  mouths: [mouth, boyfriendSpeaks, motherSpeaks],
  guide: { from: { x: -214, y: -420 }, to: { x: 214, y: -420 }, hint: '选一样给她吃', hintAt: { x: 0, y: -298 } },
  later: [triumph],
  nodes: [
    picture('room', diningRoom()),
    picture('landing', landing(), at(215, 6)),
    nn,
    man,
    door,
    node('mirror', at(262, 374), picture('glass', wallMirror()), mirror, crack, picture('plate', nameTag(190, 42), at(0, -82), verdict)),
    people,
    picture('table', tableTop(), at(0, -310, { anchorY: 1 })),
    smog,
    items,
    scolding,
    triumph,
  ],
  props: {
    boby: [[face], [features], [figure], [waist], [legs], [hair], [neckAndArms, ...allFaces, nose]],
    eyes,
    scolding,
    mirror,
    crack,
    verdict: labelOf(verdict),
    smog,
    man,
    nn,
    door,
    items,
    foodsp: foodsp.map((row) => row.map((food) => food.sized(100))),
    triumph,
  },
});

export { help } from './help';
