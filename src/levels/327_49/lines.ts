import type { DialogLine } from '../toolkit/dialogue/DialogLine';

export const openingLine: DialogLine = { str: '开会！各就各位，名字念出声来！', audio: '327_49_0' };
export const closingLine: DialogLine = { str: '坐齐了！开会……讲啥来着', audio: '327_49_9' };
/** Of the one whom nobody can see. */
export const maskLine: DialogLine = { str: '只剩红鼻子了，没面具咋见人？', audio: '327_49_10' };

/** What the boss says to whoever sits right: each is what her name sounds like. */
export const seatedLines = {
  guonvshi: { str: '郭女士，甩锅呢？', audio: '327_49_1' },
  hainvshi: { str: '海女士，别嗨了！', audio: '327_49_2' },
  bainvshi: { str: '白女士，没白来！', audio: '327_49_4' },
  yinvshi: { str: '尹女士，看见你了', audio: '327_49_8' },
  fangnvshi: { str: '方女士，真大方！', audio: '327_49_3' },
  yunvshi: { str: '余女士，别摸鱼！', audio: '327_49_5' },
  xunvshi: { str: '徐女士，必须的！', audio: '327_49_6' },
  xianvshi: { str: '夏女士，别虾忙！', audio: '327_49_7' },
} satisfies Record<string, DialogLine>;

/** The names of the employees' nodes. */
export type EmployeeKey = keyof typeof seatedLines;
