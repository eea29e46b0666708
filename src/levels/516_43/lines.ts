import { say } from '../toolkit/lines';

const wand = 0;
const woman = 1;
const man = 2;
const hisDate = 3;
const herDate = 4;
const manAtWork = 5;
const womanAtWork = 6;

export const lines = [
  say(manAtWork, '停！九点了，下班！我要见网友，明天接着吵！', 21),
  say(womanAtWork, '正好！我也有个网恋对象要见，今天饶了你！', 20),

  // What he says to the things in their order: magic wand, waist belt and what the printer makes.
  say(wand, '哞咪哞咪，变人！', 8),
  say(man, '瘦了！裤子掉了！', 8),
  say(man, '她说喜欢头发多的，这下够她数！', 15),
  say(man, '嘴上挂了香肠！', 7),
  say(man, '斯文！就是镜腿会动！', 10),
  say(man, '劲太大，退化成猴了！', 10),
  say(man, '谁也别拦我！打卡都没这么急过！', 15),
  say(man, '我腿毛不同意！', 7),

  // And she: potion, milk and the same.
  say(woman, '背直了！原来我有一米七五！', 13),
  say(woman, '有血色了！不像加班的鬼了！', 13),
  say(woman, '头发没来，胡子先到！', 10),
  say(woman, '这叫斩男色，先斩对面那个！', 13),
  say(woman, '它咬我！我紫了！', 8),
  say(woman, '发量惊人！洗发水广告快找我！', 14),
  say(woman, '我又不去开会！', 7),
  say(woman, '高贵典雅！连打印机都不敢卡我的纸！', 17),

  say(hisDate, '网友！可算不隔屏幕了！', 11),
  say(herDate, '王子！你真没修图！', 9),
  say(hisDate, '见鬼！怎么是你？还我打印纸来！', 15),
  say(herDate, '骗子！每天晚上陪我骂死对头的网友，居然就是死对头！', 25),
];
