import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁是方丈',
  level: '一群和尚里，哪位是方丈',
  answer:
    '顺序随意，等和尚跑开再试下一样：\n1.把元宝、写真集、车钥匙、麻将拖给和尚们\n2.把袈裟拖进柴堆\n3.用锤子砸开破木板，再把佛珠拖给和尚们\n4.点一下和尚的鞋子\n5.点一下屋檐下的绳子\n6.千万别请他们吃鸡腿',
  result: '头都一样亮，还是被你认出来了。',
  icon: icon('prayer-beads'),
  card: 'yellow',
});
