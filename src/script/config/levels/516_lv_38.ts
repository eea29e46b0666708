import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '闺蜜落难记',
  level: '用十张钞票，帮闺蜜俩翻身',
  answer: '1.把十张钞票拖给两边的东西，左边五张，右边五张\n2.同一样东西最多收两张',
  result: '五五分账，塑料姐妹升级成了不锈钢。',
  icon: icon('people-hugging'),
  card: 'pink',
});
