/*
 * Builds the scene of the level and hands the controller the nodes it works with. One table,
 * places, yields both the desks and the drop areas, under the same names, so that a desk and its
 * area can be matched. Students wait in an inactive group until they are seated. The order in the
 * final list of nodes is also the order of drawing, from back to front.
 */
import { icon } from '../../art/icon';
import { heartMark, questionMark, rageMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { pointer } from '../../art/pointer';
import { bin } from '../../art/things/city';
import { door as doorLeaf } from '../../art/things/doors';
import { beating, forever } from '../../art/things/moving';
import { schoolbag } from '../../art/things/school';
import { at, Clips, type ComponentDef, component, type NodeDef, node, type Picture, type Point } from '../../engine';
import { Alive } from '../../script/common/signs';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { LevelCtrl_630_13 } from './630_13_LevelCtrl';
import { classroom, cooled, desk, doorway, paperBall, RAISED, students, teacher as teacherIn } from './art';
import { closingLine, openingLine, type StudentKey, seatedLines } from './lines';

/** The desks, from the back row to the front. */
const places: readonly (readonly [name: string, zone: string, emblem: Picture, place: Point])[] = [
  ['8', '风景区', icon('sunrise-over-mountains'), { x: -264, y: 62 }],
  ['3', '清凉区', icon('snowflake'), { x: -88, y: 62 }],
  ['1', '惊吓区', icon('eyes'), { x: 88, y: 62 }],
  ['4', 'VIP休息区', icon('bed'), { x: -264, y: -170 }],
  ['7', '神游区', icon('ringed-planet'), { x: -88, y: -170 }],
  ['2', '小透明区', icon('bubbles'), { x: 88, y: -170 }],
  ['6', '口水区', icon('sweat-droplets'), { x: 264, y: -170 }],
  ['5', '学酥区', icon('croissant'), { x: -190, y: -402 }],
  ['9', '交流区', icon('left-speech-bubble'), { x: 0, y: -402 }],
  ['10', '学霸区', icon('books'), { x: 190, y: -402 }],
];

/**
 * The position comes before the table, so a student put there is drawn behind the desk; the scale
 * of 0.74 brings a figure 220 wide down to about 163, within the desk's 172. The green desk is the
 * first child of the table, so the zone's name and emblem stay visible over it. On the panel,
 * which reaches from -70 to 70, the emblem takes -68 to -34 and the text at most -29 to 69.
 */
const desks = node(
  'desks',
  {},
  places.map(([name, zone, emblem, place]) =>
    node(
      name,
      place,
      node('position', at(0, 120, { scale: 0.74 })),
      picture(
        'table',
        desk(),
        {},
        picture('complete', desk(true), { active: false }),
        text('paizi', zone, 24, at(20, -1), { maxWidth: 98 }),
        picture('emblem', emblem.sized(34), at(-51, -1)),
      ),
    ),
  ),
);

/**
 * Empty areas onto which students are dropped, each covering a desk and whoever sits behind it.
 * Columns in the two rear rows are 176 apart and rows 232, so a size of 172 by 220 keeps
 * neighbours from overlapping.
 */
const positions = node(
  'positions',
  {},
  places.map(([name, , , { x, y }]) => node(name, at(x, y + 50, { width: 172, height: 220 }))),
);

/** Things that rise from a student, again and again. */
function rising(clip: string, shown: Picture): (ComponentDef<Clips> | NodeDef)[] {
  // Transparent until the clip shows them. The tracks refer to these very nodes, so the same
  // objects must be returned as children.
  const things = [-60, 10, 70].map((x, i) => picture(`thing${i}`, shown, at(x, 60, { opacity: 0 })));
  const tracks = things.flatMap((thing, i) => {
    // Each thing starts 0.2 after the one before. The last runs through 0.4, 0.7 and 1, so the
    // second half of the clip, which is 2 long, is a pause before the loop.
    const times = [0, 0.3, 0.6].map((time) => time + 0.2 * i);
    return [
      { node: thing, key: 'y', values: [0, 40, 80], times },
      { node: thing, key: 'opacity', values: [0, 255, 0], times },
    ] as const;
  });
  // The clip and the things go together into the student's own picture. Students without an entry
  // in restless simply get nothing here.
  return [component(Clips, { clips: [{ name: clip, length: 2, loop: true, tracks }] }), ...things];
}

/** Those who cannot sit still even in the right place. */
const restless: Partial<Record<StudentKey, ReturnType<typeof rising>>> = {
  fengjingqu: rising('630_13_girlHearts', heartMark(50)),
  jaioliuqu: rising('630_13_guyTrash', paperBall()),
};

/** Nobody sits right at first. */
const order: readonly StudentKey[] = [
  'koushuiqu',
  'xiuxiqu',
  'xuebaqu',
  'bisuqu',
  'jaioliuqu',
  'fengjingqu',
  'xuesuqu',
  'jingxiaqu',
  'meicunzai',
  'toumingqu',
];
/**
 * Every student carries a question mark of opacity 0. The names are the keys by which play.ts
 * recognises who sits at a desk.
 */
const chars = node(
  'chars',
  { active: false },
  order.map((key) => picture(key, students[key], {}, picture('doubt', questionMark(76), at(76, 74, { opacity: 0 })), restless[key])),
);

const angry = picture('angry', teacherIn.whole('furious', 'handsOnHips').sized(198));
/**
 * Drawn in the same size and place as the angry one, so that changing over does not make the
 * teacher jump.
 */
const leaving = picture('leaving', teacherIn.whole('happy', 'shrugging').sized(198), { active: false });
const rage = node(
  'rage',
  at(0, 0, { active: false }),
  picture('steam', rageMark(96), at(0, 122), beating()),
  outlined('words', '全体留堂！', 38, at(0, 206)),
);
/**
 * The clip holds both poses at constant values, so the happy one replaces the furious one from its
 * first moment, while the teacher hops twice, the second time lower (26, then 14). The track
 * without a node moves the teacher as a whole.
 */
const teacher = node(
  'teacher',
  at(262, 166),
  component(Clips, {
    clips: [
      {
        name: '630_13_teacher',
        length: 1,
        tracks: [
          { node: angry, key: 'active', values: [0, 0] },
          { node: leaving, key: 'active', values: [1, 1] },
          { key: 'y', values: [0, 26, 0, 14, 0] },
        ],
      },
    ],
  }),
  angry,
  leaving,
  rage,
);
/**
 * Has the place and scale of the doorway, which comes before it in the list, so it covers the
 * opening exactly once it is opaque.
 */
const door = picture('door', doorLeaf(), at(262, 312, { scale: 0.74, opacity: 0 }));

/** From the student under the umbrella to the seat that asks for one. */
const from = { x: -264, y: 170 };
/**
 * From desk 8 to desk 6: 264 - (-264) = 528 across and -170 - 62 = -232 down. It must follow if
 * either place changes.
 */
const way = { x: 528, y: -232 };
/**
 * Rests at the student, moves to the seat, rests there and returns. play.ts takes its being active
 * as the sign to begin.
 */
const guide = pointer(
  'guide',
  at(from.x, from.y),
  110,
  forever(2.4, { x: [0, 0, way.x, way.x, 0], y: [0, 0, way.y, way.y, 0] }, { name: '630_13_guide', easing: 'sineInOut' }),
);

/**
 * Empty at first. It comes after the desks and students in the list, so whatever is put in it is
 * drawn over them.
 */
const dragLayer = node('dragLayer', {});
const classBubble = dialogBubble(0, at(0, 0, { width: 230 }));

/**
 * A node in the props must also stand among the nodes; cooled is a mere picture and does not.
 * takenLine is left out of the sounds because it has no recording.
 */
export default template('630_lv_13', LevelCtrl_630_13, {
  sounds: voicesOf([openingLine, closingLine, ...Object.values(seatedLines)], ['child', 'woman']),
  nodes: [
    component(DragSys, { dragLayer, dropsOnItself: true }),
    component(DialogSys),
    // Long phones show more floor than the room has.
    block('floor', 0xdcb98c, 720, 700, at(0, -700)),
    picture('classroom', classroom(), at(0, RAISED)),
    text('tip', '拖动学生到自己座位区', 27, at(-10, 346, { color: 0xffffff }), { wrapWidth: 260 }),
    picture('doorway', doorway(), at(262, 312, { scale: 0.74 })),
    door,
    teacher,
    desks,
    picture('bag', schoolbag(), at(-318, -424, { scale: 0.5 }), component(Alive)),
    picture('bin', bin(), at(318, -420, { scale: 0.6 }), component(Alive)),
    positions,
    chars,
    dragLayer,
    guide,
    node('bubbles', {}, classBubble, dialogBubble(1, at(262, 310)), dialogBubble(2, at(262, 310, { width: 228 }))),
  ],
  props: { cooled, chars, desks, positions, teacher, rage, door, guide, classBubble },
});

export { help } from './help';
