/*
 * Builds what the level plays with: the tree of nodes, their clips, the sounds and the guide, all
 * handed to template together with the class Level_77_63. A figure is one node with several
 * pictures, and its clips switch these through active, so that one clip name changes the whole
 * look. The class finds scenes, mouths and clips by name, and students, windows and bubbles by
 * position, so neither names nor order can change here alone. The props at the end tie the nodes
 * and pictures to the fields of the class.
 */
import { icon } from '../../art/icon';
import { angerMark, musicMark, questionMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { Person } from '../../art/people';
import { bubble, shadow } from '../../art/shapes';
import { forever, once } from '../../art/things/moving';
import {
  at,
  type ClipMotion,
  Clips,
  type ComponentDef,
  component,
  type DefOf,
  type NodeDef,
  node,
  type Picture,
  type Place,
  type TrackKey,
} from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { babble } from '../../sound/babble';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { dance } from '../../sound/music/tunes';
import { speechBubble } from '../toolkit/bubbles';
import { template } from '../toolkit/frame';
import * as art from './art';
import { Level_77_63, peopleinitpos } from './Level_77_63';
import { cry, notice, opening, refusals, stu_dialoglist, tea_dialoglist, tricks } from './lines';

type Motion = DefOf<ClipMotion>;

/** Moves the whole node, over and over. */
const ways = (moves: Partial<Record<TrackKey, readonly number[]>>) =>
  Object.entries(moves).map(([key, values]) => ({ key: key as TrackKey, values }));
/** Which of several pictures show, one after another. */
const frames = (all: readonly NodeDef[], ...shown: readonly NodeDef[]) =>
  all.map((one) => ({ key: 'active' as const, node: one, easing: () => 0, values: [...shown, shown[0]].map((now) => (now === one ? 1 : 0)) }));
/**
 * The tuple type asks for at least one clip, so a figure cannot be built without any.
 */
const clips = (...all: readonly [Motion, ...Motion[]]): ComponentDef<Clips> => component(Clips, { playOnLoad: true, clips: all });
/**
 * Unlike clips, this does not ask for playOnLoad: the motion waits until the level calls play on
 * the node.
 */
const looped = (name: string, length: number, moves: Parameters<typeof ways>[0]): ComponentDef<Clips> =>
  component(Clips, { clips: [{ name, length, loop: true, tracks: ways(moves) }] });

/** For whoever speaks. */
const mouthOf = (who: Person): NodeDef => picture('mouth', art.speaking(who), { active: false });

/**
 * The index k runs through students, windows, looks and speaking alike, and the names student0 to
 * student9 come from it.
 */
const pupils = art.students.map((who, k) => {
  // Students 1, 4 and 7 look bored and the others sad. Only still is active at first, so a student
  // shows one picture even before a clip has run.
  const [still, left, right, glad] = [
    picture('still', art.small(who, k % 3 === 1 ? 'bored' : 'sad')),
    picture('left', art.small(who, 'smug', 'walking1'), { active: false }),
    picture('right', art.small(who, 'smug', 'walking2'), { active: false }),
    picture('glad', art.small(who, 'delighted'), { active: false }),
  ] as const;
  // Each clip gets all four, so that it also switches off what an earlier clip left on. For
  // stu_walk the pictures shown are left, right, left: left gets 1, 0, 1, right gets 0, 1, 0, and
  // the other two stay 0. The easing in frames holds each value until the next key, so nothing is
  // ever half on.
  const all = [still, left, right, glad];
  // The mouth comes after the pictures and so lies over whichever of them shows.
  return node(
    `student${k}`,
    { width: 92, height: 180 },
    clips(
      { name: 'stu_idle', length: 1.6, loop: true, tracks: [...frames(all, still), ...ways({ scaleY: [1, 1.02, 1] })] },
      { name: 'stu_glad', length: 0.6, loop: true, tracks: [...frames(all, glad), ...ways({ scaleY: [1, 1.03, 1] })] },
      { name: 'stu_walk', length: 0.4, loop: true, tracks: frames(all, left, right) },
    ),
    picture('shadow', shadow(86), at(0, -88)),
    all,
    mouthOf(who),
    // Over the head and under the feet, where some of the things then are.
    node('rect', at(-14, 10, { width: 124, height: 300 })),
  );
});
/**
 * Its first child is the head of the queue, so the order of art.students is the order in which
 * they get in.
 */
const playerparent = node('playerparent', {}, pupils);

/**
 * Her pictures, of which only stern is active at first. doubt is a node around two pictures, so
 * that the question mark comes and goes with her by a single track.
 */
const moods = {
  stern: picture('stern', art.small(art.keeper, 'angry', 'handsOnHips')),
  aside: picture('aside', art.small(art.keeper, 'happy', 'pointingLeft'), { active: false }),
  left: picture('left', art.small(art.keeper, 'suspicious', 'walking1'), { active: false }),
  right: picture('right', art.small(art.keeper, 'suspicious', 'walking2'), { active: false }),
  shy: picture('shy', art.small(art.keeper, 'shy', 'handOnHeart'), { active: false }),
  doubt: node(
    'doubt',
    { active: false },
    picture('her', art.small(art.keeper, 'suspicious', 'thinking')),
    picture('mark', questionMark(50), at(54, 92)),
  ),
};
/**
 * Handed to frames for each of her clips, so a mood added above is switched off by all of them
 * without further change.
 */
const all = Object.values(moods);
/**
 * Stands at peopleinitpos from the level, to which stepBack and the fish scene bring her back. The
 * two walks differ only in which foot comes first.
 */
const people = node(
  'people',
  { ...peopleinitpos, width: 96, height: 184 },
  clips(
    { name: 'people_idle', length: 1.4, loop: true, tracks: [...frames(all, moods.stern), ...ways({ scaleY: [1, 1.02, 1] })] },
    { name: 'people_idle2', length: 1.4, loop: true, tracks: [...frames(all, moods.aside), ...ways({ scaleY: [1, 1.02, 1] })] },
    { name: 'people_walk1', length: 0.4, loop: true, tracks: frames(all, moods.left, moods.right) },
    { name: 'people_walk2', length: 0.4, loop: true, tracks: frames(all, moods.right, moods.left) },
    { name: 'people_shy', length: 0.8, loop: true, tracks: [...frames(all, moods.shy), ...ways({ angle: [0, -5, 0, 5, 0] })] },
    { name: 'people_doubt', length: 1, loop: true, tracks: [...frames(all, moods.doubt), ...ways({ x: [0, 5, 0, -5, 0] })] },
  ),
  picture('shadow', shadow(90), at(0, -90)),
  all,
  mouthOf(art.keeper),
  // Down to where her parcel is unpacked.
  node('rect', at(-20, -45, { width: 140, height: 280 })),
);

// --- how somebody gets in -----------------------------------------------------------------------------------------------------

const HEAD = at(100, -105, { active: false });
/** Whoever it is: the level puts the student's own picture in. */
const who = (place: Place = {}): NodeDef => picture('who', art.small(art.students[0] as Person, 'happy'), place, mouthOf(art.students[0] as Person));
/**
 * Each further mark takes 0.2 longer for a round, 0.9 and then 1.1, so that they drift out of
 * step.
 */
const marks = (mark: Picture, ...places: readonly Place[]): NodeDef[] =>
  places.map((place, i) => picture(`mark${i}`, mark, place, forever(0.9 + i * 0.2, { y: [0, 18, 0], angle: [-10, 10, -10] })));

/**
 * The scene for thing i is named i + 1 with _Ani after it, and the level looks it up by that name.
 * In those that have a child who, the level replaces its picture and its mouth. Fish and cat are
 * children of mask and not of 6_Ani, because they go on after that scene has been hidden. The cat
 * is active from the start, so a fish can be dropped on it by mistake.
 */
const mask = node(
  'mask',
  { z: 50 },
  node('1_Ani', HEAD, picture('balloons', art.bunch().sized(130), at(58, 130)), who()),
  node('2_Ani', HEAD, looped('walk', 0.5, { angle: [0, 4, 0, -4, 0] }), who()),
  node('3_Ani', HEAD, who(), marks(icon('red-heart', 34), at(62, 74), at(-58, 88))),
  node('4_Ani', HEAD, picture('springs', art.springs().sized(84), at(0, -100)), who()),
  node('5_Ani', HEAD, looped('sneak', 0.8, { angle: [0, 7, 0, -7, 0], scaleY: [1, 0.93, 1, 0.93, 1] }), who()),
  node('6_Ani', HEAD, once(0.6, { angle: [0, -18, 14, 0] }, { name: 'throw' }), who()),
  picture('6_Ani_fish', icon('fish', 62), at(130, -50, { active: false })),
  picture('cat', icon('cat', 76), at(-316, 28), looped('run', 0.3, { angle: [-10, 10, -10] })),
  node('7_Ani', HEAD, once(2, { angle: [0, 0, 360, 360] }, { name: 'spin' }), picture('board', icon('skateboard', 96), at(0, -100)), who()),
  node(
    '8_Ani',
    at(-105, 20, { active: false }),
    picture('keeper', art.small(art.keeper, 'sleeping', 'sitting'), at(-46, 34), mouthOf(art.keeper)),
    picture('basin', art.basin().sized(92), at(-46, -50)),
    who(at(44, -12)),
  ),
  node(
    '9_Ani',
    HEAD,
    once(3, { x: [0, 0, -60, -150, -240, -310], y: [0, 0, 60, 120, 200, 250] }, { name: 'dig' }),
    picture('mound', art.mound(), at(0, -74), forever(0.2, { scaleY: [1, 1.12, 1], angle: [-2, 2, -2] })),
    picture('shovel', art.shovel().sized(60), at(40, -34), forever(0.4, { angle: [-20, 24, -20] })),
  ),
  node(
    '10_Ani',
    HEAD,
    who(),
    picture('box', art.boombox().sized(50), at(70, -54), forever(0.4, { scaleY: [1, 0.9, 1] })),
    marks(musicMark(40), at(-60, 76), at(74, 40)),
  ),
  picture('cao', art.grass(), at(264, -8)),
);

// --- what lies about --------------------------------------------------------------------------------------------------------------

const places = [
  at(40, 196),
  at(-302, -266),
  at(-206, -266),
  at(-110, -266),
  at(-14, -266),
  at(-302, -388),
  at(-206, -388),
  at(254, 106),
  at(-110, -388),
  at(-14, -388),
];
/**
 * Things, places and tricks are read by the same index. Item 7 starts inactive at (254, 106),
 * which is 44 below the middle of the locker, at the keeper's cell. The area to touch is at least
 * 90 wide, so the parcel, sized to 52, can still be caught easily.
 */
const props = art.things().map((thing, i) => {
  const place = places[i] as Place;
  // The balloons reach further down than the other things, so their caption hangs lower.
  const caption = outlined('caption', tricks[i] as string, 20, at(0, i === 0 ? -76 : -52));
  return picture(`item${i}`, thing, { ...place, active: i !== 7 }, node('TouchNode', { width: Math.max(90, thing.width), height: 108 }), caption);
});
/**
 * The second text sits at -43, the middle of cell 4: that cell runs from 100 to 162 in a picture
 * whose middle is at 88.
 */
const clicknode = picture('locker', art.locker(), at(254, 150), text('words', '快递柜', 18, at(0, 71)), text('name', '宿管收', 17, at(0, -43)));
/**
 * At the same place as the shut one, so that the level only has to swap which of the two is
 * active.
 */
const opennode = picture('open', art.locker(true), at(254, 150, { active: false }), text('words', '快递柜', 18, at(0, 71)));

/**
 * Child i shows student i in pane i. All start inactive, and the level switches on child plan - 1
 * after each success.
 */
const windows = node(
  'windows',
  {},
  art.PANES.map(([x, y], i) =>
    picture(`home${i}`, art.atWindow(art.students[i] as Person), at(x, y, { active: false }), forever(0.7, { scaleY: [1, 1.04, 1] })),
  ),
);
/**
 * Stays hidden until the tenth student is in, when the level hides people and shows this instead.
 * The bubble is anchored at 0.26 of its width, the same fraction it is drawn with, so that point
 * stays at her x of -272. Its middle is then (0.5 - 0.26) * 290, about 70 to the right, where the
 * words are set.
 */
const lockedOut = node(
  'lockedOut',
  { active: false },
  picture('gate', art.shutGate(), at(-210, 156), text('notice', notice, 20, at(29, 42))),
  node(
    'her',
    at(-272, 92),
    forever(0.3, { x: [0, 5, 0] }),
    picture('shadow', shadow(90), at(0, -90)),
    picture('keeper', art.small(art.keeper, 'shocked', 'cheering')),
    picture('mark', angerMark(44), at(-58, 96)),
  ),
  picture('cry', bubble(290, 88, 0.26), at(-272, 196, { anchorX: 0.26, anchorY: 0 }), text('words', cry, 32, at(70, 57))),
);

/** Its holder stands where the bubble's middle is to be. */
const spoken = (name: string, place: Place): NodeDef => {
  const bubble = speechBubble('bubble', place);
  // The level switches the holder on and off, so the bubble inside has to be active itself, or it
  // would stay hidden when its holder shows.
  return node(name, { active: false }, { ...bubble, place: { ...bubble.place, active: true } });
};
/**
 * The keeper's comes first and the student's second, because speak picks them as children 0 and 1.
 */
const dialog = node('dialog', {}, spoken('keeper', at(62, -50, { width: 270 })), spoken('student', at(-40, -66, { width: 270 })));

/**
 * Gives a list, so that flatMap leaves out lines without text instead of registering a sound for
 * them. The length grows by 0.2 for each character: the opening line has 12 and gets 2.4. A who of
 * 0 speaks as a man, any other number as a woman.
 */
const voice = (clip: string, said: string, who: number) => (said ? [babble(clip, 0.2 * said.length, who, said, who ? 'woman' : 'man')] : []);

/**
 * The names of the sounds must match those that refuse and ShowDialog put together: refusals count
 * from 2, after the opening line, and the lines of the tricks from 1. The guide leads from the
 * place of item 2, the rose, to just beside the head of the queue at (100, -105).
 */
export default template('77_lv_63', Level_77_63, {
  music: false,
  sounds: [
    ...voice('77_63_0_1', opening, 2),
    ...refusals.flatMap((said, k) => voice(`77_63_0_${k + 2}`, said, k === 0 ? 2 : 0)),
    ...stu_dialoglist.flatMap((said, k) => voice(`77_63_${k + 1}`, said, 0)),
    ...tea_dialoglist.flatMap((said, k) => voice(`77_63_${k + 1}_1`, said, 2)),
    clip('77_63_locker', fx.cupboard()),
    clip('77_63_rise', fx.whoosh(1.2)),
    clip('77_63_springs', fx.spring()),
    clip('77_63_cat', fx.cat()),
    clip('77_63_board', fx.slide(1.6)),
    clip('77_63_basin', fx.pour()),
    clip('77_63_tunnel', fx.sweep(2.6)),
    clip('77_63_dance', { ...dance(124, 2), loop: false }),
    clip('77_63_gate', fx.ironDoor()),
  ],
  guide: { from: { x: -206, y: -266 }, to: { x: 96, y: -110 }, hint: '把东西拖给排头的同学', hintAt: { x: 160, y: 30 } },
  nodes: [
    node('night', { width: 720, height: 1700 }, component(ShowTapOnRect)),
    node(
      'yard',
      {},
      picture('dormitory', art.dormitory()),
      text('sign', '七号宿舍', 26, at(-210, 276, { color: 0xffe9a8 })),
      windows,
      clicknode,
      opennode,
      picture('blanket', art.blanket(), at(-158, -334)),
      picture('signBoard', art.signBoard(), at(-262, -176), text('words', '毕业甩卖', 32, at(0, 12, { color: 0xffffff }))),
      props,
      mask,
      people,
      lockedOut,
      playerparent,
    ),
    dialog,
  ],
  later: [mask, lockedOut],
  props: {
    playerparent,
    people,
    mask,
    dialog,
    clicknode,
    opennode,
    node_7: props[7] as NodeDef,
    props,
    looks: art.students.map(art.looksOf),
    speaking: art.students.map(art.speaking),
    windows,
    lockedOut,
  },
});
