/*
 * Describes testing two young men to find out who is the alien.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁是外星人',
  level: '试探两个小伙，揪出外星人',
  icon: 'alien',
  card: 'violet',
});
