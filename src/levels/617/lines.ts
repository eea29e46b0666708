import { say } from '../toolkit/lines';

const goblin = 0;
const wife = 1;

export const lines = [
  say(goblin, '老婆不让我进门，说我丑到她了！', 15),
  say(goblin, '有点撑！', 4),
  say(goblin, '天哪，手机里有个妖怪！', 11),
  say(goblin, '先喝点什么？', 6),
  say(goblin, '这水怎么是辣的？我浑身都冒火了！', 16),
  say(goblin, '太瘦了，吃点啥好？', 9),
  say(goblin, '脸也要整一整！', 7),
  say(goblin, '挺圆润的，就是有点疼！', 11),
  say(goblin, '头发！我还缺头发！', 9),
  say(goblin, '丝滑背头，苍蝇都打滑！', 11),
  say(goblin, '发型有了，人麻了', 8),
  say(goblin, '最后一步，穿哪件？', 9),
  say(goblin, '总裁来了，都让一让！', 10),
  say(goblin, '您好，您的外卖送到了！', 11),
  say(goblin, '不合身啊！', 5),
  say(goblin, '老婆，我变帅了！', 8),
  say(wife, '你谁啊？我家哥布林再丑也比你强！', 16),
  say(wife, '老公快进来！我还以为是明星走错门了！', 18),
];

/** Before each of the five picks. */
export const prompts = [3, 5, 6, 8, 11] as const;
export const [OPENING, FULL, MIRRORED, HOT, STUNG, SILKY, SHOCKED, TYCOON, COURIER, MISFIT, PROUD, REJECTED, WELCOME] = [
  0, 1, 2, 4, 7, 9, 10, 12, 13, 14, 15, 16, 17,
] as const;

/** What is on offer, by its name in the scene. */
export const offers = [
  { niulai: '牛奶', cafe: '咖啡', water: '辣椒水' },
  { hanbao: '汉堡', niupai: '牛排', ganzhe: '甘蔗' },
  { mifeng: '蜜蜂', pixie: '皮鞋', shouzhang: '手掌' },
  { xifashui: '洗发水', dian: '高压电', qiaokeli: '巧克力' },
  { xizhuang: '西装', lanyi: '蓝工服', lvyi: '绿毛衣' },
] as const;

type Keys<T> = T extends unknown ? keyof T : never;
export type Pick = Keys<(typeof offers)[number]>;
