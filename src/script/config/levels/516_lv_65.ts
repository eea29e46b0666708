import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '水底没气了',
  level: '歹徒在岸上，帮她偷偷换气',
  answer:
    '每次都把她滑到对的一边：\n1.锦鲤：右边\n2.空瓶子：左边\n3.充气锤：右边\n4.铁管：右边\n5.玻璃罩：左边\n6.氧气瓶：左边\n7.水草：右边\n8.自产的气泡：右边\n9.不漏电的手机：左边',
  result: '感谢警察，也感谢那条锦鲤。',
  icon: icon('bubbles'),
  card: 'blue',
});
