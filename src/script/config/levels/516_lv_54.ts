/*
 * Describes a double wedding where the gowns must not be mixed up.
 */
import { level } from '../record';

export default level({
  iconTitle: '双喜临门',
  level: '闺蜜一起出嫁，别穿错婚服',
  icon: 'wedding',
  card: 'mint',
});
