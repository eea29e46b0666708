import type { Mood } from '../../art/people';
import type { Line } from '../toolkit/lines';

/** What she says to each thing and when she refuses one, the seconds that it stays, its voices (the old woman's, the younger one's), her face. */
const said = {
  radio: ['老歌一响，膝盖自己会跳舞！', 5, 6, 12, 'delighted'],
  air: ['原来这就叫“冻龄”！', 2, 13, 13, 'delighted'],
  photo: ['当年的我，美得皱纹都不敢长', 2, 7, 14, 'delighted'],
  gun: ['突突突……把岁数都抖掉了！', 2, 26, 15, 'delighted'],
  cosmetics: ['这不叫化妆，这叫旧房翻新', 4, 8, 16, 'delighted'],
  clothes: ['衣服一千岁，越穿越年轻！', 2, 17, 17, 'delighted'],
  hoop: ['腰转细了，年纪转丢了', 2, 18, 18, 'delighted'],
  hamburger: ['真香！吃饱了……好困……', 2, 9, 19, 'sleeping'],
  beef: ['嚼得动！假牙也是牙', 2, 10, 20, 'delighted'],
  milkTea: ['全糖！甜得我……好困……', 2, 11, 21, 'sleeping'],
  noAir: ['等我二十多岁再吹，腿怕冷！', 4, 1, 3, 'angry'],
  noClothes: ['等我二十多岁再穿，腰太粗！', 3, 2, 4, 'angry'],
  noHoop: ['等我四十来岁，腰才转得动！', 4, 5, 5, 'angry'],
  remote: ['按我可没用，我又不制冷', 2, 28, 29, 'angry'],
  emptyCup: ['空的呀！甜的一喝就困', 2, 30, 31, 'angry'],
  fullCup: ['喝完准犯困，睡醒又八十！', 2, 32, 33, 'sleeping'],
  hugeBurger: ['别！吃饱就睡，一睡又八十！', 3, 36, 37, 'shocked'],
  noNap: ['可不敢睡，一睡又老回去！', 3, 34, 35, 'shocked'],
  changeBack: ['睡一觉又八十了？白折腾！', 4, 22, 22, 'crying'],
} as const satisfies Record<string, readonly [words: string, stay: number, old: number, younger: number, mood: Mood]>;

export type Said = keyof typeof said;

/** Seconds in which a bubble comes, and in which it goes. */
export const FADE = 0.5;

/** Each sentence twice, for its two voices. */
export const lines: readonly Line[] = Object.values(said).flatMap(([Text, stay, old, younger]) =>
  [old, younger].map((voice) => ({ id: 0, Text, time: stay + 2 * FADE, clip: `lv306_18_${voice}` })),
);

export const lineOf = (what: Said, isOld: boolean): number => 2 * Object.keys(said).indexOf(what) + (isOld ? 0 : 1);

export const moodOf = (what: Said): Mood => said[what][4];
