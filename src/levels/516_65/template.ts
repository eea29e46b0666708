/*
 * Builds the scene for a swiping level: a girl in the water below a bank with two anglers, two
 * cards to swipe between, and two endings. The pairs in `things` feed both the card pictures and
 * the wrong things shown on her, so one index ties them together. Parts that belong to a later
 * moment are built here too, but start inactive. The template call at the bottom places each part
 * in the tree and passes the same objects to the controller as props, which is how the controller
 * reaches them.
 */
import { policeman } from '../../art/cast';
import { icon } from '../../art/icon';
import { exclamationMark, sweatMark } from '../../art/marks';
import { labelOf, picture, text } from '../../art/nodes';
import type { Mood, Person, PoseName } from '../../art/people';
import { bubble, nameTag, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever, once } from '../../art/things/moving';
import { handcuffs, megaphone } from '../../art/things/sundries';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { swipeScene } from '../toolkit/families/swiping/SwipeCtrl';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import {
  air,
  belly,
  boss,
  girl,
  helper,
  hero,
  inBubble,
  landingNet,
  looks,
  pool,
  poolside,
  ripple,
  rod,
  SURFACE,
  shark,
  splash,
  struck,
  taken,
  things,
  waterline,
} from './art';
import { lines } from './lines';
import { lv516_65_LevelCtrl } from './lv516_65_LevelCtrl';

/** Where she holds the wrong things. */
const wrongAt = [at(92, 40), at(84, 40), at(108, -70), at(70, 30), at(92, 96), at(0, -50), at(0, -44), at(84, 40), at(60, 30)] as const;
/**
 * Longest side for each wrong thing, under the same index as `wrongAt` and `things`. A further
 * pair in `things` needs an entry here too: the cast below only satisfies the type checker, and a
 * missing size would turn the computed width into NaN.
 */
const sizes = [90, 90, 130, 120, 130, 190, 210, 110, 90] as const;

/**
 * Two levels of choice: the outer one picks the thing, the inner one picks its look and begins
 * with look0. Looks taller than 200 keep their own size. Others are fitted so that the longer side
 * is 120: one of 100 by 150 gets the width 100 / 150 * 120 = 80.
 */
const itemlist1 = choice(
  'itemlist1',
  {},
  -1,
  ...taken.map(({ at: [x, y], shown }, i) =>
    choice(
      `right${i}`,
      at(x, y),
      0,
      ...shown.map((look, k) => picture(`look${k}`, look.height > 200 ? look : look.sized((look.width / Math.max(look.width, look.height)) * 120))),
    ),
  ),
);
/**
 * The child index equals the index in `things`, so wrong3 is the second half of the fourth pair.
 * The outer -1 matches no child, since those count from 0.
 */
const itemlist2 = choice(
  'itemlist2',
  {},
  -1,
  ...things.map(([, thing], i) => {
    // Scales by the longer side, so tall and wide things both stay within their size. With size
    // 190, a thing of 300 by 400 gets fit 0.475 and the width 142.5.
    const fit = (sizes[i] as number) / Math.max(thing.width, thing.height);
    return picture(`wrong${i}`, thing.sized(thing.width * fit), wrongAt[i], once(1, { scaleY: [1, 0.8, 1, 0.8, 1, 0.8, 1] }));
  }),
);

/**
 * Swells in uneven steps, with one dip from 0.8 to 0.7, and finishes at 1.35, larger than it was
 * drawn.
 */
const stomach = picture('stomach', belly(), at(0, -78, { active: false }), once(0.8, { scale: [0.3, 0.8, 0.7, 1.1, 1.35] }));
/**
 * The opacity reaches 0 just as the rise of 70 ends, so the jump back to the start of the loop
 * can't be seen.
 */
const bubbles = picture('bubble', air(), at(-70, 110, { active: false }), forever(1.1, { y: [0, 70], opacity: [255, 0] }));
const herLooks = choice('looks', {}, 0, ...looks().map((shown, i) => picture(`look${i}`, shown)));
/**
 * The swaying sits on an inner node, which leaves the position and angle of `role` itself free for
 * other moves. Whatever she wears or holds is inside the swaying node and so moves with her. The
 * first and last values of the loop are equal, which keeps it from jerking.
 */
const body = node(
  'role',
  at(0, -190),
  node('swaying', {}, forever(3, { angle: [-2, 2, -2], y: [0, 8, 0] }), herLooks, openMouth(girl), stomach, itemlist1, itemlist2, bubbles),
);
/**
 * Its parent stands at -80, so the 80 added here cancels out and the origin lies exactly at
 * SURFACE in the scene. The splash and the ripple fade to nothing within 0.6 seconds, while the
 * waterline has no animation and stays.
 */
const water = node(
  'water',
  at(0, SURFACE + 80, { active: false }),
  picture('waterline', waterline(), at(0, -120)),
  picture('splash', splash(), at(0, 40), once(0.6, { scaleY: [0.1, 1.3, 0.1], opacity: [255, 255, 0] })),
  picture('ripple', ripple(), at(0, 0), once(0.6, { scale: [0.4, 1.3], opacity: [255, 0] })),
);
const attacker = picture('attacker', shark(), at(190, -190, { active: false }), forever(0.8, { x: [0, -26, 0] }));
const lightning = picture('lightning', struck(), at(0, -180, { active: false, scale: 0.9 }), forever(0.16, { x: [-7, 7, -7] }));
/**
 * Positions inside are relative to -80: the body and the shark, both at -190, are at -270 in the
 * scene and therefore level with each other.
 */
const role = node('roleNode', at(0, -80), attacker, body, water, lightning);

/** Lies over a face of any mood while somebody speaks. */
const speaking = (who: Person, size?: number): NodeDef => picture('mouth', size ? who.mouth().sized(size) : who.mouth(), { active: false });

/**
 * Makes one whole figure per pair of mood and pose, and the position in the list becomes the index
 * to pick it by; the first is shown at the start. Each figure carries its own mouth, given the
 * same 190 as the figure so that the two scale alike.
 */
const onBank = (name: string, who: Person, place: Place, ways: readonly (readonly [Mood, PoseName])[]): NodeDef =>
  choice(name, place, 0, ...ways.map(([mood, pose], i) => picture(`mood${i}`, who.whole(mood, pose).sized(190), {}, speaking(who, 190))));
const role2 = onBank('role2', boss, at(-176, SURFACE + 115), [
  ['bored', 'sitting'],
  ['suspicious', 'sitting'],
  ['delighted', 'cheering'],
  ['scared', 'cheering'],
]);
const second = onBank('helper', helper, at(176, SURFACE + 115), [
  ['bored', 'sitting'],
  ['shocked', 'pointingLeft'],
  ['happy', 'cheering'],
  ['crying', 'cheering'],
]);
/**
 * Kept in a variable because it is used twice: as a child of the bubble, and through `labelOf` as
 * the label the controller gets. The maximum width of 244 leaves 13 on either side of the 270 wide
 * bubble.
 */
const murmur = text('words', '', 28, at(0, 13), { maxWidth: 244 });
/**
 * The second rod is the first one's mirror image, by scaleX -1 and the opposite x. Their periods
 * differ, 2.6 and 2.2 seconds, so they don't swing in step.
 */
const rods = [
  picture('rod', rod(icon('bubble-tea')), at(-258, SURFACE + 4), forever(2.6, { angle: [0, 2, 0] })),
  picture('rod2', rod(icon('lipstick')), at(258, SURFACE + 4, { scaleX: -1 }), forever(2.2, { angle: [0, -2, 0] })),
];
const officer = node(
  'officer',
  at(0, SURFACE + 118, { active: false }),
  picture('police', policeman.whole('angry', 'carrying', megaphone(70)).sized(190), {}, breathing(), speaking(policeman, 190)),
  picture('mark', exclamationMark(50), at(76, 60), beating()),
);

/**
 * Both cards begin with the same picture, the right half of the first pair. The pictures for the
 * later rounds are in `skin_1` and `skin_2`.
 */
const option = (name: string, x: number): NodeDef =>
  picture(name, inBubble(things[0]?.[0] as Picture), at(x, 0), text('name', '', 70, at(0, 14, { color: 0xffffff })));
const { TouchNode, dropNode, guide, instruction } = swipeScene({
  item1: option('item1', -180),
  item2: option('item2', 180),
  instruction: '左右拖动帮少女获得氧气',
});

const wet = girl.with({ hair: 'parted', rearHair: 'longStraight' });
/**
 * The order fixes the indices: 0 is the rescue, 1 is the capture. In the capture the net starts at
 * -84 degrees and its turn of 84 cancels that after 0.54 seconds, then it rebounds by 8 and
 * settles. Its anchor lies near the right end of the picture, so it swings about that point and
 * not about its middle.
 */
const end = choice(
  'end',
  { active: false },
  -1,
  node(
    'saved',
    {},
    picture('poolside', poolside()),
    picture('boss', boss.whole('crying', 'holding', handcuffs(90)), at(-250, 50, { scale: 0.95 }), breathing()),
    picture('helper', helper.whole('sad', 'holding', handcuffs(90)), at(-120, 76, { scale: 0.9 }), breathing()),
    picture('police', policeman.whole('happy', 'saluting'), at(225, -30, { scale: 1.1 }), breathing()),
    picture('shadow', shadow(190), at(-190, -468)),
    picture(
      'girl',
      wet.with({ hat: 'towelWrap', hatColour: '#ffb3c7' }).whole('delighted', 'pointingRight'),
      at(-190, -250, { scale: 1.2 }),
      breathing(),
      speaking(wet),
    ),
    picture('koi', hero(), at(36, -384)),
    ...confettiRain(),
  ),
  node(
    'caught',
    {},
    picture('poolside', poolside()),
    picture('helper', helper.whole('happy', 'cheering'), at(250, 20, { scale: 0.8 }), breathing()),
    picture('girl', wet.whole('shocked', 'gasping'), at(-190, -190, { scale: 1.15 })),
    picture(
      'role2',
      boss.whole('happy', 'pointingLeft'),
      at(170, -150),
      // Raised, until it comes down on her.
      picture(
        'zhua',
        landingNet(),
        at(-104, -36, { angle: -84, anchorX: 340 / 380, anchorY: 48 / 310, scale: 0.82 }),
        once(0.9, { angle: [0, 84, 76, 84] }, { times: [0, 0.6, 0.8, 1] }),
      ),
    ),
    picture('sweat', sweatMark(70), at(-90, -50), beating()),
    // With it she would have called the police.
    picture('phone', icon('mobile-phone', 84), at(10, -396, { angle: 14 })),
  ),
);

/**
 * `end` appears under `later`, `nodes` and `props`, and must be the same object in all three.
 * Several props have other names than the variables here, such as `shark` for `attacker` and
 * `helper` for `second`. `skin_1` and `skin_2` both keep the order of `things`, so equal indices
 * belong to one pair.
 */
export default template('516_lv_65', lv516_65_LevelCtrl, {
  lines,
  bubbles: [at(90, -130, { width: 290 }), at(-170, 312), at(20, 352), at(-130, -30, { width: 236 }), at(60, -130)],
  speakers: { 2: 'man', 3: 'woman' },
  guide,
  sounds: [clip('lv516_65_up', fx.splash()), clip('lv516_65_jj', fx.whoosh(0.7))],
  later: [end],
  nodes: [
    picture('pool', pool()),
    picture('sign', nameTag(150, 44, '#fff3d0'), at(0, SURFACE + 92), text('words', '禁止钓鱼', 26, at(0, 1))),
    role2,
    second,
    ...rods,
    officer,
    picture('murmur', bubble(270, 78, 'right'), at(66, SURFACE + 256, { active: false }), murmur),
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
    body,
    looks: herLooks,
    itemlist1,
    itemlist2,
    bubble: bubbles,
    belly: stomach,
    shark: attacker,
    water,
    lightning,
    role2,
    helper: second,
    murmur: labelOf(murmur),
    police: officer,
    skin_1: things.map(([right]) => inBubble(right)),
    skin_2: things.map(([, wrong]) => inBubble(wrong)),
  },
});

export { help } from './help';
