/*
 * Describes stopping a train for ten passengers, with zero energy required.
 */
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '高铁等等我',
  level: '让高铁停下来，接上十位乘客',
  icon: 'high-speed-train',
  card: 'orange',
});
