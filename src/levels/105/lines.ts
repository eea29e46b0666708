import { type Line, line } from '../toolkit/lines';

/** What a bride says when her turn begins and when she is ready, and what she thinks of things: first of hers that come before
 * the garment, then of what the brides after her will wear. */
interface Part {
  readonly start: string;
  readonly end: string;
  readonly no: readonly string[];
}

export interface Words {
  readonly start: Line;
  readonly end: Line;
  readonly no: readonly Line[];
}

const wordsOf = (set: number, parts: readonly [Part, Part, Part]): Words[] =>
  parts.map(({ start, end, no }, i) => ({
    start: { ...line(i, start, 2), clip: `lv105_${set}_start_${i + 1}` },
    end: { ...line(i, end, 2), clip: `lv105_${set}_end_${i + 1}` },
    no: no.map((words, k) => ({ ...line(i, words, 1.8), clip: `lv105_${set}_no_${i + 1}_${k}` })),
  }));

export const ancientWords = wordsOf(1, [
  {
    start: '吉时快到了。先更衣，再梳妆！',
    end: '端庄完毕。新郎呢？',
    no: ['成何体统！先更衣！', '花里胡哨，不端庄！', '大红大金？汉朝不兴这个！'],
  },
  {
    start: '快打扮我，全长安都等着呢！',
    end: '我美成这样，他还敢迟到？',
    no: ['急什么？先穿礼服！', '大红大金？跟青绿不搭！'],
  },
  { start: '人、人家头一回出嫁…', end: '盖头好闷…新郎到哪儿啦？', no: ['羞死了！先让我穿嫁衣…'] },
]);

export const modernWords = wordsOf(2, [
  {
    start: '师傅，把我拍成电影明星！',
    end: '姆妈…呜呜，我嫁人了…',
    no: ['急什么呀，先换旗袍！', '哎哟，哪来的土味？', '弄错啦，这是我孙女那辈的！'],
  },
  { start: '俺要当全厂最美的新娘！', end: '俺娘说不许哭…哇——！', no: ['先换新衣裳，俺紧张！', '这个？俺得攒八年工资！'] },
  { start: '直播开始了？我还穿着睡衣！', end: '家人们别刷了，我妆花了！', no: ['睡衣配这个？我要上热搜了！'] },
]);
