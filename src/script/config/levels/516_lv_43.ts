/*
 * Words the makeover of two rivals who are to meet online dates.
 */
import { level } from '../record';

export default level({
  iconTitle: '死对头网恋',
  level: '帮两个死对头打扮好见网友',
  icon: 'heart-on-fire',
  card: 'mint',
});
