import { line } from '../toolkit/lines';

/** What everybody says who is handed a baby; the last two should not have been. */
export const lines = [
  '我刚下班！哦，刚上班……',
  '爷爷唱戏，专治哭闹！',
  '饿了吧？先来三碗！',
  '汪！这只没毛，归我！',
  '系统升级中：奶爸版',
  '驾！你一笑我就跑！',
  '动画片一放，天下太平！',
  '躲这儿都能找到我？',
  '我只是来借瓶醋的！',
  '我还在做梦，对吧？',
  '好酒！怎么还会哭？',
  '我偷电视的，给我娃干嘛？',
].map((text, i) => line(i, text));
