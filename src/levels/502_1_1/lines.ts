import type { Mood } from '../../art/people';
import type { Line } from '../toolkit/lines';

/** Whose bubble it is: the guest's at the door, or the hero's. */
const [guest, hero] = [0, 1];
/** Not in a bubble, but in the bar below the scene. */
const bar = -1;

const say = (id: number, Text: string, voice: number | null): Line => ({ id, Text, time: 2, clip: voice === null ? null : `lv502_${voice}` });

/** In the order of the story; the clues of each guest follow his first words. */
export const lines: readonly Line[] = [
  say(bar, '半夜送粥，我可真够意思。', 1),
  say(bar, '点亮按钮，叫电梯', null),
  say(bar, '欢迎乘坐。本梯只载有缘人。', 2),
  say(guest, '兄弟，捎我一程？', 4),
  say(bar, '找到诡异之处', null),

  say(guest, '脸白？食堂半年没放油了。', 9),
  say(guest, '鞋让隔壁床穿去投胎了。', 6),
  say(guest, '怕我乱跑，另一头拴着床。', 7),
  say(guest, '停运三年？难怪等这么久！', 8),
  say(guest, '刚出冷柜，有点化冻。', 10),
  say(bar, '去负二楼，我冰箱没关。', 11),

  say(guest, '探病？来都来了，打一针吧。', 13),
  say(guest, '胸牌反了？反正不是我的。', 15),
  say(guest, '指甲长，拆线不用剪刀。', 16),
  say(guest, '生锈才好，给您补补铁。', 18),
  say(guest, '钟不走，我就永远不下班。', 14),
  say(guest, '后面那位？上一个补铁的。', 17),
  say(bar, '站好，扎到哪儿算哪儿～', 19),
  say(bar, '不打？那我先给您挂个号。', 20),

  say(guest, '磨蹭什么！让我进去！', 21),
  say(guest, '反了？我困得找不着嘴！', 22),
  say(guest, '番茄酱！我刚吃上一口饭！', 23),
  say(guest, '加班费倒着算，你懂不懂！', 25),
  say(guest, '我媳妇贴的，三天没回家了。', 24),
  say(guest, '实习生，缩在那儿不敢出声。', 26),
  say(bar, '算你有良心，往里站站。', 27),
  say(bar, '不让进？那你找护士去！', 28),
  say(guest, '小伙子，最后帮我个忙……', 29),
  say(bar, '医生下班了，粥也热好了。', 30),
  say(guest, '又见面啦，号给您挂好了！', 31),

  say(bar, '这电梯，话还挺多……', 3),
  say(hero, '大哥，你背后写着“冷藏”！', 12),
];

export const [OPENING, CALL, WELCOME] = [0, 1, 2];
export const SEARCH = 4;
export const PATIENT_LEAVES = 10;
export const [NURSE_IN, NURSE_OUT] = [17, 18];
export const [DOCTOR_IN, DOCTOR_OUT, DOCTOR_ASKS, MORNING] = [25, 26, 27, 28];
export const NURSE_AGAIN = 29;
export const [TALKATIVE, FROZEN] = [30, 31];

/** How the guest and the hero look while something is said, where that changes. */
export const looks: Readonly<Record<number, readonly [guest: Mood, hero: Mood]>> = {
  3: ['calm', 'calm'],
  5: ['sad', 'suspicious'],
  6: ['shy', 'shocked'],
  7: ['bored', 'suspicious'],
  8: ['angry', 'shocked'],
  9: ['delighted', 'scared'],
  10: ['calm', 'calm'],
  11: ['delighted', 'shy'],
  12: ['winking', 'suspicious'],
  13: ['happy', 'shocked'],
  14: ['delighted', 'scared'],
  15: ['furious', 'scared'],
  16: ['smug', 'crying'],
  17: ['happy', 'crying'],
  18: ['smug', 'hurt'],
  19: ['angry', 'shocked'],
  20: ['sleeping', 'suspicious'],
  21: ['furious', 'shocked'],
  22: ['angry', 'scared'],
  23: ['crying', 'sad'],
  24: ['bored', 'shy'],
  25: ['calm', 'happy'],
  26: ['angry', 'smug'],
  27: ['shy', 'calm'],
  29: ['happy', 'crying'],
  31: ['calm', 'shocked'],
};
