/*
 * Words the task of making ten dancers jump with a speaker.
 */
import { level } from '../record';

export default level({
  iconTitle: '全家蹦起来',
  level: '用音响让十位舞王跳起来',
  icon: 'radio',
  card: 'yellow',
});
