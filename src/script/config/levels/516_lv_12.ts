/*
 * Sets the search for a bride who truly loves the groom.
 */
import { level } from '../record';

export default level({
  iconTitle: '新娘别跑',
  level: '找出不嫌弃他的真爱新娘',
  icon: 'bouquet',
  card: 'pink',
});
