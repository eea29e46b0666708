import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '午夜电梯',
  level: '深夜的电梯，看清谁能进来',
  hint: '护士的笑容别全信，\n医生的怪脾气可以忍忍。',
  answer:
    '第一趟：病人\n1.点亮电梯按钮\n2.点出五处诡异：惨白的脸、光着的脚、手上的红绳、墙上的通知、地上的湿脚印\n第二趟：护士\n1.点出五处诡异：反着的胸牌、长长的指甲、生锈的针筒、停走的挂钟、身后的黑影\n2.别让她进来\n第三趟：医生\n1.点出五处诡异：戴反的口罩、带血的手套、倒着走的手表、墙上的寻人启事、多出来的影子\n2.让他进来\n3.最后点第一个按钮',
  result: '下次看病，还是走楼梯吧。',
  icon: icon('elevator'),
  card: 'grey',
});
