import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '双喜临门',
  level: '闺蜜一起出嫁，别穿错婚服',
  answer:
    '滑一下，两人就换位。让中式新娘站到：\n1.盘发：右边\n2.红妆：左边\n3.凤冠：左边\n4.红袜：右边\n5.团扇：左边\n6.绣花鞋：左边\n7.嫁衣：右边\n8.金项链：左边\n9.花轿：右边',
  result: '婚礼很完美，就是份子钱要给两份。',
  icon: icon('wedding'),
  card: 'mint',
});
