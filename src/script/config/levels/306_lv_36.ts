/*
 * Supplies the texts for 306_36, which the list places ahead of 306_25.
 */
import { level } from '../record';

export default level({
  iconTitle: '公堂断案',
  level: '升堂！查清嫌犯的底细',
  icon: 'balance-scale',
  card: 'blue',
});
