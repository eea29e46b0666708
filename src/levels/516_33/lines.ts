import { line } from '../toolkit/lines';

const seeker = 0;
const abbot = 1;

export const lines = [
  line(seeker, '看看这是什么？白花花的银子！'),
  line(seeker, '这本写真集，哪位师父想看？'),
  line(seeker, '谁的豪车没锁？钥匙在这儿！'),
  line(seeker, '方丈的袈裟着火啦！'),
  line(seeker, '三缺一，有没有人来打麻将？'),
  line(seeker, '佛珠在此，认得它的请念经！'),
  line(seeker, '这鞋子……谁的脚这么臭！'),
  line(seeker, '小心头顶！'),
  line(abbot, '你要是能找出我，我就教你绝世武功！'),
  line(seeker, '方丈，原来就是你！'),
  line(abbot, '阿弥陀佛，施主好眼力！'),
  line(abbot, '大胆！竟敢拿肉包子羞辱佛门！'),
];
