/*
 * Asks which one in a group of monks is the abbot.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁是方丈',
  level: '一群和尚里，哪位是方丈',
  icon: 'prayer-beads',
  card: 'yellow',
});
