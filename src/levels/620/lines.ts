/*
 * Holds the spoken lines of the level, each tied to the number of its speaker; the controller
 * picks them by key.
 */
import { line, say } from '../toolkit/lines';

/**
 * These follow the order of `bubbles` and `speakers` in the template, so a change of order there
 * has to be made here too.
 */
const white = 0;
const black = 1;
const ending = 2;

export const lines = {
  warns: say(white, '黑无常来查岗了！快撒铜钱叫小鬼收拾！', 18),
  deniesTea: say(white, '奶茶？没有的事，这是孟婆汤！', 14),
  changesLamp: say(white, '蹦迪灯换白灯笼，气氛到了', 12),
  writesBook: say(white, '什么电脑？我一直在写生死簿！', 14),
  countsYears: say(white, '不打游戏，只算阳寿', 9),
  watchesMirror: say(white, '追剧？我在看孽镜，查坏人的黑历史呢！', 18),
  wearsHat: say(white, '工帽戴上，“一见生财”，谁说我摸鱼？', 18),
  stretchesTongue: say(white, '舌头拉长一点，上班就要有鬼样！', 15),
  honoursKing: say(white, '偶像海报？我的偶像从来只有阎王！', 16),
  hasCoffin: say(white, '沙发收走，棺材摆好，躺着也算在加班！', 18),
  knocks: say(black, '开门，查岗了！', 7),
  isCaught: say(ending, '上班摸鱼，被我逮到了！这个月的香火全扣光！', 21),
  isPraised: say(ending, '不错！奶茶分我一半', 9),
  hidesTea: line(white, '别开柜子！里面真没有奶茶！'),
  warnsOfDoor: line(white, '先别换门牌！一换他就进来，罪证还没藏完！'),
};
