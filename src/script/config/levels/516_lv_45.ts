import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '离婚前变美',
  level: '老公要离婚，帮她大变样',
  answer: '每次都把她滑到对的一边：\n1.连衣裙：右边\n2.丝袜：左边\n3.高跟鞋：右边\n4.名牌包：右边\n5.红唇妆：左边\n6.大波浪：左边\n7.跑车：右边',
  result: '他后悔了，她没空。',
  icon: icon('handbag'),
  card: 'pink',
});
