/*
 * Sets the card and task for pasting up ten blessing characters.
 */
import { level } from '../record';

export default level({
  iconTitle: '满屋贴福',
  level: '帮爷爷贴满10张福字',
  icon: 'red-paper-lantern',
  card: 'yellow',
});
