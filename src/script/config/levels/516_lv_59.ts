/*
 * Asks what to wear to the funeral of an ex.
 */
import { level } from '../record';

export default level({
  iconTitle: '前任的葬礼',
  level: '前任领盒饭了，穿什么去送他',
  icon: 'wilted-flower',
  card: 'grey',
});
