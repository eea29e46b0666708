import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '铁杵磨成针',
  level: '把2000斤的铁棒磨成针',
  icon: icon('sewing-needle'),
  card: 'green',
});
