/*
 * Describes level 18, whose stored progress depends on that place in the list.
 */
import { level } from '../record';

export default level({
  iconTitle: '楼道监控',
  level: '看猫眼，找出来客的破绽',
  icon: 'video-camera',
  card: 'blue',
});
