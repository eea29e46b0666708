import type { Line } from '../toolkit/lines';

/** What she says to each thing and when she refuses one, the seconds that it stays, and its voices: the old woman's, the younger one's. */
const said = {
  radio: ['老歌一响，膝盖自己会跳舞！', 5, 6, 12],
  air: ['原来这就叫“冻龄”！', 2, 13, 13],
  photo: ['当年的我，美得皱纹都不敢长', 2, 7, 14],
  gun: ['突突突…把岁数都抖掉了！', 2, 26, 15],
  cosmetics: ['这不叫化妆，这叫旧房翻新', 4, 8, 16],
  clothes: ['衣服一千岁，我才二十！', 2, 17, 17],
  hoop: ['腰转细了，年纪转丢了', 2, 18, 18],
  hamburger: ['真香！吃饱了…好困…', 2, 9, 19],
  beef: ['嚼得动！假牙也是牙', 2, 10, 20],
  milkTea: ['全糖！甜得我…好困…', 2, 11, 21],
  noAir: ['开空调？我的老寒腿要报警！', 4, 1, 3],
  noClothes: ['这腰身，只够我套一条胳膊', 3, 2, 4],
  noHoop: ['现在转它，飞出去的是我', 4, 5, 5],
  changeBack: ['睡一觉又八十了？白折腾！', 4, 22, 22],
} as const satisfies Record<string, readonly [words: string, stay: number, old: number, younger: number]>;

export type Said = keyof typeof said;

/** Seconds in which a bubble comes and goes. */
const FADES = 1;

/** Each sentence twice, for its two voices. */
export const lines: readonly Line[] = Object.values(said).flatMap(([Text, stay, ...voices]) =>
  voices.map((voice) => ({ id: 0, Text, time: stay + FADES, clip: `lv306_18_${voice}` })),
);

export const lineOf = (what: Said, isOld: boolean): number => 2 * Object.keys(said).indexOf(what) + (isOld ? 0 : 1);
