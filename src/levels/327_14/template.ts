/*
 * Lays out a corridor with ten doors, a woman in the water, ten things to drag and an end scene,
 * and joins them with sounds and a controller in one template. A node that a clip moves or the
 * controller needs is kept as a constant, because the same object has to stand in the tree and in
 * the track or the props. The clips of the doors and of the end are only defined here, not
 * started. Later nodes in a list are drawn over earlier ones, so their order is part of the
 * picture.
 */
import { icon } from '../../art/icon';
import { heartMark } from '../../art/marks';
import { block, outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { beach } from '../../art/places/outdoors';
import { pointer } from '../../art/pointer';
import { beating, forever } from '../../art/things/moving';
import { Align, at, Clips, component, type DefOf, type NodeDef, node, type Picture, type Place, type Track } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { DOOR } from '../toolkit/families/doors/template';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { DoorsLayout } from './DoorsLayout';
import * as lines from './lines';
import { lv327_14_LevelCtrl } from './lv327_14_LevelCtrl';

type Tracks = readonly DefOf<Track>[];
/**
 * A door is anchored at its foot, so heights on it count from there and this is the centre, not 0.
 */
const middle = DOOR.height / 2;

// --- the doors --------------------------------------------------------------------------------------------------------

/** A door with what is on it, and what that does when the door gives way. */
const door = (k: number, name: string, length: number, tracks: Tracks, ...contents: readonly NodeDef[]): NodeDef =>
  picture(`door${k}`, art.doors[k]!, { anchorY: 0 }, component(Alive), component(Clips, { clips: [{ name, length, tracks }] }), ...contents);
/**
 * The field grows by 28, the font size, for each character, with 12 to spare on either side: three
 * characters give 24 + 84 = 108.
 */
const label = (words: string, y: number): NodeDef =>
  picture('label', field(24 + words.length * 28, 44, '#fff6e0', 8), at(0, y), text('words', words, 28));
/**
 * The y values are offsets from the node's own place, which lets the padlock at the middle and
 * bricks at 120 and 200 share them. The node hops up 14 first, then drops and tilts while it fades
 * out.
 */
const falls = (node: NodeDef, by = -160): Tracks => [
  { node, key: 'y', values: [0, 14, by], easing: 'quadIn' },
  { node, key: 'angle', values: [0, -6, 30] },
  { node, key: 'opacity', values: [255, 255, 0] },
];

const padlock = picture('padlock', icon('locked', 130), at(0, middle));
/**
 * Hidden until the clip 'fits' turns it on and lets it shrink from 1.6 to its own size. The shell
 * that is dragged is another node, shellNode.
 */
const shell = picture('shell', icon('spiral-shell', 104), at(0, middle + 4, { active: false }));
/**
 * Two staggered rows: x runs -60, -20, 20, 60 while y alternates between 120 and 200. They stay
 * hidden until 'comesDown' shows them and makes them fall in the same clip.
 */
const bricks = [0, 1, 2, 3].map((i) => picture(`brick${i}`, icon('brick', 74), at(-60 + i * 40, 120 + (i % 2) * 80, { active: false })));
const star = picture('star', icon('glowing-star', 110), at(0, middle + 4));
/**
 * Two mouths in one place. The tracks of 'chew_close' are exact opposites at each of their times,
 * so one mouth shows at a time; change a time in one track and it must change in the other.
 */
const [open, shut] = [picture('open', art.mouth(true), at(0, 130)), picture('shut', art.mouth(false), at(0, 130, { active: false }))];
/**
 * Appears at 0.78 of the clip's length, about 1.4 into 1.8, just as the door bulges to 1.12 of its
 * width.
 */
const puff = picture('puff', icon('dashing-away', 120), at(0, 130, { active: false }));
const password = label('口令？', 190);
/**
 * The node's name is 'operator', not potato, so a lookup by path needs that name.
 */
const potato = picture('operator', art.sweetPotato(), at(0, 184));
/**
 * Faint at 70 of 255 until the crown is brought; 'bows' then makes it opaque at once and lets it
 * drop from 60 above its place.
 */
const crown = picture('crown', icon('crown', 90), at(0, 238, { opacity: 70 }));
/**
 * An area without a picture, as the target for the last drag. It stays active while the faces
 * beside it are swapped, and it moves along when the screen shakes.
 */
const girl = node('girl', at(0, -14, { width: 190, height: 170 }));
const smug = picture('smug', art.examinerIs.smug, at(0, -14));
const laughing = picture('laughing', art.examinerIs.laughing, at(0, -14, { active: false }));
const laughter = outlined('laughter', '哈哈哈', 42, at(0, 56, { active: false, angle: -8 }));
/**
 * The centre lies 125 below the door's upper edge, whatever the height of the door.
 */
const screen = node('screen', at(0, DOOR.height - 125), smug, laughing, laughter, girl);

/**
 * These tracks name no node, which is why door0 and door6 can share them.
 */
const shaking: Tracks = [{ key: 'angle', values: [0, 2, -2, 2, -2, 0] }];
/**
 * The place in the list must equal the number given to door(), since that number makes the node's
 * name and picks its picture. A node named in a track also has to hang on the same door, directly
 * or inside its screen.
 */
const doors = [
  door(0, 'shakes', 0.5, shaking, picture('cracks', art.cracks(), at(0, middle)), label('遇险请敲碎', 262)),
  door(1, 'unlocks', 0.8, falls(padlock), padlock),
  door(
    2,
    'fits',
    0.8,
    [
      { node: shell, key: 'active', values: [1] },
      { node: shell, key: 'scale', values: [1.6, 1, 1.15, 1] },
    ],
    shell,
    label('海螺锁', 40),
  ),
  door(
    3,
    'comesDown',
    1.2,
    bricks.flatMap((brick) => [{ node: brick, key: 'active', values: [1] } as const, ...falls(brick)]),
    ...bricks,
    picture('plate', icon('construction', 70), at(0, 250)),
    label('此门已砌死', middle - 20),
  ),
  door(
    4,
    'unseals',
    1,
    [
      { node: star, key: 'angle', values: [0, 360] },
      { node: star, key: 'scale', values: [1, 1.3, 0] },
    ],
    star,
    label('封 印', 40),
  ),
  door(
    5,
    'chew_close',
    1.8,
    [
      { node: open, key: 'active', values: [1, 0, 1, 0, 1, 0, 0], times: [0, 0.15, 0.3, 0.45, 0.6, 0.7, 1] },
      { node: shut, key: 'active', values: [0, 1, 0, 1, 0, 1, 1], times: [0, 0.15, 0.3, 0.45, 0.6, 0.7, 1] },
      { node: puff, key: 'active', values: [0, 1, 1], times: [0, 0.78, 1] },
      { key: 'scaleX', values: [1, 1, 1.12, 1], times: [0, 0.7, 0.78, 1] },
    ],
    open,
    shut,
    puff,
    label('想吃点劲爆的', 32),
  ),
  door(6, 'opens', 0.7, [...shaking, { node: password, key: 'scale', values: [1, 1.4, 0] }], password),
  door(7, 'answers', 0.8, [{ node: potato, key: 'y', values: [0, 24, 0, 24, 0] }], potato, label('呼叫土豆……', 76)),
  door(
    8,
    'bows',
    1.7,
    [
      { node: crown, key: 'opacity', values: [255] },
      { node: crown, key: 'y', values: [60, 0, 8, 0] },
    ],
    picture('frog', icon('frog', 118), at(0, 164)),
    crown,
    label('国王（没戴冠）', 48),
  ),
  door(
    9,
    'tickled',
    0.9,
    [
      { node: smug, key: 'active', values: [0] },
      { node: laughing, key: 'active', values: [1] },
      { node: laughter, key: 'active', values: [1] },
      { node: screen, key: 'x', values: [0, 16, -16, 10, -10, 0] },
    ],
    screen,
  ),
];
/**
 * Reversed so that door0 is the last child and lies on top, with door9 at the bottom. Code that
 * goes through the children in playing order has to turn them round again.
 */
const doorLayer = node('doorLayer', at(50, 11, { width: DOOR.width, height: 150, scale: 1.15 }), component(DoorsLayout), ...doors.toReversed());

// --- the flood --------------------------------------------------------------------------------------------------------

const waving = forever(3, { x: [0, -18, 0, 18, 0] }, { easing: 'sineInOut' });
/**
 * The picture inside does the swaying, so the outer node can be moved without disturbing the loop.
 * It hangs from its upper edge, which keeps the water line at the node's y.
 */
const front = node('front', {}, picture('wave', art.wave(true), { anchorY: 1 }, waving));
/**
 * Starts in the opposite direction to the front wave and takes 4 instead of 3, so the two meet in
 * the same phase only after 12.
 */
const back = node('back', {}, picture('wave', art.wave(false), { anchorY: 1 }, forever(4, { x: [0, 18, 0, -18, 0] }, { easing: 'sineInOut' })));
const puddles = picture('puddles', art.puddles(), at(0, -150));
/**
 * Anchored at its foot: a new height moves the upper edge and leaves the bottom of the gauge where
 * it is.
 */
const level = block('level', 0x1fa6a6, 20, 125, { anchorY: 0 });
/**
 * These four have different parents, so moving one does not carry the others along. The controller
 * receives them as a plain list, in this order.
 */
const waterNodes = [front, back, puddles, level];

/**
 * Body and heads share this size so that they still fit together when one mood replaces another.
 */
const SIZE = 221;
/** An arm with a hand that stays at its end however long the arm gets. */
const arm = (name: string, x: number, angle: number, place: Place): NodeDef =>
  node(
    name,
    at(x, -34, { width: 130, height: 130, ...place }),
    picture('arm', art.arm(), { anchorX: 0, angle }, picture('hand', art.hand(), {}, component(Align, { right: -30, mode: 'always' }))),
  );
/**
 * The arms mirror each other: x is -28 and 28, and the angles 125 and 55 add up to 180. The head
 * comes last and covers the shoulders. The names 'body' and 'left' are part of the paths used for
 * dragging.
 */
const femaleNode = node(
  'femaleNode',
  at(-226, 0),
  picture('body', art.woman.body().sized(SIZE)),
  arm('right', -28, 125, { anchorX: 0.85, anchorY: 0.1 }),
  arm('left', 28, 55, { anchorX: 0.15, anchorY: 0.1 }),
  choice('head', {}, 0, ...(['crying', 'sad', 'dizzy', 'smug'] as const).map((mood) => picture(mood, art.woman.head(mood).sized(SIZE)))),
);
/**
 * Waits at the start, glides 180 right and 150 up to (50, 260) over the doors, and waits again
 * before the loop restarts. It is hidden at first, and the last drag is due once it shows.
 */
const tug = pointer('tug', at(-130, 110, { active: false }), 90, forever(1.4, { x: [0, 0, 180, 180], y: [0, 0, 150, 150] }, { easing: 'sineInOut' }));

// --- what lies about --------------------------------------------------------------------------------------------------

const prop = (name: string, shown: Picture, column: number, row: number, more: Place = {}, ...contents: Parameters<typeof picture>[3][]): NodeDef =>
  picture(name, shown, at(-280 + column * 140, row ? -444 : -342, more), ...contents);
/**
 * Column and row give the place: columns are 140 apart from -280, and row 0 is the upper one at
 * -342, so this one lies at (-280, -342).
 */
const workerNode = prop('workerNode', art.crouching().sized(108), 0, 0);
const hammerNode = prop('hammerNode', art.turnedRound(icon('hammer', 96)), 1, 0);
const shellNode = prop('shellNode', icon('spiral-shell', 84), 2, 0);
const bombNode = prop('bombNode', icon('bomb', 88), 3, 0);
const signNode = prop('signNode', art.signBoard(), 4, 0, {}, text('words', '芝麻开门', 24, at(0, 20, { color: 0xffffff })));
// The frog hopes for a kiss.
const frogNode = prop('frogNode', icon('frog', 88), 0, 1, {}, picture('longing', heartMark(34), at(40, 40), beating()));
const keyNode = prop('keyNode', icon('key', 84), 1, 1);
const potatoNode = prop('potatoNode', art.potato().sized(88), 2, 1, {}, forever(0.5, { y: [0, 8, 0] }));
const wandNode = prop('wandNode', icon('magic-wand', 88), 3, 1);
/**
 * Has its place at (280, -444) from the start but is hidden; the frog has to go to the woman
 * before the crown can be dragged.
 */
const crownNode = prop('crownNode', icon('crown', 92), 4, 1, { active: false });

// --- the end ----------------------------------------------------------------------------------------------------------

const thankful = picture('thankful', art.woman.whole('happy', 'handOnHeart').sized(330));
const kissing = picture('kissing', art.woman.whole('kissing').sized(330), { active: false });
const startled = picture('startled', art.woman.whole('shocked', 'gasping').sized(330), { active: false });
/**
 * Holds her three poses, so one x track moves whichever is showing: 130 to the right for the kiss,
 * from -150 to -20, and back.
 */
const she = node('she', at(-150, -70), thankful, kissing, startled);
const prince = picture('prince', art.prince.whole('smug', 'handsOnHips').sized(330), at(160, -70));
const frog = picture('frog', art.frog(), at(160, -200, { active: false }), outlined('croak', '呱？', 60, at(20, 150)));
/**
 * Comes after the prince and the frog and so covers both. It shows from 0.42 to 0.62 of 'endKiss',
 * and the prince turns into the frog at 0.48, behind it.
 */
const smoke = picture('smoke', art.smoke(), at(160, -110, { active: false }));
const heart = picture('heart', heartMark(110), at(10, 170, { active: false }), beating());
/**
 * Hidden as a whole until the end. 'enter' leaves the prince at offset 0, where 'endKiss' expects
 * him, so they have to run in that order.
 */
const endNode = node(
  'endNode',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'enter',
        length: 1,
        tracks: [
          { node: prince, key: 'x', values: [420, 0], easing: 'quadOut' },
          { node: prince, key: 'y', values: [0, 12, 0, 12, 0, 12, 0] },
        ],
      },
      {
        name: 'endKiss',
        length: 3,
        tracks: [
          { node: thankful, key: 'active', values: [0] },
          { node: kissing, key: 'active', values: [1, 0, 0], times: [0, 0.5, 1] },
          { node: startled, key: 'active', values: [0, 1, 1], times: [0, 0.5, 1] },
          { node: she, key: 'x', values: [0, 130, 130, 0, 0], times: [0, 0.25, 0.45, 0.55, 1] },
          { node: heart, key: 'active', values: [0, 1, 0, 0], times: [0, 0.25, 0.45, 1] },
          { node: smoke, key: 'active', values: [0, 1, 0, 0], times: [0, 0.42, 0.62, 1] },
          { node: smoke, key: 'scale', values: [0.3, 0.3, 1.3, 1.4, 1.4], times: [0, 0.42, 0.5, 0.62, 1] },
          { node: prince, key: 'active', values: [1, 0, 0], times: [0, 0.48, 1] },
          { node: frog, key: 'active', values: [0, 1, 1], times: [0, 0.48, 1] },
          { node: frog, key: 'y', values: [0, 0, 40, 0, 40, 0], times: [0, 0.62, 0.7, 0.78, 0.86, 1] },
        ],
      },
    ],
  }),
  picture('shore', beach()),
  prince,
  she,
  frog,
  smoke,
  heart,
);

// The level has no title: the corridor itself says what is to be done.
const task = picture('task', field(330, 54, '#fff6e0', 10), at(-30, 440), text('words', '开十道门，救她上岸', 32));
/**
 * Stands after the doors, the swimmer and the props in the list, so what it holds is drawn over
 * them, yet under the end scene and the bubbles.
 */
const dragLayer = node('dragLayer', at(-52, -250));

/**
 * The wave in 'behind' comes before the swimmer and the one in 'before' after her, which puts her
 * in the water instead of in front of it. The guide runs from the hammer at x -140 to the doors at
 * x 50.
 */
export default template('327_lv_14', lv327_14_LevelCtrl, {
  sounds: [
    ...voicesOf(
      [lines.startDialog, lines.notMeDialog, lines.endDialog, ...lines.girlDialog, ...lines.doorDialog, ...Object.values(lines.dialogMap)],
      ['man', 'woman', 'child', 'woman'],
    ),
    clip('327_14_001', fx.glass()),
    clip('327_14_shut', fx.knock()),
    clip('327_14_004_2', fx.hammer()),
    clip('327_14_006_1', fx.gulp()),
    clip('327_14_009_1', fx.magic()),
    clip('327_14_010_2', fx.giggle()),
  ],
  guide: { from: { x: -140, y: -360 }, to: { x: 50, y: 70 }, hint: '一扇门，认一样东西', hintAt: { x: 0, y: -240 } },
  nodes: [
    component(DragSys, { dropsOnItself: true, dragLayer }),
    component(DialogSys, { overtakenEnd: true }),
    picture('corridor', art.corridor()),
    puddles,
    doorLayer,
    task,
    picture('gauge', art.gauge(), at(316, 190), node('tube', at(-8, -62), level), text('name', '水位', 26, at(0, 98, { color: 0xffffff }))),
    node('behind', at(0, -45), back),
    node('swimmer', at(0, 64), femaleNode),
    node('before', at(0, -100), front),
    picture('quay', art.quay(), at(0, -276, { anchorY: 1 })),
    workerNode,
    hammerNode,
    shellNode,
    bombNode,
    signNode,
    frogNode,
    keyNode,
    potatoNode,
    wandNode,
    crownNode,
    tug,
    dragLayer,
    endNode,
    node(
      'bubbles',
      {},
      dialogBubble(0, at(50, 300)),
      dialogBubble(1, at(-226, 190, { width: 230 })),
      dialogBubble(2, at(50, 372, { width: 350 })),
      dialogBubble(3, at(-150, 110)),
    ),
  ],
  props: {
    doorLayer,
    femaleNode,
    waterNodes,
    hammerNode,
    keyNode,
    shellNode,
    workerNode,
    wandNode,
    bombNode,
    signNode,
    potatoNode,
    frogNode,
    crownNode,
    endNode,
    task,
    tug,
  },
});

export { help } from './help';
