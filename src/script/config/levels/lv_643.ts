import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '小熊捉迷藏',
  level: '找出屋里藏着的12只小熊',
  answer:
    '拖动房间，每个角落都看看：\n1.点开窗帘、花盆、枕头、抽屉、柜门，再点后面的小熊，各有1只\n2.其余7只在床、书架、地毯、台灯、挂钟、玩具箱、相框旁边',
  result: '都找到了？有一只说它还没开始躲。',
  icon: icon('teddy-bear'),
  card: 'pink',
});
