/*
 * Describes escaping from a room while the woman watching looks away.
 */
import { level } from '../record';

export default level({
  iconTitle: '她在看着你',
  level: '趁她不注意，逃出这间屋',
  icon: 'eyes',
  card: 'grey',
});
