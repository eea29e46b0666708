/*
 * Builds the node tree of the level from the pictures in art.ts and passes the controller the
 * nodes it works with. The controller finds many children by name or by index, so names and order
 * here are part of its logic. Much of the tree starts hidden and waits until the controller plays
 * or activates it.
 */
import { icon } from '../../art/icon';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import type { Look, Part } from '../../art/people';
import { pointer } from '../../art/pointer';
import { nameTag, shadow } from '../../art/shapes';
import { forever, once } from '../../art/things/moving';
import { foldingScreen } from '../../art/things/old';
import { at, Clips, component, type NodeDef, node, type Picture, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { button } from '../../script/layer/kit';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { LevelCtrl_316_21 } from './316_21_LevelCtrl';
import * as art from './art';
import { closing, intro, mismatch, questions, replies } from './lines';

const hidden = { active: false } as const;

const corner = picture('corner', art.corner());

const layer = (name: string, shown: Picture, place = {}): NodeDef => picture(name, shown, { anchorY: 0, ...place });
/**
 * Starts at -1, the index with which the controller also clears the table, so she wears none of
 * these until `changeClothes` picks one by name.
 */
const pieces = (name: string, part: Part, looks: Record<string, Look>): NodeDef =>
  choice(name, {}, -1, ...Object.entries(looks).map(([piece, look]) => layer(piece, art.worn(part, look))));

const { inner, stockings, outer } = art.wardrobe;
const mouth = layer('mouth', art.mouth(), hidden);
/**
 * Listed from back to front: stockings go under shoes and dress, the coat over the dress. The
 * blushing and the angry face are laid over the calm one, which stays on, and mouth and hair come
 * after all three.
 */
const female = node(
  'female',
  {},
  layer('body', art.body()),
  pieces('stockings', 'socks', stockings),
  layer('shoes', art.worn('shoes')),
  pieces('inner', 'clothes', inner),
  pieces('outer', 'coat', outer),
  layer('face', art.face('calm')),
  layer('red', art.face('delighted', { extras: ['redCheeks'] }), hidden),
  layer('angry', art.face('furious'), hidden),
  mouth,
  layer('hair', art.worn('hair')),
);
/**
 * Shared by her and the folding screen, so that both move together when the floor line changes.
 */
const FEET = -306;
/**
 * Anchored at the feet, so breathing lifts her head by about 6 units (1% of 570) and leaves her
 * feet where they are. The controller listens for the final swipe on this node.
 */
const role = node(
  'role',
  at(0, FEET, { width: 230, height: art.HEIGHT, anchorY: 0 }),
  picture('shadow', shadow(220), at(0, 10)),
  female,
  forever(2, { scaleY: [1, 1.01, 1] }),
  component(Alive),
);

const offer = (part: Part, look: Look, caption: string): NodeDef =>
  picture(
    part,
    card(188, 226, '#e6d6f8', '#c9a4ec'),
    {},
    picture('thing', art.offered(part, look, 138), at(0, 22)),
    text('caption', caption, 28, at(0, -78)),
  );
/**
 * The children of both sides follow the questions: dress, stockings, coat. The last two questions
 * have no card here, and the controller then offers the buttons alone.
 */
const table = node(
  'table',
  {},
  picture('muban', foldingScreen('#efe2ff'), at(0, FEET + 92, { ...hidden, scale: 0.78 })),
  choice(
    'left',
    at(-250, -120),
    -1,
    offer('clothes', inner.blue, '蓝裙子'),
    offer('socks', stockings.white, '白袜子'),
    offer('coat', outer.blue, '蓝外套'),
  ),
  choice(
    'right',
    at(250, -120),
    -1,
    offer('clothes', inner.jk, '红裙子'),
    offer('socks', stockings.black, '黑袜子'),
    offer('coat', outer.jk, '红外套'),
  ),
);

/**
 * Listed after `role` and before `table`, it covers her but not the cards. `hideHand` plays
 * 'fadeOut' by name and then switches the node off itself; the warning shows for 1.2 seconds when
 * the hand is tapped.
 */
const hand = picture(
  'hand',
  art.palm(),
  at(0, -290, hidden),
  outlined('noPeeking', '不许偷看！', 54, at(0, 270, hidden)),
  component(Clips, {
    clips: [
      { name: 'fadeIn', length: 0.5, tracks: [{ key: 'y', values: [-1100, 0], easing: 'quadOut' }] },
      { name: 'fadeOut', length: 0.5, tracks: [{ key: 'y', values: [0, -1100], easing: 'quadIn' }] },
    ],
  }),
);

/**
 * The position of a button is the answer: 0 is left, 1 is right. These captions serve the first
 * three questions; the controller overwrites them for the last two. Scaled, each is 224 wide, and
 * with centres 252 apart a gap of 28 remains.
 */
const answers = [
  button('left', '左 边', at(-70, 0, { scale: 0.64 }), { kind: 'time', width: 350 }),
  button('right', '右 边', at(182, 0, { scale: 0.64 }), { kind: 'hint', width: 350 }),
];
/**
 * `showBtn` plays this slide from the right for each question, after `onClickBtn` has hidden the
 * buttons.
 */
const btn = node('btn', at(0, -418, hidden), once(0.3, { x: [600, 0] }), answers);

/**
 * Kept in constants because the tracks of the clip below refer to them. The pillow flies in for
 * half a second, and the smack stays invisible for nine tenths of that, then appears as the pillow
 * lands. The place is where `stepForward` brings the player.
 */
const pillow = picture('pillow', art.thrown(), at(0, 0));
const smack = picture('smack', art.smack(), at(0, 0, { opacity: 0 }), outlined('pa', '噗！', 120));
/** The pillow that hits him. */
const slap = node(
  'slap',
  at(-200, -330, { ...hidden, scale: 0.6 }),
  pillow,
  smack,
  component(Clips, {
    clips: [
      {
        name: 'slap',
        length: 0.5,
        tracks: [
          { node: pillow, key: 'x', values: [560, 0], easing: 'quadIn' },
          { node: pillow, key: 'angle', values: [-50, 10], easing: 'quadIn' },
          { node: smack, key: 'opacity', values: [0, 0, 255], times: [0, 0.9, 1] },
        ],
      },
    ],
  }),
);

/**
 * Shown when the coat can be pulled and hidden at the first movement. It hints at a pull to the
 * side, though the controller adds up movement in any direction.
 */
const guide = node(
  'guide',
  { ...hidden },
  outlined('words', '帮她拿外套', 38, at(0, -370)),
  pointer('finger', at(-30, -130), 110, component(Guide_316, { endPos: { x: 200, y: -130 } })),
);

/**
 * An easing that stays at 0 holds each value until the next time is reached, so the two steps swap
 * at once and don't fade. With 0.4 seconds each step shows for 0.2, and the hop in `runner`, at
 * half the period, comes once per step.
 */
const stride = { times: [0, 0.5, 1], easing: () => 0 } as const;
/** Somebody on a treadmill, step by step. */
const runner = (name: string, x: number, seconds: number, steps: readonly Picture[], ...more: NodeDef[]): NodeDef =>
  node(
    name,
    at(x, -246),
    forever(seconds / 2, { y: [0, 14, 0] }),
    steps.map((step, i) => picture(`step${i + 1}`, step, { anchorY: 0 }, forever(seconds, { opacity: i ? [0, 255, 255] : [255, 0, 0] }, stride))),
    more,
  );
/**
 * Stays invisible for the first 0.7 of its 1.4 seconds, then fades in; `playSuccess` waits 2
 * seconds, so the gym is in full view before the last line. Belt, runner and handle are listed in
 * this order to put the runner between them.
 */
const end = node(
  'end',
  hidden,
  once(1.4, { opacity: [0, 0, 255] }, { times: [0, 0.5, 1], name: 'end' }),
  picture('gym', art.gym()),
  picture('belt1', art.belt(), at(-176, -250)),
  runner(
    'himself',
    -176,
    0.4,
    [art.panting(1), art.panting(2)],
    picture('sweat', icon('sweat-droplets', 74), at(104, 330), forever(0.4, { y: [0, 16], opacity: [255, 0] })),
  ),
  picture('handle1', art.handle(6), at(-176, -150)),
  picture('tag', nameTag(170, 48, '#d9f59a'), at(-176, -134), text('words', '男友专用', 30, at(0, 2))),
  picture('belt2', art.belt(), at(160, -250)),
  runner('runner', 160, 1, [art.running(1), art.running(2)]),
  picture('handle2', art.handle(2), at(160, -150)),
);

/**
 * The controller gets this component and not its node: it swaps the picture on it and reaches the
 * node through it to move the player.
 */
const face = component(Sprite, { picture: art.you()[0] as Picture });
const stars = picture('stars', icon('dizzy', 54), at(0, 50, hidden), forever(0.8, { x: [-34, 34, -34], angle: [0, 360] }));

/**
 * The order of the nodes is their order of drawing: the gym covers room, girl and table, while the
 * player's portrait and the bubbles stay in front of it. Replies are nested by question and by
 * side, hence the two levels that are flattened for their voices.
 */
export default template('316_lv_21', LevelCtrl_316_21, {
  sounds: [...Object.values(AudioConfig_316), ...voicesOf([...intro, ...questions, mismatch, closing, ...replies.flat(2)])],
  mouths: [mouth],
  later: [end],
  nodes: [
    component(DialogSys_316),
    corner,
    role,
    hand,
    table,
    guide,
    end,
    btn,
    node('you', at(-288, -420), face, stars),
    slap,
    dialogBubble(0, at(36, 268, { width: 430 })),
    dialogBubble(1, at(-270, -358, { width: 450 })),
  ],
  props: {
    corner,
    role,
    female,
    table,
    hand,
    btn,
    captions: answers.map((answer) => labelOf(answer.children[0] as NodeDef)),
    slap,
    end,
    guide,
    you: face,
    stars,
    moods: art.you(),
  },
});

export { help } from './help';
