import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '变装大赛',
  icon: icon('performing-arts'),
  card: 'yellow',
});
