/*
 * Words the task of getting a mother a new home with banknotes.
 */
import { level } from '../record';

export default level({
  iconTitle: '妈妈翻身记',
  level: '用钞票给妈妈换个新家',
  icon: 'couch-and-lamp',
  card: 'mint',
});
