/*
 * Supplies a level's texts, which LevelConfig finds by file name or else throws.
 */
import { level } from '../record';

export default level({
  iconTitle: '红楼家谱',
  level: '理清贾府上下的关系',
  icon: 'hibiscus',
  card: 'yellow',
});
