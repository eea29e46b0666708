/*
 * Holds what the two parents, their teacher and the boss say, each line bound to its speaker by a
 * number. Most of them come as a request by the teacher and the answers that may give a parent
 * away.
 */
import { line, say } from '../toolkit/lines';

const left = 0;
const right = 1;
const boss = 2;
/**
 * A fourth speaker, so whatever is listed by speaker number needs a fourth entry.
 */
const teacher = 3;

/**
 * The last three are hints for the player who hands a thing to the wrong one: the teacher sends
 * him to the parents, and the left parent points out that the air conditioner hangs on the wall.
 */
export const lines = {
  asksForFees: say(teacher, '两位家长，请交一下这学期的学费', 15),
  begsForTime: say(left, '老师，能宽限几天吗？我凑凑钱', 14),
  hasPaid: say(right, '小钱，我已经转过去了哦', 11),
  isHot: say(teacher, '教室里好热，我们来开空调吧', 13),
  enjoysCool: say(left, '哇，这冷风吹着真爽', 9),
  mindsBill: say(right, '这才几度，开空调多费电啊！', 13),
  throwsAway: say(left, '好的老师，我这就去扔', 10),
  sellsRubbish: say(right, '别扔别扔，这些还能卖废品呢', 13),
  asksToClean: say(teacher, '麻烦两位家长帮忙打扫下教室', 13),
  agrees: say(left, '没问题！', 4),
  hasNeverSeenOne: say(right, '这是啥？我从来没见过', 10),
  callsToLunch: say(teacher, '到饭点了，大家一起吃饭吧', 12),
  isGlad: say(right, '学校还管饭？太好了', 9),
  isAppalled: say(left, '你们就给孩子吃这种东西？', 12),
  asksToBrush: say(teacher, '下课了，刷个牙再回家去吧', 12),
  explainsWatch: say(right, '这个嘛，就是看个时间的', 11),
  asksForShoes: say(teacher, '检查到脚了，请两位脱一下鞋', 13),
  protests: say(left, '冤枉啊！我是真的穷啊', 10),
  confesses: say(left, '好吧，被你看出来了', 9),
  praises: say(boss, '火眼金睛！下月就给你涨工资，好好干！', 18),
  fires: say(boss, '这都看不出来？你明天不用来了，收拾东西走人！', 22),
  briefs: line(boss, '有的家长明明很有钱，却装穷骗助学金。去试探他们，揪出露馅的，一个都别冤枉！', 5),
  asksToTakeOut: say(teacher, '请两位家长帮忙倒下垃圾', 11),
  refuses: line(teacher, '别给老师，试探家长去！'),
  leavesFloor: line(teacher, '递给家长，让他们扫！'),
  pointsAtWall: line(left, '给我干嘛？空调在墙上呢！'),
};
