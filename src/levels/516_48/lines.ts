/*
 * Holds what the two suspects and their boss say, each line bound to its speaker by a number. The
 * tests in the level controller pick their lines from here, and so do its confessions, denials and
 * the boss's speeches.
 */
import { say } from '../toolkit/lines';

const left = 0;
const right = 1;
/**
 * No suspect has this index, and so mouthOf in the controller falls back to the mouth of the boss.
 */
const boss = 2;

/**
 * Confession and denial exist twice with the same words, since a line belongs to one speaker.
 */
export const lines = {
  leftConfesses: say(left, '可恶，你怎么看穿的？', 10),
  rightConfesses: say(right, '可恶，你怎么看穿的？', 10),
  likesOvertime: say(left, '天天加班很正常', 7),
  mindsOvertime: say(right, '再黑的公司也只干八小时啊', 12),
  readsNote: say(left, '绝绝子啊', 4),
  misreadsNote: say(right, '绝绝绝子啊', 5),
  givesUpPen: say(right, '这笔没水了', 5),
  shakesPen: say(left, '甩一甩就能写出来', 8),
  eats: say(left, '到点开饭，正好饿坏了', 10),
  fearsOmen: say(right, '筷子怎么插饭上？这多不吉利', 13),
  savesWater: say(right, '谁开的水龙头？水费不要钱的啊！', 15),
  leftDenies: say(left, '你抓错人了，哥', 7),
  rightDenies: say(right, '你抓错人了，哥', 7),
  orders: say(boss, '嫌疑犯里混着外星人，一个也不许放跑了！', 19),
  scolds: say(boss, '你是怎么审的！外星人刚才在街上暴动了，你给我写检讨！', 26),
  praises: say(boss, '干得漂亮！又是和平的一天呢。', 14),

  // Whoever was taken for the alien may add what gave away the other.
  worksOvertime: say(left, '打工人都加班啊', 7),
  readsRight: say(left, '是他多念一个字', 7),
  knowsPens: say(left, '甩甩不就有水了', 7),
  knowsManners: say(right, '饭上哪能插筷子', 7),
  paysForWater: say(right, '我只是心疼水费', 7),
};
