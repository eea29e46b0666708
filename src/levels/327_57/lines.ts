import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const wangMa = 0;
const luShaoSitting = 1;
const nana = 2;
const luShaoStanding = 3;

export const openingLine: DialogLine = { id: luShaoSitting, str: '娜娜减肥，只许上青菜！', audio: '327_57_1' };

/** While somebody still holds them. */
export const shoesLine: DialogLine = { id: wangMa, str: '少爷的鞋？全屋都得熏倒！', audio: '327_57_14' };
/** To whatever is held under her nose. */
export const notMeLine: DialogLine = { id: nana, str: '放盘子里！我又不是垃圾桶！', audio: '327_57_15' };

/** What the maid says to each dish; of the shoes, their owner speaks. */
export const itemLines = {
  iceCream: { id: wangMa, str: '吃冰能减肥：冻瘦的！', audio: '327_57_2' },
  lemon: { id: wangMa, str: '酸倒牙，就吃不下了', audio: '327_57_3' },
  bitterMelon: { id: wangMa, str: '我苦，大家一起苦', audio: '327_57_4' },
  salt: { id: wangMa, str: '省得她又嫌没味道', audio: '327_57_5' },
  stinkyTofu: { id: wangMa, str: '闻一闻，就饱了', audio: '327_57_6' },
  sugar: { id: wangMa, str: '吃点甜的，嘴也甜点', audio: '327_57_7' },
  chili: { id: wangMa, str: '出汗，也算运动嘛', audio: '327_57_8' },
  dietPill: { id: wangMa, str: '要通气？管够！', audio: '327_57_9' },
  shoes: { id: luShaoStanding, str: '那是我排队三天买的鞋！', audio: '327_57_10' },
} satisfies Record<string, DialogLine>;

/** The names of the items' nodes. */
export type ItemId = keyof typeof itemLines;

export const closingLines = {
  nana: { id: nana, str: '这就是你家的减肥餐？', audio: '327_57_11' },
  luShao: { id: luShaoStanding, str: '不吃了！谁都别吃了！', audio: '327_57_12' },
  wangMa: { id: wangMa, str: '碗全碎了，不用洗啦！', audio: '327_57_13' },
} satisfies Record<string, DialogLine>;
