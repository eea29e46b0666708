import { say } from '../toolkit/lines';

const left = 0;
const right = 1;
const boss = 2;

export const lines = [
  say(left, '可恶，你怎么看穿的？', 10),
  say(right, '可恶，你怎么看穿的？', 10),
  say(left, '天天加班很正常', 7),
  say(right, '再黑的公司也只干八小时啊', 12),
  say(left, '绝绝子啊', 4),
  say(right, '绝绝绝子啊', 5),
  say(right, '这笔没墨啦', 5),
  say(left, '甩一甩就能写出来', 8),
  say(left, '有饭吃啦，正好饿坏了', 10),
  say(right, '筷子怎么插饭上？这多不吉利', 13),
  say(right, '谁开的水龙头？水费不要钱的啊！', 15),
  say(left, '你抓错人了，哥', 7),
  say(right, '你抓错人了，哥', 7),
  say(boss, '今天抓了不少外星人嫌疑犯，给我好好审问', 19),
  say(boss, '你是怎么审的！外星人刚才在街上暴动了，你给我写检讨！', 26),
  say(boss, '干得漂亮！又是和平的一天呢。', 14),
];
