import { line } from '../toolkit/lines';

const seeker = 0;
const abbot = 1;

export const lines = [
  line(seeker, '谁掉了元宝？不动心的请闭眼！'),
  line(seeker, '美女写真集！谁还在偷看？'),
  line(seeker, '门口的跑车挡道了，谁去挪一下？'),
  line(seeker, '方丈的袈裟着火了，谁还在笑？'),
  line(seeker, '三缺一！谁的手痒了？'),
  line(seeker, '捻着佛珠念段经，谁忘词了？'),
  line(seeker, '走过万里路，脚不臭的准是假和尚！'),
  line(seeker, '练过铁头功的，木头可砸不晕！'),
  line(abbot, '把老衲找出来，就传你如来神掌！'),
  line(seeker, '就剩你了，方丈，别装啦！'),
  line(abbot, '唉，没毛病就是老衲最大的毛病！'),
  line(abbot, '敢请和尚吃鸡腿？先吃老衲一掌！'),
];
