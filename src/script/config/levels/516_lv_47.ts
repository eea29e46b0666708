import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '颜色陷阱',
  level: '老婆举的字，是什么颜色',
  answer:
    '只看颜色，别管写的是什么字：\n1.蓝色：右边\n2.红色：左边\n3.黄色：左边\n4.绿色：右边\n5.红色：左边\n6.红色：右边\n7.蓝色：右边\n8.绿色：左边\n9.黑色：右边\n10.黑色：左边\n11.黄色：右边\n12.黑色：右边',
  result: '眼睛是花了，好在不用睡沙发。',
  icon: icon('rainbow'),
  card: 'blue',
});
