import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '植物安检',
  level: '别让变异植物混进庄园',
  answer:
    '按顺序要求它们：\n1.坚果：摘下墨镜\n2.向日葵：摘下美瞳\n3.南瓜：掀开头顶\n4.蘑菇：排出黏液\n5.仙人掌：摘下头上的花\n6.豌豆：摘下头盔\n7.捕蝇草：卸下假腿',
  result: '戴墨镜的坚果，一看就不是正经坚果。',
  icon: icon('sunflower'),
  card: 'green',
});
