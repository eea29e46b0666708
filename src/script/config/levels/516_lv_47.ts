import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '颜色陷阱',
  level: '看老婆举的字，选它的颜色',
  answer:
    '只看颜色，别管写的是什么字：\n1.蓝：右边  2.红：左边\n3.黄：左边  4.绿：右边\n5.红：左边  6.红：右边\n7.蓝：右边  8.绿：左边\n9.黑：右边  10.黑：左边\n11.黄：右边  12.黑：右边',
  result: '眼睛是花了，好在不用睡沙发。',
  icon: icon('rainbow'),
  card: 'blue',
});
