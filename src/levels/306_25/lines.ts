import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const said = [
  ['脖子暖了，脖子在哪？', '十根手指，终于团圆！', '自带皮草，再套一件！', '熊掌不外露，安全！', '出发！这玩意怎么刹车？'],
  ['井底之蛙？我是海边之蛙！', '我会游泳，但我要面子', '啪嗒啪嗒，大海的节奏', '终于不用光着出门了', '防晒！别晒成癞蛤蟆'],
  ['耳朵让一让，皇冠来了', '转一圈，尾巴别露馅！', '龟兔赛舞，这次我不睡！', '扇出来的风，萝卜味的', '包里装的，全是胡萝卜'],
] as const;

/** To what belongs to somebody else. */
export const refusals: readonly DialogLine[] = ['滑雪穿这个？冻成冰熊！', '下水用不上这个，呱！', '这身去舞会？兔子要脸！'].map((str, i) => ({
  id: i + 1,
  str,
  audio: `lv306_25_${i + 16}`,
}));

/** Bear, frog and rabbit on what they have just put on. */
export const remarks: readonly DialogLine[] = said.flatMap((own, i) => own.map((str, k) => ({ id: i + 1, str, audio: `lv306_25_${i * 5 + k + 1}` })));
