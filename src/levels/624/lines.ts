/*
 * Pairs each spoken text with the number of its speaker; bubbles and mouths in the template follow
 * the same order, the woman first, then the electrician.
 */
import { say } from '../toolkit/lines';

const woman = 0;
const electrician = 1;

export const lines = {
  borrowsCloth: say(woman, '我是特技替身！威亚忘带了，谁家借块布？', 19),
  warnsOfCable: say(electrician, '大妹子，那根我刚通上电，别碰啊！', 16),
  takesTrousers: say(woman, '隔壁大哥，裤子借我一下，您先别出门！', 18),
  takesCurtain: say(woman, '窗帘真结实！哎呀，您还在洗头？', 15),
  takesSheet: say(woman, '抽走床单，您接着睡，别醒！', 13),
  takesScarf: say(woman, '奶奶织的围巾，比威亚还结实啊！', 15),
  takesTie: say(woman, '领带也上！老板，片场见！', 12),
  takesSkirt: say(woman, '这条裙子，越拉越长！', 10),
  takesRope: say(woman, '垃圾桶里有绳子？怎么没人早说啊！', 16),
};
