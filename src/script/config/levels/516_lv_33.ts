import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁是师父',
  level: '一群徒弟里，哪位是师父',
  icon: icon('martial-arts-uniform'),
  card: 'yellow',
});
