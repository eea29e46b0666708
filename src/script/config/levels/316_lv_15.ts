import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '保安请放行',
  level: '帮10位姑娘通过保安',
  hint: '有的道具给姑娘，有的给保安。\n送错了也没关系。',
  answer: '1.给排在最前面的姑娘：贵宾卡、灭火器、外卖箱、恐龙服、皇冠、水枪、经理名片\n2.给保安：手机、香水、果汁\n每过一位再用下一件',
  result: '保安的工作总结：今天一个都没拦住。',
  icon: icon('police-officer'),
  card: 'orange',
});
