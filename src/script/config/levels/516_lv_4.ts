import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '干饭少女',
  level: '帮女孩找齐10道下饭菜',
  answer:
    '1.把稻谷拖给母鸡，等它下蛋\n2.把剪刀拖到韭菜盆上\n3.把水壶拖到枯木上，等蘑菇长出来\n4.把鸡蛋、韭菜、蘑菇、鸡腿、烤鱼、炸虾、牛排、辣椒、番茄、茄子都拖进饭碗',
  result: '十道菜下肚，她说才七分饱。',
  icon: icon('cooked-rice'),
  card: 'yellow',
});
