import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '光盘挑战',
  level: '帮女主播把六道菜吃光',
  hint: '每道菜都差点味道，\n可乐要够冰才好喝。',
  answer:
    '她抱怨完，就把配料拖到菜上：\n1.米饭：辣椒酱\n2.肉：大蒜\n3.泡面：冰红茶\n4.火锅：凉茶\n5.螺蛳粉：榴莲，吃完把捂着肚子的她拖进厕所\n6.汉堡：先把可乐放进她身后架子上的冰桶，冰好再拖到汉堡上',
  result: '粉丝涨了六千，碗还是得自己洗。',
  icon: icon('hamburger'),
  card: 'yellow',
});
