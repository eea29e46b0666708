import { line } from '../toolkit/lines';

const seeker = 0;
const master = 1;

export const lines = {
  ingots: line(seeker, '掉了一堆元宝，不动心的闭眼！'),
  comic: line(seeker, '最新漫画书！谁还在偷看？'),
  carKey: line(seeker, '门口跑车挡道，是哪位大侠的？'),
  blanketBurns: line(seeker, '师父毯子着火，谁还在偷着乐？'),
  tiles: line(seeker, '三缺一！谁手痒了？'),
  rules: line(seeker, '翻出口诀抽背，是谁忘词了？'),
  feet: line(seeker, '踢过万次腿的，脚哪有不臭的？'),
  heads: line(seeker, '练过铁头功的，木头砸不晕他！'),

  promises: line(master, '把老夫找出来，就传你绝世神掌！'),
  findsHim: line(seeker, '就剩你一个了，师父别装啦！'),
  admitsIt: line(master, '唉，没毛病就是老夫最大的毛病！'),
  punishes: line(master, '练武还打游戏？先吃老夫一掌！'),
  threatens: line(master, '收起来！再拿出来，就吃老夫一掌！'),

  hatesGames: line(master, '练武场上，老夫最恨游戏机！'),
  isOutside: line(seeker, '师父在院里，不在屋里！'),
  isWarmEnough: line(seeker, '徒弟不冷，柴堆倒快凉了！'),
  findsRules: line(seeker, '地板下藏着口诀，拿去考考他们！'),
  sparesHeads: line(seeker, '别敲头，他们练过铁头功！'),
};
