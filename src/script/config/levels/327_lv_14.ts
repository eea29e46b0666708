/*
 * Defines a ten-doors rescue card with zero energy and no task.
 */
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '救命十道门',
  icon: 'ring-buoy',
  card: 'mint',
});
