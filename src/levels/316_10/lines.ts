/*
 * Holds the six drill commands as voiced lines, keyed by number and all spoken by speaker 0.
 */
import { voiced } from '../toolkit/316/EntityCtrl';

const sergeant = 0;

export const lines = voiced('lv316_10_', 1, {
  command_1: [sergeant, '立正！谁歪谁加练！'],
  command_2: [sergeant, '向左转！端碗那边！'],
  command_3: [sergeant, '蹲下！腿麻也忍着！'],
  command_4: [sergeant, '稍息！没叫你们休息！'],
  command_5: [sergeant, '抬手敬礼！不是挡太阳！'],
  command_6: [sergeant, '齐步走！别顺拐！'],
});
