import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const girl = 0;
const bigGuy = 1;

export const start: DialogLine = { str: '大哥别哭，给你糖', id: girl, audio: 'lv306_41_1' };

/** What breaks his heart, in the order of their numbers: its name in the bar, and what he says to it. */
const sorrows = [
  ['玫瑰', '花谢了，她说：谢了'],
  ['钱包', '钱包瘦了，我没瘦'],
  ['手机', '它没电，她对我也没电'],
  ['奶茶', '珍珠都滚了，叫我也滚'],
  ['公交', '又一个头也不回的！'],
  ['碎心', '连灯牌都知道了？！'],
  ['戒指', '七天无理由，她退了我'],
  ['雨伞', '伞破了，我俩也散了'],
  ['喜帖', '凭啥让我坐儿童桌！'],
  ['冰淇淋', '就一口！我才舔一口！'],
] as const;

/** What the girl says when she is tapped, and he. */
export const asides: readonly DialogLine[] = [
  { str: '我的糖都被他哭咸了！', id: girl, audio: 'lv306_41_17' },
  { str: '挡着你了？把街拖一拖！', id: bigGuy, audio: 'lv306_41_18' },
];

/** To each of the couples. */
export const bearable: readonly DialogLine[] = ['秀恩爱？我忍得住', '求婚？我忍……得住', '老两口？我真心祝福'].map((str, i) => ({
  str,
  id: bigGuy,
  audio: `lv306_41_${i + 14}`,
}));

/** To a tap on the sign beside its heart, which is a find. */
export const shining: DialogLine = { str: '连字都急着跑，跟她一样', id: bigGuy, audio: 'lv306_41_19' };

export const titles = sorrows.map(([title]) => title);
export const items: readonly DialogLine[] = sorrows.map(([, str], i) => ({ str, id: bigGuy, audio: `lv306_41_${i + 3}` }));
