/*
 * Puts the level's scene together and hands the controller the nodes it works with. Ten homes are
 * numbered from 1, and the same order runs through the people, lights, dancers, voices and lines,
 * so a loudspeaker given to one home finds the matching dancer. Seven homes are open from the
 * start; the ones behind the door, behind the wall and at the television stay locked until the
 * controller unlocks them. The dancers, the lights, the neighbour and the power cut are built in
 * advance but hidden, and appear as the game goes on.
 */
import { icon } from '../../art/icon';
import { exclamationMark, musicMark, sleepMark } from '../../art/marks';
import { block, picture, text } from '../../art/nodes';
import type { Person, Pose, PoseName } from '../../art/people';
import { bubble } from '../../art/shapes';
import { remoteControl } from '../../art/things/household';
import { confettiRain, forever } from '../../art/things/moving';
import { loudspeaker } from '../../art/things/stage';
import { at, component, type NodeDef, named, node, type Picture, type Place, type Props } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { dance } from '../../sound/music/tunes';
import { speechBubble } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { TokenItem } from '../toolkit/tokens';
import { ball, beams, brickWall, channel, family, house, neighbour, plug, ROOM, roomDoor, speaker } from './art';
import { dances, dancingFigure } from './dancing';
import { lines } from './lines';
import { lv516_17_LevelCtrl, OVERHEAD } from './lv516_17_LevelCtrl';

/**
 * Relies on the upper floor coming first in ROOM.
 */
const [UP, DOWN] = ROOM.floors;
/** Where everybody is at home, by numbers. */
const homes = [
  [-280, UP],
  [-140, UP],
  [-280, DOWN],
  [-140, DOWN],
  [0, DOWN],
  [140, DOWN],
  [0, UP],
  [140, UP],
  [280, DOWN],
  [280, UP],
] as const;
/**
 * Gives the middle of the room's floor, not of the room. Number 8 reads homes[7], which is 140
 * across on the upper floor.
 */
const homeOf = (number: number): Place => {
  const [x, y] = homes[number - 1] as (typeof homes)[number];
  return at(x, y);
};

/** Somebody at home, who takes a loudspeaker. */
const item = (number: number, how: Props<TokenItem>, ...looks: NodeDef[]): NodeDef =>
  node(
    `${number}`,
    { ...homeOf(number), width: ROOM.width, height: ROOM.height, anchorY: 0 },
    component(Alive),
    named('lv516_17_item', component(TokenItem, how)),
    ...looks,
    node('rect', { y: ROOM.height / 2, width: ROOM.width, height: ROOM.height }),
  );

/**
 * Such a room refuses loudspeakers until the controller sets `interactable`. Until then a
 * loudspeaker dropped there makes the door, the wall or the remote control nod instead.
 */
const locked = { interactable: false } as const;
/**
 * Counted from the room's floor, as an item has its anchor at the bottom.
 */
const STANDING = at(0, 94, { scale: 0.5 });
const earsCovered = { left: 'ear', right: 'ear' } as const;

/** What somebody does, and how he takes the feedback of a loudspeaker that nobody wants. */
const look = (who: Person, busy: Picture, ...more: NodeDef[]): NodeDef =>
  choice('look', STANDING, 0, picture('busy', busy, {}, ...more), picture('hurt', who.whole('hurt', earsCovered)));

/**
 * For people whose busy picture needs nothing added. Grandfather goes through `look` directly,
 * because his sleep mark has to hang on that picture.
 */
const busy = (who: Person, mood: Parameters<Person['whole']>[0], pose: PoseName | Pose, thing?: Picture) => look(who, who.whole(mood, pose, thing));

const { yeye, nainai, meimei, didi, baba, jiejie, gege, gongren } = family;
/**
 * Hangs on the busy picture, so it vanishes with it while he covers his ears.
 */
const asleep = picture('sleep', sleepMark(60), at(60, 130), forever(2, { y: [0, 30], opacity: [255, 0] }));
const show = picture('show', channel(), at(0, 80, { active: false }));
/**
 * Has no `look`, as nobody sits there; the controller passes over such a home when the others
 * cover their ears. The programme starts hidden and fades in once the remote control is used.
 */
const TV = item(9, locked, show);
const gg = item(8, locked, busy(gege, 'smug', 'holding', icon('video-game', 60)));
const workman = item(10, locked, busy(gongren, 'shocked', 'holding', icon('hammer-and-wrench', 60)));
/**
 * The cat is made of icons instead of a person, but keeps the names `look`, `busy` and `hurt`, by
 * which the controller switches it like the others.
 */
const pet = choice(
  'look',
  at(0, 52),
  0,
  picture('busy', icon('cat', 100)),
  picture('hurt', icon('weary-cat', 92), {}, picture('mark', exclamationMark(50), at(0, 74))),
);
/**
 * Must stay in the order of the numbers, because the controller uses an item's place, counted from
 * 0, to find its light, dancer and line.
 */
const everybody = [
  item(1, {}, look(yeye, yeye.whole('sleeping', 'sitting'), asleep)),
  item(2, {}, busy(nainai, 'calm', 'holding', icon('yarn', 66))),
  item(3, {}, busy(meimei, 'sleeping', 'holding', icon('teddy-bear', 84))),
  item(4, {}, busy(didi, 'crying', 'holding', icon('memo', 76))),
  item(5, {}, pet),
  item(6, {}, busy(baba, 'bored', 'sitting', icon('newspaper', 90))),
  item(7, {}, busy(jiejie, 'calm', 'phoning', icon('mobile-phone', 50))),
  gg,
  TV,
  workman,
];

/**
 * Lies over room 8, its middle at 244 + 103 = 347. It is a node beside the item, not inside it, so
 * it can be hidden while the person behind it stays.
 */
const door = picture('door', roomDoor(), at(140, UP + ROOM.height / 2), text('sign', '别烦我', 26, at(0, 54, { angle: 4 })));
const noise = text('noise', '嗡嗡嗡', 34, at(0, 62, { color: 0xffffff }), { outline: 5, outlineColor: 0x4a2b14 });
/**
 * Covers room 10 in the same way. Only the word for the noise shakes, since the motion sits on the
 * inner node and not on the wall.
 */
const wall = picture(
  'wall',
  brickWall(),
  at(280, UP + ROOM.height / 2),
  component(Alive),
  node('shaking', {}, forever(0.2, { x: [-3, 3, -3] }), noise),
);

/**
 * Five colours for ten rooms, so rooms 1 and 6 share one.
 */
const neon = [0xff2f8f, 0x2f9fff, 0xffa81f, 0x2fc86a, 0x9a4fff];
/**
 * Shown by the controller when the room's owner has left for the dance. The lengths vary with i %
 * 3 and i % 4, so that the rooms do not pulse in step: the glow takes 0.8, 1 or 1.2, the notes 1.4
 * to 2.
 */
const lights = homes.map(([x, y], i) =>
  node(
    `light${i}`,
    at(x, y + ROOM.height / 2, { active: false }),
    block('glow', neon[i % neon.length] as number, ROOM.width, ROOM.height, {}, forever(0.8 + (i % 3) * 0.2, { opacity: [200, 110, 200] })),
    picture('music', musicMark(50, '#ffffff'), at(0, -50), forever(1.4 + (i % 4) * 0.2, { y: [0, 90], opacity: [255, 0] })),
  ),
);

// --- the dance floor --------------------------------------------------------------------------------------------------------

const roles = Object.entries(dances).map(([name, how]) =>
  node(name, {}, dancingFigure(name, how), speechBubble('dialogs', at(0, OVERHEAD, { width: 300 }))),
);
/**
 * The anchor at the top makes the beams swing about their tip, which lies behind the mirror ball
 * drawn after them.
 */
const disco = node('disco', { active: false }, picture('beams', beams(), at(0, -40, { anchorY: 1 }), forever(2.4, { angle: [-7, 7, -7] })));

// --- what is handed out -------------------------------------------------------------------------------------------------------

const SPEAKERS = 10;
const target = node(
  'target',
  at(0, -436),
  Array.from({ length: SPEAKERS }, (_, i) => {
    // Centres the row: the ten stand from -135 to 135, 30 apart, and so overlap.
    const x = (i - (SPEAKERS - 1) / 2) * 30;
    // Wherever one reaches into the pile, the foremost comes out.
    const touch = node('TouchNode', { x: -x, width: (SPEAKERS - 1) * 30 + speaker().width, height: speaker().height });
    // Moving the touch area back by -x gives the ten the same one, 270 + 84 = 354 wide across the
    // whole pile. The last one, speaker9, lies on top and is taken first, then speaker8 and so on.
    return picture(`speaker${i}`, speaker(), at(x, 0), touch);
  }),
);
/**
 * This and the hammer stand at either side of the pile, whose touch area ends 177 from the middle.
 */
const control = picture('control', remoteControl(96), at(-270, -436));
const hammer = picture('hammer', icon('hammer', 96), at(270, -436));

// --- how it ends ----------------------------------------------------------------------------------------------------------------

const visitor = node(
  'neighbour',
  at(520, 0, { active: false }),
  picture('speaker', loudspeaker('#c8373f'), at(86, -330, { scale: 1.1 }), forever(0.4, { scale: [1, 1.06, 1] })),
  picture('aunt', neighbour.whole('delighted', 'dancing1'), at(238, -300, { scale: 0.95 }), forever(0.8, { angle: [-4, 4, -4] })),
  picture('words', bubble(330, 126, 'right'), at(130, -66), text('text', '楼下的！吵死了……\n我带了个更大的！', 34, at(0, 12))),
  ...confettiRain(),
);

/**
 * Where her raised right hand is, measured from her own place, so the plug follows if the pose
 * changes.
 */
const hand = neighbour.handAt('cheering', 'right');
/**
 * While this is active the controller stops turning the ring. The night comes first, so that she,
 * the plug and the words stay bright above it. The plug repeats her x of -215 and sits 22 above
 * the hand; if she moves, both numbers must move with her.
 */
const powercut = node(
  'powercut',
  { active: false },
  block('night', 0x0c0f2c, 720, 1700, { opacity: 190 }),
  picture('aunt', neighbour.whole('furious', 'cheering'), at(-215, -290)),
  picture('plug', plug(), at(-215 + hand.x, -268 + hand.y)),
  // Beside the verdict.
  picture('words', bubble(206, 126), at(-252, -20), text('text', '几点了还蹦！\n电闸我拉了！', 30, at(0, 12))),
);

/**
 * The nodes are listed from back to front: the people must come before the door and the wall that
 * hide them, and the power cut last to darken the rest. The keys of `props` are the controller's
 * field names. `speakers` means the voices, one for each home in order, with the cat fifth. The
 * guide leads from the pile to room 2, which is open from the start.
 */
export default template('516_lv_17', lv516_17_LevelCtrl, {
  lines,
  speakers: ['old', 'old', 'child', 'child', 'animal', 'man', 'woman', 'man', 'man', 'woman'],
  sounds: [clip('lv516_17_bgm', dance(126)), clip('lv516_17_wall', fx.smash())],
  guide: { from: { x: 135, y: -430 }, to: { x: -140, y: 330 }, hint: '给每个人送个音响', hintAt: { x: 0, y: -290 } },
  nodes: [
    picture('house', house()),
    everybody,
    door,
    wall,
    lights,
    disco,
    picture('ball', ball(), at(0, 2, { anchorY: 1 })),
    node('ring', at(0, -312), roles),
    target,
    control,
    hammer,
    visitor,
    powercut,
  ],
  props: { target, control, hammer, TV, show, gg, door, workman, wall, roles, lights, disco, neighbour: visitor, powercut },
});

export { help } from './help';
