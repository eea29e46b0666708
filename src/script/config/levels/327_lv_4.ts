import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '三色节拍',
  icon: icon('mirror-ball'),
  card: 'violet',
});
