import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '逛街穿搭',
  level: '帮女友搭配逛街的衣服',
  icon: icon('dress'),
  card: 'yellow',
});
