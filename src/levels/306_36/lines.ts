import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const said = (id: 0 | 1, voice: number, str: string): DialogLine => ({ id, str, audio: `lv306_36_${voice}` });

/** The judge on each clue, in the order of their numbers. */
export const remarks = [
  said(0, 4, '好浓的妆，好浓的胡子！'),
  said(0, 5, '两袖清风？一股鸡味！'),
  said(0, 6, '上回的囚服还没还呢！'),
  said(0, 7, '弱不禁风？这脚能踏平墙！'),
  said(0, 8, '揭不开锅？链子挺粗啊！'),
  said(0, 9, '眼花还带千里镜，看啥呢？'),
  said(0, 10, '难怪腰酸，银子压的吧！'),
  said(0, 11, '八十岁的头发，还掉色？'),
] as const;

/** What each suspect begins with. */
export const pleas = [said(1, 12, '大人，小女子没偷鸡呀！'), said(1, 13, '老汉眼花腰酸，偷得动吗？')] as const;

/** The judge's, when water or scissors have brought something to light. */
export const wonder: DialogLine = { id: 0, str: '咦？这是什么？' };

export const verdict = said(0, 15, '满纸谎话！押入大牢！');

/** In the same order as the remarks. */
export const titles = ['胡子', '烧鸡', '囚服', '大脚', '金链子', '千里镜', '官银', '黑头发'] as const;

export interface Complaint {
  readonly who: string;
  readonly claims: readonly string[];
  /** What the clerk has scribbled below. */
  readonly note: string;
}

export const complaints: readonly Complaint[] = [
  {
    who: '民女翠花，冤枉！',
    claims: ['天生丽质，从不化妆', '两袖清风，没藏烧鸡', '弱不禁风，翻不过墙', '身家清白，没坐过牢'],
    note: '师爷批：四句全是谎！\n水和剪刀随便使，\n衣裳里外都翻翻。',
  },
  {
    who: '草民老王，冤枉！',
    claims: ['家里穷得揭不开锅', '老眼昏花，看不清银库', '腰酸背疼，搬不动官银', '今年八十，头发全白'],
    note: '师爷批：又是四句谎！\n有的破绽就挂在身上。\n戴着帽子，水可泼不着头发。',
  },
];
