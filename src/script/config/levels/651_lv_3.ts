/*
 * Words a puzzle about how the gods in heaven are related.
 */
import { level } from '../record';

export default level({
  iconTitle: '神仙家谱',
  level: '理清天上神仙的关系',
  icon: 'cloud',
  card: 'blue',
});
