/*
 * Words an urgent search for the toilet that suits her.
 */
import { level } from '../record';

export default level({
  iconTitle: '十万火急',
  level: '憋不住了，帮她找对厕所',
  icon: 'toilet',
  card: 'yellow',
});
