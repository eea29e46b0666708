import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '姑妈来了',
  level: '姑妈句句扎心，怼回去',
  hint: '别服软，也别骂人，\n用她的道理堵她的嘴。',
  answer: '七次正确回答的位置依次是：\n1.第1个\n2.第3个\n3.第1个\n4.第2个\n5.第3个\n6.第1个\n7.第2个\n答对4次以上就能赢',
  result: '姑妈说明年还来，你说明年还在。',
  icon: icon('speaking-head'),
  card: 'orange',
});
