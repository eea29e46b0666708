/*
 * Describes making up haunted-house actors before the doors are opened.
 */
import { level } from '../record';

export default level({
  iconTitle: '鬼屋化妆间',
  level: '给鬼屋演员打扮好，再开门',
  icon: 'lipstick',
  card: 'violet',
});
