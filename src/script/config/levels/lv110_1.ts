/*
 * Describes hiding under water so that the coach finds nobody.
 */
import { level } from '../record';

export default level({
  iconTitle: '水下憋气',
  level: '躲在水里，别让教练找到',
  icon: 'diving-mask',
  card: 'violet',
});
