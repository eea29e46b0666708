/*
 * Describes a haunted house's trial run, with the boss coming to inspect.
 */
import { level } from '../record';

export default level({
  iconTitle: '鬼屋试营业',
  level: '老板来验收，快给演员化妆',
  icon: 'jack-o-lantern',
  card: 'blue',
});
