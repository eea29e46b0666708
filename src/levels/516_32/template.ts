/*
 * Puts the level together: two halves with one person each, the machine between them, the endings
 * and the opening. The props fill the controller's fields, while it finds other nodes by name or
 * by their place among their siblings, so names and child order are part of the agreement between
 * the two. The ten things run in one order through finds, the sounds and the controller's own
 * list, and the number of the current step is the index into all three.
 */
import { ON_SOLES } from '../../art/figure';
import { icon } from '../../art/icon';
import { angerMark, musicMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import type { Mood, Person, PoseName } from '../../art/people';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import {
  cycling,
  DISPLAY,
  DRUM,
  FEET,
  father,
  finds,
  flares,
  rival as rivalPicture,
  SIZE,
  scooting,
  serenade,
  son,
  sunJacket,
  talking,
  timeMachine,
  vortex,
} from './art';
import { lines } from './lines';
import { lv516_32_LevelCtrl } from './lv516_32_LevelCtrl';
import { again, startScene } from './opening';
import { drone, jungle as jungleView, lane, rift, street } from './places';

/** Somebody who can be given something, with the clip for what he does not want and the one that ends it. */
function role(name: string, who: Person, looks: readonly NodeDef[], over?: NodeDef): NodeDef {
  // Laid over the calm face while he is angry. The shaking ends at 0.3 of the 2 seconds, that is
  // after 0.6, and the face stays until the end. The clip of length 0 takes both back at once if
  // he is given something of his own meanwhile.
  const furious = picture('furious', who.head('furious'), { ...ON_SOLES, active: false }, picture('mark', angerMark(56), at(68, 134)));
  // `over` comes after the mouth, so that the jacket covers the mouth too while he talks.
  return node(
    name,
    {},
    component(Clips, {
      clips: [
        {
          name: 'anger',
          length: 2,
          tracks: [
            { key: 'active', node: furious, times: [0, 1, 1], values: [1, 1, 0] },
            { key: 'x', times: [0, 0.05, 0.1, 0.15, 0.2, 0.25, 0.3], values: [0, 9, -9, 9, -9, 9, 0] },
          ],
        },
        {
          name: 'calm',
          length: 0,
          tracks: [
            { key: 'active', node: furious, values: [0] },
            { key: 'x', values: [0] },
          ],
        },
      ],
    }),
    looks,
    furious,
    picture('mouth', talking(), at(0, 194, { active: false })),
    over,
    node('rect', at(0, 158, { width: 140, height: 320 })),
  );
}

/**
 * hold() and putOnFlares() pick these looks by index: 0 calm, 1 radio, 2 pager, 3 flares. The
 * trousers must stay the first child of their look, since child(0) is what fades in.
 */
const role1Node = role('role1Node', father, [
  choice(
    'hand',
    ON_SOLES,
    0,
    picture('calm', father.whole()),
    picture('radio', father.whole('suspicious', 'phoning', icon('radio', 84)), {}, picture('notes', musicMark(60), at(104, 96), beating())),
    picture('pager', father.whole('shocked', 'carrying', icon('pager', 70)), {}, picture('beep', musicMark(50), at(66, 0), beating())),
    picture('flares', father.whole('happy', 'handsOnHips'), {}, picture('trousers', flares())),
  ),
  picture('grief', father.head('crying'), { ...ON_SOLES, active: false }),
]);

/** The son's head and arms, with a thing of his own. */
const busy = (name: string, mood: Mood, pose: PoseName, thing?: Picture): NodeDef =>
  node(name, {}, picture('head', son.head(mood)), picture('arms', son.arms(pose, thing)));
/**
 * The body stays while head and arms change: 0 empty, 1 phone, 2 tea, 3 laptop, 4 the shrug of the
 * bad ending. putOnJacket() sets -1 because the jacket's picture brings its own head and arms, and
 * unwrap() brings a look back.
 */
const role2Node = role(
  'role2Node',
  son,
  [
    picture('body', son.body(), ON_SOLES),
    choice(
      'hand',
      ON_SOLES,
      0,
      busy('empty', 'calm', 'standing'),
      busy('phone', 'delighted', 'holding', icon('mobile-phone', 76)),
      busy('tea', 'happy', 'carrying', icon('bubble-tea', 84)),
      busy('laptop', 'bored', 'holding', icon('laptop', 96)),
      busy('nothing', 'scared', 'shrugging'),
    ),
  ],
  picture('jack', sunJacket(), { ...ON_SOLES, active: false }),
);

/** Shows off, drives out of the picture and comes back. */
const trip = (way: number) =>
  component(Clips, {
    clips: [
      {
        name: 'trip',
        length: 3.6,
        tracks: [
          { key: 'x', times: [0.3, 0.56, 0.62, 1], values: [0, way, way, 0], easing: 'sineInOut' },
          { key: 'y', values: Array.from({ length: 37 }, (_, i) => (i % 2 ? 5 : 0)) },
          { key: 'scaleX', times: [0, 0.6, 0.6, 1], values: [1, 1, -1, -1] },
        ],
      },
    ],
  });
/** A little nearer than those who stand, and by the middle of the drawing. */
const wheels = (x: number, way = 1) => at(x, 176, { scaleX: 0.92 * way, scaleY: 0.92 });
/**
 * Child 0 rides alone, child 1 with the girl. The ride sets off at 0.3 of the 3.6 seconds, is 330
 * to the left at 0.56 and turns round at 0.6, during the stop at the far end.
 */
const danche1 = node('danche1', { active: false }, trip(-330), picture('alone', cycling(), wheels(44)), picture('serenade', serenade(), wheels(10)));
/**
 * Mirrored by -1, since the drawing heads left and the son leaves to the right.
 */
const qidianlv = node('qidianlv', { active: false }, trip(330), picture('alone', scooting(), wheels(-44, -1)));

/** In front of the hands, and as large there as in the machine. */
const hands = () => node('item', at(0, 110, { scale: 1 / SIZE, active: false }));
/**
 * The vehicle is a sibling of the person, not a child, because ride() switches the person off
 * while it drives. The 1 / SIZE in hands() cancels the scale set here, so a thing keeps its size
 * when it is handed over.
 */
const leftScene = node('leftScene', at(-205, FEET, { scale: SIZE }), role1Node, danche1, hands());
const rightScene = node('rightScene', at(205, FEET, { scale: SIZE }), role2Node, qidianlv, hands());

/**
 * Mirrored to ride from left to right. onLost() reads its active flag and shows the jungle only
 * while this is off.
 */
const rival = picture('rival', rivalPicture(), at(0, -170, { active: false, scaleX: -1.1, scaleY: 1.1 }), once(3, { x: [-650, 650] }));

const MACHINE = at(0, -336, { scale: 0.95 });
const items = node('items', DRUM);
const names = choice('names', DISPLAY, -1, ...finds.map(([, name]) => text(name, name, 27, { color: 0x7dffa8 })));
/**
 * A vortex of 140 fits the dark disc of radius 70 in the drum, and `items` comes last so that
 * things lie in front of it.
 */
const machine = picture(
  'machine',
  timeMachine(),
  MACHINE,
  picture('vortex', vortex(140), DRUM, forever(5, { angle: [0, -360] })),
  picture('label', field(104, 42, '#ffe27a', 8), at(-54, 132, { angle: -5 }), text('words', '时光机', 27)),
  names,
  items,
);

const news = node(
  'news',
  { active: false },
  picture('screen', field(250, 96, '#ff3f8f', 12), at(196, 400)),
  outlined('rank', '热搜第一', 26, at(196, 424)),
  outlined('trend', '喇叭裤断货', 40, at(196, 384, { color: 0xfff27a })),
  ...confettiRain(),
);

const jungle = node(
  'jungle',
  { active: false },
  picture('view', jungleView()),
  picture('rex', icon('t-rex', 440), at(70, 214), forever(0.6, { angle: [0, -4, 0] })),
  picture('sign', field(232, 60, '#8f5429', 10), at(-226, 396, { angle: 3 }), text('words', '白垩纪欢迎你', 34, { color: 0xfff3d6 })),
  picture(
    'machine',
    timeMachine().sized(170),
    at(262, -290, { angle: -9 }),
    picture('smoke', icon('dashing-away', 90), at(-20, 110, { angle: -70 })),
  ),
  picture('father', father.whole('scared', 'cheering'), at(-190, -232), forever(0.3, { y: [0, 16, 0] })),
  picture('son', son.whole('crying', 'gasping'), at(50, -250), forever(0.3, { y: [16, 0, 16] })),
);

/** What is heard of each thing in use. */
const uses = [fx.drivesOff(), fx.ding(), fx.suona(), fx.message(), fx.trumpet(), fx.slurp(), fx.typing(), fx.beeps(), fx.cloth(), fx.sweep()];

/**
 * Later nodes cover earlier ones: the rift both halves, the opening the level, and the jungle
 * everything before it.
 */
export default template('516_lv_32', lv516_32_LevelCtrl, {
  lines,
  bubbles: [at(-205, 172, { width: 280 }), at(205, 172, { width: 280 })],
  speakers: ['man', 'man'],
  sounds: [
    clip('lv516_32_machine', fx.propeller(4)),
    clip('lv516_32_boom', fx.explosion()),
    ...uses.map((sound, i) => clip(`lv516_32_item${i}`, sound)),
  ],
  later: [news],
  nodes: [
    picture('lane', lane(), at(-180, 0)),
    picture('street', street(), at(180, 0)),
    picture('year', field(150, 60, '#b8443a', 8), at(-250, 392), text('words', '1985年', 36, { color: 0xfff3d6 })),
    outlined('today', '今天', 54, at(196, 400, { color: 0x7ffcf2 }), { outlineColor: 0x8f2fb0, outline: 8 }),
    picture('drone', drone(), at(90, 292), forever(4, { x: [0, 190, 0], y: [0, 14, 0, 14, 0] })),
    picture('rift', rift(), {}, forever(1.2, { scaleX: [1, 1.3, 0.9, 1] })),
    leftScene,
    rightScene,
    machine,
    rival,
    news,
    startScene,
    jungle,
  ],
  props: {
    startScene,
    again,
    leftScene,
    rightScene,
    role1Node,
    role2Node,
    items,
    names,
    items_sp: finds.map(([shown]) => shown),
    rival,
    news,
    jungle,
  },
});

export { help } from './help';
