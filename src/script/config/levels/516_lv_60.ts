import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '时髦老奶奶',
  level: '操劳一辈子，奶奶想享享福',
  answer:
    '别替奶奶省钱，把她滑到：\n1.假肢：右边\n2.棉大衣：右边\n3.看医生：左边\n4.海鲜大餐：左边\n5.仙丹：右边\n6.貂皮大衣：左边\n7.红色高跟鞋：右边\n8.新舞伴：右边',
  result: '墙上的爷爷，被她悄悄转了个面。',
  icon: icon('lobster'),
  card: 'mint',
});
