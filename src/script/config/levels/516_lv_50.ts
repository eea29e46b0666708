/*
 * Words the test of two parents, one just pretending poverty.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁在装穷',
  level: '试探两位家长，揪出装穷的',
  icon: 'watch',
  card: 'yellow',
});
