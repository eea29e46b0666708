/*
 * Describes grinding a rod of 2000 jin down to a needle.
 */
import { level } from '../record';

export default level({
  iconTitle: '铁杵磨成针',
  level: '把2000斤的铁棒磨成针',
  icon: 'sewing-needle',
  card: 'green',
});
