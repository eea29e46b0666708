import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '水下憋气',
  level: '躲在水里，别让教练找到',
  answer: '1.点开柜门，露出里面的道具\n2.把气球、河豚、足球、吸管、小号、潜水镜、奶瓶、手套都拖给她\n注意：别用泳圈和臭袜子',
  result: '憋气冠军上岸，第一句话是：饿了。',
  icon: icon('diving-mask'),
  card: 'violet',
});
