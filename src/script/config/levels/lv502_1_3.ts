/*
 * Sets the search for ten ducks hidden in a room.
 */
import { level } from '../record';

export default level({
  iconTitle: '十只鸭子',
  level: '找出房间里的十只鸭子',
  icon: 'duck',
  card: 'green',
});
