/*
 * Describes the second template of bundle 105, with its card under Icon/105_2.
 */
import { level } from '../record';

export default level({
  iconTitle: '百年新娘',
  level: '帮三个年代的新娘打扮',
  icon: 'woman-with-veil',
  card: 'pink',
});
