import { questioning } from '../toolkit/play/questioning';

export default questioning([
  ['item0', 'airconditioner', 'left'],
  ['item1', 'left/role/role/boby', 'right'],
  ['item2', 'right/role/role/boby', 'left'],
  ['item3', 'left/role/role/boby', 'left'],
  ['item4', 'left/role/role/boby', 'right'],
  ['item5', 'left/role/role/boby', 'left'],
  ['left/role/recthnad', null, 'right'],
  ['right/role/rectshoe', null, 'right'],
]);
