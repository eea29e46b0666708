/*
 * Describes out-crying the other mourners in order to inherit an estate.
 */
import { level } from '../record';

export default level({
  iconTitle: '哭不出来',
  level: '帮她哭得最伤心，继承遗产',
  icon: 'onion',
  card: 'green',
});
