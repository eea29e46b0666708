/*
 * Continues the red-moon story: identify who knocks, then drive it off.
 */
import { level } from '../record';

export default level({
  iconTitle: '红月亮真相',
  level: '弄清谁在敲门，赶走红月亮',
  icon: 'telescope',
  card: 'violet',
});
