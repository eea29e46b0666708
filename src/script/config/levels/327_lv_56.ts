import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '混进怪物楼',
  level: '怪物要来查房，快藏好人类',
  answer:
    '第一间：小龙虾\n1.点开画和柜子\n2.把两根触角和尾巴拖给住户\n3.再把红汤拖给住户\n4.点开门按钮\n第二间：章鱼人\n1.把章鱼和水杯拖给住户\n2.点开门按钮\n第三间：绷带护士\n1.先拖剪刀，再拖护士服\n2.点开地板，把卷纸拖给住户\n3.点开门按钮',
  result: '检查员临走前问：第一间怎么这么香？',
  icon: icon('ogre'),
  card: 'grey',
});
