/*
 * Sets the scene for hiding humans before monsters inspect the rooms.
 */
import { level } from '../record';

export default level({
  iconTitle: '混进怪物楼',
  level: '怪物要来查房，快藏好人类',
  icon: 'ogre',
  card: 'grey',
});
