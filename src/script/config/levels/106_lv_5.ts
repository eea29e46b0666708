/*
 * Describes a level whose card is keyed Icon/106_5, the template name without "lv_".
 */
import { level } from '../record';

export default level({
  iconTitle: '三国关系网',
  level: '理清刘备和大家的关系',
  icon: 'crossed-swords',
  card: 'orange',
});
