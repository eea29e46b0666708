import { line } from '../toolkit/lines';

const groom = 0;
const trueLove = 1;

export const lines = [
  line(groom, '易拉罐拉环，情比铝坚！'),
  line(groom, '蜜月去钓鱼，先钓半年！'),
  line(groom, '亲一个嘛！别躲，够得着！'),
  line(groom, '家规一百条，今晚全背下来！'),
  line(groom, '这袜子，自己会站起来了！'),
  line(groom, '这是我儿小八，快叫妈妈！'),
  line(groom, '婚后每晚七点，广场舞走起！'),
  line(groom, '钱包不空，哪有地方装你！'),
  line(groom, '一日五餐，顿顿要红烧肉！'),
  line(groom, '我妈说，她睡咱俩中间！'),
  line(trueLove, '啊？我戴着耳机，你刚说啥？'),
];
