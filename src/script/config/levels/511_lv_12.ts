import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '混进乐园',
  level: '帮十个孩子溜进冰雪乐园',
  hint: '马儿没有翅膀飞不高，\n大炮没人遥控打不响。',
  answer:
    '1.把小船、门票、对讲、跑鞋、气球、哑铃、鸵鸟、水枪逐个拖给排在最前面的孩子\n2.把马拖给下一个孩子，再把翅膀拖到马身上\n3.把大炮拖给最后一个孩子，再把遥控拖到大炮上',
  result: '保安决定：明年给天空也装上围栏。',
  icon: icon('snowman'),
  card: 'mint',
});
