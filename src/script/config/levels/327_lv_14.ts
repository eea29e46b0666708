import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '救命十道门',
  icon: icon('ring-buoy'),
  card: 'mint',
});
