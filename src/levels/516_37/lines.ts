import { line } from '../toolkit/lines';

const master = 0;
const butler = 1;
const triumph = 2;

/** Called through each of the doors at a wrong try, with a grain of truth. */
export const taunts = [
  '嘻嘻，不对！',
  '撞墙了吧？',
  '先搞搞卫生！',
  '砍价也不开！',
  '冷静一下！',
  '别发火呀！',
  '没卡免谈！',
  '蛋糕归我！',
  '有种踹门！',
  '炸不开的！',
] as const;

export const lines = [
  line(master, '管家，快开门！她又把自己反锁了！'),
  line(butler, '大小姐，您一天要锁几回……'),
  line(triumph, '十道门全拆了，出来吃饭！门从你零花钱里扣！'),
];
