/*
 * Describes barricading a door against intruders; entering requires two energy.
 */
import { level } from '../record';

export default level({
  energy: 2,
  iconTitle: '七层防盗门',
  level: '坏人要闯进来，快堵门',
  icon: 'hammer',
  card: 'yellow',
});
