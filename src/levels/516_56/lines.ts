import { say } from '../toolkit/lines';

const little = 0;
const leaving = 1;
const daughter = 2;
const father = 3;
const inTown = 4;

export const lines = {
  begsFather: say(little, '爸爸，别走嘛', 6),
  leavesForTown: say(leaving, '爸去城里挣大钱，你在家要听妈妈话！', 17),
  setsOut: say(daughter, '爸爸十年没回家，饭都凉了，我去找他！', 18),
  thanksMother: say(daughter, '妈，是你把我养大的，往后换我来养你！', 18),
  praisesWork: say(inTown, '靠自己的双手，娘俩也能发大财！', 15),
  callsFather: say(inTown, '爸爸，跟我回家吧', 8),
  forgotHer: say(father, '我失忆了，你是谁家的娃？', 12),
};

/** What mother calls after her from the hill, about the right thing and about the wrong one. */
export const calls = [
  ['买大三号，能穿到大学！', '那是我家的床单！'],
  ['鞋垫里缝了二十块钱！', '这是山，不是海！'],
  ['洗白了，差点认不出！', '这脸，唱大戏去啊？'],
  ['课本别拿去垫桌脚！', '山里哪来的信号！'],
  ['真俊！这点随我！', '老母鸡要来孵蛋啦！'],
  ['全村杀猪！考上啦！', '红薯能交学费吗？'],
  ['这包真大，能装下妈！', '背个竹筐，去赶集啊？'],
  ['哎！你把妈落下啦！', '骑扫帚，别超速！'],
] as const;
/** To whoever goes empty-handed. */
export const nothingTaken = '空着手走？快挑一样！';
/** The right and the wrong thing of each round. */
export const names = [
  ['校服', '床单'],
  ['运动鞋', '脚蹼'],
  ['香皂', '口红'],
  ['课本', '游戏机'],
  ['梳子', '鞭炮'],
  ['录取通知', '红薯'],
  ['背包', '竹筐'],
  ['车票', '扫帚'],
] as const;
/** What the daughter thinks of in the end: that mother is not there, that she had nothing to choose, or the first wrong thing. */
export const regrets = ['妈妈一个人\n留在了山里', '有一样\n没选上', ...names.map(([, thing]) => `拿错了：\n${thing}`)] as const;
/** When it gets dark before she has arrived. */
export const evening = '天黑啦，先回家吃饭！';
