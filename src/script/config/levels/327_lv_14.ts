import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '救命十道门',
  hint: '把青蛙交给落水的女人，\n说不定能变出好东西。',
  answer:
    '依次拖到最前面的门上：\n1.锤子\n2.钥匙\n3.贝壳\n4.工人\n5.魔法棒\n6.炸弹\n7.木牌\n8.土豆\n9.皇冠：先把青蛙拖给落水的女人，就会变出来\n10.等屏幕里的女孩出完题，把女人的左手拉长，碰到女孩',
  result: '水退了，门开了，那道乘法题还没人会。',
  icon: icon('ring-buoy'),
  card: 'mint',
});
