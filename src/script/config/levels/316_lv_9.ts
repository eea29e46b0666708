import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '元宝改造家',
  level: '用元宝让穷书生翻身',
  hint: '拖一个元宝过去试试，\n小动物也想过好日子。',
  answer: '从元宝堆里拖出元宝，给每样东西一个：\n1.茅屋\n2.枯树\n3.毛驴\n4.小船\n5.油灯\n6.竹椅\n7.饭碗\n8.草鞋\n9.小猫\n10.书生',
  result: '书中自有黄金屋，元宝来得更快些。',
  icon: icon('coin'),
  card: 'violet',
});
