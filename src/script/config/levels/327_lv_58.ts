import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '老板变保姆',
  level: '灵魂换了，东西该给谁',
  answer:
    '左边是住进老板身体的保姆，右边是住进保姆身体的老板：\n1.剪刀：右边\n2.护肤品：右边\n3.龙虾：左边\n4.粥：右边\n5.浓咖啡：左边\n6.扫把：右边\n7.企划书：右边',
  result: '老板扫完一天地，默默给保姆涨了工资。',
  icon: icon('broom'),
  card: 'violet',
});
