/*
 * Words the task of sneaking ten late pupils into class.
 */
import { level } from '../record';

export default level({
  iconTitle: '花式迟到',
  level: '帮十个迟到的同学溜进教室',
  icon: 'flying-saucer',
  card: 'blue',
});
