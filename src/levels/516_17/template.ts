import { icon } from '../../art/icon';
import { exclamationMark, musicMark, sleepMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { bubble } from '../../art/shapes';
import { remoteControl } from '../../art/things/household';
import { breathing, forever } from '../../art/things/moving';
import { loudspeaker } from '../../art/things/stage';
import { at, component, type DefOf, type NodeDef, named, node, type Place, Skeleton, type Track } from '../../engine';
import { clip } from '../../sound/clip';
import { dance } from '../../sound/music/tunes';
import { speechBubble } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import { choice, group } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import * as art from './art';
import { lines } from './lines';
import { animnamelist, lv516_17_LevelCtrl, lv516_17_role } from './lv516_17_LevelCtrl';

const { COLUMNS, FLOORS, ROOM, dancers } = art;
const [LEFT, MIDDLE, RIGHT] = COLUMNS;
const [ATTIC, SECOND, FIRST, CELLAR] = FLOORS;
const SIZE = 0.5;
/** The middle of a picture of somebody who stands on 0. */
const STANDS = 186 * SIZE;

// --- the sleepy house --------------------------------------------------------------------------------------------------

/** Where each of them bores himself, in the order of the dancers. */
const homes = [
  at(LEFT, SECOND),
  at(LEFT, FIRST),
  at(MIDDLE, ATTIC),
  at(RIGHT, ATTIC),
  at(MIDDLE, SECOND),
  at(RIGHT, FIRST),
  at(LEFT, ATTIC),
  at(RIGHT, SECOND),
  at(MIDDLE, FIRST),
  at(LEFT, CELLAR),
] as const;

const who = (i: number) => (dancers[i] as art.Dancer).who;
const asleep = (x: number, y: number): NodeDef => picture('asleep', sleepMark(44), at(x, y), forever(1.6, { opacity: [0, 255, 0], y: [0, 16] }));

const boredom: readonly (readonly NodeDef[])[] = [
  [picture('him', who(0).whole('sleeping', 'sitting'), at(8, STANDS + 4, { scale: SIZE })), asleep(60, 150)],
  [picture('her', who(1).whole('bored', 'holding', icon('pot-of-food', 90)), at(-8, STANDS, { scale: SIZE }))],
  [picture('her', who(2).whole('crying', 'holding', icon('open-book', 100)), at(-34, STANDS, { scale: SIZE }))],
  [picture('him', who(3).whole('bored', 'holding', icon('mobile-phone', 70)), at(-40, STANDS, { scale: SIZE }))],
  [picture('cat', icon('cat', 86), at(0, 66)), asleep(50, 110)],
  [picture('him', who(5).whole('sick', 'holding', icon('newspaper', 110)), at(6, STANDS + 8, { scale: SIZE }))],
  [picture('her', who(6).whole('sleeping', 'handOnHeart'), at(30, STANDS, { scale: SIZE }))],
  [picture('him', who(7).whole('bored', 'holding', icon('video-game', 100)), at(-20, STANDS, { scale: SIZE }))],
  [picture('host', art.television(true), at(0, 94, { active: false }))],
  [picture('him', who(9).whole('shocked', 'holding', icon('hammer-and-wrench', 90)), at(0, STANDS, { scale: SIZE }))],
];

const closed = new Set([7, 8, 9]);
const items = boredom.map((things, i) =>
  node(
    `${i + 1}`,
    homes[i] as Place,
    named('lv516_17_item', component(TokenItem, { interactable: !closed.has(i) })),
    ...things,
    node('rect', { y: ROOM.height / 2, width: ROOM.width, height: ROOM.height }),
  ),
);
const [gg, TV, workman] = [7, 8, 9].map((i) => items[i] as NodeDef) as [NodeDef, NodeDef, NodeDef];

const door = picture(
  'door',
  art.bedroomDoor(),
  at(RIGHT, SECOND + ROOM.height / 2),
  text('words', '打游戏\n勿扰', 21, at(0, 30), { lineHeight: 1.1 }),
);
const wall = picture(
  'wall',
  art.brickWall(),
  at(LEFT, CELLAR + ROOM.height / 2),
  outlined('noise', '咚！咚！', 34, at(-10, 50), {}),
  forever(0.5, { x: [0, 2, -2, 0, 0, 0, 0] }),
);

const colours = [0xff5fa8, 0x5fe0ff, 0xffe05f, 0x9f7fff, 0x7fff9f];
const lights = homes.map((home, i) =>
  block(
    `light${i}`,
    colours[i % 5] as number,
    ROOM.width,
    ROOM.height,
    { x: home.x as number, y: (home.y as number) + ROOM.height / 2, active: false },
    forever(0.8 + 0.1 * (i % 3), { opacity: [70, 150, 70] }),
  ),
);

// --- downstairs ------------------------------------------------------------------------------------------------------------

const FLAT = at(113, CELLAR);
const him = (name: string, x: number, ...more: Parameters<typeof art.neighbour.whole>) =>
  picture(name, art.neighbour.whole(...more), at(x, STANDS, { scale: SIZE }), breathing());
const neighbour = choice(
  'neighbour',
  FLAT,
  0,
  group('asleep', {}, him('him', 0, 'sleeping'), asleep(46, 150)),
  group('awake', {}, him('him', 0, 'angry', 'gasping'), picture('mark', exclamationMark(50), at(60, 140), forever(0.6, { scale: [1, 1.2, 1] }))),
  group(
    'knocks',
    {},
    him('him', -20, 'furious', 'pointingUp'),
    picture('broom', icon('broom', 110), at(34, 136, { angle: 40, scaleY: -1 }), forever(0.4, { y: [0, 14, 0] })),
  ),
  group(
    'joins',
    {},
    picture('speaker', loudspeaker('#f0a030'), at(-84, 88, { scale: 0.76 }), forever(0.4, { scale: [1, 1.06, 1] })),
    picture('speaker2', loudspeaker('#f0a030'), at(104, 88, { scale: 0.76 }), forever(0.4, { scale: [1, 1.06, 1] })),
    picture('him', art.neighbour.whole('delighted', 'cheering'), at(10, STANDS, { scale: SIZE }), forever(0.4, { y: [0, 16, 0] })),
    picture('note', musicMark(60), at(60, 150), forever(0.8, { angle: [-14, 14, -14] })),
  ),
);
const hush = picture('hush', bubble(170, 84), at(113, CELLAR + 200, { active: false }), text('words', '小声点！', 34, at(0, 10)));

const powercut = group(
  'powercut',
  { active: false },
  block('dark', 0x0a0c22, 720, 1700, { opacity: 175 }),
  group('home', FLAT, him('him', 0, 'smug', 'holding', icon('electric-plug', 110)), picture('candle', icon('candle', 70), at(-90, 34))),
  picture('says', bubble(150, 84, 'left'), at(226, CELLAR + 178), text('words', '睡觉！', 36, at(0, 10))),
);

// --- the dance ----------------------------------------------------------------------------------------------------------------

/** Each sways in its own way. */
const sways: readonly (readonly DefOf<Track>[])[] = [
  [{ key: 'angle', values: [-10, 10, -10] }],
  [{ key: 'x', values: [-14, 14, -14] }],
  [{ key: 'y', values: [0, 24, 0, 24, 0] }],
  [{ key: 'angle', values: [0, 360], times: [0.5, 1] }],
  [
    { key: 'y', values: [0, 18, 0] },
    { key: 'angle', values: [-14, 14, -14] },
  ],
];

const roles = dancers.map(({ who, steps }, i) => {
  const [one, other] = steps.map((pose, k) => picture(`step${k}`, who.whole(k ? 'delighted' : 'happy', pose))) as [NodeDef, NodeDef];
  const motion = {
    name: animnamelist[i] as string,
    length: 0.9,
    tracks: [
      { key: 'opacity' as const, node: one, values: [255, 255, 0, 0], times: [0, 0.49, 0.5, 1] },
      { key: 'opacity' as const, node: other, values: [0, 0, 255, 255], times: [0, 0.49, 0.5, 1] },
      ...(sways[i % sways.length] as readonly DefOf<Track>[]),
    ],
  };
  const figure = group('figure', { scale: 0.46, active: false }, component(Skeleton, { motions: [motion] }), one, other);
  const dialogs = speechBubble('dialogs', at(0, 62, { width: 190 }));
  const role = component(lv516_17_role, { figure, dialogs });
  return { role, place: node(`role${i}`, {}, role, figure, dialogs) };
});

const ball = choice(
  'ball',
  at(MIDDLE, SECOND + 148, { scale: 0.8 }),
  0,
  picture('off', art.ball(false)),
  picture('on', art.ball(true), {}, forever(6, { angle: [0, 360] })),
);

const target = group(
  'target',
  at(-150, -386),
  Array.from({ length: 10 }, (_, i) => picture(`speaker${i}`, art.speaker(), at(-162 + i * 36, 0))),
);
const control = picture('control', remoteControl(86), at(152, -386, { angle: -24 }));
const hammer = picture('hammer', icon('hammer', 92), at(278, -386));

export default template('516_lv_17', lv516_17_LevelCtrl, {
  lines,
  guide: { from: { x: 12, y: -396 }, to: { x: LEFT, y: FIRST + 70 }, hint: '把音响拖给想跳舞的人', hintAt: { x: 0, y: -462 } },
  sounds: [clip('lv516_17_bgm', dance())],
  nodes: [
    picture('house', art.house()),
    picture('set', art.television(false), at(MIDDLE, FIRST + 94)),
    lights,
    items,
    wall,
    door,
    neighbour,
    ball,
    group('dances', at(0, -30), ...roles.map(({ place }) => place)),
    hush,
    target,
    control,
    hammer,
    powercut,
  ],
  props: {
    target,
    control,
    hammer,
    door,
    TV,
    wall,
    gg,
    workman,
    roles: roles.map(({ role }) => role),
    lights,
    ball,
    neighbour,
    hush,
    powercut,
  },
});
