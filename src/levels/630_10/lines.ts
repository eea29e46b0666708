import { type Line, line } from '../toolkit/lines';

const TRAVELLER = 0;
const GUARD = 1;
const NEWS = 2;

/** What each traveller says when he gets through, in the order of the queue. */
export const passes: readonly Line[] = [
  line(TRAVELLER, '借过，我上车喝点东西。'),
  line(TRAVELLER, '餐车在哪？人家搓手等着呢。'),
  line(TRAVELLER, '刘海会动？天生的。'),
  line(TRAVELLER, '谢了，改天帮你切西瓜。'),
  line(TRAVELLER, '放心，我手脚可多了。'),
  line(TRAVELLER, '地滑？跟我没关系哦。'),
  line(TRAVELLER, '票是网上买的，我自己的网。'),
  line(TRAVELLER, '等等，我还有一万个亲戚。'),
  line(TRAVELLER, '这车，是木头的吗？'),
  line(TRAVELLER, '好，那我上车再脱鞋。'),
];
export const calls = line(GUARD, '排好队，过安检啦！');
export const reports = line(NEWS, '本台快讯：一列火车被虫子啃得只剩轮子！');
/** One of these for each impostor who is caught. */
export const catches = [line(GUARD, '冒牌货，吃我一喷！'), line(GUARD, '果然是虫子！喷它！'), line(GUARD, '虫子不许上车！')] as const;

export const lines: readonly Line[] = [...passes, calls, reports, ...catches];

/** For each traveller, three things to do. The first exposes him. */
export const levelSelectionTextData = [
  ['摘下口罩', '摘下帽子', '打开箱子'],
  ['卸掉妆容', '摘下耳环', '打开手包'],
  ['检查刘海', '摘下耳机', '检查奶茶'],
  ['检查手臂', '摘下墨镜', '检查领带'],
  ['检查上衣', '检查饭团', '梳好头发'],
  ['检查长裙', '检查鲜花', '摘下草帽'],
  ['掀开刘海', '检查毛线', '摘下眼镜'],
  ['摘下发带', '检查哑铃', '擦掉汗水'],
  ['张开嘴巴', '摘下礼帽', '检查领结'],
  ['脱掉鞋子', '检查雨伞', '摘下头盔'],
] as const;

/** On the board. */
export const NOTICE = '温馨提示：昆虫请勿乘车';
export const caughtSoFar = (count: number): string => `已拦下 ${count} 只，还剩 ${levelSelectionTextData.length - count} 位`;
