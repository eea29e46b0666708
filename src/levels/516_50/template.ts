/*
 * Lays out the scene in which two parents are tested and hands its nodes to the controller. The
 * suspect is a figure made of parts, each a choice between named pictures, and the controller
 * switches them by name. Other nodes are reached by path or by child position, so names and
 * nesting here are part of the contract with it. The template at the end joins scene, dialog,
 * bubbles and guide, and maps the nodes to the controller's fields.
 */
import { boy, girl } from '../../art/cast';
import { icon } from '../../art/icon';
import { angerMark, sweatMark, tearsMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { cell } from '../../art/things/cells';
import { remoteControl, robotVacuum } from '../../art/things/household';
import { breathing, confettiRain, once } from '../../art/things/moving';
import { progressBar } from '../../art/things/progress';
import { lectern } from '../../art/things/school';
import { airConditioner } from '../../art/things/wall';
import { at, type NodeDef, node } from '../../engine';
import { button } from '../../script/layer/kit';
import { advice } from '../toolkit/families/suspects/template';
import { template } from '../toolkit/frame';
import { choice, figure, shelf } from '../toolkit/scene';
import {
  belongings,
  boss,
  classroom,
  breeze as coldAir,
  foam,
  goldenSocks,
  goldTeeth,
  goldWatch,
  holeySocks,
  magnate,
  meal,
  oldShoes,
  pauper,
  rubbish,
  talking,
  teacher,
  toothMug,
} from './art';
import { lines } from './lines';
import { CELL, lv516_50_LevelCtrl } from './lv516_50_LevelCtrl';

/**
 * Shared by the talking mouth, the foam and the gold teeth, so that all three sit at the same spot
 * of the face.
 */
const MOUTH = at(0, 12);
const FEET = at(0, -172);
/**
 * Taken from the same 'shrugging' pose as the arms of 'palms'. If that pose is changed in one
 * place alone, the gold watch no longer sits on the arm.
 */
const wrist = pauper.handAt('shrugging', 'right');

/** A suspect: each part shows one of its variants. */
const suspect = figure(
  'role',
  {},
  node(
    'role',
    {},
    choice(
      'boby',
      {},
      0,
      picture('poor', pauper.body()),
      picture('palms', pauper.body(), {}, picture('arms', pauper.arms('shrugging'))),
      picture('rich', magnate.body(), {}, picture('arms', magnate.arms('shrugging'))),
    ),
    choice('feature', {}, 0, picture('shoes', oldShoes(), FEET), picture('holes', holeySocks(), FEET), picture('gold', goldenSocks(), FEET)),
    choice(
      'head',
      {},
      0,
      picture('calm', pauper.head(), {}, picture('mouth', talking(), { ...MOUTH, active: false })),
      picture('foam', pauper.head('happy'), {}, picture('foam', foam(), MOUTH)),
      picture('gold', pauper.head('happy'), {}, picture('teeth', goldTeeth(), MOUTH)),
      picture('scorn', pauper.head('smug')),
      picture('sad', pauper.head('crying')),
    ),
    choice(
      'hand',
      {},
      0,
      picture('down', pauper.arms()),
      picture(
        'brush',
        pauper.arms('thinking'),
        {},
        picture('toothbrush', icon('toothbrush', 64), { ...pauper.handAt('thinking', 'right'), angle: 60 }),
      ),
      picture('watch', goldWatch(), at(wrist.x - 17, wrist.y - 4, { scale: 1.3 })),
    ),
    choice('mark', {}, -1, picture('tears', tearsMark(60), at(68, 98)), picture('sweat', sweatMark(36), at(50, 76))),
  ),
  choice(
    'prop',
    {},
    -1,
    picture('sweeper', robotVacuum(), at(0, -165)),
    picture('rubbish', rubbish(), { ...pauper.handAt('standing', 'right'), anchorY: 0.86 }),
    picture('meal', meal(), at(0, -124)),
  ),
  node('recthnad', at(0, -98, { width: 200, height: 72 })),
  node('rectshoe', at(0, -168, { width: 160, height: 66 })),
);
/**
 * A store of models that is itself inactive. The controller clones 'role2' for a culprit and
 * 'role3' for someone wrongly accused.
 */
const temp = node(
  'temp',
  { active: false },
  suspect,
  picture('role2', cell(magnate.bust('crying'))),
  picture('role3', cell(pauper.bust('crying')), {}, outlined('words', '冤', 34, at(0, -12, { angle: -10, color: 0xffe27a }))),
);

/**
 * Buttons and the first two speech bubbles use the same x of -190 and 190, so a shift of the
 * figures should take those along.
 */
const left = node('left', at(-190, 0, { scale: 1.15 }));
const right = node('right', at(190, 0, { scale: 1.15 }));
/**
 * Six cards for the first six tests, in the same order. The robot vacuum is third, hence index 2,
 * which is what ROBOT means in the controller.
 */
const { items, cards } = shelf(
  [
    [remoteControl(), '遥控器'],
    [icon('mobile-phone'), '付款码'],
    [robotVacuum(), '扫地机器人'],
    [rubbish(), '垃圾'],
    [toothMug(), '牙杯'],
    [icon('alarm-clock'), '闹钟'],
  ],
  -404,
);

/**
 * Must stay the first child of the air conditioner, because the controller finds it by position.
 * The blow takes 2.4 seconds and runs from invisible, through two swings to the left, to an
 * opacity of 200.
 */
const breeze = picture(
  'breeze',
  coldAir(),
  at(-70, -80, { active: false }),
  once(2.4, { x: [0, -40, 0, -40, 0], opacity: [0, 255, 255, 255, 200] }, { name: 'blow' }),
);
const airconditioner = picture('airconditioner', airConditioner(), at(238, 352), breeze);

/**
 * The sad head and the mouth are sized to 170 like the whole figure, so they lie exactly over it
 * when shown.
 */
const lecturer = picture(
  'teacher',
  teacher.whole('happy').sized(170),
  at(0, 50),
  picture('sad', teacher.head('sad').sized(170), { active: false }),
  picture('mouth', teacher.mouth().sized(170), { active: false }),
);

/**
 * A bare area without a picture. It serves as a drop target for the robot vacuum, which is
 * answered with a line and not accepted.
 */
const floor = node('floor', at(0, -230, { width: 720, height: 140 }));

/**
 * The eight steps stand for the eight tests; the row of cells below has the same number.
 */
const { progress, bar } = progressBar(at(-262, 366), { width: 154, of: 8 });
const next = advice('卫生还没查：点点他们的手和鞋');
/**
 * Shares its position with the cells, so that an icon added here lands on a drawn cell. It also
 * comes after them in the list of nodes and so is drawn on top.
 */
const prison = node('prison', at(0, 420));
const cells = node(
  'cells',
  at(0, 420),
  Array.from({ length: 8 }, (_, i) => picture(`cell${i}`, cell(), at(CELL * (i - 3.5), 0))),
);

/**
 * The controller takes 'furious' as the first child of the first child, and the mouth by the path
 * 'role/figure/mouth'. Keep this nesting and order.
 */
const chief = node(
  'role',
  {},
  picture(
    'figure',
    boss.whole('calm', 'handsOnHips').sized(300),
    {},
    picture('furious', boss.head('furious', 'handsOnHips').sized(300), { active: false }, picture('anger', angerMark(90), at(96, 170))),
    picture('mouth', boss.mouth().sized(300), { active: false }),
  ),
);
/**
 * Holds just the boss and starts inactive.
 */
const end = node('end', at(0, 10, { active: false }), chief);

/** The grant goes to those who need it, or the player goes. */
const aftermath = choice(
  'aftermath',
  {},
  -1,
  node(
    'granted',
    {},
    picture('boy', boy.whole('delighted', 'cheering'), at(-210, -30), breathing()),
    picture('girl', girl.whole('delighted', 'cheering'), at(210, -30), breathing()),
    picture('grant', field(250, 92, '#e8404a', 16), at(0, -266), outlined('words', '助学金', 50, { color: 0xffe27a })),
    ...confettiRain(),
  ),
  picture('fired', belongings(), at(140, -252)),
);

/**
 * The button is laid out large and scaled by 2/3: a width of 300 shows as 200 and a letter size of
 * 54 as 36. With centres 380 apart, 180 stay free between the two.
 */
const answer = (name: string, x: number): NodeDef => button(name, '就是他', at(x, -278, { scale: 2 / 3 }), { kind: 'main', width: 300, size: 54 });
const btns = node('btns', { active: false }, answer('left', -190), answer('right', 190));

/**
 * Bubbles and speakers run in step: 0 and 1 are the suspects, 2 the boss and 3 the teacher, the
 * numbers that mouthOf() in the controller relies on. The guide leads the second card, the payment
 * code, towards the left figure. The list of nodes also sets what covers what, so the stored
 * models and the endings come after the scene. The keys of props are the field names of the
 * controller.
 */
export default template('516_lv_50', lv516_50_LevelCtrl, {
  lines,
  voice: '516_50_',
  bubbles: [at(-190, 206), at(190, 206), at(0, 236, { width: 460 }), at(0, 196, { width: 380 })],
  speakers: ['man', 'man', 'man', 'woman'],
  guide: {
    from: items[1]?.place as { x: number; y: number },
    to: at(-185, -40) as { x: number; y: number },
    hint: '把东西拖给家长，试探一下',
    hintAt: { x: 96, y: -278 },
  },
  nodes: [
    picture('classroom', classroom()),
    // Narrow, so that it can be read between two who speak.
    text('rule', '卫生检查', 32, at(0, 294, { color: 0xffffff })),
    text('parts', '手要伸\n鞋要脱', 30, at(0, 232, { color: 0xffe9a8 })),
    airconditioner,
    floor,
    lecturer,
    picture('lectern', lectern(), at(0, -60, { scale: 0.75 })),
    left,
    right,
    cards,
    items,
    next,
    progress,
    cells,
    prison,
    btns,
    end,
    aftermath,
    temp,
  ],
  props: {
    left,
    right,
    end,
    btns,
    itemlist: items,
    temp,
    prison,
    teacher: lecturer,
    ProgressBar: bar,
    airconditioner,
    floor,
    aftermath,
    advice: next,
  },
});

export { help } from './help';
