import { say } from '../toolkit/lines';

const herself = 0;
const ending = 1;

export const lines = [
  say(herself, '憋不住啦！厕所到底在哪里啊', 13),
  say(herself, '走错了！快憋不住了', 9),
  say(herself, '呼，好一点了', 6),
  say(herself, '终于找到厕所了！', 8),
  say(herself, '门上写着维修，这下完蛋了！', 13),
  say(ending, '看什么看，走开', 7),
  // Relief in other words.
  say(herself, '又能憋会儿了', 6),
  say(herself, '这口气续上了', 6),
  say(herself, '膀胱谢谢你！', 6),
];

/** What she says after a right door, one after the other. */
export const reliefs = [2, 6, 7, 8] as const;
