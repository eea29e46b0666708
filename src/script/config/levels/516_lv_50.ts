import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁在装穷',
  level: '试探两位家长，揪出装穷的',
  answer:
    '每试一样，就选出露富的那位：\n1.把遥控器拖到空调上：左边\n2.把付款码拖给家长：右边\n3.把扫地机器人拖给家长：左边\n4.把垃圾拖给家长：左边\n5.把牙杯拖给家长：右边\n6.把闹钟拖给家长：左边\n7.点家长的手：右边\n8.点家长的鞋子：右边',
  result: '装穷最难的一步，是忍住不开空调。',
  icon: icon('watch'),
  card: 'yellow',
});
