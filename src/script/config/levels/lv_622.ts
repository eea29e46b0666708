import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  energy: 2,
  iconTitle: '七层防盗门',
  level: '坏人要闯进来，快堵门',
  answer:
    '做出七块门板，都拖到门上：\n1.点手机\n2.把黄豆拖给姑娘\n3.把矿泉水拖到水泥上\n4.把拳套拖给画像\n5.用锤子砸开木箱\n6.用锤子砸开石头\n7.把姑娘的袜子拖走',
  result: '门是安全了，明天怎么出门呢？',
  icon: icon('hammer'),
  card: 'yellow',
});
