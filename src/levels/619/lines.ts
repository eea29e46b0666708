/*
 * Holds what is said at the window: the guard's stock remarks, a greeting and five finds for each
 * visitor, and the resident's complaint. The template draws the voices from here, and the
 * controller plays the lines.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import type { Visitor } from '../toolkit/families/guards/GuardCtrl';

/**
 * Speaker ids, matched by the two speech bubbles and the choice of voice in the template.
 */
const visitor = 1;
const guard = 2;

/** How the visitor talks himself out of a find, and what the guard makes of it. */
const find = (excuse: string, audio: string, remark: string): readonly DialogLine[] => [
  { id: visitor, str: excuse, audio },
  { id: guard, str: remark },
];

export const unread: DialogLine = { id: guard, str: '稍等，我先查档案！' };
export const asInFile: DialogLine = { id: guard, str: '这儿挺正常的……' };

/**
 * Order carries meaning: find 1 is the first entry and belongs to spot 1 and the first record
 * icon. Audio names do not follow that order. In the second entry, find 3 lies under the layer
 * 'mojing'.
 */
export const visitors: readonly Visitor[] = [
  {
    greeting: { id: visitor, str: '小伙子，王总的车位呢？', audio: 'lv619_0' },
    finds: [
      find('柠檬水嘛，酸点才正！', 'lv619_2', '它喝了您的脸！'),
      find('新烫的，抓地力特强！', 'lv619_1', '您头发在瞪我！'),
      find('一体成型，从来不用熨！', 'lv619_3', '西装拉链咋到脖子？'),
      find('朋友送的，他叫旺财！', 'lv619_5', '这不是狗链吗？'),
      find('真皮的，特别新鲜！', 'lv619_4', '您的包在舔我！'),
    ],
  },
  {
    greeting: { id: visitor, str: '吸气，呼气，开门～', audio: 'lv619_6' },
    finds: [
      find('它们也要练呼吸呀！', 'lv619_8', '您的脏辫吐舌头了！'),
      find('瑜伽练的，筋全开了！', 'lv619_7', '您胳膊打结了！'),
      find('手机看多了，全是竖屏！', 'lv619_9', '眼珠咋是竖的？'),
      find('番茄酱！番茄还挣扎呢！', 'lv619_10', '身上红的是啥？'),
      find('拼团整的，拼错单了！', 'lv619_11', '这鼻子能插电？'),
    ],
    covers: { 3: 'mojing' },
  },
  {
    greeting: { id: visitor, str: '哥，我门卡又丢了！', audio: 'lv619_12' },
    finds: [
      find('偷看成绩，长针眼了！', 'lv619_16', '眼睛怎么了？'),
      find('我奶奶，说这叫潮牌！', 'lv619_15', '校服谁补的？'),
      find('发夹丢了，问阳台借的！', 'lv619_13', '头上夹的是啥？'),
      find('长痘了，一颗盖一张！', 'lv619_14', '脸上贴的是啥？'),
      find('自己剪的。别问了！', 'lv619_17', '那刘海……'),
    ],
    resident: true,
  },
];

/** The resident's, who was sent away. */
export const reproach: DialogLine = { id: visitor, str: '我住这儿十六年了！投诉！', audio: 'lv619_18' };
