import { line } from '../toolkit/lines';

const elder = 0;
const younger = 1;
/** The same two, in the air or too full to get there. */
const elderAbove = 2;
const youngerAbove = 3;

/** The thanks for each pill, then what they answer when their master wants to come along. */
export const lines = [
  line(elder, '谢师父！这丹有点上头！'),
  line(younger, '谢师父！还有草莓味吗？'),
  line(elder, '才这几颗？您自己爬吧！'),
  line(elderAbove, '嗝！超重了，飞不起来！'),
  line(elderAbove, '我先上去了，给您占座！'),
  line(younger, '师父偏心，我回家种地！'),
  line(youngerAbove, '头好晕，咋有三个师父？'),
  line(youngerAbove, '天上满员，您等下一班！'),
];
