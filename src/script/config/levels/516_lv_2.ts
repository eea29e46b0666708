/*
 * Presents a spooky meal where the note's rules must be followed.
 */
import { level } from '../record';

export default level({
  iconTitle: '钵钵鸡怪谈',
  level: '跟着规则纸条，一步别走错',
  icon: 'chicken',
  card: 'orange',
});
