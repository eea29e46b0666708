/*
 * Describes eating one's way to beauty before the mother-in-law arrives.
 */
import { level } from '../record';

export default level({
  iconTitle: '吃出美人',
  level: '婆婆快到了，吃点什么变美',
  icon: 'cherries',
  card: 'green',
});
