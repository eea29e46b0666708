import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** The bubbles: who speaks, and the board above the stage. */
export const bubbles = { zorbit: 0, quellix: 1, wimbly: 2, waiting: 3, fandro: 4, caption: 5 } as const;

const line = (number: number, str: string, who: keyof typeof bubbles = 'zorbit'): DialogLine => ({
  str,
  id: bubbles[who],
  audio: `327_46_${number}`,
});

/** Their lengths time the scenes. */
export const duelLines = {
  breathless: line(1, '对面太强，我缺氧了'),
  burns: line(2, '咳！真成喷火嗓'),
  powerCut: line(5, '各位观众，因为停电，本场比赛到此结束', 'caption'),
  singsOn: line(6, '没有音响？我就是音响', 'quellix'),
  phones: line(7, '喂？借个嗓子'),
  comesRunning: line(8, '我从山上跑来的！', 'wimbly'),
  breathes: line(9, '吸口纯氧，高音直上云霄'),
  rings: line(10, '摇铃摇人，谁来镇个场'),
  shines: line(12, '你有她闪？'),
  sucks: line(13, '润喉糖一含，天籁！'),
  growsYoung: line(14, '返老还童糖，我又回到三岁啦'),
  blows: line(15, '唢呐一响，什么高音都得给我让道'),
  scatters: line(18, '撒花开唱！'),
  signals: line(20, '穿云箭上天，全国歌迷来集合'),
  fansCome: line(21, '粉丝团，到！', 'fandro'),
} as const;

/** Muttered beside the show: nobody waits for these. */
export const asides = {
  quellix: '我不吃这套！',
  breathless: '先让我……喘口气……',
  snoring: '呼……别碰……我的金腰带……',
  tugged: '慢点扯……金牌会掉……',
  beltless: '嗯……还我金腰带……',
  dreaming: '润喉糖……在腰带后面……',
} as const;

/** The blanks count for how long a lyric stays. */
const lyric = (words: string, before = 4, after = 4): string => ' '.repeat(before) + words + ' '.repeat(after);

/** The clip of each song, and what the board shows of it. */
export const duelSongs = {
  high: ['327_46_cm', lyric('啊——我的高音已经飞过九重天啦')],
  sweet: ['327_46_mo', lyric('这嗓子甜得像蜜糖哎')],
  alone: ['327_46_opera_2', lyric('啊啊啊', 8, 9)],
  duckling: ['327_46_px', lyric('小鸭小鸭嘎嘎')],
  mountain: ['327_46_qzgy', lyric('山高水高，不如我高')],
  flowers: ['327_46_zf', lyric('鲜花都为我鼓掌')],
} as const;
