/*
 * Describes accompanying a girl step by step out of the mountains.
 */
import { level } from '../record';

export default level({
  iconTitle: '走出大山',
  level: '陪女孩一步步走出大山',
  icon: 'mountain',
  card: 'mint',
});
