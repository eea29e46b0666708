/*
 * Repeats the four-person impostor hunt in words, with a changed menu.
 */
import { level } from '../record';

export default level({
  iconTitle: '卧底又来了',
  level: '换了菜单，找出四人里的卧底',
  icon: 'cup-with-straw',
  card: 'orange',
});
