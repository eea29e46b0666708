/*
 * Holds what fox and rabbit say, each line tagged with an index that matches an entry in the
 * template's bubbles and speakers. The controller sorts the replies into less, more and even for
 * each animal.
 */
import { line } from '../toolkit/lines';

const fox = 0;
const rabbit = 1;
/** The same two, once they are asked to repay what was done for them. */
const foxAnswers = 2;
const rabbitAnswers = 3;

/**
 * The GotLess lines keep the plain index; only GotMore and Repays use the second one.
 */
export const lines = {
  foxThanks: line(fox, '又美了一分，等我变身！'),
  rabbitThanks: line(rabbit, '蹦蹦！这份恩我记账了！'),

  foxComplains: line(fox, '偏心！兔子比我多！'),
  rabbitComplains: line(rabbit, '偏心！狐狸比我多！'),

  foxGotLess: line(fox, '才给这点？变身取消！'),
  foxGotMore: line(foxAnswers, '嗝！吃太撑，变成球了！'),
  foxRepays: line(foxAnswers, '变身失灵了，先送您一锅鸡汤！'),
  rabbitGotLess: line(rabbit, '你偏心狐狸，萝卜没了！'),
  rabbitGotMore: line(rabbitAnswers, '嗝！报恩下辈子再说吧！'),
  rabbitRepays: line(rabbitAnswers, '一车萝卜，够你啃三年！'),

  rabbitAsks: line(rabbit, '恩人，养我吧，我会报恩！'),
  foxAsks: line(fox, '我更会！我能变大美女！'),

  foxRefuses: line(fox, '金币给我的东西，一样一枚！'),
  rabbitRefuses: line(rabbit, '我的东西，一样一枚就够！'),

  foxCalls: line(fox, '轮到我报恩了，快点我！'),
  rabbitCalls: line(rabbit, '还有我！我也要报恩！'),
};
