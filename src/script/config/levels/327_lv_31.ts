/*
 * Describes finding out whether a night visitor is human or monster.
 */
import { level } from '../record';

export default level({
  iconTitle: '深夜访客',
  level: '有人敲窗，查清是人还是怪',
  icon: 'sunglasses',
  card: 'violet',
});
