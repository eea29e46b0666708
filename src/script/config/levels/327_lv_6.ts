/*
 * Provides card and task for putting together a shopping-trip outfit.
 */
import { level } from '../record';

export default level({
  iconTitle: '逛街穿搭',
  level: '帮女友搭配逛街的衣服',
  icon: 'dress',
  card: 'yellow',
});
