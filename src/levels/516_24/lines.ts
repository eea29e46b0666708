/*
 * Holds everything the girl says, keyed by occasion. The controller picks a line by its key or,
 * when a note lands, by the item's id.
 */
import { line } from '../toolkit/lines';

const girl = 0;

/**
 * Position matters for the first ten: the door has id 3, so its note speaks the fourth line,
 * `chain`. Add new entries after `lid`.
 */
export const lines = {
  // What she says to each thing that gets a note, in their order.
  dress: line(girl, '公主裙真美，可怪物不看脸！'),
  catGuards: line(girl, '工资到账，猫保安上岗！'),
  cheese: line(girl, '奶酪堵洞，老鼠自己来守！'),
  chain: line(girl, '锁得太牢，我也出不去了！'),
  newPillow: line(girl, '枕头真软，可我哪敢睡？'),
  cement: line(girl, '水泥抹平，地底怪成了地基！'),
  newCarpet: line(girl, '谢绝怪物！幸好他们识字！'),
  fullFridge: line(girl, '冰箱满了，能守到过年！'),
  bars: line(girl, '装上铁栏，怪物像在坐牢！'),
  lid: line(girl, '井盖太重，怪物改练举重！'),

  isAfraid: line(girl, '怪物要来了！我怕黑，更怕饿！'),
  starves: line(girl, '门窗都守住了，肚子没守住！'),

  tileIsLoose: line(girl, '烂砖还翘着，水泥往哪儿抹？'),
  doorHasHole: line(girl, '门都快散架了，锁了也白锁！'),
  sparesDoor: line(girl, '门够破了，别再砸了！'),
  savesMoney: line(girl, '这里不用花钱，省着点！'),
  plankAlone: line(girl, '门钉牢了！可还没上锁！'),
  plankIsSmall: line(girl, '木板太小，这儿挡不住！'),
  pigIsEmpty: line(girl, '别砸！猪早就空了！'),
  catStays: line(girl, '猫保安只守窗，不管别处！'),
};
