/*
 * Describes chasing ten ghosts off the bed of a girl.
 */
import { level } from '../record';

export default level({
  iconTitle: '一床都是鬼',
  level: '赶走女孩床上的十只鬼',
  icon: 'bed',
  card: 'violet',
});
