import { say } from '../toolkit/lines';

const boyfriend = 0;
const answer = 1;
const herself = 2;
const mother = 3;

export const lines = {
  mustMeet: say(boyfriend, '我妈爱洋气，想见你！', 10),
  mustPrepare: say(answer, '现在？！那我可得好好打扮一下！', 15),
  wonders: say(herself, '阿姨马上就来，我到底该穿哪件啊？', 16),
  likesIt: say(herself, '真好看！', 4),
  hatesIt: say(herself, '天哪，太土了！', 7),
  rejects: say(mother, '就穿成这样？大门在那边！', 12),
  approves: say(mother, '儿子，她太棒了！快把链接发我！', 15),
};

/**
 * What she says to the right thing of each round, and without it. They stand in for `likesIt` and `hatesIt`, and stay only as
 * long as these would: keep them as short.
 */
export const comments = [
  ['真好看！', '天哪，太土了！'],
  ['步步高！', '脚丫子在抗议！'],
  ['真贵气！', '脖子都脸红了！'],
  ['真温柔！', '梳子看了想哭！'],
  ['天生的！', '镜子都不认我！'],
  ['真洋气！', '小鸟都笑话我！'],
  ['讲究人！', '手往哪儿藏呀？'],
] as const;
