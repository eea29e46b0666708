import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '王妈的大餐',
  level: '帮王妈做一桌“减肥餐”',
  answer:
    '1.点开冰箱门，露出冰淇淋\n2.点开橱柜门，露出白糖\n3.把冰淇淋、柠檬、苦瓜、盐、臭豆腐、白糖、辣椒、芥末酱分别拖进八个盘子，换掉青菜\n4.别把鞋子放进盘子',
  result: '酸甜苦辣咸，王妈一样都没少放。',
  icon: icon('hot-pepper'),
  card: 'mint',
});
