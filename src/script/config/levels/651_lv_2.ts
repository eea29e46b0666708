/*
 * Describes rushing a bed to hospital after a spider's bite.
 */
import { level } from '../record';

export default level({
  iconTitle: '狂奔的病床',
  level: '被蜘蛛咬了，快冲向医院',
  icon: 'ambulance',
  card: 'grey',
});
