import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '哥布林变帅',
  level: '帮哥布林变帅，再进家门',
  answer: '1.把手机拖到哥布林身上\n2.饮料选牛奶\n3.食物选牛排\n4.整脸选按摩\n5.美发选巧克力\n6.衣服选西装',
  result: '一通按摩揉出个帅哥，理发店都来取经。',
  icon: icon('troll'),
  card: 'blue',
});
