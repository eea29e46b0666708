/*
 * Words the task of returning things to a father's or son's era.
 */
import { level } from '../record';

export default level({
  iconTitle: '父子穿越',
  level: '把东西送回各自的年代',
  icon: 'bicycle',
  card: 'blue',
});
