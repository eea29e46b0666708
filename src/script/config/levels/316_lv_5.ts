import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '求救电话',
  icon: icon('mobile-phone'),
  card: 'green',
});
