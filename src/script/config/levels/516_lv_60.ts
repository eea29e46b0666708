/*
 * Describes treating a grandmother to some comfort after lifelong hard work.
 */
import { level } from '../record';

export default level({
  iconTitle: '时髦老奶奶',
  level: '操劳一辈子，奶奶想享享福',
  icon: 'lobster',
  card: 'mint',
});
