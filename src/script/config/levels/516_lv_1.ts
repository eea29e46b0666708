/*
 * Describes finding ten helpers for a baby that won't stop crying.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁来带娃',
  level: '宝宝哭个不停，找十个帮手',
  icon: 'baby',
  card: 'pink',
});
