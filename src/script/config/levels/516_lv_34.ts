/*
 * Describes giving things to the right one of two swapped sisters.
 */
import { level } from '../record';

export default level({
  iconTitle: '姐妹换人生',
  level: '姐妹换了人生，东西该给谁',
  icon: 'love-letter',
  card: 'yellow',
});
