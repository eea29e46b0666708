/*
 * Pairs each remark with its speaker; the number in an item key is that of the needy thing in the
 * template.
 */
import { voiced } from '../toolkit/316/EntityCtrl';

/**
 * The template's dialogBubble carries the same number.
 */
const scholar = 0;

export const lines = voiced('lv316_9_', 1, {
  start: [scholar, '穷得没钱上颜色！'],
  item_1: [scholar, '书中自有黄金屋，原来要先付款'],
  item_2: [scholar, '摇一摇，工资就下来了'],
  item_3: [scholar, '骑驴找马十年，终于换了骏马！'],
  item_4: [scholar, '友谊的小船，说升舱就升舱'],
  item_5: [scholar, '从前我凿壁偷光，现在邻居偷我的'],
  item_6: [scholar, '椅子在抖？哦，是按摩'],
  item_7: [scholar, '金饭碗！就是饭还得我自己煮'],
  item_8: [scholar, '穿上它，进京赶考都能抢跑'],
  item_9: [scholar, '它不抓老鼠了，改抓客户'],
  item_10: [scholar, '不愁吃穿了，这就去读书！'],
  table: [scholar, '桌子别换，那是跟邻居借的！'],
});
