import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '浴室门外',
  level: '有人敲浴室门，该怎么回答',
  answer: '装作什么都没发现，正确回答依次是：\n1.第1个\n2.第2个\n3.第1个\n4.第2个\n5.第1个\n6.第3个\n7.第3个\n8.第1个\n9.第2个\n10.第3个',
  result: '只要我装得够傻，坏人就猜不到我多聪明。',
  icon: icon('shower'),
  card: 'pink',
});
