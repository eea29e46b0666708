/*
 * Describes the level listed as 222_1, from which LevelConfig derives the name 222_lv_1.
 */
import { level } from '../record';

export default level({
  iconTitle: '奶奶过马路',
  level: '用8种办法帮奶奶过马路',
  icon: 'vertical-traffic-light',
  card: 'mint',
});
