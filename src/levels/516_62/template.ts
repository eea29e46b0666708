/*
 * Builds the scene that the level controller plays on and hands it the nodes under the names of
 * its fields. Groups made with `choice` hold alternatives that the controller picks by child
 * number, so their order is part of the contract, as are the node names it looks up by path. The
 * ending is one such group, with the city first and the sty second.
 */
import { heartMark, sweatMark } from '../../art/marks';
import { labelOf, picture, text } from '../../art/nodes';
import { nameTag, shadow } from '../../art/shapes';
import { suitcase } from '../../art/things/boxes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { bodies, bowls, choices, city, graduate, hatOn, head, herself, loudspeaker, outcomes, page, school, sty, valley } from './art';
import { blames, lines } from './lines';
import { lv516_62_LevelCtrl, rounds } from './lv516_62_LevelCtrl';

/** Laid over her face while she speaks. */
const mouth = () => openMouth(herself);

const SIZE = 1.15;
/**
 * Numbers count here: head 0 is the pain she starts with, 1 and 2 follow wrong choices in rounds 1
 * and 2, and cap 0 and 1 belong to the same two rounds. The cap starts with none shown, and the
 * bowls stay hidden until the controller wants them.
 */
const role = node(
  'role',
  at(0, -80),
  picture('shadow', shadow(180), at(0, -326)),
  node(
    'role',
    at(0, -110, { scale: SIZE }),
    choice('boby', {}, 0, ...bodies().map((shown, i) => picture(`pose${i}`, shown))),
    choice(
      'head',
      {},
      0,
      picture('pain', head('hurt'), {}, picture('sweat', sweatMark(54), at(72, 96), beating())),
      picture('worn', head('sad')),
      picture('tired', head('dizzy')),
    ),
    mouth(),
    choice('cap', {}, -1, picture('straw', hatOn('straw', '#f0cf7a')), picture('helmet', hatOn('helmet', '#ffc21f'))),
    choice(
      'tummy',
      at(100, -100, { active: false }),
      1,
      picture('yellow', bowls('#ffc21f')),
      picture('green', bowls('#3f9a78')),
      picture('red', bowls('#e0554a')),
    ),
  ),
);

/**
 * Both cards begin with the same page; showOptions hands over the pictures and names of each
 * round.
 */
const option = (name: string, x: number): NodeDef =>
  picture(name, page(choices[0]?.[0] as Picture), at(x, 0), text('name', '', 42, at(-3, -82), { maxWidth: 172 }));
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: option('item1', -180),
  item2: option('item2', 180),
  instruction: '左右滑动，替她选一条路',
});

const title = text('title', '', 38, at(0, 1), { maxWidth: 380 });
/**
 * Hidden until showOptions writes the first question into it.
 */
const titleNode = picture('titleNode', nameTag(420, 62, '#fff3c4'), at(0, 415, { active: false }), title);
/**
 * The sound check stays on the plate until the first swipe is announced. Its 450 leaves room
 * within the plate's 480.
 */
const announcement = text('news', '喂喂喂，试音，试音', 28, at(0, 1), { maxWidth: 450 });
const speaker = picture('loudspeaker', loudspeaker(), at(-285, 334));

/**
 * One valley for each round, so a new round needs no change here as long as `valley` can draw it.
 */
const seasons = node('seasons', {}, ...rounds.map((_, i) => picture(`year${i}`, valley(i), { active: i === 0 })));
/**
 * Six children for nought to five right answers. The last two share a drawing, so the fifth right
 * answer changes nothing to see.
 */
const schools = choice('school', at(-190, 42), 0, ...[0, 1, 2, 3, 4, 4].map((better, i) => picture(`school${i}`, school(better).sized(330))));
/**
 * Flattening the pairs puts round i at children 2i and 2i + 1, which checkselect relies on. They
 * are anchored at the foot, so pictures of different heights stand on one ground line; x is set
 * anew when one is shown.
 */
const beside = choice(
  'outcomes',
  {},
  -1,
  ...outcomes.flat().map((shown, i) => picture(`outcome${i}`, shown, at(190, -390, { anchorY: 0 }), breathing())),
);

/**
 * The city holds a ready figure of her, but `roleNode` in the sty is empty: the controller fills
 * it at the end.
 */
const end = choice(
  'end',
  { active: false },
  -1,
  node(
    'out',
    {},
    picture('city', city()),
    picture('speaker', loudspeaker(), at(-275, 300)),
    picture('plate', nameTag(440, 56, '#ffffff'), at(40, 300), text('news', '喂喂！城里听得到吗？', 30, at(0, 1))),
    picture('husband', outcomes[4]?.[0] as Picture, at(-140, -170, { scale: 1.2 }), breathing()),
    picture('suitcase', suitcase(false, '#e8805a'), at(-285, -330, { scale: 0.8 })),
    picture('shadow', shadow(190), at(130, -410)),
    picture('herself', bodies()[3] as Picture, at(130, -180, { scale: 1.25 }), breathing(), mouth()),
    picture('heart', heartMark(80), at(-10, 20), beating()),
    ...confettiRain(),
  ),
  node(
    'stuck',
    {},
    picture('sty', sty()),
    picture('speaker', loudspeaker(), at(-285, 334)),
    picture('plate', nameTag(480, 56, '#ffffff'), at(40, 334), text('news', '喜报：隔壁的羊考上大学了', 30, at(0, 1))),
    picture('goat', graduate(), at(205, -290), forever(1.4, { angle: [-2, 2, -2] })),
    node('roleNode', at(-60, -60)),
  ),
);

/**
 * The three bubbles are left, right and middle, in the order of the numbers in the lines. skin_1
 * and skin_2 split the pairs of `choices` into right and wrong pages.
 */
export default template('516_lv_62', lv516_62_LevelCtrl, {
  lines: [...Object.values(lines), ...blames],
  bubbles: [at(-180, -10), at(180, -10), at(0, 0)],
  speakers: { 1: 'woman' },
  guide,
  later: [end],
  nodes: [
    seasons,
    schools,
    picture('plate', nameTag(480, 54, '#ffffff'), at(30, 334), announcement),
    speaker,
    titleNode,
    beside,
    dropNode,
    role,
    TouchNode,
    instruction,
    end,
  ],
  props: {
    role,
    TouchNode,
    dropNode,
    end,
    titleNode,
    title: labelOf(title),
    seasons,
    school: schools,
    outcomes: beside,
    loudspeaker: speaker,
    news: labelOf(announcement),
    skin_1: choices.map(([right]) => page(right)),
    skin_2: choices.map(([, wrong]) => page(wrong)),
  },
});

export { help } from './help';
