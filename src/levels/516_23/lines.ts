import { line } from '../toolkit/lines';

const ghost = 0;
const television = 1;
const loudspeaker = 2;

/** What the ghost on top says to each thing, then the two machines, and what it says to noise. */
export const lines = [
  line(ghost, '鸡叫了！夜班下班！'),
  line(ghost, '这眼神！是我班主任！'),
  line(ghost, '够首付了！我买坟去！'),
  line(ghost, '这味道！我又死一次！'),
  line(ghost, '她比我还像鬼！告辞！'),
  line(ghost, '别贴我！我不是冰箱！'),
  line(ghost, '免房租？我连夜就搬！'),
  line(ghost, '桃木过敏！我先飘了！'),
  line(ghost, '活人片太吓人了！撤！'),
  line(ghost, '限量包！我出门显摆！'),
  line(ghost, '她醒了！快来拍合照！'),
  line(television, '恐怖片：活人来了！'),
  line(loudspeaker, '隔壁凶宅免租，先到先住！'),
  { ...line(ghost, '嘘！别吵醒她！', 1.3), clip: null },
];
