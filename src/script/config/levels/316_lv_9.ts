/*
 * Words the task of lifting a poor scholar up with gold ingots.
 */
import { level } from '../record';

export default level({
  iconTitle: '元宝改造家',
  level: '用元宝让穷书生翻身',
  icon: 'coin',
  card: 'violet',
});
