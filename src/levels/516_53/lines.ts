import { say } from '../toolkit/lines';

const girl = 0;
const trainer = 1;
const slimGirl = 2;
const cook = 3;

export const lines = [
  say(girl, '教练，秤坏了，只显示“救命”！', 15),
  say(trainer, '它没坏，它在说实话', 9),
  say(cook, '欢迎回来！您的座位一直给您留着，焊了三层钢板！', 23),
  say(slimGirl, '教练，我瘦了！镜子里这只美猫是谁？麻烦它让一让！', 24),
];
