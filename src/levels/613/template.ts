/*
 * Builds the scene in which ten sheets of homework are dragged from a pile to ten takers, and
 * hands it to the level controller. A taker is a node named by a number, with a drop box and
 * either a pair of looks, idle and busy, or one look with a hidden sheet inside it. Nodes later in
 * the list lie over earlier ones, which lets the newspaper cover the father and the bed sheet
 * cover the space under the bed. The closing scenes, call and caught, start hidden.
 */
import { icon } from '../../art/icon';
import { sleepMark, tearsMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { FIGURE, type Person } from '../../art/people';
import { electricFan } from '../../art/things/household';
import { beating, forever, once } from '../../art/things/moving';
import { at, component, type NodeDef, named, node, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { lv613_LevelCtrl } from './lv613_LevelCtrl';

const map = picture('map', art.crowdedRoom());

const unseen = { active: false } as const;
/** Things and people stand on their own 0, 0. */
const STANDING = { anchorY: 0 } as const;
/**
 * Puts the anchor 8 units above the lower edge of a figure's picture, so that the feet and not the
 * edge rest on 0, 0.
 */
const FEET = { anchorY: 8 / FIGURE.height } as const;

/** Something that takes a sheet, as it is before and after; drops count in a box around `middle`. */
const item = (number: number, place: Place, [width, height, middle]: readonly [number, number, number], ...looks: NodeDef[]): NodeDef =>
  node(`${number}`, place, named('lv613_item', component(TokenItem)), ...looks, node('rect', { width, height, y: middle }));

const speaking = (who: Person): NodeDef => openMouth(who, FEET);

/** Shows for good who has had a sheet. */
const kept = (size: number, place: Place): NodeDef => picture('kept', art.homework(size), { ...place, ...unseen });

// --- the family -------------------------------------------------------------------------------------------------------

const BACK = 0.64;
/**
 * Seated people are anchored at the lower edge of their drawing, without the 8 units of FEET, but
 * share the scale of the standing adults.
 */
const SEAT = { ...STANDING, scale: BACK } as const;
const sheet = art.homework(84);

/**
 * The drop box is 200 high around y = 106, so it runs from 6 to 206 above his feet. Both looks
 * carry their own mouth, because the mouth hangs in the look and goes with it.
 */
const repairman = item(
  3,
  at(-262, 74),
  [100, 200, 106],
  picture('idle', art.repairman.whole('happy', 'holding', icon('wrench', 84)), { ...FEET, scale: BACK }, speaking(art.repairman)),
  picture('busy', art.repairman.whole('dizzy', 'holding', sheet), { ...FEET, ...unseen, scale: BACK }, speaking(art.repairman)),
);
/**
 * The scene starts with the first picture, and the controller gets the pair through props, so keep
 * the order.
 */
const pt = [art.mother.whole('suspicious', 'handsOnHips'), art.mother.whole('delighted', 'handOnHeart')] as const;
const mother = item(
  9,
  at(-130, 70),
  [100, 200, 106],
  picture('mother', pt[0], { ...FEET, scale: BACK }, speaking(art.mother), kept(66, at(0, 92, { angle: -8 }))),
);
/**
 * The sleep mark hangs in the idle look, so it disappears together with it.
 */
const grandfather = item(
  4,
  at(8, 60),
  [110, 190, 106],
  picture('idle', art.grandfatherDozing(), SEAT, picture('sleep', sleepMark(90), at(64, 366), beating())),
  picture('busy', art.grandfatherHatted(), { ...SEAT, ...unseen }),
);
const father = item(2, at(156, 60), [110, 190, 106], picture('idle', art.fatherSeated(), SEAT, kept(84, at(62, 100, { angle: 14 }))));
/** Hides the father, and the game that he is playing. */
const newspaper = picture(
  'newspaper',
  art.newspaper(),
  at(156, 183, { scale: 0.8 }),
  node('rect', { y: -24, width: 210, height: 250 }),
  node('TouchNode', { width: 210, height: 204 }),
);

/**
 * He is a plain node without a TokenItem, yet has a drop box, since the player may try to give him
 * a sheet too.
 */
const boy = node(
  'boy',
  at(-96, -290),
  picture('idle', art.boy.whole('scared', 'shrugging'), { ...FEET, scale: 0.7 }, speaking(art.boy)),
  node('rect', { width: 110, height: 190, y: 110 }),
);

// --- the things -------------------------------------------------------------------------------------------------------

const BED = at(196, -230);
const bedstead = picture('bed', art.bed(), at(196, -234, STANDING));
/**
 * The drop box spans y = -235 to -165 in the scene. The touch area of bedSheet spans -240 to -144
 * and is wider as well, so it covers the box until the sheet is out of the way.
 */
const bed = item(1, BED, [220, 70, 30], picture('idle', art.underBed(), STANDING), picture('busy', art.underBedFull(), { ...STANDING, ...unseen }));
const bedSheet = picture('bedSheet', art.bedSheet(), at(196, -192), node('TouchNode', { width: 274, height: 96 }));

/**
 * Both looks repeat the scale of 0.86, or the bag would change size on taking a sheet.
 */
const schoolbag = item(
  5,
  at(130, -470),
  [100, 130, 66],
  picture('idle', art.bagEmpty(), { ...STANDING, scale: 0.86 }),
  picture('busy', art.bagFull(), { ...STANDING, ...unseen, scale: 0.86 }),
);
const bin = item(
  6,
  at(276, -474),
  [100, 150, 80],
  picture('idle', art.binEmpty(), { ...STANDING, scale: 0.86 }),
  picture('busy', art.binFull(), { ...STANDING, ...unseen, scale: 0.86 }),
);
/**
 * The kept sheet hangs in the bowl and not in the fish, so it stays still while the fish swims.
 */
const fish = item(
  7,
  at(-272, -226),
  [120, 130, 120],
  picture(
    'bowl',
    art.bowl(),
    STANDING,
    picture('bubbles', icon('bubbles', 30), at(-34, 138), forever(1.8, { y: [-20, 14], opacity: [255, 0] })),
    picture('fish', icon('tropical-fish', 62), at(0, 104), forever(2.4, { x: [-18, 18, -18], y: [0, 6, 0, -4, 0] })),
    kept(50, at(34, 112, { angle: 16 })),
  ),
);
const fan = electricFan(104);
/**
 * A function, so that the idle and the busy look get an animation of their own instead of sharing
 * one value.
 */
const blowing = () => forever(0.3, { angle: [-1.5, 1.5, -1.5] });
/**
 * The snow ends a round at 360 degrees and scale 0.8, which looks the same as its start, so the
 * loop shows no jump.
 */
const ventilator = item(
  8,
  at(296, 64),
  [100, 140, 80],
  picture('idle', fan, STANDING, blowing()),
  picture(
    'busy',
    fan,
    { ...STANDING, ...unseen },
    blowing(),
    picture('snow', art.snow(), at(-6, 90), forever(1.6, { angle: [0, 360], scale: [0.8, 1.15, 0.8] })),
  ),
);
/**
 * Anchored at the ground, the dog is squeezed from above while its paws stay put. The chewing ends
 * at scale 1 again.
 */
const dog = item(
  10,
  at(-234, -474),
  [120, 120, 64],
  picture('idle', art.dogWaiting(), STANDING),
  picture('busy', art.dogChewing(), { ...STANDING, ...unseen }, once(1.4, { scaleY: [1, 0.9, 1.04, 0.9, 1.04, 0.9, 1] })),
);

const parrot = node(
  'perch',
  at(292, 262),
  node('rect', { width: 90, height: 100 }),
  picture('swing', art.perch(), at(0, -34, STANDING)),
  picture('parrot', icon('parrot', 84), {}, component(Alive), forever(2, { angle: [-5, 5, -5] })),
);

// --- the homework -----------------------------------------------------------------------------------------------------

const rug = node('rug', at(-44, -373, { width: 520, height: 170 }));
/**
 * The remainders scatter the sheets in a fixed way: x stays within -6 to 6 and the angle within -7
 * to 7. Sheet 0 lies at -6, -18 turned by -7, and sheet 9 on top at 5, 18 turned by 2.
 */
const target = node(
  'target',
  at(-60, -404),
  Array.from({ length: 10 }, (_, i) =>
    picture(
      `sheet${i}`,
      art.homework(92),
      at(((i * 7) % 13) - 6, i * 4 - 18, { angle: ((i * 11) % 15) - 7 }),
      node('TouchNode', { width: 130, height: 150 }),
      node('rect', { width: 50, height: 60 }),
    ),
  ),
);

// --- what comes of it -------------------------------------------------------------------------------------------------

const call = node(
  'call',
  at(188, -70, { ...unseen, scale: 0.72 }),
  picture(
    'phone',
    art.phone(),
    at(0, -20),
    component(Alive),
    forever(0.5, { angle: [-3, 3, -3, 3, 0, 0, 0] }),
    text('caller', '班主任', 50, at(0, 330, { color: 0xffffff })),
    text('asks', '十张作业，\n一张没交？', 56, at(0, -130, { color: 0xffffff })),
  ),
);
const caught = node(
  'caught',
  unseen,
  picture('night', art.night()),
  picture('mother', art.mother.whole('furious', 'crossedArms'), at(196, -270, FEET)),
  picture('boy', art.boy.whole('crying', 'holding', icon('pencil', 80)), at(-196, -310, FEET), picture('tears', tearsMark(110), at(0, 330))),
  picture('desk', art.deskTop(), at(0, -300)),
  outlined('words', '没藏完，今晚全写完！', 46, at(0, 400)),
);

/**
 * The bubbles, the voices in speakers and the nodes in props.speakers run in one order: mother,
 * grandfather, repairman, boy, father. The parrot follows in the first two, with two bubbles at
 * one place. Reorder them together, or a line appears over the wrong head.
 */
export default template('lv_613', lv613_LevelCtrl, {
  music: false,
  lines,
  sounds: [clip('lv613_phone', fx.phone())],
  bubbles: [
    at(-130, 280, { width: 330 }),
    at(8, 292, { width: 330 }),
    at(-262, 298, { width: 330 }),
    at(-96, -84, { width: 400 }),
    at(156, 262, { width: 330 }),
    at(292, 306, { width: 420 }),
    at(292, 306, { width: 420 }),
  ],
  speakers: ['woman', 'old', 'man', 'child', 'man', 'animal'],
  guide: { from: { x: -60, y: -420 }, to: { x: -234, y: -400 } },
  later: [call, caught],
  nodes: [
    map,
    rug,
    picture('pipe', art.pipe(), at(-326, 284)),
    picture('drop', art.drop(), at(-302, 236), forever(1.2, { y: [0, -110], opacity: [255, 255, 0] })),
    parrot,
    ventilator,
    repairman,
    mother,
    grandfather,
    father,
    newspaper,
    bedstead,
    bed,
    bedSheet,
    fish,
    boy,
    dog,
    schoolbag,
    bin,
    target,
    call,
    caught,
  ],
  props: {
    target,
    breatheItem: [boy, repairman, mother, father, dog],
    jiaoanim: [grandfather],
    moveshownode: [newspaper, bedSheet],
    bed: bedstead,
    parrot,
    rug,
    boy,
    pt,
    speakers: [mother, grandfather, repairman, boy, father],
    call,
    caught,
  },
});

export { help } from './help';
