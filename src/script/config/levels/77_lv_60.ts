/*
 * Sets the search for ten cups that a girlfriend has hidden.
 */
import { level } from '../record';

export default level({
  iconTitle: '一屋子杯子',
  level: '找出女友藏的10个杯子',
  icon: 'hot-beverage',
  card: 'mint',
});
