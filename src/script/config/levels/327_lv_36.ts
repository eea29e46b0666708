/*
 * Gives the card and task for tending seals by the rules.
 */
import { level } from '../record';

export default level({
  iconTitle: '海豹馆守则',
  level: '照着规则照顾海豹',
  icon: 'seal',
  card: 'mint',
});
