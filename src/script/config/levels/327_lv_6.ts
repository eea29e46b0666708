import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '逛街穿搭',
  level: '帮女友搭配逛街的衣服',
  hint: '五件东西要凑成同一套，\n上衣定了风格就别再变。',
  answer: '五件同一套就能过关：\n1.上衣选左边\n2.下装选左边\n3.袜子选右边\n4.假发选左边\n5.头饰选左边\n想搭另一套，就每次都选相反的一边',
  result: '女友很满意，你的钱包有点慌。',
  icon: icon('dress'),
  card: 'yellow',
});
