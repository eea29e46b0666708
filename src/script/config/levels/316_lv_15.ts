/*
 * Supplies list and title texts for getting ten girls past security.
 */
import { level } from '../record';

export default level({
  iconTitle: '保安请放行',
  level: '帮10位姑娘通过保安',
  icon: 'police-officer',
  card: 'orange',
});
