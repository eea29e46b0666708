import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '私房钱',
  level: '找出老公藏的1288元',
  hint: '浴室里能打开的都打开看看，\n墙上那道缝也很可疑。',
  answer:
    '左右拖动浴室，10处都要找到：\n1.点花盆、拖鞋、相框旁露出的钱\n2.点开浴帘、镜子、柜子、马桶盖、卷纸盒，再点里面的钱\n3.把锤子拖到墙缝上，砸开后点里面的钱\n4.点装满的脏衣篮',
  result: '他说浴室是最放松的地方，原来如此。',
  icon: icon('socks'),
  card: 'green',
});
