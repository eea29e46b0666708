/*
 * Puts the level together: the rule book, the three scenes, the speech bubbles, the screens for
 * losing and the sounds all end up in one template call. The scenes bring their own tasks, which
 * are read from their first components and handed to the level controller in scene order. The
 * book, the mask, the bubbles and the losing screen are passed twice or split, as nodes to show
 * and as props to steer them by.
 */
import { inset } from '../../art/drawing';
import { icon } from '../../art/icon';
import { block, outlined, picture } from '../../art/nodes';
import { rays } from '../../art/panels';
import { once } from '../../art/things/moving';
import { flyingMoney } from '../../art/things/treasure';
import { at, type ComponentDef, component, type NodeDef, node, type Picture } from '../../engine';
import { Blocker } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import type { Task } from '../toolkit/families/shifts/Task';
import { template } from '../toolkit/frame';
import { ruleBook, rulePage } from '../toolkit/RuleBook';
import * as art from './art';
import { cabin } from './cabinScene';
import { hall } from './hallScene';
import * as lines from './lines';
import { lv327_28_LevelCtrl } from './lv327_28_LevelCtrl';
import { pool } from './poolScene';

/** With a picture of whom it is about. */
const page = (heading: string, about: Picture, rules: readonly string[]): NodeDef =>
  rulePage(heading, rules, { paper: '#e8f6ff', ink: 0x14245c }, picture('about', about, at(196, -262, { angle: -6 })));

/**
 * The call gives back two things: the book goes among the level's nodes, and rules goes to the
 * controller. The two sound names in the options have to match clips registered in the template
 * call below.
 */
const { book, rules } = ruleBook(
  [
    page('海豚池守则', icon('dolphin', 104), [
      '海豚两点开饭，只认墙上的钟。没到点，你就是饭。',
      '蓝的吃蓝桶，粉的吃粉桶。喂错了，它们不接受道歉。',
      '本馆没有黑水池。万一有，请喂肉。',
      '领导不在。谁答应，谁就不是领导。',
      '喂到一半走掉的人，都没走掉。',
    ]),
    page('鲨鱼馆守则', icon('shark', 110), [
      '本馆一切正常，只有五处不正常。找齐再说话。',
      '前辈的裤子和水桶里什么也没有。不信你翻。',
      '见到鲨鱼不要跑，照常喂食。跑起来像夜宵。',
      '下班只坐游艇。前辈的车，只有去程。',
    ]),
    page('守则最后一页', icon('teddy-bear', 104), [
      '前辈不是坏鲨，是穷鲨。',
      '他求你帮忙，别回答。帮和不帮，都算加班。',
      '能帮他的只有金条。保险柜没锁，前辈不知道。',
      '把小熊剪开的人，请缝好。',
    ]),
  ],
  at(-300, 400),
  { opensAt: 'last', keepsButton: false, grows: 0.5, growsBy: 'backOut', shrinks: 0.5, opening: '327_28_ef_paper', turning: '300_ef_paper_spread' },
);

/**
 * Starts inactive, so that one ending can be picked by name. The words sit at -225 unless a taller
 * face needs them lower, as with -260 for the dolphin.
 */
const fright = (name: string, face: Picture, words: string, y = -225): NodeDef =>
  node(name, { active: false }, picture('face', face), outlined('words', words, 84, at(0, y)));

/**
 * Scales and times pair up by index, so both lists need the same length. The screen grows from 0.2
 * to 1.06 at 0.16, settles at 1 by 0.3, then beats twice to 1.05, at 0.45 and 0.8.
 */
const overNode = node(
  'overNode',
  { active: false },
  once(1, { scale: [0.2, 1.06, 1, 1.05, 1, 1.05, 1] }, { times: [0, 0.16, 0.3, 0.45, 0.6, 0.8, 1], playOnLoad: true }),
  block('red', 0x5a0f1c, 6000, 6000),
  picture('rays', rays(1700, '#ff3c3c')),
  node(
    'frights',
    {},
    fright('tooEarly', art.fright('angry', inset(icon('fork-and-knife'), 24, 170, 190), inset(icon('alarm-clock'), 566, 180, 180)), '加个餐！'),
    fright('wrongFood', art.dolphin('#4f9dde', 'cross').sized(700), '一星差评！', -260),
    fright('boss', art.fright('angry', inset(icon('top-hat'), 254, -34, 260)), '领导好！'),
    fright('quitter', art.blackWater(false).sized(720), '点你了！', -260),
    fright('runner', art.fright('delighted', inset(icon('running-shoe'), 110, 590, 190)), '禁止奔跑！'),
    fright('passenger', art.fright('winking', inset(icon('automobile'), 270, 60, 230)), '请往里走！'),
    fright('debtor', art.fright('angry', inset(flyingMoney(), 10, 196, 200), inset(icon('house'), 566, 190, 170)), '拿你抵债！'),
    fright('friend', art.fright('kissing', inset(icon('red-heart'), 236, 290, 130), inset(icon('red-heart'), 402, 290, 130)), '真好……吃！'),
  ),
);

/**
 * Bubble 0 hangs above the trainee and bubble 1 above the other speaker, the same order as the
 * speakers list in the pool scene.
 */
const bubbles = node('bubbles', {}, dialogBubble(0, at(-252, -120, { width: 312 })), dialogBubble(1, at(40, 150, { width: 350 })));
const blackMask = block('blackMask', 0x050a24, 6000, 6000, { active: false }, component(Blocker));
/**
 * This order is also the order of the tasks: pool, hall, cabin.
 */
const scenes = [pool, hall, cabin];
const scene = node('scene', {}, scenes);

/**
 * The music name has to equal the name of the clip holding the tune. Voices are gathered from
 * every export of the lines module, flattened by two levels, so new lines get a voice without
 * being listed here. The cast on components[0] is unchecked: a scene with another component in
 * front would compile and hand over the wrong task.
 */
export default template('327_lv_28', lv327_28_LevelCtrl, {
  music: 'lv327_28_bgm',
  sounds: [
    ...voicesOf(
      Object.values(lines).flatMap((told) => Object.values(told).flat(2)),
      ['man'],
    ),
    clip('lv327_28_bgm', spooky()),
    clip('327_28_ef_paper', fx.paper()),
    clip('300_ef_paper_spread', fx.whoosh(0.3)),
    clip('300_ef_rill', fx.bubbles(1.6)),
    clip('300_ef_findSpot', fx.found()),
    clip('300_ef_eatL', fx.chew(1.6)),
    clip('300_ef_cloth', fx.cloth()),
    clip('300_ef_waterfade', fx.water(1.6)),
    clip('300_ef_curtain', fx.curtain()),
    clip('300_ef_open_cabinet', fx.ironDoor()),
    clip('300_ef_jumpScare', fx.scare()),
  ],
  nodes: [component(DialogSys, { overtakenEnd: true }), scene, book, blackMask, bubbles, overNode],
  props: { scene, tasks: scenes.map(({ components }) => components[0] as ComponentDef<Task>), rules, curtain: blackMask, overNode, bubbles },
});

export { help } from './help';
