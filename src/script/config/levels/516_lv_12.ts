import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '新娘别跑',
  level: '找出不嫌弃他的真爱新娘',
  answer:
    '顺序随意，等新娘跑开再用下一样：\n1.把前任照片、游戏机、信用卡、牙刷、大蒜、闹钟拖给新郎\n2.把扫把拖给新娘们\n3.把账单拖给一位新娘\n4.按住新郎的裤腿，向上划\n5.按住新郎的假发，向上划',
  result: '真爱没被吓跑，头纱一飞，新郎石化了。',
  icon: icon('bouquet'),
  card: 'pink',
});
