import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '香蕉躲猫猫',
  level: '找出12根会跳舞的香蕉',
  answer:
    '1.点开盖布、柜门、窗帘，再点后面的香蕉，各有1根\n2.点鸟笼，等小鸟挪开，再点香蕉\n3.其余8根在沙发、茶几、花盆、挂画、地毯、书架、吊灯、拖鞋旁边',
  result: '跳得这么开心，都不忍心吃了。',
  icon: icon('banana'),
  card: 'violet',
});
