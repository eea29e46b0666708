/*
 * Holds the girl's replies, all tagged with index 0, which the controller picks by key.
 */
import { line } from '../toolkit/lines';

export const lines = {
  isHungry: line(0, '饭盛好了，菜呢？我能吃下一头牛！'),
  wantsMore: line(0, '还不够塞牙缝！'),
  isFull: line(0, '嗝！总算七分饱了！'),

  refusesGrain: line(0, '生稻谷？谁有尖嘴谁吃！'),
  refusesScissors: line(0, '剪菜可以，别剪我辫子！'),
  refusesWater: line(0, '我不渴，我饿！'),
  waits: line(0, '别瞎忙，我碗里缺菜！'),
};
