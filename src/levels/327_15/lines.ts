import type { DialogLine } from '../toolkit/dialogue/DialogLine';

export const openingLine: DialogLine = { str: '这车从来不停！得想办法留住它！', audio: '327_15_00' };

/** What each passenger says about the way in which the train was stopped. */
export const passengerLines: Readonly<Record<number, DialogLine>> = {
  1: { str: '它蘑菇吃撑了，走不动啦', audio: '327_15_000_1' },
  2: { str: '冻住了，冷静冷静', audio: '327_15_001_1' },
  3: { str: '神龙，就求你刹个车', audio: '327_15_002_1' },
  4: { str: '车都跳累了，上车！', audio: '327_15_004' },
  5: { str: '大结局！司机也得看完', audio: '327_15_003' },
  6: { str: '我织的，捆十辆都行', audio: '327_15_005' },
  7: { str: '伞一撑，高铁也得飘', audio: '327_15_006' },
  8: { str: '狗狗招手，谁舍得走', audio: '327_15_007' },
  9: { str: '红内裤，也是红灯！', audio: '327_15_008' },
  10: { str: '时间停了，我先上车', audio: '327_15_009' },
};

/** What somebody says to whoever tries a thing in the wrong place. */
export const refusals = {
  tryTheTrain: { str: '别给我，给那辆车！', audio: '327_15_no_1' },
  tryTheTrunk: { str: '宝珠要在箱子里凑齐三颗', audio: '327_15_no_2' },
  askOthers: { str: '我不会用，问问别人吧', audio: '327_15_no_3' },
  lookUp: { str: '我用不上，往上看看？', audio: '327_15_no_4' },
  notTheTrain: { str: '车不吃这套，换个地方！', audio: '327_15_no_5' },
} as const satisfies Readonly<Record<string, DialogLine>>;
