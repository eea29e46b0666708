import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '前任的葬礼',
  level: '前任领盒饭了，穿什么去送他',
  answer:
    '怎么喜庆怎么穿，把她滑到：\n1.红上衣：右边\n2.亮片裙：左边\n3.彩虹袜：右边\n4.浓妆：右边\n5.金项链：左边\n6.高跟鞋：左边\n7.大卷发：右边\n8.红玫瑰：右边',
  result: '导演喊停，前任坐起来领了盒饭。',
  icon: icon('wilted-flower'),
  card: 'grey',
});
