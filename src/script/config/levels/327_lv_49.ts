/*
 * Words a seating puzzle in which name badges tell the places.
 */
import { level } from '../record';

export default level({
  iconTitle: '开会找座位',
  level: '看名牌，让员工坐对座位',
  icon: 'name-badge',
  card: 'green',
});
