import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** By their bubbles: who gives the orders, who is new here, and who has been a seal for too long. */
export const BOSS = 0;
export const KEEPER = 1;
const GUY = 2;

const line = (id: number, number: number, str: string): DialogLine => ({ id, str, audio: `327_36_${number}` });

/** By the pool. */
export const pool = {
  greets: [line(BOSS, 0, '新来的，海豹归你，我不下去。'), line(KEEPER, 1, '前辈，它们很凶吗？')],
  missesOne: [line(KEEPER, 3, '还有只小透明？在哪儿？')],
  findsOne: [line(KEEPER, 7, '原来球不是自己飘的！')],
  praises: [line(BOSS, 9, '它给你鼓掌？你比我强！')],
  /** To whoever breaks a rule. */
  tooEarly: [line(BOSS, 2, '钟都不看？它们最恨早饭！')],
  disobeyed: [line(BOSS, 5, '完了，又要多一只海豹！')],
} as const;

/** On the training ground. */
export const training = {
  wonders: [line(KEEPER, 10, '训练场里怎么有个漩涡？')],
  countsSeals: [line(KEEPER, 12, '谁倒了番茄汤？又多一只海豹！')],
  seesColleague: [line(KEEPER, 13, '海豹里面……有个同事？')],
  leaves: [line(KEEPER, 16, '我什么都没看见，再见！')],
  disobeyed: [line(BOSS, 11, '不守规矩？留下来当海豹！')],
  curious: [line(BOSS, 15, '这么好奇？你也穿一件！')],
} as const;

/** With the mermaid. */
export const stage = {
  greets: [line(BOSS, 17, '新来的，留下陪我一辈子吧！')],
  wantsToDance: [line(BOSS, 22, '有音响了！海豹还你，我要跳舞！')],
  thanks: [line(GUY, 23, '谢谢你！我当了三年海豹！')],
  blushes: [line(KEEPER, 24, '馆长，这朵花送你。'), line(BOSS, 25, '三百年了，头一回有人送花！')],
  ran: [line(BOSS, 19, '跑？我可是条鱼，游得比你快！')],
  argued: [line(BOSS, 20, '敢顶嘴？罚你顶球！')],
  danced: [line(BOSS, 21, '让我蹦迪？你看我有腿吗！')],
  /** To whoever wants a song too early. */
  isClosed: [line(KEEPER, 26, '幕布没开，点给谁听？')],
} as const;
