/*
 * Describes a tickling contest where faster teasing brings louder laughter.
 */
import { level } from '../record';

export default level({
  iconTitle: '憋笑挑战赛',
  level: '逗得越快，她笑得越大声',
  icon: 'feather',
  card: 'yellow',
});
