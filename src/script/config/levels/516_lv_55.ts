/*
 * Words the task of dressing up well for the divorce office.
 */
import { level } from '../record';

export default level({
  iconTitle: '民政局见',
  level: '离就离，打扮漂亮去民政局',
  icon: 'broken-heart',
  card: 'blue',
});
