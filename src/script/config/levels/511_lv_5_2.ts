import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '红月亮真相',
  level: '弄清谁在敲门，赶走红月亮',
  hint: '这回来的是真朋友。\n看月亮之前，先保护好眼睛。',
  answer:
    '1.点门，选“开门”，让闺蜜进来\n2.点纸条，看完规则后关上\n3.点开柜子，点墨镜\n4.把剪刀拖到兔子玩偶上，点里面的纸团，看完后关上\n5.点望远镜\n6.点红、绿两个按钮，再点红、蓝两个按钮',
  result: '还以为是梦，手机又亮了。',
  icon: icon('telescope'),
  card: 'violet',
});
