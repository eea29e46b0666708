import { line } from '../toolkit/lines';

const her = 0;
const snake = 1;
const him = 2;

export const lines = [
  line(snake, '糟了！打个喷嚏，现原形了！'),
  line(her, '上半身有了，腿还差口仙气！'),
  line(her, '变丑了也不行呀！'),
  line(her, '这张脸，能见人吗？'),
  line(her, '头发打结了，怎么办？'),
  line(her, '我的水蛇腰呢？'),
  line(her, '鳞片还在，快弄掉！'),
  line(her, '皮肤再滑一点就好了！'),
  line(her, '最后，穿上他最爱的裙子！'),
  line(him, '娘子身段真软！天生的？'),
  line(him, '妖怪！吃我一脚！'),
];

/** What is offered for each of her worries. */
export const foodNamedata = [
  ['毛笔', '番茄酱', '口红'],
  ['剪刀', '插头', '胶水'],
  ['蛋糕', '擀面杖', '呼啦圈'],
  ['刮刀', '金粉', '创可贴'],
  ['辣椒', '润肤乳', '绿茶'],
] as const;
