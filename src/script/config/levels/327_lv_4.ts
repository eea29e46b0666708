import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '三色节拍',
  result: '歌停了，你的手指还在跳舞。',
  icon: icon('mirror-ball'),
  card: 'violet',
});
