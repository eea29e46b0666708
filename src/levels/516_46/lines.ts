/*
 * Pairs each spoken line with the number of its speaker, and sets four of them in the order in
 * which the level class runs through them after right doors.
 */
import { say } from '../toolkit/lines';

/**
 * For this number bubbleOf returns the bubble she carries herself.
 */
const herself = 0;
const ending = 1;

export const lines = {
  needsToilet: say(herself, '憋不住啦！救命，厕所在哪？', 13),
  stillSeeks: say(herself, '没找对！快憋不住了', 9),
  betterNow: say(herself, '呼，好一点了', 6),
  foundIt: say(herself, '终于找到厕所了！', 8),
  isTooLate: say(herself, '没憋住！我的新裤子全毁了！', 13),
  sendsAway: say(ending, '看什么看，走开', 7),
  holdsOn: say(herself, '又能憋会儿了', 6),
  breathes: say(herself, '这口气续上了', 6),
  thanksBladder: say(herself, '膀胱谢谢你！', 6),
};

/** What she says after a right door, one after the other. */
export const reliefs = [lines.betterNow, lines.holdsOn, lines.breathes, lines.thanksBladder] as const;
