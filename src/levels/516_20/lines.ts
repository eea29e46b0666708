/*
 * Holds what is said and the names of the offers; worries and foodNamedata both go by step, and
 * each row of names follows the order of the pictures in art.
 */
import { line } from '../toolkit/lines';

/**
 * These numbers pick the entry in bubbles and speakers in the template, and the controller repeats
 * 0 and 2 as HER and HIM.
 */
const her = 0;
const snake = 1;
const him = 2;

export const lines = {
  isSnake: line(snake, '糟了！打个喷嚏，现原形了！'),
  needsLegs: line(her, '上半身有了，腿还差口仙气！'),
  hatesFace: line(her, '这张脸，能见人吗？'),
  hatesHair: line(her, '头发打结了，怎么办？'),
  missesWaist: line(her, '我的水蛇腰呢？'),
  hatesScales: line(her, '鳞片还在，快弄掉！'),
  wantsSoftSkin: line(her, '皮肤再滑一点就好了！'),
  wantsDress: line(her, '最后，穿上他最爱的裙子！'),
  praises: line(him, '娘子身段真软！天生的？'),
  kicks: line(him, '妖怪！吃我一脚！'),
  hasNoHands: line(snake, '没手，拧不开葫芦盖！'),
  hasNoShoulders: line(snake, '没肩膀，挂不住裙子！'),
  dressCanWait: line(her, '还没变美呢，裙子等等！'),
};

/** One after the other, once she has legs. */
export const worries = [lines.hatesFace, lines.hatesHair, lines.missesWaist, lines.hatesScales, lines.wantsSoftSkin] as const;

/** What is offered for each of her worries. */
export const foodNamedata = [
  ['毛笔', '番茄酱', '口红'],
  ['剪刀', '插头', '胶水'],
  ['蛋糕', '擀面杖', '呼啦圈'],
  ['刮刀', '金粉', '创可贴'],
  ['辣椒', '润肤乳', '绿茶'],
] as const;
