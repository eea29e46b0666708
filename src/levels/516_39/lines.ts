import { line } from '../toolkit/lines';

const elder = 0;
const younger = 1;
/** The same two, in the air or too full to get there. */
const elderAbove = 2;
const youngerAbove = 3;

export const lines = {
  elderThanks: line(elder, '谢师父！这丹有点烫嘴！'),
  youngerThanks: line(younger, '谢师父！还有草莓味吗？'),

  // What they answer when their master wants to come along.
  elderGotLess: line(elder, '才这几颗？您自己爬吧！'),
  elderGotMore: line(elderAbove, '嗝！超重了，飞不起来！'),
  elderFlies: line(elderAbove, '我先上去了，给您占座！'),
  youngerGotLess: line(younger, '师父偏心，我回家种地！'),
  youngerGotMore: line(youngerAbove, '头好晕，咋有三个师父？'),
  youngerFlies: line(youngerAbove, '天上满员，您等下一班！'),

  elderCalls: line(elder, '师父，还没问我呢！'),
  youngerCalls: line(younger, '师父，该问我了！'),
};
