/*
 * Lays out the level's stage and pairs it with its controller. Nodes are built as constants first
 * and then used in the template at the end: in nodes, whose order decides what covers what, and in
 * props, which hands them to the controller's fields. The endings start inactive until the
 * controller shows them. Names and child positions matter, since the controller and the scripted
 * plays look nodes up by path or index.
 */
import { icon } from '../../art/icon';
import { sleepMark, stinkMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { bubble } from '../../art/shapes';
import { handbag as handbagPicture } from '../../art/things/boxes';
import { remoteControl } from '../../art/things/household';
import { forever, once } from '../../art/things/moving';
import { talisman as talismanPicture, woodenSword } from '../../art/things/sundries';
import { at, component, type NodeDef, node, type Picture, type Place, placeOf } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { foundWord } from '../../sound/shared';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_23_LevelCtrl, SNAP } from './lv516_23_LevelCtrl';

const unseen = { active: false } as const;

// --- the heap of ghosts ------------------------------------------------------------------------------------------------------

const faces = (['afraid', 'wild', 'snug', 'delighted'] as const).map((humour) => [humour, art.face(humour)] as const);
/** The lower they are, the nearer. */
const ghosts = node(
  'ghosts',
  at(62, 0),
  Array.from({ length: 10 }, (_, i) =>
    node(
      `ghost${i}`,
      at([0, -104, 104][i % 3] as number, 28 * i + 68 - art.GHOST.dome, { z: 10 - i }),
      picture('sheet', art.sheetOf(i), { anchorY: 0 }),
      choice('face', {}, 2, ...faces.map(([humour, shown]) => picture(humour, shown, { anchorY: 0 }))),
      picture('worn', art.thingsOf(i), { anchorY: 0 }),
      node('rect', at(0, 104, { width: 110, height: 84 })),
    ),
  ),
);

/**
 * An area without a picture. The controller adds it to the ghosts as a drop target while at least
 * one is on the bed, so a thing let go beside them still counts.
 */
const heap = node('heap', at(62, 60, { width: 340, height: 250 }));

// --- the girl and the cat ------------------------------------------------------------------------------------------------------

const lying = (mood: 'sleeping' | 'hurt') => art.sleeper.whole(mood);
/**
 * Placed on the choice and not on its pictures, so the head stays put when calm changes to
 * frowning.
 */
const TUCKED = at(0, 44, { scale: 0.84 });
/**
 * The controller puts the mask into look/asleep at the position of rect, a child of girl. That
 * fits only while look and asleep have empty places and so share one origin. The mask is hidden
 * along with asleep when she wakes.
 */
const girl = node(
  'girl',
  at(-226, -22),
  choice(
    'look',
    {},
    0,
    node(
      'asleep',
      {},
      choice('face', TUCKED, 0, picture('calm', lying('sleeping')), picture('frowning', lying('hurt'))),
      picture('snot', art.snot(), at(16, 82, { anchorX: 0, anchorY: 0.8 }), forever(2.4, { scale: [0.25, 1, 0.25] })),
      picture('zzz', sleepMark(56), at(76, 150), forever(2.4, { y: [0, 12, 0], opacity: [255, 120, 255] })),
    ),
    picture('awake', art.startled.whole('shocked', 'gasping'), at(0, 96, { scale: 0.84 })),
  ),
  node('rect', at(0, 92, { width: 120, height: 120 })),
);
/**
 * false comes first, so child 0, the one shown at the start, is curled.
 */
const cat = choice(
  'cat',
  at(286, -2),
  0,
  ...[false, true].map((watches) => picture(watches ? 'watching' : 'curled', art.cat(watches), { anchorY: 0 }, component(Alive))),
);

// --- outside and on the wall -----------------------------------------------------------------------------------------------------

const VIEW = at(-228, 238);
const sunrise = picture('sunrise', art.sunrise(), { ...VIEW, ...unseen });
const trumpet = picture('trumpet', art.horn(), at(46, 212, { scale: 0.86 }));
/**
 * Starts at x 67, the right end of the controller's walk, so the first lap is as long as the later
 * ones: 131 units to x -64 and 131 back, two seconds each way.
 */
const rooster = picture('rooster', icon('rooster', 80), at(67, 172), node('TouchNode', { width: 100, height: 84 }));
const outside = node('outside', at(-228, 14), trumpet, rooster);

const rule = picture('rule', field(150, 56, '#eef3ff', 12), at(284, 340, { angle: 3 }), component(Alive), text('words', '限睡一人', 30));
/**
 * The empty node fills index 0, because watch() fetches the film as child 1.
 */
const Tv = picture('Tv', art.tvOff(), at(284, 238, { scale: 0.46 }), component(Alive), node('none', {}), picture('film', art.film(), unseen));

// --- what lies about ---------------------------------------------------------------------------------------------------------------

const thing = (name: string, shown: Picture, place: Place, ...more: NodeDef[]): NodeDef =>
  picture(name, shown, place, ...more, node('TouchNode', { width: Math.max(88, shown.width), height: Math.max(88, shown.height) }));

const remote = thing('remote', remoteControl(86), at(-296, -146));
const socks = thing('socks', icon('socks', 84), at(-180, -142), picture('smell', stinkMark(44), at(14, 50), forever(1.4, { y: [0, 8, 0] })));
const mask = thing('mask', art.mask().sized(92), at(-62, -146));
const microphone = thing('microphone', icon('microphone', 84), at(56, -146));
const handbag = thing('handbag', handbagPicture('#e8508f').sized(84), at(172, -144));
const sword = thing('sword', woodenSword(104), at(290, -146));
const statue = thing('statue', icon('moai', 104), at(24, -326));
const offerings = thing('offerings', art.offerings().sized(104), at(150, -336));
const alarmClock = thing('alarmClock', icon('alarm-clock', 88), at(278, -318));

const CARPET = at(-176, -372);
const talisman = thing('talisman', talismanPicture(110), at(-70, -412, { angle: 24 }));
const carpet = choice('carpet', CARPET, 0, picture('flat', art.carpetFlat()), picture('lifted', art.carpetLifted()));
/**
 * Takes the touch that turns up the carpet. It reaches over the talisman at x -70, y -412 and
 * comes later in nodes, so diban() has to switch it off before the talisman can be picked up.
 */
const corner = node('corner', at(-92, -396, { width: 160, height: 130 }));

// --- the endings ---------------------------------------------------------------------------------------------------------------------

const spoken = (words: string, place: Place, width: number): NodeDef =>
  picture('words', bubble(width, 96), place, text('text', words, 30, at(0, 12)));

const morning = picture('morning', art.morning(), unseen);
const sprawled = picture('sprawled', art.sprawled(), at(10, -20, { active: false, scale: 1.2 }), picture('zzz', sleepMark(90), at(-70, 140)));
/**
 * Two rows of five: number 7 gets x (7 % 5) * 42 - 84 = 0 and y -92, the middle of the lower row.
 */
const sleepless = node(
  'sleepless',
  { ...VIEW, ...unseen },
  Array.from({ length: 10 }, (_, i) =>
    picture(`ghost${i}`, art.ghost(i, 'sleepless'), at((i % 5) * 42 - 84, i < 5 ? -40 : -92, { anchorY: 0, scale: 0.46 })),
  ),
  spoken('没床，失眠了……', at(20, 112), 270),
);

/**
 * Shown by onLost() unless she was woken. The dark comes first so that it dims the room but not
 * the squatter, the girl or the words.
 */
const evicted = node(
  'evicted',
  unseen,
  picture('dark', art.darkness()),
  picture('squatter', art.ghost(9, 'delighted'), at(-226, -14, { anchorY: 0, scale: 1.1 })),
  picture('girl', art.evicted(), at(10, -360), picture('zzz', sleepMark(80), at(-110, 120))),
  spoken('这床归我们了！', at(-206, 226), 270),
);

/**
 * wake() adds the same SNAP to the clock to see whether the win would come before the picture is
 * done, so the two must not drift apart. The repeated last values hold the picture still once it
 * has sprung up.
 */
const end = picture(
  'end',
  art.snapshot(),
  at(0, 40, unseen),
  once(SNAP, { scale: [0.2, 1.08, 1, 1, 1, 1], angle: [-20, -4, -4, -4, -4, -4] }, { name: 'lv516_23_end' }),
  text('caption', '欢迎第十一位室友！', 46, at(0, -206)),
);

/**
 * The first bubble's y of 330 is where placeBubble() starts. It drops 28 for each ghost gone, the
 * step by which the ghosts are stacked, so after three it is at 246. Morning and sunrise stand
 * early in nodes to stay behind the furniture, while the other endings come last and cover it.
 */
export default template('516_lv_23', lv516_23_LevelCtrl, {
  lines,
  sounds: [foundWord, clip('lv516_23_gj', fx.rooster()), clip('lv516_23_nz', fx.alarm()), clip('lv516_23_photo', fx.camera())],
  bubbles: [at(62, 330, { width: 350 }), at(262, 284, { width: 196 }), at(-214, 268, { width: 270 })],
  guide: { from: placeOf(socks), to: { x: 62, y: 200 }, hint: '拖给床上的鬼', hintAt: { x: 0, y: -236 } },
  nodes: [
    picture('night', art.night()),
    picture('moonlight', art.moonlight(), at(200, 92)),
    morning,
    picture('view', art.outside(), VIEW),
    sunrise,
    outside,
    picture('windowFrame', art.windowFrame(), VIEW),
    rule,
    Tv,
    picture('headboard', art.headboard(), at(0, 20)),
    girl,
    picture('quilt', art.quilt(), at(0, -110)),
    cat,
    ghosts,
    heap,
    remote,
    socks,
    mask,
    microphone,
    handbag,
    sword,
    statue,
    offerings,
    picture('stool', art.stool(), at(278, -376)),
    alarmClock,
    talisman,
    carpet,
    corner,
    sprawled,
    sleepless,
    evicted,
    end,
  ],
  props: {
    ghosts,
    heap,
    girl,
    cat,
    rooster,
    statue,
    offerings,
    socks,
    mask,
    talisman,
    microphone,
    sword,
    remote,
    handbag,
    alarmClock,
    Tv,
    trumpet,
    carpet,
    corner,
    rule,
    end,
    daybreak: [morning, sunrise],
    rested: [sprawled, sleepless],
    evicted,
  },
});

export { help } from './help';
