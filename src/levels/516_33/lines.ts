/*
 * Holds everything that is said in the level, each line bound to a speaker by number: 0 and 1 are
 * places in `speakers`, `bubbles` and `mouths` of template.ts. The first eight go with the clues
 * in the controller's table, the others with its remaining events and advice.
 */
import { line } from '../toolkit/lines';

const seeker = 0;
const abbot = 1;

export const lines = {
  ingots: line(seeker, '掉了一堆元宝，不动心的闭眼！'),
  album: line(seeker, '全寺丑照！谁还在偷看？'),
  carKey: line(seeker, '门口跑车挡道，是哪位大师的？'),
  robeBurns: line(seeker, '方丈袈裟着火，谁还在偷着乐？'),
  tiles: line(seeker, '三缺一！谁手痒了？'),
  beads: line(seeker, '捻着佛珠念经，是谁忘词了？'),
  feet: line(seeker, '走过万里路的，脚哪有不臭的？'),
  heads: line(seeker, '练过铁头功的，木头砸不晕他！'),

  promises: line(abbot, '把老衲找出来，就传你绝世神掌！'),
  findsHim: line(seeker, '就剩你一个了，方丈别装啦！'),
  admitsIt: line(abbot, '唉，没毛病就是老衲最大的毛病！'),
  punishes: line(abbot, '念经还打游戏？先吃老衲一掌！'),

  hatesGames: line(abbot, '寺里要清净，老衲最恨游戏机！'),
  isOutside: line(seeker, '方丈在院里，不在屋里！'),
  isDressed: line(seeker, '人人都有袈裟，柴堆倒快凉了！'),
  findsBeads: line(seeker, '地板下藏着佛珠，拿去考考他们！'),
  sparesHeads: line(seeker, '别敲头，他们练过铁头功！'),
  readsSign: line(seeker, '牌子写着脱鞋，怎么一个都没脱？'),
};
