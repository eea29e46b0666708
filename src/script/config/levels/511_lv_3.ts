import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '嘴硬的男友',
  level: '女友发火了，该怎么回话',
  hint: '话可以说得很霸道，\n事还得照她说的办。',
  answer: '选语气最硬、其实最听话的那句：\n1.第1个\n2.第2个\n3.第3个\n4.第3个\n5.第2个\n6.第1个\n7.第2个',
  result: '语气最硬，膝盖最软。',
  icon: icon('boxing-glove'),
  card: 'blue',
});
