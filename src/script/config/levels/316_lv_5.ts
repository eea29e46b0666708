/*
 * Provides title, icon and colour for an emergency call, without a task.
 */
import { level } from '../record';

export default level({
  iconTitle: '求救电话',
  icon: 'mobile-phone',
  card: 'green',
});
