/*
 * Sets the goal of 360 caught bottles to pay for a home.
 */
import { level } from '../record';

export default level({
  iconTitle: '瓶子攒出家',
  level: '接瓶子攒够360个，换新家',
  icon: 'recycling-symbol',
  card: 'mint',
});
