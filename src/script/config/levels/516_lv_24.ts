/*
 * Sets the defence of a home with just eight banknotes.
 */
import { level } from '../record';

export default level({
  iconTitle: '今晚有怪物',
  level: '只有八张钞票，守住这个家',
  icon: 'shield',
  card: 'orange',
});
