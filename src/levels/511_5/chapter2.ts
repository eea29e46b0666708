/*
 * Stages the second chapter: the friend at the door, the lamplit parlour, the search for things
 * and the telescope turned on the moon. Things that appear later, such as the scissors, the halos
 * and the departing monsters, already stand in the tree and begin inactive. The controller is
 * given the scene parent, the endings and the rules, and reaches the rest from there. Much of the
 * setup, including the lines, bubbles and sounds, is shared with the first chapter.
 */
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import type { Mood, Person, PoseName } from '../../art/people';
import { beating, forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { at, component, Mask, type NodeDef, node } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { template } from '../toolkit/frame';
import { ruleBook } from '../toolkit/RuleBook';
import { choice } from '../toolkit/scene';
import {
  coffeeTable,
  colourButton,
  cupboard,
  cutOpen,
  eyepiece,
  fatherOff,
  friend,
  halo,
  heroine,
  motherOff,
  offDuty,
  paperBall,
  parlour,
  plush,
  pressedRing,
  redMoon,
  redSky,
  script,
  yellowMoon,
} from './art';
import { lines } from './lines';
import { lv511_5_2_levelCtrl } from './lv511_5_2_levelCtrl';
import { atTheDoor, bed, bubbles, mouth, pages, sounds, standing } from './scenes';

/** The two of them among the lamps. */
const together = (name: string, moods: readonly [Mood, Mood], poses: readonly [PoseName, PoseName], ...things: NodeDef[]): NodeDef =>
  node(
    name,
    {},
    picture('parlour', parlour()),
    ...things,
    standing('girl', heroine.whole(moods[0], poses[0]), -196, {}, mouth(heroine)),
    standing('friend', friend.whole(moods[1], poses[1]), 226, {}, mouth(friend)),
  );

/**
 * The opening and the paper ball share one hidden node, so both appear together when it is
 * activated. The ball comes second and so lies on top of the stuffing.
 */
const rabbit = picture(
  'rabbit',
  plush(),
  at(-4, 40),
  node(
    'open',
    { active: false },
    picture('belly', cutOpen(), at(0, -46)),
    picture('spitball', paperBall(), at(0, -40, { width: 74, height: 70 }), forever(0.8, { scale: [1, 1.14, 1] })),
  ),
);
/**
 * Has a size of its own because its two states are children. At a scale of 0.84 it covers about
 * 145 to 347 across.
 */
const cabinet = choice(
  'cabinet',
  at(246, -30, { scale: 0.84, width: 240, height: 190 }),
  0,
  picture('shut', cupboard(false)),
  picture('open', cupboard(true)),
);
/**
 * Lies within the cupboard's area, as the sunglasses do, but beside it in the tree. It therefore
 * keeps its own size, and must stay hidden while the doors are shut.
 */
const scissor = picture('scissor', icon('scissors', 76), at(208, -32, { active: false }));
const sunglasses = picture('sunglasses', icon('sunglasses', 78), at(286, -26, { active: false }));
/**
 * The scene named telescope further down is another node. The two share a name but have different
 * parents, so a search by name must start from the right one.
 */
const telescope = picture('telescope', icon('telescope', 170), at(14, -300));

/**
 * Small things come after the cupboard so that they are drawn over it. The girl has two states in
 * order, without and with sunglasses, both anchored at the feet so that she does not jump when
 * they change.
 */
const hunt = node(
  'hunt',
  {},
  picture('parlour', parlour()),
  telescope,
  rabbit,
  cabinet,
  scissor,
  sunglasses,
  choice(
    'girl',
    at(-196, -452, { scale: 0.96 }),
    0,
    picture('bare', heroine.whole('suspicious', 'thinking'), { anchorY: 0 }, mouth(heroine)),
    picture('glasses', heroine.with({ extras: ['sunglasses'] }).whole('smug', 'handsOnHips'), { anchorY: 0 }),
  ),
  standing('friend', friend.whole('happy', 'pointingUp'), 226),
);

/**
 * One centre for the sky, the halos, both moons and the monsters. It is spread into new objects
 * where more settings are needed, so the shared one is never altered.
 */
const moon = at(0, 180);
/**
 * The order sets the places from left to right: (i - 1) * 168 gives -168, 0 and 168. The caption
 * doubles as the name of the button's node, so rewording it renames the node too.
 */
const colours = [
  ['#f0302c', '红'],
  ['#3fb84f', '绿'],
  ['#3f7fe8', '蓝'],
] as const;
/**
 * Offsets are measured from the moon's centre, because the node that holds them stands there.
 */
const monsters: readonly (readonly [Person, x: number, y: number])[] = [
  [motherOff, -110, 90],
  [fatherOff, 120, 40],
  [motherOff.with({ skin: '#c99a4f' }), 0, 120],
];
/**
 * The sky is cut to 600 by 600 by its mask, and the eyepiece then covers what lies outside the
 * round hole. The violet halo is listed before the red moon and glows behind it, while the pale
 * one follows the yellow moon and lies over it. The monsters come after the eyepiece, so its rim
 * does not cut them off.
 */
const watching = node(
  'telescope',
  {},
  node('sky', { ...moon, width: 600, height: 600 }, component(Mask), picture('stars', redSky())),
  picture('g', halo('#b05cff'), { ...moon, active: false }),
  picture('moon', redMoon(), moon),
  picture('hy', yellowMoon().sized(336), { ...moon, active: false }),
  picture('gy', halo('#fff3b0'), { ...moon, active: false, scale: 1 }),
  picture('eyepiece', eyepiece()),
  picture('girl', heroine.with({ extras: ['sunglasses'] }).bust('delighted', 200), at(-236, -222)),
  picture('friend', friend.bust('happy', 190), at(236, -222)),
  node(
    'bw',
    { ...moon, active: false },
    monsters.map(([who, x, y], k) =>
      // As large as they get, so that they are drawn finely enough.
      node(`monster${k}`, at(x, y), picture('near', offDuty(who), { width: 390, height: 570 }, outlined('words', '收工！', 78, at(0, -236)))),
    ),
  ),
  node(
    'btns',
    {},
    colours.map(([colour, caption], i) =>
      picture(
        `${caption}`,
        colourButton(colour),
        at((i - 1) * 168, -404),
        picture('pressed', pressedRing(), at(0, 6, { active: false })),
        outlined('caption', caption, 48, at(0, 8)),
      ),
    ),
  ),
);

/**
 * Passed to its scene after the table, so the beating note lies on the table top and not under it.
 */
const rect = picture('rect', ruleNote(96), at(0, -196), beating());

/**
 * Nothing shows at first, since -1 matches no child. In the refusal the dark block covers the
 * parlour but not the girl, who is drawn after it. The friend's message in the dream starts
 * hidden.
 */
const ENDs = choice(
  'ENDs',
  {},
  -1,
  node(
    'refused',
    {},
    node(
      'scene',
      {},
      picture('parlour', parlour()),
      block('dark', 0x4a0f24, 720, 1700, { opacity: 120 }),
      standing('girl', heroine.whole('crying', 'hidingFace'), 0),
    ),
    node(
      'mother',
      at(-166, 10),
      picture(
        'actor',
        motherOff.whole('delighted', 'cheering'),
        { scale: 1.2 },
        picture('script', script(), at(0, -84), text('part', '自由\n发挥', 36, at(0, 4), { lineHeight: 1.2 })),
      ),
    ),
    node('father', at(190, -4), picture('actor', fatherOff.whole('smug', 'handsOnHips'), { scale: 1.55 })),
  ),
  bed(
    'dream',
    'day',
    picture(
      'message',
      field(330, 104, '#ffffff', 26),
      at(166, -252, { active: false }),
      text('words', '小满：醒啦？\n那三十块呢？', 34, {}, { lineHeight: 1.3 }),
    ),
  ),
);

/**
 * Whatever together receives after the poses goes between the parlour and the two girls, so the
 * table and the note stay behind them.
 */
const mapscenes_parent = node(
  'scenes',
  {},
  atTheDoor(
    'door',
    picture('visitor', friend.whole('furious', 'handsOnHips'), at(0, -8), mouth(friend, {}), picture('leaf', icon('fallen-leaf', 54), at(30, 152))),
    'scared',
  ),
  together('inside', ['happy', 'talking'], ['cheering', 'shrugging']),
  together('note', ['suspicious', 'shocked'], ['thinking', 'pointingLeft'], picture('table', coffeeTable(), at(0, -250)), rect),
  hunt,
  watching,
);

const { book, rules } = ruleBook(pages(), at(-296, 412), { keepsButton: false });

/**
 * The guide starts and ends at the same point, 100, 100, so it marks a spot to tap, whereas in the
 * first chapter it travels.
 */
export const chapter2 = template('511_lv_5_2', lv511_5_2_levelCtrl, {
  bundle: '511_5',
  lines,
  bubbles,
  speakers: { 1: 'woman', 5: 'woman', 6: 'man' },
  guide: { from: { x: 100, y: 100 }, to: { x: 100, y: 100 }, hint: '点门，看看是谁', hintAt: { x: 90, y: -190 } },
  music: 'lv511_bgm',
  sounds,
  nodes: [node('taps', { width: 2000, height: 3000 }, component(ShowTapOnRect)), block('night', 0x1a0a14, 720, 1700), mapscenes_parent, ENDs, book],
  props: { mapscenes_parent, ENDs, rule: rules },
});
