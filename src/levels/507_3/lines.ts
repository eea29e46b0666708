import { line } from '../toolkit/lines';

/** They come from the bubble of whomever it is about. */
export const lines = {
  twoLeft: line(0, '真棒，猜对啦！还剩两个', 3),
  oneLeft: line(0, '真棒，又猜对啦！还剩一个', 3),
  noneLeft: line(0, '真棒，猜对啦', 3),
  dancesFirst: line(0, '先跳完这曲，待会儿再喝！'),
  cheersAnyway: line(2, '没声音？照样嗨！'),
  hearsNothing: line(2, '这台没声音呀！'),
  keepsStep: line(2, '再响，步子也不乱！'),
  wantsProof: line(0, '没证据，不算！'),
  gotAway: line(0, '承让，是我！'),
};
