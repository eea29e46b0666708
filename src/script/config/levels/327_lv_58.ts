/*
 * Asks who should get which thing after two souls have swapped.
 */
import { level } from '../record';

export default level({
  iconTitle: '老板变保姆',
  level: '灵魂换了，东西该给谁',
  icon: 'broom',
  card: 'violet',
});
