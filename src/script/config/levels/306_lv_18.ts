/*
 * Supplies texts for bundle 306_18; its icon path becomes Icon/306_18.
 */
import { level } from '../record';

export default level({
  iconTitle: '奶奶变20岁',
  level: '让80岁的奶奶变回20岁',
  icon: 'old-woman',
  card: 'pink',
});
