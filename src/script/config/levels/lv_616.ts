/*
 * Describes a kappa's makeover into a husband who looks respectable.
 */
import { level } from '../record';

export default level({
  iconTitle: '河童变帅记',
  level: '帮河童变成体面的丈夫',
  icon: 'cucumber',
  card: 'yellow',
});
