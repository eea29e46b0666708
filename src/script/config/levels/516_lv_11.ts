import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '吃出美人',
  level: '婆婆快到了，吃点什么变美',
  answer:
    '吃什么，就像什么：\n1.脸型：第2个，鹅蛋\n2.五官：第1个，樱桃\n3.运气：第1个，花生\n4.腰：第2个，黄瓜\n5.腿：第2个，法棍\n6.头发：第3个，黑芝麻糊\n7.皮肤：第1个，牛奶',
  result: '幸好没人端上来一盘土豆。',
  icon: icon('cherries'),
  card: 'green',
});
