/*
 * Holds what is said in the level, each line tied to its speaker, under the keys by which the
 * controller looks it up.
 */
import { line } from '../toolkit/lines';

/**
 * The numbers follow the order of the speakers and bubbles in the template: the man first, then
 * the woman.
 */
const groom = 0;
const trueLove = 1;

export const lines = {
  // What he says to each of his traits.
  oldFlame: line(groom, '这是我前任，婚后她住隔壁！'),
  console: line(groom, '婚后我打游戏，你递水果！'),
  leg: line(groom, '这腿毛，冬天能当秋裤穿！'),
  creditCard: line(groom, '彩礼刷的卡，婚后你来还！'),
  toothbrush: line(groom, '传家牙刷，全家就这一把！'),
  garlic: line(groom, '来，新郎要亲吻新娘啦！'),
  alarmClock: line(groom, '别吵，睡到中午再拜堂……'),
  broom: line(groom, '家务你们包，我负责指挥！'),
  bill: line(groom, '婚礼AA，你先把账结了！'),
  hair: line(groom, '头发是租的，五点前得还！'),

  isBald: line(trueLove, '巧了，我的头发也是租的！'),

  passesOn: line(groom, '这活儿不归我，给新娘！'),
  wantsIt: line(groom, '这是我的宝贝，先给我！'),
  hidesMore: line(groom, '宝贝送完了，我身上还有惊喜！'),
  hasMore: line(groom, '还有招没使完呢，别停！'),
};
