import { say } from '../toolkit/lines';

const burglar = 0;
const girl = 1;
const grandfather = 2;

export const lines = [
  say(burglar, '开门！查水表，顺便查查保险箱', 14),
  say(girl, '备胎就是用来堵漏的，稳！', 12),
  say(girl, '这味儿，警犬来了都哭', 10),
  say(girl, '有我爷爷撑腰！', 7),
  say(girl, '追我的能排到楼下，派一个来挡门就够了', 18),
  say(grandfather, '爷爷亲自看门！', 7),
  say(girl, '嗝！肚子要造反了', 8),
  say(girl, '三天没洗的袜子，比防盗门还管用', 15),
];

export const [OPENING, PHONED, PORTRAIT, FED] = [0, 4, 5, 6] as const;

/** What she says to a layer on the door, by the name of its picture; the others go without saying. */
export const remarks: Readonly<Record<string, number>> = { 4: 1, 6: 3, 7: 2, 8: 7 };
