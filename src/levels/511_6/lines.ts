import type { Line } from '../toolkit/lines';

const she = 0;
const he = 1;
const said = (id: number, Text: string, clip: string): Line => ({ id, Text, clip: `lv511_6_${clip}` });

/** The names on the cards: dishes, places, outfits and shows. */
export const cardlabelData = [
  ['臭豆腐', '牛排', '泡面'],
  ['江边', '网吧', '公司'],
  ['雨衣', '熊猫装', '礼服'],
  ['小提琴', '广场舞', '唢呐'],
] as const;

const story = [
  [she, '今天是纪念日！你饿不饿？'],
  [he, '我……应该饿吗？'],
  [she, '自己的胃，还要问我？'],
  [he, '饿！饿得能啃月亮！'],
  [he, '其实，不太饿……'],
  [she, '不，你饿！'],
  [she, '你今晚跟牌过去吧！'],
  [he, '醒醒！你啃的是枕头！'],
] as const;
const prompts = ['今天全听牌的！先抽吃什么！', '菜有了，去哪儿吃？', '换身衣服，穿什么？', '最后，看什么表演？'];
const selectdata = [
  ['臭豆腐？那还亲不亲了？', '烛光牛排！算你懂我！', '泡面啊……能加个蛋吗？'],
  ['江风一吹，刘海都浪漫！', '网吧？行吧，要连坐。', '带我来加班？！'],
  ['雨衣？你请我淋雨呀？', '你让我当国宝？！', '今晚的月亮，是我！'],
  ['一拉，心都化了！', '阿姨，也带我一个……', '谁家娶媳妇？！'],
];

/** The story, what she asks in each round, and what she says to each card. */
export const lines = [
  ...story.map(([who, text], i) => said(who, text, `${i + 1}`)),
  ...prompts.map((text, i) => said(she, text, `${i + 9}`)),
  ...selectdata.flatMap((texts, round) => texts.map((text, card) => said(she, text, `${round}_${card}`))),
];
