/*
 * Sets a housekeeper the task of getting ten locked doors open.
 */
import { level } from '../record';

export default level({
  iconTitle: '她又反锁了',
  level: '帮管家打开这十道门',
  icon: 'key',
  card: 'blue',
});
