/*
 * Holds what is said in the level as plain data: the chief's introduction and verdicts, and four
 * witnesses, each describing one missing person. A witness's index is also the number of the
 * person in the portraits' tables, so the two must be reordered together. The template turns the
 * same lines into sounds.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/**
 * The number becomes part of the sound's name, so line(9, ...) refers to 327_42_9. Using a number
 * twice would give two lines one sound name.
 */
const line = (number: number, str: string): DialogLine => ({ str, audio: `327_42_${number}` });

export const introduction: readonly DialogLine[] = [line(1, '神笔画像师，今天要找四个人！'), line(2, '听清线索再动笔，画错扣奖金！')];
export const verdicts = { won: line(33, '太像了！他们来要原画了！'), lost: line(34, '照你的画，抓回来个外星人！') } as const;

export interface Witness {
  readonly missing: string;
  /**
   * Speaker number handed to babble; the template gives 2 a woman's voice and the other numbers a
   * man's.
   */
  readonly voice: number;
  readonly opening: readonly DialogLine[];
  /** For hair, eyes, mouth and clothes, each with what the notebook keeps of it. */
  readonly clues: readonly (readonly [told: DialogLine, note: string])[];
  readonly right: DialogLine;
  readonly wrong: DialogLine;
}

export const witnesses: readonly Witness[] = [
  {
    missing: '妹妹',
    voice: 2,
    opening: [line(3, '警官，我妹妹丢了！'), line(4, '她追星，把自己追没了！')],
    clues: [
      [line(5, '她头上顶着一颗菠萝。'), '头顶一颗菠萝'],
      [line(6, '一看偶像，眼里全是星星。'), '两眼冒星星'],
      [line(7, '门牙磕掉一颗，笑着漏风。'), '缺一颗门牙'],
      [line(8, '出门还穿着恐龙睡衣。'), '恐龙睡衣'],
    ],
    right: line(9, '就是她！菠萝都一样甜！'),
    wrong: line(10, '这谁啊？我可没这种妹妹！'),
  },
  {
    missing: '新娘',
    voice: 1,
    opening: [line(11, '我女朋友不见了！'), line(12, '今天本来，是我们的婚礼。')],
    clues: [
      [line(13, '她一头粉色大波浪。'), '粉色大波浪'],
      [line(14, '我一唱歌，她就翻白眼。'), '正在翻白眼'],
      [line(15, '涂着大红唇，可美了。'), '大红唇'],
      [line(16, '跑的时候还穿着婚纱。'), '婚纱'],
    ],
    right: line(17, '是她！就是这个白眼！'),
    wrong: line(18, '新娘可不是这位！'),
  },
  {
    missing: '同事',
    voice: 6,
    opening: [line(19, '我同事丢了，方案还没交！')],
    clues: [
      [line(20, '他的头发，中间请假了。'), '中间没头发'],
      [line(21, '上班三年，没见他睁过眼。'), '闭着眼睛'],
      [line(22, '一开会，口水流一桌。'), '流着口水'],
      [line(23, '西装领带，倒是很整齐。'), '西装领带'],
    ],
    right: line(24, '真像！快叫他起来加班！'),
    wrong: line(25, '这人太精神，不是我同事！'),
  },
  {
    missing: '学员',
    voice: 7,
    opening: [line(26, '我学员办完年卡，就失踪了！')],
    clues: [
      [line(27, '爆炸头，箍着红发带。'), '爆炸头，红发带'],
      [line(28, '一看见哑铃就流泪。'), '泪流满面'],
      [line(29, '嘴里啊，永远叼着鸡腿。'), '叼着鸡腿'],
      [line(30, '背心被肚子撑得滚圆。'), '背心，圆肚子'],
    ],
    right: line(31, '就是他！鸡腿我先没收了！'),
    wrong: line(32, '这么自律？不是我学员！'),
  },
];
