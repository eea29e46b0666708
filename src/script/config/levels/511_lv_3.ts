/*
 * Describes choosing what a boyfriend should reply to his angry girlfriend.
 */
import { level } from '../record';

export default level({
  iconTitle: '嘴硬的男友',
  level: '女友发火了，该怎么回话',
  icon: 'boxing-glove',
  card: 'blue',
});
