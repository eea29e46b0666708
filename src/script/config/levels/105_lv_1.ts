/*
 * Describes the first template of bundle 105; LevelConfig fills in energy 3.
 */
import { level } from '../record';

export default level({
  iconTitle: '古代新娘',
  level: '帮三个朝代的新娘梳妆',
  icon: 'folding-hand-fan',
  card: 'mint',
});
