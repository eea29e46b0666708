/*
 * Sets the search for twelve little bears hidden in the room.
 */
import { level } from '../record';

export default level({
  iconTitle: '小熊捉迷藏',
  level: '找出屋里藏着的12只小熊',
  icon: 'teddy-bear',
  card: 'pink',
});
