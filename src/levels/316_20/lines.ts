/*
 * The words of the ten things and of Grandfather. The controller builds the key item_n from the
 * number of the spot, so these keys must follow the spots; the others answer a wrong move or open
 * and close the level. A speaker's number is also that of the bubble, and 0 is left for
 * Grandfather.
 */
import { voiced } from '../toolkit/316/EntityCtrl';

const grandfather = 0;

/** Whatever has its character on wakes up, and speaks for itself. */
export const lines = voiced('lv316_20_', 1, {
  item_1: [1, '贴好了，麻雀都来拜年'],
  item_2: [2, '嗝！肚里还有件棉袄'],
  item_3: [3, '这不叫补丁，叫福丁！'],
  item_4: [4, '你挡住晚会了……也挺好'],
  item_5: [5, '谁坐我，谁一屁股福气'],
  item_6: [6, '贴稳点！碎了也是岁岁平安'],
  item_7: [7, '满肚子墨水？不，是福水'],
  item_8: [8, '三年了，总算有人抬头看我'],
  item_9: [9, '汪！我本来就叫来福！'],
  item_10: [10, '米见底了，福气倒满了'],
  start: [grandfather, '炮仗烧完之前，全给我贴上福！'],
  win: [grandfather, '都有福了！咦，谁贴我脑门上？'],
  fail: [grandfather, '年都过完了，福还没贴完！'],
  himself: [grandfather, '别往我脑门上贴！'],
  dark: [grandfather, '屋顶黑咕隆咚，贴给谁看？'],
  mirror: [grandfather, '镜子别贴，留着照亮！'],
  dim: [grandfather, '没光照着，镜子亮不了！'],
  closed: [grandfather, '门不缺福，里头才缺！'],
  portrait: [grandfather, '那也是我，别贴脑门！'],
  lantern: [grandfather, '灯笼够红了，别抢戏！'],
  elsewhere: [grandfather, '那儿不缺福，换一处！'],
});
