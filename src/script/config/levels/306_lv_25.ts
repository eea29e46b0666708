/*
 * Gives the title, goal and card for 306_25; energy falls back to 3.
 */
import { level } from '../record';

export default level({
  iconTitle: '动物时装秀',
  level: '帮三只小动物打扮好',
  icon: 'frog',
  card: 'pink',
});
