/*
 * Gathers what is said in the level, keyed by what the speaker does. Each entry starts with a
 * bubble number, which matches a position in the template's bubbles and tells mouthOf in the
 * controller whose mouth to look for. The entries made with line, which end without a number, are
 * refusals of a gift.
 */
import { line, say } from '../toolkit/lines';

/** Whose mouth a bubble comes from. */
const LADY = 0;
/**
 * Numbers 0 and 1 double as indexes into the controller's people, so they must keep to left and
 * right.
 */
const NANNY = 1;
/**
 * She speaks from the opening scene, where another figure and another bubble are used.
 */
const nannyInRain = 2;
const butler = 3;
const dog = 4;

// The lady is in the nanny's body, on the left; the nanny is in hers.
export const lines = {
  callsForUmbrella: say(butler, '阿香！快给小姐撑伞！', 10),
  fetchesHer: say(nannyInRain, '小姐，回家吧！', 7),

  raisesWages: say(NANNY, '我宣布，保姆月薪涨到一百万！等等，现在谁才是保姆？', 25),
  goesShopping: say(NANNY, '全归我啦！吊牌先别剪！', 11),
  guardsFloor: say(NANNY, '没穿鞋套别进来！我刚拖完的地！', 15),
  isMadeUp: say(LADY, '妆一画上，谁敢说我不是大小姐！', 15),
  leaves: say(LADY, '没人疼我，我走！只坐头等舱！', 14),
  eats: say(NANNY, '反正撑的是小姐，再来三碗米饭！', 15),
  feelsSafe: say(NANNY, '扫把在手，心里不慌！', 10),
  hidesFace: say(LADY, '你可算来了！先别看脸！', 11),
  hasRead: say(LADY, '商业书我读了三年，学会了刷卡！', 15),
  dines: say(LADY, '一颗葡萄切八瓣，这叫优雅！', 13),
  getsFlowers: say(NANNY, '管家叼来的花！他今天好热情！', 14),
  isPrecious: say(LADY, '就算是保姆，也是全城最贵的保姆！', 16),

  staysHungry: say(NANNY, '不顶饱，我不要！', 8),
  hatesSales: say(LADY, '打折的？我可不背！', 9),

  isLady: say(NANNY, '我的手好滑！我变成大小姐了！', 14),
  isNanny: say(LADY, '我的皇冠！我成了阿香？', 11),

  smudges: say(NANNY, '一干活，妆全花了！', 9),
  dogComplains: say(dog, '你俩挺美！我跟狗换了，谁管我？', 15),
  isStuck: say(NANNY, '糟了，换不回来！', 8),
  collapses: say(LADY, '才扫一块砖，腰断了，叫救护车！', 15),
  missesNanny: say(LADY, '那以后谁洗碗啊？', 8),

  hasToMop: line(NANNY, '坐飞机？我地还没拖完呢！'),
  knowsHim: line(NANNY, '这不是小姐天天念叨的那位吗？'),
  getsSleepy: line(NANNY, '字比米还多，看着就困！'),
  washesUp: line(NANNY, '戴着它刷碗？掉了我可赔不起！'),
  onlySpends: line(LADY, '工资？本小姐只管花，不管挣！'),
  mopsNoFloor: line(LADY, '踩脏地板？又不是我拖！'),
  watchesFigure: line(LADY, '太油了！本小姐要保持身材！'),
  getsThemDaily: line(LADY, '花？我收到手软，阿香还没收过呢！'),
};
