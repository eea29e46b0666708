/*
 * Asks whether the parents are really poor, and calls for proof.
 */
import { level } from '../record';

export default level({
  iconTitle: '装穷的爸妈',
  level: '爸妈真的很穷吗？查一查',
  icon: 'gem-stone',
  card: 'blue',
});
