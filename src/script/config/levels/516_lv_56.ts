import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '千里寻爸',
  level: '进城找爸爸，要紧的都带上',
  answer:
    '每次都把女儿滑到对的一边：\n1.校服：右边\n2.运动鞋：左边\n3.香皂：左边\n4.课本：右边\n5.梳子：左边\n6.录取通知书：左边\n7.背包：右边\n8.车票：左边；趁它没落下，把妈妈拖到女儿身上',
  result: '车票买了两张，靠窗的那张给妈妈。',
  icon: icon('ticket'),
  card: 'violet',
});
