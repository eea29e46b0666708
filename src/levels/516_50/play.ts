import { plays } from '../toolkit/play/Player';
import { type Question, questioning } from '../toolkit/play/questioning';

const tests: readonly Question[] = [
  ['item0', 'airconditioner', 'left'],
  ['item1', 'left/role', 'right'],
  ['item2', 'right/role', 'left'],
  ['item3', 'left/role', 'left'],
  ['item4', 'left/role', 'right'],
  ['item5', 'left/role', 'left'],
  ['left/role/recthnad', null, 'right'],
];

/** One wrong name is enough, and yet all tests take place. */
export default plays({
  win: questioning([...tests, ['right/role/rectshoe', null, 'right']]).win,
  lose: questioning([['right/role/rectshoe', null, 'left'], ...tests]).win,
});
