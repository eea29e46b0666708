import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '亲戚怎么叫',
  level: '把一大家子亲戚排好',
  icon: icon('busts-in-silhouette'),
  card: 'orange',
});
