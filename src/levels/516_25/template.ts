/*
 * Builds the scene: twelve women in two rows, the evidence on a shelf and on the floor, the
 * detective, the victim, and the layers that stay hidden until the controller wants them. Each
 * woman carries all the faces, arms and findings she may need, and the controller switches them by
 * name, so the names here have to match those in its clues. The order of the nodes decides what
 * covers what, and props hands the nodes to the controller's fields.
 */
import { icon } from '../../art/icon';
import { dizzyMark } from '../../art/marks';
import { block, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { flashlight } from '../../art/things/household';
import { forever } from '../../art/things/moving';
import { dumbbell as dumbbellPicture, handcuffs } from '../../art/things/sundries';
import { at, component, type NodeDef, node, placeOf } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { camera, siren } from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, shelf } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_25_LevelCtrl } from './lv516_25_LevelCtrl';

/** Figures stand on their own 0, 0, so that breathing does not lift them. */
const FIGURE = at(0, art.SOLES);
/** Where the shoes of each row are. */
const [BACK, FRONT] = [194, -4] as const;

/** Drawn once for all twelve. */
const looks = {
  outfit: art.outfit(),
  innocent: art.face('calm'),
  bareEars: art.bareEars(),
  earrings: art.bothEarrings(),
  amused: art.face('happy'),
  sweating: art.face('scared'),
  holding: art.holding(),
  crossed: art.crossed(),
  hands: art.hands(),
  hanging: art.hanging(),
  weight: dumbbellPicture(84),
  rule: art.heightRule(),
  stool: art.stool(),
  shoe: icon('high-heeled-shoe', 52),
  handprints: art.handprints(),
  clean: art.cleanSole().sized(44),
  muddy: art.muddySole().sized(44),
};

/**
 * The text sits on the white plate of the rule. The plate's middle is at 140 in a drawing 204
 * high, so 38 below its centre, and 92 - 38 gives 54. Whatever is passed in more comes first and
 * lies behind the rule.
 */
const measured = (name: string, height: string, ...more: NodeDef[]) =>
  node(name, {}, ...more, picture('rule', looks.rule, at(0, 92)), text('height', height, 24, at(0, 54)));

const suspect = (i: number): NodeDef => {
  // In the row they stand in no order that tells who is who.
  const place = (i * 5 + 3) % 12;
  // Places 0 to 5 are the back row and 6 to 11 the front row. Since 5 and 12 share no factor, the
  // formula above gives each place exactly once. The culprit, number 11, gets (55 + 3) % 12 = 10,
  // so she stands in front and her card reads 11.
  const inFront = place >= 6;
  // With anchorY 0 the origin lies at her feet, and z keeps the front row before the back one. The
  // column runs from 0 to 5, and taking off 2.5 centres the row: the culprit's column 4 lands at
  // 106 * 1.5 = 159.
  return node(
    `suspect${i}`,
    at(106 * ((place % 6) - 2.5), inFront ? FRONT : BACK, { z: inFront ? 1 : 0, width: 100, height: 200, anchorY: 0 }),
    component(Alive),
    picture('outfit', looks.outfit, FIGURE),
    choice(
      'face',
      FIGURE,
      0,
      picture('innocent', looks.innocent),
      picture('bareEars', looks.bareEars),
      picture('earrings', looks.earrings),
      picture('amused', looks.amused),
      picture('sweating', looks.sweating),
    ),
    choice(
      'hands',
      FIGURE,
      0,
      picture('holding', looks.holding, {}, text('number', `${place + 1}`, 22, at(0, -42))),
      picture('crossed', looks.crossed),
      node('juggling', {}, picture('arms', looks.hands), picture('weight', looks.weight, at(0, -38), forever(1, { angle: [0, 30, 0] }))),
      node('tooHeavy', {}, picture('hanging', looks.hanging), picture('weight', looks.weight, at(0, -88))),
    ),
    choice(
      'found',
      {},
      -1,
      measured('tall', '175'),
      measured('short', '160', picture('stool', looks.stool, at(0, 10))),
      picture('shoe', looks.shoe, at(22, 16)),
      picture('handprints', looks.handprints, at(0, 62)),
      picture('muddy', looks.muddy, at(12, 12, { angle: -10 })),
      picture('clean', looks.clean, at(12, 12, { angle: -10 })),
    ),
  );
};
/**
 * The position of a child is the number by which the clues clear her, so the order must stay.
 * Together the clues name 0 to 10 once each, which leaves 11 as the culprit.
 */
const Actors = node(
  'Actors',
  {},
  Array.from({ length: 12 }, (_, i) => suspect(i)),
);
/**
 * Reaches from -10 to 430 and so takes in both rows, from the front shoes at -4 to the back row's
 * upper end at 194 + 200 = 394.
 */
const ActorsRect = node('ActorsRect', at(0, 210, { width: 720, height: 440 }));
/**
 * feet0 lies over the back row's shoes and feet1 over the front row's. A row takes 5 * 106 + 100 =
 * 630, which fits into the 660.
 */
const feet = [BACK, FRONT].map((y, i) => node(`feet${i}`, at(0, y + 12, { width: 660, height: 64 })));

const { items, cards } = shelf(
  [
    [art.tape(), '卷尺'],
    [icon('high-heeled-shoe'), '红高跟'],
    [flashlight(), '荧光手电'],
    [art.wallet(), '钱包'],
    [dumbbellPicture(), '哑铃'],
    [art.cuffKey(), '手铐钥匙'],
  ],
  -422,
  { size: 76 },
);
/**
 * Has to follow the order of the shelf above. The cast only promises six nodes, so a swapped pair
 * would compile and give an item the wrong clue.
 */
const [tape, heel, torch, wallet, dumbbell, key] = items as [NodeDef, NodeDef, NodeDef, NodeDef, NodeDef, NodeDef];

/**
 * The order counts: the controller shows number 1, the jewel, once it is picked up.
 */
const earring = choice(
  'earring',
  at(20, -284, { width: 90, height: 80 }),
  0,
  picture('glint', art.glint().sized(76), {}, text('name', '亮晶晶', 24, at(0, -42))),
  picture('jewel', art.earring()),
);

const tracks = picture('tracks', art.footprints().sized(120), at(130, -284), text('name', '带泥的鞋印', 24, at(0, -42)));

const notice = picture('notice', art.notice(), at(268, -262, { angle: 8 }), text('words', '周末加班', 24, at(0, -6)));

const role = choice(
  'role',
  at(-268, -232),
  0,
  picture('watching', art.officer('suspicious', 'handsOnHips'), {}, component(Alive)),
  picture('annoyed', art.officer('angry', 'crossedArms')),
  picture('accusing', art.officer('angry', 'pointingRight')),
  picture('beaten', art.officer('crying', 'hidingFace')),
);

/**
 * Shares the place of role, so that it falls on the detective's face.
 */
const mouth = picture('mouth', art.officersMouth(), at(-268, -232, { active: false }));

/**
 * The controller switches to the second picture by the name awake when the photo is taken.
 */
const victim = choice(
  'victim',
  at(180, -190),
  0,
  picture('out', art.knockedOut(), {}, component(Alive), picture('stars', dizzyMark(90), at(-74, 66), forever(1.6, { angle: [-8, 8, -8] }))),
  picture('awake', art.awake(), at(0, 10), picture('plate', field(150, 48, '#ffffff', 14), at(52, 130), text('words', '扣她工资！', 26))),
);

/**
 * Stands before Actors in the list of nodes, so the darkness falls on the room while the women and
 * their glowing handprints stay bright above it.
 */
const shoudiantong = node(
  'shoudiantong',
  { active: false },
  block('dark', 0x2a1f5c, 720, 1700, { opacity: 190 }),
  picture('beam', art.beam(), at(0, 170)),
);

/**
 * The words belong in the white strip under the photo. The drawing is 380 high, so 140 below its
 * centre is 330, halfway between 288 and 372.
 */
const mugshot = picture('mugshot', art.mugshot(), at(-104, 184, { active: false, angle: -5 }), text('words', '证件照，要美颜', 34, at(0, -140)));
const released = picture(
  'released',
  field(560, 96, '#e8505b', 18),
  at(0, 200, { active: false, angle: -4 }),
  text('words', '证据不足，全体下班！', 46, { color: 0xffffff }),
);

/**
 * Far larger than the scene, so that no edge shows while the controller fades it out.
 */
const flash = block('flash', 0xffffff, 4000, 4000, { active: false });

/**
 * Its parts are placed around one origin because the controller grows the whole from scale 0 to 1.
 */
const end = node(
  'end',
  { active: false },
  picture('street', art.getawayRoad()),
  picture('officer', art.chainedOfficer(), at(-222, -70), picture('cuffs', handcuffs(90), at(-88, 2))),
  picture('car', art.policeCar(), at(76, -360), forever(0.3, { y: [0, 6, 0] })),
);

/**
 * The nodes are listed from back to front: the outline before the victim, the mouth after the
 * detective, and the flash and the escape after all the rest. A node in props needs the name of
 * the controller's field. The room's wall ends 30 above the back row's feet, which leaves that row
 * standing on the ledge.
 */
export default template('516_lv_25', lv516_25_LevelCtrl, {
  lines,
  bubbles: [at(-268, -120, { width: 480 }), at(132, -214, { width: 460 })],
  speakers: { 1: 'woman' },
  mouths: [mouth],
  guide: { from: placeOf(tape), to: { x: 0, y: 170 }, hint: '把证物拖给嫌疑人', hintAt: { x: 190, y: -52 } },
  sounds: [clip('lv516_25_photo', camera()), clip('lv516_25_siren', siren())],
  nodes: [
    picture('room', art.lineUp(BACK + 30)),
    picture('slogan', field(380, 42, '#d8352c', 8), at(0, 424), text('words', '真相就差一步', 28, { color: 0xffe27a })),
    shoudiantong,
    Actors,
    ActorsRect,
    feet,
    picture('outline', art.outline(), at(180, -190)),
    // He lies on it.
    notice,
    victim,
    tracks,
    earring,
    role,
    mouth,
    cards,
    items,
    mugshot,
    released,
    flash,
    end,
  ],
  props: {
    role,
    victim,
    Actors,
    ActorsRect,
    feet,
    tracks,
    notice,
    tape,
    heel,
    torch,
    earring,
    wallet,
    dumbbell,
    key,
    shoudiantong,
    end,
    mugshot,
    flash,
    released,
  },
});

export { help } from './help';
