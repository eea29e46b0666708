import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '奶奶过马路',
  level: '用8种办法帮奶奶过马路',
  icon: icon('vertical-traffic-light'),
  card: 'mint',
});
