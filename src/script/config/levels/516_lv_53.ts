/*
 * Sets an orange cat's target weight: within 100 jin.
 */
import { level } from '../record';

export default level({
  iconTitle: '橘猫减肥记',
  level: '帮橘猫减到100斤以内',
  icon: 'cat-face',
  card: 'orange',
});
