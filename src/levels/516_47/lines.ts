/*
 * Gives each spoken line its speaker number.
 */
import { say } from '../toolkit/lines';

/**
 * The three numbers follow the order of bubbles and mouths in the template.
 */
const wife = 0;
const opening = 1;
const ending = 2;

export const lines = {
  proposesGame: say(opening, '老公，我们来玩个游戏吧', 11),
  promisesPrize: say(opening, '全都选对了，我有惊喜哦', 11),
  asksColour: say(wife, '牌子上的字是什么颜色？', 11),
  praises: say(wife, '真棒！你答对啦', 7),
  isSorry: say(wife, '哎呀，没选对啦', 7),
  admires: say(ending, '老公你可太厉害了！', 9),
  banishes: say(wife, '两次都错！今晚你给我睡沙发去', 14),
};
