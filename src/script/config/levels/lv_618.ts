/*
 * Sets the search for twelve bananas that are able to dance.
 */
import { level } from '../record';

export default level({
  iconTitle: '香蕉躲猫猫',
  level: '找出12根会跳舞的香蕉',
  icon: 'banana',
  card: 'violet',
});
