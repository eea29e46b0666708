/*
 * Describes a search for 1288 yuan that a husband has hidden.
 */
import { level } from '../record';

export default level({
  iconTitle: '私房钱',
  level: '找出老公藏的1288元',
  icon: 'socks',
  card: 'green',
});
