/*
 * Presents life choices for a girl who wants to leave the mountains.
 */
import { level } from '../record';

export default level({
  iconTitle: '人生选择题',
  level: '山里女孩想出去，帮她选',
  icon: 'graduation-cap',
  card: 'orange',
});
