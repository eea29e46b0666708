/*
 * Words the task of handing out too much holiday homework.
 */
import { level } from '../record';

export default level({
  iconTitle: '作业分你一半',
  level: '假期作业太多，快分出去',
  icon: 'backpack',
  card: 'yellow',
});
