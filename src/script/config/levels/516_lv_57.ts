import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '250分逆袭',
  level: '接书本躲手机，考到750分',
  answer: '1.按住女孩左右拖，接书本，躲手机，低于250分就输了\n2.过门时别松手：走“x1.5”或“+20”，没有就走“x1”，别碰“÷2”和“-50”\n3.攒到750分就赢了',
  result: '考到750分，妈妈的黑脸换成了红烧肉。',
  icon: icon('hundred-points'),
  card: 'yellow',
});
