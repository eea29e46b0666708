/*
 * Fills in a costume contest's card and leaves the task out.
 */
import { level } from '../record';

export default level({
  iconTitle: '变装大赛',
  icon: 'performing-arts',
  card: 'yellow',
});
