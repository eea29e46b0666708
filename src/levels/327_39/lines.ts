import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** Why each visitor has to get in. */
export const openingLines: readonly DialogLine[] = [
  { str: '小伙子，我来取点零花钱', audio: '327_39_1' },
  { str: '人家来存私房钱嘛～', audio: '327_39_2' },
  { str: '我一个人，真的就一个人', audio: '327_39_3' },
  { str: '看这胡子，我可是老客户', audio: '327_39_4' },
];

/** The best customer's, who is led away. */
export const wrongedLine: DialogLine = { str: '抓我？九个亿，马上销户！' };

export const successLine: DialogLine = { str: '好眼力！金库的门归你看了！', audio: '327_39_5' };
export const robbedLine: DialogLine = { str: '金库都空了，你放的都是谁！', audio: '327_39_6' };
export const lostClientLine: DialogLine = { str: '你抓的是咱们最大的客户啊！', audio: '327_39_7' };

/** What the computer and the visitor's card say: three lines each. */
export const files: readonly (readonly [record: readonly string[], card: readonly string[]])[] = [
  [
    ['钱多多', '存款：九个亿', '越有钱越装穷'],
    ['钱多多', '男，六十岁', '最爱金链子'],
  ],
  [
    ['柳圆圆', '存款：三千块', '从来不长胡子'],
    ['柳圆圆', '女，二十岁', '鞋码：三十五'],
  ],
  [
    ['高大明', '身高：一米五', '做事独来独往'],
    ['高大明', '男，三十岁', '就一人'],
  ],
  [
    ['胡天霸', '存款：两千万', '胡子是亲生的'],
    ['胡天霸', '男，五十岁', '秃顶，不戴帽'],
  ],
];
