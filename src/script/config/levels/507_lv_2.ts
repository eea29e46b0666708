import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '卧底又来了',
  level: '换了菜单，找出四人里的卧底',
  result: '能把白酒喝成矿泉水，可惜脸红了。',
  icon: icon('sake'),
  card: 'orange',
});
