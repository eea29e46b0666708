/*
 * Holds what is spoken in the level, each entry tied to the speech bubble it appears in. The
 * controller picks entries by key for its opening, its reactions to gifts and the final meeting.
 */
import { line, say } from '../toolkit/lines';

/**
 * These numbers are positions in the `bubbles` list of the template, and `mouthOf` in the
 * controller tests them as well. All three places have to change together.
 */
const wand = 0;
const woman = 1;
const man = 2;
const hisDate = 3;
const herDate = 4;
const manAtWork = 5;
const womanAtWork = 6;

/**
 * The last two are made with `line` and carry no number after the words.
 */
export const lines = {
  stopsFighting: say(manAtWork, '停！九点了，下班！我要见网友，明天接着吵！', 21),
  sparesHim: say(womanAtWork, '正好！我也有个网恋对象要见，今天饶了你！', 20),
  becomesHuman: say(wand, '哞咪哞咪，变人！', 8),
  getsSlim: say(man, '瘦了！裤子掉了！', 8),
  getsHair: say(man, '她说喜欢头发多的，这下够她数！', 15),
  wearsLipstick: say(man, '嘴上挂了香肠！', 7),
  wearsCobra: say(man, '斯文！就是镜腿会动！', 10),
  becomesApe: say(man, '劲太大，退化成猴了！', 10),
  runsOff: say(man, '谁也别拦我！打卡都没这么急过！', 15),
  refusesGown: say(man, '我腿毛不同意！', 7),
  standsUpright: say(woman, '背直了！原来我有一米七五！', 13),
  looksRosy: say(woman, '有血色了！不像加班的鬼了！', 13),
  growsBeard: say(woman, '头发没来，胡子先到！', 10),
  blowsKiss: say(woman, '这叫斩男色，先斩对面那个！', 13),
  isBitten: say(woman, '它咬我！我紫了！', 8),
  getsMane: say(woman, '发量惊人！洗发水广告快找我！', 14),
  refusesSuit: say(woman, '我又不去开会！', 7),
  looksNoble: say(woman, '高贵典雅！连打印机都不敢卡我的纸！', 17),
  isGlad: say(hisDate, '网友！可算不隔屏幕了！', 11),
  isGladToo: say(herDate, '王子！你真没修图！', 9),
  isHorrified: say(hisDate, '见鬼！怎么是你？还我打印纸来！', 15),
  feelsCheated: say(herDate, '骗子！每天晚上陪我骂死对头的网友，居然就是死对头！', 25),

  // To each other's things.
  refusesHers: line(man, '死对头的东西？我怕过敏！'),
  refusesHis: line(woman, '他摸过的？拿去消毒！'),
};
