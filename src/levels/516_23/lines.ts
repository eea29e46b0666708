/*
 * Holds all that is said in this level, each entry tied to a speaker's number. The controller
 * picks entries by key, and the template passes the same object on. The numbers follow the order
 * of the template's bubbles.
 */
import { line } from '../toolkit/lines';

/**
 * First bubble, which the controller moves down as ghosts leave.
 */
const ghost = 0;
const television = 1;
const loudspeaker = 2;

export const lines = {
  // What the ghost on top says to each thing.
  hearsRooster: line(ghost, '鸡叫了！夜班下班！'),
  fearsStare: line(ghost, '这眼神！是我班主任！'),
  getsMoney: line(ghost, '够首付了！我买鬼屋去！'),
  smellsSocks: line(ghost, '这味道！鬼都待不住！'),
  fearsMask: line(ghost, '她比我还像鬼！告辞！'),
  getsTalisman: line(ghost, '别贴我！我不是冰箱！'),
  movesOut: line(ghost, '免房租？我连夜就搬！'),
  fearsSword: line(ghost, '桃木过敏！我先飘了！'),
  fearsFilm: line(ghost, '活人片太吓人了！撤！'),
  getsHandbag: line(ghost, '限量包！我出门显摆！'),
  wantsPhoto: line(ghost, '她醒了！快来拍合照！'),

  film: line(television, '恐怖片：活人来了！'),
  announcement: line(loudspeaker, '隔壁凶宅免租，先到先住！'),

  hushes: { ...line(ghost, '嘘！别吵醒她！', 1.3), clip: null },
  fearsCrow: line(ghost, '别惹那只鸡！它一叫我就得下班！'),
  needsNoMask: line(ghost, '我自带鬼脸，用不着戴！'),
  knowsNews: line(ghost, '刚广播过，耳朵都起茧了！'),
  hasNoSignal: line(ghost, '遥控我？我又没信号！'),
  areNoPeople: line(ghost, '限睡一人？我们又不是人！'),
};
