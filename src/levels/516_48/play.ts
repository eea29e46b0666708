import { type Question, questioning } from '../toolkit/families/suspects/play';
import type { Player } from '../toolkit/play/Player';

const tests: readonly Question[] = [
  ['item0', 'left/role', 'right'],
  ['item1', 'right/role', 'right'],
  ['item2', 'left/role', 'right'],
  ['item3', 'right/role', 'right'],
  ['item4', 'left/role', 'left'],
  ['tap', null, 'left'],
  ['left/role/rect2', null, 'right'],
  ['right/role/rect1', null, 'left'],
  ['left/role/rect3', null, 'right'],
];

/** A test may begin while the suspects still fade in, and nobody can judge whom he does not see. */
const look = (player: Player) =>
  player.until(() => ['left', 'right'].every((side) => player.find(`${side}/role/boby`).opacity === 255), 'a suspect is pale');

export default questioning(tests, look);
