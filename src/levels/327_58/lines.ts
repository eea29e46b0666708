/*
 * Holds what is said and thought in the level of the swapped bodies. Each line carries the number
 * of its speaker's bubble, from which the controller also works out whose mouth moves.
 */
import { say } from '../toolkit/lines';

/**
 * Parity matters: the controller takes even numbers for the boss and odd ones for the housekeeper,
 * and anything above 1 for the time after the swap.
 */
const bossBefore = 0;
const housekeeperBefore = 1;
/** The boss in the housekeeper's body, and she in his. */
const boss = 2;
const housekeeper = 3;

/**
 * The good ending returns to the first two speakers, as both are themselves again; the bad one
 * keeps the swapped pair.
 */
export const lines = {
  mocks: say(housekeeperBefore, '老板，你一天坐着也叫干活？', 13),
  dares: say(bossBefore, '扫扫地就下班，有本事咱俩换换！', 15),
  agrees: say(housekeeperBefore, '换就换！谁先哭谁是小狗！', 12),
  findsBelly: say(housekeeper, '妈呀，我的肚子怎么先到了？', 13),
  findsHair: say(boss, '头发！我有头发了！', 9),
  refusesScissors: say(housekeeper, '别给我剪刀！我头上就剩一根毛了！', 16),
  cutsHair: say(boss, '长头发太热，剪个寸头！', 11),
  wearsMask: say(boss, '敷上面膜，谁也别想催我！', 12),
  refusesLotion: say(housekeeper, '给这张老脸抹？白瞎一瓶好货！', 14),
  enjoysLobster: say(housekeeper, '老板的饭，就是香！', 9),
  itches: say(boss, '我过敏！我全身痒！', 9),
  sipsPorridge: say(boss, '这粥……比咖啡强！', 9),
  refusesPorridge: say(housekeeper, '粥？我熬了十年了！', 9),
  signsAnything: say(housekeeper, '干了！签字！咦，合同怎么有三份？', 16),
  refusesCoffee: say(boss, '还喝？换了身体就为了睡好觉！', 14),
  countsSteps: say(boss, '扫了一遍地，两万步！健身卡省了！', 16),
  refusesBroom: say(housekeeper, '我扫了十年！打死不扫！', 11),
  refusesProposal: say(housekeeper, '八十页？我只会报菜名！', 11),
  callsMeeting: say(boss, '开会！办公室归我！', 9),
  despairs: say(boss, '全完了！谁是谁的老板？', 11),
  asksForWages: say(housekeeper, '那工资到底谁发？', 8),
  raisesWages: say(bossBefore, '扫地真累！给你涨工资！', 11),
  returnsBelly: say(housekeeperBefore, '您那肚子，我可原样还给您了！', 14),
};

/** What each of them thinks while a thing is on offer: she on the left, he on the right. */
export const thoughts = [
  ['头顶凉飕飕的……', '头发又长又热……'],
  ['反正不是我的脸。', '难得有张嫩脸……'],
  ['肚子这么大，装得下！', '这身子碰海鲜就痒……'],
  ['十年没换过早饭了……', '胃疼，想吃点软和的。'],
  ['这堆合同，看着就困……', '今晚总算能早睡了！'],
  ['当了老板，谁还干活！', '今天才走了三步……'],
  ['除了菜单，看字就晕。', '一天没开会，嘴好痒！'],
] as const;
