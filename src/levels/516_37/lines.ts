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
  '没洗手别切！',
  '有种踹门！',
  '炸不开的！',
] as const;

/** And at tries that nearly make sense, by the door and the thing. */
export const retorts: Readonly<Record<number, Readonly<Record<number, string>>>> = {
  0: { 1: '锁很贵的！' },
  3: { 5: '防火门，嘻！' },
  4: { 3: '切冰？手冷！', 5: '化到明年吧！' },
  5: { 3: '割到秋天吧！' },
};

export const lines = {
  calls: line(master, '管家，快开门！她又把自己反锁了！'),
  sighs: line(butler, '大小姐，您一天要锁几回……'),
  triumphs: line(triumph, '十道门全拆了，出来吃饭！门从你零花钱里扣！'),
};
