import { line, say } from '../toolkit/lines';

const girl = 0;
const news = 1;

/** The news, what she says to each thing that gets a note, what she did not think of, and why two take none yet. */
export const lines = {
  breaksNews: say(news, '紧急插播：沙暴带丧尸进城，先保命，剩钱再享受！', 23),
  hasCactus: say(girl, '仙人掌开花了，末日浪漫！', 12),
  hasSofa: say(girl, '真皮沙发！瘫着等末日过去！', 13),
  hasHotpot: say(girl, '末日第一顿，必须火锅！多放辣！', 15),
  hasScreen: say(girl, '八十寸大屏！就是没有信号！', 13),
  hasOutfit: say(girl, '这身真好看，可惜只有丧尸看！', 14),
  hasDoor: say(girl, '铁门一关，谁敲都说没人在家！', 14),
  hasEdges: say(girl, '镶了铁边，豪宅！', 8),
  hasFloor: say(girl, '钢板地面，地鼠也得绕路！', 12),
  hasWater: say(girl, '一整箱水！末日首富就是我！', 13),
  hasWall: say(girl, '墙补好了！比我的存款还结实！', 14),
  hasBed: say(girl, '新床！末日也要睡到中午！', 12),
  hasBoards: say(girl, '木板钉死窗户，再也不用擦玻璃了！', 16),
  isThirsty: say(girl, '什么都买了，没买水……', 11),
  findsLooseBricks: line(girl, '缝里还有碎砖，补不牢！'),
  hearsDripping: line(girl, '柜子里滴答滴答，先看看！'),
};
