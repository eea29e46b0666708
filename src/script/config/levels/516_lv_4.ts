/*
 * Describes finding ten dishes that go well with a girl's rice.
 */
import { level } from '../record';

export default level({
  iconTitle: '干饭少女',
  level: '帮女孩找齐10道下饭菜',
  icon: 'cooked-rice',
  card: 'yellow',
});
