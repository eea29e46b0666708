import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '她又反锁了',
  level: '帮管家打开这十道门',
  answer:
    '依次拖到最前面的门上：\n1.钥匙\n2.锤子\n3.扫把\n4.菜刀\n5.药水\n6.蜡烛\n7.门卡\n8.泡泡\n9.把管家的腿拉长，踢到门上\n10.点开窗帘，点走台灯，再用露出来的炸弹',
  result: '十道门全没了，装修队明天就到。',
  icon: icon('key'),
  card: 'blue',
});
