/*
 * Words a search for twelve odd things in one room.
 */
import { level } from '../record';

export default level({
  iconTitle: '哪里不对劲',
  level: '屋里有12处不对劲，找出来',
  icon: 'magnifying-glass-tilted-left',
  card: 'yellow',
});
