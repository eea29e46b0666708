/*
 * Describes judging who may enter an elevator late at night.
 */
import { level } from '../record';

export default level({
  iconTitle: '午夜电梯',
  level: '深夜的电梯，看清谁能进来',
  icon: 'elevator',
  card: 'grey',
});
