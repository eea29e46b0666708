import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '三国关系网',
  level: '理清刘备和大家的关系',
  icon: icon('crossed-swords'),
  card: 'orange',
});
