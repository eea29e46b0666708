/*
 * Holds what the couple say in the bathroom and how their faces change. The speaker numbers are
 * those of the template's two dialogue bubbles. The template turns both lists of moods into
 * pictures; his has eleven entries to her ten, because his first is worn before anything is found.
 */
import type { Mood } from '../../art/people';
import { voiced } from '../toolkit/316/EntityCtrl';

const wife = 0;
const husband = 1;

export const lines = voiced('lv316_2_', 0, {
  start: [husband, '老婆慢慢洗，这里绝对没藏钱！'],
  item_1: [wife, '镜子后面有个二百五，还会眨眼'],
  item_2: [wife, '这四块钱，很有味道'],
  item_3: [wife, '120？正好，待会儿给你叫车'],
  item_4: [wife, '种下五十，指望它发芽？'],
  item_5: [wife, '咱俩的结婚照，就值十块？'],
  item_6: [wife, '六块？连手纸都嫌你穷'],
  item_7: [wife, '难怪你一蹲就是俩小时'],
  item_8: [wife, '小黄鸭，你也是他的同伙？'],
  item_9: [wife, '难怪贴瓷砖非要亲自动手'],
  item_10: [wife, '混在脏衣服里？这叫洗钱！'],
  crack: [wife, '墙里有货？指甲可抠不开'],
  washstand: [wife, '全是清洁剂，他从来不碰'],
});

/** Her face as she finds each sum. */
export const moods: readonly Mood[] = ['shocked', 'sick', 'smug', 'suspicious', 'furious', 'bored', 'shocked', 'suspicious', 'angry', 'delighted'];
/** His, as one after another is found. */
export const sweating: readonly Mood[] = [
  'smug',
  'winking',
  'suspicious',
  'shy',
  'shocked',
  'shocked',
  'scared',
  'scared',
  'sick',
  'crying',
  'crying',
];
