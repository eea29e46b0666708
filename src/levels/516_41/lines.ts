import { line } from '../toolkit/lines';

const fox = 0;
const rabbit = 1;
/** The same two, once they are asked to repay what was done for them. */
const foxAnswers = 2;
const rabbitAnswers = 3;

/** The thanks for each coin, what comes of it, and how it begins. */
export const lines = [
  line(fox, '又美了一分，等我变身！'),
  line(rabbit, '蹦蹦！这份恩我记账了！'),
  line(fox, '才给这点？变身取消！'),
  line(foxAnswers, '嗝！吃太撑，变成球了！'),
  line(foxAnswers, '美女变不动，变只鸡行吗？'),
  line(rabbit, '你偏心狐狸，萝卜没了！'),
  line(rabbitAnswers, '嗝！报恩下辈子再说吧！'),
  line(rabbitAnswers, '一车萝卜，够你啃三年！'),
  line(rabbit, '恩人，养我吧，我会报恩！'),
  line(fox, '我更会！我能变大美女！'),
];
