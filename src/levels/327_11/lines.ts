import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** What each of the thirteen says about washing clothes. Those high on the wall have room for one line. */
export const remarks = {
  manInWall: { str: '别告诉房东！' },
  deliveryMan: { str: '洗好了，记得给五星！' },
  outside: { str: '雨水，免费！' },
  toilet: { str: '冲三遍了，你敢穿吗？' },
  manInShower: { str: '下次进来先敲门！' },
  airConditioner: { str: '不是漏水！' },
  fishTank: { str: '吐泡泡，我是专业的' },
  washingMachine: { str: '终于有人想起我了！' },
  child: { str: '妈，我用口水洗的！' },
  female: { str: '洗完了，工资结一下' },
  male: { str: '搓衣板嘛，我跪熟了' },
  kettle: { str: '一百度，细菌都哭了' },
  mopBucket: { str: '喵！我不是拖把！' },
} satisfies Record<string, DialogLine>;

/** From behind what is still shut, to whoever brings clothes there. */
export const closed = {
  door: { str: '谁呀？门没锁！' },
  windowNode: { str: '先开窗呀！' },
  bathroomDoor: { str: '里面有人！先敲敲门' },
  wall: { str: '先砸开墙！' },
} satisfies Record<string, DialogLine>;
export const taken: DialogLine = { str: '一件就够了！' };

/** The names of those who can wash. */
export type Washer = keyof typeof remarks;
