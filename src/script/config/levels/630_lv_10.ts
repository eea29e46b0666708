import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '冒牌旅客',
  level: '安检开始，别放过冒牌货',
  answer:
    '按排队顺序，选对检查项目（按钮位置会变）：\n1.摘下口罩\n2.卸掉妆容\n3.检查刘海\n4.检查手臂\n5.检查上衣\n6.检查长裙\n7.掀开刘海\n8.摘下发带\n9.张开嘴巴\n10.脱掉鞋子',
  result: '十个旅客十个假，这趟车是专列吧？',
  icon: icon('luggage'),
  card: 'orange',
});
