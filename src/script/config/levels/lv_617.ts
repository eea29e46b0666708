/*
 * Describes making a goblin handsome before he enters the house.
 */
import { level } from '../record';

export default level({
  iconTitle: '哥布林变帅',
  level: '帮哥布林变帅，再进家门',
  icon: 'troll',
  card: 'blue',
});
