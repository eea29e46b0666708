/*
 * Holds what is said in the level, each line built by one helper that ties text, place, clip and
 * moods together. The guests' lines stay in a group of their own, because the template draws the
 * guest's head from the group a line belongs to, while `lines` merges the groups for the
 * controller. The controller later finds the moods by the text itself, so two lines with moods
 * must not share a text.
 */
import type { Mood } from '../../art/people';
import type { Line } from '../toolkit/lines';

/** Whose bubble it is: the guest's at the door, or the hero's. */
const [guest, hero] = [0, 1];
/** Not in a bubble, but in the bar below the scene. */
const bar = -1;

export interface Spoken extends Line {
  /** How the guest and the hero look meanwhile, where that changes. */
  readonly looks?: readonly [guest: Mood, hero: Mood];
}

/**
 * Without moods `looks.length` is 0, and spreading 0 adds no key, so the faces stay as they are.
 * With voice 4 and two moods the clip is `lv502_4`; a null voice gives a null clip, and the
 * subtitle is then shown in silence.
 */
const say = (id: number, Text: string, voice: number | null, ...looks: readonly [] | readonly [guest: Mood, hero: Mood]): Spoken => ({
  id,
  Text,
  time: 2,
  clip: voice === null ? null : `lv502_${voice}`,
  ...(looks.length && { looks }),
});

const opening = {
  bringsPorridge: say(bar, '半夜送粥，我可真够意思。', 1),
  callsLift: say(bar, '点亮按钮，叫电梯', null),
  welcomes: say(bar, '欢迎乘坐。本梯只载有缘人。', 2),
  talkativeLift: say(bar, '这电梯，话还挺多……', 3),
  search: say(bar, '找到诡异之处', null),
};

/** What the guests say, and what is said to them. */
export const patients = {
  asksForLift: say(guest, '兄弟，捎我一程？', 4, 'calm', 'calm'),
  pale: say(guest, '脸白？食堂半年没放油了。', 9, 'sad', 'suspicious'),
  barefoot: say(guest, '鞋让隔壁床借走，三年没还。', 6, 'shy', 'shocked'),
  redString: say(guest, '怕我乱跑，另一头拴着床。', 7, 'bored', 'suspicious'),
  outOfService: say(guest, '停运三年？难怪等这么久！', 8, 'angry', 'shocked'),
  melting: say(guest, '刚出冷柜，有点化冻。', 10, 'delighted', 'scared'),
  boards: say(bar, '我还没答应，他就进来了！', null, 'calm', 'shocked'),
  leaves: say(bar, '去负二楼，我冰箱没关。', 11, 'calm', 'calm'),
  frozen: say(hero, '大哥，你背后写着“冷藏”！', 12, 'calm', 'shocked'),
  cuff: say(guest, '袖口很正常，是我不正常。', 33, 'bored', 'suspicious'),
};
/**
 * The moods of `injects` are also used when time runs out: `onLost` takes the hero's face from
 * them.
 */
export const nurses = {
  offersInjection: say(guest, '探病？来都来了，打一针吧。', 13, 'delighted', 'shy'),
  badge: say(guest, '胸牌反了？反正不是我的。', 15, 'winking', 'suspicious'),
  nails: say(guest, '指甲长，拆线不用剪刀。', 16, 'happy', 'shocked'),
  rust: say(guest, '生锈才好，给您补补铁。', 18, 'delighted', 'scared'),
  stoppedClock: say(guest, '钟不走，我就永远不下班。', 14, 'furious', 'scared'),
  shadow: say(guest, '后面那位？上一个补铁的。', 17, 'smug', 'crying'),
  injects: say(bar, '站好，扎到哪儿算哪儿～', 19, 'happy', 'crying'),
  registers: say(bar, '不打？那我先给您挂个号。', 20, 'smug', 'hurt'),
  meetsAgain: say(guest, '又见面啦，号给您挂好了！', 31, 'happy', 'crying'),
};
export const doctors = {
  demandsIn: say(guest, '磨蹭什么！让我进去！', 21, 'angry', 'shocked'),
  mask: say(guest, '反了？我困得找不着嘴！', 22, 'sleeping', 'suspicious'),
  ketchup: say(guest, '番茄酱！我刚吃上一口饭！', 23, 'furious', 'shocked'),
  watch: say(guest, '加班费倒着算，你懂不懂！', 25, 'angry', 'scared'),
  notice: say(guest, '我媳妇贴的，三天没回家了。', 24, 'crying', 'sad'),
  shadows: say(guest, '实习生，缩在那儿不敢出声。', 26, 'bored', 'shy'),
  getsIn: say(bar, '算你有良心，先送我下楼。', 27, 'calm', 'happy'),
  getsNoLift: say(bar, '不让进？那你找护士去！', 28, 'angry', 'smug'),
  asksFavour: say(guest, '小伙子，最后帮我个忙……', 29, 'shy', 'calm'),
  morning: say(bar, '医生下班了，粥也热好了。', 30),
};

/**
 * On equal keys the later group would win silently, so a key must be unique across all four.
 */
export const lines = { ...opening, ...patients, ...nurses, ...doctors };
