/*
 * Builds the courtyard scene: twelve numbered figures or things that can be offered a baby, the
 * covers some of them hide behind, the mother, the basket of babies and the endings. Each item
 * holds a picture for before, one for after and a rect to drop on, and small helpers fill these in
 * for the usual poses. The nodes are named from 1 to 12 while the controller counts ids from 0, so
 * node 9 is its id 8. The controller switches between prepared children by name or position, which
 * makes both part of the contract.
 */
import { icon } from '../../art/icon';
import { burstMark, exclamationMark, sleepMark, sweatMark, tearsMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { Mood, Person, Pose, PoseName } from '../../art/people';
import { bubble, nameTag } from '../../art/shapes';
import { wardrobe as wardrobePicture } from '../../art/things/cupboards';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { foldingScreen } from '../../art/things/old';
import { crock } from '../../art/things/sundries';
import { at, component, type NodeDef, named, node, type Picture, type Place, type Props } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import type { BubblePlace } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv516_1_LevelCtrl } from './lv516_1_LevelCtrl';

/**
 * A place that also has an extent, for nodes without a picture to give them one.
 */
const size = (x: number, y: number, width: number, height: number): Place => at(x, y, { width, height });

/** Somebody who can be given a baby, before and after. */
const item = (number: number, place: Place, how: Props<TokenItem>, before: NodeDef, after: NodeDef, rect = size(0, 100, 120, 200)): NodeDef =>
  node(`${number}`, place, named('lv516_1_item', component(TokenItem, { effectType: 'jellyCurve', ...how })), before, after, node('rect', rect));

/**
 * For the four who must be found first. The controller's unlock turns interactable on once their
 * cover is out of the way.
 */
const locked = { interactable: false } as const;
/**
 * Used both before and after, so a figure changes its pose without changing its place or size.
 */
const STANDING = at(0, 102, { scale: 0.56 });

/** What somebody does, and how he looks when a baby is to be given away. */
const looks = (busy: Picture, away: Picture, place: Place = STANDING): NodeDef =>
  choice('looks', { width: busy.width, height: busy.height, ...place }, 0, picture('busy', busy), picture('away', away));
/**
 * The controller looks for a child named looks and shows away in it after a wrong try. An item
 * built without it, such as the horse or the hider, simply does not turn round.
 */
const busyWith = (who: Person, mood: Mood, pose: PoseName | Pose, thing?: Picture): NodeDef =>
  looks(who.whole(mood, pose, thing), who.whole('calm', 'back'));

/** Babies laugh, whoever has them does not. */
const babyOnHead = (who: Person, mood: Mood, ...more: NodeDef[]): NodeDef =>
  picture(
    'after',
    who.whole(mood, 'cheering'),
    STANDING,
    picture('baby', art.laughing(128), at(0, 152), forever(0.6, { angle: [-7, 7, -7] })),
    ...more,
  );
/**
 * The baby's offset counts before the figure's scale: 62 down becomes about 35 on the stage.
 */
const inArms = (who: Person, mood: Mood, ...more: NodeDef[]): NodeDef =>
  picture(
    'after',
    who.whole(mood, 'carrying'),
    STANDING,
    picture('baby', art.laughing(118), at(0, -62), forever(0.8, { angle: [-5, 5, -5] })),
    ...more,
  );

const tears = picture('tears', tearsMark(90), at(88, 70));

// --- at the house ------------------------------------------------------------------------------------------------------------

const { x: DOOR, width: DOOR_WIDTH } = art.DOORWAY;
/**
 * Active from the start, since the door in front of her keeps her out of sight; she only has to be
 * unlocked.
 */
const neighbour = item(
  9,
  at(DOOR, art.STEP),
  locked,
  busyWith(art.neighbour, 'happy', 'holding', art.soySauce().sized(34)),
  inArms(art.neighbour, 'shocked'),
);
/**
 * Anchored at the lower left corner, x -347. When the controller shrinks scaleX to 0, the leaf
 * therefore folds against its left post instead of its middle.
 */
const door = picture(
  'door',
  art.doorLeaf(),
  at(DOOR - DOOR_WIDTH / 2, art.STEP, { anchorX: 0, anchorY: 0 }),
  outlined('knock', '咚咚', 38, at(DOOR_WIDTH / 2, 186), {}),
);

/**
 * Needs looks for more than turning away: the controller listens there for taps on the television,
 * the dog and the sleeper, and fetches it with get.
 */
const television = item(
  7,
  at(-112, 56),
  {},
  looks(art.calmTelevision(), art.deafTelevision(), at(0, 70, { scale: 0.56 })),
  picture(
    'after',
    art.sadTelevision(),
    at(0, 70, { scale: 0.56 }),
    picture('baby', art.laughing(120), at(20, 158), forever(0.6, { angle: [-6, 6, -6] })),
  ),
  size(0, 80, 150, 130),
);
/**
 * Here being turned away is another icon, the face alone, and not a view from behind.
 */
const dog = item(
  4,
  at(-12, 0),
  {},
  looks(icon('dog', 110), icon('dog-face', 100), at(0, 50)),
  picture(
    'after',
    icon('dog', 110),
    at(0, 50),
    picture('baby', art.laughing(74), at(-6, 56), forever(0.5, { y: [0, 8, 0] })),
    picture('sweat', sweatMark(44), at(-56, 40)),
  ),
  size(0, 50, 100, 100),
);

/**
 * Inactive as well as locked: once the screen has faded, the controller fades him in and only then
 * lets him take a baby.
 */
const uncle = item(10, at(98, 45, { active: false }), locked, busyWith(art.uncle, 'scared', 'holding'), babyOnHead(art.uncle, 'crying'));
/**
 * The slippers are a child of the screen and so vanish with it. Two zeros at either end of their
 * motion give a rest between two shuffles.
 */
const screen = picture(
  'screen',
  foldingScreen(),
  at(98, 132, { scale: 0.54 }),
  picture('slippers', art.slippers(), at(-10, -166, { scale: 1.5 }), forever(1.6, { x: [0, 0, 8, -8, 0, 0] })),
);

/**
 * His baby still cries, as the sleeper's does: giving one to either of them loses the level.
 */
const hider = item(
  12,
  at(288, 62),
  locked,
  picture('before', art.hider.whole('smug', { right: 'mouth' }), at(0, 96, { scale: 0.5 }), outlined('hush', '嘘！', 64, at(10, 168, { angle: 8 }))),
  picture('after', art.hider.whole('delighted', 'carrying'), at(0, 96, { scale: 0.5 }), picture('baby', art.crying(118), at(0, -62))),
  size(0, 100, 130, 200),
);
/**
 * One scale for the shut wardrobe, its open doors and the inside behind them, or the three would
 * no longer fit together.
 */
const WARDROBE = { scale: 0.58 } as const;
/**
 * The controller shows child 1 to open it, so shut has to stay first. The giggle belongs to the
 * shut picture and goes with it.
 */
const wardrobe = choice(
  'wardrobe',
  size(288, 165, 140, 220),
  0,
  picture('shut', wardrobePicture(), WARDROBE, outlined('giggle', '嘿嘿', 52, at(0, 92, { angle: 8 }))),
  picture('open', art.wardrobeDoors(), WARDROBE),
);

// --- in the yard -----------------------------------------------------------------------------------------------------------------

const ROW = -165;
const father = item(1, at(-290, ROW), {}, busyWith(art.father, 'happy', 'holding', icon('video-game', 70)), babyOnHead(art.father, 'crying', tears));
/**
 * His view from behind is drawn separately because it needs hair added at the back. The baby's
 * anchor at 0.9 is near its top, so it swings from there and not about its middle.
 */
const grandpa = item(
  2,
  at(-165, ROW),
  {},
  looks(art.grandpa.whole('calm', 'holding', icon('teacup-without-handle', 64)), art.grandpaAway()),
  picture(
    'after',
    art.grandpa.whole('hurt', 'shrugging'),
    STANDING,
    // It hangs on his beard.
    picture('baby', art.laughing(112), at(0, -58, { anchorY: 0.9 }), forever(1, { angle: [-24, 24, -24] }, { easing: 'sineInOut' })),
  ),
);
const grandma = item(3, at(-40, ROW), {}, busyWith(art.grandma, 'happy', 'holding', icon('folding-hand-fan', 66)), inArms(art.grandma, 'dizzy'));
const robot = item(
  5,
  at(88, ROW),
  {},
  busyWith(art.robot, 'happy', 'holding', icon('broom', 90)),
  babyOnHead(art.robot, 'dizzy', picture('sparks', burstMark(90), at(-96, 60), forever(0.4, { opacity: [255, 0, 255] }))),
);
/**
 * He sleeps before and after alike; only the baby in his arms shakes.
 */
const sleeper = item(
  11,
  at(222, ROW),
  {},
  looks(art.sleeper.whole('sleeping', 'standing'), art.sleeperAway()),
  picture(
    'after',
    art.sleeper.whole('sleeping', 'carrying'),
    STANDING,
    picture('baby', art.crying(130), at(0, -62), forever(0.3, { angle: [-5, 5, -5] })),
    picture('zzz', sleepMark(110), at(96, 130), beating()),
  ),
);
const sideTable = picture('sideTable', art.sideTable(), at(308, ROW + 14));
/**
 * Stands 46 above the middle of the table, which puts it on the table top. It is a node of its own
 * because the controller rings it and swings it by its angle.
 */
const alarm = picture('alarm', icon('alarm-clock', 58), at(308, ROW + 60));
const brokenCup = picture('brokenCup', art.brokenCup(), at(282, ROW - 32, { scale: 0.7 }));

/**
 * Stays inactive until the quilt is folded back, then fades in like the uncle.
 */
const sister = item(8, at(-255, -350, { active: false }), locked, busyWith(art.sister, 'angry', 'crossedArms'), inArms(art.sister, 'crying'));
/**
 * Position 1 is the folded quilt, the one the controller asks for. The choice has its own size, so
 * the area to tap does not depend on which picture shows.
 */
const quilt = choice('quilt', size(-250, -345, 210, 90), 0, picture('on', art.quiltOn()), picture('off', art.quiltOff(), at(0, -14)));

/**
 * The sign for the free seat hangs on the first picture only and disappears when the baby sits
 * down. The rocking then grows from 3 to 12 degrees and gets faster.
 */
const horse = item(
  6,
  at(288, -400),
  {},
  picture(
    'before',
    art.rockingHorse(),
    at(0, 70, { scale: 0.8 }),
    forever(2, { angle: [-3, 3, -3] }),
    picture('seat', nameTag(110, 44), at(-14, 52), text('words', '空座', 32, at(0, 1))),
  ),
  picture(
    'after',
    art.rockingHorse(),
    at(0, 70, { scale: 0.8 }),
    picture('baby', art.laughing(110), at(-12, 66)),
    forever(0.8, { angle: [-12, 12, -12] }),
  ),
  size(0, 70, 130, 140),
);
/**
 * Can be tapped but hides nobody, so it is not among the nodes handed to the controller.
 */
const jar = picture('jar', crock(84), at(180, -262), component(Alive), text('label', '泡菜', 28, at(0, -8, { color: 0xffffff })));

// --- mother and babies ----------------------------------------------------------------------------------------------------------------

const MOTHER = at(-72, -337, { scale: 0.56 });
/**
 * Chosen by name. The tired face lasts for the first four babies placed, the better one comes with
 * the fifth, and the shocked one when a baby goes to the sleeper or the hider.
 */
const mood = choice(
  'mood',
  {},
  0,
  picture('tired', art.mother.head('sick')),
  picture('better', art.mother.head('happy')),
  picture('shocked', art.mother.head('shocked')),
);
const mouth = openMouth(art.mother);
/**
 * Head and mouth lie between body and arms, so the raised bottle passes in front of the face. The
 * controller changes to child 1 two seconds after the tenth baby is placed; on a loss it hides the
 * whole node and the despair takes over.
 */
const mother = choice(
  'mother',
  {},
  0,
  picture('busy', art.mother.body('holding'), MOTHER, mood, mouth, picture('arms', art.mother.arms('holding', icon('baby-bottle', 70)))),
  node(
    'free',
    {},
    picture(
      'dancing',
      art.freeMother.whole('delighted', 'cheering'),
      MOTHER,
      forever(0.6, { angle: [-5, 5, -5] }),
      picture('paper', icon('roll-of-paper', 90), art.freeMother.handAt('cheering', 'right')),
    ),
    picture('words', bubble(272, 126), at(-72, -222), text('text', '我终于能\n去上个厕所了！', 33, at(0, 12))),
  ),
);

/**
 * Must match the controller's ENOUGH, which is also 10: with fewer babies the level could not be
 * won.
 */
const BABIES = 10;
/**
 * The extent of the basket and also of each baby's touch area.
 */
const BASKET = { width: 300, height: 170 } as const;
const target = node(
  'target',
  at(120, -425, BASKET),
  forever(2, { angle: [0, 1, 0, -1, 0] }),
  Array.from({ length: BABIES }, (_, i) => {
    // Two rows of five, 51 apart, the back one 42 higher and shifted against the front. Baby 0
    // lies at -90, 42 and baby 9 at 94, 0. The touch node takes the same offset back, so for each
    // baby it covers the whole basket, and the last one lies on top.
    const [x, y] = [((i % 5) - 2) * 51 + (i < 5 ? 12 : -8), i < 5 ? 42 : 0];
    // Wherever one reaches into the basket, the foremost baby comes out.
    return picture(`baby${i}`, art.crying(76), at(x, y), node('TouchNode', { x: -x, y: -y, ...BASKET }));
  }),
);
/**
 * Spread about 118, close to the middle of the basket at 120, with the second cry 30 higher than
 * its neighbours.
 */
const wail = node(
  'wail',
  { active: false },
  [34, 118, 202].map((x, i) => outlined(`wa${i}`, '哇', 64, at(x, -330 + (i % 2) * 30), {})),
);

// --- how it ends --------------------------------------------------------------------------------------------------------------------------

const feast = node('feast', { active: false }, confettiRain());
/**
 * Uses the spot where the mother's words of relief would stand, as only one of the two endings can
 * show.
 */
const cry = (name: string, words: string): NodeDef => picture(name, bubble(340, 88), at(-72, -222), text('text', words, 32, at(0, 12)));
/**
 * The order of the words is fixed by the controller's cries: 0 is the default when nobody helped,
 * 1 the sleeper, 2 the hider running off.
 */
const despair = node(
  'despair',
  { active: false },
  picture('mother', art.mother.whole('crying', 'cheering'), MOTHER, picture('mark', exclamationMark(80), at(100, 120))),
  choice('words', {}, 0, cry('late', '谁来抱抱？抱我也行！'), cry('sleeper', '大伯！宝宝要掉了！'), cry('runaway', '弟弟！把宝宝抱回来！')),
);
/**
 * Activated only after the hider has faded out by the wardrobe. The outer node carries the single
 * run from 240 to 0 and the picture the endless hopping, so the two motions do not write to the
 * same node.
 */
const runaway = node(
  'runaway',
  at(0, 60, { active: false }),
  once(0.7, { x: [240, 0] }, { playOnLoad: true }),
  picture(
    'hider',
    art.hider.whole('delighted', { stance: 'stepLeft', left: 'carry', right: 'carry' }),
    at(0, 0, { scale: 0.9 }),
    picture('baby', art.crying(118), at(0, -62)),
    forever(0.4, { y: [0, 16, 0, 16, 0], angle: [-5, 0, 5, 0, -5] }),
  ),
);

/** Below those who hold a baby, and beside her sister. */
const motherSpeaks: BubblePlace = { x: -72, y: -226, width: 404, left: -125 };

/**
 * In nodes each hidden one comes before the cover: neighbour and door, uncle and screen, sister
 * and quilt, and the hider between the wardrobe's inside and its doors. Likewise the basket's
 * front follows the babies. The controller unpacks speciaItems by position, so door, screen, quilt
 * and wardrobe must keep this order. Bubble 1 is only a starting place, as the controller moves it
 * to the dog or the television before either speaks.
 */
export default template('516_lv_1', lv516_1_LevelCtrl, {
  lines,
  sounds: [clip('lv516_1_door', fx.door()), clip('lv516_1_gz', fx.cupboard()), clip('lv516_1_bz', fx.cloth()), clip('lv516_1_ring', fx.alarm(0.9))],
  bubbles: [motherSpeaks, at(-50, 200), {}, at(222, 50), at(DOOR, 296), at(288, 282)],
  speakers: { 1: 'animal', 5: 'child' },
  mouths: [mouth],
  guide: { from: { x: 190, y: -420 }, to: { x: -290, y: -90 }, hint: '快，塞给别人抱！', hintAt: { x: 0, y: 425 } },
  nodes: [
    picture('courtyard', art.courtyard()),
    neighbour,
    door,
    television,
    uncle,
    screen,
    picture('inside', art.wardrobeInside(), at(288, 165, WARDROBE)),
    hider,
    wardrobe,
    dog,
    father,
    grandpa,
    grandma,
    robot,
    sideTable,
    alarm,
    brokenCup,
    sleeper,
    picture('snores', sleepMark(56), at(276, ROW + 176), beating()),
    jar,
    sister,
    picture('cot', art.cot(), at(-250, -390)),
    quilt,
    mother,
    horse,
    picture('pillow', art.pillow(), at(122, -414)),
    target,
    picture('basket', art.basket(), at(120, -468, { scaleX: 0.92 })),
    wail,
    feast,
    despair,
    runaway,
  ],
  props: {
    target,
    breatheItems: [father, grandpa, grandma, robot, sleeper, neighbour, uncle, sister],
    speciaItems: [door, screen, quilt, wardrobe],
    mood,
    mother,
    feast,
    wail,
    despair,
    runaway,
    alarm,
  },
});

export { help } from './help';
