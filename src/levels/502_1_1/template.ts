/*
 * Builds the node tree of the level and hands it, with sounds, bubbles and faces, to the
 * controller. Names and the order of children are a contract: the controller looks up nodes such
 * as `door`, `m1` and `num` by name and others by index, and the play script taps them by path.
 * Hero and passenger are siblings of lobby and lift, not children, so they stay when one place is
 * switched for the other.
 */
import { ON_SOLES } from '../../art/figure';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { hospitalHall } from '../../art/places/town';
import { finger, shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { at, Clips, component, node, type Picture, Sprite } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { iconBar } from '../toolkit/finding';
import { template } from '../toolkit/frame';
import { answers, choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lv502_1_nodeEffect } from './effects';
import { allFinds, closeups, faces, halls, icons } from './halls';
import { doctors, lines, nurses, patients, type Spoken } from './lines';
import { lv502_1_levelCtrl } from './lv502_1_levelCtrl';

const { doctor, hero, nurse, patient } = art;

/**
 * A function, since lobby and lift each need wings of their own. The 107 has to match `SHUT` in
 * the controller, whose `slide` moves `m1` to the positive side and `m2` to the negative.
 */
const wings = () => [picture('m1', art.wing(1), at(107, 60)), picture('m2', art.wing(-1), at(-107, 60))];
/**
 * The controller's `count` writes the floors here. On the way to the lobby it shows 13, 9, 5 and
 * 1, a second each.
 */
const num = () => text('num', '1', 50, at(0, 353, { color: 0xff4a3a }));

// --- outside ------------------------------------------------------------------------------------------------------------------

const down = picture('down', art.callButton(false), at(294, 40), picture('lit', art.callButton(true), { active: false }));
/**
 * Shown four seconds after the hint to call the lift. A tap on the button doesn't cancel that, but
 * sets the opacity to 0, so a late finger stays unseen.
 */
const shouzhi = picture('shouzhi', finger(100), at(318, -20, { active: false }), component(lv502_1_nodeEffect, { effectType: 'Scale' }));
/**
 * Child 0 of `down` is both the light and the memory of the tap: if it is on already, `callLift`
 * skips the arrow and the hint. The `mask` of this door is the shutter that goes up, while that of
 * the lift holds reflections.
 */
const lobby = node(
  'lobby',
  {},
  picture('inside', art.hall('dawn'), at(0, 60)),
  node(
    'door',
    {},
    wings(),
    picture('mask', art.shutter(), at(0, 60), picture('sign', field(250, 96, '#ffc83d', 12), at(0, 30), text('words', '停运', 60))),
  ),
  picture('lobby', art.lobby()),
  num(),
  down,
  picture('jt', art.arrow(), at(294, 170, { active: false }), forever(0.7, { y: [0, 18, 0] })),
);
/**
 * The screen must stay child 0, which `readMessage` lights after its first pause.
 */
const shouji = picture(
  'shouji',
  field(250, 400, '#2b2433', 34),
  at(60, -132, { scale: 0.88 }),
  picture(
    'screen',
    field(222, 350, '#dff2e8', 18),
    { active: false },
    text('from', '老张（15楼病房）', 25, at(0, 140)),
    picture('message1', field(190, 84, '#ffffff', 18), at(-4, 70), text('words', '粥到哪儿了？', 28)),
    picture('message2', field(190, 110, '#ffffff', 18), at(-4, -44), text('words', '我快饿\n成鬼了！', 32, {}, { lineHeight: 1.3 })),
    outlined('time', '00:00', 36, at(0, -138)),
  ),
);

// --- in the lift --------------------------------------------------------------------------------------------------------------

const heroFace = component(Sprite, { picture: hero.head() });
/**
 * Kept by name because it is used twice: as part of the figure, and as the mouth the controller
 * returns for the hero's bubble.
 */
const heroMouth = openMouth(hero);
/**
 * The head is a sprite apart from the body, so `look` can change the mood by swapping one picture.
 */
const heroNode = node(
  'hero',
  at(-258, -190, { scale: 1.1 }),
  picture('shadow', shadow(170), at(0, -180)),
  node(
    'figure',
    {},
    breathing(),
    picture('body', hero.body('offering')),
    node('face', {}, heroFace),
    heroMouth,
    picture('arms', hero.arms('offering', art.flask())),
  ),
);

/**
 * Passengers are picked by these names through `showOnly`. The group fades as a whole, so
 * `homeTime` and `nurseAgain` set its opacity back to 255 before the next one rides.
 */
const inside = choice(
  'inside',
  at(140, -210, { scale: 1.2 }),
  -1,
  picture('patient', patient.whole('calm', 'pointingRight')),
  picture(
    'turned',
    patient.whole('calm', 'back'),
    {},
    picture('label', art.frozen(), at(0, -50), text('words', '冷藏', 40, at(0, 0, { color: 0x2a6fb8 }))),
  ),
  picture('doctor', doctor.whole('sleeping', 'crossedArms'), {}, forever(2, { angle: [0, 8, 0] })),
  picture('nurse', nurse.whole('shocked', 'cheering')),
);

/**
 * `injection` brings her nearer in two jumps, to scale 1.5 and then 3.5. Her `active` also tells
 * `onLost` that this ending is already running.
 */
const nurseNear = node(
  'nurse',
  at(40, -150, { active: false }),
  picture('figure', nurse.whole('delighted', { left: 'wave', right: 'up' }), ON_SOLES),
  picture('syringe', art.syringe(), at(58, 168, { angle: 62, scale: 0.72 }), forever(0.3, { angle: [-6, 6, -6] })),
);

/**
 * Hero and passenger need tracks of their own, as they aren't children of the lift. Both must be
 * declared above this line. The length of 3 goes with the falling sound, and the crash is shown
 * only once the clip has ended.
 */
const falling = component(Clips, {
  clips: [
    {
      name: 'lv502_1_8',
      length: 3,
      tracks: [
        { key: 'y', values: Array.from({ length: 31 }, (_, i) => (i % 2 ? 14 : -14)) },
        { key: 'y', node: heroNode, values: [0, 150, 190, 210, 220] },
        { key: 'angle', node: heroNode, values: [0, -30, 10, -20, 12] },
        { key: 'y', node: inside, values: [0, 190, 220, 250, 260] },
        { key: 'angle', node: inside, values: [0, 24, -16, 20, -14] },
      ],
    },
  ],
});

/**
 * Opacity 105 of 255 lets the wings show through.
 */
const reflection = (name: string, shown: Picture, x: number, scale: number) => picture(name, shown, at(x, 20, { scale, opacity: 105 }));
/**
 * The order in `mask` follows the stops, since `travel` shows each reflection whose index is at
 * most the stop: the hero at 0, the patient too from 1, the nurse too from 2.
 */
const lift = node(
  'lift',
  { active: false },
  falling,
  halls,
  node(
    'door',
    {},
    wings(),
    node(
      'mask',
      {},
      reflection('hero', hero.whole('scared', 'holding'), -60, 0.9),
      reflection('patient', patient.whole('happy', 'waving'), 100, 0.9),
      reflection('nurse', nurse.whole('delighted', 'cheering'), 20, 1.02),
    ),
  ),
  picture('cabin', art.cabin()),
  picture('camera', art.camera(), at(-292, 356), picture('light', field(9, 9, '#ff3b30', 4), at(-8, 12), forever(1.2, { opacity: [255, 0, 255] }))),
  picture(
    'advert',
    field(112, 170, '#ffe9a8', 8),
    at(-290, 214),
    component(Alive),
    text('words', '骨科\n特惠\n第二条\n半价', 29, {}, { lineHeight: 1.3 }),
  ),
  picture('limit', field(104, 92, '#ffffff', 8), at(-290, 74), component(Alive), text('words', '限载13人\n活的', 23, {}, { lineHeight: 1.5 })),
  num(),
);

// --- endings ------------------------------------------------------------------------------------------------------------------

const crash = picture('crash', art.crashed(), at(0, -40, { active: false }), outlined('words', '砰！', 150), beating());

const eaters: readonly Picture[] = [
  patient.whole('happy', 'holding'),
  nurse.whole('delighted', 'holding'),
  doctor.whole('sleeping', 'holding'),
  patient.with({ hair: 'balding', skin: '#f8cfac', belly: true, extras: [] }).whole('happy', 'cheering'),
];
/**
 * `morning` takes the children by position, picture first and light second. The light reaches full
 * opacity before the picture is switched on, which hides the change. The eaters stand at -246,
 * -82, 82 and 246, and their periods of 1 to 1.6 keep them from bobbing in step.
 */
const gamescc = node(
  'gamescc',
  { active: false },
  node(
    'morning',
    { active: false },
    picture('hall', hospitalHall()),
    eaters.map((eater, i) => picture(`eater${i}`, eater, at(-246 + i * 164, 40), forever(1 + i * 0.2, { y: [0, 8, 0] }))),
    picture('table', art.breakfast(), at(0, -180)),
    picture('hero', hero.whole('happy', 'offering', art.flask()), at(0, -270, { scale: 1.1 }), breathing()),
    ...confettiRain(),
  ),
  picture('light', art.light(), { width: 2000, height: 3000, opacity: 0 }),
);

// --- what is said -------------------------------------------------------------------------------------------------------------

const dialog1 = text('words', '', 34, at(0, 0, { color: 0xffffff }));
/**
 * The controller knows just the label and shows or hides its parent, so the words must remain a
 * direct child of this bar.
 */
const subtitles = picture('subtitles', field(540, 62, '#142a26', 20), at(-30, -342, { active: false, opacity: 235 }), dialog1);

/**
 * One row for each guest, in the order of the stops. `search` sends find `i` to child `i` of the
 * row, so icons and finds need the same order.
 */
const icons_bar = choice('icons_bar', at(0, -420), -1, ...icons.map((finds, i) => iconBar(`icons${i}`, {}, finds, 94)));
/**
 * The patient isn't asked about, so `letsIn` reads entry `stop - 1`. Index 0 means letting in;
 * swapping the answers would swap the endings.
 */
const btns = [
  node('choice1', { active: false }, answers(['让她进来', '不让进'], -420)),
  node('choice2', { active: false }, answers(['让他进来', '不让进'], -420)),
];
/**
 * The first answer is the right one by its position, and the controller refuses the others.
 */
const btns1 = node('btns1', at(70, 0, { active: false }), answers(['替他打下班卡', '替他值夜班', '替他写检讨'], -250));

/** Guest and hero while something is said. */
const looks: Record<string, readonly [Picture, Picture]> = {};
const scenes = [
  [patient, patients],
  [nurse, nurses],
  [doctor, doctors],
] as const;
// The text is the key under which `look` finds both heads. Lines without moods, such as `morning`,
// get no entry and change no face.
for (const [who, said] of scenes)
  for (const { Text, looks: moods } of Object.values<Spoken>(said)) if (moods) looks[Text] = [who.head(moods[0]), hero.head(moods[1])];

/**
 * The keys of `props` are the fields of the controller, and `finds` and `hb` are indexed by stop.
 * Bubble 0 is the guest's and 1 the hero's, as in the lines. The scream is called `lv502_32`, so
 * no voice may have the number 32.
 */
export default template('lv502_1_1', lv502_1_levelCtrl, {
  bar: false,
  lines,
  bubbles: [at(74, 220, { width: 400 }), at(-200, 10, { width: 330 })],
  speakers: ['man'],
  music: 'bg_kb',
  sounds: [
    clip('bg_kb', spooky(72)),
    clip('lv306_16_1', fx.tap()),
    clip('lv_502_dtyx', fx.lift(6)),
    clip('lv502_dtd', fx.liftDing()),
    clip('lv_502_zls', fx.footsteps()),
    clip('lv_502_dtjs', fx.fall(3)),
    clip('lv_502_suailan', fx.smash()),
    clip('lv502_32', fx.scream()),
  ],
  later: [lift, gamescc],
  nodes: [
    node('taps', { width: 2000, height: 3000 }, component(ShowTapOnRect)),
    lift,
    lobby,
    heroNode,
    shouji,
    shouzhi,
    ...allFinds,
    inside,
    nurseNear,
    icons_bar,
    ...btns,
    btns1,
    crash,
    gamescc,
    subtitles,
    ...closeups,
  ],
  props: {
    dialog1: labelOf(dialog1),
    lobby,
    shouji,
    shouzhi,
    lift,
    halls,
    finds: allFinds,
    icons_bar,
    hb: closeups,
    btns,
    btns1,
    inside,
    nurse: nurseNear,
    guestFaces: faces,
    heroFace,
    heroMouth,
    looks,
    crash,
    gamescc,
  },
});

export { help } from './help';
