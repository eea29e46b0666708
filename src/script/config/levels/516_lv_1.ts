import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁来带娃',
  level: '宝宝哭个不停，找十个帮手',
  answer:
    '1.把宝宝分别拖给爸爸、爷爷、奶奶、大黄狗、机器人、木马、电视\n2.点开门、被子和屏风\n3.把宝宝分别拖给门外的邻居、被子里的姐姐、屏风后的叔叔\n4.别给刚下夜班的大伯，也别给衣柜里躲猫猫的弟弟',
  result: '全家轮了一圈，宝宝笑了，大人哭了。',
  icon: icon('baby'),
  card: 'pink',
});
