import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '哭不出来',
  level: '帮她哭得最伤心，继承遗产',
  answer:
    '1.选黑衣服，别选红衣服\n2.听完遗嘱，把悲剧小说、辣椒、风油精、小男孩、洋葱拖给女孩\n3.点垃圾桶盖\n4.点手机，弹出来再点一下\n5.点开包，把里面的眼药水拖给女孩\n注意：别给她笑话书和爸爸的照片',
  result: '遗产归她，功劳归洋葱。',
  icon: icon('onion'),
  card: 'green',
});
