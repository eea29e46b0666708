import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '死神别进来',
  level: '死神在敲门，用钞票救爷爷',
  answer:
    '1.把面条拖到玩具鸡上，变出钢琴，等死神离开\n2.把钞票分别拖给病床、孙女、饭桌、窗户、墙壁、地板、电视、旧灯\n3.再把钞票拖给电梯；死神没走时千万别碰电梯',
  result: '死神改行弹钢琴，爷爷买了前排票。',
  icon: icon('skull'),
  card: 'blue',
});
