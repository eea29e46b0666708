/*
 * Describes transforming a wife whose husband is asking for a divorce.
 */
import { level } from '../record';

export default level({
  iconTitle: '离婚前变美',
  level: '老公要离婚，帮她大变样',
  icon: 'handbag',
  card: 'pink',
});
