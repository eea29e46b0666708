import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '新娘别跑',
  level: '找出不嫌弃他的真爱新娘',
  icon: icon('bouquet'),
  card: 'pink',
});
