/*
 * Describes the level listed between 316_15 and 316_21, with its card under Icon/316_14.
 */
import { level } from '../record';

export default level({
  iconTitle: '三个愿望',
  level: '满足三个人的小愿望',
  icon: 'wrapped-gift',
  card: 'mint',
});
