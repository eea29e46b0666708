/*
 * Describes level 20, the last of four neighbouring 306 entries in the list.
 */
import { level } from '../record';

export default level({
  iconTitle: '大哥别哭',
  level: '找出让大哥痛哭的10件事',
  icon: 'loudly-crying-face',
  card: 'pink',
});
