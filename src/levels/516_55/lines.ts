import { say } from '../toolkit/lines';

const husband = 0;
const wife = 1;
const sorry = 2;
const rival = 3;

export const lines = {
  wantsDivorce: say(husband, '你天天穿着睡衣，睡觉都不换，离婚！', 17),
  accepts: say(wife, '明早九点，民政局见！', 10),
  begs: say(sorry, '老婆我错了！再给我一次机会吧', 14),
};

/** What the rival has seen: the first mistake. */
export const gloats = [
  say(rival, '姐姐，衣服怎么没选对？他归我啦！', 16),
  say(rival, '姐姐，背景怎么没选对？他归我啦！', 16),
  say(rival, '姐姐，鞋子怎么没选对？他归我啦！', 16),
  say(rival, '姐姐，包包怎么没选对？他归我啦！', 16),
  say(rival, '姐姐，妆容怎么没选对？他归我啦！', 16),
  say(rival, '姐姐，发型怎么没选对？他归我啦！', 16),
  say(rival, '姐姐，协议怎么没带来？他归我啦！', 16),
];

/** The right and the wrong option of each round. */
export const names = [
  ['小礼服', '大花袄'],
  ['鲜花背景', '拆迁背景'],
  ['长靴', '兔子拖鞋'],
  ['小皮包', '编织袋'],
  ['淡妆', '戏台妆'],
  ['长直发', '爆炸头'],
  ['离婚协议', '爱心便当'],
] as const;

/** What the wedding photo thinks of each round: of the right choice, of the wrong one, and of none. */
export const thoughts = [
  ['咦，这位美女是谁？', '哈哈，被面成精了！', '睡衣配民政局，绝了'],
  ['她还自带花墙？！', '她这是要拆谁家？', '出门都懒得选背景'],
  ['腿怎么这么长了！', '兔子都替她脸红', '光脚也好意思去'],
  ['这包不是我买的呀', '离个婚，还搬家？', '两手空空，真省事'],
  ['我的心跳得好快……', '村里今晚唱大戏？', '脸都懒得洗，哈哈'],
  ['求你，别带协议来！', '跟插座吵架了吧？', '头发都懒得梳'],
  ['等等！我不想签啊！', '还给我送饭，嘿嘿', '协议都忘了带'],
] as const;

export const late = '民政局都下班啦，哈哈';
