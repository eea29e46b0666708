import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '神仙家谱',
  level: '理清天上神仙的关系',
  answer:
    '1.玉帝的妻子王母、妹妹瑶姬、元帅李靖\n2.王母的女儿织女，织女的丈夫牛郎\n3.瑶姬的丈夫杨天佑，儿子二郎神，女儿三圣母\n4.二郎神的爱犬：哮天犬\n5.三圣母的丈夫刘彦昌，儿子沉香\n6.李靖的妻子殷夫人，儿子哪吒\n7.哪吒的师父：太乙真人',
  result: '天规说不准恋爱，家谱说来不及了。',
  icon: icon('cloud'),
  card: 'blue',
});
