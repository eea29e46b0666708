/*
 * Pairs each thing said with the number of the bubble that says it, and hands the table to voiced
 * with the level's prefix; template.ts gives the same numbers to the dialogBubble of each speaker.
 */
import { voiced } from '../toolkit/316/EntityCtrl';

/** Speech bubbles. */
export const GUARD = 0;
export const GIRL = 1;
export const MANAGER = 2;

/** By the numbers of the things that bring them about. */
export const lines = voiced('lv316_15_', 1, {
  start: [GUARD, '没请柬，一只蚊子也别想进！'],
  item_1: [GUARD, '贵宾！我给您铺红毯！'],
  item_3: [GIRL, '让让，您的麻辣烫要坨了！'],
  item_5: [GUARD, '喂？我中了一头猪？！'],
  item_6: [GUARD, '女王陛下！臣这就让开！'],
  item_7_1: [GIRL, '别动！里面可是……自来水！'],
  item_7_2: [GUARD, '别喷！我刚烫的头！'],
  item_8: [GUARD, '好香！我都忘了拦人了！'],
  item_9_1: [MANAGER, '小李，你升队长了！'],
  item_9_2: [GUARD, '队长不看门！随便进！'],
  item_10: [GUARD, '果汁真甜！进去蹦吧！'],
  notForGuard: [GUARD, '给我干啥？问问姑娘们！'],
  notForGirl: [GIRL, '我用不上，送给保安吧！'],
  firstInLine: [GIRL, '排队排队，先给我！'],
});
