import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '见婆婆',
  level: '男友妈妈爱洋气，穿什么好',
  answer: '每次都把她滑到对的一边：\n1.小礼服：左边\n2.高跟鞋：右边\n3.珍珠项链：左边\n4.盘发：右边\n5.淡妆：右边\n6.小礼帽：左边\n7.白手套：左边',
  result: '婆婆很满意，当场要了同款链接。',
  icon: icon('womans-hat'),
  card: 'violet',
});
