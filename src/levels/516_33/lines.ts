import { line } from '../toolkit/lines';

const seeker = 0;
const abbot = 1;

export const lines = [
  line(seeker, '掉了一堆元宝，不动心的闭眼！'),
  line(seeker, '美女写真集！谁还在偷看？'),
  line(seeker, '门口跑车挡道，是哪位大师的？'),
  line(seeker, '方丈袈裟着火，谁还在偷着乐？'),
  line(seeker, '三缺一！谁手痒了？'),
  line(seeker, '捻着佛珠念经，是谁忘词了？'),
  line(seeker, '走过万里路的，脚哪有不臭的？'),
  line(seeker, '练过铁头功的，木头砸不晕他！'),
  line(abbot, '把老衲找出来，就传你如来神掌！'),
  line(seeker, '就剩你一个了，方丈别装啦！'),
  line(abbot, '唉，没毛病就是老衲最大的毛病！'),
  line(abbot, '敢请和尚吃肉？先吃老衲一掌！'),
];
