/*
 * Sets out the laundry level, whose task is washing everything dirty.
 */
import { level } from '../record';

export default level({
  iconTitle: '洗衣总动员',
  level: '把家里的脏衣服都洗干净',
  icon: 'soap',
  card: 'blue',
});
