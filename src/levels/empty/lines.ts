/*
 * Holds the level's two lines; speaker 0 is the template's `man`.
 */
import { say } from '../toolkit/lines';

const thinker = 0;

export const lines = {
  chooses: say(thinker, '选一个按钮试试看', 8),
  rejoices: say(thinker, '就是它！', 4),
};
