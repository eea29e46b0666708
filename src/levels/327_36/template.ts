/*
 * Builds the node tree of a level played in three scenes and hands it to LevelCtrl_327_36. The
 * scenes come from their own modules, while the rule book, curtain, fail overlay, drag layer and
 * speech bubbles are made once here and lie beside them. The controller receives these shared
 * nodes as props, together with the list of scene tasks. Sounds are registered here as well, under
 * the names by which the nodes refer to them.
 */
import { icon } from '../../art/icon';
import { block, labelOf, outlined, picture } from '../../art/nodes';
import { rays } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, Clips, type ComponentDef, component, type NodeDef, node, type Picture } from '../../engine';
import { Blocker } from '../../script/layer/kit';
import { clip, endless } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { dance, wedding } from '../../sound/music/tunes';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { ruleBook, rulePage } from '../toolkit/RuleBook';
import * as art from './art';
import { LevelCtrl_327_36 } from './LevelCtrl_327_36';
import * as lines from './lines';
import { pool } from './poolScene';
import type { SceneTask } from './SceneTask';
import { stage } from './stageScene';
import { training } from './trainingScene';

/** With a picture of whom it is about. */
const page = (heading: string, about: Picture, rules: readonly string[]): NodeDef =>
  rulePage(heading, rules, { paper: '#eafcfb', ink: 0x0b4f5e }, picture('about', about, at(180, -250, { angle: -6 })));

/**
 * Opening, turning and closing share one clip, so the name must stay the same as the
 * '300_ef_paper' entry in the sounds below. The call gives back both the node to place in the tree
 * and the rules object that goes to the controller.
 */
const { book, rules } = ruleBook(
  [
    page('海豹池守则', icon('seal', 120), [
      '先看泳圈上的钟，再开饭。海豹很守时，也很记仇。',
      '小黑爱吃鱼。小白在减肥，只吃胡萝卜。',
      '有事别问馆长。问过的人，现在都会拍手了。',
      '看不见小透明？用扫描仪照。它爱吃盆里的虾。',
    ]),
    page('训练场守则', icon('guitar', 110), [
      '先把学费扔进漩涡，再上课。老板在底下数钱。',
      '小白爱弹吉他，小黑只认铜币。',
      '本场只有两只海豹。多出来的，拿扫描仪照照。',
      '看到拉链，马上离开。凑近看，要试穿。',
    ]),
    page('美人鱼守则', icon('trident-emblem', 100), [
      '她说什么都别搭理。跑不过她，也吵不过她。',
      '她没有腿，别在她面前放蹦迪歌。',
      '放婚礼曲，送玫瑰。她脸一红，你就能下班。',
      '要不就放慢摇，送音响。她一跳舞，手就松了。',
    ]),
  ],
  at(-300, 400),
  {
    opensAt: 'last',
    grows: 0.5,
    growsBy: 'backOut',
    shrinks: 0.5,
    shrinksBy: 'backIn',
    opening: '300_ef_paper',
    turning: '300_ef_paper',
    closing: '300_ef_paper',
  },
);

/**
 * Kept apart from recruit because it is needed twice: as a child there and, through labelOf, as
 * the label in the props.
 */
const words = outlined('words', '', 84, at(0, -300, { color: 0xffe14a }));
const maw = picture('maw', art.maw());
const recruit = node(
  'recruit',
  {},
  picture('seal', art.seal(art.recruit, 'shocked').sized(460), at(0, 50)),
  picture('ball', art.beachBall(), at(0, 330), forever(0.8, { y: [0, 30, 0] })),
  words,
);
/**
 * The maw bursts out from scale 0.2 to 1.06 and shakes until 0.4. The two active tracks share
 * their times, so at 0.42 the maw goes off just as the recruit comes on, and the recruit's own
 * scale track starts at that same moment. Move one of these times and there is a gap or an overlap
 * between the pictures.
 */
const fail = node(
  'fail',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'leap',
        length: 2,
        tracks: [
          { key: 'scale', node: maw, values: [0.2, 1.06, 1, 1.05, 1], times: [0, 0.1, 0.2, 0.3, 0.4] },
          { key: 'active', node: maw, values: [1, 1, 0], times: [0, 0.41, 0.42] },
          { key: 'active', node: recruit, values: [0, 0, 1], times: [0, 0.41, 0.42] },
          { key: 'scale', node: recruit, values: [0.4, 1.08, 1], times: [0.42, 0.55, 0.62] },
        ],
      },
    ],
  }),
  block('sea', 0x063a46, 6000, 6000, {}, component(Blocker)),
  picture('rays', rays(1700, '#12a5b4')),
  maw,
  recruit,
);

const curtain = node(
  'curtain',
  { active: false },
  block('sea', 0x0b6f80, 6000, 6000, {}, component(Blocker)),
  picture('seal', art.seal(art.white, 'happy', true), at(0, 20)),
  outlined('words', '换场中，请鼓掌', 48, at(0, -190)),
);
const bubbles = node(
  'bubbles',
  {},
  dialogBubble(0, at(302, 150, { width: 330 })),
  dialogBubble(1, at(-282, -110, { width: 350 })),
  dialogBubble(2, at(-160, 100)),
);
const dragLayer = node('dragLayer', {});
/**
 * One definition is both mounted on the level and passed as a prop, so the two stand for the same
 * DragSys. Its dragLayer has to be in the node list too.
 */
const drags = component(DragSys, { dragLayer });
/**
 * This order is also the order of the tasks in the props.
 */
const scenes = [pool, training, stage];

/**
 * Nodes are drawn in list order: the curtain and the fail overlay cover the scenes and the book,
 * and the bubbles come last so that speech stays readable over all of them.
 */
export default template('327_lv_36', LevelCtrl_327_36, {
  sounds: [
    ...voicesOf(Object.values(lines.pool).flat(), ['man', 'woman']),
    ...voicesOf([...Object.values(lines.training), ...Object.values(lines.stage)].flat(), ['woman', 'woman', 'man']),
    clip('327_36_song_1', endless(dance(140))),
    clip('327_36_song_2', endless(dance(92))),
    clip('327_36_song_3', endless(wedding())),
    clip('300_ef_release', fx.click()),
    clip('300_ef_findS_2', fx.found()),
    clip('300_ef_paper', fx.paper()),
    clip('300_ef_curtain', fx.curtain()),
    clip('300_ef_jumpScare', fx.scare()),
  ],
  nodes: [component(DialogSys, { overtakenEnd: true }), drags, node('scene', {}, scenes), dragLayer, book, curtain, fail, bubbles],
  later: [training, stage, fail],
  props: {
    tasks: scenes.map(({ components }) => components[0] as ComponentDef<SceneTask>),
    rules,
    drags,
    curtain,
    fail,
    words: labelOf(words),
    bubbles,
  },
});

export { help } from './help';
