/*
 * Holds the spoken lines of the beach level, each tied to its speaker. The controller takes them
 * by key, and the template receives the whole table.
 */
import { line } from '../toolkit/lines';

/**
 * These numbers are places in the template's bubbles and speakers, so the order must be the same
 * there.
 */
const groom = 0;
const trueLove = 1;
const bride = 2;

export const lines = {
  // What he says to each of his offers.
  ring: line(groom, '易拉罐拉环，情比铝坚！'),
  rod: line(groom, '蜜月去钓鱼，先钓半年！'),
  kiss: line(groom, '来个飞吻！再远都送得到！'),
  rules: line(groom, '家规一百条，今晚全背下来！'),
  socks: line(groom, '这袜子，自己会站起来了！'),
  spider: line(groom, '这是我儿小八，快叫妈妈！'),
  radio: line(groom, '婚后每晚七点，广场舞走起！'),
  wallet: line(groom, '钱包不空，哪有地方装你！'),
  pan: line(groom, '一日五餐，顿顿要红烧肉！'),
  phone: line(groom, '我妈说，蜜月她也要去！'),

  hasOneMore: line(groom, '宝贝送完了，可嘴还没派上用场！'),
  praisesLips: line(groom, '我这嘴，弹性可好了！', 3),
  kissesNobody: line(groom, '飞吻没人接？听歌的那位呢？'),
  isForBrides: line(groom, '这是给新娘的惊喜！', 3),
  isForGroom: line(bride, '谁要这个？留给新郎吧！'),
  heardNothing: line(trueLove, '啊？我戴着耳机，你刚说啥？'),
};
