/*
 * Introduces the red-moon story, whose task is surviving the night.
 */
import { level } from '../record';

export default level({
  iconTitle: '红月亮之夜',
  level: '天空变红了，想办法熬过今晚',
  icon: 'full-moon',
  card: 'pink',
});
