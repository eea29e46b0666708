import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '午夜电梯',
  level: '深夜的电梯，看清谁能进来',
  icon: icon('elevator'),
  card: 'grey',
});
