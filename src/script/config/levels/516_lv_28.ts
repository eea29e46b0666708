/*
 * Words the hunt for a hundred million hidden at home.
 */
import { level } from '../record';

export default level({
  iconTitle: '一亿藏哪了',
  level: '家里藏着一个亿，快找出来',
  icon: 'old-key',
  card: 'green',
});
