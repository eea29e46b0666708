import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁是外星人',
  level: '试探两个小伙，揪出外星人',
  answer:
    '每试一样，就选出不像地球人的那位：\n1.把合同拖给他们：右边\n2.把纸条拖给他们：右边\n3.把笔拖给他们：右边\n4.把眼罩拖给他们：右边\n5.把闹钟拖给他们：左边\n6.点水龙头：左边\n7.点裤腿：右边\n8.点头发：左边\n9.点手臂：右边',
  result: '外星人落网，破绽是没加过班。',
  icon: icon('alien'),
  card: 'violet',
});
