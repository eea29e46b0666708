/*
 * Sets the task of getting classmates back into their own seats.
 */
import { level } from '../record';

export default level({
  iconTitle: '对号入座',
  level: '让同学们坐回自己的座位',
  icon: 'chair',
  card: 'mint',
});
