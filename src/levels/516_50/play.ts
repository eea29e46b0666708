/*
 * Lists the moves that solve the level: what to drag, where to drop it, or null for a bare tap,
 * and which side to accuse.
 */
import { type Question, questioning } from '../toolkit/families/suspects/play';

const tests: readonly Question[] = [
  ['item0', 'airconditioner', 'left'],
  ['item1', 'left/role', 'right'],
  ['item2', 'right/role', 'left'],
  ['item3', 'left/role', 'left'],
  ['item4', 'left/role', 'right'],
  ['item5', 'left/role', 'left'],
  ['left/role/recthnad', null, 'right'],
  ['right/role/rectshoe', null, 'right'],
];

export default questioning(tests);
