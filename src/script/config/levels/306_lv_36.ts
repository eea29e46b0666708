import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '公堂断案',
  level: '升堂！查清嫌犯的底细',
  hint: '状纸上写的，反着听就对了。\n水、剪刀都是好证人。',
  answer:
    '先点开桌上的状纸，看完点一下收起。\n翠花：\n1.水桶拖给她，点洗出来的胡子\n2.点袖子，再点掉出来的烧鸡\n3.剪刀拖给她，点裙子里的囚服\n4.点裙边的鞋，再点露出来的大脚\n老王：\n5.点金链子\n6.点腰上的千里镜\n7.剪刀拖给他，点驼背里的官银\n8.先点掉草帽，再拖水桶，点洗黑的头发',
  result: '真相大白，惊堂木都拍累了。',
  icon: icon('balance-scale'),
  card: 'blue',
});
