/*
 * Builds the living room in which she holds up a word while two winged boards come flying, and the
 * scenes before and after it. Start scene, ending, sofa and verdict are there from the outset but
 * inactive, and the level class switches them on in its opening, on a win or on a second mistake.
 * Her moods are children that roleStep picks by number. The word boards are worked out from
 * leveldata, so pictures and answers cannot drift apart.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, brokenHeartMark, heartMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { livingRoom } from '../../art/places/home';
import { bubble, shadow } from '../../art/shapes';
import { blanket } from '../../art/things/beds';
import { lives } from '../../art/things/lives';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { balloons, garland } from '../../art/things/party';
import { progressBar } from '../../art/things/progress';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { LEFT } from '../toolkit/sides';
import { colourBoard, husband, paints, plaque, wife, wing, wordBoard } from './art';
import { lines } from './lines';
import { leveldata, lv516_47_LevelCtrl } from './lv516_47_LevelCtrl';

/**
 * Keeps her equally large in the game, at the start and at the end.
 */
const SIZE = 1.3;

const mouth = (place: Place = {}): NodeDef => openMouth(wife, place);
/**
 * One mouth for each place where she talks, in the order of the speaker numbers: game, start
 * scene, ending. Only the first stands on her soles, like the bodies and faces beside it.
 */
const [speaks, invites, praises] = [mouth(ON_SOLES), mouth(), mouth()] as const;

/**
 * The picture here is just a beginning, since showOptions puts in the word of the round. It has a
 * name of its own because the class also hides it while she reacts.
 */
const handboard = picture('handboard', wordBoard(paints[0], paints[0]), at(0, 96));
/**
 * The order of the children counts. Body 0 holds the board, 1 cheers and 2 is furious; face 0 is
 * glad, 1 is sorry, and -1 shows none, so that the body's own face is seen. After a first mistake
 * only the sorry face is laid over the holding body.
 */
const role = node(
  'role',
  at(0, -175),
  node(
    'role',
    at(0, -232, { scale: SIZE }),
    breathing(),
    picture('shadow', shadow(170), at(0, 6)),
    choice(
      'boby',
      ON_SOLES,
      0,
      picture('holding', wife.whole('calm', 'holding')),
      picture('cheering', wife.whole('delighted', 'cheering')),
      picture('furious', wife.whole('furious', { left: 'hip', right: 'out' }), {}, picture('mark', angerMark(70), at(78, 150), beating())),
    ),
    choice(
      'face',
      ON_SOLES,
      -1,
      picture('glad', wife.head('happy'), {}, picture('mark', heartMark(64), at(84, 140), beating())),
      picture('sorry', wife.head('sad'), {}, picture('mark', brokenHeartMark(64), at(84, 140), beating())),
    ),
    speaks,
    picture('paizi', plaque(), at(0, 100, { active: false, scale: 0.9 })),
    handboard,
  ),
);

/**
 * Anchored at its right edge, the wing turns about its root and not about its middle.
 */
const flapping = (name: string, place: Place): NodeDef => picture(name, wing(), { anchorX: 1, ...place }, forever(0.3, { angle: [-14, 22, -14] }));
/**
 * The right wing is the left one mirrored, which brings its root to the board as well.
 */
const option = (name: string, x: number): NodeDef =>
  picture(name, colourBoard(paints[0]), at(x, 0), flapping('left', at(-100, 10)), flapping('right', at(100, 10, { scaleX: -1 })));
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: option('item1', -180),
  item2: option('item2', 180),
  instruction: '左右滑动找正确的文字颜色',
});

const { progress, bar } = progressBar(at(256, 400));
/**
 * The class takes child 2 - failcount, so child 1 goes first and child 0 last.
 */
const Hps = lives(at(-310, 400));

/**
 * Shown for the two lines of the opening, and put away after the splash.
 */
const startScene = node(
  'startScene',
  { active: false },
  picture('room', livingRoom()),
  picture('husband', husband.whole('calm', 'sitting'), at(130, 50), breathing()),
  picture('wife', wife.whole('winking', 'handsOnHips'), at(-130, -160, { scale: SIZE }), breathing(), invites),
);
/**
 * The two bunches of balloons sway against each other: the left one goes up from 0 to 26 while the
 * right one sinks from 14 to -12.
 */
const end = node(
  'end',
  { active: false },
  picture('room', livingRoom()),
  picture('garland', garland(), at(0, 400)),
  ...[-280, 280].map((x) => picture('balloons', balloons(), at(x, 60, { scale: 1.2 }), forever(2.6, { y: x < 0 ? [0, 26, 0] : [14, -12, 14] }))),
  picture('husband', husband.whole('shocked', 'cheering'), at(150, -170, { scale: SIZE }), breathing()),
  picture('wife', wife.whole('kissing', 'holding', icon('wrapped-gift', 110)), at(-120, -170, { scale: SIZE }), breathing(), praises),
  picture('heart', heartMark(90), at(16, 60), beating()),
  // One for each word, and above the tick.
  picture(
    'prize',
    field(400, 124, '#e8423f', 16),
    at(0, 292, { angle: -2 }),
    picture('paper', field(380, 104, '#fff3d6', 10)),
    text('title', '惊喜大奖', 30, at(0, 26, { color: 0xd8302c })),
    text('what', '洗碗券 12张', 46, at(0, -20, { color: 0xd8302c })),
  ),
  ...confettiRain(),
);

/**
 * No x here, because banish sets it together with scaleX. Unmirrored his head lies on the left; at
 * scaleX -1 it lies on the right, and the blanket, being a child, turns with him.
 */
const banished = node(
  'banished',
  { y: 20, active: false },
  picture('husband', husband.whole('crying', 'lying').sized(290), {}, breathing()),
  picture('blanket', blanket('#f3a08c', 170, 100), at(60, -10)),
);

/** In the right colour she writes the name of the wrong one. */
const wordOf = ({ left, right, answer }: (typeof leveldata)[number]): Picture =>
  answer === LEFT ? wordBoard(paints[right], paints[left]) : wordBoard(paints[left], paints[right]);

/**
 * Stands at x -190, the place to which onLost moves her.
 */
const verdict = picture('verdict', bubble(250, 130), at(-190, 232, { active: false }), text('words', '沙发给你\n铺好了！', 36, at(0, 12)));

/**
 * The list handboard_sp needs one word for each round, as the progress is counted by its length.
 * In the first round the left board is white, the right one blue and the answer right, so wordOf
 * writes the name of paint 0 in the colour of paint 4: the word for white in blue.
 */
export default template('516_lv_47', lv516_47_LevelCtrl, {
  lines,
  bubbles: [at(0, 64, { width: 250 }), at(-130, 76), at(-120, 70)],
  speakers: { 1: 'woman' },
  mouths: [speaks, invites, praises],
  guide,
  later: [end],
  nodes: [picture('room', livingRoom()), banished, dropNode, role, TouchNode, Hps, progress, startScene, verdict, instruction, end],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    Hps,
    handboard,
    startScene,
    banished,
    verdict,
    ProgressBar: bar,
    board_sp: paints.map(colourBoard),
    handboard_sp: leveldata.map(wordOf),
  },
});

export { help } from './help';
