/*
 * Holds what is said and the five rounds of three picks. prompts and offers run side by side, so
 * an entry of the one introduces the same entry of the other, and both have to be reordered
 * together. The keys of offers are the ids that the controller switches on.
 */
import { say } from '../toolkit/lines';

const goblin = 0;
const wife = 1;

export const lines = {
  complains: say(goblin, '老婆不让我进门，说我丑到她了！', 15),
  isFull: say(goblin, '有点撑！', 4),
  seesMonster: say(goblin, '天哪，手机里有个妖怪！', 11),
  asksDrink: say(goblin, '先喝点什么？', 6),
  burns: say(goblin, '这水怎么是辣的？我浑身都冒火了！', 16),
  asksFood: say(goblin, '太瘦了，吃点啥好？', 9),
  asksFace: say(goblin, '脸也要整一整！', 7),
  isStung: say(goblin, '挺圆润的，就是有点疼！', 11),
  asksHair: say(goblin, '来点头发，要甜的！', 9),
  slicksBack: say(goblin, '丝滑背头，苍蝇都打滑！', 11),
  isShocked: say(goblin, '发型有了，人麻了', 8),
  asksClothes: say(goblin, '最后一步，穿哪件？', 9),
  isTycoon: say(goblin, '总裁来了，都让一让！', 10),
  delivers: say(goblin, '您好，您的外卖送到了！', 11),
  misfits: say(goblin, '不合身啊！', 5),
  returns: say(goblin, '老婆，我变帅了！', 8),
  doubts: say(wife, '你谁啊？我家哥布林再丑也比你强！', 16),
  welcomes: say(wife, '老公快进来！我还以为是明星走错门了！', 18),
  foams: say(goblin, '泡泡怎么冲不掉了？', 9),
};

/** Before each of the five picks. */
export const prompts = [lines.asksDrink, lines.asksFood, lines.asksFace, lines.asksHair, lines.asksClothes] as const;

/** What is on offer, by its name in the scene. */
export const offers = [
  { niulai: '牛奶', cafe: '咖啡', water: '辣椒水' },
  { hanbao: '汉堡', niupai: '牛排', ganzhe: '甘蔗' },
  { mifeng: '蜜蜂', pixie: '皮鞋', shouzhang: '按摩' },
  { xifashui: '洗发水', dian: '高压电', qiaokeli: '巧克力' },
  { xizhuang: '西装', lanyi: '蓝工服', lvyi: '绿毛衣' },
] as const;

/**
 * keyof on a union gives just the keys its members share, here none; the conditional takes the
 * rounds one at a time, so Pick becomes the union of the fifteen names.
 */
type Keys<T> = T extends unknown ? keyof T : never;
export type Pick = Keys<(typeof offers)[number]>;
