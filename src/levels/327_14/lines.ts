import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const woman = 1;
const girl = 2;
const rescued = 3;

export const startDialog: DialogLine = { id: woman, str: '救命！书包里全是书！', audio: '327_14_000' };

/** What is said to a prop or by it: before it goes to work, while the door opens, or once the water has sunk. */
export const dialogMap: Readonly<Record<string, DialogLine & { readonly when: 'before' | 'meanwhile' | 'afterwards' }>> = {
  keyNode: { id: woman, str: '快点！我的袜子全湿了！', audio: '327_14_002', when: 'afterwards' },
  shellNode: { id: woman, str: '呼——能喘气了', audio: '327_14_003', when: 'afterwards' },
  workerNode: { str: '好墙！看我一块块拆', audio: '327_14_004', when: 'before' },
  wandNode: { str: '天灵灵，门灵灵，开！', audio: '327_14_005', when: 'before' },
  signNode: { str: '芝麻开门！', audio: '327_14_007', when: 'meanwhile' },
  potatoNode: { str: '土豆土豆，我是地瓜！', audio: '327_14_008', when: 'before' },
  crownNode: { str: '小青蛙戴王冠，呱呱当大官', audio: '327_14_009', when: 'meanwhile' },
};

/** What each door says to whatever does not open it. */
export const doorDialog: readonly DialogLine[] = [
  { str: '轻点！哦不，使点劲！', audio: '327_14_door0' },
  { str: '这玩意儿塞不进锁眼', audio: '327_14_door1' },
  { str: '我只认大海的声音', audio: '327_14_door2' },
  { str: '别炸别砸！拆墙找行家', audio: '327_14_door3' },
  { str: '没点法力，揭不开我', audio: '327_14_door4' },
  { str: '呸！塞牙！', audio: '327_14_006' },
  { str: '口令不对！要四个字的', audio: '327_14_door6' },
  { str: '喂？我只和土豆说话', audio: '327_14_door7' },
  { str: '青蛙没人亲，哪来的王冠？', audio: '327_14_door8' },
];
/** What she says to things that are no use to her. */
export const notMeDialog: DialogLine = { id: woman, str: '别给我，给门！', audio: '327_14_012' };

export const girlDialog: readonly [question: DialogLine, sob: DialogLine] = [
  { id: girl, str: '1234乘5678，得几？', audio: '327_14_010' },
  { id: girl, str: '不会就不会，别挠我……', audio: '327_14_010_1' },
];

export const endDialog: DialogLine = { id: rescued, str: '恩人，我该怎么报答你？', audio: '327_14_011' };
