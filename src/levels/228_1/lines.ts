import { line } from '../toolkit/lines';

/** Each line promises something, and says how it ended only when its picture is whole. */
export const song = [
  ['强哥抱猫看鬼片', '吓得开灯喊老娘'],
  ['小狗拎桶去钓鱼', '钓上一桶酸菜汤'],
  ['小熊划船去远方', '绳子还在桩上绑'],
  ['小猴吹打又弹唱', '隔壁邻居全关窗'],
] as const;

/** What is called out in the finished pictures. */
export const calls = ['几点了还看！', '水温刚刚好', '我先走一步', '再来一首？'] as const;

export const lines = {
  ratherWatches: line(0, '我看片，不钓鱼', 1.6),
  knowsFish: line(1, '鱼不吃这个', 1.6),
  cannotRow: line(2, '这个划不动', 1.6),
  wantsLight: line(3, '先开灯！开灯！', 1.6),
  wantsDark: line(0, '先放鬼片再开灯', 1.6),
};
/** What they say to things of another song, by the scenes. */
export const refusals = [lines.ratherWatches, lines.knowsFish, lines.cannotRow] as const;
