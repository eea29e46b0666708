import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '挠痒痒惩罚',
  level: '挠得越快，她笑得越大声',
  result: '笑到最后的人，肚子最疼。',
  icon: icon('feather'),
  card: 'yellow',
});
