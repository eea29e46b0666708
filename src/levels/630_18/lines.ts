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

/** What she says to the right and to the wrong thing of each round: as long as the lines whose time they take. */
export const comments = [
  ['真好看！', '天哪，太土了！'],
  ['步步高！', '我是去插秧吗？'],
  ['真贵气！', '这是防吸血鬼？'],
  ['真温柔！', '头上长葱了？！'],
  ['天生的！', '马戏团缺人吗？'],
  ['真洋气！', '谁家鸟落下的？'],
  ['讲究人！', '这是去打婆婆？'],
] as const;
/** When she has taken neither. */
export const unchanged = '我还没挑好呢！';
