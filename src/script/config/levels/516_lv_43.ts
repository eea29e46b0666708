import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '死对头网恋',
  level: '帮两个死对头打扮好见网友',
  answer:
    '左边是男人，右边是女人：\n1.给男人：先魔法棒，再束腰带\n2.给女人：先变身药水，再牛奶\n3.男士生发水：男人\n4.口红：女人\n5.眼镜蛇：男人\n6.生姜：女人\n7.西装：男人\n8.礼服：女人',
  result: '网恋对象就是死对头，明天还打不打？',
  icon: icon('heart-on-fire'),
  card: 'mint',
});
