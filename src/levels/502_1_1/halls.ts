/*
 * Assembles what waits behind the lift doors at five stops, together with what can be found there.
 * The guest helper builds a figure whose face is a separate sprite, and the faces are exported so
 * that an expression can be changed without touching the rest. The first three stops each have
 * five finds, five icons with captions and one close-up. Nothing but the index ties these lists to
 * the stops and to one another, so a change of order in one has to be made in the others.
 */
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import type { Person, Pose, PoseName } from '../../art/people';
import { foundRing } from '../../art/shapes';
import { beating, breathing, forever, once } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lv502_BaseUI } from './lv502_BaseUI';
import { lv502_Fault1 } from './lv502_Fault1';

const { doctor, nurse, patient } = art;

const DOORWAY = at(0, 60);
/**
 * Used both for the guests and by on, so the find areas follow when the guests are moved or
 * scaled. The thread's point (118, -74) becomes x 46 + 118 * 1.05 = 169.9 and y 44 - 74 * 1.05 =
 * -33.7.
 */
const GUEST = { x: 46, y: 44, scale: 1.05 };
/** Where a point of a guest's picture is in the scene. */
const on = (x: number, y: number) => at(GUEST.x + x * GUEST.scale, GUEST.y + y * GUEST.scale);
/** Where something hangs on the wall. */
const WALL = at(-130, 158);

/** A guest, whose face can be changed. */
function guest(who: Person, pose: PoseName | Pose, worn: readonly NodeDef[], active = true, ...more: Parameters<typeof node>[2][]) {
  // Made before the figure because it is needed twice: as a component in the tree, and in the
  // result, for whoever changes the expression.
  const face = component(Sprite, { picture: who.head() });
  // Arms and worn things follow the face, so a raised hand or a mask lies over it. Being inside
  // the figure, they also breathe along with the body.
  const figure = node(
    'figure',
    {},
    breathing(),
    picture('body', who.body(pose)),
    node('face', {}, face),
    openMouth(who),
    picture('arms', who.arms(pose)),
    worn,
  );
  // Whatever is passed as more hangs beside the figure, not in it, and so keeps still while the
  // figure breathes.
  return { face, node: node('guest', { ...GUEST, active }, figure, ...more) };
}

/**
 * Pass the pose the guest really has, or the thing will float away from the hand.
 */
const hand = (who: Person, pose: Pose, side: 'left' | 'right') => who.handAt(pose, side);

const offering: Pose = { right: 'aside' };
/**
 * The loop in the thread's drawing is centred on x 20 of 150; anchorX 0.12 puts the hanging point
 * at 18, so the loop closes around the wrist.
 */
const thePatient = guest(patient, offering, [
  picture('feet', art.bareFeet().sized(112), at(0, -172)),
  picture('thread', art.thread(), { ...hand(patient, offering, 'right'), anchorX: 0.12, anchorY: 0.74 }),
]);

const needling: Pose = { left: 'wave', right: 'aside' };
/**
 * The words on the badge have scaleX -1 and read mirrored, because the badge is seen from behind.
 */
const theNurse = guest(nurse, needling, [
  picture('badge', art.badge(), at(14, -54), text('words', '护士', 24, at(0, -8, { scaleX: -1 }))),
  picture('nails', art.nails(), { ...hand(nurse, needling, 'left'), anchorY: 0.14 }),
  picture('syringe', art.syringe().sized(126), { ...hand(nurse, needling, 'right'), anchorX: 0.45, angle: 8 }),
]);

const tired: Pose = { left: 'aside', right: 'raised' };
/**
 * The mask comes with the worn things and so covers the mouth of whatever face is set beneath it.
 */
const theDoctor = guest(doctor, tired, [
  picture('mask', art.mask(), at(1, 8)),
  picture('ketchup', art.ketchup(), hand(doctor, tired, 'left')),
  picture('watch', art.wristwatch(), at(90, -30, { angle: 20 })),
]);

/**
 * Starts inactive, unlike the first three guests: opening this stop shows an empty corridor until
 * the guest node is switched on.
 */
const offDuty = guest(doctor, 'handOnHeart', [], false);

/**
 * A constant of its own because the clip below drives this very node, which must also be placed in
 * the guest's tree.
 */
const slip = picture('slip', field(170, 84, '#fff8dc', 10), at(-90, 40, { scale: 0.4 }), text('number', '444号', 52, at(0, 2, { color: 0xe0302c })));
/**
 * Both tracks share the 0.6 seconds: the slip grows, with the slight overshoot of backOut, while
 * it sinks by 70. The clip is played by its name, so keep the name as it is.
 */
const handsOut = component(Clips, {
  clips: [
    {
      name: 'lv502_1_7',
      length: 0.6,
      tracks: [
        { key: 'scale', node: slip, values: [1, 2.6], easing: 'backOut' },
        { key: 'y', node: slip, values: [0, -70] },
      ],
    },
  ],
});
/**
 * The hand position is borrowed from needling. That works because her right arm is 'aside' in both
 * poses; only the left differs. If this right arm changes, the syringe needs the new pose.
 */
const herAgain = guest(
  nurse,
  { left: 'raised', right: 'aside' },
  [picture('syringe', art.syringe(), { ...hand(nurse, needling, 'right'), anchorX: 0.45, angle: 8 })],
  false,
  handsOut,
  slip,
);

/** What is behind the doors at each stop. */
export const halls = choice(
  'halls',
  {},
  -1,
  node(
    'ward',
    {},
    picture('hall', art.hall('ward'), DOORWAY),
    picture('poster', art.sheet('#fff8dc'), WALL),
    picture('footprints', art.footprints(), at(-112, -124)),
    thePatient.node,
    // Striped like the rest of his pyjamas.
    node('cuff', at(-6, -62, { width: 64, height: 64 })),
  ),
  node(
    'clinic',
    {},
    picture('hall', art.hall('clinic'), DOORWAY),
    picture('clock', art.stoppedClock(), WALL),
    picture('shade', art.shade(nurse, { right: 'wave' }, '#ff5a4a'), at(138, 84, { scale: 1.12 }), forever(3, { y: [0, 8, 0] })),
    theNurse.node,
  ),
  node(
    'theatre',
    {},
    picture('hall', art.hall('theatre'), DOORWAY),
    picture('notice', art.sheet('#ffffff', doctor.bust('calm', 48)), WALL),
    picture('shade', art.shade(patient, 'gasping', '#ffffff'), at(-140, -38, { scale: 0.56 }), forever(0.3, { x: [-2, 2, -2] })),
    theDoctor.node,
  ),
  node('exit', {}, picture('hall', art.hall('dawn'), DOORWAY), offDuty.node),
  node('hell', {}, picture('hall', art.hall('hell'), DOORWAY), herAgain.node),
);
/**
 * In the same order as the children of halls: ward, clinic, theatre, exit, hell. One index
 * therefore serves for both a stop and its face.
 */
export const faces = [thePatient, theNurse, theDoctor, offDuty, herAgain].map(({ face }) => face);

// --- what can be found ----------------------------------------------------------------------------------------------------

type Find = readonly [place: { readonly x?: number; readonly y?: number }, width: number, height: number];

/**
 * The nodes are named '0', '1' and so on by their order in the list, and each group stays inactive
 * until its stop is reached.
 */
const finds = (stop: number, ...spots: readonly Find[]): NodeDef =>
  node(
    `finds${stop}`,
    { active: false },
    spots.map(([place, width, height], i) => {
      // Made anew for every spot, so that playing one ring leaves the others alone.
      const ring = once(0.4, { scale: [1.7, 1] }, { easing: 'backOut', name: 'ring' });
      // The longer side decides, plus 10: a spot of 116 by 50 gets a ring of 126.
      const quan = picture('quan', foundRing(Math.max(width, height) + 10), {}, ring);
      // The ring is both handed to the component and hung in the tree; without the second it would
      // never be drawn.
      return node(`${i}`, { ...place, width, height }, component(lv502_Fault1, { quan }), quan);
    }),
  );

/**
 * Within a row the order is that of the icons, so row 0 is face, feet, thread, notice, footprints.
 * Things on a guest go through on, while those on wall or floor use scene positions and have to be
 * moved by hand along with their pictures. In every row index 3 is the thing on the wall, the same
 * one its close-up shows.
 */
export const allFinds = [
  finds(0, [on(0, 46), 130, 120], [on(0, -174), 116, 50], [on(118, -74), 90, 90], [WALL, 104, 130], [at(-118, -124), 120, 76]),
  finds(1, [on(14, -54), 84, 66], [on(-98, 46), 90, 100], [on(104, -66), 120, 70], [WALL, 104, 104], [at(164, 175), 100, 180]),
  finds(2, [on(0, 8), 124, 76], [on(-96, -66), 84, 84], [on(90, -30), 84, 84], [WALL, 104, 130], [at(-142, -40), 84, 180]),
];

type Icons = readonly (readonly [shown: Picture, caption: string])[];
/**
 * The first index is the stop and the second the find. Some icons are not the picture from the
 * scene: nailedHand puts a hand behind the nails, and bloodyGlove a glove under the stain.
 */
export const icons: readonly Icons[] = [
  [
    [patient.bust('sad', 90), '惨白的脸'],
    [art.bareFeet(), '光脚'],
    [art.thread(), '红绳'],
    [art.sheet('#fff8dc'), '通知'],
    [art.footprints(), '湿脚印'],
  ],
  [
    [art.badge(), '反胸牌'],
    [art.nailedHand(), '长指甲'],
    [art.syringe(), '锈针筒'],
    [art.stoppedClock(), '停钟'],
    [art.shade(nurse, { right: 'wave' }, '#ff5a4a'), '黑影'],
  ],
  [
    [art.mask(), '反口罩'],
    [art.bloodyGlove(), '红手套'],
    [art.wristwatch(), '倒走的表'],
    [art.sheet('#ffffff', doctor.bust('calm', 48)), '寻人启事'],
    [art.shade(patient, {}, '#ffffff'), '多个影子'],
  ],
];

// --- what is seen from nearby ---------------------------------------------------------------------------------------------

const closeup = (stop: number, paper: Picture, headline: string, ...more: NodeDef[]): NodeDef =>
  node(
    `hb${stop}`,
    { active: false },
    component(lv502_BaseUI, { showAni: 'Scale' }),
    // Wherever the player taps, it goes.
    node(
      'page',
      { width: 2000, height: 3000 },
      picture('paper', paper, at(0, 40)),
      outlined('headline', headline, 60, at(0, 268)),
      more,
      outlined('close', '点一下收起', 30, at(0, -286)),
    ),
  );

/**
 * A width of 430 leaves 35 free on either side of the 500-wide page. Longer lines wrap by
 * themselves, in addition to the breaks written in the text.
 */
const words = (shown: string, size: number, y: number) => text('words', shown, size, at(0, y), { lineHeight: 1.5, wrapWidth: 430 });

/**
 * One for each of the first three stops, in order. On the second page the ring of 290 shares its
 * centre with the clock of 250, so it stands 20 outside it all around; move the two together.
 */
export const closeups = [
  closeup(0, art.page('#fff8dc'), '通知', words('本电梯已停运\n三年', 62, 90), words('听见“叮”的一声，\n请当没听见。', 38, -110)),
  closeup(
    1,
    art.page('#eef6fa'),
    '护士站',
    picture('clock', art.stoppedClock(250), at(0, 76)),
    picture('ring', foundRing(290), at(0, 76), beating()),
    words('下班时间：钟走到一点', 38, -160),
  ),
  closeup(
    2,
    art.page('#ffffff'),
    '寻人启事',
    picture('face', doctor.bust('happy', 210), at(0, 96)),
    words('我老公，戴眼镜，爱加班。\n三天前说“马上回家”。', 36, -110),
  ),
];
