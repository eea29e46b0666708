/*
 * Describes a security check that must not let fake travellers through.
 */
import { level } from '../record';

export default level({
  iconTitle: '冒牌旅客',
  level: '安检开始，别放过冒牌货',
  icon: 'luggage',
  card: 'orange',
});
