/*
 * Describes bringing a stunt performer down to the ground unharmed.
 */
import { level } from '../record';

export default level({
  iconTitle: '高空特技',
  level: '帮特技演员平安落地',
  icon: 'scarf',
  card: 'mint',
});
