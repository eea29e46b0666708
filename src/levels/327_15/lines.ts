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

interface Refusal {
  readonly byPassenger: DialogLine;
  /** For a thing that the train does not care about. */
  readonly forTrain: DialogLine;
}
const always = (line: DialogLine): Refusal => ({ byPassenger: line, forTrain: line });
const threePearls = always({ str: '宝珠要在箱子里凑齐三颗', audio: '327_15_no_2' });
/** What is said to whoever tries a thing in the wrong place, by the thing. */
export const refusals: Readonly<Record<string, Refusal>> = {
  mushroom: {
    byPassenger: { str: '我吃饱了，谁像朵蘑菇？', audio: '327_15_no_3' },
    forTrain: { str: '车没长嘴，给人吃吧！', audio: '327_15_no_4' },
  },
  audioNode: {
    byPassenger: { str: '我跳不动，谁整天听歌？', audio: '327_15_no_5' },
    forTrain: { str: '车不会跳舞，人会！', audio: '327_15_no_6' },
  },
  remoteControl: always({ str: '电视在哪儿？往上看看！', audio: '327_15_no_7' }),
  underpants: {
    byPassenger: { str: '我有得穿，挂高点试试？', audio: '327_15_no_8' },
    forTrain: { str: '车不穿内裤，挂高点试试？', audio: '327_15_no_9' },
  },
  dragonBall2: threePearls,
  dragonBall3: threePearls,
};
/** Everything else is for the train. */
export const tryTheTrain = always({ str: '别给我，给那辆车！', audio: '327_15_no_1' });
/** The station master's, who sleeps on. */
export const sleepsOn: DialogLine = { str: '呼……天塌了也别叫我！', audio: '327_15_no_10' };
