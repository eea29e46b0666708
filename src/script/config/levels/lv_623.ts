/*
 * Words the defence of a doomsday hut with eight banknotes.
 */
import { level } from '../record';

export default level({
  iconTitle: '末日小屋',
  level: '用8张钞票守住这间屋',
  icon: 'derelict-house',
  card: 'blue',
});
