/*
 * Describes catching breath underwater in secret while villains wait ashore.
 */
import { level } from '../record';

export default level({
  iconTitle: '水底没气了',
  level: '歹徒在岸上，帮她偷偷换气',
  icon: 'bubbles',
  card: 'blue',
});
