/*
 * Builds the level's node tree and its animation clips, and hands them to the level controller
 * together with sounds, guide and props. The controller finds passengers, tickets, open luggage
 * and clips by name, so a name changed here has to change there too. Nodes that a clip moves or
 * that become props are kept in constants, because the same definition stands both in the tree and
 * in the track or prop list. Much of it starts hidden and is switched on by a tap, a served
 * passenger or a clip.
 */
import { icon } from '../../art/icon';
import { musicMark, sleepMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { PoseName } from '../../art/people';
import { suitcase } from '../../art/things/boxes';
import { trafficLight as light } from '../../art/things/city';
import { remoteControl as remote } from '../../art/things/household';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { loudspeaker } from '../../art/things/stage';
import { at, type ClipMotion, Clips, component, type DefOf, type NodeDef, node, type Picture, type Place, type Track } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { chase, dance } from '../../sound/music/tunes';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import * as art from './art';
import { openingLine, passengerLines, refusals, sleepsOn, tryTheTrain } from './lines';
import { lv327_15_LevelCtrl, ROUND } from './lv327_15_LevelCtrl';
import { PeopleLayout } from './PeopleLayout';

type Motion = DefOf<ClipMotion>;
type Tracks = readonly DefOf<Track>[];
const hidden = { active: false } as const;
/**
 * The single value holds for the clip, so this switches a node on or off as soon as the clip
 * begins.
 */
const shows = (node: NodeDef, value: 0 | 1): DefOf<Track> => ({ node, key: 'active', values: [value] });

/** Something to take along, and how it looks in the hand. */
const prop = (name: string, place: Place, look: Picture, drag = look): NodeDef =>
  node(name, { width: look.width, height: look.height, ...place }, picture('look', look), picture('drag', drag, hidden));

// --- the train --------------------------------------------------------------------------------------------------------

/** How far its nose is from the middle when it stands, and from there the ways out of sight. */
const NOSE = -230;
/**
 * Clip values for x are offsets from where a node is placed. The nose starts at -230 + 630 = 400
 * and leaves at -230 - 1210 = -1440, while 0 is the halt.
 */
const AFAR = 630;
const GONE = -1210;

/**
 * All faces lie on the same spot at the nose, so just one may be active; at the start that is the
 * rushing one.
 */
const faces = Object.entries(art.trainFaces).map(([name, face]) => picture(name, face, { anchorX: 0, anchorY: 0, active: name === 'rushing' }));
/**
 * Sets every face and not just the wanted one, so a clip needn't know which face the clip before
 * it left behind.
 */
const looks = (mood: art.TrainFace): Tracks => faces.map((face) => shows(face, face.name === mood ? 1 : 0));
const leaf = picture('leaf', art.leaf(), at(art.DOORWAY, 104));
/**
 * The order must follow the passengers' numbers: the controller shows passenger n as child n - 1.
 * Each passenger also needs an entry in art.windows.
 */
const riders = node(
  'riders',
  {},
  ...art.passengers.map((who, i) => picture(`rider${i + 1}`, who.bust('delighted', 56), at(art.windows[i]!, 138, hidden))),
);
/**
 * Riders, door and faces are children of the body, so they travel with it when a clip moves its x.
 */
const body = node('body', at(NOSE, -60), picture('car', art.train(), { anchorX: 0, anchorY: 0 }), riders, leaf, ...faces);

/**
 * These six are outside the body and stay where the train halts. The controller switches on the
 * ice and both dragon parts, stop clips show the other three, and the run clip hides them all
 * again.
 */
const ice = picture('ice', art.ice(), at(-160, 64, hidden));
const dragon = picture('dragon', icon('dragon-face', 210), at(-252, 62, hidden));
const dragon_tail = picture('dragon_tail', art.dragonTail(), at(-40, 115, hidden));
const parachute = picture('parachute', art.openUmbrella(), at(-236, 160, { angle: 36, active: false }));
const dog = picture('dog', icon('service-dog', 120), at(-276, -24, hidden));
const slowness = picture('slowness', icon('snail', 100), at(-280, -30, hidden));

/**
 * The train overshoots its halt by 24 units at 0.85 of the clip, about 1.1 seconds in, and rolls
 * back to 0 by the end. Doors may open only after that, since the leaf is lined up with the halted
 * body.
 */
const stops = (name: string, mood: art.TrainFace, more: Tracks = []): Motion => ({
  name,
  length: 1.3,
  tracks: [{ node: body, key: 'x', values: [AFAR, -24, 0], times: [0, 0.85, 1], easing: 'quadOut' }, ...looks(mood), ...more],
});
/**
 * Pops up to 1.15 of its size after a fifth of the clip and settles at 1 by 0.3, which is about
 * 0.4 seconds into a stop. The repeated 1 holds it there until the end.
 */
const appears = (node: NodeDef): Tracks => [shows(node, 1), { node, key: 'scale', values: [0.3, 1.15, 1, 1], times: [0, 0.2, 0.3, 1] }];
/**
 * Opening and closing use the same two offsets in reverse, so the leaf ends where it began.
 * Changing one distance without the other would make the door jump.
 */
const slides = (name: string, from: number, to: number): Motion => ({
  name,
  length: 0.4,
  tracks: [{ node: leaf, key: 'x', values: [from, to], easing: 'quadInOut' }],
});

/**
 * The loop lasts ROUND, the interval at which the controller looks for a waiting task, so a stop
 * can take over between two passes. In each round the train waits 0.3 seconds at AFAR and crosses
 * in the other 1.2. Its rect is outside the body and keeps its place, so things can be dropped on
 * the train while it is out of sight.
 */
const train = node(
  'train',
  at(0, 40, { width: 720, height: 200 }),
  component(Clips, {
    playOnLoad: true,
    clips: [
      {
        name: 'normal_loop',
        length: ROUND,
        loop: true,
        tracks: [...looks('rushing'), { node: body, key: 'x', values: [AFAR, AFAR, GONE], times: [0, 0.2, 1] }],
      },
      stops('normal_stop', 'startled'),
      stops('poisoned_stop', 'stuffed'),
      stops('bind_stop', 'bound'),
      stops('umbrella_stop', 'floating', appears(parachute)),
      stops('chees_stop', 'melting', appears(dog)),
      stops('hourglass_stop', 'slow', appears(slowness)),
      slides('open_door', 0, 74),
      slides('close_door', 74, 0),
      {
        name: 'run',
        length: 1.2,
        tracks: [
          ...looks('rushing'),
          ...[ice, dragon, dragon_tail, parachute, dog, slowness].map((thing) => shows(thing, 0)),
          { node: body, key: 'x', values: [0, GONE], easing: 'quadIn' },
        ],
      },
    ],
  }),
  node('rect', at(0, 48, { width: 720, height: 206 })),
  dragon_tail,
  body,
  ice,
  dragon,
  parachute,
  dog,
  slowness,
);

// --- the queue --------------------------------------------------------------------------------------------------------

/** The queue shows at half its size. */
const QUEUE = { width: 1280, height: 460, scale: 0.5 } as const;

/**
 * Passengers count from 1 and art.passengers from 0. Any pose other than standing also gets the
 * delighted face.
 */
const posed = (name: string, i: number, pose: PoseName = 'standing', more: Place = {}): NodeDef =>
  picture(name, art.passengers[i - 1]!.whole(pose === 'standing' ? 'calm' : 'delighted', pose), { anchorY: 0.02, ...more });

/**
 * What sets one passenger apart. Left out, clips adds nothing and figure falls back to the plain
 * standing one.
 */
interface Own {
  /**
   * Added to walk and idle, which everybody has, so these names must differ from those two.
   */
  readonly clips?: readonly Motion[];
  /** In place of the plain figure. */
  readonly figure?: readonly NodeDef[];
}

/**
 * Luggage has to be named trunk or bag for the controller to find it, and opens on a tap only if
 * it has more than one child. Every passenger needs a ticket, as the controller shows and hides it
 * without asking whether it exists.
 */
function passenger(i: number, luggage: readonly NodeDef[] = [], { clips = [], figure: shown = [posed('figure', i)] }: Own = {}): NodeDef {
  // Whoever has found a way waits for the train to come by.
  const ticket = picture('ticket', icon('admission-tickets', 90), at(0, 400, hidden), beating());
  // The anchor is at the feet, so the whole figure rocks 5 degrees to either side from the ground,
  // along with its luggage.
  const steps: Motion = { name: 'walk', length: 0.4, loop: true, tracks: [{ key: 'angle', values: [0, 5, 0, -5, 0] }] };
  // Walking can be cut off in mid-swing; this puts the figure upright again.
  const rest: Motion = { name: 'idle', length: 1, tracks: [{ key: 'angle', values: [0] }] };
  return node(
    `people_${i}`,
    { width: 140, height: 340, anchorY: 0 },
    component(Clips, { clips: [steps, rest, ...clips] }),
    ...shown,
    ...luggage,
    ticket,
    // As wide as one place in the queue.
    node('rect', at(0, 170, { width: 128, height: 340 })),
  );
}

/** Fidgets now and then: something is in there. */
const restless = (length: number) => forever(length, { angle: [0, 0, 9, -9, 9, 0] }, { times: [0, 0.8, 0.85, 0.9, 0.95, 1] });
/** Closed until it is tapped; what is in it looks out then. */
const bag = (colour: string, badge: Picture, inside: NodeDef, rest: number): NodeDef =>
  node(
    'bag',
    at(84, 50, { width: 140, height: 140 }),
    node('open', hidden, picture('case', art.bag(colour, badge, true)), inside),
    picture('close', art.bag(colour, badge, false), {}, restless(rest)),
  );

const iceWand = prop('iceWand', at(0, 76), icon('magic-wand', 130), icon('magic-wand', 90));
const remoteControl = prop('remoteControl', at(0, 70), remote(130), remote(90));
const chees = prop('chees', at(0, 70), icon('dog-face', 120), icon('service-dog', 96));

const gold = '#f0a82c';
const jade = '#3fb58a';
const ruby = '#e0506b';
/**
 * The two hidden balls share their names with the loose ones at the counter: after a drop the
 * controller shows the child named like the prop. They sit inside the open trunk, so a ball
 * dropped while the trunk is closed finds no active target and is refused.
 */
const dragonBall1 = picture(
  'dragonBall1',
  art.pearl(gold, 78),
  at(0, 34),
  picture('dragonBall2', art.pearl(jade, 66), at(-68, -4, hidden)),
  picture('dragonBall3', art.pearl(ruby, 66), at(68, -4, hidden)),
  // The whole trunk takes them.
  node('rect', at(0, -34, { width: 190, height: 170 })),
);
/**
 * Needs both an open and a close child, since opening means showing just the one named open.
 */
const trunk = node(
  'trunk',
  at(74, 66, { width: 150, height: 170 }),
  node('open', hidden, picture('case', suitcase(true, '#8a5fc0')), dragonBall1),
  picture('close', suitcase(false, '#8a5fc0').sized(120), {}, restless(3.4)),
);

/**
 * Three spores start at x -50, 0 and 50 and fly 700 units to the left, toward the train, fading on
 * the way. The controller starts them one after another and plays three pops before that.
 */
const spores = [0, 1, 2].map((i) =>
  picture(
    `spore${i}`,
    icon('brown-mushroom', 76),
    at(-50 + i * 50, 0, hidden),
    once(0.8, { x: [0, -700], y: [0, 360, 300], opacity: [255, 255, 0] }),
  ),
);
const hand = node('hand', at(0, 130), ...spores);
const growth = picture('growth', icon('brown-mushroom', 150), at(0, 396, hidden));

/**
 * The standing figure is kept by name because the dance clip hides it and brings it back at its
 * very end.
 */
const action = posed('action', 4);
const ej = picture('ej', art.headphones(), { anchorY: 0.02 });
const [left, right] = [posed('left', 4, 'dancing1', hidden), posed('right', 4, 'dancing2', hidden)];
const notes = [-1, 1].map((side) => picture(`note${side}`, musicMark(100), at(side * 130, 330, hidden)));
/** Shows on every second beat, and no more once the dance is over. */
const everySecondBeat = (pose: NodeDef, first: 0 | 1): DefOf<Track> => {
  // With first = 1 a pose shows on beats 0, 2, 4 and 6, with first = 0 on 1, 3, 5 and 7, so the
  // two dancing poses take turns. A beat lasts 3.9 / 8, or about 0.49 seconds.
  const beats = [0, 1, 2, 3, 4, 5, 6, 7];
  // The value at 0.99 repeats that of the last beat, so the pose holds until the final 0 hides it,
  // just as the standing figure returns.
  return { node: pose, key: 'active', values: [...beats.map((i) => (i + first) % 2), 1 - first, 0], times: [...beats.map((i) => i / 8), 0.99, 1] };
};

/**
 * A separate node from the prop of the same name at the counter. Its clip shows it, and the
 * controller hides it once the train has stopped and the passenger has spoken.
 */
const sand = picture('hourglass', icon('hourglass-not-done', 130), at(0, 430, hidden));

/**
 * The order is that of the queue: the controller takes the first active child as the one in front,
 * who answers for things offered to the train.
 */
const people = [
  passenger(1, [hand, growth], {
    clips: [{ name: 'grow_mushroom', length: 1, tracks: [shows(growth, 1), { node: growth, key: 'scale', values: [0.1, 1.3, 0.9, 1.1, 1] }] }],
  }),
  passenger(2, [bag('#8fd0f5', icon('snowflake'), iceWand, 2.6)]),
  passenger(3, [trunk]),
  passenger(4, [picture('bag', icon('guitar', 150), at(96, 70, { angle: -30 }), component(Alive))], {
    figure: [action, ej, left, right, ...notes],
    clips: [
      {
        name: 'dance_kms',
        length: 3.9,
        tracks: [
          { key: 'angle', values: [0] },
          { node: action, key: 'active', values: [0, 0, 1], times: [0, 0.99, 1] },
          everySecondBeat(left, 1),
          everySecondBeat(right, 0),
          ...notes.flatMap(
            (note): Tracks => [
              { node: note, key: 'active', values: [1, 1, 0], times: [0, 0.99, 1] },
              { node: note, key: 'y', values: [0, 50, 0, 50, 0, 50, 0] },
            ],
          ),
        ],
      },
    ],
  }),
  passenger(5, [bag('#9a6a44', icon('television'), remoteControl, 3)]),
  passenger(6),
  passenger(7),
  passenger(8, [bag('#ffb05c', icon('paw-prints'), chees, 2.2)]),
  passenger(9),
  passenger(10, [sand], {
    clips: [
      { name: 'used_hourglass', length: 1, tracks: [shows(sand, 1), { node: sand, key: 'angle', values: [0, 180, 360], easing: 'quadInOut' }] },
    ],
  }),
];
const layout = component(PeopleLayout);
/**
 * Places inside count in the queue's own units, at half size on the stage. The door at x 572 is
 * therefore 286 stage units to the right of the queue's origin, and a figure 340 high shows as
 * 170.
 */
const queue = node('queue', at(-52, -205, QUEUE), layout, ...people);

// --- the station ------------------------------------------------------------------------------------------------------

const display = picture(
  'display',
  art.screenFrame(),
  at(-40, 322),
  component(Alive),
  picture('drama', art.drama(), hidden),
  outlined('title', '大结局', 32, at(0, -44, hidden)),
);
/**
 * The controller shows all children on the right drop and hides them all after the train has gone,
 * so anything added here would come and go with the pants.
 */
const trafficLight = picture(
  'trafficLight',
  light('green').sized(84),
  at(306, 84),
  component(Alive),
  picture('pants', art.redPants().sized(104), at(0, 46, hidden)),
);

/**
 * Eight columns, 88 apart, run from -308 to -308 + 7 * 88 = 308, evenly around the middle.
 */
const lost = (name: string, column: number, look: Picture, drag?: Picture) => prop(name, at(-308 + column * 88, -426), look.sized(76), drag);
const mushroom = lost('mushroom', 0, icon('brown-mushroom'));
const scarf = lost('scarf', 1, icon('scarf'));
const dragonBall2 = lost('dragonBall2', 2, art.pearl(jade, 76));
const umbrella = lost('umbrella', 3, icon('closed-umbrella'), icon('umbrella', 96));
const underpants = lost('underpants', 4, art.redPants());
/**
 * Stands in column 5, at x 132, but is built by hand because lost would give it size 76 instead of
 * 46.
 */
const audioNode = prop('audioNode', at(-308 + 5 * 88, -426), loudspeaker().sized(46));
const dragonBall3 = lost('dragonBall3', 6, art.pearl(ruby, 76));
const hourglass = lost('hourglass', 7, icon('hourglass-not-done'));

const stationMaster = node(
  'stationMaster',
  at(222, -250, { width: 200, height: 150 }),
  component(Alive),
  picture('asleep', art.stationMaster.asleep, {}, picture('sleep', sleepMark(50), at(-20, 84), beating())),
  picture('awake', art.stationMaster.awake, hidden, outlined('question', '人呢？', 46, at(0, 128))),
);

/**
 * The board has the same frame and place as the display, so it takes over that screen when the
 * last passenger is on board.
 */
const notice = node(
  'notice',
  hidden,
  picture('board', art.screenFrame(), at(-40, 322), text('late', '列车晚点\n原因：红色内裤', 28, at(0, 0, { color: 0xffd23e }))),
  ...confettiRain(),
);

const dragLayer = node('dragLayer', {});
const bubble = dialogBubble(0, at(0, 0, { width: 300 }));
const refused = [tryTheTrain, ...Object.values(refusals)].flatMap(({ byPassenger, forTrain }) => [byPassenger, forTrain]);
/**
 * The position in this list becomes the voice id. With the opening line at 0, passenger n's line
 * is at n as long as passengerLines holds one entry for each from 1 on. Refusals shared by several
 * props are kept once, so their number can vary, and the last line's id is looked up instead of
 * written down.
 */
const lines = [openingLine, ...Object.values(passengerLines), ...new Set(refused), sleepsOn];

/**
 * The keys under props must match the controller's fields. The guide starts at x -220, which is
 * column 1 of the counter and so the scarf, and leads up to the train; moving either means moving
 * the guide as well.
 */
export default template('327_lv_15', lv327_15_LevelCtrl, {
  music: '327_15_bgm',
  sounds: [
    // One bubble, and a voice for each of them.
    ...voicesOf(
      lines.map((line, id) => ({ ...line, id })),
      { 1: 'woman', 3: 'old', 4: 'man', 6: 'old', 7: 'woman', [lines.indexOf(sleepsOn)]: 'man' },
    ),
    clip('327_15_bgm', chase()),
    clip('327_15_bgm2', fx.liftDing()),
    clip('327_15_00_2', fx.squeak()),
    clip('327_15_000', fx.pop()),
    clip('327_15_001', fx.magic()),
    clip('327_15_002', fx.thunder()),
    clip('327_15_007_1', fx.dog()),
    clip('327_ef_kms', dance(124, 2)),
  ],
  guide: { from: { x: -220, y: -430 }, to: { x: -40, y: 110 }, hint: '把道具用对地方，让高铁停下', hintAt: { x: 0, y: 428 } },
  nodes: [
    component(DragSys, { dragLayer, dropsOnItself: true }),
    component(DialogSys, { overtakenEnd: true }),
    picture('station', art.station()),
    display,
    train,
    trafficLight,
    stationMaster,
    queue,
    picture('counter', art.counter(), at(0, -352, { anchorY: 1 })),
    text('office', '失 物 招 领', 24, at(0, -366)),
    mushroom,
    scarf,
    dragonBall2,
    umbrella,
    underpants,
    audioNode,
    dragonBall3,
    hourglass,
    notice,
    dragLayer,
    node('bubbles', {}, bubble),
  ],
  props: {
    train,
    peopleLayer: layout,
    mushroom,
    iceWand,
    dragonBall1,
    dragonBall2,
    dragonBall3,
    audioNode,
    remoteControl,
    display,
    scarf,
    umbrella,
    chees,
    underpants,
    trafficLight,
    hourglass,
    riders,
    bubble,
    notice,
    stationMaster,
  },
});

export { help } from './help';
