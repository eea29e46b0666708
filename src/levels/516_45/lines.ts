/*
 * Holds what is said in the level, each line tied to the number of the bubble it appears in.
 */
import { line, say } from '../toolkit/lines';

/**
 * These numbers are positions in the template's `bubbles`; the controller repeats 1, 3 and 4 under
 * its own names, so renumbering touches three places.
 */
const sorry = 0;
const wife = 1;
const husband = 2;
const leaving = 3;
const resolved = 4;

/**
 * Lines are played by key from the controller, whereas `mocks` is indexed by round and needs one
 * entry for each.
 */
export const lines = {
  begs: say(sorry, '老婆，我真的知错了！不离了，我来做饭拖地', 20),
  sendsToQueue: say(wife, '没空，后面排队去吧！', 10),
  mocksHer: say(husband, '你照过镜子吗？这是什么打扮？快点把离婚协议签了，别闹！', 27),
  clings: say(wife, '老公，别走嘛！', 7),
  wantsDivorce: say(leaving, '天天就知道做饭拖地，离婚！', 13),
  resolves: say(resolved, '我要大变样，让他回心转意！', 13),
};

/** What he has seen: the first wrong choice of each round. */
export const mocks = ['衣服', '棉袜', '鞋', '包', '妆', '发型', '坐骑'].map((piece) =>
  line(husband, `你照过镜子吗？这${piece}是什么打扮？快点把离婚协议签了，别闹！`, 5.4),
);
