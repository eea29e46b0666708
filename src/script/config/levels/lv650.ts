import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '开始寻宝',
  level: '找出藏起来的12件宝贝',
  icon: icon('magnifying-glass-tilted-left'),
  card: 'yellow',
});
