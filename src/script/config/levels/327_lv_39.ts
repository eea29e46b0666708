/*
 * Words the search for people trying to slip into a bank.
 */
import { level } from '../record';

export default level({
  iconTitle: '银行门口',
  level: '找出所有想混进银行的人',
  icon: 'detective',
  card: 'green',
});
