import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '民政局见',
  level: '离就离，打扮漂亮去民政局',
  answer: '每次都把她滑到对的一边：\n1.小礼服：右边\n2.花墙：左边\n3.长靴：右边\n4.手提包：右边\n5.淡妆：左边\n6.长直发：左边\n7.离婚协议：右边',
  result: '他求再给个机会，她说请先取号。',
  icon: icon('broken-heart'),
  card: 'blue',
});
