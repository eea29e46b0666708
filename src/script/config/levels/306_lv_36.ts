import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '公堂断案',
  level: '升堂！查清嫌犯的底细',
  result: '真相大白，惊堂木都拍累了。',
  icon: icon('balance-scale'),
  card: 'blue',
});
