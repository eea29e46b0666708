/*
 * Gives the texts for sending unruly children out of the living room.
 */
import { level } from '../record';

export default level({
  iconTitle: '熊孩子退散',
  level: '把客厅里的熊孩子请出去',
  icon: 'child',
  card: 'violet',
});
