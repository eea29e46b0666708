import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '有钱真好',
  level: '用钞票解决全家的烦恼',
  hint: '旧的、破的都能换新，\n家里的人也需要花点钱。',
  answer: '从钱堆里拖出钞票，给每样一张：\n1.掉漆的墙\n2.旧电视\n3.破沙发\n4.风扇\n5.旧手机\n6.泡面\n7.地板\n8.自行车\n9.妻子\n10.丈夫',
  result: '钱不是万能的，但今天真的挺能的。',
  icon: icon('smiling-face-with-sunglasses'),
  card: 'pink',
});
