/*
 * Holds what is said in the level: each line ties a speaker's number to words, and the controller
 * plays most of them by name. remarks and murmurs are read by the number of the round instead, so
 * their nine rows must keep the order of the rounds.
 */
import { say } from '../toolkit/lines';

const girl = 0;
const crook = 1;
const police = 2;
const saved = 3;
/**
 * She speaks under 0, 3 and 4. The controller's mouthOf has no case for 4, so like 0 it gets the
 * mouth of her body in the water, while 3 gets the one in the final picture.
 */
const hiding = 4;

export const lines = {
  borrowsAir: say(girl, '锦鲤大哥，对不住，借口气用用', 14),
  hasBottle: say(girl, '空瓶子里还剩一口气', 9),
  hasHammer: say(girl, '锤子里的气，也是气呀', 10),
  playsPipe: say(girl, '嘘，就当我是一根水管', 10),
  hasDome: say(girl, '动画片里学的招，扣个罩子当金鱼吧', 16),
  hasOxygen: say(girl, '还是专业的靠得住', 8),
  hasWeed: say(girl, '光合作用，生物课没白上', 11),
  hasOwnAir: say(girl, '自产自销，还是家里的味道', 12),
  callsPolice: say(girl, '警察叔叔，我在池底！', 10),
  seesShark: say(girl, '鲨鱼？！这是泳池', 8),
  swells: say(girl, '可乐的气，全跑我肚子里去了！', 14),
  isPumped: say(girl, '别打了别打了！我又不是皮球', 13),
  retches: say(girl, '呕！这根管子通的是厕所！', 12),
  flies: say(girl, '氢气球？等等，我不想当宇航员', 14),
  isRescued: say(girl, '别往上救，我在躲呢', 9),
  floats: say(girl, '完了，物理课白上了', 9),
  faints: say(girl, '这罐头太臭了，我先晕为敬', 12),
  isShocked: say(girl, '漏漏漏漏漏漏电啦！', 9),
  search: say(crook, '那丫头跑哪去了？先钓会儿鱼吧', 14),
  outOfBreath: say(hiding, '钓什么鱼啊，我快憋死了', 11),
  catches: say(crook, '哟，钓上来条大的', 8),
  stops: say(police, '别动！这里禁渔', 7),
  isSafe: say(saved, '幸好我会换气', 6),
};

/** What she says to the right thing of each round, and to the wrong one. */
export const remarks = [
  [lines.borrowsAir, lines.seesShark],
  [lines.hasBottle, lines.swells],
  [lines.hasHammer, lines.isPumped],
  [lines.playsPipe, lines.retches],
  [lines.hasDome, lines.flies],
  [lines.hasOxygen, lines.isRescued],
  [lines.hasWeed, lines.floats],
  [lines.hasOwnAir, lines.faints],
  [lines.callsPolice, lines.isShocked],
] as const;

/** What the second crook notices of each breath that she takes. */
export const murmurs = [
  '老大，鱼翻白眼了',
  '谁往池里扔瓶子？',
  '水底有人敲锤子？',
  '老大，水管在喘气',
  '老大，鱼缸成精了',
  '现在的鱼都带装备',
  '老大，水草打嗝了',
  '老大，是你放的吗',
  '鱼还有手机信号？',
] as const;
