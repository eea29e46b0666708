/*
 * Presents an aquarium shift survived by following rules, at zero energy.
 */
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '海洋馆怪谈',
  level: '遵守规则，平安下班',
  icon: 'shark',
  card: 'blue',
});
