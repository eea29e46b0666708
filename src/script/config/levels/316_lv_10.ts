/*
 * Describes level 21; its result text is left out and so becomes ''.
 */
import { level } from '../record';

export default level({
  iconTitle: '军训开小差',
  level: '找出队伍里的10个怪人',
  icon: 'military-helmet',
  card: 'yellow',
});
