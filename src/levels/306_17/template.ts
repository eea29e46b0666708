/*
 * Assembles the level's nodes from the artwork and the spoken lines and hands them to the
 * controller as props. The three visitors are built first, then the phone and monitor scenes, and
 * `doorstep` combines them with the hall, door, finds, girl and endings. Finds are numbered 1 to
 * 12 across all visitors, and the spots, the pictures of the finds and the texts in the lines have
 * to keep that same order.
 */
import { layered } from '../../art/figure';
import { outlined, picture, text } from '../../art/nodes';
import { confettiRain, forever } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { Alive } from '../../script/common/signs';
import { button } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { tense } from '../../sound/music/tunes';
import { AUDIOS } from '../toolkit/306/306_Config';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { closeUp, faces, layer, on, SIZE, speaks, spot } from '../toolkit/families/guards/template';
import { doorstep, leap, lurking } from '../toolkit/families/knocking/template';
import { template } from '../toolkit/frame';
import { hidden } from '../toolkit/scene';
import { LevelCtrl_306_17 } from './306_17_LevelCtrl';
import * as art from './art';
import { call, changes, finds, frights, visits, watching } from './lines';

/**
 * Visitors differ only in how far they stand to the side; height and scale are common to them.
 */
const near = (x: number) => at(x, 54, { scale: 0.95 });

/**
 * Held in a constant because the same node is needed twice: as a child of the visitor and in the
 * `crazy` list of the props.
 */
const oldCrazy = hidden(layer('crazy', art.oldCrazy()));
/**
 * The order of the children is the order of painting. The crazy head comes after face and mouth,
 * so it covers them once shown, yet before the arms, which stay in front.
 */
const old = node(
  'old',
  near(-22),
  lurking(),
  layer('body', art.oldsBody()),
  faces(art.oldsFaces()),
  speaks(art.oldsMouth()),
  oldCrazy,
  layer('arms', art.oldsArms()),
  spot(1, 94, 252, 110, 92),
  spot(2, 146, 184, 124, 86),
  spot(3, 220, 282, 84, 84),
);

const femaleCrazy = hidden(layer('crazy', art.femaleCrazy()));
const female = node(
  'female',
  near(30),
  lurking(),
  layer('body', art.femalesBody()),
  faces(art.femalesFaces()),
  speaks(art.femalesMouth()),
  femaleCrazy,
  layer('arms', art.femalesArms()),
  spot(4, 162, 278, 56, 66),
  spot(5, 146, 84, 116, 66),
  spot(6, 170, 174, 44, 40),
  spot(7, 30, 252, 62, 56),
);

/** He wears two gloves, and either gives him away. */
const gloves = (): NodeDef => {
  // The second glove is a child of the first one's spot, so its place is the difference between
  // the two points: 165 across and -114 down in the picture's units, which `on` converts to those
  // of the scene.
  const [lower, raised] = [on(54, 286), on(219, 172)];
  const place = at(raised.x - lower.x, raised.y - lower.y, { width: 60 * SIZE, height: 76 * SIZE });
  // Both gloves count as find 10. The raised one gets no number of its own, just a name and a
  // touch area, so it is reached as `spot_10/raised`.
  return { ...spot(10, 54, 286, 52, 60), children: [node('raised', place, component(Alive))] };
};

/**
 * The fangs' spot sits inside the hidden head, not beside the other spots, so it cannot be tapped
 * before the head is made active.
 */
const maleCrazy = node('crazy', { active: false }, layer('look', art.maleCrazy()), spot(12, 130, 158, 120, 118));
/**
 * The keys have a layer of their own, because they swing by 9 degrees to either side while body
 * and arms keep still; they come before the arms and so hang behind the hand.
 */
const male = node(
  'male',
  { ...near(0), width: 420, height: 580 },
  lurking(),
  layer('body', art.malesBody()),
  faces(art.malesFaces()),
  speaks(art.malesMouth()),
  maleCrazy,
  layer('keys', art.keys().sized(46), [104, 294], forever(0.9, { angle: [-9, 9, -9] }, { easing: 'sineInOut' })),
  layer('arms', art.malesArms()),
  spot(8, 106, 296, 50, 70),
  spot(9, 130, 148, 100, 50),
  gloves(),
  spot(11, 222, 126, 76, 72),
);

/**
 * Still figures with the calm face, from which close-ups of the finds are cut. They use the same
 * coordinates as the spots, so a detail that moves needs both changed.
 */
const [oldWhole, femaleWhole, maleWhole] = [
  layered(art.oldsBody(), art.oldsFaces()[0], art.oldsArms()),
  layered(art.femalesBody(), art.femalesFaces()[0], art.femalesArms()),
  layered(art.malesBody(), art.malesFaces()[0], art.malesArms()),
];

/**
 * Starts transparent and 750 below the middle, waiting to be brought in. Texts and button are its
 * children and travel with it.
 */
const handle = picture(
  'handle',
  art.handle(),
  at(126, -750, { opacity: 0, scale: 1.1 }),
  text('caller', '物业小王', 34, at(0, 66)),
  text('news', '楼道里有怪人！\n别开门，先看监控！', 30, at(0, -20, { color: 0xd8402f })),
  button('monitor', '看监控', at(0, -160, { scale: 0.62 }), { kind: 'time', width: 400 }),
);
/**
 * The handle is last, so that it covers the ringing phone when it appears.
 */
const phoneSceneNode = node(
  'phoneSceneNode',
  {},
  picture('table', art.tabletop()),
  text('note', '别给\n生人\n开门！', 48, at(-272, 262, { angle: 8 })),
  picture(
    'phone',
    art.phone(),
    at(104, 36, { scale: 1.1 }),
    text('caller', '物业小王', 42, at(0, -6, { color: 0xffffff })),
    text('calls', '来电……', 30, at(0, -56, { color: 0x9fe0c8 })),
  ),
  handle,
);

const NIGHT = 0x6fd89a;
/**
 * Extra nodes become children of the figure, so they share its movement and add their own to it.
 */
const sneaker = (name: string, shown: Picture, x: number, y: number, size: number, more: readonly NodeDef[] = []): NodeDef =>
  picture(name, shown.sized(size), at(x, y, { color: NIGHT }), forever(0.7, { y: [0, 9, 0] }), ...more);
/**
 * The cast promises exactly three pictures, which `sneakers` has to deliver.
 */
const [first, second, third] = art.sneakers() as [Picture, Picture, Picture];
/**
 * Second and third hang on the first figure and are placed relative to it: at -70 + 130 = 60 and
 * -70 + 262 = 192. Moving or hiding `shadow` therefore takes all three along. The lamp blinks
 * because its opacity holds at 255 and then at 0.
 */
const monitorSceneNode = node(
  'monitorSceneNode',
  { active: false },
  picture('corridor', art.nightVision()),
  picture('lamp', art.lamp(), at(-316, 390), forever(1, { opacity: [255, 255, 0, 0] })),
  outlined('recording', '录像中', 34, at(-240, 390, { color: 0xff6a5c })),
  outlined('where', '18楼 23:58', 34, at(60, 390, { color: 0x9fffc4 })),
  sneaker('shadow', first, -70, 40, 290, [hidden(sneaker('second', second, 130, 0, 290)), hidden(sneaker('third', third, 262, 14, 290))]),
  picture('scare', art.intoTheLens().sized(860), at(0, 40, { color: NIGHT, active: false }), forever(0.3, { scale: [1, 1.04, 1] })),
  node('break', { active: false }, picture('bars', art.noSignal()), outlined('lost', '信号没了，人还在', 56, at(0, 30))),
  picture('noise', art.interference(), { active: false }),
);

/** A paper with the marks for the exam. */
const marks = (): NodeDef =>
  picture('paper', art.paper().sized(210), at(190, -150, { angle: 8 }), text('score', '零分', 76, at(0, 40, { color: 0xe0202c })));
/**
 * One index picks the node's name, the text and the examiner, so it must be 0 to 2; the fourth
 * text belongs to the passed exam.
 */
const failed = (i: number, colour: string): NodeDef =>
  leap(`failed${i}`, colour, frights[i] as string, picture('examiner', art.examiner(i).sized(600), at(-30, 70)), marks());

/**
 * The groups of finds hold three, four and five entries, matching spots 1 to 3, 4 to 7 and 8 to
 * 12. The fangs are cut from the crazy head, as the still figure has none. In the passed ending
 * the neighbours stand 225 apart, with the middle one 70 higher.
 */
const { nodes, props } = doorstep(
  {
    hall: art.hall(),
    door: [art.door(), { x: 5, y: -112 }],
    open: art.open(),
    knocks: '砰！',
    surface: [art.surface, art.CHROME],
    outside: art.corridor(),
    visitors: [old, female, male],
    finds: [
      [
        [art.map(), '地图'],
        [closeUp(oldWhole, 140, 186, 84), '假胡子'],
        [art.leash(), '绳子'],
      ],
      [
        [art.ringing(), '手机'],
        [closeUp(femaleWhole, 146, 90, 110), '假发'],
        [closeUp(femaleWhole, 170, 174, 44), '创可贴'],
        [closeUp(femaleWhole, 30, 252, 60), '剪刀'],
      ],
      [
        [art.keys(), '钥匙'],
        [closeUp(maleWhole, 130, 148, 100), '墨镜'],
        [closeUp(maleWhole, 54, 286, 54), '手套'],
        [art.spanner(), '扳手'],
        [closeUp(art.maleCrazy(), 130, 192, 66), '尖牙'],
      ],
    ],
    shelf: art.shelves(),
    hero: {
      scared: art.hero('scared'),
      doubtful: art.hero('suspicious'),
      shocked: art.hero('shocked', 'gasping'),
      firm: art.hero('smug', 'crossedArms'),
    },
    frights: [
      failed(0, '#2f9a78'),
      failed(1, '#b84fa0'),
      failed(2, '#c8402f'),
      leap(
        'passed',
        '#ffc83d',
        frights[3],
        ...art.unmasked('delighted').map((one, i) => picture(`neighbour${i}`, one.sized(330), at((i - 1) * 225, i === 1 ? 190 : 120))),
        picture('banner', art.banner().sized(230), at(10, -130), text('honour', '火眼\n金睛', 62, at(0, 20, { color: 0xffd23e }))),
        picture('eggs', art.eggs().sized(190), at(230, -210)),
        picture('girl', art.hero('shocked', 'gasping').sized(270), at(-225, -170)),
        node('confetti', {}, confettiRain()),
      ),
    ],
    mouth: { x: 20, y: 306 },
  },
  phoneSceneNode,
  monitorSceneNode,
);

/**
 * Voices are gathered from the lines themselves, and a visit without a farewell adds nothing. The
 * girl's `answer` and her comments on finds are left out, as they have no clip number. The `crazy`
 * list follows the order of the visitors.
 */
export default template('306_lv_17', LevelCtrl_306_17, {
  sounds: [
    AUDIOS.button,
    AUDIOS.findSpot,
    AUDIOS.jumpScare,
    AUDIOS.doorOpenLock,
    clip('lv306_knock', fx.knock()),
    clip('lv306_1_2', tense()),
    clip('lv306_17_28', fx.phone(0.5)),
    clip('lv306_17_29', fx.sparks(0.9)),
    ...voicesOf(
      [
        call,
        watching,
        changes,
        ...visits.flatMap(({ knocks, request, plea, farewell }) => [knocks, request, plea, ...(farewell ? [farewell] : [])]),
        ...finds.map(([excuse]) => excuse),
      ],
      { 3: 'old' },
    ),
  ],
  nodes,
  props: { ...props, phoneSceneNode, monitorSceneNode, crazy: [oldCrazy, femaleCrazy, maleCrazy] },
});

export { help } from './help';
