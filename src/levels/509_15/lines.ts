import { line, say } from '../toolkit/lines';

export const boy = 0;
export const mother = 1;
export const father = 2;
export const thief = 3;
export const grandmother = 4;
export const grandfather = 5;

/** What is said to each piece of homework that somebody takes, then how it begins, and who wants none. */
export const lines = [
  line(mother, '小学题我不会？谁出的！'),
  line(father, '这题比我工资还难算！'),
  line(boy, '怎么还有我的份？！'),
  line(grandmother, '广场舞配英语，洋气！'),
  line(mother, '打印机都抄到手抽筋！'),
  line(mother, '猫写的字，比你工整！'),
  line(mother, '别埋！明年长出两本！'),
  line(mother, '漏到楼下，邻居哭了！'),
  line(thief, '偷十年，头回有人送！'),
  line(mother, '作业外送，五星好评！'),
  say(boy, '明天开学！作业还有十本！', 12),
  say(grandfather, '我当年没毕业，就是为了躲作业！', 15),
];
