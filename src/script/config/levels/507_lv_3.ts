/*
 * Describes spotting the pretender among dancers whose steps look the same.
 */
import { level } from '../record';

export default level({
  iconTitle: '舞会卧底',
  level: '舞步一模一样，谁在装样子',
  icon: 'man-dancing',
  card: 'yellow',
});
