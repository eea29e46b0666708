import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '满屋贴福',
  level: '帮爷爷贴满10张福字',
  hint: '柜子和门后面都能贴。\n屋顶太暗，借镜子照一照。',
  answer:
    '倒计时结束前贴完：\n1.把福字拖到窗户、电视、沙发、花瓶、茶壶、小狗上\n2.给衣柜贴上福字，点开它，再贴里面的棉袄\n3.点开双开门，贴门后的米缸\n4.把镜子拖到光里，再贴露出来的吊灯',
  result: '福到了，连小狗都觉得自己有福气。',
  icon: icon('red-paper-lantern'),
  card: 'yellow',
});
