/*
 * Lays out the level and hands it to lv516_52_LevelCtrl by way of template. The pieces are built
 * once as constants; nodes sets their order in the scene, and props passes many of the same
 * objects to the controller, so both work on one set. Names are part of the contract as well,
 * since play script paths such as items/item1 and rolesbar/skins/jk are made of them. The opening
 * scene and the two endings start out inactive and stand last in nodes, after everything they have
 * to cover.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card, field, push, track, trackFill } from '../../art/panels';
import { shadow } from '../../art/shapes';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { balloons } from '../../art/things/party';
import { at, Button, component, type NodeDef, node, type Picture, type Place, ProgressBar, Skeleton, Sprite } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import {
  bottles,
  brush,
  buzzer,
  clown,
  clownSock,
  counter,
  duster,
  father,
  feather,
  footrest,
  hoop,
  marks,
  portrait,
  prizes,
  scoreboard,
  skins,
  standing,
  talking,
  tent,
} from './art';
import { lines } from './lines';
import { lv516_52_LevelCtrl, skinNames } from './lv516_52_LevelCtrl';
import { mouth, princess } from './princess';

/**
 * Where a speaking mouth lies on a head, hidden until it is needed; the same place as the
 * princess's own mouth.
 */
const MOUTH = at(0, 12, { active: false });

// --- who watches, with a mood for each stage --------------------------------------------------------------------------------

const jester = choice(
  'jester',
  at(276, -60, { scale: 0.84 }),
  0,
  picture('waiting', clown.whole('smug', 'pointingLeft'), {}, breathing()),
  picture('giggling', clown.whole('happy', 'handOnHeart'), {}, forever(0.5, { y: [0, 8, 0] })),
  picture('roaring', clown.whole('happy', 'cheering'), {}, forever(0.4, { angle: [-7, 7, -7] })),
  picture('winner', clown.whole('delighted', 'cheering'), {}, forever(0.5, { y: [0, 34, 0] })),
);
/**
 * His four moods stand in the same order of stages as the jester's, because the two are passed on
 * together as onlookers. A stage added to one needs its counterpart in the other.
 */
const king = choice(
  'king',
  at(-284, -118, { scale: 0.8 }),
  0,
  picture('stern', father.whole('bored', 'crossedArms'), {}, breathing()),
  picture('giggling', father.whole('shy', 'gasping'), {}, forever(0.3, { x: [-3, 3, -3] })),
  picture('roaring', father.whole('happy', 'handOnHeart'), {}, forever(0.4, { angle: [5, -7, 5] })),
  picture('next', father.whole('shocked', 'gasping'), {}, forever(0.2, { x: [-4, 4, -4] })),
);

// --- tools ------------------------------------------------------------------------------------------------------------------------

interface Stroke {
  /**
   * Becomes the name of the motion, and so is what the stroke is played by.
   */
  readonly name: string;
  /**
   * The offset at both ends of the stroke; halfway through, the tool is 12 further left.
   */
  readonly x: number;
  /**
   * The middle of the stroke, which swings 14 to either side of it.
   */
  readonly y: number;
  /**
   * The middle of the tilt, which swings 9 to either side of it.
   */
  readonly angle: number;
}
/** A tool that strokes at two places; the offsets lead its tip to her from where the rules put it. */
function tool(name: string, shown: Picture, place: Place, ...strokes: readonly Stroke[]): NodeDef {
  // The motions move this inner picture and leave the outer node alone, so the place of the tool
  // can be changed without disturbing its stroke.
  const thing = picture('thing', shown);
  // Each track ends on the value it began with, so a repeated stroke does not jump. For yumao2, y
  // goes from -64 to -36 and back to -64, x from 34 to 22 and back, and the angle from -9 to 9 and
  // back.
  const motions = strokes.map(({ name, x, y, angle }) => ({
    name,
    length: 0.32,
    tracks: [
      { key: 'x' as const, node: thing, values: [x, x - 12, x] },
      { key: 'y' as const, node: thing, values: [y - 14, y + 14, y - 14] },
      { key: 'angle' as const, node: thing, values: [angle - 9, angle + 9, angle - 9] },
    ],
  }));
  // The stroke that is listed first is the one a tool starts with, so the order of the arguments
  // matters.
  return node(name, place, component(Skeleton, { motions, defaultMotion: strokes[0]?.name ?? '' }), thing);
}
/**
 * Feather, duster, brush: the same order as the cards in items, whose names carry the index. Each
 * tool lists the stroke ending in 2 first, which makes it the default.
 */
const tools = node(
  'tools',
  at(0, 10),
  tool('feather', feather(), at(160, -120), { name: 'yumao2', x: 34, y: -50, angle: 0 }, { name: 'yumao1', x: 10, y: 56, angle: -24 }),
  tool('duster', duster(), at(215, -150), { name: 'jimaodanzi2', x: -24, y: -20, angle: 0 }, { name: 'jimaodanzi1', x: 0, y: 40, angle: -24 }),
  tool('brush', brush(), at(50, -300), { name: 'shuazi2', x: 60, y: 50, angle: -70 }, { name: 'shuazi1', x: 36, y: 6, angle: -20 }),
);

/**
 * The index gives both name and place: item0 to item2 stand at x -290, -170 and -50. The hidden
 * xuanzhong is 6 larger each way than the card, so once active it shows as a coloured rim around
 * it, with a yellow card of its own covering the middle.
 */
const items = node(
  'items',
  {},
  (
    [
      [feather(), '羽毛'],
      [duster(), '鸡毛掸'],
      [brush(), '刷子'],
    ] as const
  ).map(([shown, caption], i) =>
    picture(
      `item${i}`,
      card(112, 136),
      at(-290 + i * 120, -398),
      component(Button),
      picture('xuanzhong', field(118, 142, '#ff5f8f', 36), at(0, 2, { active: false }), picture('card', card(104, 126, '#fff3b0'), at(0, 2))),
      picture('thing', shown.sized(98), at(0, 16, { angle: -30 })),
      text('caption', caption, 24, at(0, -38)),
    ),
  ),
);
/**
 * The guide below points at x 212, y -370, which is the middle of these words: the button's -392
 * plus their 22. Whoever moves the button has to move the guide too.
 */
const punish_btn = picture('punish_btn', buzzer(), at(212, -392), component(Button), outlined('words', '逗她', 56, at(0, 22)));

// --- the meter ------------------------------------------------------------------------------------------------------------------------

const LENGTH = 560;
/**
 * 12 shorter than the track, which leaves a margin of 6 at each end.
 */
const fill = component(Sprite, { picture: trackFill(LENGTH - 12, 28, '#ff7fb0'), fill: 'horizontal' });
/**
 * The component and not the node: props passes this on as ProgressBar, while the node of that name
 * is the meter around it.
 */
const bar = component(ProgressBar, { bar: fill });
/**
 * The keys of marks are values on a scale that ends at 150, spread over the length of the fill.
 * Value 0 lands at x -274, 75 at 0 and 150 at 274. Another full value or margin has to be changed
 * here as well, or the faces no longer stand where the fill reaches them.
 */
const meter = picture(
  'ProgressBar',
  track(LENGTH, 40),
  at(-14, 424),
  bar,
  node('fill', {}, fill),
  Object.entries(marks).map(([value, face]) => picture(`mark${value}`, face, at(6 - LENGTH / 2 + ((LENGTH - 12) * Number(value)) / 150, 2))),
);

// --- skins ------------------------------------------------------------------------------------------------------------------------------

const UI_btn_sp = [card(100, 116, '#fff3b0', '#ff5f8f'), card(100, 116), card(100, 116, '#cfc8dc', '#a59bb8')];
/**
 * One button per skin, downwards from y 326 in steps of 122, each named after its skin. They all
 * start with the first card of UI_btn_sp; the whole array goes into props, so that the controller
 * has the other two at hand.
 */
const rolesbar = node(
  'rolesbar',
  at(-296, 0),
  node(
    'skins',
    {},
    skinNames.map((skin, i) =>
      picture(
        skin,
        UI_btn_sp[0] as Picture,
        at(0, 326 - i * 122),
        component(Button),
        picture('face', portrait(skins[skin]).sized(82), at(0, 8)),
        picture('shipin', icon('clapper-board', 40), at(34, -36)),
      ),
    ),
  ),
);

// --- how it came to this ------------------------------------------------------------------------------------------------------------

const jesterMouth = picture('mouth', talking(), MOUTH);
/**
 * A node of its own although it looks like the jester's, since a node can hang under one parent
 * only and each speaker needs a mouth.
 */
const loserMouth = picture('mouth', talking(), MOUTH);
/**
 * A complete stage with its own clown and princess, apart from the figures of the game itself. The
 * rings on the clown are later siblings of his figure, so they lie in front of him, and his scale
 * of 1.32 applies to them too.
 */
const startScene = node(
  'startScene',
  { active: false },
  picture('tent', tent()),
  picture('scoreboard', scoreboard(), at(0, 330), outlined('score', '公主 0 : 9 小丑', 36)),
  picture('balloons', balloons(), at(282, 226), forever(3, { angle: [-5, 5, -5] })),
  picture('prizes', prizes(), at(0, 150)),
  picture('bottles', bottles(), at(0, -52)),
  picture('missed0', hoop('#ff5f8f'), at(-30, -240)),
  picture('missed1', hoop('#4fb3ff'), at(30, -330)),
  picture('missed2', hoop('#7ed06a'), at(-60, -410)),
  picture('missed3', hoop('#ffb020'), at(170, -430)),
  picture('missed4', hoop('#c58cf0'), at(-220, -440)),
  picture('shadow1', shadow(210), at(-204, -338)),
  picture('shadow2', shadow(260), at(200, -338)),
  node(
    'clown',
    at(-204, -106, { scale: 1.32 }),
    breathing(),
    picture('figure', clown.whole('calm', 'handsOnHips'), {}, jesterMouth),
    // Most of her rings have hit something after all.
    picture('ring1', hoop('#ff5f8f'), at(0, -26, { scale: 1.1 })),
    picture('ring2', hoop('#4fb3ff'), at(2, -40, { scale: 1.06 })),
    picture('ring3', hoop('#ffb020'), at(-6, 128, { angle: 12 })),
  ),
  // The first child before the result has been read out, the second one after it.
  node(
    'princess',
    at(200, -106, { scale: 1.32 }),
    picture('proud', standing('smug', 'handsOnHips'), {}, breathing(), loserMouth),
    // White gloves before her mouth would be a moustache.
    picture('sorry', standing('shocked', { left: 'wave', right: 'wave' }), { active: false }, forever(0.2, { x: [-3, 3, -3] })),
  ),
);

// --- endings ------------------------------------------------------------------------------------------------------------------------------

const end = node(
  'end',
  { active: false },
  ...confettiRain(),
  picture('plate', field(470, 70, '#ff5f8f', 35), at(0, -326), outlined('words', '公主认输，你赢了！', 44)),
  picture('restart', push('plain', 300, 108), at(-168, -420), component(Button), outlined('words', '再来一局', 42, at(0, 6))),
  picture('continue', push('main', 300, 108), at(168, -420), component(Button), outlined('words', '过关领赏', 42, at(0, 6))),
);

/**
 * Drawn once and shared by both feet of the clown below.
 */
const { sole, toes } = clownSock();
/**
 * The clown takes the princess's place with the same measures, moved 70 to the left: his feet
 * stand 88 to each side of the middle, at x -158 and 18, and scaleX mirrors the left one. The
 * footrest moves along by the same 70.
 */
const lost = node(
  'lost',
  { active: false },
  picture('tent', tent()),
  picture('scoreboard', scoreboard(), at(0, 384), outlined('score', '公主一声没笑！', 36)),
  picture('victim', clown.whole('crying', 'cheering'), at(-70, 70, { scale: 1.2 }), forever(0.4, { angle: [-5, 5, -5] })),
  picture('board', footrest(), at(-70, -148)),
  ...[-1, 1].map((side) =>
    node(
      `foot${side}`,
      at(-70 + side * 88, -172, { scaleX: side }),
      forever(0.4, { angle: [-14, 14, -14] }),
      picture('sole', sole),
      picture('toes', toes, at(0, 58), forever(0.3, { scaleY: [1, 0.7, 1] })),
    ),
  ),
  picture('winner', standing('delighted', 'offering'), at(236, -130, { scaleX: -1.2, scaleY: 1.2 }), breathing()),
  picture('feather', feather(), at(96, -200), forever(0.3, { angle: [-12, 12, -12], x: [0, -14, 0] })),
  picture('sparkle', sparkleMark(70), at(300, 110), beating()),
);

/**
 * A wrapper without a place of its own, so the princess keeps her coordinates within the scene.
 */
const roleNode = node('roleNode', {}, princess);
/**
 * Has a size but no picture: an area of 330 by 190 around both her feet, at the same height of
 * -172 as they are.
 */
const feet = node('feet', at(0, -172, { width: 330, height: 190 }));

/**
 * The order of nodes is the order of drawing. The counter comes after the princess, and with its
 * anchor at the top it hangs down from y -312. The tools come after her too, so they pass in front
 * of her feet. Bubbles and mouths are listed in the same order: the princess in the game, then the
 * clown and the princess of the opening. From and to of the guide are equal because the hand taps
 * on one spot and does not drag.
 */
export default template('516_lv_52', lv516_52_LevelCtrl, {
  lines,
  bubbles: [{ x: 118, y: 176, width: 256, left: 96 }, at(-190, 124, { width: 320 }), at(200, 130, { width: 280 })],
  guide: { from: { x: 212, y: -370 }, to: { x: 212, y: -370 }, hint: '快点它，别停！', hintAt: { x: 170, y: -270 } },
  sounds: [clip('lv516_52_xs', fx.laugh(2)), clip('lv516_52_haha', fx.giggle(0.6))],
  later: [end],
  nodes: [
    picture('tent', tent()),
    king,
    jester,
    roleNode,
    picture('counter', counter(), at(0, -312, { anchorY: 1 })),
    rolesbar,
    feet,
    meter,
    items,
    punish_btn,
    tools,
    end,
    startScene,
    lost,
  ],
  mouths: [mouth, jesterMouth, loserMouth],
  props: {
    roleNode,
    items,
    tools,
    ProgressBar: bar,
    punish_btn,
    feet,
    rolesbar,
    startScene,
    end,
    UI_btn_sp,
    onlookers: [king, jester],
    lost,
  },
});

export { help } from './help';
