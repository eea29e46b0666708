import { say } from '../toolkit/lines';

export const guard = 0;
const radio = 1;
const strongman = 2;
const kid = 3;

/** What the guard says to each stunt, his opening and his last words, and those who talk to him. */
export const lines = {
  notesNumber: say(guard, '哪来的船？我先记下船号', 11),
  letsIn: say(guard, '有票？你请进', 6),
  hurries: say(guard, '收到，马上', 5),
  feelsWind: say(guard, '什么风？', 4),
  seesBalloon: say(guard, '气球成精了！', 6),
  bows: say(guard, '大哥您里面请吧！', 8),
  wondersAtOstrich: say(guard, '鸵鸟也有儿童票？', 8),
  isWet: say(guard, '我的眼睛！谁开的水龙头？', 12),
  losesHorse: say(guard, '马怎么飞走了？', 7),
  wantsTickets: say(guard, '开炮也要先买票！回来！', 11),
  threatens: say(guard, '没票的小朋友，一个也别想从我眼前过去！', 19),
  countsHeads: say(guard, '里面怎么这么多人？我只收了一张票啊', 17),
  claimsFive: say(strongman, '叔叔，我才五岁，信不信？', 12),
  reportsFight: say(radio, '喂喂，停车场有雪人打架，请你赶快过去！', 19),
  needsWings: say(kid, '马有了，可它不会飞', 9),
  needsSignal: say(kid, '谁来按？快发射', 7),
  // To a thing that is of no use to the first one, or not yet.
  lacksHorse: say(kid, '光有翅膀，我又不是鸟', 10),
  lacksCannon: say(kid, '按了没反应，它管啥的？', 11),
  wantsHorse: say(kid, '我先上马，再装翅膀', 9),
  wantsCannon: say(kid, '我先进大炮，你再按', 9),
  needsButton: say(kid, '手按不响，得有按钮', 9),
  keepsPlace: say(kid, '排队！先给我', 6),
};
