/*
 * Holds what is said in the three scenes, each line with its speaker and its recording. The tasks
 * pick lines by position: finds by the number of the ring, answers by the number of the button, so
 * the order inside these lists has to match the scenes.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/**
 * These numbers follow the speakers list of the scenes, where the trainee comes first and the
 * senior second.
 */
const trainee = 0;
const senior = 1;

/**
 * The number is text to keep its leading zero: '01' gives the recording 327_28_01.
 */
const line = (id: number, number: string, str: string): DialogLine => ({ id, str, audio: `327_28_${number}` });

/** By the dolphins' pool. */
export const pool = {
  start: [line(senior, '01', '新来的，今晚你喂海豚。'), line(senior, '02', '照着守则做，就不会少人。')],
  blackWater: [line(trainee, '03', '刚才有这个黑池子吗？')],
  thanks: [line(trainee, '04', '它打嗝了，还说谢谢？')],
  tooEarly: [line(senior, '05', '没到两点？先拿你垫垫！')],
  /** By the answer that was given. */
  answers: [[line(senior, '06', '找领导？我就是领导！')], [line(senior, '07', '不喂了？菜单上只剩你了！')]],
} as const;

/** In the sharks' hall. */
export const hall = {
  start: [line(trainee, '08', '鲨鱼馆里，鲨鱼呢？')],
  /** By the number of the find. */
  finds: [
    [line(trainee, '09', '前辈，你裤子里有条尾巴！')],
    [line(trainee, '10', '背鳍还能摘下来泡着？')],
    [line(trainee, '11', '叉子在滴红的……番茄酱？')],
    [line(trainee, '12', '鱼全挤在角落，躲谁呢？')],
    [line(trainee, '13', '这绿的，是抹茶吧？')],
  ],
  first: [line(senior, '14', '都看见了？那喂喂鲨鱼吧。')],
  firstAnswers: [[line(senior, '15', '别跑！你一跑，我就饿！')], [line(trainee, '16', '前辈，张嘴，啊——')]],
  second: [line(senior, '17', '真懂事！下班我捎你一程？')],
  secondAnswers: [
    [line(trainee, '18', '不用，我坐自己的游艇。'), line(senior, '19', '你一个实习生……有游艇？')],
    [line(senior, '20', '上车吧，座位在我胃里！')],
  ],
} as const;

/** On the yacht. */
export const cabin = {
  start: [line(trainee, '21', '总算安全了。谁在敲窗？')],
  closed: [line(trainee, '26', '隔着帘子，递给谁呀？')],
  plea: [line(senior, '22', '兄弟，帮我个忙行不行？')],
  answers: [[line(senior, '23', '不帮？那就拿你抵债！')], [line(senior, '24', '你真是好人，好吃的人！')]],
  end: [line(senior, '25', '三十年房贷，还清啦！')],
} as const;
