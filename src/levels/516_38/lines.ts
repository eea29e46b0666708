import { line, say } from '../toolkit/lines';

const ruby = 0;
const pearl = 1;

export const lines = {
  rubyComplains: say(ruby, '老公说我只会买包，让我背着包走人！', 17),
  pearlComplains: say(pearl, '我更惨！婆婆给我五百万让我走，打开一看是游戏币！', 24),
  rubyThanks: say(ruby, '谢谢！应该比她的多吧？', 11),
  pearlThanks: say(pearl, '她有我也要！', 6),
  rubyRefuses: line(ruby, '一样最多两张，姐妹俩得平分！'),
  pearlRefuses: line(pearl, '最多两张！她有几张我要几张！'),
  rubyIsFair: line(ruby, '一人一半，感情不散！'),
  pearlIsFair: line(pearl, '走，姐妹，一起买包去！'),
  rubyBoasts: line(ruby, '多一张也是多，叫我姐！'),
  pearlBreaksUp: line(pearl, '绝交！气得我全退货了！'),
  pearlBoasts: line(pearl, '哎呀，怎么又是我赢？'),
  rubyBreaksUp: line(ruby, '塑料姐妹！我全退货了！'),
};

/**
 * Thanks for the first and for the second note of each thing. They stand in for the lines of thanks, and stay only as long as
 * these would: keep them as short.
 */
export const remarks = [
  ['谢谢！这下不漏雨了吧？', '谢谢！应该比她的大吧？'],
  ['谢谢！辣的，她吃不了！', '谢谢！龙虾我先拍个照！'],
  ['谢谢！她只配坐后座哦！', '谢谢！这车够停两条街！'],
  ['谢谢！包治百病，真灵！', '谢谢！一天一个不重样！'],
  ['谢谢！水电费总算交了！', '谢谢！下个月的也交吗？'],
  ['这回是真钱！', '金子不怕烧！'],
  ['猫都比她暖！', '叫它猫大王！'],
  ['她有澡盆吗？', '她有泳池吗？'],
  ['我家还能跑！', '请叫我公主！'],
  ['飞镖随便投！', '新的，会唱！'],
] as const;
