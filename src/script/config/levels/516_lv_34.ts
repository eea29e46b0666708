import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '姐妹换人生',
  level: '姐妹换了人生，东西该给谁',
  answer:
    '左边是妹妹，右边是姐姐：\n1.化妆品：左边\n2.护肤品：右边\n3.书：右边\n4.遥控器：左边\n5.跑鞋：右边\n6.公文包：右边\n7.派对裙：左边\n8.小推车：右边\n9.汽水：左边\n10.手机：右边\n11.情书：左边\n12.烤肉：左边，别给右边',
  result: '人生能换，体重换不了。',
  icon: icon('love-letter'),
  card: 'yellow',
});
