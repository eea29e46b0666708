import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const woman = 1;
const girl = 2;
const rescued = 3;

export const startDialog: DialogLine = { id: woman, str: '救命！书包里全是书！', audio: '327_14_000' };

/** What is said to a prop or by it: before it goes to work, while the door opens, or once the water has sunk. */
export const dialogMap: Readonly<Record<string, DialogLine & { readonly when: 'before' | 'meanwhile' | 'afterwards' }>> = {
  keyNode: { id: woman, str: '快点！水都到鼻子了！', audio: '327_14_002', when: 'afterwards' },
  shellNode: { id: woman, str: '呼——能喘气了', audio: '327_14_003', when: 'afterwards' },
  workerNode: { str: '好墙！我都舍不得拆', audio: '327_14_004', when: 'before' },
  wandNode: { str: '天灵灵，门灵灵，开！', audio: '327_14_005', when: 'before' },
  signNode: { str: '芝麻开门！', audio: '327_14_007', when: 'meanwhile' },
  potatoNode: { str: '土豆土豆，我是地瓜！', audio: '327_14_008', when: 'before' },
  crownNode: { str: '小青蛙戴王冠，呱呱当大官', audio: '327_14_009', when: 'meanwhile' },
};

export const mouthRefuseDialog: DialogLine = { str: '呸！塞牙！', audio: '327_14_006' };

export const girlDialog: readonly [question: DialogLine, sob: DialogLine] = [
  { id: girl, str: '1234乘5678，得几？', audio: '327_14_010' },
  { id: girl, str: '不会就不会，还打人……', audio: '327_14_010_1' },
];

export const endDialog: DialogLine = { id: rescued, str: '恩人，我该怎么报答你？', audio: '327_14_011' };
