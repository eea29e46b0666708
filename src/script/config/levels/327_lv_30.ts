/*
 * Poses the question which of three visitors really owns the home.
 */
import { level } from '../record';

export default level({
  iconTitle: '不速之客',
  level: '三位访客，谁才是真业主',
  icon: 'flashlight',
  card: 'grey',
});
