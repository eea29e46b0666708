/*
 * Puts together the nodes of this level and hands them to template with the controller class, the
 * lines and the sounds. The scenes come ready made; here they get a common parent, and a rule
 * book, a title and a closing panel are set beside them. Several nodes are named twice, in nodes
 * to be placed and in props so that the controller can reach them.
 */
import { icon } from '../../art/icon';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { rays } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { goldBars } from '../../art/things/treasure';
import { at, type ComponentDef, component, type NodeDef, node, type Picture } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Blocker } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { party, spooky } from '../../sound/music/tunes';
import { foundWord } from '../../sound/shared';
import { template } from '../toolkit/frame';
import { ruleBook, rulePage } from '../toolkit/RuleBook';
import * as art from './art';
import { lines } from './lines';
import { lv516_2_LevelCtrl } from './lv516_2_LevelCtrl';
import type { Plot } from './Plot';
import { scenes } from './scenes';

/** With a picture of what it is about. */
const page = (heading: string, about: Picture, rules: readonly string[]): NodeDef =>
  rulePage(heading, rules, {}, picture('about', about, at(150, -226, { angle: -6 })));

/**
 * The call gives back two things: book is placed among the nodes, while rules goes to the
 * controller through props. The opening sound is given by name, so that name has to stay in the
 * sounds list below.
 */
const { book, rules } = ruleBook(
  [
    page('农家守则', art.chick('#ffd23e', 'eyes'), [
      '房子欠着电费，给它塞钱。灯不亮，鸡不能动。',
      '什么颜色的网，抓什么颜色的鸡。抓错了，鸡会告状。',
      '农夫留你吃饭，请说打包。留下的，都长了毛。',
    ]),
    page('小摊守则', art.bowl().sized(170), [
      '本摊有五处不对劲。找齐了才上菜。',
      '老板劝你吃荤，就说吃素。鸡都听着呢。',
      '老板留你住店，就说赶车。他家的床铺着稻草。',
    ]),
    page('逃跑守则', goldBars(150), [
      '他追你，只因为你没结账。',
      '别问价，别办卡。开口就算消费。',
      '锅盖底下压着金条。给他，别等找零。',
      '司机爱听歌。想换首曲子，就把收音机递给他。',
    ]),
  ],
  at(-300, 400),
  { grows: 0.5, opening: 'lv511_14_bz' },
);

const mapscenes_parent = node('mapscenes_parent', {}, scenes);
const titleLabel = outlined('titleLabel', '', 40, at(0, 424, { color: 0xf6f2b0, active: false }), { outlineColor: 0x3f4a24 });

/**
 * Built outside the panel because it is needed twice: as a node in the menu, and through labelOf
 * as the label in props.
 */
const dish = text('dish', '', 50, at(0, 226, { color: 0xc4202c }), { maxWidth: 520 });
/**
 * Switching the panel on does not show all of it. The stamp has scale 0 and the bell is inactive,
 * so each must be brought out by a step of its own.
 */
const Endpanel = node(
  'Endpanel',
  { active: false },
  node(
    'menu',
    {},
    block('dark', 0x2b3018, 6000, 6000, {}, component(Blocker)),
    picture('rays', rays(1500, '#b8c04a'), {}, forever(14, { angle: [0, 360] })),
    picture('board', art.bigPriceList().sized(640), at(0, 60)),
    text('today', '今日新客', 60, at(0, 346)),
    dish,
    picture('hen', art.hen(), at(0, -10), forever(0.5, { angle: [-3, 3, -3] })),
  ),
  node('stamp', at(150, -210, { scale: 0, angle: -14 }), picture('ring', art.stamp()), text('words', '归队', 84, at(0, 0, { color: 0xd8252c }))),
  node(
    'bell',
    at(-190, -250, { active: false }),
    picture('bell', icon('bellhop-bell', 150), {}, forever(0.2, { angle: [-6, 6, -6] })),
    outlined('ding', '叮！', 60, at(0, 96)),
  ),
);

/**
 * Bubbles and speakers are matched by position, so the fourth bubble, at -262, belongs to the
 * woman. Each scene must keep its Plot as its first component: plots takes components[0], and the
 * cast stops the compiler from noticing anything else there.
 */
export default template('516_lv_2', lv516_2_LevelCtrl, {
  bar: { totalTime: 240 },
  lines,
  music: 'lv511_bgm',
  bubbles: [
    at(-124, 190, { width: 285 }),
    at(232, -28, { width: 300 }),
    at(-84, 306, { width: 310 }),
    at(-262, -50, { width: 310 }),
    at(214, 104, { width: 330 }),
  ],
  speakers: ['man', 'man', 'man', 'woman', 'man'],
  sounds: [
    foundWord,
    clip('lv511_bgm', spooky()),
    clip('lv516_2_bgm', party()),
    clip('lv511_14_bz', fx.paper()),
    clip('lv516_2_j', fx.hen(0.8)),
    clip('lv511_5_kb', fx.scare()),
  ],
  nodes: [node('taps', { width: 2000, height: 3000 }, component(ShowTapOnRect)), mapscenes_parent, titleLabel, book, Endpanel],
  props: {
    mapscenes_parent,
    plots: scenes.map(({ components }) => components[0] as ComponentDef<Plot>),
    rules,
    titleLabel,
    Endpanel,
    dish: labelOf(dish),
  },
});

export { help } from './help';
