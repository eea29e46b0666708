/*
 * Sets a streamer the task of finishing six dishes of food.
 */
import { level } from '../record';

export default level({
  iconTitle: '光盘挑战',
  level: '帮女主播把六道菜吃光',
  icon: 'hamburger',
  card: 'yellow',
});
