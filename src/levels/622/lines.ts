import { type Line, line, say } from '../toolkit/lines';

const burglar = 0;
const girl = 1;
const grandfather = 2;

export const lines = {
  demandsEntry: say(burglar, '开门！修水管，顺便修修保险箱', 14),
  sealsWithAdmirer: say(girl, '备胎就是用来堵漏的，稳！', 12),
  sealsWithGas: say(girl, '这味儿，警犬来了都哭', 10),
  sealsWithGrandfather: say(girl, '有我爷爷撑腰！', 7),
  callsAdmirer: say(girl, '追我的能排到楼下，派一个来挡门就够了', 18),
  guardsDoor: say(grandfather, '爷爷亲自看门！', 7),
  isBloated: say(girl, '嗝！肚子要造反了', 8),
  sealsWithSocks: say(girl, '三天没洗的袜子，比防盗门还管用', 15),
  sweats: line(girl, '吓得我脚心直冒汗，袜子都湿了！'),
  wantsPanels: line(girl, '光堆东西拦不住他，得先变成门板！'),
  isHard: line(girl, '这么硬，得找个东西砸开！'),
  wasStrong: line(grandfather, '想当年，爷爷也练过两下子！'),
  isWeak: line(girl, '我连瓶盖都拧不开，别指望我！'),
  invites: line(girl, '放凳子？他正好坐下等我！'),
};

/** How much of the door is done. */
export const progress = (layers: number): string => `门板 ${layers}/7`;

/** What she says to a layer on the door, by the name of its picture; the others go without saying. */
export const remarks: Readonly<Record<string, Line>> = {
  4: lines.sealsWithAdmirer,
  6: lines.sealsWithGrandfather,
  7: lines.sealsWithGas,
  8: lines.sealsWithSocks,
};
