/*
 * Sets the task of getting rid of ten sheets of homework.
 */
import { level } from '../record';

export default level({
  iconTitle: '作业消失术',
  level: '把10张作业通通处理掉',
  icon: 'memo',
  card: 'green',
});
